/*
 * Runs the pet shop's browsing, its stage and the saving of a choice. Each change of pet goes
 * through selectedPet, which builds the page anew: the second pet's button, then the stage, then
 * the details that suit the pet's kind and whether it is owned. The page's state lives in
 * _selectedPetID, _selectedSubPetID and _selectedPetSkinLevel, apart from the saved values in the
 * user data. select copies the first over the second, and restoreChoice goes back to what was
 * saved.
 */
#include "game/meta/pets/shop/PetShopManager.h"

#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/pets/awakening/PetAwakenPopupManager.h"
#include "game/meta/pets/second/SubPetUIManager.h"
#include "game/meta/pets/shop/PetShopCustomUIManager.h"
#include "game/platform/Setup.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/random_selection.h"

namespace pets {
namespace {

constexpr float stageSize = 3;
constexpr Vec2 mainPaws{24, 0}, secondPaws{-142, -18};

// The pets are browsed in a ring: the catalogue from 1 on, and then the one that is coming soon.
int ringSize() { return static_cast<int>(hub().PetPath.size()) + 1; }

// PET_NON has no entry in PetPath, so it gets the place after the last one: with 60 entries it is
// number 61.
int sequenceOf(PET_ID petID)
{
    return petID == PET_ID::PET_NON ? ringSize() : hub().PetPath.at(petID).sequence;
}

// A number that no pet has gives PET_EMPTY. page relies on this to stop its search just outside
// the ring.
PET_ID _getPetID(int sequence)
{
    if (sequence == ringSize()) return PET_ID::PET_NON;
    for (const auto& [petID, pet] : hub().PetPath)
        if (pet.sequence == sequence) return petID;
    return PET_ID::PET_EMPTY;
}

// Tells whether browsing may stop at a place. PET_NON has to be answered before the look-up in
// PetPath, and PET_RANDOMPET is left out whatever its isActive says.
bool _isActivePet(int sequence)
{
    constexpr PET_ID always[] = {PET_ID::PET_EMPTY, PET_ID::PET_DOG, PET_ID::PET_RANDOM, PET_ID::PET_NON};
    const PET_ID petID = _getPetID(sequence);
    if (std::ranges::count(always, petID) > 0) return true;
    return petID != PET_ID::PET_RANDOMPET && hub().PetPath.at(petID).isActive;
}

std::string shopName(PET_ID petID)
{
    constexpr NameRow none{"없음", "無し", "无", "無", "N/A", "N/A", "n.d.", "Не исп.", "N/A", "N/C", "N/A"};
    if (petID == PET_ID::PET_EMPTY) return pick(none);
    if (petID == PET_ID::PET_NON) return text("새 친구가 곧 찾아와요", "Coming soon");
    return hub().PetPath.at(petID).getNameText();
}

// The saved pets wait at the foot of the stairs. There is no second pet without a first.
void showSavedPets()
{
    GameMgr& run = *hub().GameManager;
    if (user().selectedPetID == PET_ID::PET_EMPTY) {
        user().selectedSubPetID = PET_ID::PET_EMPTY;
        // The second pet is cleared before the calls below, which pass selectedSubPetID on to the
        // run.
        run.updateSubPetSaveData(PET_ID::PET_EMPTY, false);
    }
    run.updatePetAniName(user().selectedPetID);
    run.updateSubPetAniName(user().selectedSubPetID);
    run.updateSubPetPosition();
}

}

// Not to be called while PET_NON is shown, as it has no entry for at() to find. The callers deal
// with that case first.
const PetAniInfo& PetShopManager::shownPet() const { return hub().PetPath.at(_selectedPetID); }

void PetShopManager::initPetShop()
{
    // Must come before the lines below, which use the badge that belongs to the built shop.
    buildShop({.title = text("펫", "Pets"), .room = "shop_garden"});
    if (!user().iconDictionary.get(ICON_ID::PET_COLLECTION_NEW)) collectionBadge->showNewAnimation();
    // Read before the first page is drawn, because the stage and the second pet's button both show
    // it.
    _selectedSubPetID = user().selectedSubPetID;
    // ownsPhonePet is renewed with each page. Once a page has been drawn with the pet unlocked, a
    // repeated message no longer takes the player away from the pet being viewed.
    hearPhone("UnlockPet", {this, [this](const std::string&) {
                                if (!ownsPhonePet) selectedPet(PET_ID::PET_RAIKY);
                            }});
    checkSelectRandomPet();
    selectedPet(hub().SelectPet);
}

// Goes one place on or back and passes over pets that aren't active. `way` is the step as well as
// the direction, so 0 could leave the search standing still.
void PetShopManager::page(int way)
{
    int sequence = sequenceOf(_selectedPetID) + way;
    if (way < 0 && _getPetID(sequence) == PET_ID::PET_RICECAKE) --sequence;
    while (!_isActivePet(sequence)) sequence += way;
    if (way > 0 && _getPetID(sequence) == PET_ID::PET_RICECAKE) ++sequence;
    // Wrapped only after the search, which ends outside the ring because PET_EMPTY counts as
    // active. In a ring of 61 places, 62 becomes 1 and 0 becomes 61.
    if (sequence > ringSize()) sequence = 1;
    if (sequence < 1) sequence = ringSize();
    selectedPet(_getPetID(sequence));
}

// Also called with the pet already shown, to redraw the page after a purchase or a new second pet.
void PetShopManager::selectedPet(PET_ID petID)
{
    // The row of skins keeps its place when the same pet is redrawn. Another pet may have fewer
    // looks, so it starts at the first.
    if (petID != _selectedPetID) _startPetSkinIndex = 0;
    hub().SelectPet = _selectedPetID = petID;
    // Stays 0 unless the page offers looks, which tells select() to leave the saved look alone.
    _selectedPetSkinLevel = 0;
    ownsPhonePet = hub().getIsUnlockPet(PET_ID::PET_RAIKY);

    const Page shown = showPage(petID == PET_ID::PET_RANDOM ? randomPetName() : shopName(petID));
    subPetPanel = shown.beside.root().add<SubPetUIManager>();
    subPetPanel->initSubPetUI(_selectedSubPetID, afterPanel([this] { subPetPanel->onSelectIcon(); }),
                              {this, [this](PET_ID second) { _changeSubPet(second); }});
    // The stage comes before the details, since the panels for looks and outfits play their clips
    // on the pet placed here.
    showStage(shown.stage);

    const auto remark = [&](const char* words) {
        shown.details.label(words, {}, within(Type::words, {580, 90}));
    };
    // PET_EMPTY and PET_NON are settled first, so that shownPet() is asked only about pets in the
    // catalogue.
    if (petID == PET_ID::PET_EMPTY)
        remark(text("펫 없이 혼자 계단을 올라요.", "Climb the stairs on your own."));
    else if (petID == PET_ID::PET_NON)
        remark(text("어떤 펫일까요? 조금만 기다려 주세요!", "Who could it be? A new pet is on its way!"));
    else if (shownPet().unlockType == PET_UNLOCK_TYPE::RANDOM)
        showRandomPanel(shown.details);
    else if (petID == PET_ID::PET_CUSTOM)
        hub().getIsUnlockPet(petID) ? showCustomPanel(shown) : showCustomLock(shown.details);
    else
        hub().getIsUnlockPet(petID) ? showOwnedPet(shown) : showOffer(shown);
}

// The shown pet on the podium and the second one beside it. An empty place leads to where it is filled.
void PetShopManager::showStage(const Layout& stage)
{
    const Layout place = stage.group(petPlace, "pet", mainPaws);
    if (_selectedPetID == PET_ID::PET_EMPTY) {
        // The group stands at x = 24, so -24 brings the picture back to the middle of the stage.
        place.button("pet_spot_empty", {-mainPaws.x, 90}, afterPanel([this] { openCollection(); }),
                     {.name = "emptyPet"});
    } else if (_selectedPetID == PET_ID::PET_NON) {
        clipSprite(place, "Pet_commingsoon", {-mainPaws.x, -12});
    } else {
        stagePet = petFigure(place, _selectedPetID, {}, stageSize);
        // A pet not yet owned is grey. The RANDOM kind is exempt, as there is no unlocking it.
        stagePet->sprite().grey =
            shownPet().unlockType != PET_UNLOCK_TYPE::RANDOM && !hub().getIsUnlockPet(_selectedPetID);
    }

    // Three cases: an empty place that leads to the picker, another pet at half the size, or the
    // shown pet itself. The last isn't drawn twice; a sign says that it is the second pet, and
    // offer() keeps it from being chosen as the first.
    if (_selectedSubPetID == PET_ID::PET_EMPTY) {
        stage.button("pet_spot_second", secondPaws + Vec2{0, 36},
                     afterPanel([this] { subPetPanel->onSelectIcon(); }), {.name = "emptySubPet"});
    } else if (_selectedSubPetID != _selectedPetID) {
        petFigure(stage.group("secondPet"), _selectedSubPetID, secondPaws, stageSize / 2);
    } else {
        stage.sprite(Kit::panelNumber, {0, 330}, {330, 50});
        stage.label(text("두 번째 펫으로 사용 중", "Your second pet"), {0, 330},
                    within(Type::onPicture, {300, 38}));
    }
}

void PetShopManager::showOwnedPet(const Page& shown)
{
    if (user().existPetAwaken(_selectedPetID)) {
        petShopAwakenNewEffect = cornerButton(shown.stage, "ui_button_petevolve", text("각성", "Awaken"),
                                              "awakening", [this] { onSelectPetAwaken(); });
        if (!user().getOnOff(ONOFF_ID::IS_NEW_PETAWAKEN)) petShopAwakenNewEffect->showNewAnimation();
    }
    if (shownPet().evolutionList.empty())
        showSpeciality(shown.details);
    else
        showEvolution(shown);
}

NewEffectManager& PetShopManager::cornerButton(const Layout& stage, std::string_view picture,
                                               std::string_view caption, std::string_view name,
                                               std::function<void()> clicked)
{
    Button& button = stage.button(Kit::buttonPurple, {-274, 330}, afterPanel(std::move(clicked)),
                                  {.size = {140, 150}, .name = name});
    const Layout face(*this, button.object());
    clipSprite(face, picture, {0, 22});
    face.label(caption, {0, -40}, within(Type::onPicture, {124, 34}));
    return badge(face, {50, 66});
}

// Saves the whole choice at once. Each part is put into the user data first, then the run is
// refreshed from it, and flushSave comes after all the changes.
void PetShopManager::select()
{
    user().selectedPetID = _selectedPetID;
    user().store(SAVE_DATA::SELECTED_PET);
    if (_selectedPetSkinLevel != 0) {
        user().petSkinSelectDictionary.set(_selectedPetID, _selectedPetSkinLevel);
        user().store(SAVE_DATA::PET_SKIN_SELECT);
    }
    if (_selectedPetID == PET_ID::PET_CUSTOM) wearMarkedFavorite();
    if (_selectedSubPetID != user().selectedSubPetID) {
        user().selectedSubPetID = _selectedSubPetID;
        hub().GameManager->updateSubPetSaveData(_selectedSubPetID, false);
    }
    // Runs after the second pet is stored, so it can clear it again: choosing PET_EMPTY together
    // with a second pet leaves neither.
    showSavedPets();
    flushSave();
    hub().playPetSound(_selectedPetID, false);
}

// Undoes browsing. The outfit comes from the stored favourite and not from the cell marked in the
// panel, so a preview that wasn't confirmed is dropped.
void PetShopManager::restoreChoice()
{
    hub().SelectPet = user().selectedPetID;
    if (user().selectedPetID == PET_ID::PET_CUSTOM)
        wearOutfit(favoriteOutfit<PET_CUSTOM_ID>(storedFavorite()));
    showSavedPets();
    flushSave();
}

void PetShopManager::_changeSubPet(PET_ID petID)
{
    _selectedSubPetID = petID;
    // The whole page is redrawn, because the stage, the second pet's button and the offer depend
    // on the second pet. Saving waits for select().
    selectedPet(_selectedPetID);
}

// Whoever is picked in the book is SelectPet of the hub when it closes.
void PetShopManager::openCollection()
{
    constexpr std::string_view path = "UI/CollectionUIPrefab";
    constexpr int petBook = 1;
    if (!user().iconDictionary.get(ICON_ID::PET_COLLECTION_NEW))
        user().updateIconNew(ICON_ID::PET_COLLECTION_NEW, true);
    collectionBadge->hideAnimation();
    const auto showPicked = [this] {
        // Closing the book without a new pick leaves the page as it is, along with a look or
        // outfit not yet saved.
        if (hub().SelectPet != _selectedPetID) selectedPet(hub().SelectPet);
    };
    openTemplate(path, {.id = petBook, .closed = {this, showPicked}});
}

void PetShopManager::onSelectPetAwaken()
{
    petShopAwakenNewEffect->hideAnimation();
    instantiate<PetAwakenPopupManager>(awakenPopupPath).initPetAwakenPopup({this, [this] {
                                                                                onSelectClose();
                                                                            }});
}

}
