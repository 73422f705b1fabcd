/*
 * Checks how an outfit becomes a figure: which layers a rig draws and in what order, what an
 * unknown look falls back to, and whether the climbing character and pet use the clips of their
 * own outfits. The expected clip names come from a rig built out of the same outfit, so the tests
 * hold the running figures to the rig's answer rather than to fixed names.
 */
#include "engine/visuals.h"
#include "game/kit/figures.h"
#include "tests/support/climb.h"

#include "game/stage/pets.h"

namespace {
using CustomFigures = Climb;

template <class Id> std::uint8_t valueOf(Id id) { return static_cast<std::uint8_t>(id); }

// Lists the layers in the order the rig holds them, each followed by a space, which is why the
// expected strings end in one.
std::string slotsOf(const PlayerCustomMove& rig)
{
    std::string slots;
    for (const auto& layer : rig.layers()) slots += std::string(enumName(layer.slot)) + " ";
    return slots;
}
}

TEST_F(CustomFigures, ClothesHideWhatTheyCover)
{
    using Top = CUSTOM_TOP_ID;
    using Pants = CUSTOM_PANTS_ID;
    // The trousers decide about the shoes: the first pair is drawn over them, the second under
    // them, and the third hides them. The dress hides the trousers, and with `army` gone from the
    // layers the shoes are back. The panda suit hides both.
    const std::tuple<Top, Pants, std::string_view> cases[] = {
        {Top::running, Pants::trunk, "body shoes pants top face hair "},
        {Top::running, Pants::black, "body pants shoes top face hair "},
        {Top::running, Pants::army, "body pants top face hair "},
        {Top::ribbondress, Pants::army, "body shoes top face hair "},
        {Top::panda, Pants::trunk, "body top face hair "},
    };
    for (const auto& [top, pants, layers] : cases)
        EXPECT_EQ(
            slotsOf(PlayerCustomMove({{CUSTOM_ID::top, valueOf(top)}, {CUSTOM_ID::pants, valueOf(pants)}})),
            layers);
    const CharacterOutfit adorned{{CUSTOM_ID::hair, valueOf(CUSTOM_HAIR_ID::ponytail)},
                                  {CUSTOM_ID::wing, 1},
                                  {CUSTOM_ID::accessory, 1},
                                  {CUSTOM_ID::accessory2, 1},
                                  {CUSTOM_ID::effect, 1}};
    // A preview shows what the outfit names and no default clothes, so top, trousers, shoes and
    // face are absent. The ponytail brings its rear layer along, and the effect has no layer.
    EXPECT_EQ(slotsOf(PlayerCustomMove::preview(adorned)), "wing backhair body hair accessory2 accessory ");
}

TEST_F(CustomFigures, AStrangersLookIsShownAsFarAsItIsKnown)
{
    const auto custom = [](std::uint8_t hair) {
        return figureName(
            {.charID = CHAR_ID::CHAR_CUSTOM, .outfit = CharacterOutfit{{CUSTOM_ID::hair, hair}}});
    };
    const std::string placeholder = figureName({CHAR_ID::CHAR_NON});
    EXPECT_NE(custom(5), custom(0));
    // Hair 250 falls back to the first hair and the figure stays a custom one, whereas the empty
    // marker below gives up the whole figure for the placeholder.
    EXPECT_EQ(custom(250), custom(0));
    EXPECT_EQ(custom(GameData::CUSTOM_EMPTY), placeholder);
    EXPECT_EQ(figureName({CHAR_ID{9000}, 3}), placeholder);
}

TEST_F(CustomFigures, AChangedPartShowsAtOnce)
{
    CharacterAnimationManager& figure = run().Player->addChild("preview").add<CharacterAnimationManager>();
    figure.initCharacter({CHAR_ID::CHAR_CUSTOM});
    const PlayerCustomMove changed({{CUSTOM_ID::top, 9}});
    figure.show(changed);
    // There is no wait after `show`, so the new sprite must be set by the call itself and not by a
    // later frame.
    EXPECT_EQ(figure.sprite().spriteName(), "character_" + changed.clip("_idle_1"));
}

TEST_F(CustomFigures, BothClimbInTheirOutfits)
{
    const CharacterOutfit outfit{{CUSTOM_ID::hair, 44}, {CUSTOM_ID::wing, 3}, {CUSTOM_ID::effect, 5}};
    const PetOutfit petOutfit{{PET_CUSTOM_ID::top, 8}};
    wearOutfit(outfit);
    wearOutfit(petOutfit);
    // Outfits and selection are set before the run is initialised, because its figures are
    // expected to come up wearing them.
    hub().SelectCharacter = CHAR_ID::CHAR_CUSTOM;
    hub().SelectPet = PET_ID::PET_CUSTOM;
    run().initGameManager();
    const ClipPlayer& pet = *run().petMove->get<ClipPlayer>();
    EXPECT_EQ(pet.clipName(), PetCustomMove(petOutfit).clip("_idle"));

    climb(5);
    // Either foot will do, as which one the last step ends on is not what is tested.
    const auto steps = [](const auto& rig, const std::string& clip) {
        return clip == rig.clip("_left") || clip == rig.clip("_right");
    };
    EXPECT_TRUE(steps(PlayerCustomMove(outfit), run().Player->get<ClipPlayer>()->clipName()));
    EXPECT_TRUE(steps(PetCustomMove(petOutfit), pet.clipName()));
}
