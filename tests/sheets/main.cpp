/*
 * Turns the game's art into PNG sheets for looking at, in a folder named on the command line. main
 * narrows the list of screens by its options, and without options first has saveFigures write the
 * part sheets and the four families of figures. For a family, one function paints a list of cells,
 * and save lays them out through sheetOf and cellOf. The screens come last, from saveScreens. The
 * exit status is 2 for a command line that isn't understood or matches no screen, and 1 when
 * writing or a screen's check fails.
 */
#include "engine/log.h"
#include "engine/text.h"
#include "game/art/figures/figures.h"
#include "game/art/interface/icons.h"
#include "game/art/interface/interface.h"
#include "game/art/interface/names.h"
#include "game/art/maps/maps.h"
#include "game/art/palette.h"
#include "tests/sheets/part_sheets.h"
#include "tests/sheets/screen_sheets.h"

#include <algorithm>
#include <filesystem>
#include <iostream>
#include <string>
#include <vector>

using namespace art;

namespace {
constexpr std::string_view usage =
    R"(sheets DIR draws every figure and screen of the game into pictures, to be looked at,
and prints what is wrong with a screen.
  --feature NAME   only the screens of this feature
  --screen NAME    only this screen
)";

struct Cell
{
    std::string name;
    Image image;
};

// A full page is ten columns by five rows, 1280 by 800 pixels.
constexpr int cellWidth = 128, cellHeight = 160, captionHeight = 16;
constexpr std::size_t columns = 10, cellsOnPage = 50;

Image cellOf(const Cell& cell)
{
    Image result(cellWidth, cellHeight, color("sky").light);
    const int room = cellHeight - captionHeight - 4;
    // Whole factors keep the pixels square. With 140 pixels of room, a 30 by 40 figure gets
    // min(128 / 30, 140 / 40) = 3 and becomes 90 by 120. A figure larger than the cell would get
    // 0, so 1 is the least. Width and height divide here and mustn't be zero.
    const int factor = std::max(1, std::min(cellWidth / cell.image.width(), room / cell.image.height()));
    const Image figure = cell.image.scaled(factor);
    result.draw(figure, (cellWidth - figure.width()) / 2, room - figure.height());

    TextStyle style{.size = 11, .color = ink};
    const float width = measureText(cell.name, style).x;
    // Long names shrink to fit 124 pixels: one measuring 155 goes from size 11 to 8.8.
    if (width > cellWidth - 4) style.size *= (cellWidth - 4) / width;
    const Image caption = drawText(cell.name, style);
    result.draw(caption, (cellWidth - caption.width()) / 2, cellHeight - captionHeight);
    return result;
}

// Draws up to count cells beginning at from, which mustn't lie beyond the end of cells: the
// subtraction is unsigned and would wrap round to a huge number.
Image sheetOf(const std::vector<Cell>& cells, std::size_t from, std::size_t count)
{
    count = std::min(count, cells.size() - from);
    // Rounds up, so 23 cells take three rows. With fewer than ten cells the sheet is only as wide
    // as they need.
    const std::size_t rows = (count + columns - 1) / columns;
    Image sheet(cellWidth * static_cast<int>(std::min(count, columns)), cellHeight * static_cast<int>(rows),
                color("sky").light);
    for (std::size_t i = 0; i < count; ++i)
        sheet.draw(cellOf(cells[from + i]), cellWidth * static_cast<int>(i % columns),
                   cellHeight * static_cast<int>(i / columns));
    return sheet;
}

// The whole sheet, its pages, and each figure alone, four times as large.
bool save(const std::filesystem::path& folder, const std::string& family, const std::vector<Cell>& cells,
          int enlarged)
{
    // The folder must exist before the single figures are written into it. This overload throws on
    // failure instead of returning false.
    std::filesystem::create_directories(folder / family);
    bool saved = sheetOf(cells, 0, cells.size()).savePng(folder / (family + ".png"));
    // Pages count from 1: 120 cells give -1 and -2 with fifty each and -3 with the last twenty. A
    // failed picture is remembered by &= and the rest are still written.
    for (std::size_t from = 0; from < cells.size(); from += cellsOnPage)
        saved &= sheetOf(cells, from, cellsOnPage)
                     .savePng(folder / (family + "-" + std::to_string(from / cellsOnPage + 1) + ".png"));
    // The cell's name becomes the file name, so two cells of one name in a family would overwrite
    // each other.
    for (const Cell& cell : cells)
        saved &= cell.image.scaled(enlarged).savePng(folder / family / (cell.name + ".png"));
    return saved;
}

std::vector<Cell> characters()
{
    std::vector<Cell> cells;
    const auto add = [&](std::string name, std::string_view key) {
        Picture picture;
        // A character that can't be painted gets no cell, and nothing is reported.
        if (paintCharacter("character_" + std::string(key) + "_idle_1", picture))
            cells.push_back({std::move(name), std::move(picture.image)});
    };
    for (const CHAR_ID id : enumValues<CHAR_ID>()) add(std::string(enumName(id)), assetKey(id));
    for (const std::string_view key : skinKeys()) {
        std::string name = "SKIN_" + std::string(key);
        // toupper is undefined for negative values, which a plain char may hold, hence the
        // unsigned char. The key itself stays as it is, since the picture is looked up by it.
        std::ranges::transform(name, name.begin(), [](unsigned char c) { return std::toupper(c); });
        add(std::move(name), key);
    }
    return cells;
}

