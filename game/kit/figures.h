#pragma once
#include "engine/clip_player.h"
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/visuals/LayerRig.h"

#include <optional>

// A character as its player has it. What is left out is taken from the own profile.
struct CharacterLook
{
    CHAR_ID charID{};
    int skinIndex = 0;
    std::optional<CharacterOutfit> outfit = {}; // of the custom character
    std::optional<std::string> title = {};
};

// The name that the clips of a look start with ("_idle", "_left" …). A character that this game doesn't know,
// and an outfit with a slot that isn't filled, give the placeholder CHAR_NON.
std::string figureName(const CharacterLook& look);

// A title of a special kind changes the look of its character; all others give nothing.
std::string titlePrefix(CHAR_ID charID, const std::string& title);

// Shows a waiting character; another one, or another outfit, is there in the same frame.
class CharacterAnimationManager : public ClipPlayer
{
public:
    void initCharacter(const CharacterLook& look);
    void show(const PlayerCustomMove& rig) { play(rig.clip("_idle")); }
};

class PetAnimationManager : public ClipPlayer
{
public:
    void initPet(PET_ID petID); // as the player has it
    void show(const PetCustomMove& rig) { play(rig.clip("_idle")); }
};

// Hides the sprite of its object whenever the clip that it plays has ended.
class CharacterEffectManager : public ClipPlayer
{
public:
    void playOnce(std::string_view clip);
};

// Characters and pets on the screen: they stand with their feet on the given place and move as they do on the
// stairs, `size` times as large.
ClipPlayer& characterFigure(const Layout& ui, CHAR_ID charID, int skinIndex, Vec2 at, float size = 2);
CharacterAnimationManager& characterFigure(const Layout& ui, const CharacterLook& look, Vec2 at,
                                           float size = 2);
CharacterAnimationManager& characterFigure(const Layout& ui, const PlayerCustomMove& rig, Vec2 at,
                                           float size = 2);
ClipPlayer& petFigure(const Layout& ui, PET_ID petID, Vec2 at, float size = 2);
PetAnimationManager& petFigure(const Layout& ui, const PetCustomMove& rig, Vec2 at, float size = 2);
