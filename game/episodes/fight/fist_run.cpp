/*
 * Places the fists on the stairs of a run, counts the way to the next one and shows what was
 * gathered at the end. One function, firstFistAfter, decides both where a fist lies and what the
 * counter says, so the two can't drift apart. The hub object carries the shared state: the
 * distance to the next fist and the fists gathered so far, which the result screen banks.
 */
#include "game/episodes/fight/fist_run.h"

#include "game/core/GameData.h"
#include "game/episodes/fight/ladder.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace fight {
namespace {

constexpr StairItemKind fistKinds[] = {
    {.name = "event_fight_fist", .sound = "sound_coin", .offset = episodeItemOffset}};

// Fists lie on the stairs 20, 60, 120, 220, 420, 720, 1120 …
int firstFistAfter(int stair)
{
    constexpr int firstGaps[] = {40, 60, 100};
    int fist = 20;
    // The result is strictly greater than stair: standing on 60, the sum goes 20, 60, 120 and 120
    // is returned. From the fourth gap on each is 100 longer than the one before: 200, 300, 400.
    for (int index = 0; fist <= stair; ++index) fist += index < 3 ? firstGaps[index] : 100 * index - 100;
    return fist;
}

int chooseFist(StageMgr&, const NewStair& stair)
{
    const int number = stair.count - 1;
    // Asking from one stair lower finds out whether this very stair holds a fist. For a count of
    // 61 the number is 60, and the first fist after 59 is 60, so kind 0 is chosen.
    return firstFistAfter(number - 1) == number ? 0 : StairItemRow::nothing;
}

}

constexpr StairItemRow stairItems[] = {
    {.from = firstItemStair, .choose = chooseFist, .kinds = fistKinds, .reward = takeEpisodeItem}};

void EventFightGameUIManager::ready()
{
    EpisodeHud::ready();
    const Layout ui = renewedGroup(Layout(*this), fightUI, "fightUI", {0, -290});
    // Cleared first because a champion gets no new label, and updateFightFistItem writes only to
    // one that is there.
    fightLabel = nullptr;
    if (!showsComplete()) {
        ui.label(fightLabel, "", {-170, 10}, Type::number);
        ui.label(text("다음 주먹까지", "to the next fist"), {}, within(Type::onPicture, {220, 36}));
    }
    updateFightFistItem();
}

void EventFightGameUIManager::step(bool) { updateFightFistItem(); }

void EventFightGameUIManager::updateFightFistItem()
{
    // At least 1, as the next fist is strictly ahead: on stair 60 it is 60. count() only reads
    // this value back, so it has to be renewed at each step.
    hub().eventRizudoCount = firstFistAfter(hub().StaircaseCount) - hub().StaircaseCount;
    if (fightLabel) fightLabel->setText("x" + std::to_string(hub().limitedItemCount));
}

int EventFightGameUIManager::count() const { return hub().eventRizudoCount; }

void EventFightResultUIManager::initFightResultUI()
{
    picture().sprite("ui_fight_result", {});
    clipSprite(picture(), episode.isComplete() ? "ui_fight_belt" : "ui_fight_big_fist", {-130, 0});
    // A champion leaves here, so nothing is banked once the episode is complete.
    if (episode.isComplete()) return showComplete();
    bank({fists, VIDEO_TYPE::fight_item, REWARDED_VIDEO_TYPE::episode_fight_item_double},
         hub().limitedItemCount);
}

}
