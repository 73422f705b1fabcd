#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/meta/slots/RewardSlotButtonManager.h"
#include "game/meta/slots/popups.h"
#include "game/results/score_panel.h"

// The slot machines that a video spins.
namespace slots {
namespace {

void openRewardSlot(Object& object, const Opening& with)
{
    object.add<RewardSlotPopupManager>().initRewardSlotPopup(with.closed);
}

// The id is a SLOT_ID.
void openShopSlot(Object& object, const Opening& with)
{
    object.add<CrystalSlotPopupManager>().initCrystalSlotPopup(SLOT_ID{with.id}, with.closed);
}

constexpr std::string_view shopSlotPath = "RewardSlot/crystalSlotPopupPrefab";

constexpr TemplateRow templates[] = {
    {.name = "reward-slot",
     .path = rewardSlotPath,
     .open = openRewardSlot,
     .sample = [] { goldGauge.set(4); }},
    {.name = "reward-slot-gold", .open = openRewardSlot, .sample = [] { goldGauge.set(10); }},
    {.name = "crystal-slot", .path = shopSlotPath, .open = openShopSlot, .changesDaily = true},
    {.name = "custompoint-slot",
     .preview = [] { openTemplate(shopSlotPath, {.id = number(SLOT_ID::custompoint)}); },
     .sample = [] { shopSpinsToday.set(SLOT_CRYSTAL_MAX_VIDEO); }},
};

constexpr ResultOfferRow offers[] = {{.order = 10, .show = offerRewardSlot}};

// clang-format off
constexpr std::string_view littleMachine =
    "|e 8 -13 3.4 3.4 a; o 0 -8 11 6 a; |R 4 -11 2 2 ink; @123 l 17 4 17 -6 1.6 silver; @123 e 17 -8 2.6 2.6 red;"
    "@4 e 17 7 2.6 2.6 red; b -15 -6 30 20 a; B -14 -5 28 14 b; R -12 -3 7 10 white+; R -3 -3 7 10 white+; R 6 -3 7 10 white+;"
    "@123 H -8.5 2 3 red; @123 H 0.5 2 3 red; @123 H 9.5 2 3 red; @4 E -8.5 0 2.4 3 sky; @4 E 0.5 4 2.4 3 gold; @4 E 9.5 0 2.4 3 lime;"
    "R -5 10 11 2 ink";

constexpr ArtRow pictureRows[] = {
    {.name = "ui_gameover_button_slot", .recipe = littleMachine, .colors = "red,gold", .frames = 4, .seconds = 0.8f},
    {.name = "ui_gameover_button_goldslot", .recipe = littleMachine, .colors = "yellow,orange", .frames = 4, .seconds = 0.8f},
    {.name = "slot_hall",
     .recipe = "R -102 -88 204 176 navy; P purple- 0 20 -16 -88 16 -88; |P purple- 0 20 50 -88 96 -88; |P purple- 0 20 102 -54 102 -20;"
               "|P purple- 0 20 102 8 102 34; R -102 66 204 22 crimson-; R -102 66 204 1 crimson=; E 0 81 88 5 crimson=;"
               "|s 82 -62 6 yellow; |S 70 -38 3 lilac+; |S 92 -76 2.4 white+; S 0 -77 3.4 yellow+; |E 20 -80 1 1 white+; |E 94 -34 1 1 white+;"
               "|i 92 76 icon_coin",
     .size = {204, 176}, .corners = 5},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr DailyCounterRow daily[] = {{EVENT_ID::SLOT_CRYSTAL_VIDEO_UPDATE_DATE, shopSpinsToday}};

}

extern constinit const Feature record{
    .name = "slots", .templates = templates, .daily = daily, .offers = offers, .art = &pictures};

}
