#include "engine/app.h"
#include "engine/image.h"
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/results/RevivePopupManager.h"
#include "game/run/GameMgr.h"
#include "tests/support/player.h"

#include <charconv>
#include <cstdio>
#include <cstdlib>
#include <iostream>
#include <map>
#include <sstream>
#include <string>

// Plays the real game without a window and prints one line for each run.
namespace {
constexpr std::string_view usage = R"(robot plays Vantrel without a window.
  --profile DIR        folder of all that is written
  --mode NAME          NORMAL unless told
  --stairs N           climbs so far (50)
  --end wrong|idle     a wrong press, or the gauge runs out
  --hold SECONDS       time between two presses (0.1)
  --runs N             plays on in the same process (1)
  --revive             accepts one revive by video in each run
  --seed N             repeats a run exactly
  --language ko|en     of texts and pictures
  --size WxH           of the window it doesn't have (720x1280)
  --tap NAMES          touches these buttons of the lobby before its picture (settings,close)
  --picture FILE --screen lobby|run|pause|revive|unlock|result
)";

struct Orders
{
    std::map<std::string, std::string, std::less<>> given;
    std::string text(std::string_view name, std::string_view otherwise) const
    {
        const auto found = given.find(name);
        return found == given.end() ? std::string(otherwise) : found->second;
    }
    int number(std::string_view name, int otherwise) const
    {
        const std::string value = text(name, "");
        int result = otherwise;
        std::from_chars(value.data(), value.data() + value.size(), result);
        return result;
    }
    bool has(std::string_view name) const { return given.contains(name); }
};

Orders read(int count, char** arguments)
{
    Orders orders;
    for (int i = 1; i < count; ++i) {
        const std::string name = arguments[i];
        const bool isSwitch = name == "--revive" || name == "--help";
        if (!name.starts_with("--") || (!isSwitch && i + 1 >= count)) {
            std::cerr << "robot: what is " << name << "?\n" << usage;
            std::exit(2);
        }
        orders.given[name.substr(2)] = isSwitch ? "yes" : arguments[++i];
    }
    return orders;
}

class Robot
{
public:
    Robot(Game& game, const Orders& orders) : game(game), orders(orders), player(game) {}

    bool play()
    {
        if (!player.reachLobby()) return fail("the lobby didn't come");
        player.wait(0.5f); // the curtain has gone
        std::istringstream names(orders.text("tap", ""));
        for (std::string name; std::getline(names, name, ',');) {
            if (!player.tap(name)) return fail("there is no button " + name);
            player.wait(0.7f);
        }
        takePicture("lobby");
        for (int run = orders.number("runs", 1); run > 0; --run)
            if (!playRun()) return false;
        return true;
    }

private:
    bool playRun()
    {
        GameData& hub = *GameData::Instance();
        if (!player.startRun()) return fail("the run didn't start");
        const int stairs = orders.number("stairs", 50);
        const float hold = std::strtof(orders.text("hold", "0.1").c_str(), nullptr);
        const double start = game.world().time.now;
        bool mayRevive = orders.has("revive");
        if (!player.climb(stairs, hold)) return fail("the run ended early");
        takePicture("run");
        if (orders.text("screen", "") == "pause") {
            hub.GameManager->onPauseButtonTouch();
            player.wait(0.5f);
            takePicture("pause");
            player.tap("resume");
            player.waitFor([&] { return !hub.Pause; });
        }
        while (true) {
            if (orders.text("end", "wrong") == "wrong") player.pressWrong();
            if (!player.waitFor([&] { return hub.Failed; }, 60)) return fail("the climber doesn't fall");
            const double seconds = game.world().time.now - start;
            player.waitFor([&] { return RevivePopupManager::current() || hub.UIScene == UI_SCENE::UI_OVER; });
            if (RevivePopupManager::current()) player.wait(0.6f);
            takePicture("revive");
            if (!player.finishRun(mayRevive)) return fail("the result didn't come");
            if (std::exchange(mayRevive, false) && !hub.Failed && hub.GamePlay) continue;
            report(seconds);
            break;
        }
        player.wait(1.5f);
        takePicture("unlock");
        player.closePopups();
        takePicture("result");
        return true;
    }

    void report(double seconds) const
    {
        const GameData& hub = *GameData::Instance();
        std::printf("mode=%s stairs=%d score=%d best=%d coins=%d seconds=%.1f\n",
                    std::string(enumName(hub.SelectMode)).c_str(), hub.Score, hub.Score,
                    UserData::Instance()->BestScore, hub.gameScore.coin, seconds);
        std::fflush(stdout);
    }

    void takePicture(std::string_view screen) const
    {
        if (!orders.has("picture") || orders.text("screen", "run") != screen) return;
        int width = 720, height = 1280;
        std::sscanf(orders.text("size", "720x1280").c_str(), "%dx%d", &width, &height);
        if (!drawWorld(game.world(), width, height).savePng(orders.text("picture", "")))
            std::cerr << "robot: can't write the picture\n";
    }

    bool fail(std::string_view why) const
    {
        std::cerr << "robot: " << why << '\n';
        return false;
    }

    Game& game;
    const Orders& orders;
    Player player;
};
}

int main(int count, char** arguments)
{
    const Orders orders = read(count, arguments);
    if (orders.has("help")) {
        std::cout << usage;
        return 0;
    }
    Game game({.profile = orders.text("profile", ""),
               .language = orders.text("language", ""),
               .seed = static_cast<std::uint64_t>(orders.number("seed", 0))});
    int width = 720, height = 1280;
    std::sscanf(orders.text("size", "720x1280").c_str(), "%dx%d", &width, &height);
    game.world().setWindowShape(width, height);
    const bool played = Robot(game, orders).play();
    return played && loggedErrors() == 0 ? 0 : 1;
}
