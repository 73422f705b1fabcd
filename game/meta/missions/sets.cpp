/*
 * Keeps the table of poster sets and decides from it which pieces and rewards a player can take. A
 * set's id is its row, and a member's place in the row is the index under which the profile
 * remembers the painted piece. Pieces come first, through isPieceDue and collectPiece; once a set
 * has them all, claimSetReward pays its reward a single time. The UserData methods at the end let
 * the rest of the game ask for waiting pieces and refresh the menus.
 */
#include "game/meta/missions/sets.h"

#include "game/core/GameData.h"
#include "game/kit/boxes.h"
#include "game/kit/claims.h"
#include "game/kit/menus.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

// Moving or inserting a member shifts the places after it, and pieces already saved would then
// belong to other characters.
struct PosterSet
{
    std::vector<CHAR_ID> members; // a member's place is its bit in the save
    std::optional<Reward> reward;
};

// In the order of MISSION_SET_ID.
const std::vector<PosterSet>& posterSets()
{
    using enum CHAR_ID;
    // Built on the first call and kept until the program ends, so the spans given out by
    // getMissionSetList stay valid. A character may stand in several sets, as the sheriff does in
    // the first two, and is painted in each separately.
    static const std::vector<PosterSet> all = {
        {{CHAR_SALESMAN, CHAR_CHEERLEADER, CHAR_SHERIFF, CHAR_BOXER}, Reward::coins(500)},
        {{CHAR_SHERIFF, CHAR_SPECIAL, CHAR_SECRETAGENT, CHAR_GUARD}, Reward::gems(100)},
        {{CHAR_CHEERLEADER, CHAR_TENNIS, CHAR_EXPLORER, CHAR_BALLERINA, CHAR_KUNGFU, CHAR_IDOL},
         Reward::crystals(50)},
        {{CHAR_PIZZA, CHAR_PLUMBER, CHAR_DELIVERY, CHAR_COUNSELOR, CHAR_BABYSITTER, CHAR_ANNOUNCER},
         std::nullopt},
        {{CHAR_MISCHIEVOUSBOY, CHAR_LITTLEPRINCE, CHAR_TOMBOY, CHAR_MERMAIDPRINCE, CHAR_NEWSPAPER,
          CHAR_CANDYGIRL},
         Reward{MYSTERY_ITEM_TYPE::SKIN_TICKET}},
        {{CHAR_BOXER, CHAR_TAEKWONDO, CHAR_KUNGFU, CHAR_MUAYTHAI, CHAR_WUSHU, CHAR_WRESTLERS, CHAR_KARATE,
          CHAR_MARTIALARTS},
         Reward::stairs(RIZUDO_ID::CAT)},
        {{CHAR_TENNIS, CHAR_FOOTBALL, CHAR_VOLLEYBALL, CHAR_REFEREE, CHAR_BASKETBALL, CHAR_HITTER,
          CHAR_PITCHER, CHAR_TABLETENNIS},
         Reward::stairs(RIZUDO_ID::RUGBY)},
        {{CHAR_RAPPER, CHAR_IDOL, CHAR_MALEIDOL, CHAR_TROUBADO, CHAR_ROCKER, CHAR_BUSKER},
         Reward::character(CHAR_SIREN)},
        {{CHAR_VAMPIRE, CHAR_FRANKENSTEIN, CHAR_YUKIONNA, CHAR_SORCERER, CHAR_MUMMY, CHAR_ZOMBIE,
          CHAR_NECROMANCER},
         Reward::stairs(RIZUDO_ID::GHOST)},
        {{CHAR_ELF, CHAR_PRINCESS, CHAR_KNIGHT, CHAR_WITCH, CHAR_SNOWWHITE, CHAR_PRINCE},
         Reward::character(CHAR_CINDERELLA)},
        {{CHAR_KNIGHT, CHAR_SWORDSMEN, CHAR_KENDO, CHAR_SWORDMAN, CHAR_FENCER, CHAR_LITTLEWARRIOR},
         Reward::character(CHAR_SWORDMASTER)},
        {{CHAR_NUTCRACKER, CHAR_GLASSMAN, CHAR_LITTLESNOWMAN, CHAR_ROLYPOLYTOY, CHAR_MATRYOSHKA,
          CHAR_DOLLGIRL},
         Reward::stairs(RIZUDO_ID::PUZZLE)},
        {{CHAR_SPACE, CHAR_CYBORG, CHAR_ALIEN, CHAR_SPACECOP, CHAR_MADSCIENTIST, CHAR_SPACESOLDIER},
         Reward::stairs(RIZUDO_ID::UFO)},
        {{CHAR_CATGIRL, CHAR_WOLFGIRL, CHAR_MERMAIDPRINCE, CHAR_SPHINX, CHAR_FOXGIRL, CHAR_CRABMAN,
          CHAR_ANUBIS, CHAR_HARPY},
         Reward::character(CHAR_HALFDRAGON)},
    };
    return all;
}

}

std::span<const CHAR_ID> getMissionSetList(MISSION_SET_ID set)
{
    // A negative id turns into a huge index in the cast, so one comparison catches both ends.
    const auto index = static_cast<std::size_t>(set);
    if (index >= posterSets().size()) return {};
    return posterSets()[index].members;
}

int getMissionSetIndex(MISSION_SET_ID set, CHAR_ID charID)
{
    const auto members = getMissionSetList(set);
    // In the first set the sheriff gives 2, as the third member.
    const auto found = std::ranges::find(members, charID);
    return found == members.end() ? -1 : static_cast<int>(found - members.begin());
}

std::optional<Reward> setReward(MISSION_SET_ID set)
{
    // Unlike getMissionSetList, an unknown set throws here, because at checks the index.
    return posterSets().at(static_cast<std::size_t>(set)).reward;
}

bool isPieceDue(MISSION_SET_ID set, CHAR_ID charID)
{
    const int index = getMissionSetIndex(set, charID);
    // The membership test comes first, as -1 is no index to look up in the profile. The character
    // must also be unlocked.
    return index >= 0 && !user().getMissionSetData(set, index) && hub().getIsUnlockCharacter(charID);
}

bool collectPiece(MISSION_SET_ID set, CHAR_ID charID)
{
    // Asked again here, so a repeated call for the same piece changes nothing and answers false.
    if (!isPieceDue(set, charID)) return false;
    user().setMissionSetData(set, getMissionSetIndex(set, charID), true, true);
    return true;
}

bool isSetRewardDue(MISSION_SET_ID set)
{
    // Looks at painted pieces and not at owned characters: owning all members isn't enough until
    // each has been collected. The reward flag then rules out a second claim.
    for (int index = 0; index < std::ssize(getMissionSetList(set)); ++index)
        if (!user().getMissionSetData(set, index)) return false;
    return !user().getMissionSetRewardData(set);
}

bool claimSetReward(MISSION_SET_ID set)
{
    const auto mark = [set] { user().setMissionSetRewardData(set, false); };
    // Both branches share the due test and the mark; only the way of giving differs.
    if (const auto reward = setReward(set)) return claim(isSetRewardDue(set), mark, {*reward});
    return claimBy(isSetRewardDue(set), mark, [] { showMysteryBox(); });
}

}

bool UserData::getIsCompleteSetMission() const
{
    // Stops at the first piece that can be painted. A finished poster whose reward is still
    // waiting doesn't count here.
    for (const MISSION_SET_ID set : enumValues<MISSION_SET_ID>())
        for (const CHAR_ID member : missions::getMissionSetList(set))
            if (missions::isPieceDue(set, member)) return true;
    return false;
}

void UserData::checkIsCompleteMission() { refreshMenus(); }
