#include "game/screens/promotion/AdUIManager.h"

#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/run/GameMgr.h"

struct HouseBanner
{
    ANALYTICS_EVENT_PROMOTION_ID id;
    const char *picture, *title, *package;
};

constexpr HouseBanner houseBanners[] = {
    {ANALYTICS_EVENT_PROMOTION_ID::varuzevurered, "ui_banner_varuzevurered_button", "Varuzevurered",
     "com.zodavevi.varuzevurered"},
    {ANALYTICS_EVENT_PROMOTION_ID::marrowfield, "ui_banner_marrowfield_button", "Marrowfield",
     "com.quillonstudio.Marrowfield"},
};

void AdUIManager::frame()
{
    if (!hub().ChangeUI) hub().UIScene == UI_SCENE::UI_GAMEING ? showAdUI() : hideAdUI();
}

// It lies above the gauge, far from the thumbs and from what the modes show.
void AdUIManager::showAdUI()
{
    if (!enabled() || std::exchange(_isShowBanner, true)) return;
    stop(hideDelay);
    banner = &houseBanners[world().random.range(0, std::ssize(houseBanners))];
    const Layout top = renewedGroup(Layout(*this), adBanner, "houseBanner").edge({0, 1}, "top");
    Button& button =
        top.button(banner->picture, {0, -16}, [this] { onSelectAdUI(); }, {.sound = "", .name = "adBanner"});
    const Layout on(*this, button.object());
    on.label(banner->title, {2, 0}, {.size = 18, .outline = Type::ink, .outlineWidth = 2});
    on.label(text("광고", "AD"), {103, 0}, {.size = 16, .outline = Type::ink, .outlineWidth = 2});
    hub().hideBanner();
}

void AdUIManager::hideAdUI()
{
    if (!enabled() || !std::exchange(_isShowBanner, false)) return;
    if (!isRunning(hideDelay)) hideDelay = after(1, {this, [this] { _hideBanner(); }});
}

void AdUIManager::_hideBanner()
{
    if (adBanner) adBanner->destroy();
    hub().showBanner();
}

// The run waits while the store is in front.
void AdUIManager::onSelectAdUI()
{
    if (!_isShowBanner) return;
    hub().GameManager->pauseWhenLeft();
    AnalyticsEventManager::getInstance()->sendPromotionBanner(banner->id);
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage(banner->package);
}
