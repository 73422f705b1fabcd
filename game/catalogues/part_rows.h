#pragma once
#include "game/core/catalogue.h"
#include "game/core/records/custom_parts.h"
#include <initializer_list>

// Fills the catalogue of one slot of the custom character or pet. Lists and draws keep the order given here.
template <class Id, class Record> struct PartRows
{
    struct Priced
    {
        Id id;
        int price; // custom points
    };

    PartRows(Catalogue<Id, Record>& parts, CUSTOM_LAYER_ID layer) : parts(parts), layer(layer) {}

    void add(CUSTOM_TYPE type, std::initializer_list<Id> ids) const
    {
        for (const Id id : ids) put(id, type, 0);
    }

    void addSpecial(std::initializer_list<Priced> offers) const
    {
        for (const Priced& offer : offers) put(offer.id, CUSTOM_TYPE::special, offer.price);
    }

private:
    void put(Id id, CUSTOM_TYPE type, int price) const
    {
        CustomCharacterInfo& part = parts.set(id, {});
        part = {.customType = type, .customLayerID = layer, .price = price};
    }

    Catalogue<Id, Record>& parts;
    CUSTOM_LAYER_ID layer;
};
