#include "game/art/feature_art.h"
#include "game/events/event_menu/EventMenuPopupManager.h"
#include "game/kit/feature.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

// The lobby's list of events. What is on offer is decided here; each event only brings its template.
namespace event_menu {
namespace {

constexpr std::string_view menuPath = "UI/eventmenuUIPrefab";
constexpr std::string_view comicBookPath = "UI/ComicBookPopupPrefab";
constexpr std::string_view matchingPath = "EventMatchingCard/matchingCardUIPrefab";
constexpr std::string_view collaboPath = "UI/creatorQuizPopupPrefab";
constexpr std::string_view quizPath = "Quiz/QuizPopupPrefab";

bool never() { return false; }

// clang-format off
// A row's picture is its card; the clip of that name + "_sign" moves on its right half.
constexpr MenuRow menus[] = {
    {.entry = Entry::eventMenu, .path = menuPath},
    {.menu = Menu::EventMenu, .order = 1, .name = "comicbook", .picture = "ui_event_button_comicbook",
     .korean = "만화책", .english = "Comic Book", .isShown = isKorean,
     .path = comicBookPath},
    {.menu = Menu::EventMenu, .order = 2, .name = "matching", .picture = "ui_event_button_matching",
     .korean = "카드 짝 맞추기", .english = "Card Matching", .path = matchingPath},
    {.menu = Menu::EventMenu, .order = 3, .name = "collabo", .picture = "ui_event_button_collabo",
     .korean = "크리에이터\n퀴즈", .english = "Creator Quiz", .isShown = isKorean,
     .isNew = [] { return !user().getOnOff(ONOFF_ID::IS_NEW_QUIZ); }, .path = collaboPath},
    {.menu = Menu::EventMenu, .order = 4, .name = "quiz", .picture = "ui_event_button_quiz",
     .korean = "계단 퀴즈", .english = "Quiz", .isShown = isKorean, .path = quizPath},
    // No longer on offer.
    {.menu = Menu::EventMenu, .order = 5, .name = "brasklet", .picture = "ui_event_button_brasklet",
     .korean = "새 게임", .english = "Our Other Game", .isShown = never, .path = "Promotion/promotionBraskletPopupPrefab"},
    {.menu = Menu::EventMenu, .order = 6, .name = "newyear2022", .picture = "ui_event_button_newyear2022",
     .korean = "새해 이벤트", .english = "New Year", .isShown = never, .path = "Event/EventNewyear2022/eventNewyear2022PopupPrefab"},
    {.menu = Menu::EventMenu, .order = 7, .name = "school2022", .picture = "ui_event_button_school2022",
     .korean = "새 학기\n계단 경주", .english = "School Race", .isShown = never, .path = "Event/EventSchool2022/EventSchool2022PopupPrefab"},
};

constexpr std::string_view card =
    "R -96 -35 192 70 a; P a+ 50 0 -96 -35 -96 -12; P a+ 50 0 -96 12 -96 35; P a+ 50 0 -30 -35 10 -35; P a+ 50 0 -30 35 10 35;"
    "P a+ 50 0 40 -35 62 -35; P a+ 50 0 40 35 62 35; P a+ 50 0 96 -35 96 -12; P a+ 50 0 96 12 96 35;"
    "R -96 30 192 5 a-; t -84 -22 3; t -6 22 3; t 88 -26 2; t -70 23 2";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_button_comicbook", .recipe = card, .colors = "orange", .size = {192, 70}, .corners = 6},
    {.name = "ui_event_button_matching", .recipe = card, .colors = "green", .size = {192, 70}, .corners = 6},
    {.name = "ui_event_button_collabo", .recipe = card, .colors = "purple", .size = {192, 70}, .corners = 6},
    {.name = "ui_event_button_quiz", .recipe = card, .colors = "blue", .size = {192, 70}, .corners = 6},

