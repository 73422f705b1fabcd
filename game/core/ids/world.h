#pragma once
#include "game/core/named_enum.h"

// The world tour.

NAMED_ENUM(WORLD_COUNTRY_ID, korea, china, france, usa);

NAMED_ENUM(WORLD_LEVEL_ID, easy, normal, hard);

NAMED_ENUM(WORLD_STAGE_TYPE, normal, boss);

NAMED_ENUM(WORLD_STAGE_AREA_ID, area1, area2, area3, area4, area5, area6, area7, area8, area9, area10);

NAMED_ENUM(SET_COLLECTION_ID, pirate, cooking);
