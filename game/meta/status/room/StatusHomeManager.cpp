/*
 * Builds the player's room over the hidden lobby and keeps its furniture up to date. The layout
 * methods create bare sprites and touchable exhibits, then _initFurniture gives the placed pieces
 * their pictures and, for a complete themed set, lights and moving parts. The furniture shop draws
 * on the room through setFurniture and setActiveFigures. While shop is set, exhibits don't respond
 * and closing ends the shop instead of the room. The status popups hide the figures and bring them
 * back through a callback.
 */
#include "game/meta/status/room/StatusHomeManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/photo/StatusHomeSharePopupManager.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/status/room/StatusHomeFurnitureManager.h"
#include "game/meta/status/room/furniture.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/screen_effects.h"
#include "game/visuals/MapEffect.h"

namespace status {
namespace {

struct Slot
{
    const char* name; // begins the names of its pictures
    Vec2 at;
    // Wall and floor have the lowest, -10, which leaves room for a set's animations at -9 before
    // the frame at -7.
    int order;
};
// In the order of FURNITURE_ID. Wall and floor meet at their place; the others stand on it.
constexpr Slot slots[] = {{"wall", {0, 40}, -10},
                          {"floor", {0, 40}, -10},
                          {"shelf", {204, -12}, -6},
                          {"bed", {-176, -68}, -6},
                          {"deco", {-244, -432}, -4}};
constexpr Slot frameSlot{"frame", {-92, 368}, -7}, tableSlot{"table", {212, -432}, -4};
constexpr int exhibitOrder = -4, figureOrder = -1;

}

void StatusHomeManager::initStatusHome()
{
    coverLobby(true);
    const Layout ui(*this);
    ui.shade(1);
    const Layout room = ui.group(homeBg, "homeBg");
    layoutFurniture(room);
    layoutFigures(room);
    layoutTrophies(room);
    layoutFrameRank(room);
    layoutControls(ui);
    // Has to come last: setFurniture writes to the sprites that layoutFurniture has created, and
    // the animations become children of homeBg.
    _initFurniture(true);
}

// Nothing of the lobby is seen or heard from the room.
void StatusHomeManager::coverLobby(bool isCovered)
{
    Object& lobby = hub().spriteMgr->MainUI->object();
    // Noted only when covering. If the lobby was inactive already, uncovering leaves it inactive
    // too.
    if (isCovered) hidesLobby = lobby.isActive();
    if (hidesLobby) lobby.setActive(!isCovered);
    if (isCovered)
        hideOverObject();
    else
        showOverObject();
    if (MapEffect* bubbles = uiRoot().getBelow<MapEffect>()) {
        bubbles->onClearMapEffect();
        bubbles->setEnabled(!isCovered);
    }
}

void StatusHomeManager::layoutFurniture(const Layout& room)
{
    // The sprites start without a picture. Their Refs are kept so that setFurniture can change
    // them in place.
    const auto place = [&room](Ref<Sprite>& kept, const Slot& slot) {
        Object& object = room.root().addChild(slot.name, slot.at);
        object.setOrder(slot.order);
        kept = object.add<Sprite>();
    };
    for (const FURNITURE_ID group : furnitureGroups) place(pieces[number(group)], slots[number(group)]);
    place(frameSprite, frameSlot);
    place(table, tableSlot);
}

void StatusHomeManager::layoutFigures(const Layout& room)
{
    const Layout ui = room.group(figures, "figures");
    figures->setOrder(figureOrder);
    const CHAR_ID charID = hub().SelectCharacter;
    characterFigure(ui.group("character"), charID, hub().CharacterPath.at(charID).selectedSkinIndex,
                    {0, -240});
    if (hub().SelectPet != PET_ID::PET_EMPTY) petFigure(ui.group("pet"), hub().SelectPet, {-84, -350});
    if (user().selectedSubPetID != PET_ID::PET_EMPTY)
        petFigure(ui.group("subPet"), user().selectedSubPetID, {30, -390}, 4.0f / 3);
}

// Something in the room that can be looked at more closely, except while furniture is being chosen.
Layout StatusHomeManager::exhibit(const Layout& room, std::string_view name, Vec2 at, Vec2 size,
                                  std::function<void()> open)
{
    // The test runs at each touch, not when the exhibit is made, so the same button falls silent
    // when the furniture shop opens and works again once _onCompleteCloseShop has emptied shop.
    const auto touched = [this, open = std::move(open)] {
        if (!shop) open();
    };
    Button& button = room.button("menu_clear", at, touched, {.size = size, .name = name});
    button.object().setOrder(exhibitOrder);
    return {*this, button.object()};
}

void StatusHomeManager::layoutTrophies(const Layout& room)
{
    using enum STATUS_TYPE;
    constexpr STATUS_TYPE onShelf[] = {TOTAL,      BEST,       PVP,       MODE_TIME,  MODE_WAVE,
                                       MODE_THIEF, MODE_VOLT,  MODE_HARD, MODE_RELAY, MODE_BATTLE,
                                       MODE_STAGE, MODE_TORCH, MODE_TEAM, MODE_GLASS, MODE_SPURT};
    const Layout shelf = exhibit(room, "trophies", slots[number(FURNITURE_ID::SHELF)].at + Vec2{0, 192},
                                 {260, 370}, [this] { showStatusUI(STATUS_TAP::STATUS); });
    // The first 3 trophies make the top row and the other 12 go into rows of 4. PVP, index 2, ends
    // the top row; MODE_TIME, index 3, becomes cell 0 of the second grid.
    for (int index = 0; const STATUS_TYPE type : onShelf) {
        const Vec2 at =
            index < 3 ? gridCell(index, 3, {72, 0}, {0, 132}) : gridCell(index - 3, 4, {60, 88}, {0, 44});
        shelf.sprite(trophyOf(type), at).object().name = StatusData::getStatusIconName(type) + "Trophy";
        ++index;
    }

    for (int index = 0; index < 3; ++index) {
        // The loop counter is used as the enum value, so these trophies are the types with the
        // values 0, 1 and 2. The callback copies kind, which lets each trophy open its own popup.
        const auto kind = static_cast<STATUS_CHARACTER_TYPE>(index);
        const STATUS_TYPE type = statusTypeOf(kind);
        exhibit(room, StatusData::getStatusIconName(type) + "Trophy",
                gridCell(index, 3, {84, 0}, tableSlot.at + Vec2{0, 148}), {82, 120},
                [this, kind] { showCharacterStatusUI(kind); })
            .sprite(trophyOf(type), {});
    }
}

void StatusHomeManager::layoutFrameRank(const Layout& room)
{
    const Layout picture =
        exhibit(room, "frameRank", frameSlot.at, {280, 150}, [this] { showStatusUI(STATUS_TAP::BEST); });
    constexpr Vec2 steps[] = {{0, 12}, {-84, -2}, {84, -8}};
    const std::vector<Place> places = ranking(STATUS_BEST_TYPE::BEST);
    // Fewer than three ranked characters leave steps unused, and those after the third are left
    // out. Index 0 is named rank1.
    for (std::size_t index = 0; index < std::min(places.size(), std::size(steps)); ++index) {
        const Layout place = picture.group("rank" + std::to_string(index + 1), steps[index]);
        characterIcon(place, places[index].charID, {0, 14}, 72);
        place.label(grouped(places[index].score), {0, -36},
                    within({.size = 23, .outline = Type::ink}, {80, 32}));
    }
}

void StatusHomeManager::layoutControls(const Layout& ui)
{
    const int tier = ownTier();
    // The room stands still; its name plate is what jumps in.
    const Layout plate = ui.group(titlePlate, "window", {-92, 498});
    plate.sprite(Kit::panelNumber, {}, {300, 54});
    fittedSprite(plate, tierIcon(tier), {-146, 2}, {92, 76});
    plate.label(tierTitle(tier), {18, 0}, within(Type::onPicture, {230, 40})).object().name = "titleLabel";

    const Layout bar = ui.edge({0, -1}, "bottomUI", {0, 80});
    bottomUI = bar.root();
    houseButton(
        bar, {-280, 0}, [this] { onSelectClose(); }, "close");
    bar.button(Kit::buttonYellow, {}, [this] { onSelectShopButton(); },
               {.size = {360, 110},
                .caption = text("가구 상점", "Furniture"),
                .icon = Kit::shop,
                .name = "furniture",
                .main = true});
    bar.button(Kit::roundGreen, {280, 0}, [this] { onSelectShareButton(); },
               {.icon = Kit::share, .name = "share"});
}

// Changes only pictures, not the player's choice, so the shop can use it to preview a piece. The
// wall takes the frame along with it, and the floor takes the table.
void StatusHomeManager::setFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUnlock,
                                     bool isOn)
{
    Sprite& piece = *pieces[number(furnitureID)];
    // For the empty decoration the sprite is only hidden and the catalogue isn't asked. The next
    // other key switches it on again.
    piece.object().setActive(key != FurnitureKeys::FURNITURE_DECO_EMPTY);
    if (!piece.object().isActive()) return;

    const auto show = [&](Sprite& sprite, const Slot& slot, bool isLit) {
        // With a furnitureID of X, a lit wall takes wall_X_on while its frame takes frame_X, since
        // frame and table are passed as unlit. A bed keeps its plain picture even if isOn is true.
        sprite.setSprite(slot.name + ("_" + furnitureInfo(furnitureID, key).furnitureID) +
                         (isLit ? "_on" : ""));
        sprite.grey = !isUnlock;
    };
    show(piece, slots[number(furnitureID)], isOn && furnitureID != FURNITURE_ID::BED);
    if (furnitureID == FURNITURE_ID::WALL) show(*frameSprite, frameSlot, false);
    if (furnitureID == FURNITURE_ID::FLOOR) show(*table, tableSlot, false);
}

