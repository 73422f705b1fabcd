#include "tests/robot/days.h"

#include "engine/clip_player.h"
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/feature.h"
#include "game/kit/menus/MenuButton.h"
#include "game/kit/rewards.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "tests/robot/Curiosity.h"
#include "tests/support/sight.h"

#include <iostream>
#include <set>
#include <sstream>

namespace {
constexpr int climbsADay = 3, touchesADay = 300, runsOfAKind = 5;
constexpr int daysBetweenErrands = 3; // of those that have got through once
constexpr int longestChase = 1500;    // in stairs; sooner or later a thief is faster than this player

// What takes saving up or several steps in the right order, and so isn't found by chance. The ways into the
// runs are those of their guides.
constexpr std::string_view wishes[] = {"adventure,diamondShop,cell0/buy,buyOk",
                                       "pets,collection,PET_CUSTOM,customize",
                                       "Characters,collection,CHAR_SALESMAN,titles"};

// Notes the screens that come and go, whoever is answering them.
class Eyes : public Component
{
public:
    std::function<void()> look;

    void frame() override
    {
        if (world().time.frame % 12 == 0) look();
    }
};

bool isClimbing()
{
    return hub().UIScene == UI_SCENE::UI_GAMEING && hub().GamePlay && !hub().ChangeUI && !hub().Failed &&
           !hub().Pause;
}

bool isAtHome() { return hub().UIScene == UI_SCENE::UI_START && !topPopup(); }

std::string place()
{
    const Object* popup = topPopup();
    return popup ? popup->name : std::string(enumName(hub().UIScene));
}

// A few tabs or stages are each worth a touch, and so is whatever a menu leads to; of another long list, one
// cell stands for all.
std::vector<std::string> kindsOf(const std::vector<Button*>& buttons)
{
    constexpr int longList = 12;
    std::map<std::string, int> cells;
    for (const Button* button : buttons) ++cells[button->object().parent()->name];
    std::vector<std::string> kinds;
    for (const Button* button : buttons) {
        const Object& object = button->object();
        const std::string& above = object.parent()->name;
        const bool isInList = object.getAbove<ScrollView>() && !object.getAbove<MenuButton>();
        std::string kind = above.find('/') == above.npos ? above + "/" : "";
        kind += isInList && cells[above] > longList ? "*" : object.name;
        if (isInList) std::erase_if(kind, [](char c) { return c >= '0' && c <= '9'; });
        kinds.push_back(kind);
    }
    return kinds;
}

template <class Catalogue, class AsReward> int owned(const Catalogue& catalogue, AsReward asReward)
{
    int count = 0;
    for (const auto& [id, entry] : catalogue) count += isOwned(asReward(id));
    return count;
}

// Each day: the gifts, a few climbs for the record, the errands that are due, and a stroll.
class Regular
{
public:
    explicit Regular(const Orders& orders)
        : device(orders.game), game(*device.running), dice(orders.game.seed), traces(orders.trace)
    {
        crowd.playersOnline = relay::crowd; // so a duel meets the bot
        for (const Feature* feature : features())
            for (const TemplateRow& row : feature->templates)
                if (!row.path.empty()) unmet.emplace(row.path);
        for (const RunRules* rules : allRules()) {
            const RunGuide& guide = rules->guide;
            if (guide.screen.empty() && !guide.fromResult && guide.buttons != RunGuide{}.buttons)
                errands.push_back({guide.buttons, rules});
        }
        for (const std::string_view wish : wishes) errands.push_back({wish});
    }

    bool play(int days)
    {
        for (day = 1; day <= days; ++day)
            if (!playDay()) return false;
        if (traces)
            for (const std::string& path : unmet) std::cerr << "not met: " << path << '\n';
        std::cout << "days=" << days << " screens=" << screens.size() << " modes=" << modes.size()
                  << " characters=" << owned(hub().CharacterPath, Reward::character)
                  << " pets=" << owned(hub().PetPath, Reward::pet) << std::endl;
        return true;
    }

    bool savePicture(const std::string& file) const { return game.savePicture(file); }

private:
    struct Errand
    {
        std::string_view buttons; // from the lobby
        const RunRules* run = nullptr;
        int dueOn = 1;
    };

    enum class Mood { Roaming, Staying };

    bool playDay()
    {
        wakeUp();
        for (int touch = 0; touch < touchesADay / 10 && day > 1 && topPopup(); ++touch) // the day's gifts
            if (!explore()) return false;
        for (int climb = 0; climb < climbsADay; ++climb)
            if (!climbForRecord()) return false;
        for (Errand& errand : errands)
            if (errand.dueOn <= day && !runErrand(errand)) return false;
        for (int touch = 0; touch < touchesADay; ++touch)
            if (!explore()) return false;
        trace("ends with " + std::to_string(user().TotalScore) + " stairs in all");
        return goHome();
    }

    void wakeUp()
    {
        if (day > 1) {
            device.clock->advanceDays(1);
            device.switchOn();
        }
        world().kept().addChild("eyes").add<Eyes>().look = [this] { look(); };
        game.waitFor([] { return hub().GameManager && hub().GameManager->Player; });
        game.wait(0.6f);
        curiosity.startDay();
        runsToday.clear();
    }

    bool climbForRecord()
    {
        if (!goHome()) return false;
        if (hub().SelectMode != MODE_ID::NORMAL && game.open("modes")) game.open("NORMAL");
        if (!isClimbing() && !(goHome() && game.startRun())) return fail("no run starts from the lobby");
        return playRun(40 + day * 14 + dice.range(0, 40)) && answerResult();
    }

