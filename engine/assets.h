#pragma once
#include "engine/image.h"
#include "engine/life.h"
#include "engine/vec2.h"

#include <cstdint>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

// One pixel of the game's art covers this many screen units; a hundredth of that in the world.
constexpr float unitsPerPixel = 3;
constexpr float worldPerPixel = unitsPerPixel / 100;

// A painted sprite.
struct Picture
{
    Image image;
    Vec2 pivot{0.5f, 0.5f}; // the point that lies on the object's place: 0, 0 is bottom left, 1, 1 top right
    // Pixels at the left, right, top and bottom that keep their size when the picture is stretched; the
    // middle grows. All zero: the picture is scaled as a whole.
    struct Borders
    {
        int left = 0, right = 0, top = 0, bottom = 0;
        bool any() const { return left || right || top || bottom; }
    } borders;
    float units = unitsPerPixel; // screen units that one pixel covers
    bool guessed = false;        // made from the words of its name, not painted for it
};

struct ClipEvent
{
    int frame = 0;  // from 0
    int number = 0; // what the listener gets
};

// A named animation.
struct Clip
{
    std::vector<std::string> frames; // names of sprites
    float frameTime = 0.1f;
    bool loops = false;
    std::vector<ClipEvent> events;
    bool guessed = false;
    float length() const { return frameTime * static_cast<float>(frames.size()); }
};

// Sound as one channel of samples.
struct Samples
{
    std::vector<std::int16_t> data;
    int rate = 44'100; // samples a second
    bool loops = false;
    bool guessed = false;
};

// Where an answer came from: a file or a painter that knows the name, a painter's guess, or nobody.
enum class Origin { Painted, Guessed, Plain };

// Something that was asked for and that nobody has made.
struct Makeshift
{
    std::string_view kind; // "picture", "clip" or "sound"
    std::string name;
    Origin origin{};
    friend bool operator==(const Makeshift&, const Makeshift&) = default;
};

// Makes what no file holds. Every answer is optional: `false` means "not mine", and a plain figure is made
// instead.
class Painter
{
public:
    virtual ~Painter() = default;
    virtual bool sprite(std::string_view name, Picture& result) = 0;
    virtual bool clip(std::string_view name, Clip& result) = 0;
    virtual bool sound(std::string_view name, Samples& result) = 0;
    // Sees each clip before it is played, also a plain one: rules may hang on its end and its events.
    virtual void completeClip(std::string_view /*name*/, Origin, Clip&) {}
};

// Every sprite, clip and sound is asked for by name and always answered: by a file below assets/, else by the
// painter, else by a plain figure whose colours come from the name; that is logged once. A painter that
// doesn't know a name as it is written is asked for it in lower case; it may know both, so pictures and clips
// are kept as they are written. Answers are kept, but a picture's pixels only as long as `dropUnused` leaves
// them: ask for it anew in each frame. Sounds that nobody holds go by themselves when there are many.
class Assets : public Living
{
public:
    Assets(std::string folder = {}, std::shared_ptr<Painter> painter = {});

    const Picture& sprite(std::string_view name);
    const Clip& clip(std::string_view name);
    std::shared_ptr<const Samples> sound(std::string_view name);
    bool knowsSprite(std::string_view name); // a file or the painter has it

    Origin originOfSprite(std::string_view name);
    Origin originOfClip(std::string_view name); // at best that of its worst frame
    Origin originOfSound(std::string_view name);
    // What was guessed or plain among all that was asked for since the last call, each once.
    std::vector<Makeshift> takeMakeshifts();

    // Whoever knows what will be seen soon names it here, and it is painted between two frames.
    void prepare(std::string_view spriteName);
    void prepareClip(std::string_view name);
    bool paintNext(); // false when nothing waits
    bool isPainted(std::string_view spriteName) const;

    // Frees the pixels of the pictures that were asked for longest ago, until the rest fits into so many
    // bytes. What was asked for since the call before last stays. They are painted again when needed, at the
    // same address.
    void dropUnused(std::size_t budget);
    std::size_t pictureBytes() const;

    // Forgets the pictures whose names contain the text, because they show something else from now on.
    void forget(std::string_view part);
    // Grows when a picture was forgotten, so that copies elsewhere can be renewed.
    int generation() const { return changes; }

private:
    struct NameHash : std::hash<std::string_view>
    {
        using is_transparent = void;
    };
    template <class T>
    using Store = std::unordered_map<std::string, std::shared_ptr<T>, NameHash, std::equal_to<>>;

    template <class T> struct Kept
    {
        T value;
        Origin origin = Origin::Plain;
        bool noted = false; // it is among the makeshifts
        int lastUse = 0;    // the round in which it was asked for; of a sound: the call
    };
    Kept<Picture>& findSprite(std::string_view name);
    Kept<Clip>& findClip(std::string_view name);
    std::shared_ptr<Kept<Samples>> findSound(std::string_view name);
    void dropSilentSounds();
    template <class T> const T& handOut(Kept<T>& kept, std::string_view kind, std::string_view name);
    std::string file(std::string_view name, std::string_view ending) const; // empty: there is none

    std::string folder;
    std::shared_ptr<Painter> painter;
    Store<Kept<Picture>> sprites;
    Store<Kept<Clip>> clips;
    Store<Kept<Samples>> sounds;
    std::vector<Makeshift> makeshifts;
    std::mutex makeshiftsLock;       // sounds are asked for by a thread of their own
    std::deque<std::string> awaited; // sprites
    int changes = 0;
    int round = 0;       // calls of dropUnused
    int soundsAsked = 0; // calls of findSound
};
