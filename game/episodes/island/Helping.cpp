/*
 * Shows how far a wish is fulfilled and offers the button that fits: giving while the gauge is
 * short, completing once it is full. initHelping stores the callbacks and builds the widgets.
 * lateFrame then asks the callbacks for the numbers each time, so no progress is kept here.
 */
#include "game/episodes/island/Helping.h"

#include "engine/world.h"
#include "game/episodes/island/rules.h"
#include "game/localisation/text.h"

namespace island {
namespace {
constexpr Vec2 helpingButtonSize{230, 96};
}

void Helping::initHelping(Wish given, int level, std::string_view fill)
{
    wish = std::move(given);
    const Layout ui(*this);
    gauge = countGauge(ui, {30, 0}, 190, fill);
    ui.sprite(Kit::panelNumber, {-104, 0}, {76, 42});
    ui.label("Lv" + std::to_string(level), {-104, 0}, within(Type::onPicture, {64, 34}));
    ui.button(
        giveButton, Kit::buttonOrange, {0, -76}, wish.give,
        {.size = helpingButtonSize, .caption = text("주기", "Give"), .icon = stock().icon(), .name = "give"});
    // Shares its place with the give button; lateFrame shows one of the two.
    levelButton = completeButton(ui, {0, -76}, text("완료!", "Done!"), wish.complete, "complete");
    lateFrame();
}

void Helping::lateFrame()
{
    // A count above the need is full too: 6 of 5 switches the buttons like 5 of 5.
    const bool isFull = wish.count() >= wish.need();
    gauge->set(wish.count(), wish.need());
    giveButton->setUsable(stock().get() > 0);
    giveButton->object().setActive(!isFull);
    levelButton->object().setActive(isFull);
}

void createFoodIcon(const Layout& scene, Vec2 targetPosition)
{
    throwGift(scene, stock().icon(), {-70, World::current().screenSize().y / 2 - 150}, targetPosition, 1.5f);
}

}
