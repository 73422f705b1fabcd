#include "game/events/halloween2023/EventHalloween2023PopupManager.h"

#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace halloween2023 {
namespace {

constexpr float frameTime = 0.15f; // of a guest
constexpr Vec2 doorway{0, -54};    // in the scene

std::string picture(std::string_view name) { return "ui_event_halloween2023_" + std::string(name); }
std::string guestName() { return std::string(enumName(currentLevel().guest)); }

void soundCilp(const std::string& name) { playSound("event/eventhalloween2023/event_halloween2023_" + name); }

// From half of the gauge on a guest looks happier; the bats have only one look.
std::string guestAnimation(std::string_view action)
{
    const Level& level = currentLevel();
    const bool isBat = level.guest == BG_CHARACTER::bat || level.guest == BG_CHARACTER::goldbat;
    const bool isHalfway = !isBat && feedings.get() >= level.goal / 2;
    return picture(guestName() + (isHalfway ? "2_" : "1_") + std::string(action));
}

}

void EventHalloween2023PopupManager::layout(Layout& ui)
{
    ui.shade(); // night falls on the lobby
    const Layout window =
        titledWindow(ui, {650, 940}, text("할로윈 사탕 파티", "Trick or Treat!"),
                     {.band = Kit::titleBandPurple, .paper = Kit::windowDark, .at = {0, 80}});
    const Layout scene = window.group("scene", {0, 150});
    scene.sprite(picture("hall"), doorway);
    CharacterObj = animatedSprite(scene, guestAnimation("idle1"), doorway);
    BgDoor = clipSprite(scene, picture("door_open"), doorway);
    clipSprite(scene, picture("house"), {});
    scene.group(EffectPanel, "effects", doorway);
    currencyBar(scene, {290, 200}, {candies});
    window.group(progressPanel, "progressPanel", {0, -200});

    DailyPlayButton& play = playBar(
        ui, -490, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); }, {.separator = " / "});
    if (plays.left() == 0) play.object().setOrder(aboveBusyCover); // plays can be recharged at any time
}

void EventHalloween2023PopupManager::showPopup()
{
    if (!wasOpened.get()) {
        wasOpened.set(true);
        flushSave();
        openDoor();
    }
    enterEventMode(MODE_ID::EVENT_MODE);
    _updateGauge();
    _onCharacterIdle();
}

void EventHalloween2023PopupManager::_updateGauge()
{
    feedingPanel(renewedGroup(Layout(*this, *progressPanel), progress, "progress"), gauge(),
                 {.reward = currentLevel().reward,
                  .caption = text("사탕 *개 주기", "Give * candies"),
                  .feed = [this] { onSelectItemUse(); },
                  .claim = [this] { onRewardItem(); }});
}

void EventHalloween2023PopupManager::_onCharacterIdle()
{
    CharacterObj->loopFrames(isGaugeFull() ? picture(guestName() + "2_complete") : guestAnimation("idle"), 4,
                             frameTime);
}

void EventHalloween2023PopupManager::onSelectItemUse()
{
    if (isBusy() || !gauge().feed()) return;
    _updateGauge();
    showCandyEffect();
    _onUseCharacter();
}

void EventHalloween2023PopupManager::showCandyEffect()
{
    ClipPlayer& effect = EffectPanel->addChild("effect").add<ClipPlayer>();
    setBusy(isGaugeFull());
    if (isGaugeFull())
        effect.play(picture("candy_clear"), {this, [this] { setBusy(false); }});
    else
        effect.play(picture("candy_effect"));
    effect.after(isGaugeFull() ? 1 : 0.6f, {&effect, [&effect] { effect.object().destroy(); }});
}

void EventHalloween2023PopupManager::_onUseCharacter()
{
    if (isGaugeFull())
        _onCharacterIdle();
    else
        CharacterObj->playFrames(guestAnimation("on"), 2, frameTime, {this, [this] { _onCharacterIdle(); }});
    soundCilp(isGaugeFull() ? "candy2" : "candy1");
    soundCilp("candy_" + guestName());
}

void EventHalloween2023PopupManager::onRewardItem()
{
    const bool isLastLevel = nowLevel() == MAX_LEVEL;
    if (isBusy() || !claimLevelReward({this, [this, isLastLevel] { onCloseReward(isLastLevel); }})) return;
    setBusy(!isLastLevel);
}

// The last guest stays; for any other the door shuts, and opens on the next.
void EventHalloween2023PopupManager::onCloseReward(bool wasLastLevel)
{
    _updateGauge();
    if (wasLastLevel) return _onCharacterIdle();
    BgDoor->play(picture("door_off"), {this, [this] { run(&EventHalloween2023PopupManager::onDoorAnim); }});
    soundCilp("door_off");
}

Routine EventHalloween2023PopupManager::onDoorAnim()
{
    co_await seconds(0.1f);
    _onCharacterIdle();
    openDoor();
}

void EventHalloween2023PopupManager::openDoor()
{
    setBusy(true);
    BgDoor->play(picture("door_on"), {this, [this] { setBusy(false); }});
    soundCilp("door_on");
}

void EventHalloween2023PopupManager::onSelectPlayButton()
{
    if (isBusy() || !startBorrowedRun(candyRun)) return;
    setBusy(true);
    object().destroy();
}

void EventHalloween2023PopupManager::onSelectClose()
{
    if (isBusy()) return;
    setBusy(true);
    leaveEventMode();
    PopupUI::onSelectClose();
}

}
