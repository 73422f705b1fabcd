#include "tests/robot/monkey.h"

#include "engine/log.h"
#include "engine/preferences.h"
#include "game/core/GameData.h"
#include "game/kit/named_screens.h"
#include "game/profile/UserData.h"
#include "tests/robot/possessions.h"
#include "tests/support/sight.h"

#include <deque>
#include <iostream>
#include <set>

namespace {
class Monkey
{
public:
    Monkey(SampleGame& game, const Orders& orders) : game(game), orders(orders), dice(orders.game.seed)
    {
        relay.playersOnline = relay::crowd; // a race is against the bot
    }

    bool play(int steps)
    {
        for (int step = 1; step <= steps; ++step) {
            if (const std::string gone = takeStock(); !gone.empty()) return report("no longer owned:" + gone);
            const std::string where = place();
            if (hub().UIScene == UI_SCENE::UI_GAMEING && hub().GamePlay) runs.insert(runName(currentRules()));
            places.insert(where);
            remember(std::to_string(step) + " " + where + ": " + act());
            game.wait(frameSeconds * static_cast<float>(dice.range(0, 3) == 0 ? 0 : dice.range(1, 30)));
            isRestoring = isRestoring || game.isShown("UI/restoreCompletePopupUIPrefab");
            const bool mustGoHome = step == steps || dice.range(0, 80) == 0;
            if (mustGoHome) remember(std::to_string(step) + " " + place() + ": goes to the lobby");
            if (mustGoHome && !game.reachLobby()) return report("nothing leads to the lobby from " + place());
            if (loggedErrors() > 0) return report("an error was logged");
            if (const std::string_view debt = balanceBelowZero(); !debt.empty())
                return report(std::string(debt) + " fell below 0");
        }
        std::cout << "monkey=" << steps << " places=" << places.size() << " runs=" << runs.size()
                  << std::endl;
        return true;
    }

private:
    std::string act()
    {
        struct Deed
        {
            int weight; // of a thousand
            std::string (Monkey::*run)();
        };
        static constexpr Deed deeds[] = {
            {600, &Monkey::touchButton}, {40, &Monkey::touchAnywhere}, {40, &Monkey::drag},
            {10, &Monkey::turnWheel},    {130, &Monkey::pressKey},     {70, &Monkey::climb},
            {50, &Monkey::linger},       {45, &Monkey::openByName},    {5, &Monkey::enterRun},
            {5, &Monkey::changeDay},     {5, &Monkey::restart}};
        int drawn = dice.range(0, 1000);
        const Deed* deed = deeds;
        while ((drawn -= deed->weight) >= 0) ++deed;
        return (this->*deed->run)();
    }

    template <class List> auto anyOf(const List& list)
    {
        return list[static_cast<std::size_t>(dice.range(0, static_cast<int>(std::size(list))))];
    }

    Vec2 anyPlace()
    {
        const Vec2 part{static_cast<float>(dice.range(-50, 51)), static_cast<float>(dice.range(-50, 51))};
        return game.world().screenSize() * part * 0.01f;
    }

    std::string touchButton()
    {
        std::vector<const Button*> buttons;
        for (Object* object : shownObjects(game.world().screen()))
            if (const Button* button = object->get<Button>();
                button && !button->blocksOnly && button->isUsable())
                buttons.push_back(button);
        while (!buttons.empty()) { // whether one is in reach takes long to tell, so it is drawn first
            const Button* button = anyOf(buttons);
            if (const std::optional<Vec2> at = placeToTouch(*button)) {
                const std::string name = button->object().parent()->name + "/" + button->object().name;
                game.touchAt(*at);
                return "touches " + name;
            }
            std::erase(buttons, button);
        }
        return linger();
    }

    std::string touchAnywhere()
    {
        const Vec2 at = anyPlace();
        const Object* touched = game.world().input().objectAt(at);
        const std::string name = touched ? touched->name : "nothing";
        game.touchAt(at);
        return "touches at random: " + name;
    }

    std::string drag()
    {
        Input& input = game.world().input();
        const Vec2 from = anyPlace(), to = anyPlace();
        const int frames = dice.range(1, 12);
        input.touchDown(0, from);
        for (int frame = 1; frame <= frames; ++frame) {
            game.wait(frameSeconds);
            input.touchMove(0, mix(from, to, static_cast<float>(frame) / static_cast<float>(frames)));
        }
        input.touchUp(0, to);
        return "drags";
    }

    std::string turnWheel()
    {
        const Vec2 at = anyPlace();
        for (int notches = dice.range(1, 6); notches > 0; --notches) {
            game.world().input().wheel(at, dice.range(0, 3) == 0 ? 1 : -1);
            game.wait(frameSeconds);
        }
        return "turns the wheel";
    }

