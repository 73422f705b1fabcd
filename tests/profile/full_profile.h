#pragma once
#include "game/core/GameData.h"
#include "game/profile/UserData.h"

// Fills a profile to the brim: every dictionary has all its keys, every list is as long as lists get, and no
// two numbers are alike.
class ProfileFiller
{
public:
    static void fill(UserData& user)
    {
        ProfileFiller filler;
        filler.all(
            user.BestScore, user.TotalScore, user.HardScore, user.TimeScore, user.WaveScore, user.ThiefScore,
            user.VoltScore, user.BattleScore, user.StageScore, user.TorchScore, user.TeamScore,
            user.GlassScore, user.SpurtScore, user.relayBest, user.PlayCount, user.uploadBestScore,
            user.uploadHardScore, user.uploadTimeScore, user.uploadWaveScore, user.uploadThiefScore,
            user.uploadVoltScore, user.uploadRelayScore, user.uploadBattleScore, user.uploadStageScore,
            user.uploadTorchScore, user.uploadTeamScore, user.uploadGlassScore, user.uploadSpurtScore,
            user.charBestDictionary, user.charTotalDictionary, user.coinCount, user.gemCount,
            user.crystalCount, user.eventItemCount, user.dragonEgg, user.dragonCharacterID,
            user.weeklyItemCount, user.coinIncentive, user.tapjoyIncentive, user.valuepotionIncentive,
            user.accrueCoin, user.pvpTicketCount, user.selectedCharID, user.selectedMapID,
            user.selectedButtonSkinID, user.selectedRizudoID, user.selectedStageLevel,
            user.missionPvpCharacterID, user.missionTotalCharacterID, user.hiddenCustomBan, user.petCustomBan,
            user.bestCharID, user.bSound, user.bMusic, user.bVibration, user.bSwap, user.userLanguage,
            user.googlePlayKeyDic, user.accessDate, user.updateAccessDate, user.isDailyComplete,
            user.dailyCount, user.dailyCompleteDate, user.dailyMissionDate, user.attendDate, user.attendCount,
            user.attendSetCount, user.attendRewardCount, user.startTimeSlot, user.gemShopVideoStartTime,
            user.customVideoStartTime, user.petCustomVideoStartTime, user.startTimeAdColony,
            user.adColonyShowCount, user.showVideoCount, user.isGetRewardVideo, user.videoRewardDate,
            user.videoUpdateDate, user.onOffDictionary, user.integerDictionary, user.iconDictionary,
            user.statusDictionary, user.conditionDictionary, user.ticketDic, user.eventItemDic,
            user.eventByteItemDic, user.eventStringDic, user.eventIslandDic, user.episodeDataDic,
            user.episodeByteDataDic, user.adventureDataDic, user.adventureByteDataDic,
            user.eventChildrenCellDic, user.eventNewschoolDialogList, user.conversionEventDic,
            user.isShowFeaturedDictionary, user.featuredCountDictionary, user.minScoreCount,
            user.tutorialCount, user.tipIndex, user.kiddingIndex, user.beforeItem, user.beforePetExpItem,
            user.saveVersion, user.version, user.inviteCode, user.charDictionary, user.charNewDictionary,
            user.charSkinSelectDictionary, user.charSkinIsUnlockDictionary, user.mapDictionary,
            user.rizudoDictionary, user.buttonSkinDictionary, user.emoticonDictionary,
            user.emoticonSlotDictionary, user.furnitureDictionary, user.furnitureSelectDictionary,
            user.itemDictionary, user.petExpItemDictionary, user.bonusDictionary, user.favoriteList,
            user.petDictionary, user.petSkinSelectDictionary, user.petLevelDictionary, user.petAwakenDic,
            user.customCharacterUnlockDic, user.customCharacterDic, user.customFavoriteDic,
            user.randomCustomList, user.petCustomUnlockDic, user.petCustomDic, user.petCustomFavoriteDic,
            user.randomCharacterList, user.randomNextCharacter, user.randomTotalCount, user.randomPetList,
            user.mysteryItemList, user.gachaItemList, user.slotItemList, user.goldSlotList,
            user.crystalSlotItemList, user.custompointSlotItemList, user.nextPopupRewardList,
            user.customPointRewardPatternList, user.eventRewardItemList, user.eventSeasonPatternList,
            user.purchaseItemList, user.limitedCouponList, user.missionLevelDictionary,
            user.dailyMissionDataList, user.weeklyMissionDataList, user.characterMissionDictionary,
            user.missionSetDataDic, user.missionSetRewardDataDic, user.missionDailyCompleteDate,
            user.missionDailyCompleteCount, user.isGetDailyMissionReward, user.weeklyMissionIndex,
            user.weeklyMissionUpdateDate, user.nextWeeklyMissionDay, user.missionWeeklyNowSet,
            user.isCompleteWeeklySet, user.worldStageDic, user.worldStageCloudDic, user.worldStageRewardDic,
            user.worldStageTrophyDic, user.worldStageNewDic, user.upgradeDictionary, user.stageModeLevelDic,
            user.dungeonCompletionDictionary, user.teamLevelDictionary, user.teamExpDictionary,
            user.teamSlotDictionary, user.teamBestDictionary, user.charTitleDictionary,
            user.charTitleRewardDictionary, user.charTitleSelectDictionary, user.charTitleMissionDictionary);
    }

private:
    template <class... T> void all(T&... values) { (set(values), ...); }

    void set(bool& value) { value = true; }
    void set(std::string& value) { value = "text " + std::to_string(++last); }
    void set(std::uint8_t& value) { value = static_cast<std::uint8_t>(++last); }
    template <class T> void set(std::optional<T>& value) { set(value.emplace()); }
    template <class T>
    requires std::is_arithmetic_v<T>
    void set(T& value) { value = 1'000'000 + ++last; }
    template <class T>
    requires std::is_enum_v<T>
    void set(T& value)
    {
        const auto all = enumValues<T>();
        value = all[static_cast<std::size_t>(++last) % all.size()];
    }
    void set(KEY_CODE& value) { value = static_cast<KEY_CODE>('a' + ++last % 26); }
    void set(CharacterMissionData& value) { set(value.nowCount); }

    // A family has at most 234 parts, and there are four outfits.
    template <class K, class V> void set(std::map<K, V>& dictionary)
    {
        if constexpr (std::is_same_v<K, std::string>)
            for (int i = 0; i < 13; ++i) set(dictionary["k" + std::to_string(i)]);
        else if constexpr (std::is_same_v<K, std::uint8_t>)
            for (int i = 0; i < (std::is_arithmetic_v<V> ? 234 : 4); ++i)
                set(dictionary[static_cast<std::uint8_t>(i)]);
        else
            for (const K key : enumValues<K>()) set(dictionary[key]);
    }
    template <class T> void set(std::vector<T>& list)
    {
        list.resize(sizeof(T) == 1 || std::is_enum_v<T> ? 50 : 20);
        for (T& item : list) set(item);
    }

    int last = 0;
};
