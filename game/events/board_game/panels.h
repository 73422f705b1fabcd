#pragma once
#include "engine/layout.h"
#include "game/events/board_game/board.h"

// What lies over the board while a throw or a reward plays. These only show and ask; the popup knows what
// follows. Each fills an empty `panel`.
namespace board_game {

void showWaitingDie(const Layout& panel, Callback<> roll);

// The die falls and shows its number; what is asked then goes on the stage that is returned.
constexpr float rollSeconds = 0.82f;
Layout showRoll(const Layout& panel, int pips);
void showNumberOffer(const Layout& stage, Callback<> go, Callback<> videoWatched);
void showDieChoice(const Layout& panel, Callback<int> chosen);

constexpr float cardTurnSeconds = 0.75f;
void showCard(const Layout& panel, BOARDGAME_CARD_TYPE card);

void showChest(const Layout& panel, bool isSpecial, Callback<> opened);
void showCrossroad(const Layout& panel);
void showOpenBook(const Layout& panel, const Reward& reward);

}
