/*
 * Describes the comic book popup and its guide to the rest of the program, together with the
 * pictures that both draw. The record at the end ties the tables together: templates says what
 * opens under which name or path, and pictures says how names such as ui_comicbook_cover are
 * drawn.
 */
#include "game/art/feature_art.h"
#include "game/events/comic_coupon/ComicBookPopupManager.h"
#include "game/kit/feature.h"

namespace comic_coupon {
namespace {

// Both rows that open the popup go through this, so its contents come from initComicBookPopup()
// whichever way it is reached.
constexpr auto openPopup = openBy<&ComicBookPopupManager::initComicBookPopup>;

// The first two rows open the same popup, one by name and path, the other by path alone. The guide
// fills itself in layout(), so it has no init method to name here.
constexpr TemplateRow templates[] = {
    {.name = "comic-coupon", .path = "UI/ComicBookPopupPrefab", .open = openPopup},
    {.path = "Event/EventBoardGame2023/EventBoardGame2023ComicBookPopupPrefab", .open = openPopup},
    {.name = "comic-coupon-guide", .open = addTemplate<ImoticonGuide>},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_comicbook_effect",
     .recipe = "R -95 -68 190 136 gold;"
               "@1 |P yellow 0 0 95 -20 95 20; @1 |P yellow 0 0 60 -68 110 -68; @1 |P yellow 0 0 60 68 110 68; @1 P yellow 0 0 -16 -68 16 -68;"
               "@1 P yellow 0 0 -16 68 16 68; @2 |P yellow 0 0 95 -58 95 -20; @2 |P yellow 0 0 95 58 95 20; @2 |P yellow 0 0 16 -68 60 -68;"
               "@2 |P yellow 0 0 16 68 60 68; @1 t 84 -4 4; @2 t 16 -56 4; @2 t 14 54 3",
     .size = {190, 136}, .corners = 5, .frames = 2, .seconds = 0.6f},
    {.name = "ui_comicbook_spread",
     .recipe = "b -100 -62 200 128 blue; |b 0 -66 96 126 cream; R -1 -66 2 126 khaki; |R 6 -60 84 88 ink; R -89 -59 82 86 sky; R 7 -59 82 86 pink;"
               "|P yellow+ 47 -57 54 -44 70 -55 70 -39 87 -38 77 -23 88 -12 75 -4 83 14 65 11 61 26 48 15 35 26 30 11 11 15 19 -3 8 -13 18 -23 9 -39 25 -39 25 -55 40 -44;"
               "|R 6 31 40 24 ink; |R 49 31 41 24 ink; R -89 32 39 22 mint; R -45 32 38 22 yellow; R 7 32 38 22 lilac; R 50 32 39 22 orange;"
               "P navy -89 54 -89 49 -79 49 -79 44 -69 44 -69 39 -59 39 -59 35 -50 35 -50 54; s -26 43 9 red; o 26 41 14 7 white; P white 18 45 14 53 25 46;"
               "E 20 41 1.4 1.4 ink; E 26 41 1.4 1.4 ink; E 32 41 1.4 1.4 ink; h 69 43 8 red; p red -3 58 4 58 4 72 0.5 68 -3 72"},
    {.name = "ui_comicbook_cover",
     .recipe = "b -36 -50 80 106 cream; &R 41 -50 1 106 khaki; b -42 -55 81 107 sky; &E 22 -14 12 5 white; &E -20 -6 9 4 white;"
               "&P navy -42 52 -42 42 -22 42 -22 32 -2 32 -2 22 18 22 18 12 39 12 39 52; &R -22 32 20 2 yellow; &R -2 22 20 2 yellow;"
               "&R 18 12 21 2 yellow; &R -42 42 20 2 yellow; &R -42 -55 6 107 blue; b -32 -49 66 20 red; |S 20 -39 5 yellow; S 0 -39 8 white;"
               "i 6 2 character_salesman_attack_2; s -22 12 9 gold; e 27 40 8 8 white; R 26 35 3 10 red; R 24 36 2 2 red",
     .motion = art::Bob},
};
// record keeps the address of this span, so it has to be an object that lives as long as the
// program.
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

// extern gives the record external linkage, which a const at namespace scope lacks by itself;
// constinit makes the compiler refuse a value that would need code to run at start-up.
extern constinit const Feature record{.name = "comic_coupon", .templates = templates, .art = &pictures};

}
