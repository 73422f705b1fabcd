#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/modes/relay/RelayModeUIManager.h"
#include "game/profile/UserData.h"
#include "game/results/ResultScene.h"
#include "game/results/score_panel.h"
#include "game/run/rules.h"

// A chain of runners, each a little faster than the one before.
namespace relay_mode {

bool isPrize(CHAR_ID charID)
{
    return (charID == CHAR_ID::CHAR_MARATHONRUNNER || charID == CHAR_ID::CHAR_ASSASSIN) &&
           !hub().getIsUnlockCharacter(charID);
}

// Two who were caught, the one who got away, and two to come; those that were never met stay unknown.
void showResult(const Layout& area, const RunScore& run)
{
    constexpr Vec2 middle{0, 22};
    layoutHeading(area, run, middle);
    const int top = std::max(run.score, user().relayBest);
    const int first = std::max(0, 2 - run.score); // there is nobody before the first runner
    for (int place = first; place < 5; ++place) {
        const int index = run.score - 2 + place;
        const CharacterAniName& look = runnerLook(index);
        const Layout cell = area.group("runner" + std::to_string(place),
                                       gridCell(place - first, 5 - first, {114, 0}, middle));
        cell.sprite(place == 2 ? Kit::windowCellOn : Kit::windowCell, {}, {108, 156});
        if (index > top)
            cell.sprite("relay_unknown", {0, 22}).object().name = "unknown";
        else
            cell.sprite(look.iconName(), {0, 22}, {96, 96}).grey = place > 2;
        cell.label(std::to_string(index + 1), {0, -48}, within(Type::heading, {90, 42}));
        if (place < 2) cell.sprite(Kit::checkOn, {34, 66}, {42, 42});
        if (isPrize(look.charID)) cell.sprite(Kit::gift, {-32, 68}).object().name = "reward";
    }
    layoutBest(area, run, {0, -112});
}

// The runner who got away still has the baton.
void showScene(const ResultScene& scene)
{
    scene.climber(-170);
    scene.figure(runnerLook(scene.run.score).name, 180, ResultScene::Waits).scale.x = -1;
    scene.prop("relay_baton", {70, 0}, ResultScene::Bobs);
}

constexpr ScorePanelRow scores[] = {{.mode = MODE_ID::RELAY, .show = showResult, .scene = showScene}};

constexpr RunRules runs[] = {{.mode = MODE_ID::RELAY,
                              .gauge = Gauge::None,
                              .hud = makeHud<RelayModeUIManager>,
                              .counter = Counter::Own,
                              .guide = {.buttons = "modes,RELAY"}}};

constexpr TemplateRow templates[] = {
    {.name = "relay", .preview = [] { previewRun(MODE_ID::RELAY); }},
    {.name = "relay-result",
     .preview = [] { previewScore(MODE_ID::RELAY, {.score = 7}); },
     .sample = [] { user().relayBest = 8; }},
};

constexpr ArtRow pictureRows[] = {
    {.name = "relay_baton",
     .recipe = "l -7 11 7 -11 8 red; &L -6 1 2 6 3 white; &L -2 -6 6 -1 3 white; *; e 7 -11 3.5 3 crimson"},
    {.name = "relay_escape", .recipe = "p yellow 0 -12 12 10 -12 10; R -1 -4 3 8 ink; R -1 6 3 2 ink"},
    {.name = "relay_unknown",
     .recipe = "o 0 12 12 5 coal; o 0 -3 11 11 coal; A 0 -6 3.5 270 540 2 silver; R -1 -3 2 3 silver;"
               "R -1 2 2 2 silver"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
    {.name = "sound_relay_step", .like = "step", .pitch = 1.3f, .volume = 0.3f},
    {"sound_relay_catch", "noise 0 0.06 900; bell 0.03 0.25 g5; bell 0.12 0.4 c6"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{.name = "relay",
                                      .templates = templates,
                                      .runs = runs,
                                      .scores = scores,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
