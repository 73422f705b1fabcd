/*
 * Runs the event popup as one window whose panel shows the village, the stage map or the battle,
 * one at a time. showPanel swaps them, and the map and the battle get callbacks that lead on or
 * back, so the village is rebuilt from the saved progress whenever it returns. Opening enters the
 * event mode and closing leaves it, while starting a run destroys the popup directly.
 */
#include "game/events/stone_age/EventStoneAge2022PopupManager.h"

#include "engine/world.h"
#include "game/events/stone_age/EventStoneAge2022BattleManager.h"
#include "game/events/stone_age/event.h"
#include "game/events/stone_age/stage_map.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace stone_age {
namespace {

// Falls ever faster and grows, again and again.
class MeteorFlight : public Component
{
public:
    void created() override { restart(); }

    void frame() override
    {
        Object& meteor = object();
        const float distance = length(target - meteor.position);
        // Also keeps the division below from meeting a distance of zero.
        if (distance < 0.1f) return restart();
        // The counter rises once a frame, so the factor is 6 on the first frame after a restart, 7
        // on the second.
        const float step = world().time.delta * (++acceleration + 5);
        // The cap at 1 lands the last step exactly on the target, and the next frame then
        // restarts.
        meteor.position = mix(meteor.position, target, std::min(1.0f, step / distance));
        meteor.scale += {0.009f, 0.009f};
    }

private:
    void restart()
    {
        object().position = {130, 100};
        object().scale = {0.25f, 0.25f};
        acceleration = 0;
    }

    static constexpr Vec2 target{-150, -45};
    float acceleration = 0;
};

}

void EventStoneAge2022PopupManager::InitEventStoneAge2022Popup()
{
    Layout(*this).shade();
    updatePoup();
    enterEventMode(MODE_ID::EVENT_MODE);
    // Only the first opening has something new to save.
    if (wasOpened.get()) return;
    wasOpened.set(true);
    flushSave();
}

Layout EventStoneAge2022PopupManager::showPanel(std::string_view name)
{
    // No panel exists yet on the first call.
    if (panel) panel->setActive(false);
    return renewedGroup(Layout(*this), panel, name);
}

void EventStoneAge2022PopupManager::updatePoup()
{
    const Layout ui = showPanel("village");
    const Layout window = titledWindow(ui, {650, 940}, text("석기시대 부족 전쟁", "Cave Folk Conquest"),
                                       {.band = Kit::titleBandGreen, .at = {0, 80}});
    const Layout scene = window.group("scene", {0, 140});
    scene.sprite("ui_event_summer2022_main_bg", {});
    _updateAnimation(scene);
    currencyBar(scene, {-85, 225}, {tribesmen});

    window.label(text("도전하기로 부족민을 모으고\n다른 부족들을 정복하세요!",
                      "Gather your tribesmen and conquer other tribes!"),
                 {0, -190}, within(Type::words, {560, 84}));
    // StageLevel is the stage to fight next, so a new save shows 0, and the gauge is full once
    // only the hidden stage is left.
    const int cleared = StageLevel() - 1;
    countGauge(window, {0, -268}, 520).set(cleared, MaxLevel);
    window.button(Kit::buttonOrange, {0, -372}, [this] { onStageButton(); },
                  {.size = {440, 116},
                   .caption = text("정복 지도", "Conquest map"),
                   .icon = Kit::map,
                   .captionSize = 38,
                   .name = "stage"});

    playBar(
        ui, -490, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); },
        {.caption = text("도전하기", "Play")});
}

// Whoever was won over lives here from the next stage on; from back to front.
void EventStoneAge2022PopupManager::_updateAnimation(const Layout& scene)
{
    // Each threshold is one past the stage whose reward it shows: the triceratops is won on stage
    // 4 and stands here from stage 5.
    const int stage = StageLevel();
    if (stage >= 40) {
        // MeteorFlight moves and scales this inner group, figure and all, so its coordinates count
        // from the sky group at (20, 80).
        const Layout flight = scene.group("sky", {20, 80}).group("Pet_meteor");
        flight.root().add<MeteorFlight>();
        petFigure(flight, PET_ID::PET_METEOR, {}, 0.8f);
    }
    if (stage >= 16) clipSprite(scene, "ui_event_summer2022_main_bg_brachio", {195, 10});
    clipSprite(scene, "ui_event_summer2022_main_cave", {-170, -20});
    if (stage >= 43) characterFigure(scene, CHAR_ID::CHAR_MURAL, 0, {-245, -130}, 1);
    if (stage >= 22) characterFigure(scene, CHAR_ID::CHAR_WOMANCHIEF, 0, {10, -125}, 1);
    if (stage >= 31) characterFigure(scene, CHAR_ID::CHAR_BOXER, 10, {130, -140}, 1);
    if (stage >= 10) characterFigure(scene, CHAR_ID::CHAR_TENNIS, 5, {240, -175}, 1);
    clipSprite(scene, "ui_event_summer2022_main_fire", {-75, -185});
    characterFigure(scene, CHAR_ID::CHAR_SALESMAN, primitiveSalesman, {65, -255}, 1.34f);
    if (stage >= 5) petFigure(scene, PET_ID::PET_TRICERATOPS, {190, -255}, 1);
    if (stage >= 26) petFigure(scene, PET_ID::PET_TYRANNO, {-215, -250}, 1);
}

void EventStoneAge2022PopupManager::onStageButton()
{
    InitStagePopup(
        showPanel("StagePanel"), [this] { onResultButton(); }, [this] { updatePoup(); });
}

void EventStoneAge2022PopupManager::onResultButton()
{
    // With nobody to send, the map stays open.
    if (tribesmen.get() < 1) return;
    showPanel("ResultPanel").root().add<EventStoneAge2022BattleManager>().InitBattlePopup({this, [this] {
                                                                                               updatePoup();
                                                                                           }});
}

void EventStoneAge2022PopupManager::onSelectPlayButton()
{
    if (!startBorrowedRun(tribeRun)) return;
    // Busy makes onSelectClose return at once, so the event mode is not left that way after the
    // run has started.
    setBusy(true);
    object().destroy();
}

void EventStoneAge2022PopupManager::onSelectClose()
{
    if (isBusy()) return;
    leaveEventMode();
    Popup::onSelectClose();
}

}
