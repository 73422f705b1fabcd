/*
 * Drives a game in steps of constant length. A step advances both clocks, starts new components,
 * then runs fixed steps, frames, ended movements and late frames, and resumes waiting routines
 * after the fixed steps, after the frames and at the end. Deletion and the change of scene come
 * last, when the loops over components are over. Routines and delayed calls share one list of
 * tasks; stopping one merely marks it, and the list is cleared at the frame's end. Calls into
 * components pass through guard, so that a standard exception is logged and the step goes on.
 */
#include "engine/world.h"

#include "engine/assets.h"
#include "engine/audio.h"
#include "engine/clock.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/preferences.h"
#include "engine/tween.h"

#include <algorithm>
#include <cxxabi.h>
#include <random>
#include <typeinfo>

namespace {
World* theWorld = nullptr;

std::string typeName(const Component& component)
{
    int status = 0;
    // The demangler allocates its text with malloc, hence std::free. It gives null when it fails,
    // and then the raw name is used.
    const std::unique_ptr<char, void (*)(void*)> text(
        abi::__cxa_demangle(typeid(component).name(), nullptr, nullptr, &status), std::free);
    return text ? text.get() : typeid(component).name();
}
}

// Something that goes on later: a routine between two waits, or a delayed call.
struct World::Task
{
    std::uint64_t id = 0;
    Ref<Component> owner;
    std::coroutine_handle<Routine::promise_type> routine;
    Callback<> work; // of a delayed call
    Wait wait;
    double due = 0;
    // An ended task stays in the list until the frame's end, and while it is running it isn't
    // erased, since a coroutine must not be destroyed in the middle of its own run.
    bool ended = false, running = false;

    Task() = default;
    Task(const Task&) = delete;
    ~Task()
    {
        // The task owns the coroutine's frame. That is why it can't be copied: two owners would
        // destroy it twice.
        if (routine) routine.destroy();
    }
};

World::World(Surroundings given) : surroundings(std::move(given))
{
    theWorld = this;
    if (!surroundings.clock) surroundings.clock = std::make_shared<Clock>();
    if (!surroundings.audio) surroundings.audio = std::make_shared<Audio>();
    if (!surroundings.assets) surroundings.assets = std::make_shared<Assets>();
    if (!surroundings.preferences) surroundings.preferences = std::make_shared<Preferences>();
    random.reseed(surroundings.seed ? surroundings.seed : std::random_device{}());
    inputs = std::make_unique<Input>(*this);
    movers = std::make_unique<Tweens>();
    backdropRoot = std::make_unique<Object>(*this, "backdrop");
    stageRoot = std::make_unique<Object>(*this, "stage");
    screenRoot = std::make_unique<Object>(*this, "screen");
    keptRoot = std::make_unique<Object>(*this, "kept");
}

World::~World()
{
    // First all components hear that they go, while the roots still exist. Then the tasks are
    // cleared, so that what their routines hold is released before the objects are.
    remove(*screenRoot);
    remove(*stageRoot);
    remove(*backdropRoot);
    remove(*keptRoot);
    tasks.clear();
    screenRoot.reset();
    stageRoot.reset();
    backdropRoot.reset();
    keptRoot.reset();
    if (theWorld == this) theWorld = nullptr;
}

World& World::current()
{
    if (!theWorld) throw std::logic_error("no world is running");
    return *theWorld;
}

bool World::exists() { return theWorld != nullptr; }

void World::setWindowShape(int width, int height)
{
    if (width <= 0 || height <= 0) return;
    const float ratio = static_cast<float>(height) / static_cast<float>(width);
    // The shorter direction keeps its base length and the other grows. A window of 1080 by 2400
    // has a ratio of 2.22 and gives 720 by 1600; a square one gives 1280 by 1280.
    visible = ratio >= 1280.0f / 720.0f ? Vec2{720, 720 * ratio} : Vec2{1280 / ratio, 1280};
}

