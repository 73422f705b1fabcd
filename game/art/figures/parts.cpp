#include "game/art/figures/parts.h"

#include "game/art/figures/part_lists.h"

#include <array>
#include <unordered_map>

namespace art {
const Part* findPart(PartKind kind, std::string_view name)
{
    using Names = std::unordered_map<std::string_view, const Part*>;
    static const auto lists = [] {
        // In the order of PartKind.
        const std::array all{headParts(), faceParts(), hairParts(), extraParts(), hatParts(),
                             topParts(),  legParts(),  shoeParts(), toolParts(),  backParts()};
        std::array<Names, all.size()> names;
        for (std::size_t i = 0; i < all.size(); ++i)
            for (const Part& part : all[i]) names[i].emplace(part.name, &part);
        return names;
    }();
    const Names& names = lists[static_cast<std::size_t>(kind)];
    const auto found = names.find(name);
    return found == names.end() ? nullptr : found->second;
}
}
