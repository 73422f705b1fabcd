/*
 * Draws the parts of custom outfits in pages of captioned cells. saveSlots makes a cell for each
 * part of a slot, worn alone beside its icon, while savePartSheets also dresses figures at random
 * and puts a pet where the icon would be. Both hand their cells to savePages, and the first
 * picture that can't be written ends the work. The Slot type tells characters from pets
 * throughout.
 */
#include "tests/sheets/part_sheets.h"

#include "engine/text.h"
#include "engine/world.h"
#include "game/art/painter.h"
#include "game/art/palette.h"
#include "game/visuals/LayerRig.h"

namespace {
// Eighty cells to a page, which is 2000 by 1056 pixels when full.
constexpr int partColumns = 10, partRows = 8, partWidth = 200, partHeight = 132;

struct PartCell
{
    std::string caption;
    Image worn, icon;
};

Image paintedImage(const std::string& name)
{
    Picture picture;
    GamePainter().sprite(name, picture);
    return picture.image;
}

// A character's picture name needs the prefix; a pet's is what LayerRig gives, followed by the
// pose.
template <class Slot> Image figureIn(const CustomOutfit<Slot>& outfit, const std::string& pose)
{
    return paintedImage((std::is_same_v<Slot, CUSTOM_ID> ? "character_" : "") + LayerRig(outfit).name() +
                        pose);
}

template <class Slot> Image partWorn(Slot slot, std::uint8_t value)
{
    const CustomOutfit<Slot> outfit{{slot, value}};
    // The pet's slots needn't have best or effect: with if constexpr these lines aren't compiled
    // for them. The two parts are shown by pictures of their own instead of on a figure.
    if constexpr (std::is_same_v<Slot, CUSTOM_ID>) {
        if (slot == Slot::best) return paintedImage(recordMarkOf(outfit));
        if (slot == Slot::effect) return paintedImage(stepEffectsOf(outfit).turn + "_1");
    }
    return figureIn(outfit, "_idle_1");
}

// Writes nothing and succeeds when there are no cells.
bool savePages(const std::filesystem::path& stem, const std::vector<PartCell>& cells)
{
    constexpr int onPage = partColumns * partRows;
    const int count = static_cast<int>(cells.size());
    for (int first = 0; first < count; first += onPage) {
        const int shown = std::min(onPage, count - first);
        // The last page is cut to its rows but keeps its width: of 85 cells, five go to a second
        // page one row high.
        Image page(partColumns * partWidth, (shown + partColumns - 1) / partColumns * partHeight,
                   art::color("sky").light);
        for (int i = 0; i < shown; ++i) {
            const PartCell& cell = cells[static_cast<std::size_t>(first + i)];
            const int x = i % partColumns * partWidth, y = i / partColumns * partHeight;
            const Image icon = cell.icon.scaled(2);
            page.draw(cell.worn.scaled(2), x, y);
            // The icon is held by its lower right corner, so icons of different sizes share a base
            // line just above the caption.
            page.draw(icon, x + partWidth - icon.width(), y + 120 - icon.height());
            page.draw(drawText(cell.caption, {.size = 12, .color = art::ink}), x + 30, y + 118);
        }
        if (!page.savePng(stem.string() + "-" + std::to_string(first / onPage + 1) + ".png")) return false;
    }
    return true;
}

template <class Slot> bool saveSlots(const std::filesystem::path& folder, const std::string& prefix)
{
    for (const Slot slot : outfitSlots<Slot>()) {
        std::vector<PartCell> cells;
        for (const std::uint8_t value : partsOf(slot))
            cells.push_back({std::string(partKey(slot, value)), partWorn(slot, value),
                             paintedImage(partIcon(slot, value))});
        if (!savePages(folder / (prefix + std::string(enumName(slot))), cells)) return false;
    }
    return true;
}

template <class Slot> CustomOutfit<Slot> anyOutfit(Random& random)
{
    CustomOutfit<Slot> outfit;
    for (const Slot slot : outfitSlots<Slot>()) {
        const std::vector<std::uint8_t> parts = partsOf(slot);
        // Relies on range leaving out its upper bound: optional slots then stay empty half the
        // time, and parts.size() below can't become an index.
        if (isOptional(slot) && random.range(0, 2) == 0) continue;
        outfit[slot] = parts[static_cast<std::size_t>(random.range(0, static_cast<int>(parts.size())))];
    }
    return outfit;
}
}

bool savePartSheets(const std::filesystem::path& folder)
{
    // Needed here for its random numbers, which the mixed outfits share.
    World world;
    std::error_code error;
    std::filesystem::create_directories(folder, error);
    const std::string poses[] = {"_idle_1", "_1", "_idle_5", "_2", "_drop_1", "_tired_2", "_idle_3", "_4"};
    const std::string petPoses[] = {"_idle_1", "_left_1", "_idle_3", "_right_1"};
    std::vector<PartCell> mixed;
    // Eight poses over ten columns shift by two from row to row. As four pet poses divide eight, a
    // given pose of the character comes with the same pose of the pet.
    for (std::size_t i = 0; i < partColumns * partRows; ++i)
        mixed.push_back(
            {"", figureIn(anyOutfit<CUSTOM_ID>(world.random), poses[i % std::size(poses)]),
             figureIn(anyOutfit<PET_CUSTOM_ID>(world.random), petPoses[i % std::size(petPoses)])});
    return savePages(folder / "mixed", mixed) && saveSlots<CUSTOM_ID>(folder, "") &&
           saveSlots<PET_CUSTOM_ID>(folder, "pet-");
}
