#pragma once
#include "game/hud/ModeHud.h"
#include "game/run/rules.h"
#include "game/screens/episodes/episodes.h"

#include <limits>

// The run of an episode: its rules, what lies on its stairs, and what the play screen adds.

// Shows the episode's result template, spends the play unless the start did or it was a bonus run, and writes
// the profile once.
void showEpisodeResult(Object& parent);

void openAllEpisodes(); // for guides and samples: none is locked, and every opening has been seen

// An episode's own rules with those of all: nothing common on the stairs, no buffs, its result, a guide.
//
//     episodeRun(EPISODE_ID::ISLAND, {.items = [] { return stairItems; },
//                                     .hud = makeHud<Hud>, .counter = Counter::Items})
constexpr RunRules episodeRun(EPISODE_ID id, RunRules rules)
{
    constexpr std::string_view ways[] = {
        "specialMenu,episodes,ISLAND,play",      "specialMenu,episodes,DRAGONTOWER,play",
        "specialMenu,episodes,DANCINGKING,play", "specialMenu,episodes,ZOMBIE,play",
        "specialMenu,episodes,FIGHT,play",       "specialMenu,episodes,GHOSTHOUSE,play",
        "specialMenu,episodes,STARWAR,play"};
    rules.mode = MODE_ID::LIMITED_MODE;
    rules.episode = id;
    rules.commonItems = rules.buffs = rules.bringsPigsNearer = false;
    rules.result = {.show = showEpisodeResult, .sound = ResultSound::First, .unlocks = false};
    if (rules.guide.buttons == RunGuide{}.buttons) rules.guide.buttons = ways[static_cast<int>(id)];
    if (rules.guide.prepare == nullptr) rules.guide.prepare = openAllEpisodes;
    return rules;
}

// For the `preview` of a run's TemplateRow: it is readied without spending a play.
void previewEpisodeRun(EPISODE_ID id, const EpisodeCostume& costume = {});

// --- Items are StairItemRows:
//     {.from = firstItemStair, .choose = …, .kinds = …, .reward = takeEpisodeItem}

constexpr int firstItemStair = 5;
constexpr Vec2 episodeItemOffset{0, -0.4f};

// Thousandths, for the stairs up to a count; an item comes when the stair's draw is below it.
struct ItemChance
{
    static constexpr int above = std::numeric_limits<int>::max();
    int upTo, chance;
};
int chanceAt(std::span<const ItemChance> chances, int count);

void collectEpisodeItems(int worth);             // adds to limitedItemCount, and the icon flashes
void takeEpisodeItem(StageMgr& stage, int kind); // as a row's reward: worth one

// The item beside the run's count. When the episode is complete a badge stands in place of both.
class EpisodeHud : public ModeHud
{
public:
    void ready() override;
    void playIconEffect();

protected:
    virtual std::string icon() const = 0;        // a picture of some 26 pixels; empty: none
    virtual float iconX() const { return -170; } // clear of a count of two or three digits
    virtual bool showsComplete() const { return currentEpisode().isComplete(); }

private:
    Ref<Object> panel, iconObject;
    Ref<class ClipPlayer> iconEffect;
};
