#pragma once
#include "game/episodes/island/rules.h"
#include "game/screens/episodes/EpisodeHub.h"

class ClipPlayer;
class NewEffectManager;

namespace island {

// The beach: first with two castaways (castaways.cpp), later with the shelter and all who have come to live
// in it (shelter.cpp). A reward closes it.
class EventIslandManager : public EpisodeHub
{
public:
    EventIslandManager() : EpisodeHub(EPISODE_ID::ISLAND) {}
    void initEventIsland();
    void lateFrame() override;

private:
    struct Adrift
    {
        Ref<Object> figure, uiPanel;
    };

    void layoutBeach();
    void layoutControls();
    void onSelectPlayButton() override;

    void _createAdriftObject(const Slot& slot);
    void layoutAdriftPanel(const Slot& slot);
    void onSelectGiveFood(const Slot& slot);
    void onSelectComplete(const Slot& slot);
    Adrift& adriftOf(const Slot& slot) { return adrifts[slot.isLeft]; }

    void _setShelter();
    void layoutDwellers();
    void _updateShelterObj();
    void onSelectGiveButton();
    void onSelectUpgrade();
    void _completeEffectAnimation();
    void _completeUpgradeShelter(bool isInitEventIsland);
    void showEventIslandAdriftComplete(bool isEffect);

    Adrift adrifts[2];
    Ref<Sprite> shelter;
    Ref<ClipPlayer> brazier;
    Ref<Object> foodUI, itemButton, shelterUI;
    Ref<NewEffectManager> itemNewEffect;
};

// Tells the story at the first visit.
class EventIslandInfoPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
