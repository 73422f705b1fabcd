#pragma once
#include "game/kit/figures.h"
#include "game/kit/shop/CatalogueShop.h"

class CharacterShopCustomUIManager;
struct CharacterAniInfo;

// Everybody who climbs, one by one: those who are here in colour, the others grey, with what brings them.
// Another screen leads to somebody by setting SelectCharacter, and selectedSkinIndex, of the hub.
class CharacterShopManager : public CatalogueShop
{
public:
    static bool hasNewCharacter(); // among those that it shows

    void initCharacterShop();
    void updateCharacterShop();
    void selectCharacter(CHAR_ID charID); // looks at somebody, in the skin that is chosen here
    void frame() override;

private:
    // --- CharacterShopManager.cpp: browsing, choosing, buying
    Offer offer() const override;
    void page(int way) override;
    void select() override;
    void restoreChoice() override;
    void unlock() override;
    void completeBuy() override;
    void openCollection() override;
    void _onSelectSkinIcon(int skinIndex);
    void updateCollectionBadge();
    const CharacterAniInfo& character() const;

    // --- pages.cpp: what is shown of somebody
    void showCharacter();
    std::string shownName() const;
    void showOwned(const Page& page);
    void showLocked(const Page& page);
    void showSpecial(const Page& page, bool isOwned);
    void showTitles(const Page& page);
    void showCustom(const Page& page);
    void showFavorite(const Layout& stage);
    void onSelectButtonFavorite();
    void onSelectCustomButton();
    void _updateCustomCharacter();

    // --- random_pool.cpp
    void showRandomPanel(const Layout& details);
    void getRandomRawardTouch();

    CHAR_ID shownID{};
    int _selectedSkinIndex = 0;
    bool isNewShown = false;
    Ref<CharacterAnimationManager> figure;
    Ref<CharacterShopCustomUIManager> customPanel;
    Ref<NewEffectManager> customButtonNewEffect;
    Ref<Sprite> favoriteSign;
    Ref<Object> stage, favoritePopup;
};
