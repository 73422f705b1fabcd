#include "game/meta/custom/room/DressingRoom.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"

#include <algorithm>

namespace custom {
namespace {

constexpr int tabsInRow = 5;
constexpr Vec2 tabSpacing{122, 76};

template <class Slot> std::vector<Part<Slot>> wearableParts(Slot slot)
{
    constexpr CUSTOM_TYPE listOrder[] = {CUSTOM_TYPE::provide, CUSTOM_TYPE::normal,  CUSTOM_TYPE::special,
                                         CUSTOM_TYPE::limited, CUSTOM_TYPE::package, CUSTOM_TYPE::hidden};
    std::vector<Part<Slot>> parts;
    if (isOptional(slot)) parts.push_back({slot, 0});
    for (const CUSTOM_TYPE type : listOrder)
        for (const std::uint8_t value : partsOf(slot, type))
            if (isOwned(slot, value)) parts.push_back({slot, value});
    return parts;
}

}

template <class Slot> Layout DressingRoom<Slot>::furnish(const Furnishing& look)
{
    _selectFavoriteIndex = static_cast<std::uint8_t>(look.favoriteIndex);
    const Layout window = partWindow(Layout(*this), look.title, look.band);
    const Layout room = window.group(scene, "scene", {0, 315});
    room.sprite(look.room, {});

    iconsInPage = look.iconsInPage;
    int index = 0;
    for (const Slot slot : look.tabs) addTab(window, slot, gridCell(index++, tabsInRow, tabSpacing, {0, 74}));

    // The list takes the room of a second row of tabs that isn't needed.
    const float gained = index > tabsInRow ? 0 : tabSpacing.y;
    window.group("partName", {-80, -68 + gained})
        .label(customNameLabel, "", {}, within(Type::heading, {440, 46}, Align::Left));
    window.group("partCount", {225, -68 + gained})
        .label(customCountLabel, "", {}, within(Type::words, {150, 40}, Align::Right));
    grid = partList(window, {0, -254 + gained / 2}, twoRows + gained,
                    [this](const Layout& cell, int each) { buildCell(cell, each); });

    window.button(shopButton, Kit::buttonPurple, {-156, -484},
                  [this] {
                      openShop({this, [this] { _closeCutomBox(); }});
                  },
                  {.size = {296, 108}, .caption = look.shopCaption, .icon = Kit::gift, .name = "partShop"});
    customShopNew = badge(Layout(*this, shopButton->object()), {132, 46});
    const bool isKept = _selectFavoriteIndex != randomFavorite; // which is drawn anew each time
    window
        .button(Kit::buttonGreen, {156, -484}, [this] { onSelectButton(); },
                {.size = {296, 108},
                 .caption = isKept ? text("확인", "OK")
                                   : text("주사위 의상은\n저장되지 않아요", "Dice outfits\naren't kept"),
                 .icon = isKept ? Kit::check : "",
                 .captionSize = isKept ? 38.0f : 26.0f,
                 .name = "confirm",
                 .main = true})
        .setUsable(isKept);
    return room;
}

template <class Slot> void DressingRoom<Slot>::addTab(const Layout& window, Slot slot, Vec2 at)
{
    const std::string name = std::string(enumName(slot)) + "Tab";
    Button& tap = window.button(Kit::tabOff, at, [this, slot] { _activeTap(slot); },
                                {.size = tabSpacing - Vec2{6, 4}, .name = name});
    const Layout face(*this, tap.object());
    face.sprite(slotSign(slot), {0, -3});
    customTapList.push_back({slot, tap, badge(face, {22, 28})});
}

template <class Slot> void DressingRoom<Slot>::begin(const CustomOutfit<Slot>& customDic)
{
    _selectCustomDic = knownOutfit(customDic);
    _updateIsNewCustom();
    _activeTap(Slot::hair);
    _setSkinButton();
}

template <class Slot> void DressingRoom<Slot>::_activeTap(Slot slot)
{
    if (_customID == slot) return;
    _customID = slot;
    _updateCustomCell();
}

template <class Slot> void DressingRoom<Slot>::_updateCustomCell()
{
    const Slot slot = *_customID;
    _cellList = wearableParts(slot);
    // A list that is to scroll reaches into a third row, with free places if need be.
    const int parts = static_cast<int>(_cellList.size());
    grid->setCount(parts > iconsInPage ? std::max(parts, 3 * partColumns) : parts);
    for (const CustomTapInfo& tab : customTapList)
        tab.tap->template get<Sprite>()->setSprite(tab.customID == slot ? Kit::tabOn : Kit::tabOff);
    customCountLabel->setText(countText(countOwned(slot)));
    _selectIcon({slot, _selectCustomDic.at(slot)});
}

template <class Slot> void DressingRoom<Slot>::buildCell(const Layout& cell, int index)
{
    if (index >= std::ssize(_cellList)) {
        cell.sprite(Kit::windowCellOff, {}, {138, 138}).object().alpha = 0.4f;
        return;
    }
    const Part<Slot> part = _cellList[static_cast<std::size_t>(index)];
    const CustomCharacterInfo* record = findPart(part.slot, part.value);
    partCell(cell, part,
             {.isActiveIcon = _selectCustomDic.at(part.slot) == part.value,
              .isNew = record && record->isNew,
              .count = part.copies()},
             [this, part] { _selectIcon(part); });
}

template <class Slot> void DressingRoom<Slot>::_selectIcon(Part<Slot> part)
{
    _selectCustomDic[part.slot] = part.value;
    grid->refresh();
    customNameLabel->setText(partName(part.slot, part.value));
    showOutfit();
}

template <class Slot> void DressingRoom<Slot>::_setSkinButton()
{
    const Layout ui = renewedGroup(Layout(*this, *scene), skins, "skins", {-192, 150});
    std::vector<std::uint8_t> values = partsOf(Slot::body);
    std::ranges::sort(values);
    int index = 0;
    for (const std::uint8_t value : values) {
        if (!isOwned(Slot::body, value)) continue;
        const auto _selectSkinIcon = [this, value] {
            _selectCustomDic[Slot::body] = value;
            _setSkinButton();
            showOutfit();
        };
        const std::string name = "body_" + std::string(partKey(Slot::body, value));
        const bool isWorn = _selectCustomDic.at(Slot::body) == value;
        Button& button =
            ui.button(isWorn ? Kit::windowCellOn : Kit::windowCell, gridCell(index++, 3, {70, 72}),
                      _selectSkinIcon, {.size = {68, 70}, .name = name});
        Layout(button, button.object()).sprite(partIcon(Slot::body, value), {0, 3}, {60, 60});
    }
}

template <class Slot> void DressingRoom<Slot>::_updateIsNewCustom()
{
    for (const CustomTapInfo& tab : customTapList) {
        tab.newEffect->hideAnimation();
        if (hasNewPart(tab.customID)) tab.newEffect->showNewAnimation();
    }
    customShopNew->hideAnimation();
    if (hasShopNotice()) customShopNew->showNoticeAnimation();
}

template <class Slot> void DressingRoom<Slot>::_closeCutomBox()
{
    _updateIsNewCustom();
    _updateCustomCell();
    _setSkinButton();
}

template <class Slot> void DressingRoom<Slot>::onSelectButton()
{
    storeOutfit();
    DressingRoom::onSelectClose();
}

template <class Slot> void DressingRoom<Slot>::onSelectClose()
{
    clearNewParts<Slot>();
    Popup::onSelectClose();
}

template class DressingRoom<CUSTOM_ID>;
template class DressingRoom<PET_CUSTOM_ID>;

}
