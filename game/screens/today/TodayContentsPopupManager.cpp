#include "game/screens/today/TodayContentsPopupManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/launchers.h"
#include "game/screens/today/contents.h"

void TodayContentsPopupManager::InitTodayContentsPopup(int contentsSetnum)
{
    const Layout window = titledWindow(Layout(*this), {640, 900}, text("오늘의 콘텐츠", "Today's Pick"),
                                       {.band = Kit::titleBandYellow});
    buttonRow(window, {0, -358}, 340,
              {{text("플레이", "Play"), [this] { onSelectContents(); }, Kit::buttonGreen, Kit::play,
                "playToday", true}});
    const today::Contents* contents = today::contentsOf(contentsSetnum);
    if (!contents) return;
    myList = contents->id;

    const auto words = [](const Words& both) { return text(both.korean, both.english); };
    window.sprite(contents->picture, {0, 210});
    characterFigure(window, contents->figure, 0, {150, 82}, 4.0f / 3);
    window.sprite(Kit::panelNumber, {0, 42}, {440, 64});
    window.label(words(contents->name), {0, 44}, within(Type::number, {400, 52}));
    Label& bonus = window.label(words(contents->bonus), {0, -68},
                                within({.size = 26, .color = rgb(0xc8402c)}, {540, 126}));
    world().tweens().scale(bonus.object(), {1.05f, 1.05f}, 0.7f, {.ease = Ease::InOut, .repeats = -1});
    window.sprite(Kit::windowList, {0, -216}, {552, 132});
    window.sprite(designedRow(contents->foundIn).picture, {-200, -216});
    window.label(words(contents->foundText), {60, -216}, within(Type::words, {380, 108}, Align::Left));
}

void TodayContentsPopupManager::onSelectContents()
{
    using enum TODAYCONTENTS_LIST;
    if (myList == EMPTY) return;
    if (day != hub().getNowDay()) { // over a result, where the new day hasn't begun yet
        today::_initListContents();
        onSelectClose();
        openTemplate(today::popupPath);
        return;
    }
    hub().spriteMgr->OverUI->object().setActive(false);

    // Episodes and the adventure cover the screen; the others need the lobby behind them.
    if (myList <= GHOSTHOUSE) {
        showEpisode(static_cast<EPISODE_ID>(number(myList) - 1));
    } else if (myList == DARKFOREST) {
        user().setAdventureByteData(ADVENTURE_BYTE_DATA_ID::ADVENTURE_SELECT_MODE,
                                    number(adventure::ADVENTURE_TYPE::darkforest));
        AnalyticsEventManager::getInstance()->sendAdventureTouch(ANALYTICS_ADVENTURE_TYPE::main_menu);
        onSelectAdventureMenuButton();
    } else if (myList == CUSTOM) {
        changeScreen(UI_SCENE::UI_START);
        openTemplate(today::pathOf(myList), {.closed = {this, [this] { onSelectClose(); }}});
        return;
    } else if (myList == PIRATE || myList == COOKING) {
        changeScreen(UI_SCENE::UI_START);
        openTemplate(today::pathOf(myList));
    } else {
        constexpr WORLD_COUNTRY_ID countries[] = {WORLD_COUNTRY_ID::korea, WORLD_COUNTRY_ID::france,
                                                  WORLD_COUNTRY_ID::usa};
        changeScreen(UI_SCENE::UI_START);
        showWorldPopup({.countryID = countries[number(myList) - number(KOREA)]});
    }
    onSelectClose();
}
