/*
 * Lets the player pick one of the drawn boxes and open it. The init method draws the offer once
 * and builds a button for each box in the panel that layout made. Selecting remembers an index,
 * and the reward button plays that box's opening, takes the box and closes the popup. The buttons,
 * _giftBoxList and offer.boxes share this index, so their order must stay the same.
 */
#include "game/events/christmas2020/EventChristmas2020RewardManager.h"

#include "game/core/GameData.h"
#include "game/kit/snowfall.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace christmas2020 {
namespace {
Vec2 boxPlace(int index) { return gridCell(index, 3, {196, 0}); }
}

void showEventChristmas2020RewardPopup() { openTemplate(rewardPath); }

std::string boxPicture(BOX_ID id) { return "ui_event_christmas2020_box_" + std::string(enumName(id)); }

void EventChristmas2020RewardManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 780}, text("선물을 고르세요!", "Pick a Gift!"),
                                       {.band = Kit::titleBandRed, .closes = false});
    const Layout scene = window.group("scene", {0, 112});
    scene.sprite("ui_event_christmas2020_night", {});
    snowfall(scene, {}, {606, 420});
    const Layout boxes = scene.group(boxPanel, "boxes", {0, -40});
    selectCell = clipSprite(boxes, "ui_event_christmas2020_popup_select", {}).object();
    selectCell->setActive(false);
    window.label(text("보상은 받을수록 줄어들고,\n다음날 충전됩니다.",
                      "When you receive a reward,\nit decreases but resets the next day."),
                 {0, -158}, within(Type::words, {580, 80}));
    window.button(rewardButton, Kit::buttonYellow, {0, -286}, [this] { onSelectRewardButton(); },
                  {.size = {380, 116},
                   .caption = text("받기", "Open"),
                   .icon = Kit::gift,
                   .captionSize = 38,
                   .name = "get",
                   .main = true});
    // _index starts at 0, so without this the first box could be opened before one was picked.
    rewardButton->setUsable(false);
}

void EventChristmas2020RewardManager::initEventChristmas2020Reward()
{
    offer = drawBoxes();
    const Layout ui(*this, *boxPanel);
    for (int index = 0; const Box& box : offer.boxes) {
        const std::string name = "box" + std::to_string(index);
        Button& button = ui.button(boxPicture(box.id), boxPlace(index), [this, index] { _selectBox(index); },
                                   {.name = name, .main = true});
        // The places are 196 apart, so areas 190 wide don't overlap.
        button.area = {190, 260};
        _giftBoxList.emplace_back(button.object().add<AnimationManager>());
        ++index;
    }
}

void EventChristmas2020RewardManager::_selectBox(int index)
{
    // A new index during the opening would pay out another box than the one shown.
    if (isBusy()) return;
    _index = index;
    selectCell->position = boxPlace(index);
    selectCell->setActive(true);
    rewardButton->setUsable(true);
}

void EventChristmas2020RewardManager::onSelectRewardButton()
{
    if (isBusy()) return;
    setBusy(true);
    rewardButton->object().setActive(false);
    selectCell->setActive(false);
    playSound("sound_christmas2020_box");
    const auto chosen = static_cast<std::size_t>(_index);
    // Nine frames of 0.12 seconds: the reward comes after about 1.08 seconds.
    _giftBoxList[chosen]->playFrames(boxPicture(offer.boxes[chosen].id) + "_on", 9, 0.12f,
                                     {this, [this] { _getReward(); }});
}

void EventChristmas2020RewardManager::_getReward()
{
    takeBox(offer, _index, {this, [this] { _completeGetReward(); }});
    boxPanel->setActive(false);
}

void EventChristmas2020RewardManager::_completeGetReward()
{
    // The base method is named because this class's own onSelectClose does nothing. With no run
    // going, no result follows.
    Popup::onSelectClose();
    if (hub().GamePlay) hub().showResultPopup();
}

}
