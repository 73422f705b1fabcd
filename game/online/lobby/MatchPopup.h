#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"
#include "game/online/match/GPGSManager.h"

class ClipPlayer;

namespace online {

// The player's standing in the chosen kind of match, and the button that starts a search.
class MatchPopup : public Popup
{
public:
    void updateMatchPopup();
    void selectTab(bool isWorld);

private:
    // --- lobby/MatchPopup.cpp
    void layoutBottom(const Layout& window);
    void showFriendCode();
    void openKeyboard();
    bool hasRoom() const { return isActiveWorldPvp || !roomNameText.empty(); }
    void onStartPVP();
    void ConnectedToMasterEvent();
    void _startPvp();

    // --- lobby/profiles.cpp
    void showDuelProfile(const Layout& window);
    void showFourProfile(const Layout& window);
    void _checkUpgradeTropyTier();
    void showCeremony(int tier);
    void OnSelectUpgradeButton();
    void showTeamProfile(const Layout& window);
    void UpdtaeToken();
    void SkillUpgrade();
    void playBurst(std::string_view clip, Vec2 at);

    std::string roomNameText; // the friend code
    bool isActiveWorldPvp = true;
    Ref<Object> panel, tabPanel, tierButton, tierFigure, tierUpPanel, skillPanel;
};

}
