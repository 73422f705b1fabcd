#include "game/core/GameData.h"
#include "game/events/board_game/EventBoardGame2023MissionPopupManager.h"
#include "game/events/board_game/EventBoardGame2023PopupManager.h"
#include "game/events/board_game/art.h"
#include "game/events/board_game/comic_run.h"
#include "game/events/board_game/panels.h"
#include "game/kit/feature.h"
#include "game/kit/named_screens.h"
#include "game/localisation/device_locale.h"
#include "game/profile/UserData.h"
#include "game/results/score_panel.h"
#include "game/run/rules.h"

// All that the comic book's two events add to the game: its board game, and its mission on the stairs.
namespace board_game {
namespace {

using BoardPopup = EventBoardGame2023PopupManager;

constexpr std::string_view boardPath = "Event/EventBoardGame2023/EventBoardGame2023PopupPrefab";
constexpr auto openBoard = openBy<&BoardPopup::showPopup>;

// A panel of a throw by itself: it stays until it is answered or closed, and nothing follows from it.
template <void (*show)(const Layout& panel, Callback<> close)>
void openPanelAlone(Object& object, const Opening& with)
{
    openBoard(object, with);
    auto& panel = instantiate<Popup>("panel", object);
    show(Layout(panel), {&panel, [&panel] { panel.onSelectClose(); }});
}

void numberPanel(const Layout& panel, Callback<> close) { showNumberOffer(showRoll(panel, 5), close, close); }
void choicePanel(const Layout& panel, Callback<> close)
{
    showDieChoice(panel, {&panel.root(), [close](int) mutable { close.answer(); }});
}
void cardPanel(const Layout& panel, Callback<>) { showCard(panel, BOARDGAME_CARD_TYPE::treasurebox); }
void chestPanel(const Layout& panel, Callback<>) { showChest(panel, true, {}); }
void crossPanel(const Layout& panel, Callback<>) { showCrossroad(panel); }
void rewardPanel(const Layout& panel, Callback<>) { showOpenBook(panel, nextBookReward().reward); }

void sampleBoard()
{
    wasOpened.set(true);
    dicePoints.set(75);
    books.set(6);
    location.set(9);
}

void sampleMissions()
{
    sampleBoard();
    missions().addEventBoard(Mission::TOTAL, 1240);
    missions().addEventBoard(Mission::ADVENTURE_MODE_CLEAR, 1);
    missions().claimMission(Mission::DAILY);
}

template <int level, bool isTold> void sampleLevel()
{
    missionLevel.set(level);
    itemsFound.set(4);
    wasRequestTold.set(isTold);
    hub().limitedItemCount = 5;
}

// What the result asks of a player before it offers the mission.
void qualify()
{
    setDeviceLocale("ko");
    user().TotalScore = std::max(user().TotalScore, 3000);
    missionLevel.set(0);
}

void previewComicRun() { previewRun(MODE_ID::COMICBOOK_MISSION); }

constexpr TemplateRow templates[] = {
    {.name = "board-game", .path = boardPath, .open = openBoard, .sample = sampleBoard},
    {.name = "board-game-story", .open = openBoard, .staysOnBack = true},
    {.name = "board-game-throw", .open = openPanelAlone<showWaitingDie>, .sample = sampleBoard},
    {.name = "board-game-number", .open = openPanelAlone<numberPanel>, .sample = sampleBoard},
    {.name = "board-game-choice", .open = openPanelAlone<choicePanel>, .sample = sampleBoard},
    {.name = "board-game-card", .open = openPanelAlone<cardPanel>, .sample = sampleBoard},
    {.name = "board-game-chest", .open = openPanelAlone<chestPanel>, .sample = sampleBoard},
    {.name = "board-game-crossroad", .open = openPanelAlone<crossPanel>, .sample = sampleBoard},
    {.name = "board-game-book", .open = openPanelAlone<rewardPanel>, .sample = sampleBoard},
    {.name = "board-game-missions",
     .path = missionPopupPath,
     .open = addTemplate<EventBoardGame2023MissionPopupManager>,
     .sample = sampleMissions,
     .changesDaily = true},
    {.name = "comic-mission-offer",
     .preview = [] { previewScreen(*screenNamed("result")); },
     .sample = qualify},
    {.name = "comic-mission", .preview = previewComicRun, .sample = sampleLevel<0, true>},
    {.name = "comic-mission-story",
     .preview = previewComicRun,
     .sample = sampleLevel<2, false>,
     .staysOnBack = true},
    {.name = "comic-mission-result",
     .path = comicResultPath,
     .open = openBy<&MissionComicBookResultUIManager::initComicBookMissionResult>,
     .sample = sampleLevel<1, true>},
};

constexpr RunRules runs[] = {
    {.mode = MODE_ID::COMICBOOK_MISSION,
     .items = lostThings,
     .commonItems = false,
     .buffs = false,
     .hud = makeHud<MissionComicBookGameUIManager>,
     .counter = Counter::Items,
     .result = {.show = showTemplate<comicResultPath>, .sound = ResultSound::First, .unlocks = false},
     .guide = {.buttons = "comicMission",
               .fromResult = true,
               .prepare = qualify,
               .mustTap = [] { return std::string_view(hub().isShowGameUI ? "dialogue" : ""); },
               .isWon = [] { return hub().isClearStage; }}},
};

void countRun()
{
    if (wasOpened.get()) missions().addEventBoardScore();
}

void countVideo()
{
    if (wasOpened.get()) missions().addEventBoard(Mission::ADVERTISING, 1);
}

constexpr HookRow hooks[] = {
    {Moment::AdventureCleared, 0, [] { missions().addEventBoard(Mission::ADVENTURE_MODE_CLEAR, 1); }},
    {Moment::RunCounted, 0, countRun},
    {Moment::VideoWatched, 0, countVideo}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2023, 6),
                              .name = "boardGame",
                              .picture = "menu_board_game",
                              .korean = "보드게임",
                              .english = "Board Game",
                              .isNew = [] { return !wasOpened.get(); },
                              .path = boardPath}};

constexpr ResultOfferRow offers[] = {{60, offerComicBookMission}};

}

extern constinit const Feature record{.name = "board_game",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .hooks = hooks,
                                      .offers = offers,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
