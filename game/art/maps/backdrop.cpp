/*
 * Paints the pictures behind the stairs from descriptions of landscapes instead of loading them. A
 * tile's name is looked up in a table, built once from the backdrop rows, that gives its map, its
 * stretch and its place in that stretch. The tile is then painted as a window into the whole
 * stretch: sky first, then wall, strewn things and things on the ground or a landmark. Since each
 * tile is painted by itself, positions and random choices must depend on the stretch alone and not
 * on the window, or pictures would not fit together at their edges.
 */
#include "game/art/maps/backdrop.h"

#include "game/art/maps/backdrop_rows.h"
#include "game/art/maps/landscapes.h"
#include "game/art/maps/maps.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <set>
#include <unordered_map>

namespace art {
namespace {

// Tiles that always follow each other form a stretch, painted as one tall picture. Where the order varies a
// stretch ends, and all stretches of a map meet there in the same plain sky.
struct TilePlace
{
    // The map whose landscape is used. A name that several maps share belongs to the first of them
    // in the rows.
    MAP_ID map;
    int stretch; // 0 begins on the ground
    // Both count in tiles: index from the lower end of the stretch, length over the whole of it.
    int index, length;
};

// Together with std::equal_to<> this lets the map be searched with a string_view without building
// a string first.
struct NameHash
{
    using is_transparent = void;
    std::size_t operator()(std::string_view name) const { return std::hash<std::string_view>{}(name); }
};
using Places = std::unordered_map<std::string, TilePlace, NameHash, std::equal_to<>>;

// Works in two passes, because a stretch may only be cut once the neighbours of its tiles are
// known from all maps. For MAP_TREE the names run bg5_a_1..30 and bg5_b_1..3, and the loop returns
// to index 27, bg5_a_28. That tile follows both bg5_a_27 and bg5_b_3, so stretch 0 has 27 tiles
// and stretch 1 the remaining 6.
Places findPlaces()
{
    struct Neighbours
    {
        std::set<std::string> before, after;
    };
    std::unordered_map<std::string, Neighbours> neighbours;
    std::vector<std::vector<std::string>> sequences;
    for (const BackdropRow& row : backdropRows()) {
        sequences.push_back(backdropNames(row.map));
        const auto& names = sequences.back();
        // The empty name stands for the ground. It counts as one more predecessor, so a map's
        // first tile cannot be joined to a tile below it in another sequence.
        neighbours[names[0]].before.insert("");
        for (std::size_t i = 0; i < names.size(); ++i) {
            // After the last tile comes the loop's start, so loopStart must be a valid index into
            // the names.
            const std::string& next =
                i + 1 < names.size() ? names[i + 1] : names[static_cast<std::size_t>(row.loopStart)];
            neighbours[names[i]].after.insert(next);
            neighbours[next].before.insert(names[i]);
        }
    }

    Places places;
    for (const BackdropRow& row : backdropRows()) {
        int stretch = 0;
        // Sequences were added in the order of the rows but are fetched by the map's number. This
        // holds only while row n belongs to map number n.
        const auto& names = sequences[static_cast<std::size_t>(number(row.map))];
        for (std::size_t first = 0; first < names.size();) {
            std::size_t end = first + 1;
            // Both directions must be unique. In MAP_CITY bg_e_1 only ever follows bg_d_4, yet
            // bg_d_4 leads to several tiles, so a stretch still has to end between them.
            while (end < names.size() && neighbours[names[end]].before.size() == 1 &&
                   neighbours[names[end - 1]].after.size() == 1)
                ++end;
            // A stretch that comes again, in this map or a later one, keeps its first place and
            // uses up no number.
            if (!places.contains(names[first])) {
                for (std::size_t i = first; i < end; ++i)
                    places[names[i]] = {row.map, stretch, static_cast<int>(i - first),
                                        static_cast<int>(end - first)};
                ++stretch;
            }
            first = end;
        }
    }
    return places;
}

const Places& tilePlaces()
{
    // Built on the first call and only read afterwards. C++ makes the initialisation of a local
    // static run once even with several threads.
    static const Places places = findPlaces();
    return places;
}

struct Taken
{
    int x, y, size;
};

// These reach from side to side and may lie behind anything else.
bool spreads(Shape* thing)
{
    using namespace shape;
    return thing == stars || thing == flakes || thing == cloudBank || thing == aurora || thing == wisp ||
           thing == nebula;
}

// Walks each kind of thing up the whole stretch, even for a single tile of it, so that every tile
// comes to the same positions. The entries in `taken` are already occupied when it starts. `every`
// is the loop's step and must be above 0.
void strew(Scenery& scene, const Air& air, const std::vector<Strewn>& things, int height, int seed,
           std::vector<Taken> taken = {})
{
    const auto isFree = [&](int x, int y, int size) {
        return std::none_of(taken.begin(), taken.end(), [&](const Taken& other) {
            // Two things collide when they are closer than this on both axes. Sizes 40 and 40 give
            // 80 * 5 / 8 + 6 = 56 pixels.
            const int room = (size + other.size) * 5 / 8 + 6;
            return std::abs(y - other.y) < room && std::abs(x - other.x) < room;
        });
    };
    for (const Strewn& strewn : things) {
        ++seed;
        const int from = static_cast<int>(strewn.from * tileHeight);
        const int to = std::min(static_cast<int>(strewn.to * tileHeight), height);
        const int reach = strewn.size * 3 / 2;
        for (int i = 0, y = from; y < to; ++i, y += strewn.every) {
            const int place = y + scatter(seed, i, 0, strewn.every / 2);
            // Whatever would cross the lower or upper end of the stretch is left out, since
            // another stretch joins there and would not show the rest of it.
            if (place - reach < 0 || place + reach > height) continue;
            // Left and right in turn, so that nothing crowds on one side.
            const int width = std::max(scene.width(), 100), half = width / 2;
            // Odd sums go left of the middle, even ones right. The minimum width of 100 keeps both
            // ranges the right way round: half is 50, which leaves 36 to 40 and 60 to 64.
            int x = (i + seed) % 2 ? scatter(seed, i * 7 + 1, 36, half - 10)
                                   : scatter(seed, i * 7 + 1, half + 10, width - 36);
            if (!spreads(strewn.shape)) {
                // If the spot is occupied the mirrored one is tried, and if that fails too the
                // thing is dropped.
                if (!isFree(x, place, strewn.size)) x = width - x;
                if (!isFree(x, place, strewn.size)) continue;
                taken.push_back({x, place, strewn.size});
            }
            // Comes after the entry in `taken` on purpose. Skipping things outside the window any
            // earlier would let neighbouring tiles disagree about which spots are free.
            if (!scene.sees(place - reach, place + reach)) continue;
            const Tones tones(air, place, strewn.color, strewn.second, strewn.haze,
                              scatter(seed, i * 7 + 2, 0, 9999));
            strewn.shape(scene, tones, x, place, strewn.size);
        }
    }
}

void paintWall(Scenery& scene, const Air& air, const Landscape& land)
{
    if (!land.wall) return;
    for (int y = scene.bottom(); y < scene.top(); y += tileHeight)
        land.wall(scene, Tones(air, y, land.wallColor, land.wallSecond, 60, 0), 0, y, tileHeight);
}

// Paints one thing, or with `every` set a row that runs past the right edge. Steps vary from 3/4
// to 5/4 of `every`, sizes from 4/5 to 6/5: 40 gives steps between 30 and 50 and sizes between 32
// and 48. The offsets 50 and 100 ask for other random numbers than the steps use.
void place(Scenery& scene, const Air& air, const Placed& thing, int seed)
{
    const Tones tones(air, thing.y, thing.color, thing.second, thing.haze, seed * 31);
    if (thing.every == 0) {
        thing.shape(scene, tones, thing.x, thing.y, thing.size);
        return;
    }
    for (int i = 0, x = thing.x; x < scene.width() + thing.size;
         ++i, x += scatter(seed, i, thing.every * 3 / 4, thing.every * 5 / 4)) {
        Tones own = tones;
        own.seed = scatter(seed, i + 50, 0, 9999);
        thing.shape(scene, own, x, thing.y, scatter(seed, i + 100, thing.size * 4 / 5, thing.size * 6 / 5));
    }
}

} // namespace

// The colours are set by calling far(), which reads air and haze. Members are initialised in the
// order of their declaration, so those two must stay declared ahead of the colours. Only a
// reference to the Air is kept, so it has to outlive the Tones.
Tones::Tones(const Air& air, int y, std::uint32_t color, std::uint32_t second, int haze, int seed)
    : air(air), haze(haze), seed(seed), base(far(color, y)), dark(far(shaded(rgb(color)), y)),
      light(far(lit(rgb(color), 100), y)), other(far(second, y)), otherDark(far(shaded(rgb(second)), y)),
      otherLight(far(lit(rgb(second), 100), y)), sky(air.at(y))
{}

// Needs at least one colour and a distance above 0. With distance 100, y = 150 lies halfway
// between the second and third colour: 50 * 256 / 100 = 128. Below 0 the first colour holds, and
// from the last step on the last one.
Color Air::at(int y) const
{
    const int last = static_cast<int>(colors.size()) - 1;
    const int step = std::clamp(y / distance, 0, last);
    if (step == last) return rgb(colors[static_cast<std::size_t>(last)]);
    return mix(rgb(colors[static_cast<std::size_t>(step)]), rgb(colors[static_cast<std::size_t>(step) + 1]),
               std::clamp(y - step * distance, 0, distance) * 256 / distance);
}

void Air::paint(Scenery& scene) const
{
    constexpr int band = 30, blend = 9; // a band ends in rows of ever more pixels of the next colour
    constexpr std::array<std::uint8_t, 4> patterns[] = {{1, 0, 0, 0}, {1, 0, 1, 0}, {1, 1, 1, 0}};
    for (int y = scene.bottom(); y < scene.top(); ++y) {
        // `within` is negative in the first 21 rows of a band, which stay plain. The last 9 rows
        // use the three patterns for three rows each, and odd rows shift them by two pixels so
        // that no vertical lines appear.
        const int step = y / band, within = y % band - (band - blend);
        const Color plain = at(step * band + band / 2), next = at((step + 1) * band + band / 2);
        std::array<Color, 4> row{plain, plain, plain, plain};
        if (within >= 0)
            for (std::size_t i = 0; i < row.size(); ++i)
                if (patterns[within * 3 / blend][(i + (y % 2 ? 2 : 0)) % 4]) row[i] = next;
        scene.wholeRow(y, row);
    }
}

// From the ground up, as far as the picture reaches.
static void paintOpening(Scenery& scene, const Landscape& land, int height)
{
    // The way up to the endless part takes a dozen tiles, or fewer where the opening is short.
    const int way = std::min(height, tileHeight * 12) - 40;
    // The last sky colour is reached about 40 pixels before the end of the way, so the top of the
    // opening already has the colour in which the next stretch begins. The maximum guards the
    // division when there is a single colour.
    const Air air(land.sky, way / std::max(static_cast<int>(land.sky.size()) - 1, 1));
    air.paint(scene);
    paintWall(scene, air, land);
    strew(scene, air, land.strewn, height, 1);
    for (int i = 0; const Placed& thing : land.ground) place(scene, air, thing, ++i);
}

// A stretch of the endless part. It begins and ends in the same sky and passes through others.
static void paintBeyond(Scenery& scene, const Landscape& land, int stretch, int height)
{
    // Air keeps only a view of its colours, so this vector must live until the painting is done
    // and must not grow once the Air exists.
    std::vector<std::uint32_t> colors{land.sky.back()};
    // From six tiles on there is room for all colours between the two ends. A shorter stretch
    // passes through one of them, chosen by its number.
    if (height >= 6 * tileHeight)
        colors.insert(colors.end(), land.beyondSky.begin(), land.beyondSky.end());
    else if (!land.beyondSky.empty())
        colors.push_back(land.beyondSky[static_cast<std::size_t>(stretch) % land.beyondSky.size()]);
    colors.push_back(land.sky.back());
    const Air air(colors, (height - 40) / std::max(static_cast<int>(colors.size()) - 1, 1));
    air.paint(scene);
    paintWall(scene, air, land);
    // Long stretches get strewn things only. Those of up to three tiles get a landmark in the
    // middle, left or right depending on the stretch's number.
    if (height > 3 * tileHeight || land.landmarks.empty()) {
        strew(scene, air, land.beyond, height, stretch * 100);
        return;
    }
    Placed landmark = land.landmarks[static_cast<std::size_t>(stretch) % land.landmarks.size()];
    landmark.x = stretch % 2 ? 90 : 210;
    landmark.y = height / 2;
    // The landmark's spot is handed over as taken, so things that do not spread keep clear of it,
    // although it is painted last.
    strew(scene, air, land.beyond, height, stretch * 100, {{landmark.x, landmark.y, landmark.size}});
    place(scene, air, landmark, stretch);
}

// Sparks rise in columns; after four pictures each has taken the place of the one above it.
static void paintSparks(Scenery& scene, Color spark, int frame)
{
    constexpr int apart = 72;
    // Each picture lifts the sparks by 18 pixels, a quarter of 72. Rows start one step below the
    // window, or sparks that rise into it would be missing at its lower edge.
    for (int i = 0; i < 14; ++i)
        for (int y = scene.bottom() - apart; y < scene.top(); y += apart) {
            const int at = y + scatter(1, i, 0, apart) + frame * apart / 4;
            if (at > 180) scene.box(10 + i * 21 + scatter(2, at / apart, -4, 4), at, 1 + i % 2, 2, spark);
        }
}

bool paintBackdrop(std::string_view name, Image& result)
{
    // Tiles that move have pictures "…_ani1" to 4; only the first one stands in a map's sequence.
    std::string first(name);
    // "bg_hell_a_1_ani3" is looked up as "bg_hell_a_1_ani1" and painted as frame '3' - '1' = 2.
    const bool moves = name.size() > 5 && name.substr(name.size() - 5, 4) == "_ani";
    if (moves) first.back() = '1';

    const auto found = tilePlaces().find(first);
    // Leaves `result` untouched for an unknown name.
    if (found == tilePlaces().end()) return false;

    const auto& [map, stretch, index, length] = found->second;
    const Landscape& land = landscape(map);
    result = Image(tileWidth, tileHeight);
    Scenery scene(result, index * tileHeight);
    if (stretch == 0)
        paintOpening(scene, land, length * tileHeight);
    else
        paintBeyond(scene, land, stretch, length * tileHeight);
    if (moves) paintSparks(scene, rgb(land.sparks), name.back() - '1');
    return true;
}

Image paintLandscape(Landscape land, int width, int height)
{
    // strew() multiplies heights by tileHeight, so they are scaled beforehand: 0.5 in a picture
    // 200 pixels high ends up at 100. The landscape is passed by value, which leaves the caller's
    // own unchanged.
    for (Strewn& strewn : land.strewn) {
        strewn.from *= static_cast<float>(height) / tileHeight;
        strewn.to *= static_cast<float>(height) / tileHeight;
    }
    Image picture(width, height);
    Scenery scene(picture, 0);
    // The outer maximum keeps the distance at 1 or more when a low picture has many colours, as
    // Air divides by it.
    const Air air(land.sky, std::max(height / std::max(static_cast<int>(land.sky.size()) - 1, 1), 1));
    air.paint(scene);
    paintWall(scene, air, land);
    strew(scene, air, land.strewn, height, 1);
    for (int i = 0; const Placed& thing : land.ground) place(scene, air, thing, ++i);
    return picture;
}

Image paintMapPiece(MAP_ID map, int bottom, int width, int height)
{
    // A copy, because the haze is halved for this picture alone.
    Landscape land = landscape(map);
    for (Placed& thing : land.ground) thing.haze /= 2;
    Image piece(width, height);
    Scenery scene(piece, bottom);
    // Uses the full height of the map's opening rather than that of the piece, so the sky and the
    // things stand where the tiles have them. at() throws if the first name has no place.
    paintOpening(scene, land, tilePlaces().at(backdropNames(map).front()).length * tileHeight);
    return piece;
}

bool paintFightGround(std::string_view name, Image& result)
{
    for (const auto& [own, land] : fightLandscapes())
        if (own == name) {
            // The image is replaced only once the name has matched. The ground counts as an
            // opening two tiles high.
            result = Image(tileWidth, tileHeight * 2);
            Scenery scene(result, 0);
            paintOpening(scene, land, tileHeight * 2);
            return true;
        }
    return false;
}
}
