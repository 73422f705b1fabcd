#pragma once
#include "engine/clip_player.h"
#include "game/events/ghost_hunt/event.h"

namespace ghost_hunt {

std::string picture(std::string_view name); // with the event's prefix
void soundCilp(std::string_view name);

// The ghost of a stage, in the popup and in the battle.
class Ghost : public Component
{
public:
    void initGhost(SHINBI_MONSTER monsterID);
    void act(std::string_view action); // "damage" or "attack"; then it idles again

private:
    std::string clips;
    Ref<ClipPlayer> player;
};
Ghost& ghostFigure(const Layout& ui, SHINBI_MONSTER monsterID, Vec2 feet);
void ghostTitle(const Layout& ui, SHINBI_MONSTER monsterID, Vec2 at);

// Plays a clip once; then it goes.
void flash(const Layout& ui, std::string_view name, Vec2 at);

}
