/*
 * Ties save keys to the functions that turn a member of the user's data, or of the online player's
 * record, into text and back. toText() and fromText() choose the form by the member's type, row()
 * wraps them for one member, and helpers such as purse(), full() and everyStart() adjust the
 * result. Values with rules of their own have rows spelled out by hand. All rows end up in one
 * constant table, which saveTable() returns whole and saveRow() searches by key. In a row, `read`
 * fills the live data, `fits` only tries a text, and `setAbsent` and `complete` supply what is
 * lacking.
 */
#include "game/profile/save_table.h"
#include "game/core/records/player_info.h"
#include "game/profile/UserData.h"
#include "game/profile/saved_enums.h"
#include <charconv>

namespace {

// --- the text of a value: numbers in decimals, flags as "True" and "False", collections encoded

template <class T> inline constexpr bool isCollection = requires(T value) { value.begin(); };
template <class T> inline constexpr bool isOptional = false;
template <class T> inline constexpr bool isOptional<std::optional<T>> = true;

// Takes a collection as the standard container that it is or derives from. encodeCollection() and
// decodeCollection() choose their form by the exact type, which a derived class wouldn't match.
// The reference is to the same object, so nothing is copied.
template <class K, class V> const std::map<K, V>& plain(const std::map<K, V>& dictionary)
{
    return dictionary;
}
template <class T> const std::vector<T>& plain(const std::vector<T>& list) { return list; }

// The order of the branches matters. A std::string has begin() too, so it must be caught before
// the collections, and a bool would come out of std::to_string as 1 or 0. An optional calls
// toText() again for its content and gives an empty text when it has none.
template <class T> std::string toText(const T& value)
{
    if constexpr (std::is_same_v<T, std::string>)
        return value;
    else if constexpr (std::is_same_v<T, bool>)
        return value ? "True" : "False";
    else if constexpr (std::is_enum_v<T>)
        return std::to_string(number(value));
    else if constexpr (isOptional<T>)
        return value ? toText(*value) : "";
    else if constexpr (isCollection<T>)
        return encodeCollection(plain(value));
    else
        return std::to_string(value);
}

// Lowers only the letters of `text`, so `word` has to be given in lower case. The lengths must
// agree as well: "TRUE" matches "true", but "true" with a space after it doesn't.
bool isWord(const std::string& text, std::string_view word)
{
    // std::tolower is undefined for a negative char, which bytes beyond ASCII can be, hence the
    // cast to unsigned char.
    return std::equal(text.begin(), text.end(), word.begin(), word.end(),
                      [](char a, char b) { return std::tolower(static_cast<unsigned char>(a)) == b; });
}

// The inverse of toText(), true only when the whole text is a valid value. After false the target
// isn't always as it was: a flag has become false, and "12x" leaves 12 in a number. Enumerations,
// optionals and collections are read into a local first and change only on success.
template <class T> bool fromText(const std::string& text, T& value)
{
    if constexpr (std::is_same_v<T, std::string>)
        value = text;
    else if constexpr (std::is_same_v<T, bool>) {
        value = isWord(text, "true");
        return value || isWord(text, "false");
    } else if constexpr (std::is_enum_v<T>) {
        std::int32_t id = 0;
        // Parsed as an int, so the clamping further down applies here too. A number for which
        // enumName() gives nothing is refused, and `value` keeps what it had.
        if (!fromText(text, id) || enumName(static_cast<T>(id)).empty()) return false;
        value = static_cast<T>(id);
    } else if constexpr (isOptional<T>) {
        typename T::value_type content{};
        if (!fromText(text, content)) return false;
        value = content;
    } else if constexpr (isCollection<T>) {
        // Has the container type that plain() yields, not the member's own, since that is what
        // decodeCollection() can fill. The cast below then replaces only the container part of a
        // derived class.
        std::remove_cvref_t<decltype(plain(value))> content;
        if (!decodeCollection(text, content)) return false;
        static_cast<decltype(content)&>(value) = std::move(content);
    } else {
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
        // Every character has to be used, so "12x", " 12" and "+12" all fail. A number too large
        // for the type is an error as well and isn't clamped.
        if (error != std::errc() || end != text.data() + text.size()) return false;
        // Only int is limited, by the same amount on both sides. A value that int can hold but
        // that lies past mostSaved is moved to the bound and still counts as read.
        if constexpr (std::is_same_v<T, int>) value = std::clamp(value, -mostSaved, mostSaved);
    }
    return true;
}

// --- rows

template <auto member> std::string write(UserData& user) { return toText(user.*member); }
// The member is a template argument, so each instance is an ordinary function without state, and
// its address can go into a constant row.
template <auto member> bool read(UserData& user, const std::string& text)
{
    return fromText(text, user.*member);
}
// Uses the member pointer only to learn the type T and parses into a fresh value, so a text can be
// tried without touching live data. The owner is deduced too, which lets the same check serve
// UserData and PlayerInfo.
template <class Owner, class T> bool fitsMember(T Owner::*, const std::string& text)
{
    T value{};
    return fromText(text, value);
}
template <auto member> bool fits(const std::string& text) { return fitsMember(member, text); }
template <auto member> void clear(UserData& user) { user.*member = {}; }

// The value when absent is 0, false or empty.
template <auto member> constexpr SaveRow row(SAVE_DATA key)
{
    return {.key = key,
            .write = write<member>,
            .read = read<member>,
            .fits = fits<member>,
            .setAbsent = clear<member>};
}

// Chosen when a second template argument is given. As `absent` is a constant of the template, the
// lambda needs no capture and still converts to a plain function pointer. Only setAbsent uses it:
// `read` doesn't fall back on it when a text is bad.
template <auto member, auto absent> constexpr SaveRow row(SAVE_DATA key)
{
    SaveRow result = row<member>(key);
    result.setAbsent = [](UserData& user) { user.*member = absent; };
    return result;
}

// What is paid with: there is no debt.
template <auto member, auto absent = 0> constexpr SaveRow purse(SAVE_DATA key)
{
    SaveRow result = row<member, absent>(key);
    // Only the lower end is held: -5 becomes 0, and 100 stays 100. std::max deduces one type from
    // both arguments, so the member has to be an int.
    result.complete = [](UserData& user) { user.*member = std::max(user.*member, 0); };
    return result;
}

// A dictionary that has an entry for every identifier.
template <class Store> void completeStore(Store& store)
{
    // try_emplace() leaves an existing entry alone and gives a missing one its default value.
    // Stored values survive, and running this twice changes nothing more.
    for (const auto id : enumValues<typename Store::key_type>()) store.try_emplace(id);
}

// setAbsent still empties the store; it is `complete` that puts in an entry for each identifier. A
// stored dictionary that lacks some of them is filled up in the same way.
template <auto member> constexpr SaveRow full(SAVE_DATA key)
{
    SaveRow result = row<member>(key);
    result.complete = [](UserData& user) { completeStore(user.*member); };
    return result;
}

// For stores in which the default isn't right for some missing entries. The given function does
// the whole job, as completeStore() isn't called from here.
template <auto member> constexpr SaveRow full(SAVE_DATA key, void (*complete)(UserData&))
{
    SaveRow result = row<member>(key);
    result.complete = complete;
    return result;
}

// Takes the row by value and returns the changed copy, so it can be put around row(), purse() or
// full().
constexpr SaveRow everyStart(SaveRow row)
{
    row.writeBack = true;
    return row;
}

// Written, but of no use at the next start.
constexpr SaveRow notLoaded(SaveRow row)
{
    row.load = false;
    return row;
}

// A value of the player's record in online matches, which the hub holds.
template <auto member> constexpr SaveRow playerRow(SAVE_DATA key)
{
    // The user data handed in is ignored, and localPlayer() is asked anew at each call, so the
    // table keeps no reference to the record. The row names no setAbsent, so it brings no value of
    // its own for a missing key.
    return {.key = key,
            .write = [](UserData&) { return toText(localPlayer().*member); },
            .read = [](UserData&, const std::string& text) { return fromText(text, localPlayer().*member); },
            .fits = fits<member>};
}

// --- what stored collections lack

void ownFirstCharacters(UserData& user)
{
    completeStore(user.charDictionary);
    // Assigned whatever the store holds: these two become true even when the save says false. The
    // first pet and the first map below are only added when they are missing.
    user.charDictionary[CHAR_ID::CHAR_SALESMAN] = user.charDictionary[CHAR_ID::CHAR_RANDOM] = true;
}

void ownFirstPet(UserData& user)
{
    // Has to come before the loop. try_emplace() doesn't overwrite, so if the loop had already put
    // in "0/0" for the dog, "1/0" would be ignored. A dog that the save already holds keeps its
    // own text.
    user.petDictionary.try_emplace(PET_ID::PET_DOG, "1/0");
    for (const PET_ID id : enumValues<PET_ID>()) user.petDictionary.try_emplace(id, "0/0");
}

void ownFirstMap(UserData& user)
{
    // Comes first for the same reason as the dog: completeStore() would otherwise enter the city
    // as false. A stored false stays false.
    user.mapDictionary.try_emplace(MAP_ID::MAP_CITY, true);
    completeStore(user.mapDictionary);
}

void choosePetSkins(UserData& user)
{
    // The three identifiers left out get no entry here, but one that the save already holds for
    // them isn't removed.
    for (const PET_ID id : enumValues<PET_ID>())
        if (id != PET_ID::PET_EMPTY && id != PET_ID::PET_NON && id != PET_ID::PET_MAX)
            user.petSkinSelectDictionary.try_emplace(id);
}

void startMissions(UserData& user)
{
    // completeStore() would give the missing entries a default value instead of this text.
    for (const MISSION_TYPE type : enumValues<MISSION_TYPE>())
        user.missionLevelDictionary.try_emplace(type, "0/0");
}

// --- keys with rules of their own

constexpr SaveRow inviteCode{.key = SAVE_DATA::INVITE_CODE,
                             .write = write<&UserData::inviteCode>,
                             .read = read<&UserData::inviteCode>,
                             .setAbsent = [](UserData& user) { user.inviteCode = "-1"; }};

constexpr SaveRow selectedPet{.key = SAVE_DATA::SELECTED_PET,
                              .write = write<&UserData::selectedPetID>,
                              .read =
                                  [](UserData& user, const std::string& text) {
                                      // The result is taken before the replacement, so the text of
                                      // the old pet still counts as valid and returns true,
                                      // although the user ends up with PET_EMPTY.
                                      const bool isPet = fromText(text, user.selectedPetID);
                                      if (user.selectedPetID == PET_ID::PET_RICECAKE)
                                          user.selectedPetID = PET_ID::PET_EMPTY; // no pet any more
                                      return isPet;
                                  },
                              .fits = fits<&UserData::selectedPetID>,
                              .setAbsent = clear<&UserData::selectedPetID>,
                              .writeBack = true};

// An absent list becomes a list of one character, where clear() would leave it empty. A stored
// list that is empty is still read as empty.
constexpr SaveRow randomCharacters{
    .key = SAVE_DATA::RANDOM_CHARACTER_LIST,
    .write = write<&UserData::randomCharacterList>,
    .read = read<&UserData::randomCharacterList>,
    .fits = fits<&UserData::randomCharacterList>,
    .setAbsent = [](UserData& user) { user.randomCharacterList = {CHAR_ID::CHAR_SALESMAN}; }};

// Kept by its name.
constexpr SaveRow nextRandomCharacter{
    .key = SAVE_DATA::RANDOM_NEXT_CHARACTER,
    .write =
        [](UserData& user) {
            return std::string(user.randomNextCharacter ? enumName(*user.randomNextCharacter) : "");
        },
    .read =
        [](UserData& user, const std::string& text) {
            // Whenever the lookup yields CHAR_NON, the optional is emptied and false returned. A
            // failure here therefore clears the earlier value, unlike one in fromText().
            const auto id = enumFromName(text, CHAR_ID::CHAR_NON);
            user.randomNextCharacter = id == CHAR_ID::CHAR_NON ? std::nullopt : std::optional(id);
            return id != CHAR_ID::CHAR_NON;
        },
    .setAbsent = clear<&UserData::randomNextCharacter>};

// Goes one way only: the row names no read function, and `load` is off. Each mission becomes a
// small JSON text, and these are stored as a dictionary by character.
constexpr SaveRow characterMissions{
    .key = SAVE_DATA::MISSION_CHARACTER,
    .write =
        [](UserData& user) {
            std::map<CHAR_ID, std::string> texts;
            // A count of 3 on an open mission gives {"nowcount":3,"iscomplete":false}. The closing
            // brace comes with the last word.
            for (const auto& [id, mission] : user.characterMissionDictionary)
                texts[id] = "{\"nowcount\":" + std::to_string(mission.nowCount) +
                            ",\"iscomplete\":" + (mission.isComplete ? "true}" : "false}");
            return encodeCollection(texts);
        },
    .load = false};

constexpr SaveRow trophies{.key = SAVE_DATA::TROPY_COUNT,
                           .write = [](UserData&) { return toText(localPlayer().pvpFourTrophyCount); },
                           .read =
                               [](UserData&, const std::string& text) {
                                   PlayerInfo& player = localPlayer();
                                   const bool isCount = fromText(text, player.pvpFourTrophyCount);
                                   // One text sets two members, though only the first is ever
                                   // written out by this row. The copy is made even when the text
                                   // is no number, so the two are equal in either case.
                                   player.pvpFourTrophyCurrentCount = player.pvpFourTrophyCount;
                                   return isCount;
                               },
                           .fits = fits<&PlayerInfo::pvpFourTrophyCount>};

// The keyboard's codes have another class name in some saves, so an unchanged text is left as it came.
constexpr SaveRow keyboard{.key = SAVE_DATA::GOOGLE_PLAY_PC_KEY_SETTING,
                           .write = write<&UserData::googlePlayKeyDic>,
                           .read = read<&UserData::googlePlayKeyDic>,
                           .fits = fits<&UserData::googlePlayKeyDic>,
                           .setAbsent = [](UserData& user) {
                               using enum PC_KEY_ACTION;
                               // Emptied first, so that keys set earlier for other actions don't
                               // remain beside the six below.
                               user.googlePlayKeyDic.clear();
                               // The first pair is spelled out so that the compiler can deduce the
                               // type of the list; the bare braces after it are then converted to
                               // that type.
                               for (const auto& [action, key] : {std::pair{TURN1, KEY_CODE::A},
                                                                 {TURN2, KEY_CODE::S},
                                                                 {UP1, KEY_CODE::H},
                                                                 {UP2, KEY_CODE::J},
                                                                 {UP3, KEY_CODE::K},
                                                                 {UP4, KEY_CODE::L}})
                                   user.googlePlayKeyDic.set(action, key);
                           }};

// Calls nest from the inside out. For COIN_COUNT, row() makes the plain functions, purse() adds
// 100 as the absent value and 0 as the lower bound, and everyStart() sets writeBack last. A second
// template argument marks a member whose absent value isn't zero, such as -1 for lateDay or true
// for bMusic. The array is constexpr and so is ready before any code runs. Each key should have
// one row: of two with the same key, saveRow() would find only the first.
constexpr SaveRow rows[] = {
    everyStart(row<&UserData::selectedCharID>(SAVE_DATA::SELECTED_CHARACTER)),
    selectedPet,
    everyStart(row<&UserData::TotalScore>(SAVE_DATA::TOTAL_SCORE)),
    everyStart(row<&UserData::BestScore>(SAVE_DATA::BEST_SCORE)),
    everyStart(row<&UserData::PlayCount>(SAVE_DATA::PLAY_COUNT)),
    everyStart(row<&UserData::bMusic, true>(SAVE_DATA::IS_ON_BGM)),
    everyStart(row<&UserData::bSound, true>(SAVE_DATA::IS_ON_EFFECT)),
    everyStart(row<&UserData::bVibration, true>(SAVE_DATA::IS_ON_VIBRATOR)),
    everyStart(row<&UserData::bSwap, true>(SAVE_DATA::IS_ON_SWAP)),
    everyStart(purse<&UserData::coinCount, 100>(SAVE_DATA::COIN_COUNT)),
    everyStart(row<&UserData::coinIncentive>(SAVE_DATA::COIN_INCENTIVE)),
    everyStart(full<&UserData::iconDictionary>(SAVE_DATA::ICON_NEW)),
    everyStart(full<&UserData::charDictionary>(SAVE_DATA::USER_CHARACTER, ownFirstCharacters)),
    everyStart(full<&UserData::petDictionary>(SAVE_DATA::USER_PET, ownFirstPet)),
    row<&UserData::version>(SAVE_DATA::VERSION),
    notLoaded(row<&UserData::userLanguage>(SAVE_DATA::LANGUAGE_TYPE)),
    everyStart(full<&UserData::conditionDictionary>(SAVE_DATA::CONDITION)),
    everyStart(row<&UserData::lateWeek>(SAVE_DATA::LATE_WEEK)),
    everyStart(row<&UserData::lateDay, -1>(SAVE_DATA::LATE_DAY)),
    everyStart(row<&UserData::lateYear, -1>(SAVE_DATA::LATE_YEAR)),
    row<&UserData::selectedMapID>(SAVE_DATA::SELECTED_MAP),
    full<&UserData::mapDictionary>(SAVE_DATA::USER_MAP, ownFirstMap),
    row<&UserData::tapjoyIncentive>(SAVE_DATA::TAPJOY_INCENTIVE),
    row<&UserData::selectedModeID>(SAVE_DATA::SELECTED_MODE),
    row<&UserData::TimeScore>(SAVE_DATA::TIME_SCORE),
    row<&UserData::bestCharID, CHAR_ID::CHAR_NON>(SAVE_DATA::BEST_CHARACTER),
    everyStart(row<&UserData::WaveScore>(SAVE_DATA::WAVE_SCORE)),
    everyStart(row<&UserData::ThiefScore, 1>(SAVE_DATA::THIEF_SCORE)),
    inviteCode,
    everyStart(row<&UserData::VoltScore>(SAVE_DATA::VOLT_SCORE)),
    full<&UserData::bonusDictionary>(SAVE_DATA::BONUS_ITEM),
    playerRow<&PlayerInfo::name>(SAVE_DATA::PLAYER_NAME),
    playerRow<&PlayerInfo::winCount>(SAVE_DATA::WIN_COUNT),
    playerRow<&PlayerInfo::loseCount>(SAVE_DATA::LOSE_COUNT),
    purse<&UserData::pvpTicketCount, 20>(SAVE_DATA::PVP_TICKET),
    row<&UserData::saveVersion>(SAVE_DATA::SAVE_VERSION),
    notLoaded(playerRow<&PlayerInfo::userID>(SAVE_DATA::GPGS_USER_ID)),
    row<&UserData::isDailyComplete>(SAVE_DATA::IS_DAILY_COMPLETE),
    row<&UserData::dailyCount>(SAVE_DATA::DAILY_COUNT),
    row<&UserData::dailyCompleteDate>(SAVE_DATA::DAILY_COMPLETE_DATE),
    row<&UserData::dailyMissionDate>(SAVE_DATA::DAILY_MISSION_DATE),
    row<&UserData::isGetRewardVideo>(SAVE_DATA::IS_GET_VIDEO_REWARD),
    row<&UserData::videoRewardDate>(SAVE_DATA::VIDEO_REWARD_DATE),
    full<&UserData::charSkinSelectDictionary>(SAVE_DATA::SKIN_SELECT),
    full<&UserData::charSkinIsUnlockDictionary>(SAVE_DATA::SKIN_ISUNLOCK),
    purse<&UserData::gemCount>(SAVE_DATA::GEM_COUNT),
    full<&UserData::missionLevelDictionary>(SAVE_DATA::MISSION_LEVEL, startMissions),
    everyStart(row<&UserData::missionPvpCharacterID>(SAVE_DATA::MISSION_PVP_CHAR_ID)),
    everyStart(row<&UserData::missionTotalCharacterID>(SAVE_DATA::MISSION_TOTAL_CHAR_ID)),
    row<&UserData::valuepotionIncentive>(SAVE_DATA::VALUEPOTION_INCENTIVE),
    full<&UserData::onOffDictionary>(SAVE_DATA::ONOFF),
    notLoaded(row<&UserData::isShowFeaturedDictionary>(SAVE_DATA::IS_SHOW_FEATURED)),
    notLoaded(row<&UserData::featuredCountDictionary>(SAVE_DATA::FEATURED_COUNT)),
    full<&UserData::upgradeDictionary>(SAVE_DATA::UPGRADE_COUNT),
    everyStart(row<&UserData::HardScore>(SAVE_DATA::HARD_SCORE)),
    row<&UserData::attendDate>(SAVE_DATA::ATTEND_DATE),
    row<&UserData::attendCount>(SAVE_DATA::ATTEND_COUNT),
    row<&UserData::attendRewardCount>(SAVE_DATA::ATTEND_REWARD_COUNT),
    row<&UserData::dailyMissionDataList>(SAVE_DATA::MISSION_DAILY_COUNT),
    row<&UserData::isGetDailyMissionReward>(SAVE_DATA::MISSION_DAILY_IS_GET_REWARD),
    row<&UserData::missionDailyCompleteDate>(SAVE_DATA::MISSION_DAILY_COMPLETE_DATE),
    row<&UserData::missionDailyCompleteCount>(SAVE_DATA::MISSION_DAILY_COMPLETE_COUNT),
    row<&UserData::mysteryItemList>(SAVE_DATA::MYSTERY_ITEM_LIST),
    full<&UserData::charBestDictionary>(SAVE_DATA::CHARACTER_BEST_SCORE),
    row<&UserData::minScoreCount, 1>(SAVE_DATA::MIN_SCORE_COUNT),
    row<&UserData::weeklyMissionDataList>(SAVE_DATA::MISSION_WEEKLY),
    row<&UserData::weeklyMissionUpdateDate>(SAVE_DATA::MISSION_WEEKLY_UPDATE_DATE),
    row<&UserData::weeklyMissionIndex>(SAVE_DATA::MISSION_WEEKLY_REWARD_INDEX),
    purse<&UserData::weeklyItemCount>(SAVE_DATA::MISSION_WEEKLY_ITEM_COUNT),
    full<&UserData::isCompleteWeeklySet>(SAVE_DATA::MISSION_WEEKLY_COMPLETE),
    row<&UserData::missionWeeklyNowSet>(SAVE_DATA::MISSION_WEEKLY_NOW_SET),
    row<&UserData::nextWeeklyMissionDay>(SAVE_DATA::MISSION_WEEKLY_NEXT_DAY),
    row<&UserData::tipIndex>(SAVE_DATA::TIP_INDEX),
    row<&UserData::kiddingIndex>(SAVE_DATA::KIDDING_INDEX),
    row<&UserData::nextPopupRewardList>(SAVE_DATA::NEXT_POPUP_REWARD_LIST),
    row<&UserData::relayBest>(SAVE_DATA::RELAY_BEST),
    row<&UserData::uploadBestScore>(SAVE_DATA::UPLOAD_BEST_SCORE),
    row<&UserData::uploadTimeScore>(SAVE_DATA::UPLOAD_TIME_SCORE),
    row<&UserData::uploadThiefScore>(SAVE_DATA::UPLOAD_THIEF_SCORE),
    row<&UserData::uploadVoltScore>(SAVE_DATA::UPLOAD_VOLT_SCORE),
    row<&UserData::uploadWaveScore>(SAVE_DATA::UPLOAD_WAVE_SCORE),
    row<&UserData::uploadHardScore>(SAVE_DATA::UPLOAD_HARD_SCORE),
    row<&UserData::uploadRelayScore>(SAVE_DATA::UPLOAD_RELAY_SCORE),
    row<&UserData::videoUpdateDate>(SAVE_DATA::VIDEO_UPDATE_DATE),
    row<&UserData::showVideoCount>(SAVE_DATA::SHOW_VIDEO_COUNT),
    row<&UserData::attendSetCount>(SAVE_DATA::ATTEND_SET_COUNT),
    randomCharacters,
    row<&UserData::randomTotalCount>(SAVE_DATA::RANDOM_TOTAL_COUNT),
    nextRandomCharacter,
    row<&UserData::startTimeAdColony>(SAVE_DATA::VIDEO_START_TIME),
    row<&UserData::adColonyShowCount>(SAVE_DATA::ADCOLONY_SHOW_COUNT),
    characterMissions,
    row<&UserData::tutorialCount, -1>(SAVE_DATA::TUTORIAL_COUNT),
    row<&UserData::itemDictionary>(SAVE_DATA::USER_ITEM),
    row<&UserData::gachaItemList>(SAVE_DATA::GACHA_ITEM_LIST),
    row<&UserData::purchaseItemList>(SAVE_DATA::PURCHASE_ITEM),
    row<&UserData::beforeItem, -1>(SAVE_DATA::BEFORE_ITEM),
    full<&UserData::charTotalDictionary>(SAVE_DATA::CHARACTER_TOTAL_SCORE),
    full<&UserData::petSkinSelectDictionary>(SAVE_DATA::PET_SKIN_SELECT, choosePetSkins),
    row<&UserData::petExpItemDictionary>(SAVE_DATA::USER_PET_EXP_ITEM),
    row<&UserData::beforePetExpItem, -1>(SAVE_DATA::BEFORE_PET_EXP_ITEM),
    row<&UserData::accessDate>(SAVE_DATA::ACCESS_DATE),
    row<&UserData::updateAccessDate>(SAVE_DATA::UPDATE_ACCESS_DATE),
    row<&UserData::accrueCoin>(SAVE_DATA::ACCRUE_COIN),
    full<&UserData::integerDictionary>(SAVE_DATA::INTEGER),
    row<&UserData::dragonCharacterID, -1>(SAVE_DATA::DRAGON_CHARACTER),
    purse<&UserData::dragonEgg>(SAVE_DATA::DRAGON_EGG),
    row<&UserData::BattleScore>(SAVE_DATA::BATTLE_SCORE),
    row<&UserData::uploadBattleScore>(SAVE_DATA::UPLOAD_BATTLE_SCORE),
    full<&UserData::stageModeLevelDic>(SAVE_DATA::STAGE_MODE_LEVEL),
    row<&UserData::selectedStageLevel>(SAVE_DATA::SELECTED_STAGE_LEVEL),
    row<&UserData::uploadStageScore>(SAVE_DATA::UPLOAD_STAGE_SCORE),
    row<&UserData::StageScore>(SAVE_DATA::STAGE_SCORE),
    row<&UserData::uploadTorchScore>(SAVE_DATA::UPLOAD_TORCH_SCORE),
    row<&UserData::TorchScore>(SAVE_DATA::TORCH_SCORE),
    purse<&UserData::eventItemCount>(SAVE_DATA::EVENT_ITEM_COUNT),
    row<&UserData::favoriteList>(SAVE_DATA::FAVORITE),
    full<&UserData::statusDictionary>(SAVE_DATA::STATUS),
    row<&UserData::charTitleDictionary>(SAVE_DATA::CHAR_TITLE_CONDITION),
    row<&UserData::charTitleSelectDictionary>(SAVE_DATA::CHAR_TITLE_SELECT),
    row<&UserData::charTitleRewardDictionary>(SAVE_DATA::CHAR_TITLE_REWARD),
    row<&UserData::petLevelDictionary>(SAVE_DATA::PET_LEVEL),
    row<&UserData::dungeonCompletionDictionary>(SAVE_DATA::DUNGEON_COMPLETION),
    purse<&UserData::crystalCount>(SAVE_DATA::CRYSTAL_COUNT),
    row<&UserData::rizudoDictionary>(SAVE_DATA::USER_RIZUDO),
    row<&UserData::selectedRizudoID>(SAVE_DATA::SELECTED_RIZUDO),
    row<&UserData::furnitureDictionary>(SAVE_DATA::USER_FURNITURE),
    row<&UserData::furnitureSelectDictionary>(SAVE_DATA::SELECTED_FURNITURE),
    row<&UserData::eventItemDic>(SAVE_DATA::EVENT_DATA),
    row<&UserData::slotItemList>(SAVE_DATA::SLOT_ITEM_LIST),
    row<&UserData::startTimeSlot>(SAVE_DATA::SLOT_START_TIME),
    row<&UserData::emoticonDictionary>(SAVE_DATA::USER_EMOTICON),
    row<&UserData::emoticonSlotDictionary>(SAVE_DATA::USER_EMOTICON_SLOT),
    row<&UserData::teamExpDictionary>(SAVE_DATA::TEAM_EXP),
    row<&UserData::teamLevelDictionary>(SAVE_DATA::TEAM_LEVEL),
    row<&UserData::teamSlotDictionary>(SAVE_DATA::TEAM_SLOT),
    row<&UserData::teamBestDictionary>(SAVE_DATA::TEAM_BEST_SLOT),
    row<&UserData::TeamScore>(SAVE_DATA::TEAM_SCORE),
    row<&UserData::uploadTeamScore>(SAVE_DATA::UPLOAD_TEAM_SCORE),
    row<&UserData::eventRewardItemList>(SAVE_DATA::EVENT_REWARD_LIST),
    row<&UserData::ticketDic>(SAVE_DATA::TICKET_COUNT),
    row<&UserData::charNewDictionary>(SAVE_DATA::CHAR_NEW),
    row<&UserData::GlassScore>(SAVE_DATA::GLASS_SCORE),
    row<&UserData::uploadGlassScore>(SAVE_DATA::UPLOAD_GLASS_SCORE),
    row<&UserData::SpurtScore>(SAVE_DATA::SPURT_SCORE),
    row<&UserData::uploadSpurtScore>(SAVE_DATA::UPLOAD_SPURT_SCORE),
    row<&UserData::buttonSkinDictionary>(SAVE_DATA::USER_BUTTON_SKIN),
    row<&UserData::selectedButtonSkinID>(SAVE_DATA::SELECTED_BUTTON_SKIN),
    row<&UserData::eventIslandDic>(SAVE_DATA::EVENT_ISLAND),
    row<&UserData::episodeDataDic>(SAVE_DATA::EPISODE_DATA),
    row<&UserData::episodeByteDataDic>(SAVE_DATA::EPISODE_BYTE_DATA),
    row<&UserData::randomPetList>(SAVE_DATA::RANDOM_PET_LIST),
    row<&UserData::eventByteItemDic>(SAVE_DATA::EVENT_BYTE_DATA),
    row<&UserData::missionSetDataDic>(SAVE_DATA::MISSION_SET_DATA),
    row<&UserData::missionSetRewardDataDic>(SAVE_DATA::MISSION_SET_REWARD),
    row<&UserData::conversionEventDic>(SAVE_DATA::ANALYTICS_EVENT_DATA),
    row<&UserData::eventSeasonPatternList>(SAVE_DATA::EVENT_SEASON_PATTERN_DATA),
    row<&UserData::customCharacterUnlockDic>(SAVE_DATA::CUSTOM_CHARACTER_UNLOCK),
    row<&UserData::customCharacterDic>(SAVE_DATA::CUSTOM_CHARACTER),
    row<&UserData::randomCustomList>(SAVE_DATA::CUSTOM_RANDOM),
    row<&UserData::goldSlotList>(SAVE_DATA::GOLD_SLOT_LIST),
    row<&UserData::gemShopVideoStartTime>(SAVE_DATA::GEM_SHOP_VIDEO_START_TIME),
    row<&UserData::customPointRewardPatternList>(SAVE_DATA::CUSTOM_POINT_REWARD_PATTERN_DATA),
    row<&UserData::customVideoStartTime>(SAVE_DATA::CUSTOM_VIDEO_START_TIME),
    row<&UserData::customFavoriteDic>(SAVE_DATA::CUSTOM_FAVORITE),
    row<&UserData::limitedCouponList>(SAVE_DATA::LIMITED_COUPON_LIST),
    row<&UserData::eventNewschoolDialogList>(SAVE_DATA::EVENT_NEWSCHOOL_DIALOG_DATA),
    row<&UserData::eventChildrenCellDic>(SAVE_DATA::EVENT_CHILDREN_CELL_DATA),
    row<&UserData::eventStringDic>(SAVE_DATA::EVENT_STRING_ID),
    row<&UserData::petAwakenDic>(SAVE_DATA::PET_AWAKEN),
    row<&UserData::worldStageDic>(SAVE_DATA::WORLD_STAGE),
    row<&UserData::worldStageCloudDic>(SAVE_DATA::WORLD_CLOUD),
    row<&UserData::worldStageRewardDic>(SAVE_DATA::WORLD_REWARD),
    row<&UserData::worldStageTrophyDic>(SAVE_DATA::WORLD_TROPHY),
    row<&UserData::worldStageNewDic>(SAVE_DATA::WORLD_NEW),
    row<&UserData::crystalSlotItemList>(SAVE_DATA::CRYSTAL_SLOT_ITEM_LIST),
    row<&UserData::custompointSlotItemList>(SAVE_DATA::CUSTOMPOINT_SLOT_ITEM_LIST),
    trophies,
    playerRow<&PlayerInfo::pvpFourTrophyTopTier>(SAVE_DATA::TROPY_TOPTIER),
    row<&UserData::charTitleMissionDictionary>(SAVE_DATA::CHAR_TITLE_MISSION),
    row<&UserData::hiddenCustomBan>(SAVE_DATA::HIDDENCUSTOM_RANDOM),
    row<&UserData::adventureDataDic>(SAVE_DATA::ADVENTURE_DATA),
    row<&UserData::adventureByteDataDic>(SAVE_DATA::ADVENTURE_BYTE_DATA),
    row<&UserData::petCustomDic>(SAVE_DATA::PET_CUSTOM),
    row<&UserData::petCustomFavoriteDic>(SAVE_DATA::PET_CUSTOM_FAVORITE),
    row<&UserData::petCustomUnlockDic>(SAVE_DATA::PET_CUSTOM_UNLOCK),
    row<&UserData::petCustomBan>(SAVE_DATA::PET_CUSTOM_BAN),
    row<&UserData::petCustomVideoStartTime>(SAVE_DATA::PET_CUSTOM_VIDEO_START_TIME),
    keyboard,
};

}

// The span points at static storage and stays valid for the whole run. Rows with `load` off are
// included, so a caller that goes through them has to look at the flags itself.
std::span<const SaveRow> saveTable() { return rows; }

// Null when the key has no row, which a caller must check. A row that is found may still leave out
// single functions: inviteCode names no `fits`, and characterMissions no `read`.
const SaveRow* saveRow(SAVE_DATA key)
{
    const auto row = std::ranges::find(rows, key, &SaveRow::key);
    // The iterator of a plain array is a pointer, so the one found can be returned as it is.
    return row == std::end(rows) ? nullptr : row;
}
