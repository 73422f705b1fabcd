#include "game/core/records/characters.h"
#include "game/catalogues/asset_keys.h"
#include "game/catalogues/character_rows.h"
#include "game/core/GameData.h"

namespace {

CharacterAniInfo characterOf(const CharacterRow& row)
{
    const bool isBest = row.unlockType == UNLOCK_TYPE::BEST;
    const bool isTotal = row.unlockType == UNLOCK_TYPE::TOTAL || row.unlockType == UNLOCK_TYPE::PET;
    return {row.id,
            assetKey(row.id),
            isBest ? row.condition : 0,
            isTotal ? row.condition : 0,
            isBest || isTotal ? 0 : row.condition,
            row.unlockType,
            row.hasOwnEffects,
            row.price,
            row.specialType,
            0};
}

}

void GameData::_initCharacterAndroid()
{
    CharacterPath.clear();
    for (const CharacterRow& row : characterRows) CharacterPath.set(row.id, characterOf(row));

    for (const SkinRow& row : skinRows) {
        std::vector<CharacterSkinInfo>& skins = CharacterPath.at(row.id).skinList;
        const int index = static_cast<int>(skins.size());
        skins.emplace_back(row.id, index, std::string(row.name), row.unlockType, row.price,
                           row.hasOwnEffects);
    }

    CharacterPath.at(CHAR_ID::CHAR_EXPLORER).addPetCondition(PET_ID::PET_DINOSAUR, 2);
    CharacterPath.at(CHAR_ID::CHAR_BALLERINA).addPetCondition(PET_ID::PET_RABBIT, 2);
    numberRows(CharacterPath);
}

void GameData::_initCharacterUnlockSkin()
{
    using enum CHAR_ID;
    using enum SKIN_UNLOCK_TYPE;
    characterSkinUnlockInfoList = {
        {CHAR_WUSHU, 1, TEAM, 800},         {CHAR_WUSHU, 2, TEAM, 1200},  {CHAR_BOXER, 4, EVENT, 0},
        {CHAR_SHERIFF, 4, EVENT, 0},        {CHAR_SALESMAN, 4, EVENT, 0}, {CHAR_SALESMAN, 5, EVENT, 0},
        {CHAR_CHEERLEADER, 4, EVENT, 0},    {CHAR_RAPPER, 4, EVENT, 0},   {CHAR_SALESWOMAN, 3, EVENT, 0},
        {CHAR_MISCHIEVOUSBOY, 4, EVENT, 0},
    };
}

void GameData::_initCharacterSetSale()
{
    using enum CHAR_ID;
    characterSetSaleInfo = {
        {{CHAR_CRABMAN, CHAR_MERMAIDPRINCE, CHAR_SEABEDEXPLORER}},
        {{CHAR_BODYBUILDER, CHAR_NURSE, CHAR_YOGA}},
        {{CHAR_EXORCIST, CHAR_FOXGIRL, CHAR_SWORDSMEN}},
        {{CHAR_DIRECTOR, CHAR_SURVIVOR, CHAR_STUNTMAN}},
        {{CHAR_LITTLEWARRIOR, CHAR_LITTLEWHITE, CHAR_GOBLIN}},
        {{CHAR_BUTLER, CHAR_MAID, CHAR_GARDNER}},
        {{CHAR_DARKELF, CHAR_NECROMANCER, CHAR_WARLOCK}},
        {{CHAR_HARPY, CHAR_PERSIAPRINCE, CHAR_PERSIAPRINCESS}},
        {{CHAR_PRIMITIVEMAN, CHAR_GLADIATOR, CHAR_STREAMER}},
        {{CHAR_WEATHERCASTER, CHAR_ANNOUNCER, CHAR_PAPARAZZI}},
        {{CHAR_PRINCE, CHAR_SNOWWHITE, CHAR_KING}},
        {{CHAR_MATRYOSHKA, CHAR_DOLLGIRL, CHAR_ROLYPOLYTOY}},
        {{CHAR_CAPOEIRA, CHAR_HULA, CHAR_BGIRL}},
        {{CHAR_TRUMPETER, CHAR_VIOLINIST, CHAR_CONDUCTING}},
        {{CHAR_MAKEUP, CHAR_MODEL, CHAR_HAIRDRESSER}},
        {{CHAR_ANUBIS, CHAR_PHARAOH, CHAR_SPHINX}},
        {{CHAR_RACINGDRIVER, CHAR_PILOT, CHAR_BOBSLEIGH}},
        {{CHAR_MARTIALARTS, CHAR_KENDO, CHAR_KARATE}},
        {{CHAR_SNOWBOARD, CHAR_FIGURE, CHAR_SKIER}},
        {{CHAR_PALADIN, CHAR_FORTUNETELLER, CHAR_PRIEST}},
    };
}
