#include "engine/audio.h"
#include "game/events/chuseok2022/missions.h"
#include "tests/support/game_test.h"

namespace chuseok2022 {
namespace {

class Chuseok2022 : public GameTest
{
protected:
    // Hurries the judge, and presses what comes after his line.
    bool reply(std::string_view button) { return open("skip") && open(button); }

    void takeRewards(const std::vector<Reward>& rewards)
    {
        for (const Reward& reward : rewards) {
            ASSERT_TRUE(takeReward());
            EXPECT_TRUE(isOwned(reward));
        }
    }
};

TEST_F(Chuseok2022, TheNoticeLeadsToItUntilItsLastDay)
{
    for (const unsigned day : {30, 31}) {
        ASSERT_TRUE(setDate(2022, 10, day));
        openScreen("notice");
        ASSERT_TRUE(open("window/event"));
        EXPECT_EQ(isShown("story"), day == 30);
    }
}

TEST_F(Chuseok2022, NineStoriesLeadToTheLastReward)
{
    lights.set(27 * 200 + 200);
    openScreen("chuseok2022");
    for (int level = 0; level < MAX_LEVEL; ++level) {
        ASSERT_TRUE(open("story"));
        for (int set = 0; set < MAX_STAGE; ++set) ASSERT_TRUE(reply("rightAnswer")) << level;
        EXPECT_FALSE(isOwned(storyRewards(level).back()));
        ASSERT_TRUE(reply("complete"));
        EXPECT_FALSE(completeStory());
        takeRewards(storyRewards(level));
    }
    EXPECT_FALSE(isShown("story"));
    ASSERT_TRUE(open("missions") && open("CHUSEOK_EVENT_ITEM/claim"));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(isOwned(Reward::character(CHAR_ID::CHAR_BONGSANTAL)));
    EXPECT_EQ(lights.get(), 0);
    EXPECT_EQ(jars.get(), 50);
}

TEST_F(Chuseok2022, AWrongAnswerIsPaidAndStaysLocked)
{
    lights.set(599);
    openScreen("chuseok2022");
    ASSERT_TRUE(open("story") && reply("wrongAnswer") && reply("retry"));
    back();
    EXPECT_TRUE(isShown("stagePanel")) << "the back key waits for the judge";
    ASSERT_TRUE(open("stagePanel/close"));
    EXPECT_FALSE(hub().isLoading);

    ASSERT_TRUE(restart());
    openScreen("chuseok2022");
    ASSERT_TRUE(open("story") && waitFor([this] { return canTap("rightAnswer"); }));
    EXPECT_FALSE(canTap("wrongAnswer"));
    ASSERT_TRUE(open("rightAnswer") && waitFor([this] { return isShown("rightAnswer"); }));
    EXPECT_EQ(lights.get(), 199);
    EXPECT_FALSE(wasWrong.get() || canTap("rightAnswer") || canTap("wrongAnswer"));
    back();
    EXPECT_TRUE(hub().popupUIList.empty());
    EXPECT_EQ(hub().SelectMode, MODE_ID::NORMAL);
}

TEST_F(Chuseok2022, AMissionPaysOneTargetAtEachPress)
{
    user().setEventStringData(EVENT_STRING_ID::EVENT_CHUSEKO2022_MISSON, "damaged");
    lights.set(900);
    EXPECT_FALSE(checkCompleteMission()) << "the lights are for the stories";
    hub().gameScore.score = 4100;
    hub().gameScore.isWinPvp = true;
    hub().gameScore.teamTokens = 620;
    updateChuseok2022ModeMission();
    openScreen("chuseok2022");
    ASSERT_TRUE(open("missions") && open("TOTAL/claim"));
    EXPECT_FALSE(canTap("capsule"));
    ASSERT_TRUE(open("TOTAL/claim"));
    EXPECT_FALSE(canTap("TOTAL/claim") || isShown("CHUSEOK_EVENT_ITEM/claim"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(jars.get(), 100);
    EXPECT_EQ(missionProgress(CHUSEOK2022_MISSION_TYPE::TOTAL), 100);
    EXPECT_EQ(missionProgress(CHUSEOK2022_MISSION_TYPE::PVP_WIN), 1);
    EXPECT_EQ(missionProgress(CHUSEOK2022_MISSION_TYPE::PVP_TEAM), 620);
}

TEST_F(Chuseok2022, CapsulesBringTheSevenSpecialRewardsInOrderAndThenLess)
{
    const auto openOne = [this] {
        jars.set(100);
        closePopups();
        openScreen("chuseok2022-missions");
        return open("capsule") && waitFor([] { return jars.get() == 0; });
    };
    for (int special = 0; special < 7; ++special) {
        int opened = 0;
        while (!isOwned(specialRewards(special).back())) ASSERT_TRUE(++opened <= 13 && openOne());
        EXPECT_GE(opened, 4);
        EXPECT_EQ(capsules.taken.get(), special + 1);
    }
    const auto wealth = [] {
        return user().coinCount + user().gemCount + user().crystalCount + customPoints.get();
    };
    const int before = wealth();
    ASSERT_TRUE(openOne());
    const int won = wealth() - before;
    EXPECT_TRUE(won == 200 || won == 60 || won == 30) << won;
}

TEST_F(Chuseok2022, TheReapersLightsPayForATrial)
{
    const CHAR_ID own = hub().SelectCharacter;
    ASSERT_TRUE(open("newsMenu") && open("chuseok2022"));
    EXPECT_EQ(world().audio().music(), "pumpkinvillage_bgm_calm");
    ASSERT_TRUE(open("dailyPlays/play") && climb(150));
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_KOREAREAPER);
    EXPECT_EQ(hub().SelectMap, MAP_ID::MAP_FOLKPAINTING);
    ASSERT_TRUE(finishRun());
    wait(1);
    const int found = lights.get();
    EXPECT_TRUE(found >= 30 && found == hub().limitedItemCount) << found;
    EXPECT_GE(missionProgress(CHUSEOK2022_MISSION_TYPE::TOTAL), 150);
    ASSERT_TRUE(open("multiply") && watchAdvert());
    EXPECT_EQ(lights.get(), 2 * found);

    lights.add(600);
    ASSERT_TRUE(open("home") && open("newsMenu") && open("chuseok2022") && open("story"));
    EXPECT_EQ(hub().SelectCharacter, own);
    for (int set = 0; set < MAX_STAGE; ++set) ASSERT_TRUE(reply("rightAnswer"));
    ASSERT_TRUE(reply("complete"));
    takeRewards(storyRewards(farmhand));
    ASSERT_TRUE(nextDay());
    EXPECT_EQ(plays.left(), 9) << "only a video gives plays back";
}
}
}
