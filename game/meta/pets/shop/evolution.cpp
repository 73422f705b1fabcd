/*
 * Shows the growth of an owned pet from its count and the costs in evolutionList. While a step is
 * missing, the details show the steps and a gauge for the next one. Once all are taken, the stage
 * gets a full gauge with a crown and the details become a row of looks. _updatePetSkinUI sets the
 * chosen level, _selectedPetSkin changes and previews it, and both redraw the row through
 * _updatePetSkinIcon; select() saves it later.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/looks.h"
#include "game/meta/pets/shop/PetShopManager.h"
#include "game/profile/UserData.h"

// How far a pet has grown; once it has taken every step, which of its looks it wears.
namespace pets {
namespace {

constexpr int skinsInRow = 4;

// One look in the row of skins.
class PetShopSkinIconManager : public Component
{
public:
    // skinIndex counts from 0 while the looks count from 1, hence the + 1.
    void initPetShopSkinIcon(PET_ID petID, int skinIndex, bool isLock)
    {
        const std::string icon = lookIcon(hub().PetPath.at(petID), skinIndex + 1);
        fittedSprite(Layout(*this), icon, {0, 6}, {120, 102}).grey = isLock;
    }
};

}

// The count is a running total and each step uses up its own cost. With steps of 10, 20 and 30 and
// a count of 35, two steps are passed and 5 remain, so the page shows Lv.3 and 5 of 30. This needs
// costs that don't fall from one step to the next; a cheaper later step could otherwise count as
// passed after a missed one.
void PetShopManager::showEvolution(const Page& shown)
{
    const std::vector<int>& steps = shownPet().evolutionList;
    const int stepCount = static_cast<int>(steps.size());
    int experience = user().getPetInfo(_selectedPetID).count, passed = 0, inProgress = 0;
    std::vector<bool> isPassed;
    for (const int needed : steps) {
        isPassed.push_back(experience >= needed);
        if (!isPassed.back()) continue;
        experience -= needed;
        ++passed;
        // The size is already the index of the following step. The cap keeps it inside the list
        // when the last step is passed.
        inProgress = std::min(static_cast<int>(isPassed.size()), stepCount - 1);
    }
    if (passed == stepCount) {
        const Layout grown = shown.stage.group("grown", {20, 396});
        // Filled with the last cost on both sides, so it reads as complete however much experience
        // is left over.
        countGauge(grown, {}, 260, Kit::progressFill).set(steps.back(), steps.back());
        grown.sprite(Kit::crown, {-146, 4});
        return _updatePetSkinUI(shown.details);
    }

    const Layout panel = shown.details.group("evolution");
    // Up to four steps stand 130 apart. More share a width of 600: six are 100 apart, which still
    // fits cells 94 wide.
    const float apart = std::min(130.0f, 600.0f / static_cast<float>(stepCount));
    grid(panel, stepCount, stepCount, {apart, 0}, {0, 34}, [&](const Layout& cell, int step) {
        const bool isOn = isPassed[static_cast<std::size_t>(step)];
        cell.sprite(isOn ? Kit::windowCellOn : Kit::windowCell, {}, {94, 88});
        fittedSprite(cell, hub().getPetEvolutionIconName(_selectedPetID, step + 1, isOn), {0, 4}, {86, 74});
        if (step != inProgress) return;
        Sprite& marker = cell.group("growing").sprite(Kit::arrowUp, {36, -26}, {36, 36});
        marker.tint = rgb(0xffd23c);
        world().tweens().move(marker.object(), {36, -16}, 0.4f, {.ease = Ease::InOut, .repeats = -1});
    });
    panel.label("Lv." + std::to_string(passed + 1), {-256, -36}, within(Type::heading, {90, 42}));
    // `passed` is a valid index here, because the case where it equals stepCount has returned
    // above.
    countGauge(panel, {44, -36}, 500).set(experience, steps[static_cast<std::size_t>(passed)]);
}

void PetShopManager::_updatePetSkinUI(const Layout& details)
{
    _selectedPetSkinLevel = lookOf(_selectedPetID);
    details.group(shopPetSkinPanel, "skins", {0, 6});
    _updatePetSkinIcon();
}

// Draws a window of at most four looks that starts at _startPetSkinIndex. It is built anew after
// each choice and slide, so the frame and the arrows match the state.
void PetShopManager::_updatePetSkinIcon()
{
    const Layout row = renewedGroup(Layout(*this, *shopPetSkinPanel), skinRow, "row");
    // One look more than there are steps, for the pet before its first. Six steps give seven
    // looks, and the window can start at 0 to 3.
    const int skins = static_cast<int>(shownPet().evolutionList.size()) + 1;
    const int count = std::min(skins, skinsInRow);
    for (int place = 0; place < count; ++place) {
        const int level = _startPetSkinIndex + place + 1;
        Button& cell =
            row.button(level == _selectedPetSkinLevel ? Kit::windowCellOn : Kit::windowCell,
                       gridCell(place, count, {130, 0}), [this, level] { _selectedPetSkin(level); },
                       {.size = {122, 122}, .name = "skin" + std::to_string(level)});
        cell.object().add<PetShopSkinIconManager>().initPetShopSkinIcon(_selectedPetID, level - 1, false);
    }

    const auto arrow = [&](int way, std::string_view icon, std::string_view name) {
        // `last` is copied because the locals are gone by the time of the click. The clamp keeps
        // the window from running past the final look.
        const auto slide = [this, way, last = skins - count] {
            _startPetSkinIndex = std::clamp(_startPetSkinIndex + way, 0, last);
            _updatePetSkinIcon();
        };
        row.button(Kit::buttonBlue, {294 * static_cast<float>(way), 0}, slide,
                   {.size = {66, 100}, .icon = icon, .name = name});
    };
    // An arrow appears only where looks are hidden on its side.
    if (_startPetSkinIndex > 0) arrow(-1, Kit::arrowLeft, "skinLeft");
    if (_startPetSkinIndex + count < skins) arrow(1, Kit::arrowRight, "skinRight");
}

// A preview on the stage and a new frame in the row. The level reaches the user data only through
// select().
void PetShopManager::_selectedPetSkin(int level)
{
    _selectedPetSkinLevel = level;
    stagePet->play(shownPet().getAniIdle(level));
    _updatePetSkinIcon();
}

}
