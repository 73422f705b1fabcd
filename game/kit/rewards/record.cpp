#include "game/art/feature_art.h"
#include "game/kit/Popup.h"
#include "game/kit/buttons.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/goods_preview.h"
#include "game/kit/rewards.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace rewards {
namespace {

// Announces the arcade map and its character, which were granted before.
class RewardPopupManager : public Popup
{
public:
    void layout(Layout& ui) override
    {
        const Reward map = Reward::map(MAP_ID::MAP_ARCADE), gamer = Reward::character(CHAR_ID::CHAR_PROGAMER);
        const Layout window = titledWindow(ui, {560, 700}, text("선물 도착!", "A Gift for You!"),
                                           {.band = Kit::titleBandYellow, .closes = false});
        window.sprite(mapViewPicture(map.mapID), {0, 104});
        characterFigure(window, gamer.charID, 0, {-100, -52});
        window.label(rewardText(map) + "\n+ " + rewardText(gamer), {0, -138},
                     within(Type::heading, {480, 96}));
        confirmButton(
            window, {0, -260}, {340, 96}, [this] { Popup::onSelectClose(); }, "close");
    }

    void onSelectClose() override {} // only its button closes it
};

constexpr TemplateRow templates[] = {
    {.name = "reward-coins", .preview = [] { showRewards({Reward::coins(1000)}); }},
    {.name = "reward-gems", .preview = [] { showRewards({Reward::gems(200)}); }},
    {.name = "reward-pet", .preview = [] { showRewards({Reward::pet(PET_ID::PET_CUSTOM)}); }},
    {.name = "reward-map", .preview = [] { showRewards({Reward::map(MAP_ID::MAP_ARCADE)}); }},
    {.name = "reward-part", .preview = [] { showRewards({Reward::customPart(CUSTOM_ID::hair, 12)}); }},
    {.name = "reward-ticket", .preview = [] { showRewards({{MYSTERY_ITEM_TYPE::RIZUDO_TICKET}}); }},
    {.name = "arcade-gift",
     .path = "UI/arcadeGiftPopupPrefab",
     .open = addTemplate<RewardPopupManager>,
     .staysOnBack = true},
};

// clang-format off
struct Treasure
{
    std::string_view name, recipe;
};
constexpr Treasure treasures[] = {
    {"coin", "e 1 0.6 7.6 8 gold; e 0 0 7.4 7.6 yellow; A 0 0 5.4 0 360 0.7 gold; S 0.3 0.6 3.8 gold-; S 0 0 3.6 yellow+"},
    {"gem", "p red -4.5 -6.5 4.5 -6.5 8.5 -2 0 8 -8.5 -2; &P pink -4 -6.5 4 -6.5 3 -2 -3 -2; &P red+ -3 -2 3 -2 0 7;"
            "&P crimson 3 -2 8.5 -2 0 8; P white+ -3.4 -5.4 -0.6 -5.4 -2.6 -3"},
    {"crystal", "p sky 0 -9.5 6 -4 6 4 0 9.5 -6 4 -6 -4; &P ice 0 -9.5 2 -3 2 3 0 9.5 -2.6 3 -2.6 -3; &P blue 6 -4 6 4 0 9.5 2 3 2 -3;"
                "L -1 -4 -1 0 0.9 white+"},
    {"point", "e 0 0 7.8 7.8 magenta; &A 8 -8 8 0 360 0.7 magenta=; &A 8 -8 11.5 0 360 0.7 magenta=; &L -8 0 -3 8 0.7 pink; *"},
};

// Where the pieces of a heap lie, from back to front, and how large they are.
struct Heap
{
    float zoom;
    std::vector<Vec2> pieces;
};
const Heap heaps[] = {
    {1.35f, {{4, -3}, {-4, 3}}},
    {1.15f, {{0, -6}, {-7, 5}, {7, 5}}},
    {0.95f, {{0, -9}, {-5, -1}, {5, -1}, {-10, 8}, {10, 8}, {0, 9}}},
    {0.8f, {{0, -11}, {-4, -4}, {4, -4}, {-8, 3}, {8, 3}, {0, 3}, {-12, 10}, {12, 10}, {-4, 11}, {4, 11}}},
};
// clang-format on

// "heap_gem2_small" fits a reel, "heap_gem2_large" fills a popup.
bool paintHeap(std::string_view name, Picture& result)
{
    const float times = name.ends_with("_large") ? 2.1f : 1;
    for (const Treasure& treasure : treasures)
        for (int size = 0; size < std::ssize(heaps); ++size) {
            if (!name.starts_with("heap_" + std::string(treasure.name) + std::to_string(size))) continue;
            const Image piece =
                art::pictureOf({.recipe = treasure.recipe, .zoom = heaps[size].zoom * times}).image;
            const int side = static_cast<int>(40 * times);
            result.image = Image(side, side - 4 * (times > 1));
            for (const Vec2 at : heaps[size].pieces)
                result.image.draw(piece, static_cast<int>(at.x * times) + (side - piece.width()) / 2,
                                  static_cast<int>(at.y * times) +
                                      (result.image.height() - piece.height()) / 2);
            return true;
        }
    return false;
}

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "heap_", .family = paintHeap,
     .examples = "coin0_small coin3_small gem1_small crystal2_small point1_small coin2_large gem3_large crystal1_large point0_large"},
    {.name = "reward_stage",
     .recipe = "R -82 -60 164 120 navy; E 0 -2 78 66 purple-; E 0 -2 58 52 purple; R -82 44 164 16 navy-; R -82 44 164 1 navy=;"
               "|S 52 -34 2.4 yellow+; |S 60 22 2 lilac+; |E 40 -46 1 1 white+; |E 56 -8 1 1 white+;"
               "|p crimson 82 -60 56 -60 62 -28 74 6 70 50 82 50; |&L 66 -58 76 2 1 crimson=; |&L 75 -58 79 0 1 crimson=;"
               "|&L 77 10 76 50 1 crimson=; |l 73 6 82 8 3 gold; |e 66 -60 17 8 red; |e 34 -60 18 8 red; e 0 -60 18 8 red",
     .size = {164, 120}, .corners = 5},
    {.name = "reward_podium",
     .recipe = "e 0 4 38 7 gold; r -38 -3 76 7 gold; e 0 -3 38 7 yellow; E 0 -3 32 4.6 yellow+"},
    {.name = "reward_brush_painting",
     .recipe = "r -14 -16 28 32 cream; l -16 -17 16 -17 3.4 brown; l -16 17 16 17 3.4 brown; E 6 -8 4 4 red; P grey -12 9 -4 -5 4 9;"
               "P coal -3 12 5 1 12 12; l 20 -10 11 8 2.4 wood; p coal 9 6 14 8 8 15"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{.name = "rewards", .templates = templates, .art = &pictures};

}
