#include "game/core/records/characters.h"
#include "game/kit/AdManager.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/Setup.h"
#include "game/platform/settings.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

namespace {
class AskedAgain : public GameTest
{
protected:
    AskedAgain() : GameTest({.language = "ko"}) {}
};

TEST_F(AskedAgain, EveryQuestionForAVideoIsAnsweredOnce)
{
    std::map<VIDEO_TYPE, int> answers;
    for (const VIDEO_TYPE type : {VIDEO_TYPE::bonus, VIDEO_TYPE::buff, VIDEO_TYPE::buff})
        AdManager::getInstance()->isLoadedVideoAd(type, {&hub(), [&, type](bool) { ++answers[type]; }});
    wait(0.5f);
    EXPECT_EQ(answers[VIDEO_TYPE::bonus], 1);
    EXPECT_EQ(answers[VIDEO_TYPE::buff], 2);
}

TEST_F(AskedAgain, ASecretOfWrongLengthIsReplacedByOneValue)
{
    const Setting tooShort("VANTREL_SOME_KEY", "short");
    const std::string first = secretSetting("some_key", "abcdefgh", 16);
    EXPECT_EQ(first.size(), 16u);
    EXPECT_EQ(secretSetting("some_key", "abcdefgh", 16), first);
}

TEST_F(AskedAgain, KoreanBringsItsCharactersBack)
{
    for (const std::string language : {"ko", "en", "ko"}) {
        world().find<::Setup>()->invoke("DeviceLanguages", language);
        for (const CHAR_ID charID : {CHAR_ID::CHAR_ALCHEMIST, CHAR_ID::CHAR_DRAGONHUNTER})
            EXPECT_EQ(hub().CharacterPath.at(charID).isActive, language == "ko");
    }
}

TEST_F(AskedAgain, ARequestForAReviewIsAnsweredOnScreen)
{
    AndroidPluginManager::GetInstance()->AndroidPluginReview();
    wait(0.5f);
    EXPECT_FALSE(hub().popupUIList.empty());
}
}
