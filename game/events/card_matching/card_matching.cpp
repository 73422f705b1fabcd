/*
 * Registers the event with the game through one constant record, which gathers the screens that
 * can be opened, the daily counter, the pictures and the sounds. Each way of opening goes through
 * addPopup, and the two without a path then move the popup on to a game or a result.
 */
#include "game/events/card_matching/MatchingCardManager.h"
#include "game/events/card_matching/art.h"
#include "game/kit/feature.h"

// All that the event adds to the game. The event menu finds it by its path.
namespace card_matching {
namespace {

MatchingCardManager& addPopup(Object& object, const Opening& with)
{
    // closed is handed over before initMatchingCard, so the popup is complete when it starts.
    auto& popup = object.add<MatchingCardManager>();
    popup.closed = with.closed;
    popup.initMatchingCard();
    return popup;
}

void openMidGame(Object& object, const Opening& with)
{
    addPopup(object, with).showGame();
    // The board is looked up only after showGame, and the six places lie within the twelve that
    // are dealt.
    for (const int place : {0, 2, 5, 6, 9, 11}) object.getBelow<CardBoard>()->card(place).OpenCard();
}

constexpr TemplateRow templates[] = {
    {.name = "card-matching",
     .path = "EventMatchingCard/matchingCardUIPrefab",
     .open = [](Object& object, const Opening& with) { addPopup(object, with); },
     .sample =
         [] {
             // 27 points pay for one step at 20 and leave 7; with three steps taken the fourth
             // reward, a character, is next.
             points.set(27);
             stepsTaken.set(3);
         }},
    {.name = "card-matching-game", .open = openMidGame},
    {.name = "card-matching-result",
     .open = [](Object& object, const Opening& with) { addPopup(object, with).showResult(); }},
};

constexpr DailyCounterRow daily[] = {{EVENT_ID::EVENT_MATCHINGCARD_UPDATE_DATE, plays.counter}};

}

// Without extern a const record would be invisible to other sources; constinit has it ready before
// any code runs at startup.
extern constinit const Feature record{
    .name = "card_matching", .templates = templates, .daily = daily, .art = &pictures, .sounds = &sounds};

}
