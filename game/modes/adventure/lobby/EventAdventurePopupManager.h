#pragma once
#include "game/kit/Popup.h"
#include "game/modes/adventure/lobby/maps.h"

namespace adventure {

// The adventure's lobby, which stands over the foot of the chosen map's stairs.
class EventAdventurePopupManager : public Popup
{
public:
    void InitAdventure();
    void onSelectMapChangeButton();
    void onSelectClose() override;
    void frame() override;

private:
    const AdventureMap& map() const { return mapOf(adventureID); }
    void showMap(ADVENTURE_TYPE id);
    void standOnMap();
    void _updateState(ADVENTURE_DIFFICULT difficultID);
    void openChild(std::string_view path);
    void onSelectShopButton();
    void onSelectMapLevelUpButton();
    void onSelectPlayButton();
    void onChangemap();
    void onSelectMapChange();

    // --- lobby_layout.cpp; all of it is built anew from the profile after each change
    void refresh();
    void layoutTitle(const Layout& top);
    void layoutLevel(const Layout& panel);
    void layoutSides(const Layout& ui);
    void layoutButtons(const Layout& bottom);
    void layoutChooser(const Layout& ui);
    void onMapGuideOpen();

    ADVENTURE_TYPE adventureID{};
    ADVENTURE_DIFFICULT _difficultID{};
    bool isChangeMap = false; // the chooser is open
    Ref<Object> page, PopupPrefab, MapGuide;
};

bool isUnseen(); // nobody has opened it yet

}
