#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"

namespace {
// Who lends a map to players that don't own it; its stairs then keep their colours.
enum Lent { toNobody = 0, lentToChallenges = 1, lentToEvents = 2, lentToBoth = 3 };

struct MapBlock
{
    MAP_ID map;
    std::string_view name, locked;
    Lent lent = toNobody;
};

constexpr MapBlock mapBlocks[] = {
    {MAP_ID::MAP_CITY, "Staircase_main", ""},
    {MAP_ID::MAP_JUNGLE, "Staircase_jungle", "Staircase_jungle_off"},
    {MAP_ID::MAP_SPACECITY, "Staircase_future", "Staircase_future_off"},
    {MAP_ID::MAP_TOWER, "Staircase_tower", "Staircase_tower_off"},
    {MAP_ID::MAP_TREE, "Staircase_beanstalk", "Staircase_beanstalk_off"},
    {MAP_ID::MAP_CANDY, "Staircase_candy", "Staircase_candy_off"},
    {MAP_ID::MAP_CEMETERY, "Staircase_cemetery", "Staircase_cemetery_off"},
    {MAP_ID::MAP_CHINA, "Staircase_china", "Staircase_china_off"},
    {MAP_ID::MAP_ARCADE, "Staircase_arcade", "Staircase_arcade_off"},
    {MAP_ID::MAP_WINTER, "Staircase_winter", "Staircase_winter_off"},
    {MAP_ID::MAP_DESERT, "Staircase_desert", "Staircase_desert_off"},
    {MAP_ID::MAP_PARK, "Staircase_park", "Staircase_park_off"},
    {MAP_ID::MAP_BEACH, "Staircase_beach", "Staircase_beach_off"},
    {MAP_ID::MAP_SCHOOL, "Staircase_school", "Staircase_school_off", lentToBoth},
    {MAP_ID::MAP_ROBOTBASE, "Staircase_robotbase", "Staircase_robotbase_off", lentToChallenges},
    {MAP_ID::MAP_CLASSROOM, "Staircase_classroom", "Staircase_classroom_off", lentToChallenges},
    {MAP_ID::MAP_GLASSCASTLE, "Staircase_glasscastle", "Staircase_glasscastle_off"},
    {MAP_ID::MAP_KOREA, "Staircase_korea", ""},
    {MAP_ID::MAP_FRANCE, "Staircase_france", ""},
    {MAP_ID::MAP_TOYFACTROY, "Staircase_toyfactory", ""},
    {MAP_ID::MAP_NIGHT, "Staircase_night", ""},
    {MAP_ID::MAP_STONEAGE, "Staircase_stoneage", ""},
    {MAP_ID::MAP_FOLKPAINTING, "Staircase_folkpainting", ""},
    {MAP_ID::MAP_PIRATE, "Staircase_pirate", ""},
    {MAP_ID::MAP_SNOWVILLAGE, "Staircase_snowvillage", ""},
    {MAP_ID::MAP_COOKING, "Staircase_cooking", ""},
    {MAP_ID::MAP_SECRETGARDEN, "Staircase_secretgarden", "Staircase_secretgarden_off"},
    {MAP_ID::MAP_USA, "Staircase_usa", ""},
    {MAP_ID::MAP_DREAMLAND, "Staircase_dreamland", "Staircase_dreamland_off", lentToEvents},
    {MAP_ID::MAP_DARKFOREST, "Staircase_darkforest_on", ""},
    {MAP_ID::MAP_MAGIC, "Staircase_magic", ""},
    {MAP_ID::MAP_SEABED, "Staircase_seabed", ""},
    {MAP_ID::MAP_GHOSTVILLAGE, "Staircase_ghostvillage", ""},
    {MAP_ID::MAP_TREASUREISLAND, "Staircase_treasureisland", ""},
    {MAP_ID::MAP_PUMPKINVILLAGE, "Staircase_pumpkinvillage", ""},
    {MAP_ID::MAP_COLLAPSEDCITY, "Staircase_collapsedcity", ""},
    {MAP_ID::MAP_SOILEDCITY, "Staircase_zombie", ""},
    {MAP_ID::MAP_HELLCITY, "Staircase_demon", ""},
    {MAP_ID::MAP_UFOCITY, "Staircase_space", ""},
    {MAP_ID::MAP_BONUS, "Staircase_bonus", ""},
    {MAP_ID::MAP_ISLAND, "Staircase_island", ""},
    {MAP_ID::MAP_GHOSTHOUSE, "Staircase_ghosthouse", ""},
};

std::string_view mapBlockName()
{
    if (hub().SelectMap == MAP_ID::MAP_DRAGONTOWER)
        return hub().getIsUnlockPet(PET_ID::PET_DEMON) ? "Staircase_dragontower2" : "Staircase_dragontower";
    for (const MapBlock& row : mapBlocks) {
        if (row.map != hub().SelectMap) continue;
        const bool isLent = ((row.lent & lentToChallenges) && hub().isLimitedChallenge) ||
                            ((row.lent & lentToEvents) && hub().SelectMode == MODE_ID::EVENT_MODE);
        return row.locked.empty() || isLent || hub().getIsUnlockMap(row.map) ? row.name : row.locked;
    }
    return {};
}
}

// With a stairs skin, blocks play a little animation when they are stepped on.
void StageMgr::chooseBlockSkin()
{
    const RIZUDO_ID skin = UserData::Instance()->selectedRizudoID;
    _isBlockSkin = true;
    if (!currentRules().block().empty()) {
        _blockSkinAniName = currentRules().blockClip;
        _isBlockSkin = !_blockSkinAniName.empty();
    } else if (hub().SelectMap == MAP_ID::MAP_DANCINGKING) {
        _blockSkinAniName = "block_dance";
    } else if (hub().SelectMap == MAP_ID::MAP_FIGHT) {
        _blockSkinAniName = "block_fight";
    } else if (number(skin) != 0) {
        _blockSkinAniName = "block_" + hub().RizudoPath.at(skin).name;
    } else {
        _isBlockSkin = false;
    }
}

void StageMgr::_updateBlockName()
{
    const RIZUDO_ID skin = UserData::Instance()->selectedRizudoID;
    if (const std::string own = currentRules().block(); !own.empty())
        blockName = own;
    else if (hub().SelectMap == MAP_ID::MAP_DANCINGKING)
        blockName = "Staircase_skin_dance1";
    else if (hub().SelectMap == MAP_ID::MAP_FIGHT)
        blockName = "Staircase_skin_fight1";
    else if (number(skin) != 0)
        blockName = "Staircase_skin_" + hub().RizudoPath.at(skin).name +
                    (hub().getIsUnlockRizudoSkin(skin) ? "1" : "_off");
    else if (const std::string_view name = mapBlockName(); !name.empty())
        blockName = name;
}

void StageMgr::playBlockSkinAnimation(int rizudoCount)
{
    if (!_isBlockSkin) return;
    const BlockInfo& info = _stageBlock.listBlockInfo.at(static_cast<std::size_t>(rizudoCount));
    if (info.block && info.block->blockType() == BLOCK_TYPE::NORMAL) info.block->playSkin(_blockSkinAniName);
}
