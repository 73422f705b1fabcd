#include "game/art/maps/maps.h"

#include "game/art/maps/backdrop.h"
#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/blocks.h"

namespace {

// Frames of a stair that somebody steps on, back to the first one; broken glass leaves nothing.
Clip stairClip(const std::string& base, bool breaks)
{
    Clip clip;
    clip.frameTime = 0.05f;
    for (int i : {2, 3, 4}) clip.frames.push_back(base + std::to_string(i));
    clip.frames.push_back(base + (breaks ? "5" : "1"));
    return clip;
}

} // namespace

bool paintMap(std::string_view name, Picture& result)
{
    if (paintStair(name, result.image)) {
        // Stairs hang a little higher than their place, so that feet stand on the top and not behind it.
        result.pivot = {0.5f, 0.5f - 3.0f / blockHeight};
        return true;
    }
    if (paintBackdrop(name, result.image)) {
        result.units = unitsPerPixel / 5;
        return true;
    }
    return false;
}

bool clipMap(std::string_view name, Clip& result)
{
    // The lowest tiles of three maps move: "map_hell1_1" plays "bg_hell_a_1_ani1" to 4.
    constexpr std::pair<std::string_view, std::string_view> moving[] = {
        {"map_zombie1_3", "bg_mode1_a1_3_ani"}, {"map_zombie2_3", "bg_mode1_a2_3_ani"},
        {"map_hell1_1", "bg_hell_a_1_ani"},     {"map_hell2_1", "bg_hell_a_2_ani"},
        {"map_ufo1_1", "bg_space_a_1_ani"},     {"map_ufo2_1", "bg_space_a_2_ani"},
    };
    for (const auto& [clip, frames] : moving)
        if (clip == name) {
            result = {.frames = {}, .frameTime = 0.2f, .loops = true, .events = {}};
            for (int i = 1; i <= 4; ++i) result.frames.push_back(std::string(frames) + std::to_string(i));
            return true;
        }

    if (!name.starts_with("block_")) return false;
    name.remove_prefix(6);
    if (name.starts_with("glass") && name != "glassbrick") {
        const bool breaks = name.ends_with("_broken"), turn = name.find("_turn") != name.npos;
        const std::string base = name == "glass" ? "glass" : turn ? "glassturn" : "glassup";
        result = stairClip("Staircase_" + base + (breaks ? "broken" : ""), breaks);
        return true;
    }
    if (!findSkin(name) && !findStair(name)) return false;
    result = stairClip("Staircase_skin_" + std::string(name), false);
    return true;
}

Image mapSample(MAP_ID map)
{
    Image sample(120, 140), tile;
    const std::vector<std::string> names = backdropNames(map);
    if (names.empty()) return sample;
    for (int i : {0, 1}) {
        paintBackdrop(names[static_cast<std::size_t>(i)], tile);
        sample.draw(tile, -60, -tileHeight * i - 10);
    }
    Image stair;
    paintStair(stairName(map), stair);
    for (int i = 0; i < 6; ++i)
        sample.draw(stair, i < 3 ? 70 - i * blockWidth : 33 + (i - 3) * blockWidth - blockWidth,
                    104 - i * blockHeight);
    return sample;
}
