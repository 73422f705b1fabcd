/*
 * Gives the tests of custom parts a common start: content set 0, and analytics caught as
 * name=value strings. Its helpers pick parts by slot, kind and index, grant them, and count the
 * copies held. Tests that tap through a screen get a part's cell name from cellOf.
 */
#pragma once
#include "engine/world.h"
#include "game/meta/custom/rules/boxes.h"
#include "tests/support/game_test.h"

namespace custom {

class CustomTest : public GameTest
{
protected:
    CustomTest()
    {
        hub().contentsSetnum = 0;
        AnalyticsEventManager::getInstance()->client = [this](const AnalyticsEvent& event) {
            for (const auto& [name, value] : event.parameters) reported.push_back(name + "=" + value);
        };
    }
    /* The client captures this fixture, so it has to go before the fixture does. */
    ~CustomTest() override { AnalyticsEventManager::getInstance()->client = nullptr; }

    /* Zero or fewer copies grant nothing, so a caller may pass the difference to the count it
       wants. */
    template <class Slot> static void own(Part<Slot> part, int copies = 1)
    {
        for (; copies > 0; --copies) grantPart(part.slot, part.value);
    }
    static void ownAll(CUSTOM_TYPE type)
    {
        for (const CharacterPart part : partsOfType(boxSlots, type)) own(part);
    }
    template <class Slot> static Part<Slot> nth(Slot slot, CUSTOM_TYPE type, std::size_t index = 0)
    {
        return {slot, partsOf(slot, type).at(index)};
    }
    template <class Slot> static std::string cellOf(Part<Slot> part)
    {
        return std::string(enumName(part.slot)) + "_" + std::string(partKey(part.slot, part.value));
    }
    template <class Slot> static int allCopies()
    {
        int copies = 0;
        for (const Slot slot : outfitSlots<Slot>())
            for (const std::uint8_t value : partsOf(slot)) copies += copiesOf(slot, value);
        return copies;
    }

    auto timesReported(const std::string& what) const { return std::ranges::count(reported, what); }

    std::vector<std::string> reported;
};

}
