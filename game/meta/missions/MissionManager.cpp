/*
 * Shows the mission popup, with tabRows as the one table behind it: a row's place is also the
 * index of its button, of its badge and of the tab that a tap asks for. After layout() has made
 * the window, updateMissionPopup() adds the bar and the badges and shows the first page. From then
 * on showTab() renews the page and hands it to the row's own function, which fills it, while
 * _updateMissionNew() sets the badges from the profile.
 */
#include "game/meta/missions/MissionManager.h"

#include "game/core/GameData.h"
#include "game/core/records/profile.h"
#include "game/kit/new_day.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

// isWaiting is a member pointer that decides whether the badge shows, and show fills the empty
// page that showTab() has made.
struct TabRow
{
    MAIN_MISSION_TYPE type;
    std::string_view name;
    const char *korean, *english;
    bool (UserData::*isWaiting)() const;
    void (*show)(Object& page, MissionManager& popup);
};

constexpr TabRow tabRows[] = {
    {MAIN_MISSION_TYPE::DAILY, "daily", "일일", "Daily", &UserData::getIsCompleteDailyMission,
     showMissionDailyBg},
    {MAIN_MISSION_TYPE::WEEKLY, "weekly", "주간", "Weekly", &UserData::getIsCompleteWeeklyMission,
     showMissionWeeklyBg},
    {MAIN_MISSION_TYPE::LEVEL, "level", "레벨", "Level", &UserData::getIsCompleteLevelMission,
     showMissionLevelBg},
    {MAIN_MISSION_TYPE::SET, "set", "세트", "Sets", &UserData::getIsCompleteSetMission, showMissionSetBg},
    {MAIN_MISSION_TYPE::CUSTOM, "custom", "커스텀", "Custom", &UserData::getIsCompleteCustomMission,
     showMissionCustomBg},
};

std::string descriptionOf(MAIN_MISSION_TYPE type)
{
    if (type != MAIN_MISSION_TYPE::CUSTOM) return LanguageMgr::Instance()->getMissionDescriotion(type);
    return text("미션을 달성하고\n커스텀 캐릭터를 꾸미세요!",
                "Complete missions\nand customize your custom character!");
}

}

void MissionManager::layout(Layout& ui)
{
    const Layout paper = titledWindow(ui, {664, 1110}, text("미션", "Missions"), {.at = {0, -45}});
    window = paper.root();
    paper.label(descriptionLabel, "", {0, 366}, within(Type::words, {600, 76}));
    currencyBar(moneyStrip(ui), {204, 2});
}

void MissionManager::updateMissionPopup(MAIN_MISSION_TYPE type)
{
    std::vector<Tab> tabs;
    for (const TabRow& row : tabRows) tabs.push_back({text(row.korean, row.english), row.name});
    // For a type without a row find() gives the end, so chosen is 5: the bar and the badges are
    // still made, but the check at the bottom keeps showTab() from reading past the table.
    const auto chosen = static_cast<int>(std::ranges::find(tabRows, type, &TabRow::type) - tabRows);
    const TabBar& bar =
        tabBar(Layout(*this, *window), {0, 450}, 630, tabs, chosen, [this](int index) { showTab(index); });
    // Badges are appended in the order of the rows and never cleared, so this runs once for each
    // popup.
    for (int index = 0; index < std::ssize(tabs); ++index)
        badges.emplace_back(badge(Layout(*this, bar.button(index).object()), {40, 36}));
    _updateMissionNew();
    if (chosen < std::ssize(tabs)) showTab(chosen);
}

Layout MissionManager::newPage(std::string_view description)
{
    descriptionLabel->setText(description);
    return renewedGroup(Layout(*this, *window), page, "page");
}

void MissionManager::showTab(int index)
{
    const TabRow& row = tabRows[index];
    if (row.type == MAIN_MISSION_TYPE::DAILY && user().getOnOff(ONOFF_ID::DAILY_NEW)) {
        // Seeing the daily tab uses up its new mark, and the check after it already works with the
        // flag down.
        user().updateOnOff(ONOFF_ID::DAILY_NEW, false, true);
        user().checkIsCompleteMission();
    }
    row.show(newPage(descriptionOf(row.type)).root(), *this);
    // newPage() has just replaced page, so the callback is tied to the page now on show. It has to
    // come after the line above for that, and draws the same tab again.
    if (row.type == MAIN_MISSION_TYPE::DAILY) onNewDay(*page, [this, index] { showTab(index); });
}

void MissionManager::onSelectMissionCharacter()
{
    const char* description = text("캐릭터별 미션을 완료하고\n코인을 받으세요",
                                   "Complete each character's mission\nand earn coins");
    showMissionCharacterBg(newPage(description).root(), *this);
}

void MissionManager::_updateMissionNew()
{
    user().checkIsCompleteMission();
    for (std::size_t index = 0; index < badges.size(); ++index)
        if ((user().*tabRows[index].isWaiting)())
            badges[index]->showNoticeAnimation();
        else
            badges[index]->hideAnimation();
}

void MissionManager::_moveCharacterShop(CHAR_ID charID)
{
    onSelectClose();
    hub().isSelectRandomCharacter = false; // or the shop would open on the random one
    hub().SelectCharacter = charID;
    changeScreen(UI_SCENE::UI_SHOP);
}

void MissionManager::onSelectClose()
{
    if (!isBusy()) Popup::onSelectClose();
}

void showMissionUI(MAIN_MISSION_TYPE missionType, Callback<> closed)
{
    openTemplate(missionPath, {.id = number(missionType), .closed = std::move(closed)});
}

void onMissionButtonTouch()
{
    if (!user().isGetDailyMissionReward) return showMissionUI(MAIN_MISSION_TYPE::DAILY);
    // all_of is true on an empty list, so without weekly missions this goes on to LEVEL. With 3 of
    // 4 rewards taken it stays at WEEKLY.
    const bool isWeekDone =
        std::ranges::all_of(user().getWeeklyMissionData(), &WeeklyMissionData::isGetReward);
    showMissionUI(isWeekDone ? MAIN_MISSION_TYPE::LEVEL : MAIN_MISSION_TYPE::WEEKLY);
}

}
