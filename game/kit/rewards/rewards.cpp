#include "game/kit/rewards.h"

#include "game/art/interface/names.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/kit/emoticons.h"
#include "game/kit/look.h"
#include "game/kit/parts.h"
#include "game/kit/price.h"
#include "game/kit/rewards/RewardManager.h"
#include "game/kit/templates.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"

namespace {
using enum MYSTERY_ITEM_TYPE;

LanguageMgr& language() { return *LanguageMgr::Instance(); }

template <MONEY_TYPE money> void giveMoney(const Reward& reward) { earnMoney(money, reward.count); }

// Tickets of the skins come one at a time, whatever the count says.
template <TICKET_ID ticket> void giveTicket(const Reward&) { user().addTicketCount(ticket, 1); }
template <TICKET_ID ticket> void giveTickets(const Reward& reward)
{
    user().addTicketCount(ticket, reward.count);
}
template <EVENT_ID event> void giveEvent(const Reward& reward) { user().addEventData(event, reward.count); }

void giveCharacter(const Reward& reward)
{
    hub().CharacterPath.at(reward.charID).isActive = true;
    user().updateCharUnlock(reward.charID, false);
}

// A skin brings its character along.
void giveSkin(const Reward& reward)
{
    hub().CharacterPath.at(reward.charID).skinList.at(static_cast<std::size_t>(reward.skinIndex)).isActive =
        true;
    if (!hub().getIsUnlockCharacter(reward.charID)) user().updateCharUnlock(reward.charID, false);
    user().updateSkinUnlock(reward.charID, reward.skinIndex, false);
}

void giveEmoticons(const Reward& reward)
{
    constexpr std::array<std::array<int, 3>, 3> sets{{{35, 36, 37}, {56, 57, 58}, {61, 59, 60}}};
    if (reward.skinIndex < 0 || reward.skinIndex >= std::ssize(sets)) return;
    for (const int emoticon : sets[static_cast<std::size_t>(reward.skinIndex)])
        user().updateUnlockEmoticon(EMOTICON_ID{emoticon}, false);
}

template <class Buff> void startBuff(Buff& buff, int times)
{
    constexpr float fiveMinutes = 300;
    buff.setBuff(fiveMinutes, times);
}

int skinOf(const Reward& reward) { return reward.type == SKIN ? reward.skinIndex : 0; }
std::string characterName(const Reward& reward)
{
    return language().getCharacterName(reward.charID, skinOf(reward));
}

std::string timesText(const Reward& reward) { return "x" + grouped(reward.count); }

std::string characterPicture(const Reward& reward)
{
    return hub().CharacterPath.at(reward.charID).look(skinOf(reward)).iconName();
}

template <class Slot> void addPart(const Reward& reward)
{
    grantPart(Slot{reward.skinIndex}, static_cast<std::uint8_t>(reward.count));
}

// Nothing for what is no part, such as the hair behind the head.
template <class Slot> std::string partPicture(const Reward& reward)
{
    const Slot slot{reward.skinIndex};
    const auto value = static_cast<std::uint8_t>(reward.count);
    return partKey(slot, value).empty() ? std::string() : partIcon(slot, value);
}

template <class Slot> std::string partWords(const Reward& reward)
{
    return partName(Slot{reward.skinIndex}, static_cast<std::uint8_t>(reward.count));
}

// Outside Korea a part of the character is called after its slot.
std::string characterPartWords(const Reward& reward)
{
    constexpr const char* slots[] = {"Skin", "Hair",      "Face", "Top",  "Pants",  "Shoes",
                                     "",     "Accessory", "Wing", "Best", "Effect", "Accessory"};
    if (partPicture<CUSTOM_ID>(reward).empty()) return {};
    return isKorean() ? partWords<CUSTOM_ID>(reward) : std::string("Custom ") + slots[reward.skinIndex];
}

std::string emoticonSetPicture(const Reward& reward)
{
    return reward.skinIndex == 1   ? "ui_comicbook_reward"
           : reward.skinIndex == 2 ? "ui_comicbook_reward2"
                                   : "ui_popup_reward_emoticon_tavrik";
}

std::string petName(const Reward& reward) { return language().getPetName(reward.petID); }

// How each kind looks, what it is called and what it changes in the profile.
struct RewardRow
{
    MYSTERY_ITEM_TYPE type;
    std::string_view picture;                           // unless the reward has one of its own:
    std::string (*ownPicture)(const Reward&) = nullptr; //
    std::string (*words)(const Reward&) = timesText;    // its amount or name
    void (*grant)(const Reward&) = nullptr;             // unset: whoever shows it has granted it
};

constexpr RewardRow rows[] = {
    {CHARACTER, "", characterPicture, characterName, giveCharacter},
    {PET, "", [](const Reward& reward) { return hub().PetPath.at(reward.petID).iconName; }, petName,
     [](const Reward& reward) { user().updatePetUnlock(reward.petID, false); }},
    {SKIN, "", characterPicture, characterName, giveSkin},
    {GOLD, Kit::coin, nullptr, timesText, giveMoney<MONEY_TYPE::GOLD>},
    {GEM, Kit::gem, nullptr, timesText, giveMoney<MONEY_TYPE::GEM>},
    {CRYSTAL, Kit::crystal, nullptr, timesText, giveMoney<MONEY_TYPE::CRYSTAL>},
    {ITEM, Kit::gift},
    {HIDDEN, Kit::gift},
    {PET_EXP_ITEM, Kit::gift},
    {PET_EXP_HIDDEN, Kit::gift},
    {MAP, "",
     [](const Reward& reward) { return "ui_background_icon_" + hub().MapPath.at(reward.mapID).name; },
     [](const Reward& reward) { return language().getMapName(reward.mapID); },
     [](const Reward& reward) {
         user().updateMapUnlock(reward.mapID, false);
         user().store(SAVE_DATA::USER_MAP);
     }},
    {COIN_BUFF, "ui_popup_coindouble", nullptr,
     [](const Reward& reward) { return text("5분간 코인 x", "5MIN COIN x") + std::to_string(reward.count); },
     [](const Reward& reward) { startBuff(hub().buffCoin, reward.count); }},
    {PET_BUFF, "ui_popup_petdouble", nullptr,
     [](const Reward& reward) {
         return text("5분간 펫 경험치 x", "5MIN PET EXP x") + std::to_string(reward.count);
     },
     [](const Reward& reward) { startBuff(hub().buffPet, reward.count); }},
    {SKIN_TICKET, "ui_item_ticket_skin", nullptr,
     [](const Reward&) { return std::string(text("무료 스킨 티켓", "Free Skin Ticket")); },
     giveTicket<TICKET_ID::SKIN>},
    {RIZUDO_TICKET, "ui_item_ticket_rizudo", nullptr,
     [](const Reward&) { return std::string(text("무료 계단스킨 티켓", "Free Rizudo Skin Ticket")); },
     giveTicket<TICKET_ID::RIZUDO_SKIN>},
    {BUTTON_TICKET, "ui_item_ticket_button", nullptr,
     [](const Reward&) { return std::string(text("무료 버튼스킨 티켓", "Free Button Skin Ticket")); },
     giveTicket<TICKET_ID::BUTTON_SKIN>},
    {EMOTICON_TICKET, "ui_item_ticket_emoticon", nullptr,
     [](const Reward&) { return std::string(text("무료 이모티콘 티켓", "Free Emoticon Ticket")); },
     giveTicket<TICKET_ID::EMOTICON>},
    {CUSTOM_TICKET, "ui_item_ticket_custom", nullptr,
     [](const Reward& reward) {
         return text("무료 커스텀 티켓 x ", "Free Custom Ticket x ") + std::to_string(reward.count);
     },
     giveTickets<TICKET_ID::CUSTOM>},
    {VIDEOPASS_TICKET, "ui_item_ticket_videopass", nullptr,
     [](const Reward& reward) {
         return text("광고 패스 티켓 x", "Video Pass Ticket x ") + std::to_string(reward.count);
     },
     giveTickets<TICKET_ID::VIDEOPASS>},
    {EVENT_PIECE, "",
     [](const Reward& reward) {
         return "ui_event_popup_item_" + std::to_string(reward.count == 1 ? 3 : reward.count == 2 ? 1 : 2);
     },
     [](const Reward& reward) {
         return std::string(reward.count == 1   ? "두꺼비 모형 조각"
                            : reward.count == 2 ? "왕비의 비녀 조각"
                                                : "임금님의 옥쇄 조각");
     },
     [](const Reward&) { user().addEventData(EVENT_ID::EVENT_PIECE_COUNT, 1); }},
    {EVENT_ITEM, "ui_event_boardgame2023_book", nullptr,
     [](const Reward& reward) { return "코믹북 " + std::to_string(reward.count) + "권"; },
     giveEvent<EVENT_ID::EVENT_BOARDGAME2023_BOOK>},
    {EVENT_CHUSEOK_ITEM, "reward_brush_painting", nullptr,
     [](const Reward&) { return std::string("붓 그림"); },
     [](const Reward&) { user().addEventByteData(EVENT_BYTE_ID::EVENT_CHUSEOK2021_REWARD_RATE, 1); }},
    {RIZUDO_SKIN, "",
     [](const Reward& reward) {
         return "ui_rizudo_icon_" + hub().RizudoPath.at(RIZUDO_ID{reward.count}).name;
     },
     [](const Reward& reward) { return language().getRizudoName(RIZUDO_ID{reward.count}); },
     [](const Reward& reward) { user().updateRizudoUnlock(RIZUDO_ID{reward.count}, false); }},
    {BUTTON_SKIN, "",
     [](const Reward& reward) {
         return "ui_button_skin_icon_" + hub().ButtonSkinPath.at(BUTTON_SKIN_ID{reward.count}).name;
     },
     [](const Reward& reward) { return language().getButtonSkinName(BUTTON_SKIN_ID{reward.count}); },
     [](const Reward& reward) { user().updateButtonSkinUnlock(BUTTON_SKIN_ID{reward.count}, false); }},
    {CUSTOM_POINT, "ui_custompoint", nullptr, timesText,
     [](const Reward& reward) { user().addIntegerCount(INTEGER_ID::CUSTOM_POINT, reward.count, false); }},
    {ADVENTURE_DIAMOND, "ui_adventure_diamond", nullptr, timesText,
     [](const Reward& reward) {
         user().addAdventureData(ADVENTURE_DATA_ID::ADVENTURE_DIAMOND, reward.count);
     }},
    {EMOTICON, "", [](const Reward& reward) { return emoticonIcon(EMOTICON_ID{reward.skinIndex}); },
     [](const Reward& reward) { return language().getEmoticonName(EMOTICON_ID{reward.skinIndex}); },
     [](const Reward& reward) { user().updateUnlockEmoticon(EMOTICON_ID{reward.skinIndex}, false); }},
    {EVENT_SET, "", emoticonSetPicture,
     [](const Reward&) { return std::string(text("이모티콘 세트", "Emoticon Set")); }, giveEmoticons},
    {CUSTOM_CHARACTER, "", partPicture<CUSTOM_ID>, characterPartWords, addPart<CUSTOM_ID>},
    {PET_CUSTOM, "", partPicture<PET_CUSTOM_ID>, partWords<PET_CUSTOM_ID>, addPart<PET_CUSTOM_ID>},
};
static_assert(std::size(rows) == 30, "every kind of reward has a row");

const RewardRow& rowOf(MYSTERY_ITEM_TYPE type) { return *std::ranges::find(rows, type, &RewardRow::type); }
}

