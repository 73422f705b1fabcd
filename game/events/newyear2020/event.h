#pragma once
#include "game/kit/price.h"
#include "game/kit/rewards.h"

#include <optional>

// Yut sticks are thrown, and a piece goes round a ring of twelve cells. Its corners hold gourds, and half of
// those a piece of a prize: first of Janggeum's medicine, then of the kite. Nothing is left to chance but the
// choice of one sequence of throws and one list of gourds, so the last throw brings the last piece.
namespace newyear2020 {

constexpr int EVENT_NEWYEAR_UNIT_MAX_MOVE = 12;
constexpr int EVENT_NEWYEAR_NEED_YUT_COUNT = 5;
constexpr int EVENT_NEWYEAR_MAX_GOURD = 16;
constexpr int EVENT_NEWYEAR_MAX_REWARD_COUNT = 40; // throws
constexpr int EVENT_NEWYEAR_MAX_PIECE = 4;         // of either prize

constexpr Currency sticks{EVENT_ID::EVENT_NEWYEAR_TWENTY_ITEM_COUNT, "icon_newyear_sticks"};
constexpr Price throwPrice{sticks, EVENT_NEWYEAR_NEED_YUT_COUNT};

// What is used as an index. A save may hold anything: what is out of range reads as a fresh value.
struct Index : ProfileNumber
{
    int most;
    int get() const { return ProfileNumber::get() <= most ? ProfileNumber::get() : 0; }
    void add(int amount) const { set(std::min(get() + amount, most)); }
};
constexpr Index unitCell{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_UNIT, EVENT_NEWYEAR_UNIT_MAX_MOVE - 1};
constexpr Index patternIndex{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_PATTERN_INDEX,
                             EVENT_NEWYEAR_MAX_REWARD_COUNT};
constexpr Index gourdsOpened{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_REWARD_INDEX, EVENT_NEWYEAR_MAX_GOURD};
constexpr Index pieces{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_ITEM_PIECE, EVENT_NEWYEAR_MAX_PIECE};
constexpr Index patternType{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_PATTERN_TYPE, 10}; // 0: not drawn yet
constexpr Index rewardType{EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_REWARD_TYPE, 5};    // the same
constexpr ProfileNumber playCount = EVENT_BYTE_ID::EVENT_NEWYEAR_TWENTY_PLAY_COUNT;

enum class EVENT_NEWYEAR_REWARD_ID { COIN_500, COIN_1000, GEM_100, CRYSTAL_50, PIECE }; // in a gourd
enum class EVENT_NEWYEAR_PIECE_ID { JANGGEUM, KITE };
enum class EVENT_NEWYEAR_YUT_REWARD_ID { COIN, GEM, GOURD }; // on a cell

EVENT_NEWYEAR_YUT_REWARD_ID getYutRewardID(int cell);
EVENT_NEWYEAR_PIECE_ID getPieceID(); // of the prize that is being collected
std::string piecePicture();
bool isPrizeDue();
bool hasThrowsLeft();
bool mayPlay();

// A throw that has been made, paid out and stored; all of it is yet to be shown.
struct Throw
{
    int from, number;
    bool isGourd;
    Reward reward; // a piece is an EVENT_ITEM
};

// Each changes the profile and writes it once.
void drawSequences();
std::optional<Throw> throwYut(bool isFree); // nothing without sticks, or after the last throw
void completePrize();

}
