#pragma once
#include "game/kit/NewEffectManager.h"
#include "game/kit/Popup.h"
#include "game/kit/figures.h"
#include "game/meta/custom/widgets/part_list.h"

#include <optional>

namespace custom {

// Edits one favourite outfit, slot by slot, from what the player owns.
template <class Slot> class DressingRoom : public Popup
{
public:
    void onSelectClose() override;

protected:
    struct Furnishing
    {
        int favoriteIndex;
        std::string_view title, band, room;
        std::span<const Slot> tabs;
        std::string_view shopCaption;
        int iconsInPage = 2 * partColumns; // a longer list scrolls
    };
    static constexpr Vec2 standingPlace{60, -136}; // in the scene

    // Returns the scene, for the figure; `begin` follows when that stands.
    Layout furnish(const Furnishing& look);
    void begin(const CustomOutfit<Slot>& customDic);

    virtual void showOutfit() = 0;
    virtual void storeOutfit() = 0;
    virtual bool hasShopNotice() const = 0;
    virtual void openShop(Callback<> closeShop) = 0;

    CustomOutfit<Slot> _selectCustomDic;
    std::uint8_t _selectFavoriteIndex = 0;
    std::optional<Slot> _customID; // the open tab
    Ref<Button> shopButton;

private:
    struct CustomTapInfo
    {
        Slot customID;
        Ref<Button> tap;
        Ref<NewEffectManager> newEffect;
    };

    void addTab(const Layout& window, Slot slot, Vec2 at);
    void buildCell(const Layout& cell, int index);
    void _activeTap(Slot slot);
    void _updateCustomCell();
    void _selectIcon(Part<Slot> part);
    void _setSkinButton();
    void _updateIsNewCustom();
    void _closeCutomBox();
    void onSelectButton();

    std::vector<CustomTapInfo> customTapList;
    std::vector<Part<Slot>> _cellList;
    int iconsInPage = 0;
    Ref<ScrollGrid> grid;
    Ref<Object> scene, skins;
    Ref<Label> customNameLabel, customCountLabel;
    Ref<NewEffectManager> customShopNew;
};

// The character's outfit is stored only when it is confirmed.
class CustomCharacterPopupManager : public DressingRoom<CUSTOM_ID>
{
public:
    void initCustomCharacterPopup(int favoriteIndex, const CharacterOutfit& customDic);

private:
    void showOutfit() override;
    void storeOutfit() override;
    bool hasShopNotice() const override;
    void openShop(Callback<> closeShop) override;

    Ref<Object> stage, customCharacter, bonus;
};

// The pet's is stored on every way out.
class PetCustomPopupManager : public DressingRoom<PET_CUSTOM_ID>
{
public:
    void initCustomCharacterPopup(int favoriteIndex, const PetOutfit& customDic);
    void onSelectClose() override;

private:
    void showOutfit() override;
    void storeOutfit() override;
    bool hasShopNotice() const override;
    void openShop(Callback<> closeShop) override;

    Ref<PetAnimationManager> petCustom;
};

}
