#include "relay/core/Shard.h"

#include <gtest/gtest.h>
#include <random>
#include <utility>

// A shard and the games' ends of its links, with a made-up clock and a network that loses what it is told to.
namespace {

struct RelayLinks : testing::Test
{
    struct End
    {
        End(RelayLinks& test)
            : link(
                  1, [this, &test](const auto& packet) { test.sendUp(*this, packet); }, 0)
        {}

        relay::Secret secret = relay::drawSecret();
        relay::Link link;
        std::vector<relay::Message> heard;
        bool isReset = false;
        bool isDead = false;
        bool isDeaf = false;
    };

    RelayLinks()
    {
        for (End* end : ends) end->link.send(search, now);
        pass(0.1);
        for (End* end : ends) end->heard.clear();
    }

    bool isLost() { return std::bernoulli_distribution(loss)(random); }

    void sendUp(const End& end, const relay::Packet& packet)
    {
        if (!end.isDead && !isLost()) upward.push_back(encode(end.secret, packet));
    }

    void sendDown(const std::string& subject, const relay::Bytes& bytes)
    {
        const relay::Packet packet = relay::decode(bytes).value();
        for (End* end : ends) {
            if (subject != relay::downSubject(end->secret) || end->isDeaf || end->isReset || isLost())
                continue;
            if (packet.type == relay::Packet::Type::end)
                end->isReset = true;
            else if (const auto message = end->link.hear(packet, now))
                end->heard.push_back(*message);
        }
    }

    void pass(double seconds)
    {
        for (const double stop = now + seconds; now < stop; now += 0.05) {
            for (End* end : ends) end->link.tick(now);
            for (const relay::Bytes& bytes : std::exchange(upward, {})) shard.hear("t0_2", bytes, now);
            shard.tick(now);
        }
    }

    const relay::Message search{.kind = relay::Kind::find, .bytes = relay::bytesOf("t0_2")};
    const std::vector<relay::Message> annHasLeft{{.kind = relay::Kind::left, .player = 1}};
    double now = 0;
    double loss = 0;
    std::mt19937 random{7};
    std::vector<relay::Bytes> upward;
    End ann{*this}, bob{*this};
    End* const ends[2] = {&ann, &bob};
    relay::Shard shard{[this](const auto& subject, const auto& bytes) { sendDown(subject, bytes); }};
};

TEST_F(RelayLinks, EveryEventArrivesOnceInOrderAndUnderItsTrueSenderThoughPacketsAreLost)
{
    loss = 0.2;
    std::vector<relay::Message> expected;
    for (int number = 0; number < 500; ++number) {
        const relay::Bytes bytes = relay::bytesOf(std::to_string(number));
        ann.link.send({.player = 2, .code = 9, .bytes = bytes}, now);
        expected.push_back({.player = 1, .code = 9, .bytes = bytes});
        pass(0.5);
    }
    loss = 0;
    pass(3);
    EXPECT_EQ(bob.heard, expected);
    shard.dropAll();
    EXPECT_TRUE(ann.isReset && bob.isReset);
    EXPECT_TRUE(ann.heard.empty() && bob.heard == expected) << "nobody wins because the shard ends";
}

TEST_F(RelayLinks, SilenceIsNoticedAfterSevenSecondsAndWithinNine)
{
    pass(60);
    ann.isDead = ann.isDeaf = true;
    pass(7);
    EXPECT_TRUE(bob.heard.empty());
    EXPECT_FALSE(ann.link.isSilent(now));
    pass(1.5);
    EXPECT_EQ(bob.heard, annHasLeft);
    EXPECT_TRUE(ann.link.isSilent(now));
    EXPECT_FALSE(bob.link.isSilent(now));
}

TEST_F(RelayLinks, ALateCopyOfASearchOpensNoRoom)
{
    ann.link.end();
    sendUp(ann, {.type = relay::Packet::Type::message, .search = 1, .sequence = 1, .message = search});
    pass(0.1);
    EXPECT_EQ(bob.heard, annHasLeft);
    EXPECT_EQ(shard.playerCount(), 1);
}

TEST_F(RelayLinks, WhoAcknowledgesNothingIsDropped)
{
    ann.isDeaf = true;
    for (int number = 0; number < 64; ++number) {
        bob.link.send({}, now);
        pass(0.5);
    }
    EXPECT_TRUE(bob.heard.empty());
    bob.link.send({}, now);
    pass(0.1);
    EXPECT_EQ(bob.heard, annHasLeft);
}

// A game of ours waits for answers; this one keeps none of the rules.
TEST_F(RelayLinks, ABurstNeitherDropsNorDrownsWhoListens)
{
    for (int second = 0; second < 10; ++second) {
        for (uint32_t sequence = 2; sequence < 2000; ++sequence)
            sendUp(ann, {.type = relay::Packet::Type::message, .search = 1, .sequence = sequence});
        pass(1);
    }
    EXPECT_FALSE(bob.isReset);
    EXPECT_GT(bob.heard.size(), 100u);
    EXPECT_LT(bob.heard.size(), 400u);
}

TEST_F(RelayLinks, AFloodOfGreetingsIsNotAnsweredWithoutEndAndKeepsNobodyOut)
{
    std::vector<relay::Secret> players;
    while (players.size() < 2000) players.push_back(relay::drawSecret());
    for (const relay::Secret& player : players)
        EXPECT_TRUE(shard.mayAnswer(player, now)) << "all come at once";

    for (const bool isDisguised : {false, true}) {
        relay::Secret stranger = relay::drawSecret();
        now += 1;
        int answers = 0, heard = 0;
        for (int millisecond = 0; millisecond < 10'000; ++millisecond) {
            now += 0.001;
            const int ofPlayer = millisecond % 250 == 0 ? static_cast<int>(random() % 90) : -1;
            for (int greeting = 0; greeting < 90; ++greeting) {
                if (isDisguised)
                    stranger = {std::byte(greeting), std::byte(millisecond), std::byte(millisecond / 256)};
                answers += shard.mayAnswer(stranger, now);
                if (greeting == ofPlayer) heard += shard.mayAnswer(players[0], now);
            }
        }
        EXPECT_LT(answers, isDisguised ? 210'000 : 60);
        EXPECT_GE(heard, isDisguised ? 4 : 40) << "of forty";
    }
}

TEST_F(RelayLinks, WhoSendsTooMuchIsDropped)
{
    ann.link.send({.bytes = relay::Bytes(relay::longestEvent + 1)}, now);
    pass(0.1);
    EXPECT_TRUE(ann.isReset);
    EXPECT_EQ(bob.heard, annHasLeft);
}

TEST_F(RelayLinks, AlteredPacketsOfStrangersLeaveARoomAloneAndNothingBehind)
{
    relay::Secret stranger{};
    for (uint32_t round = 0; round < 30'000; ++round) {
        const uint32_t sequence = round % 4 + 1;
        if (sequence == 1) stranger = relay::drawSecret();
        relay::Packet packet{.type = relay::Packet::Type::message, .sequence = sequence, .message = search};
        if (sequence > 1) packet.message.kind = static_cast<relay::Kind>(random() % 8);
        relay::Bytes bytes = encode(stranger, packet);
        if (random() % 3 == 0) bytes[random() % bytes.size()] = static_cast<std::byte>(random());
        if (random() % 9 == 0) bytes.resize(random() % 60);
        upward.push_back(bytes);
        if (round % 100 == 0) pass(0.5);
    }
    pass(9);
    EXPECT_EQ(shard.playerCount(), 2);
    EXPECT_TRUE(ann.heard.empty() && bob.heard.empty());
}

}
