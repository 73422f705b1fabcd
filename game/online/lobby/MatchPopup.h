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
    void layout(Layout&) override { updateMatchPopup(); }

    // All three connect first, and are refused when the relay is crowded. Only the first has a button.
    void onStartPVP() { connect(false); }
    void onStartCoinPvp(); // takes nothing, but needs the stake in the purse
    void onStartPVPHard(); // for coins if the last race was

private:
    // --- lobby/MatchPopup.cpp
    void updateMatchPopup();
    void layoutBottom(const Layout& window);
    void selectTab(bool isWorld);
    void showFriendCode();
    void openKeyboard();
    bool hasRoom() const { return isActiveWorldPvp || !roomNameText.empty(); }
    void connect(bool isCoinPvp);
    void ConnectedToMasterEvent(bool isCoinPvp);
    void _startPvp();

    // --- lobby/profiles.cpp
    void showOwnLook();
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
    Ref<Object> panel, ownLook, tabPanel, tierButton, tierFigure, tierUpPanel, skillPanel;
};

}
