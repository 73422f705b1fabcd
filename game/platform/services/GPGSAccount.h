#pragma once
#include "game/core/ids/modes.h"
#include "game/core/singleton.h"
#include "game/platform/services/GamesServices.h"

#include <optional>
#include <string>

// What waits for the sign-in.
enum class NEXT_EXCUTE { LEADERBOARD, ACHIEVEMENT, SAVE, LOAD, PVP, DELETE, PVE_EVNET };

// The player's standing with the games services. Whatever needs them signs in first. After that, name and
// player id stand in `localPlayer()`.
class GPGSAccount : public Singleton<GPGSAccount>
{
public:
    bool isLoginGPGS = false;
    bool isPhotonServer = true; // races go through the relay, which also takes guests
    bool isGuestLogin = false;
    std::optional<NEXT_EXCUTE> nextExecute;

    // Ignored while another is under way. Online play passes `ended` with PVP or PVE_EVNET, and opens its
    // panel there: it runs before the player is told of a failure.
    void tryGameServiceLogin(std::optional<NEXT_EXCUTE> next, Callback<bool> ended = {});

    void setScore(MODE_ID modeID, int score); // dropped when nobody is signed in
    void setAchievement(const std::string& achID);
    void showLeaderboardUI(); // also sends the scores that have waited
    void showAchievementUI();

private:
    void completeLogin(const GamesServices::User& signedIn, const Callback<bool>& ended);
    void failLogin(const Callback<bool>& ended);

    bool isTryLogin = false;
};
