/*
 * Checks the odds and counters behind the boxes without opening a screen. Random draws are
 * repeated and their shares compared with expected weights, while rules that must hold exactly are
 * compared without any margin. The tests write the profile's lists and counters directly to reach
 * a state, then call the draw and box functions. Drawing alone is kept apart from opening, which
 * grants the part and moves the counters.
 */
#include "tests/meta/custom/custom_test.h"

#include <set>

namespace custom {
namespace {

class PartDraws : public CustomTest
{
protected:
    static constexpr int draws = 2000;
    static constexpr double tolerance = 0.035;

    // The weights of hair, face, top, pants and shoes.
    void expectSlots(const BoxKind& box, std::array<int, 5> weights)
    {
        // A slot with weight 0 gets no margin, so a single draw of it fails the test. The others
        // may be off by 0.035: weight 3 of 10 passes between 0.265 and 0.335.
        std::map<CUSTOM_ID, int> drawn;
        for (int draw = 0; draw < draws; ++draw) ++drawn[drawPart(box, random).slot];
        double total = 0;
        for (const int weight : weights) total += weight;
        for (std::size_t index = 0; index < weights.size(); ++index)
            EXPECT_NEAR(drawn[boxSlots[index]] / double{draws}, weights[index] / total,
                        weights[index] == 0 ? 0 : tolerance)
                << enumName(boxSlots[index]);
    }

    template <class Happens> double shareOf(Happens happens, int tries = draws)
    {
        int times = 0;
        for (int draw = 0; draw < tries; ++draw) times += happens();
        return static_cast<double>(times) / tries;
    }

