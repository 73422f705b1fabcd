#pragma once
#include "game/modes/adventure/rules/records.h"

#include <optional>
#include <span>

namespace adventure {

struct EventRow
{
    EVENT_TYPE event{};
    ADVENTURE_TYPE map{};
    int weight = 0;
    ADVENTURE_DIFFICULT from{}; // the lowest difficulty at which it is drawn
    Words introduction;
};

// The amounts that an outcome brings, and what the next stage holds.
struct Outcome
{
    std::optional<EVENT_EFFECT> effects[5];
    BG_EFFECT fx{};
    MONSTER_TYPE monster{};
    TRAP_TYPE trap{};
    SKILL_TYPE skill{};
    PET_TYPE pet{};
    ADVENTURE_BG bg{};
    PVE_MONSTER pve{};
};

struct OutcomeRow
{
    EVENT_TYPE event{};
    int number = 0;
    Outcome success, failure;
};

std::span<const EventRow> eventRows();
std::span<const eventInfo> choiceRows();
std::span<const eventEffectInfo> effectRows(); // in the order in which they are listed; wagers have no amount
std::span<const OutcomeRow> outcomeRows();

// Nothing for an event of the other map, or a number that the event lacks.
const EventRow* findEvent(ADVENTURE_TYPE map, EVENT_TYPE event);
const eventInfo* findChoice(EVENT_TYPE event, int number);
const Outcome* findOutcome(EVENT_TYPE event, int number, bool isSuccess);

}
