#pragma once
#include "game/core/records/pets.h"
#include "game/kit/shop/CatalogueShop.h"

class ClipPlayer;

namespace pets {

class PetShopCustomUIManager;
class SubPetUIManager;

// The pet shop. Browsing changes SelectPet of the hub only; the pet, its look and the second pet are saved
// together by the select button.
class PetShopManager : public CatalogueShop
{
public:
    void initPetShop();
    void selectedPet(PET_ID petID);

private:
    // --- PetShopManager.cpp: browsing and choosing
    void page(int way) override;
    void select() override;
    void restoreChoice() override;
    void openCollection() override;
    void completeCloseShop() override { selectedPet(_selectedPetID); }
    void showStage(const Layout& stage);
    void showOwnedPet(const Page& shown);
    void _changeSubPet(PET_ID petID);
    void onSelectPetAwaken();
    // The button in the stage's upper left corner, with its badge.
    NewEffectManager& cornerButton(const Layout& stage, std::string_view picture, std::string_view caption,
                                   std::string_view name, std::function<void()> clicked);

    // --- offers.cpp
    Offer offer() const override;
    void unlock() override;
    void completeBuy() override;
    void showOffer(const Page& shown);
    void showSpeciality(const Layout& details);

    // --- evolution.cpp
    void showEvolution(const Page& shown);
    void _updatePetSkinUI(const Layout& details);
    void _updatePetSkinIcon();
    void _selectedPetSkin(int level);

    // --- random_pet.cpp
    static std::string randomPetName();
    void showRandomPanel(const Layout& details);
    void onSelectRandomRewardTouch();

    // --- custom_pet.cpp
    void showCustomPanel(const Page& shown);
    void showCustomLock(const Layout& details);
    void updateCustomBadge();
    void wearMarkedFavorite();
    void onSelectPetCustomButton();
    void _updatePetCustom();
    void _onSelectAdventureModeButton();

    const PetAniInfo& shownPet() const;

    PET_ID _selectedPetID{}, _selectedSubPetID{}, _buyPetID{};
    int _selectedPetSkinLevel = 0; // 0: the shown pet has no look to choose
    int _startPetSkinIndex = 0;
    bool ownsPhonePet = false; // the one that the phone may grant while the shop is open

    Ref<Object> petPlace, shopPetSkinPanel, skinRow;
    Ref<ClipPlayer> stagePet;
    Ref<SubPetUIManager> subPetPanel;
    Ref<PetShopCustomUIManager> petCustomPanel;
    Ref<NewEffectManager> petShopAwakenNewEffect, petCustombuttonNewEffect;
};

}
