#include "engine/device.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/spare_texts.h"
#include "game/profile/SaveData.h"
#include "tests/support/Setting.h"
#include <gtest/gtest.h>

namespace {

class LanguageTest : public testing::Test
{
protected:
    World world;
    LanguageMgr& languages = *LanguageMgr::Instance();
};

}

TEST_F(LanguageTest, TheLanguageFollowsTheDevice)
{
    using enum LANGUAGE_TYPE;
    const std::pair<const char*, LANGUAGE_TYPE> cases[] = {
        {"ko_KR", LANGUAGE_KOREAN},
        {"ko", LANGUAGE_KOREAN},
        {"KO", LANGUAGE_ENGLISH_US},
        {"en_GB", LANGUAGE_ENGLISH_US},
        {"pt_BR", LANGUAGE_PORTUGAL},
        {"de_AT", LANGUAGE_GERMAN},
        {"zh_CN", LANGUAGE_CHINESE_SCH},
        {"zh-Hans-CN", LANGUAGE_CHINESE_SCH},
        {"zh-Hans-HK", LANGUAGE_CHINESE_SCH},
        {"zh_TW", LANGUAGE_CHINESE_TCH},
        {"zh-Hant-TW", LANGUAGE_CHINESE_TCH},
        {"nl_NL", LANGUAGE_ENGLISH_US},
        {"", LANGUAGE_ENGLISH_US},
        {"k", LANGUAGE_ENGLISH_US},
    };
    for (const auto& [locale, language] : cases) {
        languages.AppLanguageType(locale);
        EXPECT_EQ(languages.LanguageType, language) << locale;
        EXPECT_EQ(SaveData::Instance()->getData(SAVE_DATA::LANGUAGE_TYPE), std::to_string(number(language)));
    }
}

TEST(Device, TellsItsLanguageWithTheCountry)
{
    for (const auto& [setting, language] : {std::pair{"zh_CN.UTF-8", "zh_CN"},
                                            {"ko_KR.eucKR", "ko_KR"},
                                            {"de_DE@euro", "de_DE"},
                                            {"C.UTF-8", "en"},
                                            {"POSIX", "en"}}) {
        const Setting machine("LC_ALL", setting);
        EXPECT_EQ(deviceLanguage(), language);
    }
}

TEST_F(LanguageTest, WhatThePlayerSeesHasANameInKoreanAndEnglish)
{
    using enum CHAR_ID;
    const auto isNameless = [](CHAR_ID id) {
        return id == CHAR_CUSTOM || id == CHAR_TUTORIALSALEMAN || id >= CHAR_NON ||
               enumName(id).starts_with("CHAR_PET_");
    };
    for (const char* locale : {"ko_KR", "en_US"}) {
        languages.AppLanguageType(locale);
        for (CHAR_ID id : enumValues<CHAR_ID>())
            EXPECT_EQ(languages.getCharacterName(id, 0).empty(), isNameless(id))
                << locale << ' ' << enumName(id);
        for (int pet = 1; pet < number(PET_ID::PET_NON); ++pet) {
            const bool isOwnPet = pet == number(PET_ID::PET_CUSTOM) && !isKorean();
            EXPECT_EQ(languages.getPetName(static_cast<PET_ID>(pet)).empty(), isOwnPet)
                << locale << ' ' << pet;
        }
        for (int map = 0; map < number(MAP_ID::MAP_REDLIGHT); ++map)
            EXPECT_FALSE(languages.getMapName(static_cast<MAP_ID>(map)).empty()) << locale << ' ' << map;
        for (MODE_ID mode : enumValues<MODE_ID>()) EXPECT_FALSE(languages.getModeName(mode).empty());
    }
}

TEST_F(LanguageTest, ASkinGoesByItsOwnNameOrTheCharacters)
{
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_ENGLISH_US;
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_SALESMAN, 9), "Santa Businessman");
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_SALESMAN, 10), "Businessman");
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_BEAR, -1), "Teddy Bear");
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_RUSSIAN;
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_ZEUS, 0), "Зевс");
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_HANI, 0), "");
}