void World::step()
{
    ++time.frame;
    time.realDelta = frameSeconds;
    time.realNow += frameSeconds;
    // The exchange clears the request as it is read, so a rest lasts one step unless it is asked
    // for again. Real time goes on meanwhile.
    time.delta = std::exchange(time.rests, false) ? 0 : frameSeconds * time.scale;
    time.now += time.delta;

    callStarted();
    // What is left over is carried into the next frame. At scale 1 six frames of 1/60 s hold five
    // fixed steps of 0.02 s, so now and then a frame has none; at a larger scale one frame may
    // have several.
    for (fixedTime += time.delta; fixedTime >= fixedStepSeconds; fixedTime -= fixedStepSeconds) {
        for (std::size_t i = 0; i < fixedSteps.size(); ++i)
            if (Component* component = fixedSteps[i].get(); component && component->isShown())
                guard(*component, "fixedStep", [&] { component->fixedStep(); });
        runTasks(Wait::FixedStep);
    }
    // An index, here and in the loops like it, because a call may add components and make the list
    // move in memory.
    for (std::size_t i = 0; i < frames.size(); ++i)
        if (Component* component = frames[i].get(); component && component->isStarted && component->isShown())
            guard(*component, "frame", [&] { component->frame(); });
    runTasks(Wait::Frame);
    // Tweens hands over a separate list of callbacks, so one that starts a new movement doesn't
    // disturb this loop.
    for (const Callback<>& ended : movers->step(time.delta, time.realDelta))
        guard("the end of a movement", [&] { ended.answer(); });
    for (std::size_t i = 0; i < lateFrames.size(); ++i)
        if (Component* component = lateFrames[i].get();
            component && component->isStarted && component->isShown())
            guard(*component, "lateFrame", [&] { component->lateFrame(); });
    runTasks(Wait::FrameEnd);
    removeDying();
    inputs->endFrame();

    if (nextScene) {
        // Taken out before it is called, so that a scene which asks for another while it is built
        // has that request kept for the end of the next step.
        const auto build = std::exchange(nextScene, nullptr);
        for (Object* root : {screenRoot.get(), stageRoot.get(), backdropRoot.get()})
            for (const auto& object : root->children()) object->destroy();
        // The old objects must be gone before build runs, or searches by name could still find
        // them.
        removeDying();
        camera = {};
        build(*this);
    }
}

void World::callStarted()
{
    // Whoever is hidden now starts once it is shown. New ones may come while the others start.
    for (std::size_t i = 0; i < starting.size(); ++i) {
        Component* component = starting[i].get();
        if (!component || !component->isShown()) continue;
        // Set before the call, so that a component whose started() throws isn't started again in
        // the next frame.
        component->isStarted = true;
        guard(*component, "started", [&] { component->started(); });
    }
    std::erase_if(starting, [](const Ref<Component>& each) { return !each || each->isStarted; });
}

// A second request within the same frame replaces the first.
void World::loadScene(std::function<void(World&)> build) { nextScene = std::move(build); }

Object* World::findObject(std::string_view name) const
{
    for (Object* root : roots())
        if (Object* found = root->child(name)) return found;
    return nullptr;
}

void World::guard(const Component& component, const char* step, const std::function<void()>& work)
{
    try {
        work();
    } catch (const std::exception& error) {
        report(typeName(component) + "::" + step, error);
    }
}

void World::guard(const char* step, const std::function<void()>& work)
{
    try {
        work();
    } catch (const std::exception& error) {
        report(step, error);
    }
}

void World::report(const std::string& where, const std::exception& error) const
{
    logError(where + ": " + error.what());
    if (onError) onError();
}

Running World::start(Component& owner, Routine routine)
{
    // The list holds pointers, so this reference stays good when the routine starts further tasks
    // and the list grows.
    auto& task = *tasks.emplace_back(std::make_unique<Task>());
    task.id = ++lastTask;
    task.owner = &owner;
    task.routine = routine.handle;
    // The first part runs at once, so that a routine's opening lines act like those of a function.
    resume(task, owner);
    return {task.id};
}

Running World::delay(Component& owner, float delay, bool real, Callback<> work)
{
    auto& task = *tasks.emplace_back(std::make_unique<Task>());
    task.id = ++lastTask;
    task.owner = &owner;
    task.work = std::move(work);
    task.wait = {real ? Wait::RealTime : Wait::Time, delay};
    task.due = (real ? time.realNow : time.now) + delay;
    return {task.id};
}

