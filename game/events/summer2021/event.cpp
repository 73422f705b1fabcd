#include "game/events/summer2021/event.h"

#include "game/core/GameData.h"
#include "game/kit/draws.h"
#include "game/profile/UserData.h"

#include <algorithm>

namespace summer2021 {
namespace {

using ItemKind = EVENT_SUMMER_SHOP_REWARD_ID;

// In the order of the materials.
constexpr Currency materialCounts[] = {
    {EVENT_ID::EVENT_SUMMER2021_ITEM_AMETHYST, "ui_event_summer2021_shop_item_amethyst"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_BONE, "ui_event_summer2021_shop_item_bone"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_IRON, "ui_event_summer2021_shop_item_iron"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_LAVA, "ui_event_summer2021_shop_item_lava"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_STONE, "ui_event_summer2021_shop_item_stone"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_WOOD, "ui_event_summer2021_shop_item_wood"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_JELLY, "ui_event_summer2021_shop_item_jelly"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_CLOUD, "ui_event_summer2021_shop_item_cloud"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_SOUL, "ui_event_summer2021_shop_item_soul"},
    {EVENT_ID::EVENT_SUMMER2021_ITEM_STAR, "ui_event_summer2021_shop_item_star"}};

// In the order of the shop's tabs.
struct EquipmentSlot
{
    ProfileNumber worn;
    CUSTOM_ID layer;
    int warriorPiece;
};
constexpr EquipmentSlot equipment[] = {
    {EVENT_BYTE_ID::EVENT_SUMMER2021_WEAPON_ID, CUSTOM_ID::wing, 45},
    {EVENT_BYTE_ID::EVENT_SUMMER2021_HELMET_ID, CUSTOM_ID::hair, 136},
    {EVENT_BYTE_ID::EVENT_SUMMER2021_ARMOR_ID, CUSTOM_ID::top, 120},
    {EVENT_BYTE_ID::EVENT_SUMMER2021_SHIELD_ID, CUSTOM_ID::accessory, 54},
    {EVENT_BYTE_ID::EVENT_SUMMER2021_ACCESSORY_ID, CUSTOM_ID::accessory2, -1}};
constexpr int slotCount = std::size(equipment);

struct Stock
{
    ItemKind kind;
    ProfileNumber made;
    int most;
};
constexpr Stock stocks[] = {
    {ItemKind::coin, EVENT_BYTE_ID::EVENT_SUMMER2021_REWARD_COIN_COUNT, 20},
    {ItemKind::gem, EVENT_BYTE_ID::EVENT_SUMMER2021_REWARD_GEM_COUNT, 30},
    {ItemKind::crystal, EVENT_BYTE_ID::EVENT_SUMMER2021_REWARD_CRYSTAL_COUNT, 20},
    {ItemKind::custompoint, EVENT_BYTE_ID::EVENT_SUMMER2021_REWARD_CUSTOMPOINT_COUNT, 30}};

const Stock* stockOf(const ShopItem& item)
{
    const auto stock = std::ranges::find(stocks, item.kind, &Stock::kind);
    return stock == std::end(stocks) ? nullptr : stock;
}

Grade drawGrade(Difficulty level)
{
    constexpr int weights[][4] = {{0, 20, 30, 50}, {0, 50, 30, 20}, {70, 30, 0, 0}};
    constexpr Grade grades[] = {Grade::fail, Grade::success, Grade::great, Grade::legend};
    return drawWeighted(grades, [&](Grade grade) { return weights[number(level)][number(grade)]; });
}

}

Currency material(Material itemID) { return materialCounts[number(itemID)]; }

// --- The warrior

int wornPart(ShopTab tapID)
{
    if (tapID == ShopTab::reward) return 0;
    const EquipmentSlot& slot = equipment[number(tapID)];
    const auto part = static_cast<std::uint8_t>(slot.worn.get());
    return findPart(slot.layer, part) ? part : 0;
}

int getAttackPoint(ShopTab tapID, int conditionID)
{
    for (const ShopItem& item : shopItems)
        if (item.tab == tapID && item.value == conditionID) return item.attack;
    return 0;
}

int getCharacterAttackPoint()
{
    int total = 0;
    for (int slot = 0; slot < slotCount; ++slot)
        total += getAttackPoint(ShopTab{slot}, wornPart(ShopTab{slot}));
    return total;
}

// The salesman's body has a face, trousers and shoes of its own.
PlayerCustomMove warrior()
{
    CharacterOutfit outfit{{CUSTOM_ID::body, static_cast<std::uint8_t>(CUSTOM_SKIN_ID::salesman)},
                           {CUSTOM_ID::hair, static_cast<std::uint8_t>(CUSTOM_HAIR_ID::salesman)}};
    for (int slot = 0; slot < slotCount; ++slot)
        if (const int part = wornPart(ShopTab{slot}))
            outfit[equipment[slot].layer] = static_cast<std::uint8_t>(part);
    return PlayerCustomMove::preview(outfit);
}

std::string warriorFigure() { return warrior().name(); }

// --- The dungeons

ProfileNumber getDungeonIsUnlockDataID(DungeonID id)
{
    return ONOFF_ID{number(ONOFF_ID::IS_OPEN_SUMMER2021_DUNGEON_LEVEL1) + number(id)};
}

bool isOpen(DungeonID id) { return id == DungeonID::level1 || getDungeonIsUnlockDataID(id).get(); }

bool isListed(DungeonID id)
{
    const auto isWarriorPiece = [](const EquipmentSlot& slot) {
        return slot.worn.get() == slot.warriorPiece;
    };
    return id != DungeonID::level5 || isOpen(id) || std::ranges::any_of(equipment, isWarriorPiece);
}

bool canUnlock(DungeonID id)
{
    return !isOpen(id) && isListed(id) && getCharacterAttackPoint() >= dungeons[number(id)].unlockAttack;
}

bool isLockHinting(DungeonID id)
{
    constexpr int lastHint = 50;
    return id == DungeonID::level5 ? getCharacterAttackPoint() >= lastHint : canUnlock(id);
}

bool unlock(DungeonID id)
{
    if (!canUnlock(id)) return false;
    getDungeonIsUnlockDataID(id).set(true);
    flushSave();
    for (const ShopItem& item : shopItems) {
        // The warrior's armor is marked a dungeon early as well; that mark waits until it is listed.
        const bool isEarly = id == DungeonID::level4 && item.tab == ShopTab::armor && item.from > id;
        if (item.from == id || isEarly) hub().eventSummer2021ItemNewList.emplace_back(item.kind, item.value);
    }
    return true;
}

Price explorationPrice(DungeonID id) { return {swords, 25 * number(id) + 50}; }

Difficulty difficulty(DungeonID id)
{
    const int lead = getCharacterAttackPoint() - 10 * number(id);
    return lead >= 10 ? Difficulty::easy : lead >= 0 ? Difficulty::normal : Difficulty::hard;
}

std::optional<Exploration> explore(DungeonID id)
{
    if (!isOpen(id) || !pay(explorationPrice(id))) return std::nullopt;
    Exploration result{.dungeon = id, .grade = drawGrade(difficulty(id))};
    const Finds& finds = findsByGrade[number(id)][number(result.grade)];
    std::map<Material, int> drawn;
    for (int draw = 0; draw < finds.draws; ++draw)
        ++drawn[drawWeighted(finds.weights, &EventSummerRewardInfo::count).itemID];
    for (const auto& [itemID, count] : drawn) {
        material(itemID).add(count);
        result.found.push_back({itemID, count});
    }
    flushSave();
    return result;
}

// --- The shop

std::span<const EventSummerRewardInfo> ShopItem::recipe() const
{
    return {needs, std::ranges::find(needs, 0, &EventSummerRewardInfo::count)};
}

Reward ShopItem::reward() const
{
    if (tab != ShopTab::reward) return Reward::customPart(equipment[number(tab)].layer, value);
    switch (kind) {
    case ItemKind::coin:
        return Reward::coins(value);
    case ItemKind::gem:
        return Reward::gems(value);
    case ItemKind::crystal:
        return Reward::crystals(value);
    case ItemKind::custompoint:
        return Reward::customPoints(value);
    case ItemKind::rizudo:
        return Reward::stairs(RIZUDO_ID{value});
    case ItemKind::pet:
        return Reward::pet(PET_ID{value});
    case ItemKind::character:
        return Reward::character(CHAR_ID{value});
    default:
        return Reward::customPart(CUSTOM_ID::wing, value);
    }
}

std::vector<const ShopItem*> listedItems(ShopTab tapID)
{
    std::vector<const ShopItem*> listed;
    for (const ShopItem& item : shopItems)
        if (item.tab == tapID && isOpen(item.from)) listed.push_back(&item);
    return listed;
}

std::vector<Material> listedMaterials()
{
    using enum Material;
    constexpr std::pair<Material, int> firstFound[] = {{wood, 0},  {jelly, 0}, {stone, 0},    {bone, 1},
                                                       {soul, 1},  {iron, 2},  {amethyst, 2}, {lava, 3},
                                                       {cloud, 4}, {star, 4}};
    std::vector<Material> listed;
    for (const auto& [itemID, dungeon] : firstFound)
        if (isOpen(DungeonID{dungeon})) listed.push_back(itemID);
    return listed;
}

bool isDone(const ShopItem& item)
{
    const Stock* stock = stockOf(item);
    return stock ? stock->made.get() >= stock->most : isOwned(item.reward());
}

bool isComplete() { return std::ranges::all_of(shopItems, isDone); }

bool canMake(const ShopItem& item)
{
    const auto isThere = [](EventSummerRewardInfo need) { return material(need.itemID).get() >= need.count; };
    return !isDone(item) && std::ranges::all_of(item.recipe(), isThere);
}

bool make(const ShopItem& item)
{
    if (!canMake(item)) return false;
    for (const auto& [itemID, count] : item.recipe()) pay({material(itemID), count});
    if (const Stock* stock = stockOf(item)) stock->made.add(1);
    grantReward(item.reward());
    return true;
}

void wear(const ShopItem& item)
{
    if (item.tab == ShopTab::reward || !isDone(item)) return;
    equipment[number(item.tab)].worn.set(item.value);
    flushSave();
}

bool isMarkedNew(const ShopItem& item)
{
    return std::ranges::count(hub().eventSummer2021ItemNewList, std::pair{item.kind, item.value}) > 0;
}

void unmark(const ShopItem& item)
{
    auto& marks = hub().eventSummer2021ItemNewList;
    const auto last = std::find(marks.rbegin(), marks.rend(), std::pair{item.kind, item.value});
    if (last != marks.rend()) marks.erase(std::next(last).base());
}

}

bool GameData::getIsCompleteEventSummer2021() const { return getNowDay() >= EVENT_SUMMER2021_COMPLETE_DAY; }