    // What is still locked is tried again the next day.
    bool runErrand(Errand& errand)
    {
        if (!goHome()) return false;
        trace("sets out for " + std::string(errand.buttons));
        std::istringstream names{std::string(errand.buttons)};
        for (std::string name; std::getline(names, name, ',') && !isClimbing();) {
            // Something may have to be done first: a story heard, a team chosen, a ghost found.
            for (int touch = 0; !game.open(name, 3); ++touch) {
                if (touch == 12 || isAtHome() || isClimbing()) return true;
                if (!explore(Mood::Staying)) return false;
            }
        }
        if (errand.run) {
            if (game.isShown("advert")) game.watchAdvert();
            if (!game.waitFor(isClimbing, errand.run->mode == MODE_ID::REALTIME ? 60 : 4))
                return answerResult();
        }
        errand.dueOn = day + daysBetweenErrands;
        return answerResult();
    }

    bool answerResult()
    {
        for (int touch = 0; touch < 30 && !isAtHome(); ++touch)
            if (!explore()) return false;
        return true;
    }

    // What follows the run is answered like any other screen.
    bool playRun(int stairs)
    {
        const RunRules& rules = currentRules();
        modes.insert(rules.mode);
        ++runsToday[&rules];
        trace("plays " + runName(rules));
        if (rules.pauses && dice.range(0, 10) == 0 && game.open("pause", 0)) game.open("resume");
        game.waitFor([] { return !hub().Pause; }, 5);
        RunPlayer run(game, rules);
        run.climb(run.hasGoal() ? longestChase : stairs); // losing is part of the game
        if (!run.fall()) return fail(run.trouble);
        game.wait(0.6f);
        return true;
    }

    bool explore(Mood mood = Mood::Roaming)
    {
        if (loggedErrors() > 0) return fail("an error was logged");
        if (game.isShown("advert")) game.watchAdvert();
        if (isClimbing() && !topPopup())
            return runsToday[&currentRules()] < runsOfAKind ? playRun(dice.range(20, 200)) : goHome();
        if (mood == Mood::Staying && searchByDragging()) return true;

        std::vector<Button*> buttons;
        if (!game.waitFor([&] { return !(buttons = choices()).empty() || isClimbing(); }, 8)) return goHome();
        if (buttons.empty()) return goHome();
        std::vector<std::string> names = kindsOf(buttons);
        if (isAtHome()) names.emplace_back("back key");
        const std::string here = place();
        curiosity.see(here, names);

        std::size_t best = 0;
        double most = -1;
        for (std::size_t i = 0; i < names.size(); ++i) {
            const bool leaves = names[i].ends_with("close") || names[i].ends_with("home");
            const double appeal = curiosity.appeal(here, names[i]) * dice.range(80, 121);
            const double wish = mood == Mood::Staying && leaves ? 0 : appeal;
            if (wish > most) most = wish, best = i;
        }
        trace(here + ": " + names[best]);
        best < buttons.size() ? game.touch(*buttons[best]) : game.back();
        game.wait(0.5f);
        game.waitFor([] { return !hub().ChangeUI && !hub().isLoading; }, 2);
        // Runs are the errands' business: nothing draws a stroll to them.
        curiosity.touched(here, names[best],
                          hub().UIScene == UI_SCENE::UI_GAMEING && !topPopup() ? "" : place());
        return true;
    }

    // Where the whole picture can be dragged, pulls one of its things into the middle and looks at it.
    bool searchByDragging()
    {
        Input& input = world().input();
        const Object* middle = input.objectAt({});
        if (!topPopup() || !middle || !middle->get<DragArea>() || middle->get<ScrollView>()) return false;
        std::vector<Object*> things = shownObjects(*topPopup());
        std::erase_if(things, [](const Object* thing) { return !thing->get<ClipPlayer>(); });
        if (things.empty()) return false;
        trace(place() + ": drags");
        constexpr int strokes = 10;
        const int chosen = dice.range(0, static_cast<int>(things.size()));
        const Vec2 stroke = things[static_cast<std::size_t>(chosen)]->worldPosition() * (-1.0f / strokes);
        for (int i = 0; i < strokes; ++i) {
            input.touchDown(0, {});
            input.touchMove(0, stroke);
            game.wait(frameSeconds);
            input.touchUp(0, stroke);
        }
        game.wait(6);
        return true;
    }

    // What is in reach, and what a list that is in reach could be scrolled to.
    std::vector<Button*> choices()
    {
        std::vector<Button*> buttons = game.buttonsInReach();
        std::set<ScrollView*> lists;
        for (const Button* button : buttons) lists.insert(button->object().getAbove<ScrollView>());
        lists.erase(nullptr);
        for (Object* object : shownObjects(world().screen())) {
            Button* button = object->get<Button>();
            if (button && lists.contains(object->getAbove<ScrollView>()) && !button->blocksOnly &&
                button->isUsable() && !placeToTouch(*button))
                buttons.push_back(button);
        }
        std::erase_if(buttons, [](const Button* button) { return button->object().name == "quit"; });
        return buttons;
    }

    void look()
    {
        screens.insert(place());
        for (const Object* object : shownObjects(world().screen()))
            if (unmet.erase(object->name)) screens.insert(object->name);
    }

    World& world() { return device.running->world(); }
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

    InProcessRelay crowd;
    SampleDevice device;
    Player game;
    Random dice;
    bool traces;
    Curiosity curiosity;
    std::vector<Errand> errands;
    int day = 1;
    std::map<const RunRules*, int> runsToday;
    std::set<std::string> screens, unmet;
    std::set<MODE_ID> modes;
};
}

bool playDays(const Orders& orders)
{
    Regular regular(orders);
    const bool survived = regular.play(*orders.days);
    return (orders.picture.empty() || regular.savePicture(orders.picture)) && survived;
}
