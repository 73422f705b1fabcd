/*
 * Lays awakening items on the stairs, hands the collected ones to the run's HUD and fills the
 * result screen. The row in awakeningItems ties the steps together: chooseItem turns a draw into a
 * size or nothing, itemClip names the picture for that size, and takeItem reports it. Clips and
 * result both go by selectedAwakenPet of the hub, which has to be set before the run.
 */
#include "game/meta/pets/awakening/awakening_run.h"

#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/meta/pets/awakening/PetAwakenGameUIManager.h"
#include "game/meta/pets/awakening/awakening.h"
#include "game/run/GameMgr.h"

namespace pets {
namespace {

// Keep the order in step with itemKinds, where the normal item comes first and the large one
// second.
enum ItemSize { normal, large };

constexpr Vec2 onStair{0, -0.35f};
constexpr StairItemKind itemKinds[] = {{.sound = "sound_petevolve_item", .offset = onStair},
                                       {.sound = "sound_petevolve_item_big", .offset = onStair}};

// Higher up they are rarer.
int chooseItem(StageMgr&, const NewStair& stair)
{
    constexpr struct
    {
        int above, lastDraw, largeBelow;
    } bands[] = {{600, 225, 210}, {200, 235, 212}, {0, 245, 215}};
    // The bands run from the highest down, and the first match counts. At stair 250 the second one
    // applies: draws 200 to 211 give a large item, 212 to 235 a normal one, 236 and up nothing.
    // Stair 200 itself still belongs to the last band, and a count of 0 would match none.
    const auto& band = *std::ranges::find_if(bands, [&](const auto& row) { return stair.count > row.above; });
    if (stair.draw > band.lastDraw) return StairItemRow::nothing;
    return stair.draw < band.largeBelow ? large : normal;
}

std::string itemClip(int size, std::string_view state)
{
    // Goes through awakeningOf so that a pet without a row gets the name that fits the items it is
    // credited with.
    const std::string& pet = hub().PetPath.at(awakeningOf(hub().selectedAwakenPet).petID).name;
    return "pet_evolution_item_" + pet + (size == large ? "_big" : "") + std::string(state);
}

void takeItem(StageMgr&, int size)
{
    if (auto* hud = runningHud<PetAwakenGameUIManager>()) hud->takeItem(size == large);
}

}

// The draws end at 245, the limit of the lowest band; higher up, chooseItem turns down the top of
// this range itself.
constexpr StairItemRow awakeningItems[] = {{.order = 70,
                                            .from = 20,
                                            .firstDraw = 200,
                                            .lastDraw = 245,
                                            .atMost = 5,
                                            .choose = chooseItem,
                                            .kinds = itemKinds,
                                            .reward = takeItem,
                                            .clip = itemClip}};

void PetAwakenResultUIManager::initPetAwakenResultUI()
{
    const AwakeningPet& pet = awakeningOf(hub().selectedAwakenPet);
    // Kept in a member because bank receives its address, and a local would be gone when this
    // method returns.
    again = awakeningRun(pet.petID);
    const Layout scene = bank({.item = pet.items,
                               .video = VIDEO_TYPE::petawaken_double,
                               .leastFactor = 2,
                               .mostFactor = 5,
                               .again = &again,
                               .showsFormerStock = true},
                              hub().limitedItemCount);
    scene.sprite("petevolve_result", {});
    petFigure(scene, pet.petID, {-170, -120}, 2).object().scale.x = -2;
    scene.sprite(pet.items.icon(), {-66, 24});
}

}
