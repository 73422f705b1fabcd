#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/profile/UserData.h"

int GameData::getStageModeStar() const
{
    int stars = 0;
    for (const auto& [stage, won] : UserData::Instance()->stageModeLevelDic) stars += won;
    return stars;
}

// Beyond the last level the goal and the pace stay those of the hardest, and the rivals come round again.
StageModeInfo GameData::getStageMode(int stage) const
{
    const int count = static_cast<int>(stageModeList.size());
    if (count == 0) return {};
    if (stage < count) return stageModeList[std::max(stage, 0)];
    const StageModeInfo& hardest = stageModeList.back();
    return {100,
            MODE_STAGE_TYPE::BATTLE,
            stageModeList[stage % count].charID,
            hardest.condition1,
            hardest.condition2,
            0.005f,
            0.001f};
}

// Sets the goal of the run that is being made ready.
void GameData::updateStageMode()
{
    const UserData& user = *UserData::Instance();
    switch (SelectMode) {
    case MODE_ID::BATTLE: {
        const StageModeInfo stage = getStageMode(user.BattleScore);
        if (stage.type == MODE_STAGE_TYPE::TIME) timeModeStartTime = stage.condition2 / 100;
        isClearStage = false;
        isBattlePlayerWin = false;
        stageModeType = stage.type;
        stageCondition = timeModeCount = stage.condition1;
        break;
    }
    case MODE_ID::SPURT:
        stageCondition = timeModeCount = getSpurtRizudo(user.SpurtScore + 1);
        break;
    case MODE_ID::WORLD:
        isBattlePlayerWin = false;
        stageCondition = timeModeCount = 0;
        break;
    default:
        break;
    }
}

RelayCharacterInfo GameData::getRelayCharacterInfo(int index) const
{
    constexpr RelayCharacterInfo afterTheLast{.sequence = 101,
                                              .charID = CHAR_ID::CHAR_SWORDSMEN,
                                              .skinIndex = 1,
                                              .updateTime = 0.05f,
                                              .decreaseUpdateTime = 0.0005f};
    const bool isListed = index >= 0 && index < std::ssize(relayCharacterList);
    RelayCharacterInfo rival = isListed ? relayCharacterList[index] : afterTheLast;
    if (isDebugMode) rival.updateTime = 0.3f; // slow enough to meet them all
    return rival;
}

int GameData::getMaxTeamModeLevel() const { return static_cast<int>(teamModeExpList.size()); }

int GameData::getTeamModeNextExp(int level) const
{
    return level >= 1 && level < getMaxTeamModeLevel() ? teamModeExpList[level - 1] : -1;
}

float GameData::getTeamModeHp(int level) const { return 1 + static_cast<float>(level - 1) * 0.1f; }

// The play buttons of special characters lie in six atlases, filled as the characters came out. Later skins
// went into the last one.
std::string GameData::getSpecialButtonAtlasName(CHAR_ID charID) const
{
    using enum CHAR_ID;
    const CharacterAniInfo* character = CharacterPath.find(charID);
    const int skin = character ? character->selectedSkinIndex : 0;
    const auto has = [&](CHAR_ID id, std::initializer_list<int> skins) {
        return charID == id && std::ranges::find(skins, skin) != skins.end();
    };
    const bool isLateSkin =
        skin == 5 || skin == 6 || has(CHAR_NURSE, {3, 4}) || has(CHAR_BODYBUILDER, {2, 3, 4}) ||
        has(CHAR_STUNTMAN, {1}) || has(CHAR_FOXGIRL, {1}) || has(CHAR_SWORDSMEN, {4}) ||
        has(CHAR_MERMAIDPRINCE, {2}) || has(CHAR_BUTLER, {1}) || has(CHAR_GOBLIN, {1}) || has(CHAR_HULA, {2});
    const int selected = number(SelectCharacter);
    if (isLateSkin || selected > 266) return "Atlas/SkinButton6_Atlas";
    if (selected >= 209) return "Atlas/SkinButton5_Atlas";
    if (selected >= 163) return "Atlas/SkinButton4_Atlas";
    if (selected >= 123) return "Atlas/SkinButton3_Atlas";
    if (selected >= 86) return "Atlas/SkinButton2_Atlas";
    return "Atlas/SkinButton_Atlas";
}

// The seabed's bubbles rise beside the stairs.
int GameData::mapEffectCount(MAP_ID mapID) const { return mapID == MAP_ID::MAP_SEABED ? 6 : 0; }

Vec2 GameData::mapEffectPos(MAP_ID, int num) const
{
    constexpr float places[] = {-360, -270, -180, 180, 270, 360};
    return {places[std::clamp(num, 0, 5)], -640};
}
