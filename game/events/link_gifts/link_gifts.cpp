#include "game/art/feature_art.h"
#include "game/events/link_gifts/LinkGiftPopup.h"
#include "game/kit/feature.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/partner_page.h"

// Two events of 2022 that thank for a visit: a creator's video, and the store's challenge.
namespace link_gifts {
namespace {

constexpr Reward creatorRewards[] = {Reward::character(CHAR_ID::CHAR_BRONDO),
                                     Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::brondo),
                                     Reward::crystals(1000), Reward::gems(3000), Reward::customPoints(1500)};
constexpr LinkGift creator{.korean = "크리에이터 선물",
                           .english = "A Creator's Gift",
                           .koreanLink = "영상 보러 가기",
                           .englishLink = "Watch the video",
                           .openPage = [] { openPartnerPage("creator_video_address"); },
                           .backdrop = "ui_brondo2022_studio",
                           .rewards = creatorRewards,
                           .proof = CHAR_ID::CHAR_BRONDO};

constexpr Reward challengeRewards[] = {
    Reward::character(CHAR_ID::CHAR_GAG), Reward::character(CHAR_ID::CHAR_LANGUAGE),
    Reward::character(CHAR_ID::CHAR_SORVIA), Reward::character(CHAR_ID::CHAR_HARNEL)};
constexpr LinkGift challenge{
    .korean = "스토어 챌린지",
    .english = "Store Challenge",
    .koreanLink = "챌린지 보러 가기",
    .englishLink = "See the challenge",
    .openPage = [] { AndroidPluginManager::GetInstance()->AndroidPluginEventPage(); },
    .backdrop = "ui_google2022_idle",
    .rewards = challengeRewards,
    .proof = CHAR_ID::CHAR_HARNEL};

template <const LinkGift& gift> void openGift(Object& object, const Opening&)
{
    object.add<LinkGiftPopup>().initLinkGift(gift);
}

constexpr std::string_view creatorPath = "Event/EventBrondo2022/EventBrondo2022PopupPrefab";
constexpr std::string_view challengePath =
    "Event/EventGoogleChallenge2022/EventGoogleChallenge2022PopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "creator2022", .path = creatorPath, .open = openGift<creator>},
    {.name = "store-challenge", .path = challengePath, .open = openGift<challenge>},
};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 4),
                              .name = "creatorGift",
                              .picture = "menu_creator_gift",
                              .korean = "크리에이터 선물",
                              .english = "Creator's Gift",
                              .path = creatorPath},
                             {.menu = Menu::NewsMenu,
                              .order = since(2022, 8),
                              .name = "storeChallenge",
                              .picture = "menu_store_challenge",
                              .korean = "스토어 챌린지",
                              .english = "Store Challenge",
                              .path = challengePath}};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "menu_creator_gift", .recipe = "b -15 -9 22 18 navy; |p navy 16 -8 7 -3 7 4 16 9; E -4 0 6 6 sky; E -4 0 3 3 white; E 3 -5 1.6 1.6 red; h 10 12 5 pink"},
    {.name = "menu_store_challenge", .recipe = "|a 12 -6 5 0 180 2.4 gold; b -8 12 16 4 brown; r -2.5 4 5 8 gold; p gold -11 -15 11 -15 8 0 0 6 -8 0; *; S 0 -7 4 white", .zoom = 0.85f},
    {.name = "ui_brondo2022_studio",
     .recipe = "R -95 -62 190 124 navy; |R 30 -62 2 98 navy-; |R 62 -62 2 98 navy-; E 0 -4 44 44 purple; A 0 -4 44 0 360 2 pink;"
               "R -95 36 190 26 purple-; E 0 50 36 7 lilac; l -68 -4 -68 46 2.4 steel; l -68 34 -78 52 2 steel; l -68 34 -58 52 2 steel;"
               "a -68 -18 14 0 360 5 white; l 70 10 60 52 2 steel; l 70 10 80 52 2 steel; p grey 48 -10 60 -4 60 4 48 10; b 58 -10 27 20 grey; *;"
               "e 65 -16 6 6 steel; e 78 -16 6 6 steel; @1 E 79 -3 2.4 2.4 red; @1 h 56 -42 5 pink; @2 h 58 -46 5 pink;"
               "@1 h -52 -50 4 red; @2 h -50 -46 4 red; @2 t 80 -48 4; @1 t -82 -48 4",
     .size = {190, 124}, .corners = 5, .frames = 2, .seconds = 0.8f},
    {.name = "ui_google2022_idle",
     .recipe = "R -95 -62 190 124 blue; @1 |P sky 95 -62 14 50 60 50; @2 |P sky 95 -62 -20 50 26 50; r -96 44 192 20 red; &R -96 44 192 3 gold;"
               "|L 0 -50 95 -60 1 white; |p yellow 26 -53 38 -54 33 -42; |p pink 48 -55 60 -56 55 -44; |p lime 70 -58 82 -59 77 -46;"
               "|a 12 -44 6 0 180 2.4 gold; r -3 -36 6 9 gold; b -9 -28 18 5 brown; p gold -13 -53 13 -53 10 -39 0 -33 -10 -39; *; S 0 -44 4 white;"
               "@1 |t 32 -30 3; @2 |t 70 -32 3",
     .size = {190, 124}, .corners = 5, .frames = 2, .seconds = 0.6f},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{
    .name = "link_gifts", .templates = templates, .menus = menus, .art = &pictures};

}
