#include "engine/canvas_sdl.h"

#include "engine/assets.h"
#include "engine/stretch.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <algorithm>
#include <cmath>

namespace {
// What isn't in use is kept up to these amounts: pictures in bytes, textures in windows full of pixels.
constexpr std::size_t pictureBudget = 10 << 20, texturedWindows = 5;
constexpr std::int64_t second = 60; // frames

enum Looks { Mirrored = 1, UpsideDown = 2, Grey = 4, Bright = 8 };

// Sums of floats end just above or below a half; the hair keeps things that stand together on the same side.
int rounded(float value) { return static_cast<int>(std::floor(value + 0.51f)); }
int atLeast(float value) { return std::max(1, static_cast<int>(std::ceil(value - 0.02f))); }

// A solid plate in the middle of the screen is larger than it, such as the ground of a popup that fills it.
bool coversScreen(const Object& object, Vec2 screen)
{
    const bool isPlain = object.position == Vec2{} && object.anchor == Vec2{} && object.scale == Vec2{1, 1} &&
                         object.rotation == 0 && object.alpha >= 1;
    if (!object.isShown() || !isPlain || object.get<Window>()) return false;
    const Plate* plate = object.get<Plate>();
    if (plate && plate->enabled() && plate->tint.a == 255 && plate->size.x >= screen.x &&
        plate->size.y >= screen.y)
        return true;
    return std::ranges::any_of(object.children(),
                               [screen](const auto& child) { return coversScreen(*child, screen); });
}

std::uint8_t alphaByte(float alpha)
{
    return static_cast<std::uint8_t>(std::clamp(alpha, 0.0f, 1.0f) * 255 + 0.5f);
}
}

WindowFit WindowFit::of(int windowWidth, int windowHeight)
{
    constexpr float flattest = 4.0f / 3, tallest = 20.0f / 9;
    const auto width = static_cast<float>(windowWidth), height = static_cast<float>(windowHeight);
    WindowFit fit;
    fit.width = std::min(windowWidth, static_cast<int>(std::lround(height / flattest)));
    fit.height = std::min(windowHeight, static_cast<int>(std::lround(width * tallest)));
    fit.x = (windowWidth - fit.width) / 2;
    fit.y = (windowHeight - fit.height) / 2;
    fit.scale = std::min(static_cast<float>(fit.width) / 720, static_cast<float>(fit.height) / 1280);
    return fit;
}

Vec2 WindowFit::toScreen(float windowX, float windowY) const
{
    return {(windowX - static_cast<float>(x) - static_cast<float>(width) / 2) / scale,
            (static_cast<float>(y) + static_cast<float>(height) / 2 - windowY) / scale};
}

void SdlCanvas::draw(World& world, const WindowFit& fit)
{
    if (assets.get() != &world.assets() || generation != world.assets().generation()) {
        for (auto& [picture, shelf] : pictures) textures.drop(shelf, 0);
        pictures.clear();
        patches.clear();
        assets = world.assets();
        generation = assets->generation();
    }
    textures.nextFrame();
    soon.clear();
    textureBudget = texturedWindows * sizeof(Color) *
                    static_cast<std::size_t>(std::max(fit.width * fit.height, 720 * 1280));
    const bool isCrowded = textures.bytes() > textureBudget && textures.frames() % (second / 15) == 0;
    if (isCrowded || textures.frames() % (second / 2) == 0) dropOld();
    dropFleetingWords();

    const bool isWorldSeen = !coversScreen(world.screen(), world.screenSize());
    output.begin();
    clips = {{fit.x, fit.y, fit.width, fit.height}};

    const int centreX = fit.x + fit.width / 2, centreY = fit.y + fit.height / 2;
    // The backdrop stands on the window's bottom; its middle, 3.6 units from its origin, is the window's.
    const float backdropScale = 100 * fit.scale * world.backdropCamera.zoom;
    view = {centreX - rounded(360 * fit.scale), fit.y + fit.height, backdropScale, 0.01f};
    if (isWorldSeen) drawObjects(world.backdrop(), *this);
    // The camera moves by whole pixels, so that what it sees doesn't tremble against each other.
    const Camera& camera = world.camera;
    const float worldScale = 100 * fit.scale * camera.zoom;
    view = {centreX - rounded(camera.position.x * worldScale),
            centreY + rounded(camera.position.y * worldScale), worldScale, 0.01f};
    if (isWorldSeen) drawObjects(world.stage(), *this);
    view = {centreX, centreY, fit.scale, 1};
    coverAhead = isWorldSeen ? std::nullopt : std::optional(world.screenSize());
    drawObjects(world.screen(), *this);
    output.finish();
}

