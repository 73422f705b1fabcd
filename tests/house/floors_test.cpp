#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <regex>

// An include points down or stays on its floor, so that a floor can be read, built and changed without those
// above.
namespace {
namespace fs = std::filesystem;

const std::vector<std::vector<std::string>> floors{
    {"engine", "relay"},
    {"game/core", "game/profile", "game/localisation", "game/catalogues"},
    {"game/art", "game/visuals", "game/platform", "game/kit"},
    {"game/run", "game/stage", "game/hud", "game/screens", "game/results"},
    {"game/meta", "game/online", "game/modes", "game/episodes", "game/events"},
    {"game"}, // the files that put it together
};

// -1 for a folder without a floor: give it one above.
int floorOf(const std::string& file)
{
    const std::string folder = fs::path(file).parent_path().string() + "/";
    for (std::size_t floor = 0; floor < floors.size(); ++floor)
        for (const std::string& name : floors[floor])
            if (name == "game" ? folder == "game/" : folder.starts_with(name + "/"))
                return static_cast<int>(floor);
    return -1;
}

// "game/modes/team/" for a file of the team mode, nothing for a file that no feature owns.
std::string featureOf(const std::string& file)
{
    static const std::regex feature("(game/(meta|modes|episodes|events)/[^/]+/|game/online/).*");
    std::smatch match;
    return std::regex_match(file, match, feature) ? match[1].str() : "";
}

std::string complaint(const std::string& file, const std::string& included)
{
    if (floorOf(file) < 0) return "lies on no floor";
    if (floorOf(included) < 0) return "includes what lies on no floor, or isn't named from the root";
    if (floorOf(included) > floorOf(file)) return "includes a higher floor";
    if (!featureOf(file).empty() && !featureOf(included).empty() && featureOf(file) != featureOf(included))
        return "includes another feature";
    return "";
}
}

TEST(Floors, AnIncludePointsDownOrStaysOnItsFloor)
{
    // The tests lie in build/PRESET.
    const fs::path root = fs::read_symlink("/proc/self/exe").parent_path().parent_path().parent_path();
    const std::regex include("#\\s*include\\s*\"([^\"]+)\".*");
    int includes = 0;
    for (const char* top : {"engine", "relay", "game"})
        for (const auto& entry : fs::recursive_directory_iterator(root / top)) {
            if (entry.path().extension() != ".h" && entry.path().extension() != ".cpp") continue;
            const std::string file = fs::relative(entry.path(), root).string();
            std::ifstream text(entry.path());
            std::smatch match;
            for (std::string line; std::getline(text, line);) {
                if (!line.starts_with("#") || !std::regex_match(line, match, include)) continue;
                ++includes;
                EXPECT_EQ(complaint(file, match[1]), "") << file << " includes " << match[1];
            }
        }
    EXPECT_GT(includes, 0);
}

TEST(Floors, KnowsWhatPointsUp)
{
    EXPECT_EQ(complaint("game/run/step.cpp", "game/core/hub/game_data.h"), "");
    EXPECT_EQ(complaint("game/features.cpp", "game/modes/team/team.h"), "");
    EXPECT_EQ(complaint("game/modes/team/team.cpp", "game/modes/team/team.h"), "");
    for (const auto& [file, included] : std::vector<std::pair<std::string, std::string>>{
             {"engine/world.cpp", "game/core/named_enum.h"},
             {"game/profile/save.cpp", "game/run/step.h"},
             {"game/hud/bar.cpp", "game/events/easter/easter.h"},
             {"game/modes/team/team.cpp", "game/modes/twin/twin.h"},
             {"game/events/easter/easter.cpp", "game/modes/team/team.h"},
             {"game/meta/pets/pets.cpp", "game/meta/shops/shops.h"},
             {"game/online/match.cpp", "game/meta/shops/shops.h"},
             {"game/kit/look.cpp", "game/screens/UISpriteMgr.h"},
             {"game/meta/shop.cpp", "game/game.h"},
             {"game/run/step.cpp", "step.h"},
         })
        EXPECT_NE(complaint(file, included), "") << file << " includes " << included;
}
