#include "game/platform/partners/OfferwallPopupManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/rays.h"
#include "game/kit/rewards.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/ConnectPanel.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

void OfferwallPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {620, 780}, text("무료 크리스탈", "Free Crystals"), {.band = Kit::titleBandPurple});
    window.sprite(Kit::windowDark, {0, 165}, {540, 290});
    turningRays(window, {0, 165}, {.size = 270, .seconds = 30, .real = true});
    window.sprite("ui_offerwall_crystals", {0, 165});
    window.label(
        text("미션을 완료하고\n크리스탈을 받아 가세요!", "Complete offers\nand collect your crystals!"),
        {0, -40}, within(Type::words, {540, 90}));
    listRow(window, {0, -145}, {540, 90}, Kit::crystal, text("지금까지 받은 수", "Earned so far"))
        .label(crystalTotalLabel, "", {-85, 0}, within(Type::heading, {170, 50}, Align::Right));
    buttonRow(window, {0, -285}, 540,
              {{.caption = text("미션 보기", "See offers"),
                .clicked = [this] { ShowNstationOfferwall(); },
                .picture = Kit::buttonBlue,
                .name = "offers"},
               {.caption = text("보상 받기", "Collect"),
                .clicked = [this] { onSelectNstationGetPoint(); },
                .name = "collect",
                .main = true}});
    initOfferwallPopup();
}

void OfferwallPopupManager::initOfferwallPopup()
{
    crystalTotalLabel->setText(grouped(user().getIntegerCount(INTEGER_ID::OFFERWALL_TOTAL_CRYSTAL)));
}

void OfferwallPopupManager::shown()
{
    Popup::shown();
    Instance = this;
}

void OfferwallPopupManager::hidden()
{
    Popup::hidden();
    Instance = nullptr;
    if (GameData::Instance()) endWait();
}

void OfferwallPopupManager::onSelectClose()
{
    if (!connectPanel) Popup::onSelectClose();
}

void OfferwallPopupManager::ShowNstationOfferwall()
{
    AndroidPluginManager::GetInstance()->AndroidShowNstationOfferwall(deviceIdentifier());
}

void OfferwallPopupManager::onSelectNstationGetPoint()
{
    constexpr float longestWait = 20;
    if (connectPanel) return;
    hub().isLoading = true;
    connectPanel = instantiate<ConnectPanel>("connectPanel", object()).object();
    patience = afterReal(longestWait, {this, [this] { OfferwallErrorMessage("timeout"); }});
    AndroidPluginManager::GetInstance()->AndroidNstationGetPoint(deviceIdentifier());
}

void OfferwallPopupManager::UpdateOfferwallPoint(int point)
{
    constexpr int mostPoints = 10'000'000;
    if (point > mostPoints) return OfferwallErrorMessage(std::to_string(point));
    endWait();
    const int paid = user().getIntegerCount(INTEGER_ID::OFFERWALL_TOTAL_CRYSTAL);
    if (point <= paid)
        return AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(
            text("획득 완료된 보상이 없습니다.\n받은 혜택을 확인해 주세요.",
                 "No reward has been earned.\nPlease check your offers."));
    user().addIntegerCount(INTEGER_ID::OFFERWALL_TOTAL_CRYSTAL, point - paid, false);
    showRewardPanel({.type = MYSTERY_ITEM_TYPE::CRYSTAL, .count = point - paid});
    initOfferwallPopup();
}

void OfferwallPopupManager::OfferwallErrorMessage(const std::string& error)
{
    endWait();
    AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(
        text("보상 받기에 실패 했습니다.\n error : ", "The reward couldn't be fetched.\n error : ") + error);
}

void OfferwallPopupManager::endWait()
{
    if (!connectPanel) return;
    stop(patience);
    hub().isLoading = false;
    std::exchange(connectPanel, nullptr)->destroy();
}
