#include "game/meta/shops/MapShopManager.h"

#include "engine/button.h"
#include "game/core/GameData.h"
#include "game/core/first_maps.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/kit/claims.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

void MapShopManager::layout(Layout& ui)
{
    GameData& hub = *GameData::Instance();
    for (const auto& [mapID, map] : hub.MapPath)
        if (map.isActive && (mapID != MAP_ID::MAP_ARCADE || hub.getIsUnlockMap(mapID)))
            shownMaps.push_back(mapID);
    ui.edge({0, -1}, "ground")
        .plate(rgb(0x4a3c63), {0, 345}, {3000, 690}); // nothing lies below the raised world
    buildShop(ui, {.goods = shownMaps.size(), .columns = 4, .spacing = {162, 166}});
    hub.spriteMgr->raiseWorld(4.6f);
    selectedMap(hub.SelectMap);
    scrollTo(chosen());
}

void MapShopManager::hidden()
{
    ShopPopup::hidden();
    if (GameData* hub = GameData::Instance(); hub && hub->spriteMgr) hub->spriteMgr->raiseWorld(0);
}

void MapShopManager::onSelectClose()
{
    GameData::Instance()->SelectMap = UserData::Instance()->selectedMapID;
    ShopPopup::onSelectClose();
}

void MapShopManager::selectedMap(MAP_ID mapID)
{
    GameData& hub = *GameData::Instance();
    hub.SelectMap = mapID;
    hub.GameManager->updateGameManager();
    if (hub.getIsUnlockMap(mapID)) playBGM();
    updateCells();
    showMap();
}

void MapShopManager::showMap()
{
    const GameData& hub = *GameData::Instance();
    const MAP_ID mapID = hub.SelectMap;
    const MapAniInfo& map = hub.MapPath.at(mapID);
    const Layout ui = emptyDetails();

    const auto first = std::ranges::find(firstMaps(), mapID, &FirstMap::map);
    const std::size_t characters = first == firstMaps().end() ? 0 : first->characters.size();
    const float left = -54 * static_cast<float>(characters);
    ui.label(map.getNameText(), {left, 66}, within(Type::heading, {characters ? 320.0f : 600.0f, 50}));
    for (std::size_t i = 0; i < characters; ++i) { // whom one can meet there
        const CharacterAniInfo& character = hub.CharacterPath.at(first->characters[i]);
        const Vec2 at{left + 240 + 92 * static_cast<float>(i), 66};
        ui.sprite(Kit::windowCell, at, {84, 88});
        ui.sprite(character.aniName.iconName(), at + Vec2{0, 4}, {60, 60}).grey =
            !hub.getIsUnlockCharacter(character.charID);
    }

    const Vec2 at{0, -52};
    if (hub.getIsUnlockMap(mapID)) {
        const bool isChosen = UserData::Instance()->selectedMapID == mapID;
        ui.button(isChosen ? Kit::buttonBlue : Kit::buttonGreen, at, [this] { onMapSelectButtonTouch(); },
                  {.size = {360, 112},
                   .caption = isChosen ? text("지금 여기", "We are here") : text("선택", "Choose"),
                   .icon = isChosen ? Kit::check : std::string_view(),
                   .captionSize = 38,
                   .name = "select",
                   .main = true});
        return;
    }
    const Price price{map.unlockType == UNLOCK_TYPE::EVENT ? MONEY_TYPE::CRYSTAL : MONEY_TYPE::GOLD,
                      map.price};
    priceButton(ui, price, at,
                [this, price, &map] {
                    showBuyPopup(map.getNameText(), "ui_background_icon_" + map.name, price,
                                 {this, [this, price] { _buyMap(price); }});
                },
                "buy", {360, 112})
        .isMain = true;
    showSale(ui, at, map.sale);
}

void MapShopManager::onMapSelectButtonTouch()
{
    GameData& hub = *GameData::Instance();
    if (hub.Sound) hub.soundName = "map/sound_" + hub.MapPath.at(hub.SelectMap).name;
    hub.changeSelectMap(hub.SelectMap);
    onSelectClose();
}

// Money and map change hands in one write.
void MapShopManager::_buyMap(const Price& price)
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    if (hub.getIsUnlockMap(hub.SelectMap) || !pay(price)) return;
    user.addIntegerCount(INTEGER_ID::BUY_COUNT_MAP, 1, false);
    AnalyticsEventManager::getInstance()->sendBuyCount(ANALYTICS_BUY_TYPE::map);
    hub.checkConversionEventBuyMap(user.getIntegerCount(INTEGER_ID::BUY_COUNT_MAP));
    user.updateMapUnlock(hub.SelectMap, true);
    playSound("unlock");
    selectedMap(hub.SelectMap); // in colour now
}

void MapShopManager::buildCell(const Layout& row, Vec2 at, std::size_t index)
{
    const GameData& hub = *GameData::Instance();
    const MAP_ID mapID = shownMaps[index];
    const MapAniInfo& map = hub.MapPath.at(mapID);
    const bool isOwned = hub.getIsUnlockMap(mapID);
    const auto picture = mapID == hub.SelectMap ? Kit::windowCellOn
                         : isOwned              ? Kit::windowCell
                                                : Kit::windowCellOff;
    Button& cell = row.button(picture, at, [this, mapID] { selectedMap(mapID); },
                              {.size = {152, 158}, .name = map.name});
    const Layout on(*this, cell.object());
    on.sprite("ui_background_icon_" + map.name, {0, 6}, {116, 116}).grey = !isOwned;
    if (!isOwned) on.sprite(Kit::lock, {48, -42}, {38, 40});
    if (mapID == UserData::Instance()->selectedMapID) on.sprite(Kit::check, {50, 52}, {44, 40});
}

std::size_t MapShopManager::chosen() const
{
    return static_cast<std::size_t>(std::ranges::find(shownMaps, GameData::Instance()->SelectMap) -
                                    shownMaps.begin());
}
