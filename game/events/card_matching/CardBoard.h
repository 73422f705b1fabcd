#pragma once
#include "game/events/card_matching/MatchingCardInfo.h"

namespace card_matching {

// One round: the cards are shown, hidden and swapped, and then turned two at a time.
class CardBoard : public Component
{
public:
    void layout(Layout& ui) override;

    void SettingCard(int round); // a new deal, face down
    void StartOpenning(int round);
    bool isPlay() const { return mayTurn; }
    MatchingCardInfo& card(int place) const { return *matchingCardList.at(static_cast<std::size_t>(place)); }

    Callback<bool> judged; // true: the two match
    Callback<> cleared;

private:
    Routine OpenningLevel(int level);
    Routine ReturnLevel(int swapCount);
    void SelectCard(int place);
    void CheckAnswer(int place);
    void showEffect(std::string_view clip, int place);
    void ReturnCards(int first, int second);
    bool CheckRoundClear() const;

    std::vector<Ref<MatchingCardInfo>> matchingCardList;
    std::optional<int> firstTurned; // waits for the second
    int SelectCardCount = 0;        // touched, and not yet judged
    bool mayTurn = false;
    Running cor_openning, cor_return;
};

}
