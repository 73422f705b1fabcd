#include "game/kit/figures.h"

#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"

namespace {
// Waiting figures are hung up beside their feet, as the first stair of a run wants it.
constexpr Vec2 besideFeet{34, 9};

ClipPlayer& figure(const Layout& ui, std::string_view clip, Vec2 at, float size)
{
    Object& object = ui.root().addChild("figure", at + besideFeet * size);
    object.scale = {size, size};
    ClipPlayer& player = object.add<ClipPlayer>();
    player.play(clip);
    return player;
}
}

ClipPlayer& characterFigure(const Layout& ui, CHAR_ID charID, int skinIndex, Vec2 at, float size)
{
    const CharacterAniInfo& character = GameData::Instance()->CharacterPath.at(charID);
    return figure(ui, character.look(skinIndex).aniIdle(), at, size);
}

ClipPlayer& petFigure(const Layout& ui, PET_ID petID, Vec2 at, float size)
{
    return figure(ui, GameData::Instance()->PetPath.at(petID).aniIdle(), at, size);
}
