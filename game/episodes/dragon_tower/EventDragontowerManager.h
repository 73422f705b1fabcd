#pragma once
#include "game/episodes/dragon_tower/rules.h"
#include "game/screens/episodes/EpisodeHub.h"

#include <array>

class ClipPlayer;

namespace dragon_tower {

// The foot of the tower, where the party gathers.
class EventDragontowerManager : public EpisodeHub
{
public:
    EventDragontowerManager() : EpisodeHub(EPISODE_ID::DRAGONTOWER) {}
    void initEventDragontower();

private:
    // --- EventDragontowerManager.cpp: the scene and the monster quest
    void layoutTower();
    void _updateDragontowerDeco(const Layout& tower);
    void layoutControls();
    void _updateMonsterCount();
    void onSelectGetMonsterRewardButton();
    Routine playQuest();
    void onSelectPlayButton() override;
    void posing(bool isPosing) override;

    // --- classes.cpp: the party, its weapons and the spirit
    static Vec2 placeOf(const TowerClass& member);
    void layoutParty();
    void onSelectClass(const TowerClass& member);
    void _selectDragontowerCharacter(const TowerClass& member);
    void showFigure(const TowerClass& member, bool isLively);
    void showDragontowerWeapon();
    void onSelectWeapon(bool isBetter);
    void showBuffspirit();

    // --- milestones.cpp: how rewards are presented
    void _checkReward();
    void setActiveUI(bool isActive);
    Layout stageFor(const Milestone& milestone);
    void presentBox(const Milestone& milestone);
    void presentCompanion(const Milestone& milestone);
    void presentDemon(const Milestone& milestone);
    void presentSpirit(const Milestone& milestone);
    void presentLevelUp(const Milestone& milestone);
    void _showGetButton(std::function<void()> pressed);
    void _getDragontowerReward(const Milestone& milestone);

    const TowerClass* selected = nullptr;
    bool _isActiveUI = true;
    std::array<Ref<ClipPlayer>, 3> figures; // empty for a class that isn't won
    Ref<Object> topUI, monsterUI, selectCharacter, weaponPanel, buffPet, buffIcon, presenter, getButton;
};

}
