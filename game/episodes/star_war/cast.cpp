/*
 * Two constant tables turn a hero id or a monster type into its name, figure and extras. The
 * enum's integer value is the row, so rows must follow the order of the enums. The references
 * handed out stay valid for the whole run, since the tables are static.
 */
#include "game/episodes/star_war/cast.h"

#include "game/art/interface/names.h"

namespace star_war {

const Hero& hero(UPGRADE_CHARACTER id)
{
    // A missing row does not compile, because the speaker reference cannot stay unbound.
    static constexpr Hero heroes[heroCount] = {{"salesman", cast::salesman, Kit::buttonYellow},
                                               {"cheerleader", cast::cheerleader, Kit::buttonRed},
                                               {"sheriff", cast::sheriff, Kit::buttonBlue},
                                               {"boxer", cast::boxer, Kit::buttonPurple},
                                               {"luna", cast::luna, {}},
                                               {"walter", cast::walter, {}}};
    return heroes[static_cast<int>(id)];
}

const Foe& foe(MONSTER_TYPE type)
{
    // A row without a size gets 1.
    static constexpr Foe foes[] = {{"non", {}},
                                   {"lala", cast::lala.figure, 2},
                                   {"enemy1", "starwar_battle_enemy1_idle"},
                                   {"enemy2", "starwar_battle_enemy2_idle"},
                                   {"enemy3", "starwar_battle_enemy3_idle"},
                                   {"middleboss1", "starwar_battle_middleboss1_idle"},
                                   {"middleboss2", "starwar_battle_middleboss2_idle"},
                                   {"boxer", cast::boxer.figure, 1.3f},
                                   {"luna", cast::luna.figure, 1.3f},
                                   {"walter", cast::walter.figure, 1.3f},
                                   {"nemesis", cast::nemesis.figure, 2.6f},
                                   {"hidden", "starwar_battle_hidden_idle"}};
    // The index is not checked: type has to lie between 0 and 11.
    return foes[static_cast<int>(type)];
}

}
