/*
 * Ties each clothing slot of a character or pet to its catalogue, its enumeration names and its
 * localised names behind one plain-number interface. slotRow builds the rows of two constant
 * tables at compile time, findSlot looks a row up, and outfitSlots lists the slots in table order.
 * The catalogues and the language manager are fetched when a row's function is called, not when
 * the table is built.
 */
#include "game/kit/parts/slots.h"

#include "game/core/GameData.h"
#include "game/localisation/LanguageMgr.h"

#include <algorithm>

namespace {
// Declared for decltype alone: matching a LanguageMgr getter against the parameter deduces the
// enumeration it takes, so a row needn't spell it out.
template <class Id> Id idNamedBy(std::string (LanguageMgr::*)(Id) const);

// The catalogue and the getter are template arguments, not function arguments, so the lambdas
// capture nothing and convert to the plain function pointers of PartSlot.
template <auto catalogue, auto name, class Slot> constexpr PartSlot<Slot> slotRow(Slot slot, bool isOptional)
{
    using Id = decltype(idNamedBy(name));
    return {
        .slot = slot,
        .isOptional = isOptional,
        .find = [](std::uint8_t value) -> CustomCharacterInfo* { return (hub().*catalogue).find(Id{value}); },
        .values =
            [] {
                // Keys have to fit in eight bits to survive the cast: 255 stays 255, but 256 would
                // become 0.
                std::vector<std::uint8_t> values;
                for (const auto& entry : hub().*catalogue)
                    values.push_back(static_cast<std::uint8_t>(entry.key));
                return values;
            },
        .key = [](std::uint8_t value) { return enumName(Id{value}); },
        .name = [](std::uint8_t value) { return (LanguageMgr::Instance()->*name)(Id{value}); },
    };
}

// clang-format off
constexpr PartSlot<CUSTOM_ID> characterSlots[] = {
    slotRow<&GameData::customCharacterBodyDic, &LanguageMgr::getCustomBodyName>(CUSTOM_ID::body, false),
    slotRow<&GameData::customCharacterHairDic, &LanguageMgr::getCustomHairName>(CUSTOM_ID::hair, false),
    slotRow<&GameData::customCharacterFaceDic, &LanguageMgr::getCustomFaceName>(CUSTOM_ID::face, false),
    slotRow<&GameData::customCharacterTopDic, &LanguageMgr::getCustomTopName>(CUSTOM_ID::top, false),
    slotRow<&GameData::customCharacterPantsDic, &LanguageMgr::getCustomPantsName>(CUSTOM_ID::pants, false),
    slotRow<&GameData::customCharacterShoesDic, &LanguageMgr::getCustomShoesName>(CUSTOM_ID::shoes, false),
    slotRow<&GameData::customCharacterAccessoryDic, &LanguageMgr::getCustomAccessoryName>(CUSTOM_ID::accessory, true),
    slotRow<&GameData::customCharacterAccessory2Dic, &LanguageMgr::getCustomAccessory2Name>(CUSTOM_ID::accessory2, true),
    slotRow<&GameData::customCharacterWingDic, &LanguageMgr::getCustomWingName>(CUSTOM_ID::wing, true),
    slotRow<&GameData::customCharacterEffectDic, &LanguageMgr::getCustomEffectName>(CUSTOM_ID::effect, true),
    slotRow<&GameData::customCharacterBestDic, &LanguageMgr::getCustomBestName>(CUSTOM_ID::best, true),
};

// A PET_CUSTOM_ID without a row here gets nullptr from findSlot and isn't listed by outfitSlots.
constexpr PartSlot<PET_CUSTOM_ID> petSlots[] = {
    slotRow<&GameData::petCustomBodyDic, &LanguageMgr::getPetCustomBodyName>(PET_CUSTOM_ID::body, false),
    slotRow<&GameData::petCustomHairDic, &LanguageMgr::getPetCustomHairName>(PET_CUSTOM_ID::hair, false),
    slotRow<&GameData::petCustomFaceDic, &LanguageMgr::getPetCustomFaceName>(PET_CUSTOM_ID::face, false),
    slotRow<&GameData::petCustomTopDic, &LanguageMgr::getPetCustomTopName>(PET_CUSTOM_ID::top, false),
    slotRow<&GameData::petCustomAccessoryDic, &LanguageMgr::getPetCustomAccessoryName>(PET_CUSTOM_ID::accessory, true),
    slotRow<&GameData::petCustomWingDic, &LanguageMgr::getPetCustomWingName>(PET_CUSTOM_ID::wing, true),
};
// clang-format on

template <class Slot, std::size_t count>
const PartSlot<Slot>* rowOfSlot(const PartSlot<Slot> (&rows)[count], Slot slot)
{
    const auto row = std::ranges::find(rows, slot, &PartSlot<Slot>::slot);
    // The tables live as long as the program, so a caller may keep the pointer.
    return row == std::end(rows) ? nullptr : row;
}

template <class Slot, std::size_t count> constexpr auto slotsOfRows(const PartSlot<Slot> (&rows)[count])
{
    std::array<Slot, count> slots{};
    std::ranges::transform(rows, slots.begin(), &PartSlot<Slot>::slot);
    return slots;
}
}

const PartSlot<CUSTOM_ID>* findSlot(CUSTOM_ID slot) { return rowOfSlot(characterSlots, slot); }
const PartSlot<PET_CUSTOM_ID>* findSlot(PET_CUSTOM_ID slot) { return rowOfSlot(petSlots, slot); }

template <class Slot> std::span<const Slot> outfitSlots()
{
    // Static because the returned span only points at the array; with a local one it would dangle.
    static constexpr auto character = slotsOfRows(characterSlots);
    static constexpr auto pet = slotsOfRows(petSlots);
    // Any other slot type ends in the second branch and fails to compile, as its span can't view
    // PET_CUSTOM_ID elements.
    if constexpr (std::is_same_v<Slot, CUSTOM_ID>)
        return character;
    else
        return pet;
}

// The template's body is in this source alone, so other sources link to these two instantiations.
template std::span<const CUSTOM_ID> outfitSlots();
template std::span<const PET_CUSTOM_ID> outfitSlots();
