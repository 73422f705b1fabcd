#pragma once
#include "engine/button.h"
#include "engine/visuals.h"
#include "game/kit/Popup.h"

// The rabbit's tab, and the two popups that show a making. The rice cakes are stored before either opens.
namespace chuseok2020 {

constexpr std::string_view makingPath = "Event/EventChuseok2020/EventChuseok2020RabbitPrefab";
constexpr std::string_view madePath = "Event/EventChuseok2020/EventChuseok2020RewardPrefab";

class EventChuseok2020RabbitManager : public Component
{
public:
    void layout(Layout& ui) override;

private:
    void onSelectMakeButton();
    void _updateMakeButton();

    Ref<Button> makeButton;
    bool isMaking = false;
};

// The rabbit pounds, and nothing cuts that short.
class EventChuseok2020RewardAnimationManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override {}
};

// What was made; a video doubles it.
class EventChuseok2020RewardPopupManager : public Popup
{
public:
    void initEventChuseok2020RewardPopup(int made); // 0 when it is only looked at

private:
    void _showVideoButton(bool isShown);

    Ref<Label> countLabel;
    Ref<Button> closeButton;
};

}
