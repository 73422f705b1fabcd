/*
 * Tests the emoticon shop, from choosing and buying to the pictures and names it shows. The
 * fixture opens the shop, and choose scrolls to an emoticon and taps it for the slot in use.
 * Restarts before the balance and slots are read show that they were stored. The last two tests go
 * through the emoticons themselves and compare them with each other.
 */
#include "game/art/feature_art.h"
#include "game/kit/emoticons.h"
#include "game/kit/scroll_grid.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/profile_number.h"
#include "tests/support/game_test.h"

#include <set>

namespace {

class Emoticons : public GameTest
{
protected:
    Emoticons() { openScreen("emoticon-shop"); }

    // Scrolls three cells at a time and waits briefly each time, so that the cells can appear. If
    // the emoticon doesn't come up, open fails and gives false.
    bool choose(EMOTICON_ID id)
    {
        ScrollGrid& grid = *uiRoot().getBelow<ScrollGrid>();
        for (int index = 0; index < number(EMOTICON_ID::max) && !isShown(enumName(id)); index += 3) {
            grid.scrollTo(index);
            wait(0.05f);
        }
        return open(enumName(id));
    }
    // The tests count slots from 1 like the buttons, the profile from 0.
    static EMOTICON_ID inSlot(int slot) { return user().getEmoticonSlot(EMOTICON_SLOT_ID{slot - 1}); }
};

TEST_F(Emoticons, NoneIsInTwoSlotsAndClosingStoresThem)
{
    // Slot 1 holds the smile already, so slot 3 stays empty. Once slot 1 has been emptied, the
    // same choice works.
    ASSERT_TRUE(open("slot3") && choose(EMOTICON_ID::basicsmile));
    EXPECT_EQ(inSlot(3), EMOTICON_ID::empty);
    ASSERT_TRUE(open("slot1") && choose(EMOTICON_ID::empty) && open("slot3") &&
                choose(EMOTICON_ID::basicsmile));
    back();
    ASSERT_TRUE(restart());
    EXPECT_EQ(inSlot(1), EMOTICON_ID::empty);
    EXPECT_EQ(inSlot(3), EMOTICON_ID::basicsmile);
}

TEST_F(Emoticons, ATicketPaysBeforeMoneyAndNothingIsPaidTwice)
{
    const ProfileNumber tickets = TICKET_ID::EMOTICON;
    tickets.set(1);
    // Tapping the background closes the question, and the ticket isn't spent.
    ASSERT_TRUE(choose(EMOTICON_ID::zombiefly) && open("price") && open("buyBg"));
    EXPECT_FALSE(isShown("buy"));
    ASSERT_TRUE(open("price") && open("buy"));
    user().crystalCount = 200;
    ASSERT_TRUE(open("slot2") && choose(EMOTICON_ID::bunnykiss) && open("price") && open("buy"));
    EXPECT_FALSE(isShown("price"));
    ASSERT_TRUE(restart());
    EXPECT_EQ(tickets.get(), 0);
    // The ticket paid for the first and 200 crystals for the second, so the gems are untouched.
    EXPECT_EQ(user().gemCount, gems);
    EXPECT_EQ(user().crystalCount, 0);
    EXPECT_EQ(inSlot(1), EMOTICON_ID::zombiefly);
    EXPECT_EQ(inSlot(2), EMOTICON_ID::bunnykiss);
    EXPECT_TRUE(user().getIsUnlockEmoticon(EMOTICON_ID::bunnykiss));
}

TEST_F(Emoticons, OnlyMissingGemsLeadToTheShop)
{
    // One crystal short: neither the question nor the gem shop may open.
    user().crystalCount = 199;
    ASSERT_TRUE(choose(EMOTICON_ID::bunnykiss) && open("price"));
    EXPECT_FALSE(hub().gemShopUI || isShown("buy"));

    ASSERT_TRUE(choose(EMOTICON_ID::zombiefly) && open("price"));
    // The gems shrink while the question is open, so the balance has to be checked again when
    // buying.
    user().gemCount = 199;
    ASSERT_TRUE(open("buy") && open("price"));
    EXPECT_FALSE(user().getIsUnlockEmoticon(EMOTICON_ID::zombiefly));
    EXPECT_TRUE(hub().gemShopUI);
}

TEST_F(Emoticons, EachHasAPictureOfItsOwnThatMoves)
{
    std::set<std::string> seen;
    for (int id = 1; id < number(EMOTICON_ID::max); ++id)
        for (const char* frame : {"_1", "_2"}) {
            const std::string name = emoticonClip(EMOTICON_ID{id}) + frame;
            Image image = art::pictureCalled(name).image;
            const auto bytes = sizeof(Color) * static_cast<std::size_t>(image.width() * image.height());
            // Compares the pixels as raw bytes with their length given, so zeros inside don't cut
            // them short. Equal frames of one emoticon fail too, as it wouldn't move.
            EXPECT_TRUE(seen.emplace(reinterpret_cast<const char*>(image.data()), bytes).second) << name;
        }
    EXPECT_EQ(emoticonClip(EMOTICON_ID{200}), "emoticon_update");
}

TEST_F(Emoticons, NamesAreTranslated)
{
    LanguageMgr& language = *LanguageMgr::Instance();
    for (int index = 0; index < 12; ++index) {
        language.LanguageType = LANGUAGE_TYPE{index};
        // The empty text is in the set from the start, so a missing name fails like a repeated
        // one.
        std::set<std::string> names{""};
        for (int id = 0; id < number(EMOTICON_ID::danidizzy); ++id) {
            if (EMOTICON_ID{id} == EMOTICON_ID::update) continue;
            EXPECT_TRUE(names.insert(language.getEmoticonName(EMOTICON_ID{id})).second) << index << " " << id;
        }
    }
    // The loop leaves the last language, number 11, in place, and these two names are read in it.
    EXPECT_EQ(language.getEmoticonName(EMOTICON_ID::basicsmile), "Sorrir");
    EXPECT_EQ(language.getEmoticonName(EMOTICON_ID::basicsad), "Triste");
}

}
