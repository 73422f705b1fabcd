#pragma once
#include "engine/layout.h"
#include "game/run/borrowed_run.h"

// The result of a borrowed run that is simply won or lost: a window, home, and another try.
class PlainResult : public Component
{
protected:
    // 620 × 560 units; a picture of 540 × 300 belongs at `pictureAt`.
    Layout resultWindow(std::string_view title, bool isWon);
    static constexpr Vec2 pictureAt{0, 56};

    // Returns the button that starts `again`. The first press of either button ends this screen.
    Button& addButtons(const BorrowedRun& again, std::string_view caption);
    virtual void restarted() {}

    // For a result with another kind of button at `againAt`.
    void addHomeButton();
    static constexpr Vec2 againAt{60, -250};
};
