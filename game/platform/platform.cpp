#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/platform/desktop/sheets.h"
#include "game/platform/partners/OfferwallPopupManager.h"
#include "game/platform/services/GamesServices.h"
#include "game/platform/services/boards.h"
#include "game/platform/services/lists.h"
#include "game/platform/share.h"

namespace platform {

static void fillAccount()
{
    GamesServices& services = *GamesServices::Instance();
    services.reportScore(boards()[0], 520);
    services.reportScore(boards()[1], 41'370);
    services.reportScore(boards()[3], 12);
    for (const Achievement& achievement : achievements())
        if (achievement.stairs <= 150) services.unlockAchievement(achievement.id);
}

constexpr TemplateRow templates[] = {
    {.name = "offerwall", .path = "UI/offerwallPopupPrefab", .open = addTemplate<OfferwallPopupManager>},
    {.name = "test-offers", .open = addTemplate<TestOfferwall>},
    {.name = "test-store",
     .open = [](Object& object,
                const Opening&) { object.add<TestStoreSheet>().offer(INAPP_ID::PACKAGE_SPECIAL1, {}); }},
    {.name = "leaderboards",
     .path = "services/leaderboards",
     .open = addTemplate<LeaderboardList>,
     .sample = fillAccount},
    {.name = "achievements",
     .path = "services/achievements",
     .open = addTemplate<AchievementList>,
     .sample = fillAccount},
    {.name = "privacy-policy",
     .preview = [] { showHousePage(*housePage("/privacypolicy/privacypolicy.php")); }},
    {.name = "terms", .preview = [] { showHousePage(*housePage("/tos/tos.php")); }},
    {.name = "games-update", .path = "UI/PlayGamesUpdatePrefab", .open = addTemplate<PlayGamesUpdatePopup>},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "last_photo", .family = paintPhoto},
    {.name = "ui_offerwall_crystals",
     .recipe = "e 0 24 40 9 stone; |p ice 14 22 22 -2 33 -8 36 4 26 25; |&P ice+ 14 22 22 -2 33 -8 20 24;"
               "|p blue 4 24 8 -14 17 -25 24 -11 17 25; |&P blue+ 4 24 8 -14 17 -25 11 25;"
               "p sky -10 27 -12 -22 0 -38 12 -22 10 27; &P sky+ -10 27 -12 -22 0 -38 -3 27; &P sky- 5 27 6 -22 0 -38 12 -22 10 27;"
               "|p ice 8 30 13 15 19 13 21 19 16 31; t -27 -22 5; t 30 -28 4; t -5 -20 4"},
    {.name = "ui_store_gems",
     .recipe = "o 0 10 27 21 wood; p wood -13 -8 -22 -20 22 -20 13 -8; e 0 -19 21 5 brown-; i -11 -22 icon_gem; i 11 -22 icon_gem;"
               "i 0 -26 icon_gem; b -15 -10 30 5 gold; i 0 12 icon_gem; i -28 25 icon_gem; t 28 -24 4; t -30 -8 3"},
    {.name = "ui_store_package",
     .recipe = "b -24 -6 48 34 blue; &R -5 -6 10 34 gold; b -28 -15 56 12 sky; *; &R -6 -15 12 12 gold;"
               "|e 11 -22 10 7 gold; |E 11 -22 4 2 gold=; o 0 -18 5 5 orange; t 33 -22 4; t -34 6 3"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{.name = "platform", .templates = templates, .art = &pictures};

}
