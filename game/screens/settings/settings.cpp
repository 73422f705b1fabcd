#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/platform/services/GameCenter.h"
#include "game/profile/UserData.h"
#include "game/screens/settings/AgreementPopupManager.h"
#include "game/screens/settings/ExitManager.h"
#include "game/screens/settings/KeySettingPanel.h"
#include "game/screens/settings/SettingManager.h"
#include "game/screens/settings/cloud_popups.h"

namespace settings {

template <RestoreFace face> void previewStatus() { showRestoreStatus(face); }

constexpr TemplateRow templates[] = {
    {.name = "settings", .path = "UI/settingUIPrefab", .open = addTemplate<SettingManager>},
    {.name = "keys", .open = addTemplate<KeySettingPanel>},
    {.name = "consent",
     .path = "UI/AgreementPopupPrefab",
     .open = addTemplate<AgreementPopupManager>,
     .staysOnBack = true},
    {.name = "exit", .path = "UI/exitUIPrefab", .open = addTemplate<ExitManager>},
    {.name = "exit-promotion",
     .path = "UI/exitPromotionUIPrefab",
     .open = addTemplate<ExitPromotionPopupManager>},
    {.name = "exit-promotion-large",
     .open = addTemplate<ExitPromotionPopupManager>,
     .sample = [] { user().updateIconNew(ICON_ID::IS_SHOW_EXIT_PROMOTION, false); }},
    {.name = "cloud-save",
     .path = "UI/savePopupUIPrefab",
     .open = [](Object& object,
                const Opening& with) { object.add<SavePopupManager>().showPopup(SAVE_POPUP_TYPE{with.id}); }},
    {.name = "cloud-load", .preview = [] { showSavePopup(SAVE_POPUP_TYPE::LOAD); }},
    {.name = "restore-question", .path = "UI/loadPopupUIPrefab", .open = addTemplate<RestorePopupManager>},
    {.name = "restoring",
     .path = "UI/restoreCompletePopupUIPrefab",
     .open = [](Object& object,
                const Opening& with) { object.add<RestoreManager>().showFace(RestoreFace{with.id}); }},
    {.name = "restored", .preview = previewStatus<RestoreFace::Complete>},
    {.name = "restore-empty", .preview = previewStatus<RestoreFace::NoData>},
    {.name = "restart-needed", .preview = previewStatus<RestoreFace::RestartNeeded>},
};

constexpr MenuRow menus[] = {{.entry = Entry::ranking, .open = GameCenter::ShowLeaderboardUI}};

// clang-format off
static art::Landscape morningTown()
{
    using namespace art::shape;
    return {.sky = {0xfff0d0, 0xa8dcf8, 0x6cb4ec},
            .ground = {{cloud, 30, 62, 14, 0xffffff, 0xd8ecfc, 10, 120}, {towers, 0, 12, 22, 0x90b0dc, 0xd8ecfc, 110},
                       {tree, 14, 12, 24, 0x68b060, 0x8a6444, 20, 162}, {paving, 0, 14, 0, 0xd0c4cc, 0xb8acb8, 0}}};
}

static art::Landscape eveningTown()
{
    using namespace art::shape;
    return {.sky = {0xffb878, 0xc870a0, 0x484088},
            .ground = {{crescent, 158, 62, 9, 0xfff1cf, 0xffffff, 10}, {towers, 0, 12, 22, 0x584888, 0xffd890, 70},
                       {lamp, 36, 12, 36, 0x40305c, 0xffe8a0, 0, 118}, {paving, 0, 14, 0, 0x8878a0, 0x706088, 0}},
            .strewn = {{stars, 0.6f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

static art::Landscape ranch()
{
    using namespace art::shape;
    return {.sky = {0xf0f8d8, 0xa8dcf8, 0x70bcf0},
            .ground = {{sun, 166, 82, 9, 0xffe070, 0xfff4b0, 0}, {cloud, 120, 72, 11, 0xffffff, 0xd8ecfc, 10},
                       {hills, 0, 36, 16, 0x88c878, 0x88c878, 70}, {meadow, 0, 32, 0, 0x78c058, 0xfff090, 0},
                       {tree, 12, 30, 30, 0x58a850, 0x8a6444, 10}, {fence, 0, 26, 10, 0xfff4e0, 0xc8a078, 0, 16},
                       {cottage, 156, 24, 38, 0xf8e8c8, 0xd85040, 0}, {flower, 150, 5, 7, 0xff90b0, 0x58a850, 0, 22}}};
}

static art::Landscape openSky()
{
    using namespace art::shape;
    return {.sky = {0xb8e4fc, 0x78bcf0, 0x5898e0},
            .ground = {{cloud, 24, 48, 10, 0xffffff, 0xd8ecfc, 90, 126}, {cloudBank, 0, 6, 8, 0xffffff, 0xd8ecfc, 60}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_agreement_town", .landscape = morningTown, .size = {190, 80}, .corners = 5},
    {.name = "ui_agreement_scroll",
     .recipe = "r -17 -22 34 44 cream; l -19 -23 19 -23 7 khaki; l -19 23 19 23 7 khaki; R -11 -14 22 2 stone; R -11 -8 22 2 stone;"
               "R -11 -2 15 2 stone; R -11 4 11 2 stone; p blue 18 0 29 4 28 17 18 26 8 17 7 4; *; L 13 12 17 16 2.5 white;"
               "L 17 16 24 8 2.5 white; t -26 -12 4"},
    {.name = "ui_exit_evening", .landscape = eveningTown, .size = {190, 80}, .corners = 5},
    {.name = "ui_exit_tollendo", .landscape = ranch, .size = {190, 100}, .corners = 5},
    {.name = "ui_cloud_sky", .landscape = openSky, .size = {174, 74}, .corners = 5},
    {.name = "ui_cloud", .recipe = "e -20 6 15 12 white; e 21 7 14 11 white; e 9 -6 16 14 white; e -7 -8 17 16 white; O 0 9 26 8 white; O 0 -2 18 12 white"},
    {.name = "ui_cloud_save",
     .recipe = "i 0 0 ui_cloud; f 0 -5 8 happy; p green 0 6 13 19 5 19 5 29 -5 29 -5 19 -13 19; *",
     .motion = art::Bob},
    {.name = "ui_cloud_load",
     .recipe = "i 0 0 ui_cloud; f 0 -5 8 cute; p orange 0 31 13 18 5 18 5 8 -5 8 -5 18 -13 18; *",
     .motion = art::Bob},
    {.name = "ui_cloud_done",
     .recipe = "i 0 0 ui_cloud; f -2 -2 8 happy; e 24 15 11 11 green; L 19 15 23 19 3 white; L 23 19 30 11 3 white",
     .motion = art::Sparkle},
    {.name = "ui_cloud_empty",
     .recipe = "i 0 0 ui_cloud; f 0 0 8 sad; e 22 -14 3 4 sky",
     .motion = art::Breathe},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

extern constinit const Feature record{
    .name = "settings", .templates = templates, .menus = menus, .art = &pictures};

}
