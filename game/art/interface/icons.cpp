#include "game/art/interface/icons.h"

#include "game/art/interface/brush.h"

bool paintIcon(std::string_view name, Picture& result)
{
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
