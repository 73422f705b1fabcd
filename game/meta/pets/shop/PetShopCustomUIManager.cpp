/*
 * Shows the custom pet's favourite outfits as a row of cells and keeps the index of the marked
 * one. Marking a cell redraws the row and hands its outfit to the callback, which previews it.
 * Nothing is saved here: the shop reads selectIndex when the player confirms.
 */
#include "game/meta/pets/shop/PetShopCustomUIManager.h"

#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/profile/UserData.h"

namespace pets {

std::uint8_t storedFavorite()
{
    const int stored = user().getIntegerCount(INTEGER_ID::PET_CUSTOM_FAVORITE_SELECT);
    // Clamped as an int before it is narrowed: a stored -1 becomes 0, whereas a direct cast would
    // make it 255.
    return static_cast<std::uint8_t>(std::clamp<int>(stored, 0, randomFavorite));
}

void PetShopCustomUIManager::initPetShopCustomUI(std::function<void(const PetOutfit&)> runCustomIdleAnimation)
{
    // The callback must be in place first, because marking a favourite calls it at once and an
    // empty std::function would throw.
    _runCustomIdleAnimation = std::move(runCustomIdleAnimation);
    _selectFavoritePetCustom(storedFavorite());
}

// Also serves to refresh: called with the index already marked, it draws the cells again from the
// current outfits.
void PetShopCustomUIManager::_selectFavoritePetCustom(std::uint8_t index)
{
    _selectIndex = index;
    const Layout row = renewedGroup(Layout(*this), customFavoriteIconList, "favorites", {0, 6});
    for (std::uint8_t slot = 0; slot <= randomFavorite; ++slot) {
        Button& button = row.button(slot == index ? Kit::windowCellOn : Kit::windowCell,
                                    gridCell(slot, randomFavorite + 1, {124, 0}),
                                    [this, slot] { _selectFavoritePetCustom(slot); },
                                    {.size = {116, 122}, .name = "favorite" + std::to_string(slot + 1)});
        const Layout cell(*this, button.object());
        // The last slot shows a dice instead of an outfit, since what it gives isn't fixed.
        if (slot == randomFavorite)
            cell.sprite("pet_favorite_dice", {0, 4});
        else
            petFigure(cell, PetCustomMove(favoriteOutfit<PET_CUSTOM_ID>(slot)), {0, -40}, 1).pause(true);
    }
    _runCustomIdleAnimation(favoriteOutfit<PET_CUSTOM_ID>(index));
}

}
