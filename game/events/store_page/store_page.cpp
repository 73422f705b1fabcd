#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/device_locale.h"
#include "game/platform/Setup.h"
#include "game/platform/partner_page.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

// The store's PC client is advertised in the lobby, on three days in all.
namespace store_page {
namespace {

constexpr std::string_view pagePath = "Event/EventGoogle2023/EventGoogle2023LandingPagePrefab";
constexpr ProfileNumber lastDay = EVENT_ID::EVENT_GOOGLE2023_LANDING_ATTEND_DATE;
constexpr ProfileNumber showings = EVENT_BYTE_ID::EVENT_GOOGLE2023_LANDING_COUNT;
constexpr int mostShowings = 3;

// The page goes by the device's language, not by the one that the game speaks.
const char* storeText(const char* korean, const char* english)
{
    return deviceLocale().starts_with("ko") ? korean : english;
}

// A name and a score, as the PC client's board has them.
void initGuestStatus(const Layout& widget, std::string_view guestName, int score)
{
    widget.sprite(Kit::panelNumber, {}, {330, 48});
    widget.label(guestName, {-80, 0}, within(Type::onPicture, {130, 36}, Align::Left));
    widget.label(grouped(score) + storeText("점", " pts"), {70, 0},
                 within(Type::onPicture, {150, 36}, Align::Right));
}

void onSelectLandingButton()
{
    AnalyticsEventManager::getInstance()->_sendFirebaseConversionEvent(
        enumName(ANALYTICS_CONVERSION_EVENT_TOUCH_ID::event_googleplay_games));
    openPartnerPage("pc_client_address", "/download");
}

class EventGoogle2023LandingPageManager : public Popup
{
public:
    void initGoogleLandingPage()
    {
        const Layout window =
            titledWindow(Layout(*this), {640, 800}, storeText("PC에서도 만나요!", "Now on PC!"));
        clipSprite(window, "ui_event_google2023_popup_desk", {0, 110});
        initGuestStatus(window.group("guest", {0, 244}), storeText("게스트", "Guest"), user().BestScore);
        window.label(storeText("더 큰 화면에서, 키보드로\n더 높이 올라가 보세요!",
                               "A bigger screen, real keys:\nclimb higher than ever!"),
                     {0, -170}, within(Type::heading, {560, 100}));
        buttonRow(window, {0, -300}, 420,
                  {{storeText("PC 버전 받기", "Get it for PC"),
                    onSelectLandingButton,
                    Kit::buttonGreen,
                    {},
                    "page"}});
    }
};

void showPageWhenDue()
{
    if (setting("pc_client_address").empty()) return; // its button would lead nowhere
    if (Setup::isConsentDue()) return;                // nothing is advertised before that
    const int today = hub().getNowWeeklyMissionDay();
    if (today == lastDay.get() || showings.get() >= mostShowings || hub().SelectMode == MODE_ID::TUTORIAL)
        return;
    hub().showGoogle2023LandingPopup();
    lastDay.set(today);
    showings.add(1);
    flushSave();
}

constexpr TemplateRow templates[] = {
    {.name = "store-page",
     .path = pagePath,
     .open = openBy<&EventGoogle2023LandingPageManager::initGoogleLandingPage>}};

constexpr HookRow hooks[] = {{.moment = Moment::LobbyShown, .run = showPageWhenDue}};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_event_google2023_popup_desk",
     .recipe = "R -93 -70 186 140 lilac; E 0 -14 88 62 lilac+; r -95 38 190 34 wood; r -7 26 14 14 steel; b -22 38 44 4 steel;"
               "b -66 -62 132 92 coal; *; R -61 -57 122 80 sky; E -40 -20 13 4 white; E 44 -28 10 3 white;"
               "R -61 15 30 8 red; R -37 8 26 8 red; R -13 11 26 8 red; R 11 3 26 8 red; R 35 -5 26 8 red;"
               "R -61 15 24 2 yellow; R -37 8 24 2 yellow; R -13 11 24 2 yellow; R 11 3 24 2 yellow; R 35 -5 26 2 yellow; i 48 -15 icon_coin;"
               "@1 i 0 -10 character_salesman_1; @2 i 0 -12 character_salesman_3;"
               "b -52 47 88 18 silver; G -48 50 1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111/"
               "1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111.1111; R -28 60 40 2 steel;"
               "@1 R -46 55 12 4 red; @2 R -46 55 12 4 steel; @1 R 18 55 12 4 steel; @2 R 18 55 12 4 blue; e 54 56 7 9 white; R 54 48 1 6 steel;"
               "e -80 14 7 13 green; b -88 25 16 16 orange",
     .colors = "steel", .size = {186, 140}, .corners = 5, .frames = 2, .seconds = 0.5f}};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{
    .name = "store_page", .templates = templates, .hooks = hooks, .art = &pictures};

}

void GameData::showGoogle2023LandingPopup() { openTemplate(store_page::pagePath); }
