#pragma once
#include "engine/object.h"
#include "game/kit/parts.h"

namespace pets {

std::uint8_t storedFavorite(); // the one that was marked when the custom pet was last chosen

// The five favourite outfits of the custom pet, one of them marked.
class PetShopCustomUIManager : public Component
{
public:
    void initPetShopCustomUI(std::function<void(const PetOutfit&)> runCustomIdleAnimation);
    void _selectFavoritePetCustom(std::uint8_t index);
    std::uint8_t selectIndex() const { return _selectIndex; }

private:
    std::function<void(const PetOutfit&)> _runCustomIdleAnimation;
    std::uint8_t _selectIndex = 0;
    Ref<Object> customFavoriteIconList;
};

}
