#pragma once
#include "game/kit/Popup.h"
#include "game/kit/StatusData.h"

class Button;

namespace status {

// One record: where the player stands, and what its seven levels take and earn.
class StatusInfoPopupManager : public Popup
{
public:
    void initStatusInfoPopup(STATUS_TYPE statusType);

private:
    void completeOpenPopup() override;
    void layoutRecord(const Layout& ui) const;
    void layoutLevel(const Layout& row, int level, bool isReached) const;
    void onSelectPlayButton();

    STATUS_TYPE _statusType{};
    Ref<Button> playButton;
};

// The table of tiers.
class StatusTierInfoPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

enum class STATUS_CHARACTER_TYPE { CHARACTER, PET, RANDOM };

// What one of the three trophies on the room's table stands for.
class StatusCharacterPopupManager : public Popup
{
public:
    void initStatusCharacterPopup(STATUS_CHARACTER_TYPE characterType, Callback<> onSelectClose);
};

constexpr STATUS_TYPE statusTypeOf(STATUS_CHARACTER_TYPE type)
{
    constexpr STATUS_TYPE types[] = {STATUS_TYPE::MEDAL, STATUS_TYPE::PET, STATUS_TYPE::RANDOM};
    return types[static_cast<int>(type)];
}

}
