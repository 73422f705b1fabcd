#pragma once
#include "engine/clip_player.h"
#include "game/meta/custom/rules/draws.h"
#include "game/meta/custom/widgets/part_list.h"

#include <array>
#include <optional>

namespace custom {

// Makes one part of the pet out of three spare ones.
class PetCustomBoxDismantleManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initPetCustomBoxDismantle(); // whenever its tab is shown
    bool isPlaying() const { return isPlayDismantle; }

    Callback<> leave;
    Callback<> finished; // the new part has been seen, perhaps over the other tab

private:
    std::vector<PetPart> given() const;
    int copiesLeft(PetPart part) const;

    void buildCell(const Layout& cell, int index);
    void showSlots();
    void _selectIcon(PetPart part);
    void _onSelectCancellDismantle(std::size_t index);
    void onSelectdismantleButton();
    void dismantleAnim();
    void _closeRewardBox();

    std::vector<PetPart> _cellList;
    std::array<std::optional<PetPart>, partsForOne> dismantleIcon;
    bool isPlayDismantle = false;

    Ref<ScrollGrid> grid;
    Ref<Object> scene, slots, nothingToDo;
    Ref<ClipPlayer> dismantleSprite;
    Ref<Plate> dismantleBgPanel;
    Ref<Label> normalPetCustomLabel, specialPetCustomLabel, normalOdds, specialOddsLabel;
    Ref<Button> dismantleButton;
};

}