std::vector<Cell> pets()
{
    std::vector<Cell> cells;
    for (const PET_ID id : enumValues<PET_ID>()) {
        Picture picture;
        if (paintPet("pet_" + assetKey(id) + "_idle_1", picture))
            cells.push_back({std::string(enumName(id)), std::move(picture.image)});
    }
    return cells;
}

std::vector<Cell> maps()
{
    std::vector<Cell> cells;
    for (const MAP_ID id : enumValues<MAP_ID>())
        if (id != MAP_ID::MAP_MAX) cells.push_back({std::string(enumName(id)), mapSample(id)});
    return cells;
}

// The pictures that screens are built from, and what lies on the stairs.
std::vector<Cell> interfaceKit()
{
    // Owns its strings, because many of the names below are put together from temporaries that
    // views would outlive.
    std::vector<std::string> names;
    for (const std::string_view name :
         {Kit::window,       Kit::windowBlue,    Kit::windowDark,   Kit::windowList, Kit::windowCell,
          Kit::windowCellOn, Kit::windowCellOff, Kit::speechBubble, Kit::toast,      Kit::titleBand,
          Kit::buttonClose,  Kit::tabOn,         Kit::tabOff,       Kit::toggleOn,   Kit::toggleOff,
          Kit::checkOn,      Kit::checkOff,      Kit::gaugeFrame,   Kit::gaugeFill,  Kit::progressFrame,
          Kit::progressFill, Kit::badgeNew,      Kit::badgeNotice,  Kit::badgeCount, Kit::panelNumber,
          Kit::panelLight,   Kit::dotOn,         Kit::dotOff,       Kit::shine,      Kit::hand,
          Kit::keyA,         Kit::keyS,          Kit::keyH,         Kit::keyJ,       Kit::runClimb,
          Kit::runTurn})
        names.emplace_back(name);
    for (const std::string_view color :
         {"green", "blue", "yellow", "red", "grey", "purple", "orange", "white", "dark"}) {
        names.push_back("button_" + std::string(color));
        names.push_back("round_" + std::string(color));
    }
    for (const IconRows& icon : iconRows()) names.push_back("icon_" + std::string(icon.name));
    // One picture stands for the whole clip: coin_turn is shown as coin_turn_5.
    for (const std::string_view clip :
         {"coin_turn", "coin_turn2", "coin_turn3", "coin_b_turn", "goldpig_turn", "gemduck_turn",
          "torch_turn", "time_finish_idle", "item_elevator_in"})
        names.push_back(std::string(clip) + "_5");

    std::vector<Cell> cells;
    for (const std::string& name : names)
        if (Picture picture; paintInterface(name, picture)) cells.push_back({name, std::move(picture.image)});
    return cells;
}

bool saveFigures(const std::filesystem::path& folder)
{
    // Stops at the first family that fails, though save finishes the family it is in. The last
    // number is the enlargement of the figures saved alone.
    return savePartSheets(folder / "parts") && save(folder, "characters", characters(), 4) &&
           save(folder, "pets", pets(), 4) && save(folder, "maps", maps(), 2) &&
           save(folder, "interface", interfaceKit(), 3);
}
}

int main(int count, char** arguments)
{
    std::vector<NamedScreen> screens = namedScreens();
    // The program's name, DIR and pairs of option and value make an even count. Without arguments
    // the count is 1, and the test ends before arguments[1] is read.
    bool isUnderstood = count % 2 == 0 && arguments[1][0] != '-';
    for (int i = 2; isUnderstood && i < count; i += 2) {
        const std::string_view option = arguments[i], name = arguments[i + 1];
        isUnderstood = option == "--feature" || option == "--screen";
        // Options add up: a screen stays only if it matches each one given, so two different
        // features leave nothing. An unknown option filters too, but then the usage is printed and
        // the list isn't used.
        std::erase_if(screens, [&](const NamedScreen& screen) {
            return name != (option == "--feature" ? screen.feature : screen.row->name);
        });
    }
    if (!isUnderstood || screens.empty()) {
        std::cerr << (isUnderstood ? "sheets: there is no such screen\n" : usage);
        return 2;
    }
    setQuiet(true);
    const std::filesystem::path folder = arguments[1];
    std::error_code error;
    // The error code turns a failure into the message below instead of an exception. The result
    // isn't tested, as it is also false for a folder that exists already.
    std::filesystem::create_directories(folder, error);
    // With an option given, the figures are skipped and only the chosen screens are drawn.
    const bool isRestricted = count > 2;
    if (error || (!isRestricted && !saveFigures(folder))) {
        std::cerr << "can't write to " << folder << '\n';
        return 1;
    }
    return saveScreens(folder / "screens", screens) ? 0 : 1;
}
