#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/menus/entries.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/shop/PetShopManager.h"
#include "game/profile/UserData.h"

// The random pet takes the pets of its pool along in turn. The stairs climbed so win one more for the pool.
namespace pets {
namespace {

constexpr Vec2 rewardPlace{244, 4}; // in the panel

int poolSize() { return static_cast<int>(user().randomPetList.size()); }

void beginNextGoal(std::optional<PET_ID> reward)
{
    user().randomNextPet = reward;
    user().randomPetTotalCount = 0;
    user().setIntegerCount(INTEGER_ID::RANDOM_NEXT_PET, number(reward.value_or(PET_ID::PET_EMPTY)), false);
    user().setIntegerCount(INTEGER_ID::RANDOM_PET_TOTAL_COUNT, 0, false);
    flushSave();
}

// Who joins next, drawn now if need be; nobody when the pool is full.
std::optional<PET_ID> nextForPool()
{
    if (poolSize() == user().getHavePetAmount()) return std::nullopt;
    const PET_ID stored{user().getIntegerCount(INTEGER_ID::RANDOM_NEXT_PET)};
    if (!user().randomNextPet && stored != PET_ID::PET_EMPTY && hub().PetPath.contains(stored))
        user().randomNextPet = stored;
    if (!user().randomNextPet)
        if (const auto drawn = hub().getRandomNextPet()) beginNextGoal(drawn);
    return user().randomNextPet;
}

}

std::string PetShopManager::randomPetName()
{
    return hub().PetPath.at(PET_ID::PET_RANDOM).getNameText() + "(" + std::to_string(poolSize()) + "/" +
           std::to_string(user().getHavePetAmount()) + ")";
}

void PetShopManager::showRandomPanel(const Layout& details)
{
    const std::optional<PET_ID> next = nextForPool();
    const int goal = hub().getRandomPetTotal(next ? poolSize() : poolSize() - 1);
    const Layout panel = details.group("random");
    fittedSprite(panel, shownPet().iconName, {-262, 10}, {120, 102});
    panel.label(
        next ? replaced(text("계단 *칸을 오르면 펫 추가", "Climb * stairs to add a pet"), '*', grouped(goal))
             : text("모든 펫이 함께해요!", "All your pets take turns!"),
        {-18, 30}, within(Type::words, {380, 40}));
    countGauge(panel, {-18, -20}, 380).set(next ? user().randomPetTotalCount : goal, goal);

    if (!next) {
        panel.sprite(Kit::windowCellOn, rewardPlace, {122, 122});
        panel.label("MAX", rewardPlace, within(Type::number, {104, 44}));
        return;
    }
    const Layout cell = panel.group("next", rewardPlace);
    Object& face = hasRandomPetReward()
                       ? cell.button(Kit::buttonYellow, {}, [this] { onSelectRandomRewardTouch(); },
                                     {.size = {122, 122}, .name = "randomReward"})
                             .object()
                       : cell.sprite(Kit::windowCell, {}, {122, 122}).object();
    fittedSprite(Layout(*this, face), hub().PetPath.at(*next).iconName, {0, 12}, {120, 102});
    if (hasRandomPetReward()) badge(cell, {50, 52}).showNoticeAnimation();
}

void PetShopManager::onSelectRandomRewardTouch()
{
    const std::optional<PET_ID> joining = nextForPool();
    if (!joining || !hasRandomPetReward()) return;
    if (std::ranges::count(user().randomPetList, *joining) == 0) user().randomPetList.push_back(*joining);
    user().store(SAVE_DATA::RANDOM_PET_LIST);
    beginNextGoal(poolSize() < user().getHavePetAmount() ? hub().getRandomNextPet() : std::nullopt);
    refreshMenus();

    selectedPet(_selectedPetID);
    const Layout overCard = Layout(*this).edge({0, -1}, "flight");
    flyRandomReward(overCard, hub().PetPath.at(*joining).iconName, {rewardPlace.x, 260}, {24, 620},
                    {&overCard.root(), [&flight = overCard.root()] { flight.destroy(); }});
}

}
