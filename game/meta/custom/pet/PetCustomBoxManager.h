#pragma once
#include "game/kit/Popup.h"
#include "game/kit/widgets.h"
#include "game/meta/custom/pet/PetCustomBoxDismantleManager.h"

namespace custom {

constexpr std::string_view petBoxPath = "Custom/PetCustomBoxPrefab";

enum class PET_CUSTOM_BOX_TAP { MAIN, DISMANTLE };

// Parts of the pet: for stairs climbed with it, for points, or for a video.
class PetCustomBoxManager : public Popup
{
public:
    void initPetCustomBox(const PetOutfit& customDic, Callback<> closePetCustomBox);
    void onSelectClose() override;

private:
    void buildButtons(const Layout& panel);
    void selectTap(PET_CUSTOM_BOX_TAP tapID) { tabs->select(static_cast<int>(tapID)); }
    void _activeTap(PET_CUSTOM_BOX_TAP tapID);
    void refresh();
    void _runPetCustomBoxAnimation(const Reward& part);

    bool _isShowAnimation = false; // a box is being opened

    Ref<TabBar> tabs;
    Ref<Object> PetCustomBoxMainPanel;
    Ref<PetCustomBoxDismantleManager> dismantlePanel;
    Ref<Label> customCountLabel;
    Ref<CountGauge> petCustomGuage;
    Ref<Button> rewardButton, customPointButton;
};

}
