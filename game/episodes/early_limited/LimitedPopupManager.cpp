#include "game/episodes/early_limited/LimitedPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/daily_plays.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/run/borrowed_run.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace early_limited {
namespace {

constexpr int MAX_LIMITED_CHALLENGE_COUNT = 10;
constexpr Currency items{EVENT_ID::LIMITED_ITEM_COUNT, "icon_limited_item"};
constexpr DailyPlays plays{.counter = EVENT_ID::LIMITED_CHALLENGE_COUNT,
                           .most = MAX_LIMITED_CHALLENGE_COUNT,
                           .video = VIDEO_TYPE::limited_charge,
                           .recharged = 5};

constexpr LimitedRewardInfo regularOffers[] = {{Reward::character(CHAR_ID::CHAR_SCHOOLNURSE), 2500},
                                               {Reward::character(CHAR_ID::CHAR_ATHLETICTEACHER), 2000},
                                               {Reward::pet(PET_ID::PET_GLOBE), 1500},
                                               {Reward::stairs(RIZUDO_ID::BAG), 1500},
                                               {Reward::buttons(BUTTON_SKIN_ID::BLACKBOARD), 1000},
                                               {Reward::map(MAP_ID::MAP_CLASSROOM), 3500}};
constexpr LimitedRewardInfo specialOffers[] = {{Reward::character(CHAR_ID::CHAR_BOYHERO), 2000, true},
                                               {Reward::pet(PET_ID::PET_COOKIE), 1600, true}};

struct Kind
{
    MYSTERY_ITEM_TYPE type;
    UNLOCK_REWARD_TYPE unlock;
    const char *korean, *english;
    int (*idOf)(const Reward& goods);
};
// clang-format off
constexpr Kind kinds[] = {
    {MYSTERY_ITEM_TYPE::CHARACTER, UNLOCK_REWARD_TYPE::CHARACTER, "캐릭터", "Character", [](const Reward& goods) { return number(goods.charID); }},
    {MYSTERY_ITEM_TYPE::PET, UNLOCK_REWARD_TYPE::PET, "펫", "Pet", [](const Reward& goods) { return number(goods.petID); }},
    {MYSTERY_ITEM_TYPE::MAP, UNLOCK_REWARD_TYPE::MAP, "배경", "Map", [](const Reward& goods) { return number(goods.mapID); }},
    {MYSTERY_ITEM_TYPE::RIZUDO_SKIN, UNLOCK_REWARD_TYPE::RIZUDO, "계단", "Stairs", [](const Reward& goods) { return goods.count; }},
    {MYSTERY_ITEM_TYPE::BUTTON_SKIN, UNLOCK_REWARD_TYPE::BUTTON, "버튼", "Buttons", [](const Reward& goods) { return goods.count; }}};
// clang-format on

const Kind& kindOf(const Reward& goods) { return *std::ranges::find(kinds, goods.type, &Kind::type); }

bool isSold(const LimitedRewardInfo& offer) { return isOwned(offer.goods); }

// A special offer takes the place of the first sold one of its kind.
std::vector<LimitedRewardInfo> presentOffers()
{
    std::vector<LimitedRewardInfo> offers(std::begin(regularOffers), std::end(regularOffers));
    for (const LimitedRewardInfo& special : specialOffers) {
        const auto place = std::ranges::find_if(offers, [&special](const LimitedRewardInfo& offer) {
            return offer.goods.type == special.goods.type && isSold(offer);
        });
        if (place != offers.end() && !isSold(special)) *place = special;
    }
    return offers;
}

}

void LimitedPopupManager::initLimitedPopup()
{
    const bool isComplete =
        std::ranges::all_of(regularOffers, isSold) && std::ranges::all_of(specialOffers, isSold);
    const Layout window = titledWindow(Layout(*this), {640, 940}, text("한정 모드", "Limited Mode"));
    const Layout view = window.group("view", {0, 230});
    view.sprite("ui_limited_school", {});
    characterFigure(view, CHAR_ID::CHAR_SCHOOLNURSE, 0, {200, -150}, 1);
    characterFigure(view, CHAR_ID::CHAR_ATHLETICTEACHER, 0, {110, -150}, 1);
    currencyBar(view, {-50, 125}, {items});
    window.label(text("계단에서 아이템을 모아\n한정 보상과 바꿔 보세요!",
                      "Collect items on the stairs\nand trade them for rewards!"),
                 {0, 0}, within(Type::words, {560, 90}));
    if (isComplete)
        completeBadge(window, {0, -130});
    else
        buttonRow(window, {0, -125}, 400,
                  {{text("보상", "Rewards"), [this] { onSelectRewardButton(); }, Kit::buttonYellow, Kit::gift,
                    "rewards"}});
    dailyPlayButton(window, {0, -300}, plays, [this] { onSelectStartButton(); },
                    {.isAllowed = [isComplete] { return !isComplete; },
                     .offersVideo = [isComplete] { return !isComplete; }});
    window.label(text("도전 횟수는 내일 초기화됩니다.", "Challenge count will be reset tomorrow."), {0, -400},
                 within(Type::small, {560, 34}));
}

