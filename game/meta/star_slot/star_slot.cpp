#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/meta/star_slot/StarSlotManager.h"
#include "game/meta/star_slot/art.h"

// No button leads to this slot: it pays as often as it is asked.
namespace star_slot {
namespace {

constexpr TemplateRow templates[] = {
    {.name = "star-slot",
     .path = "UI/dailySlotUIPrefab",
     .open = addTemplate<DailyStarSlotPopupManager>,
     .preview = [] { hub().showUI(UI_TYPE::DAILY_SLOT, uiRoot()); }},
    {.name = "star-slot-reel",
     .preview = [] { instantiate<StarSlotManager>("starSlotPrefab").initStarSlot(true); }},
};

}

extern constinit const Feature record{
    .name = "star_slot", .templates = templates, .art = &pictures, .sounds = &sounds};

}
