#include "engine/log.h"
#include "game/art/painter.h"
#include "game/visuals/LayerRig.h"
#include "tests/support/hub_fixture.h"

namespace {
using PartArt = HubTest;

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
    if (slot == CUSTOM_ID::best) return recordMarkOf(outfit);
    if (slot == CUSTOM_ID::effect) return stepEffectsOf(outfit).speed + "_2";
    return "character_" + PlayerCustomMove(outfit).clip("_idle_1");
}

template <class Slot> void expectPicturesOfTheirOwn()
{
    for (const Slot slot : outfitSlots<Slot>()) {
        std::map<std::string, std::string_view> worn, icons;
        for (std::uint8_t value = 0; value < 255; ++value) {
            if (!findPart(slot, value) && !isProvided(slot, value)) continue;
            const std::string_view key = partKey(slot, value);
            EXPECT_EQ(icons.emplace(pixelsOf(partIcon(slot, value)), key).first->second, key)
                << enumName(slot);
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
        if (!rig.shows(CUSTOM_ID::backhair)) continue;
        const std::string whole = pixelsOf("character_" + rig.clip("_3"));
        rig.hide(CUSTOM_ID::backhair);
        EXPECT_TRUE(pixelsOf("character_" + rig.clip("_3")) != whole) << partKey(CUSTOM_ID::hair, hair);
    }
}

TEST_F(PartArt, EveryOriginHasABadge)
{
    for (const CUSTOM_ID slot : outfitSlots<CUSTOM_ID>())
        for (const std::uint8_t value : partsOf(slot))
            if (const std::string badge = partBadge(slot, value); !badge.empty()) {
                EXPECT_FALSE(pixelsOf(badge).empty());
            }
}
