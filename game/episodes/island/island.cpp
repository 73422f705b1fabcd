/*
 * Hands the island to the game as one constant record: the templates that can be opened, the rules
 * of its run, a daily counter, its pictures and its sounds. A template row can join an opener to a
 * sample, which fills the profile or the hub with numbers for that screen to show. The hub's
 * samples use the same rules as play, so they write their own numbers last, after seatCastaways
 * has reset what it resets.
 */
#include "game/core/GameData.h"
#include "game/episodes/island/EventIslandItemPopupManager.h"
#include "game/episodes/island/EventIslandManager.h"
#include "game/episodes/island/art.h"
#include "game/episodes/island/island_run.h"
#include "game/kit/feature.h"

// All that the episode adds to the game.
namespace island {
namespace {

constexpr auto openHub = openBy<&EventIslandManager::initEventIsland>;

void openResult(Object& object, const Opening&)
{
    object.add<LimitedResultUIManager>().initLimitedResultUI(hub().limitedItemCount);
}

void sampleFruits()
{
    // While few have been made, 7 pay for one at the price of 5 and 124 for four at 30, but 3 fall
    // short of the 15 that a green one costs at first.
    recipeOf(EVENT_ISLAND_ITEM_ID::bluefruit).fruits.set(7);
    recipeOf(EVENT_ISLAND_ITEM_ID::yellowfruit).fruits.set(124);
    recipeOf(EVENT_ISLAND_ITEM_ID::greenfruit).fruits.set(3);
}

template <int rightLevel, int leftLevel, bool hasGirl> void sampleCastaways()
{
    openAllEpisodes();
    sampleFruits();
    if (hasGirl) grantReward(Reward::character(CHAR_ID::CHAR_ADRIFTGIRL));
    seatCastaways();
    stock().set(86);
    slots[0].storedLevel.set(rightLevel - 1);
    slots[0].exp.set(64);
    slots[1].storedLevel.set(leftLevel - 1);
    // need() reads the level, so storedLevel must be set first. With <3, 2, true> on an empty
    // profile the girl is already won, the boxer sits here at level 2, and 250 makes him full.
    slots[1].exp.set(leftLevel == 1 ? 20 : slots[1].need());
}

template <int level, bool isRewardDue = false> void sampleShelter()
{
    openAllEpisodes();
    // With all three castaways owned, seatCastaways finds nobody to seat and begins the shelter.
    grantRewards({Reward::character(CHAR_ID::CHAR_ADRIFTGIRL), Reward::pet(PET_ID::PET_SEAELEPHANT),
                  Reward::skin(CHAR_ID::CHAR_BOXER, 4)});
    seatCastaways();
    // isRewardDue counts as 1: <3, true> grants the rewards of levels 1 and 2 and leaves the third
    // due, while <5> grants all five.
    for (int reached = 1; reached <= level - isRewardDue; ++reached) grantReward(shelterReward(reached));
    ProfileNumber(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL).set(level);
    // This has to follow seatCastaways, which empties the stock when it begins the shelter.
    stock().set(41);
    shelterExp.set(72);
}

void sampleResult()
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::DESERTISLAND);
    // The result screen sets this back to zero and empties the fruits below, so both are needed
    // again for another showing.
    hub().limitedItemCount = 23;
    hub().eventIslandItemDic = {{EVENT_ISLAND_ITEM_ID::redfruit, 2}, {EVENT_ISLAND_ITEM_ID::yellowfruit, 5}};
}

constexpr TemplateRow templates[] = {
    {.name = "island",
     .path = "EventIsland/EventIslandPrefab",
     .open = openHub,
     .sample = sampleCastaways<1, 1, false>},
    {.name = "island-fed", .open = openHub, .sample = sampleCastaways<3, 2, true>},
    {.name = "island-shelter", .open = openHub, .sample = sampleShelter<1>},
    {.name = "island-reward", .open = openHub, .sample = sampleShelter<3, true>},
    {.name = "island-complete", .open = openHub, .sample = sampleShelter<5>},
    {.name = "island-info", .open = addTemplate<EventIslandInfoPopupManager>},
    {.name = "island-fruits",
     .path = itemPopupPath,
     .open = addTemplate<EventIslandItemPopupManager>,
     .sample = sampleFruits},
    {.name = "island-recipe",
     .open =
         [](Object& object, const Opening&) {
             object.add<EventIslandItemPopupManager>()._onSelectItem(EVENT_ISLAND_ITEM_ID::bluefruit);
         },
     .sample = sampleFruits},
    {.name = "island-run",
     .preview = [] { previewEpisodeRun(EPISODE_ID::ISLAND, costume); },
     .staysOnBack = true},
    {.name = "island-result", .path = "UI/limitedResultUIPrefab", .open = openResult, .sample = sampleResult},
};

// stairItems is defined in another source file and its value is no constant here, so a function
// reads it when it is asked for.
constexpr RunRules runs[] = {episodeRun(EPISODE_ID::ISLAND, {.items = [] { return stairItems; },
                                                             .hud = makeHud<EventIslandGameUIManager>,
                                                             .counter = Counter::Items})};

constexpr DailyCounterRow daily[] = {{EVENT_ID::LIMITED_UPDATE_DATE, EVENT_ID::LIMITED_CHALLENGE_COUNT}};

}

// A const at namespace scope is private to its source file unless declared extern. constinit makes
// the compiler refuse a record that would have to be built at start-up.
extern constinit const Feature record{.name = "island",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
