#include "game/core/named_enum.h"
