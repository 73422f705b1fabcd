/*
 * Declares one page builder for each kind of collectible; a builder returns the cells with their
 * count text and takes the callback for a pick.
 */
#pragma once
#include "game/kit/collection/cells.h"

// What the pages of the book list.
namespace collection {

struct Page
{
    CollectionList list;
    std::string count; // "12/400"
};

using PickLook = std::function<void(CHAR_ID charID, int skinIndex)>;

Page characterPage(const PickLook& pick);
Page skinPage(const PickLook& pick);
Page titlePage(const PickLook& pick);
Page petPage(const std::function<void(PET_ID)>& pick);

}
