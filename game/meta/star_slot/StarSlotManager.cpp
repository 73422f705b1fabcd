#include "game/meta/star_slot/StarSlotManager.h"

#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace star_slot {
namespace {

using SlotType = StarSlotManager::SLOT_TYPE;

constexpr float SLOT_ICON_SIZE = 192;
constexpr float spinSpeed = 1800, braking = 2500, settlingSpeed = 1000; // units and seconds
constexpr float hiddenBeyond = 190;                                     // there the cabinet covers an icon

struct SlotPrize
{
    std::string_view icon;
    Reward reward;
};

// In the order of SLOT_TYPE.
constexpr SlotPrize slotPrizes[] = {
    {"ui_slot_icon_coin", Reward::coins(400)},
    {"ui_slot_icon_coin2", Reward::coins(800)},
    {"ui_slot_icon_coin3", Reward::coins(1200)},
    {"ui_slot_icon_gem", Reward::gems(20)},
    {"ui_slot_icon_gem2", Reward::gems(40)},
    {"ui_slot_icon_gem3", Reward::gems(80)},
    {"ui_slot_icon_coindouble", {MYSTERY_ITEM_TYPE::COIN_BUFF, 2}},
    {"ui_slot_icon_petexp", {MYSTERY_ITEM_TYPE::PET_BUFF, 2}},
    {"ui_slot_icon_petexp2", {MYSTERY_ITEM_TYPE::PET_BUFF, 3}},
    {"ui_slot_icon_petexp3", {MYSTERY_ITEM_TYPE::PET_BUFF, 4}},
    {"ui_slot_icon_petexp4", {MYSTERY_ITEM_TYPE::PET_BUFF, 5}},
    {"ui_slot_icon_crystal", Reward::crystals(10)},
    {"ui_slot_icon_crystal2", Reward::crystals(20)},
    {"ui_slot_icon_crystal3", Reward::crystals(50)},
};

constexpr SlotType baseOrder[] = {SlotType::COIN_SMALL,    SlotType::COIN_NORMAL,    SlotType::COIN_BIG,
                                  SlotType::GEM_SMALL,     SlotType::GEM_NORMAL,     SlotType::GEM_BIG,
                                  SlotType::CRYSTAL_SMALL, SlotType::CRYSTAL_NORMAL, SlotType::CRYSTAL_BIG,
                                  SlotType::COIN_BUFFx2,   SlotType::PET_BUFFx2,     SlotType::PET_BUFFx3,
                                  SlotType::PET_BUFFx4,    SlotType::PET_BUFFx5};

// Places in that order, from 1; a 0 ends a reel. The first four are for a first spin.
constexpr int firstSpinPatterns = 4, allPatterns = 10;
constexpr int reelPatterns[allPatterns][12] = {
    {1, 8, 12, 4, 7, 10, 9, 11, 7},           {8, 4, 11, 7, 10, 1, 7, 12, 8, 2},
    {11, 7, 1, 10, 8, 4, 13, 7, 5, 8},        {7, 11, 10, 7, 1, 4, 8, 13, 7, 10},
    {4, 1, 10, 2, 11, 7, 5, 3, 7, 12, 8, 10}, {8, 4, 2, 12, 10, 6, 14, 1, 7, 13, 10, 5},
    {1, 10, 4, 2, 12, 10, 1, 11, 7, 3, 4},    {5, 1, 11, 6, 10, 5, 7, 12, 4, 7, 1},
    {10, 8, 11, 7, 1, 9, 4, 1, 8, 10, 8},     {1, 6, 10, 4, 3, 9, 14, 7, 3, 6, 9, 14},
};

const char* slotTitle() { return text("별 추첨기", "Star Slot"); }

void initIcon(const Layout& icon, SlotType type)
{
    const SlotPrize& prize = slotPrizes[static_cast<int>(type)];
    fittedSprite(icon, prize.icon, {0, 16}, {150, 110});
    icon.label("x" + std::to_string(prize.reward.count), {0, -52}, Type::number);
}

}

std::vector<SlotType> StarSlotManager::_getSlotList(bool isFirst)
{
    auto& random = World::current().random;
    const int pattern =
        isFirst ? random.range(0, firstSpinPatterns) : random.range(firstSpinPatterns, allPatterns);
    std::vector<SlotType> reel;
    for (const int place : reelPatterns[pattern])
        if (place > 0) reel.push_back(baseOrder[place - 1]);
    return reel;
}

Reward StarSlotManager::prizeOf(SLOT_TYPE type)
{
    return type < SLOT_TYPE::MAX_TYPE ? slotPrizes[static_cast<int>(type)].reward : Reward::coins(100);
}

