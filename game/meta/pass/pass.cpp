#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/meta/pass/DuzazidePassPopupManager.h"
#include "game/meta/pass/art.h"

namespace pass {
namespace {

constexpr std::string_view popupPath = "DuzazidePass/DuzazidePassPopupPrefab";

constexpr auto openPopup = openBy<&DuzazidePassPopupManager::InitDuzazidePassPopup>;

void previewShop() { openTemplate(popupPath)->get<DuzazidePassPopupManager>()->OnShopPopup(); }

template <int total, bool hasPass> void sampleTrack()
{
    passTotal.set(total);
    isBought.set(hasPass);
}

constexpr TemplateRow templates[] = {
    {.name = "pass", .path = popupPath, .open = openPopup, .sample = sampleTrack<1350, false>},
    {.name = "pass-complete", .open = openPopup, .sample = sampleTrack<14000, true>},
    {.name = "pass-shop", .preview = previewShop},
};

constexpr MenuRow menus[] = {{.entry = Entry::pass,
                              .isNotice = [] { return DuzazidePassManager().checkIsCompleteMission(); },
                              .path = popupPath,
                              .build = [](const Layout& place) { clipSprite(place, "ui_button_pass", {}); }}};

}

extern constinit const Feature record{
    .name = "pass", .templates = templates, .menus = menus, .art = &pictures};

}
