#pragma once
#include "engine/clip_player.h"
#include "game/kit/look.h"
#include "game/kit/rewards.h"
#include "game/visuals/AnimationManager.h"

#include <vector>

// Parts of screens that change while they are seen; those that stand still are in look.h.

struct Tab
{
    std::string_view caption;
    std::string_view name;      // of its button
    std::string_view icon = {}; // in front of the caption, or alone
};

// Tabs side by side, 76 units high. `changed` hears of a touch of another one, not of the first choice.
class TabBar : public Component
{
public:
    void initTabBar(float width, const std::vector<Tab>& tabs, int chosen, std::function<void(int)> changed);
    void select(int index); // as a touch does
    int chosen() const { return current; }
    Button& button(int index) const { return *buttons.at(static_cast<std::size_t>(index)); } // for a badge

private:
    std::vector<Ref<Button>> buttons;
    std::function<void(int)> changed;
    int current = 0;
};
TabBar& tabBar(const Layout& ui, Vec2 at, float width, const std::vector<Tab>& tabs, int chosen,
               std::function<void(int)> changed);

// A bar that reads "12/20".
class CountGauge : public Component
{
public:
    void initCountGauge(float width, std::string_view fill);
    void set(int count, int goal); // a goal of 0 is reached
    bool isCapped = true;          // more than the goal reads as the goal

private:
    Ref<Sprite> bar;
    Ref<Label> words;
};
CountGauge& countGauge(const Layout& ui, Vec2 at, float width,
                       std::string_view fill = Kit::progressFillGreen);

// A square with the picture of a reward and its amount. The returned layout builds on it.
enum class RewardState { Waiting, Due, Taken };
Layout rewardCell(const Layout& ui, const Reward& reward, Vec2 at, RewardState state = RewardState::Waiting,
                  float size = 130);

// A picture as large as fits into a room, in its own shape.
Sprite& fittedSprite(const Layout& ui, std::string_view picture, Vec2 at, Vec2 room);

// A sprite that plays a clip, such as a row of a feature's art.
ClipPlayer& clipSprite(const Layout& ui, std::string_view clip, Vec2 at);

// A sprite that shows name + "1" … name + `frames` again and again, each for `seconds`. What is returned
// plays other frames later.
AnimationManager& loopedSprite(const Layout& ui, std::string_view name, int frames, float seconds, Vec2 at);
// One that shows a picture until it is told to play.
AnimationManager& animatedSprite(const Layout& ui, std::string_view picture, Vec2 at);

// An empty group in place of the one that `kept` was: for a page or a part that is built anew.
Layout renewedGroup(const Layout& ui, Ref<Object>& kept, std::string_view name, Vec2 at = {});

// A line that waits: none to three dots follow its words, and change every 0.2 s, also while the game's time
// stands still.
class WaitingLabel : public Component
{
public:
    void frame() override;
    void setWords(std::string_view text);

private:
    std::string words;
    std::size_t dots = 0;
    float sinceChange = 0;
};

// A light that swells and shrinks a little, five times a second.
class FlickeringLight : public Component
{
public:
    void frame() override;
    float scale = 1; // a change shows with the next flicker

private:
    std::size_t step = 0;
    float sinceStep = 0;
};

// A line that shows over everything for two seconds and takes no touches. A new one replaces it.
void showToast(std::string_view words);
