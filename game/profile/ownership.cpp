/*
 * Counts what the player owns, by walking either the dictionaries of the profile or the tables of
 * the hub and testing each entry. No total is kept between calls, so a result always reflects the
 * present state and costs a full walk. Parts of the custom character go through countParts, one
 * family at a time, and the wider sums are built from those family counts.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/custom_parts.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"
#include "game/profile/moved_accessories.h"

template <class Entries, class Test> static int count(const Entries& entries, Test test)
{
    // Serves both kinds of container: entries of the profile's dictionaries have first and second,
    // those of the hub's tables have key and record, and the test passed in has to fit.
    return static_cast<int>(std::count_if(entries.begin(), entries.end(), test));
}

// --- characters and pets

int UserData::getHaveCharacterAmount() const
{
    // An entry can hold false, so the size of the dictionary wouldn't do as the answer.
    return count(charDictionary, [](const auto& entry) {
        return entry.second && !hub().getIsInvisibleCharacter(entry.first);
    });
}

int UserData::getHaveCharacterAmount(const std::vector<UNLOCK_TYPE>& unlockTypes) const
{
    // Walks the hub's table once per type, because the way of unlocking is recorded there. A type
    // given twice would be counted twice.
    int sum = 0;
    for (const UNLOCK_TYPE type : unlockTypes)
        sum += count(hub().CharacterPath, [type](const auto& entry) {
            return entry.record.unlockType == type && !hub().getIsInvisibleCharacter(entry.key) &&
                   hub().getIsUnlockCharacter(entry.key);
        });
    return sum;
}

int UserData::getHaveSpecialCharacter() const { return getHaveCharacterAmount({UNLOCK_TYPE::GOLD}); }

int UserData::getHaveEventCharacter() const
{
    return getHaveCharacterAmount({UNLOCK_TYPE::EVENT, UNLOCK_TYPE::LIMITED});
}

int UserData::getHaveSpecialButtonCharacterAmount() const
{
    return count(charDictionary, [](const auto& entry) {
        // The dictionary may name a character that the table lacks, so the pointer is tested
        // before its fields are read.
        const CharacterAniInfo* character = hub().CharacterPath.find(entry.first);
        return entry.second && !hub().getIsInvisibleCharacter(entry.first) && character &&
               character->unlockType == UNLOCK_TYPE::GOLD &&
               character->specialType == CHAR_SPECIAL_TYPE::BUTTON;
    });
}

int UserData::getHavePetAmount() const
{
    // The dictionary only supplies the ids; whether a pet is owned is the hub's answer, not the
    // stored value.
    return count(petDictionary, [](const auto& entry) {
        return !hub().getIsInvisiblePet(entry.first) && hub().getIsUnlockPet(entry.first);
    });
}

CHAR_ID UserData::getHaveRandomCharacter() const
{
    std::vector<CHAR_ID> owned;
    for (const auto& [id, isOwned] : charDictionary)
        if (isOwned && !hub().getIsInvisibleCharacter(id)) owned.push_back(id);
    // Leaves before the draw, since there is no index to draw from an empty list. Callers have to
    // expect CHAR_NON.
    if (owned.empty()) return CHAR_ID::CHAR_NON;
    // Relies on the upper end being left out: with three owned characters the index must be 0, 1
    // or 2.
    return owned[static_cast<std::size_t>(World::current().random.range(0, static_cast<int>(owned.size())))];
}

// --- what can be worn, placed and shown

int UserData::getHaveCharacterSkinAmount() const
{
    // Skin 0 is passed over, so a character with three skins adds at most 2. For an inactive
    // character the loop ends before its first round.
    int sum = 0;
    for (const auto& [id, character] : hub().CharacterPath)
        for (int skin = 1; character.isActive && skin < std::ssize(character.skinList); ++skin)
            sum += character.skinList[static_cast<std::size_t>(skin)].isActive &&
                   hub().getIsUnlockSkin(id, skin);
    return sum;
}

int UserData::getHaveRizudoSkinAmount() const
{
    // Being unlocked isn't enough: the entry must also be active. The button skins below follow
    // the same rule.
    return count(hub().RizudoPath, [](const auto& entry) {
        return entry.record.isActive && hub().getIsUnlockRizudoSkin(entry.key);
    });
}

int UserData::getHaveButtonSkinAmount() const
{
    return count(hub().ButtonSkinPath, [](const auto& entry) {
        return entry.record.isActive && hub().getIsUnlockButtonSkin(entry.key);
    });
}

int UserData::getHaveEmoticonAmount() const
{
    // Basic emoticons in the hub's list count as well, because getIsUnlockEmoticon grants them
    // without a stored flag.
    return count(hub().getEmotionInfoList(),
                 [this](const EmoticonInfo& emoticon) { return getIsUnlockEmoticon(emoticon.emoticonID); });
}

int UserData::getCharacterTitleCount() const
{
    // Adds up titles, not characters: one with three titles and one with two give 5.
    std::size_t sum = 0;
    for (const auto& [id, titles] : charTitleRewardDictionary) sum += titles.size();
    return static_cast<int>(sum);
}

int UserData::getBuyFurnitureCount() const
{
    int sum = 0;
    // Goes through the kinds and then the keys within each, counting only those marked true.
    for (const auto& [id, furniture] : furnitureDictionary)
        sum += count(furniture, [](const auto& entry) { return entry.second; });
    return sum;
}

// --- parts of the custom character

template <class Id> static bool isCounted(Id) { return true; }
// Preferred to the template above for accessories of the first slot, which keeps moved ones out of
// that count. Other id types fall to the template and are all counted.
static bool isCounted(CUSTOM_ACCESSORY_ID id) { return !isMovedAccessory(id); }

// The family and the table must belong together, because the unlock is asked for by family and
// key. The key is narrowed to eight bits, so ids have to lie within 0 to 255. Types should be
// given once each, as every one starts a new walk that adds to the sum.
template <class Parts>
static int countParts(CUSTOM_ID family, const Parts& parts, const std::vector<CUSTOM_TYPE>& types)
{
    int sum = 0;
    for (const CUSTOM_TYPE type : types)
        sum += count(parts, [&](const auto& entry) {
            return entry.record.customType == type && isCounted(entry.key) &&
                   UserData::Instance()->getIsUnlockCustomCharacter(family,
                                                                    static_cast<std::uint8_t>(entry.key));
        });
    return sum;
}

int UserData::getCustomBodyCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::body, hub().customCharacterBodyDic, types);
}

int UserData::getCustomHairCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::hair, hub().customCharacterHairDic, types);
}

int UserData::getCustomFaceCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::face, hub().customCharacterFaceDic, types);
}

int UserData::getCustomTopCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::top, hub().customCharacterTopDic, types);
}

int UserData::getCustomPantsCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::pants, hub().customCharacterPantsDic, types);
}

int UserData::getCustomShoesCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::shoes, hub().customCharacterShoesDic, types);
}

int UserData::getCustomAccessory1Count(const std::vector<CUSTOM_TYPE>& types) const
{
    // This is the one family in which isCounted can turn a part away.
    return countParts(CUSTOM_ID::accessory, hub().customCharacterAccessoryDic, types);
}

int UserData::getCustomAccessory2Count(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::accessory2, hub().customCharacterAccessory2Dic, types);
}

int UserData::getCustomWingCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::wing, hub().customCharacterWingDic, types);
}

int UserData::getCustomEffectCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::effect, hub().customCharacterEffectDic, types);
}

int UserData::getCustomBestCount(const std::vector<CUSTOM_TYPE>& types) const
{
    return countParts(CUSTOM_ID::best, hub().customCharacterBestDic, types);
}

static int countAllParts(const UserData& user, const std::vector<CUSTOM_TYPE>& types)
{
    // Joins all eleven families. A new family has to be added here as well, or the sums below miss
    // it.
    return user.getCustomBodyCount(types) + user.getCustomHairCount(types) + user.getCustomFaceCount(types) +
           user.getCustomTopCount(types) + user.getCustomPantsCount(types) + user.getCustomShoesCount(types) +
           user.getCustomAccessory1Count(types) + user.getCustomAccessory2Count(types) +
           user.getCustomWingCount(types) + user.getCustomEffectCount(types) + user.getCustomBestCount(types);
}

int UserData::getCustomNormalCount() const
{
    // Parts of type provide count as normal ones.
    return countAllParts(*this, {CUSTOM_TYPE::provide, CUSTOM_TYPE::normal});
}
int UserData::getCustomSpecialCount() const { return countAllParts(*this, {CUSTOM_TYPE::special}); }
int UserData::getCustomEventCount() const
{
    return countAllParts(*this, {CUSTOM_TYPE::package, CUSTOM_TYPE::limited});
}
// Looks at hair only; hidden parts of other families don't enter the number.
int UserData::getCustomHiddenCount() const { return getCustomHairCount({CUSTOM_TYPE::hidden}); }

int UserData::getCustomCount() const
{
    // The three sums share no type, so no part is counted twice: 5 normal, 2 event and 1 special
    // give 8. Hidden parts are not included.
    return getCustomNormalCount() + getCustomEventCount() + getCustomSpecialCount();
}
