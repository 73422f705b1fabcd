#include "game/results/banked/PlainResult.h"

#include "game/kit/look.h"

Layout PlainResult::resultWindow(std::string_view title, bool isWon)
{
    return titledWindow(
        Layout(*this), {620, 560}, title,
        {.band = isWon ? Kit::titleBandYellow : Kit::titleBand, .at = {0, 130}, .closes = false});
}

Button& PlainResult::addButtons(const BorrowedRun& again, std::string_view caption)
{
    const auto goHome = [this] {
        if (object().isDying()) return;
        object().destroy();
        leaveBorrowedRun();
    };
    const auto playAgain = [this, again] {
        if (object().isDying() || !startBorrowedRun(again)) return;
        restarted();
        object().destroy();
    };
    const Layout ui(*this);
    ui.button(Kit::roundBlue, {-230, -250}, goHome, {.icon = Kit::home, .name = "home"});
    return ui.button(
        Kit::buttonGreen, {60, -250}, playAgain,
        {.size = {400, 120}, .caption = caption, .captionSize = 38, .name = "again", .main = true});
}
