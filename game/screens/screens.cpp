#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/kit/text_field.h"
#include "game/localisation/text.h"
#include "game/screens/PauseManager.h"
#include "game/screens/ReviewPopupManager.h"

namespace screens {

constexpr TemplateRow templates[] = {
    {.name = "text-entry",
     .preview =
         [] { askForText(text("입력", "Type"), {.hint = text("여기에 입력하세요", "Type here")}, {}); }},
    {.name = "pause", .path = "UI/pauseUIPrefab", .open = addTemplate<PauseManager>},
    {.name = "review", .path = "UI/ReviewPopupPrefab", .open = addTemplate<ReviewPopupManager>},
};

// clang-format off
art::Landscape pausePark()
{
    using namespace art::shape;
    return {.sky = {0xfff0c8, 0xb4e0f8, 0x84c4f0},
            .ground = {{cloud, 100, 56, 9, 0xffffff, 0xffffff, 20}, {hills, 0, 18, 12, 0x98d0a8, 0x98d0a8, 80},
                       {tree, 14, 10, 22, 0x70b868, 0x9c7860, 20}, {meadow, 0, 12, 0, 0x84c468, 0xfff0a0, 0}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "pause_park", .landscape = pausePark, .recipe =
        "r -44 0 3 29 coal; r 5 0 3 29 coal; b -49 -3 62 6 wood; b -49 5 62 6 wood; b -51 16 66 6 wood;"
        "a -3 9 3.4 0 180 2 white; b -17 3 13 13 white; &R -17 8 13 3 red; e -33 12 7 4.4 gold; &E -33 10 6 2.4 pink",
     .size = {160, 68}, .corners = 5},
    {.name = "pause_steam", .recipe = "|L 3 4 4 1 1.6 white; |L 4 1 2 -2 1.6 white; |L 2 -2 3 -5 1.6 white", .outline = false},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{.name = "screens", .templates = templates, .art = &pictures};

}
