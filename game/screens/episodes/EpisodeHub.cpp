#include "game/screens/episodes/EpisodeHub.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/photo/StatusHomeSharePopupManager.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/screen_effects.h"
#include "game/visuals/sounds.h"

void EpisodeHub::layout(Layout& ui)
{
    hideOverObject();
    hub().spriteMgr->MainUI->object().setActive(false);
    hub().isInEpisode = true;
    hub().episodeID = episode.id;
    playBGM();

    ui.shade(1);
    ui.group(sceneRoot, "scene");
    ui.group(controlsRoot, "controls");
}

void EpisodeHub::onSelectClose()
{
    if (isBusy() || object().isDying()) return;
    hub().isInEpisode = false;
    playBGM();
    flushSave();
    showOverObject();
    changeScreen(UI_SCENE::UI_START);
    Popup::onSelectClose();
}

Layout EpisodeHub::scene() { return {*this, *sceneRoot}; }
Layout EpisodeHub::controls() { return {*this, *controlsRoot}; }
Layout EpisodeHub::topEdge() { return controls().edge({0, 1}, "top"); }
void EpisodeHub::showControls(bool isShown) { controlsRoot->setActive(isShown); }

void EpisodeHub::addTitle()
{
    const Layout top = topEdge();
    top.sprite(episode.band, {0, -62}, {420, 72});
    top.label(episode.title(), {0, -57}, within(Type::title, {320, 52}));
}

void EpisodeHub::addShareButton()
{
    roundButton(
        topEdge(), Kit::roundYellow, Kit::share, {290, -70}, [this] { onSelectShareButton(); }, {}, "share");
}

void EpisodeHub::addBottomBar(const PlayButtonLook& look)
{
    const Layout bar = controls().edge({0, -1}, "Episode/EpisodeBottomUIPrefab", {0, 90});
    const auto play = [this] {
        if (!isBusy() && !object().isDying()) onSelectPlayButton();
    };
    playButton = playBar(
                     bar, 0, [this] { onSelectClose(); }, episode.plays, play, look)
                     .object();
}

void EpisodeHub::addResetNote()
{
    playButton->child("plays")->position = {150, 80};
    const Layout note = Layout(*this, *playButton).group("resetNote", {-60, 80});
    note.sprite(Kit::panelNumber, {}, {560, 42});
    note.label(text("도전 횟수는 내일 초기화됩니다.", "Challenge count will be reset tomorrow."), {-62, 0},
               {.size = 21, .color = rgb(0xe8dcf0), .room = {390, 32}});
}

void EpisodeHub::removeResetNote()
{
    playButton->child("plays")->position.x = 0;
    playButton->child("resetNote")->setActive(false);
}

void EpisodeHub::showPlayButton(bool isShown) { playButton->setActive(isShown); }

bool EpisodeHub::startRun(const EpisodeCostume& costume)
{
    if (!startEpisodeRun(episode.id, costume)) return false;
    showOverObject();
    object().destroy();
    return true;
}

void EpisodeHub::onSelectShareButton()
{
    if (isBusy()) return;
    showControls(false);
    posing(true);
    photograph(
        *this,
        {.type = SHARE_TYPE::EPISODE, .photographer = episode.photographer, .closed = {this, [this] {
                                                                                           showControls(true);
                                                                                           posing(false);
                                                                                       }}});
}
