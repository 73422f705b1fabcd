#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/events/hide_and_seek/EventChildren2022GameUIManager.h"
#include "game/events/hide_and_seek/rounds.h"
#include "game/kit/Popup.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/banked/PlainResult.h"
#include "game/run/rules.h"

namespace hide_and_seek {
namespace {

constexpr std::string_view popupPath = "Event/EventChildren2022/EventChildrenPopupPrefab";
constexpr std::string_view resultPath = "Event/EventChildren2022/EventChildren2022ResultUIPrefab";

std::string roundText() { return text("라운드 ", "ROUND ") + std::to_string(nowRound()); }

void addPlayroom(const Layout& scene, std::string_view dollClip)
{
    scene.sprite("hideseek_playroom", {});
    clipSprite(scene, dollClip, {0, -12}).object().scale = {2 / 3.0f, 2 / 3.0f};
    characterFigure(scene, CHAR_ID::CHAR_TOMBOY, 1, {-196, -130}, 1.2f).object().scale.x *= -1;
    characterFigure(scene, CHAR_ID::CHAR_MISCHIEVOUSBOY, 1, {196, -130}, 1.2f);
}

class EventChildren2022PopupManager : public Popup
{
public:
    void initEventChildren2022Popup()
    {
        const Layout window = titledWindow(Layout(*this), {620, 760}, text("숨바꼭질", "Hide-and-Seek"),
                                           {.band = Kit::titleBandYellow});
        addPlayroom(window.group("scene", {0, 150}), "hideseek_doll_idle");
        window.label(roundText(), {0, -50}, Type::heading);
        window.label(text("시간 안에 100계단을 오르세요.\n곰 인형이 눈을 뜨면 멈춰야 해요!",
                          "Climb 100 stairs in time.\nFreeze whenever the teddy looks!"),
                     {0, -140}, within(Type::words, {540, 90}));
        const auto start = [this] {
            if (startBorrowedRun(sneakRun)) onSelectClose();
        };
        buttonRow(window, {0, -280}, 400,
                  {{text("시작", "Start"), start, Kit::buttonGreen, Kit::play, "start", true}});
    }
};

class EventChildren2022ResultUIManager : public PlainResult
{
public:
    void initEventChildren2022ResultUI()
    {
        const bool isWon = hub().isClearStage;
        const Layout window = resultWindow(isWon ? text("클리어!", "CLEAR!") : text("실패", "FAILED"), isWon);
        addPlayroom(window.group("scene", pictureAt),
                    isWon ? "hideseek_doll_doubtful" : "hideseek_doll_failed");
        window.label(roundText(), {0, -170}, Type::heading);
        // A lost round leads back by one, or everybody would end at one that he can't win.
        roundsWon.add(isWon ? 1 : -1);
        addButtons(sneakRun,
                   replaced(text("라운드 * 시작", "Start round *"), '*', std::to_string(nowRound())));
        flushSave();
    }
};

constexpr auto openResult = openBy<&EventChildren2022ResultUIManager::initEventChildren2022ResultUI>;

constexpr TemplateRow templates[] = {
    {.name = "hide-and-seek",
     .path = popupPath,
     .open = openBy<&EventChildren2022PopupManager::initEventChildren2022Popup>},
    {.name = "hide-and-seek-run", .preview = [] { startBorrowedRun(sneakRun); }},
    {.name = "hide-and-seek-result",
     .path = resultPath,
     .open = openResult,
     .sample = [] { hub().isClearStage = true; }},
    {.name = "hide-and-seek-failed", .open = openResult},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_HIDESEEK,
     .keepsLoan = true,
     .lastBlock = conditionCount,
     .block = "Staircase_toyfactory",
     .commonItems = false,
     .buffs = false,
     .gauge = Gauge::None,
     .hud = makeHud<EventChildren2022GameUIManager>,
     .coinCount = false,
     .counter = Counter::None,
     .lossOnlyCosts = true,
     .result = {.show = showTemplate<resultPath>},
     .guide = {.buttons = "newsMenu,hideAndSeek,start", .mustWait = WatchedRace::isWatched}}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 5),
                              .name = "hideAndSeek",
                              .picture = "hideseek_icon",
                              .korean = "숨바꼭질",
                              .english = "Hide-and-Seek",
                              .path = popupPath,
                              .seen = ONOFF_ID::IS_NEW_EVENT_CHILDREN2022}};

