#include "engine/assets.h"

#include "engine/log.h"

#include <SDL_image.h>

#include <algorithm>
#include <cmath>
#include <cstring>
#include <filesystem>
#include <utility>

namespace {
constexpr int samplesPerSecond = 44'100;

char lower(char c) { return c >= 'A' && c <= 'Z' ? static_cast<char>(c + 32) : c; }

std::string lower(std::string_view name)
{
    std::string result(name);
    std::ranges::transform(result, result.begin(), [](char c) { return lower(c); });
    return result;
}

std::size_t bytesOf(const Picture& picture)
{
    return static_cast<std::size_t>(picture.image.width() * picture.image.height()) * sizeof(Color);
}

bool readPicture(const std::string& path, Image& result)
{
    SDL_Surface* file = IMG_Load(path.c_str());
    SDL_Surface* surface = file ? SDL_ConvertSurfaceFormat(file, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
    SDL_FreeSurface(file);
    if (!surface) return false;
    result = Image(surface->w, surface->h);
    for (int y = 0; y < surface->h; ++y)
        std::memcpy(result.data() + static_cast<std::ptrdiff_t>(y) * surface->w,
                    static_cast<const char*>(surface->pixels) +
                        static_cast<std::ptrdiff_t>(y) * surface->pitch,
                    static_cast<std::size_t>(surface->w) * sizeof(Color));
    SDL_FreeSurface(surface);
    return true;
}

bool readSound(const std::string& path, Samples& result)
{
    SDL_AudioSpec format;
    Uint8* data = nullptr;
    Uint32 size = 0;
    if (!SDL_LoadWAV(path.c_str(), &format, &data, &size)) return false;
    SDL_AudioStream* stream =
        SDL_NewAudioStream(format.format, format.channels, format.freq, AUDIO_S16SYS, 1, format.freq);
    const bool read = stream && SDL_AudioStreamPut(stream, data, static_cast<int>(size)) == 0 &&
                      SDL_AudioStreamFlush(stream) == 0;
    if (read) {
        result.rate = format.freq;
        result.data.resize(static_cast<std::size_t>(SDL_AudioStreamAvailable(stream)) / 2);
        SDL_AudioStreamGet(stream, result.data.data(), static_cast<int>(result.data.size() * 2));
    }
    SDL_FreeAudioStream(stream);
    SDL_FreeWAV(data);
    return read;
}

std::uint32_t numberFor(std::string_view name)
{
    std::uint32_t number = 2'166'136'261u;
    for (const char c : name) number = (number ^ static_cast<std::uint8_t>(lower(c))) * 16'777'619u;
    return number;
}

// A rounded token with light from the top left, which also stretches to a panel.
Picture plainPicture(std::string_view name)
{
    struct Tones
    {
        std::uint32_t light, base, dark;
    };
    constexpr Tones tones[] = {
        {0xff8f78, 0xe33f40, 0xaa2845}, {0xffc870, 0xf88f30, 0xcd5a28}, {0xffec90, 0xf3b930, 0xc07b26},
        {0x9fe567, 0x4fb54c, 0x2e7f4b}, {0x7eead8, 0x34b5ac, 0x237d8d}, {0x74bcfa, 0x3c82e4, 0x2c58b8},
        {0xc9a0f4, 0x8e58d0, 0x613b9e}, {0xffd0e0, 0xfc8db8, 0xd25892}, {0xddab6c, 0xb37642, 0x804a31}};
    const std::uint32_t number = numberFor(name);
    const Tones& outside = tones[number % std::size(tones)];
    const Tones& inside = tones[(number / 16 + 1) % std::size(tones)];

    constexpr int size = 20, last = size - 1;
    Image image(size, size, rgb(0x2a1b2e));
    image.fillRect(1, 1, size - 2, size - 2, rgb(outside.dark));
    image.fillRect(1, 1, size - 3, size - 3, rgb(outside.light));
    image.fillRect(2, 2, size - 4, size - 4, rgb(outside.base));
    image.fillRect(4, 4, size - 8, size - 8, rgb(inside.base));
    for (const int x : {0, last})
        for (const int y : {0, last}) image.set(x, y, {0, 0, 0, 0});
    return {.image = std::move(image), .borders = {5, 5, 5, 5}};
}

Samples plainSound(std::string_view name)
{
    const double pitch = 330 * std::exp2(numberFor(name) % 12 / 12.0);
    constexpr int length = samplesPerSecond / 12;
    Samples result;
    for (int i = 0; i < length; ++i) {
        const double fading = 1 - static_cast<double>(i) / length;
        result.data.push_back(static_cast<std::int16_t>(7000 * fading * fading *
                                                        std::sin(i * pitch * 6.283185 / samplesPerSecond)));
    }
    return result;
}

// A clip without art shows the one picture of its name for half a second.
Clip plainClip(const std::string& name)
{
    return {.frames = std::vector<std::string>(10, name), .frameTime = 0.05f, .loops = false, .events = {}};
}
}

// Asks a painter for a name as it is written, then in lower case.
template <class Result>
static bool paint(Painter* painter, bool (Painter::*make)(std::string_view, Result&), std::string_view name,
                  const std::string& plainName, Result& result)
{
    if (!painter) return false;
    return (painter->*make)(name, result) || (name != plainName && (painter->*make)(plainName, result));
}

Assets::Assets(std::string folder, std::shared_ptr<Painter> painter)
    : folder(std::move(folder)), painter(std::move(painter))
{}

std::string Assets::file(std::string_view name, std::string_view ending) const
{
    if (folder.empty() || name.empty() || name.find("..") != name.npos) return {};
    std::string path = folder + '/' + std::string(name) + std::string(ending);
    std::error_code missing;
    return std::filesystem::is_regular_file(path, missing) ? path : std::string();
}

Assets::Kept<Picture>& Assets::findSprite(std::string_view name)
{
    auto known = sprites.find(name);
    if (known == sprites.end()) known = sprites.emplace(name, std::make_unique<Kept<Picture>>()).first;
    Kept<Picture>* kept = known->second.get();
    kept->lastUse = round;
    if (bytesOf(kept->value) > 0) return *kept;

    const std::string plainName = lower(name);
    Picture picture;
    kept->origin = Origin::Plain;
    if (paint(painter.get(), &Painter::sprite, name, plainName, picture) && picture.image.width() > 0)
        kept->origin = picture.guessed ? Origin::Guessed : Origin::Painted;
    if (const std::string path = file(plainName, ".png"); !path.empty()) {
        if (readPicture(path, picture.image))
            kept->origin = Origin::Painted;
        else
            logOnce("the picture " + path + " can't be read; a painted one takes its place");
    }
    kept->value = kept->origin == Origin::Plain ? plainPicture(plainName) : std::move(picture);
    return *kept;
}

bool Assets::isPainted(std::string_view spriteName) const
{
    const auto known = sprites.find(spriteName);
    return known != sprites.end() && bytesOf(known->second->value) > 0;
}

std::size_t Assets::pictureBytes() const
{
    std::size_t sum = 0;
    for (const auto& [name, kept] : sprites) sum += bytesOf(kept->value);
    return sum;
}

void Assets::dropUnused(std::size_t budget)
{
    ++round;
    std::size_t bytes = pictureBytes();
    if (bytes <= budget) return;
    std::vector<Kept<Picture>*> unused;
    for (const auto& [name, kept] : sprites)
        if (kept->lastUse < round - 2 && bytesOf(kept->value) > 0) unused.push_back(kept.get());
    std::ranges::sort(unused, {}, &Kept<Picture>::lastUse);
    for (Kept<Picture>* kept : unused) {
        if (bytes <= budget) return;
        bytes -= bytesOf(kept->value);
        kept->value.image = Image();
    }
}

// Music is most of it: the last few pieces stay at hand.
void Assets::dropSilentSounds()
{
    constexpr std::size_t budget = 12 << 20; // bytes
    std::size_t bytes = 0;
    std::vector<Store<Kept<Samples>>::iterator> silent;
    for (auto sound = sounds.begin(); sound != sounds.end(); ++sound) {
        bytes += sound->second->value.data.size() * sizeof(std::int16_t);
        if (sound->second.use_count() == 1) silent.push_back(sound);
    }
    if (bytes <= budget) return;
    std::ranges::sort(silent, {}, [](const auto& sound) { return sound->second->lastUse; });
    for (const auto& sound : silent) {
        if (bytes <= budget) return;
        bytes -= sound->second->value.data.size() * sizeof(std::int16_t);
        sounds.erase(sound);
    }
}

template <class T> const T& Assets::handOut(Kept<T>& kept, std::string_view kind, std::string_view name)
{
    if (kept.origin == Origin::Painted || kept.noted) return kept.value;
    kept.noted = true;
    const std::lock_guard lock(makeshiftsLock);
    makeshifts.push_back({kind, std::string(name), kept.origin});
    // A plain clip shows the picture of its name, and that tells if it is missing.
    if (kept.origin == Origin::Plain && kind != "clip")
        logOnce("no " + std::string(kind) + " is called '" + std::string(name) + "'");
    return kept.value;
}

const Picture& Assets::sprite(std::string_view name) { return handOut(findSprite(name), "picture", name); }
const Clip& Assets::clip(std::string_view name) { return handOut(findClip(name), "clip", name); }
std::shared_ptr<const Samples> Assets::sound(std::string_view name)
{
    const auto kept = findSound(name);
    return {kept, &handOut(*kept, "sound", name)};
}

bool Assets::knowsSprite(std::string_view name) { return originOfSprite(name) != Origin::Plain; }

Origin Assets::originOfSprite(std::string_view name) { return findSprite(name).origin; }
Origin Assets::originOfSound(std::string_view name) { return findSound(name)->origin; }

Origin Assets::originOfClip(std::string_view name)
{
    const Kept<Clip>& kept = findClip(name);
    Origin worst = kept.origin;
    for (const std::string& frame : kept.value.frames) worst = std::max(worst, originOfSprite(frame));
    return worst;
}

std::vector<Makeshift> Assets::takeMakeshifts()
{
    const std::lock_guard lock(makeshiftsLock);
    for (const Makeshift& makeshift : makeshifts) {
        if (makeshift.kind == "picture")
            findSprite(makeshift.name).noted = false;
        else if (makeshift.kind == "clip")
            findClip(makeshift.name).noted = false;
        else
            findSound(makeshift.name)->noted = false;
    }
    return std::exchange(makeshifts, {});
}

void Assets::prepare(std::string_view spriteName)
{
    if (isPainted(spriteName))
        findSprite(spriteName); // counts as a use
    else if (std::ranges::find(awaited, spriteName) == awaited.end())
        awaited.emplace_back(spriteName);
}

void Assets::prepareClip(std::string_view name)
{
    for (const std::string& frame : clip(name).frames) prepare(frame);
}

bool Assets::paintNext()
{
    if (awaited.empty()) return false;
    findSprite(awaited.front());
    awaited.pop_front();
    return true;
}

Assets::Kept<Clip>& Assets::findClip(std::string_view name)
{
    if (const auto known = clips.find(name); known != clips.end()) return *known->second;
    const std::string plainName = lower(name);
    auto kept = std::make_unique<Kept<Clip>>();
    Clip& clip = kept->value;
    if (paint(painter.get(), &Painter::clip, name, plainName, clip) && !clip.frames.empty())
        kept->origin = clip.guessed ? Origin::Guessed : Origin::Painted;
    else
        clip = plainClip(plainName);
    if (painter) painter->completeClip(plainName, kept->origin, clip);
    return *clips.emplace(name, std::move(kept)).first->second;
}

std::shared_ptr<Assets::Kept<Samples>> Assets::findSound(std::string_view name)
{
    ++soundsAsked;
    const std::string plainName = lower(name);
    if (const auto known = sounds.find(plainName); known != sounds.end()) {
        known->second->lastUse = soundsAsked;
        return known->second;
    }
    dropSilentSounds();
    auto kept = std::make_shared<Kept<Samples>>();
    kept->lastUse = soundsAsked;
    Samples& sound = kept->value;
    const std::string path = file(plainName, ".wav");
    bool found = !path.empty() && readSound(path, sound);
    if (!path.empty() && !found) logOnce("the sound " + path + " can't be read; a made one takes its place");
    if (!found) found = paint(painter.get(), &Painter::sound, name, plainName, sound) && !sound.data.empty();
    if (found)
        kept->origin = sound.guessed ? Origin::Guessed : Origin::Painted;
    else
        sound = plainSound(plainName);
    return sounds[plainName] = std::move(kept);
}

void Assets::forget(std::string_view part)
{
    if (std::erase_if(sprites,
                      [&](const auto& entry) { return entry.first.find(part) != std::string::npos; }))
        ++changes;
}
