#include "game/events/chuseok2021/event.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/draws.h"

namespace chuseok2021 {

constexpr Painting pictureTable[GameData::EVENT_CHUSEOK2021_REWARD_MAX_LEVEL] = {
    {"bamboo", "대나무", "Bamboo", 2, Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bamboo)},
    {"tile", "기와", "Tiled Roof", 3, Reward::stairs(RIZUDO_ID::TILE)},
    {"haetae", "해태", "Haetae", 4, Reward::pet(PET_ID::PET_HAETAE)},
    {"general", "장군", "The General", 6, Reward::character(CHAR_ID::CHAR_GENERAL)},
    {"lamplight", "등불", "Lamplight", 3, Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::lamplight)},
};

bool isFinished() { return rewardLevel.get() >= std::ssize(pictureTable); }

const Painting& currentPicture()
{
    return pictureTable[std::min<int>(rewardLevel.get(), std::size(pictureTable) - 1)];
}

bool isPictureDue() { return !isFinished() && paintings.get() >= currentPicture().needs; }

bool claimPicture()
{
    const auto nextPicture = [] {
        rewardLevel.add(1);
        paintings.set(0);
    };
    return claim(isPictureDue(), nextPicture, {currentPicture().reward});
}

// Only a brush painting that is drawn leaves the bag.
std::array<Reward, 3> drawScrolls()
{
    struct Lot
    {
        Reward content;
        int copies;
    };
    Lot bag[] = {{brushPainting, 3},
                 {Reward::coins(200), 7},
                 {Reward::gems(50), 5},
                 {Reward::crystals(30), 2},
                 {Reward::customPoints(30), 3}};
    std::array<Reward, 3> scrolls;
    for (Reward& scroll : scrolls) {
        scroll = drawWeighted(bag, &Lot::copies).content;
        if (scroll == brushPainting) --bag[0].copies;
    }
    return scrolls;
}

}

bool GameData::getIsCompleteEventChuseok2021() const
{
    return !isKorean() || chuseok2021::isFinished() || getNowDay() >= EVENT_CHUSEOK2021_COMPLETE_DAY;
}