bool SdlCanvas::prepareNext()
{
    if (!assets || assets->generation() != generation) return false; // the next frame begins anew
    if (assets->paintNext()) return true;
    if (soon.empty()) return false;
    soon.back()();
    soon.pop_back();
    return true;
}

// Old textures go after some time, sooner when there are many. Words change all the time, so they go first.
void SdlCanvas::dropOld()
{
    for (auto label = labels.begin(); label != labels.end();) {
        textures.drop(label->second.shelf, 2 * second);
        label = label->second.shelf.empty() ? labels.erase(label) : std::next(label);
    }
    for (const std::int64_t age : {30 * second, 8 * second, 2 * second, second, second / 2}) {
        for (auto& [picture, shelf] : pictures) textures.drop(shelf, age);
        if (textures.bytes() <= textureBudget) break;
    }
    std::erase_if(pictures, [](const auto& entry) { return entry.second.empty(); });
    if (textures.frames() % second == 0) assets->dropUnused(pictureBudget);
}

// A clock with hundredths has other words in each frame. Those go at once, and the next take their memory.
void SdlCanvas::dropFleetingWords()
{
    for (auto label = labels.begin(); label != labels.end();) {
        Words& words = label->second;
        const bool wasFleeting = words.lastUse == words.firstUse && words.lastUse < textures.frames() - 1;
        if (wasFleeting) textures.drop(words.shelf, 0);
        label = wasFleeting ? labels.erase(label) : std::next(label);
    }
}

SdlCanvas::Area SdlCanvas::areaOf(const Place& place, Vec2 size, Vec2 pivot) const
{
    const Vec2 scale = place.scale * view.scale;
    const float width = size.x * std::abs(scale.x), height = size.y * std::abs(scale.y);
    const float pivotX = width * (scale.x < 0 ? 1 - pivot.x : pivot.x);
    const float pivotY = height * (scale.y < 0 ? pivot.y : 1 - pivot.y); // from the top
    // Never narrower than it should be: things that touch must not show a gap.
    return {view.centreX + rounded(place.position.x * view.scale - pivotX),
            view.centreY + rounded(-place.position.y * view.scale - pivotY),
            atLeast(width),
            atLeast(height),
            pivotX,
            pivotY};
}

bool SdlCanvas::isSeen(const Area& area, float rotation, int around) const
{
    const PixelBox& seen = clips.back();
    const int reach = around + (rotation == 0 ? 0 : area.width + area.height);
    return area.x - reach < seen.right() && area.x + area.width + reach > seen.x &&
           area.y - reach < seen.bottom() && area.y + area.height + reach > seen.y;
}

