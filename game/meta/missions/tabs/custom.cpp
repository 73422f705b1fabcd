/*
 * Draws the page of the custom character's levels and the popup that explains them. The page shows
 * the current level's reward between the previous and the next one, with the level's goals and a
 * claim button below, or a trophy once all are claimed. It works out everything from the number of
 * claimed levels and the two goal counters in the profile. When the reward of a claim is closed
 * the mission popup closes as well, and after the first level the explaining popup opens too.
 */
#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/menus.h"
#include "game/localisation/text.h"
#include "game/meta/missions/ladders.h"
#include "game/meta/missions/tabs/MissionTab.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

// The figure is what the counter is measured against, which needn't be the first number in the
// words.
struct CustomGoal
{
    std::string words;
    std::string_view picture;
    int figure = 0;
};

// The kind picks the hub's table and row is the place in it. A kind that is neither pvp nor total
// is treated as a best score.
CustomGoal customGoal(MISSION_CUSTOM_ID kind, int row)
{
    if (kind == MISSION_CUSTOM_ID::pvp) {
        const int wins = hub().getPvpConditionInfo(row).condition;
        return {replaced(text("PVP *승 달성", "Achieve * PVP wins"), '*', std::to_string(wins)),
                "mission_icon_pvp", wins};
    }
    if (kind == MISSION_CUSTOM_ID::total) {
        const int stairs = hub().getTotalConditionInfo(row).condition;
        return {replaced(text("계단 *개 오르기", "Climb * stairs"), '*', grouped(stairs)),
                "mission_icon_total", stairs};
    }
    // This goal has two numbers, the score and how often to reach it, and the figure is the
    // second. With a condition of 500 and a count of 3 the words say 500 and 3, and the gauge runs
    // to 3.
    const MissionCustomConditionInfo best = hub().getBestConditionInfo(row);
    const std::string words =
        replaced(text("[무한 모드] 최고 기록 * 달성 (#회)", "[Duzazide Mode] Achieve * score (#times)"), '*',
                 std::to_string(best.condition));
    return {replaced(words, '#', std::to_string(best.conditionCount)), "mission_icon_best",
            best.conditionCount};
}

void initMissionCustomCell(const Layout& cell, const CustomGoal& goal, int count)
{
    // The same test picks the paper and adds the tick below, so the two can't disagree.
    cell.sprite(count >= goal.figure ? Kit::windowCellOn : Kit::windowCell, {}, {rowWidth, 150});
    cell.sprite(goal.picture, {-244, 0});
    cell.label(goal.words, {50, 28}, within(Type::words, {470, 70}));
    countGauge(cell, {20, -38}, 410).set(count, goal.figure);
    if (count >= goal.figure) cell.sprite("mission_tick", {262, -38}).object().name = "complete";
}

void initMissionCustomReward(const Layout& display, int level, RewardState state, float size)
{
    // In the order of RewardState, whose value is the index.
    constexpr std::string_view papers[] = {Kit::windowCell, Kit::windowCellOn, Kit::windowCellOff};
    // The level is used without a check, so it must exist; fill keeps it between 1 and the
    // maximum. Without a single reward, the picture and the words fall back to the skin box.
    const auto reward = customReward(*hub().getMissionCustom(level));
    display.sprite(papers[static_cast<int>(state)], {}, {size, size + 30});
    display.label("Lv." + std::to_string(level), {0, size / 2 + 14}, Type::number);
    fittedSprite(display, reward ? rewardPicture(*reward) : "custom_box", {0, 20}, {size - 70, size - 70});
    display.label(reward ? rewardText(*reward) : text("스킨 상자", "Skin Box"), {0, 26 - size / 2},
                  within(Type::small, {size - 20, 56}));
    if (state == RewardState::Taken) display.sprite("mission_tick", {size / 2 - 26, size / 2 - 30});
}

