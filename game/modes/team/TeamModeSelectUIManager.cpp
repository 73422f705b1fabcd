#include "game/modes/team/TeamModeSelectUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/collection/cells.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/team/members.h"
#include "game/profile/UserData.h"

namespace team_mode {
namespace {
constexpr float vacantHeight = 66;

// A group of which the player owns nobody keeps its place, but doesn't look as if something were missing.
void vacantHeading(const Layout& line, CollectionGroup group)
{
    line.sprite(Kit::windowList, {-6, 0}, {572, 57});
    line.sprite(Kit::lock, {-256, 1}, {36, 36});
    line.label(captionOf(group), {-70, 1}, within(Type::words, {310, 38}, Align::Left));
    line.label(text("아직 없어요", "Nobody yet"), {176, 1}, within(Type::small, {160, 34}, Align::Right));
}
}

void TeamModeSelectUIManager::initTeamModeSelectUI(TEAM_SLOT_ID slotID, Callback<> completeClosePopup)
{
    _slotID = slotID;
    _completeClosePopup = std::move(completeClosePopup);
    const Layout window = titledWindow(Layout(*this), {660, 1080}, text("캐릭터 선택", "Choose a Member"));
    window.sprite(Kit::windowBlue, {0, 408}, {590, 132});
    window.label(replaced(text("*번 주자", "Climber *"), '*', std::to_string(number(slotID) + 1)), {60, 410},
                 within(Type::title, {360, 56}));
    window.sprite(Kit::windowCell, {-210, 408}, {112, 108});
    if (const CHAR_ID member = user().getTeamSlot(slotID); member != CHAR_ID::CHAR_NON)
        fittedSprite(window, portrait(member), {-210, 410}, {90, 90});

    constexpr int columns = 4;
    CollectionList list;
    auto owned = candidates();
    for (int index = 0; index <= static_cast<int>(CollectionGroup::Effects); ++index) {
        const auto group = static_cast<CollectionGroup>(index);
        const std::vector<CHAR_ID>& members = owned[group];
        if (members.empty())
            list.add(vacantHeight, [group](const Layout& line) { vacantHeading(line, group); });
        else
            list.addCategory(captionOf(group));
        for (auto first = members.begin(); first != members.end();) {
            const auto last = std::ranges::next(first, columns, members.end());
            list.add(CollectionList::rowHeight, [this, row = std::vector(first, last)](const Layout& line) {
                for (int column = 0; const CHAR_ID charID : row)
                    addPlace(line, charID, gridCell(column++, columns, {146, 0}, {-6, 0}));
            });
            first = last;
        }
    }
    list.show(window, {0, -86}, 830);
}

void TeamModeSelectUIManager::addPlace(const Layout& row, CHAR_ID charID, Vec2 at)
{
    const bool isLock = isInTeam(charID);
    const Layout place = collectionSlot(row, hub().CharacterPath.at(charID).aniName.iconName(), !isLock, at,
                                        enumName(charID), [this, charID] { _selectCharacterCell(charID); });
    if (isLock) place.sprite(Kit::lock, {38, -34});
    if (isAtTopLevel(charID)) place.label("MAX", {-26, 48}, topLevelMark);
}

void TeamModeSelectUIManager::_selectCharacterCell(CHAR_ID charID)
{
    if (isInTeam(charID) || object().isDying()) return;
    user().updateTeamSlot(_slotID, charID, true);
    _completeClosePopup.answer();
    onSelectClose();
}

}
