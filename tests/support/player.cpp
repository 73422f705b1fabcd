#include "tests/support/player.h"

#include "engine/button.h"
#include "engine/input.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"

namespace {

Object* findShown(Object& under, std::string_view name)
{
    if (!under.isShown()) return nullptr;
    const auto children = under.children();
    for (auto child = children.rbegin(); child != children.rend(); ++child)
        if (Object* found = findShown(**child, name)) return found;
    const Button* button = under.name == name ? under.get<Button>() : nullptr;
    return button && button->enabled() && button->isUsable() ? &under : nullptr;
}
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

// The one that lies on top.
Object* Player::shown(std::string_view name) const { return findShown(game.world().screen(), name); }

bool Player::tap(std::string_view name)
{
    Object* button = shown(name);
    if (!button) return false;
    game.world().input().tap(button->worldPosition());
    return true;
}

bool Player::reachLobby()
{
    const auto isInGame = [] { return hub().GameManager && hub().GameManager->Player; };
    if (!waitFor(isInGame)) return false;
    wait(0.2f); // the tutorial starts by itself
    for (int tries = 0; tries < 5; ++tries) {
        const auto isReady = [&] { return shown("play") || hub().GamePlay; };
        if (!waitFor(isReady)) return false;
        if (!hub().GamePlay) return true;
        if (!climb(55, 0.1f)) return false;
        pressWrong();
        if (!waitFor([&] { return shown("home") != nullptr; }) || !tap("home")) return false;
        wait(0.2f);
    }
    return false;
}

// Whatever a run has unlocked is announced over its result.
void Player::closePopups()
{
    const auto isClosed = [&] {
        for (const std::string_view name : {"unlock", "close"})
            if (hub().popupUIList.empty() || tap(name)) break;
        return hub().popupUIList.empty();
    };
    waitFor(isClosed);
}

bool Player::startRun()
{
    if (!waitFor([&] { return shown("play") && !hub().isLoading; })) return false;
    closePopups();
    if (!tap("play")) return false;
    return waitFor([] { return hub().GamePlay; });
}

void Player::press(bool turn)
{
    const GameMgr& run = *hub().GameManager;
    const Ref<Object>& button = turn != UserData::Instance()->bSwap ? run.TurnButton : run.UpButton;
    if (button && button->isShown()) game.world().input().tap(button->worldPosition());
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
    while (hub().StaircaseCount < stairs) {
        if (hub().Failed || !hub().GamePlay) return false;
        pressRight();
        wait(hold);
    }
    return !hub().Failed;
}

bool Player::finishRun(bool revive)
{
    const auto isDecided = [&] { return shown("reviveVideo") || hub().UIScene == UI_SCENE::UI_OVER; };
    if (!waitFor(isDecided)) return false;
    if (shown("reviveVideo")) {
        tap(revive ? "reviveVideo" : "giveUp");
        if (revive) return waitFor([] { return !hub().Failed; });
    }
    const auto isShown = [&] {
        if (hub().isLoading) tap("close"); // an advert lies over the result
        return hub().UIScene == UI_SCENE::UI_OVER && !hub().GamePlay && !hub().ChangeUI && !hub().isLoading;
    };
    return waitFor(isShown);
}