class MissionCustomManager : public MissionTab
{
    void fill(const Layout& ui) override
    {
        const bool isComplete = claimedCustomLevels() >= MISSION_CUSTOM_MAX_LEVEL;
        // With 3 claimed the page shows level 4. With 40 claimed it stays on 40, drawn as taken,
        // instead of asking for a level 41.
        const int level = std::min(claimedCustomLevels() + 1, MISSION_CUSTOM_MAX_LEVEL);
        const Layout scene = ui.group("scene", {0, 130});
        scene.sprite("mission_boutique", {});
        // The first level has no neighbour on the left and the last none on the right.
        if (level > 1)
            initMissionCustomReward(scene.group("done", {-208, -50}), level - 1, RewardState::Taken, 160);
        if (level < MISSION_CUSTOM_MAX_LEVEL)
            initMissionCustomReward(scene.group("next", {208, -50}), level + 1, RewardState::Waiting, 160);
        initMissionCustomReward(scene.group("active", {0, -14}), level,
                                isComplete ? RewardState::Taken : RewardState::Due, 230);
        // Leaves before the goals and the claim button, as nothing remains to be claimed.
        if (isComplete) return fillComplete(ui.group("completePanel", {0, -290}));

        const auto goals = hub().getMissionCustom(level)->missionConditionList;
        // A lone goal starts lower than the first of two, to use the room of both.
        const float firstRow = goals.size() > 1 ? -152 : -230;
        for (int index = 0; const auto& [kind, row] : goals) {
            // There are two counters, so a level can track two goals on their own; a third would
            // share the second's.
            const auto counter =
                index == 0 ? INTEGER_ID::MISSION_CUSTOM_COUNT1 : INTEGER_ID::MISSION_CUSTOM_COUNT2;
            initMissionCustomCell(
                ui.group("cell" + std::to_string(index), gridCell(index, 1, {0, 160}, {0, firstRow})),
                customGoal(kind, row), user().getIntegerCount(counter));
            ++index;
        }
        // The page is rebuilt only when the claim went through. The callback belongs to the
        // reward's closing and shuts the whole popup.
        claimButton(ui, {0, -460}, {400, 104}, user().getIsCompleteCustomMission(), [this] {
            if (claimCustomLevel({this, [this] { _closeMissionPopup(); }})) refresh();
        }).isMain = true;
    }

    static void fillComplete(const Layout& panel)
    {
        clipSprite(panel, "mission_trophy", {0, 50});
        panel.label(text("모든 미션을 완료했어요!", "All missions complete!"), {0, -150}, Type::heading);
    }

    void _closeMissionPopup()
    {
        // The claim has already raised the number by now, so 1 means that the first level was just
        // taken.
        if (claimedCustomLevels() == 1) openTemplate(customInfoPath);
        popup->onSelectClose();
    }
};

class MissionCustomInfoPopupManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window = titledWindow(ui, {670, 780}, text("커스텀 캐릭터", "Custom Character"),
                                           {.band = Kit::titleBandPurple, .closes = false});
        window.sprite("mission_boutique", {0, 130});
        characterFigure(window, CHAR_ID::CHAR_CUSTOM, 0, {0, -20}, 2);
        window.label(text("받은 스킨은 캐릭터 상점에서\n커스텀 캐릭터에게 입힐 수 있어요!",
                          "Try your new skins on the custom\ncharacter in the character shop!"),
                     {0, -135}, within(Type::words, {590, 90}));
        window.button(Kit::buttonGreen, {0, -280}, [this] { onSelectMoveButton(); },
                      {.size = {380, 110},
                       .caption = text("꾸미러 가기", "Dress up"),
                       .icon = Kit::shirt,
                       .name = "move",
                       .main = true});
    }

    // Closing does nothing, so the player leaves through the button that leads to the characters.
    void onSelectClose() override {}

private:
    void onSelectMoveButton()
    {
        // Calls the base version by name, because the override above would leave the popup open.
        Popup::onSelectClose();
        // Random choice is switched off before the custom character is selected, so the character
        // page opens with that one chosen.
        hub().isSelectRandomCharacter = false;
        hub().SelectCharacter = CHAR_ID::CHAR_CUSTOM;
        openEntry(Entry::characters);
    }
};

}

void showMissionCustomBg(Object& page, MissionManager& popup)
{
    page.add<MissionCustomManager>().initTab(popup);
}

void openCustomInfo(Object& object, const Opening& with)
{
    addTemplate<MissionCustomInfoPopupManager>(object, with);
}

}