TEST_F(LanguageTest, AnyNumberMayBeAskedForItsName)
{
    for (int stranger : {-1, 500, 1 << 30}) {
        EXPECT_EQ(languages.getCharacterName(static_cast<CHAR_ID>(stranger), 0), "");
        EXPECT_EQ(languages.getPetName(static_cast<PET_ID>(stranger)), "");
        EXPECT_EQ(languages.getMapName(static_cast<MAP_ID>(stranger)), "");
        EXPECT_EQ(languages.getItemLockName(static_cast<ITEM_ID>(stranger)), "");
        EXPECT_EQ(languages.getStatusTitle(stranger), "");
        EXPECT_EQ(languages.getTipText(static_cast<TIP_TYPE>(stranger)), "");
        EXPECT_EQ(languages.getPveSkillName(stranger), "");
    }
    EXPECT_EQ(languages.getPetName(PET_ID::PET_EMPTY), "");
    languages.LanguageType = static_cast<LANGUAGE_TYPE>(99);
    EXPECT_EQ(languages.getPetName(PET_ID::PET_DOG), "Puppy");
}

TEST_F(LanguageTest, AmountsStandInTheTextsOfRewards)
{
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_KOREAN;
    EXPECT_EQ(languages.getNextRewardText(NEXT_POPUP_REWARD::COIN, 100), "100coin을 선물로 주지!");
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_ENGLISH_US;
    EXPECT_EQ(languages.getNextRewardText(NEXT_POPUP_REWARD::GEM, 10), "I'll give you 10 Gems as a gift!");
    // A giggle between asterisks isn't an amount.
    EXPECT_TRUE(languages.getNextRewardText(NEXT_POPUP_REWARD::ELEVATOR, 0).ends_with("* Giggle * "));
    EXPECT_EQ(languages.getNextRewardText(NEXT_POPUP_REWARD::TIP, 3), "");
}

TEST_F(LanguageTest, ThePlayerBoastsWithHisScore)
{
    hub().SelectMode = MODE_ID::NORMAL;
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_KOREAN;
    EXPECT_EQ(languages.GetFaceBookMessage(0, 123),
              "[Vantrel] 내가 무한 모드에서 123점을 달성해 새싹이 되었어!");
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_ENGLISH_US;
    hub().SelectMode = MODE_ID::TIME_ATTACK;
    EXPECT_EQ(languages.GetFaceBookMessage(0, 905),
              "[200TimeMode]I've been called Bud, having achieved 0:09.05 in Vantrel!");
    hub().SelectMode = MODE_ID::THIEF;
    EXPECT_EQ(languages.GetFaceBookMessage(5, 7), "[VANTREL] I achieved 7 points in Stop Thief Mode!");
}

TEST_F(LanguageTest, JokesThatOnlyKoreansGetAreToldInKorea)
{
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_FRENCH;
    EXPECT_EQ(languages.getKiddingText(KIDDING_TYPE::KIDDING_15), "");
    for (int joke = 0; joke < 14; ++joke)
        EXPECT_NE(languages.getKiddingText(static_cast<KIDDING_TYPE>(joke)), "");
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_KOREAN;
    for (int joke = 0; joke < 43; ++joke)
        EXPECT_NE(languages.getKiddingText(static_cast<KIDDING_TYPE>(joke)), "");
}

TEST_F(LanguageTest, TheTitleLogoChoosesThePictureToShare)
{
    EXPECT_EQ(languages.LanguageMainTitleString(LANGUAGE_TYPE::LANGUAGE_CHINESE_TCH), "Hant_title_vantrel");
    EXPECT_EQ(languages.ShareImageNumber, 4);
    EXPECT_EQ(languages.LanguageMainTitleString(LANGUAGE_TYPE::LANGUAGE_FRENCH), "en_title_vantrel");
    EXPECT_EQ(languages.ShareImageNumber, 0);
}

TEST_F(LanguageTest, BritishNamesAreTheAmericanOnesButForAFew)
{
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_ENGLISH_UK;
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_SALESMAN, 0), "Businessman");
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_KID, 0), "Korea young master");
    EXPECT_EQ(languages.getCharacterName(CHAR_ID::CHAR_SHINBI, 0), "");
    EXPECT_EQ(languages.getRizudoName(RIZUDO_ID::BAMBOO), "Bamboo stairs");
}

TEST_F(LanguageTest, PicturesOfNamesExistForSomeLanguagesMapsAndPets)
{
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_PORTUGAL;
    EXPECT_EQ(MapLanguageName(MAP_ID::MAP_TREE), "portugal_name_beanstalk");
    EXPECT_EQ(MapLanguageName(MAP_ID::MAP_CHINA), "portugal_name_");
    languages.LanguageType = LANGUAGE_TYPE::LANGUAGE_FRENCH;
    EXPECT_EQ(PetLanguageName(PET_ID::PET_GEMDUCK), "english_name_gemduck");
    EXPECT_EQ(PetLanguageName(PET_ID::PET_CACTUS), "english_name_dog");
    EXPECT_EQ(PetLanguageName(PET_ID::PET_SUSHI), "english_name_dog");
}
