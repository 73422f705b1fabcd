#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/buttons.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/notices/notices.h"

// Popups that say one thing and are closed with "OK".

namespace {
constexpr int attendanceOrder = 20; // attendance when it is due, then the weekly mission

// The picture goes about y = 110.
Layout announcement(const Layout& ui, Popup& popup, std::string_view title, std::string_view heading,
                    std::string_view words, std::string_view band = Kit::titleBand)
{
    const Layout window = titledWindow(ui, {620, 740}, title, {.band = band});
    window.label(heading, {0, -70}, within(Type::heading, {540, 50}));
    window.label(words, {0, -160}, within(Type::words, {540, 116}));
    confirmButton(window, {0, -282}, {280, 100}, [&popup] { popup.onSelectClose(); });
    return window;
}
}

bool NoticePopupManager::isDue()
{
    return isKorean() &&
           user().getIntegerCount(INTEGER_ID::NOTICE_UPDATE_DATE) < hub().getNowWeeklyMissionDay() - 1;
}

void NoticePopupManager::layout(Layout& ui)
{
    announcement(ui, *this, text("공지", "Notice"), text("오늘도 한 계단 더!", "One more stair today!"),
                 text("기록을 설정에서 저장해 두세요.\n언제든 다시 불러올 수 있어요.",
                      "Save your records in the settings.\nYou can load them again anytime."))
        .sprite("notice_town", {0, 140});
}

void NoticePopupManager::onSelectClose()
{
    user().setIntegerCount(INTEGER_ID::NOTICE_UPDATE_DATE, hub().getNowWeeklyMissionDay(), true);
    Popup::onSelectClose();
}

void SaveNoticePopup::layout(Layout& ui)
{
    announcement(ui, *this, text("저장 안내", "Saving"),
                 text("기록을 안전하게 지켜요", "Keep your records safe"),
                 text("설정에서 저장해 두면\n언제든 불러올 수 있어요.",
                      "Save them in the settings,\nand load them whenever you like."))
        .sprite("notice_cloud", {0, 140});
}

void SaveNoticePopup::onSelectClose()
{
    user().updateIconNew(ICON_ID::IS_SHOW_SAVE_NOTICE, true);
    Popup::onSelectClose();
    showStartUpPopups(attendanceOrder);
}

void GiftPopupManager::layout(Layout& ui)
{
    const Layout window = announcement(
        ui, *this, text("선물", "A Gift"), LanguageMgr::Instance()->getPetName(PET_ID::PET_DIARY),
        text("새 친구가 찾아왔어요!", "A new friend has come to you!"), Kit::titleBandRed);
    showcase(window, {0, 140}, {540, 312}, "teal");
    petFigure(window, PET_ID::PET_DIARY, {0, 40}, 3);
    unlockOpenSound();
}

void GiftPopupManager::onSelectClose()
{
    Popup::onSelectClose();
    showStartUpPopups(attendanceOrder);
}

void EventSalePopupManager::layout(Layout& ui)
{
    announcement(ui, *this, text("세일", "Sale"), text("할인 상품을 만나 보세요!", "Bargains are waiting!"),
                 text("상점에서 할인 표시가 붙은\n상품을 찾아보세요.",
                      "Look for the goods with\na sale tag in the shops."),
                 Kit::titleBandRed)
        .sprite("notice_sale", {0, 140});
}

void EventSalePopupManager::initEventSalePopup()
{
    if (user().getOnOff(ONOFF_ID::IS_NEW_EVENT_SALE)) return;
    user().updateOnOff(ONOFF_ID::IS_NEW_EVENT_SALE, true, false);
    user().addEventByteData(EVENT_BYTE_ID::EVENT_SALE_POPUP_SHOW_COUNT, 1);
    flushSave();
}

void showEventSalePopup()
{
    if (user().getEventByteData(EVENT_BYTE_ID::EVENT_SALE_POPUP_SHOW_COUNT) <= 2 &&
        !user().getOnOff(ONOFF_ID::IS_NEW_EVENT_SALE))
        openTemplate("UI/eventSalePopupPrefab");
}
