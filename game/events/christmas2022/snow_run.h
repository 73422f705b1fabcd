#pragma once
#include "game/hud/ModeHud.h"
#include "game/kit/stair_items.h"
#include "game/results/banked/BankedResult.h"

class ClipPlayer;

// The snowman's run: snow on the stairs, a gauge that only snow fills, and its result.
namespace christmas2022 {

enum class EVENT_CHRISTMAS2022_ITEM_ID { normal, big };

extern const StairItemRow stairItems[1];

class EventChristmas2022GameUIManager : public ModeHud
{
public:
    void layout(Layout& ui) override;
    void staircaseBegins() override { initEventChristmas2022GameUI(); }
    void ready() override;
    void runFrame(float seconds) override { updateGauge(seconds); }
    void step(bool) override { setGuageEffect(); }
    void revived() override;

    void initEventChristmas2022GameUI();
    void updateGauge(float seconds);
    void setGuageEffect();
    void setFullGuage(EVENT_CHRISTMAS2022_ITEM_ID itemID);

    float nowGauge() const { return _nowGauge; }
    float gaugeSpeed() const { return _gaugeSpeed; }

private:
    void showGauge();
    void showStepEffect(bool isOn);
    void _updateSnowmanLevel();

    float _nowGauge = 1, _gaugeSpeed = 0; // bars, and bars a second
    Ref<Sprite> guageBar, guageBarEffect, guageBgEffect;
    Ref<ClipPlayer> guageIcon, itemIcon;
};

EventChristmas2022GameUIManager* getEventChristmas2022GameUI(); // nothing in any other run

class EventChristmas2022ResultUIManager : public BankedResult
{
public:
    void initEventChristmas2022ResultUI();
};

}
