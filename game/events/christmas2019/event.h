#pragma once
#include "game/core/ids/events.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// Gift boxes buy the five decorations of a tree, each once and with a reward. The last one lights it.
namespace christmas2019 {

constexpr Currency giftBoxes{EVENT_ID::EVENT_CHRISTMAS_ITEM_COUNT, "icon_christmas2019_gift"};

struct Decoration
{
    EVENT_CHRISTMAS_ITEM_ID id;
    int price;
    Reward reward;
};

inline constexpr Decoration decorations[] = {
    {EVENT_CHRISTMAS_ITEM_ID::bead, 50, Reward::coins(1000)},
    {EVENT_CHRISTMAS_ITEM_ID::sock, 50, Reward::gems(100)},
    {EVENT_CHRISTMAS_ITEM_ID::snow, 50, Reward::crystals(50)},
    {EVENT_CHRISTMAS_ITEM_ID::bell, 80, Reward::pet(PET_ID::PET_JINGLEBELL)},
    {EVENT_CHRISTMAS_ITEM_ID::star, 100, Reward::character(CHAR_ID::CHAR_SANTAGIRL)},
};

bool isOnTree(const Decoration& decoration);
bool isTreeComplete();
bool canBuy(const Decoration& decoration);

// Pays, hangs it up and grants its reward in one write; nothing is shown. False when it refuses.
bool buyDecoration(const Decoration& decoration);

}
