#pragma once
#include <string>

// Leaderboards and achievements, as results and lobby use them.
struct GameCenter
{
    // A score of the selected mode goes to its board. While nobody is signed in, the best one waits in the
    // profile for the boards to be opened, or for the mode's next report. The caller flushes.
    static void ReportScore(int score);
    static void CheckAchievement(); // reports all that the profile has earned; nothing unless signed in

    // Both sign in first where that is needed.
    static void ShowLeaderboardUI();
    static void ShowAchievements();

    static void ReportProgress(const std::string& achID, double progress);
    static void uploadPendingScores();
    static std::string PicUrlPath(); // of the picture that goes with the selected character's record
};
