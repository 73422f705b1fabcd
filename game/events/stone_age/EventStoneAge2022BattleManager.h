#pragma once
#include "game/events/stone_age/event.h"
#include "game/kit/widgets.h"

namespace stone_age {

// Shows a battle step by step. Only its OK button stores anything: one that is left was never fought.
class EventStoneAge2022BattleManager : public Component
{
public:
    void InitBattlePopup(Callback<> left);
    void frame() override;
    void hidden() override;

private:
    struct Army
    {
        Ref<Object> figures;
        Ref<Label> label;
        void show(int count) const;
    };

    Army raiseArmy(const Layout& scene, float side, const std::string& clip, bool isTribe);
    void showSides();
    void showOutcome();
    void ResultOkButton();

    Battle battle;
    float battleTimer = 0;
    bool isBattle = false;
    Army player, enemy;
    Ref<Object> scene, dust, title, caption;
    Ref<ClipPlayer> crowd;
    Ref<Button> ResultButton;
    Callback<> whenLeft;
};

}
