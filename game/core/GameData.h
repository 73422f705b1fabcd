#pragma once
#include "game/core/catalogue.h"
#include "game/core/constants.h"
#include "game/core/furniture_keys.h"
#include "game/core/ids/analytics.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/records/player_info.h"
#include "game/core/run_state.h"
#include "game/core/singleton.h"
#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// Classes of other folders. The hub has members called GameMgr and GPGSProcess: inside it and through it, the
// classes are ::GameMgr and ::GPGSProcess.
class GameMgr;
class UISpriteMgr;

// Records of the catalogues: include game/core/records/… to look into one.
struct ButtonSkinInfo;
struct CharacterAniInfo;
struct CharacterMissionData;
struct CharacterSetSaleInfo;
struct CharacterSkinUnlockInfo;
struct CharacterTitleConditionInfo;
template <class Id> struct CollectibleInfo;
struct CustomCharacterHairInfo;
struct CustomCharacterInfo;
struct CustomCharacterPantsInfo;
struct CustomCharacterTopInfo;
struct CustomEventInfo;
struct CustomPackageInfo;
struct EmoticonInfo;
struct EventChuseok2020RewardInfo;
struct EventMissionInfo;
struct FurnitureInfo;
struct MapAniInfo;
struct MissionCustomConditionInfo;
struct MissionCustomInfo;
struct MissionInfo;
struct ModeInfo;
struct PetAniInfo;
struct PetAwakenInfo;
struct PveMonsterInfo;
struct RelayCharacterInfo;
struct RizudoInfo;
struct StageModeInfo;
struct TodayContentsInfo;

// What the game knows of its things. The start-up fills the catalogues; afterwards only flags in the records
// change.
struct Catalogues
{
    Catalogue<CHAR_ID, CharacterAniInfo> CharacterPath;
    Catalogue<PET_ID, PetAniInfo> PetPath;
    Catalogue<PET_ID, PetAwakenInfo> petAwakenInfoDic;
    Catalogue<MAP_ID, MapAniInfo> MapPath;
    Catalogue<BUTTON_SKIN_ID, ButtonSkinInfo> ButtonSkinPath;
    Catalogue<RIZUDO_ID, RizudoInfo> RizudoPath;
    Catalogue<ITEM_ID, CollectibleInfo<ITEM_ID>> ItemPath;
    Catalogue<PET_EXP_ITEM_ID, CollectibleInfo<PET_EXP_ITEM_ID>> PetExpItemPath;
    Catalogue<MODE_ID, ModeInfo> ModePath;
    Catalogue<MISSION_TYPE, std::vector<MissionInfo>> MissionPath;
    Catalogue<FURNITURE_ID, Catalogue<std::string, FurnitureInfo>> furnitureDic;
    Catalogue<CHAR_ID, Catalogue<std::string, CharacterTitleConditionInfo>> characterTitleConditionDic;
    std::vector<CharacterSkinUnlockInfo> characterSkinUnlockInfoList;
    std::vector<CharacterSetSaleInfo> characterSetSaleInfo;
    Catalogue<CUSTOM_PACKAGE_ID, std::vector<CustomPackageInfo>> customPackageDic;
    Catalogue<CUSTOM_EVENT_ID, std::vector<CustomEventInfo>> customEventDic;

    Catalogue<CUSTOM_SKIN_ID, CustomCharacterInfo> customCharacterBodyDic;
    Catalogue<CUSTOM_HAIR_ID, CustomCharacterHairInfo> customCharacterHairDic;
    Catalogue<CUSTOM_FACE_ID, CustomCharacterInfo> customCharacterFaceDic;
    Catalogue<CUSTOM_TOP_ID, CustomCharacterTopInfo> customCharacterTopDic;
    Catalogue<CUSTOM_PANTS_ID, CustomCharacterPantsInfo> customCharacterPantsDic;
    Catalogue<CUSTOM_SHOES_ID, CustomCharacterInfo> customCharacterShoesDic;
    Catalogue<CUSTOM_ACCESSORY_ID, CustomCharacterInfo> customCharacterAccessoryDic;
    Catalogue<CUSTOM_ACCESSORY2_ID, CustomCharacterInfo> customCharacterAccessory2Dic;
    Catalogue<CUSTOM_WING_ID, CustomCharacterInfo> customCharacterWingDic;
    Catalogue<CUSTOM_BEST_ID, CustomCharacterInfo> customCharacterBestDic;
    Catalogue<CUSTOM_EFFECT_ID, CustomCharacterInfo> customCharacterEffectDic;