bool isOwned(const Reward& reward)
{
    const auto part = static_cast<std::uint8_t>(reward.count);
    switch (reward.type) {
    case CHARACTER:
        return hub().getIsUnlockCharacter(reward.charID);
    case SKIN:
        return hub().getIsUnlockSkin(reward.charID, reward.skinIndex);
    case PET:
        return hub().getIsUnlockPet(reward.petID);
    case MAP:
        return hub().getIsUnlockMap(reward.mapID);
    case RIZUDO_SKIN:
        return hub().getIsUnlockRizudoSkin(RIZUDO_ID{reward.count});
    case BUTTON_SKIN:
        return hub().getIsUnlockButtonSkin(BUTTON_SKIN_ID{reward.count});
    case EMOTICON:
        return user().getIsUnlockEmoticon(EMOTICON_ID{reward.skinIndex});
    case CUSTOM_CHARACTER:
        return user().getIsUnlockCustomCharacter(CUSTOM_ID{reward.skinIndex}, part);
    case PET_CUSTOM:
        return user().getIsUnlockPetCustom(PET_CUSTOM_ID{reward.skinIndex}, part);
    default:
        return false;
    }
}

bool isAmount(const Reward& reward)
{
    constexpr MYSTERY_ITEM_TYPE amounts[] = {
        GOLD, GEM, CRYSTAL, CUSTOM_POINT, CUSTOM_TICKET, VIDEOPASS_TICKET, EVENT_ITEM, ADVENTURE_DIAMOND};
    return std::ranges::count(amounts, reward.type) > 0;
}

