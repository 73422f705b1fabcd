#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/profile.h"
#include "game/localisation/text.h"
#include "game/meta/missions/ladders.h"
#include "game/meta/missions/tabs/MissionTab.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"

namespace missions {
namespace {

class MissionDailyManager : public MissionTab
{
    void fill(const Layout& ui) override
    {
        const std::vector<DailyMissionData> missions = user().getDailyMissionData();
        const float firstRow = missions.size() > 1 ? 240 : 160;
        for (int index = 0; const DailyMissionData& mission : missions) {
            initDailyMission(ui, mission, gridCell(index, 1, {0, 160}, {0, firstRow}), index);
            ++index;
        }

        const Layout scene = ui.group("scene", {0, -190});
        scene.sprite("mission_vault", {});
        if (user().isGetDailyMissionReward) {
            scene.sprite("mission_box_open", {0, -10});
            completeStamp(scene, {200, -90});
            ui.label(text("내일 새로운 미션이 열려요!", "New missions come tomorrow!"), {0, -452},
                     within(Type::heading, {580, 50}));
            return;
        }
        const bool isDue = user().isCompleteDailyMission();
        if (isDue) scene.sprite(Kit::shine, {0, -10}, {340, 340});
        clipSprite(scene, "box_mystery_idle", {0, -20});
        ui.button(Kit::buttonYellow, {0, -452}, [this] { onSelectGetReward(); },
                  {.size = {400, 110},
                   .caption = text("상자 열기", "Open the box"),
                   .captionSize = 38,
                   .name = "claim",
                   .main = true})
            .setUsable(isDue);
    }

    void initDailyMission(const Layout& ui, const DailyMissionData& mission, Vec2 at, int index)
    {
        const Layout row =
            characterRow(ui, mission.charID, at, 150, "cell" + std::to_string(index),
                         [this, charID = mission.charID] { popup->_moveCharacterShop(charID); });
        const std::string goal = grouped(mission.maxCount);
        const bool isBest = mission.type == DAILY_MISSION_TYPE::BEST;
        row.label(hub().CharacterPath.at(mission.charID).aniName.getNameText(), {25, 48},
                  within(Type::small, {360, 32}, Align::Left));
        row.label(isKorean() ? goal + " 계단 올라가기" : "TOTAL " + goal, {25, 12},
                  within(Type::heading, {360, 44}, Align::Left));
        row.sprite(isBest ? "mission_icon_best" : "mission_icon_total", {250, 26});
        goalGauge(row, {65, -40}, 440, mission.count, mission.maxCount);
    }

    void onSelectGetReward()
    {
        if (claimDailyBox()) popup->onSelectClose();
    }
};

}

void showMissionDailyBg(Object& page, MissionManager& popup)
{
    page.add<MissionDailyManager>().initTab(popup);
}

}
