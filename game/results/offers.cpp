#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/feature.h"
#include "game/kit/showcase.h"
#include "game/kit/stair_event.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/run/GameMgr.h"

// What a result offers beside the score.

namespace {
// Offers come when their video has loaded and go when they were used.
class OfferRow : public Component
{
public:
    void lateFrame() override
    {
        const auto isSeen = [](const auto& place) {
            return place->isActive() && std::ranges::any_of(place->children(), &Object::isActive);
        };
        const auto places = object().children();
        float x = -static_cast<float>(std::ranges::count_if(places, isSeen) - 1) * step / 2;
        for (const auto& place : places)
            if (isSeen(place)) place->position.x = std::exchange(x, x + step);
    }

private:
    static constexpr float step = 176;
};
}

// The bonus stage is all about coins, and a video doubles them.
void ResultPopupManager::_updateResultBonus(const Layout& all)
{
    const Layout window = titledWindow(all, {640, 620}, text("보너스 스테이지", "Bonus Stage"),
                                       {.band = Kit::titleBandYellow, .at = {0, 210}, .closes = false});
    const int coins = hub().bonusInfo.coinCount;
    showcase(window, {0, 132}, {558, 246});
    window.group("treasure", {0, 130}).root().add<ClipPlayer>().play("result_coin_heap");
    const Ref<Label> label = countingNumber(window, coins, {0, -55}, 110);
    const auto doubled = [coins, label] {
        grantReward(Reward::coins(coins));
        if (label) label->setText(grouped(2 * coins));
    };
    offerVideo(window, {0, -205},
               {.video = VIDEO_TYPE::bonus,
                .reportedAs = REWARDED_VIDEO_TYPE::bonus_double,
                .caption = text("코인 2배 받기", "Double coins"),
                .size = {400, 110}},
               {&user(), doubled});
}

// Five letters open the bonus stage.
void ResultPopupManager::_updateBonusPanel(const Layout& row)
{
    constexpr Vec2 aboveStair{0, 145}; // where the pictures hang, since they are made for the stairs
    bool isComplete = true;
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>()) {
        const Vec2 at{-248 + static_cast<float>(number(letter)) * 78, 0};
        row.sprite(Kit::windowList, at, {74, 78});
        if (user().bonusDictionary.get(letter)) {
            const std::string clip = "coin_" + std::string{"bonus"[number(letter)]} + "_turn";
            row.group("letter", at - aboveStair).root().add<ClipPlayer>().play(clip);
        } else {
            row.label(enumName(letter), at, {.size = 40, .color = rgb(0xd2b48c)});
            isComplete = false;
        }
    }
    const auto start = [] {
        if (!hub().isLoading) hub().GameManager->onBonusButtonTouch();
    };
    Button& bonus = row.button(Kit::buttonYellow, {200, 0}, start,
                               {.size = {172, 88}, .caption = text("보너스", "BONUS"), .name = "bonus"});
    bonus.setUsable(isComplete);
    bonus.object().setActive(!isComplete); // one that opens comes with the buttons below
}

void ResultPopupManager::layoutOffers(const Layout& all, float y)
{
    const Layout row = all.group("offers", {0, y});
    row.root().add<OfferRow>();
    for (const ResultOfferRow* offer : orderedRows(&Feature::offers)) offer->show(row.group("offer"));
    if (eventItem > 0) layoutEventItems(row.group("eventItemPanel"));
}

// A video multiplies by two to five what the run has brought for the opened event.
void ResultPopupManager::layoutEventItems(const Layout& place)
{
    place.sprite(Kit::windowCell, {}, {170, 150});
    place.sprite(eventCurrency().icon(), {-40, 38});
    place.label(eventItemLabel, std::to_string(eventItem), {38, 38}, within(Type::heading, {70, 44}));
    place.label(eventItemMultipleLabel, "", {0, -28}, Type::number);
    Button& video = place.button(Kit::buttonYellow, {0, -30}, {},
                                 {.size = {140, 66}, .icon = Kit::video, .name = "eventItemVideo"});
    const auto multiply = [result = Ref(*this), items = eventItem,
                           &currency = eventCurrency()](bool isComplete) {
        if (!isComplete) return;
        const int multiple = World::current().random.range(2, 6);
        currency.add(items * (multiple - 1));
        flushSave();
        if (result) result->setEventItemMultiple(items * multiple, multiple);
    };
    video.onClick = {
        &video, [multiply] {
            AdManager::getInstance()->showVideoAd(VIDEO_TYPE::event_result_item_double, {&user(), multiply});
        }};
    needVideo(video, VIDEO_TYPE::event_result_item_double);
}

void ResultPopupManager::setEventItemMultiple(int reward, int multiple)
{
    if (!eventItemLabel) return;
    eventItemLabel->setText(grouped(reward));
    eventItemMultipleLabel->setText("x" + std::to_string(multiple));
    if (Object* video = panel->child("eventItemVideo")) video->setActive(false);
}
