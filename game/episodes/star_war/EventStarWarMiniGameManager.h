#pragma once
#include "game/episodes/star_war/BattleField.h"
#include "game/episodes/star_war/TimingTurn.h"
#include "game/kit/ScenePopup.h"

namespace star_war {

// A battle: the player aims, the heroes strike once for each hit, and the monsters strike back.
class EventStarWarMiniGameManager : public ScenePopup
{
public:
    void initStarWarMiniGame(int stage, bool tellsStory);
    void frame() override;
    void onSelectClose() override; // only after the last banner

    const TimingTurn* aiming() const { return isPlayTime ? &*turn : nullptr; }

    // For previews, which grant nothing.
    bool isPaidFor = true;
    void layoutBattle(int stage);
    void showWin(const Spoils& spoils);
    void showDefeat();

private:
    struct Gauge
    {
        int value = 0, most = 1;
        Ref<Sprite> bar;
        Ref<Label> words;
        Running gliding;
    };

    // battle_screen.cpp
    void layoutGauge(const Layout& ui, Vec2 at, Gauge& gauge, int most, std::string_view fill);
    void layoutControls(const Layout& ui);
    void showTurn();
    void showTouch(const TimingTurn::Touch& touch);
    void showBanner(std::string_view band, const char* words, std::string_view sound, Callback<> ended);
    Layout outcomePanel(std::string_view scene);
    void showStones(int count);
    void openExit();

    void onReady();
    void updateTiming();
    void onTouchAttack(UPGRADE_CHARACTER charID);
    Routine exchangeBlows();
    void onDamageMonster(TimingTurn::Attack attack);
    void change(Gauge& gauge, int by, int steps);
    Routine glide(Ref<Sprite> bar, float to, int steps);

    int stageIndex = 0;
    Squad squad;
    std::optional<TimingTurn> turn;
    bool isPlayTime = false, isActiveHome = false;
    Gauge charGauge, monsterGauge;

    Ref<BattleField> field;
    Ref<Object> controls, timingBg, timingObj, turnMarks, stamp, banner;
    std::vector<Ref<Object>> markerObj;
    std::vector<Ref<Sprite>> counters;
    Ref<Label> rewardCount;
};

constexpr std::string_view battlePath = "EventStarWar/EventStarWarMiniGamePrefab";

}
