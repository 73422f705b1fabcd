#include "game/meta/missions/weekly.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/localisation/text.h"
#include "game/meta/missions/tabs/MissionTab.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"
#include "game/profile/weekly_records.h"

namespace missions {
namespace {

class MissionWeeklyManager : public MissionTab
{
    void fill(const Layout& ui) override
    {
        if (user().getIsAllClearWeeklyMission() && !isWeeklyPrizeWaiting()) return fillComplete(ui);
        const Layout scene = ui.group("scene", {0, 156});
        scene.sprite("mission_temple", {});
        ui.label(text("아이템은 계단에 있어요.\n캐릭터를 얻으면 금요일에 새 미션이 열려요.",
                      "The items lie on the stairs.\nWin the character, and new missions start on Friday."),
                 {0, -503}, within(Type::small, {600, 48}));
        const std::vector<WeeklyMissionData> missions = user().getWeeklyMissionData();
        if (missions.empty()) return;

        const WeeklyMissionData& last = missions.back();
        const std::string item = "ui_weekly_icon_" + hub().getWeeklyItemName(last.characterType);
        characterFigure(scene, hub().getWeeklyCharacterID(last.characterType), 0, {0, -132}, 2);
        fittedSprite(ui, item, {-262, -60}, {84, 84});
        countGauge(ui, {48, -60}, 510, Kit::progressFillBlue).set(user().weeklyItemCount, last.condition);
        for (int index = 0; const WeeklyMissionData& mission : missions) {
            const Layout cell =
                ui.group("cell" + std::to_string(index), gridCell(index, 3, {208, 0}, {0, -292}));
            fillCell(cell, mission, item, index++);
        }
    }

    void fillCell(const Layout& cell, const WeeklyMissionData& mission, const std::string& item, int index)
    {
        const bool isDue = isWeeklyDue(mission);
        const auto paper = mission.isGetReward ? Kit::windowCellOff
                           : isDue             ? Kit::windowCellOn
                                               : Kit::windowCell;
        cell.sprite(paper, {}, {198, 360});
        fittedSprite(cell, item, {-42, 138}, {52, 52});
        cell.label(grouped(mission.condition), {26, 138}, Type::heading);

        std::string picture = heapPicture(Reward::coins(MISSION_WEEKLY_COIN_COUNT), 2);
        std::string name = grouped(MISSION_WEEKLY_COIN_COUNT);
        if (mission.rewardType == WEEKLY_REWARD_TYPE::MYSTERYBOX) {
            picture = mission.isGetReward ? "mission_box_open" : "box_mystery";
            name = text("미스테리 박스", "Mystery Box");
        } else if (mission.rewardType == WEEKLY_REWARD_TYPE::CHARACTER) {
            const auto& look =
                hub().CharacterPath.at(hub().getWeeklyCharacterID(mission.characterType)).aniName;
            picture = look.iconName();
            name = look.getNameText();
        }
        fittedSprite(cell, picture, {0, 40}, {156, 130});
        cell.label(name, {0, -54}, within(Type::small, {180, 58}));
        if (mission.isGetReward) return completeStamp(cell, {0, -122});
        const bool staysOpen = mission.rewardType == WEEKLY_REWARD_TYPE::COIN;
        claimButton(cell, {0, -126}, {168, 80}, isDue, [this, index, staysOpen] {
            if (!claimWeekly(index)) return;
            staysOpen ? refresh() : popup->onSelectClose();
        });
    }

    void fillComplete(const Layout& ui)
    {
        const Layout scene = ui.group("allComplete", {0, 156});
        scene.sprite("mission_temple", {});
        clipSprite(scene, "mission_trophy", {0, -20});
        ui.label(text("주간 캐릭터를 모두 모았어요!", "You own every weekly character!"), {0, -50},
                 within(Type::heading, {600, 50}));
        for (int index = 0; const auto type : enumValues<WEEKLY_REWARD_CHARACTER_TYPE>())
            fittedSprite(ui, hub().CharacterPath.at(hub().getWeeklyCharacterID(type)).aniName.iconName(),
                         gridCell(index++, 9, {68, 72}, {0, -128}), {64, 64});
        const auto isComplete = [](WEEKLY_MISSION_SET set) { return user().isCompleteWeeklySet.get(set); };
        if (isKorean() && std::ranges::all_of(enumValues<WEEKLY_MISSION_SET>(), isComplete))
            ui.label("주간 미션을 모두 완료했어요.", {0, -492}, Type::words);
    }
};

}

void showMissionWeeklyBg(Object& page, MissionManager& popup)
{
    if (user().getIsAllClearWeeklyMission() || !hub().isActiveWeeklyMission())
        return page.add<MissionWeeklyManager>().initTab(popup);
    hub().initWeeklyMission();
    popup.onSelectClose();
}

}
