#pragma once
#include "game/modes/world/widgets.h"
#include "game/screens/launchers.h"

namespace world {

// The map of the world, on which a country is chosen.
class WorldPopupManager : public Popup
{
public:
    void initWorldPopup(const WorldOpening& where);

private:
    void layoutCountryIcon(const Layout& ui, WORLD_COUNTRY_ID countryID);
    void onSelectIcon(WORLD_COUNTRY_ID countryID);

    std::optional<WORLD_LEVEL_ID> _initLevelID; // every country opens with it, where it can
    Ref<Object> icons, stageMap;
};

}
