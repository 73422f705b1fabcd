#include "game/meta/collection/book/CollectionManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/StatusData.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace collection {
namespace {

constexpr Vec2 bookSize{670, 1140};
constexpr float listBottom = -532;

Layout bookWindow(const Layout& ui, std::string_view title)
{
    const Layout window = titledWindow(ui, bookSize, title, {.at = {0, -16}});
    // The book fills the screen. A shade that can be seen through would cost more to draw than all its pages.
    Object& shade = *ui.root().child("shade");
    shade.alpha = 1;
    shade.get<Plate>()->tint = rgb(0x2c2450);
    return window;
}

void showPage(const Layout& ui, const Page& page, std::string_view caption, float top)
{
    ui.sprite("ui_collection_book", {-262, top - 32});
    ui.label(caption, {-60, top - 32}, within(Type::heading, {310, 46}, Align::Left));
    ui.sprite(Kit::panelNumber, {206, top - 32}, {200, 54});
    ui.label(page.count, {206, top - 31}, within(Type::number, {176, 44})).object().name = "collectionCount";
    const float listTop = top - 78;
    page.list.show(ui, {0, (listTop + listBottom) / 2}, listTop - listBottom);
}

void pickLook(CHAR_ID charID, int skinIndex)
{
    hub().SelectCharacter = charID;
    hub().selectedSkinIndex = skinIndex;
}

}

void CollectionManager::updateCollectionPopup(COLLECTION_TYPE type, Callback<> closeCharacterCollection)
{
    closed = std::move(closeCharacterCollection);
    _type = type;
    window = bookWindow(Layout(*this), text("도감", "Collection")).root();
    if (type == COLLECTION_TYPE::PET)
        showPets();
    else
        selectTab(COLLECTION_CHAR_TAP::CHARACTER);
}

void CollectionManager::showPets()
{
    const Page page = petPage([this](PET_ID petID) {
        hub().SelectPet = petID;
        onSelectClose();
    });
    showPage(renewedGroup(Layout(*this, *window), sheet, "sheet"), page, text("펫 도감", "Pets"), 510);
    if (!user().iconDictionary.get(ICON_ID::ICON_PET_COLLECTION))
        user().updateIconNew(ICON_ID::ICON_PET_COLLECTION, true);
}

void CollectionManager::selectTab(COLLECTION_CHAR_TAP tab)
{
    _charTap = tab;
    _collectionIndex = 0;
    const Layout ui = renewedGroup(Layout(*this, *window), sheet, "sheet");
    const PickLook pick = [this](CHAR_ID charID, int skinIndex) {
        pickLook(charID, skinIndex);
        onSelectClose();
    };
    showTabs(ui, tab);
    if (tab == COLLECTION_CHAR_TAP::CHARACTER) {
        showMedals(ui.group("medals", {0, 366}));
        showPage(ui, characterPage(pick), text("캐릭터 도감", "Characters"), 312);
    } else if (tab == COLLECTION_CHAR_TAP::SKIN) {
        showPage(ui, skinPage(pick), text("스킨 도감", "Skins"), 420);
    } else {
        showPage(ui, titlePage(pick), text("칭호 도감", "Titles"), 420);
    }
}

int CollectionManager::pageCount() const
{
    constexpr int petPages = 12;
    if (_type == COLLECTION_TYPE::PET) return petPages;
    int icons = 0;
    for (const auto& [charID, character] : hub().CharacterPath) {
        if (!character.isActive || hub().getIsInvisibleCharacter(charID)) continue;
        const int extraSkins = std::max(0, static_cast<int>(character.skinList.size()) - 1);
        icons += _charTap == COLLECTION_CHAR_TAP::CHARACTER ? 1 : extraSkins;
    }
    return (icons - 1) / iconsOnPage + 1;
}

// Titles have no pages: they give way to the skins.
void CollectionManager::turnPage(int way)
{
    const int pages = pageCount(), next = (_collectionIndex + way + pages) % pages;
    if (_type == COLLECTION_TYPE::PET)
        showPets();
    else
        selectTab(_charTap == COLLECTION_CHAR_TAP::CHARTITLE ? COLLECTION_CHAR_TAP::SKIN : _charTap);
    _collectionIndex = next;
}

void CollectionManager::onClickCollectionButton(const Object& icon)
{
    CollectionInfo touched = CollectionInfoList.front();
    for (int place = 0; const CollectionInfo& info : CollectionInfoList)
        if (icon.name == "collection" + std::to_string(++place)) touched = info;
    if (_type == COLLECTION_TYPE::PET)
        hub().SelectPet = static_cast<PET_ID>(touched.collectionID);
    else
        pickLook(static_cast<CHAR_ID>(touched.collectionID), touched.skinIndex);
    onSelectClose();
}

void CollectionManager::showTabs(const Layout& ui, COLLECTION_CHAR_TAP chosen)
{
    std::vector<Tab> tabs = {{text("캐릭터", "Characters"), "characterTab"},
                             {text("스킨", "Skins"), "skinTab"}};
    if (isKorean()) tabs.push_back({"칭호", "titleTab"});
    const TabBar& bar = tabBar(ui, {0, 466}, 610, tabs, static_cast<int>(chosen), {});
    for (int index = 0; index < std::ssize(tabs); ++index)
        bar.button(index).onClick = {this,
                                     [this, index] { selectTab(static_cast<COLLECTION_CHAR_TAP>(index)); }};

    const auto markAsNew = [&](COLLECTION_CHAR_TAP tab) {
        badge(Layout(*this, bar.button(static_cast<int>(tab)).object()), {-62, 34}).showNewAnimation();
    };
    if (user().getIsNewCharacter()) markAsNew(COLLECTION_CHAR_TAP::CHARACTER);
    if (isKorean() && user().getIsNewCharTitle()) markAsNew(COLLECTION_CHAR_TAP::CHARTITLE);
}

void CollectionManager::showMedals(const Layout& ui)
{
    using enum MEDAL_TYPE;
    ui.sprite(Kit::windowDark, {-42, 0}, {530, 108});
    float x = -250;
    for (const MEDAL_TYPE type : {SILVER, GOLD, DIAMOND, RAINBOW, EMPEROR, DUZAZIDE}) {
        medalSprite(ui, type, {x, 16});
        ui.label(std::to_string(StatusData::getCharacterMedalCount(type)), {x, -28}, Type::onPicture);
        x += 83;
    }
    ui.button(Kit::roundBlue, {268, 0}, showMedalInfoUI,
              {.size = {80, 84}, .icon = Kit::info, .name = "medalInfo"});
}

void CharTitleCollectionManager::initCharTitleCollection(Callback<> closeCharTitlePopup)
{
    const Page page = titlePage([this, closeCharTitlePopup](CHAR_ID charID, int skinIndex) {
        pickLook(charID, skinIndex);
        onSelectClose();
        Callback<>(closeCharTitlePopup).answer();
    });
    showPage(bookWindow(Layout(*this), text("칭호 도감", "Title collection")), page,
             text("획득한 칭호", "Earned"), 510);
}

}
