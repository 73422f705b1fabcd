#pragma once
#include "engine/clock.h"
#include "engine/preferences.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/modes.h"
#include "game/core/records/pets.h"
#include "game/core/records/profile.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include <chrono>
#include <gtest/gtest.h>
#include <memory>
#include <optional>

// A game that has just been installed, on a day of the test's choice.
class HubTest : public testing::Test
{
protected:
    HubTest()
    {
        setDate(2023, 11, 15);
        start();
    }

    // Ends the game and starts it again with what was stored.
    void start()
    {
        world.reset();
        world.emplace(
            Surroundings{.clock = clock, .seed = 7, .audio = {}, .assets = {}, .preferences = preferences});
    }

    void setDate(int year, unsigned month, unsigned day, int hour = 12)
    {
        const std::chrono::sys_days date = std::chrono::year(year) / month / day;
        clock->set(date.time_since_epoch().count() * 86'400LL + hour * 3'600);
    }

    // A character whose only way into the game is the condition given.
    CHAR_ID characterWith(UNLOCK_TYPE type, int count, CHAR_ID id = CHAR_ID::CHAR_NEMESIS)
    {
        CharacterAniInfo character;
        character.charID = id;
        character.unlockType = type;
        character.BestCount = character.TotalCount = character.ConditionCount = count;
        character.skinList.resize(3);
        hub().CharacterPath.set(id, character);
        user().charDictionary[id] = false;
        return id;
    }

    std::shared_ptr<SetClock> clock = std::make_shared<SetClock>();
    std::shared_ptr<Preferences> preferences = std::make_shared<Preferences>();
    std::optional<World> world;
};
