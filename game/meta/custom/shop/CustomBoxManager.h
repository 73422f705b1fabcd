#pragma once
#include "game/kit/NewEffectManager.h"
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"
#include "game/meta/custom/rules/boxes.h"

namespace custom {

constexpr std::string_view customBoxPath = "Custom/CustomBoxPrefab";

enum class CUSTOM_BOX_TAP_ID { MAIN, DISMANTLE, SPECIAL };

// The shop of the character's parts. Its first tab, the boxes, is its own; the others are components that
// are made anew at every visit, so that no selection outlasts what the player sees.
class CustomBoxManager : public Popup
{
public:
    void initCustomBox(Callback<> closeCustomBox);
    void onSelectClose() override;

private:
    struct Goal // what boxes lead to
    {
        Ref<CountGauge> gauge;
        Ref<Button> button;
        Ref<Label> waiting;
    };

    void buildBoxes();
    void buildScene(const Layout& scene);
    void buildButtons(const Layout& panel);
    Goal buildGoal(const Layout& row, std::string_view title, std::string_view description,
                   std::string_view picture, std::function<void()> clicked);

    bool isRefusing() const { return _isShowAnimation || _isActiveAnimation; }
    void _setIsActiveAnimation(bool isActive);
    void selectTap(CUSTOM_BOX_TAP_ID tapID) { tabs->select(static_cast<int>(tapID)); }
    void _activeTap(CUSTOM_BOX_TAP_ID tapID);
    void showPackageButton();
    void _updateCustomBox();
    void _updateCustomGiftButton();
    void _checkCompletePanel();

    void onSelectCustomBox();
    void onSelectCustomTicket();
    void onSelectCustomPoint();
    void onSelectCustomGiftPopup();
    void onSelectGemShop();
    void _runCustomAnimation(const BoxKind& box, const Reward& part);
    void _closeRewardPopup(bool isRunGetExpAnimation);

    bool hasHiddenParts = false; // today
    Price price;
    CUSTOM_BOX_TAP_ID _selectTapID = CUSTOM_BOX_TAP_ID::MAIN;
    bool _isShowAnimation = false;   // a box is being opened
    bool _isActiveAnimation = false; // parts are being dismantled

    Ref<TabBar> tabs;
    Ref<NewEffectManager> tapNew[3];
    Ref<Object> pages, customBoxMainPanel, otherPanel, completePanel, packagePlace, packageButton;
    Ref<Button> customBoxButton, customGiftButton;
    Ref<ClipPlayer> giftPicture;
    Ref<Label> customCountLabel, hiddenCustomCountLabel;
    Goal ticketGoal, pointGoal;
};

}
