/*
 * Decides how a pet can be had and puts the matching details on its page. offer() turns the unlock
 * type and ownership into what the shop's main button offers, while showOffer picks the panel for
 * a pet not yet owned. A purchase goes through unlock() first, which records the pet, and then
 * completeBuy(), which reports it and redraws the page. Both work on _buyPetID, so the order
 * matters.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/shop/signs.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/meta/pets/looks.h"
#include "game/meta/pets/shop/PetShopManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

// What a pet costs, what is said of it before it is bought, and the purchase.
namespace pets {
namespace {

// The rows are searched from the top and the first that holds the pet wins. A pet in none of them
// gets EVENT_NAME_ID::school.
EVENT_NAME_ID _getEventName(PET_ID petID)
{
    using enum PET_ID;
    constexpr struct
    {
        EVENT_NAME_ID event;
        PET_ID pets[11];
    } events[] = {
        {EVENT_NAME_ID::summer,
         {PET_CATERPILLAR, PET_AXOLOTL, PET_SEAPINEAPPLE, PET_SEAHORSE, PET_CROW, PET_TRICERATOPS,
          PET_TYRANNO, PET_METEOR, PET_BELUGA, PET_GOAT, PET_SQUID}},
        {EVENT_NAME_ID::chuseok, {PET_BULL, PET_TOAD, PET_MOON, PET_HAETAE, PET_FENFIRE}},
        {EVENT_NAME_ID::children, {PET_COOKIE, PET_BEETLEBOT, PET_EVENTBALLOON, PET_HEROBOT, PET_BREAD}},
        {EVENT_NAME_ID::newyear, {PET_DIARY}},
        {EVENT_NAME_ID::seollal, {PET_TOTEM, PET_KITE, PET_LUCKYBAG}},
        {EVENT_NAME_ID::christmas, {PET_JINGLEBELL, PET_CHRISTMASELF, PET_SOCKS}},
        {EVENT_NAME_ID::halloween, {PET_PUMPKIN}},
    };
    for (const auto& row : events)
        if (std::ranges::count(row.pets, petID) > 0) return row.event;
    return EVENT_NAME_ID::school;
}

// A transforming pet comes by itself once enough others are fully grown.
void showCondition(const Layout& details, const PetAniInfo& pet)
{
    details.label(replaced(text("펫 *마리를 끝까지 진화시키면 획득!", "Fully evolve * pets to get it!"), '*',
                           grouped(pet.condition)),
                  {0, 30}, within(Type::words, {580, 44}));
    const int grown = hub().getPetMaxMedal();
    // A condition of 0 would divide by zero, so the bar stays empty then. The bar stops at full
    // but the text doesn't: 4 of 10 fills 0.4, while 12 of 10 shows a full bar and still reads
    // 12/10.
    const float part = pet.condition > 0 ? static_cast<float>(grown) / static_cast<float>(pet.condition) : 0;
    progressBar(details.group("gauge"), {0, -24}, 500, std::min(part, 1.0f),
                grouped(grown) + "/" + grouped(pet.condition), Kit::progressFillBlue);
}

// The looks that a pet can grow into.
void showProspects(const Layout& details, const PetAniInfo& pet)
{
    // The first look needs no step, so three steps give four looks.
    const int looks = static_cast<int>(pet.evolutionList.size()) + 1;
    // Three looks stand 170 apart, since 600 / 3 = 200 is over the limit; five stand 120 apart.
    const float apart = std::min(170.0f, 600.0f / static_cast<float>(looks));
    grid(details, looks, looks, {apart, 0}, {0, 6}, [&](const Layout& cell, int index) {
        fittedSprite(cell, lookIcon(pet, index + 1), {}, {std::min(apart, 120.0f), 102}).grey = true;
        // Arrows go between neighbours, so the first look has none. From five looks on, the
        // pictures are as wide as their spacing and leave no room for them.
        if (index > 0 && looks <= 4) cell.sprite(Kit::arrowRight, {-apart / 2, -8}, {36, 36});
    });
}

}

// The order of the tests matters. PET_NON leaves before shownPet(), and the types that need no
// unlocking come before the question of ownership. Only pets not owned get as far as the prices.
Offer PetShopManager::offer() const
{
    if (_selectedPetID == PET_ID::PET_NON) return Offer::locked();
    const PetAniInfo& pet = shownPet();
    if (pet.unlockType == PET_UNLOCK_TYPE::EMPTY || pet.unlockType == PET_UNLOCK_TYPE::RANDOM)
        return Offer::owned();
    if (hub().getIsUnlockPet(pet.petID))
        return pet.petID == _selectedSubPetID ? Offer::locked() : Offer::owned();
    // These two kinds have no price here: one is sold in another shop, the other comes by growing
    // enough pets.
    if (pet.unlockType == PET_UNLOCK_TYPE::CUSTOM || pet.unlockType == PET_UNLOCK_TYPE::TRANSFORM)
        return Offer::locked();
    if (pet.unlockType == PET_UNLOCK_TYPE::GEM) return Offer::forSale(MONEY_TYPE::GEM, pet.price);
    if (pet.unlockType == PET_UNLOCK_TYPE::LIMITED) {
        constexpr int usualPrice = 200;
        Offer limited = Offer::forSale(MONEY_TYPE::CRYSTAL, pet.price);
        limited.sale = static_cast<int>(pet.sale);
        limited.formerPrice = usualPrice;
        limited.isEvent = true;
        return limited;
    }
    // Whatever type is left is priced in GOLD, and only USD_1 has takesMoney switched off.
    Offer forCoins = Offer::forSale(MONEY_TYPE::GOLD, pet.price);
    forCoins.takesMoney = pet.unlockType != PET_UNLOCK_TYPE::USD_1;
    return forCoins;
}

void PetShopManager::showOffer(const Page& shown)
{
    const PetAniInfo& pet = shownPet();
    // The unlock type goes before the list of steps, so a TRANSFORM or LIMITED pet shows its
    // condition or its event even if it can evolve.
    if (pet.unlockType == PET_UNLOCK_TYPE::TRANSFORM) {
        showCondition(shown.details, pet);
    } else if (pet.unlockType == PET_UNLOCK_TYPE::LIMITED) {
        eventPanel(shown.details, {}, _getEventName(pet.petID));
        showPackageButton();
    } else if (pet.evolutionList.empty()) {
        showSpeciality(shown.details);
    } else {
        showProspects(shown.details, pet);
    }
}

// What a pet that doesn't evolve can do instead.
void PetShopManager::showSpeciality(const Layout& details)
{
    const PetAniInfo& pet = shownPet();
    const bool isOwned = hub().getIsUnlockPet(pet.petID);
    if (pet.unlockType == PET_UNLOCK_TYPE::COMBINE) {
        const std::string rider = LanguageMgr::Instance()->getCharacterName(pet.combineCharID, 0);
        const std::string face = hub().CharacterPath.at(pet.combineCharID).aniName.name;
        // The rider's icon is the dimmed one until the pet is owned.
        specialPanel(details, {}, (isOwned ? "ui_icon_" : "ui_icon_off_") + face,
                     replaced(text("* 캐릭터와 합체해요!", "* can ride on it!"), '*', rider));
    } else if (pet.unlockType == PET_UNLOCK_TYPE::TRANSFORM) {
        specialPanel(details, {}, pet.iconName + "_transform",
                     text("게이지가 가득 차면 변신해요!", "Transforms when its gauge is full!"));
    } else if (pet.petID == PET_ID::PET_GOLDENPIG) {
        specialPanel(details, {}, Kit::coin,
                     text("함께 오르면 코인이 2배!", "Doubles the coins you pick up!"));
    } else if (pet.petID == PET_ID::PET_GEMDUCK && isOwned) {
        specialPanel(
            details, {}, Kit::gem,
            text("젬 계단이 더 자주, 더 길게 나와요!", "Gem stairs come more often and last longer!"));
    }
}

void PetShopManager::unlock()
{
    // Kept apart from _selectedPetID, so that completeBuy() still speaks of the bought pet if the
    // page has changed in between.
    _buyPetID = _selectedPetID;
    if (hub().Music) hub().GameManager->playBuySound();
    user().updatePetUnlock(_buyPetID, false);
    // Checked after the new pet is recorded, so the conditions are asked with it owned. The loop
    // returns at the first pet it grants, so one purchase brings at most one of the two.
    for (const PET_ID earned : {PET_ID::PET_UNICORN, PET_ID::PET_DEER})
        if (!hub().getIsUnlockPet(earned) && hub().getIsUnlockPetCondition(earned))
            return user().updatePetUnlock(earned, false);
}

void PetShopManager::completeBuy()
{
    hub().playPetSound(_buyPetID, true);
    AnalyticsEventManager& analytics = *AnalyticsEventManager::getInstance();
    analytics.sendBuyPet(_buyPetID);
    analytics.sendBuyCount(ANALYTICS_BUY_TYPE::pet);
    // Raised before it is read on the next line, so the check gets a count that includes this
    // purchase.
    user().addIntegerCount(INTEGER_ID::BUY_COUNT_PET, 1, false);
    hub().checkConversionEventBuyPet(user().getIntegerCount(INTEGER_ID::BUY_COUNT_PET));
    // The page is redrawn as owned before the animation, which is placed in petPlace, and
    // showStage sets that group up anew.
    selectedPet(_buyPetID);
    showUnlockGetAnimation(Layout(*this, *petPlace), {0, 110});
}

}
