#include "game/meta/shops/scenery/RizudoSkinShopManager.h"

#include "game/art/maps/blocks.h"
#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/meta/shops/scenery/GoodsCollection.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

Offer rizudoOffer(RIZUDO_ID rizudoID)
{
    if (rizudoID == RIZUDO_ID::DEFAULT || hub().getIsUnlockRizudoSkin(rizudoID)) return Offer::owned();
    const RizudoInfo& skin = hub().RizudoPath.at(rizudoID);
    Offer offer = Offer::forSale(MONEY_TYPE::CRYSTAL, skin.getSalePrice());
    offer.sale = skin.sale;
    offer.formerPrice = skin.price;
    return offer;
}

void RizudoSkinShopManager::initRizudoSkinShop()
{
    buildLiveShop(text("계단 스킨", "Stair Skins"));
    hub().SelectRizudoSkin = user().selectedRizudoID;
    selectedRizudoSkin(user().selectedRizudoID);
}

// The staircase is grey for what isn't owned, so the card shows its colours.
void RizudoSkinShopManager::selectedRizudoSkin(RIZUDO_ID rizudoID)
{
    user().selectedRizudoID = rizudoID;
    const RizudoInfo& skin = hub().RizudoPath.at(rizudoID);
    const Page page = showPage(skin.getNameText());
    const std::string stair =
        rizudoID == RIZUDO_ID::DEFAULT ? art::stairName(hub().SelectMap) : "ui_rizudo_icon_" + skin.name;
    page.details.sprite(stair, {0, 10}, {185, 100});
    if (offer().state != Offer::State::Owned) showPackageButton();
    hub().GameManager->updateGameManager();
}

Offer RizudoSkinShopManager::offer() const
{
    Offer made = rizudoOffer(user().selectedRizudoID);
    made.ticket = TICKET_ID::RIZUDO_SKIN;
    return made;
}

void RizudoSkinShopManager::page(int way)
{
    selectedRizudoSkin(nextOnOffer(hub().RizudoPath, user().selectedRizudoID, way));
}

void RizudoSkinShopManager::select() { user().store(SAVE_DATA::SELECTED_RIZUDO, true); }
void RizudoSkinShopManager::restoreChoice() { user().selectedRizudoID = hub().SelectRizudoSkin; }
void RizudoSkinShopManager::unlock() { user().updateRizudoUnlock(user().selectedRizudoID, false); }

void RizudoSkinShopManager::completeBuy()
{
    hub().GameManager->playBuySound();
    AnalyticsEventManager::getInstance()->sendBuyCount(ANALYTICS_BUY_TYPE::rizudo_skin);
    AnalyticsEventManager::getInstance()->sendBuyRizudoSkin(user().selectedRizudoID);
    selectedRizudoSkin(user().selectedRizudoID);
}

void RizudoSkinShopManager::openCollection()
{
    std::vector<GoodsCollection::Cell> cells;
    for (const auto& [rizudoID, skin] : hub().RizudoPath)
        if (skin.isActive)
            cells.push_back({number(rizudoID), skin.name,
                             rizudoID == RIZUDO_ID::DEFAULT ? "" : "ui_rizudo_icon_" + skin.name,
                             hub().getIsUnlockRizudoSkin(rizudoID), skin.sale > 0});
    instantiate<GoodsCollection>("UI/rizudoSkinCollectionUIPrefab")
        .initCollection(text("계단 스킨 도감", "Stair Collection"), 4, std::move(cells),
                        {this, [this](int id) { selectedRizudoSkin(static_cast<RIZUDO_ID>(id)); }});
}
