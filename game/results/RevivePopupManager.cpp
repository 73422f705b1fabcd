#include "game/results/RevivePopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/AdManager.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/platform/Setup.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/results/mode_records.h"
#include "game/results/revive_offers.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

namespace {
constexpr float REVIVE_MAX_TIME = 8;

void report(REWARDED_VIDEO_STATE state, REWARDED_VIDEO_TYPE type)
{
    AnalyticsEventManager::getInstance()->sendRewardedVideoData(state, type);
}
}

RevivePopupManager* RevivePopupManager::current()
{
    auto* popup = World::current().screen().getBelow<RevivePopupManager>();
    return popup && !popup->object().isDying() ? popup : nullptr;
}

void RevivePopupManager::showRevivePopup(const ReviveOffer& given)
{
    offer = &given;
    const bool isFree =
        offer->type == REVIVE_TYPE::NORMAL && UserData::Instance()->getOnOff(ONOFF_ID::IS_BUY_FREE_REVIVE);
    Layout ui(*this);
    const Layout window = titledWindow(ui, {620, 860}, text("이어서 할까요?", "Keep climbing?"),
                                       {.at = {0, 20}, .closes = false});
    popup = window.root();
    const GameData& hub = *GameData::Instance();
    window.sprite(Kit::shine, {0, 225}, {330, 330}).object().alpha = 0.8f;
    characterFigure(window, hub.SelectCharacter, hub.CharacterPath.at(hub.SelectCharacter).selectedSkinIndex,
                    {0, 162}, 1.6f);
    if (offer->showsScore) layoutScore(window, 92);
    window.sprite(Kit::progressFrame, {0, -20}, {500, 42});
    window.sprite(timeGuageBar, Kit::progressFillRed, {0, -20}, {500, 42});
    window.label(timeLabel, "8", {0, -20}, Type::onPicture);
    layoutChoices(window, isFree);
}

// What is at stake: the stairs climbed, beside the record.
void RevivePopupManager::layoutScore(const Layout& window, float y) const
{
    const ModeRecord& record = currentRecord();
    const int best = UserData::Instance()->*record.best, reached = record.reached();
    window.label(scoreText(record, reached), {0, y}, {.size = 64, .outline = Type::ink, .outlineWidth = 5});
    window.label(text("최고 기록 ", "BEST ") + scoreText(record, best), {0, y - 52},
                 within(Type::words, {520, 36}));
}

void RevivePopupManager::layoutChoices(const Layout& window, bool isFree)
{
    if (isFree)
        window.button(Kit::buttonGreen, {0, -130}, [this] { onSelectReviveButton(); },
                      {.size = {460, 116},
                       .caption = text("무료 부활", "Free revive"),
                       .name = "reviveFree",
                       .main = true});
    else {
        Button& video = window.button(Kit::buttonYellow, {0, -130}, [this] { onSelectShowVideo(); },
                                      {.size = {460, 116},
                                       .caption = text("무료로 이어하기", "Continue free"),
                                       .icon = Kit::video,
                                       .captionSize = 36,
                                       .name = "reviveVideo",
                                       .main = true});
        videoButton = video.object();
        videoButton->setActive(false);
        if (offer->price > 0)
            priceButton(window, {offer->money, offer->price}, {0, -250}, [this] { onSelectUseMoney(); },
                        "revivePay", {300, 96});
        hearPhone("hideReviveVideo", {this, [this](const std::string&) {
                                          videoButton->setActive(false);
                                          completeLoadVideo(false);
                                      }});
        AdManager::getInstance()->isLoadedVideoAd(
            offer->video, {this, [this](bool isLoaded) { completeLoadVideo(isLoaded); }});
    }
    window.label(missingLabel, "", {0, -315}, within(Type::small, {520, 30}));
    window.button(
        Kit::buttonGrey, {0, -365}, [this] { _closeRevivePopup(); },
        {.size = {240, 76}, .caption = text("포기", "Give up"), .captionSize = 26, .name = "giveUp"});
}

// Without a video, and with nothing to pay, there is nothing left to offer.
void RevivePopupManager::completeLoadVideo(bool isLoaded)
{
    if (isLoaded) {
        videoButton->setActive(true);
        report(REWARDED_VIDEO_STATE::rewarded_available, offer->reportedAs);
    } else if (offer->price == 0)
        _closeRevivePopup();
}

void RevivePopupManager::frame()
{
    if (_isPauseRevive || _isReviveOutAnimation || !offer) return;
    _reviveTime = std::min(REVIVE_MAX_TIME, _reviveTime + world().time.delta);
    timeGuageBar->setFill(1 - _reviveTime / REVIVE_MAX_TIME);
    timeLabel->setText(static_cast<int>(std::ceil(REVIVE_MAX_TIME - _reviveTime)));
    if (_reviveTime >= REVIVE_MAX_TIME) _closeRevivePopup();
}

void RevivePopupManager::onSelectUseMoney()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    if (!pay({offer->money, offer->price})) {
        missingLabel->setText(offer->money == MONEY_TYPE::GEM ? text("보석이 부족해요", "Not enough gems")
                                                              : text("코인이 부족해요", "Not enough coins"));
        return;
    }
    SaveData::Instance()->updateSaveData();
    reviveCharacter();
}

// The profile owns the answer. Without its video the run is over, which the profile sees to.
void RevivePopupManager::onSelectShowVideo()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    _isPauseRevive = true;
    const auto answered = [reportedAs = offer->reportedAs](bool isWatched) {
        if (auto* popup = isWatched ? current() : nullptr) popup->reviveCharacter();
        report(isWatched ? REWARDED_VIDEO_STATE::rewarded_completed : REWARDED_VIDEO_STATE::rewarded_failed,
               reportedAs);
    };
    AdManager::getInstance()->showVideoAd(offer->video, {UserData::Instance(), answered},
                                          {this, [this] { _isPauseRevive = false; }});
    report(REWARDED_VIDEO_STATE::rewarded_opt_in, offer->reportedAs);
}

// An angel's moment: the window goes, light comes up, and the climber stands again.
void RevivePopupManager::reviveCharacter()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    _isReviveOutAnimation = true;
    popup->setActive(false);
    playSound("sound_revival");
    Layout ui(*this);
    Sprite& light = ui.sprite(Kit::shine, {0, -40}, {200, 200});
    world().tweens().scale(light.object(), {5, 5}, 0.5f);
    world().tweens().fade(light.object(), 0, 0.5f, {.ease = Ease::In});
    after(0.5f, {this, [this] {
                     object().destroy();
                     GameData::Instance()->GameManager->reviveCharacter();
                 }});
}

void RevivePopupManager::_closeRevivePopup()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    object().destroy();
    GameData::Instance()->showResultPopup();
}

bool UserData::closeRevivePopup()
{
    RevivePopupManager* popup = RevivePopupManager::current();
    if (popup) popup->onSelectClose();
    return popup != nullptr;
}
