#include "engine/assets.h"
#include "engine/audio.h"
#include "engine/log.h"
#include "engine/mixer.h"

#include <SDL.h>

#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <thread>
#include <utility>

namespace {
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
        if (!piece.empty()) post([this, name = piece] { mixer.playMusic(sound(name)); });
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

    void play(std::string_view name) override
    {
        Audio::play(name);
        if (soundOn) post([this, name = std::string(name)] { mixer.play(sound(name)); });
    }

    void stop(std::string_view name) override
    {
        Audio::stop(name);
        post([this, name = std::string(name)] { mixer.stop(sound(name)); });
    }

    void playLoop(std::string_view name) override
    {
        Audio::playLoop(name);
        post([this, name = looped] { mixer.playLoop(sound(name)); });
    }

    void playMusic(std::string_view name, bool goesOn) override
    {
        if (piece == name) return; // it plays on
        Audio::playMusic(name, goesOn);
        post([this, name = piece, goesOn] { mixer.playMusic(sound(name), goesOn); });
    }

    void stopMusic() override
    {
        Audio::stopMusic();
        post([this] { mixer.playMusic({}); });
    }

    void pauseAll(bool value) override
    {
        Audio::pauseAll(value);
        mixer.pause(pauses > 0);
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
        const SDL_AudioDeviceID device = openDevice();
        std::unique_lock lock(mutex);
        while (true) {
            wake.wait(lock, [this] { return ending || !tasks.empty(); });
            if (ending) break;
            const auto task = std::move(tasks.front());
            tasks.pop_front();
            lock.unlock();
            if (device) task();
            lock.lock();
        }
        lock.unlock();
        if (!device) return;
        SDL_CloseAudioDevice(device);
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    SDL_AudioDeviceID openDevice()
    {
        SDL_AudioSpec wanted{};
        wanted.freq = 44'100;
        wanted.format = AUDIO_S16SYS;
        wanted.channels = 1;
        wanted.samples = 512;
        wanted.userdata = &mixer;
        wanted.callback = [](void* mixer, Uint8* bytes, int size) {
            static_cast<Mixer*>(mixer)->mix(
                {reinterpret_cast<std::int16_t*>(bytes), static_cast<std::size_t>(size) / 2});
        };
        SDL_AudioDeviceID device = 0;
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
            device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
        if (device)
            SDL_PauseAudioDevice(device, 0);
        else
            logNote(std::string("the game is silent: ") + SDL_GetError());
        return device;
    }

    Mixer::Sound sound(const std::string& name)
    {
        return name.empty() ? Mixer::Sound() : assets->sound(name);
    }

    const std::shared_ptr<Assets> assets;
    Mixer mixer;
    std::thread worker;
    std::mutex mutex;
    std::condition_variable wake;
    std::deque<std::function<void()>> tasks;
    bool ending = false;
};
}

std::shared_ptr<Audio> makeAudio(std::shared_ptr<Assets> assets)
{
    return std::make_shared<SdlAudio>(std::move(assets));
}