    Catalogue<PET_CUSTOM_SKIN_ID, CustomCharacterInfo> petCustomBodyDic;
    Catalogue<PET_CUSTOM_HAIR_ID, CustomCharacterHairInfo> petCustomHairDic;
    Catalogue<PET_CUSTOM_FACE_ID, CustomCharacterInfo> petCustomFaceDic;
    Catalogue<PET_CUSTOM_TOP_ID, CustomCharacterInfo> petCustomTopDic;
    Catalogue<PET_CUSTOM_ACCESSORY_ID, CustomCharacterInfo> petCustomAccessoryDic;
    Catalogue<PET_CUSTOM_WING_ID, CustomCharacterInfo> petCustomWingDic;

    Catalogue<int, PveMonsterInfo> pveMonsterInfo; // by level, from 1
    Catalogue<TODAYCONTENTS_LIST, TodayContentsInfo> todayInfoDic;
    std::vector<RelayCharacterInfo> relayCharacterList;
    std::vector<StageModeInfo> stageModeList;
    Catalogue<GAME_ITEM, GameItemInfo> gameItemInfoDic; // what the items before a run cost
    std::vector<EventMissionInfo> eventMissionList;

    Catalogues();
    ~Catalogues();
};

// Adverts, rewarded videos and offerwalls.
struct AdvertState
{
    bool bRemoveAd = false;
    int nGameCount = 0;  // runs since the last interstitial advert
    int nVideoCount = 0; // runs since the last rewarded video; −1 right after one
    int unityAdsCount = 0;
    int showAdsCount = 0;
    int adsMaxCount = 0;
    float adsMaxTime = 0;
    float startTime = 0;         // of the last interstitial advert
    float startTimeUnityAds = 0; // of the last rewarded video
    bool isShowAdColonyRechallenge = false;
    VIDEO_TYPE videoType{};
    std::vector<Callback<bool>> completeLoadVideo; // all who wait for the one answer
    Callback<bool> completeShowVideo;
    int elevatorVideoAdSequence = 0;
    bool isActiveElevatorVideoAd = false;
    INTERSTITIAL_POSITION interstitialAdPosition = INTERSTITIAL_POSITION::RESULT;
    std::int64_t bannerRefreshTime = 0;
    std::vector<OFFERWALL_TYPE> offerwallList;
    bool isLoadTapjoy = false, isLoadValuePotion = false;
};

// Purchases, the game server and reviews.
struct ServiceState
{
    bool isRestoreItem = false;
    INAPP_ID selectedInAppID{}; // last asked for
    Callback<bool> completePurchaseItem;
    std::string limitedCouponName; // its answer is awaited
    Callback<> completeUseCoupon;
    std::map<int, bool> isBuyItemDic;
    bool isRequestGameInfoHandler = false;
    bool isRequestKakaowebtoonCouponHandler = false;
    int nowServerDay = 0;
    PlayerInfo playerInfo; // the local player, as online matches present him
    std::optional<ANALYTICS_REVIEW> reviewType;
    ANALYTICS_SHOP_OPEN nowPlace{};
    PROMOTION_PROJECT_ID promotionProjectID{};
    PROMOTION_PROJECT promotionProject{};
    bool isInstallGorvale = false;
    float pvpOffTime = 0;
    ANALYTICS_REVIVE_SECTION reviveSection{}; // of the offer now shown
    REVIVE_TYPE reviveType{};
};

