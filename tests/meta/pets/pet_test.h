#pragma once
#include "engine/clip_player.h"
#include "game/core/records/pets.h"
#include "game/run/GameMgr.h"
#include "game/stage/pets.h"
#include "tests/support/game_test.h"

class PetTest : public GameTest
{
protected:
    static void own(PET_ID petID, int experience = 0)
    {
        user().updatePetUnlock(petID, false);
        user().updatePetCount(petID, experience, true);
    }

    // As a shortcut to one pet does.
    bool openShopAt(PET_ID petID)
    {
        hub().SelectPet = petID;
        return open("pets");
    }

    bool buyShownPet()
    {
        return open("buy") && open("pay") && waitFor([this] { return canTap("select"); });
    }

    std::string stageClip() const { return find("goods/pet/figure")->get<ClipPlayer>()->clipName(); }
    static std::string followerClip() { return hub().GameManager->petMove->get<ClipPlayer>()->clipName(); }
};
