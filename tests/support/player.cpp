#include "tests/support/player.h"

#include "engine/app.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/popup_ui.h"
#include "game/profile/UserData.h"
#include "game/results/RevivePopupManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"
#include "tests/support/sight.h"

namespace {
constexpr float restSeconds = 0.4f; // a popup has opened by then

bool isNamed(const Object& object, std::string_view name)
{
    if (object.name == name) return true; // the paths of templates have slashes of their own
    const std::size_t slash = name.rfind('/');
    if (slash == name.npos || object.name != name.substr(slash + 1)) return false;
    for (const Object* above = object.parent(); above; above = above->parent())
        if (isNamed(*above, name.substr(0, slash))) return true;
    return false;
}

void scrollTo(const Object& object)
{
    ScrollView* scroll = object.getAbove<ScrollView>();
    if (!scroll || boxOf(scroll->object(), scroll->view).contains(object.worldPosition())) return;
    const Vec2 away = object.worldPosition() - scroll->object().worldPosition();
    const bool isBeside = std::abs(away.x) > scroll->view.x / 2;
    scroll->scrollTo(scroll->offset() + (isBeside ? away.x : -away.y));
}

const Button* nthButtonOfPopup(int nth)
{
    if (!topPopup()) return nullptr;
    std::vector<const Button*> buttons;
    for (Object* object : shownObjects(*topPopup()))
        if (const Button* button = object->get<Button>(); button && !button->blocksOnly && button->isUsable())
            buttons.push_back(button);
    return buttons.empty() ? nullptr : buttons[static_cast<std::size_t>(nth) % buttons.size()];
}

bool isClimbing() { return hub().UIScene == UI_SCENE::UI_GAMEING && hub().GamePlay && !hub().Failed; }
bool isSettled() { return !hub().ChangeUI && !hub().isLoading; }
}

bool Player::waitFor(const std::function<bool()>& holds, float atMost)
{
    for (int frames = static_cast<int>(atMost / frameSeconds); frames > 0; --frames) {
        if (holds()) return true;
        game.step();
    }
    return holds();
}

void Player::wait(float seconds) { game.step(static_cast<int>(seconds / frameSeconds + 0.5f)); }

Object* Player::find(std::string_view name) const
{
    Object* found = nullptr;
    for (Object* object : shownObjects(game.world().screen()))
        if (isNamed(*object, name)) found = object;
    return found;
}

Button* Player::usable(std::string_view name) const
{
    Button* found = nullptr;
    for (Object* object : shownObjects(game.world().screen())) {
        Button* button = isNamed(*object, name) ? object->get<Button>() : nullptr;
        if (button && button->enabled() && button->isUsable()) found = button;
    }
    return found;
}

bool Player::canTap(std::string_view name) const
{
    const Button* button = usable(name);
    return button && game.world().input().enabled && placeToTouch(*button);
}

std::vector<Button*> Player::buttonsInReach() const
{
    std::vector<Button*> buttons;
    for (Object* object : shownObjects(game.world().screen())) {
        Button* button = object->get<Button>();
        if (button && !button->blocksOnly && button->isUsable() && placeToTouch(*button))
            buttons.push_back(button);
    }
    return buttons;
}

bool Player::shows(std::string_view words) const
{
    return wordsBelow(game.world().screen()).find(words) != std::string::npos;
}

std::string Player::textOf(std::string_view name) const
{
    Object* object = find(name);
    return object ? wordsBelow(*object) : "";
}

bool Player::savePicture(const std::filesystem::path& file) const
{
    const Vec2 size = game.world().screenSize();
    return drawWorld(game.world(), static_cast<int>(size.x), static_cast<int>(size.y)).savePng(file);
}

bool Player::tap(std::string_view name)
{
    const Button* button = usable(name);
    if (button) touch(*button);
    return button;
}

void Player::touch(const Button& button)
{
    const Ref<Object> object = button.object(); // a list may make its cells anew as it scrolls
    scrollTo(*object);
    if (object) touchAt(placeToTouch(button).value_or(object->worldPosition()));
}

void Player::touchAt(Vec2 place)
{
    constexpr int finger = 0;
    game.world().input().touchDown(finger, place);
    wait(touchSeconds);
    game.world().input().touchUp(finger, place);
}

bool Player::open(std::string_view name, float atMost)
{
    const auto isInReach = [&] {
        if (const Button* button = usable(name)) scrollTo(button->object());
        return canTap(name);
    };
    if (!waitFor(isInReach, atMost)) return false;
    tap(name);
    wait(restSeconds);
    return true;
}

void Player::pressKey(Key key)
{
    game.world().input().keyDown(key);
    game.step();
    wait(restSeconds);
}

bool Player::watchAdvert()
{
    if (!waitFor([&] { return isShown("advert"); }, 5)) return false;
    const Ref<Object> advert = find("advert");
    waitFor([&] { return !advert || tap("advert/close"); });
    wait(restSeconds);
    return !advert;
}

bool Player::skipAdvert() { return open("skipAdvert"); }

// The back key comes first, since it takes and starts nothing.
void Player::dismiss(int attempt)
{
    if (canTap("advert/close") && open("advert/close")) return; // it halts the popups below it
    const auto& popups = hub().popupUIList;
    if (!popups.empty() && popups.back()->isBusy()) {
        if (canTap("advert/close")) tap("advert/close"); // it has stopped the clock that the popup waits for
        return wait(restSeconds);
    }
    if (canTap("agree") && open("privacyCheck") && open("termsCheck") && open("agree")) return;
    if (attempt % 2 == 0) return back();
    for (const std::string_view name : {"unlock", "giveUp", "home", "close", "no", "ok"})
        if (attempt % 8 != 7 && canTap(name) && open(name)) return;
    if (attempt > 20 && attempt % 8 == 3) { // what it waits for may lie out of sight
        if (const Button* button = nthButtonOfPopup(attempt / 8)) touch(*button);
        return wait(restSeconds);
    }
    const std::vector<Button*> buttons = buttonsInReach();
    const auto main = std::ranges::find_if(buttons, &Button::isMain);
    if (main != buttons.end() && attempt % 4 == 1)
        touchAt(*placeToTouch(**main));
    else if (!buttons.empty() && attempt > 4)
        touchAt(*placeToTouch(*buttons[static_cast<std::size_t>(attempt / 4) % buttons.size()]));
    wait(restSeconds);
}

