#pragma once
#include "game/kit/Popup.h"
#include "game/meta/pets/awakening/awakening.h"

class ClipPlayer;
class Sprite;

namespace pets {

// One of the things that a pet can be awakened into.
class PetAwakenPopupIconManager : public Component
{
public:
    void initPetAwakenPopupIcon(const Reward& target, bool isLock, std::function<void()> onSelectIcon);
    void updateSelectIcon(bool isSelect);

private:
    Ref<Sprite> iconBg;
};

// A difficulty to choose. The run has only one so far, so the popup shows none of these.
class PetAwakenPopupLevelManager : public Component
{
public:
    void initPetAwakenPopupLevel(PET_AWAKEN_LEVEL level, int index, std::function<void(int)> onSelectCell);
    void activeCell(bool isActive);
    PET_AWAKEN_LEVEL level() const { return _level; }

private:
    PET_AWAKEN_LEVEL _level{};
    Ref<Sprite> cell;
};

// A pet's way to a character: what it can become, the items that it has for that, and the run that earns
// more.
class PetAwakenPopupManager : public Popup
{
public:
    void initPetAwakenPopup(Callback<> closePetShop); // for the pet that the shop shows
    void showPet(PET_ID petID);                       // only builds; the profile stays as it is

private:
    void addIcons(const Layout& row);
    void addPlayButton(const Layout& window, bool isComplete);
    void _selectIcon(int index);
    void _activeGuageInfo();
    void _selectLevelCell(int index);
    void onSelectAwakenButton();
    Routine playUnlockAnimation(Reward reward);
    void onSelectPlayButton();
    const PetAwakenSkinInfo& selectedTarget() const;

    const PetAwakenInfo* info = nullptr;
    int _selectIconIndex = -1;
    Callback<> _closePetShop;
    std::vector<Ref<PetAwakenPopupIconManager>> _iconList;
    std::vector<Ref<PetAwakenPopupLevelManager>> _levelList;
    PET_AWAKEN_LEVEL _level{};
    Ref<Object> altar, onAltar, gaugePlace, guagePanel, lockIcon, lockDarkBg;
    Ref<ClipPlayer> lockBg;
};

// Tells of the items that the first visit has brought.
class PetAwakenRewardPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

}
