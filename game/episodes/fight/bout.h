#pragma once
#include "game/episodes/fight/ring.h"
#include "game/kit/ScenePopup.h"

namespace fight {

// The two fighters slide past each other before a bout.
class EventFightMatchEffectManager : public Component
{
public:
    void initEventFightMatchEffect(const Fighter& enemy, Callback<> completeMatchEffect);

private:
    Routine slide();

    Ref<Object> playerBg, enemyBg, versusEffect;
    Callback<> _completeMatchEffect;
};

// A bout: each row of kicks and punches is pressed in order and in time, or the opponent strikes. It can't be
// left.
class EventFightMinigameManager : public ScenePopup
{
public:
    void layout(Layout& ui) override;
    void initEventFightMinigame(Callback<bool> ended); // true: a win that hasn't cleared the round yet
    void frame() override;
    void onSelectClose() override; // only of one that is shown and not fought

    void showRow(const Pattern& pattern);
    std::optional<EVENT_FIGHT_ATTACK_TYPE> expected() const; // nothing between two attacks
    float timeGiven() const { return _maxTime; }

private:
    void addAttackButton(const Layout& ui, EVENT_FIGHT_ATTACK_TYPE kind);
    void announce(std::string_view words, Color color, float seconds);

    Routine play();
    void startAttack();
    void lightIcon();
    void onSelectAttack(EVENT_FIGHT_ATTACK_TYPE kind);
    void hit(bool isByPlayer);
    void _checkResult();
    Routine finish(bool isWin);
    Routine shake();

    const Round& round = currentRound();
    const bool hurtsPlayer = enemyLevel.get() >= 1; // the first round is for learning
    Callback<bool> whenEnded;

    Ref<Object> minigameBg, row;
    Ref<EventFightCharacterManager> playerCharacter, enemyCharacter;
    Ref<EventFightPlayerHpManager> _playerHpManager;
    Ref<Sprite> timeGuageBar;
    std::vector<Ref<Sprite>> _attackList;

    Pattern _attackPatternList, _previousPatternList;
    std::size_t _attackIndex = 0;
    float _nowTime = 0, _maxTime = 0;
    int _playerHp = playerMaxHp, _enemyHp = round.enemyHp;
    int _successCount = 0; // after two in a row comes a hard one
    bool _isActiveInputAttack = false, hasBegun = false;
};

}
