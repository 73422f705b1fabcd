#pragma once
#include "game/episodes/star_war/campaign.h"
#include "game/kit/story/DialogueBox.h"

// Who is who, in the story and on the field.
namespace star_war {

namespace cast {
inline constexpr Speaker lala{"라라", "Lala", PET_ID::PET_LALA, 3, 30};
inline constexpr Speaker salesman{"비지니스맨", "Businessman", {CHAR_ID::CHAR_SALESMAN, 19}};
inline constexpr Speaker cheerleader{"치어리더", "Cheerleader", {CHAR_ID::CHAR_CHEERLEADER, 10}};
inline constexpr Speaker sheriff{"보안관", "Sheriff", {CHAR_ID::CHAR_SHERIFF, 9}};
inline constexpr Speaker boxer{"복서", "Boxer", {CHAR_ID::CHAR_BOXER, 12}};
inline constexpr Speaker luna{"루나", "Luna", CHAR_ID::CHAR_LUNA};
inline constexpr Speaker walter{"월터", "Walter", CHAR_ID::CHAR_WALTER};
inline constexpr Speaker people{"시민", "Citizen", StoryFigure::person("starwar_citizen")};
inline constexpr Speaker badpeople{"고물상", "Scrap Dealer", StoryFigure::person("starwar_dealer")};
inline constexpr Speaker monster{"달조약돌", "Moon Pebble", "starwar_battle_enemy1_idle", 2};
inline constexpr Speaker middleboss{"분화구 대장", "Captain Crater", "starwar_battle_middleboss1_idle", 2};
inline constexpr Speaker nemesis{"네메시스", "Nemesis", CHAR_ID::CHAR_NEMESIS, 3.4f};
inline constexpr Speaker non{"???", "???"};
}

struct Hero
{
    std::string_view name; // in the names of pictures, sounds and buttons
    const Speaker& speaker;
    std::string_view button; // in the colour of the hero's markers
};
const Hero& hero(UPGRADE_CHARACTER id);

struct Foe
{
    std::string_view name;
    StoryFigure figure;
    float size = 1;
};
const Foe& foe(MONSTER_TYPE type);

// What is said, and where there is nothing to say an empty script.
using Script = std::span<const DialogueLine>;
Script openingDialogue();
Script levelDialogue(int level); // in the camp, on reaching it
Script upgradeDialogue(UPGRADE_CHARACTER id);
Script battleDialogue(int stage); // before the first attempt

}
