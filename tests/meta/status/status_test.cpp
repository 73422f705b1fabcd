#include "engine/preferences.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/records/characters.h"
#include "game/kit/StatusData.h"
#include "game/kit/menus.h"
#include "game/kit/photo/StatusHomeSharePopupManager.h"
#include "tests/support/game_test.h"

class Status : public GameTest
{
protected:
    // To so many characters that count; the others have no score.
    static void giveBest(int count, int best)
    {
        for (const auto& [charID, character] : hub().CharacterPath) {
            const bool counts =
                !hub().getIsInvisibleCharacter(charID) && charID != CHAR_ID::CHAR_RANDOMCHARACTER;
            user().charBestDictionary.set(charID, counts && count-- > 0 ? best : 0);
        }
    }
};

TEST_F(Status, MedalsCountFromTheirRankUp)
{
    struct Case
    {
        int count, best, level;
    };
    for (const auto [count, best, level] : {Case{200, 50, 0},
                                            {14, 100, 0},
                                            {200, 100, 1},
                                            {30, 300, 2},
                                            {200, 499, 3},
                                            {70, 500, 4},
                                            {100, 500, 5},
                                            {150, 700, 6},
                                            {199, 1000, 6},
                                            {200, 2000, 7}}) {
        giveBest(count, best);
        EXPECT_EQ(StatusData::getMedalLevel(), level) << count << " at " << best;
        EXPECT_EQ(StatusData::getCharacterMedalCount(), count);
    }
    user().charBestDictionary.set(CHAR_ID::CHAR_RANDOMCHARACTER, 2500);
    EXPECT_EQ(StatusData::getCharacterMedalCount(MEDAL_TYPE::DUZAZIDE), 200);
}

TEST_F(Status, TheLastTierTakesEveryPoint)
{
    int all = 0;
    for (int type = 0; type <= static_cast<int>(STATUS_TYPE::MODE_DRIBBLE); ++type)
        all += StatusData::getStatusPoint(static_cast<STATUS_TYPE>(type), StatusData::MAX_STATUS_LEVEL);
    for (const auto& [points, level] : {std::pair{79, 0}, {80, 1}, {all - 1, 16}, {all, 17}})
        EXPECT_EQ(StatusData::getStatusLevel(points), level) << points;
}

TEST_F(Status, ShowsRecordsAndTierAndPutsItsBadgeOut)
{
    hub().isFirstGame = false;
    giveBest(15, 150);        // 30 points
    user().BestScore = 150;   // 10
    user().TotalScore = 5000; // 15
    user().TimeScore = 1950;  // 60
    user().DribbleScore = 300;
    user().updateOnOff(ONOFF_ID::IS_NEW_STATUS, false, true);
    EXPECT_EQ(badgeOf(designedRow(Entry::status)), Badge::Notice);
    ASSERT_TRUE(open("status"));
    EXPECT_EQ(StatusData::getStatusScorePoint(), 115);
    EXPECT_EQ(textOf("statusLabel"), "ROOKIE");
    EXPECT_EQ(textOf("timeStatus/score"), "19.5");
    EXPECT_FALSE(isShown("modeLock"));

    ASSERT_TRUE(open("timeStatus"));
    EXPECT_EQ(textOf("record/score"), "19.50");
    EXPECT_TRUE(isShown("level6/marker"));
    EXPECT_EQ(textOf("level7"), "18.00 70");
    back();
    EXPECT_TRUE(canTap("tiers"));

    ASSERT_TRUE(restart());
    hub().isFirstGame = false;
    EXPECT_EQ(badgeOf(designedRow(Entry::status)), Badge::None);
}

TEST_F(Status, KeepsTheModesBackUntilTheyAreOpen)
{
    user().TotalScore = 4999;
    ASSERT_TRUE(open("status"));
    EXPECT_TRUE(shows("4,999/5,000"));
    EXPECT_FALSE(canTap("waveStatus"));
}

TEST_F(Status, LeadsFromAModesRatingToTheListOfModesAndItsScreen)
{
    ASSERT_TRUE(open("subMenu") && open("room") && open("trophies") && open("waveStatus") &&
                open("playMode"));
    EXPECT_TRUE(canTap("WAVE"));
    ASSERT_TRUE(open("modeScreen"));
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_SELECT_MODE);
    EXPECT_EQ(hub().SelectMode, MODE_ID::WAVE);
    EXPECT_FALSE(hub().statusModeID);
    EXPECT_FALSE(isShown("homeBg"));
}

TEST_F(Status, RanksCharactersButNoPets)
{
    giveBest(2, 300);
    for (const auto& [charID, character] : hub().CharacterPath)
        if (character.unlockType == UNLOCK_TYPE::CHAR_PET) user().charBestDictionary.set(charID, 900);
    user().charTotalDictionary.set(CHAR_ID::CHAR_RANDOMCHARACTER, 9'000'000);
    ASSERT_TRUE(open("status") && open("bestTab"));
    EXPECT_EQ(textOf("place1"), "300");
    EXPECT_FALSE(isShown("place3"));
    ASSERT_TRUE(open("totalTab"));
    EXPECT_EQ(textOf("place1"), "9,000,000");
    EXPECT_EQ(find("place1/icon")->get<Sprite>()->spriteName(),
              hub().CharacterPath.at(CHAR_ID::CHAR_RANDOM).aniName.iconName());
}

TEST_F(Status, IsPhotographedAndShared)
{
    ASSERT_TRUE(open("status") && tap("topUI/share"));
    back(); // the photographer isn't sent away
    ASSERT_TRUE(waitFor([this] { return isShown("print"); }));
    ASSERT_TRUE(open("share"));
    int pictures = 0;
    for (const auto& file : std::filesystem::directory_iterator(world().preferences().location()))
        pictures += file.path().extension() == ".png";
    EXPECT_EQ(pictures, 1);
}

TEST(Photo, LiesWithinTheScreen)
{
    for (const auto& [height, taken] :
         {std::pair{1440.0f, 1260}, {1332.0f, 1255}, {1280.0f, 1180}, {1152.0f, 1059}}) {
        const PhotoBand band = photoBand(SHARE_TYPE::HOME, {720, height});
        EXPECT_EQ(band.height, taken);
        EXPECT_GE(band.bottom, -height / 2);
    }
}

TEST(RecordGrades, BeginAtTheirThresholdsAndATimeCountsDownwards)
{
    using enum STATUS_TYPE;
    struct Case
    {
        STATUS_TYPE type;
        int record, grade;
    };
    for (const auto [type, record, grade] : {Case{BEST, 299, 0},
                                             {BEST, 300, 1},
                                             {MODE_THIEF, 25, 3},
                                             {PVP, 1000, 4},
                                             {MODE_TIME, 0, 0},
                                             {MODE_TIME, 3000, 1},
                                             {MODE_TIME, 1900, 3},
                                             {MODE_TIME, 1899, 4},
                                             {MODE_BATTLE, 9999, 0}})
        EXPECT_EQ(StatusData::getRecordGrade(type, record), grade) << number(type) << ' ' << record;
}
