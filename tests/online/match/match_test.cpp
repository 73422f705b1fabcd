#include "game/core/records/characters.h"
#include "tests/online/match/peer.h"

namespace {
using namespace online;

class Match : public OnRelay
{};

// However late the answers come, everybody races once, and knows the others.
TEST_F(Match, BringsAllToOneRaceOverSlowLines)
{
    Random dice(7);
    for (int round = 0; round < 24; ++round) {
        SCOPED_TRACE(round);
        const int players = round % 2 ? 4 : 2;
        relay.delayOf = [&](int line) { return dice.range(0, 20 + 40 * (line % 3)) / 100.0; };
        for (int count = 0; count < players; ++count) {
            addPeer(players == 2 ? Kind::PVP_TWO : Kind::PVP_FOUR, 100 + static_cast<std::uint32_t>(round));
            wait(static_cast<float>(dice.range(0, 30)) / 60);
        }
        ASSERT_TRUE(waitFor(
            [&] { return std::ranges::all_of(peers, [](auto& peer) { return peer->races > 0; }); }, 40));
        wait(4);
        for (const Ref<Peer>& peer : peers) {
            EXPECT_EQ(peer->races, 1);
            EXPECT_EQ(peer->match.requestState, State::PLAY_GAME);
            ASSERT_EQ(std::ssize(peer->match.enemyInfoDic), players - 1);
            for (const Enemy& enemy : peer->match.enemyInfoDic)
                EXPECT_TRUE(enemy.info.name.starts_with("Peer"));
        }
        removePeers();
    }
    relay.delayOf = {};
}

TEST_F(Match, AMasterWaitsFiveSecondsAtEachTierAndThenMeetsABeginner)
{
    Peer& master = addPeer(Kind::PVP_TWO);
    master.info.winCount = 200;
    wait(7);
    Peer& beginner = addPeer(Kind::PVP_TWO);
    beginner.info.winCount = 120;
    beginner.best = 499;
    wait(2.8f);
    EXPECT_EQ(master.match.requestState, State::INSERT_ROOM);
    wait(0.6f);
    EXPECT_GT(master.match.requestState, State::INSERT_ROOM);
    EXPECT_TRUE(waitFor([&] { return beginner.races == 1; }));
}

TEST_F(Match, WhoeverStartsWithinFourSecondsOfAnotherRacesHim)
{
    relay.delay = 0.1;
    const auto addOfTier = [&](int tier) -> Peer& {
        Peer& peer = addPeer(Kind::PVP_TWO);
        peer.best = tier > 0 ? 500 : 0;
        peer.info.winCount = tier > 1;
        return peer;
    };
    for (int first = 0; first < 3; ++first)
        for (int second = 0; second < 3; ++second)
            for (const float between : {0.0f, 1.0f, 4.0f}) {
                SCOPED_TRACE(testing::Message() << first << ", " << second << " after " << between << " s");
                const Peer& one = addOfTier(first);
                wait(between);
                const Peer& other = addOfTier(second);
                EXPECT_TRUE(waitFor([&] { return one.races == 1 && other.races == 1; }));
                EXPECT_FALSE(one.match.isAImode || other.match.isAImode);
                removePeers();
            }
}

TEST_F(Match, TheBotComesEarlyOnlyToWhoIsAloneOnTheRelay)
{
    Peer& lonely = addPeer(Kind::PVP_TWO);
    wait(4.8f);
    EXPECT_FALSE(lonely.match.isAImode);
    wait(0.6f);
    ASSERT_TRUE(lonely.match.isAImode);
    EXPECT_TRUE(lonely.match.enemy(0));
    EXPECT_FALSE(lonely.match.photon.GetCurrentRoomPlayerCount());

    // Others may come down to these two; those who are there want other kinds of match.
    Peer& master = addPeer(Kind::PVP_TWO);
    master.info.winCount = 200;
    Peer &four = addPeer(Kind::PVP_FOUR), &team = addPeer(Kind::PVE_MONSTER);
    wait(15);
    EXPECT_FALSE(master.match.isAImode);
    EXPECT_TRUE(waitFor([&] { return master.match.isAImode; }, 2));
    Peer& patient = addPeer(Kind::PVP_TWO);
    wait(8);
    EXPECT_FALSE(patient.match.isAImode);
    for (Peer* other : {&four, &team}) {
        EXPECT_EQ(other->match.requestState, State::INSERT_ROOM);
        other->match.GPGSDisconnect();
    }
    EXPECT_TRUE(waitFor([&] { return patient.match.isAImode; }, 3)) << "he is alone now";
}

TEST_F(Match, FriendsMeetByTheirCodeAndNotByItsSum)
{
    const std::uint32_t number = hub().textToUInt("anna1Two");
    ASSERT_EQ(hub().textToUInt("1nanaTwo"), number);
    Peer &ann = addPeer(Kind::PVP_TWO, number, "anna1"), &stranger = addPeer(Kind::PVP_TWO, number, "1nana");
    wait(2);
    EXPECT_EQ(ann.match.requestState, State::INSERT_ROOM);
    EXPECT_EQ(stranger.match.requestState, State::INSERT_ROOM);
    addPeer(Kind::PVP_TWO, number, "anna1");
    EXPECT_TRUE(waitFor([&] { return ann.races == 1; }));
    EXPECT_EQ(stranger.races, 0);
}

TEST_F(Match, AnAbandonedSearchLeavesNobodyInARoom)
{
    relay.delay = 0.2;
    Peer& quitter = addPeer(Kind::PVP_TWO, 608);
    ASSERT_TRUE(waitFor([&] { return quitter.match.isStartQuickMatch; }));
    quitter.match.GPGSDisconnect();
    Peer& first = addPeer(Kind::PVP_TWO, 608);
    wait(100);
    EXPECT_EQ(first.match.requestState, State::INSERT_ROOM);
    EXPECT_TRUE(first.troubles.empty()) << "waiting in a room has no limit";
    addPeer(Kind::PVP_TWO, 608);
    EXPECT_TRUE(waitFor([&] { return first.races == 1; }));
}

TEST_F(Match, GivesUpOnSomebodyWhoNeverAnswers)
{
    PhotonManager mute;
    mute.connectedToMasterEvent = [&] { mute.JoinGameRandom(Kind::PVP_TWO, 0); };
    mute.ConnectedToMaster();
    Peer& peer = addPeer(Kind::PVP_TWO);
    const auto isTold = [&] {
        mute.frame(0);
        return !peer.troubles.empty();
    };
    EXPECT_FALSE(waitFor(isTold, 59));
    ASSERT_TRUE(waitFor(isTold, 3));
    EXPECT_EQ(peer.troubles.front(), Peer::Trouble::networkError);
    EXPECT_FALSE(peer.match.isStartQuickMatch);
}

TEST_F(Match, WritesWhatOtherGamesRead)
{
    EXPECT_EQ(
        writeMessage({.type = GPGS_DATA_TYPE::PLAY_DATA, .play = {CONTINUE_TYPE::DROP_HP, 31, 4.25f, 60}}),
        R"({"type":"6","continue":"2","cnt":"31","time":"4.25","damage":"60"})");
    EXPECT_EQ(
        writeMessage(
            {.type = GPGS_DATA_TYPE::SEND_MY_DATA, .profile = {.charID = CHAR_ID{3}, .winCount = 7}}),
        R"({"type":"2","char":"3","pet":"0","win":"7","lose":"0","name":"NoName","skin":"0","random":-1,)"
        R"("randomskin":0,"chartitle":"","successive":"0","tropy":"0","pveExp":"0","pveskill":"0","pvepower":"0"})");
}

TEST_F(Match, AStrangersNameStaysInItsPlace)
{
    const std::string letters24 = "Анна-Мария из Ярославля!";
    std::string wall;
    while (wall.size() < 3000) wall += "\n█";
    const std::pair<std::string, std::string> names[] = {{letters24, letters24},
                                                         {letters24 + '?', letters24},
                                                         {"[계단]김민준", "[계단]김민준"},
                                                         {wall, "████████████████████████"},
                                                         {"A\r\n\x1b[2J\u0085\x7fZ", "A[2JZ"},
                                                         {"[ff0000]Red[-]", "Red"},
                                                         {"[ff[-]00\n00]Red", "Red"}};
    for (const auto& [told, shown] : names) {
        Peer &stranger = addPeer(Kind::PVP_TWO), &other = addPeer(Kind::PVP_TWO);
        stranger.info.name = told;
        ASSERT_TRUE(waitFor([&] { return stranger.races == 1 && other.races == 1; })) << shown;
        EXPECT_EQ(other.match.enemyInfoDic.at(0).info.name, shown);
        removePeers();
    }
}

TEST_F(Match, ReplacesWhatThisGameLacks)
{
    const auto read =
        readMessage(R"({"type":2,"char":1,"pet":0,"win":1,"lose":2,"name":"A","skin":99,"random":2,)"
                    R"("randomskin":-4,"chartitle":"none","customhair":254,"customtop":3,"customwing":-1})");
    ASSERT_TRUE(read);
    const PlayerInfo& player = read->profile;
    EXPECT_EQ(player.skinIndex + player.randomSkinIndex, 0);
    EXPECT_EQ(player.charTitle, "");
    EXPECT_EQ(player.customDic.at(CUSTOM_ID::hair), 255);
    EXPECT_EQ(player.customDic.at(CUSTOM_ID::top), 3);
    EXPECT_EQ(player.customDic.at(CUSTOM_ID::wing), 0);
    for (const char* text : {R"({"type":"12","emoticon":"62"})", R"({"type":"12","emoticon":"-1"})"})
        EXPECT_EQ(readMessage(text)->emoticon, EMOTICON_ID::update);
    for (const char* text :
         {"[]", "{}", R"({"type":"6","continue":"0"})", R"({"type":"6","continue":0,"cnt":1,"time":"nan"})",
          R"({"type":2,"char":1,"pet":0,"win":1,"lose":2})"})
        EXPECT_FALSE(readMessage(text)) << text;
}
}
