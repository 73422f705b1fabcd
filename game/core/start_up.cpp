#include "game/catalogues/character_rows.h"
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/pets.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"

using enum CHAR_ID;
using enum PET_ID;
using enum MAP_ID;

namespace {

template <class T, class... More> constexpr auto list(T first, More... more)
{
    return std::array<T, 1 + sizeof...(More)>{first, more...};
}

// Goods that shops and lists leave out until the player owns them.
constexpr auto lockedCharacters = list(
    CHAR_GUANYU, CHAR_ZHANGFEI, CHAR_DIAOCHAN, CHAR_HERMES, CHAR_ATHENA, CHAR_HADES, CHAR_POSEIDON,
    CHAR_GRIMREAPER, CHAR_GHOST, CHAR_PUPPET, CHAR_PROGAMER, CHAR_INVISIBLE, CHAR_WEATHERMASTER,
    CHAR_PSYCHOKINESIS, CHAR_WEREWOLF, CHAR_ARCHER, CHAR_GYMNAST, CHAR_SWIMMER, CHAR_MEDUSA, CHAR_CENTAUR,
    CHAR_ENT, CHAR_ASSASSIN, CHAR_MARATHONRUNNER, CHAR_SKATEBOARDER, CHAR_CYCLIST, CHAR_INLINE,
    CHAR_MECHANICAL, CHAR_RANDOM, CHAR_DRAGONRIDER, CHAR_MAGICALGIRL, CHAR_RANDOMCHARACTER, CHAR_SOCCER,
    CHAR_FISHERMAN, CHAR_ELEMENTALIST, CHAR_ICEQUEEN, CHAR_FIGHTER, CHAR_JUGGLER, CHAR_DOKKAEBI, CHAR_FLORIST,
    CHAR_CATCHER, CHAR_GROOM, CHAR_BRIDE, CHAR_ORC, CHAR_TROLL, CHAR_FAIRY, CHAR_KID, CHAR_TINWOODMAN,
    CHAR_DOROTHY, CHAR_COWARDLYLION, CHAR_HOLMES, CHAR_CLIENT, CHAR_LESTRADE, CHAR_REDDRAGON, CHAR_BLUEDRAGON,
    CHAR_FALLENANGEL, CHAR_MOUNTAINDRAGON, CHAR_SKELETONKING, CHAR_FLOWERDRAGON, CHAR_ASTAROTH,
    CHAR_DEVILKING, CHAR_ABADDON, CHAR_BOYHERO, CHAR_MADWARRIOR, CHAR_ZHUGELIANG, CHAR_PANGTONG, CHAR_SIMAYI,
    CHAR_BLACKDRAGON, CHAR_BATTLESUITGIRL, CHAR_INSECTCOLLECTOR, CHAR_ELEVATORGIRL, CHAR_EMPEROR,
    CHAR_TRIBECHIEF, CHAR_REVIVEALGEL, CHAR_HOLYDRAGON, CHAR_ALICE, CHAR_HEARTQUEEN, CHAR_CARDSOLDIER,
    CHAR_NEWBRIDE, CHAR_SHARKGIRL, CHAR_BONEDRAGON, CHAR_SQUIDBOY, CHAR_VIRGINGHOST, CHAR_QUEEN,
    CHAR_ORIENTALDRAGON, CHAR_REDMASK, CHAR_BLUEMASK, CHAR_YELLOWMASK, CHAR_PINKMASK, CHAR_BLACKMASK,
    CHAR_WHITEMASK, CHAR_GILDONG, CHAR_MECHADRAGON, CHAR_GREENMASK, CHAR_SILVERMASK, CHAR_SCHOOLBOY,
    CHAR_SCHOOLGIRL, CHAR_GOLDMASK, CHAR_HUMANOID, CHAR_BEARBOT, CHAR_EMPERORDRAGON, CHAR_SCHOOLNURSE,
    CHAR_ATHLETICTEACHER, CHAR_RAINBOWMASK, CHAR_ADRIFTGIRL, CHAR_ADRIFTPILOT, CHAR_DRAGONTOWER,
    CHAR_SANTAGIRL, CHAR_SURVIVORBOY, CHAR_JANGGEUM, CHAR_MASTER, CHAR_SIREN, CHAR_CINDERELLA, CHAR_TOYBOY,
    CHAR_SWORDMASTER, CHAR_HALFDRAGON, CHAR_LITTLEPIRATE, CHAR_GHOSTGIRL, CHAR_TAVRIK, CHAR_SANDMAN,
    CHAR_HWARANG, CHAR_VALKYRIE, CHAR_DEXTEL, CHAR_FIREMAN, CHAR_DEAN, CHAR_SCHOOLSCIENCE, CHAR_SCHOOLBREAD,
    CHAR_SCHOOLREADING, CHAR_SCHOOLCLEANING, CHAR_LUMBO, CHAR_HEROGIRL, CHAR_CRAYFISHVILLAIN,
    CHAR_LIZARDVILLAIN, CHAR_DOG, CHAR_CAT, CHAR_KANGAROO, CHAR_PET_DOG, CHAR_PET_CAT, CHAR_PET_KANGAROO,
    CHAR_ANDROIDROBOT, CHAR_OPERA, CHAR_GPPMASTER, CHAR_PIG, CHAR_GORILLA, CHAR_PET_PIG, CHAR_PET_GORILLA,
    CHAR_EXIT, CHAR_RABBIT, CHAR_PET_RABBIT, CHAR_GENERAL, CHAR_REDAIRPLANE, CHAR_HAHOETAL, CHAR_JOAN,
    CHAR_GRAVEYARD, CHAR_YOUNGHEE, CHAR_CHULSOO, CHAR_MATCHGIRL, CHAR_UNCLESAM, CHAR_TIGERHUNTER,
    CHAR_PRINCIPAL, CHAR_ART, CHAR_MUSIC, CHAR_GOLEM, CHAR_HERCULES, CHAR_MILKYWAY, CHAR_LIGHTNINGGIRL,
    CHAR_ASSISTANT, CHAR_BRONDO, CHAR_FROGBOY, CHAR_WOODENDOLL, CHAR_ROSEWIZARD, CHAR_SANZANG, CHAR_SULTAN,
    CHAR_IMOOGI, CHAR_ARCANA, CHAR_JOKER, CHAR_PAPER, CHAR_SOULKNIGHT, CHAR_SEAWITCH, CHAR_GUARDIANANGEL,
    CHAR_ARCHANGEL, CHAR_WOMANCHIEF, CHAR_MURAL, CHAR_HARNEL, CHAR_SORVIA, CHAR_LANGUAGE, CHAR_GAG,
    CHAR_POLTERGEIST, CHAR_KOREAREAPER, CHAR_BONGSANTAL, CHAR_BLACKHOLE, CHAR_NYMPH, CHAR_MASTERPIECE,
    CHAR_PLAGUEDOCTOR, CHAR_MERMAIDGIRL, CHAR_BARREL, CHAR_PIRATECREW, CHAR_NAVY, CHAR_QUIZROBOT,
    CHAR_MODELSTUDENT, CHAR_SNOWGIRL, CHAR_SNOWBOY, CHAR_PASTAGIRL, CHAR_BURGERBOY, CHAR_ICECREAMWOMAN,
    CHAR_TACOMAN, CHAR_FRIEDMAN, CHAR_JOSEONPRINCE, CHAR_SNAILBRIDE, CHAR_SAMSHIN, CHAR_SCHOOLBROADCAST,
    CHAR_SCHOOLHIPHOP, CHAR_SCHOOLOCCULT, CHAR_SCHOOLBASEBALL, CHAR_TUTORIALSALEMAN, CHAR_CLOUDMAN,
    CHAR_NIGHTMARE, CHAR_DREAMGIRL, CHAR_DREAMBOY, CHAR_POPORI, CHAR_POPOROO, CHAR_SPIDERQUEEN,
    CHAR_SPIDERBUTLER, CHAR_MRBEARD, CHAR_RAVEN, CHAR_BOOGIE, CHAR_LEVI, CHAR_FOXY, CHAR_TREEMAN, CHAR_HANI,
    CHAR_DANI, CHAR_STARFISHMAN, CHAR_ORCAGIRL, CHAR_STINGRAYBOY, CHAR_JELLYFISHGIRL, CHAR_HYEONGWI,
    CHAR_GEUSONSAEE, CHAR_CHOIGANGRIM, CHAR_GUHARI, CHAR_GEUMBI, CHAR_SHINBI, CHAR_KEYBOARDGIRL,
    CHAR_MOUSEBOY, CHAR_FRANCATSTEIN, CHAR_BANDAGEGIRL, CHAR_GOTHLOLI, CHAR_HALLOWEENSCARESCROW,
    CHAR_BABYGHOST, CHAR_LUNA, CHAR_WALTER, CHAR_NEMESIS);

constexpr auto lockedPets = list(
    PET_CATERPILLAR, PET_BULL, PET_GRIFFIN, PET_COOKIE, PET_AXOLOTL, PET_SEAPINEAPPLE, PET_TOAD, PET_DIARY,
    PET_TOTEM, PET_CLOCK, PET_BEETLEBOT, PET_GLOBE, PET_SEAELEPHANT, PET_TRIBALTOTEM, PET_DEMON,
    PET_BUFFSPIRIT, PET_RANDOM, PET_RANDOMPET, PET_DJCAT, PET_JINGLEBELL, PET_PIGEON, PET_INFECTEDDOG,
    PET_KITE, PET_GINSENG, PET_EVENTBALLOON, PET_GEMDUCK, PET_SEAHORSE, PET_MOON, PET_SHAMANDOLL,
    PET_CHRISTMASELF, PET_LUCKYBAG, PET_FLY, PET_UFO, PET_LESSERDEVIL, PET_SCHOOLBAG, PET_HEROBOT, PET_CROW,
    PET_HAETAE, PET_MANDRAGORA, PET_SOCKS, PET_BLACKTIGER, PET_TROPHY, PET_REDPANDA, PET_BREAD,
    PET_CHINCHILLA, PET_PUDDING, PET_APPLE, PET_GEMINI, PET_TRICERATOPS, PET_TYRANNO, PET_METEOR, PET_BELUGA,
    PET_GOAT, PET_SQUID, PET_FENFIRE, PET_LITTLEREAPER, PET_BRUSH, PET_PUMPKIN, PET_SEAURCHIN, PET_BULB,
    PET_TAIYAKI, PET_POT, PET_CRANE, PET_BLACKBOARD, PET_CROWTIT, PET_NIGHTMARESHEEP, PET_DREAMCHICKEN,
    PET_PINI, PET_CRAB, PET_HYEONRANG, PET_COMPUTER, PET_MIRROR, PET_LALA);

constexpr auto lockedMaps =
    list(MAP_ARCADE, MAP_SCHOOL, MAP_ROBOTBASE, MAP_CLASSROOM, MAP_GLASSCASTLE, MAP_KOREA, MAP_FRANCE,
         MAP_TOYFACTROY, MAP_NIGHT, MAP_STONEAGE, MAP_FOLKPAINTING, MAP_PIRATE, MAP_SNOWVILLAGE, MAP_COOKING,
         MAP_SECRETGARDEN, MAP_USA, MAP_DREAMLAND, MAP_DARKFOREST, MAP_MAGIC, MAP_SEABED, MAP_GHOSTVILLAGE,
         MAP_TREASUREISLAND, MAP_PUMPKINVILLAGE, MAP_COLLAPSEDCITY);

constexpr auto lockedRizudos = [] {
    using enum RIZUDO_ID;
    return list(PENCIL, BATTERY, BAG, PETBOTTLE, CAT, FIGHT, RUGBY, GHOST, BALLOON, PUZZLE, UFO, SNOWGLOBE,
                PENCILCASE, POTION, TILE, MEDAL, DETECTIVE, BLOSSOM, FORTUNE, SLIME, COCONUT, SURFBOARD, BEER,
                SNORKELING, CHESTNUT, JANGDOKDAE, PERSIMMON, YAKGWA, PAINT, TOMBSTONE, BACHELOR, LOTUSLANTERN,
                DESK, MAYLILY, COTTONCANDY, LARVA, COCOON, GINSENG, MAGICPOT, MAGICSCROLL, FLAMINGO, YUGWA,
                GPGARCADE, BAT);
}();

constexpr auto lockedButtonSkins = [] {
    using enum BUTTON_SKIN_ID;
    return list(NOTE, MONITOR, BLACKBOARD, PIRATE, MAGNIFYING, SNOWMAN, LUCKYBAG, STEAK, SLIPPER, FLOWER,
                DREAMCATCHER, VINE, GINSENG, FIREFLY, CRYSTALBALL, PENDANT, BUBBLE, YAKGWA, GHOST);
}();

struct SkinsOfCharacter
{
    CHAR_ID charID;
    std::initializer_list<int> skins;
};

const SkinsOfCharacter lockedSkins[] = {
    {CHAR_SALESMAN, {4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19}},
    {CHAR_CHEERLEADER, {4, 8, 9, 10}},
    {CHAR_SHERIFF, {4, 7, 8, 9}},
    {CHAR_BOXER, {3, 4, 5, 7, 10, 11, 12}},
    {CHAR_TENNIS, {3, 5}},
    {CHAR_VAMPIRE, {4}},
    {CHAR_BUNNY, {7}},
    {CHAR_PLUMBER, {3, 4}},
    {CHAR_RAPPER, {4, 7}},
    {CHAR_SALESWOMAN, {3}},
    {CHAR_BALLERINA, {6, 7}},
    {CHAR_KUNGFU, {4}},
    {CHAR_PRINCESS, {3, 4}},
    {CHAR_TOMBOY, {7, 8}},
    {CHAR_CUPID, {5}},
    {CHAR_HULA, {2}},
    {CHAR_PIZZA, {2, 4}},
    {CHAR_NURSE, {4}},
    {CHAR_BODYBUILDER, {2, 5, 6}},
    {CHAR_MISCHIEVOUSBOY, {4, 7}},
    {CHAR_BUTLER, {1}},
    {CHAR_WUSHU, {1, 2}},
    {CHAR_TAVRIK, {1, 2, 3}},
    {CHAR_DOG, {1, 2}},
    {CHAR_CAT, {1}},
    {CHAR_PIG, {1}},
    {CHAR_GORILLA, {1}},
    {CHAR_RABBIT, {1}},
    {CHAR_REDAIRPLANE, {1, 2, 3}},
    {CHAR_GOLEM, {1, 2}},
    {CHAR_TUTORIALSALEMAN, {1, 2, 3, 4}},
};

// These come with the modes that open after the first one.
constexpr CHAR_ID modeCharacters[] = {CHAR_FOOTBALL,   CHAR_MUAYTHAI,    CHAR_RHYTHMIC,     CHAR_SURFER,
                                      CHAR_VOLLEYBALL, CHAR_SECRETAGENT, CHAR_FRANKENSTEIN, CHAR_OFFICER};

template <class Key, class Record> void hide(Catalogue<Key, Record>& catalogue, Key key)
{
    if (Record* record = catalogue.find(key)) record->isActive = false;
}

}

