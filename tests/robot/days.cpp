#include "tests/robot/days.h"

#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/feature.h"
#include "game/kit/rewards.h"
#include "game/profile/UserData.h"
#include "tests/support/sight.h"

#include <iostream>
#include <map>
#include <set>

namespace {
constexpr int climbsADay = 3, touchesADay = 400, runsADay = 12;

// Remembers where buttons lead and how often they were touched, and so knows the way to what is least known.
// Buttons that differ only in their numbers, such as the cells of a list, count as one.
class Curiosity
{
public:
    using Place = std::string;

    void startDay()
    {
        for (auto& [place, ways] : map)
            for (auto& [name, way] : ways) way.today = 0;
    }

    void see(const Place& place, const std::vector<std::string>& buttons)
    {
        for (auto& [name, way] : map[place]) way.isThere = false;
        for (const std::string& name : buttons) map[place][name].isThere = true;
        weighPlaces();
    }

    double appeal(const Place& place, const std::string& button) { return appeal(place, map[place][button]); }

    void touched(const Place& place, const std::string& button, const Place& reached)
    {
        Way& way = map[place][button];
        ++way.today;
        ++way.ever;
        way.leadsTo = reached;
    }

private:
    struct Way
    {
        int today = 0, ever = 0;
        bool isThere = true;
        Place leadsTo;
    };

    double appeal(const Place& place, const Way& way)
    {
        const double own = (1 + 8.0 / (1 + way.ever)) / ((1 + way.today) * (1 + way.today));
        const double beyond = way.leadsTo == place ? 0 : worth[way.leadsTo] * 0.8;
        return std::max(own, beyond / (1 + way.today * 0.1));
    }

    void weighPlaces()
    {
        for (int round = 0; round < 3; ++round)
            for (const auto& [place, ways] : map) {
                double best = 0;
                for (const auto& [name, way] : ways)
                    if (way.isThere) best = std::max(best, appeal(place, way));
                worth[place] = best;
            }
    }

    std::map<Place, std::map<std::string, Way>> map;
    std::map<Place, double> worth;
};

class Regular
{
public:
    Regular(SampleGame& game, const Orders& orders) : game(game), dice(orders.game.seed), traces(orders.trace)
    {
        crowd.playersOnline = relay::crowd; // so a race meets the bot
        for (const Feature* feature : features())
            for (const TemplateRow& row : feature->templates)
                if (!row.path.empty()) unmet.emplace(row.path);
    }

    bool play(int days)
    {
        for (day = 1; day <= days; ++day) {
            if (day > 1) {
                game.clock->advanceDays(1);
                game.restartToPopups();
            }
            if (!playDay()) return false;
        }
        if (traces)
            for (const std::string& path : unmet) std::cerr << "not met: " << path << '\n';
        std::cout << "days=" << days << " screens=" << screens.size() << " modes=" << modes.size()
                  << " characters=" << owned(hub().CharacterPath, Reward::character)
                  << " pets=" << owned(hub().PetPath, Reward::pet) << std::endl;
        return true;
    }

private:
    bool playDay()
    {
        curiosity.startDay();
        runsToday = 0;
        for (int touch = 0; touch < touchesADay / 10 && topPopup(); ++touch) // the day's gifts
            if (!explore()) return false;
        for (int climb = 0; climb < climbsADay; ++climb)
            if (!climbForRecord()) return false;
        for (int touch = 0; touch < touchesADay; ++touch)
            if (!explore()) return false;
        return goHome();
    }

    bool climbForRecord()
    {
        if (!goHome()) return false;
        if (hub().SelectMode != MODE_ID::NORMAL && game.open("modes")) game.open("NORMAL");
        if (!isClimbing() && !(goHome() && game.startRun())) return fail("no run starts from the lobby");
        return playRun(30 + day * 12 + dice.range(0, 40));
    }

