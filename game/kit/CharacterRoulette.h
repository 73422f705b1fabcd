#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/kit/Popup.h"

#include <vector>

// Chooses the next character to work for. Up to four light up in turn until the player stops them; nothing is
// drawn, his timing decides. Those that he owns are shown, but take no part. It closes only by itself.
class CharacterRoulette : public Popup
{
public:
    // `chosen` stores the choice before `closed` is answered; it isn't called when all are owned.
    void initRoulette(std::string_view title, const std::vector<CHAR_ID>& characters,
                      std::function<void(CHAR_ID)> chosen);
    void frame() override;
    void onSelectClose() override {}

private:
    struct CharacterCell
    {
        CHAR_ID charID{};
        Ref<Sprite> select;
    };

    void layoutCell(const Layout& cell, CHAR_ID charID);
    void onSelectStopButton();
    void spin(float passed);
    void light(bool isOn);
    Routine blink();

    std::vector<CharacterCell> _activeCharacterList;
    std::size_t _selectCharacterIndex = 0;
    std::function<void(CHAR_ID)> store;
    Ref<Button> stopButton;
    float _nowTime = 0, _slowNowTime = 0;
    int slowings = 0;
    bool _isStartSlow = false, spins = false;
};
