/*
 * Builds the opponents of the relay and stage modes, 100 for each. The order of a character in its
 * table sets the runner number or stage level, and the pace functions turn that number into
 * thousandths of a second per their own bands. The two init methods join character, pace and
 * tiring into records, and the stage mode adds a stair count and a difference. Both clear their
 * list first, so they can be run again without doubling it.
 */
#include "game/core/GameData.h"
#include "game/core/records/modes.h"

namespace {

using enum CHAR_ID;

// The place in the table is the runner's number less one: CHAR_SHERIFF is runner 1 and
// CHAR_CENTAUR is runner 100. Moving a name gives that character another pace and tiring.
constexpr CHAR_ID runners[] = {
    CHAR_SHERIFF,     CHAR_PLUMBER,       CHAR_SALESWOMAN, CHAR_MISCHIEVOUSBOY, CHAR_BOXER,
    CHAR_RAPPER,      CHAR_TENNIS,        CHAR_VAMPIRE,    CHAR_VOLLEYBALL,     CHAR_MARATHONRUNNER,
    CHAR_KUNGFU,      CHAR_SECRETAGENT,   CHAR_MAGICIAN,   CHAR_BALLERINA,      CHAR_SPECIAL,
    CHAR_CONDUCTING,  CHAR_RHYTHMIC,      CHAR_LUMBERJACK, CHAR_MUAYTHAI,       CHAR_WINEMAKER,
    CHAR_WELDER,      CHAR_TOMBOY,        CHAR_HULA,       CHAR_FOOTBALL,       CHAR_ENT,
    CHAR_ICEHOCKEY,   CHAR_RUNNER,        CHAR_IDOL,       CHAR_GUANYU,         CHAR_ASSASSIN,
    CHAR_XIAN,        CHAR_HUNTER,        CHAR_WIZARD,     CHAR_WEATHERMASTER,  CHAR_SNOWMAN,
    CHAR_ROCKER,      CHAR_SAILOR,        CHAR_SUNWUKONG,  CHAR_VIKING,         CHAR_YOGA,
    CHAR_BILLIONAIRE, CHAR_INVISIBLE,     CHAR_SKELETON,   CHAR_CAPOEIRA,       CHAR_ARCHER,
    CHAR_ALIEN,       CHAR_SURFER,        CHAR_GRIMREAPER, CHAR_PAINTER,        CHAR_BUNNY,
    CHAR_GHOST,       CHAR_SWORDSMEN,     CHAR_PUPPET,     CHAR_MADSCIENTIST,   CHAR_WEIGHTLIFTING,
    CHAR_PRINCESS,    CHAR_KENDO,         CHAR_MUMMY,      CHAR_BODYBUILDER,    CHAR_GYMNAST,
    CHAR_WITCH,       CHAR_OFFICER,       CHAR_SPACE,      CHAR_NURSE,          CHAR_SOLARDEITY,
    CHAR_TROUBADO,    CHAR_ZOMBIE,        CHAR_HERMES,     CHAR_PHARAOH,        CHAR_FRANKENSTEIN,
    CHAR_BGIRL,       CHAR_DEVIL,         CHAR_ZHANGFEI,   CHAR_NUTCRACKER,     CHAR_SPACECOP,
    CHAR_ANIMAL,      CHAR_ESKIMO,        CHAR_MEDUSA,     CHAR_DIAOCHAN,       CHAR_CUPID,
    CHAR_KNIGHT,      CHAR_SANTA,         CHAR_CYBORG,     CHAR_STEWARDESS,     CHAR_PROGAMER,
    CHAR_ATHENA,      CHAR_FIREFIGHTER,   CHAR_SWIMMER,    CHAR_ZEUS,           CHAR_CHINESEFAIRY,
    CHAR_GLADIATOR,   CHAR_KARATE,        CHAR_WRESTLERS,  CHAR_SORCERER,       CHAR_POSEIDON,
    CHAR_SWORDMAN,    CHAR_PSYCHOKINESIS, CHAR_TAEKWONDO,  CHAR_EXORCIST,       CHAR_CENTAUR};
// The relay loop reads places 0 to 99, so a lost entry would make it read past the end. The check
// counts entries only; it does not notice a repeated or misplaced character.
static_assert(std::size(runners) == 100);

// The place is the stage level less one. The cast differs from the relay one: CHAR_PIZZA, the
// rival of level 2, is not among the runners.
constexpr CHAR_ID rivals[] = {
    CHAR_BILLIONAIRE,   CHAR_PIZZA,        CHAR_MADSCIENTIST,  CHAR_BGIRL,         CHAR_PAINTER,
    CHAR_FOOTBALL,      CHAR_GLADIATOR,    CHAR_KNIGHT,        CHAR_TROUBADO,      CHAR_ALIEN,
    CHAR_RHYTHMIC,      CHAR_HULA,         CHAR_FIREFIGHTER,   CHAR_TOMBOY,        CHAR_MUAYTHAI,
    CHAR_WOLFGIRL,      CHAR_CUPID,        CHAR_WIZARD,        CHAR_SORCERER,      CHAR_JESTER,
    CHAR_SANTA,         CHAR_SPACECOP,     CHAR_SURFER,        CHAR_SECRETAGENT,   CHAR_FRANKENSTEIN,
    CHAR_VOLLEYBALL,    CHAR_ZOMBIE,       CHAR_CAPOEIRA,      CHAR_MUMMY,         CHAR_ROCKER,
    CHAR_CHEF,          CHAR_SKATING,      CHAR_NURSE,         CHAR_MOUNTAINEER,   CHAR_WRESTLERS,
    CHAR_STEWARDESS,    CHAR_CONDUCTING,   CHAR_LUMBERJACK,    CHAR_BODYBUILDER,   CHAR_SNOWMAN,
    CHAR_IDOL,          CHAR_PHARAOH,      CHAR_YOGA,          CHAR_MINER,         CHAR_MISCHIEVOUSBOY,
    CHAR_WEIGHTLIFTING, CHAR_RACINGDRIVER, CHAR_KENDO,         CHAR_DEVIL,         CHAR_SAILOR,
    CHAR_ICEHOCKEY,     CHAR_PRIMITIVEMAN, CHAR_VIKING,        CHAR_GUANYU,        CHAR_ZHANGFEI,
    CHAR_KARATE,        CHAR_ESKIMO,       CHAR_XIAN,          CHAR_GRIMREAPER,    CHAR_GHOST,
    CHAR_PUPPET,        CHAR_PROGAMER,     CHAR_SOLARDEITY,    CHAR_CHINESEFAIRY,  CHAR_WELDER,
    CHAR_OFFICER,       CHAR_WINEMAKER,    CHAR_MONK,          CHAR_DIAOCHAN,      CHAR_WEREWOLF,
    CHAR_MECHANICAL,    CHAR_INVISIBLE,    CHAR_WEATHERMASTER, CHAR_PSYCHOKINESIS, CHAR_EXORCIST,
    CHAR_HERMES,        CHAR_ATHENA,       CHAR_HADES,         CHAR_POSEIDON,      CHAR_FORTUNETELLER,
    CHAR_MEDUSA,        CHAR_CENTAUR,      CHAR_ENT,           CHAR_JOUSTER,       CHAR_ARCHER,
    CHAR_GYMNAST,       CHAR_SWIMMER,      CHAR_PILOT,         CHAR_SCULPTOR,      CHAR_SWORDSMEN,
    CHAR_BASKETBALL,    CHAR_SKATEBOARDER, CHAR_CYCLIST,       CHAR_INLINE,        CHAR_DRAGONRIDER,
    CHAR_BLACKSMITH,    CHAR_FAIRY,        CHAR_TROLL,         CHAR_ORC,           CHAR_FALLENANGEL};
// Keeps the table in step with the 100 levels of the stage loop, which indexes it without a check
// of its own.
static_assert(std::size(rivals) == 100);

// Paces are counted in thousandths of a second, so that each is the plain decimal number.
float seconds(int thousandths) { return static_cast<float>(thousandths / 1000.0); }

// Expects a number from 1 to 100; neither end is checked.
int runnerPace(int number)
{
    // The steps shrink from 10 to 5, 2 and 1, and the bands join without a jump backwards. Runner
    // 1 gets 290 and runner 10 gets 200; 11 gets 195 and 20 gets 150; 21 gets 148 and 36 gets 118;
    // 37 gets 117 and 100 gets 54.
    return number <= 10   ? 290 - 10 * (number - 1)
           : number <= 20 ? 195 - 5 * (number - 11)
           : number <= 36 ? 148 - 2 * (number - 21)
                          : 117 - (number - 37);
}

int rivalPace(int level)
{
    // Level 65 stands outside the bands and must be tested before them. Its neighbours 64 and 66
    // get 88 and 86.
    if (level == 65) return 97;
    // Level 1 gets 200 and level 7 gets 170. The middle band counts on from 7, so level 8 gets 168
    // and level 31 gets 122; then 32 gets 120 and 100 gets 52.
    return level <= 7 ? 200 - 5 * (level - 1) : level <= 31 ? 170 - 2 * (level - 7) : 120 - (level - 32);
}

}

