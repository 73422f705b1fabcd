/*
 * Turns the server's JSON document into a list of small functions, each of which makes one change
 * to the profile. The constructor of Restoration reads section after section, checks the values
 * and queues the changes; a value it refuses throws, and updateItemData then returns false with
 * the profile as it was. Otherwise the list runs in the order in which it was queued, and one
 * flush follows.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/core/records/player_info.h"
#include "game/profile/InitData_android.h"
#include "game/profile/UserData.h"
#include "game/profile/json_values.h"
#include "game/profile/moved_accessories.h"
#include "game/profile/save_table.h"

#include <numeric>
#include <set>

// The game server gives a player's possessions and records back as one document. All of it is read and
// checked before the first change is made.

namespace {
struct RestoredNumber
{
    const char* member;
    int UserData::*value;
    SAVE_DATA key;
    bool isAdded = false; // to a balance; the others replace what is there
};
// Scores and the weekly count replace the local value even when the document has a lower one. The
// rows ending in true are added to what the player holds, so applying the same document twice adds
// them twice.
constexpr RestoredNumber restoredNumbers[] = {
    {"best", &UserData::BestScore, SAVE_DATA::BEST_SCORE},
    {"time", &UserData::TimeScore, SAVE_DATA::TIME_SCORE},
    {"thief", &UserData::ThiefScore, SAVE_DATA::THIEF_SCORE},
    {"wave", &UserData::WaveScore, SAVE_DATA::WAVE_SCORE},
    {"volt", &UserData::VoltScore, SAVE_DATA::VOLT_SCORE},
    {"hard", &UserData::HardScore, SAVE_DATA::HARD_SCORE},
    {"total", &UserData::TotalScore, SAVE_DATA::TOTAL_SCORE},
    {"coin", &UserData::coinCount, SAVE_DATA::COIN_COUNT, true},
    {"gem", &UserData::gemCount, SAVE_DATA::GEM_COUNT, true},
    {"crystal", &UserData::crystalCount, SAVE_DATA::CRYSTAL_COUNT, true},
    {"weekly", &UserData::weeklyItemCount, SAVE_DATA::MISSION_WEEKLY_ITEM_COUNT},
};

// Falls back to the number, so that the log can still tell apart parts for which the enum gives no
// name.
template <class Part> std::string partLogName(int value)
{
    const std::string_view name = enumName(Part{value});
    return name.empty() ? std::to_string(value) : std::string(name);
}

struct RestoredParts
{
    const char* member;
    CUSTOM_ID slot;
    const char* kind;
    // Used for the log alone, with the number as the document gives it, before presentPlace may
    // change it.
    std::string (*name)(int value);
};
constexpr RestoredParts restoredParts[] = {
    {"custombody", CUSTOM_ID::body, "BODY", partLogName<CUSTOM_SKIN_ID>},
    {"customhair", CUSTOM_ID::hair, "HAIR", partLogName<CUSTOM_HAIR_ID>},
    {"customface", CUSTOM_ID::face, "FACE", partLogName<CUSTOM_FACE_ID>},
    {"customtop", CUSTOM_ID::top, "TOP", partLogName<CUSTOM_TOP_ID>},
    {"custompants", CUSTOM_ID::pants, "PANTS", partLogName<CUSTOM_PANTS_ID>},
    {"customshoes", CUSTOM_ID::shoes, "SHOES", partLogName<CUSTOM_SHOES_ID>},
    {"customacc1", CUSTOM_ID::accessory, "ACCESSORY1", partLogName<CUSTOM_ACCESSORY_ID>},
    {"customacc2", CUSTOM_ID::accessory2, "ACCESSORY2", partLogName<CUSTOM_ACCESSORY2_ID>},
    {"customwing", CUSTOM_ID::wing, "WING", partLogName<CUSTOM_WING_ID>},
    {"customeffect", CUSTOM_ID::effect, "EFFECT", partLogName<CUSTOM_EFFECT_ID>},
    {"custombest", CUSTOM_ID::best, "BEST", partLogName<CUSTOM_BEST_ID>},
};

// Some accessories have moved to the second slot since the document was written.
std::pair<CUSTOM_ID, int> presentPlace(CUSTOM_ID slot, int value)
{
    const CUSTOM_ACCESSORY_ID accessory{value};
    // The value is an accessory number only in the first accessory slot; in other slots it belongs
    // to another enum and passes through unchanged.
    if (slot != CUSTOM_ID::accessory || !isMovedAccessory(accessory)) return {slot, value};
    return {CUSTOM_ID::accessory2, number(InitData_android::Instance()->_getCustomAccessory2ID(accessory))};
}

// The changes that a document asks for. Reading one that is wrong anywhere throws.
class Restoration
{
public:
    explicit Restoration(const nlohmann::json& document) : document(document)
    {
        // These three must be present, though their lists may be empty. Other members may be left
        // out, and what they cover then stays as it is.
        for (const char* member : {"character", "pet", "map"}) require(document.contains(member));
        readOwned();
        readNumbers();
        readSkins();
        readGoods("rizudo", hub().RizudoPath, &UserData::updateRizudoUnlock, "RIZUDO SKIN");
        readGoods("button", hub().ButtonSkinPath, &UserData::updateButtonSkinUnlock, "BUTTON SKIN");
        const auto emoticons = enumValues<EMOTICON_ID>();
        // known asks its catalogue through contains, so the enum's values are put into a set to
        // serve as one.
        readGoods("emoticon", std::set(emoticons.begin(), emoticons.end()), &UserData::updateUnlockEmoticon,
                  "EMOTICON");
        readParts();
    }

    // The functions hold copies of their values and refer neither to the document nor to this
    // object, so the list can outlive both.
    std::vector<std::function<void()>> changes;

private:
    static void require(bool holds)
    {
        if (!holds) throw std::invalid_argument("a value is missing or out of range");
    }

    // Both bounds are allowed values. A value that yields no number is refused like one out of
    // range.
    static int within(const nlohmann::json& value, int least, int most = std::numeric_limits<int>::max())
    {
        const std::optional<int> found = numberIn(value);
        require(found && *found >= least && *found <= most);
        return *found;
    }

    // An id missing from the catalogue refuses the whole document, not just its own entry.
    template <class Id> static Id known(const nlohmann::json& value, const auto& catalogue)
    {
        const std::optional<Id> id = idIn<Id>(value);
        require(id && catalogue.contains(*id));
        return *id;
    }

    const nlohmann::json& list(const char* member) const
    {
        // Static because a reference to it is returned. An absent member thus reads as an empty
        // list, while one that is present but no array, such as null, is refused.
        static const nlohmann::json none = nlohmann::json::array();
        const nlohmann::json& found = document.contains(member) ? document.at(member) : none;
        require(found.is_array());
        return found;
    }

    // Here and in the other readers, the initializers in a capture list run while the document is
    // read, and the body runs when the change is applied. Checks therefore belong in the capture
    // or before it; in the body they would throw after earlier changes were made.
    void readOwned()
    {
        for (const auto& entry : list("character"))
            changes.push_back([charID = known<CHAR_ID>(entry.at("id"), hub().CharacterPath)] {
                user().charDictionary.set(charID, true);
            });
        for (const auto& entry : list("pet")) {
            const PET_ID petID = known<PET_ID>(entry.at("id"), hub().PetPath);
            const std::vector<int>& steps = hub().PetPath.at(petID).evolutionList;
            // Any int is accepted, since the level is limited below before it is used as a count.
            const int level = within(entry.at("level"), std::numeric_limits<int>::min());
            const auto all = static_cast<int>(steps.size());
            // The level counts the steps already taken, and 3 or more means all of them. With
            // steps 10, 20, 30 and 40, level 2 gives experience 30, level 3 gives 100 and a
            // negative level gives 0. For 30, getPetLevel returns 3, since it starts at 1.
            const int counted = level >= 3 ? all : std::clamp(level, 0, all);
            const int experience = std::accumulate(steps.begin(), steps.begin() + counted, 0);
            changes.push_back([=] { user().petDictionary.set(petID, "1/" + std::to_string(experience)); });
        }
        for (const auto& entry : list("map"))
            changes.push_back([mapID = known<MAP_ID>(entry.at("id"), hub().MapPath)] {
                user().updateMapUnlock(mapID, false);
            });
        // Queued after the maps, so that they are all unlocked when the key is stored.
        changes.push_back([] { user().store(SAVE_DATA::USER_MAP); });
    }

    // A balance may be lowered; it stops at nothing.
    void readNumbers()
    {
        for (const RestoredNumber& row : restoredNumbers) {
            if (!document.contains(row.member)) continue;
            // The balance is read now, before any change runs, and the function queued below only
            // writes the finished number.
            const std::int64_t base = row.isAdded ? user().*row.value : 0;
            // A negative amount is accepted for a balance, but a negative score refuses the
            // document. With 300 coins, -500 gives -200, which is stored as 0.
            const int least = row.isAdded ? std::numeric_limits<int>::min() : 0;
            // In 64 bits, since two large ints could overflow before the limit is applied.
            const std::int64_t sum = base + within(document.at(row.member), least);
            changes.push_back([row, value = static_cast<int>(std::clamp<std::int64_t>(sum, 0, mostSaved))] {
                user().*row.value = value;
                user().store(row.key);
            });
        }
        // Apart from the table, because this count lives in the local player's record and not in a
        // field of UserData.
        if (!document.contains("pvp")) return;
        changes.push_back([wins = within(document.at("pvp"), 0)] {
            localPlayer().winCount = wins;
            user().store(SAVE_DATA::WIN_COUNT);
        });
    }

    void readSkins()
    {
        for (const auto& entry : list("characterskin")) {
            // items() would also walk an array, giving its positions as names, and these could be
            // taken for character ids.
            require(entry.is_object());
            // The names are characters and the values skin indexes, so one entry can unlock skins
            // for several characters.
            for (const auto& [name, index] : entry.items()) {
                const CHAR_ID charID = known<CHAR_ID>(name, hub().CharacterPath);
                changes.push_back([charID, skin = within(index, 0)] { // younger ones than this game's, too
                    user().updateSkinUnlock(charID, skin, false);
                    logNote("ITEM DATA CHARACTER SKIN ID = " + std::string(enumName(charID)) +
                            "   INDEX = " + std::to_string(skin));
                });
            }
        }
    }

    template <class Id>
    void readGoods(const char* member, const auto& catalogue, void (UserData::*unlock)(Id, bool),
                   const std::string& kind)
    {
        // Id follows from the unlock operation passed in, so the ids are read as the very type
        // which that operation takes.
        for (const auto& entry : list(member))
            changes.push_back([unlock, kind, id = known<Id>(entry.at("id"), catalogue)] {
                (user().*unlock)(id, false);
                logNote("ITEM DATA " + kind + " ID = " + std::string(enumName(id)));
            });
    }

    void readParts()
    {
        for (const RestoredParts& row : restoredParts)
            for (const auto& entry : list(row.member))
                changes.push_back([row, value = within(entry.at("id"), 0, 255)] {
                    const auto [slot, part] = presentPlace(row.slot, value);
                    user().addUnlockCustomCharacter(slot, static_cast<std::uint8_t>(part), false);
                    logNote("ITEM DATA CUSTOM " + std::string(row.kind) + " ID = " + row.name(value));
                });
    }

    const nlohmann::json& document;
};
}

bool UserData::updateItemData(const std::string& itemData)
{
    std::string plainText = itemData;
    // Lets a document arrive with its quotes escaped: {\"coin\":5} becomes {"coin":5}. Backslashes
    // inside texts go as well.
    std::erase(plainText, '\\');
    std::vector<std::function<void()>> changes;
    try {
        changes = Restoration(parseJson(plainText)).changes;
    } catch (const std::exception& fault) {
        logNote(std::string("The server's copy of the profile is refused: ") + fault.what());
        return false;
    }
    for (const auto& change : changes) change();
    flushSave();
    return true;
}