// The game's first breath. The order matters: the profile loads itself when it is first asked, and reaches
// back into the tables.
void GameData::created()
{
    fillCatalogues();
    copySelection();
    startLanguage();
    listenToServer();
    hideLockedGoods();
    if (startDay()) SaveData::Instance()->updateSaveData();
}

void GameData::fillCatalogues()
{
    gameItemInfoDic.set(GAME_ITEM::ADD_GAUGE, {MONEY_TYPE::GEM, 30});
    gameItemInfoDic.set(GAME_ITEM::PET_EXP, {MONEY_TYPE::GEM, 5});
    gameItemInfoDic.set(GAME_ITEM::ELEVATOR, {MONEY_TYPE::GOLD, 200});
    gameItemInfoDic.set(GAME_ITEM::ELEVATOR_HIGH, {MONEY_TYPE::GOLD, 600});
    gameItemInfoDic.set(GAME_ITEM::ELEVATOR_VERYHIGH, {MONEY_TYPE::GEM, 70});

    _initRelayMode();
    _initStageMode();
    _initCharacterAndroid();
    _initItem();
    _initPetExpItem();
    _initPet();
    _initMap();
    _initButtonSkin();
    _initRizudo();
    _initMode();
    _initMission();
    _initBuff();
    _initCharacterTitleCondition();
    _initCharacterUnlockSkin();
    _initFurniture();
    _initPetAwaken();
    _initCustomPackage();
    _initCustomEvent();
    _initCustomCharacter();
    _initPveMonster();
    _initCharacterSetSale();
    _initTodayContents();
    _initPetCustom();

    MissionPath.set(
        MISSION_TYPE::CHAR_TOTAL,
        {{.level = 0, .condition = 3000, .count = 3000, .rewardCount = 30, .modeID = MODE_ID::NORMAL}});
    eventMissionList = {{EVENT_MISSION_TYPE::TOTAL, 1000},
                        {EVENT_MISSION_TYPE::GOLDPIG, 3},
                        {EVENT_MISSION_TYPE::BONUS, 2},
                        {EVENT_MISSION_TYPE::PET, 1500},
                        {EVENT_MISSION_TYPE::GEMDUCK, 2}};
}

