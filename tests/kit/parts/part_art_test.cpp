/*
 * Compares the drawn pixels of outfit parts, so that a part with a missing, hidden or duplicate
 * picture is noticed even though its name and data are fine. Rigs turn an outfit into a clip name,
 * the painter turns that name into a picture, and the tests compare the bytes. Most of them draw a
 * figure with and without one part and expect a difference.
 */
#include "engine/log.h"
#include "game/art/painter.h"
#include "game/visuals/LayerRig.h"
#include "tests/support/hub_fixture.h"

namespace {
using PartArt = HubTest;

// Returns the raw bytes as a string, which can be compared and used as a map key. A name the
// painter can't draw is reported here, so callers need no check of their own; the test then goes
// on with whatever the picture holds.
std::string pixelsOf(const std::string& name)
{
    Picture picture;
    EXPECT_TRUE(GamePainter().sprite(name, picture)) << name;
    const Image& image = picture.image;
    return {reinterpret_cast<const char*>(image.data()),
            static_cast<std::size_t>(image.width() * image.height()) * sizeof(Color)};
}

std::string wornPicture(PET_CUSTOM_ID slot, std::uint8_t value)
{
    return PetCustomMove({{slot, value}}).clip("_idle_1");
}

std::string wornPicture(CUSTOM_ID slot, std::uint8_t value)
{
    const CharacterOutfit outfit{{slot, value}};
    // These two slots are compared by the mark or the step effect they bring, not by a clip of the
    // character.
    if (slot == CUSTOM_ID::best) return recordMarkOf(outfit);
    if (slot == CUSTOM_ID::effect) return stepEffectsOf(outfit).speed + "_2";
    return "character_" + PlayerCustomMove(outfit).clip("_idle_1");
}

std::uint8_t partCalled(CUSTOM_ID slot, std::string_view key)
{
    const std::vector<std::uint8_t> parts = partsOf(slot);
    // The key must belong to a part of this slot, because the result of the search is dereferenced
    // as it is.
    return *std::ranges::find(parts, key, [&](std::uint8_t value) { return partKey(slot, value); });
}

template <class Slot> void expectPicturesOfTheirOwn()
{
    for (const Slot slot : outfitSlots<Slot>()) {
        std::map<std::string, std::string_view> worn, icons;
        // The counter is a byte, so the loop has to stop before 255: a limit of 256 would never be
        // reached.
        for (std::uint8_t value = 0; value < 255; ++value) {
            if (!findPart(slot, value) && !isProvided(slot, value)) continue;
            const std::string_view key = partKey(slot, value);
            // `emplace` keeps the entry that is there already and returns it. If a second part has
            // the same pixels, the key that comes back is the first one's and the comparison
            // fails; values that share a key may share a picture.
            EXPECT_EQ(icons.emplace(pixelsOf(partIcon(slot, value)), key).first->second, key)
                << enumName(slot);
            // Compared by name because this template is also built for the pet's slots, whose enum
            // is another type. The icon of this part has been checked by now.
            if (enumName(slot) == "effect" && value == 0) continue; // everybody's yellow stars
            EXPECT_EQ(worn.emplace(pixelsOf(wornPicture(slot, value)), key).first->second, key)
                << enumName(slot);
        }
    }
}
}

TEST_F(PartArt, NoTwoPartsOfAKindLookTheSame)
{
    expectPicturesOfTheirOwn<CUSTOM_ID>();
    expectPicturesOfTheirOwn<PET_CUSTOM_ID>();
}

TEST_F(PartArt, HairWithARearLayerShowsIt)
{
    for (const std::uint8_t hair : partsOf(CUSTOM_ID::hair)) {
        PlayerCustomMove rig({{CUSTOM_ID::hair, hair}});
        // Hair without a rear layer has nothing to compare.
        if (!rig.shows(CUSTOM_ID::backhair)) continue;
        const std::string whole = pixelsOf("character_" + rig.clip("_3"));
        rig.hide(CUSTOM_ID::backhair);
        // A plain comparison inside EXPECT_TRUE keeps a failure from printing two whole pictures
        // as text.
        EXPECT_TRUE(pixelsOf("character_" + rig.clip("_3")) != whole) << partKey(CUSTOM_ID::hair, hair);
    }
}

// Trousers show the shoes, unless the catalogue hides them, and a suit's own tail the bag on the back.
TEST_F(PartArt, EveryTopAndAllTrousersShowWhatIsWornWithThem)
{
    // The outfit is taken by value, so adding the part leaves the caller's outfit as it was for
    // the next check.
    const auto changesWith = [](CharacterOutfit outfit, CUSTOM_ID slot, std::uint8_t value) {
        const std::string without = pixelsOf("character_" + PlayerCustomMove(outfit).clip("_1"));
        outfit[slot] = value;
        return pixelsOf("character_" + PlayerCustomMove(outfit).clip("_1")) != without;
    };
    const std::uint8_t shoes = partCalled(CUSTOM_ID::shoes, "redsneakers"),
                       bag = partCalled(CUSTOM_ID::wing, "schoolbag");
    for (const CUSTOM_ID slot : {CUSTOM_ID::top, CUSTOM_ID::pants})
        for (const std::uint8_t value : partsOf(slot)) {
            const CharacterOutfit outfit{{slot, value}};
            // This works both ways: shoes the rig shows must change the picture, and shoes it
            // hides must leave it untouched.
            EXPECT_EQ(changesWith(outfit, CUSTOM_ID::shoes, shoes),
                      PlayerCustomMove(outfit).shows(CUSTOM_ID::shoes))
                << partKey(slot, value);
            EXPECT_TRUE(changesWith(outfit, CUSTOM_ID::wing, bag)) << partKey(slot, value);
        }
}

TEST_F(PartArt, AMaskStaysOnInAFall)
{
    // Face 0 is the baseline: a mask missing from the falling frame would give the same pixels as
    // that one.
    const auto falling = [](std::uint8_t face) {
        return pixelsOf("character_" + PlayerCustomMove({{CUSTOM_ID::face, face}}).clip("_drop_5"));
    };
    for (const char* mask : {"mask", "mummy", "blindfold", "hahoetal"})
        EXPECT_TRUE(falling(partCalled(CUSTOM_ID::face, mask)) != falling(0)) << mask;
}

TEST_F(PartArt, EveryOriginHasABadge)
{
    for (const CUSTOM_ID slot : outfitSlots<CUSTOM_ID>())
        for (const std::uint8_t value : partsOf(slot))
            if (const std::string badge = partBadge(slot, value); !badge.empty()) {
                // An empty badge name means the part has no badge and was skipped above; a name
                // without a sprite already fails inside `pixelsOf`.
                EXPECT_FALSE(pixelsOf(badge).empty());
            }
}
