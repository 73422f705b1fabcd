/*
 * Draws the page of character missions with its two faces. fill sorts the profile's missions by
 * whether they are complete and draws either rows with a goal, a gauge and a claim button, or a
 * grid of finished characters. Switching the face and claiming a reward both end in refresh, which
 * runs fill again, so showsDone is the only state the page keeps itself.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/profile.h"
#include "game/kit/scroll_grid.h"
#include "game/localisation/text.h"
#include "game/meta/missions/ladders.h"
#include "game/meta/missions/tabs/MissionTab.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

// When stairs is given, its picture is drawn beside the words and completes them, as in "Total on"
// followed by the jungle stairs.
struct GoalWords
{
    const char *korean, *english; // * is the condition, where it is shown
    std::string_view stairs = {};
};

// In the order of CHARACTER_MISSION_TYPE.
constexpr GoalWords goalWords[] = {
    {"최고 기록 *", "Best score *"},
    {"200타임 최고 기록 *", "200Time best *"},
    {"파도 최고 기록 *", "Wave best *"},
    {"백만볼트 최고 기록 *", "MegaVolt best *"},
    {"하드 최고 기록 *", "Hard best *"},
    {"릴레이 레벨 *", "Relay level *"},
    {"무한 모드 점수 *", "Duzazide score *"},
    {"200타임 기록 *", "200Time score *"},
    {"백만볼트 점수 *", "MegaVolt score *"},
    {"파도 점수 *", "Wave score *"},
    {"하드 점수 *", "Hard score *"},
    {"PVP 승리", "PVP wins"},
    {"변신하기", "Transform"},
    {"누적 계단", "Total stairs"},
    {"파도 누적", "Wave total"},
    {"도둑잡기 누적", "StopThief total"},
    {"백만볼트 누적", "MegaVolt total"},
    {"하드 누적", "Hard total"},
    {"릴레이 누적", "Relay total"},
    {"200타임 누적", "200Time total"},
    {"누적 계단", "Total on", "Staircase_jungle"},
    {"누적 계단", "Total on", "Staircase_future"},
    {"누적 계단", "Total on", "Staircase_tower"},
    {"누적 계단", "Total on", "Staircase_beanstalk"},
    {"누적 계단", "Total on", "Staircase_candy"},
    {"누적 계단", "Total on", "Staircase_cemetery"},
    {"누적 계단", "Total on", "Staircase_china"},
};

// Two faces: up to four missions in progress, and everybody whose mission is done.
class MissionCharacterManager : public MissionTab
{
    void fill(const Layout& ui) override
    {
        // The second tab has index 1 and is the finished face. The flag must change before
        // refresh, because fill reads it to choose what to draw.
        tabBar(ui, {0, 280}, 480, {{text("진행 중", "In progress"), "open"}, {text("완료", "Done"), "done"}},
               showsDone, [this](int face) {
                   showsDone = face == 1;
                   refresh();
               });
        std::vector<CHAR_ID> listed;
        for (const auto& [charID, mission] : user().getCharacterMissionData())
            if (mission.isComplete == showsDone) listed.push_back(charID);
        if (showsDone) return fillDone(ui, listed);
        // With six missions in progress the first four in the profile's order are shown, and the
        // others move up as those are claimed.
        for (int index = 0; index < std::min<int>(4, std::ssize(listed)); ++index)
            initMissionCharacterCell(ui, listed[static_cast<std::size_t>(index)], index);
    }

    void initMissionCharacterCell(const Layout& ui, CHAR_ID charID, int index)
    {
        const CharacterMissionData& mission = user().getCharacterMissionData().at(charID);
        const Vec2 at = gridCell(index, 1, {0, 184}, {0, 138});
        const Layout row = characterRow(ui, charID, at, 176, "cell" + std::to_string(index),
                                        [this, charID] { popup->_moveCharacterShop(charID); });
        // The mission type is used as the index without a check, so a new type needs its row at
        // the same place in the table.
        const GoalWords& goal = goalWords[number(mission.characterMissionType)];
        // A condition of 300 turns "Best score *" into "Best score 300". Words without a star,
        // such as "PVP wins", stay as they are.
        const std::string words = replaced(text(goal.korean, goal.english), '*', grouped(mission.condition));
        row.label(words, {-14, 32}, within(Type::words, {290, 70}, Align::Left));
        if (!goal.stairs.empty()) fittedSprite(row, goal.stairs, {70, 32}, {111, 60});
        // The gauge counts towards achieveCount, which is separate from the condition in the
        // words.
        countGauge(row, {-14, -38}, 296).set(mission.nowCount, mission.achieveCount);
        amount(row, Kit::coin, characterMissionCoins, {218, 46}, Type::onPicture);
        // The same comparison that claimCharacterMission makes; isComplete needn't be tested, as
        // only open missions get a row. After a successful claim the refresh takes the character
        // off this face.
        claimButton(row, {222, -32}, {140, 80}, mission.nowCount >= mission.achieveCount, [this, charID] {
            if (claimCharacterMission(charID)) refresh();
        });
    }

    static void fillDone(const Layout& ui, const std::vector<CHAR_ID>& done)
    {
        // The list is captured by copy, so the cells don't depend on the local list in fill, which
        // is gone once that returns.
        scrollGrid(ui, {0, -146}, {.view = {620, 750}, .spacing = {146, 146}, .columns = 4},
                   static_cast<int>(done.size()), [done](const Layout& cell, int index) {
                       rewardCell(cell, Reward::character(done[static_cast<std::size_t>(index)]), {});
                   });
    }

    bool showsDone = false;
};

}

void showMissionCharacterBg(Object& page, MissionManager& popup)
{
    page.add<MissionCharacterManager>().initTab(popup);
}

}
