#include "engine/text.h"
#include "game/art/figures/figure.h"
#include "game/art/figures/part_lists.h"
#include "game/art/figures/sketch.h"
#include "game/art/painter.h"
#include "game/art/rows/shelf.h"
#include "game/kit/feature.h"

#include <iostream>

// Draws the art rows of one feature, or the parts that a person can wear at one place, into one picture.

namespace {
// Pictures with their names, in lines like words.
class Sheet
{
public:
    void add(std::string_view name, const std::vector<Image>& frames, int enlarged)
    {
        const Image caption = drawText(name, {.size = 15, .color = art::ink});
        int width = 0, height = 0;
        for (const Image& frame : frames) {
            width += frame.width() * enlarged;
            height = std::max(height, frame.height() * enlarged);
        }
        Image cell(std::max(width, caption.width()), height + caption.height(), art::color("sky").light);
        for (int x = 0; const Image& frame : frames) {
            cell.draw(frame.scaled(enlarged), x, height - frame.height() * enlarged);
            x += frame.width() * enlarged;
        }
        cell.draw(caption, 0, height);

        if (left + cell.width() > sheetWidth) left = gap, top = bottom;
        bottom = std::max(bottom, top + cell.height() + gap);
        const int next = left + cell.width() + gap;
        cells.push_back({std::move(cell), left, top});
        left = next;
    }

    bool isEmpty() const { return cells.empty(); }

    bool save(const std::string& path) const
    {
        Image sheet(sheetWidth, bottom, art::color("sky").base);
        for (const Cell& cell : cells) sheet.draw(cell.image, cell.x, cell.y);
        return sheet.savePng(path);
    }

private:
    static constexpr int sheetWidth = 1600, gap = 6;
    struct Cell
    {
        Image image;
        int x, y;
    };
    std::vector<Cell> cells;
    int left = gap, top = gap, bottom = gap;
};

void addClip(Sheet& sheet, const std::string& name, std::size_t mostFrames)
{
    Clip clip;
    GamePainter().clip(name, clip);
    const std::size_t count = std::min(clip.frames.size(), mostFrames);
    std::vector<Image> frames;
    float units = unitsPerPixel;
    for (std::size_t i = 0; i < count; ++i) {
        Picture picture = art::pictureCalled(clip.frames[(2 * i + 1) * clip.frames.size() / (2 * count)]);
        units = picture.units;
        frames.push_back(std::move(picture.image));
    }
    sheet.add(name, frames, std::max(1, static_cast<int>(units)));
}

// Rows that are asked for by name are shown with more frames.
void addRows(Sheet& sheet, std::span<const ArtRow> rows, std::string_view part)
{
    for (const ArtRow& row : rows) {
        if (row.name.find(part) == row.name.npos) continue;
        for (const std::string& name : art::examplesOf(row)) {
            const Picture picture = art::pictureCalled(name);
            sheet.add(name, {picture.image}, std::max(1, static_cast<int>(picture.units)));
        }
        std::vector<std::string> clips = art::clipsOf(row, art::split(row.name, ' ').front());
        if (part.empty() && !clips.empty()) clips.resize(1);
        for (const std::string& clip : clips) addClip(sheet, clip, part.empty() ? 2 : 6);
    }
}

void addWardrobe(Sheet& sheet, std::string_view place)
{
    using namespace art;
    const std::pair<std::string_view, std::span<const Part>> places[] = {
        {"head", headParts()}, {"face", faceParts()}, {"hair", hairParts()}, {"extra", extraParts()},
        {"hat", hatParts()},   {"top", topParts()},   {"legs", legParts()},  {"shoes", shoeParts()},
        {"tool", toolParts()}, {"back", backParts()}};
    for (const auto& [name, parts] : places) {
        if (name != place) continue;
        for (const Part& part : parts)
            sheet.add(part.name, {paintFigure(std::string(place) + "=" + std::string(part.name), {})}, 2);
    }
}
}

int main(int count, char** words)
{
    const std::vector<std::string> arguments(words + 1, words + count);
    const bool wardrobe = arguments.size() == 3 && arguments[0] == "--wardrobe";
    Sheet sheet;
    if (wardrobe) addWardrobe(sheet, arguments[1]);
    const std::span<const ArtRow> commonRows = art::commonRows();
    const Feature common{.name = "common", .art = &commonRows};
    std::vector<const Feature*> all{&common};
    all.insert(all.end(), features().begin(), features().end());
    for (const Feature* feature : all)
        if (arguments.size() >= 2 && feature->name == arguments[0])
            addRows(sheet, *feature->art, arguments.size() > 2 ? arguments[2] : "");
    if (sheet.isEmpty()) {
        std::cerr << "nothing to draw\nusage: art_sheet FEATURE FILE.png [PART OF A NAME]\n"
                     "       art_sheet --wardrobe PLACE FILE.png\n";
        return 2;
    }
    const std::string& path = arguments[wardrobe ? 2 : 1];
    if (sheet.save(path)) return 0;
    std::cerr << "can't write " << path << '\n';
    return 1;
}
