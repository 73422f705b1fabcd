#pragma once
#include "game/kit/rewards.h"

#include <string_view>
#include <vector>

// Boxes. What is inside is drawn, granted and stored before the box is seen, so whatever the caller has
// changed before (a mission taken, a price paid) is stored by the same write:
//
//     if (!isBoxDue()) return;
//     markBoxTaken();
//     showMysteryBox({this, [this] { refresh(); }});

// Painted as `picture` + "_base" and "_lid", both of one size and with the seam in their middle.
struct BoxLook
{
    std::string_view picture;
    std::string_view dispenser = {}; // a clip of the machine that it rolls out of; otherwise it drops in
};

// Their pictures are the closed boxes; with "_idle" they are clips in which they wait.
struct Box
{
    static constexpr BoxLook mystery{"box_mystery"}, weekly{"box_weekly"}, special{"box_special"};
    static constexpr BoxLook gacha{"box_capsule", "gacha_machine_turn"};
};

// `done` runs once the reward was seen.
void showMysteryBox(Callback<> done = {});
// One of these characters, or 100 gems when there is none.
void showCharacterBox(const BoxLook& box, const std::vector<CHAR_ID>& characters, Callback<> done = {});
std::vector<CHAR_ID> boxCharacters(); // whom the mystery box and the special box can still give

// The gacha gives an item, or one of some characters, and then whatever three of an item have earned.
// `chosen` hears that something was put on at once.
void showItemGacha(Callback<> done, Callback<> chosen);
void showCharacterGacha(const std::vector<CHAR_ID>& characters, Callback<> done, Callback<> chosen);

// The opening alone, for a box whose contents the caller grants before it and shows after it.
void showBox(const BoxLook& box, Callback<> opened);
