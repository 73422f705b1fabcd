#include "game/art/interface/icons.h"

#include "game/art/figures/sketch.h"
#include "game/art/interface/brush.h"

namespace art {
// Medals differ in their metal.
static bool paintMedal(std::string_view metal, Picture& result)
{
    constexpr std::pair<std::string_view, std::string_view> metals[] = {
        {"duzazide", "magenta"}, {"emperor", "purple"}, {"rainbow", "lime"}, {"diamond", "sky"},
        {"gold", "yellow"},      {"silver", "silver"},  {"bronze", "orange"}};
    // The best one glitters in six frames.
    constexpr std::pair<int, int> glitter[] = {{6, 9}, {12, 8}, {14, 12}, {11, 15}, {5, 14}, {4, 11}};
    const bool isFrame = metal.starts_with("duzazide") && metal.back() >= '1' && metal.back() <= '6';
    const int frame = isFrame ? metal.back() - '1' : 0;
    if (isFrame) metal.remove_suffix(1);
    for (const auto& [name, color] : metals) {
        if (name != metal) continue;
        paintIcon("medal", result);
        const Ramp& tones = *findRamp(color);
        replaceColor(result.image, rgb(0xfff58a), tones.light);
        replaceColor(result.image, rgb(0xffcb30), tones.base);
        replaceColor(result.image, rgb(0xf08f2b), tones.dark);
        if (isFrame) addTwinkle(result.image, glitter[frame].first, glitter[frame].second, 2);
        return true;
    }
    return false;
}

bool paintIcon(std::string_view name, Picture& result)
{
    if (name.starts_with("medal_")) return paintMedal(name.substr(6), result);
    static const auto byName = [] {
        std::unordered_map<std::string_view, std::string_view> rows;
        for (const IconRows& icon : iconRows()) rows.emplace(icon.name, icon.rows);
        return rows;
    }();
    const auto found = byName.find(name);
    if (found == byName.end()) return false;
    Image image = drawRows(found->second);
    shadeBelow(image, rgb(0xffffff), rgb(0xd3cdea));
    result.image = outlined(image);
    return true;
}
}
