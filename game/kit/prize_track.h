#pragma once
#include "game/kit/draws.h"
#include "game/profile/profile_number.h"

#include <optional>

// An exchange that pays its prizes in a fixed order, with currency in between. What an exchange costs and
// which currency it pays is the event's own table.
//
//     constexpr PrizeTrack track{.taken = …_REWARD_COUNT, .since = …_NORMAL_COUNT, .prizes = 9,
//                                .least = 2, .most = 4, .percent = 25};
//     if (!pay(price)) return;
//     const std::optional<int> prize = track.draw();
//     showRewardPanel(prize ? prizes[*prize] : drawCurrency()); // the one write
struct PrizeTrack
{
    ProfileNumber taken; // prizes
    ProfileNumber since; // exchanges that paid currency since the last prize
    int prizes = 0;
    int least = 0, most = 0; // of those before the next prize
    int percent = 0;         // its chance in between

    bool isComplete() const { return taken.get() >= prizes; }

    // Counts one exchange, without a flush: the index of its prize, or nothing when it pays currency. A
    // complete track counts no more.
    std::optional<int> draw() const
    {
        if (isComplete()) return std::nullopt;
        const int waited = since.get();
        if (waited < most && (waited < least || !drawPercent(percent))) {
            since.add(1);
            return std::nullopt;
        }
        const int prize = taken.get();
        taken.set(prize + 1);
        since.set(0);
        return prize;
    }
};
