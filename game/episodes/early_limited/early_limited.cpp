#include "game/art/feature_art.h"
#include "game/episodes/early_limited/LimitedPopupManager.h"
#include "game/kit/feature.h"
#include "game/profile/profile_number.h"

namespace early_limited {
namespace {

// clang-format off
art::Landscape schoolyard()
{
    using namespace art::shape;
    return {.sky = {0xfff0d8, 0xb0e0f8, 0x70b8f0},
            .ground = {{cloud, 160, 88, 18, 0xffffff, 0xffffff, 10}, {school, 96, 22, 56, 0xf0d0a8, 0xc86858, 10},
                       {tree, 14, 18, 24, 0xf8b0c8, 0x886050, 10, 164}, {sand, 0, 24, 0, 0xe8cc98, 0xd0a870, 0}}};
}

constexpr ArtRow pictures[] = {
    {.name = "ui_limited_school", .landscape = schoolyard, .size = {192, 110}, .corners = 5},
    {.name = "ui_limitedreward_open1",
     .recipe = "|r 44 -4 48 22 crimson; |&R 44 3 48 1 crimson=; |&R 44 10 48 1 crimson=; |l 2 -8 34 -8 2 forest; |l 2 12 34 12 2 forest;"
               "|l 2 -16 2 17 2 forest; |l 10 -15 10 17 2 forest; |l 18 -13 18 17 2 forest; |l 26 -11 26 17 2 forest;"
               "|r 33 -16 12 34 stone; |b 31 -20 16 5 grey; |e 39 -24 4 4 yellow; e 0 2 5 5 gold"},
    {.name = "icon_limited_item", .recipe = "p cream -9 9 -7 2 -2 7; l -3 3 5 -5 7 yellow; l 5 -5 6 -6 7 pink; R -9 7 2 2 ink"},
};
// clang-format on

void sampleShopper()
{
    ProfileNumber(EVENT_ID::LIMITED_ITEM_COUNT).set(2200);
    grantRewards({Reward::pet(PET_ID::PET_GLOBE), Reward::stairs(RIZUDO_ID::BAG)});
}

constexpr TemplateRow templates[] = {
    {.name = "limited",
     .open = [](Object& object, const Opening&) { object.add<LimitedPopupManager>().initLimitedPopup(); },
     .sample = sampleShopper},
    {.name = "limited-rewards",
     .path = shopPath,
     .open = addTemplate<LimitedRewardPopupManager>,
     .sample = sampleShopper},
};

}

extern constinit const Feature record{.name = "early_limited", .templates = templates, .art = pictures};

}
