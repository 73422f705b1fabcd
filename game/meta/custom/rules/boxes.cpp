#include "game/meta/custom/rules/boxes.h"

#include "game/core/GameData.h"
#include "game/kit/shuffle_bag.h"

#include <algorithm>

namespace custom {
namespace {

void _checkCustomTicket(bool isUseTicket)
{
    if (!isUseTicket) {
        boxesOpened.add(1);
        boxesTowardsTicket.add(1);
    }
    if (boxesTowardsTicket.get() < _getCustomBoxTicketMaxCount()) return;
    boxTickets.add(1);
    ticketsEarned.add(1);
    boxesTowardsTicket.set(0);
}

void _checkCustomPoint(bool isUseTicket)
{
    if (!isUseTicket) boxesTowardsPoints.add(1);
    if (boxesTowardsPoints.get() < CUSTOM_RANDOM_POINT_PRICE) return;
    pointBoxes.add(1);
    boxesTowardsPoints.set(0);
}

Reward _getCustomReward(const BoxKind& box)
{
    const CharacterPart part = drawPart(box, World::current().random);
    if (box.isHidden)
        user().setHiddenCustomRandom(part.slot, false);
    else
        user().addCustomRandom(part.slot, false);
    return grant(part);
}

std::vector<CUSTOM_POINT_REWARD_ID> fullPointBag()
{
    std::vector bag(2, CUSTOM_POINT_REWARD_ID::point_20);
    bag.insert(bag.end(), 6, CUSTOM_POINT_REWARD_ID::point_30);
    bag.insert(bag.end(), 4, CUSTOM_POINT_REWARD_ID::point_40);
    return bag;
}

int _getCustomBoxPointReward()
{
    const ShuffleBag<CUSTOM_POINT_REWARD_ID> bag{SAVE_DATA::CUSTOM_POINT_REWARD_PATTERN_DATA,
                                                 &UserData::customPointRewardPatternList, fullPointBag};
    const CUSTOM_POINT_REWARD_ID drawn = bag.draw();
    if (drawn == CUSTOM_POINT_REWARD_ID::point_40) return 40;
    return drawn == CUSTOM_POINT_REWARD_ID::point_30 ? 30 : 20;
}

int _getDismantlePoint(int unlockCount, bool isHiddenCustom)
{
    const int points = (unlockCount - 1) * std::max(100, _getDismantleBonus(unlockCount)) / 10;
    return isHiddenCustom ? 10 * points : points;
}

}

bool isHiddenDay() { return hub().contentsSetnum == number(TODAYCONTENTS_LIST::CUSTOM); }

int _getCustomBoxTicketMaxCount() { return std::min(ticketsEarned.get(), 15) + 5; }

Reward openShopBox(const BoxKind& box)
{
    _checkCustomTicket(box.isUseTicket);
    _checkCustomPoint(box.isUseTicket);
    return _getCustomReward(box);
}

Reward openGrantedBox() { return _getCustomReward({}); }

std::optional<int> openPointBox()
{
    if (pointBoxes.get() < 1) return {};
    const int points = _getCustomBoxPointReward();
    pointBoxes.add(-1);
    grantReward(Reward::customPoints(points));
    return points;
}

int _getDismantleBonus(int unlockCount)
{
    constexpr int bonuses[] = {0, 0, 0, 125, 150, 175, 200};
    return bonuses[std::clamp(unlockCount, 0, 6)];
}

int dismantlePoints(const std::vector<CharacterPart>& parts)
{
    int points = 0;
    for (const CharacterPart part : parts)
        points += _getDismantlePoint(part.copies(), part.type() == CUSTOM_TYPE::hidden);
    return points;
}

int dismantle(const std::vector<CharacterPart>& parts)
{
    const int points = dismantlePoints(parts);
    for (const CharacterPart part : parts) user().setUnlockCustomCharacter(part.slot, part.value, 1, false);
    grantReward(Reward::customPoints(points));
    return points;
}

Reward giftOf(int day)
{
    static constexpr Reward gifts[HubConstants::CUSTOM_BOX_GIFT_DAY] = {
        Reward::customTickets(2),  Reward::gems(300), Reward::customTickets(2),  Reward::gems(300),
        Reward::customTickets(2),  Reward::gems(300), Reward::customTickets(2),

        Reward::customPoints(50),  Reward::gems(200), Reward::customPoints(100), Reward::gems(200),
        Reward::customPoints(150), Reward::gems(200), Reward::customPoints(200)};
    return gifts[std::clamp(day, 1, HubConstants::CUSTOM_BOX_GIFT_DAY) - 1];
}

int petStairs() { return user().getPetInfo(PET_ID::PET_CUSTOM).count; }

bool payPetStairs()
{
    if (petStairs() < HubConstants::PET_CUSTOM_BOX_COUNT) return false;
    user().updatePetCount(PET_ID::PET_CUSTOM, petStairs() - HubConstants::PET_CUSTOM_BOX_COUNT, false);
    return true;
}

Reward openPetBox()
{
    const PetPart part = drawPetPart(World::current().random);
    user().setPetCustomBan(part.slot, false);
    return grant(part);
}

PetPart makePetPart(const std::vector<PetPart>& given)
{
    const PetPart made = drawMadePart(specialOdds(given), World::current().random);
    for (const PetPart part : given) user().subUnlockPetCustom(part.slot, part.value, false);
    user().setPetCustomBan(made.slot, false);
    grant(made);
    return made;
}

}
