#include "game/modes/adventure/stairs/EventAdventureItemManager.h"

#include "game/core/GameData.h"
#include "game/modes/adventure/stairs/hazards.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {
constexpr std::string_view warningClip = "adventure_trap_ready";
constexpr int lastTrapEvent = 8, lastSkillEvent = 6; // later ones do no harm
}

void EventAdventureItemManager::strikeUpTo(int lastEvent)
{
    onEvent = {this, [this, lastEvent](int event) {
                   if (event <= lastEvent) strikes.notify();
               }};
}

void EventAdventureItemManager::initTrap()
{
    strikeUpTo(lastTrapEvent);
    playTrap(ANIMATION_TYPE::idle);
}

void EventAdventureItemManager::warn()
{
    ClipPlayer& warning = object().addChild("warning").add<ClipPlayer>();
    warning.play(warningClip);
    warning.after(warningSeconds, {&warning, [&warning] { warning.object().destroy(); }});
}

void EventAdventureItemManager::onTrap() { playTrap(ANIMATION_TYPE::on); }

bool EventAdventureItemManager::isSprung() const
{
    return _eventanimID != ANIMATION_TYPE::idle && _eventanimID != ANIMATION_TYPE::ready;
}

// Each state leads to the next, until it is idle again.
void EventAdventureItemManager::playTrap(ANIMATION_TYPE state)
{
    constexpr const char* endings[] = {"", "_on", "_attack", "_off", "_idle"};
    const int index = static_cast<int>(state);
    _eventanimID = state;
    const std::string clip =
        clipOnMap("trap_", enumName(hub().adventureStageInfo.adventureTrapID)) + endings[index];
    if (state == ANIMATION_TYPE::idle) return play(clip);
    play(clip, {this, [this, index] { playTrap(static_cast<ANIMATION_TYPE>(index + 1)); }});
}

void EventAdventureItemManager::readySkillAnim()
{
    _eventanimID = ANIMATION_TYPE::ready;
    play(warningClip, {this, [this] { attackSkillAnim(); }});
}

void EventAdventureItemManager::attackSkillAnim()
{
    const AdventureStageInfo& stage = hub().adventureStageInfo;
    const bool isMonsters = stage.adventureSkillID == SKILL_TYPE::empty;
    const std::string name(isMonsters ? enumName(stage.pveMonsterID) : enumName(stage.adventureSkillID));
    playSound(isMonsters ? "adventure/sound_adventure_battle_" + name + "_skill"
                         : "adventure/sound_adventure_skill_" + name);
    _eventanimID = ANIMATION_TYPE::attack;
    strikeUpTo(lastSkillEvent);
    play(clipOnMap("skill_", name) + "_attack", {this, [this] { object().destroy(); }});
}

}
