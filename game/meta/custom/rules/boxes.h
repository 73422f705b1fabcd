#pragma once
#include "game/kit/price.h"
#include "game/meta/custom/rules/draws.h"

#include <optional>

// What boxes, dismantling and gifts do to the profile. Each of these writes the save once, and that write
// also stores what the caller has paid before.
namespace custom {

constexpr Currency boxTickets{TICKET_ID::CUSTOM, "ui_item_ticket_custom"};
constexpr ProfileNumber boxesOpened = INTEGER_ID::CUSTOM_BOX_BUY_COUNT,
                        boxesTowardsTicket = INTEGER_ID::CUSTOM_BOX_COUNT,
                        ticketsEarned = INTEGER_ID::CUSTOM_BOX_REWARD_COUNT,
                        boxesTowardsPoints = EVENT_BYTE_ID::EVENT_CUSTOM_POINT_BOX_COUNT,
                        pointBoxes = INTEGER_ID::CUSTOM_POINT_REWARD_COUNT;
constexpr int CUSTOM_RANDOM_POINT_PRICE = 5; // boxes for a point box

bool isHiddenDay(); // boxes cost half, and may hold a hidden part
int _getCustomBoxTicketMaxCount();

Reward openShopBox(const BoxKind& box);
Reward openGrantedBox();
std::optional<int> openPointBox(); // its points; nothing when none is waiting

// --- Dismantling

int _getDismantleBonus(int unlockCount); // in percent; 0: none
int dismantlePoints(const std::vector<CharacterPart>& parts);
int dismantle(const std::vector<CharacterPart>& parts); // all but one copy of each; returns the points

// --- The gifts of the first two weeks

constexpr int giftsInWeek = 7;
constexpr ProfileNumber giftDayReached = EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY,
                        giftDayTaken = EVENT_BYTE_ID::EVENT_CUSTOM_REWARD_DAY_GET;

inline bool isGiftWaiting() { return giftDayReached.get() > giftDayTaken.get(); }
inline bool isSecondGiftWeek() { return giftDayReached.get() > giftsInWeek; }
Reward giftOf(int day); // from 1

// --- The pet

constexpr Price petBoxPrice{customPoints, 100};

int petStairs(); // climbed with the custom pet and not yet spent
bool payPetStairs();
Reward openPetBox();
PetPart makePetPart(const std::vector<PetPart>& given);

}
