#include "game/kit/figures.h"

#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/profile/UserData.h"

#include <algorithm>

namespace {
// Waiting characters are hung up beside their feet, as the first stair of a run wants it.
constexpr Vec2 besideFeet{34, 9}, abovePaws{0, 9};

template <class Display> Display& addFigure(const Layout& ui, Vec2 at, float size)
{
    Object& object = ui.root().addChild("figure", at);
    object.scale = {size, size};
    return object.add<Display>();
}

bool hasUnfilledSlot(const CharacterOutfit& outfit)
{
    return std::ranges::any_of(outfit,
                               [](const auto& part) { return part.second == GameData::CUSTOM_EMPTY; });
}
}

std::string titlePrefix(CHAR_ID charID, const std::string& title)
{
    const auto* titles = hub().characterTitleConditionDic.find(charID);
    const auto* record = titles && !title.empty() ? titles->find(title) : nullptr;
    const bool isSpecial = record && (record->type == CHARACTER_TITLE_TYPE::SPECIAL ||
                                      record->type == CHARACTER_TITLE_TYPE::HIDDEN);
    return isSpecial ? record->specialCharName : std::string();
}

std::string figureName(const CharacterLook& look)
{
    const CharacterAniInfo* character = hub().CharacterPath.find(look.charID);
    const bool isCustom = look.charID == CHAR_ID::CHAR_CUSTOM;
    if (!character || (isCustom && look.outfit && hasUnfilledSlot(*look.outfit)))
        return hub().CharacterPath.at(CHAR_ID::CHAR_NON).look(0).name;
    if (isCustom) return PlayerCustomMove(look.outfit ? *look.outfit : hub().getPlayerCustomDic()).name();

    const CharacterAniName& names = character->look(look.skinIndex);
    if (names.skinIndex > 0) return names.name;
    return titlePrefix(look.charID, look.title.value_or(user().getCharTitleSelect(look.charID))) + names.name;
}

void CharacterAnimationManager::initCharacter(const CharacterLook& look)
{
    const std::string name = figureName(look);
    const CharacterAniInfo* character = hub().CharacterPath.find(look.charID);
    // Some wait in another clip as the player gets on; their records know which.
    const bool isPlain = character && character->look(look.skinIndex).name == name;
    play(isPlain ? character->look(look.skinIndex).aniIdle() : name + "_idle");
}

void PetAnimationManager::initPet(PET_ID petID)
{
    if (petID == PET_ID::PET_CUSTOM)
        show(PetCustomMove(hub().getPetCustomDic()));
    else
        play(hub().PetPath.at(petID).aniIdle());
}

void CharacterEffectManager::playOnce(std::string_view clip)
{
    sprite().setEnabled(true);
    play(clip, {this, [this] { sprite().setEnabled(false); }});
}

ClipPlayer& characterFigure(const Layout& ui, CHAR_ID charID, int skinIndex, Vec2 at, float size)
{
    return characterFigure(ui, CharacterLook{charID, skinIndex}, at, size);
}

CharacterAnimationManager& characterFigure(const Layout& ui, const CharacterLook& look, Vec2 at, float size)
{
    auto& figure = addFigure<CharacterAnimationManager>(ui, at + besideFeet * size, size);
    figure.initCharacter(look);
    return figure;
}

CharacterAnimationManager& characterFigure(const Layout& ui, const PlayerCustomMove& rig, Vec2 at, float size)
{
    auto& figure = addFigure<CharacterAnimationManager>(ui, at + besideFeet * size, size);
    figure.show(rig);
    return figure;
}

ClipPlayer& petFigure(const Layout& ui, PET_ID petID, Vec2 at, float size)
{
    auto& figure = addFigure<PetAnimationManager>(ui, at + abovePaws * size, size);
    figure.initPet(petID);
    return figure;
}

PetAnimationManager& petFigure(const Layout& ui, const PetCustomMove& rig, Vec2 at, float size)
{
    auto& figure = addFigure<PetAnimationManager>(ui, at + abovePaws * size, size);
    figure.show(rig);
    return figure;
}
