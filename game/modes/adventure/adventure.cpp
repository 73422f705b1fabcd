#include "game/kit/feature.h"

// The mode's lobby and its run. The told events have a record of their own, in result/.
namespace adventure {

extern constinit const Feature record{.name = "adventure"};

}
