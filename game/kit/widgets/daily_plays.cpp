#include "game/kit/daily_plays.h"

#include "game/kit/buttons.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

int DailyPlays::left() const { return std::max(0, countsLeft ? counter.get() : most - counter.get()); }

bool DailyPlays::use() const
{
    if (left() == 0) return false;
    counter.add(countsLeft ? -1 : 1);
    return true;
}

void DailyPlays::recharge() const
{
    if (countsLeft)
        counter.set(std::min(left() + perVideo(), std::max(most, perVideo())));
    else
        counter.add(-perVideo());
    flushSave();
}

void DailyPlayButton::initDailyPlayButton(const DailyPlays& dailyPlays, const PlayButtonLook& buttonLook,
                                          std::function<void()> play)
{
    plays = dailyPlays;
    look = buttonLook;
    const Layout ui(*this);
    const auto pressed = [this, play = std::move(play)] {
        if (canPlay()) play();
    };
    ui.button(button, Kit::buttonGreen, {}, pressed,
              {.size = look.size,
               .caption = look.caption.empty() ? text("시작", "Play") : look.caption,
               .icon = Kit::play,
               .captionSize = 38,
               .name = "play",
               .main = true});
    const Layout tag = ui.group("plays", {0, look.size.y / 2 + 10});
    tag.root().setOrder(1);
    tag.sprite(Kit::panelNumber, {}, {140, 42});
    tag.label(count, "", {}, within(Type::onPicture, {124, 36}));
    lateFrame();
}

bool DailyPlayButton::canPlay() const { return plays.left() > 0 && (!look.isAllowed || look.isAllowed()); }

void DailyPlayButton::lateFrame()
{
    const int left = plays.left();
    const bool wantsOffer = left == 0 && (!look.offersVideo || look.offersVideo());
    if (plays.counter.get() != shownCounter || wantsOffer != isOffering) {
        shownCounter = plays.counter.get();
        isOffering = wantsOffer;
        count->setText(std::to_string(left) + std::string(look.separator) + std::to_string(plays.most));
        if (offer) offer->object().destroy();
        offer = nullptr;
        if (isOffering) offerRecharge();
    }
    button->setUsable(canPlay());
    button->object().setActive(!offer || !offer->object().isActive());
}

void DailyPlayButton::offerRecharge()
{
    const std::string caption = replaced(text("*회 충전", "+* plays"), '*', std::to_string(plays.perVideo()));
    offer = offerVideo(Layout(*this), {},
                       {.video = plays.video,
                        .reportedAs = plays.reportedAs,
                        .caption = caption,
                        .size = look.size,
                        .name = "charge"},
                       {&user(), [plays = plays] { plays.recharge(); }});
}

DailyPlayButton& dailyPlayButton(const Layout& ui, Vec2 at, const DailyPlays& plays,
                                 std::function<void()> play, const PlayButtonLook& look)
{
    DailyPlayButton& made = ui.root().addChild("dailyPlays", at).add<DailyPlayButton>();
    made.initDailyPlayButton(plays, look, std::move(play));
    return made;
}

DailyPlayButton& playBar(const Layout& ui, float y, std::function<void()> goHome, const DailyPlays& plays,
                         std::function<void()> play, const PlayButtonLook& look)
{
    houseButton(ui, {-230, y}, std::move(goHome));
    return dailyPlayButton(ui, {60, y}, plays, std::move(play), look);
}
