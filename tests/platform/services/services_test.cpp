#include "engine/layout.h"
#include "engine/visuals.h"
#include "game/platform/account.h"
#include "game/platform/partners/PlanetArcade.h"
#include "game/platform/purchases/purchases.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/platform/services/GameCenter.h"
#include "game/platform/services/boards.h"
#include "game/profile/SaveData.h"
#include "tests/platform/scripted_phone.h"
#include "tests/support/Setting.h"
#include "tests/support/game_test.h"

#include <fstream>

namespace {
class Services : public GameTest
{
protected:
    static void report(MODE_ID mode, int score)
    {
        hub().SelectMode = mode;
        GameCenter::ReportScore(score);
        hub().SelectMode = MODE_ID::NORMAL;
    }
    static int onBoard(MODE_ID mode)
    {
        return GamesServices::Instance()
            ->bestScore(*std::ranges::find(boards(), mode, &Board::mode))
            .value_or(0);
    }
    bool saveToCloud()
    {
        return open("settings") && open("save") && open("yes") &&
               waitFor([&] { return shows("was saved"); }) && open("ok") && closePopups();
    }
    bool loadFromCloud(std::string_view outcome = "Restore complete")
    {
        return open("settings") && open("load") && open("yes") && open("yes") &&
               waitFor([&] { return shows(outcome); });
    }
};

TEST_F(Services, ScoresWaitForTheSignInAndTheBoardsKeepTheBest)
{
    for (const auto& [mode, score] : {std::pair{MODE_ID::NORMAL, 300},
                                      {MODE_ID::NORMAL, 120},
                                      {MODE_ID::TIME_ATTACK, 5000},
                                      {MODE_ID::TIME_ATTACK, 4137},
                                      {MODE_ID::TIME_ATTACK, 6000},
                                      {MODE_ID::DRIBBLE, 44},
                                      {MODE_ID::TIME_ATTACK, 0},
                                      {MODE_ID::THIEF, 150},
                                      {MODE_ID::DRAGON, 900},
                                      {MODE_ID::STAGE, 3}})
        report(mode, score);
    EXPECT_EQ(onBoard(MODE_ID::NORMAL), 0);
    flushSave();
    ASSERT_TRUE(restart());
    ASSERT_TRUE(open("ranking"));
    ASSERT_TRUE(waitFor([&] { return shows("0:41.37"); }));
    EXPECT_EQ(onBoard(MODE_ID::NORMAL), 300);
    EXPECT_EQ(onBoard(MODE_ID::DRIBBLE), 44);
    EXPECT_EQ(onBoard(MODE_ID::THIEF), 99);
    EXPECT_EQ(user().uploadBestScore + user().uploadStageScore, 0);

    for (const auto& [mode, score] : {std::pair{MODE_ID::NORMAL, 400},
                                      {MODE_ID::NORMAL, 50},
                                      {MODE_ID::TIME_ATTACK, 4000},
                                      {MODE_ID::TIME_ATTACK, 5000}})
        report(mode, score);
    wait(0.1f);
    ASSERT_TRUE(restart());
    EXPECT_EQ(onBoard(MODE_ID::NORMAL), 400);
    EXPECT_EQ(onBoard(MODE_ID::TIME_ATTACK), 40'000);

    const std::filesystem::path file = world().preferences().location() / "account/records/preferences";
    std::fstream(file).seekp(23).put('x'); // in the checksum
    ASSERT_TRUE(restart());
    EXPECT_EQ(onBoard(MODE_ID::NORMAL), 400) << "it could still be read";
    forgetLoggedErrors();
}

// Another profile's game may wait for them.
TEST_F(Services, BoardsThatCannotBeWrittenAreLetGoAndTheNextReportTriesAgain)
{
    const std::filesystem::path obstacle =
        world().preferences().location() / "account/records/preferences.new";
    std::filesystem::create_directories(obstacle);
    const auto unlock = [&](const char* achievement) {
        GamesServices::Instance()->unlockAchievement(achievement);
        wait(0.1f);
        usleep(10'000); // mostly it is written by then
        wait(0.1f);
        std::shared_ptr<Preferences> book;
        EXPECT_TRUE(waitFor([&] {
            book = openAccountBook("records");
            return book->barred() == Preferences::Barred::no;
        }));
        return book->has(achievement);
    };
    EXPECT_FALSE(unlock("first"));
    std::filesystem::remove(obstacle);
    EXPECT_TRUE(unlock("second"));
    forgetLoggedErrors();
}

TEST_F(Services, AWaitingScoreGoesAlongWithAWorseOne)
{
    report(MODE_ID::WAVE, 90);
    ASSERT_TRUE(open("settings") && open("achievements") && waitFor([&] { return shows("/ 24"); }));
    report(MODE_ID::WAVE, 10);
    EXPECT_EQ(onBoard(MODE_ID::WAVE), 90);
    EXPECT_EQ(user().uploadWaveScore, 0);
}

TEST_F(Services, AchievementsNeedASignInThatMayFail)
{
    {
        const Setting failing("VANTREL_SIGN_IN", "0");
        ASSERT_TRUE(open("settings") && open("achievements"));
        ASSERT_TRUE(waitFor([&] { return shows("Login Error"); }));
        GameCenter::CheckAchievement();
        EXPECT_FALSE(GamesServices::Instance()->isUnlocked(achievements()[0].id));
    }
    ASSERT_TRUE(open("ok") && open("achievements"));
    ASSERT_TRUE(waitFor([&] { return shows("/ 24"); }));
    EXPECT_TRUE(GamesServices::Instance()->isUnlocked("achievement_best_500"));
    EXPECT_FALSE(GamesServices::Instance()->isUnlocked("achievement_best_550"));
}

TEST_F(Services, ACloudTextThatIsNoSaveIsRefusedAndAnEmptyOneChangesNothing)
{
    ASSERT_TRUE(open("settings") && open("load") && open("yes"));
    ASSERT_TRUE(waitFor([&] { return isShown("yes"); }));
    EXPECT_FALSE(canTap("yes")) << "a finger that taps on doesn't answer the second question";
    ASSERT_TRUE(open("yes"));
    ASSERT_TRUE(waitFor([&] { return shows("Save Data Empty"); }) && open("ok"));
    EXPECT_TRUE(canTap("load"));

    const std::string whole = SaveData::Instance()->getSaveData();
    for (const std::string& text :
         {whole.substr(0, whole.size() / 2), std::string("aGVsbG8="), std::string("<html>")}) {
        if (const auto cloud = openAccountBook("vantrel_savedata")) {
            cloud->set("vantrel_savedata", text);
            cloud->save();
        }
        ASSERT_TRUE(restart() && open("settings") && open("load") && open("yes") && open("yes"));
        EXPECT_TRUE(waitFor([&] { return shows("couldn't be loaded"); }));
        EXPECT_TRUE(open("ok") && canTap("load")) << "the game goes on";
        phoneTells("loadCompleteData", text);
    }
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins);

    ScriptedPhone::install().isOnline = false;
    ASSERT_TRUE(open("settings") && open("save"));
    EXPECT_FALSE(isShown("yes"));
}

TEST_F(Services, ADamagedCloudCopyIsReadAllTheSameAndWholeAgain)
{
    const std::filesystem::path folder = world().preferences().location() / "account/vantrel_savedata";
    const std::filesystem::path file = folder / "preferences";
    ASSERT_TRUE(saveToCloud());
    const std::function<void()> faults[] = {
        [&] { std::fstream(file).seekp(23).put('x'); }, // in the checksum
        [&] { std::fstream(file).seekp(5000).put('!'); },
        [&] { std::filesystem::resize_file(file, 300); },
        [&] { std::filesystem::remove(file); },
    };
    for (const auto& damage : faults) {
        damage();
        user().coinCount = 1;
        user().updateCoinCount(true);
        EXPECT_TRUE(loadFromCloud() && restart());
        EXPECT_EQ(user().coinCount, coins);
        damage();
        EXPECT_TRUE(saveToCloud());
    }
    std::fstream(file).seekp(5000).put('!');
    const auto filesOf = [&] { return std::distance(std::filesystem::directory_iterator(folder), {}); };
    const auto before = filesOf();
    for (int tries = 0; tries < 3; ++tries) EXPECT_TRUE(loadFromCloud() && restart());
    EXPECT_EQ(filesOf(), before + 1) << "one copy of one damage";
    forgetLoggedErrors();
}

TEST_F(Services, ALoadReplacesTheOldProfileForGoodOrNotAtAll)
{
    ASSERT_TRUE(saveToCloud());
    user().coinCount = 1;
    user().updateCoinCount(true);
    ASSERT_TRUE(close());
    const std::filesystem::path folder = world().preferences().location();
    std::filesystem::create_directory(folder / "preferences.new"); // in the way of every save
    ASSERT_TRUE(loadFromCloud("couldn't be loaded") && closePopups());
    std::filesystem::remove(folder / "preferences.new");
    EXPECT_TRUE(close() && restart());
    EXPECT_EQ(user().coinCount, 1);

    ASSERT_TRUE(loadFromCloud());
    std::filesystem::remove(folder / "preferences"); // what stands in for it isn't the old profile
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, coins);
    forgetLoggedErrors();
}

TEST_F(Services, ANewProfileThatStandsInForOneThatCannotBeOpenedTakesNothing)
{
    ASSERT_TRUE(saveToCloud());
    const std::filesystem::path file = world().preferences().location() / "preferences",
                                aside = file.string() + "-aside";
    std::filesystem::rename(file, aside);
    std::filesystem::create_directory(file);
    ASSERT_TRUE(restart() && closePopups());
    EXPECT_TRUE(open("settings") && open("save") && open("yes") &&
                waitFor([&] { return shows("couldn't be saved"); }));
    EXPECT_TRUE(open("ok") && type("coupon", "CLIMBING") && waitFor([&] { return shows("can't be used"); }));
    EXPECT_TRUE(open("ok") && open("restore") && waitFor([&] { return shows("wasn't completed"); }));
    buyItem(INAPP_ID::GEM_04, {});
    EXPECT_TRUE(shows("wasn't completed"));

    std::filesystem::remove(file);
    std::filesystem::rename(aside, file);
    ASSERT_TRUE(restart() && loadFromCloud() && restart());
    EXPECT_EQ(user().coinCount, coins);
    forgetLoggedErrors();
}

TEST(CloudCopy, ASaveTravelsToASecondProfile)
{
    const TemporaryFolder account;
    const Setting shared("VANTREL_ACCOUNT_FOLDER", account.path);
    {
        SampleGame first;
        user().coinCount = 4321;
        user().updateCoinCount(false);
        ASSERT_TRUE(first.open("settings") && first.open("save") && first.open("yes"));
        ASSERT_TRUE(first.waitFor([&] { return first.shows("was saved"); }));
    }
    SampleGame second({.isSettled = false});
    ASSERT_TRUE(second.open("settings") && second.open("load") && second.open("yes") && second.open("yes"));
    ASSERT_TRUE(second.waitFor([&] { return second.shows("Restore complete"); }));
    user().updateCoinCount(true); // of the old profile
    ASSERT_TRUE(second.restart());
    EXPECT_EQ(user().coinCount, 4321);
    EXPECT_EQ(user().BestScore, SampleGame::bestScore);
}

TEST_F(Services, TheContestAnswersEverySubmission)
{
    PlanetArcade& page = world().screen().addChild("contest").add<PlanetArcade>();
    Layout(page).label(page.txtResult, "", {});
    PlanetArcadeSubmitScore& contest = *PlanetArcadeSubmitScore::GetInstance();
    contest.CallAndroidPlanetArcadeSDK();
    contest.PlanetArcadeSDKSubmitScore(120, 3);
    contest.PlanetArcadeSDKSubmitScore(90, 8);
    wait(0.1f);
    EXPECT_EQ(page.txtResult->text(), "SubmitCallback = true\nSubmitCallback = true\n");
    EXPECT_EQ(openAccountBook("contest")->number("clientId_main"), 120);
}
}
