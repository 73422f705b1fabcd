/*
 * Runs the items on the stairs, from the choice of families for a run to their placing, collecting
 * and release. initItems has to come first: it gathers the rows that apply and sorts them, and
 * _createCoin then asks them for the newest stair. What lies there is kept in placed, where
 * getCoin finds it by count when the climber arrives. An item's count is one more than the number
 * of its block, a step that each method here has to keep.
 */
#include "engine/assets.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/stair_event.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/stage/item_rows.h"
#include "game/visuals/sounds.h"

namespace {
bool belongsHere(const StairItemRow& row)
{
    const RunRules& rules = currentRules();
    // The bonus map and its rows belong only to each other: ordinary rows are refused there, and
    // bonus rows everywhere else.
    if (hub().SelectMap == MAP_ID::MAP_BONUS || row.bonusMap)
        return hub().SelectMap == MAP_ID::MAP_BONUS && row.bonusMap;
    // A row bound to a mode is decided by the mode alone; commonItems and allowed aren't asked.
    if (row.mode) return *row.mode == hub().SelectMode;
    return rules.commonItems && (!row.allowed || rules.*row.allowed);
}

std::span<const StairItemRow> eventItemsHere()
{
    return hub().SelectMode == MODE_ID::NORMAL ? eventStairItems() : std::span<const StairItemRow>();
}

const StairItemKind& lookOf(const PlacedItem& item)
{
    return item.row->kinds[static_cast<std::size_t>(item.kind)];
}

// The number goes behind the state: "coin" with "2" and "_turn" gives "coin_turn2".
std::string clipOf(const PlacedItem& item, std::string_view state)
{
    if (item.row->clip) return item.row->clip(item.kind, state);
    return std::string(lookOf(item).name).append(state).append(lookOf(item).number);
}
}

void StageMgr::initItems()
{
    placed.clear();
    askedCount = _makeGoldRizudoCount = 0;
    increaseBonusCount = increaseGoldPigItemCount = 40; // also where none lie: steps count there, too
    families.clear();
    for (const StairItemRow& row : commonItems()) families.push_back(&row);
    for (const Feature* feature : features())
        for (const StairItemRow& row : feature->items) families.push_back(&row);
    eventItems = eventItemsHere();
    for (const StairItemRow& row : eventItems) families.push_back(&row);
    std::erase_if(families, [](const StairItemRow* row) { return !belongsHere(*row); });
    // Added after the sifting, so the rows of the current rules are taken without belongsHere.
    for (const StairItemRow& row : currentRules().items()) families.push_back(&row);
    // Stable, so rows of equal order keep the sequence in which they were added: common, features,
    // event, rules.
    std::ranges::stable_sort(families, {}, &StairItemRow::order);
    for (const StairItemRow* row : families)
        if (row->ready) row->ready(*this);
}

// Compares where the tables lie, not what they hold; a changed event table or a change of mode
// shows as another address.
bool StageMgr::isUpToDate() const { return eventItems.data() == eventItemsHere().data(); }

// What the newest stair carries: the first family that wants it takes it. All of them look at one draw.
void StageMgr::_createCoin(Vec2 place, bool isLeft)
{
    // since is the first stair not asked about yet: after 7, a new count of 10 gives 8, so a
    // family can notice a stair that was passed over.
    const NewStair stair{.place = place,
                         .isLeft = isLeft,
                         .count = _rizudoCount,
                         .since = askedCount + 1,
                         .draw = world().random.range(0, 1000)};
    askedCount = _rizudoCount;
    _randomRange = stair.draw;
    for (const StairItemRow* row : families) {
        if (stair.count < row->from || stair.draw < row->firstDraw || stair.draw > row->lastDraw) continue;
        // Tested before choose, because choosing may already change odds and lists for an item
        // that then couldn't be placed.
        if (!hasRoomFor(*row)) continue;
        const int kind = row->choose ? row->choose(*this, stair) : 0;
        if (kind == StairItemRow::nothing) continue;
        placeItem(*row, kind, stair.count);
        return;
    }
}

bool StageMgr::hasRoomFor(const StairItemRow& row) const
{
    // Zero means no limit. Only items still lying count, so one that is taken or released makes
    // room.
    return row.atMost == 0 || std::ranges::count(placed, &row, &PlacedItem::row) < row.atMost;
}

