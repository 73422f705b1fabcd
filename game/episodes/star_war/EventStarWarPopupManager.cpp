#include "game/episodes/star_war/EventStarWarPopupManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/star_war/EventStarWarStagePopupManager.h"
#include "game/episodes/star_war/UpgradePanel.h"
#include "game/episodes/star_war/films.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

#include <limits>

namespace star_war {
namespace {
// Offers the opening and the ending again.
class MoviePanel : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window =
            titledWindow(ui, {620, 480}, text("다시 보기", "Movies"), {.band = Kit::titleBandPurple});
        window.sprite("starwar_night_view", {0, 30}, {540, 270});
        cast::luna.figure.show(window, {150, -85}, 1.5f);
        const Layout turned = window.group("turned");
        turned.root().scale = {-1, 1};
        cast::salesman.figure.show(turned, {150, -85}, 1.5f);
        cast::lala.figure.show(window, {0, -10}, 1.5f);
        buttonRow(
            window, {0, -165}, 540,
            {{text("오프닝", "Opening"), [this] { play(openingFilm); }, Kit::buttonBlue, Kit::play,
              "opening"},
             {text("엔딩", "Ending"), [this] { play(endingFilm); }, Kit::buttonOrange, Kit::play, "ending"}},
            90);
    }

private:
    void play(std::span<const Cut> film)
    {
        object().setActive(false);
        showCutScene(*object().parent(), film, {}, {this, [this] { object().setActive(true); }});
    }
};
}

void EventStarWarPopupManager::initEventStarWar()
{
    settleSquad();
    addTitle();
    currencyBar(topEdge(), {107, -140}, {starStock});
    addBottomBar({.caption = text("도전 시작", "Start")}); // as the opening talk calls it
    refresh();
    if (ProfileNumber(episode.seen).get()) return onCheckDialog();
    showCutScene(object(), openingFilm, episode.seen,
                 {this, [this] { showDialogue(object(), openingDialogue()); }});
}

void EventStarWarPopupManager::refresh()
{
    const int level = stageLevel.get();
    const Layout ui = renewedGroup(scene(), camp, "camp");
    ui.sprite(level < 3           ? "starwar_camp_dark"
              : level < MAX_STAGE ? "starwar_camp_night"
                                  : "starwar_camp_dawn",
              {});
    layoutSky(ui, level);
    layoutFigures(ui, level);
    layoutButtons(renewedGroup(controls(), buttons, "buttons"), level);
}

// A staircase of stars leads to the moon: a small star for each normal stage, a large one for each hard one.
void EventStarWarPopupManager::layoutSky(const Layout& ui, int level)
{
    clipSprite(ui, level > hiddenStage ? "starwar_moon_lit" : "starwar_moon", {215, 340});
    for (int place = 0; place < MAX_STAGE; ++place) {
        const Vec2 at{-300 + 68.0f * static_cast<float>((place + 1) / 2),
                      110 + 60.0f * static_cast<float>(place / 2)};
        if (level <= place)
            ui.sprite("starwar_sky_star_off", at).object().alpha = 0.6f;
        else
            clipSprite(ui, level > place + MAX_STAGE ? "starwar_sky_star_large" : "starwar_sky_star", at)
                .speed = 0.7f + 0.1f * static_cast<float>(place % 5);
    }
}

void EventStarWarPopupManager::layoutFigures(const Layout& ui, int level)
{
    struct Member
    {
        const Speaker& who;
        int fromLevel;
        Vec2 at;
        int lastLevel = std::numeric_limits<int>::max();
    };
    static constexpr Member members[] = {
        {cast::walter, 11, {270, -120}},      {cast::luna, 9, {130, -120}, 10},
        {cast::boxer, 7, {-240, -120}},       {cast::sheriff, 5, {235, -300}},
        {cast::cheerleader, 3, {-255, -300}}, {cast::salesman, 0, {-105, -315}},
        {cast::lala, 0, {85, -270}}};
    clipSprite(ui, "starwar_beacon", {-20, -180});
    for (const Member& member : members) {
        if (level < member.fromLevel || level > member.lastLevel) continue;
        const Layout place = ui.group("member", member.at);
        if (member.at.x < 0) place.root().scale = {-1, 1};
        member.who.figure.show(place, {}, 1.2f);
    }
}

void EventStarWarPopupManager::layoutButtons(const Layout& all, int level)
{
    const Layout ui = all.edge({0, -1}, "bottom", {0, 235});
    const bool isReady = level > hiddenStage || isAffordable(entryPrice(level));
    ui.button(Kit::buttonBlue, {-165, 0}, [this] { onSelectUpgradeButton(); },
              {.size = {300, 108},
               .caption = text("강화하기", "Upgrade"),
               .icon = "starwar_stone",
               .name = "upgrade"});
    const Layout pulsing = ui.group("pulse", {165, 0});
    pulsing.button(isReady ? Kit::buttonOrange : Kit::buttonGrey, {}, [this] { onSelectStageButton(); },
                   {.size = {300, 108},
                    .caption = text("출격하기", "Stage"),
                    .icon = "starwar_moon_sign",
                    .name = "stages"});
    if (isReady)
        world().tweens().scale(pulsing.root(), {1.06f, 1.06f}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
    if (level >= MAX_STAGE)
        roundButton(
            all.edge({0, 1}, "top"), Kit::roundPurple, Kit::video, {290, -70},
            [this] { onSelectMovieButton(); }, {}, "movies");
}

// The first talk waits until the practice can be paid for.
void EventStarWarPopupManager::onCheckDialog()
{
    const int level = stageLevel.get();
    if (wasLevelTold.get() || (level == 0 && starStock.get() < stageInfo(0).playItem)) return;
    wasLevelTold.set(true);
    flushSave();
    tell(levelDialogue(level));
}

void EventStarWarPopupManager::tell(Script script)
{
    showDialogue(object(), script, {this, [this] {
                                        if (stageLevel.get() == MAX_STAGE)
                                            showCutScene(object(), endingFilm, episode.seen);
                                    }});
}

void EventStarWarPopupManager::onSelectStageButton()
{
    auto& map = instantiate<EventStarWarStagePopupManager>(stagePopupPath, object());
    map.battleBegins = {this, [this] { object().setActive(false); }};
    map.battleEnded = {this, [this] { onCompleteMiniGame(); }};
    map.initStagePopup();
}

void EventStarWarPopupManager::onCompleteMiniGame()
{
    object().setActive(true);
    refresh();
    onCheckDialog();
}

void EventStarWarPopupManager::onSelectUpgradeButton()
{
    instantiate<UpgradePanel>("upgradePanel", object()).reachedTop = {
        this, [this](UPGRADE_CHARACTER id) { tell(upgradeDialogue(id)); }};
}

void EventStarWarPopupManager::onSelectMovieButton() { instantiate<MoviePanel>("moviePanel", object()); }

}
