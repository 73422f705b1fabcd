#include "game/results/banked/PlainResult.h"

#include "game/kit/buttons.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"

Layout PlainResult::resultWindow(std::string_view title, bool isWon)
{
    return titledWindow(
        Layout(*this), {620, 560}, title,
        {.band = isWon ? Kit::titleBandYellow : Kit::titleBand, .at = {0, 130}, .closes = false});
}

void PlainResult::addHomeButton(std::string_view home)
{
    const auto goHome = [this, home] {
        if (object().isDying()) return;
        object().destroy();
        leaveBorrowedRun();
        if (!home.empty()) openTemplate(home);
    };
    houseButton(Layout(*this), {-230, -250}, goHome);
}

Button& PlainResult::addButtons(const BorrowedRun& again, std::string_view caption, std::string_view home)
{
    const auto playAgain = [this, again] {
        if (object().isDying() || !startBorrowedRun(again)) return;
        restarted();
        object().destroy();
    };
    addHomeButton(home);
    return Layout(*this).button(Kit::buttonGreen, againAt, playAgain,
                                {.size = {400, 120},
                                 .caption = caption,
                                 .icon = Kit::play,
                                 .captionSize = 38,
                                 .name = "again",
                                 .main = true});
}
