#pragma once
#include "game/episodes/fight/ladder.h"
#include "game/kit/widgets.h"

// What the hub and the bout both show: the arena, the fighters, and their health and wins.
namespace fight {

void showArena(const Layout& ui);

// A fighter who stands on its object's place and faces left.
class EventFightCharacterManager : public Component
{
public:
    void initEventFightCharacter(const Fighter& who);
    void runIdle();
    void runAttack();
    void runDamage();
    void runDown(); // and stays there

private:
    void move(std::string_view personClip, std::string_view creatureClip, float lunge);

    Fighter fighter{};
    Ref<Object> body;
    Ref<ClipPlayer> figure;
};

enum class Corner { Player, Enemy };
EventFightCharacterManager& addFighter(const Layout& ui, const Fighter& who, Vec2 at, Corner corner);
EventFightCharacterManager& addToRing(const Layout& arena, const Fighter& who, Corner corner);

// Both fighters' icons and health, with the round's win marks below.
class EventFightPlayerHpManager : public Component
{
public:
    void initEventFightPlayerHp(const Round& round, int wins);
    void updateHp(int playerHp, int enemyHp);
    void runTick(int mark);

private:
    struct Health
    {
        Ref<Sprite> bar;
        Ref<Label> label;
        int most = 1;
    };
    Health addHealth(const Fighter& who, float side, int most);

    Health player, enemy;
    int marks = 1;
};
EventFightPlayerHpManager& addHpPanel(const Layout& ui, Vec2 at, int wins);

}
