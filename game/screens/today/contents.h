#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/missions.h"
#include "game/kit/menus.h"
#include "game/kit/parts.h"
#include "game/localisation/words.h"

#include <string_view>

// Each day one thing that the player hasn't finished is featured, with a bonus: contentsSetnum of the hub.
// The features grant their bonuses themselves.
namespace today {

constexpr std::string_view popupPath = "UI/todayContentsPopupPrefab";

struct Contents
{
    TODAYCONTENTS_LIST id;
    std::string_view picture;
    CHAR_ID figure; // who stands in it
    Words name, bonus;
    Entry foundIn; // the menu that offers it on other days
    Words foundText;
    bool (*isUnfinished)(int isComplete); // asked with the catalogue's threshold
};
const Contents* contentsOf(int number); // nothing for EMPTY and for an unknown one

std::string_view pathOf(TODAYCONTENTS_LIST id); // of the template that it leads to
void _initListContents();                       // picks it, once a day

// What the player lacks of two sets, and how many custom parts he has of those that the box holds.
int pirateItemCount();
int cookingItemCount();
PartCount _getCustomCount();

}
