#include "game/events/newyear2022/EventNewyear2022PopupManager.h"

#include "game/events/newyear2022/event.h"
#include "game/events/newyear2022/minigame.h"
#include "game/kit/figures.h"
#include "game/kit/prize_cells.h"
#include "game/kit/snowfall.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace newyear2022 {
namespace {

constexpr Vec2 sceneAt{0, 125};

void layRewardIcons(const Layout& ui)
{
    std::vector<Reward> rewards;
    for (const Step& step : steps()) rewards.push_back(step.reward);
    prizeCells(ui, {0, 410}, rewards, rewardCount.get(), 6, 96);
}

void layTiger(const Layout& tiger)
{
    clipSprite(tiger, "ui_event_newyear2022_tiger", {120, -100});
    loopedSprite(tiger, "ui_event_newyear2022_tiger_head_", 4, 0.15f, {105, 20});
    tiger.sprite(Kit::speechBubble, {-150, 70}, {280, 140}).object().scale = {-1, 1};
    tiger.label(text("떡 하나 주면\n안 잡아먹지!", "One rice cake,\nand I won't\neat you!"), {-150, 78},
                within(Type::words, {244, 100}));
}

void layComplete(const Layout& complete)
{
    characterFigure(complete, CHAR_ID::CHAR_TIGERHUNTER, 0, {30, -190});
    petFigure(complete, PET_ID::PET_BLACKTIGER, {190, -190});
    complete.sprite(Kit::titleBandYellow, {0, 110}, {460, 72});
    complete.label(text("이벤트 완료!", "Event complete!"), {0, 116}, Type::number);
}

}

void EventNewyear2022PopupManager::layout(Layout& ui)
{
    const Layout paper =
        titledWindow(ui, {650, 1070}, text("호랑이와 떡", "The Hungry Tiger"), {.band = Kit::titleBandRed});
    window = paper.root();
    paper.sprite("ui_event_newyear2022_pass", sceneAt);
    snowfall(paper, sceneAt, {600, 430});
    currencyBar(paper, sceneAt + Vec2{290, 182}, {riceCakes});
    paper.label(text("무한모드에서 떡을 모으세요.", "Collect Tteok in Duzazide Mode"), {0, -300},
                within(Type::words, {580, 40}));
    refresh();
}

void EventNewyear2022PopupManager::refresh()
{
    const Layout ui = renewedGroup(Layout(*this, *window), state, "state");
    layRewardIcons(ui);
    if (isComplete())
        layComplete(ui.group("complete", sceneAt));
    else
        layTiger(ui.group("tiger", sceneAt));

    ui.sprite("icon_newyear2022_paw", {-272, -190});
    CountGauge& gauge = countGauge(ui, {-85, -190}, 300, Kit::progressFill);
    gauge.isCapped = false;
    gauge.set(tigerPoints.get(), getNeedTigerPoint());
    ui.button(Kit::buttonYellow, {195, -190}, [this] { onSelectRewardButton(); },
              {.size = {220, 100}, .caption = text("받기", "Get"), .icon = Kit::gift, .name = "claim"})
        .setUsable(isRewardDue());

    spendButton(ui, Kit::buttonGreen, {0, -415}, gamePrice, [this] { onSelectStartButton(); },
                {.size = {440, 120}, .caption = text("시작", "Start"), .name = "start"})
        .setUsable(mayStart());
}

void EventNewyear2022PopupManager::onSelectRewardButton()
{
    claimStep({this, [this] { refresh(); }});
}

void EventNewyear2022PopupManager::onSelectStartButton()
{
    if (isBusy() || !payForGame()) return;
    setBusy(true);
    window->setActive(false); // it would peep out above and below the game
    auto& game = instantiate<EventNewyear2022MinigamePopupManager>(minigamePath);
    game.isPaid = true;
    game.closed = {this, [this] {
                       setBusy(false);
                       window->setActive(true);
                       refresh();
                   }};
}

}