// What the lobby is to show or to announce.
struct LobbyState
{
    bool isActiveMission = false; // the daily missions are ready
    bool isNewDungeon = false;
    bool isActiveSpecialBox = false;
    int specialBoxIconSequence = 0;
    int gameOvertodayContentsSequence = 0;
    int contentsSetnum = 0;
    std::vector<int> todayContentsSelectList;
    std::vector<CHAR_ID> bestRewardCharacterList;
    bool isBestScore = false;
    bool isAllUnlockBestCharacter = false;
    std::map<CHAR_ID, std::vector<std::string>> completeCharacterTitleDic;
    MedalEffectInfo medalEffectInfo;
    std::string soundName; // the voice of what was chosen in a shop, played once
    bool isShowEventIsland = false;
    bool isShareScreenShot = false;
    std::map<ICON_NEW, bool> iconNewDictionary;
    std::vector<std::pair<EVENT_SUMMER_SHOP_REWARD_ID, int>> eventSummer2021ItemNewList;
    bool isGoogle2023ArcadeBgm = false;
};

// Components of the scene that others need; each enters itself here when it wakes.
struct SceneReferences
{
    Ref<Object> GameMgr;
    Ref<::GameMgr> GameManager;
    Ref<Object> UIMgr;
    Ref<UISpriteMgr> spriteMgr;
    Ref<Object> GPGSProcess;
};

