#include "game/episodes/ghost_house/rules.h"

#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"

#include <algorithm>

namespace ghost_house {
namespace {

constexpr ProfileNumber storedItem = EPISODE_BYTE_DATA_ID::GHOSTHOUSE_ITEM;

constexpr Ghost allGhosts[] = {
    {Reward::gems(50), Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pumpkin)},
    {Reward::crystals(50), Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::bone)},
    {Reward::customPoints(50), Reward::skin(CHAR_ID::CHAR_BOXER, 7), "ghostboxer"},
    {Reward::gems(100), Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::reaper)},
    {Reward::crystals(70), Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::ghost)},
    {Reward::customPoints(70), Reward::pet(PET_ID::PET_SHAMANDOLL), "shamandoll"},
    {Reward::gems(150), Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::witch)},
    {Reward::crystals(100), Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::witch)},
    {Reward::customPoints(100), Reward::character(CHAR_ID::CHAR_GHOSTGIRL), "ghostgirl"},
    {Reward::crystals(150), Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::ghost)},
    {Reward::customPoints(150), Reward::skin(CHAR_ID::CHAR_SALESMAN, 8), "ghostking"},
};
constexpr int ghostCount = std::ssize(allGhosts);
static_assert(ghostCount == GameData::EVENT_GHOSTHOUSE_MAX_LEVEL);

}

std::span<const Ghost> ghosts() { return allGhosts; }
const Ghost& currentGhost() { return allGhosts[std::clamp(ghostNumber.get(), 1, ghostCount) - 1]; }
std::string ghostIcon() { return "bg_ghosthouse_icon_" + std::string(currentGhost().name); }
int ghostsLeft() { return std::max(ghostCount - catchCount.get(), 0); }

int fullHp() { return GameLevelData::getGhostHp(ghostNumber.get()); }
int hpLeft() { return std::max(fullHp() - damage.get(), 0); }
int hitsFor(int catches) { return episodeDef(EPISODE_ID::GHOSTHOUSE).isFeatured() ? 2 * catches : catches; }

std::optional<EVENT_GHOSTHOUSE_ROOM_ITEM_ID> hauntedItem()
{
    if (storedItem.get() == 0) return {};
    return static_cast<EVENT_GHOSTHOUSE_ROOM_ITEM_ID>(storedItem.get());
}

void findGhost(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID)
{
    hub().setIsOnGhosthouseItem(itemID, true, false);
    storedItem.set(number(itemID));
    ghostNumber.add(1);
    damage.set(0);
    flushSave();
}

bool isRewardDue() { return hauntedItem() && damage.get() >= (halfTaken.get() ? fullHp() : fullHp() / 2); }

std::optional<Reward> takeReward()
{
    if (!isRewardDue()) return {};
    const bool isLast = halfTaken.get() != 0;
    halfTaken.set(isLast ? 0 : 1);
    if (isLast) {
        storedItem.set(0);
        catchCount.add(1);
    }
    const Reward reward = isLast ? currentGhost().last : currentGhost().half;
    grantReward(reward);
    return reward;
}

}
