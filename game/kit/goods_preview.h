#pragma once
#include "engine/layout.h"
#include "game/kit/rewards.h"

// What a shop's cell sells, in a room about `at`. Characters, skins and pets stand and move; a part is worn
// by a mannequin; anything else shows its picture.
void goodsPreview(const Layout& ui, const Reward& goods, Vec2 at, Vec2 room);

// A framed piece of a map's landscape with its stairs, 492 × 360 units.
std::string mapViewPicture(MAP_ID map);

// A coloured strip that says what kind of thing it is: "Pet", "Skin". Currencies have none.
void goodsKindSign(const Layout& ui, const Reward& goods, Vec2 at, Vec2 size);

// Its own name, also that of a part in any language.
std::string goodsName(const Reward& goods);
