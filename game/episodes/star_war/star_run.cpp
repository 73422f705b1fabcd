/*
 * Decides which monsters lie on the stairs of a star run, what they pay, and how the counted stars
 * are shown and banked. The row in stairItems joins the parts: its choose function draws against
 * the stored stage level, and its reward turns the resulting index into items.
 */
#include "game/episodes/star_war/star_run.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/star_war/campaign.h"
#include "game/kit/widgets.h"

namespace star_war {
namespace {
// The index is the kind that monsterFor returns, so this order must match its bands.
constexpr StairItemKind stairMonsters[] = {
    {"starwar_monster1", "", "sound_starwar_monster1", episodeItemOffset},
    {"starwar_monster2", "", "sound_starwar_monster2", episodeItemOffset},
    {"starwar_monster3", "", "sound_starwar_monster3", episodeItemOffset},
    {"starwar_monster4", "", "sound_starwar_monster4", episodeItemOffset},
    {"starwar_monster5", "", "sound_starwar_monster5", episodeItemOffset}};

int chooseMonster(StageMgr&, const NewStair&)
{
    return monsterFor(World::current().random.range(0, 1000), stageLevel.get());
}
}

int monsterFor(int draw, int level)
{
    struct Band
    {
        int below, fromLevel;
    };
    constexpr Band bands[] = {{170, 0}, {220, 0}, {250, 3}, {270, 6}, {280, 9}};
    if (draw < 100) return StairItemRow::nothing;
    // The first bound above the draw wins, so bounds must ascend. A draw of 260 gives kind 3 from
    // level 6 on, kind 0 before; 280 and above give nothing.
    for (int kind = 0; kind < std::ssize(bands); ++kind)
        if (draw < bands[kind].below) return level >= bands[kind].fromLevel ? kind : 0;
    return StairItemRow::nothing;
}

// The header's extern declaration gives this constexpr array its external linkage.
constexpr StairItemRow stairItems[1] = {
    {.from = firstItemStair,
     .choose = chooseMonster,
     .kinds = stairMonsters,
     .reward = [](StageMgr&, int kind) { collectEpisodeItems(kind + 1); }}};

std::string EventStarWarGameUIManager::icon() const { return std::string(starStock.icon()); }

void EventStarWarResultUIManager::initStarWarResult()
{
    picture().sprite("starwar_result", {});
    clipSprite(picture(), "starwar_star_jar", {-140, -10});
    bank({starStock, VIDEO_TYPE::starwar_item, REWARDED_VIDEO_TYPE::episode_starwar_item_double},
         hub().limitedItemCount);
}

}
