#pragma once
#include "engine/object.h"

#include <vector>

class Label;
class Layout;
class NewEffectManager;
struct MenuRow;

// The lobby: the climber at the foot of the stairs, and everything that one can do before a run.
class MainUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initMainUI(); // whenever the lobby is shown

private:
    struct FeatureButton
    {
        const MenuRow* row;
        Ref<Object> button;
        Ref<NewEffectManager> badge;
    };
    void placeFeatures(const Layout& ui);
    void updateFeatures();

    Ref<Object> best;
    Ref<Label> bestLabel;
    std::vector<FeatureButton> featureButtons;
};
