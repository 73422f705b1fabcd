#include "game/kit/feature.h"
#include "game/meta/shops/shops.h"

// One line for each feature folder.
std::span<const Feature* const> features()
{
    static constexpr const Feature* all[] = {&shops};
    return all;
}
