#pragma once
#include "game/kit/Popup.h"
#include "game/meta/collection/book/pages.h"

#include <array>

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

    // The book as pages of sixteen icons, named "collection1" to "collection16". The lists scroll instead,
    // and have no buttons for this.
    struct CollectionInfo
    {
        int collectionID = 0, skinIndex = 0;
    };
    static constexpr int iconsOnPage = 16;
    std::array<CollectionInfo, iconsOnPage> CollectionInfoList{};
    void onCollectionLeftButton() { turnPage(-1); }
    void onCollectionRightButton() { turnPage(1); }
    void onClickCollectionButton(const Object& icon);
    int collectionIndex() const { return _collectionIndex; }

private:
    int pageCount() const;
    void turnPage(int way);
    void showTabs(const Layout& ui, COLLECTION_CHAR_TAP chosen);
    void showMedals(const Layout& ui);
    void showPets();

    Ref<Object> window, sheet;
    COLLECTION_TYPE _type{};
    COLLECTION_CHAR_TAP _charTap{};
    int _collectionIndex = 0;
};

// The book's page of titles by itself, as the titles of a character lead to it.
class CharTitleCollectionManager : public Popup
{
public:
    void initCharTitleCollection(Callback<> closeCharTitlePopup); // answered when a character is picked
};

}