// The hub: what every part of the running game shares. Nothing in it is saved; the lasting copies lie in
// UserData.
class GameData : public Singleton<GameData>,
                 public HubConstants,
                 public FurnitureKeys,
                 public Selection,
                 public DeviceState,
                 public RunState,
                 public ModeState,
                 public ModeRecords,
                 public BuffState,
                 public ScreenState,
                 public Catalogues,
                 public AdvertState,
                 public ServiceState,
                 public LobbyState,
                 public SceneReferences
{
public:
    GameData(); // out of line, or every file that asks for the hub would compile all its tables
    ~GameData() override;

    void setSelectMode(MODE_ID mode);

    // --- core/start_up.cpp
    void created() override;
    bool startDay(); // does nothing on a day that has begun

    // --- core/dates.cpp
    // The day number by which all daily things go. A leap year's last day shares its number with the first of
    // January.
    int getNowDay() const;
    int getNowWeeklyMissionDay() const { return getNowDay(); }
    std::int64_t getCurrentTime() const; // milliseconds of the local clock, for differences
    int getMaxDungeonCompletion(int dayOfWeek) const;
    int getDungeonWeek(DUNGEON_ID dungeonID) const;
    DUNGEON_ID getWeekDungeon(int dayOfWeek) const;
    bool isActiveDungeon() const;
    std::string getNowDate() const { return {}; }
    std::uint32_t textToUInt(std::string_view text) const;

    // --- core/stages.cpp
    int getStageModeStar() const;
    StageModeInfo getStageMode(int stage) const;
    void updateStageMode();
    RelayCharacterInfo getRelayCharacterInfo(int index) const;
    int getMaxTeamModeLevel() const;
    int getTeamModeNextExp(int level) const; // −1 at the highest level
    float getTeamModeHp(int level) const;
    std::string getSpecialButtonAtlasName(CHAR_ID charID) const;
    int mapEffectCount(MAP_ID mapID) const;
    Vec2 mapEffectPos(MAP_ID mapID, int num) const;

    // --- core/unlocks.cpp
    bool getIsUnlockCharacter(CHAR_ID charID) const;
    bool getIsUnlockCharacterCondition(CHAR_ID charID) const;
    bool getIsUnlockSkin(CHAR_ID charID, int skinIndex) const;
    bool getIsUnlockPet(PET_ID petID) const;
    bool getIsUnlockMap(MAP_ID mapID) const;
    bool getIsUnlockRizudoSkin(RIZUDO_ID rizudoID) const;
    bool getIsUnlockButtonSkin(BUTTON_SKIN_ID buttonSkinID) const;
    bool getIsInvisibleCharacter(CHAR_ID charID) const;
    bool getIsInvisiblePet(PET_ID petID) const;
    bool existSkin(CHAR_ID charID, int skinIndex) const;
    bool existCharacterTitle(CHAR_ID charID) const;
    const CharacterSkinUnlockInfo* getCharacterSkinUnlockInfo(CHAR_ID charID, int skinIndex) const;
    bool getIsUnlockCharacterSkinCondition(CHAR_ID charID, int skinIndex) const;
    bool getIsUnlockPetCondition(PET_ID petID) const;
    bool getIsMysteryBoxCharacter(CHAR_ID charID, CHAR_SPECIAL_TYPE specialType,
                                  UNLOCK_TYPE unlockType) const;
    bool getIsBanCharacter(CHAR_ID charID) const;
    bool getIsGetReward(ITEM_ID itemID) const;
    void updateHiddenItem();

    // --- core/missions.cpp
    void initDailyMission(int nowDay);
    std::optional<MissionCustomInfo> getMissionCustom(int level) const;
    MissionCustomConditionInfo getBestConditionInfo(int index) const;
    MissionCustomConditionInfo getTotalConditionInfo(int index) const;
    MissionCustomConditionInfo getPvpConditionInfo(int index) const;
    void checkMissionCustom(bool isWin);
    std::optional<CharacterMissionData> getCharacterMissionInfo(CHAR_ID charID) const;
    bool isActiveCharacterMission(CHAR_ID charID) const;
    int getCharacterMissionMaxItemCount() const; // items that earn the next dash character
    bool isNewCharmission() const;
    std::string getWeeklyItemName(WEEKLY_REWARD_CHARACTER_TYPE characterType) const;
    CHAR_ID getWeeklyCharacterID(WEEKLY_REWARD_CHARACTER_TYPE characterType) const;
    bool isCompleteWeeklyMission() const;
    bool isActiveWeeklyMission() const;
    EVENT_ID getMissionEventID(int dailyCount) const;

    // --- events: what one sells, and whether they are over, by their day or because all is won
    std::vector<EventChuseok2020RewardInfo> getChuseok2020RewardList() const;
    bool getIsCompleteReward(EVENT_CHUSEOK2020_PIG_REWARD_TYPE rewardType, int condition) const;
    bool getIsCompleteRewardEventChuseok2020() const;
    bool getIsPassedDateEventChuseok2020() const;
    bool getIsCompleteEventChuseok2020() const;
    bool getIsCompleteEventSummer2020() const;
    bool getIsCompleteEventChildren2020() const;
    bool getIsCompleteEventChristmas2020() const;
    bool getIsCompleteEventNewyear2021() const;
    bool getIsCompleteEventNewschool2021() const;
    bool getIsCompleteEventChildren2021() const;
    bool getIsCompleteEventSummer2021() const;
    bool getIsCompleteEventChuseok2021() const;
    bool getIsCompleteEventChristmas2021() const;
    bool getIsCompleteEventNewyear2022() const;
    bool getIsCompleteEventHalloween2022() const;
    bool getIsCompleteNewyearEvent() const;
    bool checkIsAllClearChuseokEvent() const;
    bool isAllSoldOutVacationEvent() const;

    // --- core/episodes.cpp
    bool getIsCompleteEventIsland() const;
    bool getIsCompleteEventDragontower() const;
    bool getIsCompleteEventDancingking() const;
    bool getIsCompleteEventZombie() const;
    bool getIsCompleteEventFight() const;
    bool getIsCompleteGhosthouse() const;
    bool getIsCompleteStarWar() const;
    int getCompleteEpisodeCount() const;
    int getDancingkingBonusCount() const;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeIslandAchievement() const;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeDragontowerAchievement() const;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeDancingkingAchievement() const;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeZombieAchievement() const;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeFightAchievement() const;
    // These two report no steps.
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeGhosthouseAchievement() const
    {
        return {};
    }
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> getEpisodeStarWarAchievement() const { return {}; }
    void _initEventIsland(); // takes back what the island gave; not flushed
    bool getIsOnGhosthouseItem(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID) const;
    void setIsOnGhosthouseItem(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID, bool isOn, bool isUpdateSaveData);
    bool getIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID itemID) const;
    void setIsOnChristmasDeco(EVENT_CHRISTMAS_ITEM_ID itemID, bool isOn, bool isUpdateSaveData);
    bool getIsOnWeapon(DRAGONTOWER_WEAPON_ID dragontowerWeaponID) const;
    void setIsOnWeapon(DRAGONTOWER_WEAPON_ID dragontowerWeaponID, bool isOn, bool isUpdateSaveData);
    int getEventItemIndex() const;
    int getMaxEventPiece(int sequence) const;
    bool getIsCompleteEventItemPiece() const;

    // --- core/medals.cpp
    MEDAL_TYPE getMedalType(int score) const;
    std::string getMedalIconName(MEDAL_TYPE type) const;
    int getCharacterBestMedalCount(MEDAL_TYPE medalType) const; // this medal or a better one
    std::vector<int> getPetEvolutionCount(PET_ID petID) const;
    int getPetMaxMedal() const;
    std::string getPetEvolutionIconName(PET_ID petID, int level, bool isOn) const;
    bool getIsGetPetExpReward(PET_EXP_ITEM_ID petExpItemID) const;
    void updatePetExpHiddenItem();

    // --- catalogues: each fills its part of the tables above; the start-up runs them in this order
    void _initRelayMode();
    void _initStageMode();
    void _initCharacterAndroid();
    void _initItem();
    void _initPetExpItem();
    void _initPet();
    void _initMap();
    void _initButtonSkin();
    void _initRizudo();
    void _initMode();
    void _initMission();
    void _initBuff();
    void _initCharacterTitleCondition();
    void _initCharacterUnlockSkin();
    void _initFurniture();
    void _initPetAwaken();
    void _initCustomPackage();
    void _initCustomEvent();
    void _initCustomCharacter();
    void _initPveMonster();
    void _initCharacterSetSale();
    void _initTodayContents();
    void _initPetCustom();

    // --- localisation
    bool isKorean() const;
    void startLanguage(); // English until the device reports its own; stores the save

    // --- custom parts: outfits, icons, packages
    std::map<CUSTOM_ID, std::uint8_t> getPlayerCustomDic() const;
    std::map<PET_CUSTOM_ID, std::uint8_t> getPetCustomDic() const;
    std::map<CUSTOM_ID, std::uint8_t> getFavoriteCustomDic(std::uint8_t index) const;
    std::map<PET_CUSTOM_ID, std::uint8_t> getfavoritePetCustom(std::uint8_t index) const;
    void setNewCustom(CUSTOM_ID customID, std::uint8_t customValue);
    void setNewPetCustom(PET_CUSTOM_ID customID, std::uint8_t customValue);
    std::string getCustomIconName(CUSTOM_ID customID, std::uint8_t customValue) const;
    std::optional<CUSTOM_PACKAGE_ID> getCustomPackageID(CUSTOM_ID customID, std::uint8_t customValue) const;
    std::optional<CUSTOM_EVENT_ID> getCustomEventID(CUSTOM_ID customID, std::uint8_t customValue) const;
    bool getIsNewCustomShop() const;

    // --- shops
    bool getIsGoldSlot() const;
    std::optional<PACKAGE_SHOP_ID> getPackageShopID() const;
    bool getIsFavorite(CHAR_ID charID) const;
    bool setFavorite(CHAR_ID charID); // false: the list is full
    bool getIconNew(ICON_NEW iconNew) const;
    void setIconNew(ICON_NEW iconNew, bool isNew);
    void showCoinShop(Callback<> onCloseCoinShop = {});
    void showGemShop(CASH_SHOP_TYPE cashShopType = CASH_SHOP_TYPE::gem, Callback<> onCloseGemShop = {});
    std::vector<EmoticonInfo> getEmotionInfoList() const;

    // --- titles
    void updateCharacterTitleCondition();

    // --- analytics: milestones, each sent once in a player's life
    void checkConversionEventTotalScore(int totalScore);
    void checkConversionEventDuzazideMode(int playCount);
    void checkConversionEventPvp(int playCount);
    void checkConversionEventPlayEpisode(int playCount);
    void checkConversionEventMode(int playCount);
    void checkConversionEventBuyPet(int buyCount);
    void checkConversionEventBuyCharacter(int buyCount);
    void checkConversionEventBuyMap(int buyCount);
    void checkConversionEventBuySpecialbox(int buyCount);

    // --- screens and results
    void initWeeklyMission(); // offers the next weekly set when one is due
    Ref<Object> showUI(UI_TYPE type, Object& parentUI);
    void showRevivePopup(); // after a fall: a revive or the result
    void showContinuePopup();
    void showResultPopup();
    void showReviewPopup(ANALYTICS_REVIEW reviewType);
    void showShareUI();
    void showGameTopUI();
    void showUpdatePopup();
    void showGoogle2023LandingPopup();
    void setGameDebugText(const std::string& text);

    // --- run: balance, selection and what follows it on the stairs
    int getSpurtRizudo(int level) const; // stairs of a spurt stage, from 1
    void changeSelectCharacter(CHAR_ID charID);
    void changeSelectPet(PET_ID petID);
    void changeSelectMap(MAP_ID mapID);
    void changeSelectSkin(CHAR_ID charID, int skinIndex);
    void rebuildLobbyStairs(); // what lies on them has changed
    std::optional<CHAR_ID> getRandomNextCharacter() const;
    std::optional<PET_ID> getRandomNextPet() const;
    int getRandomTotal(int level) const;
    int getRandomPetTotal(int level) const;
    int getPetExpItemAmount() const;
    int getItemAmount() const;
    void updateTransformCharacter(CHAR_ID charID, bool isTransform);
    void updateTransformPet(PET_ID petID, bool isTransform);

    // --- sounds
    void playCharacterSound(CHAR_ID charID, int skinIndex, bool isPlaySound);
    void playPetSound(PET_ID petID, bool isPlaySound);

    // --- platform: purchases, coupons, adverts
    void listenToServer(); // coupon answers arrive at HandleOnHttpRequest
    void HandleOnHttpRequest(int id, const std::string& resData);
    // Restored, they bring back what stays with the player, but no money and no tickets.
    void provideItem(INAPP_ID itemID, bool isRestored = false);
    void provideCustomPackage(CUSTOM_PACKAGE_ID packageID, bool isRestored = false);
    void sendAdjustPurchaseEvent(double price);
    void sendAdjustEvent(const std::string& tokenName);
    void showMessageBox(MESSAGE_TYPE messageType);
    void setIsBuyItem(int itemIndex, bool isBuy);
    bool getIsBuyItem(int itemIndex) const;
    void initIsBuyItem();
    int getInterstitialMaxCount() const;
    void updateBannerRefreshTime();
    void showBanner();
    void hideBanner();
    int getRewardVideoTime(int count) const;

private:
    // The steps of the start-up.
    void fillCatalogues();
    void copySelection();
    void hideLockedGoods();
    void startDailyMissions(int today);
};

// What may still run while the game ends asks `GameData::Instance()`, which gives nothing by then.
inline GameData& hub() { return *GameData::Instance(); }

// Asks for another screen: it is shown in the next frame.
void changeScreen(UI_SCENE scene);
