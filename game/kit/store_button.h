#pragma once
#include "game/kit/look.h"
#include "game/localisation/text.h"

constexpr int crystalPackageWon = 22000; // the pass costs the same

inline std::string storePrice(int won)
{
    return isKorean() ? grouped(won) + "원" : "$" + std::to_string((won - 1) / 1000) + ".99";
}

// The price in the store, on a button that opens it.
inline Button& storeButton(const Layout& ui, int won, Vec2 at, Vec2 size, std::function<void()> clicked)
{
    const std::string price = storePrice(won);
    return ui.button(
        Kit::buttonGreen, at, std::move(clicked),
        {.size = size, .caption = price, .captionSize = size.y > 100 ? 44.0f : 32.0f, .name = "buy"});
}
