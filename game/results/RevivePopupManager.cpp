#include "game/results/RevivePopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/claims.h"
#include "game/kit/menus/purse_button.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/Setup.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/results/mode_records.h"
#include "game/results/revive_offers.h"
#include "game/results/unlocks/celebration.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

namespace {
constexpr float REVIVE_MAX_TIME = 8;
constexpr float flightSeconds = 0.5f; // of the angel, down and up again
constexpr std::string_view packageShop = "UI/packageShopPopupPrefab";

bool offersStarterPackage(const ReviveOffer& offer)
{
    return offer.mode == MODE_ID::NORMAL && !user().getOnOff(ONOFF_ID::IS_BUY_FREE_REVIVE) &&
           !user().getOnOff(ONOFF_ID::IS_STOP_WATCHING_PACKAGE_SHOP);
}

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

bool RevivePopupManager::isFree() const
{
    return offer->type == REVIVE_TYPE::NORMAL && user().getOnOff(ONOFF_ID::IS_BUY_FREE_REVIVE);
}

void RevivePopupManager::showRevivePopup(const ReviveOffer& given)
{
    offer = &given;
    object().add<PatientClock>();
    const bool isRechallenge = offer->type == REVIVE_TYPE::RELAY;
    const float lower = offer->price > 0 ? 0.0f : -55.0f; // a shorter window has less below
    const Layout ui(*this);
    const Layout paper = titledWindow(ui, {620, 860 + 2 * lower},
                                      isRechallenge ? text("다시 도전할까요?", "Try again?")
                                                    : text("이어서 할까요?", "Keep climbing?"),
                                      {.at = {0, 20 - lower}, .closes = false});
    popup = paper.root();
    const Layout window = paper.group("content", {0, lower});
    const Layout scene = window.group("scene", {0, 205});
    scene.sprite(offer->type == REVIVE_TYPE::NORMAL ? "ui_revive_bg" : "ui_revive2_bg", {});
    layoutStake(scene);
    window.sprite(Kit::progressFrame, {0, 0}, {546, 42});
    window.sprite(timeGuageBar, Kit::progressFillRed, {0, 0}, {546, 42});
    window.label(timeLabel, "8", {0, 0}, Type::onPicture);
    window.group(closeButton, "closeButton", {0, -345 - 2 * lower})
        .button(Kit::buttonGrey, {}, [this] { _closeRevivePopup(); },
                {.size = {240, 80}, .caption = text("포기", "Give up"), .captionSize = 28, .name = "giveUp"});
    closeButton->setActive(false);
    purseButton(paper, {212, 505 + lower}, offer->money, "reviveShop", [] {
        if (auto* shown = current()) shown->onSelectShop();
    });
    layoutChoices();
    if (offersStarterPackage(*offer)) layoutStarterPackage();

    // The angel lies outside the window, so that it stays when the window goes.
    const bool standsAside = offer->showsScore || offer->type == REVIVE_TYPE::ADVENTURE;
    const Vec2 place{standsAside ? -135.0f : 0.0f, 105};
    ui.group(reviveAnimation, "reviveAnimation", place + Vec2{0, 700});
    layoutAngel();
    reviveAnimation->setActive(false);
    world().tweens().move(*reviveAnimation, place, flightSeconds);
    after(flightSeconds, {this, [this] { popIn(*closeButton); }});
    settle();

    AdManager::getInstance()->isLoadedVideoAd(
        isRechallenge ? VIDEO_TYPE::rechallenge : VIDEO_TYPE::revive,
        {this, [this](bool isLoaded) { isLoaded ? showReviveVideo() : hideReviveVideo(); }});
    hearPhone("hideReviveVideo", {this, [this](const std::string&) { hideReviveVideo(); }});
}

// What is at stake: the stairs climbed and the record, or the hearts of an adventure.
void RevivePopupManager::layoutStake(const Layout& scene) const
{
    if (offer->type == REVIVE_TYPE::ADVENTURE) return layoutHearts(scene);
    if (!offer->showsScore) return;
    const ModeRecord& record = recordOf(offer->mode);
    scene.label(scoreText(record, record.reached()), {125, 30},
                {.size = 104, .outline = Type::ink, .outlineWidth = 7, .room = {260, 140}});
    scene.sprite(Kit::toast, {125, -62}, {250, 54});
    scene.label(text("최고 기록 ", "BEST ") + scoreText(record, user().*record.best), {125, -60},
                within(Type::onPicture, {220, 40}));
}

// The last full one breaks.
void RevivePopupManager::layoutHearts(const Layout& scene) const
{
    const int left = hub().adventureStageInfo.reviveCount, hearts = std::max(left, 3);
    for (int heart = 0; heart < hearts; ++heart) {
        const Vec2 at = gridCell(heart, 3, {84, 80}, {125, hearts > 3 ? 40.0f : 0.0f});
        if (heart == left - 1)
            clipSprite(scene, "ui_adventure_revive_count_fail", at);
        else
            scene.sprite(heart < left ? "ui_adventure_revive_count" : "ui_adventure_revive_count_off", at);
    }
    playSound("adventure/sound_adventure_revive");
}

void RevivePopupManager::layoutChoices()
{
    const Layout place = renewedGroup(Layout(*this, *popup->child("content")), choices, "choices");
    if (isFree()) {
        place.button(Kit::buttonGreen, {0, -160}, [this] { onSelectReviveButton(); },
                     {.size = {460, 150},
                      .caption = text("무료 부활", "Free revive"),
                      .captionSize = 44,
                      .name = "reviveFree",
                      .main = true});
        return;
    }
    videoButton = place
                      .button(Kit::buttonYellow, {0, -105}, [this] { onSelectShowVideo(); },
                              {.size = {460, 116},
                               .caption = text("무료로 이어하기", "Continue for free"),
                               .icon = Kit::video,
                               .captionSize = 36,
                               .name = "reviveVideo",
                               .main = true})
                      .object();
    videoButton->setActive(isVideoReady);
    if (offer->price > 0)
        priceButton(place, {offer->money, offer->price}, {0, -230}, [this] { onSelectUseMoney(); },
                    "revivePay", {300, 96});
}

void RevivePopupManager::layoutStarterPackage()
{
    const Layout place = Layout(*this).group(starterPackageButton, "starterPackage", {0, -760});
    Button& button = place.button(Kit::buttonPurple, {}, [this] { onSelectPackageButton(); },
                                  {.size = {600, 130}, .name = "starter"});
    const Layout face(*this, button.object());
    clipSprite(face, "ui_revive_push_starter", {-195, 8});
    face.label(text("스타터 패키지", "Starter Package"), {80, 30}, within(Type::number, {380, 48}));
    face.label(text("무한 모드 부활이 무료!", "Free revives in runs like this!"), {80, -14},
               within(Type::onPicture, {380, 36}));
    world().tweens().move(*starterPackageButton, {0, -520}, 0.4f);
}

void RevivePopupManager::layoutAngel()
{
    const std::string name = isFree()                             ? "free_angel"
                             : offer->type == REVIVE_TYPE::NORMAL ? "angel"
                                                                  : "babyangel";
    const Layout place = renewedGroup(Layout(*this, *reviveAnimation), angel, "angel");
    clipSprite(place, "revive_" + name + "_idle", {57, 15}).object().scale = {5.0f / 3, 5.0f / 3};
    world().tweens().move(*angel, {0, 16}, 0.8f, {.ease = Ease::InOut, .repeats = -1});
}

void RevivePopupManager::showReviveVideo()
{
    isVideoReady = true;
    if (videoButton) videoButton->setActive(true);
    reviveAnimation->setActive(true);
    report(REWARDED_VIDEO_STATE::rewarded_available, offer->type == REVIVE_TYPE::RELAY
                                                         ? REWARDED_VIDEO_TYPE::rechallenge
                                                         : REWARDED_VIDEO_TYPE::revive);
}

// Without a video, and with nothing to pay, there is nothing left to offer.
void RevivePopupManager::hideReviveVideo()
{
    if (offer->price == 0) return _closeRevivePopup();
    isVideoReady = false;
    if (videoButton) videoButton->setActive(false);
    reviveAnimation->setActive(true);
}

// Time stands still in a shop. What is returned goes on with whatever was bought there.
Callback<> RevivePopupManager::pauseForShop()
{
    _isPauseRevive = true;
    reviveAnimation->setActive(false);
    return {this, [this] {
                _isPauseRevive = false;
                reviveAnimation->setActive(true);
                layoutChoices();
                layoutAngel();
                if (starterPackageButton) starterPackageButton->setActive(offersStarterPackage(*offer));
            }};
}

void RevivePopupManager::onSelectShop()
{
    if (!_isReviveOutAnimation) showShopFor(offer->money, pauseForShop());
}

void RevivePopupManager::onSelectPackageButton()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    openTemplate(packageShop, {.id = number(PACKAGE_SHOP_ID::starter), .closed = pauseForShop()});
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
    if (!pay({offer->money, offer->price})) return onSelectShop();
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

// The window goes, light comes up, and the angel rises from the climber, who stands again.
void RevivePopupManager::reviveCharacter()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    _isReviveOutAnimation = true;
    popup->setActive(false);
    if (starterPackageButton) starterPackageButton->setActive(false);
    playSound("sound_revival");
    Tweens& tweens = world().tweens();
    Object& light = addRays(Layout(*this), {0, -40}, 200);
    tweens.scale(light, {5, 5}, flightSeconds);
    tweens.fade(light, 0, flightSeconds, {.ease = Ease::In});
    reviveAnimation->setActive(true);
    reviveAnimation->position = {0, -100};
    tweens.move(*reviveAnimation, {0, 800}, flightSeconds, {.ease = Ease::In});
    after(flightSeconds, {this, [this] {
                              object().destroy();
                              hub().GameManager->reviveCharacter();
                          }});
}

void RevivePopupManager::_closeRevivePopup()
{
    if (_isReviveOutAnimation || object().isDying()) return;
    object().destroy();
    hub().showResultPopup();
}

bool UserData::closeRevivePopup()
{
    RevivePopupManager* popup = RevivePopupManager::current();
    if (popup) popup->onSelectClose();
    return popup != nullptr;
}
