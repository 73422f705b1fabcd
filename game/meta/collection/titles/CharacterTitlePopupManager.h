#pragma once
#include "game/kit/Popup.h"
#include "game/kit/figures.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/titles.h"
#include "game/meta/collection/titles/title.h"

namespace collection {

// The titles of one character: what each asks for, its reward, and which one is worn.
class CharacterTitlePopupManager : public Popup
{
public:
    void initCharacterTitlePopup(CHAR_ID charID, Callback<> closeCharacterTitlePopupUI);
    void onSelectCell(const std::string& key); // an earned title is put on, any other explained

private:
    void buildCell(const Layout& cell, const Title& title);
    void showSelection();
    void showCondition(const Layout& panel, const Title& title);
    void equip(const std::string& key);
    void showEquipped();
    void playEquipEffect();
    void showRewardEffect(MONEY_TYPE money);
    void onSelectRewardButton();
    void onSelectCharTitleCollection();

    CHAR_ID _charID{};
    std::string _selectKey;
    std::vector<Title> cells; // the first stands for no title
    Ref<ScrollGrid> grid;
    Ref<CharacterAnimationManager> figure;
    Ref<CharacterTitleIconManager> charTitlePanel;
    Ref<CharacterEffectManager> titleEffectAnimation;
    Ref<Object> bottomPlace, bottomPanel, _effectGem;
};

}
