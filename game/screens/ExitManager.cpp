#include "game/screens/ExitManager.h"

#include "engine/app.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/SaveData.h"

void ExitManager::layout(Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    const Layout window = titledWindow(ui, {600, 540}, text("게임 종료", "Leaving?"));
    window.sprite(Kit::windowList, {0, 100}, {520, 210});
    const int skin = hub.CharacterPath.at(hub.SelectCharacter).selectedSkinIndex;
    characterFigure(window, hub.SelectCharacter, skin, {0, 16}, 1.4f);
    question(window, {0, -60});
}

void ExitManager::question(const Layout& window, Vec2 at)
{
    window.label(LanguageMgr::Instance()->getExitTitleText(), at, within(Type::heading, {520, 60}));
    buttonRow(window, at - Vec2{0, 110}, 520,
              {{text("종료", "Quit"), [this] { onSelectYesButton(); }, Kit::buttonGrey, {}, "quit", true},
               {text("계속 오르기", "Stay"), [this] { onSelectNoButton(); }, Kit::buttonGreen, {}, "stay"}});
}

void ExitManager::onSelectYesButton()
{
    SaveData::Instance()->updateSaveData();
    quit();
}

// Players who have come back before see the other game in full.
void ExitPromotionPopupManager::layout(Layout& ui)
{
    const auto& icons = UserData::Instance()->iconDictionary;
    const auto shown = icons.find(ICON_ID::IS_SHOW_EXIT_PROMOTION);
    const bool isLarge = shown != icons.end() && shown->second;
    const float height = isLarge ? 330 : 150;
    const Layout window = titledWindow(ui, {600, height + 330}, text("게임 종료", "Leaving?"));
    const float top = height / 2 + 95;

    const Layout panel = window.group("promotionPanel", {0, top - height / 2});
    panel.sprite(Kit::windowList, {}, {520, height});
    if (isLarge) {
        for (const auto& [petID, x] :
             {std::pair{PET_ID::PET_PIG, -150.0f}, {PET_ID::PET_DONKEY, 0.0f}, {PET_ID::PET_RABBIT, 150.0f}})
            petFigure(panel, petID, {x, 40}, 1.2f);
        panel.label(text("귀여운 동물들과 목장을 가꿔요!", "A ranch full of cute animals!"), {0, -10},
                    within(Type::words, {480, 40}));
    }
    const float row = isLarge ? -95.0f : 0.0f;
    panel.label("Tollendo", {-130, row}, within(Type::title, {220, 60}));
    panel.button(Kit::buttonYellow, {120, row}, [this] { onSelectDownloadButton(); },
                 {.size = {250, 96},
                  .caption = text("받기", "Download"),
                  .icon = Kit::load,
                  .captionSize = 26,
                  .name = "download"});
    question(window, {0, top - height - 60});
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