void GameData::copySelection()
{
    UserData& user = *UserData::Instance();
    for (const auto& [charID, skinIndex] : user.charSkinSelectDictionary)
        if (CharacterAniInfo* character = CharacterPath.find(charID))
            character->selectedSkinIndex = skinIndex;
    for (const auto& [id, skinIndex, weapon, betterName] : weaponSkinRows)
        if (getIsOnWeapon(weapon))
            CharacterPath.at(id).skinList[skinIndex].setSkinName(id, skinIndex, std::string(betterName),
                                                                 true);

    SelectCharacter = user.selectedCharID;
    SelectPet = user.selectedPetID;
    SelectMap = user.selectedMapID;
    SelectMode = user.selectedModeID;
    Vibration = user.bVibration;
    Sound = user.bSound;
    Music = user.bMusic;
    UIScene = UI_SCENE::UI_START;
    ChangeUI = true;
    startTime = startTimeUnityAds = static_cast<float>(world().time.realNow);
}

// Shops and lists leave out what came with an event, a mission or a map that the player hasn't got.
void GameData::hideLockedGoods()
{
    UserData& user = *UserData::Instance();
    auto& icons = user.iconDictionary;
    if (user.BestScore >= MODE_HARD_UNLOCK_COUNT) icons[ICON_ID::UNLOCK_MODE_HARD] = true;

    for (PET_ID id : lockedPets)
        if (!getIsUnlockPet(id)) hide(PetPath, id);
    for (CHAR_ID id : lockedCharacters)
        if (!getIsUnlockCharacter(id)) hide(CharacterPath, id);
    if (!icons[ICON_ID::UNLOCK_MAP_CHARACTER])
        for (const FirstMap& map : firstMaps())
            if (!getIsUnlockMap(map.map))
                for (CHAR_ID id : map.characters)
                    if (!getIsUnlockCharacter(id)) hide(CharacterPath, id);
    for (MAP_ID id : lockedMaps)
        if (!getIsUnlockMap(id)) hide(MapPath, id);
    for (RIZUDO_ID id : lockedRizudos)
        if (!getIsUnlockRizudoSkin(id)) hide(RizudoPath, id);
    for (BUTTON_SKIN_ID id : lockedButtonSkins)
        if (!getIsUnlockButtonSkin(id)) hide(ButtonSkinPath, id);
    for (const auto& [charID, skins] : lockedSkins)
        for (int skin : skins)
            if (existSkin(charID, skin) && !getIsUnlockSkin(charID, skin))
                CharacterPath.at(charID).skinList[skin].isActive = false;
    updateHiddenItem();

    if (icons[ICON_ID::UNLOCK_MODE])
        icons[ICON_ID::UNLOCK_MODE_WAVE] = icons[ICON_ID::UNLOCK_MODE_THIEF] =
            icons[ICON_ID::UNLOCK_MODE_VOLT] = true;
    else
        for (CHAR_ID id : modeCharacters) hide(CharacterPath, id);
}

