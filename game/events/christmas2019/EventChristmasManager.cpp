/*
 * Shows the Christmas tree with the decorations owned so far and leads through getting another
 * one. The button opens the exchange popup, which answers with the decoration bought; a clip of
 * its making then plays, and when that is done the reward is shown and the tree is built anew. The
 * popup is busy from the start of the clip until then, and neither closes nor opens the exchange
 * meanwhile. Once the tree is complete, a greeting takes the place of the exchange panel.
 */
#include "game/events/christmas2019/EventChristmasManager.h"

#include "game/events/christmas2019/EventChristmasSettingManager.h"
#include "game/kit/snowfall.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace christmas2019 {
namespace {

// Joins the enumerator's own spelling to a prefix, so bell gives event_christmas_item_make_bell.
// Renaming an enumerator means renaming its rows in art.cpp. Unlike the other picture names, this
// one has no ui_ in front.
std::string _getMakeAniName(const Decoration& decoration)
{
    return "event_christmas_item_make_" + std::string(enumName(decoration.id));
}

std::string _getOnAniName(const Decoration& decoration)
{
    return "ui_event_christmas_item_" + std::string(enumName(decoration.id)) + "_on";
}

}

void EventChristmasManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {650, 1020}, text("크리스마스 트리", "Christmas Tree"),
                                       {.band = Kit::titleBandGreen});
    const Layout scene = window.group("scene", {0, 96});
    scene.sprite("ui_event_christmas_square", {});
    clipSprite(scene, "ui_event_christmas_effect", {0, 170});
    scene.group(tree, "tree", {0, 6}).sprite("ui_event_christmas_tree", {});
    snowfall(scene, {}, {600, 690});
    window.label(text("나무를 장식하고 선물을 받으세요!\n( 2019. 12. 24 ~ 2020. 1. 12 )",
                      "decorate the tree and get rewards!\n( 2019. 12. 24 ~ 2020. 1. 12 )"),
                 {0, -302}, within(Type::words, {580, 80}));

    const Layout exchange = window.group(exchangePanel, "exchangePanel", {0, -416});
    currencyBar(exchange, {-86, 0}, {giftBoxes});
    exchange.button(Kit::buttonRed, {112, 0}, [this] { onSelectDecoButton(); },
                    {.size = {370, 110},
                     .caption = text("장식하기", "Decorate"),
                     .icon = "ui_event_christmas_button_bell",
                     .captionSize = 38,
                     .name = "decorate",
                     .main = true});
    // Lies almost where the exchange panel does, at -420 against -416, so the two must not be
    // active together.
    const Layout ribbon = window.group(greeting, "greeting", {0, -420});
    ribbon.sprite(Kit::titleBandRed, {}, {560, 96});
    ribbon.label(text("메리 크리스마스!", "Merry Christmas!"), {0, 10}, within(Type::title, {420, 60}));
}

// On a complete tree the lights are on, and bell and star move.
void EventChristmasManager::updateChristmasDeco()
{
    using enum EVENT_CHRISTMAS_ITEM_ID;
    const bool isComplete = std::ranges::all_of(decorations, isOnTree);
    // The group is renewed on each call; adding to the old one would hang the same decorations
    // twice.
    const Layout ui = renewedGroup(Layout(*this, *tree), decoList, "decorations");
    for (const Decoration& decoration : decorations) {
        // With four of the five hung, a bell on the tree is still a plain sprite; the fifth turns
        // it into a clip.
        if (isComplete && (decoration.id == bell || decoration.id == star))
            clipSprite(ui, _getOnAniName(decoration), {});
        else if (isOnTree(decoration))
            ui.sprite(_getOnAniName(decoration), {});
    }
    if (isComplete) clipSprite(ui, "ui_event_christmas_tree_led", {});
    exchangePanel->setActive(!isComplete);
    greeting->setActive(isComplete);
}

void EventChristmasManager::onSelectDecoButton()
{
    if (isBusy()) return;
    // The exchange pays before it answers, so _buyDeco only has to show the result.
    instantiate<EventChristmasSettingManager>("EventChristmas/EventChristmasSettingPrefab", object())
        .initEventChristmasSetting({this, [this](Decoration bought) { _buyDeco(bought); }});
}

void EventChristmasManager::_buyDeco(const Decoration& decoration)
{
    setBusy(true);
    playSound("sound_christmas_decorate");
    // The reward is copied into the callback because decoration refers to the by-value argument of
    // the exchange's answer, which is gone by the time the clip ends. The clip hangs below
    // decoList, so updateChristmasDeco must have run before.
    decoList->addChild("making").add<ClipPlayer>().play(
        _getMakeAniName(decoration), {this, [this, reward = decoration.reward] { _showReward(reward); }});
}

void EventChristmasManager::_showReward(const Reward& reward)
{
    showRewards({reward});
    // Only now does the new decoration join the others on the tree; until here the clip has shown
    // it.
    updateChristmasDeco();
    setBusy(false);
}

void EventChristmasManager::onSelectClose()
{
    // Closing in the middle of the clip would take away the popup that still has to show the
    // reward.
    if (!isBusy()) Popup::onSelectClose();
}

}
