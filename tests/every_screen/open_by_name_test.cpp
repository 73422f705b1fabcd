#include "engine/preferences.h"
#include "game/events/christmas2020/boxes.h"
#include "game/events/christmas2020/event.h"
#include "game/profile/SaveData.h"
#include "tests/support/game_test.h"

#include <fstream>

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

TEST_F(OpenByName, AMadeUpRunTakesNothingAndWritesNothing)
{
    playForAWhile();
    startWith("christmas2020-mission");
    ASSERT_TRUE(player->shows("nothing is saved"));
    const auto files = [&] {
        std::map<std::filesystem::path, std::string> found;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(folder.path)) {
            if (!entry.is_regular_file()) continue;
            std::ifstream file(entry.path());
            found[entry.path()] = {std::istreambuf_iterator<char>(file), {}};
        }
        return found;
    };
    const auto before = files();
    player->wait(3);
    player->climb(christmas2020::missionScore());
    ASSERT_TRUE(player->waitFor([&] { return player->isShown("box0"); }));
    EXPECT_TRUE(christmas2020::isBoxDue());

    ASSERT_TRUE(player->reachLobby());
    previewScreen(*screenNamed("christmas2021")); // whose things would lie on the stairs from now on
    ASSERT_TRUE(player->closePopups() && player->open("settings") && player->type("coupon", "CLIMBING"));
    EXPECT_TRUE(player->shows("can't be used"));
    ASSERT_TRUE(player->open("ok") && player->open("save") && player->open("yes"));
    EXPECT_TRUE(player->shows("couldn't be saved"));
    EXPECT_TRUE(game->close());
    EXPECT_TRUE(files() == before);

    startWith("");
    EXPECT_FALSE(christmas2020::isBoxDue());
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
