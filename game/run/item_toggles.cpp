#include "engine/layout.h"
#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/profile/UserData.h"
#include "game/run/DuzazideModeManager.h"
#include "game/run/GameMgr.h"

namespace {
struct ItemToggle
{
    GAME_ITEM item;
    ONOFF_ID flag;
    std::optional<GAME_ITEM> excluded = {};
};

constexpr ItemToggle itemToggles[] = {
    {GAME_ITEM::ADD_GAUGE, ONOFF_ID::ADD_GAUGE},
    {GAME_ITEM::PET_EXP, ONOFF_ID::PET_EXP},
    {GAME_ITEM::ELEVATOR, ONOFF_ID::ELEVATOR, GAME_ITEM::ELEVATOR_HIGH},
    {GAME_ITEM::ELEVATOR_HIGH, ONOFF_ID::ELEVATOR_HIGH, GAME_ITEM::ELEVATOR},
};
}

// Nothing is charged, but only who could pay may switch an item on.
void DuzazideModeManager::toggleItem(GAME_ITEM item)
{
    const bool isOn = std::ranges::count(hub().useGameItemList, item) > 0;
    const GameItemInfo& cost = hub().gameItemInfoDic.at(item);
    if (!isOn && !isAffordable({cost.moneyType, cost.price})) return showShopFor(cost.moneyType);
    switchItem(item, !isOn);
    flushSave();
}

void DuzazideModeManager::switchItem(GAME_ITEM item, bool isOn)
{
    const ItemToggle& toggle = *std::ranges::find(itemToggles, item, &ItemToggle::item);
    std::erase(hub().useGameItemList, item);
    if (isOn) hub().useGameItemList.push_back(item);
    user().updateOnOff(toggle.flag, isOn, false);
    if (item == GAME_ITEM::ADD_GAUGE) showSecondBar(isOn);
    if (isOn && toggle.excluded) switchItem(*toggle.excluded, false);
}

void DuzazideModeManager::showSecondBar(bool isShown)
{
    Sprite& bar = *hub().GameManager->GuageBar;
    bar.setFill(isShown ? 1 : 0.5f);
    if (!GuageBar2) Layout(*this, bar.object()).sprite(GuageBar2, Kit::gaugeFillBlue, {}, bar.size);
    GuageBar2->object().setActive(isShown);
}
