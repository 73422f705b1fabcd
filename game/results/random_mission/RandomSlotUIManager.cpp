#include "game/results/random_mission/RandomSlotUIManager.h"

#include "engine/world.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"
#include "game/visuals/sounds.h"

#include <cmath>

namespace {
constexpr Vec2 reelSize{114, 150};
constexpr float resultHeight = -165;
}

void RandomSlotUIManager::initRandomSlotUI(int randomScore, Callback<> completeSlotResult)
{
    closed = std::move(completeSlotResult);
    _isActiveSlot = true;
    const Layout window = titledWindow(Layout(*this), {620, 620}, text("랜덤 미션", "Random Mission"),
                                       {.band = Kit::titleBandPurple, .closes = false});
    window.label(text("무한 모드에서", "In Duzazide Mode"), {0, 215}, Type::heading);
    const Layout machine = window.group("machine", {0, 35});
    machine.sprite("randommission_machine", {});
    const Layout row = machine.group(score, "score");
    float x = -129;
    for (Reel& reel : reels) {
        const Layout slot = row.group("reel", {std::exchange(x, x + 129), 0});
        slot.root().add<Window>().size = reelSize;
        slot.sprite("randommission_reel", {});
        slot.label(reel.digit, "?", {}, {.size = 100, .color = rgb(0xe23c4c), .outline = Type::ink});
    }
    scoreLabel = machine
                     .label(grouped(randomScore), {},
                            {.size = 130, .color = rgb(0xffdc40), .outline = Type::ink, .outlineWidth = 6})
                     .object();
    scoreLabel->setActive(false);
    const Layout result = window.group(slotResultBg, "slotResult", {0, resultHeight});
    result.sprite(Kit::windowCellOn, {0, -25}, {440, 84});
    result.label(text("계단을 오르세요!", "stairs to climb!"), {0, -23}, Type::heading);
    setBusy(true);
    run(&RandomSlotUIManager::spin, randomScore);
}

Routine RandomSlotUIManager::spin(int randomScore)
{
    co_await seconds(0.5f);
    playSound("sound_slot_spin");
    for (Reel& reel : reels) reel.isSpinning = true;
    co_await seconds(2);

    int worth = 100;
    for (Reel& reel : reels) {
        reel.isSpinning = false;
        reel.digit->setText(randomScore / worth % 10);
        reel.digit->object().position = {};
        playSound("sound_slot");
        worth /= 10;
        co_await seconds(0.5f);
    }

    _isActiveSlot = false;
    slotResultBg->position.y = resultHeight;
    score->setActive(false);
    popIn(*scoreLabel);
    playSound("sound_reward");
    co_await seconds(2);
    Popup::onSelectClose();
}

void RandomSlotUIManager::frame()
{
    if (!_isActiveSlot) return;
    _nowTime += world().time.delta;
    constexpr float bobbing[] = {0, -10, -20, -10, 0, 10, 20, 10};
    slotResultBg->position.y =
        resultHeight + bobbing[static_cast<std::size_t>(_nowTime / 0.2f) % std::size(bobbing)];

    float turned = _nowTime * 11; // digits
    for (Reel& reel : reels) {
        turned += 3.3f;
        if (!reel.isSpinning) continue;
        reel.digit->setText(static_cast<int>(turned) % 10);
        reel.digit->object().position.y = (0.5f - std::fmod(turned, 1.0f)) * reelSize.y;
    }
}
