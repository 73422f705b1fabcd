#include "game/results/random_mission/RandomRewardUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/random_mission/random_mission.h"
#include "game/results/unlocks/celebration.h"

namespace {
struct RandomPrize
{
    ProfileNumber counter;
    std::string_view picture;
};
// In the order of RANDOM_REWARD_TYPE.
constexpr RandomPrize randomPrizes[] = {{INTEGER_ID::CHARMISSION_ITEM_COUNT, "randommission_item"},
                                        {MONEY_TYPE::GEM, "ui_next_gem"},
                                        {MONEY_TYPE::GOLD, "ui_next_coin"},
                                        {MONEY_TYPE::CRYSTAL, "randommission_crystals"}};

const RandomPrize& prizeOf(RANDOM_REWARD_TYPE type) { return randomPrizes[static_cast<std::size_t>(type)]; }

void _updateRewardItem(RANDOM_REWARD_TYPE type, int count)
{
    prizeOf(type).counter.add(count);
    flushSave();
}

int missingItems()
{
    return hub().getCharacterMissionMaxItemCount() -
           user().getIntegerCount(INTEGER_ID::CHARMISSION_ITEM_COUNT);
}
}

void RandomRewardUIManager::initRandomRewardUI(RANDOM_REWARD_TYPE randomRewardType, int count,
                                               Callback<> completeClose)
{
    closed = std::move(completeClose);
    const bool isLastItem =
        randomRewardType == RANDOM_REWARD_TYPE::RANDOM_MISSION_ITEM && missingItems() <= 1;
    _updateRewardItem(randomRewardType, count);
    layoutReward(randomRewardType, count);
    if (!isLastItem) _checkLoadVideo();
}

void RandomRewardUIManager::layoutReward(RANDOM_REWARD_TYPE randomRewardType, int count)
{
    _randomRewardType = randomRewardType;
    const Layout window = titledWindow(Layout(*this), {590, 760}, text("랜덤 미션 보상", "Mission Reward"),
                                       {.band = Kit::titleBandPurple, .at = {0, 40}, .closes = false});
    const Layout stage = layoutTheatre(window, {0, 120});
    stage.sprite(prizeOf(randomRewardType).picture, {0, 85});
    clipSprite(stage, "effect_popup_reward", {0, 120});
    window.label(rewardLabel, "", {0, -145}, nameOfPrize);
    showCount(count);
    getButton = confirmButton(
                    window, {0, -275}, {250, 104}, [this] { onSelectGetButton(); }, "close")
                    .object();
    videoButton = window
                      .button(Kit::buttonYellow, {130, -275}, [this] { onSelectVideoButton(); },
                              {.size = {250, 104},
                               .caption = text("2배 받기", "Double"),
                               .icon = Kit::video,
                               .name = "video"})
                      .object();
    showVideoButton(false);
    throwConfetti(Layout(*this), {0, 160}, 60);
    unlockOpenSound();
}

void RandomRewardUIManager::showCount(int count)
{
    _count = count;
    rewardLabel->setText((_randomRewardType == RANDOM_REWARD_TYPE::RANDOM_MISSION_ITEM ? "x" : "") +
                         std::to_string(count));
}

void RandomRewardUIManager::_checkLoadVideo()
{
    AdManager::getInstance()->isLoadedVideoAd(VIDEO_TYPE::random_reward,
                                              {this, [this](bool isLoaded) { showVideoButton(isLoaded); }});
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(REWARDED_VIDEO_STATE::rewarded_available,
                                                                REWARDED_VIDEO_TYPE::random_mission_double);
}

void RandomRewardUIManager::showVideoButton(bool isShown)
{
    videoButton->setActive(isShown);
    getButton->position.x = isShown ? -130 : 0;
}

// The profile owns the answer: the reward comes even when the popup has gone.
void RandomRewardUIManager::onSelectVideoButton()
{
    const auto doubled = [popup = Ref(*this), type = _randomRewardType, count = _count](bool isWatched) {
        if (!isWatched) return;
        _updateRewardItem(type, count);
        if (!popup) return;
        popup->showCount(2 * count);
        popup->showVideoButton(false);
        popIn(popup->rewardLabel->object());
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::random_reward, {&user(), doubled});
}

// Whoever needs no more items gets money.
void _showRandomRewardPopup(Callback<> completeClose)
{
    using enum RANDOM_REWARD_TYPE;
    std::pair reward{RANDOM_MISSION_ITEM, 1};
    if (user().getOnOff(ONOFF_ID::IS_CLEAR_CHARMISSION) || missingItems() <= 0) {
        const int lot = World::current().random.range(0, 1000);
        reward = lot <= 600 ? std::pair{GOLD, 300} : lot <= 850 ? std::pair{GEM, 20} : std::pair{CRYSTAL, 10};
    }
    instantiate<RandomRewardUIManager>("UI/randomRewardUIPrefab")
        .initRandomRewardUI(reward.first, reward.second, std::move(completeClose));
}
