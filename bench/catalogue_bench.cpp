/*
 * Measures two costs of the game's catalogues: filling them and looking a character up. The first
 * benchmark runs the fill methods of GameData one after another on the same hub, so its figure is
 * their sum. The second fills only the characters, once and untimed, and then times single finds
 * in CharacterPath.
 */
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include <benchmark/benchmark.h>

namespace {

void fillAllCatalogues(benchmark::State& state)
{
    World world;
    // All entries must share one signature, or the type of fill can't be deduced. Later rounds
    // fill a hub that was filled before.
    for (auto _ : state)
        for (const auto fill : {&GameData::_initRelayMode,
                                &GameData::_initStageMode,
                                &GameData::_initCharacterAndroid,
                                &GameData::_initItem,
                                &GameData::_initPetExpItem,
                                &GameData::_initPet,
                                &GameData::_initMap,
                                &GameData::_initButtonSkin,
                                &GameData::_initRizudo,
                                &GameData::_initMode,
                                &GameData::_initMission,
                                &GameData::_initBuff,
                                &GameData::_initCharacterTitleCondition,
                                &GameData::_initCharacterUnlockSkin,
                                &GameData::_initFurniture,
                                &GameData::_initPetAwaken,
                                &GameData::_initCustomPackage,
                                &GameData::_initCustomEvent,
                                &GameData::_initCustomCharacter,
                                &GameData::_initPveMonster,
                                &GameData::_initCharacterSetSale,
                                &GameData::_initTodayContents,
                                &GameData::_initPetCustom})
            (hub().*fill)();
}
BENCHMARK(fillAllCatalogues)->Unit(benchmark::kMillisecond);

void findACharacter(benchmark::State& state)
{
    World world;
    hub()._initCharacterAndroid();
    int id = 0;
    for (auto _ : state) {
        // The iterator is never dereferenced, so an id without an entry does no harm.
        benchmark::DoNotOptimize(hub().CharacterPath.find(static_cast<CHAR_ID>(id)));
        // Steps of 97 keep successive finds from asking for neighbours; the remainder keeps the id
        // below CHAR_END.
        id = (id + 97) % number(CHAR_ID::CHAR_END);
    }
}
BENCHMARK(findACharacter);

}
