#include "game/meta/pets/awakening/PetAwakenGameUIManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/hud/counted_items.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/awakening/awakening.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/visuals/sounds.h"

namespace pets {
namespace {

constexpr int bonusFrom = PETAWAKE_MAX_GUAGE_COUNT - 1; // full segments

const AwakeningPet& awakeningPet() { return awakeningOf(hub().selectedAwakenPet); }
const std::string& awakeningPetIcon() { return hub().PetPath.at(awakeningPet().petID).iconName; }

}

void PetAwakenGuageUIManager::initPetAwakenGuageUI(std::string_view icon, float guage)
{
    const Layout ui(*this);
    ui.sprite(Kit::panelNumber, {}, {544, 66});
    ui.sprite(icon, {-232, 4});
    for (int index = 0; index < PETAWAKE_MAX_GUAGE_COUNT; ++index) {
        const Layout segment = ui.group("segment", {-150 + 63 * static_cast<float>(index), 0});
        segment.sprite("ui_petevolve_gauge_off", {});
        segment.sprite(guageList[static_cast<std::size_t>(index)],
                       index < bonusFrom ? "ui_petevolve_gauge" : "ui_petevolve_gauge_bonus", {});
        if (index == bonusFrom) segment.label("x2", {}, Type::onPicture);
    }
    setGuage(guage);
}

void PetAwakenGuageUIManager::setGuage(float guage)
{
    _nowGuage = guage;
    for (float below = 0; const auto& segment : guageList)
        segment->setFill(std::clamp(guage - below++, 0.0f, 1.0f));
}

void PetAwakenGuageUIManager::flash(bool isOn)
{
    for (int index = 0; const auto& segment : guageList)
        segment->bright = index++ == static_cast<int>(_nowGuage) && isOn;
}

void PetAwakenGameUIManager::layout(Layout& ui)
{
    guageUI = ui.group("awakenGauge", {-56, -66}).root().add<PetAwakenGuageUIManager>();
    guageUI->initPetAwakenGuageUI(awakeningPetIcon(), runMgr().gauge);
    icon = counterSign(ui).sprite(awakeningPet().items.icon(), {}).object();

    const Layout bonus = ui.group(doubleTextEffect, "double", {0, -316});
    bonus.sprite(Kit::titleBandPurple, {}, {340, 72});
    bonus.label(text("보너스 x2", "BONUS x2"), {0, 7}, within(Type::onPicture, {240, 40}));
    world().tweens().scale(*doubleTextEffect, {1.1f, 1.1f}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
    doubleTextEffect->setActive(false);
}

void PetAwakenGameUIManager::ready()
{
    backgroundEffect = createModeEffect(ModeEffect::PetAwaken);
    setDoubleEffect(false);
}

void PetAwakenGameUIManager::hidden()
{
    if (backgroundEffect) backgroundEffect->setActive(false);
}

void PetAwakenGameUIManager::frame()
{
    const float seconds = world().time.delta;
    guageUI->setGuage(runMgr().gauge);
    guageUI->flash(_guageEffectTime > 0);
    _guageEffectTime -= seconds;

    if (runMgr().gauge >= bonusFrom) {
        if (!_isActiveDoubleEffect) setDoubleEffect(true);
    } else if (_isActiveDoubleEffect) {
        _activeDoubleTime -= seconds;
        if (_activeDoubleTime < 0) setDoubleEffect(false);
    }
}

void PetAwakenGameUIManager::flashGauge() { _guageEffectTime = 0.05f; }

void PetAwakenGameUIManager::setDoubleEffect(bool isOn)
{
    _isActiveDoubleEffect = isOn;
    _activeDoubleTime = 0.5f;
    doubleTextEffect->setActive(isOn);
    if (backgroundEffect) backgroundEffect->setActive(isOn);
}

// An item that fills the sixth segment doesn't count double itself: the bonus begins with the next frame.
void PetAwakenGameUIManager::takeItem(bool isBig)
{
    runMgr().addGauge(isBig ? 0.5f : 0.2f);
    const int items = (isBig ? 3 : 1) * (_isActiveDoubleEffect ? 2 : 1);
    hub().limitedItemCount += items;
    runIconEffect(items);
}

void PetAwakenGameUIManager::runIconEffect(int items)
{
    icon->scale = {1.5f, 1.5f};
    world().tweens().scale(*icon, {1, 1}, 0.2f);
    const Layout plus = renewedGroup(Layout(*this), iconEffect, "plus", {190, -230});
    plus.label("+" + std::to_string(items), {},
               {.size = 52, .color = rgb(0xffe066), .outline = Type::ink, .outlineWidth = 5});
    world().tweens().move(*iconEffect, {190, -190}, 0.4f, {},
                          {&*iconEffect, [&effect = *iconEffect] { effect.destroy(); }});
}

Routine PetAwakenGameUIManager::convertGauge()
{
    constexpr int framesPerItem = 20;
    constexpr float gaugePerFrame = 0.01f;
    hub().playPetSound(awakeningPet().petID, true);
    co_await seconds(1.5f);

    const Layout panel = overButtons().group("conversion");
    panel.sprite(Kit::windowDark, {}, {620, 300});
    panel.label(text("성공!", "SUCCESS!"), {0, 94}, Type::title);
    auto& resultGuageUI = panel.group("gauge", {0, -80}).root().add<PetAwakenGuageUIManager>();
    resultGuageUI.initPetAwakenGuageUI(awakeningPetIcon(), runMgr().gauge);
    panel.sprite(awakeningPet().items.icon(), {-70, 14});
    Label& iconLabel = panel.label(std::to_string(hub().limitedItemCount), {40, 14}, Type::title);
    playSound("sound_finish");
    co_await seconds(0.9f);

    for (int frames = 1; runMgr().gauge > 0; ++frames) {
        runMgr().addGauge(-gaugePerFrame);
        resultGuageUI.setGuage(runMgr().gauge);
        if (frames % framesPerItem == 0) {
            iconLabel.setText(++hub().limitedItemCount);
            runIconEffect(1);
            playSound("sound_petevolve_item");
        }
        co_await nextFrame();
    }
    co_await seconds(0.5f);
    hub().showRevivePopup();
}

}