void SdlCanvas::picture(std::string_view name, const Place& place, const PictureLook& look)
{
    if (coverAhead) return;
    // What is still far away is painted when there is time.
    const Area atMost = areaOf(place, look.size * 2, {0.5f, 0.5f}); // wherever its pivot lies
    if (!isSeen(atMost, place.rotation, clips.front().height / 2) && !assets->isPainted(name)) {
        assets->prepare(name);
        return;
    }
    const Picture& picture = assets->sprite(name);
    const float pixel = picture.units * view.unit;
    const Vec2 natural{static_cast<float>(picture.image.width()) * pixel,
                       static_cast<float>(picture.image.height()) * pixel};
    const Vec2 size{look.size.x > 0 ? look.size.x : natural.x, look.size.y > 0 ? look.size.y : natural.y};
    const Area area = areaOf(place, size, picture.pivot);
    const bool seen = isSeen(area, place.rotation);
    if (!seen && !isSeen(area, place.rotation, clips.front().height / 4)) return;
    if (look.coarse) {
        Color tint = look.tint;
        tint.a = alphaByte(place.alpha * static_cast<float>(tint.a) / 255);
        return fillPatches(picture, area, tint);
    }
    Textures::Shelf& shelf = pictures[&picture];
    if (!seen && (textures.keep(shelf) || textures.bytes() > 2 * textureBudget)) return;

    // What is too large for the card is made smaller, and enlarged as it is drawn.
    const int longest = output.longestSide();
    TextureShape shape{std::min(area.width, longest), std::min(area.height, longest), {}};
    shape.kind.looks = (place.scale.x < 0 ? Mirrored : 0) | (place.scale.y < 0 ? UpsideDown : 0) |
                       (look.grey     ? Grey
                        : look.bright ? Bright
                                      : 0);
    if (picture.borders.any()) {
        shape.kind.panelWidth = rounded(size.x / pixel);
        shape.kind.panelHeight = rounded(size.y / pixel);
    }

    const float scale = std::min(std::abs(place.scale.x), std::abs(place.scale.y)) * pixel * view.scale;
    const auto make = [&picture, shape, scale] {
        FoldedImage image = stretched(picture, shape.width, shape.height, scale);
        if (shape.kind.looks & Grey) image.lines = inGrey(std::move(image.lines));
        if (shape.kind.looks & Bright) image.lines = brightened(std::move(image.lines));
        if (shape.kind.looks & Mirrored) image.lines = image.lines.mirrored();
        if (shape.kind.looks & UpsideDown) std::ranges::reverse(image.rows);
        return image;
    };
    const TextureShape detailed{2 * std::max(picture.image.width(), shape.kind.panelWidth),
                                2 * std::max(picture.image.height(), shape.kind.panelHeight)};
    if (!seen) {
        soon.emplace_back([=, this, &shelf] { textures.find(shelf, shape, detailed, make); });
        return;
    }
    const Texture& texture = textures.find(shelf, shape, detailed, std::cref(make)); // a copy would allocate
    copy(texture, area, place, look.tint, look.fill, look.fillFrom);
}

void SdlCanvas::copy(const Texture& texture, const Area& area, const Place& place, Color tint, float fill,
                     int fillFrom)
{
    using From = Sprite::FillFrom;
    const auto from = static_cast<From>(fillFrom);
    tint.a = alphaByte(place.alpha * static_cast<float>(tint.a) / 255);
    Stamp made{.bitmap = texture.bitmap.get(),
               .source = {0, 0, texture.width, texture.height},
               .target = {area.x, area.y, area.width, area.height},
               .tint = tint};
    if (fill < 1 && from == From::Clockwise) {
        made.wedge = std::max(fill, 0.0f);
        return stamp(made);
    }
    if (fill < 1) {
        const bool across = from == From::Left || from == From::Right;
        const bool atEnd = from == From::Right || from == From::Bottom;
        for (PixelBox* box : {&made.source, &made.target}) {
            int& start = across ? box->x : box->y;
            int& extent = across ? box->width : box->height;
            const int shown = static_cast<int>(std::lround(static_cast<float>(extent) * fill));
            if (atEnd) start += extent - shown;
            extent = shown;
        }
        if (made.source.isEmpty()) return;
    }
    made.turn = -place.rotation;
    made.pivot = {area.pivotX - static_cast<float>(made.target.x - area.x),
                  area.pivotY - static_cast<float>(made.target.y - area.y)};
    stamp(made);
}

// A hugely enlarged picture as plain boxes, so that it needs no texture as large as the screen.
void SdlCanvas::fillPatches(const Picture& picture, const Area& area, Color tint)
{
    const auto [known, isNew] = patches.try_emplace(&picture);
    if (isNew) known->second = patchesOf(picture.image);
    const auto mixed = [](int a, int b) { return static_cast<std::uint8_t>(a * b / 255); };
    const double across = static_cast<double>(area.width) / picture.image.width(),
                 down = static_cast<double>(area.height) / picture.image.height();
    const auto edgeX = [&](int x) { return area.x + static_cast<int>(x * across + 0.5); };
    const auto edgeY = [&](int y) { return area.y + static_cast<int>(y * down + 0.5); };
    for (const auto& [box, color] : known->second) {
        const int left = edgeX(box.x), top = edgeY(box.y);
        const PixelBox target{left, top, edgeX(box.right()) - left, edgeY(box.bottom()) - top};
        if (target.within(clips.back()).isEmpty()) continue;
        stamp({.target = target,
               .tint = {mixed(color.r, tint.r), mixed(color.g, tint.g), mixed(color.b, tint.b),
                        mixed(color.a, tint.a)}});
    }
}

void SdlCanvas::stamp(Stamp made)
{
    made.clip = clips.back();
    if (made.tint.a > 0 && !made.target.isEmpty() && !made.clip.isEmpty()) output.stamp(made);
}

