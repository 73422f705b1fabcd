#pragma once
#include "game/online/match/PhotonManager.h"

// The ways from the lobby into online play.
namespace online {

bool isNetworkReachable();

void onPlayRealTimeButtonTouch(); // as the lobby's button does, with its report
void onPlayPveEventButtonTouch(); // straight to the team fight
void onSelectPveGuideButton();

// Both sign in first, unless the player has, or is a guest on the relay.
void GPGSLogin();
void GPGSLogin_PveEvent();
void GPGSReLogin();
void GuestLogin(); // for as long as the game runs

void OpenMatchModePanel();
void OpenmatchPanel(ONLINE_MODE kind);
void OpenLoginmatchPenel();
void OpenServerSelectPanel();

}
