#pragma once
#include "engine/object.h"
#include "game/core/ids/catalogue.h"

#include <functional>

class NewEffectManager;

namespace pets {

// The pet shop's button for the second pet. It leads to the list of pets, or to what opens the slot.
class SubPetUIManager : public Component
{
public:
    // `clicked` is the shop's way to onSelectIcon; `changeSubPet` hears who was picked.
    void initSubPetUI(PET_ID shown, std::function<void()> clicked, Callback<PET_ID> changeSubPet);
    void onSelectIcon();

private:
    void _updateSubPetUI();

    Callback<PET_ID> _changeSubPet;
    Ref<Object> lock;
    Ref<NewEffectManager> buttonNewEffect;
};

}
