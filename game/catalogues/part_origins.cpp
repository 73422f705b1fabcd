#include "game/core/GameData.h"
#include "game/core/records/custom_parts.h"

namespace {
// A part's slot follows from the type of its identifier.
struct NamedPart
{
    CUSTOM_ID slot;
    int value;

    NamedPart(CUSTOM_SKIN_ID id) : slot(CUSTOM_ID::body), value(number(id)) {}
    NamedPart(CUSTOM_HAIR_ID id) : slot(CUSTOM_ID::hair), value(number(id)) {}
    NamedPart(CUSTOM_FACE_ID id) : slot(CUSTOM_ID::face), value(number(id)) {}
    NamedPart(CUSTOM_TOP_ID id) : slot(CUSTOM_ID::top), value(number(id)) {}
    NamedPart(CUSTOM_PANTS_ID id) : slot(CUSTOM_ID::pants), value(number(id)) {}
    NamedPart(CUSTOM_SHOES_ID id) : slot(CUSTOM_ID::shoes), value(number(id)) {}
    NamedPart(CUSTOM_ACCESSORY_ID id) : slot(CUSTOM_ID::accessory), value(number(id)) {}
    NamedPart(CUSTOM_ACCESSORY2_ID id) : slot(CUSTOM_ID::accessory2), value(number(id)) {}
    NamedPart(CUSTOM_WING_ID id) : slot(CUSTOM_ID::wing), value(number(id)) {}
    NamedPart(CUSTOM_EFFECT_ID id) : slot(CUSTOM_ID::effect), value(number(id)) {}
};

template <class Row> std::vector<Row> rowsOfParts(std::initializer_list<NamedPart> parts)
{
    std::vector<Row> rows;
    for (const NamedPart& part : parts) rows.push_back({part.slot, static_cast<std::uint8_t>(part.value)});
    return rows;
}

template <class Id, class Row>
std::optional<Id> originOfPart(const Catalogue<Id, std::vector<Row>>& lists, CUSTOM_ID slot,
                               std::uint8_t value)
{
    for (const auto& [id, rows] : lists)
        for (const Row& row : rows)
            if (row.customID == slot && row.customValue == value) return id;
    return std::nullopt;
}
}

void GameData::_initCustomPackage()
{
    using Hair = CUSTOM_HAIR_ID;
    const auto add = [&](CUSTOM_PACKAGE_ID id, std::initializer_list<NamedPart> parts) {
        auto& rows = customPackageDic.set(id, rowsOfParts<CustomPackageInfo>(parts));
        rows.push_back({.customID = CUSTOM_ID::hair, .ticketCount = 5});
    };
    add(CUSTOM_PACKAGE_ID::animal, {Hair::shark, Hair::crocodile, Hair::lion, Hair::sheep});
    add(CUSTOM_PACKAGE_ID::horror, {CUSTOM_SKIN_ID::zombie, Hair::mummy, Hair::franken, Hair::jiangshi});
}

void GameData::_initCustomEvent()
{
    using Hair = CUSTOM_HAIR_ID;
    using Top = CUSTOM_TOP_ID;
    using Shoes = CUSTOM_SHOES_ID;
    using Wing = CUSTOM_WING_ID;
    const auto add = [&](CUSTOM_EVENT_ID id, std::initializer_list<NamedPart> parts) {
        customEventDic.set(id, rowsOfParts<CustomEventInfo>(parts));
    };
    add(CUSTOM_EVENT_ID::summer2020, {Hair::bathingcap, Top::ducktube, Top::wetsuit, Shoes::flippers,
                                      CUSTOM_ACCESSORY_ID::snorkeling, Wing::divetank});
    add(CUSTOM_EVENT_ID::chuseok2020,
        {Hair::rabbit, Top::rabbit, Hair::scholar, Top::scholar, Shoes::scholar, Hair::gisaeng, Top::gisaeng,
         Shoes::gisaeng, Hair::farmhand, Top::farmhand, Shoes::straw, Wing::farmhand,
         CUSTOM_FACE_ID::farmhand});
    add(CUSTOM_EVENT_ID::christmas2020,
        {Hair::santa, Top::santa, CUSTOM_PANTS_ID::santa, Shoes::santa, CUSTOM_EFFECT_ID::snow, Top::mummy,
         CUSTOM_SKIN_ID::ghost, CUSTOM_ACCESSORY2_ID::rudolph});
    add(CUSTOM_EVENT_ID::newyear2021,
        {Hair::littlemaster, Hair::bridalcrown, Top::littlemaster, Top::jeogori, Wing::kite});
    add(CUSTOM_EVENT_ID::school2021, {Wing::monkey, Wing::schoolbag});
}

std::optional<CUSTOM_PACKAGE_ID> GameData::getCustomPackageID(CUSTOM_ID customID,
                                                              std::uint8_t customValue) const
{
    return originOfPart(customPackageDic, customID, customValue);
}

std::optional<CUSTOM_EVENT_ID> GameData::getCustomEventID(CUSTOM_ID customID, std::uint8_t customValue) const
{
    return originOfPart(customEventDic, customID, customValue);
}