// Goes back to what the player has placed, dropping previews and earlier animations. With true, a
// complete set is then lit and set moving. The shop opens with false, because the effects of a set
// don't fit while single pieces are being swapped.
void StatusHomeManager::_initFurniture(bool isUpdateAnimation)
{
    for (const FURNITURE_ID group : furnitureGroups) setFurniture(group, placedKey(group), true, false);
    // The list is emptied in the same step, so the next call can't destroy an animation twice.
    for (const Ref<Object>& animation : std::exchange(_furnitureAnimationList, {})) animation->destroy();

    const ThemedSet* set = isUpdateAnimation ? placedSet() : nullptr;
    if (!set) return;
    for (const FURNITURE_ID group : set->lit) setFurniture(group, placedKey(group), true, true);
    for (const auto& [clip, at, order] : set->animations) {
        Object& animation = homeBg->addChild(std::string(clip), at);
        animation.add<StatusHomeFurnitureManager>().initFurnitureAnimation(clip, true, 0);
        animation.setOrder(order);
        _furnitureAnimationList.emplace_back(animation);
    }
}

void StatusHomeManager::setActiveFigures(bool isActive) { figures->setActive(isActive); }

void StatusHomeManager::showStatusUI(STATUS_TAP statusTap)
{
    setActiveFigures(false);
    instantiate<StatusPopupManager>("UI/statusUIPrefab", object())
        .initStatusPopup(statusTap, {this, [this] { setActiveFigures(true); }});
}

