#include "engine/audio.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/preferences.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/game.h"
#include "game/platform/RequestServer.h"
#include "game/platform/version.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "tests/platform/fake_link.h"
#include "tests/support/Setting.h"
#include "tests/support/player.h"
#include "tests/support/temporary_folder.h"

#include <gtest/gtest.h>

namespace {
class Phone : public testing::Test
{
protected:
    // The game is switched on, again with what was stored.
    void start()
    {
        player.reset();
        game.reset();
        game = std::make_unique<Game>(GameOptions{.profile = folder.path, .language = "en", .seed = 3});
        player = std::make_unique<Player>(*game);
    }
    bool isShown(std::string_view name) const
    {
        const Object* found = game->world().findObject(name);
        return found && found->isShown();
    }
    bool isInGame() const { return isShown("UIMgr"); }
    void open(std::string_view button)
    {
        EXPECT_TRUE(player->tap(button)) << button;
        player->wait(0.4f);
    }
    void press(Key key)
    {
        game->world().input().keyDown(key);
        game->step();
        player->wait(0.4f);
    }

    TemporaryFolder folder;
    std::unique_ptr<Game> game;
    std::unique_ptr<Player> player;
};

TEST_F(Phone, TheGateOpensForTheNewestVersionOnly)
{
    const std::string own = std::to_string(versionCode);
    const std::pair<std::string, bool> versions[] = {
        {own, true}, {'"' + own + '"', true}, {"\"0" + own + '"', false}, {"1", false}, {"99999", false}};
    for (const auto& [version, isOpen] : versions) {
        start();
        const auto link = std::make_shared<FakeLink>();
        RequestServer::Instance()->link = link;
        player->wait(0.5f);
        ASSERT_EQ(link->asked.size(), 1u);
        link->answer(0, RequestServer::Instance()->encrypt(R"({"error":0,"versioncode":)" + version + "}"));
        player->wait(0.5f);
        EXPECT_EQ(isInGame(), isOpen) << version;
        EXPECT_EQ(isShown("UpdatePopupPanel"), !isOpen) << version;
    }
}

TEST_F(Phone, AServerInTroubleIsAskedAgainAfterTheMessage)
{
    start();
    const auto link = std::make_shared<FakeLink>();
    RequestServer::Instance()->link = link;
    const std::optional<std::string> troubles[] = {std::nullopt, "<html>",
                                                   RequestServer::Instance()->encrypt(R"({"error":5})"),
                                                   RequestServer::Instance()->encrypt("[1]")};
    for (const auto& trouble : troubles) {
        player->wait(0.5f);
        link->answer(link->asked.size() - 1, trouble);
        player->wait(0.5f);
        open("ok");
    }
    player->wait(3.5f); // no answer at all
    RequestServer::Instance()->link = makeServerLink();
    open("ok");
    player->wait(0.5f);
    EXPECT_TRUE(isInGame());
    EXPECT_EQ(loggedErrors(), 0);
}

TEST_F(Phone, SettingsCountAtOnceAndStay)
{
    start();
    ASSERT_TRUE(player->reachLobby());
    const bool hadMusic = hub().Music, wasSwapped = user().bSwap;
    hub().isGooglePlayPC = false; // a phone has buttons to swap in place of keys
    open("settings");
    open("music");
    open("swap");
    EXPECT_EQ(user().bSwap, !wasSwapped);
    EXPECT_EQ(hub().Music, !hadMusic);
    EXPECT_EQ(game->world().audio().music().empty(), hadMusic);
    open("sound");
    ASSERT_FALSE(hub().Sound);
    const int heard = game->world().audio().timesPlayed("button");
    open("close");
    EXPECT_EQ(game->world().audio().timesPlayed("button"), heard) << "a button is heard";
    EXPECT_TRUE(hub().popupUIList.empty());

    start();
    ASSERT_TRUE(player->reachLobby());
    EXPECT_EQ(hub().Music, !hadMusic);
    EXPECT_FALSE(user().bSwap) << "a desktop has no switch that could undo it";
}

TEST_F(Phone, KeysAreBoundOnceAndPlay)
{
    start();
    ASSERT_TRUE(player->reachLobby());
    open("settings");
    open("keys");
    open("UP1");
    const auto bound = [&] {
        return static_cast<int>(user().getgooglePlayKeyStringData(PC_KEY_ACTION::UP1));
    };
    // Refused: a key with another meaning, the back keys, one that turns.
    for (const Key key : {Key::Space, Key::Left, Key::Escape, Key::Backspace, Key::A}) {
        press(key);
        EXPECT_EQ(bound(), 'h') << static_cast<int>(key);
        EXPECT_TRUE(isShown("UP1"));
    }
    press(Key::Comma);
    EXPECT_EQ(bound(), ',');
    press(Key::Escape);
    EXPECT_FALSE(isShown("UP1"));
    open("close");

    ASSERT_TRUE(player->startRun());
    player->wait(0.2f);
    press(Key::Comma);
    EXPECT_TRUE(hub().StaircaseCount == 1 || hub().Failed);
}

TEST_F(Phone, TheOtherGameIsSeenBeforeTheQuestionIsAnswered)
{
    start();
    ASSERT_TRUE(player->reachLobby());
    const Setting store("VANTREL_STORE_ADDRESS", "not a page");
    press(Key::Escape);
    open("download");
    open("ok"); // there is no such page
    EXPECT_TRUE(isShown("stay"));
    press(Key::Escape);
    EXPECT_FALSE(isShown("stay")) << "the back key needn't wait";

    game->world().input().keyDown(Key::Escape);
    game->step(2);
    EXPECT_TRUE(player->tap("stay"));
    player->wait(0.6f);
    EXPECT_TRUE(isShown("stay"));
    open("stay");
    EXPECT_FALSE(isShown("stay"));
    EXPECT_TRUE(hub().popupUIList.empty());
}
}
