#include "engine/preferences.h"
#include "game/profile/SaveData.h"
#include "tests/support/game_test.h"

// `--open NAME`, on the player's own profile.
namespace {
class OpenByName : public testing::Test
{
protected:
    void startWith(std::string_view name)
    {
        game.emplace(GameOptions{.profile = folder.path, .language = "en", .seed = 5, .clock = clock});
        player.emplace(*game);
        if (!name.empty()) previewAtStart(*screenNamed(name));
        player->wait(2);
    }

    void playForAWhile() { const SampleGame earlier({.profile = folder.path}); }

    TemporaryFolder folder;
    std::shared_ptr<SetClock> clock = std::make_shared<SetClock>();
    std::optional<Game> game;
    std::optional<Player> player;
};

TEST_F(OpenByName, ANewPlayerGetsTheScreenAloneAndIsAskedForConsentAfterIt)
{
    startWith("settings");
    EXPECT_TRUE(player->canTap("restore"));
    EXPECT_EQ(hub().UIScene, UI_SCENE::UI_START);
    EXPECT_EQ(hub().popupUIList.size(), 1u);
    player->back();
    EXPECT_TRUE(player->isShown("UI/AgreementPopupPrefab"));
}

TEST_F(OpenByName, ConsentWaitsForTheEndOfASearchThatTheScreenBegan)
{
    InProcessRelay relay;
    startWith("match-friends");
    ASSERT_TRUE(player->type("code", "attic") && player->open("start"));
    ASSERT_TRUE(player->waitFor([&] { return player->shows("Room: attic"); }));
    player->wait(1);
    EXPECT_FALSE(player->isShown("UI/AgreementPopupPrefab"));
    ASSERT_TRUE(player->open("exitMatching"));
    EXPECT_TRUE(player->isShown("UI/AgreementPopupPrefab"));
}

TEST_F(OpenByName, TheCheckInOfANewDayDoesNotLieOverTheRunThatAScreenStarts)
{
    playForAWhile();
    clock->advanceDays(1);
    startWith("halloween2023");
    ASSERT_TRUE(player->open("play"));
    player->wait(1);
    EXPECT_TRUE(hub().popupUIList.empty());
    EXPECT_TRUE(player->climb(5));
    EXPECT_FALSE(player->shows("nothing is saved"));

    startWith("");
    EXPECT_EQ(user().getEventByteData(EVENT_BYTE_ID::EVENT_HALLOWEEN2023_CHALLENGE_COUNT), 1);
}

TEST_F(OpenByName, AMadeUpRunLeavesTheProfileAsItWas)
{
    playForAWhile();
    for (const std::string_view name : {"run", "buff", "revive", "thief", "dungeon-ufo", "result-record"}) {
        startWith("");
        const int plays = user().PlayCount, total = user().TotalScore, gems = user().gemCount;
        startWith(name);
        EXPECT_TRUE(player->shows("nothing is saved")) << name;
        ASSERT_TRUE(name != "run" || (player->climb(30) && player->finishRun()));
        user().gemCount -= 50; // as a revive would
        user().store(SAVE_DATA::GEM_COUNT, true);
        EXPECT_TRUE(game->close());

        startWith("");
        EXPECT_EQ(std::tie(user().PlayCount, user().TotalScore, user().gemCount),
                  std::tie(plays, total, gems))
            << name;
    }
}
}
