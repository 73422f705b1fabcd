/*
 * Makes one popup both the room and the surface its furniture shop draws on: the shop receives
 * this object as an IStatusHomeManager and calls setFurniture and setActiveFigures on it.
 * initStatusHome has to run before the other methods, since it fills the Refs they use.
 */
#pragma once
#include "game/kit/Popup.h"
#include "game/meta/status/room/StatusHomeShopManager.h"
#include "game/meta/status/screen/StatusPopupManager.h"
#include "game/meta/status/screen/popups.h"

namespace status {

// The player's room: furniture, trophies, and who lives in it.
class StatusHomeManager : public Popup, public IStatusHomeManager
{
public:
    void initStatusHome();
    void onSelectClose() override;
    void onSelectShopButton();
    void onSelectShareButton();

    void setFurniture(FURNITURE_ID furnitureID, const std::string& key, bool isUnlock, bool isOn) override;
    void setActiveFigures(bool isActive) override;

private:
    void coverLobby(bool isCovered);
    void layoutFurniture(const Layout& room);
    void layoutFigures(const Layout& room);
    void layoutTrophies(const Layout& room);
    void layoutFrameRank(const Layout& room);
    void layoutControls(const Layout& ui);
    Layout exhibit(const Layout& room, std::string_view name, Vec2 at, Vec2 size, std::function<void()> open);

    void _initFurniture(bool isUpdateAnimation);
    void _onCompleteCloseShop();
    void showStatusUI(STATUS_TAP statusTap);
    void showCharacterStatusUI(STATUS_CHARACTER_TYPE characterType);

    Ref<Sprite> pieces[5], frameSprite, table; // the first by FURNITURE_ID
    Ref<Object> homeBg, figures, titlePlate, bottomUI;
    Ref<StatusHomeShopManager> shop; // while it is open
    std::vector<Ref<Object>> _furnitureAnimationList;
    // Whether coverLobby found the lobby active, and so has to bring it back on closing.
    bool hidesLobby = false;
};

}
