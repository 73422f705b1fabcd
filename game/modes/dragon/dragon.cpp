#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/feature.h"
#include "game/kit/unlocks.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/dragon/DragonModeUIManager.h"
#include "game/modes/dragon/dragons.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/GameMgr.h"
#include "game/run/mode_choice.h"
#include "game/run/rules.h"

// A paid run for the eggs of one dragon; enough of them hatch it.
namespace dragon {

// For the head of a shop.
class EggPanel : public Component
{
public:
    void layout(Layout& ui) override { layoutEggPanel(ui); }
};

// A video counts the eggs of the run once more, while some are still missing.
void showResult(const Layout& area, const RunScore&)
{
    const int found = hub().dragonEggCount;
    const bool hasVideo = found > 0 && user().dragonEgg < eggsNeeded();
    const Layout upper = area.group("eggs", {0, hasVideo ? 14.0f : -36.0f});
    if (raisedDragon()) upper.sprite(eggPicture(), {-110, 70}).object().scale = {1.4f, 1.4f};
    upper.label("×", {-10, 62}, Type::title);
    const Ref<Label> label = countingNumber(upper, found, {90, 70}, 104);
    const Ref<CountGauge> gauge = countGauge(upper, {0, -42}, 420);
    gauge->set(user().dragonEgg, eggsNeeded());
    if (!hasVideo) return;

    const auto doubled = [found, label, gauge] {
        user().dragonEgg += found;
        user().store(SAVE_DATA::DRAGON_EGG, true);
        if (label) label->setText(grouped(2 * found));
        if (gauge) gauge->set(user().dragonEgg, eggsNeeded());
        if (raisedDragon() && user().dragonEgg >= eggsNeeded()) showUnlockDragonPopup();
    };
    offerVideo(area, {0, -106},
               {.video = VIDEO_TYPE::dragon_egg,
                .reportedAs = REWARDED_VIDEO_TYPE::dragon_egg_double,
                .caption = text("알 2배 받기", "Double eggs"),
                .size = {360, 90},
                .name = "eggVideo"},
               {&user(), doubled});
}

// Eggs are no score to be beaten: any that were found are a joy.
void showScene(const ResultScene& scene)
{
    scene.climber(-170, hub().dragonEggCount > 0 ? ResultScene::Cheers : ResultScene::Pants);
    if (raisedDragon()) scene.prop(eggPicture(), {40, -12}, ResultScene::Rocks);
    scene.prop("unlock_nest", {40, -58});
}

constexpr ScorePanelRow scores[] = {
    {.mode = MODE_ID::DRAGON, .show = showResult, .scene = showScene, .hasLetters = false}};

void sampleEggs()
{
    user().dragonCharacterID = number(CHAR_ID::CHAR_REDDRAGON);
    user().dragonEgg = 128;
    hub().dragonEggCount = 3;
}

void prepareRun()
{
    if (!raisedDragon()) raise(candidates().front());
    meetCondition(MODE_ID::DRAGON);
}

std::string_view unpaidEntry()
{
    return hub().GameManager->gameUIManager->gameBottom->isActive() ? "" : "startDragon";
}

constexpr RunRules runs[] = {
    {.mode = MODE_ID::DRAGON,
     .items = eggs,
     .hud = makeHud<DragonModeUIManager>,
     .counter = Counter::Own,
     .guide = {.buttons = "modes,DRAGON", .prepare = prepareRun, .mustTap = unpaidEntry}}};

constexpr TemplateRow templates[] = {
    {.name = "dragon", .preview = [] { previewRun(MODE_ID::DRAGON); }, .sample = sampleEggs},
    {.name = "dragon-choice",
     .preview = [] { showEggSelect({}); },
     .sample = [] { user().updateCharUnlock(CHAR_ID::CHAR_BLUEDRAGON, false); },
     .staysOnBack = true},
    {.name = "dragon-help", .preview = showHelp},
    {.name = "dragon-result", .preview = [] { previewScore(MODE_ID::DRAGON, {}); }, .sample = sampleEggs},
    {.path = "UI/dragonEggPanelPrefab", .open = addTemplate<EggPanel>},
};

art::Landscape lair()
{
    using namespace art::shape;
    return {.sky = {0xffb868, 0xc05878, 0x4a2c6c},
            .ground = {{moon, 30, 62, 10, 0xfff1cf, 0xffffff, 10},
                       {peaks, 0, 14, 30, 0x6c3c70, 0xf08858, 90},
                       {volcano, 140, 14, 44, 0x58305c, 0xf08858, 60},
                       {hills, 0, 14, 12, 0x48284c, 0x48284c, 30},
                       {meadow, 0, 16, 0, 0x5c4050, 0xf0a040, 0}},
            .strewn = {{stars, 0.6f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

constexpr ArtRow egg(std::string_view names, std::string_view colors)
{
    return {.name = names,
            .as = art::StairItem,
            .recipe =
                "e 0 0 11 14.5 a; &P b -11 3 -7 -1 -4 3 0 -1 4 3 7 -1 11 3 11 7 7 3 4 7 0 3 -4 7 -7 3 -11 7;"
                "&E 4 -7 2.5 2.5 b; &E -3 11 2 1.5 b; &E 5 10 1.5 1.5 b; *",
            .colors = colors,
            .stairOffset = -0.6f};
}

constexpr ArtRow pictureRows[] = {
    egg("egg_reddragon ui_shop_top_dragonmode_egg_reddragon", "red,gold"),
    egg("egg_bluedragon ui_shop_top_dragonmode_egg_bluedragon", "blue,ice"),
    egg("egg_mountaindragon ui_shop_top_dragonmode_egg_mountaindragon", "khaki,forest"),
    egg("egg_flowerdragon ui_shop_top_dragonmode_egg_flowerdragon", "pink,white"),
    egg("egg_blackdragon ui_shop_top_dragonmode_egg_blackdragon", "coal,purple"),
    egg("egg_holydragon ui_shop_top_dragonmode_egg_holydragon", "white,gold"),
    egg("egg_bonedragon ui_shop_top_dragonmode_egg_bonedragon", "cream,stone"),
    egg("egg_orientaldragon ui_shop_top_dragonmode_egg_orientaldragon", "teal,gold"),
    egg("egg_mechadragon ui_shop_top_dragonmode_egg_mechadragon", "steel,orange"),
    egg("egg_emperordragon ui_shop_top_dragonmode_egg_emperordragon", "gold,crimson"),
    {.name = "dragon_cloud",
     .recipe = "|e 28 4 15 9 ice; |e 13 0 15 11 white; e 0 6 30 9 white; |E 26 1 9 6 white"},
    {.name = "dragon_lair", .landscape = lair, .size = {174, 90}, .corners = 4},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

extern constinit const Feature record{
    .name = "dragon", .templates = templates, .runs = runs, .scores = scores, .art = &pictures};

}
