#include "engine/assets.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "tests/support/game_test.h"

#include <filesystem>
#include <fstream>

namespace {
class ArtCoverage : public GameTest
{
protected:
    Assets& assets = World::current().assets();
};
}

TEST_F(ArtCoverage, EverythingInTheCataloguesHasItsIcon)
{
    std::vector<std::string> names;
    for (const auto& [id, character] : hub().CharacterPath) names.push_back(character.look(0).iconName());
    for (const auto& [id, pet] : hub().PetPath) {
        names.push_back(pet.iconName);
        for (const bool isOn : {true, false})
            if (const std::string step = hub().getPetEvolutionIconName(id, 2, isOn); step.starts_with("ui_"))
                names.push_back(step);
    }
    for (const auto& [id, skin] : hub().RizudoPath) names.push_back("ui_rizudo_icon_" + skin.name);
    for (const auto& [id, skin] : hub().ButtonSkinPath) names.push_back("ui_button_skin_icon_" + skin.name);
    for (const std::string& name : names) EXPECT_EQ(assets.originOfSprite(name), Origin::Painted) << name;
}

TEST_F(ArtCoverage, WhatIsMissingIsToldEachTimeItIsAskedFor)
{
    assets.takeMakeshifts();
    for (int time = 0; time < 2; ++time) {
        assets.clip("nobody_waves");
        assets.clip("nobody_waves");
        assets.sound("sound_some_coin");
        assets.sprite("icon_coin");
        assets.clip("junglesalesman_idle");
        assets.clip("oddsalesman_idle");
        EXPECT_EQ(assets.takeMakeshifts(),
                  (std::vector<Makeshift>{{"clip", "nobody_waves", Origin::Plain},
                                          {"sound", "sound_some_coin", Origin::Guessed},
                                          {"clip", "oddsalesman_idle", Origin::Guessed}}));
    }
}

// Tests are silent, so no other one would notice.
TEST_F(ArtCoverage, EverySoundThatTheCodeNamesExists)
{
    namespace fs = std::filesystem;
    const fs::path root = fs::read_symlink("/proc/self/exe").parent_path().parent_path().parent_path();
    constexpr std::string_view call = "playSound(\"";
    int calls = 0;
    for (const auto& entry : fs::recursive_directory_iterator(root / "game")) {
        if (entry.path().extension() != ".cpp") continue;
        std::ifstream file(entry.path());
        for (std::string line; std::getline(file, line);) {
            const std::size_t at = line.find(call);
            if (at == line.npos) continue;
            const std::size_t start = at + call.size(), end = line.find('"', start);
            if (line.compare(end, 2, "\")") != 0) continue; // only the start of a name
            ++calls;
            const std::string name = line.substr(start, end - start);
            EXPECT_NE(assets.originOfSound(name), Origin::Plain) << name << " in " << entry.path().filename();
        }
    }
    EXPECT_GT(calls, 0);
}
