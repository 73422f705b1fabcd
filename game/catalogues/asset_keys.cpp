#include "game/catalogues/asset_keys.h"

#include "game/catalogues/lower_name.h"

std::string assetKey(CHAR_ID id)
{
    switch (id) {
    case CHAR_ID::CHAR_IDOL:
        return "teenidol";
    case CHAR_ID::CHAR_FOOTBALL:
        return "americanfootball";
    case CHAR_ID::CHAR_RHYTHMIC:
        return "rhythmicgymnast";
    case CHAR_ID::CHAR_REVIVEALGEL:
        return "revivalangel";
    case CHAR_ID::CHAR_HALLOWEENSCARESCROW:
        return "halloweenscarecrow";
    case CHAR_ID::CHAR_WEIGHTLIFTING:
        return "weightliftingplayer";
    case CHAR_ID::CHAR_ICEHOCKEY:
        return "icehockeyplayer";
    case CHAR_ID::CHAR_NON:
        return "shadow";
    default:
        return lowerName(id, "CHAR_");
    }
}

std::string assetKey(PET_ID id)
{
    return id == PET_ID::PET_WHITETIGER ? "tiger"
           : id == PET_ID::PET_SUSHI    ? "sushis"
                                        : lowerName(id, "PET_");
}
