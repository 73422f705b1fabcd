#include "game/art/figures/parts.h"

#include "game/art/figures/part_lists.h"
#include "game/art/outfits/shapes.h"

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
        const std::array forOutfits{
            outfitHeadParts(), outfitFaceParts(), outfitHairParts(), outfitExtraParts(), outfitHatParts(),
            outfitTopParts(),  outfitLegParts(),  outfitShoeParts(), outfitToolParts(),  outfitBackParts()};
        std::array<Names, all.size()> names;
        for (std::size_t i = 0; i < all.size(); ++i)
            for (const auto list : {all[i], forOutfits[i]})
                for (const Part& part : list) names[i].emplace(part.name, &part);
        return names;
    }();
    const Names& names = lists[static_cast<std::size_t>(kind)];
    const auto found = names.find(name);
    return found == names.end() ? nullptr : found->second;
}
}