SdlCanvas::Words& SdlCanvas::find(std::string_view words, const TextStyle& style, Vec2 room)
{
    const std::size_t hash = std::hash<std::string_view>{}(words);
    const auto [from, to] = labels.equal_range(hash);
    for (auto label = from; label != to; ++label)
        if (label->second.words == words && label->second.style == style && label->second.room == room)
            return label->second;
    const TextStyle fitted = fitText(words, style, room * (1 / view.unit));
    return labels
        .emplace(
            hash,
            Words{
                std::string(words), style, room, fitted, measureText(words, fitted).x, {}, textures.frames()})
        ->second;
}

void SdlCanvas::text(std::string_view words, const TextStyle& style, Vec2 room, const Place& place,
                     Color tint)
{
    const float scale =
        view.scale * view.unit * std::abs(place.scale.y); // screen pixels for one unit of type
    if (coverAhead || scale * style.size < 1) return;
    Words& label = find(words, style, room);
    label.lastUse = textures.frames();

    // A label's texture is found by its scale alone; its size follows from the words.
    const auto shapeAt = [](float scale) { return TextureShape{static_cast<int>(std::lround(scale * 500))}; };
    const int wanted = shapeAt(scale).width;
    const Texture& texture = textures.find(label.shelf, {wanted}, shapeAt(view.scale * view.unit),
                                           [&] { return drawText(words, label.fitted, scale); });
    const float growth = static_cast<float>(wanted) / static_cast<float>(texture.shape.width);
    const float squash = std::abs(place.scale.x / place.scale.y); // as on a card that is turned over
    const float width = static_cast<float>(texture.width) * growth * squash,
                height = static_cast<float>(texture.height) * growth;

    // With a room the text lies within it, else it begins, ends or is centred at its place.
    float shift = 0;
    if (style.align != Align::Center) {
        const float free = room.x > 0 ? room.x / view.unit - label.width : -label.width;
        shift = (style.align == Align::Left ? -free : free) / 2 * scale * squash;
    }
    Place middle = place;
    middle.scale = {1, 1}; // words are never mirrored
    Area area{view.centreX + rounded(place.position.x * view.scale - width / 2 + shift),
              view.centreY + rounded(-place.position.y * view.scale - height / 2),
              rounded(width),
              rounded(height),
              width / 2 - shift,
              height / 2};
    if (isSeen(area, place.rotation)) copy(texture, area, middle, tint);
}

void SdlCanvas::rectangle(Vec2 size, Color color, const Place& place)
{
    if (coverAhead && (color.a < 255 || size.x < coverAhead->x || size.y < coverAhead->y)) return;
    coverAhead.reset();
    const Area area = areaOf(place, size, {0.5f, 0.5f});
    color.a = alphaByte(place.alpha * static_cast<float>(color.a) / 255);
    if (isSeen(area, place.rotation))
        stamp({.target = {area.x, area.y, area.width, area.height},
               .tint = color,
               .turn = -place.rotation,
               .pivot = {area.pivotX, area.pivotY}});
}

void SdlCanvas::rays(Vec2 size, Color color, const Place& place)
{
    if (coverAhead) return;
    // The middle stays on its pixel while they grow.
    const Area middle = areaOf(place, {}, {});
    const Vec2 reach = size * place.scale * (view.scale / 2);
    const int across = rounded(std::abs(reach.x)), down = rounded(std::abs(reach.y));
    color.a = alphaByte(place.alpha * static_cast<float>(color.a) / 255);
    // A finer turn would move hardly any square, and still have all of them drawn anew.
    const float turn = static_cast<float>(rounded(-place.rotation * 2)) / 2;
    stamp({.target = {middle.x - across, middle.y - down, 2 * across, 2 * down},
           .tint = color,
           .rays = {std::max(unitsPerPixel * view.unit * view.scale, 1.0f), turn}});
}

void SdlCanvas::clip(Vec2 size, const Place& place)
{
    const Area area = areaOf(place, size, {0.5f, 0.5f});
    const PixelBox shared = clips.back().within({area.x, area.y, area.width, area.height});
    clips.push_back(shared.isEmpty() ? PixelBox{-10, -10, 0, 0} : shared);
}

void SdlCanvas::unclip() { clips.pop_back(); }