    // The fixed seed repeats the same draws on each run, so a share near the edge of its margin
    // doesn't pass one time and fail the next.
    Random random{7};
};

TEST_F(PartDraws, TheFirstTenComeFromTheStarterBag)
{
    expectSlots({}, {3, 2, 2, 2, 1});
    // Each part owned takes one from its slot's share of the bag: four hairs use up 3 and stop at
    // 0, and one top turns 2 into 1.
    for (const std::size_t index : {0, 1, 2, 3}) own(nth(CUSTOM_ID::hair, CUSTOM_TYPE::normal, index));
    own(nth(CUSTOM_ID::top, CUSTOM_TYPE::normal));
    expectSlots({}, {0, 2, 1, 2, 1});
}

TEST_F(PartDraws, SlotsThatCameLatelyComeLess)
{
    // Ten parts end the starter bag, and from here the list of recent slots sets the weights.
    for (std::size_t index = 0; index < 10; ++index) own(nth(CUSTOM_ID::shoes, CUSTOM_TYPE::normal, index));
    // Face and pants aren't in the list and weigh 10. The hair at its end weighs 4, less than the
    // two tops before it with 8, so hair comes in 4 of 37 draws.
    user().randomCustomList = {CUSTOM_ID::top, CUSTOM_ID::top, CUSTOM_ID::hair};
    expectSlots({}, {4, 10, 8, 10, 5});
    user().randomCustomList.assign(11, CUSTOM_ID::hair);
    expectSlots({}, {0, 10, 10, 10, 5});
}

TEST_F(PartDraws, ATicketFindsTheLastMissingPartEvenInASlotWithoutWeight)
{
    const CharacterPart last = nth(CUSTOM_ID::shoes, CUSTOM_TYPE::normal, 3);
    for (const CharacterPart part : partsOfType(boxSlots, CUSTOM_TYPE::normal))
        if (part != last) own(part);
    // Five shoes in a row push that slot down, yet the one missing part lies there. A ticket has
    // to find it in each of the 30 draws.
    user().randomCustomList.assign(5, CUSTOM_ID::shoes);
    EXPECT_EQ(shareOf([&] { return drawPart(ticketBox(false, random), random) == last; }, 30), 1);
}

TEST_F(PartDraws, HiddenPartsComeOnTheirDayAndNeverTwiceOfOneSlot)
{
    for (const auto kindOf : {gemBox, ticketBox, videoBox}) {
        // Off the day not one of 2000 boxes may be hidden; on it about one in twenty is.
        EXPECT_EQ(shareOf([&] { return kindOf(false, random).isHidden; }), 0);
        EXPECT_NEAR(shareOf([&] { return kindOf(true, random).isHidden; }), 0.05, 0.015);
    }
    // The ban holds the slot of the last hidden part. Top weighs 0 through it, and face weighs 0
    // as well.
    user().hiddenCustomBan = CUSTOM_ID::top;
    expectSlots({.isHidden = true}, {1, 0, 0, 1, 1});

    ownAll(CUSTOM_TYPE::normal);
    const CharacterPart last = nth(CUSTOM_ID::top, CUSTOM_TYPE::hidden);
    for (const CharacterPart part : partsOfType(boxSlots, CUSTOM_TYPE::hidden))
        if (part != last) own(part);
    // With one hidden part left to find, the ban on its slot gives way. The draw stays out of
    // randomCustomList, which records no hidden part, and the box after it has to move the ban to
    // another slot.
    user().hiddenCustomBan = CUSTOM_ID::top;
    EXPECT_EQ(openShopBox(ticketBox(true, random)), Reward::customPart(last.slot, last.value));
    EXPECT_TRUE(user().randomCustomList.empty());
    openShopBox(ticketBox(true, random));
    EXPECT_NE(user().hiddenCustomBan, CUSTOM_ID::top);
}

TEST_F(PartDraws, OnlyTheFirstFiveGemBoxesAvoidDoubles)
{
    // Four opened makes the next box the fifth, the last one without doubles. A video box allows
    // them even then.
    boxesOpened.set(4);
    EXPECT_FALSE(gemBox(false, random).isAllowDuplicate);
    EXPECT_TRUE(videoBox(false, random).isAllowDuplicate);
    boxesOpened.set(5);
    EXPECT_TRUE(gemBox(false, random).isAllowDuplicate);
}

TEST_F(PartDraws, BoxesEarnTicketsEverMoreSlowlyAndPointBoxesSteadily)
{
    openShopBox({.isUseTicket = true});
    EXPECT_EQ(boxesOpened.get() + boxesTowardsTicket.get() + boxesTowardsPoints.get(), 0);
    std::vector<int> ticketsAt;
    for (int box = 1; box <= 60; ++box) {
        openShopBox({});
        // No ticket is spent here, so a count above the list's size means that this box earned
        // one. The gaps grow from 5 to 11 boxes, and the last check caps them at 20.
        if (boxTickets.get() > std::ssize(ticketsAt)) ticketsAt.push_back(box);
    }
    EXPECT_EQ(ticketsAt, (std::vector{5, 11, 18, 26, 35, 45, 56}));
    ticketsEarned.set(40);
    EXPECT_EQ(_getCustomBoxTicketMaxCount(), 20);

    std::multiset<int> paid;
    // Sixty boxes earned twelve point boxes, one for every five, and the loop ends when none is
    // left. The restart after the fifth shows that the rest of the pattern is stored: 2 × 20, 6 ×
    // 30 and 4 × 40 make 380.
    while (const std::optional<int> points = openPointBox()) {
        paid.insert(*points);
        if (paid.size() == 5) {
            ASSERT_TRUE(restart());
        }
    }
    EXPECT_EQ(paid, (std::multiset{20, 20, 30, 30, 30, 30, 30, 30, 40, 40, 40, 40}));
    EXPECT_EQ(customPoints.get(), 380);
}

TEST_F(PartDraws, DoublesAreWorthMoreTheMoreThereAre)
{
    const CharacterPart normal = nth(CUSTOM_ID::top, CUSTOM_TYPE::normal);
    const CharacterPart hidden = nth(CUSTOM_ID::top, CUSTOM_TYPE::hidden);
    for (const auto& [copies, points] : {std::pair{2, 10}, {3, 25}, {4, 45}, {5, 70}, {6, 100}, {10, 180}}) {
        // Tops up to the wanted count, since the copies of the step before are still there. One
        // copy is kept: 3 copies are 2 spares, 2 × 10 at 125% is 25, and the bonus stops at
        // double, so 9 spares give 180.
        own(normal, copies - normal.copies());
        own(hidden, copies - hidden.copies());
        EXPECT_EQ(dismantlePoints({normal}), points);
        EXPECT_EQ(dismantlePoints({hidden}), 10 * points);
    }
}

TEST_F(PartDraws, ThePetsBoxChangesTheSlotAndDismantlingKeepsItsOdds)
{
    for (int box = 0; box < 20; ++box) {
        const PET_CUSTOM_ID before = user().petCustomBan;
        EXPECT_NE(openPetBox().skinIndex, number(before));
    }
    const PetPart normal = nth(PET_CUSTOM_ID::hair, CUSTOM_TYPE::normal);
    const PetPart special = nth(PET_CUSTOM_ID::top, CUSTOM_TYPE::special);
    const PetPart other = nth(PET_CUSTOM_ID::hair, CUSTOM_TYPE::provide);
    // A normal part adds 10 percent, a special one 30 and a provided one nothing, so one normal
    // and two special make 70. Three special ones give 100 instead of 90.
    const std::pair<std::vector<PetPart>, int> cases[] = {{{other, other, other}, 0},
                                                          {{normal, normal, other}, 20},
                                                          {{normal, normal, normal}, 30},
                                                          {{normal, special, special}, 70},
                                                          {{special, special, special}, 100}};
    for (const auto& [given, percent] : cases) {
        const int odds = specialOdds(given);
        EXPECT_EQ(odds, percent);
        // At 0 and 100 percent the result is certain, so these cases get no margin.
        EXPECT_NEAR(shareOf([&] { return drawMadePart(odds, random).type() == CUSTOM_TYPE::special; }),
                    percent / 100.0, percent % 100 == 0 ? 0 : tolerance);
    }
}

}
}
