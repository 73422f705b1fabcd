#include "engine/canvas_sdl.h"

#include "engine/assets.h"
#include "engine/stretch.h"
#include "engine/visuals.h"
#include "engine/world.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>

namespace {
// What isn't in use is kept up to these amounts: pictures in bytes, textures in windows full of pixels.
constexpr std::size_t pictureBudget = 16 << 20, texturedWindows = 8;
constexpr std::int64_t second = 60; // frames

enum Looks { Mirrored = 1, UpsideDown = 2, Grey = 4, Bright = 8 };

// Sums of floats end just above or below a half; the hair keeps things that stand together on the same side.
int rounded(float value) { return static_cast<int>(std::floor(value + 0.51f)); }
int atLeast(float value) { return std::max(1, static_cast<int>(std::ceil(value - 0.02f))); }

Image upsideDown(const Image& image)
{
    Image result(image.width(), image.height());
    for (int y = 0; y < image.height(); ++y)
        std::copy_n(image.data() + static_cast<std::ptrdiff_t>(y) * image.width(), image.width(),
                    result.data() + static_cast<std::ptrdiff_t>(image.height() - 1 - y) * image.width());
    return result;
}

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

bool fillsOutput(SDL_Renderer* renderer, const WindowFit& fit)
{
    int width = 0, height = 0;
    SDL_GetRendererOutputSize(renderer, &width, &height);
    return fit.x == 0 && fit.y == 0 && fit.width == width && fit.height == height;
}

std::uint8_t alphaByte(float alpha)
{
    return static_cast<std::uint8_t>(std::clamp(alpha, 0.0f, 1.0f) * 255 + 0.5f);
}

// A hugely enlarged picture as strips of equal pixels: clear ones cost nothing and solid ones are plain
// fills, where a scaled copy without a GPU would blend every pixel of the screen.
void fillStrips(SDL_Renderer* renderer, const Image& image, SDL_Rect area, Color tint)
{
    const auto mixed = [](int a, int b) { return static_cast<std::uint8_t>(a * b / 255); };
    const auto edgeX = [&](int x) { return area.x + x * area.w / image.width(); };
    const auto edgeY = [&](int y) { return area.y + y * area.h / image.height(); };
    for (int y = 0; y < image.height(); ++y) {
        const Color* row = image.data() + static_cast<std::ptrdiff_t>(y) * image.width();
        for (int from = 0, to = 0; from < image.width(); from = to) {
            const Color color = row[from];
            while (to < image.width() && row[to] == color) ++to;
            const SDL_Rect strip{edgeX(from), edgeY(y), edgeX(to) - edgeX(from), edgeY(y + 1) - edgeY(y)};
            const std::uint8_t alpha = mixed(color.a, tint.a);
            if (alpha == 0 || strip.w == 0 || strip.h == 0) continue;
            SDL_SetRenderDrawBlendMode(renderer, alpha == 255 ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
            SDL_SetRenderDrawColor(renderer, mixed(color.r, tint.r), mixed(color.g, tint.g),
                                   mixed(color.b, tint.b), alpha);
            SDL_RenderFillRect(renderer, &strip);
        }
    }
}

// Without a GPU a fill is several times as fast as a blend, so only the rim of a panel is copied.
void copyPanel(SDL_Renderer* renderer, const Texture& texture, int atX, int atY)
{
    const auto& [x, y, width, height, color] = texture.middle;
    const SDL_Rect rim[] = {{0, 0, texture.width, y},
                            {0, y, x, height},
                            {x + width, y, texture.width - x - width, height},
                            {0, y + height, texture.width, texture.height - y - height}};
    for (const SDL_Rect& source : rim) {
        const SDL_Rect target{atX + source.x, atY + source.y, source.w, source.h};
        if (!SDL_RectEmpty(&source)) SDL_RenderCopy(renderer, texture.texture, &source, &target);
    }
    const SDL_Rect middle{atX + x, atY + y, width, height};
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_NONE);
    SDL_SetRenderDrawColor(renderer, color.r, color.g, color.b, 255);
    SDL_RenderFillRect(renderer, &middle);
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

SdlCanvas::SdlCanvas(SDL_Renderer* target)
    : renderer(target), textures(target, [&] {
          SDL_RendererInfo info{};
          SDL_GetRendererInfo(target, &info);
          return !(info.flags & SDL_RENDERER_SOFTWARE); // without a GPU smooth scaling is slow
      }())
{}

SdlCanvas::~SdlCanvas()
{
    for (auto& [picture, shelf] : pictures) textures.drop(shelf, 0);
    for (auto& [hash, label] : labels) textures.drop(label.shelf, 0);
}

void SdlCanvas::draw(World& world, const WindowFit& fit)
{
    if (assets != &world.assets() || generation != world.assets().generation()) {
        for (auto& [picture, shelf] : pictures) textures.drop(shelf, 0);
        pictures.clear();
        assets = &world.assets();
        generation = assets->generation();
    }
    textures.nextFrame();
    soon.clear();
    textureBudget = texturedWindows * sizeof(Color) *
                    static_cast<std::size_t>(std::max(fit.width * fit.height, 720 * 1280));
    if (textures.frames() % (second / 2) == 0) dropOld();

    const bool isWorldSeen = !coversScreen(world.screen(), world.screenSize());
    SDL_RenderSetClipRect(renderer, nullptr);
    SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
    if (isWorldSeen || !fillsOutput(renderer, fit)) SDL_RenderClear(renderer);
    clips = {{fit.x, fit.y, fit.width, fit.height}};
    SDL_RenderSetClipRect(renderer, &clips.back());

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
    for (const std::int64_t age : {30 * second, 8 * second, 2 * second, second}) {
        for (auto& [picture, shelf] : pictures) textures.drop(shelf, age);
        if (textures.bytes() <= textureBudget) break;
    }
    std::erase_if(pictures, [](const auto& entry) { return entry.second.empty(); });
    if (textures.frames() % second == 0) assets->dropUnused(pictureBudget);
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
    const SDL_Rect& seen = clips.back();
    const int reach = around + (rotation == 0 ? 0 : area.width + area.height);
    return area.x - reach < seen.x + seen.w && area.x + area.width + reach > seen.x &&
           area.y - reach < seen.y + seen.h && area.y + area.height + reach > seen.y;
}

void SdlCanvas::picture(std::string_view name, const Place& place, const PictureLook& look)
{
    if (coverAhead) return;
    // What is still far away is painted when there is time.
    if (!assets->isPainted(name) && !isSeen(areaOf(place, {}, {}), 0, clips.front().h / 2)) {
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
    if (!seen && !isSeen(area, place.rotation, clips.front().h / 4)) return;
    if (look.coarse) {
        Color tint = look.tint;
        tint.a = alphaByte(place.alpha * static_cast<float>(tint.a) / 255);
        return fillStrips(renderer, picture.image, {area.x, area.y, area.width, area.height}, tint);
    }
    Textures::Shelf& shelf = pictures[&picture];
    if (!seen && !shelf.empty()) return textures.keep(shelf);
    if (!seen && textures.bytes() > 2 * textureBudget) return;

    TextureShape shape{area.width, area.height, {}};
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
        Image image = stretched(picture, shape.width, shape.height, scale);
        if (shape.kind.looks & Grey) image = inGrey(std::move(image));
        if (shape.kind.looks & Bright) image = brightened(std::move(image));
        if (shape.kind.looks & Mirrored) image = image.mirrored();
        if (shape.kind.looks & UpsideDown) image = upsideDown(image);
        return image;
    };
    if (!seen) {
        soon.emplace_back([this, &shelf, shape, make] { textures.find(shelf, shape, make); });
        return;
    }
    const Texture& texture = textures.find(shelf, shape, make);
    copy(texture, area, place, look.tint, look.fill, look.fillFrom);
}

void SdlCanvas::copy(const Texture& texture, const Area& area, const Place& place, Color tint, float fill,
                     int fillFrom)
{
    const std::uint8_t alpha = alphaByte(place.alpha * static_cast<float>(tint.a) / 255);
    SDL_SetTextureColorMod(texture.texture, tint.r, tint.g, tint.b);
    SDL_SetTextureAlphaMod(texture.texture, alpha);
    SDL_SetTextureBlendMode(texture.texture, texture.opaque && alpha == 255 && place.rotation == 0
                                                 ? SDL_BLENDMODE_NONE
                                                 : SDL_BLENDMODE_BLEND);

    using From = Sprite::FillFrom;
    const auto from = static_cast<From>(fillFrom);
    if (fill < 1 && from == From::Clockwise)
        return copyWedge(texture, area, {tint.r, tint.g, tint.b, alpha}, fill);
    const bool isAsMade = fill >= 1 && place.rotation == 0 && alpha == 255 && tint == rgb(0xffffff) &&
                          area.width == texture.width && area.height == texture.height;
    if (isAsMade && texture.middle.width > 0) return copyPanel(renderer, texture, area.x, area.y);
    SDL_Rect source{0, 0, texture.width, texture.height}, target{area.x, area.y, area.width, area.height};
    if (fill < 1) {
        const bool across = from == From::Left || from == From::Right;
        const bool atEnd = from == From::Right || from == From::Bottom;
        for (SDL_Rect* rect : {&source, &target}) {
            int& start = across ? rect->x : rect->y;
            int& extent = across ? rect->w : rect->h;
            const int shown = static_cast<int>(std::lround(static_cast<float>(extent) * fill));
            if (atEnd) start += extent - shown;
            extent = shown;
        }
        if (target.w <= 0 || target.h <= 0 || source.w <= 0 || source.h <= 0) return;
    }
    if (place.rotation == 0) {
        SDL_RenderCopy(renderer, texture.texture, &source, &target);
        return;
    }
    SDL_SetTextureScaleMode(texture.texture, SDL_ScaleModeLinear); // turned pixels need it, whatever it costs
    const SDL_FPoint pivot{area.pivotX - static_cast<float>(target.x - area.x),
                           area.pivotY - static_cast<float>(target.y - area.y)};
    const SDL_FRect exact{static_cast<float>(target.x), static_cast<float>(target.y),
                          static_cast<float>(target.w), static_cast<float>(target.h)};
    SDL_RenderCopyExF(renderer, texture.texture, &source, &exact, -place.rotation, &pivot, SDL_FLIP_NONE);
}

// A fan of triangles from the middle: from the top to the right, as a clock's hand goes.
void SdlCanvas::copyWedge(const Texture& texture, const Area& area, Color tint, float fill)
{
    const auto edge = [](float part) { // the point of the square's edge that the hand points at
        const float angle = part * 6.2831853f;
        const Vec2 way{std::sin(angle), -std::cos(angle)};
        return way * (0.5f / std::max(std::abs(way.x), std::abs(way.y)));
    };
    std::vector<SDL_Vertex> points;
    const auto add = [&](Vec2 point) {
        const SDL_FPoint part{point.x + 0.5f, point.y + 0.5f};
        points.push_back({{static_cast<float>(area.x) + part.x * static_cast<float>(area.width),
                           static_cast<float>(area.y) + part.y * static_cast<float>(area.height)},
                          {tint.r, tint.g, tint.b, tint.a},
                          part});
    };
    std::vector<int> order;
    Vec2 last = edge(0);
    for (const float corner : {0.125f, 0.375f, 0.625f, 0.875f, 1.0f}) {
        const Vec2 next = edge(std::min(corner, fill));
        for (const Vec2 point : {Vec2{}, last, next}) {
            order.push_back(static_cast<int>(points.size()));
            add(point);
        }
        last = next;
        if (fill <= corner) break;
    }
    SDL_RenderGeometry(renderer, texture.texture, points.data(), static_cast<int>(points.size()),
                       order.data(), static_cast<int>(order.size()));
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
        .emplace(hash, Words{std::string(words), style, room, fitted, measureText(words, fitted).x, {}})
        ->second;
}

void SdlCanvas::text(std::string_view words, const TextStyle& style, Vec2 room, const Place& place,
                     Color tint)
{
    const float scale =
        view.scale * view.unit * std::abs(place.scale.y); // screen pixels for one unit of type
    if (coverAhead || scale * style.size < 1) return;
    Words& label = find(words, style, room);

    // A label's texture is found by its scale alone; its size follows from the words.
    const int wanted = static_cast<int>(std::lround(scale * 500));
    const Texture& texture =
        textures.find(label.shelf, {wanted, 0, {}}, [&] { return drawText(words, label.fitted, scale); });
    const float growth = static_cast<float>(wanted) / static_cast<float>(texture.shape.width);
    const float width = static_cast<float>(texture.width) * growth,
                height = static_cast<float>(texture.height) * growth;

    // With a room the text lies within it, else it begins, ends or is centred at its place.
    float shift = 0;
    if (style.align != Align::Center) {
        const float free = room.x > 0 ? room.x / view.unit - label.width : -label.width;
        shift = (style.align == Align::Left ? -free : free) / 2 * scale;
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
    const std::uint8_t alpha = alphaByte(place.alpha * static_cast<float>(color.a) / 255);
    if (!isSeen(area, place.rotation) || alpha == 0) return;
    if (place.rotation == 0) {
        const SDL_Rect rect{area.x, area.y, area.width, area.height};
        SDL_SetRenderDrawBlendMode(renderer, alpha == 255 ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND);
        SDL_SetRenderDrawColor(renderer, color.r, color.g, color.b, alpha);
        SDL_RenderFillRect(renderer, &rect);
        return;
    }
    const float angle = -place.rotation * 3.14159265f / 180, cosine = std::cos(angle), sine = std::sin(angle);
    SDL_Vertex corners[4];
    for (int i = 0; i < 4; ++i) {
        const float x = (i == 1 || i == 2 ? area.pivotX : -area.pivotX),
                    y = (i >= 2 ? area.pivotY : -area.pivotY);
        corners[i] = {{static_cast<float>(area.x) + area.pivotX + x * cosine - y * sine,
                       static_cast<float>(area.y) + area.pivotY + x * sine + y * cosine},
                      {color.r, color.g, color.b, alpha},
                      {}};
    }
    constexpr int order[] = {0, 1, 2, 0, 2, 3};
    SDL_SetRenderDrawBlendMode(renderer, SDL_BLENDMODE_BLEND);
    SDL_RenderGeometry(renderer, nullptr, corners, 4, order, 6);
}

void SdlCanvas::clip(Vec2 size, const Place& place)
{
    const Area area = areaOf(place, size, {0.5f, 0.5f});
    const SDL_Rect rect{area.x, area.y, area.width, area.height};
    SDL_Rect shared{0, 0, 0, 0};
    if (!SDL_IntersectRect(&clips.back(), &rect, &shared))
        shared = {-10, -10, 1, 1}; // an empty one would mean: all
    clips.push_back(shared);
    SDL_RenderSetClipRect(renderer, &clips.back());
}

void SdlCanvas::unclip()
{
    clips.pop_back();
    SDL_RenderSetClipRect(renderer, &clips.back());
}
