#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/kit/photo/StatusHomeSharePopupManager.h"
#include "game/screens/share/RecordShare.h"
#include "game/screens/share/SharePopupManager.h"

namespace share {

constexpr TemplateRow templates[] = {
    {.name = "share",
     .path = "UI/shareUIPrefab",
     .open =
         [](Object& object, const Opening& with) {
             const Image screen = captureSquare();
             object.add<SharePopupManager>().initSharePopup(screen, with.closed);
         },
     .staysOnBack = true},
    {.name = "photo",
     .path = "UI/statusHomeShareUIPrefab",
     .open =
         [](Object& object, const Opening& with) {
             const SHARE_TYPE type{with.id};
             Image screen = photoOfScreen(type);
             object.add<StatusHomeSharePopupManager>().initSharePopup(type, std::move(screen), with.closed);
         }},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_share_photographer",
     .recipe = "o 4 44 22 24 khaki; &R -4 20 9 50 white; &R 10 38 9 9 khaki-; o 4 4 17 15 peach; &E 17 0 7 13 dark; e 12 7 3 4 peach; L 1 3 5 2 1.2 ink; E 5 9 2.5 1.5 pink;"
               "e 5 -9 20 8 red; *; l 6 -19 6 -16 2 red; l 10 32 -4 22 9 khaki; b -26 -4 27 20 coal; &R -26 -4 27 5 silver;"
               "b -19 -13 11 9 steel; R -17 -11 7 4 ice; e -22 7 9 9 steel; E -23 7 6 6 navy; E -25 5 2 2 ice; e -4 18 5 5 peach;"
               "@2 s -14 -15 12 white; @3 s -14 -15 17 yellow; @3 S -14 -15 9 white; @4 t -14 -17 8",
     .frames = 5, .seconds = 0.5f, .repeat = art::Once, .pivot = {0.5f, 0.1f}},
    {.name = "share_newrecord",
     .recipe = "|p crimson 3 12 14 8 21 33 13 30 8 36; s 0 0 29 gold; e 0 0 23 23 gold; e 0 0 19 19 red; *; t 24 -22 4"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {"sound_shutter", "noise 0 0.03 3000; wood 0 0.04 900; noise 0.09 0.06 2000; wood 0.09 0.05 600"},
    {.name = "sound_share_stamp", .like = "best"},
};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{
    .name = "share", .templates = templates, .art = &pictures, .sounds = &sounds};

}
