/*
 * Builds one card and turns it over. The board deals a kind with setCard(), which makes the face
 * and shows the back; OpenCard() and ReturnCard() then squeeze the body, change sides and widen it
 * again. The face doesn't exist before the first setCard(), so no turn may come earlier.
 */
#include "game/events/card_matching/MatchingCardInfo.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

namespace card_matching {
namespace {

constexpr float turnFrame = 0.075f; // the back is seen for three of them, the face for two

// Who stands on the cards, in the order of CARD_TYPE.
constexpr std::variant<CHAR_ID, PET_ID> figures[] = {
    CHAR_ID::CHAR_SALESMAN, CHAR_ID::CHAR_SCHOOLGIRL, CHAR_ID::CHAR_SHERIFF,
    PET_ID::PET_DOG,        PET_ID::PET_CAT,          PET_ID::PET_PIG,
    CHAR_ID::CHAR_HOLMES,   CHAR_ID::CHAR_JOKER,      CHAR_ID::CHAR_ARCANA};

}

void MatchingCardInfo::layout(Layout& ui)
{
    back = ui.group(body, "body").sprite("ui_arcade_matching_card_idle1", {}).object();
    // The button sits on the card itself and not on the body, so its area doesn't shrink while the
    // body is squeezed.
    Button& button = object().add<Button>();
    button.area = {132, 172};
    button.sound.clear();
    button.scales = false;
    button.onClick = {this, [this] { touched.notify(); }};
}

void MatchingCardInfo::setCard(CARD_TYPE type)
{
    card_type = type;
    isOpen = isAnswer = false;
    const int kind = static_cast<int>(type);
    const Layout ui = renewedGroup(Layout(*this, *body), face, "face");
    // Kind 4 gets face 4 % 3 + 1 = 2 and the cat, the fifth of the figures.
    ui.sprite("matching_card_face" + std::to_string(kind % 3 + 1), {});
    if (const CHAR_ID* character = std::get_if<CHAR_ID>(&figures[kind]))
        characterFigure(ui, *character, 0, {0, -66}, 1);
    else
        petFigure(ui, std::get<PET_ID>(figures[kind]), {0, -48}, 4 / 3.0f);
    // A turn takes 5 * 0.075 = 0.375 seconds, a little longer than the board's step of 0.35, so
    // the last card may still be turning when a swap deals it a new kind. Left running, the old
    // turn would go on scaling the body.
    world().tweens().stop(*body);
    body->scale = {1, 1};
    showSide(false);
}

void MatchingCardInfo::OpenCard(Callback<> turned)
{
    playSound("sound_matching_cardopen");
    turn(true, std::move(turned));
}

void MatchingCardInfo::ReturnCard(Callback<> turned) { turn(false, std::move(turned)); }

void MatchingCardInfo::turn(bool isUp, Callback<> turned)
{
    // Runs when the body is at its narrowest, where the change of sides doesn't show. The caller's
    // callback waits for the second half.
    const auto widen = [this, isUp, turned = std::move(turned)] {
        showSide(isUp);
        world().tweens().scale(*body, {1, 1}, (isUp ? 2 : 3) * turnFrame, {}, turned);
    };
    world().tweens().scale(*body, {0.04f, 1.1f}, (isUp ? 3 : 2) * turnFrame, {.ease = Ease::In},
                           {this, widen});
}

void MatchingCardInfo::showSide(bool isUp)
{
    face->setActive(isUp);
    back->setActive(!isUp);
}

}
