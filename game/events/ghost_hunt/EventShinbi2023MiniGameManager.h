#pragma once
#include "game/events/ghost_hunt/Ghost.h"
#include "game/kit/ScenePopup.h"
#include "game/kit/battle_banner.h"

namespace ghost_hunt {

NAMED_ENUM(BATTLE_SOUL, cloud, dokkaebi, fox, reaper, taegeuk);

// The battle: souls appear in waves, and the talismans with their pictures must be pressed in time. A cleared
// wave costs the ghost a heart, a miss the player. The keys 1 to 4 press the talismans too.
class EventShinbi2023MiniGameManager : public ScenePopup
{
public:
    // `infomonster` hears of every loss, and of the win.
    void initShinbi2023MiniGame(const monsterInfo& info, int stage, Callback<monsterInfo> infomonster);
    void frame() override;
    void onSelectClose() override;

private:
    struct SoulItem
    {
        BATTLE_SOUL soul;
        Ref<Object> gameObject;
        Ref<Sprite> soulSprite; // its fill is the time that is left
    };
    struct Talisman
    {
        BATTLE_SOUL soul;
        Ref<Button> button;
    };
    using Step = void (EventShinbi2023MiniGameManager::*)();

    void _updateSoulList(const Layout& ui);
    void _updateHeartCount();
    void showButtons(std::string_view state);
    void showBanner(std::string_view words, BannerMood mood, std::string_view sound, Step ended);
    void later(float delay, Step step);

    void getReady();
    void awaitFirstWave();
    void _updateAttackSoul();
    void addSoul(BATTLE_SOUL soul, Vec2 at);
    void _attackButton(BATTLE_SOUL soul);
    void _onattackAmulet();
    void _onAttack();
    void _onClearEffect();
    void win();
    void onhitCharacter();
    void _onMonsterAttack();
    void offerRetry();
    void _completeVideo();

    monsterInfo monsterinfo;
    int _levelIndex = 0;
    Callback<monsterInfo> _infomonster;
    std::vector<Talisman> _selectSoultList;
    std::vector<SoulItem> _attackSoulList; // those still to be matched
    int heartCount = 0, monsterHeartCount = 0;
    float nowGauge = 0, maxGauge = 1;
    bool isTouchTime = false;
    bool isExist = false; // it may be left

    Ref<Ghost> monsterObj;
    Ref<Object> field, soulPanel, effects, WinLossPanel, failButtonPanel;
    std::vector<Ref<ClipPlayer>> heartSprite, monsterheartSprite;
};

}
