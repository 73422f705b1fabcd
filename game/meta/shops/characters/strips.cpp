#include "game/meta/shops/characters/strips.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/shop/CatalogueShop.h"
#include "game/kit/widgets.h"
#include "game/profile/UserData.h"

namespace {
constexpr Vec2 iconSize{104, 106}, faceRoom{76, 76};
}

void CharacterShopSkinUIManager::initCharacterShopSkinUI(CHAR_ID charID, int selectedSkinIndex,
                                                         Callback<int> onSelectSkinIcon, CatalogueShop& shop)
{
    _charID = charID;
    _selectedSkinIndex = selectedSkinIndex;
    _onSelectSkinIcon = std::move(onSelectSkinIcon);
    _characterShopManager = shop;
    int skinIndex = 0;
    for (const CharacterSkinInfo& skin : hub().CharacterPath.at(charID).skinList) {
        if (skin.isActive && skinIndex == selectedSkinIndex)
            _pageIndex = static_cast<int>(_skinIndexList.size()) / SKIN_PAGE_MAX_COUNT;
        if (skin.isActive) _skinIndexList.push_back(skinIndex);
        ++skinIndex;
    }
    _updateSkinUI();
}

void CharacterShopSkinUIManager::turnPage(int way)
{
    if (_characterShopManager->initActiveBuyButton()) return;
    _pageIndex += way;
    _updateSkinUI();
}

void CharacterShopSkinUIManager::_updateSkinUI()
{
    const Layout ui = renewedGroup(Layout(*this), icons, "icons", {0, 16});
    const int count = static_cast<int>(_skinIndexList.size());
    for (int slot = 0; slot < SKIN_PAGE_MAX_COUNT; ++slot) {
        const Vec2 at = gridCell(slot, SKIN_PAGE_MAX_COUNT, {116, 0});
        if (const int place = _pageIndex * SKIN_PAGE_MAX_COUNT + slot; place < count)
            showIcon(ui, at, _skinIndexList[static_cast<std::size_t>(place)]);
        else
            ui.sprite(Kit::windowList, at, iconSize);
    }

    const int pages = (count + SKIN_PAGE_MAX_COUNT - 1) / SKIN_PAGE_MAX_COUNT;
    if (pages <= 1) return;
    for (int dot = 0; dot < pages; ++dot)
        ui.sprite(dot == _pageIndex ? Kit::dotOn : Kit::dotOff, gridCell(dot, pages, {30, 0}, {0, -70}));
    if (_pageIndex > 0)
        ui.button(Kit::buttonBlue, {-278, 0}, [this] { turnPage(-1); },
                  {.size = {72, 90}, .icon = Kit::arrowLeft, .name = "skinsLeft"});
    if (_pageIndex < pages - 1)
        ui.button(Kit::buttonBlue, {278, 0}, [this] { turnPage(1); },
                  {.size = {72, 90}, .icon = Kit::arrowRight, .name = "skinsRight"});
}

void CharacterShopSkinUIManager::showIcon(const Layout& ui, Vec2 at, int skinIndex)
{
    const auto pressed = [this, skinIndex] {
        if (!_characterShopManager->initActiveBuyButton()) _onSelectSkinIcon.notify(skinIndex);
    };
    Button& cell = ui.button(skinIndex == _selectedSkinIndex ? Kit::windowCellOn : Kit::windowCell, at,
                             pressed, {.size = iconSize, .name = "skin" + std::to_string(skinIndex)});
    fittedSprite(Layout(*this, cell.object()), hub().CharacterPath.at(_charID).look(skinIndex).iconName(),
                 {0, 5}, faceRoom)
        .grey = skinIndex != 0 && !hub().getIsUnlockSkin(_charID, skinIndex);
}

std::uint8_t storedFavorite()
{
    const int stored = user().getIntegerCount(INTEGER_ID::CUSTOM_FAVORITE_SELECT);
    return static_cast<std::uint8_t>(std::clamp<int>(stored, 0, randomFavorite));
}

void keepWornOutfitOnce()
{
    if (user().getOnOff(ONOFF_ID::IS_NEW_FAVORATE_CUSTOM_CHARACTER)) return;
    user().setCustomFavorite(0, wornOutfit<CUSTOM_ID>(), false);
    user().updateOnOff(ONOFF_ID::IS_NEW_FAVORATE_CUSTOM_CHARACTER, true, false);
}

void CharacterShopCustomUIManager::initCharacterShopCustomUI(Callback<CharacterOutfit> runCustomIdleAnimation)
{
    _runCustomIdleAnimation = std::move(runCustomIdleAnimation);
    _selectFavoriteCustom(storedFavorite());
}

void CharacterShopCustomUIManager::_selectFavoriteCustom(std::uint8_t index)
{
    _selectIndex = index;
    const Layout ui = renewedGroup(Layout(*this), icons, "icons", {0, 10});
    for (std::uint8_t slot = 0; slot <= randomFavorite; ++slot) {
        Button& cell = ui.button(slot == index ? Kit::windowCellOn : Kit::windowCell,
                                 gridCell(slot, randomFavorite + 1, {116, 0}),
                                 [this, slot] { _selectFavoriteCustom(slot); },
                                 {.size = iconSize, .name = "outfit" + std::to_string(slot)});
        const Layout face(*this, cell.object());
        if (slot == randomFavorite) {
            fittedSprite(face, "shop_dice", {0, 5}, faceRoom);
            continue;
        }
        const CharacterLook look{.charID = CHAR_ID::CHAR_CUSTOM, .outfit = hub().getFavoriteCustomDic(slot)};
        fittedSprite(face, "ui_icon_" + figureName(look), {0, 5}, faceRoom);
        face.label(std::to_string(slot + 1), {32, -26}, Type::onPicture);
    }
    _runCustomIdleAnimation.notify(hub().getFavoriteCustomDic(index));
}
