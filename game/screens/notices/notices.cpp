#include "game/screens/notices/notices.h"

#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"

namespace notices {

// clang-format off
art::Landscape town()
{
    using namespace art::shape;
    return {.sky = {0xffe4c0, 0xb4e0f8, 0x78bcf0},
            .ground = {{cloud, 30, 76, 12, 0xffffff, 0xffffff, 20}, {hills, 0, 26, 14, 0x90c8a8, 0x90c8a8, 80},
                       {tree, 12, 8, 14, 0x78bc6c, 0x9c7860, 10, 160}, {meadow, 0, 10, 0, 0x7cc060, 0xfff0a0, 0}}};
}

art::Landscape heaven()
{
    using namespace art::shape;
    return {.sky = {0xd8f0ff, 0x98d0f8, 0x68a8ec},
            .ground = {{cloud, 24, 70, 11, 0xffffff, 0xffffff, 60}, {cloud, 158, 26, 13, 0xffffff, 0xffffff, 60}}};
}

art::Landscape raid()
{
    using namespace art::shape;
    return {.sky = {0xf08858, 0x984888, 0x40307c, 0x201850},
            .ground = {{ruins, 0, 16, 16, 0x483868, 0xf8c060, 40}, {meadow, 0, 16, 0, 0x383050, 0x584870, 0}},
            .strewn = {{stars, 0.5f, 1, 10, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}

art::Landscape study()
{
    using namespace art::shape;
    return {.sky = {0xffe8b0, 0xffd088, 0xf8b070}, .ground = {{planks, 0, 20, 0, 0xc08858, 0xffffff, 0}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "notice_town", .landscape = town, .recipe =
        "b -34 26 32 14 red; &R -34 26 32 4 cream; b -4 12 32 14 red; &R -4 12 32 4 cream; b 26 -2 32 14 red; &R 26 -2 32 4 cream;"
        "b 56 -16 32 14 red; &R 56 -16 32 4 cream; i 12 -8 character_salesman_idle_1; i -50 21 character_saleswoman_idle_1;"
        "i 72 -27 icon_coin; t 44 -22 4",
     .size = {184, 92}, .corners = 5},
    {.name = "notice_cloud", .landscape = heaven, .recipe =
        "e -24 6 20 15 white; e 26 8 20 13 white; e 0 -8 25 22 white; R -24 8 50 12 white; f 0 -6 9 happy;"
        "p green 0 8 -13 22 -5 22 -5 36 5 36 5 22 13 22; t 40 -22 5; t -44 -16 4",
     .size = {184, 92}, .corners = 5},
    {.name = "notice_sale", .landscape = town, .recipe =
        "a -48 8 9 270 450 2 brown; p sky -64 8 -32 8 -29 38 -67 38; s -48 24 8 white; a 52 12 8 270 450 2 brown;"
        "p pink 38 12 66 12 69 38 35 38; h 52 26 7 white; p red -38 -8 -20 -30 34 -30 34 14 -20 14; E -22 -8 3 3 cream;"
        "A -3 -17 4 0 360 3 white; A 19 1 4 0 360 3 white; L -3 4 19 -20 3.4 white; t 46 -28 5; t -54 -24 4",
     .size = {184, 92}, .corners = 5},
    {.name = "ui_update_image1", .landscape = raid, .recipe =
        "e -42 -30 25 25 lilac; &E -55 -43 5 4 lilac-; &E -28 -14 4 3 lilac-; &E -54 -14 3 3 lilac-; *; f -40 -30 9 evil;"
        "s -2 -34 6 yellow; s 18 -22 6 yellow; s 2 -8 5 yellow; s 34 -40 5 yellow; i -52 34 starwar_battle_enemy1_idle_1;"
        "i 16 34 character_starlightsalesman_idle_1; i 50 34 character_sheriff_idle_1",
     .size = {184, 132}, .corners = 5},
    {.name = "ui_update_image2", .landscape = study, .recipe =
        "b -72 -48 145 96 crimson; r -68 -52 67 94 white; r 2 -52 67 94 white; r -63 -47 57 48 sky; r -63 5 26 32 yellow;"
        "r -33 5 27 32 pink; r 7 -47 57 28 lime; r 7 -15 57 52 orange; i -42 -20 character_salesman_idle_1; e -18 -36 10 7 white;"
        "G -19 -40 ##/##/##/##/../##; s -50 21 10 red; h -20 21 8 red; i 22 -33 icon_coin; i 48 -33 icon_gem;"
        "s 36 10 24 yellow; i 36 12 character_boxer_attack_2",
     .size = {184, 132}, .corners = 5},
    {.name = "notice_phone", .recipe = "b -21 -36 43 73 coal; r -18 -30 37 59 sky; R -4 32 9 2 steel"},
    {.name = "frame_lg_gamepad_1", .from = "notice_phone", .recipe =
        "b -15 0 18 8 red; b -8 -4 18 8 red; b -3 -20 18 8 red; e 8 19 8 8 yellow; b 3 16 11 7 white; i 20 28 hand"},
    {.name = "frame_lg_gamepad_2", .from = "notice_phone", .recipe =
        "b -16 -22 33 42 white; R -12 -16 16 2 steel; R -12 -8 25 3 silver; e -2 -7 3 3 steel; R -12 2 12 2 steel; R -12 10 25 3 green; e 11 11 4 4 green"},
    {.name = "frame_lg_gamepad_3", .from = "notice_phone", .recipe =
        "b -17 17 14 8 red; b -7 7 14 8 red; b 4 -3 14 8 red; L -10 -18 -5 -13 3 green; L -5 -13 5 -24 3 green"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

void openNotice(Object& object, const Opening& with)
{
    NoticeUIManager& popup = object.add<NoticeUIManager>();
    popup.closed = with.closed;
    popup.initNoticeUI();
}

void openSale(Object& object, const Opening& with)
{
    EventSalePopupManager& popup = object.add<EventSalePopupManager>();
    popup.closed = with.closed;
    popup.initEventSalePopup();
}

template <int tab> void previewNotice()
{
    NoticeUIManager& popup = instantiate<NoticeUIManager>("notice");
    popup.object().getBelow<TabBar>()->select(tab);
}

constexpr TemplateRow templates[] = {
    {.name = "notice", .path = "UI/noticePopupUIPrefab", .open = openNotice, .preview = previewNotice<0>},
    {.path = "UI/infoUIPrefab", .open = openNotice},
    {.name = "notice-help", .preview = previewNotice<1>},
    {.name = "notice-solution", .open = addTemplate<NoticeSolutionUIManager>},
    {.name = "start-notice", .path = "UI/noticeUIPrefab", .open = addTemplate<NoticePopupManager>},
    {.name = "save-notice", .path = "UI/saveNoticePrefab", .open = addTemplate<SaveNoticePopup>},
    {.name = "update-news",
     .path = "UI/updatePopupPrefab",
     .open =
         [](Object& object, const Opening& with) {
             object.add<UpdatePopupManager>().initUpdatePopupManager(with.closed);
         },
     .preview = [] { instantiate<UpdatePopupManager>("update"); }},
    {.name = "gift", .path = "UI/GiftPopupPrefab", .open = addTemplate<GiftPopupManager>},
    {.name = "sale",
     .path = "UI/eventSalePopupPrefab",
     .open = openSale,
     .preview = [] { instantiate<EventSalePopupManager>("sale"); }},
};

constexpr MenuRow menus[] = {
    {.entry = Entry::notice, .path = "UI/noticePopupUIPrefab"},
    {.entry = Entry::update, .path = "UI/updatePopupPrefab"},
};

constexpr StartUpPopupRow startUpPopups[] = {{10, NoticePopupManager::isDue, "UI/noticeUIPrefab"}};

extern constinit const Feature record{.name = "notices",
                                      .templates = templates,
                                      .menus = menus,
                                      .startUpPopups = startUpPopups,
                                      .art = &pictures};

}
