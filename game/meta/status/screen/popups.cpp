#include "game/meta/status/screen/popups.h"

#include "game/core/GameData.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/showcase.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/status/screen/parts.h"

#include <cstdio>

namespace status {
namespace {

std::string recordText(STATUS_TYPE type, int record)
{
    if (type != STATUS_TYPE::MODE_TIME) return grouped(record);
    char time[24];
    std::snprintf(time, sizeof time, "%02d.%02d", record / 100, record % 100);
    return time;
}

std::string meaningOf(STATUS_TYPE type)
{
    using enum STATUS_TYPE;
    if (type == MEDAL) return text("캐릭터 메달", "Character medals");
    if (type == PET) return text("진화를 마친 펫", "Fully evolved pets");
    if (type == TOTAL) return text("지금까지 오른 계단", "All stairs climbed");
    if (type == BEST) return text("무한 모드 최고 기록", "Best score");
    if (type == PVP) return text("1:1 대전 승리", "One-on-one wins");
    if (type == RANDOM) return text("모은 랜덤 캐릭터", "Random characters");
    return LanguageMgr::Instance()->getModeName(modeOf(type));
}

}

void StatusInfoPopupManager::initStatusInfoPopup(STATUS_TYPE statusType)
{
    _statusType = statusType;
    const Layout window =
        titledWindow(Layout(*this), {620, 940}, text("등급 정보", "Rating"), {.at = {0, 40}});
    layoutRecord(window.group("record", {0, 305}));

    window.label(text("등급", "Level"), {-165, 182}, Type::small);
    window.label(text("조건", "Goal"), {35, 182}, Type::small);
    window.label(text("점수", "Points"), {205, 182}, Type::small);
    const int reached = StatusData::levelOf(statusType);
    for (int level = 1; level <= StatusData::MAX_STATUS_LEVEL; ++level) {
        const Vec2 at{0, 204 - 84 * static_cast<float>(level)};
        layoutLevel(window.group("level" + std::to_string(level), at), level, level == reached);
    }

    window.button(playButton, Kit::buttonGreen, {0, -535}, [this] { onSelectPlayButton(); },
                  {.size = {300, 100}, .caption = text("도전하기", "Play"), .name = "playMode"});
    playButton->object().setActive(false);
}

// Only a mode can be played from here.
void StatusInfoPopupManager::completeOpenPopup()
{
    playButton->object().setActive(modeOf(_statusType) != MODE_ID::NORMAL);
}

void StatusInfoPopupManager::layoutRecord(const Layout& ui) const
{
    ui.sprite(Kit::windowList, {}, {550, 180});
    if (_statusType == STATUS_TYPE::MEDAL) {
        ui.sprite(iconOf(_statusType), {-215, 0});
        ui.label(meaningOf(_statusType), {50, 60}, within(Type::words, {400, 36}));
        return medalCounts(ui, {50, -20}, 82);
    }
    ui.sprite(iconOf(_statusType), {-170, 0}).object().scale = {2, 2};
    ui.label(meaningOf(_statusType), {90, 45}, within(Type::words, {320, 40}));
    LabelLook large = within(Type::number, {320, 80});
    large.size = 60;
    ui.label(recordText(_statusType, StatusData::recordOf(_statusType)), {90, -22}, large).object().name =
        "score";
}

void StatusInfoPopupManager::layoutLevel(const Layout& row, int level, bool isReached) const
{
    using enum MEDAL_TYPE;
    constexpr MEDAL_TYPE medals[] = {SILVER, GOLD, GOLD, DIAMOND, DIAMOND, RAINBOW, EMPEROR};
    row.sprite(isReached ? Kit::windowCellOn : Kit::windowCell, {}, {550, 80});
    row.sprite(StatusData::getStatusStarFileName(level), {-165, 4});
    if (_statusType == STATUS_TYPE::MEDAL) row.sprite(hub().getMedalIconName(medals[level - 1]), {-35, 4});
    if (_statusType == STATUS_TYPE::PET) row.sprite(Kit::crown, {-35, 4});
    row.label(recordText(_statusType, StatusData::getStatusCondition(_statusType, level - 1)), {35, 4},
              Type::heading);
    row.label(grouped(StatusData::getStatusPoint(_statusType, level)), {205, 4}, Type::number);
    if (isReached) loopedSprite(row.group("marker", {-275, 4}), "ui_status_rating_select", 6, 0.1f, {});
}

// Whatever led here gives way to the list of modes. Their screen, which can be opened from it, begins with
// this one.
void StatusInfoPopupManager::onSelectPlayButton()
{
    const auto open = hub().popupUIList;
    for (auto popup = open.rbegin(); popup != open.rend(); ++popup)
        if (*popup) (*popup)->onSelectClose();
    hub().statusModeID = modeOf(_statusType);
    openTemplate("UI/selectModeUIPrefab");
    AnalyticsEventManager::getInstance()->sendTouch(ANALYTICS_EVENT_TOUCH_ID::mode);
}

void StatusTierInfoPopupManager::layout(Layout& ui)
{
    const int own = ownTier();
    const Layout window = titledWindow(ui, {620, 1000}, text("티어 정보", "Tiers"));
    window.sprite(Kit::shine, {-150, 335}, {230, 230});
    window.sprite(tierIcon(own), {-150, 335});
    window.label(tierTitle(own), {110, 362}, within(Type::heading, {300, 50}));
    window.label(grouped(StatusData::getStatusScorePoint()) + text("점", " points"), {110, 310}, Type::words);
    scrollGrid(window, {0, -115}, {.view = {550, 690}, .spacing = {530, 112}}, StatusData::tierCount,
               [own](const Layout& row, int index) {
                   row.sprite(index + 1 == own ? Kit::windowCellOn : Kit::windowCell, {}, {516, 106});
                   fittedSprite(row, tierIcon(index + 1), {-190, 4}, {110, 90});
                   row.label("Lv." + std::to_string(index + 1), {10, 26},
                             within(Type::small, {250, 30}, Align::Left));
                   row.label(tierTitle(index + 1), {10, -10}, within(Type::words, {250, 40}, Align::Left));
                   row.label(grouped(StatusData::getTierPoint(index)), {195, 4}, Type::number);
               })
        .scrollTo(own - 1);
}

void StatusCharacterPopupManager::initStatusCharacterPopup(STATUS_CHARACTER_TYPE characterType,
                                                           Callback<> onSelectClose)
{
    closed = std::move(onSelectClose);
    const STATUS_TYPE type = statusTypeOf(characterType);
    const Layout window = titledWindow(Layout(*this), {600, 620}, meaningOf(type));
    showcase(window, {0, 68}, {522, 360}, "blue");
    Object& trophy = window.sprite(trophyOf(type), {0, 70}).object();
    trophy.name = "trophy";
    trophy.scale = {2.5f, 2.5f};
    window.sprite(Kit::windowList, {0, -195}, {520, 140});
    if (type == STATUS_TYPE::MEDAL)
        medalCounts(window, {0, -195}, 98);
    else
        amount(window.group("count"), type == STATUS_TYPE::PET ? Kit::crown : Kit::character,
               StatusData::recordOf(type), {0, -195});
}

}
