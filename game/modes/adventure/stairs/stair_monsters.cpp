#include "game/modes/adventure/stairs/stair_monsters.h"

#include "game/core/GameData.h"
#include "game/modes/adventure/stairs/EventAdventureGameUIManager.h"
#include "game/modes/adventure/stairs/hazards.h"
#include "game/run/GameMgr.h"
#include "game/stage/MemoryPool.h"

namespace adventure {
namespace {

// In the order of MONSTER_TYPE, with the battle item in the place of none.
constexpr int battleItem = 0;
constexpr Vec2 onStair{0, 0.3f};
constexpr StairItemKind monsterKinds[] = {
    {"adventure_magic_battle_item", "", "", {0, -0.38f}},
    {"spidercocoon", "", "adventure/sound_adventure_monster_spidercocoon", onStair},
    {"snake", "", "adventure/sound_adventure_monster_snake", onStair},
    {"spider", "", "adventure/sound_adventure_monster_spider", onStair},
    {"golem", "", "adventure/sound_adventure_monster_golem", onStair},
    {"imp", "", "adventure/sound_adventure_monster_imp", onStair},
    {"wisp", "", "adventure/sound_adventure_monster_wisp", onStair},
    {"armor", "", "adventure/sound_adventure_monster_armor", onStair},
    {"slime", "", "adventure/sound_adventure_monster_slime", onStair},
};

int _createAdventureMonster(StageMgr&, const NewStair& stair)
{
    if (stair.draw <= lastMonsterDraw()) return number(hub().adventureStageInfo.adventureMonsterID);
    return stair.draw <= lastBattleItemDraw() ? battleItem : StairItemRow::nothing;
}

std::string monsterClip(int kind, std::string_view state)
{
    const std::string_view name = monsterKinds[kind].name;
    if (kind == battleItem) return std::string(name).append(state);
    return clipOnMap("monster_", name) + (state == "_turn" ? "_idle" : "_drop");
}

void meetMonster(StageMgr&, int kind)
{
    if (kind == battleItem)
        EventAdventureGameUIManager::current()->updatePveMonsterDamageUI();
    else
        ++hub().adventureStageInfo.monsterCondition;
}

void kickMonster(MemoryPoolObject& item, int kind)
{
    if (kind != battleItem)
        return item.kickAway(monsterClip(kind, "_get"), hub().GameManager->Player->scale.x < 0);
    item.object().position.y += 0.9f; // over the climber's head
    item.playOnce(monsterClip(kind, "_get"));
}

}

constinit const StairItemRow stairMonsters[1] = {{.from = 3,
                                                  .atMost = 30,
                                                  .choose = _createAdventureMonster,
                                                  .kinds = monsterKinds,
                                                  .reward = meetMonster,
                                                  .facesStairs = true,
                                                  .clip = monsterClip,
                                                  .leave = kickMonster}};

}
