#include "game/platform/services/GameCenter.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/platform/services/boards.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

#include <variant>

namespace {
// The best score that a mode's board hasn't heard of; 0 is none.
struct PendingScore
{
    MODE_ID mode;
    std::variant<int ProfileScores::*, INTEGER_ID> place;
    SAVE_DATA key{}; // of a member

    int get() const
    {
        const INTEGER_ID* counter = std::get_if<INTEGER_ID>(&place);
        return counter ? user().getIntegerCount(*counter) : user().*std::get<0>(place);
    }

    void set(int value) const
    {
        if (const INTEGER_ID* counter = std::get_if<INTEGER_ID>(&place))
            return user().setIntegerCount(*counter, value, false);
        user().*std::get<0>(place) = value;
        user().store(key);
    }

    void keepBetter(int score) const
    {
        const auto board = std::ranges::find(boards(), mode, &Board::mode);
        const bool isBetter = board == boards().end() ? score > get() : board->isBetter(score, get());
        if (score > 0 && (get() == 0 || isBetter)) set(score);
    }

    void upload() const
    {
        if (get() == 0) return;
        AndroidPluginManager::GetInstance()->AndroidPluginSetLeaderboard(get(), mode);
        set(0);
    }
};

constexpr PendingScore pendingScores[] = {
    {MODE_ID::NORMAL, &UserData::uploadBestScore, SAVE_DATA::UPLOAD_BEST_SCORE},
    {MODE_ID::TIME_ATTACK, &UserData::uploadTimeScore, SAVE_DATA::UPLOAD_TIME_SCORE},
    {MODE_ID::MEGAVOLT, &UserData::uploadVoltScore, SAVE_DATA::UPLOAD_VOLT_SCORE},
    {MODE_ID::THIEF, &UserData::uploadThiefScore, SAVE_DATA::UPLOAD_THIEF_SCORE},
    {MODE_ID::HARD, &UserData::uploadHardScore, SAVE_DATA::UPLOAD_HARD_SCORE},
    {MODE_ID::RELAY, &UserData::uploadRelayScore, SAVE_DATA::UPLOAD_RELAY_SCORE},
    {MODE_ID::WAVE, &UserData::uploadWaveScore, SAVE_DATA::UPLOAD_WAVE_SCORE},
    {MODE_ID::BATTLE, &UserData::uploadBattleScore, SAVE_DATA::UPLOAD_BATTLE_SCORE},
    {MODE_ID::STAGE, &UserData::uploadStageScore, SAVE_DATA::UPLOAD_STAGE_SCORE},
    {MODE_ID::TORCH, &UserData::uploadTorchScore, SAVE_DATA::UPLOAD_TORCH_SCORE},
    {MODE_ID::TEAM, &UserData::uploadTeamScore, SAVE_DATA::UPLOAD_TEAM_SCORE},
    {MODE_ID::GLASS, &UserData::uploadGlassScore, SAVE_DATA::UPLOAD_GLASS_SCORE},
    {MODE_ID::SPURT, &UserData::uploadSpurtScore, SAVE_DATA::UPLOAD_SPURT_SCORE},
    {MODE_ID::TIME_SECOND, INTEGER_ID::UPLOAD_TIME_SECOND_SCORE},
    {MODE_ID::DRIBBLE, INTEGER_ID::UPLOAD_DRIBBLE_SCORE},
};
}

void GameCenter::ReportScore(int score)
{
    const auto pending = std::ranges::find(pendingScores, hub().SelectMode, &PendingScore::mode);
    if (pending == std::end(pendingScores)) return;
    if (!GPGSAccount::Instance()->isLoginGPGS) return pending->keepBetter(score);
    AndroidPluginManager::GetInstance()->AndroidPluginSetLeaderboard(score);
    pending->upload();
}

// Left to the next save: by then the boards are written, and a score that is sent twice does no harm.
void GameCenter::uploadPendingScores()
{
    for (const PendingScore& pending : pendingScores) pending.upload();
}

void GameCenter::CheckAchievement()
{
    if (!GPGSAccount::Instance()->isLoginGPGS) return;
    for (const Achievement& achievement : achievements())
        if (achievement.progress() >= achievement.stairs) ReportProgress(achievement.id, 100);
}

void GameCenter::ReportProgress(const std::string& achID, double)
{
    GPGSAccount::Instance()->setAchievement(achID);
}
void GameCenter::ShowLeaderboardUI() { AndroidPluginManager::GetInstance()->AndroidPluginShowLeaderboard(); }
void GameCenter::ShowAchievements() { AndroidPluginManager::GetInstance()->AndroidPluginShowAchievements(); }

std::string GameCenter::PicUrlPath()
{
    return setting("web_address") + "/bestshare/best_" +
           hub().CharacterPath.at(hub().SelectCharacter).aniName.name + ".png";
}
