#include "game/modes/team/TeamModePopupUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/team/TeamModeSelectUIManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/pets.h"
#include "game/visuals/sounds.h"

namespace team_mode {
namespace {

// Each stands a step higher than the one before.
Vec2 feetOf(TEAM_SLOT_ID slot) { return {0, 150 + 45.0f * static_cast<float>(number(slot))}; }

void showPets(bool areShown)
{
    hub().GameManager->petMove->object().setActive(areShown);
    hub().GameManager->subPetMove->object().setActive(areShown);
}

void showLevel(const Layout& card, CHAR_ID member)
{
    const int level = user().getTeamLevel(member), experience = user().getTeamExp(member);
    const int need = hub().getTeamModeNextExp(level);
    const bool isTop = isAtTopLevel(member);
    fittedSprite(card, portrait(member), {0, 76}, {96, 96});
    card.label(isTop ? "LV.MAX" : "LV." + std::to_string(level), {0, 2}, Type::heading);
    progressBar(card, {0, -46}, 172, isTop ? 1 : static_cast<float>(experience) / static_cast<float>(need),
                isTop ? "MAX" : grouped(experience) + "/" + grouped(need),
                isTop ? Kit::progressFill : Kit::progressFillGreen);
    card.sprite(Kit::heart, {-62, -100}, {42, 42});
    card.label("HP +" + std::to_string(std::lround(hpFactor(member) * 100 - 100)) + "%", {26, -100},
               within(Type::words, {124, 34}));
}

}

void TeamModePopupUIManager::initTeamModeUI(bool isResultPopup)
{
    _isResultPopup = isResultPopup;
    for (const TEAM_SLOT_ID slot : slots)
        if (user().getTeamSlot(slot) == CHAR_ID::CHAR_RANDOM)
            user().updateTeamSlot(slot, CHAR_ID::CHAR_NON, false);
    showPets(false);

    const Layout window = titledWindow(Layout(*this), {680, 1060}, text("팀 모드", "Team Mode"));
    clipSprite(window, "ui_team_arena", {0, 262});
    window.label(text("한 명이 떨어지면 다음 주자가 이어서 올라요.\n오른 계단만큼 경험치를 얻어요.",
                      "When one falls, the next takes over.\nEvery stair earns its climber experience."),
                 {0, -290}, within(Type::small, {600, 70}));
    window.button(startButton, Kit::buttonGreen, {0, -420}, [this] { onSelectStart(); },
                  {.size = {400, 120},
                   .caption = text("시작", "Start"),
                   .icon = Kit::play,
                   .name = "start",
                   .main = true});
    for (const TEAM_SLOT_ID slot : slots) {
        const int index = number(slot);
        const Layout column = window.group("column", gridCell(index, 3, {208, 0}));
        column.sprite("ui_team_step" + std::to_string(index + 1), {0, (feetOf(slot).y + 78) / 2});
        column.label(std::to_string(index + 1), {0, feetOf(slot).y - 42}, Type::title);
        column.group(teamSlotUIList.at(static_cast<std::size_t>(index)), "member");
        _updateInfo(slot, false);
    }
}

void TeamModePopupUIManager::_updateInfo(TEAM_SLOT_ID slotID, bool isEquipEffect)
{
    Ref<Object>& kept = teamSlotUIList.at(static_cast<std::size_t>(number(slotID)));
    const Layout ui = renewedGroup(Layout(*this, *kept->parent()), kept, "member");
    const CHAR_ID member = user().getTeamSlot(slotID);
    const bool isEmpty = member == CHAR_ID::CHAR_NON;
    Button& button = ui.button(isEmpty ? Kit::windowCellOff : Kit::windowCell, {0, -90},
                               [this, slotID] { _showTeamModeSelectUI(slotID); },
                               {.size = {202, 290}, .name = enumName(slotID)});
    const Layout card(*this, button.object());
    if (isEmpty) {
        clipSprite(card, "ui_team_select_ani", {0, 44});
        card.label(text("캐릭터를\n선택하세요", "Choose a\ncharacter"), {0, -66},
                   within(Type::words, {176, 80}));
        ui.label("?", feetOf(slotID) + Vec2{0, 70}, {.size = 90, .outline = Type::ink, .outlineWidth = 6});
    } else {
        levelUp(member);
        showLevel(card, member);
        characterFigure(ui, member, wornSkin(member), feetOf(slotID), 1.6f);
    }
    startButton->setUsable(isTeamComplete());
    if (!isEquipEffect) return;
    hub().GameManager->playBuySound();
    ui.group("equip", feetOf(slotID) + Vec2{0, 90})
        .root()
        .add<CharacterEffectManager>()
        .playOnce("team_change");
}

void TeamModePopupUIManager::_showTeamModeSelectUI(TEAM_SLOT_ID slotID)
{
    instantiate<TeamModeSelectUIManager>(TeamModeSelectUIManager::path, object())
        .initTeamModeSelectUI(slotID, {this, [this, slotID] { _updateInfo(slotID, true); }});
}

void TeamModePopupUIManager::onSelectStart()
{
    if (!isTeamComplete() || object().isDying()) return;
    object().destroy();
    showPets(true);
    hub().setSelectMode(MODE_ID::TEAM); // also when the popup was opened by its name
    hub().GameManager->updateGameManager();
    hub().GameManager->onReadyGamePlay();
}

// Who came for a team run and starts none is back in the infinite mode; a result keeps its own.
void TeamModePopupUIManager::onSelectClose()
{
    Popup::onSelectClose();
    showPets(true);
    if (_isResultPopup) return;
    hub().setSelectMode(MODE_ID::NORMAL);
    hub().isShowModeEffect = false;
    hub().GameManager->updateGameManager();
    playBGM(); // that of the mode selected before may play
}

}
