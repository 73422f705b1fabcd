#include "engine/assets.h"
#include "engine/audio.h"
#include "engine/log.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <array>
#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>
#include <unordered_map>
#include <utility>
#include <vector>

namespace {
constexpr int samplesPerSecond = 44'100;
constexpr int soundChannels = 16;
constexpr int musicChannels = 2; // the old piece fades while the new one begins
constexpr int loopChannel = musicChannels, reservedChannels = loopChannel + 1;
constexpr std::size_t keptPieces = 3, soundBudget = 3 << 20; // in bytes, of all that isn't music
constexpr int fadeMilliseconds = 200;
constexpr int musicVolume = MIX_MAX_VOLUME * 6 / 10;

std::string inLowerCase(std::string name)
{
    for (char& letter : name) letter = static_cast<char>(SDL_tolower(letter));
    return name;
}

// Everything that touches the device or makes a sound runs on a thread of its own, in the order of the calls,
// so that neither holds up a frame.
class SdlAudio : public Audio
{
public:
    explicit SdlAudio(std::shared_ptr<Assets> assets) : assets(std::move(assets)) {}
    ~SdlAudio() override { close(); }

    void open() override
    {
        if (worker.joinable()) return;
        ending = false;
        worker = std::thread([this] { work(); });
        if (!piece.empty()) post([this, name = piece, loops = pieceLoops] { startMusic(name, loops); });
    }

    void close() override
    {
        if (!worker.joinable()) return;
        {
            const std::lock_guard lock(mutex);
            ending = true;
        }
        wake.notify_one();
        worker.join();
        tasks.clear();
    }

    void play(std::string_view sound, float volume) override
    {
        Audio::play(sound, volume);
        if (soundOn && worker.joinable())
            post([this, name = std::string(sound), volume] { playSound(name, volume); });
    }

    void stop(std::string_view sound) override
    {
        Audio::stop(sound);
        post([this, name = std::string(sound)] {
            for (int channel = reservedChannels; channel < reservedChannels + soundChannels; ++channel)
                if (Mix_GetChunk(channel) == chunk(name)) Mix_HaltChannel(channel);
        });
    }

    void playLoop(std::string_view sound) override
    {
        Audio::playLoop(sound);
        post([this, name = looped] {
            Mix_HaltChannel(loopChannel);
            if (!name.empty()) Mix_PlayChannel(loopChannel, chunk(name), -1);
        });
    }

    void playMusic(std::string_view name, bool loops, bool goesOn) override
    {
        if (piece == name && loops) return; // it plays on
        Audio::playMusic(name, loops, goesOn);
        pieceLoops = loops;
        post([this, name = std::string(name), loops, goesOn] { startMusic(name, loops, goesOn); });
    }

    void stopMusic() override
    {
        Audio::stopMusic();
        post([this] { startMusic({}, false); });
    }

    void pauseAll(bool value) override
    {
        post([this, value] {
            value ? Mix_Pause(-1) : Mix_Resume(-1);
            const Uint64 now = SDL_GetTicks64();
            if (value && !pausedAt) pausedAt = now;
            if (!value && pausedAt) musicStarted += now - std::exchange(pausedAt, 0);
        });
    }

private:
    void post(std::function<void()> task)
    {
        if (!worker.joinable()) return;
        {
            const std::lock_guard lock(mutex);
            tasks.push_back(std::move(task));
        }
        wake.notify_one();
    }

    void work()
    {
        const bool isOpen = openDevice();
        std::unique_lock lock(mutex);
        while (true) {
            wake.wait(lock, [this] { return ending || !tasks.empty(); });
            if (ending) break;
            const auto task = std::move(tasks.front());
            tasks.pop_front();
            lock.unlock();
            if (isOpen) task();
            lock.lock();
        }
        lock.unlock();
        if (!isOpen) return;
        Mix_HaltChannel(-1);
        Mix_CloseAudio();
        chunks.clear();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    static bool openDevice()
    {
        // One channel, as the samples are: they are played as they lie in memory.
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
            Mix_OpenAudioDevice(samplesPerSecond, AUDIO_S16SYS, 1, 512, nullptr, 0) != 0) {
            logNote(std::string("the game is silent: ") + SDL_GetError());
            return false;
        }
        Mix_AllocateChannels(reservedChannels + soundChannels);
        Mix_ReserveChannels(reservedChannels);
        return true;
    }

