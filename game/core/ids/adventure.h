/*
 * Names the kinds of events, traps, monsters, skills, pets, backgrounds and stages that the
 * adventure mode is put together from. Members without a value of their own are numbered from 0 in
 * the order written, so a new one in the middle shifts those after it.
 */
#pragma once
#include "game/core/named_enum.h"

// The adventure mode. Some of these names mean other things elsewhere, hence the namespace.

namespace adventure {

NAMED_ENUM(EVENT_TYPE, empty, bush, fruit, spiderweb, night, bridge, wolf, mist, presence, goblin, thorn,
           lodge, mushroom, crossroad, giantspider, snake, stump, altar, help, witch, chicken, ore, flower,
           box, magicbattle, magicalchemy, magiccorridor, magiclibrary, magicknight, magicdoor, magictrap,
           magicimp, magicnight, magichiding, magicunderground, magicgargoyle, magicgoblin, magicancient,
           magictree, magicbully, magicprincipal, magicsummon, magicbox, magicgift, magicdarkwizard,
           magiclife);

NAMED_ENUM(TRAP_TYPE, empty, thorn, plant, gargoyle, fire, axe, armor, stem);

NAMED_ENUM(MONSTER_TYPE, empty, spidercocoon, snake, spider, golem, imp, wisp, armor, slime);

// Shares words with MONSTER_TYPE but not the numbers: snake is 3 here and 2 there, so one can't be
// cast to the other.
NAMED_ENUM(SKILL_TYPE, empty, fruit, spider, snake, bandit, rock, wisp, fire, slime, stem);

NAMED_ENUM(PET_TYPE, empty, chicken, herb, ore, potion, book, dwarf, mandragora);

NAMED_ENUM(BG_EFFECT, empty, night, fog, spore, spider, magicnight, magicfog, magicfire);

NAMED_ENUM(ADVENTURE_BG, empty, flower, cave, lodge, witch, corridor, cellar, magic, library, garden,
           alchemy);

// Has no empty member, so 0 already means darkforest and can't stand for nothing chosen.
NAMED_ENUM(ADVENTURE_TYPE, darkforest, magic);

// Zero is easy here, and hell is 3.
NAMED_ENUM(ADVENTURE_DIFFICULT, easy, normal, hard, hell);

NAMED_ENUM(STAGE_TYPE, stage, pve);

NAMED_ENUM(PVE_MONSTER, empty, student, guardian, darkwizard);

}
