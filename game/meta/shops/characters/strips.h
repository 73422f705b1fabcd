#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/parts.h"

class CatalogueShop;

// The looks of an owned character, four to a page.
class CharacterShopSkinUIManager : public Component
{
public:
    static constexpr int SKIN_PAGE_MAX_COUNT = 4;
    void initCharacterShopSkinUI(CHAR_ID charID, int selectedSkinIndex, Callback<int> onSelectSkinIcon,
                                 CatalogueShop& shop);

private:
    void turnPage(int way);
    void _updateSkinUI();
    void showIcon(const Layout& ui, Vec2 at, int skinIndex);

    CHAR_ID _charID{};
    int _selectedSkinIndex = 0, _pageIndex = 0;
    std::vector<int> _skinIndexList;
    Callback<int> _onSelectSkinIcon;
    Ref<CatalogueShop> _characterShopManager;
    Ref<Object> icons;
};

// The custom character's four stored outfits and the random one. Choosing one stores nothing.
class CharacterShopCustomUIManager : public Component
{
public:
    void initCharacterShopCustomUI(Callback<CharacterOutfit> runCustomIdleAnimation);
    void _selectFavoriteCustom(std::uint8_t index);
    std::uint8_t selectIndex() const { return _selectIndex; }

private:
    std::uint8_t _selectIndex = 0;
    Callback<CharacterOutfit> _runCustomIdleAnimation;
    Ref<Object> icons;
};

std::uint8_t storedFavorite();
void keepWornOutfitOnce(); // it becomes the first favourite; not flushed
