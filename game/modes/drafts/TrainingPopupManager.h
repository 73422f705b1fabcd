#pragma once
#include "engine/layout.h"
#include "game/kit/Popup.h"

namespace drafts {

// A list of challenges. There are none yet, so every cell is locked.
class TrainingPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void frame() override;

private:
    Ref<ScrollView> scrollView;
    Ref<Object> scrollBar; // the marker beside the list
};

}
