/*
 * Builds the names of effects and pictures from enumeration values. A character gets its own turn
 * and move effects if hasOwnEffects says so, and the common ones otherwise; speed effects have
 * exceptions of their own. The names are only put together as text, and nothing here checks
 * whether such an effect exists.
 */
#include "game/visuals/FileNameMgr.h"

#include "game/core/enum_names.h"
#include "game/localisation/text.h"

#include <algorithm>

namespace {
using enum CHAR_ID;

// Effects whose name isn't that of the character.
constexpr std::pair<CHAR_ID, std::string_view> otherNames[] = {{CHAR_IDOL, "teenidol"},
                                                               {CHAR_WEIGHTLIFTING, "weightliftingplayer"},
                                                               {CHAR_ICEHOCKEY, "icehockeyplayer"},
                                                               {CHAR_REVIVEALGEL, "revivalangel"}};
constexpr CHAR_ID commonEffects[] = {CHAR_EXPLORER, CHAR_SPECIAL, CHAR_MAGICIAN, CHAR_PIZZA, CHAR_RANDOM};
// Speed effects of their own, even for characters whose turn and move effects are the common ones,
// such as CHAR_SPECIAL and CHAR_MAGICIAN.
constexpr CHAR_ID ownSpeedOnly[] = {CHAR_TAEKWONDO, CHAR_NUTCRACKER, CHAR_ELF,     CHAR_RUNNER,
                                    CHAR_SPACE,     CHAR_SPECIAL,    CHAR_MAGICIAN};

bool isIn(std::span<const CHAR_ID> list, CHAR_ID charID)
{
    return std::ranges::find(list, charID) != list.end();
}

bool hasOwnEffects(CHAR_ID charID)
{
    // A range of the enumeration's numbers, both ends included, so renumbering characters changes
    // who has own effects.
    const int first = 18, last = 219;
    return charID == CHAR_BUNNY ||
           (number(charID) >= first && number(charID) <= last && !isIn(commonEffects, charID));
}

std::string ownEffect(CHAR_ID charID, std::string_view what)
{
    // CHAR_BUNNY with "_turn" becomes effect_bunny_turn, while CHAR_ICEHOCKEY with "_move" becomes
    // effect_icehockeyplayer_move through otherNames.
    std::string name(enumName(charID).substr(5)); // without "CHAR_"
    for (char& letter : name) letter = static_cast<char>(std::tolower(letter));
    for (const auto& [character, other] : otherNames)
        if (character == charID) name = other;
    return "effect_" + name + std::string(what);
}
}

std::string FileNameMgr::getDungeonLevel(DUNGEON_LEVEL dungeonLevel)
{
    constexpr std::string_view levels[] = {"veryeasy", "easy", "normal", "hard", "hell"};
    const int level = number(dungeonLevel);
    const bool isKnown = level >= 0 && level < std::ssize(levels);
    // Level 2 gives ui_dungeon_levelbutton_normal followed by the ending from text; an unknown
    // level gives that ending alone.
    return (isKnown ? "ui_dungeon_levelbutton_" + std::string(levels[level]) : "") + text("", "_en");
}

std::string FileNameMgr::getCharTurnEffect(CHAR_ID charID)
{
    return hasOwnEffects(charID) ? ownEffect(charID, "_turn") : "effect_full_turn";
}

std::string FileNameMgr::getCharMoveEffect(CHAR_ID charID)
{
    return hasOwnEffects(charID) ? ownEffect(charID, "_move") : "effect_full_move";
}

std::string FileNameMgr::getCharSppedEffect(CHAR_ID charID)
{
    // Decided before the general rule, so this character keeps the name whatever its number is.
    if (charID == CHAR_RHYTHMIC) return "effect_rhythmic_speed1";
    return hasOwnEffects(charID) || isIn(ownSpeedOnly, charID) ? ownEffect(charID, "_speed")
                                                               : "effect_base_speed";
}
