/*
 * Registers the collection screens: a table of templates says how each one is opened and which
 * sample data it can be shown with, and a menu table leads to the altar. The open functions start
 * a component on the given object, with the Opening supplying an id or a closing callback where
 * one is needed. The sample functions write into the user's profile, which is where the screens
 * then read their state. The record at the end ties the tables and the pictures together.
 */
#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/feature.h"
#include "game/meta/collection/altar/CharTitleMissionPopupManager.h"
#include "game/meta/collection/art.h"
#include "game/meta/collection/book/CollectionManager.h"
#include "game/meta/collection/titles/CharacterTitlePopupManager.h"
#include "game/profile/UserData.h"

// Titles, their altar, and the book of all that can be collected.
namespace collection {
namespace {

using Book = CollectionManager;
// Shared by the altar's template row and the menu row, which must name the same template for the
// menu to lead to the altar.
constexpr std::string_view altarPath = "UI/charTitleBuffPopupPrefab";
constexpr CHAR_ID salesman = CHAR_ID::CHAR_SALESMAN;

// id: COLLECTION_TYPE
void openBook(Object& object, const Opening& with)
{
    // The id is cast without a range check, so the caller must pass the number of a
    // COLLECTION_TYPE.
    object.add<Book>().updateCollectionPopup(static_cast<Book::COLLECTION_TYPE>(with.id), with.closed);
}

// The tab is a template argument, so each tab gets a plain function that fits the open field of
// the constant table without carrying state.
template <Book::COLLECTION_CHAR_TAP tab> void openTab(Object& object, const Opening& with)
{
    // This has to run first, because the get below finds the component that openBook adds.
    openBook(object, with);
    object.get<Book>()->selectTab(tab);
}

// id: CHAR_ID
void openTitles(Object& object, const Opening& with)
{
    object.add<CharacterTitlePopupManager>().initCharacterTitlePopup(static_cast<CHAR_ID>(with.id),
                                                                     with.closed);
}

// id: CHAR_ID. The label of the title that it wears.
void openTitleLabel(Object& object, const Opening& with)
{
    const auto charID = static_cast<CHAR_ID>(with.id);
    // The worn title is read from the profile, since the Opening supplies only the character.
    object.add<CharacterTitleIconManager>().initCharacterTitleIcon(charID, user().getCharTitleSelect(charID),
                                                                   30);
}

constexpr auto openAltar = openBy<&CharTitleMissionPopupManager::initCharTitleMissionPopup>;

void sampleTitles()
{
    for (const char* key : {"n1", "n3", "s1", "h2"}) user().setCharTitleReward(salesman, key, false);
    user().setCharTitleSelect(salesman, "s1", false);
    // n2 gets progress but no earned mark, so that titles-ready has an unearned title to select.
    user().setCharTitleCondition(salesman, "n2", 5200, false);
    for (const CHAR_ID charID : {CHAR_ID::CHAR_CHEERLEADER, CHAR_ID::CHAR_BOXER})
        for (const Title& title : titlesOf(charID)) user().setCharTitleReward(charID, title.key, false);
}

void sampleCollection()
{
    sampleTitles();
    int best = 0;
    for (const CHAR_ID charID : {CHAR_ID::CHAR_CHEERLEADER, CHAR_ID::CHAR_BOXER, CHAR_ID::CHAR_BUNNY}) {
        // best grows before it is stored, so the three characters get 700, 1400 and 2100.
        user().charBestDictionary.set(charID, best += 700);
        user().updateCharUnlock(charID, false);
        user().updateSkinUnlock(charID, 1, false);
        user().favoriteList.push_back(charID);
    }
    for (const PET_ID petID : {PET_ID::PET_DOG, PET_ID::PET_PIG, PET_ID::PET_SNAIL})
        user().updatePetUnlock(petID, false);
}

template <int blessed, int progress> void sampleMission()
{
    // currentMission reads this character first and then the title stored for it, so both writes
    // are needed to make s1 the mission.
    missionCharacter.set(number(salesman));
    user().setCharTitleMission(salesman, "s1", false);
    user().setCharTitleCondition(salesman, "s1", progress, false);
    for (int count = 0; count < blessed; ++count) addBlessing();
}

void sampleAllEarned()
{
    // The candidates are fetched once, before the first title is marked as earned.
    for (const std::vector<Title>& titles : missionCandidates())
        for (const Title& title : titles) user().setCharTitleReward(title.charID, title.key, false);
}

constexpr TemplateRow templates[] = {
    {.name = "collection", .path = "UI/CollectionUIPrefab", .open = openBook, .sample = sampleCollection},
    {.name = "collection-skins",
     .open = openTab<Book::COLLECTION_CHAR_TAP::SKIN>,
     .sample = sampleCollection},
    {.name = "collection-pets",
     .open = [](Object& object,
                const Opening&) { object.add<Book>().updateCollectionPopup(Book::COLLECTION_TYPE::PET, {}); },
     .sample = sampleCollection},
    {.name = "title-collection",
     .path = titleCollectionPath,
     .open =
         [](Object& object, const Opening& with) {
             object.add<CharTitleCollectionManager>().initCharTitleCollection(with.closed);
         },
     .sample = sampleCollection},
    {.name = "titles", .path = "UI/characterTitlePopupPrefab", .open = openTitles, .sample = sampleTitles},
    {.name = "titles-ready",
     .open =
         [](Object& object, const Opening& with) {
             openTitles(object, with);
             // Selecting an earned title would put it on and save it, so n2 is selected only while
             // it is unearned.
             if (!Title{salesman, "n2"}.isEarned())
                 object.get<CharacterTitlePopupManager>()->onSelectCell("n2");
         },
     .sample = sampleTitles},
    {.path = "UI/characterTitleIconPrefab", .open = openTitleLabel},
    {.name = "altar",
     .path = altarPath,
     .open = openAltar,
     .sample = sampleMission<2, 1>,
     .changesDaily = true},
    {.name = "altar-complete", .open = openAltar, .sample = sampleMission<3, 2>},
    {.name = "altar-empty", .open = openAltar, .sample = sampleAllEarned},
    {.name = "altar-info", .preview = showAltarInfo},
    {.name = "altar-needs-map",
     .preview =
         [] {
             showMissionCondition({salesman, "s1"}, {});
         }},
    {.name = "altar-needs-mode",
     .preview =
         [] {
             showMissionCondition({salesman, "s2"}, {});
         },
     .sample = [] { user().TotalScore = 3200; }},
    {.name = "altar-unlock",
     .preview =
         [] {
             showTitleUnlock({salesman, "s1"}, {});
         }},
};

constexpr MenuRow menus[] = {{.entry = Entry::titles, .isNotice = hasAltarNotice, .path = altarPath}};

}

// extern gives the record external linkage, which a const at namespace scope lacks by default, and
// constinit has it ready before dynamic initialisation runs.
extern constinit const Feature record{
    .name = "collection", .templates = templates, .menus = menus, .art = &pictures};

}
