/*
 * Declares a popup machine with a reel, the daily popup that goes with it, and a pooled star. The
 * reel is a list of icons, each tying a slot type to the object that shows it. Phase, speed and
 * reward type are members, so they last from one frame() to the next.
 */
#pragma once
#include "game/kit/Popup.h"
#include "game/kit/rewards.h"
#include "game/stage/MemoryPool.h"

class Button;
class ClipPlayer;

namespace star_slot {

// A machine with one reel, which the player stops. It can be left until he has.
class StarSlotManager : public Popup
{
public:
    enum class SLOT_TYPE {
        COIN_SMALL,
        COIN_NORMAL,
        COIN_BIG,
        GEM_SMALL,
        GEM_NORMAL,
        GEM_BIG,
        COIN_BUFFx2,
        PET_BUFFx2,
        PET_BUFFx3,
        PET_BUFFx4,
        PET_BUFFx5,
        CRYSTAL_SMALL,
        CRYSTAL_NORMAL,
        CRYSTAL_BIG,
        // Enumerators count from 0, so this equals the 14 slot types before it and names no slot
        // itself.
        MAX_TYPE,
    };

    static std::vector<SLOT_TYPE> _getSlotList(bool isFirst);
    static Reward prizeOf(SLOT_TYPE type);

    void initStarSlot(bool isFirst);
    void frame() override;

private:
    enum class Phase { Spinning, Stopping, Braking, Settling, Stopped };

    struct Icon
    {
        SLOT_TYPE type;
        Ref<Object> object;
        // Reads through the reference, so the icon needs its object by then.
        float height() const { return object->position.y; }
    };

    void onSelectStopButton();
    void moveIcons(float distance);
    void startBraking();
    void brake(float seconds);
    void settle(float seconds);
    void _showRewardPopup();

    std::vector<Icon> _iconList;
    Phase phase = Phase::Spinning;
    float _slotSpeed = 0, _movePositionY = 0;
    // Holds the end marker until a real type is stored.
    SLOT_TYPE _rewardType = SLOT_TYPE::MAX_TYPE;
    Ref<ClipPlayer> slotEffect;
    Ref<Button> stopButton;
};

class DailyStarSlotPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectRewardButton();

    bool isFirstSpin = true;
};

// A star that lies on a stair.
class StarManager : public MemoryPoolObject
{
public:
    void initStar() { setUse(false); }
    void turnAnimation();
    void getAnimation();
};

}
