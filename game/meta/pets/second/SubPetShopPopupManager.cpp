/*
 * Builds the popup that opens the second pet's slot and carries out its two ways in. layout counts
 * the owned pets once, shows them on a gauge against SUB_PET_UNLOCK_CONDITION, and decides from
 * the same count which buttons exist. The free way sets IS_UNLOCK_SUBPET itself, while the paid
 * way hands over to buyItem and waits for its answer. Both end in onSelectClose, after which the
 * opener can read the flag again.
 */
#include "game/meta/pets/second/SubPetShopPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/store_button.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/purchases/products.h"
#include "game/platform/purchases/purchases.h"
#include "game/profile/UserData.h"

namespace pets {

void SubPetShopPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {630, 800}, text("두 번째 펫", "Second Pet"));
    const Layout scene = window.group("scene", {0, 170});
    scene.sprite("pet_meadow", {});
    characterFigure(scene, CHAR_ID::CHAR_SALESMAN, 0, {-160, -116}, 2);
    petFigure(scene, PET_ID::PET_DOG, {10, -116}, 2);
    scene.sprite(Kit::shine, {176, -40}, {190, 190});
    petFigure(scene, PET_ID::PET_CAT, {170, -116}, 2);
    window.label(text("펫 두마리를 동시에 키울 수 있습니다.", "You can grow two pets at the same time."),
                 {0, -24}, within(Type::words, {560, 50}));

    const int owned = user().getHavePetAmount();
    window.sprite(Kit::windowList, {0, -140}, {560, 140});
    window.label(text("펫 50마리를 모으면 무료!", "Free once you own 50 pets!"), {0, -106},
                 within(Type::words, {520, 40}));
    CountGauge& gauge = countGauge(window, {0, -164}, 500);
    gauge.isCapped = false;
    gauge.set(owned, SUB_PET_UNLOCK_CONDITION);

    // With enough pets the unlock button stands alone in the middle. Otherwise it is unusable at x
    // = -144 and the purchase takes x = 144; both are 272 wide, which leaves a gap of 16 between
    // them.
    const bool isFree = owned >= SUB_PET_UNLOCK_CONDITION;
    window
        .button(Kit::buttonGreen, {isFree ? 0.0f : -144.0f, -300}, [this] { onSelectUnlockButton(); },
                {.size = {272, 108},
                 .caption = text("잠금 해제", "Unlock"),
                 .icon = Kit::unlock,
                 .name = "unlock",
                 .main = true})
        .setUsable(isFree);
    // At 50 pets or more the purchase isn't offered, so nobody pays for what is free.
    if (isFree) return;
    Button& buy = window.button(Kit::buttonOrange, {144, -300}, [this] { onSelectBuyButton(); },
                                {.size = {272, 108}, .name = "buySlot"});
    const Layout face(*this, buy.object());
    face.label(text("바로 구매", "Buy now"), {0, 26}, within(Type::onPicture, {240, 32}));
    face.label(storePrice(productOf(INAPP_ID::ADD_PET).won.value()), {0, -10},
               within(Type::number, {240, 42}));
}

void SubPetShopPopupManager::onSelectUnlockButton()
{
    // The count is checked again, so opening the slot doesn't depend on the button's state alone.
    if (user().getHavePetAmount() < SUB_PET_UNLOCK_CONDITION) return;
    // The flag is set before closing, because the second pet's button redraws its lock from it
    // once the popup has closed.
    user().updateOnOff(ONOFF_ID::IS_UNLOCK_SUBPET, true, true);
    onSelectClose();
}

void SubPetShopPopupManager::onSelectBuyButton()
{
    // Without delivery the popup stays open and the player can try again or close it. The handler
    // only closes; it doesn't set the flag.
    buyItem(INAPP_ID::ADD_PET, {this, [this](bool isDelivered) {
                                    if (isDelivered) onSelectClose();
                                }});
}

}
