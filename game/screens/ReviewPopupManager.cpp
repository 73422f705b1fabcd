#include "game/screens/ReviewPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"

void ReviewPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {600, 700}, text("즐거우셨나요?", "Having fun?"));
    showcase(window, {0, 110}, {522, 354}, "blue");
    for (const float place : {-2.0f, -1.0f, 0.0f, 1.0f, 2.0f})
        window.sprite(Kit::star, {place * 96, 236 - place * place * 18}, {72, 72});
    characterFigure(window, CHAR_ID::CHAR_CHEERLEADER, 0, {0, -56}, 5.0f / 3);
    window.label(text("별점을 남겨 주시면 큰 힘이 돼요!", "A rating helps us climb on!"), {0, -126},
                 within(Type::words, {480, 80}));
    buttonRow(
        window, {0, -246}, 520,
        {{text("다음에", "Later"), [this] { onSelectClose(); }, Kit::buttonGrey, {}, "no"},
         {text("평가하기", "Rate"), [this] { onSelectYesButton(); }, Kit::buttonGreen, {}, "yes", true}});
}

void ReviewPopupManager::onSelectYesButton()
{
    UserData::Instance()->updateIconNew(ICON_ID::REVIEW_POPUP, true);
    AndroidPluginManager::GetInstance()->AndroidPluginReview();
    onSelectClose();
}

void GameData::showReviewPopup(ANALYTICS_REVIEW) { showUI(UI_TYPE::REVIEW, uiRoot()); }
