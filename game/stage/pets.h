#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <string>

class ClipPlayer;

// A pet: waits beside the climber and walks up the stairs behind, where the run controller tells it.
class PetMove : public Component
{
public:
    void created() override;

    // Dresses the figure, looks to the left again and waits; without a pet there is nothing to see.
    void initPet(PET_ID petID);
    void playStandardAnimation(PET_ID petID);
    void playLockAnimation(PET_ID petID); // grey: a pet that isn't owned yet

    void petAnimation(bool isWalking); // one step
    void setPosition(Vec2 place, bool isTurn);
    void standBeside(const Object& climber); // at the climber's place, looking the same way

    // The next step plays this clip instead, once.
    void playTransform(std::string clip) { transformAnimationName = std::move(clip); }

protected:
    PET_ID pet{};

private:
    Ref<ClipPlayer> anim;
    std::string customName; // of the custom pet in its outfit
    int _aniIndex = 1;      // the chameleon's colour on its next step
    std::string transformAnimationName;
};

// The second pet, which walks behind the first.
class SubPetMove : public PetMove
{
public:
    float depth() const; // how much lower it waits than others, so that all share the ground
};
