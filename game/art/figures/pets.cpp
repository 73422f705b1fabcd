#include "game/art/figures/figure.h"
#include "game/art/figures/figures.h"
#include "game/art/figures/pet_rows.h"
#include "game/art/figures/sketch.h"

#include "game/art/name_number.h"
#include <array>
#include <string>
#include <unordered_map>

namespace art {
namespace {
constexpr int width = 40, height = 40;
constexpr Vec2 stand{19, 35};
// Pets walk where the climber walked, whose place lies a stair below the feet.
constexpr Vec2 petWaitingPoint{0, -3}, petStepPoint{0, 60 / unitsPerPixel - 3};

// What a grown pet wears. `back` counts from its shoulders and points backwards; one that is seen from the
// front has it on both sides. `head` and `neck` count from the middle of the face.
struct Regalia
{
    std::string_view back, head, neck;
};

// A pet grows up in one of these callings, which its name decides: first an apprentice, then a master.
// clang-format off
constexpr Regalia callings[][2] = {
    // king
    {{"p red 0 -3 8 -3 12 6 2 6", "p gold -4 -6 -5 -11 -2 -9 0 -12 2 -9 5 -11 4 -6"},
     {"p crimson 0 -5 9 -6 16 8 2 8;l 4 8 15 7 2.4 white;t 14 -11 2",
      "p gold -6 -5 -8 -14 -3 -10 0 -15 3 -10 8 -14 6 -5;E 0 -8 1.6 1.6 red;|R 4 -8 1 2 sky", "l -5 7 5 7 2.4 white"}},
    // angel
    {{"p white 3 0 8 -7 13 -8 12 -2 8 3", "", "|p sky 0 7 5 4 5 10;e 0 7 1.4 1.4 white"},
     {"p ice 3 1 7 -10 17 -14 17 -6 14 -1 15 2 8 5;p white 3 1 7 -8 14 -10 12 -2 7 3;t 15 7 2",
      "e 0 -12 7 2.4 yellow;E 0 -12 4.4 0.8 yellow=", "|p gold 0 7 5 4 5 10;e 0 7 1.4 1.4 sky"}},
    // wizard
    {{"p blue 0 -3 8 -2 11 7 2 7", "p blue -5 -6 2 -14 5 -6;l -7 -6 7 -6 2 blue;R -4 -8 8 1 yellow"},
     {"p purple 0 -5 9 -5 15 8 2 8;&R 0 6 16 2 gold;e 14 -9 2.6 2.6 mint;*;t 9 -14 2",
      "p purple -6 -6 -1 -14 8 -15 4 -12 6 -6;l -10 -6 10 -6 2.4 purple;R -5 -8 10 1 gold;S 0 -11 2 yellow"}},
    // explorer
    {{"b 4 -4 8 9 green;R 6 -1 5 1 yellow", "o 0 -8 5.4 3 khaki;l -8 -6 7 -6 1.6 khaki", "p red -5 6 5 6 0 10"},
     {"p orange 7 4 10 11 13 4;P yellow 9 4 10 8 11 4;b 7 -6 7 11 silver;p red 7 -6 10.5 -12 14 -6",
      "o 0 -8 6.6 4 brown;|e 3 -7 2.8 2.4 gold;|E 3 -7 1.6 1.2 sky", "l -5 7 5 7 2.4 red;l 5 7 11 9 2 red"}},
    // fairy
    {{"e 9 -3 4 4.4 mint;e 8 3 3 2.6 mint", "l -5 -7 5 -7 1.6 green;e -4 -8 2.4 2.4 pink;E -4 -8 1 1 yellow"},
     {"e 10 4 5 4 lilac;e 11 -6 6 7 magenta;E 12 -7 3.4 4 pink;E 12 -7 1.4 1.6 white",
      "l -6 -7 6 -7 2 green;|e 5 -8 2.4 2.4 white;e 0 -10 3 3 pink;E 0 -10 1 1 yellow;|E 5 -8 1 1 gold;t -11 -11 2"}},
    // knight
    {{"p teal 0 -3 8 -3 12 6 2 6", "l -6 -5 6 -5 2 red;l 6 -5 10 -8 1.6 red;l 6 -5 11 -3 1.6 red"},
     {"p crimson 3 0 8 -12 17 -13 15 -7 17 -3 12 -2 12 3 7 3;L 5 -1 9 -10 1 gold",
      "|p gold 4 -7 10 -14 8 -5;o 0 -8 6.6 3.6 silver;l -6 -5 6 -5 1.6 gold;e 0 -8 1.6 1.6 red"}},
};
// clang-format on

// The chameleon wears nothing: it learns colours instead.
constexpr std::string_view chameleonColors[] = {
    "lime,green,orange", "sky,blue,yellow",    "pink,magenta,mint", "yellow,orange,red",
    "lilac,purple,lime", "red,crimson,yellow", "teal,navy,pink"};

// The few that grow beyond their calling go on to master the next ones.
Regalia regaliaOf(const PetRow& pet, int level)
{
    if (level < 2 || pet.name == "chameleon") return {};
    auto calling = static_cast<std::size_t>(std::max(0, level - 3));
    for (const char letter : pet.name) calling += static_cast<unsigned char>(letter);
    return callings[calling % std::size(callings)][level > 2];
}

Paints paintsAt(const PetRow& pet, int level)
{
    if (pet.name != "chameleon") return paintsOf(pet.colors);
    return paintsOf(chameleonColors[static_cast<std::size_t>(level - 1) % std::size(chameleonColors)]);
}

struct Step
{
    std::string_view suffix;
    float lift;      // of the whole pet
    float near, far; // how far the feet are ahead
    bool standing;
};
constexpr Step steps[] = {
    {"idle_1", 0, 0, 0, true},   {"idle_2", -1, 0, 0, true},   {"left_1", 3, -3, 2, false},
    {"left_2", 1, -1, 1, false}, {"right_1", 3, 2, -3, false}, {"right_2", 1, 1, -1, false},
    {"stand", 0, 0, 0, false},
};

Image paintPicture(const PetRow& pet, int level, const Step& step)
{
    Sketch sketch(width, height);
    const Paints paints = paintsAt(pet, level);
    const Regalia regalia = regaliaOf(pet, level);
    const bool quad = pet.build == Quad, floats = pet.build == Float;
    const bool breath = step.lift < 0;
    const float up = breath ? (floats ? 2.0f : -1.0f) : step.lift;
    const Vec2 face{quad ? 14.0f : stand.x, stand.y - (quad || floats ? 13.0f : 10.0f) - up};
    const Vec2 rump = Vec2{7, 6} + face + Vec2{0, breath ? -1.0f : 0.0f};

    if (!quad)
        for (const float side : {-1.0f, 1.0f})
            sketch.paint(regalia.back, {face + Vec2{0, 1}, {side, 1}}, paints);
    sketch.paint(pet.behind, {face}, paints);
    if (quad) {
        const float ground = stand.y - 1 - std::max(up, 0.0f);
        for (const auto& [x, ahead] : {std::pair{15.0f, step.far}, std::pair{25.0f, step.far},
                                       std::pair{18.0f, step.near}, std::pair{23.0f, step.near}})
            sketch.limb({x, rump.y + 1}, {x + ahead, ground - 1}, 3, paints.own[0]);
        sketch.paint("o 0 0 7 4.8 a", {rump}, paints);
        sketch.paint(regalia.back, {face + Vec2{3, 1}}, paints);
    } else if (!floats && !(pet.traits & NoFeet)) {
        const float ground = stand.y - 1 - std::max(up, 0.0f);
        const bool orange = pet.build == Blob && pet.colors.find("orange") != std::string_view::npos;
        const Ramp& foot = pet.build == Thing ? color("coal") : orange ? color("orange") : paints.own[0];
        sketch.limb({stand.x - 4 + step.far, ground}, {stand.x - 2 + step.far, ground}, 3, foot);
        sketch.limb({stand.x + 2 + step.near, ground}, {stand.x + 4 + step.near, ground}, 3, foot);
    }
    if (quad) sketch.paint("o 0 0 7 6.4 a", {face}, paints);
    if (pet.build == Blob) sketch.paint("o 0 1 7.4 8 a", {face}, paints);
    sketch.paint(pet.front, {face}, paints);
    if (!(pet.traits & NoFace)) {
        const Vec2 eyes{pet.traits & LeftFace ? -3.0f : 0.0f, pet.traits & HighFace  ? -4.0f
                                                              : pet.traits & LowFace ? 3.0f
                                                                                     : 0.0f};
        sketch.paint("G -5 -1 w#....w#/##....##/##....##;G -6 2 p........p", {face + eyes}, paints);
    }
    const bool isSmall = pet.traits & SmallHead;
    const float size = isSmall ? 0.6f : 1.0f;
    const Vec2 head = pet.head + Vec2{0, pet.traits & HighFace ? -2.0f : 0.0f};
    sketch.paint(regalia.head, {face + head, {size, size}}, paints);
    sketch.paint(regalia.neck, {face + (isSmall ? head : Vec2{}), {size, size}}, paints);
    return sketch.finish();
}

// Lists have room for 34 rows, which end at the feet or at what hangs lower.
Image paintInLists(const PetRow& pet, int level)
{
    constexpr int iconHeight = 34;
    const Image picture = paintPicture(pet, level, steps[0]);
    const auto isEmpty = [&](int row) {
        for (int x = 0; x < width; ++x)
            if (picture.at(x, row).a) return false;
        return true;
    };
    int top = static_cast<int>(stand.y) + 2 - iconHeight;
    while (!isEmpty(top + iconHeight)) ++top;
    Image icon(width, iconHeight);
    icon.draw(picture, 0, -top);
    return icon;
}

// Splits "dog2" or "dog_2" into the pet and its level; names with a number of their own come first.
const PetRow* findPet(std::string_view name, int& level)
{
    static const auto byName = [] {
        std::unordered_map<std::string_view, const PetRow*> all;
        for (const PetRow& row : petRows()) all.emplace(row.name, &row);
        return all;
    }();
    level = 1;
    if (const auto found = byName.find(name); found != byName.end()) return found->second;
    if (name.empty() || name.back() < '1' || name.back() > '9') return nullptr;
    level = name.back() - '0';
    name.remove_suffix(1);
    if (name.ends_with('_')) name.remove_suffix(1);
    const auto found = byName.find(name);
    return found == byName.end() ? nullptr : found->second;
}

}

bool paintPet(std::string_view name, Picture& result)
{
    int level = 1;
    const bool off = takePrefix(name, "ui_icon_pet_off_");
    if (off || takePrefix(name, "ui_icon_pet_")) {
        const PetRow* pet = findPet(name, level);
        if (!pet) return false;
        result.image = paintInLists(*pet, level);
        if (off) result.image = greyed(std::move(result.image));
        return true;
    }
    if (!takePrefix(name, "pet_")) return false;
    for (const Step& step : steps) {
        if (!name.ends_with(step.suffix)) continue;
        std::string_view key = name.substr(0, name.size() - step.suffix.size());
        if (!key.ends_with('_')) continue;
        key.remove_suffix(1);
        const PetRow* pet = findPet(key, level);
        if (!pet) continue;
        result.image = paintPicture(*pet, level, step);
        const Vec2 point = stand + (step.standing ? petWaitingPoint : petStepPoint);
        result.pivot = {point.x / width, 1 - point.y / height};
        return true;
    }
    return false;
}

bool clipPet(std::string_view name, Clip& result)
{
    if (!takePrefix(name, "Pet_")) return false;
    // A transforming pet flickers between its two shapes.
    if (const std::size_t at = name.find("_transform_on"); at != std::string_view::npos) {
        const std::string plain = "pet_" + std::string(name.substr(0, at)), changed = plain + "_transform";
        result = {.frames = {changed + "_left_1", plain + "_left_1", changed + "_left_2", changed + "_stand"},
                  .frameTime = 0.06f,
                  .loops = false,
                  .events = {}};
        return true;
    }
    for (const std::string_view move : {"_idle", "_left", "_right"}) {
        const std::size_t at = name.find(move);
        if (at == std::string_view::npos) continue;
        // The level stands at the end: "dog_idle2".
        const std::string key = std::string(name.substr(0, at)) + std::string(name.substr(at + move.size()));
        int level = 1;
        if (!findPet(key, level)) continue;
        const std::string start = "pet_" + key + std::string(move) + "_";
        const bool idle = move == "_idle";
        result = {.frames = {start + "1", start + "2"},
                  .frameTime = idle ? 0.35f : 0.07f,
                  .loops = idle,
                  .events = {}};
        if (!idle) result.frames.push_back("pet_" + key + "_stand");
        return true;
    }
    return false;
}
}
