#pragma once
#include "engine/clip_player.h"
#include "game/hud/ModeHud.h"
#include "game/kit/stair_items.h"
#include "game/run/borrowed_run.h"
#include "game/run/rules.h"

// The place left of the count for a picture of what is counted. It is small and on a plate, or the picture
// would be taken for one of those on the stairs behind it.
Layout counterSign(const Layout& ui, float x = -170);

// The icon beside the count of a run that collects items. It plays its clip at each pick-up.
class CountedItemHud : public ModeHud
{
public:
    void getIconAnimation();

protected:
    void showIcon(const Layout& ui, std::string_view clip);

private:
    std::string iconClip;
    Ref<ClipPlayer> itemIcon;
};

// Adds one more than the kind's number to the run's count.
void takeCountedItem(StageMgr& staircase, int kind);

// Three kinds, worth 1, 2 and 3; the lower a stair's draw, the more it is worth. Further kinds share the
// draws of the third, and each is worth one more. One stair in eleven carries one, and more do from a lower
// `firstDraw` on.
template <int threeBelow, int twoBelow, int count>
constexpr StairItemRow countedItems(const StairItemKind (&kinds)[count], int firstDraw = 160)
{
    static_assert(count >= 3);
    constexpr auto choose = [](StageMgr&, const NewStair& stair) {
        return stair.draw < threeBelow ? 2 + stair.draw % (count - 2) : stair.draw < twoBelow;
    };
    return {.from = 21,
            .firstDraw = firstDraw,
            .lastDraw = 250,
            .atMost = 5,
            .choose = choose,
            .kinds = kinds,
            .reward = takeCountedItem};
}

// The rules of an event's run that is about these things: nothing else lies on its stairs, and they are
// counted.
constexpr RunRules collectingRun(const BorrowedRun& run, const ItemRows& items,
                                 ModeHud& (*hud)(Object& parent), void (*showResult)(Object& parent),
                                 const RunGuide& guide)
{
    return {.mode = run.mode,
            .event = run.event,
            .keepsLoan = true,
            .items = items,
            .commonItems = false,
            .buffs = false,
            .gaugeFlash = false,
            .hud = hud,
            .counter = Counter::Items,
            .result = {.show = showResult, .sound = ResultSound::First},
            .guide = guide};
}
