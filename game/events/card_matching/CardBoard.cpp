/*
 * Runs one round of the pairs game on a fixed set of card objects that each deal uses again.
 * SettingCard() deals and locks the board, then StartOpenning() starts a routine that shows the
 * cards one by one and, before it is through, starts a second one that hides them, swaps some and
 * unlocks the board. From then on touches go through SelectCard() to CheckAnswer(), which reports
 * each pair through judged and the end of the round through cleared.
 */
#include "game/events/card_matching/CardBoard.h"

#include "engine/world.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

#include <algorithm>
#include <cmath>

namespace card_matching {
namespace {

constexpr float CARD_OPEN_DELAY = 0.35f;
constexpr float effectSeconds = 0.4f;
// With 12 cards this is 12 / 4 * 3 - 1 = 8, so hiding starts after the ninth card while the rest
// are still being opened. Both routines step at the same pace, which leaves each card up for about
// 9 * 0.35 seconds.
constexpr int hidingStartsAfter = cardCount / 4 * 3 - 1; // this card was shown

constexpr Vec2 placeOf(int place) { return gridCell(place, columns, {140, 180}, {0, -40}); }

// Fast at first, and slow enough at the end for the eye to follow. Returns how far it was from there.
float glide(Object& card, Vec2 to, float delta)
{
    const Vec2 way = to - card.position;
    const float distance = std::hypot(way.x, way.y);
    // At 0.02 seconds a frame, a card 200 away moves 6; below a distance of 40 the floor of 1.2 a
    // frame takes over. As the step is never 0, a card already at its goal lands there and nothing
    // is divided by zero.
    const float step = std::max(delta * distance * 1.5f, 1.2f);
    card.position = distance <= step ? to : card.position + way * (step / distance);
    return distance;
}

}

void CardBoard::layout(Layout&)
{
    for (int place = 0; place < MAX_CARD; ++place) {
        auto& made =
            object().addChild("card" + std::to_string(place), placeOf(place)).add<MatchingCardInfo>();
        made.touched = {this, [this, place] { SelectCard(place); }};
        matchingCardList.emplace_back(made);
    }
}

void CardBoard::SettingCard(int round)
{
    mayTurn = false;
    SelectCardCount = 0;
    firstTurned.reset();
    // Places beyond this round's cards are switched off, and CheckRoundClear() passes over them.
    for (int place = 0; place < MAX_CARD; ++place) card(place).object().setActive(place < cardCount);
    for (int place = 0; const CARD_TYPE type : dealCards(round)) card(place++).setCard(type);
}

void CardBoard::StartOpenning(int round)
{
    // The hiding routine runs on its own once started, so stopping the first one alone would leave
    // it turning cards of the new round.
    stop(cor_openning);
    stop(cor_return);
    cor_openning = run(&CardBoard::OpenningLevel, round);
}

Routine CardBoard::OpenningLevel(int level)
{
    co_await seconds(CARD_OPEN_DELAY);
    for (int place = 0; place < cardCount; ++place) {
        card(place).OpenCard();
        co_await seconds(CARD_OPEN_DELAY);
        if (place == hidingStartsAfter) cor_return = run(&CardBoard::ReturnLevel, level);
    }
}

Routine CardBoard::ReturnLevel(int swapCount)
{
    for (int place = 0; place < cardCount; ++place) {
        card(place).ReturnCard();
        playSound("sound_matching_cardoff");
        co_await seconds(CARD_OPEN_DELAY);
    }
    // The kinds change places at once; the backs cross, and jump home unseen.
    for (; swapCount > 0; --swapCount) {
        // One place from each half, so the two differ. The round's index is the number of swaps:
        // none in round 0, two in round 2.
        const int upper = world().random.range(0, cardCount / 2);
        const int lower = world().random.range(cardCount / 2, cardCount);
        const CARD_TYPE former = card(upper).card_type;
        card(upper).setCard(card(lower).card_type);
        card(lower).setCard(former);
        for (const int place : {upper, lower}) card(place).object().setOrder(1);
        // Both calls run in each frame, so both cards move, and the loop goes on until the farther
        // one has arrived.
        while (std::max(glide(card(upper).object(), placeOf(lower), world().time.delta),
                        glide(card(lower).object(), placeOf(upper), world().time.delta)) >= 1)
            co_await nextFrame();
        for (const int place : {upper, lower}) {
            card(place).object().position = placeOf(place);
            card(place).object().setOrder(0);
        }
    }
    mayTurn = true;
}

void CardBoard::SelectCard(int place)
{
    // isOpen is set at the touch and stays set on a matched card, so neither a turning nor a
    // solved card can be chosen. The count stops a third card while two are waiting for judgement.
    if (card(place).isOpen || !mayTurn || SelectCardCount >= 2) return;
    ++SelectCardCount;
    card(place).isOpen = true;
    card(place).OpenCard({this, [this, place] { CheckAnswer(place); }});
}

// The next two may be turned at once, before a wrong pair is face down again.
void CardBoard::CheckAnswer(int place)
{
    if (!firstTurned) {
        firstTurned = place;
        return;
    }
    // Taken and emptied in one step, so the next card to finish turning starts a new pair.
    const int first = *std::exchange(firstTurned, std::nullopt);
    const bool isMatch = card(first).card_type == card(place).card_type;
    SelectCardCount = 0;
    for (const int turned : {first, place}) {
        card(turned).isAnswer = isMatch;
        showEffect(isMatch ? "ui_arcade_matching_card_good" : "ui_arcade_matching_card_bad", turned);
    }
    // Both cards carry isAnswer by now, which CheckRoundClear() relies on. The wait lets the
    // effects end before the cards turn back or the round closes.
    if (!isMatch)
        after(effectSeconds, {this, [this, first, place] { ReturnCards(first, place); }});
    else if (CheckRoundClear())
        after(effectSeconds, {this, [this] { cleared.notify(); }});
    judged.notify(isMatch);
}

void CardBoard::showEffect(std::string_view clip, int place)
{
    Object& effect = clipSprite(Layout(*this), clip, placeOf(place) + Vec2{0, -30.6f}).object();
    effect.setOrder(2);
    after(effectSeconds, {&effect, [&effect] { effect.destroy(); }});
}

void CardBoard::ReturnCards(int first, int second)
{
    for (const int place : {first, second})
        card(place).ReturnCard({this, [this, place] { card(place).isOpen = false; }});
    playSound("sound_matching_cardoff");
}

bool CardBoard::CheckRoundClear() const
{
    return std::ranges::all_of(matchingCardList,
                               [](const auto& one) { return one->isAnswer || !one->object().isActive(); });
}

}
