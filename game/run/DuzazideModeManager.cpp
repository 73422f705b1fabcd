/*
 * Builds the row of elevator offers shown before a run. updateDuzazideMode decides whether a video
 * matters and calls showOffers at once, then again when the answer about the video arrives. Each
 * showOffers call throws the old row away and chooses anew from the records, the rules and the
 * NEXT_ELEVATOR item; showOffer draws one card, whose press calls a touch handler of the GameMgr.
 */
#include "game/run/DuzazideModeManager.h"

#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace {
enum class Cost { Money, Video, Nothing };

struct Offer
{
    GAME_ITEM item;
    int stairs;
    // The handler is called on whichever GameManager the hub holds at the moment of the press.
    void (GameMgr::*ride)();
    std::string_view name; // of its button
    Cost cost = Cost::Money;
};

constexpr Offer low{GAME_ITEM::ELEVATOR, HubConstants::ELEVATOR_MAX_COUNT, &GameMgr::onDashButtonTouch,
                    "elevator"};
constexpr Offer high{GAME_ITEM::ELEVATOR_HIGH, HubConstants::ELEVATOR_HIGH_MAX_COUNT,
                     &GameMgr::onDashHighButtonTouch, "elevatorHigh"};
constexpr Offer veryHigh{GAME_ITEM::ELEVATOR_VERYHIGH, HubConstants::ELEVATOR_VERYHIGH_MAX_COUNT,
                         &GameMgr::onDashVeryhighButtonTouch, "elevatorVeryhigh"};
// Same item and stairs as veryHigh, but with its own handler and cost, so a veteran can be shown
// both side by side.
constexpr Offer veryHighVideo{GAME_ITEM::ELEVATOR_VERYHIGH, HubConstants::ELEVATOR_VERYHIGH_MAX_COUNT,
                              &GameMgr::onDashVeryhighVideoButtonTouch, "elevatorVideo", Cost::Video};

constexpr Vec2 card{190, 150};

void showOffer(const Layout& ui, const Offer& offer, Vec2 at)
{
    const GameItemInfo& cost = hub().gameItemInfoDic.at(offer.item);
    const Price price{cost.moneyType, cost.price};
    // Only the colour depends on this. A grey card keeps its handler, so its press reaches the
    // GameMgr as well.
    const bool canPay = offer.cost != Cost::Money || isAffordable(price);
    Button& button = ui.button(canPay ? Kit::buttonBlue : Kit::buttonGrey, at,
                               [ride = offer.ride] { ((*hub().GameManager).*ride)(); },
                               {.size = card, .name = offer.name});
    const Layout on(button, button.object());
    on.sprite(Kit::elevator, {-48, 36});
    on.label("+" + std::to_string(offer.stairs), {26, 36}, within(Type::number, {100, 50}));
    if (offer.cost == Cost::Money) {
        amount(on, moneyIcon(price), price.amount, {0, -28});
        return;
    }
    if (offer.cost == Cost::Video) on.sprite(Kit::video, {-48, -28});
    // Moved to the right to make room for the video icon, or centred when the ride costs nothing.
    on.label(text("무료", "FREE"), {offer.cost == Cost::Video ? 26.0f : 0.0f, -28}, Type::number);
}

// Who has climbed that far with this character is offered the very high elevator instead of the low one.
bool isVeteran()
{
    // Goes by the best of the selected character, while the low and high offers go by the user's
    // BestScore.
    return UserData::Instance()->charBestDictionary.get(hub().SelectCharacter) >=
           hub().ELEVATOR_VERYHIGH_MIN_CONDITION;
}
}

void DuzazideModeManager::created() { hub().GameManager->gameItemBg = object(); }

// An offer that depends on a video waits for the answer whether there is one.
void DuzazideModeManager::updateDuzazideMode()
{
    hub().useGameItemList.clear();
    if (GuageBar2) GuageBar2->object().setActive(false);
    object().setActive(true);

    const int price = hub().gameItemInfoDic.at(GAME_ITEM::ELEVATOR).price;
    // True for someone who has earned the low elevator, holds no free one and cannot pay: if the
    // price were 100, 99 coins would do and 100 would not.
    const bool lacksLowRide = user().BestScore >= GameData::ELEVATOR_MIN_CONDITION &&
                              !user().getOnOff(ONOFF_ID::NEXT_ELEVATOR) && user().coinCount < price;
    // Missing counts as an answer, so the offers that need no video appear at once.
    if (!currentRules().elevators || !(lacksLowRide || isVeteran())) return showOffers(Video::Missing);
    // Drawn before the question is put, so that the answer, however quickly it comes, replaces
    // this row and not the other way round.
    showOffers(Video::Asked);
    AdManager::getInstance()->isLoadedVideoAd(
        isVeteran() ? VIDEO_TYPE::veryhigh_elevetor : VIDEO_TYPE::elevator,
        {this, [this](bool isLoaded) { showOffers(isLoaded ? Video::Loaded : Video::Missing); }});
}

void DuzazideModeManager::showOffers(Video video)
{
    const bool isAnswered = video != Video::Asked, isVideoLoaded = video == Video::Loaded;
    const UserData& user = *UserData::Instance();
    if (offers) offers->destroy();
    // Cleared because the returns below may leave without a new row.
    offers = {};
    hub().isActiveElevatorVideoAd = false;
    if (!currentRules().elevators || !hub().GameManager->isActiveTutorial) return;

    std::vector<Offer> shown;
    // Held back until the answer is known, because the same card may ask for coins or for a video.
    if (isAnswered && !isVeteran() && user.BestScore >= hub().ELEVATOR_MIN_CONDITION) {
        // Pushed as a copy, so the changes of cost below leave the constant alone.
        shown.push_back(low);
        hub().isActiveElevatorVideoAd = isVideoLoaded;
        if (isVideoLoaded) {
            shown.back().cost = Cost::Video;
            AnalyticsEventManager::getInstance()->sendRewardedVideoData(
                REWARDED_VIDEO_STATE::rewarded_available, REWARDED_VIDEO_TYPE::elevator);
        }
        // Comes last, so a free ride overrides both the price and the video.
        if (user.getOnOff(ONOFF_ID::NEXT_ELEVATOR)) shown.back().cost = Cost::Nothing;
    }
    // Depends on no video, so it is there even while the answer is awaited.
    if (user.BestScore >= hub().ELEVATOR_HIGH_MIN_CONDITION) shown.push_back(high);
    if (isVeteran() && isAnswered) shown.push_back(veryHigh);
    if (isVeteran() && isVideoLoaded) shown.push_back(veryHighVideo);
    if (shown.empty()) return;

    offers = object().addChild("offers");
    const int count = static_cast<int>(shown.size());
    // Cells are 204 apart: 190 for the card and 14 between cards.
    for (int index = 0; index < count; ++index)
        showOffer({*this, *offers}, shown[static_cast<std::size_t>(index)],
                  gridCell(index, count, {card.x + 14, 0}));
}