void World::stopTask(std::uint64_t id)
{
    // Marks only: the caller may be the very routine that is being stopped, or a task may be
    // running through the list.
    for (const auto& task : tasks)
        if (task->id == id) task->ended = true;
}

bool World::hasTask(std::uint64_t id) const
{
    return std::ranges::any_of(tasks, [&](const auto& task) { return task->id == id && !task->ended; });
}

// A routine that hides its own object runs on to its next wait.
void World::endRoutinesOf(const Component& component)
{
    for (const auto& task : tasks)
        if (task->routine && task->owner.get() == &component) task->ended = true;
}

void World::runTasks(Wait::Kind phase)
{
    const std::size_t count = tasks.size(); // what starts now waits for the next time
    for (std::size_t i = 0; i < count; ++i) {
        Task& task = *tasks[i];
        // A task that is in the middle of its run can't be resumed a second time.
        if (task.ended || task.running) continue;
        Component* owner = task.owner.get();
        if (!owner) {
            task.ended = true;
            continue;
        }
        const Wait::Kind kind = task.wait.kind;
        // These two kinds of wait belong to their own phases. All others are looked at after the
        // frames, where scaled waits stand still as long as delta is 0 and real ones don't.
        if (kind == Wait::FixedStep || kind == Wait::FrameEnd) {
            if (kind != phase) continue;
        } else {
            if (phase != Wait::Frame) continue;
            if (kind == Wait::Frame && time.delta == 0) continue;
            // A hair of tolerance, so that 0.1 s are six frames whatever the sums of their parts give.
            if (kind == Wait::Time && (time.delta == 0 || time.now + 1e-5 < task.due)) continue;
            if (kind == Wait::RealTime && time.realNow + 1e-5 < task.due) continue;
        }
        if (!task.routine) {
            // Marked before the call, so that it runs once even if it throws, and counts as over
            // while its work is done.
            task.ended = true;
            guard(*owner, "delayed call", [&] { task.work.answer(); });
            continue;
        }
        resume(task, *owner);
    }
    if (phase == Wait::FrameEnd)
        std::erase_if(tasks, [](const auto& task) { return task->ended && !task->running; });
}

// A routine goes on to its next wait, or to its end.
void World::resume(Task& task, const Component& owner)
{
    task.running = true;
    guard(owner, "routine", [&] {
        task.routine.resume();
        // The promise keeps what the routine threw. It is thrown again inside the guard, to be
        // logged under the owner's name, and cleared so that it isn't reported twice.
        if (auto error = std::exchange(task.routine.promise().error, nullptr)) std::rethrow_exception(error);
    });
    task.running = false;
    if (task.routine.done()) task.ended = true;
    task.wait = task.routine.promise().wait;
    // Counted from now and not from the last due time: a wait of 0.5 s reached at 2.0 ends at 2.5,
    // on the clock of its kind.
    task.due = (task.wait.kind == Wait::RealTime ? time.realNow : time.now) + task.wait.time;
}

void World::removeDying()
{
    if (dying.empty()) return;
    while (!dying.empty()) {
        // The list is swapped out, since destroyed() may doom further objects. Those form the next
        // round of the loop.
        const auto now = std::exchange(dying, {});
        for (const Ref<Object>& object : now) {
            if (!object) continue; // went with its parent
            remove(*object);
            auto& siblings = object->above->below;
            const auto place = std::ranges::find(siblings, object.get(), &std::unique_ptr<Object>::get);
            // Ownership moves out first, so that the object dies at the end of this round, when
            // its parent's list is whole again.
            const auto kept = std::move(*place);
            siblings.erase(place);
        }
    }
    const auto gone = [](const Ref<Component>& component) { return !component; };
    for (auto* list : {&frames, &fixedSteps, &lateFrames}) std::erase_if(*list, gone);
}

// Tells everything below an object that it goes: hidden first, then destroyed, children before their parents.
void World::remove(Object& object)
{
    object.active = false;
    object.updateShown(false);
    for (std::size_t i = 0; i < object.below.size(); ++i) remove(*object.below[i]);
    for (std::size_t i = 0; i < object.parts.size(); ++i) {
        Component& component = *object.parts[i];
        // Guarded one by one, so an exception here doesn't keep the remaining components from
        // hearing of their end.
        guard(component, "destroyed", [&] { component.destroyed(); });
    }
}
