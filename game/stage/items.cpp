#include "engine/assets.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/StageMgr.h"
#include "game/stage/item_rows.h"
#include "game/visuals/sounds.h"

namespace {
bool belongsHere(const StairItemRow& row)
{
    const GameData& hub = *GameData::Instance();
    const RunRules& rules = currentRules();
    if (hub.SelectMap == MAP_ID::MAP_BONUS || row.bonusMap)
        return hub.SelectMap == MAP_ID::MAP_BONUS && row.bonusMap;
    if (row.mode) return *row.mode == hub.SelectMode;
    return rules.commonItems && (!row.allowed || rules.*row.allowed);
}

std::string clipOf(const StairItemKind& kind, std::string_view state)
{
    return std::string(kind.name).append(state).append(kind.number);
}
}

void StageMgr::initItems()
{
    placed.clear();
    askedCount = _makeGoldRizudoCount = 0;
    families.clear();
    for (const StairItemRow& row : commonItems()) families.push_back(&row);
    for (const Feature* feature : features())
        for (const StairItemRow& row : feature->items) families.push_back(&row);
    std::erase_if(families, [](const StairItemRow* row) { return !belongsHere(*row); });
    for (const StairItemRow& row : currentRules().items) families.push_back(&row);
    std::ranges::stable_sort(families, {}, &StairItemRow::order);
    for (const StairItemRow* row : families)
        if (row->ready) row->ready(*this);
}

// What the newest stair carries: the first family that wants it takes it. All of them look at one draw.
void StageMgr::_createCoin(Vec2 place, bool isLeft)
{
    const NewStair stair{.place = place,
                         .isLeft = isLeft,
                         .count = _rizudoCount,
                         .since = askedCount + 1,
                         .draw = world().random.range(0, 1000)};
    askedCount = _rizudoCount;
    for (const StairItemRow* row : families) {
        if (stair.count < row->from || stair.draw < row->firstDraw || stair.draw > row->lastDraw) continue;
        if (row->atMost > 0 && std::ranges::count(placed, row, &PlacedItem::row) >= row->atMost) continue;
        const int kind = row->choose ? row->choose(*this, stair) : 0;
        if (kind == StairItemRow::nothing) continue;
        placeItem(*row, kind, place, stair.count);
        return;
    }
}

void StageMgr::placeItem(const StairItemRow& row, int kind, Vec2 stair, int count)
{
    const StairItemKind& look = row.kinds[static_cast<std::size_t>(kind)];
    MemoryPoolObject& object = pool.getObject(stair + look.offset, {look.scale, look.scale});
    object.wait(clipOf(look, "_turn"));
    world().assets().prepareClip(clipOf(look, "_get"));
    placed.push_back({&row, kind, count, object});
}

// An item is off the list before it pays, so that nothing pays twice.
void StageMgr::getCoin()
{
    const int count = GameData::Instance()->StaircaseCount + 1;
    for (std::size_t i = 0; i < placed.size();) {
        if (placed[i].count != count) {
            ++i;
            continue;
        }
        const PlacedItem item = placed[i];
        placed.erase(placed.begin() + static_cast<std::ptrdiff_t>(i));
        const StairItemKind& look = item.row->kinds[static_cast<std::size_t>(item.kind)];
        if (item.row->reward) item.row->reward(*this, item.kind);
        item.object->object().position.y += 0.9f; // over the climber's head
        item.object->playOnce(clipOf(look, "_get"));
        if (!look.sound.empty()) playSound(look.sound);
    }
}

void StageMgr::makeGoldRizudo(int count, BLOCK_TYPE type)
{
    _makeGoldRizudoCount = count;
    goldType = type;
    const std::string_view effect = type == BLOCK_TYPE::GEM ? "effect_gemstairs" : "effect_goldstairs";
    const auto& blocks = _stageBlock.listBlockInfo;
    for (auto number = static_cast<std::size_t>(GameData::Instance()->StaircaseCount) + 1;
         _makeGoldRizudoCount > 0 && number < blocks.size(); ++number) {
        turnToGold(*blocks[number].block, blocks[number].position, static_cast<int>(number) + 1);
        playEffect(effect, blocks[number].position + Vec2{1.1f, -0.6f}, {1.1f, 1.1f});
    }
}

// A golden stair carries a coin of its kind. One that lies there already is enough, but becomes a gem on a
// gem stair.
void StageMgr::turnToGold(BlockManager& block, Vec2 place, int count)
{
    --_makeGoldRizudoCount;
    block.setBlockType(goldType);
    const auto coin = std::ranges::find_if(
        placed, [&](const PlacedItem& item) { return item.count == count && item.row->isCoin; });
    if (coin != placed.end()) {
        if (goldType != BLOCK_TYPE::GEM) return;
        coin->object->setUse(false);
        placed.erase(coin);
    }
    placeItem(goldStairCoin(goldType), 0, place, count);
}

void StageMgr::releasePassedItems()
{
    std::erase_if(placed, [](const PlacedItem& item) {
        if (item.count >= GameData::Instance()->StaircaseCount - 10) return false;
        item.object->setUse(false);
        return true;
    });
}

void StageMgr::playEffect(std::string_view clip, Vec2 place, Vec2 scale)
{
    pool.getObject(place, scale).playOnce(clip);
}
