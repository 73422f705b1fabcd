/*
 * Turns a picture name into a finished scene of the adventure mode. scenePicture tries the sets of
 * each map until one's name begins the wanted name, and paintScene reads what is left as an
 * outcome or as nothing. The layers then go down from back to front: landscape, recipe, weather,
 * visitors, climber, thought bubble and frame. That order matters, since the weather tints the
 * whole image and would also colour the figures if they were drawn earlier.
 */
#include "game/modes/adventure/scenes/scenes.h"

#include "game/modes/adventure/rules/tables.h"
#include "game/modes/adventure/scenes/stage_sets.h"

#include <cmath>

namespace adventure {
namespace {

constexpr art::Size sceneSize{162, 90};
// climberX and visitorX count from the left edge of the scene, but recipe numbers count from
// originX and groundY: the climber at 138 is at 82 in a recipe, the visitor at 48.
constexpr int originX = 56, groundY = 80, climberX = 138, visitorX = 104;
constexpr float sceneUnits = 4;

enum class Mood { Curious, Glad, Startled, Hurt };
// Indexed by Mood, so the strings must follow the order of its enumerators.
constexpr std::string_view moodLooks[] = {"face=boy", "face=happy hands=cheer", "face=ghost hands=up",
                                          "face=x"};
// Indexed by the value of ADVENTURE_TYPE. Each look ends in a space because drawClimber appends
// the mood's words directly to it.
constexpr std::string_view climberLooks[] = {
    "hair=short:brown hat=robinhood:red top=vest:orange:cream legs=shorts:brown shoes=boots back=backpack ",
    "hair=short:ginger hat=wizard:blue:yellow top=robe:blue:yellow legs=robe:blue:yellow tool=wand "};

// What lies over the picture of an outcome, in the order of BG_EFFECT.
struct Weather
{
    // The alpha sets how strongly the scene is tinted; the first row has 0, for no weather.
    Color veil;
    bool drifts; // in bands
    std::string_view recipe;
};

// clang-format off
constexpr Weather weathers[] = {
    {{0, 0, 0, 0}, false, ""},
    {{16, 16, 72, 110}, false, "t -46 -70 2; t 30 -74 3; t 62 -66 2"},
    {{236, 240, 248, 130}, true, ""},
    {{200, 220, 80, 60}, true, "E -44 -60 2 2 yellow; E -20 -70 1.5 1.5 lime; E 14 -58 2 2 yellow; E 44 -68 2 2 lime; E 56 -44 1.5 1.5 yellow;"
                               "E -36 -22 1.5 1.5 lime; E 30 -30 2 2 yellow; E 100 -60 2 2 lime"},
    {{40, 16, 64, 50}, false, "A 106 -80 12 180 270 1 white; A 106 -80 21 180 270 1 white; L 106 -80 86 -60 1 white; L 106 -80 80 -72 1 white;"
                              "A -56 -80 12 90 180 1 white; A -56 -80 21 90 180 1 white; L -56 -80 -36 -60 1 white; L -56 -80 -48 -54 1 white"},
    {{28, 12, 72, 110}, false, "t -46 -70 2; t 34 -72 3"},
    {{224, 208, 248, 130}, true, ""},
    {{255, 96, 24, 60}, false, "i -48 2 tale_fire; i -28 7 tale_fire; i 6 8 tale_fire; i 28 5 tale_fire; i 102 4 tale_fire"},
};
// clang-format on

void drawRecipe(Image& scene, std::string_view recipe)
{
    // The room is 212 by 160 and is drawn from x -50, so its centre falls on 56, 80 and its right
    // edge on the scene's edge at 162.
    constexpr art::Size room{2 * (sceneSize.width - originX), 2 * groundY};
    if (!recipe.empty())
        scene.draw(art::pictureOf({.recipe = recipe, .size = room}).image, originX - room.width / 2, 0);
}

void stand(Image& scene, const Image& figure, int x, int feet)
{
    // x is the middle of the figure and feet the row just below it: a figure 24 wide and 40 high
    // at 138, 84 starts at 126, 44.
    scene.draw(figure, x - figure.width() / 2, feet - figure.height());
}

void drawClimber(Image& scene, ADVENTURE_TYPE map, Mood mood)
{
    const std::string look =
        std::string(climberLooks[static_cast<int>(map)]).append(moodLooks[static_cast<int>(mood)]);
    stand(scene, art::pictureOf({.person = look}).image, climberX, groundY + (mood == Mood::Glad ? 0 : 4));
    // The marks lie 14 to either side of the climber's recipe x of 82, so they have to move
    // whenever climberX does.
    if (mood == Mood::Hurt) drawRecipe(scene, "s 68 -36 3 yellow; s 96 -40 3 yellow");
    if (mood == Mood::Startled) drawRecipe(scene, "e 97 -32 1.5 2.5 sky; e 101 -26 1.5 2.5 sky");
}

void drawWeather(Image& scene, const Weather& weather)
{
    for (int y = 0; y < scene.height(); ++y)
        for (int x = 0; x < scene.width(); ++x) {
            // A fresh copy for each pixel, so that the division below does not add up from one to
            // the next.
            Color veil = weather.veil;
            // The wave repeats about every 24 rows and the inner sine bends it. Where it is
            // negative the alpha drops to a third, as from 130 to 43.
            if (weather.drifts && std::sin(y * 0.26 + 1.3 * std::sin(x * 0.05 + y * 0.04)) < 0) veil.a /= 3;
            scene.blend(x, y, veil);
        }
    drawRecipe(scene, weather.recipe);
}

bool hasEffect(const Outcome& outcome, EVENT_EFFECT effect)
{
    // Wrapping the effect in an optional lets unset entries be compared too; they never match.
    return std::ranges::count(outcome.effects, std::optional(effect)) > 0;
}

// Who or what comes with an outcome, the most telling first.
std::vector<std::string> visitorsOf(const Outcome& outcome)
{
    std::vector<std::string> visitors;
    for (const std::string_view name :
         {enumName(outcome.pve), enumName(outcome.pet), enumName(outcome.monster), enumName(outcome.skill),
          enumName(outcome.trap)}) {
        const std::string picture = std::string("tale_").append(name);
        // Two kinds with the same name would give the same picture, so it is kept once, at its
        // earlier place.
        if (name != "empty" && std::ranges::count(visitors, picture) == 0) visitors.push_back(picture);
    }
    return visitors;
}

// The amount that the climber thinks of: the first after the experience, else that.
const eventEffectInfo* thoughtOf(const Outcome& outcome)
{
    const eventEffectInfo* thought = nullptr;
    // The order is that of the effect table, not of the outcome. An EXP row holds the place only
    // until another match comes, so EXP with a LOSE row gives the LOSE row either way round.
    for (const eventEffectInfo& row : effectRows())
        if (hasEffect(outcome, row.key) && (!thought || thought->typeID == EVENT_ON_TYPE::EXP))
            thought = &row;
    return thought;
}

Mood moodAfter(const Outcome& outcome, bool isSuccess)
{
    // Comes first, so losing a heart shows as hurt even after a success.
    if (hasEffect(outcome, EVENT_EFFECT::heartdown1)) return Mood::Hurt;
    const eventEffectInfo* thought = thoughtOf(outcome);
    // A failure can still please: a pet does so by itself, but a good effect only when no visitor
    // and no weather came with it.
    const bool hasGainedAnyway =
        outcome.pet != PET_TYPE::empty ||
        (thought && thought->isBuff && visitorsOf(outcome).empty() && outcome.fx == BG_EFFECT::empty);
    return isSuccess || hasGainedAnyway ? Mood::Glad : Mood::Startled;
}

void drawOutcome(Image& scene, ADVENTURE_TYPE map, const StageSet& set, const Outcome& outcome,
                 bool isSuccess)
{
    drawWeather(scene, weathers[static_cast<int>(outcome.fx)]);
    std::vector<std::string> visitors = visitorsOf(outcome);
    const auto isThereAlready = [&](const std::string& name) {
        // The ";" marks the end of the name, so tale_spider is not taken for the start of
        // tale_spidercocoon.
        return set.recipe.find(name + ";") != std::string_view::npos;
    };
    // Done before the places are given out, so a figure already in the set does not use up one of
    // the two.
    std::erase_if(visitors, isThereAlready);
    if (visitors.size() > 1) stand(scene, art::pictureCalled(visitors[1]).image, 20, groundY + 8);
    if (!visitors.empty()) stand(scene, art::pictureCalled(visitors[0]).image, visitorX, groundY + 6);
    drawClimber(scene, map, moodAfter(outcome, isSuccess));

    const eventEffectInfo* thought = thoughtOf(outcome);
    if (!thought) return;
    std::string bubble = "e 70 -49 2 2 white; o 58 -63 14 12 white; i 58 -63 ui_adventure_event_reward_icon_";
    bubble.append(thought->iconName);
    // The leading ";" ends the icon's command, which has none of its own.
    if (thought->typeID == EVENT_ON_TYPE::LOSE) bubble += "; l 50 -71 66 -55 2 red; l 66 -71 50 -55 2 red";
    drawRecipe(scene, bubble);
}

Image paintSet(const StageSet& set)
{
    Image scene = art::pictureOf({.landscape = set.place, .size = sceneSize, .outline = false}).image;
    drawRecipe(scene, set.recipe);
    return scene;
}

// A gilt line within a dark one, with the corners cut.
Picture framedScene(Image scene)
{
    for (int y = 0; y < scene.height(); ++y)
        for (int x = 0; x < scene.width(); ++x) {
            const int across = std::min(x, scene.width() - 1 - x), down = std::min(y, scene.height() - 1 - y);
            // The sum cuts the corners: pixels 0,0 and 1,0 get -2 and -1 and turn clear, 1,1 gets
            // 0 and is dark, 2,1 gets 1 and is gilt, and 2,2 keeps its picture.
            const int depth = std::min({across, down, across + down - 2});
            if (depth < 2)
                scene.set(x, y, depth < 0 ? Color{0, 0, 0, 0} : rgb(depth == 0 ? 0x2a1b2e : 0xe8c070));
        }
    return {.image = std::move(scene), .units = sceneUnits};
}

// `ending` is what follows the set's name: nothing, or an outcome such as "_fail3".
bool paintScene(ADVENTURE_TYPE map, const StageSet& set, std::string_view ending, Picture& result)
{
    const bool isSuccess = ending.starts_with("_success");
    const Outcome* outcome = nullptr;
    // The number is read from the last character alone, so outcomes must be numbered with a single
    // digit.
    if (isSuccess || ending.starts_with("_fail"))
        outcome = findOutcome(enumFromName(set.name, EVENT_TYPE::empty), ending.back() - '0', isSuccess);
    // Refuses an unknown ending before anything is painted, and scenePicture then goes on to the
    // next set.
    if (!outcome && !ending.empty()) return false;

    Image scene = paintSet(set);
    if (outcome)
        drawOutcome(scene, map, set, *outcome, isSuccess);
    else if (set.name.starts_with("gameclear"))
        drawClimber(scene, map, Mood::Glad);
    else
        drawClimber(scene, map, set.name.starts_with("gameover") ? Mood::Hurt : Mood::Curious);
    result = framedScene(std::move(scene));
    return true;
}

}

std::string sceneName(ADVENTURE_TYPE map, std::string_view scene)
{
    return std::string("ui_adventure_").append(enumName(map)).append("_event_").append(scene);
}

std::string outcomeSceneName(ADVENTURE_TYPE map, EVENT_TYPE event, int number, bool isSuccess)
{
    return sceneName(map, enumName(event)) + (isSuccess ? "_success" : "_fail") + std::to_string(number);
}

bool scenePicture(std::string_view name, Picture& result)
{
    for (const ADVENTURE_TYPE map : enumValues<ADVENTURE_TYPE>())
        for (const StageSet& set : map == ADVENTURE_TYPE::magic ? schoolSets() : forestSets()) {
            const std::string own = sceneName(map, set.name);
            if (name.starts_with(own) && paintScene(map, set, name.substr(own.size()), result)) return true;
        }
    // Also reached for the "bg" name, which no set carries; result is left as it was.
    return false;
}

}
