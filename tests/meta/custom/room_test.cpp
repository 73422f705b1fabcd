/*
 * Plays through the dressing rooms of the character and the pet as a player would, by tapping
 * named buttons and reading what is shown. Outfits are put on from cells named by cellOf, and then
 * either kept or dropped on the way out. A restart before a check makes it read the stored profile
 * and not what was left in memory. The first test goes through both rooms, the shops and a run;
 * the others each take one rule of the rooms.
 */
#include "engine/button.h"
#include "engine/clip_player.h"
#include "game/kit/scroll_grid.h"
#include "game/run/GameMgr.h"
#include "game/visuals/LayerRig.h"
#include "tests/meta/custom/custom_test.h"

namespace custom {
namespace {

class DressingRooms : public CustomTest
{
protected:
    std::string shownFigure() const { return find("scene/figure")->get<ClipPlayer>()->clipName(); }

    // Whether anything on the stairs plays a clip of this figure.
    bool isOnStairs(const std::string& figure)
    {
        // The search starts at the parent of the game manager's object, so it covers what stands
        // beside the manager as well as below it.
        return plays(*hub().GameManager->object().parent(), figure);
    }
    // Goes down the tree until one player matches. Only the start of the clip's name is compared,
    // because the move's suffix, such as _idle, follows the figure.
    static bool plays(const Object& object, const std::string& figure)
    {
        const ClipPlayer* player = object.get<ClipPlayer>();
        if (player && player->isShown() && player->clipName().starts_with(figure)) return true;
        return std::ranges::any_of(object.children(),
                                   [&](const auto& child) { return plays(*child, figure); });
    }

