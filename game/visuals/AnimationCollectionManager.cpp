/*
 * Tells which clip library a character, a pet or an effect belongs to. Pets and effects are looked
 * up in fixed tables. Characters are sorted on the first question: names with a fixed library are
 * placed first, then the catalogue's names fill the space that is left, library by library, up to
 * the sizes in librarySizes. What isn't found falls back to one library of its kind, so there is
 * always an answer.
 */
#include "game/visuals/AnimationCollectionManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"

#include <algorithm>

namespace {
using Libraries = std::map<std::string, ANIMATION_ID, std::less<>>;

// How many names each of the numbered character libraries holds.
constexpr int librarySizes[] = {32, 21, 22, 18, 19, 19, 16, 12, 13, 16, 11, 12, 16, 10, 12, 13, 9,  9,  13,
                                11, 13, 14, 13, 16, 14, 15, 16, 7,  9,  9,  13, 11, 16, 19, 16, 14, 17, 14,
                                15, 20, 21, 21, 17, 16, 16, 15, 10, 17, 14, 17, 15, 19, 5,  14, 14, 33, 7};

// Some names have their fixed library; the others fill what is left in the catalogue's order.
Libraries sortCharacters()
{
    Libraries found;
    // emplace keeps the first entry, so a name listed twice would stay in the library it was given
    // first.
    const auto put = [&](ANIMATION_ID library, std::initializer_list<const char*> names) {
        for (const char* name : names) found.emplace(name, library);
    };
    // These names are placed before the catalogue is read, so its order can't move them.
    put(ANIMATION_ID::CharacterAnimation, {"ballerina",     "bear",
                                           "beatenboxer",   "boxer",
                                           "bunny",         "candymischievousboy",
                                           "catboxer",      "cheerleader",
                                           "christmaself",  "coldrapper",
                                           "delivery",      "duckballerina",
                                           "earlywolfgirl", "elf",
                                           "explorer",      "goldaxlumberjack",
                                           "kungfu",        "non",
                                           "nutcracker",    "plumber",
                                           "rapper",        "runner",
                                           "salesman",      "saleswoman",
                                           "sheriff",       "skeleton",
                                           "space",         "taekwondo",
                                           "tennis",        "vampire",
                                           "zeus",          "comingsoon_non"});
    put(ANIMATION_ID::CharacterAnimation3, {"gladiator"});
    put(ANIMATION_ID::CharacterAnimation13,
        {"butler", "dragonrider", "fencer", "fisherman", "hairdresser", "magicalgirl", "maleidol", "newbride",
         "random", "random1", "random2", "random3", "random4", "randomcharacter", "seabedexplorer",
         "soccer"});
    put(ANIMATION_ID::CharacterTutorialAnimation,
        {"tutorialsaleman", "tutorialsaleman2", "tutorialsaleman3", "tutorialsaleman4", "tutorialsaleman5"});

    // Fixed names use up space too: a library of 22 that holds one of them takes 21 more.
    std::map<ANIMATION_ID, int> held;
    for (const auto& [name, library] : found) ++held[library];
    // The library being filled. It is an index into librarySizes and the value of an ANIMATION_ID
    // at once, so the sizes must stand in the order of that enumeration.
    int filling = 0;
    const auto sortIn = [&](const std::string& name) {
        // Moves on once the library is full, passing over those that the fixed names have filled.
        // It stops at the last library, which takes all the names left over, however many there
        // are.
        while (filling + 1 < std::ssize(librarySizes) && held[ANIMATION_ID{filling}] >= librarySizes[filling])
            ++filling;
        // A name placed already, such as one that a skin shares with its character, isn't moved or
        // counted again; an empty name takes no space.
        if (!name.empty() && found.emplace(name, ANIMATION_ID{filling}).second) ++held[ANIMATION_ID{filling}];
    };
    // The result depends on this order: a character put in the middle takes up space, which can
    // push names after it into later libraries.
    for (const auto& [charID, character] : hub().CharacterPath) {
        sortIn(character.aniName.name);
        for (const CharacterSkinInfo& skin : character.skinList) sortIn(skin.aniName.name);
    }
    return found;
}
}

