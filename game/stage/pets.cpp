/*
 * Plays the clips of a pet and places its figure. initPet starts a pet afresh,
 * playStandardAnimation remembers which one it is, and petAnimation then picks the clip of each
 * step from that: a custom pet builds clip names from its outfit, the chameleon counts through its
 * colours, and the others take theirs from the catalogue. The clips go through the player that
 * created adds, so no pet can be dressed before that.
 */
#include "game/stage/pets.h"

#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/profile/UserData.h"
#include "game/visuals/LayerRig.h"

void PetMove::created() { anim = object().add<ClipPlayer>(); }

void PetMove::initPet(PET_ID petID)
{
    _aniIndex = 1;
    transformAnimationName.clear();
    object().scale = {1, 1};
    playStandardAnimation(petID);
}

void PetMove::playStandardAnimation(PET_ID petID)
{
    pet = petID;
    anim->sprite().setEnabled(pet != PET_ID::PET_EMPTY);
    // A figure shown as locked before would stay grey otherwise; playLockAnimation sets the grey
    // again after this call.
    anim->sprite().grey = false;
    if (pet == PET_ID::PET_CUSTOM) {
        customName = PetCustomMove(hub().getPetCustomDic()).name();
        anim->playIfOther(customName + "_idle");
        // The step clips are prepared while the pet waits, before the first step asks for them.
        for (const char* step : {"_left", "_right"}) world().assets().prepareClip(customName + step);
    } else if (pet != PET_ID::PET_EMPTY) {
        anim->playIfOther(hub().PetPath.at(pet).aniIdle());
    }
}

void PetMove::playLockAnimation(PET_ID petID)
{
    playStandardAnimation(petID);
    anim->sprite().grey = true;
}

void PetMove::petAnimation(bool isWalking)
{
    if (pet == PET_ID::PET_EMPTY) return;
    if (pet == PET_ID::PET_CUSTOM) return anim->play(customName + (isWalking ? "_right" : "_left"));
    if (pet == PET_ID::PET_CHAMELEON) {
        // It changes its colour on every step, and knows more of them the older it gets.
        const int level = UserData::Instance()->getPetLevel(pet);
        // Levels 1, 2 and 3 give 1, 3 and 5 colours, any other level 7. At level 2 the steps show
        // 1, 2, 3 and then 1 again.
        const int colours = level >= 1 && level <= 3 ? 2 * level - 1 : 7;
        anim->play("Pet_chameleon_left" + std::to_string(_aniIndex));
        _aniIndex = _aniIndex >= colours ? 1 : _aniIndex + 1;
        return;
    }
    const PetAniInfo& names = hub().PetPath.at(pet);
    if (!transformAnimationName.empty())
        anim->play(std::exchange(transformAnimationName, {}));
    else
        anim->play(isWalking ? names.aniRight() : names.aniLeft());
}

void PetMove::setPosition(Vec2 place, bool isTurn)
{
    object().position = place;
    // Mirrors whichever way the figure looks now, so two turns cancel out; initPet and standBeside
    // set the direction outright.
    if (isTurn) object().scale.x = -object().scale.x;
}

void PetMove::standBeside(const Object& climber)
{
    object().position = climber.position;
    object().scale = climber.scale;
}

float SubPetMove::depth() const
{
    // A pet that isn't listed, or none at all, waits at the common height.
    switch (pet) {
    case PET_ID::PET_RABBIT:
        return 0.1f;
    case PET_ID::PET_PIG:
    case PET_ID::PET_DINOSAUR:
    case PET_ID::PET_TREE:
    case PET_ID::PET_MOLE:
    case PET_ID::PET_SEAL:
    case PET_ID::PET_CATERPILLAR:
    case PET_ID::PET_DEER:
    case PET_ID::PET_MIMIC:
    case PET_ID::PET_HERMITCRAB:
    case PET_ID::PET_DIARY:
    case PET_ID::PET_CLOCK:
    case PET_ID::PET_DJCAT:
        return 0.2f;
    case PET_ID::PET_CROCODILE:
    case PET_ID::PET_POLARBEAR:
    case PET_ID::PET_TOAD:
        return 0.5f;
    default:
        return 0;
    }
}
