#pragma once
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <string_view>

namespace pets {

constexpr std::string_view subPetListPath = "UI/PetCollectionUIPrefab";

// The pets from which the second one is picked, in five groups. It saves nothing: the pet shop does.
class PetCollectionManager : public Popup
{
public:
    void initPetCollection(Callback<PET_ID> selectSubPet);

private:
    void _selectPetCell(PET_ID petID);

    Callback<PET_ID> _selectSubPet;
};

}
