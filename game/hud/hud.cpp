#include "game/art/feature_art.h"
#include "game/hud/BuffPopupManager.h"
#include "game/hud/TutorialResultPopupManager.h"
#include "game/hud/gauge_skins.h"
#include "game/hud/lessons.h"
#include "game/kit/feature.h"

namespace play_screen {

template <BUFF_ID buff> void previewBuff()
{
    instantiate<BuffPopupManager>("UI/buffPopupPrefab").initBuffPopup(buff, {});
}

template <int score> void previewTutorialResult()
{
    instantiate<TutorialResultPopupManager>("UI/tutorialResultUIPrefab").showScore(score);
}

constexpr TemplateRow templates[] = {
    {.name = "buff-coin", .preview = previewBuff<BUFF_ID::coin>},
    {.name = "buff-gem", .preview = previewBuff<BUFF_ID::gem>},
    {.name = "buff-crystal", .preview = previewBuff<BUFF_ID::crystal>},
    {.name = "tutorial-retry", .preview = previewTutorialResult<21>, .staysOnBack = true},
    {.name = "tutorial-complete", .preview = previewTutorialResult<50>, .staysOnBack = true},
    {.name = "tutorial-gauge",
     .path = "tutorialGuideGameoverPopupPrefab",
     .open = addTemplate<TutorialGameoverGuideManager>,
     .staysOnBack = true},
    {.name = "tutorial-buttons",
     .path = "UI/tutorialPrefab",
     .open = addTemplate<TutorialManager>,
     .staysOnBack = true},
};

art::Landscape lessonTown()
{
    using namespace art::shape;
    return {
        .sky = {0xd8f0ff, 0x9ad4f8, 0x62aeec},
        .ground = {{hills, 0, 16, 40, 0x7fb8a0, 0x7fb8a0, 120}, {hills, 60, 6, 26, 0x5fa878, 0x5fa878, 60}},
        .strewn = {{cloud, 0.45f, 1, 30, 16, 0xffffff, 0xdcecff, 20}}};
}

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_zombiecity_guage_", .family = gaugeSkinPicture, .examples = "bg bar effect full"},
    {.name = "ui_dance_guage_", .family = gaugeSkinPicture, .examples = "bg bar effect full"},
    {.name = "ui_event_christmas2020_guage_", .family = gaugeSkinPicture, .examples = "bg bar effect full"},
    {.name = "virginghost_eventmode_drop", .from = "virginghost_drop"},
    {.name = "edge_marker_pointer", .recipe = "p red -4 -7 6 0 -4 7"},
    {.name = "lesson_town", .landscape = lessonTown, .size = {180, 164}, .corners = 5},
    {.name = "lesson_street", .landscape = lessonTown, .size = {180, 108}, .corners = 5},
    {.name = "ui_buff_coin",
     .recipe = "|p gold 1 24 5 10 27 10 31 24; &R 5 10 22 3 yellow+; |p gold 17 24 21 12 35 12 39 24; &R 21 12 14 3 yellow+;"
               "p gold -15 24 -11 10 11 10 15 24; &R -11 10 22 3 yellow+;"
               "|p gold 0 10 4 -4 26 -4 30 10; |R 5 -3 20 3 yellow+; |R 10 3 10 2 gold-;"
               "p gold -15 -4 -11 -18 11 -18 15 -4; &R -11 -18 22 4 yellow+; &R -5 -11 10 2 gold-; *;"
               "i -31 22 icon_coin; i 28 24 icon_coin",
     .motion = art::Sparkle},
    {.name = "ui_buff_gem",
     .recipe = "p wood -28 -2 -24 -24 24 -24 28 -2; &R -21 -20 42 18 wood=;"
               "e 0 0 25 11 a-; i -17 -3 icon_gem; i 17 -3 icon_gem; i -7 -11 icon_gem; i 8 -13 icon_gem; i 0 -2 icon_gem;"
               "b -29 2 58 25 wood; &R -29 13 58 1 wood-; |r 19 2 6 25 gold; r -30 0 60 5 gold;"
               "b -5 3 10 12 gold; R -1 7 2 4 ink; i -33 23 icon_gem; i 31 24 icon_gem",
     .colors = "pink", .motion = art::Sparkle},
    {.name = "ui_buff_crystal",
     .recipe = "|p a 6 20 20 -8 29 -14 31 -3 19 24; |P a+ 8 18 21 -7 28 -12 14 20;"
               "p a -10 22 -11 -16 0 -32 11 -16 10 22; &P a+ -9 20 -9 -16 0 -30 -2 -14 -3 20; &P a- 4 20 4 -14 1 -29 10 -16 9 20;"
               "|p a 7 26 11 8 16 3 20 10 17 26; o 0 27 33 7 stone; |e 24 25 9 6 stone; t -4 -14 4",
     .colors = "sky", .motion = art::Sparkle},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{.name = "hud", .templates = templates, .art = &pictures};

}