void grantReward(const Reward& reward) { grantRewards({reward}); }

void grantRewards(const std::vector<Reward>& rewards)
{
    for (const Reward& reward : rewards)
        if (const RewardRow& row = rowOf(reward.type); row.grant) row.grant(reward);
    SaveData::Instance()->updateSaveData();
}

void showRewardPanel(const Reward& reward, Callback<> closePanel)
{
    showRewardPanel(std::vector{reward}, std::move(closePanel));
}

void showRewardPanel(std::vector<Reward> rewards, Callback<> closePanel)
{
    grantRewards(rewards);
    showRewards(std::move(rewards), std::move(closePanel));
}

void showRewards(std::vector<Reward> rewards, Callback<> closed)
{
    if (rewards.empty()) return closed.answer();
    const Reward first = rewards.front();
    rewards.erase(rewards.begin());
    showReward(first, {}, {&uiRoot(), [rest = std::move(rewards), closed] { showRewards(rest, closed); }});
}

void showReward(const Reward& reward, const RewardLook& look, Callback<> closed)
{
    instantiate<RewardManager>("UI/rewardUIPrefab").showRewardPopup(reward, look, std::move(closed));
}

std::string rewardPicture(const Reward& reward)
{
    const RewardRow& row = rowOf(reward.type);
    return row.ownPicture ? row.ownPicture(reward) : std::string(row.picture);
}

std::string rewardText(const Reward& reward) { return rowOf(reward.type).words(reward); }

std::string heapPicture(const Reward& reward, int size, bool isLarge)
{
    constexpr std::pair<MYSTERY_ITEM_TYPE, const char*> heaps[] = {
        {GOLD, "heap_coin"}, {GEM, "heap_gem"}, {CRYSTAL, "heap_crystal"}, {CUSTOM_POINT, "heap_point"}};
    for (const auto& [type, name] : heaps)
        if (type == reward.type) return name + std::to_string(size) + (isLarge ? "_large" : "_small");
    return rewardPicture(reward);
}