bool Player::closePopups()
{
    constexpr int patience = 1000, longestChain = 3000; // a battle or a puzzle takes minutes to lose
    const Object* last = nullptr;
    for (int all = 0, attempt = 0; attempt < patience && all < longestChain; ++all) {
        const Object* popup = topPopup();
        if (!popup) return true;
        attempt = popup == last ? attempt + 1 : 0;
        last = popup;
        dismiss(all < 100 ? attempt : all); // two popups that open one another need other touches
    }
    return false;
}

bool Player::reachLobby()
{
    const auto isInGame = [] { return hub().GameManager && hub().GameManager->Player; };
    for (int attempt = 1; !waitFor(isInGame, 2); attempt += 2) { // something is asked before the game starts
        if (attempt > 60) return false;
        dismiss(attempt);
    }
    wait(0.2f); // the tutorial starts by itself
    for (int attempt = 0; attempt < 60; ++attempt) {
        if (isClimbing() && hub().Pause && canTap("home")) open("home");
        if (!closePopups()) return false;
        // A result that was opened by its name lies over the lobby, and has a play button of its own.
        if (hub().UIScene == UI_SCENE::UI_START && isSettled() && canTap("play") && !canTap("home"))
            return true;
        if (!isClimbing()) {
            dismiss(attempt);
        } else if (hub().SelectMode == MODE_ID::TUTORIAL) {
            if (climb(55)) pressWrong();
            waitFor([&] { return canTap("home"); });
            open("home", 0);
        } else {
            back();
            if (!canTap("home")) pressWrong(); // a run that can't be paused
        }
    }
    return false;
}

bool Player::startRun()
{
    const auto isReady = [&] { return closePopups() && isSettled() && canTap("play"); };
    if (!waitFor(isReady) || !tap("play")) return false;
    for (int attempt = 0; attempt < 20; ++attempt) {
        if (waitFor([] { return hub().GamePlay; }, 2)) return true;
        if (!topPopup()) tap("play");
        closePopups(); // an offer that came between
    }
    return false;
}

void Player::press(bool turn)
{
    const GameMgr& run = *hub().GameManager;
    const Ref<Object>& button = turn != UserData::Instance()->bSwap ? run.TurnButton : run.UpButton;
    for (const Ref<Object>& each : {button, run.bonusUpButton})
        if (each && each->isShown()) return touchAt(each->worldPosition());
}

void Player::pressRight()
{
    const auto& blocks = hub().GameManager->stageManager->listStageBlock();
    press(blocks[static_cast<std::size_t>(hub().StaircaseCount)].turn);
}

void Player::pressWrong()
{
    const auto& blocks = hub().GameManager->stageManager->listStageBlock();
    press(!blocks[static_cast<std::size_t>(hub().StaircaseCount)].turn);
}

bool Player::climb(int stairs, float hold)
{
    constexpr int patience = 2000; // a popup over the run would swallow presses for ever
    if (isShown("tutorialGuideGameoverPopupPrefab")) open("start");
    for (int inVain = 0; hub().StaircaseCount < stairs;) {
        if (hub().Failed || !hub().GamePlay || inVain == patience) return false;
        const int before = hub().StaircaseCount;
        pressRight();
        wait(std::max(0.0f, hold - touchSeconds));
        inVain = hub().StaircaseCount == before ? inVain + 1 : 0;
    }
    return !hub().Failed;
}

bool Player::finishRun(bool revive)
{
    const auto isOver = [] { return hub().UIScene != UI_SCENE::UI_GAMEING; };
    if (!waitFor([&] { return topPopup() || isOver(); })) return false;
    if (revive && !isOver() && open("reviveVideo")) return waitFor([] { return !hub().Failed; });
    if (!isOver()) open("giveUp", 1);
    // A run may end in a popup of its own, or in the common result, over which an advert may lie.
    const auto hasResult = [&] {
        if (hub().isLoading && !tap("nextPopup/get") && !tap("nextPopup/next")) tap("advert/close");
        if (isShown("sharePicture")) {
            tap("close");
            return false;
        }
        if (!isOver()) return topPopup() && !RevivePopupManager::current() && isSettled();
        return !hub().GamePlay && isSettled();
    };
    return waitFor(hasResult);
}

bool Player::type(std::string_view field, std::string_view words)
{
    if (!open(field)) return false;
    game.world().input().type(std::string(words));
    wait(0.1f);
    pressKey(Key::Enter);
    return true;
}

bool Player::takeReward()
{
    if (!waitFor([this] { return isShown("UI/rewardUIPrefab"); })) return false;
    wait(0.3f); // it doesn't close while it opens
    return open("UI/rewardUIPrefab/close");
}

bool Player::awaitRun()
{
    return waitFor([] { return hub().GamePlay && !hub().ChangeUI; }, 3);
}

bool Player::openEpisode(std::string_view name)
{
    return open("specialMenu") && open("episodes") && open(name);
}

bool Player::fallAt(int stairs)
{
    if (!startRun() || !climb(stairs, 0.06f)) return false;
    pressWrong();
    return true;
}
