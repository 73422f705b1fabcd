/*
 * Builds the island's main screen and keeps the mark on its fruit button up to date.
 * initEventIsland seats the castaways, lays out the beach and then the controls, and ends with
 * either the shelter or one figure for each occupied slot, depending on isShelterPhase. The layout
 * steps fill the Refs that later steps use, such as shelter and itemNewEffect. At the first visit
 * a popup tells the story on top of it all.
 */
#include "game/episodes/island/EventIslandManager.h"

#include "game/episodes/island/EventIslandItemPopupManager.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/buttons.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace island {

void EventIslandManager::initEventIsland()
{
    // Comes before the loop over the slots, where a slot without a castaway gets no figure.
    seatCastaways();
    playSound("sound_island");
    layoutBeach();
    layoutControls();
    if (isShelterPhase())
        _setShelter();
    else
        for (const Slot& slot : slots)
            if (slot.castaway()) _createAdriftObject(slot);

    // The seen flag is set after the popup is made, so later visits return here.
    if (user().getOnOff(episode.seen)) return;
    instantiate<EventIslandInfoPopupManager>("EventIsland/EventIslandInfoPrefab", object());
    user().updateOnOff(episode.seen, true, true);
}

void EventIslandManager::layoutBeach()
{
    const Layout beach = scene();
    beach.sprite("ui_island_bg", {});
    clipSprite(beach, "event_island_gulls", {110, 370});
    clipSprite(beach, "event_island_wave", {0, 66});
    clipSprite(beach, "ui_island_palm", {-320, -30});
    clipSprite(beach, "ui_island_palm", {335, -10}).object().scale = {-1, 1};
    clipSprite(beach, "ui_island_crab", {-310, -85});
    // Of the two branches only this one fills shelter; the other draws the moored raft and a
    // larger figure instead.
    if (isShelterPhase()) {
        beach.sprite(shelter, "ui_island_shelter1", {0, -70});
        characterFigure(beach, *costume.character, costume.skinIndex, {110, -200}, 1.5f);
    } else {
        clipSprite(beach, "ui_island_moored", {-165, 95});
        characterFigure(beach, *costume.character, costume.skinIndex, {10, -110}, 2);
    }
    brazier = clipSprite(beach, "event_island_brazier", {-10, -260});
}

void EventIslandManager::layoutControls()
{
    addTitle();
    addShareButton();
    addBottomBar();
    const Layout top = topEdge();
    currencyBar(top.group(foodUI, "foodUI"), {107, -150}, {stock()});
    const Layout fruit = top.group(itemButton, "itemButton", {-290, -70});
    roundButton(
        fruit, Kit::roundGreen, "ui_island_item_redfruit", {}, [] { openTemplate(itemPopupPath); },
        text("열매", "Fruits"), "fruits");
    itemNewEffect = badge(fruit, {42, 42});
    addResetNote();
}

void EventIslandManager::lateFrame()
{
    // Empty until layoutControls has made the badge. The comparison below then touches the badge
    // only when canMake changes, so a running animation is not started again in each frame.
    if (!itemNewEffect) return;
    const bool canMake = std::ranges::any_of(recipes(), &EventIslandItemRecipe::canMake);
    if (canMake == itemNewEffect->isShowAnimation()) return;
    canMake ? itemNewEffect->showNoticeAnimation() : itemNewEffect->hideAnimation();
}

void EventIslandManager::onSelectPlayButton() { startRun(costume); }

void EventIslandInfoPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {620, 700}, text("무인도 생존기", "Desert Island"),
                                       {.band = Kit::titleBandGreen, .closes = false});
    const Layout view = window.group("view", {0, 125});
    view.sprite("ui_island_storm", {});
    clipSprite(view, "ui_island_adrift", {0, -130});
    window.label(text("비지니스맨이 표류됐다!\n무인도에서 무슨일이 벌어질까요??",
                      "Businessman's adrift!\nWhat happens on an uninhabited island?"),
                 {0, -110}, within(Type::words, {560, 120}));
    // The window is built with closes set to false, so this button is given the closing call.
    confirmButton(window, {0, -255}, {280, 100}, [this] { onSelectClose(); });
}

}
