#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/banked/BankedResult.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"

namespace {
// A new record is the best there is, and any other score is short of it.
void fitRecords(const RunScore& run)
{
    const ModeRecord& record = *run.record;
    if (record.stage || run.score <= 0) return;
    int& best = user().*record.best;
    const bool isBeaten = record.isTime ? best == 0 || run.score < best : run.score > best;
    const int lead = record.isTime ? -run.score / 5 : run.score / 5;
    if (run.isNewRecord)
        best = run.score;
    else if (isBeaten)
        best = run.score + lead;
    if (record.mode == MODE_ID::NORMAL && user().charBestDictionary.get(run.climber) < run.score)
        user().charBestDictionary.set(run.climber, run.score);
}
}

Object& openEmptyResult()
{
    UISpriteMgr& screens = *hub().spriteMgr;
    hub().UIScene = UI_SCENE::UI_OVER;
    screens.MainUI->object().setActive(false);
    screens.OverUI->object().setActive(true);
    return screens.OverUI->object();
}

void previewScore(MODE_ID mode, RunScore run)
{
    BorrowedSelection::Instance()->borrowPlace(mode, hub().SelectMap);
    run.record = &recordOf(mode);
    run.climber = hub().SelectCharacter;
    fitRecords(run);
    openEmptyResult();
    hub().spriteMgr->OverUI->showScore(run);
}

namespace results {

int sampleBest() { return std::max(user().BestScore, 320); } // a new player has none

void previewRecord() { previewScore(MODE_ID::NORMAL, {.score = sampleBest(), .isNewRecord = true}); }

void sampleRun()
{
    hub().gameScore.coin = 51;
    hub().spriteMgr->OverUI->eventItem = 12;
    user().charBestDictionary.set(hub().SelectCharacter, 233);
    for (const BONUS_TYPE letter : {BONUS_TYPE::B, BONUS_TYPE::N}) user().bonusDictionary.set(letter, true);
}

void previewStairs() { previewScore(MODE_ID::NORMAL, {.score = sampleBest() / 2}); }

void previewBonus()
{
    BorrowedSelection::Instance()->borrowMap(MAP_ID::MAP_BONUS);
    hub().bonusInfo.coinCount = 480;
    hub().gameScore.isBonusPlay = true;
    previewScore(MODE_ID::NORMAL, {});
}

constexpr TemplateRow templates[] = {
    {.name = "result", .preview = previewStairs, .sample = sampleRun},
    {.name = "result-record", .preview = previewRecord},
    {.name = "result-bonus", .preview = previewBonus},
    {.name = "result-time",
     .preview = [] { previewScore(MODE_ID::TIME_ATTACK, {.score = 6507, .isCleared = true}); }},
    {.name = "result-time-failed", .preview = [] { previewScore(MODE_ID::TIME_ATTACK, {}); }},
    {.name = "result-stage",
     .preview = [] { previewScore(MODE_ID::SPURT, {.stage = 7, .isCleared = true, .isNewRecord = true}); }},
};

constexpr BackKeyRow back[] = {{21, BankedResult::leaveByBack}};

constexpr ArtRow pictureRows[] = {
    {.name = "result_coin_heap",
     .recipe =
         "b -22 -22 44 20 brown; R -18 -18 36 14 brown=; |R 14 -22 4 20 gold; e 0 -2 21 11 gold; "
         "i -12 -5 icon_coin; i 11 -6 icon_coin; i 0 -11 icon_coin; b -24 0 48 22 wood; &R -24 9 48 1 brown; "
         "|r 15 0 5 22 gold; b -5 0 10 11 gold; E 0 5 1.5 2 ink; i -28 17 icon_coin; i 29 18 icon_coin",
     .motion = art::Sparkle},
    {.name = "result_sweat",
     .recipe = "@1 p sky 0 -9 3 -3 -3 -3; @1 e 0 -2 3 3 sky; @2 p sky 1 -6 4 0 -2 0; @2 e 1 1 3 3 sky; @3 e "
               "3 6 2 2.4 sky",
     .size = {16, 22},
     .frames = 3,
     .seconds = 0.8f,
     .repeat = art::Loop},
    {.name = "result_twinkles",
     .recipe = "@12 s -24 -16 5 yellow; @23 s 23 -20 4 yellow; @34 s 25 2 4 pink; @14 s -25 6 3.4 sky; @3 t "
               "-22 -18 4; @1 t 24 -4 4",
     .size = {64, 56},
     .frames = 4,
     .seconds = 0.8f,
     .repeat = art::Loop},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

extern constinit const Feature record{
    .name = "results", .templates = templates, .back = back, .art = &pictures};

}