void LimitedPopupManager::onSelectRewardButton()
{
    instantiate<LimitedRewardPopupManager>(shopPath, object()).bought = {this, [this] { onSelectClose(); }};
}

// It is a run of whichever episode was the last, whose result spends the play.
void LimitedPopupManager::onSelectStartButton()
{
    if (isRunStarting()) return;
    onSelectClose();
    hub().isLimitedChallenge = true;
    startBorrowedRun({.mode = MODE_ID::LIMITED_MODE, .map = MAP_ID::MAP_ISLAND});
}

void LimitedRewardPopupManager::layout(Layout& ui)
{
    offers = presentOffers();
    const Layout window =
        titledWindow(ui, {650, 1080}, text("한정 보상", "Limited Rewards"), {.band = Kit::titleBandYellow});
    const Layout view = window.group("gate", {0, 300});
    view.sprite("ui_limited_school", {});
    gateAnimation = view.sprite("ui_limitedreward_open", {0, -96}).object().add<ClipPlayer>();
    currencyBar(view, {-50, 125}, {items});
    window.group(shelf, "shelf");
    _onSelectCell({});
}

void LimitedRewardPopupManager::_runOpenAnimation()
{
    setBusy(true);
    playSound("sound_limited_reward");
    const Callback<> whenShut{this, [this] { setBusy(false); }};
    gateAnimation->play("ui_limitedreward_open", {this, [this, whenShut] {
                                                      gateAnimation->play("ui_limitedreward_close", whenShut);
                                                  }});
}

void LimitedRewardPopupManager::_onSelectCell(std::optional<std::size_t> index)
{
    const Layout ui = renewedGroup(Layout(*this, *shelf), cells, "cells");
    grid(ui, static_cast<int>(offers.size()), 3, {194, 236}, {0, 0},
         [this, index](const Layout& place, int cell) {
             layoutCell(place, static_cast<std::size_t>(cell), index == static_cast<std::size_t>(cell));
         });
    ui.button(Kit::buttonGreen, {0, -440}, [this, index] { onSelectReward(offers.at(index.value())); },
              {.size = {320, 104}, .caption = text("받기", "Get"), .captionSize = 38, .name = "get"})
        .setUsable(index && isAffordable({items, offers[*index].price}));
}

void LimitedRewardPopupManager::layoutCell(const Layout& place, std::size_t index, bool isSelected)
{
    const LimitedRewardInfo& offer = offers[index];
    const auto pressed = [this, index] {
        if (!isSold(offers[index])) _onSelectCell(index);
    };
    const std::string_view paper = isSelected      ? Kit::windowCellOn
                                   : isSold(offer) ? Kit::windowCellOff
                                                   : Kit::windowCell;
    const std::string name = "offer" + std::to_string(index);
    const Layout cell(*this, place.button(paper, {}, pressed, {.size = {186, 226}, .name = name}).object());
    const Kind& kind = kindOf(offer.goods);
    cell.label(text(kind.korean, kind.english), {0, 82}, within(Type::small, {160, 32}));
    fittedSprite(cell, rewardPicture(offer.goods), {0, 6}, {120, 110});
    fittedSprite(cell, items.icon(), {-48, -78}, {44, 44});
    cell.label(grouped(offer.price), {24, -78}, within(Type::onPicture, {100, 36}));
    if (offer.isSpecial) cell.sprite(Kit::star, {66, 40});
    if (isSold(offer)) cell.sprite(Kit::checkOn, {50, -24});
}

// Granting writes the payment too.
void LimitedRewardPopupManager::onSelectReward(const LimitedRewardInfo& offer)
{
    if (isSold(offer) || !pay({items, offer.price})) return;
    onSelectClose();
    bought.answer();
    const Kind& kind = kindOf(offer.goods);
    showUnlockRewardPopup(kind.unlock, kind.idOf(offer.goods), 0, false);
}

}
