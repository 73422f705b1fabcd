#include "game/results/banked/PlainResult.h"

#include "game/kit/buttons.h"
#include "game/kit/look.h"

Layout PlainResult::resultWindow(std::string_view title, bool isWon)
{
    return titledWindow(
        Layout(*this), {620, 560}, title,
        {.band = isWon ? Kit::titleBandYellow : Kit::titleBand, .at = {0, 130}, .closes = false});
}

void PlainResult::addHomeButton()
{
    const auto goHome = [this] {
        if (object().isDying()) return;
        object().destroy();
        leaveBorrowedRun();
    };
    houseButton(Layout(*this), {-230, -250}, goHome);
}

Button& PlainResult::addButtons(const BorrowedRun& again, std::string_view caption)
{
    const auto playAgain = [this, again] {
        if (object().isDying() || !startBorrowedRun(again)) return;
        restarted();
        object().destroy();
    };
    addHomeButton();
    return Layout(*this).button(Kit::buttonGreen, againAt, playAgain,
                                {.size = {400, 120},
                                 .caption = caption,
                                 .icon = Kit::play,
                                 .captionSize = 38,
                                 .name = "again",
                                 .main = true});
}
