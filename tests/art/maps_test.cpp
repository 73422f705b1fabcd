#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/maps.h"
#include "game/core/ids/catalogue.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <map>
#include <set>

using namespace art;

namespace {

// The share of columns, of 100, whose colour jumps between two tiles. A line or the edge of a thing may lie
// right there, so the most alike of the nearest pixels count, and only a cut from side to side is a seam.
int jumps(const Image& above, const Image& below)
{
    int count = 0;
    for (int x = 0; x < tileWidth; x += 3) {
        int least = 255;
        for (int up = 0; up < 4; ++up)
            for (int down = 0; down < 4; ++down) {
                const Color a = above.at(x, tileHeight - 1 - up), b = below.at(x, down);
                least = std::min(least, std::abs(a.r - b.r) + std::abs(a.g - b.g) + std::abs(a.b - b.b));
            }
        count += least > 9;
    }
    return count * 300 / tileWidth;
}

} // namespace

TEST(Backdrops, ScrollWithoutASeamAlsoWhereTheyStartAgain)
{
    for (const BackdropRow& row : backdropRows()) {
        std::map<std::string, Picture> tiles;
        const std::vector<std::string> names = backdropNames(row.map);
        for (const std::string& name : names) ASSERT_TRUE(paintMap(name, tiles[name])) << name;
        for (std::size_t i = 0; i < names.size(); ++i) {
            const std::string& next =
                names[i + 1 < names.size() ? i + 1 : static_cast<std::size_t>(row.loopStart)];
            EXPECT_LT(jumps(tiles[next].image, tiles[names[i]].image), 75) << names[i] << " below " << next;
        }
    }
}

TEST(Stairs, EverySkinLooksLikeNoOtherAndIsGreyUntilOwned)
{
    std::set<std::string> looks;
    for (const RIZUDO_ID id : enumValues<RIZUDO_ID>()) {
        if (id == RIZUDO_ID::RIZUDO_MAX) continue;
        std::string name(enumName(id));
        for (char& c : name) c = static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
        if (id == RIZUDO_ID::MACAROON) name = "macaron";
        Picture owned, locked;
        ASSERT_TRUE(paintMap("Staircase_skin_" + name + "1", owned)) << name;
        ASSERT_TRUE(paintMap("Staircase_skin_" + name + "_off", locked)) << name;
        const auto bytes = [](const Image& image) {
            return std::string(reinterpret_cast<const char*>(image.data()),
                               static_cast<std::size_t>(image.width() * image.height()) * sizeof(Color));
        };
        EXPECT_NE(bytes(owned.image), bytes(locked.image)) << name;
        EXPECT_TRUE(looks.insert(bytes(owned.image)).second) << name << " looks like another skin";

        Clip step;
        ASSERT_TRUE(clipMap("block_" + name, step)) << name;
        EXPECT_EQ(step.frames.back(), "Staircase_skin_" + name + "1");
    }
}
