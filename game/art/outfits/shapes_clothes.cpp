#include "game/art/outfits/shapes.h"

namespace art {
namespace {
// clang-format off

constexpr Part outfitTopRows[] = {
    // Cuts, and the trimmings that are added to them.
    {"sleeveless", "white", "", "bare"},
    {"shortsleeved", "white", "", "short"},
    {"twotone", "white,red", "", "b"},
    {"vneck", "white", "P skin -3 1 2 1 -1 4", "short"},
    {"straps", "white", "&P skin -5 1 -4 1 -5 4;&P skin 4 1 5 1 5 4;&P skin -2 1 1 1 -1 2", "bare"},
    {"midriff", "white", "R -5 8 11 3 skin"},
    {"shoulders", "white", "&R -5 1 11 2 skin;&R -5 3 11 1 a"},
    {"muscles", "skin", "e -3 4 3.6 2.6 a;e 3 4 3.6 2.6 a;R -3 8 2 1 a-;R 1 8 2 1 a-;R -3 10 2 1 a-;R 1 10 2 1 a-;e -7 3 3 2.8 a;e 8 3 3 2.8 a", "bare"},
    {"cardigan", "cream,white,brown", "&P b -3 0 2 0 -1 6;&L -1 6 -1 11 1 a=;R 0 7 1 1 c;R 0 9 1 1 c;R -4 8 2 1 a-;R 2 8 2 1 a-"},
    {"varsity", "navy,white,red", "&R -1 1 1 10 b;R 1 4 3 3 c;&R -6 10 13 1 b", "b"},
    {"boxy", "white,black", "p a -7 1 -3 1 -2 2 2 2 3 1 7 1 10 6 7 7 7 12 -7 12 -7 7 -10 6;R -3 5 5 3 b", "short"},
    {"bodice", "crimson,white,gold", "&R -6 0 13 4 b;L -2 5 1 7 1 c;L 1 5 -2 7 1 c;L -2 8 1 10 1 c;L 1 8 -2 10 1 c", "b"},
    {"roundsuit", "white", "o 0 8 10 9 a", "bare"},
    {"tummy", "white", "E -1 7 3.6 4 a"},
    {"ruff", "white", "e -4 2 2.6 2 a;e 4 2 2.6 2 a;e 0 3 2.6 2 a"},
    {"polo", "white", "b -4 1 9 3 a"},
    {"bowtie", "red", "p a -1 3 -4 2 -4 5;p a -1 3 3 2 3 5"},
    {"bigbow", "pink", "p a 0 5 -6 2 -6 8;p a 0 5 6 2 6 8;E 0 5 1.5 1.5 a-"},
    {"necktie", "red", "R -1 2 2 6 a"},
    {"chain", "gold", "L -4 2 -1 6 1 a;L 3 2 -1 6 1 a;E -1 7 1.6 1.6 a"},
    {"belt", "brown,gold", "R -5 9 11 2 a;R -1 9 2 2 b"},
    {"sash", "red", "L -5 2 5 10 2 a"},
    {"braces", "red", "R -4 1 1 10 a;R 3 1 1 10 a"},
    {"pockets", "khaki", "R -5 6 3 3 a;R 2 6 3 3 a;R -5 6 3 1 a-;R 2 6 3 1 a-"},
    {"buttons", "gold", "R -1 4 2 1 a;R -1 6 2 1 a;R -1 8 2 1 a"},
    {"epaulets", "gold", "b -8 2 4 2 a;b 5 2 4 2 a"},
    {"satchel", "brown", "L -5 2 4 9 1.4 a-;b 2 8 6 5 a;R 4 10 2 1 gold"},
    {"star", "yellow", "P a -4 6 -2 6 -1 4 0 6 2 6 1 7 1 9 -1 8 -3 9 -3 7"},
    {"heartprint", "red", "R -3 4 2 2 a;R 0 4 2 2 a;R -3 5 5 2 a;R -2 7 3 1 a;R -1 8 1 1 a"},
    {"deer", "cream", "R -2 6 4 2 a;R -2 8 1 2 a;R 1 8 1 2 a;R -3 4 2 2 a;R -4 3 1 1 a;R -2 3 1 1 a"},
    {"emblem", "gold", "E -1 6 2.6 2.6 a;E -1 6 1.2 1.2 a="},
    {"nametag", "yellow", "R 1 5 3 2 a"},
    {"bunny", "white", "R -2 4 1 2 a;R 1 4 1 2 a;R -2 6 4 3 a;R -1 7 1 1 ink"},
    {"stains", "crimson", "E -3 5 1.6 1.6 a;E 2 8 2 1.4 a;R 3 4 1 1 a;R -3 7 1 2 a"},
    {"studs", "silver", "R -5 3 1 1 a+;R -4 5 1 1 a+;R 4 3 1 1 a+;R 3 5 1 1 a+;R -5 9 1 1 a+;R 4 9 1 1 a+"},
    {"tassels", "cream", "R -5 4 11 1 a;R -5 5 1 2 a;R -3 5 1 2 a;R -1 5 1 2 a;R 1 5 1 2 a;R 3 5 1 2 a;R 5 5 1 2 a"},
    {"capelet", "red,white", "p a -5 1 5 1 10 9 0 8 -10 9;&R -11 8 22 2 b;E -1 3 1.6 1.6 b"},
    {"bib", "white,blue", "e 0 4 5 4 a;E 0 5 1.8 1.8 b;R -3 3 1 1 yellow"},
    {"pinafore", "white", "P a -3 4 3 4 4 11 -4 11"},
    {"waistcoat", "yellow", "P a -5 1 5 1 6 11 -6 11"},
    {"lei", "pink,yellow", "e -4 3 2 2 a;e 4 3 2 2 a;e 0 5 2 2 b"},
};

constexpr Part outfitLegsRows[] = {
    // Trousers, and what is worn around the hips.
    {"wide", "navy", "", "wide"},
    {"capri", "navy", "", "capri"},
    {"boxers", "white,sky", "p a -6 10 6 10 7 14 1 14 0 13 -1 14 -7 14;&R -7 10 15 1 b", "bare"},
    {"hotpants", "black,white", "p a -6 10 6 10 6 13 -6 13;R 0 12 1 2 a=;R -5 13 4 1 b;R 2 13 4 1 b", "bare"},
    {"mini", "black,white", "p a -6 10 6 10 7 14 -7 14", "bare"},
    {"pencil", "black", "p a -6 10 6 10 6 17 -6 17;P s -4 13 -3 17 -5 17", "bare"},
    {"frills", "white,white", "p b -7 13 7 13 10 16 7 17 4 16 0 17 -4 16 -7 17 -10 16;p a -6 10 6 10 8 14 -8 14", "bare"},
    {"flare", "teal,mint", "p b -4 15 4 15 9 19 -9 19;p a -6 10 6 10 6 13 4 16 -4 16 -6 13", "bare"},
    {"bloomers", "orange,forest", "p a -6 10 6 10 9 12 9 14 6 16 -6 16 -9 14 -9 12;L -3 11 -5 15 1 b;L 3 11 5 15 1 b;R 0 14 1 3 a=", "bare"},
    {"wrap", "white,sky", "p a -6 10 6 10 7 16 -7 16;L 2 10 -1 16 1 a=;R -6 14 5 1 b;e 4 10 2 1.6 a", "bare"},
    {"nappy", "white,sky", "p a -7 10 7 10 5 14 0 16 -5 14;R -6 11 2 1 b;R 4 11 2 1 b", "bare"},
    {"thighs", "skin,red", "e -4 14 3.4 2.8 a;e 4 14 3.4 2.8 a;R -5 14 1 2 a-;R 4 14 1 2 a-;b -7 9 15 4 b;R -6 10 13 1 white", "bare"},
    {"waistapron", "white", "p a -4 10 4 10 5 16 -5 16;R -2 12 4 2 a-"},
    {"tiedshirt", "red", "p a 2 10 7 10 10 17 4 16;l -6 11 6 11 2 a;l -2 11 -4 15 2 a"},
    {"overshorts", "black", "p a -6 10 6 10 7 13 -7 13"},
    {"sidestripes", "white", "&R -1 -4 1 9 a", "knee"},
    {"cuffs", "white", "&R -4 0 9 2 a", "knee"},
    {"knees", "skin", "&R -1 0 3 1 a", "knee"},
    {"kneepads", "black", "&R -1 -1 3 3 a", "knee"},
    {"sidepockets", "khaki", "b -7 11 3 4 a;b 5 11 3 4 a"},
    {"walletchain", "silver", "L 1 11 4 14 1 a+;L 4 14 6 11 1 a+"},
    {"hipbelt", "gold,red", "b -7 9 15 3 a;e -1 10 2.6 2.4 b"},
    {"longcoat", "grey", "p a -6 9 6 9 8 17 -8 17;R -1 9 1 8 a="},
    {"ducktube", "yellow,orange", "o 0 11 12 3.8 a;l -11 9 -12 5 3.4 a;e -13 3 3.4 3.2 a;p b -15 3 -19 4 -15 5;R -14 2 1 1 ink", "bare"},
    {"swimring", "red,white", "o 0 11 12 3.8 a;&R -7 7 3 9 b;&R 4 7 3 9 b", "bare"},
    {"bowl", "white,cream,red", "e 0 8 11 3 b;E -7 7 2 1.2 c;E 7 8 2 1 green;p a -13 9 13 9 8 16 -8 16;&R -13 11 27 1 c", "bare"},
    {"crate", "red,gold", "b -10 5 21 14 a;R -1 5 3 14 b;R -10 10 21 2 b", "none"},
    {"cone", "wood", "p a -8 7 8 7 3 18 -3 18;&L -6 8 2 17 1 a=;&L 6 8 -2 17 1 a=;&L 0 7 5 12 1 a=", "bare"},
    {"eggcup", "white", "p a -10 7 -6 10 -3 7 0 10 3 7 6 10 10 7 10 14 6 19 -6 19 -10 14", "none"},
};

constexpr Part outfitShoesRows[] = {
    // Each is painted on both feet; `behind` shows it from close by.
    {"slides", "blue,white", "b -4 -2 7 3 s;R -4 0 8 1 a-;R -4 -2 4 2 a;R -3 -2 1 2 b", "b -12 -3 21 4 a-;R -11 -3 19 1 b;p a -10 -3 -8 -8 -2 -9 1 -3;&L -7 -3 -6 -9 1.2 b;&L -3 -3 -3 -9 1.2 b"},
    {"thongs", "yellow", "b -4 -2 7 3 s;R -5 0 9 1 a;L -3 -1 -1 -2 1 a-", "b -12 -3 21 4 a;R -11 0 19 1 white;l -8 -4 -2 -9 2 a-;l -2 -9 2 -4 2 a-"},
    {"laced", "brown", "b -4 -2 7 3 s;R -4 0 7 1 a;R -2 -2 1 2 a;R -2 -4 4 1 a;R 1 -2 1 2 a", "p s -12 -1 -11 -4 -2 -7 0 -13 6 -13 7 -5 7 -1;b -12 -1 21 2 a;L -8 -5 -6 -1 1.6 a;L -2 -7 4 -1 1.6 a;L 0 -11 6 -8 1.6 a;L 6 -12 -1 -8 1.6 a"},
    {"trainers", "blue,white", "b -5 -3 8 4 a;R -5 0 8 1 b;R -3 -2 2 1 b", "p a -12 -1 -12 -4 -9 -6 -3 -8 -1 -10 2 -8 6 -8 7 -10 8 -5 8 -1;&E -11 -2 3.4 3 b;L -6 -7 -4 -5 1 b;L -3 -8 -1 -6 1 b;b -13 -1 22 3 b"},
    {"hightop", "red,white", "b -2 -5 5 4 a;b -5 -2 8 3 a;R -5 0 8 1 b;R -5 -1 2 1 b;R 0 -4 1 1 b", "p a -12 -1 -12 -4 -9 -6 -2 -8 -2 -14 7 -14 8 -1;&E -11 -2 3.6 3.4 b;E 3 -8 2 2 b;R -5 -7 3 1 b;R -2 -9 2 1 b;R -2 -12 2 1 b;b -13 -1 22 3 b"},
    {"loafers", "brown,gold", "b -5 -2 8 3 a;R -3 -2 2 1 b;R 0 0 3 1 a=", "p a -12 -1 -12 -4 -8 -6 -2 -8 0 -6 6 -6 8 -8 8 -1;L -9 -5 -6 -5 1 a+;L -4 -7 -2 -4 2 b;R -12 0 13 1 a=;b 3 -1 6 3 a="},
    {"maryjanes", "red,white", "b -3 -4 5 3 b;b -5 -2 8 3 a;R -2 -2 2 1 b", "b -1 -13 8 9 b;R -2 -13 10 2 b+;p a -12 -1 -12 -4 -8 -6 -4 -4 4 -4 8 -7 8 -1;L -1 -7 2 -3 1.6 a;b 3 -1 6 3 a="},
    {"bowed", "pink,white", "b -4 -2 7 3 a;p b -3 -2 -5 -4 -5 -2;p b -3 -2 -1 -4 -1 -2", "p a -12 0 -11 -3 -7 -5 -3 -4 2 -6 6 -9 8 -6 7 0 4 0 4 -2 -3 0;p b -6 -6 -11 -10 -11 -5;p b -6 -6 -2 -11 -1 -6;e -6 -6 1.6 1.6 b"},
    {"tall", "black,silver", "b -2 -7 5 6 a;b -5 -2 8 3 a;R -2 -6 5 1 b", "p a -12 -1 -12 -4 -9 -6 -2 -8 -2 -20 7 -20 8 -1;&R -3 -19 12 2 b;R -1 -14 2 1 b;R -1 -11 2 1 b;R -2 -8 2 1 b;R -12 0 13 1 a=;b 3 -1 6 3 a="},
    {"furboots", "wood,white", "b -5 -3 8 4 a;b -3 -6 7 3 b", "p a -12 -1 -12 -4 -9 -6 -2 -8 -2 -12 7 -12 8 -1;b -12 -1 21 2 a=;e -1 -13 3.4 3.4 b;e 7 -13 3.4 3.4 b;e 3 -13 3.6 3.6 b"},
    {"wellies", "yellow,white", "r -2 -5 5 4 a;b -5 -2 8 3 a;R -2 -5 5 1 b;R -5 0 8 1 a=", "p a -12 -1 -12 -4 -9 -6 -2 -8 -2 -16 7 -16 8 -1;&R -3 -16 12 2 b;L 0 -12 0 -8 1.2 a+;b -13 -1 22 3 a-"},
    {"socks", "white,black", "b -3 -6 6 5 a;R -3 -4 6 1 a-;b -5 -2 8 3 b", "p a -2 -5 -3 -9 -1 -11 -2 -17 7 -17 7 -12 9 -9 8 -5;L -1 -9 7 -8 1 a-;p b -12 0 -12 -4 -8 -6 8 -5 8 0"},
    {"wedges", "pink,khaki", "p b -5 0 3 0 3 -3;p a -5 -1 -3 -3 3 -5 3 -3", "p b -12 0 -12 -2 -5 -2 8 -8 7 0;&R -12 -3 21 1 b-;p a -11 -3 -9 -7 -5 -7 -3 -4;p a 2 -6 4 -13 8 -13 8 -8"},
    {"shackle", "steel", "b -4 -2 7 3 s;b -3 -4 6 2 a;L 3 -3 5 -1 1 a;e 7 -1 2.4 2.4 a", "L 2 -7 8 -3 1.6 a;e 10 -3 5 5 a-;E 8 -5 1.2 1.2 a+;a -5 -7 5.6 0 360 3 a;b 0 -9 4 5 a"},
    {"anklet", "gold", "b -4 -2 7 3 s;R -2 -3 5 1 a;R 2 -2 1 1 a+", "p s -12 -1 -11 -4 -2 -7 0 -13 6 -13 7 -5 7 -1;L 0 -10 6 -9 1.6 a;e 2 -7 1.6 1.6 a;R -10 -2 1 2 s=;R -8 -2 1 2 s="},
    {"plush", "white,pink", "e -2 -1 4.4 2.6 a;R -4 -2 1 1 ink;R -6 -1 1 1 b", "b -6 -4 15 5 a;E 4 -4 3.4 1.2 b;o -5 -4 7.6 5.4 a;R -9 -6 1 2 ink;R -4 -6 1 2 ink;R -7 -3 2 1 b"},
    {"tallears", "white", "R -4 -6 1 3 a;R -2 -6 1 3 a", "e -8 -12 2 5 a;e -2 -12 2 5 a;R -8 -14 1 4 pink;R -2 -14 1 4 pink"},
    {"pointears", "grey", "P a -5 -3 -5 -5 -3 -3;P a -2 -3 0 -5 0 -3", "p a -11 -6 -11 -13 -6 -8;p a -4 -8 1 -13 1 -6"},
    {"flopears", "brown", "R -2 -3 2 3 a", "e -12 -5 2 3.6 a;e 1 -5 2.4 4 a"},
    {"bill", "orange", "R -8 -1 3 2 a", "e -9 -2 4.4 1.8 a"},
    {"pompom", "white", "e -3 -3 2 2 a", "e -9 -7 3.4 3.4 a"},
    {"winglets", "white", "p a 2 -2 4 -7 7 -6 5 -2", "p a 3 -5 5 -13 14 -17 13 -12 11 -11 12 -8 8 -5;L 7 -9 11 -13 1 a-"},
    {"flames", "lava", "p a 1 -2 2 -7 4 -4 7 -6 5 0", "p a -2 -6 1 -17 4 -12 9 -20 10 -12 15 -13 12 -4 8 0;P yellow 4 -7 8 -14 10 -6"},
    {"spurs", "silver", "E 4 -1 1.6 1.6 a", "l 5 -4 10 -4 1.6 a;s 11 -4 3.4 a"},
    {"upturned", "white,sky", "p a -6 -3 -4 -2 3 -2 3 0 -4 0;R -3 -1 1 1 b;R 0 -1 2 1 b", "p a -14 -8 -9 -5 -2 -4 6 -5 8 -7 8 -2 6 0 -7 0 -12 -3;L -7 -1 6 -1 1 b;E -8 -3 1.2 1.2 b;E 4 -3 1.2 1.2 b"},
};

constexpr Part outfitToolRows[] = {
    // Carried in a hand, or slung over the back.
    {"binbag", "black,yellow", "p a -3 0 -5 -3 1 -3 -1 0;o -3 6 6.4 6 a;R -4 0 4 1 b;L -6 3 -7 7 1 a+"},
    {"riotshield", "ice,navy", "b -10 -11 13 21 a;R -10 -3 13 3 b;R -8 -2 9 1 white;L -7 -6 -4 -9 1 white"},
    {"potlid", "silver,black", "o -4 0 7 7 a;E -4 0 5 5 a+;e -5 0 2.2 2.2 b"},
    {"melonslice", "red,green", "p b -14 -6 2 -6 -1 0 -6 2 -11 0;P a -12 -6 0 -6 -2 -2 -6 0 -10 -2;R -9 -5 1 1 ink;R -6 -3 1 1 ink;R -4 -5 1 1 ink"},
    {"treatpail", "orange,black", "L -7 2 -3 -1 1 b;L 1 2 -3 -1 1 b;o -3 6 6 5 a;R -7 4 2 2 b;R -2 4 2 2 b;R -6 8 6 1 b"},
    {"beads", "wood", "e -3 2 1.5 1.5 a;e -5 5 1.5 1.5 a;e -4 8 1.5 1.5 a;e -1 9 1.8 1.8 red;e 1 6 1.5 1.5 a;e 1 3 1.5 1.5 a"},
    {"watch", "gold,white", "L 0 0 -3 4 1 a;e -4 7 4 4 a;E -4 7 2.6 2.6 b;R -4 5 1 3 ink;R -4 7 2 1 ink"},
    {"stoneaxe", "wood,stone", "l 1 5 -5 -15 2.6 a;p b -2 -19 -11 -19 -13 -13 -9 -9 -1 -13;L -6 -17 -3 -12 1.4 khaki"},
    {"shuriken", "steel", "p a -5 -17 -2 -9 6 -6 -2 -3 -5 5 -8 -3 -16 -6 -8 -9;E -5 -6 1.6 1.6 ink"},
    {"kite", "white,red,blue", "L 0 0 -7 -10 1 white;b -15 -25 13 15 a;E -9 -17 2.6 2.6 c;E -9 -23 3 1.8 b;L -14 -10 -16 -3 1.4 b;L -4 -10 -6 -4 1.4 c"},
    {"skewer", "wood,khaki", "l 1 5 -7 -24 1.4 a;l -6 -6 0 -9 4 b;l -8 -12 -1 -14 4 b;l -9 -17 -3 -19 4 b"},
    {"branch", "brown,pink", "l 1 4 -7 -19 2 a;l -3 -8 -12 -11 1.6 a;e -8 -21 3.6 3.4 b;e -13 -12 3.4 3.2 b;e -5 -14 3 3 b;E -8 -21 1 1 white;E -13 -12 1 1 white"},
    {"tube", "black,red", "l 2 4 -7 -17 5 a;l -7 -17 -8 -19 5.4 b"},
    {"hanglamp", "red,yellow", "l 1 5 -6 -21 1.6 wood;l -6 -21 -12 -20 1.4 wood;o -12 -13 4.4 5.4 a;E -12 -13 2 3.4 b;R -14 -8 5 1 blue"},
};

constexpr Part outfitBackRows[] = {
    // What is carried on the back.
    {"smallwings", "white", "", "p a 4 5 11 -2 17 -3 15 2 16 4 11 7;p a -4 5 -10 -2 -16 -3 -14 2 -15 4 -10 7"},
    {"pinions", "white,sky", "", "p a 3 4 12 -10 25 -17 24 -9 21 -7 25 -5 20 0 23 3 17 5 18 9 9 9;p a -3 4 -12 -10 -25 -17 -24 -9 -21 -7 -25 -5 -20 0 -23 3 -17 5 -18 9 -9 9;L 13 -3 22 -11 1.4 b;L 12 2 19 -2 1.4 b;L -13 -3 -22 -11 1.4 b;L -12 2 -19 -2 1.4 b"},
    {"tatters", "brown,khaki", "b -6 1 13 2 a", "p a -6 0 7 0 17 13 13 12 13 18 8 14 4 18 -2 14 -8 18 -9 13 -13 14;R 10 9 3 3 b"},
    {"ermine", "crimson,white", "b -8 1 17 3 b;R -5 2 1 1 ink;R 4 2 1 1 ink", "p a -7 0 8 0 19 18 -15 18;&R -16 16 37 3 b"},
    {"ringtail", "wood,dark", "", "l 7 12 18 6 7.4 a;&L 10 5 14 14 2 b;&L 15 3 19 12 2 b;&L 20 2 23 9 2 b"},
    {"curltail", "ginger,cream", "", "p a 4 14 13 15 20 9 22 -2 24 -4 22 -10 15 -11 11 -5 13 3 10 8;L 16 -6 17 6 1.8 b"},
    {"windupkey", "gold", "", "l 5 6 15 6 2.6 a;e 18 2 4 4 a;e 18 10 4 4 a;E 18 2 1.6 1.6 a=;E 18 10 1.6 1.6 a="},
    {"aframe", "wood,brown", "R -4 1 1 8 khaki;R 4 1 1 8 khaki", "l 9 -10 8 17 2.2 a;l 8 9 21 4 2.2 a;l 12 4 19 1 3.6 b;l 12 0 19 -3 3.6 b;l 12 -4 18 -7 3.6 b"},
    {"spook", "white", "", "p a 13 -12 15 -17 20 -18 24 -14 25 -3 22 -5 19 -2 17 -5 13 -3;R 15 -13 1 2 ink;R 19 -13 1 2 ink;R 17 -10 2 2 pink"},
    {"clinger", "grey,white", "", "o 12 9 5.4 6 a;e 10 -4 3.4 3.4 a;e 21 -3 3.4 3.4 a;E 21 -3 1.6 1.6 b;o 15 1 5.6 5 a;R 12 0 1 1 ink;R 17 0 1 1 ink;E 15 2 1.4 1.8 ink"},
    {"carrier", "yellow,sky", "R -4 1 1 8 a-;R 4 1 1 8 a-", "b 6 -2 16 17 a;e 15 5 5 5 b;e 15 6 3.4 3 orange;R 12 2 2 2 orange;R 16 2 2 2 orange;R 13 5 1 1 ink;R 16 5 1 1 ink"},
    {"guitarcase", "black,silver", "L -5 2 5 9 1.4 a", "l 12 4 19 -14 4.4 a;e 12 5 5.6 5 a;e 10 11 7 6 a;R 13 8 2 1 b;R 18 -10 2 1 b"},
    {"wreath", "forest,red", "", "e 10 4 12 12 a;E 10 4 6 6 a=;E 19 0 1.6 1.6 b;E 18 9 1.6 1.6 gold;E 14 -5 1.6 1.6 gold;p b 13 14 9 11 9 17;p b 13 14 18 12 17 18"},
    {"petalwings", "pink,yellow", "", "e 17 -5 5 5 a;e 19 3 5 4.6 a;e 13 9 4.6 4.6 a;E 13 2 3 3 b;e -17 -5 5 5 a;e -19 3 5 4.6 a;e -13 9 4.6 4.6 a;E -13 2 3 3 b"},
    {"crystals", "ice", "", "p a 5 3 16 -13 23 -15 20 -7;p a 6 5 19 -2 25 1 18 5;p a 5 6 16 8 19 15 11 12;p a -5 3 -16 -13 -23 -15 -20 -7;p a -6 5 -19 -2 -25 1 -18 5;p a -5 6 -16 8 -19 15 -11 12"},
    {"drape", "white,gold", "", "p a -6 0 6 0 16 -3 22 5 18 11 22 18 10 15 -10 15 -21 18 -17 11 -21 5 -15 -3;L 17 0 19 5 1 b;L -16 0 -18 5 1 b;L 12 13 19 16 1 b;L -12 13 -18 16 1 b"},
    {"apeclinger", "brown,peach", "", "l 14 13 21 12 2.2 a;l 21 12 22 8 2.2 a;o 12 9 5.4 6 a;e 22 1 2.4 2.4 b;o 15 0 6 5.4 a;O 15 1 4.4 3.4 b;R 13 -1 1 2 ink;R 17 -1 1 2 ink;R 14 3 3 1 b="},
    {"gloom", "purple,black", "", "p a -12 18 -19 6 -14 6 -20 -8 -13 -6 -14 -19 -7 -16 -2 -26 3 -18 10 -24 11 -14 18 -15 15 -4 21 -3 16 7 20 9 13 18;&O 0 2 14 17 b"},
    {"silks", "pink,white", "", "a 0 -7 17 -105 105 3.6 a;A 0 -7 17.5 -60 -20 1.2 b;|l 16 -2 13 5 3.4 a;|l 13 5 19 10 3.4 a;|p a 18 8 23 12 21 18 17 13;T 22 -16 2;T -22 -12 2"},
    {"foxfan", "white,orange", "", "p a 0 11 -7 1 -13 -5 -22 -7 -18 1 -11 6;&E -22 -7 6 6 b;p a 0 11 -10 7 -17 6 -25 9 -18 14 -10 13;&E -25 9 6 6 b;p a 2 11 11 2 16 -6 17 -16 9 -10 5 -1;&E 17 -16 6 6 b;p a 2 11 13 6 21 2 25 -7 16 -5 9 1;&E 25 -7 6 6 b;p a 2 11 13 11 21 10 27 4 18 2 11 5;&E 27 4 6 6 b;p a 2 11 11 16 17 18 25 15 19 10 12 9;&E 25 15 6 6 b"},
};
// clang-format on
}

std::span<const Part> outfitTopParts() { return outfitTopRows; }
std::span<const Part> outfitLegParts() { return outfitLegsRows; }
std::span<const Part> outfitShoeParts() { return outfitShoesRows; }
std::span<const Part> outfitToolParts() { return outfitToolRows; }
std::span<const Part> outfitBackParts() { return outfitBackRows; }
}
