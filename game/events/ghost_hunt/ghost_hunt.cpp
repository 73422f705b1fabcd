/*
 * Ties the event to the rest of the game through constant tables, which the record at the end
 * gathers into one feature. The menu row leads to the popup, the run row gives the talisman run
 * its items, counter and result screen, and the template rows say which manager is put on an
 * opened object. Paths and modes come from the event's header, so a table row and the code that
 * opens a screen name the same thing. The samples write a made-up state to the profile before a
 * screen is shown.
 */
#include "game/core/GameData.h"
#include "game/events/ghost_hunt/EventShinbi2023MiniGameManager.h"
#include "game/events/ghost_hunt/EventShinbi2023PopupManager.h"
#include "game/events/ghost_hunt/EventShinbi2023ToyCouponPopupManager.h"
#include "game/events/ghost_hunt/art.h"
#include "game/hud/counted_items.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/results/banked/BankedResult.h"
#include "game/run/rules.h"

// All that the event adds to the game.
namespace ghost_hunt {
namespace {

// --- The run

constexpr std::string_view iconanim = "ui_event_shinbi2023_item_talisman";
constexpr StairItemKind talismanKinds[] = {
    {.name = "event_shinbi2023_monster1", .sound = "event_shinbi2023_get1", .offset = {0, -0.38f}},
    {.name = "event_shinbi2023_monster2", .sound = "event_shinbi2023_get2", .offset = {0, -0.38f}},
    {.name = "event_shinbi2023_monster3", .sound = "event_shinbi2023_get3", .offset = {0, -0.38f}},
};
// The array of kinds is passed whole, so a kind added above joins this row without a change here.
constexpr StairItemRow stairItems[] = {countedItems<175, 200>(talismanKinds)};

class EventShinbi2023GameUIManager : public CountedItemHud
{
public:
    void layout(Layout& ui) override { showIcon(ui, iconanim); }
};

class EventShinbi2023ResultUIManager : public BankedResult
{
public:
    void initEventShinbi2023Result()
    {
        // This call has to come first, because the Layout it returns is what the picture and the
        // talisman are placed in. The amount is the count that the run left in the hub.
        const Layout scene = bank({.item = talismans,
                                   .video = VIDEO_TYPE::event_shinbi2023_multiple,
                                   .leastFactor = 2,
                                   .mostFactor = 5,
                                   .again = &talismanRun,
                                   .home = popupPath},
                                  hub().limitedItemCount);
        scene.sprite(picture("result"), {});
        clipSprite(scene, iconanim, {-125, -10}).object().scale = {2, 2};
        _createShop();
    }

private:
    void _createShop()
    {
        constexpr int positionInResult = 2;
        // Once the package count reaches its maximum the result is shown without the shop button,
        // and no empty child object is left behind.
        if (ProfileNumber(EVENT_BYTE_ID::PACKAGE_CHUSEOK2023_COUNT).get() >= HubConstants::MAX_PACKAGE_COUNT)
            return;
        openTemplate("UI/packageShopButtonPrefab", {.id = positionInResult},
                     object().addChild("package", {-280, -146}));
    }
};

// The mode is the one in talismanRun, and the result is shown by resultPath, which has its own row
// among the templates. The guide names the menu row ghostHunt, so renaming that row means changing
// the path here too. Its prepare step marks the first meeting as done.
constexpr RunRules runs[] = {
    {.mode = MODE_ID::EVENT_SHINBI2023,
     .keepsLoan = true,
     .items = stairItems,
     .commonItems = false,
     .buffs = false,
     .hud = makeHud<EventShinbi2023GameUIManager>,
     .counter = Counter::Items,
     .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
     .guide = {.buttons = "newsMenu,ghostHunt,dailyPlays/play", .prepare = [] { hasMet.set(true); }}},
};

// --- The screens

constexpr auto openPopup = openBy<&EventShinbi2023PopupManager::showPopup>;

// By its name it is a practice: nobody hears how it ends.
void openBattle(Object& object, const Opening&)
{
    // A copy is changed, not the profile: the flag is set as beginBattle would set it, yet no
    // attacks are used up and no level can be won, since the callback is empty.
    monsterInfo monster = currentMonster();
    monster.isFailCheck = true;
    object.add<EventShinbi2023MiniGameManager>().initShinbi2023MiniGame(monster, nowStage(), {});
}

// The id is a POPUP_LIST.
void openToyCoupon(Object& object, const Opening& with)
{
    // Undoes the number() with which the coupon's preview packs its POPUP_LIST value into the id.
    object.add<EventShinbi2023ToyCouponPopupManager>().initPopUp(POPUP_LIST{with.id});
}

// Sets up a visit by stage, attacks made and battles lost. With 2 and 9 the need is 30, so 21
// attacks are left; with 7, 4 and 2 the shorter need of 4 is met and a battle can begin. The 140
// talismans pay for 4 attacks and leave 20.
template <int stage, int made, int losses = 0> void sampleVisit()
{
    hasMet.set(true);
    talismans.set(140);
    levelIndex.set(stage);
    attacks.set(made);
    // Comes after the level is set, because currentMonster picks its row by the level in the
    // profile.
    monsterInfo monster = currentMonster();
    monster.isFailCheck = losses > 0;
    monster.failCount = losses;
    endBattle(monster);
}

// Rows without a path show the popup in another state, and rows with a preview run their own
// opening code instead of an open function.
constexpr TemplateRow templates[] = {
    {.name = "ghost-hunt", .path = popupPath, .open = openPopup, .sample = sampleVisit<2, 9>},
    {.name = "ghost-hunt-retry", .open = openPopup, .sample = sampleVisit<7, 4, 2>},
    {.name = "ghost-hunt-story", .open = openPopup, .sample = [] { hasMet.set(false); }, .staysOnBack = true},
    {.name = "ghost-hunt-battle",
     .path = battlePath,
     .open = openBattle,
     .sample = sampleVisit<9, 0>,
     .staysOnBack = true},
    {.name = "ghost-hunt-toys", .path = toyCouponPath, .open = openToyCoupon},
    {.name = "ghost-hunt-coupon",
     .preview = [] { openTemplate(toyCouponPath, {.id = number(POPUP_LIST::coupon)}); }},
    {.name = "ghost-hunt-run",
     .preview = [] { startBorrowedRun({.mode = talismanRun.mode, .map = talismanRun.map}); }},
    {.name = "ghost-hunt-result",
     .path = resultPath,
     .open = [](Object& object,
                const Opening&) { object.add<EventShinbi2023ResultUIManager>().initEventShinbi2023Result(); },
     .sample = [] { hub().limitedItemCount = 37; }},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2023, 8),
                              .name = "ghostHunt",
                              .picture = "menu_shinbi2023",
                              .korean = "귀신 사냥",
                              .english = "Ghost Hunt",
                              .path = popupPath}};

// This is the same counter that talismanRun reaches through plays, so both must go on naming one
// number.
constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_UPDATE_DATE, plays.counter}};

}

// A const at namespace scope is private to its source file unless it is declared extern. With
// constinit the record is ready before any start-up code runs, whatever the order of the source
// files.
extern constinit const Feature record{.name = "ghost_hunt",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
