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

// The school's gate, whose wings swing open.
Image paintGate(int frame)
{
    const int gap = frame * 4;
    const auto at = [gap](int x) { return std::to_string(gap + x * (34 - gap) / 34) + " "; }; // on a wing
    std::string recipe = "|r 44 -4 48 22 lava-;";
    for (int row = 0; row < 4; ++row) {
        const std::string y = " " + std::to_string(row * 5 - 2);
        recipe += "|R 44" + y + " 48 1 khaki-;";
        for (int x = 49 + row % 2 * 6; x < 92; x += 12) recipe += "|R " + std::to_string(x) + y + " 1 5 khaki-;";
    }
    recipe += "|b 44 -7 48 4 grey; |l " + at(2) + "-8 34 -8 2 forest; |l " + at(2) + "12 34 12 2 forest;";
    for (int bar = 0; bar < 4; ++bar)
        recipe += "|l " + at(2 + 8 * bar) + std::to_string(2 * bar - 17) + " " + at(2 + 8 * bar) + "17 2 forest;";
    recipe += "|e " + at(3) + "2 3 4 gold; |r 33 -16 12 34 stone; |b 31 -20 16 5 grey; |e 39 -24 4 4 yellow";
    return art::pictureOf({.recipe = recipe}).image;
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_limited_school", .landscape = schoolyard, .size = {192, 110}, .corners = 5},
    {.name = "ui_limitedreward_open", .paint = paintGate, .outline = false, .frames = 8, .seconds = 2, .repeat = art::Once},
    {.name = "ui_limitedreward_close", .film = "ui_limitedreward_open_6 ui_limitedreward_open_3 ui_limitedreward_open_1",
     .seconds = 0.6f, .repeat = art::Once},
    {.name = "icon_limited_item", .recipe = "p cream -9 9 -7 2 -2 7; l -3 3 5 -5 7 yellow; l 5 -5 6 -6 7 pink; R -9 7 2 2 ink"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
constexpr SoundRow soundRows[] = {
    {"sound_limited_reward", "saw 0 0.7 150 1.5 0.25 0.2; wood 0.7 0.1 140; bell 0.9 0.7 e5; bell 1.2 0.7 c5; bell 1.5 0.9 g5"}};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

void sampleShopper()
{
    ProfileNumber(EVENT_ID::LIMITED_ITEM_COUNT).set(2200);
    grantRewards({Reward::pet(PET_ID::PET_GLOBE), Reward::stairs(RIZUDO_ID::BAG)});
}

constexpr TemplateRow templates[] = {
    {.name = "limited", .open = openBy<&LimitedPopupManager::initLimitedPopup>, .sample = sampleShopper},
    {.name = "limited-rewards",
     .path = shopPath,
     .open = addTemplate<LimitedRewardPopupManager>,
     .sample = sampleShopper},
    {.name = "limited-gate",
     .open = [](Object& object,
                const Opening&) { object.add<LimitedRewardPopupManager>()._runOpenAnimation(); },
     .sample = sampleShopper},
};

}

extern constinit const Feature record{
    .name = "early_limited", .templates = templates, .art = &pictures, .sounds = &sounds};

}