    std::string pressKey()
    {
        constexpr std::pair<Key, std::string_view> keys[] = {{Key::Escape, "Esc"},  {Key::Escape, "Esc"},
                                                             {Key::Space, "Space"}, {Key::Enter, "Enter"},
                                                             {Key::Left, "Left"},   {Key::Right, "Right"}};
        const auto [key, name] = anyOf(keys);
        game.world().input().keyDown(key);
        game.wait(frameSeconds);
        return "presses " + std::string(name);
    }

    // Blind presses never get far enough for a record or a second chance.
    std::string climb()
    {
        if (hub().UIScene != UI_SCENE::UI_GAMEING) return touchButton();
        const int stairs = dice.range(1, 120);
        for (int made = 0; made < stairs && hub().GamePlay && !hub().Failed && !topPopup(); ++made) {
            game.pressRight();
            game.wait(0.1f);
        }
        return "climbs up to " + std::to_string(stairs);
    }

    std::string linger()
    {
        const int seconds = dice.range(1, 9);
        game.wait(static_cast<float>(seconds));
        return "waits " + std::to_string(seconds) + " s";
    }

    // The only way into most events. The bare lobby is rare, so now and then it goes there for this.
    std::string openByName()
    {
        if (dice.range(0, 3) == 0) game.reachLobby();
        const bool isInLobby = hub().UIScene == UI_SCENE::UI_START && !hub().ChangeUI && !hub().isLoading;
        // A result or an adventure's page that was opened by its name covers the lobby, and is no popup.
        const bool isBare = isInLobby && !topPopup() && game.canTap("play") && !game.canTap("home");
        if (!isBare || !hub().UIMgr) return touchButton();
        const TemplateRow& row = *anyOf(namedScreens()).row;
        // Last levels and full gauges are beyond a monkey. A sample may take things away to show its state.
        const bool isSampled = row.sample && orders.game.profile.empty() && dice.range(0, 2) == 0;
        if (isSampled) {
            row.sample();
            flushSave();
            owned.clear();
        }
        previewScreen(row);
        return "opens " + std::string(row.name) + (isSampled ? " with its sample" : "");
    }

    // Episodes and late modes lie behind locks. A run that isn't offered today leaves it on the way there.
    std::string enterRun()
    {
        const RunRules& rules = *anyOf(allRules());
        return (RunPlayer(game, rules).enter() ? "enters " : "heads for ") + runName(rules);
    }

    std::string changeDay()
    {
        const int days = anyOf(std::array{1, 1, 1, 7, 40});
        game.clock->advanceDays(days);
        return "sleeps for " + std::to_string(days) + " days";
    }

    std::string restart()
    {
        game.restartToPopups();
        if (std::exchange(isRestoring, false)) owned.clear(); // the cloud copy may be older
        return "restarts";
    }

    // Names what has gone since the last step. A restart writes nothing, so this also finds what wasn't
    // saved.
    std::string takeStock()
    {
        const std::set<std::string> before = std::exchange(owned, possessions());
        if (owned == before) return {};
        if (orders.owns) {
            game.world().preferences().finish(); // a kill may cost the save that is being written
            for (const std::string& thing : owned)
                if (!before.contains(thing)) std::cout << "owns " << thing << std::endl;
        }
        std::string gone;
        for (const std::string& thing : before)
            if (!owned.contains(thing)) gone += " " + thing;
        return gone;
    }

    static std::string place()
    {
        const Object* popup = topPopup();
        return std::string(enumName(hub().UIScene)) + (popup ? " " + popup->name : "");
    }

    static std::string_view balanceBelowZero()
    {
        const UserData& profile = user();
        const std::pair<std::string_view, int> balances[] = {{"coins", profile.coinCount},
                                                             {"gems", profile.gemCount},
                                                             {"crystals", profile.crystalCount},
                                                             {"event items", profile.eventItemCount},
                                                             {"dragon eggs", profile.dragonEgg},
                                                             {"weekly items", profile.weeklyItemCount},
                                                             {"match tickets", profile.pvpTicketCount}};
        for (const auto& [name, balance] : balances)
            if (balance < 0) return name;
        for (const auto& [ticket, count] : profile.ticketDic)
            if (count < 0) return "tickets";
        return {};
    }

    void remember(std::string deed)
    {
        constexpr std::size_t kept = 30;
        if (orders.trace) std::cerr << deed << '\n';
        lastDeeds.push_back(std::move(deed));
        if (lastDeeds.size() > kept) lastDeeds.pop_front();
    }

    bool report(const std::string& why) const
    {
        for (const std::string& deed : lastDeeds) std::cerr << "  " << deed << '\n';
        std::cerr << "robot: " << why << '\n';
        return false;
    }

    SampleGame& game;
    const Orders& orders;
    Random dice;
    InProcessRelay relay;
    bool isRestoring = false;
    std::deque<std::string> lastDeeds;
    std::set<std::string> places, runs, owned;
};
}

bool runMonkey(SampleGame& game, const Orders& orders) { return Monkey(game, orders).play(*orders.monkey); }
