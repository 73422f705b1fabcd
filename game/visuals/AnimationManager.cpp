/*
 * Turns elapsed time into sprite names. A registration stores a list of frames under a name, a
 * play method picks the name and sets the state, and frame adds up the time and shows the picture
 * that is due. The time starts from 0 with each delay and each cycle, so one counter measures them
 * all. When the frames run out, endCycle repeats, pauses or stops.
 */
#include "game/visuals/AnimationManager.h"

#include "engine/visuals.h"
#include "engine/world.h"

void AnimationManager::loopFrames(std::string_view aniName, int frameCount, float speed)
{
    // Registered only once, since a second registration would put the same frames in front again;
    // later calls therefore don't change the count or the speed. frameCount must be at least 1,
    // because find gives null for an animation without frames and the first one is shown below.
    if (!existAnimationName(aniName)) setAnimation(aniName, frameCount, speed, false);
    loopDelay = 0;
    playAnimationLoop(aniName);
    sprite().setSprite(find(aniName)->frames.front());
}

void AnimationManager::playFrames(std::string_view aniName, int frameCount, float speed,
                                  Callback<> completeAnimation)
{
    if (!existAnimationName(aniName)) setAnimation(aniName, frameCount, speed, false);
    playAnimation(aniName, true, std::move(completeAnimation));
}

Sprite& AnimationManager::sprite() const
{
    Sprite* found = get<Sprite>();
    return found ? *found : object().add<Sprite>();
}

AnimationManager::AnimationInfo* AnimationManager::find(std::string_view aniName)
{
    const auto found = animations.find(std::string(aniName));
    // Null also for an animation without frames, so that callers can take the first frame of
    // whatever they get.
    return found == animations.end() || found->second.frames.empty() ? nullptr : &found->second;
}

bool AnimationManager::existAnimationName(std::string_view aniName) const
{
    return animations.contains(std::string(aniName));
}

void AnimationManager::clearAnimation()
{
    animations.clear();
    // frame relies on the playing animation being registered, so nothing may play on after the
    // list is cleared.
    stopAnimation();
}

// Whatever plays ends with a registration, without its callback.
void AnimationManager::addFrames(AnimationInfo& info, std::string_view base, int frameCount, float speed,
                                 bool isReversed, bool isAddStartFrame)
{
    std::vector<std::string> added;
    const auto add = [&](int number) { added.push_back(std::string(base) + std::to_string(number)); };
    // Three frames of "x" give x1, x2, x3 and then x1 again as the start frame; reversed they give
    // x3, x2, x1 and x3.
    for (int i = 1; i <= frameCount; ++i) add(isReversed ? frameCount + 1 - i : i);
    if (isAddStartFrame) add(isReversed ? frameCount : 1);
    info.frames.insert(info.frames.begin(), added.begin(), added.end());
    // One speed holds for the whole animation, so added frames change it for the old ones too.
    info.aniTime = speed;
    stopAnimation();
    loops = false;
    loopDelay = 0;
}

void AnimationManager::setAnimation(std::string_view aniName, int frameCount, float speed,
                                    bool isAddStartFrame)
{
    addFrames(animations[std::string(aniName)], aniName, frameCount, speed, false, isAddStartFrame);
}

void AnimationManager::setReversAnimation(std::string_view aniName, int frameCount, float speed,
                                          bool isAddStartFrame)
{
    addFrames(animations[std::string(aniName)], aniName, frameCount, speed, true, isAddStartFrame);
}

void AnimationManager::addAnimation(std::string_view aniName, std::string_view addAniName, int frameCount,
                                    float speed, bool isAddStartFrame)
{
    addFrames(animations[std::string(aniName)], addAniName, frameCount, speed, false, isAddStartFrame);
}

void AnimationManager::addReversAnimation(std::string_view aniName, std::string_view addAniName,
                                          int frameCount, float speed, bool isAddStartFrame)
{
    addFrames(animations[std::string(aniName)], addAniName, frameCount, speed, true, isAddStartFrame);
}

void AnimationManager::updateAnimationSpeed(std::string_view aniName, float speed)
{
    if (AnimationInfo* info = find(aniName)) info->aniTime = speed;
}

void AnimationManager::start(std::string_view aniName)
{
    // Shows a sprite again that a start delay had hidden, which is also how the delay ends in
    // frame.
    stopAnimation();
    currentName = aniName;
    time = 0;
    state = find(aniName) ? State::Playing : State::Idle;
}

void AnimationManager::playAnimation(std::string_view aniName, bool isFirstFrame,
                                     Callback<> completeAnimation)
{
    loops = false;
    whenEnded = std::move(completeAnimation);
    if (isFirstFrame)
        if (const AnimationInfo* info = find(aniName)) sprite().setSprite(info->frames.front());
    start(aniName);
}

void AnimationManager::playAnimationLoop(std::string_view aniName)
{
    loops = true;
    start(aniName);
}

void AnimationManager::playAnimationLoopDelay(std::string_view aniName, float delay)
{
    loopDelay = delay;
    playAnimationLoop(aniName);
}

void AnimationManager::playAnimationStartDelay(std::string_view aniName, float delay)
{
    loops = false;
    whenEnded = {};
    start(aniName);
    // start has found nothing to play, so the sprite mustn't be hidden: no start would follow to
    // show it again.
    if (state == State::Idle) return;
    startDelay = delay;
    state = State::StartDelay;
    sprite().setEnabled(false);
}

void AnimationManager::setFrame(std::string_view aniName, int frameIndex)
{
    const AnimationInfo* info = find(aniName);
    // An unknown name gives -1, so the check below refuses every index. With x1, x2, x3, x1
    // registered, index 0 shows the last x1 and index 1 shows x3.
    const int last = info ? static_cast<int>(info->frames.size()) - 1 : -1;
    if (frameIndex < 0 || frameIndex > last) return;
    sprite().setSprite(info->frames[static_cast<std::size_t>(last - frameIndex)]);
}

void AnimationManager::frame()
{
    if (state == State::Idle) return;
    time += world().time.delta;
    if (state == State::StartDelay && time >= startDelay) start(currentName);
    if (state == State::LoopDelay && time > loopDelay) start(currentName);
    if (state != State::Playing) return;

    // Never null here: the state is Playing only after start found the name, and adding frames or
    // clearing the list stops it.
    const AnimationInfo& info = *find(currentName);
    // A frame's time may be missed by a rounding error.
    const auto index = static_cast<std::size_t>(time / info.aniTime + 0.001f);
    // At 0.15 seconds a frame, 0.31 seconds give index 2; with four frames the cycle ends at 0.6
    // seconds, index 4.
    if (index >= info.frames.size()) {
        endCycle();
        return;
    }
    if (Sprite& shown = sprite(); shown.spriteName() != info.frames[index])
        shown.setSprite(info.frames[index]);
}

void AnimationManager::endCycle()
{
    time = 0;
    if (loops) {
        if (loopDelay > 0) state = State::LoopDelay;
        return;
    }
    state = State::Idle;
    // Emptied before it is called, so that a callback set for the next animation isn't lost.
    std::exchange(whenEnded, {}).answer(); // may start the next animation
}

// A sprite that waits for its start mustn't stay hidden for good.
void AnimationManager::stopAnimation()
{
    if (state == State::StartDelay) sprite().setEnabled(true);
    state = State::Idle;
}

void AnimationManager::hidden()
{
    if (state == State::StartDelay) stopAnimation();
}
