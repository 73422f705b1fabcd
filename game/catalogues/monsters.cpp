#include "game/core/GameData.h"
#include "game/core/records/modes.h"

void GameData::_initPveMonster()
{
    using enum PVE_MONSTER;
    using enum PVE_TEAM_MAP;
    using enum PVE_MONSTER_SOUND;
    static constexpr PveMonsterInfo monsters[] = {
        {slime, forest, small, 210, 3, 3, 0},
        {mushroom, forest, small, 260, 4, 4, 0},
        {bat, forest, small, 320, 5, 5, 0},
        {wildboar, forest, beast, 380, 6, 6, 0},
        {skeleton, mine, hard, 460, 8, 7, 20},
        {wizard, mine, small, 540, 10, 8, 20},
        {mimic, mine, hard, 600, 12, 9, 20},
        {golem, mine, hard, 670, 15, 10, 20},
        {flower, swamp, small, 750, 18, 11, 40},
        {salamander, swamp, beast, 840, 21, 12, 40},
        {totem, swamp, hard, 920, 25, 13, 40},
        {skeletonking, swamp, strong, 1000, 29, 14, 40},
        {snowsoldier, snow, beast, 1170, 33, 15, 60},
        {ghostknight, snow, strong, 1330, 38, 16, 60},
        {mammoth, snow, beast, 1500, 43, 17, 60},
        {yeti, snow, beast, 1700, 48, 18, 60},
        {firetoad, lava, small, 2000, 54, 19, 150},
        {snakewarrior, lava, beast, 2300, 60, 20, 150},
        {helllion, lava, beast, 2600, 66, 21, 150},
        {firedragon, lava, strong, 2930, 72, 22, 150},
        {cancrab, sea, hard, 3100, 76, 23, 200},
        {clam, sea, small, 3220, 80, 24, 200},
        {shark, sea, beast, 3340, 84, 25, 200},
        {witch, sea, small, 3450, 88, 26, 200},
        {guardianangel, sky, small, 3640, 92, 27, 300},
        {turtle, sky, hard, 3760, 96, 28, 300},
        {archangel, sky, beast, 3920, 100, 29, 300},
        {goddragon, sky, strong, 4110, 104, 30, 300},
        {supernova, space, hard, 4300, 108, 31, 600},
        {shootingstar, space, small, 4500, 112, 32, 600},
        {pegasus, space, beast, 4700, 116, 33, 600},
        {god, space, strong, 5000, 120, 34, 600},
    };
    int level = 0;
    for (const PveMonsterInfo& monster : monsters) pveMonsterInfo.set(++level, monster);
}

void GameData::_initTodayContents()
{
    using enum TODAYCONTENTS_LIST;
    todayInfoDic.set(EMPTY, {"empty", 0, 0});
    todayInfoDic.set(DESERTISLAND, {"episode", 2, 6});
    todayInfoDic.set(DRAGONTOWER, {"episode", 25, 1000});
    todayInfoDic.set(DANCINGKING, {"episode", 2, 16});
    todayInfoDic.set(ZOMBIECITY, {"episode", 2, 100});
    todayInfoDic.set(FIGHT, {"episode", 2, 11});
    todayInfoDic.set(GHOSTHOUSE, {"episode", 2, 11});
    todayInfoDic.set(PIRATE, {"setcollection", 2, 0});
    todayInfoDic.set(COOKING, {"setcollection", 2, 0});
    todayInfoDic.set(KOREA, {"world", 40, 40});
    todayInfoDic.set(FRANCE, {"world", 40, 40});
    todayInfoDic.set(USA, {"world", 40, 40});
    todayInfoDic.set(CUSTOM, {"custom", 0, 0});
    todayInfoDic.set(DARKFOREST, {"adventure", 0, 14});
}
