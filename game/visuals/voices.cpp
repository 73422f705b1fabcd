/*
 * Builds the name of the sound for a chosen or won character or pet, and either plays it or leaves
 * it in hub().soundName for later. The two GameData methods turn away placeholder identifiers,
 * have characterVoice() or petVoice() pick the name, and pass the full path to speak(). Characters
 * differ by skin through a table, pets by their look through a few special cases.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

// Everybody has a voice, which is heard when somebody is chosen or won. Some clothes change it.
namespace {
using enum CHAR_ID;

struct Voice
{
    CHAR_ID charID;
    int skinIndex;
    const char* name;
};
// Only skins with a voice of their own are listed. The search needs both the character and the
// skin, so one character may have several rows in any order.
constexpr Voice voices[] = {
    {CHAR_KNIGHT, 2, "female"},
    {CHAR_SURFER, 1, "shark"},
    {CHAR_PIZZA, 2, "girlpizza"},
    {CHAR_KUNGFU, 1, "kungfuteacher"},
    {CHAR_RAPPER, 3, "bandrapper"},
    {CHAR_RAPPER, 2, "dj"},
    {CHAR_CHEERLEADER, 1, "bikinicheerleader"},
    {CHAR_CHEERLEADER, 5, "littlecheerleader"},
    {CHAR_BOXER, 6, "littleboxer"},
    {CHAR_SALESWOMAN, 2, "bandsaleswoman"},
    {CHAR_SALESWOMAN, 1, "bikinisecretary"},
    {CHAR_ELF, 1, "waterelf"},
    {CHAR_ELF, 2, "fireelf"},
    {CHAR_ELF, 3, "windelf"},
    {CHAR_RACINGDRIVER, 1, "motorcycleracer"},
    {CHAR_VAMPIRE, 1, "draculawife"},
    {CHAR_PLUMBER, 1, "apprentice"},
    {CHAR_TAEKWONDO, 1, "taekwonboy"},
    {CHAR_SALESMAN, 3, "littlebusinessman"},
    {CHAR_SWORDSMEN, 3, "littleswordsman"},
    {CHAR_SHERIFF, 2, "sheriffgirl"},
    {CHAR_SHERIFF, 5, "littlesheriff"},
    {CHAR_SPACECOP, 1, "lovespacecop"},
    {CHAR_WUSHU, 2, "wushusword"},
    {CHAR_CYBORG, 1, "mancyborg"},
    {CHAR_WITCH, 1, "littlewitch"},
    {CHAR_WITCH, 2, "flowerwitch"},
    {CHAR_BUNNY, 4, "littlebunny"},
    {CHAR_BUNNY, 5, "arcadebunny"},
    {CHAR_EXPLORER, 2, "littleexplorer"},
    {CHAR_TENNIS, 4, "arcadetennis"},
    {CHAR_CAT, 1, "mafiacat"},
};

std::string characterVoice(CHAR_ID charID, int skinIndex)
{
    const auto own = std::ranges::find_if(
        voices, [&](const Voice& voice) { return voice.charID == charID && voice.skinIndex == skinIndex; });
    // CHAR_CAT with skin 1 gives "mafiacat"; a skin that isn't listed falls back to the
    // character's animation name.
    return own != std::end(voices) ? own->name : hub().CharacterPath.at(charID).aniName.name;
}

// A few pets speak differently once they have grown.
std::string petVoice(PET_ID petID)
{
    const UserData& user = *UserData::Instance();
    const int chosen = user.petSkinSelectDictionary.get(petID);
    // A chosen skin of 0 means that no look was picked, so the pet's level decides.
    const int look = chosen != 0 ? chosen : user.getPetLevel(petID);
    const std::string& name = hub().PetPath.at(petID).name;
    // The chicken has a number in every look: 1 gives "1" and anything else gives "2".
    if (petID == PET_ID::PET_CHICKEN) return name + (look == 1 ? "1" : "2");
    // These two get a suffix only at look 3; at other looks they use the plain name, like the
    // remaining pets.
    if ((petID == PET_ID::PET_RAIKY || petID == PET_ID::PET_FOX) && look == 3) return name + "3";
    return name;
}

// Heard at once, or when the lobby is shown again.
void speak(const std::string& soundName, bool isPlaySound)
{
    // There is room for one waiting sound, so a later call replaces an earlier one.
    if (!isPlaySound)
        hub().soundName = soundName;
    else
        playSound(soundName);
}
}

void GameData::playCharacterSound(CHAR_ID charID, int skinIndex, bool isPlaySound)
{
    // With sound switched off nothing is stored either, so a name that is already waiting stays.
    // The placeholders must be stopped here, before their names are looked up.
    if (!Sound || charID == CHAR_ID::CHAR_NON || charID == CHAR_ID::CHAR_END) return;
    speak("character/sound_" + characterVoice(charID, skinIndex), isPlaySound);
}

void GameData::playPetSound(PET_ID petID, bool isPlaySound)
{
    if (!Sound || petID == PET_ID::PET_EMPTY || petID == PET_ID::PET_NON || petID == PET_ID::PET_MAX) return;
    speak("pet/sound_pet_" + petVoice(petID), isPlaySound);
}
