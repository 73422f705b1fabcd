#include "game/modes/team/members.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"

namespace team_mode {
namespace {
// The book counts the custom character among the first; a team takes it only for what is special about it.
std::optional<CollectionGroup> headingOf(const CharacterAniInfo& character)
{
    const std::optional<CollectionGroup> group = characterGroup(character);
    if (character.unlockType != UNLOCK_TYPE::CUSTOM || group != CollectionGroup::Best) return group;
    if (character.specialType == CHAR_SPECIAL_TYPE::BUTTON) return CollectionGroup::Button;
    if (character.specialType == CHAR_SPECIAL_TYPE::DASH) return CollectionGroup::Dash;
    return {};
}
}

bool isInTeam(CHAR_ID charID)
{
    return std::ranges::any_of(slots, [=](TEAM_SLOT_ID slot) { return user().getTeamSlot(slot) == charID; });
}

bool isTeamComplete() { return !isInTeam(CHAR_ID::CHAR_NON); }

std::map<CollectionGroup, std::vector<CHAR_ID>> candidates()
{
    std::map<CollectionGroup, std::vector<CHAR_ID>> groups;
    for (const auto& [charID, character] : hub().CharacterPath) {
        if (hub().getIsInvisibleCharacter(charID) || !hub().getIsUnlockCharacter(charID)) continue;
        if (const auto group = headingOf(character)) groups[*group].push_back(charID);
    }
    return groups;
}

int wornSkin(CHAR_ID charID) { return hub().CharacterPath.at(charID).selectedSkinIndex; }

std::string portrait(CHAR_ID charID)
{
    return hub().CharacterPath.at(charID).look(wornSkin(charID)).iconName();
}

bool isAtTopLevel(CHAR_ID charID) { return user().getTeamLevel(charID) >= hub().getMaxTeamModeLevel(); }

float hpFactor(CHAR_ID charID)
{
    return hub().getTeamModeHp(std::clamp(user().getTeamLevel(charID), 1, hub().getMaxTeamModeLevel()));
}

void levelUp(CHAR_ID charID)
{
    int level = user().getTeamLevel(charID), experience = user().getTeamExp(charID);
    for (int need = hub().getTeamModeNextExp(level); need > 0 && experience >= need;
         need = hub().getTeamModeNextExp(++level))
        experience -= need;
    if (level == user().getTeamLevel(charID)) return;
    user().updateTeamLevel(charID, level, false);
    user().updateTeamExp(charID, experience, true);
}

}
