#include "game/platform/services/GPGSAccount.h"

#include "game/core/records/player_info.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GPGSGameSave.h"
#include "game/platform/services/GameCenter.h"
#include "game/platform/services/boards.h"
#include "game/profile/SaveData.h"

#include <algorithm>

namespace {
constexpr char refusedAnywhere[] = "구글 계정 연동 중 에러가 발생했습니다.\n\n"
                                   "만 14세 미만 구글 계정은 Google Play 게임 서비스를 이용할 수 없습니다.\n";
constexpr char refusedOnRelay[] = "\n구글 계정 연동 중 에러가 발생했습니다.\n\n"
                                  "만 14세 미만은 구글계정으로 PVP가 불가능합니다.\n"
                                  "게스트 로그인을 이용해주세요.\n\n";
constexpr char refusedInRooms[] = "\n구글 계정 연동 중 에러가 발생했습니다.\n\n"
                                  "만 14세 미만은 구글계정으로 PVP가 불가능합니다.\n"
                                  "'통합서버'의 게스트 로그인을 이용해주세요.\n\n";
constexpr char signInAdvice[] = "만 14세 이상 계정일 경우 아래를 확인해주세요.\n\n"
                                "1. 게임을 최신버전으로 업데이트\n"
                                "2. 인터넷 연결 확인\n"
                                "3. [Google play 게임] 재설치 및 최신 업데이트\n"
                                "4. [Google play 서비스] 재설치 및 최신 업데이트\n"
                                "5.설정 - 애플리케이션 관리자 - [Google play 게임] 선택 - 사용함으로 설정\n"
                                "6.설정 - 애플리케이션 관리자 - [Google play 서비스] 선택 - 캐시삭제\n"
                                "6.설정 - 데이터 사용 - [애플리케이션별 보기] 중[Google play 서비스] 선택 - "
                                "[백그라운드 데이터 제한] 체크 해제";
}

void GPGSAccount::tryGameServiceLogin(std::optional<NEXT_EXCUTE> next, Callback<bool> ended)
{
    constexpr float loginDelay = 1.5f;
    if (std::exchange(isTryLogin, true)) return;
    nextExecute = next;
    showConnectPopup(CONNECT_TYPE::CONNECT);
    const auto completed = [this, ended](const std::optional<GamesServices::User>& signedIn) {
        signedIn ? completeLogin(*signedIn, ended) : failLogin(ended);
        isTryLogin = false;
    };
    afterReal(loginDelay, {this, [this, completed] {
                               GamesServices::Instance()->signIn({this, completed});
                           }});
}

void GPGSAccount::completeLogin(const GamesServices::User& signedIn, const Callback<bool>& ended)
{
    isLoginGPGS = true;
    localPlayer().name = signedIn.name;
    localPlayer().userID = signedIn.id;
    if (nextExecute == NEXT_EXCUTE::SAVE || nextExecute == NEXT_EXCUTE::LOAD)
        return GPGSGameSave::getInstance()->initSaveGame(); // it ends the waiting itself

    hideConnectPopup();
    const std::optional<NEXT_EXCUTE> next = std::exchange(nextExecute, std::nullopt);
    if (next == NEXT_EXCUTE::LEADERBOARD) showLeaderboardUI();
    if (next == NEXT_EXCUTE::ACHIEVEMENT) showAchievementUI();
    ended.answer(true);
}

void GPGSAccount::failLogin(const Callback<bool>& ended)
{
    isLoginGPGS = false;
    hideConnectPopup();
    const bool isForRace = std::exchange(nextExecute, std::nullopt) == NEXT_EXCUTE::PVP;
    ended.answer(false);
    const std::string head = !isForRace ? refusedAnywhere : isPhotonServer ? refusedOnRelay : refusedInRooms;
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(
        isKorean() ? head + signInAdvice : "Google Play Game Service Login Error");
}

void GPGSAccount::setScore(MODE_ID modeID, int score)
{
    if (!SaveData::Instance()->isOpen()) return; // it isn't the player's own
    if (!isLoginGPGS) return tryGameServiceLogin(std::nullopt);
    const auto board = std::ranges::find(boards(), modeID, &Board::mode);
    if (board != boards().end()) GamesServices::Instance()->reportScore(*board, score);
}

void GPGSAccount::setAchievement(const std::string& achID)
{
    if (!SaveData::Instance()->isOpen()) return;
    if (!isLoginGPGS) return tryGameServiceLogin(std::nullopt);
    GamesServices::Instance()->unlockAchievement(achID);
}

// The scores go first, so that the boards show them.
void GPGSAccount::showLeaderboardUI()
{
    if (!isLoginGPGS) return tryGameServiceLogin(NEXT_EXCUTE::LEADERBOARD);
    GameCenter::uploadPendingScores();
    GamesServices::Instance()->showBoards();
}

void GPGSAccount::showAchievementUI()
{
    if (!isLoginGPGS) return tryGameServiceLogin(NEXT_EXCUTE::ACHIEVEMENT);
    GameCenter::CheckAchievement(); // what was earned before signing in
    GamesServices::Instance()->showAchievements();
}