void StarSlotManager::initStarSlot(bool isFirst)
{
    const Layout window = titledWindow(Layout(*this), {660, 1000}, slotTitle(),
                                       {.band = Kit::titleBandPurple, .paper = Kit::windowDark});
    const Layout machine = window.group("machine", {0, 30});
    machine.sprite("star_slot_reel", {});
    for (const SlotType type : _getSlotList(isFirst)) {
        const float height = SLOT_ICON_SIZE * static_cast<float>(std::ssize(_iconList) - 1);
        const Layout icon = machine.group("icon", {0, height});
        initIcon(icon, type);
        _iconList.push_back({type, icon.root()});
    }
    machine.sprite("star_slot_cabinet", {});
    slotEffect = clipSprite(machine, "ui_slot_lemp_on", {});
    window.button(stopButton, Kit::buttonRed, {0, -396}, [this] { onSelectStopButton(); },
                  {.size = {360, 116},
                   .caption = text("멈춰!", "STOP!"),
                   .captionSize = 42,
                   .name = "stop",
                   .main = true});
    _slotSpeed = spinSpeed;
    moveIcons(0);
}

void StarSlotManager::onSelectStopButton()
{
    if (phase != Phase::Spinning) return;
    phase = Phase::Stopping;
    stopButton->setUsable(false);
    setBusy(true);
}

void StarSlotManager::frame()
{
    const float seconds = world().time.delta;
    if (phase == Phase::Stopped) return;
    if (phase == Phase::Settling) return settle(seconds);
    moveIcons(-_slotSpeed * seconds);
    if (phase == Phase::Braking) brake(seconds);
    if (phase == Phase::Stopping) startBraking();
}

// What leaves at the bottom comes in again at the top.
void StarSlotManager::moveIcons(float distance)
{
    constexpr float bottom = -3 * SLOT_ICON_SIZE;
    for (const Icon& icon : _iconList) {
        float& height = icon.object->position.y;
        height += distance;
        if (height <= bottom) height += SLOT_ICON_SIZE * static_cast<float>(_iconList.size());
        icon.object->setActive(std::abs(height) < hiddenBeyond);
    }
}

void StarSlotManager::startBraking()
{
    const auto isNear = [this](const Icon& icon) { return std::abs(icon.height()) <= _slotSpeed; };
    if (std::ranges::none_of(_iconList, isNear)) return;
    slotEffect->play("ui_slot_lemp_end");
    phase = Phase::Braking;
}

// The prize is what has passed the line last.
void StarSlotManager::brake(float seconds)
{
    _slotSpeed -= braking * seconds;
    if (_slotSpeed > 0) return;
    const Icon* prize = nullptr;
    for (const Icon& icon : _iconList)
        if (icon.height() < 0 && (!prize || icon.height() > prize->height())) prize = &icon;
    _movePositionY = prize->height();
    _rewardType = prize->type;
    _slotSpeed = settlingSpeed;
    phase = Phase::Settling;
}

void StarSlotManager::settle(float seconds)
{
    const float step = std::min(_slotSpeed * seconds, -_movePositionY);
    _movePositionY += step;
    moveIcons(step);
    if (_movePositionY < 0) return;
    phase = Phase::Stopped;
    playSound("sound_star_slot_stop");
    after(1, {this, [this] { _showRewardPopup(); }});
}

void StarSlotManager::_showRewardPopup()
{
    claim(phase == Phase::Stopped, [this] { onSelectClose(); }, {prizeOf(_rewardType)});
}

void DailyStarSlotPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {640, 800}, slotTitle(), {.band = Kit::titleBandPurple, .paper = Kit::windowDark});
    clipSprite(window, "star_slot_night", {0, 120});
    window.label(text("별 추첨기를 멈춰 보상을 받으세요!", "Stop the reel and win what it shows!"), {0, -150},
                 within(Type::onPicture, {560, 44}));
    window.button(Kit::buttonYellow, {0, -280}, [this] { onSelectRewardButton(); },
                  {.size = {360, 116},
                   .caption = text("돌리기", "Spin"),
                   .icon = Kit::star,
                   .captionSize = 42,
                   .name = "spin",
                   .main = true});
}

// No event counts the spin; what the last run has scored is forgotten with it.
void DailyStarSlotPopupManager::onSelectRewardButton()
{
    hub().gameScore.initInfo();
    instantiate<StarSlotManager>("starSlotPrefab").initStarSlot(std::exchange(isFirstSpin, false));
}

void StarManager::turnAnimation()
{
    setUse(true);
    wait("star_turn");
}

void StarManager::getAnimation()
{
    playSound("sound_star_get");
    playOnce("star_get");
}

}
