#include "game/art/interface/items.h"

#include "game/art/figures/sketch.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/film.h"
#include "game/art/interface/icons.h"
#include "game/art/name_number.h"
#include "game/core/geometry.h"

namespace art {
namespace {
// Things stand where the climber's feet do, half a stair above its place.
constexpr float stairTop = stair::height / 2;

enum class Kind { Coin, Thing };

struct Item
{
    std::string_view turn, get; // the clips of waiting and of being taken
    float place;                // where its object lies, measured from the stair
    float scale;
    int width, height;
    std::string_view recipe; // of a Sketch, or the name of an icon; a coin has the name of its metal
    Kind kind = Kind::Thing;
};

constexpr std::string_view letterCoin = "e 11 11 10 10 a; E 11 11 8 8 a=; E 11 11 7 7 a;";

constexpr Item items[] = {
    {"coin_turn", "coin_get", -0.2f, 1, 16, 16, "gold", Kind::Coin},
    {"coin_turn2", "coin_get2", -0.6f, 1.2f, 22, 22, "gold", Kind::Coin},
    {"coin_turn3", "coin_get3", -0.6f, 1.2f, 28, 28, "gold", Kind::Coin},
    {"custompoint_turn", "custompoint_get", -0.2f, 1, 18, 18, "purple", Kind::Coin},
    {"gem_turn", "gem_get", -0.2f, 1, 0, 0, "gem"},
    {"crystal_turn", "crystal_get", -0.2f, 1, 0, 0, "crystal"},
    {"goldpig_turn", "goldpig_get", -0.6f, 1, 0, 0, "goldpig"},
    {"gemduck_turn", "gemduck_get", -0.6f, 1, 32, 30,
     "p pink 25 17 30 12 29 21; e 18 20 12 8 pink; e 11 10 8 8 pink; o 3 12 3 2 orange; e 21 19 6 4 pink+;"
     "R 8 8 2 3 ink; R 8 8 1 1 white+; p ice 9 3 12 0 15 3 12 6"},
    {"torch_turn", "torch_get", -0.6f, 1, 18, 34,
     "p lava 9 0 14 9 13 15 5 15 4 9; E 9 12 3 4 yellow+; b 5 15 8 4 steel; p wood 6 19 11 19 10 33 7 33"},
    {"event_fist_turn", "event_fist_get", -0.6f, 1, 26, 28,
     "b 9 19 10 8 white; e 13 11 11 10 red; e 5 15 4 5 red; R 8 14 1 4 red=; E 10 6 3 2 red+"},
    {"pve_attack_item_turn", "pve_attack_item_get", -0.55f, 1, 26, 28,
     "l 16 6 20 2 2 wood; e 13 16 11 11 coal; E 8 11 2 2 white+; E 21 2 2 2 yellow; G 20 1 w"},
};

struct LetterItem
{
    char letter;
    std::string_view color, rows;
};
constexpr LetterItem letterItems[] = {
    {'b', "red", "WWWWW.\nWW..WW\nWW..WW\nWWWWW.\nWW..WW\nWW..WW\nWW..WW\nWWWWW.\n"},
    {'o', "orange", ".WWWW.\nWW..WW\nWW..WW\nWW..WW\nWW..WW\nWW..WW\nWW..WW\n.WWWW.\n"},
    {'n', "green", "WW..WW\nWWW.WW\nWWW.WW\nWWWWWW\nWWWWWW\nWW.WWW\nWW.WWW\nWW..WW\n"},
    {'u', "blue", "WW..WW\nWW..WW\nWW..WW\nWW..WW\nWW..WW\nWW..WW\nWW..WW\n.WWWW.\n"},
    {'s', "purple", ".WWWWW\nWW....\nWW....\n.WWWW.\n....WW\n....WW\n....WW\nWWWWW.\n"},
};

// Dragon eggs have the colours of what will hatch.
constexpr std::string_view eggRecipe =
    "e 13 17 12 15 a; &E 8 12 3 3 b; &E 18 19 4 3 b; &E 9 24 3 3 b; &E 17 7 2 2 b; E 7 8 2 3 a+";

// A coin seen from the front (0) to its edge (1) and on.
Image coinFace(int size, const Ramp& metal, int frame)
{
    constexpr float widths[] = {1, 0.78f, 0.42f, 0.16f, 0.42f, 0.78f};
    const float part = widths[frame % 6];
    const int width = std::max(6, static_cast<int>(std::lround(part * static_cast<float>(size)))) / 2 * 2;
    Image image(size, size);
    const auto disc = [&](float radius, float shift, Color color) {
        const float middle = static_cast<float>(size) / 2;
        const float across = radius * static_cast<float>(width) / static_cast<float>(size);
        for (int y = 0; y < size; ++y)
            for (int x = 0; x < size; ++x) {
                const float dx = (static_cast<float>(x) + 0.5f - middle - shift) / across;
                const float dy = (static_cast<float>(y) + 0.5f - middle) / radius;
                if (dx * dx + dy * dy <= 1) image.set(x, y, color);
            }
    };
    const float radius = static_cast<float>(size) / 2;
    disc(radius, 0, ink);
    disc(radius - 1, 0, metal.dark);
    disc(radius - 1, width > 6 ? -0.8f : 0, metal.base);
    if (width > size / 3) {
        disc(radius - 2, -0.5f, metal.light);
        disc(radius - 3, 0, metal.base);
        const int high = size / 2 - 2, left = size / 2 - width / 8 - 1;
        image.fillRect(left, size / 2 - high / 2, std::max(1, width / 6), high, metal.dark);
        image.fillRect(left + std::max(1, width / 6), size / 2 - high / 2, std::max(1, width / 8), high,
                       metal.light);
    }
    return image;
}

const Item* findItem(std::string_view clip, Item& made)
{
    for (const Item& item : items)
        if (clip == item.turn || clip == item.get) return &item;
    if (clip.starts_with("coin_") && clip.size() > 6 && clip[6] == '_')
        for (const LetterItem& letter : letterItems)
            if (clip[5] == letter.letter) {
                made = {"", clip.ends_with("_get") ? clip : "", -0.8f, 1, 23, 23, letterCoin};
                return &made;
            }
    if (clip.starts_with("egg_") && (clip.ends_with("_turn") || clip.ends_with("_get"))) {
        made = {"", clip.ends_with("_get") ? clip : "", -0.6f, 1, 27, 34, eggRecipe};
        return &made;
    }
    return nullptr;
}

Image paintThing(const Item& item, std::string_view clip, int frame)
{
    if (item.kind == Kind::Coin)
        return coinFace(item.width, item.recipe == "gold" ? yellowTones : purpleTones, frame);
    Image image;
    if (item.width == 0) {
        Picture icon;
        paintIcon(item.recipe, icon);
        image = std::move(icon.image);
    } else {
        Paints paints;
        const LetterItem* letter = nullptr;
        if (clip.starts_with("coin_")) {
            for (const LetterItem& row : letterItems)
                if (clip[5] == row.letter) letter = &row;
            paints.own[0] = *findRamp(letter->color);
        } else if (clip.starts_with("egg_")) {
            const std::size_t hash = numberOfName(clip.substr(4, clip.find_last_of('_') - 4));
            constexpr std::string_view shells[] = {"red",  "sky",  "mint", "lilac",
                                                   "gold", "coal", "pink", "lime"};
            paints.own = {*findRamp(shells[hash % 8]), *findRamp(shells[(hash / 8 % 7 + hash % 8 + 1) % 8])};
        }
        Sketch sketch(item.width, item.height);
        sketch.paint(item.recipe, {}, paints);
        image = sketch.finish();
        if (letter) image.draw(outlined(drawRows(letter->rows)), 7, 6);
    }
    if (frame < 6) addGlint(image, frame * 7 - 4, 4);
    return image;
}
}

bool clipItem(std::string_view name, Clip& result)
{
    Item made;
    const Item* item = findItem(name, made);
    if (!item) return false;
    const bool taken = name == item->get;
    result = filmOf(name, taken ? 7 : item->kind == Kind::Coin ? 6 : 8, taken ? 0.05f : 0.1f, !taken);
    return true;
}

Picture itemFrame(const Image& thing, int frame, bool taken, float place, float scale)
{
    const int above = 26, beside = taken ? 12 : 9; // room for the sparks
    Image image(thing.width() + 2 * beside, thing.height() + above);
    int lift = 1 + (frame % 8 < 4 ? frame % 8 : 8 - frame % 8) / 2; // it bobs a little
    if (taken) {
        constexpr int rise[] = {4, 9, 13, 16, 18, 19, 20};
        lift = rise[std::min(frame, 6)];
        const int middleX = image.width() / 2, middleY = image.height() - thing.height() / 2 - lift;
        if (frame < 4) image.draw(thing, beside, image.height() - thing.height() - lift);
        for (int i = 0; i < 4; ++i) {
            const int out = 4 + frame * 2, size = frame < 1 ? 0 : 4 - std::abs(frame - 3 - i % 2);
            if (size > 0)
                addTwinkle(image, middleX + (i % 2 ? out : -out), middleY + (i < 2 ? -out : out) / 2, size);
        }
    } else {
        image.draw(thing, beside, image.height() - thing.height() - lift);
    }
    const float below = (place - stairTop) / (worldPerPixel * scale); // negative: the place lies under it
    const Vec2 pivot{0.5f, below / static_cast<float>(image.height())};
    return {.image = std::move(image), .pivot = pivot};
}

bool paintItem(std::string_view name, Picture& result)
{
    const int frame = takeFrame(name);
    Item made;
    const Item* item = frame < 0 ? nullptr : findItem(name, made);
    if (!item) return false;
    result = itemFrame(paintThing(*item, name, frame), frame, name == item->get, item->place, item->scale);
    return true;
}
}