    Mix_Chunk* chunk(const std::string& name)
    {
        const auto [place, isNew] = chunks.try_emplace(inLowerCase(name)); // as the assets know it
        Mix_Chunk& made = place->second;
        if (isNew) {
            const Samples& samples = assets->sound(name);
            made.allocated = 0;
            made.abuf = reinterpret_cast<Uint8*>(const_cast<std::int16_t*>(samples.data.data()));
            made.alen = static_cast<Uint32>(samples.data.size() * 2);
            made.volume = MIX_MAX_VOLUME;
        }
        return &made;
    }

    // When there are too many; a sound is soon made again.
    void forgetSilentSounds()
    {
        std::size_t bytes = 0;
        for (const auto& [name, made] : chunks) bytes += made.alen;
        if (bytes <= soundBudget) return;
        std::erase_if(chunks, [this](const auto& entry) {
            const auto& [name, made] = entry;
            for (int channel = 0; channel < reservedChannels + soundChannels; ++channel)
                if (Mix_Playing(channel) && Mix_GetChunk(channel)->abuf == made.abuf) return false;
            assets->forgetSound(name);
            return true;
        });
    }

    void playSound(const std::string& name, float volume)
    {
        if (!chunks.contains(inLowerCase(name))) forgetSilentSounds();
        const int channel = Mix_PlayChannel(-1, chunk(name), 0);
        if (channel < 0) return;
        Mix_Volume(channel, static_cast<int>(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME));
        if (pausedAt) Mix_Pause(channel); // it waits with the others
    }

    void startMusic(const std::string& name, bool loops, bool goesOn = false)
    {
        Mix_FadeOutChannel(musicChannel, fadeMilliseconds);
        if (name.empty()) {
            musicLength = 0;
            return;
        }
        musicChannel = 1 - musicChannel;
        Mix_HaltChannel(musicChannel);
        Mix_Volume(musicChannel, musicVolume);
        const Samples& samples = assets->sound(name);
        Mix_FadeInChannel(musicChannel, turned(samples, goesOn ? musicPart() : 0), loops ? -1 : 0,
                          fadeMilliseconds);
        keepOnlyRecent(name);
    }

    // A piece takes megabytes, and the device plays a copy. Those of lobby, run and result stay at hand.
    void keepOnlyRecent(const std::string& name)
    {
        std::erase(recentPieces, name);
        recentPieces.push_back(name);
        if (recentPieces.size() <= keptPieces) return;
        if (!chunks.contains(inLowerCase(recentPieces.front()))) assets->forgetSound(recentPieces.front());
        recentPieces.pop_front();
    }

    // How much of the current piece has been heard, 0…1.
    double musicPart() const
    {
        if (musicLength == 0) return 0;
        const auto heard = (SDL_GetTicks64() - musicStarted) * samplesPerSecond / 1000;
        return static_cast<double>(heard % musicLength) / static_cast<double>(musicLength);
    }

    // The device can only start a piece at its beginning, so the samples are turned to begin elsewhere.
    Mix_Chunk* turned(const Samples& samples, double part)
    {
        const std::size_t length = samples.data.size();
        const auto place = static_cast<std::size_t>(part * static_cast<double>(length));
        musicLength = length;
        musicStarted = SDL_GetTicks64() - place * 1000 / samplesPerSecond;
        Turned& made = pieces[static_cast<std::size_t>(musicChannel)];
        made.data = std::vector<std::int16_t>(length);
        std::ranges::rotate_copy(samples.data, samples.data.begin() + static_cast<std::ptrdiff_t>(place),
                                 made.data.begin());
        made.chunk = {.allocated = 0,
                      .abuf = reinterpret_cast<Uint8*>(made.data.data()),
                      .alen = static_cast<Uint32>(length * 2),
                      .volume = MIX_MAX_VOLUME};
        return &made.chunk;
    }

    const std::shared_ptr<Assets> assets;
    std::thread worker;
    std::mutex mutex;
    std::condition_variable wake;
    std::deque<std::function<void()>> tasks;
    bool ending = false;
    bool pieceLoops = false;

    // Of the thread.
    std::unordered_map<std::string, Mix_Chunk> chunks;
    struct Turned
    {
        std::vector<std::int16_t> data;
        Mix_Chunk chunk{};
    };
    std::array<Turned, musicChannels> pieces;
    std::deque<std::string> recentPieces;
    std::size_t musicLength = 0;
    Uint64 musicStarted = 0, pausedAt = 0;
    int musicChannel = 0;
};
}

std::shared_ptr<Audio> makeAudio(std::shared_ptr<Assets> assets)
{
    return std::make_shared<SdlAudio>(std::move(assets));
}
