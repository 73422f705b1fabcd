/*
 * Registers the result page as a feature, with previews that open it in a chosen state. Each
 * preview goes through samplePage(), which puts an invented run into hub() and makes the page; the
 * preview then has it show choices or an outcome.
 */
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/adventure/result/AdventureResultManager.h"
#include "game/modes/adventure/result/FairyPresent.h"
#include "game/modes/adventure/rules/stages.h"
#include "game/modes/adventure/scenes/scenes.h"

// The events that are told between the stages of an adventure.
namespace tales {
namespace {

using namespace adventure;

// Overwrites the current run in hub(). That comes before the page is made, since the page reads
// map, difficulty and totals from there.
AdventureResultManager& samplePage(ADVENTURE_TYPE map)
{
    hub().adventureInfo = getAdventureInfo(map, ADVENTURE_DIFFICULT::hard, 6);
    hub().adventureStageInfo = {
        .adventureEXP = 45, .adventureCoin = 300, .adventureGem = 80, .adventureDiamond = 40};
    return instantiate<AdventureResultManager>(resultPath);
}

void previewFairy()
{
    AdventureResultManager& page = samplePage(ADVENTURE_TYPE::darkforest);
    page.previewOutcome(EVENT_TYPE::flower, 3, true);
    // Goes through the button's own handler, so the panel opens as it does in play. The page must
    // have a FairyPresent below it by then.
    page.object().getBelow<FairyPresent>()->onSelectFairyPresentButton();
}

constexpr TemplateRow templates[] = {
    {.path = resultPath, .open = openBy<&AdventureResultManager::InitResultEvent>},
    {.name = "adventure-event",
     .preview = [] { samplePage(ADVENTURE_TYPE::darkforest).previewChoices(EVENT_TYPE::giantspider); },
     .staysOnBack = true},
    {.name = "adventure-event-magic",
     .preview = [] { samplePage(ADVENTURE_TYPE::magic).previewChoices(EVENT_TYPE::magichiding); },
     .staysOnBack = true},
    {.name = "adventure-outcome",
     .preview = [] { samplePage(ADVENTURE_TYPE::darkforest).previewOutcome(EVENT_TYPE::lodge, 5, true); },
     .staysOnBack = true},
    {.name = "adventure-outcome-magic",
     .preview = [] { samplePage(ADVENTURE_TYPE::magic).previewOutcome(EVENT_TYPE::magiclibrary, 6, false); },
     .staysOnBack = true},
    {.name = "adventure-fairy", .preview = previewFairy},
};

}

// A const at namespace scope would be visible in this file alone without extern; constinit has it
// ready before any code runs.
extern constinit const Feature record{
    .name = "tales", .templates = templates, .art = &talePictures, .sounds = &taleSounds};

}
