#pragma once
#include "engine/object.h"
#include "engine/random.h"

#include <array>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

class Assets;
class Audio;
class Clock;
class Input;
class Preferences;
class Tweens;

// The game advances in steps of 1/60 s, whatever the display does.
constexpr float frameSeconds = 1.0f / 60.0f;
constexpr float fixedStepSeconds = 0.02f;

struct Time
{
    float scale = 1;     // 0 stops frames' time, fixed steps, delays and routines
    bool rests = false;  // the next step takes no time; asked for anew in each
    float delta = 0;     // scaled seconds of this frame
    float realDelta = 0; // the same, unscaled
    double now = 0;      // scaled seconds since the start
    double realNow = 0;
    std::int64_t frame = 0;
};

// What looks at the stage: everything under stage() is seen from its place, enlarged by its zoom.
struct Camera
{
    Vec2 position;
    float zoom = 1;
};

// What the surroundings give to the game; a test gives its own.
struct Surroundings
{
    std::shared_ptr<Clock> clock; // the machine's, when unset
    std::uint64_t seed = 0;       // 0: a different one each time
    std::shared_ptr<Audio> audio; // silent, when unset
    std::shared_ptr<Assets> assets;
    std::shared_ptr<Preferences> preferences; // kept in memory only, when unset
};

// One running game: the objects, their time and what they share. There is one at a time, and everything runs
// on the thread that made it.
class World
{
public:
    explicit World(Surroundings surroundings = {});
    ~World();
    static World& current();
    static bool exists();

    Time time;
    Camera camera;         // watches the stage
    Camera backdropCamera; // only its zoom counts
    Random random;
    Clock& clock() const { return *surroundings.clock; }
    Audio& audio() const { return *surroundings.audio; }
    Assets& assets() const { return *surroundings.assets; }
    Preferences& preferences() const { return *surroundings.preferences; }
    Input& input() const { return *inputs; }
    Tweens& tweens() const { return *movers; }

    // The roots, from back to front. Backdrop and stage are measured in world units, of which about 7.2
    // by 12.8 are seen: the backdrop from the window's bottom left corner, the stage around the camera. The
    // screen has 720 by 1280 units or more, with its origin in the centre. What is kept survives the loading
    // of a scene and isn't drawn.
    Object& backdrop() const { return *backdropRoot; }
    Object& stage() const { return *stageRoot; }
    Object& screen() const { return *screenRoot; }
    Object& kept() const { return *keptRoot; }

    // Size of the visible screen in its units: 720 × 1280, longer in one direction when the window's shape
    // differs.
    Vec2 screenSize() const { return visible; }
    void setWindowShape(int width, int height);

    // One step of 1/60 s.
    void step();

    // At the end of this frame everything but what is kept goes, then `build` makes the new scene.
    void loadScene(std::function<void(World&)> build);

    // The first component of a kind, wherever it is.
    template <class T> T* find() const
    {
        for (Object* root : roots())
            if (T* found = root->getBelow<T>()) return found;
        return nullptr;
    }
    Object* findObject(std::string_view name) const;

    // Runs one step of a component; an exception is logged with the component's name, and the game goes on.
    void guard(const Component& component, const char* step, const std::function<void()>& work);
    void guard(const char* step, const std::function<void()>& work); // of nobody in particular
    // Called after such an error.
    std::function<void()> onError;

private:
    friend class Object;
    friend class Component;
    struct Task;

    std::array<Object*, 4> roots() const
    {
        return {backdropRoot.get(), stageRoot.get(), screenRoot.get(), keptRoot.get()};
    }

    Running start(Component& owner, Routine routine);
    Running delay(Component& owner, float time, bool real, Callback<> work);
    void stopTask(std::uint64_t id);
    bool hasTask(std::uint64_t id) const;
    void endRoutinesOf(const Component& component);
    void runTasks(Wait::Kind kind);
    void resume(Task& task, const Component& owner);
    void callStarted();
    void removeDying();
    void report(const std::string& where, const std::exception& error) const;
    void remove(Object& object);

    Surroundings surroundings;
    std::unique_ptr<Input> inputs;
    std::unique_ptr<Tweens> movers;
    std::unique_ptr<Object> backdropRoot, stageRoot, screenRoot, keptRoot;
    Vec2 visible{720, 1280};
    std::vector<Ref<Component>> starting, frames, fixedSteps, lateFrames;
    std::vector<std::unique_ptr<Task>> tasks;
    std::vector<Ref<Object>> dying;
    std::function<void(World&)> nextScene;
    std::uint64_t lastTask = 0;
    float fixedTime = 0;
};
