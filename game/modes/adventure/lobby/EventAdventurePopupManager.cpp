#include "game/modes/adventure/lobby/EventAdventurePopupManager.h"

#include "engine/input.h"
#include "engine/preferences.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/new_day.h"
#include "game/kit/templates.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/modes/adventure/rules/stages.h"
#include "game/modes/adventure/shop/AdventureShopPopupManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

constexpr std::string_view seenEntry = "adventure_seen"; // the save has no place for it

ADVENTURE_TYPE storedMap() { return mapOf(ADVENTURE_TYPE{chosenMap.get()}).id; }

}

bool isUnseen() { return !World::current().preferences().has(seenEntry); }

void EventAdventurePopupManager::InitAdventure()
{
    if (isUnseen()) {
        world().preferences().set(seenEntry, 1);
        flushSave();
    }
    ruleBook().StartEvent();
    hub().adventureStageInfo.resetStageItem();
    hideModeEffects();
    showMap(storedMap());
    onNewDay(object(), [this] { refresh(); });

    constexpr ONOFF_ID wasGuided = ONOFF_ID::IS_SHOW_ADVENTURE_MAP_GUIDE;
    if (user().getOnOff(wasGuided) || mapOf(ADVENTURE_TYPE::magic).isLocked()) return;
    user().updateOnOff(wasGuided, true, true);
    onMapGuideOpen();
}

// The highest difficulty that is open starts chosen.
void EventAdventurePopupManager::showMap(ADVENTURE_TYPE id)
{
    adventureID = id;
    _updateState(ADVENTURE_DIFFICULT{std::min(map().highest.get(), number(ADVENTURE_DIFFICULT::hard))});
    standOnMap();
}

// Adventures are made without the player's own pets.
void EventAdventurePopupManager::standOnMap()
{
    BorrowedSelection& selection = *BorrowedSelection::Instance();
    selection.borrowPlace(MODE_ID::ADVENTURE_MODE, map().map);
    selection.borrowPets(PET_ID::PET_EMPTY);
    hub().GameManager->initGameManager();
    playBGM();
}

void EventAdventurePopupManager::_updateState(ADVENTURE_DIFFICULT difficultID)
{
    if (number(difficultID) > map().highest.get()) return;
    _difficultID = difficultID;
    hub().adventureInfo = getAdventureInfo(adventureID, difficultID, 0);
    refresh();
}

// What was got there may have been put on at once, or changes a badge.
void EventAdventurePopupManager::openChild(std::string_view path)
{
    if (PopupPrefab && !PopupPrefab->isDying()) return;
    const auto closed = [this, path] {
        if (path == shopPath) standOnMap();
        refresh();
    };
    PopupPrefab = openTemplate(path, {.closed = {this, closed}});
}

void EventAdventurePopupManager::onSelectShopButton()
{
    openChild(shopPath);
    if (map().wasShopOpened.get()) return;
    map().wasShopOpened.set(true);
    flushSave();
    refresh();
}

void EventAdventurePopupManager::onSelectMapLevelUpButton()
{
    // A character or map that is put on is so only after the reward has closed.
    const auto onCloseunlockReward = [this] {
        afterReal(0, {this, [this] {
                          standOnMap();
                          refresh();
                      }});
    };
    if (map().claimLevel({this, onCloseunlockReward})) refresh();
}

void EventAdventurePopupManager::onSelectPlayButton()
{
    if (!startAdventure()) return;
    AnalyticsEventManager::getInstance()->sendAdventurePlay(adventureID, _difficultID);
    setBusy(true);
    object().destroy();
}

void EventAdventurePopupManager::onSelectMapChangeButton()
{
    isChangeMap = true;
    refresh();
}

// With two maps, left and right lead to the same one.
void EventAdventurePopupManager::onChangemap()
{
    showMap(adventureID == ADVENTURE_TYPE::magic ? ADVENTURE_TYPE::darkforest : ADVENTURE_TYPE::magic);
}

void EventAdventurePopupManager::onSelectMapChange()
{
    if (map().isLocked()) return;
    isChangeMap = false;
    chosenMap.set(number(adventureID));
    refresh();
}

void EventAdventurePopupManager::frame()
{
    if (isChangeMap && (world().input().wentDown(Key::Left) || world().input().wentDown(Key::Right)))
        onChangemap();
}

void EventAdventurePopupManager::onSelectClose()
{
    if (isBusy()) return;
    if (MapGuide) return MapGuide->destroy();
    if (std::exchange(isChangeMap, false)) return showMap(storedMap());
    setBusy(true);
    hub().GameManager->onHomeButtonTouch(false);
    Popup::onSelectClose();
}

}