void StageMgr::placeItem(const StairItemRow& row, int kind, int count)
{
    PlacedItem item{.row = &row, .kind = kind, .count = count};
    const StairItemKind& look = lookOf(item);
    const BlockInfo& stair = block(count - 1);
    const float side = row.facesStairs && !stair.isLeft ? -1.0f : 1.0f;
    item.object = pool.getObject(stair.position + look.offset, {side * look.scale, look.scale});
    item.object->wait(clipOf(item, "_turn"));
    // A row with its own way of leaving never plays this clip in sendOff.
    if (!row.leave) world().assets().prepareClip(clipOf(item, "_get"));
    placed.push_back(item);
}

bool StageMgr::putItem(const StairItemRow& row, int kind, int number)
{
    // Takes the number of a block, not a count, and refuses when that stair isn't built or the
    // family is full.
    if (!isBuilt(number) || !hasRoomFor(row)) return false;
    placeItem(row, kind, number + 1);
    return true;
}

void StageMgr::removeItems(const StairItemRow& row)
{
    // Sent off without reward or sound; the list is cleaned only afterwards, so it isn't changed
    // while being walked through.
    for (const PlacedItem& item : placed)
        if (item.row == &row) sendOff(item);
    std::erase_if(placed, [&](const PlacedItem& item) { return item.row == &row; });
}

void StageMgr::redrawItems(const StairItemRow& row)
{
    for (const PlacedItem& item : placed)
        if (item.row == &row) item.object->wait(clipOf(item, "_turn"));
}

void StageMgr::sendOff(const PlacedItem& item)
{
    if (item.row->leave) return item.row->leave(*item.object, item.kind);
    item.object->object().position.y += 0.9f; // over the climber's head
    item.object->playOnce(clipOf(item, "_get"));
}

// An item is off the list before it pays, so that nothing pays twice.
void StageMgr::getCoin()
{
    const int count = hub().StaircaseCount + 1;
    // Searched anew each time, since a reward may itself place or remove items, as a pig does with
    // its golden stairs. The loop also takes several items on one stair.
    for (auto found = std::ranges::find(placed, count, &PlacedItem::count); found != placed.end();
         found = std::ranges::find(placed, count, &PlacedItem::count)) {
        // A copy, because the entry is erased before it is used.
        const PlacedItem item = *found;
        placed.erase(found);
        if (item.row->reward) item.row->reward(*this, item.kind);
        sendOff(item);
        if (!lookOf(item).sound.empty()) playSound(lookOf(item).sound);
    }
}

void StageMgr::makeGoldRizudo(int count, BLOCK_TYPE type)
{
    // Replaces what was left of an earlier golden stretch and doesn't add to it.
    _makeGoldRizudoCount = count;
    goldType = type;
    const std::string_view effect = type == BLOCK_TYPE::GEM ? "effect_gemstairs" : "effect_goldstairs";
    // Starts on the stair after the climber. If too few are built, the rest stays in
    // _makeGoldRizudoCount.
    for (int number = hub().StaircaseCount + 1; _makeGoldRizudoCount > 0 && isBuilt(number); ++number) {
        // The last golden stair may not be a turn unless the rules allow it: from stair 30 with 5
        // to make, a turn at 35 ends the gold at 34.
        if (_makeGoldRizudoCount == 1 && block(number).turn && !currentRules().goldEndsOnTurn) {
            _makeGoldRizudoCount = 0;
            return;
        }
        turnToGold(number);
        playEffect(effect, positionOf(number) + Vec2{1.1f, -0.6f}, {1.1f, 1.1f});
    }
}

// A golden stair carries a coin of its kind. One that lies there already is enough, but becomes a gem on a
// gem stair.
void StageMgr::turnToGold(int number)
{
    const int count = number + 1;
    // The loop in makeGoldRizudo ends through this count.
    --_makeGoldRizudoCount;
    block(number).block->setBlockType(goldType);
    const auto coin = std::ranges::find_if(
        placed, [&](const PlacedItem& item) { return item.count == count && item.row->isCoin; });
    if (coin != placed.end()) {
        if (goldType != BLOCK_TYPE::GEM) return;
        coin->object->setUse(false);
        placed.erase(coin);
    }
    placeItem(goldStairCoin(goldType), 0, count);
}

void StageMgr::releasePassedItems()
{
    std::erase_if(placed, [](const PlacedItem& item) {
        // At stair 50, items with a count of 40 or more stay and those up to 39 go.
        if (item.count >= hub().StaircaseCount - 10) return false;
        item.object->setUse(false);
        return true;
    });
}

void StageMgr::playEffect(std::string_view clip, Vec2 place, Vec2 scale)
{
    pool.getObject(place, scale).playOnce(clip);
}
