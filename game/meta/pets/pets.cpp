/*
 * Registers what the pets add to the game as constant tables: screens with their previews, the
 * awakening run, a menu entry and the daily counters. The record at the end gathers the tables
 * into one Feature. The functions before them serve the rows, either opening a screen or preparing
 * hub and profile so that a preview has something to show. A new screen or run is mostly a new
 * row, but its path or counter must match what the other pet code uses.
 */
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/meta/pets/PetLevelUpPopupManager.h"
#include "game/meta/pets/art.h"
#include "game/meta/pets/awakening/PetAwakenGameUIManager.h"
#include "game/meta/pets/awakening/PetAwakenPopupManager.h"
#include "game/meta/pets/awakening/awakening_run.h"
#include "game/meta/pets/second/PetCollectionManager.h"
#include "game/meta/pets/second/SubPetShopPopupManager.h"
#include "game/meta/pets/shop/PetShopManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"

// All that the pets add to the game. Those that follow the climber are part of the run: game/stage/pets.h.
namespace pets {
namespace {

// The shop opens on SelectPet of the hub.
template <PET_ID petID> void previewShop()
{
    // The pet is a template argument because a row's preview is called without arguments; each pet
    // shown gets a function of its own.
    hub().SelectPet = petID;
    changeScreen(UI_SCENE::UI_PET_SHOP);
}

template <PET_ID petID> void previewAwakening()
{
    // Calls showPet and not initPetAwakenPopup, so a preview neither touches the flag for the new
    // feature nor takes the rabbit's gift.
    instantiate<PetAwakenPopupManager>(awakenPopupPath).showPet(petID);
}

void previewAwakeningRun()
{
    // Borrows the climber directly instead of through awakeningRun, so it wears skin 0 whatever
    // look the pet has, and no daily plays are involved.
    BorrowedSelection::Instance()->borrowCharacter(awakeningOf(hub().selectedAwakenPet).climber, 0);
    hub().GameManager->initGameManager();
    previewRun(MODE_ID::PETAWAKEN_MODE);
}

void openLevelUp(Object& object, const Opening& with)
{
    // Opening carries a bare number, so whoever opens this template must pass the number of a
    // PET_ID, as the preview of pet-evolved does.
    const PET_ID petID{with.id};
    object.add<PetLevelUpPopupManager>().initPetLevelUpPopup(petID, user().getPetLevel(petID), with.closed);
}

void sampleKeeper()
{
    using enum PET_ID;
    // Each pet listed is unlocked and then given its count; a 0 stands for a pet that is owned but
    // has no experience yet.
    constexpr std::pair<PET_ID, int> experience[] = {
        {PET_DOG, 2500}, {PET_CAT, 9000},  {PET_DWARFS, 90'000}, {PET_PENGUIN, 0}, {PET_FOX, 99'000},
        {PET_FROG, 0},   {PET_CUSTOM, 40}, {PET_WOLF, 0},        {PET_UNICORN, 0}, {PET_GOLDENPIG, 0}};
    for (const auto& [petID, count] : experience) {
        user().updatePetUnlock(petID, false);
        user().updatePetCount(petID, count, false);
    }
    // The dog as first pet and the cat as second are both in the list above, so the sample doesn't
    // select a pet that is still locked.
    hub().changeSelectPet(PET_DOG);
    user().selectedSubPetID = PET_CAT;
    user().updateOnOff(ONOFF_ID::IS_UNLOCK_SUBPET, true, false);
    user().randomPetTotalCount = 2600;
    awakeningOf(PET_DOG).items.set(1720);
    user().updateCharUnlock(CHAR_ID::CHAR_KANGAROO, false);
}

// Rows with a path can be opened by that path, while those without one just offer a preview. The
// sample prepares the profile first and can be the whole difference between two rows:
// pet-shop-custom and pet-shop-custom-locked share a preview, but only the former has sampleKeeper
// unlock the pet. The sample of the result sets limitedItemCount to 40, the amount that
// initPetAwakenResultUI banks.
constexpr TemplateRow templates[] = {
    {.name = "pet-shop",
     .path = "UI/petShopUIPrefab",
     .scene = UI_SCENE::UI_PET_SHOP,
     .open = openBy<&PetShopManager::initPetShop>,
     .sample = sampleKeeper},
    {.name = "pet-shop-none", .preview = previewShop<PET_ID::PET_EMPTY>},
    {.name = "pet-shop-coins", .preview = previewShop<PET_ID::PET_PENGUIN>},
    {.name = "pet-shop-limited", .preview = previewShop<PET_ID::PET_PUMPKIN>},
    {.name = "pet-shop-combine", .preview = previewShop<PET_ID::PET_WOLF>},
    {.name = "pet-shop-transform", .preview = previewShop<PET_ID::PET_UNICORN>},
    {.name = "pet-shop-skins", .preview = previewShop<PET_ID::PET_DWARFS>, .sample = sampleKeeper},
    {.name = "pet-shop-random", .preview = previewShop<PET_ID::PET_RANDOM>, .sample = sampleKeeper},
    {.name = "pet-shop-custom", .preview = previewShop<PET_ID::PET_CUSTOM>, .sample = sampleKeeper},
    {.name = "pet-shop-custom-locked", .preview = previewShop<PET_ID::PET_CUSTOM>},
    {.name = "pet-shop-coming-soon", .preview = previewShop<PET_ID::PET_NON>},
    {.name = "second-pet-slot", .path = subPetShopPath, .open = addTemplate<SubPetShopPopupManager>},
    {.name = "second-pet-list",
     .preview = [] { instantiate<PetCollectionManager>(subPetListPath).initPetCollection({}); },
     .sample = sampleKeeper},
    {.name = "pet-evolved",
     .path = "UI/petLevelUpUIPrefab", // its id is the pet
     .open = openLevelUp,
     .preview = [] { openTemplate("UI/petLevelUpUIPrefab", {.id = number(PET_ID::PET_DOG)}); },
     .sample = sampleKeeper,
     .staysOnBack = true},
    {.name = "pet-awakening", .preview = previewAwakening<PET_ID::PET_DOG>, .sample = sampleKeeper},
    {.name = "pet-awakening-done", .preview = previewAwakening<PET_ID::PET_KANGAROO>, .sample = sampleKeeper},
    {.name = "pet-awakening-gift", .path = awakenGiftPath, .open = addTemplate<PetAwakenRewardPopupManager>},
    {.name = "pet-awakening-run", .preview = previewAwakeningRun},
    {.name = "pet-awakening-result",
     .path = awakenResultPath,
     .open = [](Object& object,
                const Opening&) { object.add<PetAwakenResultUIManager>().initPetAwakenResultUI(); },
     .sample = [] { hub().limitedItemCount = 40; }},
};

constexpr SpeedTier awakeningTiers[] = {{400, 0, 0.01f}, {200, 0, 0.03f}, {80, 0, 0.045f}};

// gaugeCapacity uses the constant that also sizes the HUD's list of segments, so the two stay
// equal. The result is shown by awakenResultPath, which needs its row among the templates above.
constexpr RunRules runs[] = {
    {.mode = MODE_ID::PETAWAKEN_MODE,
     .items = awakeningItems,
     .gauge = Gauge::Undrawn,
     .gaugeCapacity = PETAWAKE_MAX_GUAGE_COUNT,
     .startDrain = 0.56f,
     .addDrain = 0.06f,
     .capped = false,
     .tiers = awakeningTiers,
     .gaugeFlash = false,
     .hud = makeHud<PetAwakenGameUIManager>,
     .counter = Counter::Items,
     .result = {.show = showTemplate<awakenResultPath>, .sound = ResultSound::Last},
     .guide = {.buttons = "pets,awakening,play",
               .prepare =
                   [] {
                       // The shop opens on the selected pet, so the guide's buttons lead to the
                       // awakening only if that pet has one; the dog does.
                       hub().changeSelectPet(PET_ID::PET_DOG);
                       // Taken beforehand so that initPetAwakenPopup finds the gift already given
                       // and doesn't open its popup over the play button that the guide presses
                       // next.
                       takeRabbitGift();
                   }}},
};

constexpr MenuRow menus[] = {{.entry = Entry::pets, .open = [] { changeScreen(UI_SCENE::UI_PET_SHOP); }}};

// The six counters share one date. Each counter named in awakeningPets has its row here, so a new
// awakening pet needs an entry in both tables; the order doesn't matter.
constexpr DailyCounterRow daily[] = {
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_DOG_PLAY_COUNT},
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_CAT_PLAY_COUNT},
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_KANGAROO_PLAY_COUNT},
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_PIG_PLAY_COUNT},
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_GORILLA_PLAY_COUNT},
    {INTEGER_ID::PET_AWAKEN_UPDATE_DATE, EVENT_BYTE_ID::EVENT_PETAWAKEN_RABBIT_PLAY_COUNT},
};

}

// A const object would be private to its source file without extern. constinit makes the build
// fail if any part of the record needs code at start-up, so it can be read before other globals
// are set up.
extern constinit const Feature record{.name = "pets",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
