#pragma once
#include "game/kit/daily_plays.h"
#include "game/kit/price.h"
#include "game/kit/rewards.h"

// A memory game of three rounds. What is left of a game's points is kept, and buys the steps of a ladder.
//
// Here are the event's numbers and its rules, which know nothing of a screen.
namespace card_matching {

constexpr int MAX_ROUND = 3;
constexpr int MAX_CHALLANGE_COUNT = 5;
constexpr int REWARD_OPEN_COUNT = 20;
constexpr int startPoints = 12; // of a game; a mismatch costs one, but never the last

constexpr Currency points{EVENT_ID::EVENT_MATCHINGCARD_ITEM_COUNT, "icon_matching_point"};
constexpr ProfileNumber stepsTaken = EVENT_ID::EVENT_MATCHINGCARD_REWARD_COUNT;
constexpr ProfileNumber wasOpened = ONOFF_ID::IS_NEW_EVENT_MATCHINGCARD;
constexpr ProfileNumber wasCompleted = ONOFF_ID::IS_PLAY_MATCHINGCARD;

constexpr Price stepPrice{points, REWARD_OPEN_COUNT};
inline constexpr DailyPlays plays{.counter = EVENT_BYTE_ID::EVENT_MATCHINGCARD_CHALLENGE_COUNT,
                                  .most = MAX_CHALLANGE_COUNT,
                                  .video = VIDEO_TYPE::matchingcard_charge};

// Three for each round.
enum class CARD_TYPE { man, girl, sheriff, dog, cat, pig, holmes, joker, arcana };

constexpr int MAX_CARD = 16; // in the pack; those that aren't dealt stay hidden
constexpr int columns = 4, cardCount = 12;
std::vector<CARD_TYPE> dealCards(int round); // rounds count from 0

std::optional<Reward> nextReward(); // unset: it will be drawn

// Each changes the profile and writes it once.
void completeGame(int gamePoints);
void addPoints(int gamePoints);
std::optional<Reward> buyStep(); // granted, and not yet shown; unset: too few points

}
