#pragma once
#include "engine/object.h"

#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

class Sprite;

// Plays animations on the sprite of its object by changing the sprite's name: "x" with three frames shows x1,
// x2 and x3. An animation is registered under its name once and can then be played again and again.
//
// Most callers need only the two shortcuts:
//     badge->loopFrames("ui_new_effect", 4, 0.15f);
//     flash->playFrames("ui_tutorial_start", 6, 0.15f, {this, [this] { closeGuide(); }});
class AnimationManager : public Component
{
public:
    void loopFrames(std::string_view aniName, int frameCount, float speed);
    void playFrames(std::string_view aniName, int frameCount, float speed, Callback<> completeAnimation = {});

    bool existAnimationName(std::string_view aniName) const;
    void clearAnimation();

    // Registers frames 1 to `frameCount`, each shown for `speed` seconds. The start frame is shown once more
    // at the end, unless told otherwise. A name that is known already gets the frames in addition, so ask
    // first.
    void setAnimation(std::string_view aniName, int frameCount, float speed, bool isAddStartFrame = true);
    void setReversAnimation(std::string_view aniName, int frameCount, float speed,
                            bool isAddStartFrame = true);
    // Puts other frames before the ones that are there.
    void addAnimation(std::string_view aniName, std::string_view addAniName, int frameCount, float speed,
                      bool isAddStartFrame = true);
    void addReversAnimation(std::string_view aniName, std::string_view addAniName, int frameCount,
                            float speed, bool isAddStartFrame = true);
    void updateAnimationSpeed(std::string_view aniName, float speed);

    // A name that isn't registered plays nothing.
    void playAnimation(std::string_view aniName, bool isFirstFrame = false,
                       Callback<> completeAnimation = {});
    void playAnimationLoop(std::string_view aniName);
    void playAnimationLoopDelay(std::string_view aniName, float loopDelay);   // with a pause after each cycle
    void playAnimationStartDelay(std::string_view aniName, float startDelay); // hidden until it starts
    void setFrame(std::string_view aniName, int frameIndex); // counted from the last frame of the cycle
    void stopAnimation();

    void frame() override;
    void hidden() override;

private:
    struct AnimationInfo
    {
        std::vector<std::string> frames; // in the order in which they are shown
        float aniTime = 0;               // seconds for each
    };
    enum class State { Idle, StartDelay, Playing, LoopDelay };

    void addFrames(AnimationInfo& info, std::string_view base, int frameCount, float speed, bool isReversed,
                   bool isAddStartFrame);
    AnimationInfo* find(std::string_view aniName);
    void start(std::string_view aniName);
    void endCycle();
    Sprite& sprite() const;

    std::unordered_map<std::string, AnimationInfo> animations;
    std::string currentName;
    State state = State::Idle;
    float time = 0; // in the state
    float startDelay = 0, loopDelay = 0;
    bool loops = false;
    Callback<> whenEnded;
};
