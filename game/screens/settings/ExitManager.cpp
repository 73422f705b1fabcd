#include "game/screens/settings/ExitManager.h"

#include "engine/app.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"
#include "game/screens/settings/cloud_popups.h"

void ExitManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {640, 780}, text("게임 종료", "Leaving?"));
    window.sprite("ui_exit_evening", {0, 205});
    const int skin = hub().CharacterPath.at(hub().SelectCharacter).selectedSkinIndex;
    characterFigure(window, hub().SelectCharacter, skin, {0, 112}, 1.4f);
    savePanel(window, -20);
    question(window, -225);
}

void ExitManager::savePanel(const Layout& window, float y)
{
    const Layout panel = window.group("savePanel", {0, y});
    panel.sprite(Kit::windowList, {}, {570, 170});
    panel.label(LanguageMgr::Instance()->getExitDescriptionText(), {-78, 0}, within(Type::small, {385, 140}));
    panel.button(Kit::buttonBlue, {195, 0}, [this] { onSelectSaveButton(); },
                 {.size = {150, 130}, .name = "save"});
    const Layout on(*this, *panel.root().child("save"));
    on.sprite(Kit::save, {0, 26});
    on.label(text("저장", "Save"), {0, -26}, within(Type::onPicture, {126, 34}));
}

void ExitManager::question(const Layout& window, float y)
{
    window.label(LanguageMgr::Instance()->getExitTitleText(), {0, y + 55}, within(Type::heading, {560, 60}));
    buttonRow(
        window, {0, y - 55}, 570,
        {{text("종료", "Quit"), [this] { onSelectYesButton(); }, Kit::buttonGrey, {}, "quit"},
         {text("계속 오르기", "Stay"), [this] { onSelectNoButton(); }, Kit::buttonGreen, {}, "stay", true}});
}

void ExitManager::onSelectYesButton() { quit(); }
void ExitManager::onSelectSaveButton() { showSavePopup(SAVE_POPUP_TYPE::SAVE); }

void ExitPromotionPopupManager::layout(Layout& ui)
{
    const bool isLarge = user().iconDictionary.get(ICON_ID::IS_SHOW_EXIT_PROMOTION);
    const float top = isLarge ? 470 : 375;
    const Layout window = titledWindow(ui, {640, 2 * top}, text("게임 종료", "Leaving?"));
    promotionPanel(window.group("promotionPanel", {0, top - 265}));
    if (isLarge) savePanel(window, -105);
    question(window, 165 - top);
}

void ExitPromotionPopupManager::promotionPanel(const Layout& panel)
{
    panel.sprite("ui_exit_tollendo", {0, 55});
    for (const auto& [petID, x] :
         {std::pair{PET_ID::PET_PIG, -170.0f}, {PET_ID::PET_DONKEY, -40.0f}, {PET_ID::PET_RABBIT, 80.0f}})
        petFigure(panel, petID, {x, -70}, 1);
    panel.label("Tollendo", {-110, 150},
                {.size = 62, .color = rgb(0xffe27a), .outline = Type::ink, .outlineWidth = 6});
    panel.label(text("귀여운 동물들과\n목장을 가꿔요!", "A ranch full of\ncute animals!"), {-140, -152},
                within(Type::words, {280, 84}));
    panel.button(Kit::buttonYellow, {155, -152}, [this] { onSelectDownloadButton(); },
                 {.size = {260, 92},
                  .caption = text("받기", "Download"),
                  .icon = Kit::load,
                  .captionSize = 26,
                  .name = "download"});
}

void ExitPromotionPopupManager::created()
{
    hub().promotionProjectID = PROMOTION_PROJECT_ID::tollendo;
    afterReal(0.5f, {this, [this] { _isCompleteOpen = true; }});
}

void ExitPromotionPopupManager::onSelectDownloadButton()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage("com.quillonstudio.Tollendo");
}

void ExitPromotionPopupManager::onSelectNoButton()
{
    if (_isCompleteOpen) onSelectClose();
}

void ExitPromotionPopupManager::onSelectSaveButton()
{
    if (!_isCompleteOpen || !AndroidPluginManager::GetInstance()->isNetworkReachable()) return;
    onSelectClose();
    showSavePopup(SAVE_POPUP_TYPE::SAVE);
}
