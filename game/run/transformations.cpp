#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/pets.h"

namespace {
using enum CHAR_ID;

struct Shape
{
    CHAR_ID character;
    std::string_view name;
    bool ownStepEffects = true; // of both shapes
};
constexpr Shape shapes[] = {{CHAR_WEREWOLF, "werewolf"},
                            {CHAR_SUNWUKONG, "sunwukong", false},
                            {CHAR_MONK, "monk", false},
                            {CHAR_MECHANICAL, "mechanical", false},
                            {CHAR_DRAGONRIDER, "dragonrider"},
                            {CHAR_MAGICALGIRL, "magicalgirl"},
                            {CHAR_ELEMENTALIST, "elementalist"},
                            {CHAR_ICEQUEEN, "icequeen"},
                            {CHAR_DOKKAEBI, "dokkaebi"},
                            {CHAR_FALLENANGEL, "fallenangel"},
                            {CHAR_SKELETONKING, "skeletonking"},
                            {CHAR_MADWARRIOR, "madwarrior"},
                            {CHAR_BATTLESUITGIRL, "battlesuitgirl"},
                            {CHAR_DRUID, "druid"},
                            {CHAR_TRIBECHIEF, "tribechief"}};

constexpr std::pair<PET_ID, std::string_view> petShapes[] = {{PET_ID::PET_UNICORN, "Pet_unicorn"},
                                                             {PET_ID::PET_GRIFFIN, "Pet_griffin"},
                                                             {PET_ID::PET_DEER, "Pet_deer"}};
}

void GameData::updateTransformCharacter(CHAR_ID charID, bool isTransform)
{
    for (const Shape& shape : shapes)
        if (shape.character == charID)
            GameManager->playerMove->transform(std::string(shape.name), isTransform, shape.ownStepEffects);
}

void GameData::updateTransformPet(PET_ID petID, bool isTransform)
{
    for (const auto& [pet, name] : petShapes) {
        if (pet != petID) continue;
        const std::string shape = std::string(name) + (isTransform ? "_transform" : "");
        if (PetPath.at(petID).left == shape + "_left") return;
        PetPath.at(petID).left = shape + "_left";
        PetPath.at(petID).right = shape + "_right";
        GameManager->petMove->playTransform(isTransform ? shape + "_on" : ""); // it turns back without a show
    }
}
