#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>

class Assets;

// Plays sounds and one piece of music by name. This one is silent and remembers what it was asked for; the
// window's one makes it heard.
class Audio
{
public:
    virtual ~Audio() = default;
    void play(std::string_view sound); // unless sounds are off
    virtual void playAnyway(std::string_view sound);
    virtual void stop(std::string_view sound); // wherever it is still heard
    // One sound at a time can repeat until it is stopped; an empty name stops it.
    virtual void playLoop(std::string_view sound);
    // With `goesOn` it takes over where the piece before it is: for another arrangement of the same tune.
    virtual void playMusic(std::string_view piece, bool goesOn = false);
    virtual void stopMusic();
    // Silence, until every `true` has had its `false`. Sounds that are asked for meanwhile are dropped.
    virtual void pauseAll(bool value);
    void playMissed(); // the first of them: after an advert, the result that has opened behind it
    // The window opens the device once it is on screen, and closes it at the end.
    virtual void open() {}
    virtual void close() {}
    void setSoundOn(bool value); // off: nothing is heard but music, and what is played anyway

    const std::string& music() const { return piece; }
    const std::string& loop() const { return looped; }
    int timesPlayed(std::string_view sound) const;

protected:
    std::string piece, looped, missed;
    std::map<std::string, int, std::less<>> played;
    int pauses = 0;
    bool soundOn = true;
};

// Makes the game heard. Without a sound card the game goes on silent.
std::shared_ptr<Audio> makeAudio(std::shared_ptr<Assets> assets);
