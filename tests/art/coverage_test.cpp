#include "engine/assets.h"
#include "game/art/feature_art.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/kit/feature.h"
#include "tests/support/game_test.h"

#include <filesystem>
#include <fstream>
#include <set>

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

TEST_F(ArtCoverage, ClipsHaveWhatRulesHangOnAlsoWithoutArt)
{
    struct Case
    {
        const char* name;
        bool loops;
        std::vector<std::pair<float, int>> events; // seconds, number
    };
    const Case cases[] = {
        {"nobody_idle", true, {}},
        {"nobody_turn", true, {}},
        {"nobody_left", false, {{0, 1}}},
        {"NOBODY_RIGHT", false, {{0, 1}}},
        {"nobody_attack", false, {{0.25f, 1}}},
        {"nobody_drop_2", false, {{0, 1}, {0.2f, 2}}},
        {"nobody_waves", false, {}},
        {"Pet_dog_left", false, {{0, 1}}}, // painted, without events of its own
        {"Pet_dog_idle", true, {}},
        {"world_usa_boss_skill_turn", false, {}}, // flies by once
    };
    for (const Case& c : cases) {
        const Clip& clip = assets.clip(c.name);
        EXPECT_EQ(clip.loops, c.loops) << c.name;
        ASSERT_EQ(clip.events.size(), c.events.size()) << c.name;
        for (std::size_t i = 0; i < c.events.size(); ++i) {
            EXPECT_FLOAT_EQ(static_cast<float>(clip.events[i].frame) * clip.frameTime, c.events[i].first)
                << c.name;
            EXPECT_EQ(clip.events[i].number, c.events[i].second) << c.name;
        }
    }
}

// Tests are silent, so no other one would notice.
TEST_F(ArtCoverage, EverySoundExistsIsLoudEnoughAndEndsSoftly)
{
    namespace fs = std::filesystem;
    const fs::path root = fs::read_symlink("/proc/self/exe").parent_path().parent_path().parent_path();
    constexpr std::string_view call = "playSound(\"";
    std::set<std::string> names;
    for (const auto& entry : fs::recursive_directory_iterator(root / "game")) {
        if (entry.path().extension() != ".cpp") continue;
        std::ifstream file(entry.path());
        for (std::string line; std::getline(file, line);) {
            const std::size_t at = line.find(call);
            if (at == line.npos) continue;
            const std::size_t start = at + call.size(), end = line.find('"', start);
            if (line.compare(end, 2, "\")") == 0)
                names.insert(line.substr(start, end - start)); // a whole name
        }
    }
    EXPECT_GT(names.size(), 100u);
    for (const Feature* feature : features())
        for (const SoundRow& row : *feature->sounds)
            if (!row.music) names.emplace(row.name.substr(0, row.name.find(' ')));
    for (const auto& [id, map] : hub().MapPath) names.insert("map/sound_" + map.name);
    for (const auto& [id, skin] : hub().ButtonSkinPath) {
        names.insert("button/sound_button_" + skin.name);
        names.insert("buttonskin/sound_ui_" + skin.name);
    }
    // Voices are all made by one rule.
    for (const auto& [id, character] : hub().CharacterPath)
        if (static_cast<int>(id) % 8 == 0) names.insert("character/sound_" + character.aniName.name);
    for (const auto& [id, pet] : hub().PetPath)
        if (static_cast<int>(id) % 8 == 0) names.insert("pet/sound_pet_" + pet.name);

    for (const std::string& name : names) {
        EXPECT_NE(assets.originOfSound(name), Origin::Plain) << name;
        const auto sound = assets.sound(name);
        const auto [low, high] = std::ranges::minmax(sound->data);
        const int peak = std::max(-low, +high);
        EXPECT_TRUE(peak > 5000 && peak < 28'000) << name << " rises to " << peak;
        EXPECT_TRUE(std::abs(sound->data.front()) < 500 && std::abs(sound->data.back()) < 50)
            << name << " clicks";
        EXPECT_LT(sound->data.size(), 4u * 44'100) << name;
    }
}

TEST_F(ArtCoverage, EveryButtonSkinHasAJingleAndAClickOfItsOwn)
{
    std::set<std::vector<std::int16_t>> jingles, clicks;
    std::set<std::string> clickNames; // some skins share one
    for (const auto& [id, skin] : hub().ButtonSkinPath) {
        EXPECT_TRUE(jingles.insert(assets.sound("button/sound_button_" + skin.name)->data).second)
            << skin.name;
        if (skin.soundName.empty() || !clickNames.insert(skin.soundName).second) continue;
        EXPECT_TRUE(clicks.insert(assets.sound("buttonskin/sound_ui_" + skin.soundName)->data).second)
            << skin.name;
    }
}
