#include "engine/font.h"

#include "engine/log.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <string>

namespace {
constexpr int measuringSize = 200;
constexpr std::size_t mostGlyphs = 2000; // some 4 MB

struct FontFile
{
    std::string path;
    int index = 0; // of the face in a collection
};

FontFile findFont(HanForms forms)
{
    if (const char* chosen = std::getenv("VANTREL_FONT"); chosen && *chosen) return {chosen, 0};
    constexpr const char* regions[] = {"KR", "JP", "SC", "TC"};
    const std::string question = std::string("fc-match -f '%{index} %{file}' 'Noto Sans CJK ") +
                                 regions[static_cast<std::size_t>(forms)] + ":bold' 2>/dev/null";
    FontFile file;
    if (FILE* answer = popen(question.c_str(), "r")) {
        char path[1024] = "";
        if (std::fscanf(answer, "%d %1023[^\n]", &file.index, path) == 2) file.path = path;
        pclose(answer);
    }
    return file;
}

// Thickens a shape by a disc. The disc reaches further down than up: letters stand on a small edge, like the
// buttons.
Glyph thickened(const Glyph& inner, float radius)
{
    const float edge = radius * 0.5f;
    const int up = static_cast<int>(std::ceil(radius)), down = static_cast<int>(std::ceil(radius + edge));
    Glyph outer{inner.left - up, inner.top + up, inner.width + 2 * up, inner.height + up + down, {}};
    outer.cover.resize(static_cast<std::size_t>(outer.width) * static_cast<std::size_t>(outer.height));
    for (int dy = -up; dy <= down; ++dy)
        for (int dx = -up; dx <= up; ++dx) {
            const float beyond =
                std::max(0.0f, static_cast<float>(dy) - edge); // the disc slides down by the edge
            const float distance =
                std::hypot(static_cast<float>(dx), dy < 0 ? static_cast<float>(dy) : beyond);
            const int weight = static_cast<int>(std::clamp(radius + 1 - distance, 0.0f, 1.0f) * 256);
            if (weight == 0) continue;
            for (int y = 0; y < inner.height; ++y) {
                const std::uint8_t* from = &inner.cover[static_cast<std::size_t>(y * inner.width)];
                std::uint8_t* to =
                    &outer.cover[static_cast<std::size_t>((y + up + dy) * outer.width + up + dx)];
                for (int x = 0; x < inner.width; ++x)
                    to[x] = std::max(to[x], static_cast<std::uint8_t>(from[x] * weight >> 8));
            }
        }
    return outer;
}
}

Font& Font::shared()
{
    // Never freed: labels may still be measured while the process ends.
    static Font* font = new Font;
    return *font;
}

void Font::setHanForms(HanForms forms) { wantedForms = forms; }

Font::Font()
{
    if (TTF_Init() == 0)
        open();
    else
        logError(std::string("text can't be drawn: ") + TTF_GetError());
}

void Font::open()
{
    forms = wantedForms;
    const FontFile file = findFont(forms);
    TTF_Font* font = TTF_OpenFontIndex(file.path.c_str(), measuringSize, file.index);
    const std::string advice = "install fonts-noto-cjk, or name a font file in VANTREL_FONT";
    if (!font) {
        logError("no font was found: " + advice);
        return;
    }
    if (!TTF_GlyphIsProvided32(font, U'가')) logNote("the font has no Korean letters: " + advice);
    if (face) TTF_CloseFont(face);
    face = font;
    glyphs.clear();
    faceSize = measuringSize;
    TTF_SetFontHinting(face, TTF_HINTING_NONE);
}

void Font::setSize(int pixels)
{
    if (pixels != faceSize) TTF_SetFontSize(face, faceSize = pixels);
}

float Font::advance(char32_t letter)
{
    const auto [place, isNew] = advances.try_emplace(letter, letter < 0x1100 ? 0.6f : 1.0f);
    if (!isNew || !face) return place->second;
    int width = 0;
    setSize(measuringSize);
    if (TTF_GlyphMetrics32(face, letter, nullptr, nullptr, nullptr, nullptr, &width) == 0)
        place->second = static_cast<float>(width) / measuringSize;
    return place->second;
}

const Glyph& Font::glyph(char32_t letter, int size, float outline)
{
    if (face && forms != wantedForms) open();
    // Outlines differ by quarters of a pixel.
    const auto quarters = static_cast<std::uint64_t>(std::lround(outline * 4));
    const std::uint64_t key = letter | static_cast<std::uint64_t>(size) << 24 | quarters << 44;
    if (const auto known = glyphs.find(key); known != glyphs.end()) return known->second;
    if (glyphs.size() >= mostGlyphs) glyphs.clear();
    return glyphs[key] = quarters ? thickened(render(letter, size), static_cast<float>(quarters) / 4)
                                  : render(letter, size);
}

Glyph Font::render(char32_t letter, int size)
{
    Glyph result;
    if (!face || size <= 0) return result;
    setSize(size);
    int left = 0;
    if (TTF_GlyphMetrics32(face, letter, &left, nullptr, nullptr, nullptr, nullptr) != 0) return result;
    SDL_Surface* surface = TTF_RenderGlyph32_Blended(face, letter, {255, 255, 255, 255});
    if (!surface) return result;

    // The surface is as high as a line; only the rows and columns with ink are kept.
    const auto alpha = [&](int x, int y) {
        const auto* row = static_cast<const std::uint8_t*>(surface->pixels) + y * surface->pitch;
        return static_cast<std::uint8_t>(reinterpret_cast<const std::uint32_t*>(row)[x] >> 24);
    };
    int fromX = surface->w, toX = 0, fromY = surface->h, toY = 0;
    for (int y = 0; y < surface->h; ++y)
        for (int x = 0; x < surface->w; ++x)
            if (alpha(x, y)) {
                fromX = std::min(fromX, x), toX = std::max(toX, x + 1);
                fromY = std::min(fromY, y), toY = std::max(toY, y + 1);
            }
    if (fromX < toX) {
        result = {fromX + std::min(left, 0), TTF_FontAscent(face) - fromY, toX - fromX, toY - fromY, {}};
        for (int y = fromY; y < toY; ++y)
            for (int x = fromX; x < toX; ++x) result.cover.push_back(alpha(x, y));
    }
    SDL_FreeSurface(surface);
    return result;
}
