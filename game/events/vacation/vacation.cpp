#include "game/events/vacation/VacationEventPopupManager.h"
#include "game/events/vacation/art.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"

// All that the event adds to the game. It is over, so nothing in the lobby leads to it.
namespace vacation {
namespace {

void sampleVisit()
{
    user().eventItemCount = 128;
    offers[COIN].taken->set(6);
    offers[GEM].taken->set(offers[GEM].stock);
}

constexpr TemplateRow templates[] = {{.name = "vacation",
                                      .path = "Event/EventVacation/VacationEventPopupPrefab",
                                      .open = openBy<&VacationEventPopupManager::initVacationPopup>,
                                      .sample = sampleVisit,
                                      .staysOnBack = true}};

}

extern constinit const Feature record{.name = "vacation", .templates = templates, .art = pictures};

}