    bool playRun(int stairs)
    {
        const RunRules& rules = currentRules();
        modes.insert(rules.mode);
        ++runsToday;
        trace("plays " + runName(rules));
        RunPlayer run(game, rules);
        run.climb(run.hasGoal() ? RunPlayer::toTheGoal : stairs); // losing is part of the game
        if (!run.fall()) return fail(run.trouble);
        game.wait(0.6f);
        look();
        return true; // what follows is answered like any other screen
    }

    bool explore()
    {
        look();
        if (loggedErrors() > 0) return fail("an error was logged");
        if (game.isShown("advert")) game.watchAdvert();
        if (isClimbing() && !topPopup())
            return runsToday < runsADay ? playRun(dice.range(20, 160)) : goHome();

        std::vector<Button*> buttons;
        if (!game.waitFor([&] { return !(buttons = choices()).empty(); }, 8)) return goHome();
        std::vector<std::string> names;
        for (const Button* button : buttons) names.push_back(kindOf(*button));
        const std::string here = place();
        curiosity.see(here, names);

        std::size_t best = 0;
        double most = -1;
        for (std::size_t i = 0; i < buttons.size(); ++i) {
            const double appeal = curiosity.appeal(here, names[i]) * dice.range(80, 121);
            if (appeal > most) most = appeal, best = i;
        }
        trace(here + ": " + names[best]);
        game.touch(*buttons[best]);
        game.wait(0.5f);
        game.waitFor([] { return !hub().ChangeUI && !hub().isLoading; }, 2);
        curiosity.touched(here, names[best], place());
        return true;
    }

    // What is in reach, and what a list that is in reach could be scrolled to.
    std::vector<Button*> choices() const
    {
        std::vector<Button*> buttons = game.buttonsInReach();
        std::set<ScrollView*> lists;
        for (const Button* button : buttons) lists.insert(button->object().getAbove<ScrollView>());
        lists.erase(nullptr);
        for (Object* object : shownObjects(game.world().screen())) {
            Button* button = object->get<Button>();
            if (button && lists.contains(object->getAbove<ScrollView>()) && !button->blocksOnly &&
                button->isUsable() && !placeToTouch(*button))
                buttons.push_back(button);
        }
        std::erase_if(buttons, [](const Button* button) { return button->object().name == "language"; });
        return buttons;
    }

    static std::string kindOf(const Button& button)
    {
        const Object& object = button.object();
        const std::string& above = object.parent()->name;
        // A few tabs or stages are each worth a touch; of a long list, one cell stands for all.
        std::string kind = (above.find('/') == above.npos ? above + "/" : "") + object.name;
        if (object.getAbove<ScrollView>()) std::erase_if(kind, [](char c) { return c >= '0' && c <= '9'; });
        return kind;
    }

    static std::string place()
    {
        const Object* popup = topPopup();
        return popup ? popup->name : std::string(enumName(hub().UIScene));
    }

    void look()
    {
        screens.insert(place());
        for (const Object* object : shownObjects(game.world().screen()))
            if (unmet.erase(object->name)) screens.insert(object->name);
    }

    static bool isClimbing()
    {
        return hub().UIScene == UI_SCENE::UI_GAMEING && hub().GamePlay && !hub().ChangeUI && !hub().Failed &&
               !hub().Pause;
    }

    template <class Catalogue, class AsReward> static int owned(const Catalogue& catalogue, AsReward asReward)
    {
        int count = 0;
        for (const auto& [id, entry] : catalogue) count += isOwned(asReward(id));
        return count;
    }

    bool goHome() { return game.reachLobby() || fail("nothing leads to the lobby"); }

    void trace(const std::string& deed) const
    {
        if (traces) std::cerr << "day " << day << ' ' << deed << '\n';
    }

    bool fail(const std::string& why) const
    {
        std::cerr << "robot: day " << day << ", " << place() << ": " << why << '\n';
        return false;
    }

    SampleGame& game;
    InProcessRelay crowd;
    Random dice;
    bool traces;
    Curiosity curiosity;
    int day = 1, runsToday = 0;
    std::set<std::string> screens, unmet;
    std::set<MODE_ID> modes;
};
}

bool playDays(SampleGame& game, const Orders& orders) { return Regular(game, orders).play(*orders.days); }
