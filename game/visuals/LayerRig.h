#pragma once
#include "game/kit/parts.h"

// The custom character or pet as a stack of layers: which parts of an outfit are seen, and in which order.
// The stack has a name, under which the art paints it in every pose, so it is played like any other figure:
//
//     figure.play(LayerRig(outfit).clip("_idle"));
template <class Slot> class LayerRig
{
public:
    struct Layer
    {
        Slot slot;
        std::uint8_t value;
        int order; // the body has 0, more is in front
    };

    explicit LayerRig(const CustomOutfit<Slot>& outfit); // what is missing or unknown counts as 0

    // For shops and rewards: a bare body with only those parts that aren't 0.
    static LayerRig preview(const CustomOutfit<Slot>& parts);
    // One part on a grey figure without a face; a skin colours the figure.
    static LayerRig mannequin(Slot slot, std::uint8_t value);

    void hide(Slot slot); // the hair takes its rear layer along
    bool shows(Slot slot) const;
    const std::vector<Layer>& layers() const { return stack; } // from the back to the front

    std::string name() const;
    std::string clip(std::string_view move) const { return name() + std::string(move); }

private:
    LayerRig() = default;
    void put(Slot slot, std::uint8_t value);
    void hideWhatIsCovered();

    std::vector<Layer> stack;
};

using PlayerCustomMove = LayerRig<CUSTOM_ID>;
using PetCustomMove = LayerRig<PET_CUSTOM_ID>;

// What marks the custom character's record on the stairs.
std::string recordMarkOf(const CharacterOutfit& outfit);

// The clips that its steps leave behind.
struct StepEffectNames
{
    std::string move, turn, speed;
};
StepEffectNames stepEffectsOf(const CharacterOutfit& outfit);