    // The custom character has to be the selected one before its button is opened, so it's set
    // directly instead of paging to it.
    bool enterRoom()
    {
        if (!open("Characters")) return false;
        hub().SelectCharacter = CHAR_ID::CHAR_CUSTOM;
        return open("custom");
    }
    // Pages left until the pet with the editor comes up. The limit of 300 presses ends the search
    // if it doesn't, and then open fails and gives false.
    bool enterPetEditor()
    {
        if (!open("pets")) return false;
        for (int page = 0; page < 300 && !isShown("customize"); ++page) pressKey(Key::Left);
        return open("customize");
    }
    template <class Slot> bool putOn(Part<Slot> part)
    {
        return open(std::string(enumName(part.slot)) + "Tab") && open(cellOf(part));
    }
    // Throws if no copy is held, and gives the first in slot order if there are several. It names
    // the part just won only while the profile holds no other of these slots.
    template <class Slot, std::size_t count> static Part<Slot> firstWon(const Slot (&slots)[count])
    {
        return partsWhere(slots, [](Part<Slot> part) { return part.copies() > 0; }).at(0);
    }
};

TEST_F(DressingRooms, FromTheFirstBoxToTheStairsAndTheSpecialShop)
{
    // The character: a box, and what came out of it.
    user().gemCount = 20'000;
    ASSERT_TRUE(enterRoom() && open("partShop") && open("gemBox") && takeReward());
    const CharacterPart won = firstWon(boxSlots);
    back();
    ASSERT_TRUE(putOn(won) && open("confirm") && open("select"));

    // Boxes until the doubles are worth a special part.
    const CharacterPart wanted = nth(CUSTOM_ID::hair, CUSTOM_TYPE::special);
    const int price = findPart(wanted.slot, wanted.value)->price;
    ASSERT_TRUE(enterRoom() && open("partShop"));
    // The pet's box is paid from the same points later on, so its price is added to that of the
    // special part. A box that can't be opened ends the loop through the assertion.
    while (dismantlePoints(spareParts(boxSlots)) < price + petBoxPrice.amount)
        ASSERT_TRUE(open("gemBox") && takeReward());
    // Turns the doubles into points. The single copy of each part stays, so the part that is worn
    // isn't lost.
    ASSERT_TRUE(open("dismantleTab") && open("selectAll") && open("dismantle"));
    ASSERT_TRUE(open("Custom/CustomBoxDismantlePopupPrefab/close"));
    ASSERT_TRUE(open("specialTab") && open(cellOf(wanted)) && open("buy") && open("pay") && takeReward());
    ASSERT_TRUE(reachLobby());

    // The pet, with the rest of the points.
    grantReward(Reward::pet(PET_ID::PET_CUSTOM));
    ASSERT_TRUE(enterPetEditor() && open("partShop") && open("pointsBox") && takeReward());
    const PetPart petWon = firstWon(petSlots);
    back();
    ASSERT_TRUE(putOn(petWon) && open("confirm") && open("select"));

    // The restart comes before the run, so the figures on the stairs are built from stored
    // outfits.
    ASSERT_TRUE(restart() && startRun() && climb(20));
    EXPECT_TRUE(isOnStairs(PlayerCustomMove({{won.slot, won.value}}).name()));
    EXPECT_TRUE(isOnStairs(PetCustomMove({{petWon.slot, petWon.value}}).name()));
    ASSERT_TRUE(finishRun());
    EXPECT_GE(petStairs(), 20);
    EXPECT_EQ(wanted.copies(), 1);
    EXPECT_TRUE(spareParts(boxSlots).empty());
}

TEST_F(DressingRooms, TheCharacterKeepsAnOutfitOnlyWhenItIsConfirmed)
{
    const CharacterPart top = nth(CUSTOM_ID::top, CUSTOM_TYPE::normal, 2);
    own(top, 3);
    // The order matters: the first round closes without confirming and uses up the marks for new
    // parts, so the second round has to find none.
    for (const bool confirms : {false, true}) {
        openTemplate("Custom/CustomPopupPrefab", {.id = 2});
        EXPECT_EQ(hasNewPart(CUSTOM_ID::top), !confirms) << "closing takes the marks away";
        ASSERT_TRUE(putOn(top) && open("body_brown"));
        EXPECT_EQ(textOf(cellOf(top)), "3");
        // The first normal top isn't owned, and a part without a copy has no cell.
        EXPECT_FALSE(isShown(cellOf(nth(CUSTOM_ID::top, CUSTOM_TYPE::normal))));
        const CharacterOutfit outfit = knownOutfit<CUSTOM_ID>({{CUSTOM_ID::body, 1}, {top.slot, top.value}});
        // The figure wears the parts as soon as they are tapped, in both rounds, long before
        // anything is confirmed.
        EXPECT_EQ(shownFigure(), PlayerCustomMove(outfit).clip("_idle"));
        ASSERT_TRUE(open(confirms ? "confirm" : "close"));
        // Only the confirmed outfit has to outlive a restart. In the first round the favorite is
        // compared right after closing.
        if (confirms) {
            ASSERT_TRUE(restart());
        }
        EXPECT_EQ(favoriteOutfit<CUSTOM_ID>(2) == outfit, confirms);
    }
}

TEST_F(DressingRooms, ThePetKeepsItsOutfitOnEveryWayOutAndForgetsUnknownParts)
{
    const PetPart wing = nth(PET_CUSTOM_ID::wing, CUSTOM_TYPE::special);
    own(wing);
    // Puts two parts in the favorite that aren't in the outfit read back at the end, which equals
    // one made of the wing alone.
    user().setPetCustomFavorite(1, {{PET_CUSTOM_ID::top, 46}, {PET_CUSTOM_ID::hair, 250}}, false);
    openTemplate("Custom/PetCustomPopupPrefab", {.id = 1});
    ASSERT_TRUE(putOn(wing));
    // Leaves without confirming; unlike the character's room, this one keeps the outfit all the
    // same.
    back();
    EXPECT_FALSE(hasNewPart(wing.slot));
    ASSERT_TRUE(restart());
    EXPECT_EQ(favoriteOutfit<PET_CUSTOM_ID>(1), knownOutfit<PET_CUSTOM_ID>({{wing.slot, wing.value}}));
}

TEST_F(DressingRooms, WithTheDiceChosenTheyOfferNoOutfitToKeepButStillTheShop)
{
    for (const char* room : {"Custom/CustomPopupPrefab", "Custom/PetCustomPopupPrefab"})
        for (const bool isDice : {false, true}) {
            openTemplate(room, {.id = isDice ? randomFavorite : 0});
            wait(0.5f);
            // Compared as a pair, so that the dice and the confirm button have to change places
            // together.
            EXPECT_EQ(std::pair(canTap("confirm"), shows("Dice")), std::pair(!isDice, isDice)) << room;
            ASSERT_TRUE(open("partShop"));
            // The first step back leaves the shop and the second the room, so the next round
            // starts without either.
            back();
            back();
        }
}

TEST_F(DressingRooms, ThePetsListScrollsFromSixCellsOn)
{
    const auto wings = partsOf(PET_CUSTOM_ID::wing);
    for (const std::size_t owned : {4u, 5u}) { // and the cell for no wing
        // The second round grants the first four wings again, which adds copies but no cells. With
        // the cell for no wing there are five cells, then six.
        for (std::size_t index = 0; index < owned; ++index) own(PetPart{PET_CUSTOM_ID::wing, wings[index]});
        openTemplate("Custom/PetCustomPopupPrefab", {.id = 0});
        ASSERT_TRUE(open("wingTab"));
        ScrollGrid& list = *find("Custom/PetCustomPopupPrefab")->getBelow<ScrollGrid>();
        // The index of the last cell, as the cells count from 0. A list that fits doesn't move, so
        // its offset stays 0 with four wings.
        list.scrollTo(static_cast<int>(owned));
        EXPECT_EQ(list.view().offset() > 0, owned == 5);
        back();
    }
}

TEST_F(DressingRooms, ListsGoByKindAndLeaveOutWhatMovedToAnotherSlot)
{
    // Listed in the order the cells must have, from provided to hidden. The loop below relies on
    // it.
    const CharacterPart kinds[] = {
        nth(CUSTOM_ID::hair, CUSTOM_TYPE::provide), nth(CUSTOM_ID::hair, CUSTOM_TYPE::normal),
        nth(CUSTOM_ID::hair, CUSTOM_TYPE::special), nth(CUSTOM_ID::hair, CUSTOM_TYPE::limited),
        nth(CUSTOM_ID::hair, CUSTOM_TYPE::package), nth(CUSTOM_ID::hair, CUSTOM_TYPE::hidden)};
    for (const CharacterPart part : kinds) own(part);
    // Stored under accessory, yet its cell has to turn up under accessory2 and nowhere in the old
    // tab.
    user().setUnlockCustomCharacter(CUSTOM_ID::accessory, 17, 1, false);
    user().setCustomFavorite(0, {{CUSTOM_ID::effect, 200}, {CUSTOM_ID::best, 255}}, false);
    openScreen("dressing-room");

    // Starts empty because an empty text comes before any name, which lets the first cell pass.
    // After that each cell's name must come later in text order than the one before.
    std::string before;
    for (const CharacterPart part : kinds) {
        ASSERT_TRUE(isShown(cellOf(part))) << cellOf(part);
        EXPECT_LT(before, find(cellOf(part))->parent()->name);
        before = find(cellOf(part))->parent()->name;
    }
    ASSERT_TRUE(open("accessoryTab"));
    EXPECT_FALSE(isShown("accessory_whiskers"));
    ASSERT_TRUE(open("accessory2Tab"));
    EXPECT_TRUE(isShown("accessory2_whiskers"));
    for (const char* tab : {"bestTab", "effectTab"}) {
        ASSERT_TRUE(open(tab));
        EXPECT_TRUE(isShown("cell0/chosen")) << "an unknown part counts as none";
    }
}

}
}
