#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/profile/UserData.h"

namespace {
// Asks to rate the game. Whoever has said yes isn't asked again.
class ReviewPopupManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Layout window = titledWindow(ui, {560, 460}, text("즐거우셨나요?", "Having fun?"));
        for (int star = 0; star < 5; ++star)
            window.sprite(Kit::star, {static_cast<float>(star - 2) * 80, 90}, {66, 66});
        window.label(text("별점을 남겨 주시면 큰 힘이 돼요!", "A rating helps us climb on!"), {0, 0},
                     within(Type::words, {480, 80}));
        buttonRow(
            window, {0, -130}, 460,
            {{text("다음에", "Later"), [this] { onSelectClose(); }, Kit::buttonGrey, {}, "no"},
             {text("평가하기", "Rate"), [this] { onSelectYesButton(); }, Kit::buttonGreen, {}, "yes", true}});
    }

    void onSelectYesButton()
    {
        UserData::Instance()->updateIconNew(ICON_ID::REVIEW_POPUP, true);
        AndroidPluginManager::GetInstance()->AndroidPluginReview();
        onSelectClose();
    }
};
}

void GameData::showReviewPopup(ANALYTICS_REVIEW) { instantiate<ReviewPopupManager>("UI/ReviewPopupPrefab"); }
