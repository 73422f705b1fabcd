#pragma once
#include "game/meta/missions/MissionManager.h"

namespace missions {

// A page that only shows the profile, and is built anew when that has changed. Its origin is the middle of
// the window; it has the room from 320 down to -520.
class MissionTab : public Component
{
public:
    void initTab(MissionManager& owner);

protected:
    virtual void fill(const Layout& ui) = 0;
    void refresh(); // the page and the badges

    Ref<MissionManager> popup;

private:
    Ref<Object> content;
};

constexpr float rowWidth = 612;

// A row with a character at its left, which is a button as a whole. The returned layout builds on it.
Layout characterRow(const Layout& ui, CHAR_ID charID, Vec2 at, float height, std::string_view name,
                    std::function<void()> clicked);

// A gauge, or a full one that says so.
void goalGauge(const Layout& ui, Vec2 at, float width, int count, int goal);
void completeBar(const Layout& ui, Vec2 at, float width);

// Grey until its reward is due.
Button& claimButton(const Layout& ui, Vec2 at, Vec2 size, bool isDue, std::function<void()> clicked);
void completeStamp(const Layout& ui, Vec2 at);

}
