#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/hud/BuffUIManager.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/feature.h"
#include "game/results/random_mission/RandomMissionUIManager.h"
#include "game/results/random_mission/RandomRewardUIManager.h"
#include "game/results/random_mission/RandomSlotUIManager.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"

namespace random_mission {
namespace {

void showBanner()
{
    Object& playScreen = hub().spriteMgr->GameUI->object();
    auto* banner = playScreen.getBelow<RandomMissionUIManager>();
    if (!banner) banner = &instantiate<RandomMissionUIManager>("randomMissionUI", playScreen);
    banner->setRandomMission(240);
    hub().spriteMgr->GameUI->buffUIManager->downBuffUI();
}

void previewBanner()
{
    hub().GameManager->onReadyGamePlay();
    hub().spriteMgr->afterReal(0.1f, {&uiRoot(), showBanner});
}

template <RANDOM_REWARD_TYPE type, int count> void previewReward()
{
    instantiate<RandomRewardUIManager>("UI/randomRewardUIPrefab").layoutReward(type, count);
}

constexpr TemplateRow templates[] = {
    {.name = "random-mission", .preview = previewBanner},
    {.name = "random-mission-slot", // its id is the target
     .path = "UI/randomMissionSlotPrefab",
     .open =
         [](Object& object, const Opening& with) {
             object.add<RandomSlotUIManager>().initRandomSlotUI(with.id, with.closed);
         },
     .preview = [] { openTemplate("UI/randomMissionSlotPrefab", {.id = 305}); },
     .staysOnBack = true},
    {.name = "random-mission-item",
     .preview = previewReward<RANDOM_REWARD_TYPE::RANDOM_MISSION_ITEM, 1>,
     .staysOnBack = true},
    {.name = "random-mission-crystals",
     .preview = previewReward<RANDOM_REWARD_TYPE::CRYSTAL, 10>,
     .staysOnBack = true},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "randommission_target", .recipe =
         "e 0 0 13 13 red; &E 0 0 9.5 9.5 white; &E 0 0 6 6 red; E 0 0 2.5 2.5 yellow; l 1 -1 11 -11 2 wood; p sky 9 -10 10 -16 12 -12 16 -11 11 -8"},
    {.name = "randommission_item", .recipe =
         "|p white 16 -4 40 -20 38 -8 32 -4 36 0 28 5 30 10 16 14; e 0 2 22 22 gold; e 0 2 17 17 purple; *; p yellow 4 -12 -9 5 -1 5 -4 17 9 -1 1 -1"},
    {.name = "randommission_crystals", .recipe =
         "p blue -8 20 -26 -2 -25 -14 -14 -9 0 16; p blue 8 20 26 2 27 -10 15 -6 0 16; p sky -9 20 -11 -16 0 -30 11 -16 9 20;"
         "&P ice -3 20 -4 -15 0 -29 4 -15 3 20; o 0 22 25 6 stone; t -9 -21 5; t 24 -13 3"},
    {.name = "randommission_machine", .recipe =
         "l 76 8 84 8 5 steel; l 84 8 84 -24 3 silver; e 84 -28 6 6 red; *; b -77 -42 154 84 purple; b -68 -30 136 60 gold; R -65 -27 130 54 navy=;"
         "|E 12 -36 2.5 2.5 yellow; |E 36 -36 2.5 2.5 pink; |E 60 -36 2.5 2.5 yellow; |E 12 36 2.5 2.5 pink; |E 36 36 2.5 2.5 yellow; |E 60 36 2.5 2.5 pink",
     .size = {184, 88}},
    {.name = "randommission_reel", .recipe = "R -19 -25 38 50 silver; R -19 -21 38 42 cream; R -19 -15 38 30 white", .outline = false},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{.name = "random_mission", .templates = templates, .art = &pictures};

}
