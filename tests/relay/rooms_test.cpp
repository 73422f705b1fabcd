#include "tests/relay/guest.h"
#include "tests/support/InProcessRelay.h"

#include <gtest/gtest.h>

namespace {

struct RelayRooms : testing::Test
{
    RelayRooms()
    {
        rooms.delay = 0.1;
        for (Guest& guest : guests) guest.connect();
        pass(1);
        for (Guest& guest : guests) EXPECT_EQ(guest.news(), "master");
    }

    void pass(double seconds)
    {
        for (int frame = 0; frame < seconds * 60; ++frame) {
            rooms.advance(1.0 / 60);
            for (Guest& guest : guests) guest.poll();
        }
    }

    InProcessRelay rooms;
    Guest guests[5];
    Guest &ann = guests[0], &bob = guests[1], &cat = guests[2], &dan = guests[3], &eve = guests[4];
};

TEST_F(RelayRooms, TwoWhoSearchAtOnceMeetAndTheThirdWaitsInANewRoom)
{
    for (Guest* guest : {&ann, &bob, &cat}) guest->findRoom("t", 0, 2);
    pass(1);
    bob.say("one");
    bob.say("two");
    pass(0.1);
    EXPECT_EQ(ann.news(), "joined 1 of 1, entered 2");
    pass(1);
    EXPECT_EQ(ann.news(), "2:one, 2:two");
    EXPECT_EQ(bob.news(), "joined 2 of 2");
    EXPECT_EQ(cat.news(), "joined 1 of 1");
    EXPECT_EQ(dan.playersOnline(), 3);
}

TEST_F(RelayRooms, KeysValuesSizesAndNamesKeepPlayersApart)
{
    ann.findRoom("n", 706, 2);
    bob.findRoom("n7", 6, 2);
    cat.findNamedRoom("706", 2);
    dan.findNamedRoom("706", 4);
    eve.findNamedRoom("7.* >", 2);
    pass(1);
    for (Guest& guest : guests) EXPECT_EQ(guest.news(), "joined 1 of 1");
}

TEST_F(RelayRooms, NumbersAreNotGivenTwiceAndAClosedRoomTakesNobody)
{
    ann.findRoom("t", 0, 4);
    bob.findRoom("t", 0, 4);
    pass(1);
    bob.disconnect();
    cat.findRoom("t", 0, 4);
    pass(1);
    ann.closeRoom();
    dan.findRoom("t", 0, 4);
    pass(1);
    EXPECT_EQ(ann.news(), "joined 1 of 1, entered 2, left 2, entered 3");
    EXPECT_EQ(ann.playersInRoom(), 2);
    EXPECT_EQ(dan.news(), "joined 1 of 1");
}

TEST_F(RelayRooms, AStepToALowerTierIsRefusedOnceTheRoomIsFull)
{
    bob.findRoom("t", 1, 2);
    cat.findRoom("t", 2, 2);
    pass(1);
    ann.findRoom("t", 1, 2);
    bob.leaveRoom();
    cat.leaveRoom();
    pass(1);
    EXPECT_EQ(bob.news(), "joined 1 of 1, entered 2");
    EXPECT_EQ(cat.news(), "joined 1 of 1, outside, master");
    EXPECT_EQ(cat.playersInRoom(), 0);
}

TEST_F(RelayRooms, WhoFallsSilentOrSendsTooMuchIsDropped)
{
    for (Guest* guest : {&ann, &bob, &cat}) guest->findRoom("pve", 0, 4);
    pass(1);
    ann.news();
    rooms.cut(1);
    cat.say(std::string(relay::longestEvent + 1, 'x'));
    pass(7);
    EXPECT_EQ(ann.news(), "left 3");
    EXPECT_TRUE(cat.hasHeard("reset"));
    pass(2);
    EXPECT_EQ(ann.news(), "left 2");
    EXPECT_TRUE(bob.hasHeard("timeout"));
}

TEST_F(RelayRooms, WhoSaysMuchAtOnceIsHeardOverSeveralFrames)
{
    ann.findRoom("t", 0, 2);
    bob.findRoom("t", 0, 2);
    pass(1);
    bob.news();
    std::string said;
    for (int number = 0; number < 100; ++number) {
        ann.say(std::to_string(number));
        said += (number ? ", 1:" : "1:") + std::to_string(number);
    }
    rooms.advance(0.2);
    bob.poll();
    EXPECT_FALSE(bob.hasHeard("1:50"));
    pass(1);
    EXPECT_EQ(bob.news(), said);
}

TEST_F(RelayRooms, NothingIsHeardAfterDisconnectingWithinACallback)
{
    ann.onJoined = [&](int) { ann.disconnect(); };
    ann.findRoom("t", 0, 2);
    bob.findRoom("t", 0, 2);
    pass(1);
    EXPECT_EQ(ann.news(), "");
    EXPECT_EQ(bob.news(), "joined 2 of 2, left 1");
}

}
