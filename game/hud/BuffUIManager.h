#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/profile_keys.h"

#include <array>

class Label;

// The bar of timed buffs beside the stairs. A buff is switched on by watching a video before a run's first
// step, puts gold, gems or crystals on the stairs, and lasts ten minutes during which the play screen is
// shown.
class BuffUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initBuffUIManager(); // before each run
    void hideBuffButton();    // the run begins: only running buffs stay
    void upBuffUI();
    void downBuffUI(); // makes room for a banner, until the next run is readied
    void fixedStep() override;
    void hidden() override { storeTimes(); }
    void storeTimes() const; // how long the running buffs have run; not flushed

    static ONOFF_ID getBuffOnOffSaveDataID(BUFF_ID buffID);
    static EVENT_STRING_ID getBuffSaveDataID(BUFF_ID buffID);

private:
    struct BuffInfo
    {
        BUFF_ID buffID{};
        Ref<Object> buffIconPanel, videoButton, timePanel, buffNew;
        Ref<Label> timeLabel;
        bool isOn = false;
    };

    void _updateBuffList();
    void updateBuffNew();
    void showTime(const BuffInfo& buff);
    void _showBuffPopup(BUFF_ID buffID);
    void _activeBuff(BUFF_ID buffID);
    void end(BuffInfo& buff);
    void placeIcons();

    std::array<BuffInfo, 3> buffList;
    Ref<Object> bar, popup;
    bool isPlayGame = false;
};