// clang-format off
art::Landscape playroom()
{
    using namespace art::shape;
    return {.sky = {0xffe8c0, 0xffd0c8, 0xe8b8e8},
            .ground = {{gear, 22, 76, 14, 0xf0b060, 0xffe8a0, 60}, {gear, 160, 80, 11, 0x88b8f0, 0xffffff, 60},
                       {toyBlocks, 30, 20, 24, 0xf06058, 0x58a0f0, 40}, {robot, 152, 20, 34, 0x88b8f0, 0xf06058, 40},
                       {checker, 0, 22, 8, 0x88d0c0, 0xffffff, 0}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "hideseek_playroom", .landscape = playroom, .size = {180, 100}, .corners = 5},
    {.name = "hideseek_icon", .recipe = "|e 8 -8 4 4 wood; o 0 0 11 10 wood; f 0 0 5 cute"},
    // What it sits on during the race. It reaches below the screen when the floor has gone.
    {.name = "hideseek_tower",
     .recipe = "b -34 -58 34 29 sky; b 0 -58 34 29 gold; b -37 -29 24 29 lilac; b -13 -29 26 29 teal; b 13 -29 24 29 red;"
               "b -34 0 34 29 gold; b 0 0 34 29 lilac; b -37 29 24 29 red; b -13 29 26 29 sky; b 13 29 24 29 teal;"
               "S -17 -44 8 white; E 17 -44 8 8 white; E 0 -15 7 7 white; P white -17 7 -9 21 -25 21; S 17 14 8 white; S 0 43 7 white"},
    // The teddy without eyes and arms.
    {.name = "hideseek_doll_body",
     .recipe = "o 0 30 32 30 wood; &E 0 34 20 20 cream; &L 0 16 0 54 1 khaki; |e 31 51 16 13 wood; |E 33 52 8 7 pink;"
               "|e 31 -48 14 14 wood; |E 31 -48 7 7 pink; o 0 -22 41 33 wood; &R 8 -54 14 11 teal; |p red 0 11 18 3 18 20; e 0 11 5 5 red;"
               "e 0 -8 15 11 cream; E 0 -13 5 3.4 ink; L 0 -12 0 -6 1.4 ink; |L 0 -6 5 -4 1.4 ink; |E 29 -10 5 3 pink",
     .size = {112, 132}},
    {.name = "hideseek_doll_idle", .from = "hideseek_doll_body",
     .recipe = "|l 36 16 24 -20 17 wood; |e 19 -26 14 12 wood; |L 14 -36 15 -31 1 wood=; |L 21 -37 21 -32 1 wood=", .motion = art::Breathe},
    {.name = "hideseek_doll_on", .from = "hideseek_doll_body",
     .recipe = "e -18 -28 8 9 white; E -17 -27 4 5 ink; l 36 16 24 -20 17 wood; e 19 -26 14 12 wood; l -36 18 -38 -2 17 wood; e -37 -6 12 11 wood",
     .motion = art::Shake},
    {.name = "hideseek_doll_danger", .from = "hideseek_doll_body",
     .recipe = "|e 18 -28 10 11 white; @1 E 15 -27 5 6 ink; @1 E -21 -27 5 6 ink; @2 E 21 -27 5 6 ink; @2 E -15 -27 5 6 ink; |l 30 16 44 32 16 wood",
     .frames = 2, .seconds = 0.8f},
    {.name = "hideseek_doll_doubtful", .from = "hideseek_doll_body",
     .recipe = "|e 18 -26 10 6 white; @1 |E 15 -25 4 4 ink; @2 |E 21 -25 4 4 ink; |L 8 -32 28 -32 2.4 ink; L -28 -42 -10 -38 2.4 ink; |l 30 16 44 32 16 wood",
     .frames = 2, .seconds = 0.8f},
    {.name = "hideseek_doll_failed", .from = "hideseek_doll_body",
     .recipe = "|A 18 -24 7 280 440 3 ink; E 0 -2 6 5 crimson; |l 30 16 46 -2 16 wood; |E 47 -4 4 4 pink", .motion = art::Hop},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {{"sound_hideseek_peek", "square 0 0.1 g5; square 0.14 0.1 g5; square 0.28 0.25 c6"},
                               {"sound_hideseek_failed", "saw 0 0.18 e4; saw 0.2 0.45 c4 0.7"}};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

}

extern constinit const Feature record{.name = "hide_and_seek",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