// What a new day or a new version of the game brings; true when the save has to be stored.
bool GameData::startDay()
{
    UserData& user = *UserData::Instance();
    const int today = getNowDay();
    bool isChanged = false;

    if (user.updateAccessDate != today) {
        if (!user.iconDictionary[ICON_ID::IS_SHOW_EXIT_PROMOTION] && user.accessDate >= 1)
            user.updateIconNew(ICON_ID::IS_SHOW_EXIT_PROMOTION, true);
        ++user.accessDate;
        user.updateAccessDate = today;
        user.setIntegerCount(INTEGER_ID::SLOT_REWARD_COUNT, 0, false);
        user.store({SAVE_DATA::ACCESS_DATE, SAVE_DATA::UPDATE_ACCESS_DATE});
        isChanged = true;
    }

    if (user.getIntegerCount(INTEGER_ID::DUNGEON_UPDATE_DATE) != today) {
        for (DUNGEON_ID dungeon : enumValues<DUNGEON_ID>()) user.setDungeonCompletion(dungeon, 0, false);
        user.setIntegerCount(INTEGER_ID::DUNGEON_LIFE, DUNGEON_MAX_LIFE, false);
        user.setIntegerCount(INTEGER_ID::DUNGEON_UPDATE_DATE, today, false);
        isChanged = true;
    }

    if (!isActiveMission) startDailyMissions(today); // later ones come with the phone's date
    isActiveMission = true;

    // Online wins are counted by the day.
    if (user.dailyCompleteDate < today && user.isDailyComplete && user.dailyMissionDate < today) {
        user.isDailyComplete = false;
        user.dailyCount = 0;
        user.dailyMissionDate = today;
        user.store({SAVE_DATA::IS_DAILY_COMPLETE, SAVE_DATA::DAILY_COUNT, SAVE_DATA::DAILY_MISSION_DATE});
        user.updateIconNew(ICON_ID::PVP_NEW, true);
        isChanged = true;
    }

    if (user.version != VERSION) {
        // Levels that pets reached before aren't announced again. What is kept is the level less one.
        for (const auto& [pet, text] : user.petDictionary)
            if (const int level = user.getPetLevel(pet); level >= 2) user.petLevelDictionary[pet] = level - 1;
        user.version = VERSION;
        user.store({SAVE_DATA::PET_LEVEL, SAVE_DATA::VERSION});
        isChanged = true;
    }
    return isChanged;
}

void GameData::startDailyMissions(int today)
{
    UserData& user = *UserData::Instance();
    if (user.dailyMissionDataList.empty()) {
        initDailyMission(today);
        return;
    }
    const bool isUpdated = user.iconDictionary[ICON_ID::IS_UPDATE_DAILY_MISSION];
    // They stay until the day's reward was taken. The first ones are renewed by the next start, on any day.
    if (user.isGetDailyMissionReward && (!isUpdated || user.missionDailyCompleteDate != today))
        initDailyMission(today);
    if (!isUpdated) user.updateIconNew(ICON_ID::IS_UPDATE_DAILY_MISSION, true);
}
