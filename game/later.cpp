#include "game/core/GameData.h"
#include "game/profile/UserData.h"

// Operations that every start or run calls, but whose feature isn't there yet. The feature defines them and
// takes them away here. What nothing calls yet is only declared.