ANIMATION_ID AnimationCollectionManager::getCharacterAnimation(std::string_view characterName)
{
    // Sorted once and kept, so the catalogue has to be loaded before the first call; new names
    // that join it later get the fallback below.
    static const Libraries libraries = sortCharacters();
    const auto found = libraries.find(characterName);
    return found == libraries.end() ? ANIMATION_ID::CharacterAnimation : found->second;
}

ANIMATION_ID AnimationCollectionManager::getPetAnimation(PET_ID petID)
{
    using enum PET_ID;
    // Built on the first call only. The lists are searched in order, so a pet entered twice would
    // count for the earlier library.
    static const std::pair<ANIMATION_ID, std::vector<PET_ID>> libraries[] = {
        {ANIMATION_ID::PetAnimation1,
         {PET_DOG,    PET_BLOWFISH,       PET_CAT,  PET_CHAMELEON, PET_COOKIE,  PET_CROCODILE, PET_DINOSAUR,
          PET_FLOWER, PET_FLYINGSQUIRREL, PET_FROG, PET_GOLDENPIG, PET_GORILLA, PET_KANGAROO,  PET_MOLE,
          PET_PARROT, PET_PENGUIN,        PET_PIG,  PET_RABBIT,    PET_ROBOT,   PET_SCARECROW, PET_SEAL,
          PET_SNAIL,  PET_TREE,           PET_TUNA, PET_NON}},
        {ANIMATION_ID::PetAnimation2,
         {PET_CATERPILLAR, PET_CHICKEN, PET_DONKEY, PET_EAGLE, PET_ENTEROCTOPUS, PET_FOX, PET_GARGOYLE,
          PET_GENIE, PET_HAMBURGER, PET_MEERKAT, PET_POLARBEAR, PET_RAIKY, PET_RUDOLPH, PET_SAUSAGE,
          PET_SCALLOP, PET_SKUNK, PET_SNAKE, PET_WINDUPTOY, PET_WOLF}},
        {ANIMATION_ID::PetAnimation3,
         {PET_ALPACA, PET_BAT, PET_BULL, PET_CACTUS, PET_CHRISTMASTREE, PET_CORAL, PET_DEER, PET_DWARFS,
          PET_GRIFFIN, PET_LITTLEGHOST, PET_MUSHROOM, PET_OWL, PET_PELICAN, PET_RACCOON, PET_WHITETIGER,
          PET_TURTLE, PET_UNICORN}},
        {ANIMATION_ID::PetAnimation4,
         {PET_BULLDOG, PET_DIONAEA, PET_SLOTH, PET_ICECREAM, PET_AXOLOTL, PET_GIRAFFE, PET_SEAPINEAPPLE,
          PET_DOBERMAN, PET_PEACOCK, PET_MIMIC, PET_SHRIMP, PET_TOAD, PET_BEE, PET_SHOOTINGSTAR, PET_TANK}},
        {ANIMATION_ID::PetAnimation5,
         {PET_LUGGAGE, PET_UDON, PET_SHEEP, PET_HERMITCRAB, PET_DIARY, PET_LION, PET_HEDGEHOG, PET_TOTEM,
          PET_OSTRICH, PET_MOUSE, PET_CLOCK, PET_BLACKLEOPARD, PET_CLOUD, PET_CATBOT, PET_BEETLEBOT,
          PET_DESERTFOX}},
        {ANIMATION_ID::PetAnimation6,
         {PET_GLOBE,       PET_FRILLEDLIZARD, PET_CANDY,      PET_SEAELEPHANT,  PET_TRIBALTOTEM, PET_DEMON,
          PET_BUFFSPIRIT,  PET_RANDOM,        PET_RANDOMPET,  PET_DJCAT,        PET_JINGLEBELL,  PET_PIGEON,
          PET_INFECTEDDOG, PET_KITE,          PET_GINSENG,    PET_EVENTBALLOON, PET_CUPCAKE,     PET_GEMDUCK,
          PET_SUSHI,       PET_CHESS,         PET_DUNGBEETLE, PET_GLASSPUPPY,   PET_HAMSTER}},
        {ANIMATION_ID::PetAnimation7,
         {PET_SKEWERS,   PET_JELLYFISH,  PET_SCORPION, PET_SEAHORSE,    PET_BOMB,         PET_ELEMENTAL,
          PET_MOON,      PET_SHAMANDOLL, PET_ELEPHANT, PET_CANDLE,      PET_CHRISTMASELF, PET_HIPPO,
          PET_LUCKYBAG,  PET_FLY,        PET_UFO,      PET_LESSERDEVIL, PET_SLIME,        PET_TEA,
          PET_SCHOOLBAG, PET_COCKTAIL,   PET_WILDBOAR, PET_ANTEATER}},
        {ANIMATION_ID::PetAnimation8,
         {PET_DREAMCATCHER, PET_HEROBOT, PET_PLATYPUS, PET_PALMTREE, PET_SWAN, PET_BUFFALO, PET_CROW,
          PET_SHARK, PET_CERBERUS, PET_POTION, PET_BANANA, PET_HAETAE, PET_MANDRAGORA, PET_RHINO, PET_SOCKS,
          PET_BLACKTIGER, PET_TROPHY, PET_REDPANDA, PET_BREAD}},
        {ANIMATION_ID::PetAnimation9,
         {PET_CHINCHILLA, PET_PUDDING, PET_APPLE,   PET_GEMINI,  PET_TRICERATOPS,  PET_TYRANNO,   PET_METEOR,
          PET_BELUGA,     PET_GOAT,    PET_SQUID,   PET_FENFIRE, PET_LITTLEREAPER, PET_BRUSH,     PET_PUMPKIN,
          PET_SEAURCHIN,  PET_BULB,    PET_TAIYAKI, PET_POT,     PET_CRANE,        PET_BLACKBOARD}},
        {ANIMATION_ID::PetAnimation10,
         {PET_CROWTIT, PET_NIGHTMARESHEEP, PET_DREAMCHICKEN, PET_PINI, PET_CRAB, PET_HYEONRANG, PET_COMPUTER,
          PET_MIRROR, PET_LALA}},
    };
    for (const auto& [library, pets] : libraries)
        if (std::ranges::count(pets, petID)) return library;
    // Reached by pets in none of the lists, among them PET_EMPTY and PET_CUSTOM.
    return ANIMATION_ID::PetAnimation1;
}

ANIMATION_ID AnimationCollectionManager::getCharacterEffectAnimation(CHAR_ID charID, int skinIndex)
{
    using enum CHAR_ID;
    // Character and skin have to match together: CHAR_BOXER with skin 4 belongs to the move
    // effects, with skin 3 to the ordinary ones. A character with two such skins, like
    // CHAR_SALESMAN, needs an entry for each.
    constexpr std::pair<CHAR_ID, int> moveEffects[] = {
        {CHAR_BOXER, 4},       {CHAR_SALESMAN, 4},    {CHAR_PRINCESS, 1},
        {CHAR_SHERIFF, 4},     {CHAR_ADRIFTPILOT, 0}, {CHAR_SALESMAN, 5},
        {CHAR_CHEERLEADER, 4}, {CHAR_RAPPER, 4},      {CHAR_DRAGONTOWER, 0}};
    return std::ranges::count(moveEffects, std::pair{charID, skinIndex})
               ? ANIMATION_ID::CharacterMoveEffectAnimation
               : ANIMATION_ID::CharacterEffectAnimation;
}
