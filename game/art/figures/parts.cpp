#include "game/art/figures/parts.h"

#include <span>

namespace {
constexpr Part faces[] = {
    {"boy", "", "G -7 0 w#.....w#/##.....##/##.....##/##.....##;G -3 6 TT;G -9 4 pp.........pp"},
};
constexpr Part hairs[] = {
    {"short", "brown", "p h -11 -1 -10 -7 -5 -11 4 -11 9 -8 11 -2 10 4 7 4 6 -2 2 -4 -3 -2 -6 -5 -9 -2"},
};
constexpr Part tops[] = {
    {"suit", "navy,white,red", "p a -5 1 5 1 6 11 -6 11;&P b -4 0 2 0 -1 6;&R -1 1 1 5 c;&R -1 6 1 5 a="},
};
constexpr Part legs[] = {{"long", "navy", "R 0 0 0 0 a"}};
constexpr Part shoes[] = {{"flat", "black", "b -4 -2 7 3 a"}};
constexpr Part tools[] = {
    {"briefcase", "brown,gold", "L -2 1 2 1 1 a=;b -6 2 11 8 a;R -6 5 11 1 a=;R -1 4 2 3 b"}};

std::span<const Part> partsOf(PartKind kind)
{
    switch (kind) {
    case PartKind::Face:
        return faces;
    case PartKind::Hair:
        return hairs;
    case PartKind::Top:
        return tops;
    case PartKind::Legs:
        return legs;
    case PartKind::Shoes:
        return shoes;
    case PartKind::Tool:
        return tools;
    default:
        return {};
    }
}
}

const Part* findPart(PartKind kind, std::string_view name)
{
    for (const Part& part : partsOf(kind))
        if (part.name == name) return &part;
    return nullptr;
}
