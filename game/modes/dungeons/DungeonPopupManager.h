#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <optional>

class ClipPlayer;

namespace dungeons {

// Chooses dungeon and level, shows today's clears and the lives, refills those, and starts the run.
class DungeonPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initDungeonPopup();
    void updateDungeonPopup(DUNGEON_ID dungeonID);
    void _activeChargeButton(); // offers new lives: for a video where there is one, else for gems

private:
    void layoutLevels(const Layout& ui);
    void layoutStart(const Layout& ui);
    void layoutDay(const Layout& ui);
    void _selectDungeonLevel(DUNGEON_LEVEL level);
    bool canStart() const;
    void onSelectStart();

    void _updateDungeonLife();
    void _showChargeLife(bool hasVideo);
    void _hideChargeLife();
    void onSelectChargeVideoButton();
    void onSelectChargeGemButton();
    void showRefill();

    Ref<Object> pageHolder, page, levelSelect, chargeLifePanel;
    Ref<Label> levelText, dungeonLifeLabel;
    Ref<Sprite> dungeonLifeOn;
    Ref<Button> startLifeButton;
    Ref<ClipPlayer> chargeAnimation;
    std::optional<DUNGEON_LEVEL> _selectedDungeonLevel;
    DUNGEON_ID _selectedDungeonID{};
};

}