// Each runner climbs a little faster than the one before, and tires late in its climb.
void GameData::_initRelayMode()
{
    relayCharacterList.clear();
    for (int number = 1; number <= 100; ++number) {
        // The bounds 10, 20 and 36 are those of runnerPace, so a change to the bands there should
        // be matched here.
        const float tiring = number <= 10 ? 0.005f : number <= 20 ? 0.002f : number <= 36 ? 0.001f : 0.0005f;
        // Numbers start at 1 and the table at 0, hence the minus one. Runner 21 gets a pace of
        // 0.148 and a tiring of 0.001.
        relayCharacterList.push_back({number, runners[number - 1], 0, seconds(runnerPace(number)), tiring});
    }
}

void GameData::_initStageMode()
{
    // The four lengths repeat in turn, whatever the rival: levels 1 to 4 climb 50, 100, 200 and
    // 300 stairs, level 5 starts again at 50, and level 100 ends on 300.
    constexpr int stairs[] = {50, 100, 200, 300};
    stageModeList.clear();
    for (int level = 1; level <= 100; ++level) {
        // The first bound is 5 here but 7 in rivalPace, so levels 6 and 7 still speed up by the
        // large step while already using the middle difference and tiring. The bound 31 is common
        // to both.
        const float difference = level <= 5 ? 0.05f : level <= 31 ? 0.01f : 0.005f;
        const float tiring = level <= 5 ? 0.005f : level <= 31 ? 0.002f : 0.001f;
        // Level 6, for example, is a BATTLE against CHAR_FOOTBALL over 100 stairs, with a pace of
        // 0.175, a difference of 0.01 and a tiring of 0.002.
        stageModeList.emplace_back(level, MODE_STAGE_TYPE::BATTLE, rivals[level - 1], stairs[(level - 1) % 4],
                                   seconds(rivalPace(level)), difference, tiring);
    }
}
