#pragma once
#include "engine/clip_player.h"
#include "game/events/store_event/event.h"
#include "game/kit/ScenePopup.h"
#include "game/kit/battle_banner.h"

#include <deque>

namespace store_event {

NAMED_ENUM(ENEMY_POS, front, back, left, right);

// A virus: it appears, waits, bites at a miss, and goes when it is struck.
class EventGoogle2023MiniGameEnemyManager : public Component
{
public:
    void initenemy(ENEMY_POS monsterPos);
    void attackEnemy();
    void updateEnemyDamage();
    ENEMY_POS side() const { return pos; }

private:
    void playThenIdle(std::string_view action);

    ENEMY_POS pos{};
    Ref<ClipPlayer> enemyObj;
};

// Viruses appear around the businessman and must be struck in that order before the gauge runs out: by the
// arrow keys or their buttons. The round is in round.cpp, what stands before and after it in
// EventGoogle2023MiniGameManager.cpp.
class EventGoogle2023MiniGameManager : public ScenePopup
{
public:
    // `info` hears of every loss, and of the win.
    void initGoogle2023FightComputer(Callback<computerInfo> info, const computerInfo& part);
    void initGoogle2023ArcadeGame();
    void frame() override;
    void onSelectClose() override;

private:
    using Virus = EventGoogle2023MiniGameEnemyManager;
    enum class Phase { Waiting, Ready, Spawning, Attacking }; // waiting: for a transition or an end screen

    bool isArcadeMode() const { return !_computerInfo; }
    void build();
    void buildControls(const Layout& ui);
    void _updateLoading();
    void showBest();
    void showBanner(std::string_view words, BannerMood mood, Callback<> ended);
    void _onFailGame();
    void showArcadeOver();
    void onCloseResultPopup();
    void offerRetry();
    void _completeVideo();
    Routine computerGauge();

    void startRound();
    void clearWave();
    Routine enemyAdd();
    void addVirus(ENEMY_POS side);
    void showSign(std::string_view words);
    void onAttackChatacter(ENEMY_POS attackPos);
    void hit();
    void miss();
    void moveCharacter(ENEMY_POS towards);
    void _onCharacterIdle();

    std::optional<computerInfo> _computerInfo; // unset in the arcade
    Callback<computerInfo> _info;
    Phase phase = Phase::Waiting;
    bool isStunned = false; // by a miss
    bool isExist = false;   // it may be left
    int STAGE_COUNT = 0, SCORE = 0;
    float nowGauge = 0, maxGauge = 0;
    Running bannerEnd;
    std::deque<Ref<Virus>> monsterList; // the next target first
    std::vector<Ref<Object>> enemyCountList;

    Ref<Object> field, character, iconPanel, icons, modePanel, best, overlay, panel, readySprite, attackGuide,
        guideArrow;
    Ref<ClipPlayer> businessman;
    Ref<Sprite> gauge, computerFront;
    Ref<Label> countLabel, computerLabel;
};

}
