/*
 * Shows a gourd that cracks further with the taps and opens on the fourth to reveal a reward. The
 * caller hands over the reward and a callback through initEvenyNewyearGourdManager. A tap starts
 * the hit clip and the shake routine, which either lets the next tap in or plays the opening; the
 * end of that clip shows the reward and closes the popup.
 */
#include "game/events/newyear2020/EventNewyearYutManager.h"
#include "game/kit/confetti.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace newyear2020 {
namespace {

constexpr float gourdHeight = 80;
// Ends at 0, so the gourd comes to rest in the middle. shake doubles the values, for a swing of at
// most 30 to either side.
constexpr float gourdPositionX[] = {-5, -15, -5, 0, 5, 15, 5, 0, -5, 0};
constexpr int openLevel = 5;

void showContent(const Reward& content)
{
    if (content.type != MYSTERY_ITEM_TYPE::EVENT_ITEM) return showRewards({content});
    // For an event item the count field carries the piece's ID, not an amount; the number shown
    // comes from pieces.
    const bool isKite = EVENT_NEWYEAR_PIECE_ID{content.count} == EVENT_NEWYEAR_PIECE_ID::KITE;
    const std::string name = isKite ? text("연 조각", "Kite piece") : text("탕약 조각", "Medicine piece");
    const std::string count = std::to_string(pieces.get()) + "/" + std::to_string(EVENT_NEWYEAR_MAX_PIECE);
    showReward(content, {.picture = piecePicture(), .words = name + " " + count});
}

}

void EventNewyearGourdManager::layout(Layout& ui)
{
    ui.shade(0.8f);
    const Layout window = ui.group("window");
    window.sprite(Kit::shine, {0, gourdHeight}, {620, 620});
    window.sprite("event_newyear_gourd_leaves", {0, gourdHeight - 150});
    window
        .button(gourd, "event_newyear_gourd_hit1", {0, gourdHeight}, [this] { onSelectGourd(); },
                {.sound = "", .name = "gourd", .main = true})
        .scales = false;
    window.label(hint, text("박을 두드려 보세요!", "Tap the gourd!"), {0, -230}, Type::title);
}

void EventNewyearGourdManager::initEvenyNewyearGourdManager(const Reward& reward,
                                                            Callback<> completeCloseGourdPopup)
{
    content = reward;
    closed = std::move(completeCloseGourdPopup);
}

void EventNewyearGourdManager::onSelectGourd()
{
    // Taps during a shake are dropped until shake clears the flag.
    if (std::exchange(isMoving, true)) return;
    const Layout effect = renewedGroup(Layout(*this), gourdEffect, "gourdEffect", {0, gourdHeight});
    effect.root().add<ClipPlayer>().play("newyear_gourd_hit",
                                         {this, [this] { gourdEffect->setActive(false); }});
    playSound("sound_newyear_gourd_hit");
    run(&EventNewyearGourdManager::shake);
}

Routine EventNewyearGourdManager::shake()
{
    for (const float x : gourdPositionX) {
        co_await seconds(0.01f);
        gourd->object().position = {2 * x, gourdHeight};
    }
    // From 1, three taps show pictures 2, 3 and 4; the fourth reaches 5 and opens, and isMoving
    // then stays true to shut out further taps.
    if (++_gourdLevel < openLevel) {
        gourd->get<Sprite>()->setSprite("event_newyear_gourd_hit" + std::to_string(_gourdLevel));
        isMoving = false;
        co_return;
    }
    gourd->get<Sprite>()->setNaturalSize();
    gourd->object().add<ClipPlayer>().play("newyear_gourd_open",
                                           {this, [this] { _completeGourdOpenAnimation(); }});
    hint->object().setActive(false);
    throwConfetti(Layout(*this), {0, gourdHeight}, 24);
    playSound("sound_newyear_gourd_complete");
}

void EventNewyearGourdManager::_completeGourdOpenAnimation()
{
    showContent(content);
    // The override in this class is empty, so the base must be named for the popup to close.
    Popup::onSelectClose();
}

}
