#pragma once
#include "engine/clip_player.h"
#include "game/meta/custom/widgets/part_list.h"

namespace custom {

// Turns the doubles of one part, or of all, into points.
class CustomBoxDismantleManager : public Component
{
public:
    void initCustomBoxDismantle(Callback<bool> setIsActiveAnimation);

private:
    void buildCell(const Layout& cell, int index);
    void _updateCustomBoxDismantle();
    void choose(std::vector<CharacterPart> parts, bool isAll);
    void showHeldPart(const Layout& ui, CharacterPart part);
    void onSelectDismantleButton();
    void completeDismantle();

    Callback<bool> _setIsActiveAnimation;
    std::vector<CharacterPart> _cellList, chosen;
    bool _isPlayDismantle = false;

    Ref<ScrollGrid> grid;
    Ref<Object> scene, selection, dismantleIconPanel;
    Ref<ClipPlayer> dismantleAnimation;
    Ref<Label> dismantleCustomPointLabel;
    Ref<Button> dismantleButton;
    Ref<Object> nothingToDo;
};

}
