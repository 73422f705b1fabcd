#include "game/modes/mode_list/ModeCollectionManager.h"

#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/mode_list/listed_modes.h"
#include "game/run/mode_choice.h"

namespace mode_list {

void ModeCollectionManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 1070}, text("모든 모드", "All modes"));
    const std::vector<MODE_ID> modes = playableModes();
    grid(window, static_cast<int>(modes.size()), 2, {300, 119}, {0, 400}, [&](const Layout& cell, int index) {
        initModeCollectionCell(cell, modes[static_cast<std::size_t>(index)]);
    });
}

void ModeCollectionManager::initModeCollectionCell(const Layout& cell, MODE_ID modeID)
{
    const ModeCondition condition = conditionOf(modeID);
    const bool isLock = !condition.isMet();
    Button& button = cell.button(isLock ? Kit::windowCellOff : Kit::windowCell, {},
                                 [this, modeID] { _onSelectCell(modeID); },
                                 {.size = {294, 114}, .name = enumName(modeID)});
    const Layout on(*this, button.object());
    on.sprite(pictureOf("icon_", modeID), {-96, 2}).grey = isLock;
    const std::string name = hub().ModePath.at(modeID).getNameText();
    if (!isLock) {
        on.label(name, {44, 2}, within(Type::words, {180, 80}));
        return;
    }
    on.label(name, {44, 22}, within(Type::words, {186, 56}));
    fittedSprite(on, Kit::lock, {-72, -22}, {36, 36});
    fittedSprite(on, condition.countsCharacters ? Kit::character : Kit::trophy, {-30, -28}, {36, 36});
    countGauge(on, {62, -28}, 140).set(condition.have, condition.needed);
}

void ModeCollectionManager::_onSelectCell(MODE_ID modeID)
{
    onSelectClose();
    _onSelectMode.answer(modeID);
}

}