    {.name = "ui_event_button_brasklet", .from = "ui_event_button_quiz"},
    {.name = "ui_event_button_newyear2022", .from = "ui_event_button_comicbook"},
    {.name = "ui_event_button_school2022", .from = "ui_event_button_matching"},
    {.name = "ui_event_button_brasklet_sign",
     .recipe = "p red 24 0 28 -18 36 -18 35 2; l -24 2 30 2 15 silver; e -4 -7 9 6 sky; *; p red -8 3 10 3 18 20 8 20; l -33 -12 -33 16 3 wood",
     .motion = art::Bob},
    {.name = "ui_event_button_newyear2022_sign",
     .recipe = "|p pink 2 -10 6 -26 20 -20 10 -8; o 0 8 22 19 red; *; l -10 -10 10 -10 3 gold; s 0 9 10 gold", .motion = art::Sway},
    {.name = "ui_event_button_school2022_sign",
     .recipe = "e 0 22 6 6 brown; e 0 -22 6 6 red; o 0 -1 17 19 gold; *; b -24 10 48 9 gold", .motion = art::Sway},

    {.name = "ui_event_button_comicbook_sign",
     .recipe = "|p red 0 -14 37 -19 37 24 0 28; |p cream 0 -17 34 -23 34 20 0 24; R 0 -17 1 41 khaki;"
               "R -30 -16 26 16 sky; P navy -30 0 -30 -4 -24 -4 -24 -8 -18 -8 -18 -12 -11 -12 -11 0; E -8 -12 2.5 2.5 yellow;"
               "R -30 3 12 14 pink; H -24 10 4 red; R -16 3 12 14 lime; S -10 10 5 white; R 4 -16 26 33 yellow;"
               "i 17 2 ui_icon_salesman; e 28 -22 10 7 white; R 25 -26 2 5 red; R 25 -20 2 2 red; R 30 -26 2 5 red; R 30 -20 2 2 red",
     .motion = art::Bob},
    {.name = "ui_event_button_matching_sign",
     .recipe = "b -38 -16 25 36 white; R -35 -13 19 30 blue; P sky -25.5 -8 -19 2 -25.5 12 -32 2;"
               "b -14 -25 25 36 white; h -1.5 -7 8 red; *;"
               "@12 b 12 -12 25 36 white; @12 h 24.5 6 8 red; @3 b 20 -14 9 40 white;"
               "@4 b 12 -12 25 36 white; @4 R 15 -9 19 30 blue; @4 P sky 24.5 -4 31 6 24.5 16 18 6; @12 t 34 -20 4",
     .frames = 4, .seconds = 1.2f},
    {.name = "ui_event_button_collabo_sign",
     .recipe = "l -14 -18 -22 -27 2 steel; l -10 -18 -2 -27 2 steel; b -38 -18 54 42 wood; *; b -34 -14 39 33 sky;"
               "i -14 3 ui_icon_rapper; E 10 -8 2.4 2.4 cream; E 10 0 2.4 2.4 cream; R 8 8 5 1 brown; R 8 12 5 1 brown;"
               " l 29 4 29 22 3 steel; b 21 22 17 4 steel; o 29 -7 8 12 silver; &R 21 -9 17 1 steel;"
               "&R 21 -13 17 1 steel; &R 21 -3 17 3 gold; *; h 20 -24 4 pink",
     .motion = art::Breathe},
    {.name = "ui_event_button_quiz_sign",
     .recipe = "e -27 12 12 12 white; A -27 12 6 0 360 3.4 blue; e 27 12 12 12 white; L 22 7 32 17 3.4 red; L 32 7 22 17 3.4 red;"
               "p yellow -6 8 6 8 -3 20; o 0 -8 20 19 yellow; *; A 0 -13 7 270 540 4.4 navy; L 0 -6 0 -3 4.4 navy; E 0 4 2.6 2.6 navy",
     .motion = art::Sway},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr TemplateRow templates[] = {
    {.name = "event-menu", .path = menuPath, .open = openBy<&EventMenuPopupManager::initEventMenuPopup>}};

}

extern constinit const Feature record{
    .name = "event_menu", .templates = templates, .menus = menus, .art = &pictures};

}
