/*
 * Lists the clothes that a title adds to a figure, as pairs of a title and the words of its look.
 * lookWithTitle takes the row whose key equals the front part of an asset key and appends its
 * words to the figure's own, so a row needs to name only what the title changes. The rows may
 * stand in any order for that search, even where one title begins like another, as "gold" and
 * "golden" do, because whole titles are compared.
 */
#include "game/art/figures/wardrobe.h"

namespace art {
namespace {
// clang-format off

// A title that a character has earned shows in the clothes.
constexpr Outfit titleOutfitsRows[] = {
    {"jungle", "hat=onefeather top=leaves legs=grass shoes=bare"},
    {"perm", "hair=curly hat=none"},
    {"sleep", "hat=nightcap face=sleepy top=pajama"},
    {"caffeine", "face=glow:orange hair=flame:brown tool=cup"},
    {"army", "hat=army top=badge:olive:gold:black legs=long:forest shoes=boots:black"},
    {"mummy", "top=wraps legs=long:cream extra=bandage"},
    {"health", "size=big top=bare tool=dumbbell"},
    {"goldax", "tool=axe:wood:gold back=cape:gold"},
    {"golden", "skin=gold back=cape:gold"},
    {"gold", "hat=crown back=cape:gold:yellow"},
    {"silver", "skin=silver back=cape:silver"},
    {"beaten", "face=x extra=bandage hat=none"},
    {"cat", "extra=catears hat=none back=cattail"},
    {"vacation", "hat=straw:khaki:red extra=sunglasses top=aloha legs=shorts:khaki shoes=sandals"},
    {"jackpot", "hat=tophat:gold:red tool=coins tool2=coins"},
    {"duck", "hat=bunnyhat:yellow:orange"},
    {"early", "hat=nightcap tool=cup"},
    {"master", "extra=longbeard hat=headband:gold"},
    {"shadow", "skin=black face=glow:red top=plain:black legs=long:black back=aura"},
    {"infection", "skin=rot face=glow:magenta"},
    {"zombie", "skin=rot face=x hands=ahead"},
    {"boss", "hat=bigcrown back=cape:crimson:gold"},
    {"lost", "top=rags extra=bandage"},
    {"helicopter", "hat=propeller legs=plane:navy:white"},
    {"lionmask", "head=lion face=dots hair=none hat=none"},
    {"water", "skin=ice hair=flow:sky hat=none back=swirl"},
    {"fire", "hair=flame:lava hat=none back=fire"},
    {"ice", "skin=ice hat=icecrown back=snow"},
    {"snow", "hat=snowcap top=scarf:white:sky back=snow"},
    {"santa", "hat=santa top=coat:red:white:gold legs=long:red"},
    {"ghost", "clear= skin=ice legs=wisp"},
    {"dark", "skin=pale face=glow:red top=plain:black back=dark"},
    {"angel", "hat=halo back=angel"},
    {"devil", "extra=horns back=bat:crimson:black"},
    {"king", "hat=bigcrown back=cape:crimson:white"},
    {"queen", "hat=crown back=cape:purple:gold"},
    {"star", "back=stars hat=tiara:yellow:white"},
    {"moon", "back=moon"},
    {"sun", "back=sun extra=sunglasses"},
    {"flower", "hat=flowers tool=flowers"},
    {"pirate", "hat=pirate extra=eyepatch tool=curved"},
    {"ninja", "hat=hood:black extra=bandit:crimson tool=katana"},
    {"space", "hat=astro top=space legs=long:white"},
    {"robot", "head=visor face=none hat=none"},
    {"school", "top=blazer back=backpack"},
    {"summer", "hat=straw extra=sunglasses top=aloha"},
    {"winter", "hat=beanie top=puffer"},
    {"rain", "hat=hood:yellow top=coat:yellow:white:gold tool=umbrella"},
    {"music", "extra=headphones back=notes"},
    {"magic", "hat=wizard tool=wand"},
    {"hero", "extra=domino back=cape:red"},
    {"little", "size=kid"},
    {"big", "size=huge"},
};
// clang-format on
}

// The number of rows and their order matter to titles that are not listed: lookWithTitle picks a
// row for them by a hash modulo the size, so a new row can change what they wear. The table must
// not become empty, or that modulo would divide by zero. The span points at constant data, so it
// stays valid for the whole run.
std::span<const Outfit> titleOutfits() { return titleOutfitsRows; }
}
