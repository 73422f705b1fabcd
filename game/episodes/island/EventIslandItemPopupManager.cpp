#include "game/episodes/island/EventIslandItemPopupManager.h"

#include "game/episodes/island/Helping.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace island {

void EventIslandItemPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {650, 980}, text("열매 요리", "Fruit Kitchen"), {.band = Kit::titleBandGreen});
    const Layout view = window.group(kitchen, "kitchen", {0, 250});
    view.sprite("ui_island_kitchen", {});
    clipSprite(view, "ui_island_pot", {0, -145});
    window.group(lower, "lower");
    _onSelectItem({});
}

void EventIslandItemPopupManager::_onSelectItem(std::optional<EVENT_ISLAND_ITEM_ID> itemID)
{
    _itemID = itemID;
    const Layout ui = renewedGroup(Layout(*this, *lower), choice, "choice");
    layoutCells(ui.group("cells", {0, -365}));
    ui.sprite(Kit::windowList, {0, -95}, {580, 330});
    if (_itemID) return layoutRecipe(ui.group("makePanel", {0, -95}), recipeOf(*_itemID));
    for (const float x : {-150.0f, 150.0f})
        fittedSprite(ui, "ui_island_reward_question", {x, -15}, {100, 100});
    ui.sprite(Kit::arrowRight, {0, -25});
    ui.label(text("계단에서 모은 열매를 골라 보세요.", "Choose a fruit that you\nhave found on the stairs."),
             {0, -165}, within(Type::words, {520, 120}));
}

void EventIslandItemPopupManager::layoutCells(const Layout& ui)
{
    const int count = static_cast<int>(std::ssize(recipes()) -
                                       std::ranges::count_if(recipes(), &EventIslandItemRecipe::isUsedUp));
    grid(ui, count, count, {146, 0}, {}, [this](const Layout& place, int index) {
        const EventIslandItemRecipe& recipe = recipes()[static_cast<std::size_t>(index)]; // green is the last
        Button& button = place.button(_itemID == recipe.itemID ? Kit::windowCellOn : Kit::windowCell, {},
                                      [this, &recipe] { _onSelectItem(recipe.itemID); },
                                      {.size = {138, 170}, .name = enumName(recipe.itemID)});
        const Layout cell(*this, button.object());
        const bool isLock = recipe.fruits.get() <= 0;
        cell.sprite("event_island_item_" + std::string(enumName(recipe.itemID)), {0, 24}).grey = isLock;
        cell.label(grouped(recipe.fruits.get()), {0, -50}, within(Type::heading, {116, 40}));
        button.setUsable(!isLock);
    });
}

// Which ticket the green fruits bring is a surprise.
void EventIslandItemPopupManager::layoutRecipe(const Layout& ui, const EventIslandItemRecipe& recipe)
{
    const Reward reward = recipe.reward();
    const bool isSecret = recipe.itemID == EVENT_ISLAND_ITEM_ID::greenfruit;
    ui.sprite("event_island_item_" + std::string(enumName(recipe.itemID)), {-150, 90});
    ui.label(std::to_string(recipe.getNeedCount()), {-150, 10}, within(Type::heading, {160, 44}));
    ui.sprite(Kit::arrowRight, {0, 70});
    fittedSprite(ui, isSecret ? "ui_island_reward_question" : rewardPicture(reward), {150, 90}, {100, 100});
    ui.label(std::to_string(reward.count), {150, 10}, within(Type::heading, {160, 44}));
    ui.button(Kit::buttonGreen, {0, -90}, [this, &recipe] { onSelectMakeButton(recipe); },
              {.size = {320, 104}, .caption = text("만들기", "Make"), .captionSize = 38, .name = "make"})
        .setUsable(recipe.canMake());
}

// Paid and granted at the press; the pot only shows it.
void EventIslandItemPopupManager::onSelectMakeButton(const EventIslandItemRecipe& recipe)
{
    if (isBusy()) return;
    const std::optional<Reward> reward = recipe.make();
    if (!reward) return;
    setBusy(true);
    playSound("sound_island_make");
    showEffect(Layout(*this, *kitchen),
               "event_island_item_" + std::string(enumName(recipe.itemID)) + "_reward", {},
               {this, [this, reward] {
                    setBusy(false);
                    _onSelectItem({});
                    playSound("sound_popup");
                    showRewards({*reward});
                }});
}

}
