#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/custom_parts.h"
#include "game/core/ids/missions.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"
#include "game/core/ids/rewards.h"
#include "game/core/singleton.h"
#include "game/localisation/text.h"
#include <string>
#include <string_view>

// The player's language, and the texts that several screens share or that exist in all languages. Any
// identifier may be asked for, also one that came from another player's game: what has no text gives an empty
// one.
class LanguageMgr : public Singleton<LanguageMgr>
{
public:
    LANGUAGE_TYPE LanguageType = LANGUAGE_TYPE::LANGUAGE_KOREAN;
    int ShareImageNumber = 0; // the picture that is shared, after the title logo

    // Chooses the language for a locale such as "ko_KR" or "zh-Hans-CN", and stores it.
    void AppLanguageType(std::string_view country);
    int getLanguageIndex() const { return number(LanguageType); }
    std::string getLanguageCode() const; // ends the names of some pictures with text
    std::string getEmpty() const;

    // Names of what the catalogues hold
    std::string getCharacterName(CHAR_ID charID, int skinIndex) const;
    std::string getPetName(PET_ID petID) const;
    std::string getMapName(MAP_ID mapID) const;
    std::string getRizudoName(RIZUDO_ID rizudoID) const;
    std::string getButtonSkinName(BUTTON_SKIN_ID buttonSkinID) const;
    std::string getCharacterTitle(CHAR_ID charID, std::string_view key) const; // empty when there is none
    std::string getEmoticonName(EMOTICON_ID emoticonID) const;
    std::string getFurnitureName(FURNITURE_ID furnitureType,
                                 std::string_view furnitureID) const; // by its key
    std::string getFurnitureTypeName(FURNITURE_ID furnitureType) const;
    std::string getItemName(ITEM_ID itemID) const;
    std::string getItemLockName(ITEM_ID itemID) const; // while its owner isn't known
    std::string getPetExpItemName(PET_EXP_ITEM_ID petExpItemID) const;
    std::string getPetExpItemLockName(PET_EXP_ITEM_ID petExpItemID) const;
    std::string getMissionSetName(MISSION_SET_ID missionSetID) const;
    std::string getModeName(MODE_ID modeID) const;
    std::string getDungeonName(DUNGEON_ID dungeonID) const;
    std::string getDungeonLevelName(DUNGEON_LEVEL dungeonLevel) const;
    std::string getPveSkillName(int skill) const;
    std::string getPveHeroRankName(int rank) const;

    // Parts of the custom character and pet: outside Korea, all parts of a kind have one name
    std::string getCustomBodyName(CUSTOM_SKIN_ID skinID) const;
    std::string getCustomHairName(CUSTOM_HAIR_ID hairID) const;
    std::string getCustomFaceName(CUSTOM_FACE_ID faceID) const;
    std::string getCustomTopName(CUSTOM_TOP_ID topID) const;
    std::string getCustomPantsName(CUSTOM_PANTS_ID pantsID) const;
    std::string getCustomShoesName(CUSTOM_SHOES_ID shoesID) const;
    std::string getCustomAccessoryName(CUSTOM_ACCESSORY_ID accessoryID) const;
    std::string getCustomAccessory2Name(CUSTOM_ACCESSORY2_ID accessory2ID) const;
    std::string getCustomWingName(CUSTOM_WING_ID wingID) const;
    std::string getCustomBestName(CUSTOM_BEST_ID bestID) const;
    std::string getCustomEffectName(CUSTOM_EFFECT_ID effectID) const;
    std::string getPetCustomBodyName(PET_CUSTOM_SKIN_ID skinID) const;
    std::string getPetCustomHairName(PET_CUSTOM_HAIR_ID hairID) const;
    std::string getPetCustomFaceName(PET_CUSTOM_FACE_ID faceID) const;
    std::string getPetCustomTopName(PET_CUSTOM_TOP_ID topID) const;
    std::string getPetCustomAccessoryName(PET_CUSTOM_ACCESSORY_ID accessoryID) const;
    std::string getPetCustomWingName(PET_CUSTOM_WING_ID wingID) const;

    // Popups
    std::string getTitle() const;
    std::string getRestorePopup() const;
    std::string getRestoreImportantText() const;
    std::string getExitTitleText() const;
    std::string getExitDescriptionText() const;
    std::string getMissionDescriotion(MAIN_MISSION_TYPE missionType) const;
    std::string getCharacterMissionName() const;
    std::string getEventNewyear2021QuestionText(int questionID) const;

    // Online matches
    std::string getRequestRematch() const;
    std::string getResponseRematch() const;
    std::string getPlayerLeaveRoom() const;
    std::string getEnemyLeaveRoom() const;
    std::string getConnectingRoom() const;
    std::string getDisconnectPVP() const;

    // Results
    std::string getStatusTitle(int level) const; // from 1 to 18
    std::string getNextRewardText(NEXT_POPUP_REWARD reward, int value) const;
    std::string getTipText(TIP_TYPE type) const;
    std::string getKiddingText(KIDDING_TYPE type) const;

    // What the player shares: an invitation, or the score of the mode just played. A time attack's score is a
    // time in hundredths of a second.
    std::string GetShareMessage() const;
    std::string GetFaceBookMessage(int nRanking, int score) const;

    // Pictures that carry text
    std::string LanguageMainTitleString(LANGUAGE_TYPE language); // also chooses the picture to share
    std::string LanguageTutorialStringLeft(LANGUAGE_TYPE language) const;
    std::string LanguageTutorialStringRight(LANGUAGE_TYPE language) const;
    std::string LanguageLock() const;
    std::string getReviewPopupButton(LANGUAGE_TYPE language) const;
    std::string getReviewPopupText(LANGUAGE_TYPE language) const;
    std::string getPvpResultRematchText() const;
};
