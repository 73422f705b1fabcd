/*
 * Registers the gacha feature as plain tables that one constinit record gathers: the templates, a
 * menu row and the pictures. A template row gives a function that puts a popup on an object, and
 * some rows add a sample that changes the profile, so that the popup has something to show.
 */
#include "game/kit/feature.h"
#include "game/kit/items.h"
#include "game/meta/gacha/GachaPopupManager.h"
#include "game/meta/gacha/ItemPopupManager.h"
#include "game/meta/gacha/art.h"

// Draws for coins, and the collection of the items that they give.
namespace gacha {
namespace {

constexpr std::string_view popupPath = "UI/gachaUIPrefab";

constexpr auto openGacha = openBy<&GachaPopupManager::initGachaPopup>;

void openQuestion(Object& object, const Opening&)
{
    object.add<GachaItemPopupManager>().showItemPopup(ITEM_POPUP_TYPE::ITEM, {});
}

void openItemView(Object& object, const Opening&)
{
    object.add<ItemViewPopupManager>().initViewItemPopup(itemPicture(ITEM_ID::GLOVE),
                                                         itemName(ITEM_ID::GLOVE));
}

// candidates() is asked again on each pass, and the loop ends only because an unlock shortens that
// list. With 0 left the popup meets an empty list.
template <std::size_t left> void sampleCharactersLeft()
{
    while (candidates().size() > left) user().updateCharUnlock(candidates().front(), false);
}

void sampleItems()
{
    // The counts run from 1 to 4: id 0 gets 1, id 1 gets 2, id 3 gets 4 and id 6 gets 3. Ids 2, 5,
    // 7 and 9 are skipped and keep what they had.
    for (const int item : {0, 1, 3, 4, 6, 8, 10}) user().itemDictionary.set(ITEM_ID{item}, 1 + item % 4);
    user().updateOnOff(ONOFF_ID::ITEM_PET_EXP_NEW, true, false);
}

constexpr TemplateRow templates[] = {
    {.name = "gacha", .path = popupPath, .open = openGacha, .sample = sampleCharactersLeft<3>},
    {.name = "gacha-sold-out", .open = openGacha, .sample = sampleCharactersLeft<0>},
    {.name = "gacha-question", .open = openQuestion},
    {.name = "items", .path = itemPopupPath, .open = addTemplate<ItemPopupManager>, .sample = sampleItems},
    {.name = "item", .open = openItemView},
};

constexpr MenuRow menus[] = {{.entry = Entry::gacha, .path = popupPath}};

}

extern constinit const Feature record{
    .name = "gacha", .templates = templates, .menus = menus, .art = &pictures};

}
