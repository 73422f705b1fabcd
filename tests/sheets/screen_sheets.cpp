/*
 * Draws the given screens in Korean and English, prints what checkScreen finds wrong, and saves
 * the pictures at full size. Thumbnails are gathered by feature on the way and laid out on contact
 * sheets at the end. Neither a complaint nor a failed file stops the work; both make the final
 * answer false.
 */
#include "tests/sheets/screen_sheets.h"

#include "engine/app.h"
#include "engine/text.h"
#include "tests/support/screen_check.h"

#include <iostream>
#include <map>

namespace {
constexpr int pictureWidth = 720, pictureHeight = 1280;

struct Thumbnail
{
    std::string name;
    Image image;
};

// Averages blocks of four pixels, so 10, 20, 30 and 41 give 101 / 4 = 25; the sum is an int and
// can't overflow a byte. An odd last row or column is dropped, and the result is opaque.
Image halved(const Image& whole)
{
    Image half(whole.width() / 2, whole.height() / 2);
    for (int y = 0; y < half.height(); ++y)
        for (int x = 0; x < half.width(); ++x) {
            const Color a = whole.at(2 * x, 2 * y), b = whole.at(2 * x + 1, 2 * y),
                        c = whole.at(2 * x, 2 * y + 1), d = whole.at(2 * x + 1, 2 * y + 1);
            const auto mean = [&](std::uint8_t Color::*part) {
                return static_cast<std::uint8_t>((a.*part + b.*part + c.*part + d.*part) / 4);
            };
            half.set(x, y, {mean(&Color::r), mean(&Color::g), mean(&Color::b), 255});
        }
    return half;
}

Image contactSheet(std::span<const Thumbnail> thumbnails)
{
    // A place is 366 by 668 pixels: the halved picture of 360 by 640, a gap of 6 and a caption of
    // 28.
    constexpr int across = 6, caption = 28, width = pictureWidth / 2 + 6,
                  height = pictureHeight / 2 + caption;
    const int count = static_cast<int>(thumbnails.size());
    Image sheet(width * std::min(count, across), height * ((count + across - 1) / across), rgb(0x120a1c));
    for (int index = 0; const Thumbnail& thumbnail : thumbnails) {
        const int left = width * (index % across), top = height * (index / across);
        sheet.draw(drawText(thumbnail.name, {.size = 18}), left, top);
        sheet.draw(thumbnail.image, left, top + caption);
        ++index;
    }
    return sheet;
}

bool written(const Image& image, const std::filesystem::path& file)
{
    std::error_code ignored; // the writing fails then
    std::filesystem::create_directories(file.parent_path(), ignored);
    if (image.savePng(file)) return true;
    std::cerr << "can't write " << file << '\n';
    return false;
}

bool saveContactSheets(const std::filesystem::path& stem, std::span<const Thumbnail> thumbnails)
{
    constexpr std::size_t onPage = 12;
    bool saved = true;
    for (std::size_t from = 0; from < thumbnails.size(); from += onPage) {
        // The first page has no number: 30 thumbnails become FEATURE.png, FEATURE-2.png and
        // FEATURE-3.png, the last with six.
        const std::string page = from == 0 ? "" : "-" + std::to_string(from / onPage + 1);
        saved &= written(contactSheet(thumbnails.subspan(from, std::min(onPage, thumbnails.size() - from))),
                         stem.string() + page + ".png");
    }
    return saved;
}
}

bool saveScreens(const std::filesystem::path& folder, std::span<const NamedScreen> screens)
{
    bool isWell = true;
    // The keys are views, so the texts of the features must outlive this map.
    std::map<std::string_view, std::vector<Thumbnail>> byFeature;
    for (const NamedScreen& screen : screens)
        for (const std::string language : {"ko", "en"}) {
            const std::string name = std::string(screen.row->name) + "-" + language;
            Image picture;
            // The picture comes out of the check as a side effect: checkScreen calls draw with its
            // world. Should it draw more than once, the last picture stays.
            const auto draw = [&](World& world) { picture = drawWorld(world, pictureWidth, pictureHeight); };
            for (const std::string& complaint : checkScreen(*screen.row, language, draw)) {
                // endl flushes, so the complaint is out even if a later screen ends the program.
                std::cout << screen.feature << '/' << name << ": " << complaint << std::endl;
                isWell = false;
            }
            isWell &= written(picture, folder / screen.feature / (name + ".png"));
            byFeature[screen.feature].push_back({name, halved(picture)});
        }
    for (const auto& [feature, thumbnails] : byFeature)
        isWell &= saveContactSheets(folder / feature, thumbnails);
    return isWell;
}