void StatusHomeManager::showCharacterStatusUI(STATUS_CHARACTER_TYPE characterType)
{
    setActiveFigures(false);
    instantiate<StatusCharacterPopupManager>("UI/statusCharacterUIPrefab", object())
        .initStatusCharacterPopup(characterType, {this, [this] { setActiveFigures(true); }});
}

void StatusHomeManager::onSelectShopButton()
{
    _initFurniture(false);
    bottomUI->setActive(false);
    titlePlate->setActive(false);
    shop = instantiate<StatusHomeShopManager>("statusShopPanel", object());
    shop->initHomeShop(*this, {this, [this] { _onCompleteCloseShop(); }});
}

// Reached through the shop's callback, whether a piece was placed or the shop was just closed.
// Reading the placed pieces again replaces a preview that wasn't chosen.
void StatusHomeManager::_onCompleteCloseShop()
{
    shop = nullptr;
    bottomUI->setActive(true);
    titlePlate->setActive(true);
    _initFurniture(true);
}

void StatusHomeManager::onSelectShareButton()
{
    // Hidden before photograph is called, to keep the buttons out of the picture. The closed
    // callback shows them and the figures again.
    bottomUI->setActive(false);
    photograph(*this, {.type = SHARE_TYPE::HOME,
                       .taken = {this, [this] { setActiveFigures(false); }},
                       .closed = {this, [this] {
                                      bottomUI->setActive(true);
                                      setActiveFigures(true);
                                  }}});
}

void StatusHomeManager::onSelectClose()
{
    // An open shop takes the close for itself, and its callback empties shop, so the next close
    // leaves the room and brings the lobby back.
    if (shop) return shop->onSelectClose();
    coverLobby(false);
    Popup::onSelectClose();
}

}
