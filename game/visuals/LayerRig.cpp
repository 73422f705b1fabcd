/*
 * Turns an outfit into a sorted stack of layers and spells that stack as text, which names its
 * clips. Both the constructor and preview() feed parts through put() and then hide covered
 * clothes, while mannequin() stops after one put(). The two functions at the end build names from
 * the outfit's best and effect entries, which put() refuses as layers.
 */
#include "game/visuals/LayerRig.h"

#include <algorithm>

namespace {
// The record's mark and the effect belong to an outfit, but not to the figure.
bool isOnFigure(const CustomCharacterInfo& part)
{
    return part.customLayerID != CUSTOM_LAYER_ID::best && part.customLayerID != CUSTOM_LAYER_ID::effect;
}
}

template <class Slot> LayerRig<Slot>::LayerRig(const CustomOutfit<Slot>& outfit)
{
    for (const auto& [slot, value] : knownOutfit(outfit)) put(slot, value);
    hideWhatIsCovered();
}

template <class Slot> LayerRig<Slot> LayerRig<Slot>::preview(const CustomOutfit<Slot>& parts)
{
    LayerRig rig;
    for (const auto& [slot, value] : knownOutfit(parts))
        if (value != 0 || slot == Slot::body) rig.put(slot, value);
    rig.hideWhatIsCovered();
    return rig;
}

template <class Slot> LayerRig<Slot> LayerRig<Slot>::mannequin(Slot slot, std::uint8_t value)
{
    LayerRig rig;
    rig.put(slot, value);
    return rig;
}

// A value without a known part adds nothing, so the stack may lack a slot that the outfit names.
template <class Slot> void LayerRig<Slot>::put(Slot slot, std::uint8_t value)
{
    const CustomCharacterInfo* part = findPart(slot, value);
    if (!part || !isOnFigure(*part)) return;
    stack.push_back({slot, value, part->layerSequence()});
    // The cast relies on the slot check before it. The rear layer repeats the hair's value, so
    // such hair appears twice in the stack and in name().
    if (slot == Slot::hair && static_cast<const CustomCharacterHairInfo*>(part)->isActiveHairBack)
        stack.push_back({Slot::backhair, value, number(CUSTOM_LAYER_ID::hairback)});
    // Sorting after each insertion lets callers put parts in any order and still read the stack
    // from back to front.
    std::ranges::sort(stack, {}, &Layer::order);
}

// A top may cover pants and shoes; pants that are seen may cover the shoes.
template <class Slot> void LayerRig<Slot>::hideWhatIsCovered()
{
    // The branch is dropped for pets at compile time, so their slots need no top, pants or shoes.
    if constexpr (std::is_same_v<Slot, CUSTOM_ID>) {
        const auto shown = [&](Slot slot) -> const CustomCharacterInfo* {
            const auto layer = std::ranges::find(stack, slot, &Layer::slot);
            return layer == stack.end() ? nullptr : findPart(slot, layer->value);
        };
        const auto* top = static_cast<const CustomCharacterTopInfo*>(shown(Slot::top));
        if (top && !top->isActivePants) hide(Slot::pants);
        // Looked up only after the top has had its turn: pants that it hid give null here and no
        // longer decide about the shoes.
        const auto* pants = static_cast<const CustomCharacterPantsInfo*>(shown(Slot::pants));
        if ((top && !top->isActiveShoes) || (pants && !pants->isActiveShoes)) hide(Slot::shoes);
    }
}

template <class Slot> void LayerRig<Slot>::hide(Slot slot)
{
    std::erase_if(stack, [&](const Layer& layer) { return layer.slot == slot; });
    if (slot == Slot::hair) hide(Slot::backhair);
}

template <class Slot> bool LayerRig<Slot>::shows(Slot slot) const
{
    return std::ranges::find(stack, slot, &Layer::slot) != stack.end();
}

template <class Slot> std::string LayerRig<Slot>::name() const
{
    // Slot number 1 with value 2 below slot number 4 with value 7 gives "custom[1=2,4=7]"; an
    // empty stack gives "custom[]".
    std::string list;
    for (const Layer& layer : stack) {
        if (!list.empty()) list += ',';
        list += std::to_string(number(layer.slot)) + '=' + std::to_string(layer.value);
    }
    return (std::is_same_v<Slot, CUSTOM_ID> ? "custom[" : "custompet[") + list + ']';
}

// The member templates are defined in this source file, so other files can link only against the
// slot types instantiated here.
template class LayerRig<CUSTOM_ID>;
template class LayerRig<PET_CUSTOM_ID>;

std::string recordMarkOf(const CharacterOutfit& outfit)
{
    const std::uint8_t stone = knownOutfit(outfit).at(CUSTOM_ID::best);
    if (stone == 0) return "ui_best_" + LayerRig(outfit).name(); // a flag with its face, as everybody has
    return "custom_best_" + std::string(partKey(CUSTOM_ID::best, stone));
}

StepEffectNames stepEffectsOf(const CharacterOutfit& outfit)
{
    const std::uint8_t effect = knownOutfit(outfit).at(CUSTOM_ID::effect);
    if (effect == 0) return {"effect_full_move", "effect_full_turn", "effect_base_speed"};
    const std::string name = "custom_effect_" + std::string(partKey(CUSTOM_ID::effect, effect));
    return {name + "_move", name + "_turn", name + "_speed"};
}
