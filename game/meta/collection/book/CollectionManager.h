#pragma once
#include "game/kit/Popup.h"
#include "game/meta/collection/book/pages.h"

namespace collection {

constexpr std::string_view titleCollectionPath = "CharTitleCollection/charTitleCollectionUIPrefab";

// All characters, skins and titles, or all pets. What is touched becomes the hub's selection, which the shop
// behind the book follows.
class CollectionManager : public Popup
{
public:
    enum class COLLECTION_TYPE { CHARACTER, PET };
    enum class COLLECTION_CHAR_TAP { CHARACTER, SKIN, CHARTITLE };

    void updateCollectionPopup(COLLECTION_TYPE type, Callback<> closeCharacterCollection);
    void selectTab(COLLECTION_CHAR_TAP tab); // from its start, also when it is the one shown

private:
    void showTabs(const Layout& ui, COLLECTION_CHAR_TAP chosen);
    void showMedals(const Layout& ui);
    void showPets();

    Ref<Object> window, sheet;
};

// The book's page of titles by itself, as the titles of a character lead to it.
class CharTitleCollectionManager : public Popup
{
public:
    void initCharTitleCollection(Callback<> closeCharTitlePopup); // answered when a character is picked
};

}
