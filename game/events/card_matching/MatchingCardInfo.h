#pragma once
#include "engine/layout.h"
#include "game/events/card_matching/event.h"

namespace card_matching {

// One card: its kind, and how it turns over.
class MatchingCardInfo : public Component
{
public:
    void layout(Layout& ui) override;

    void setCard(CARD_TYPE type); // face down, and untouched
    void OpenCard(Callback<> turned = {});
    void ReturnCard(Callback<> turned = {});

    CARD_TYPE card_type{};
    bool isOpen = false;   // turned up by the player, and not yet back
    bool isAnswer = false; // matched
    Callback<> touched;

private:
    void turn(bool isUp, Callback<> turned);
    void showSide(bool isUp);

    Ref<Object> body, back, face;
};

}
