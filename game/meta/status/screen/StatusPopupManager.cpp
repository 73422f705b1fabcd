/*
 * Shows the player's records in a popup with three tabs: a status page of level cells, and two
 * rankings of characters by best score and by total. initStatusPopup builds the tabs and the paper
 * once; _activeTap then replaces only the page on that paper. The status page shows either the
 * cells of the modes or a lock, depending on the total score. The rankings come from
 * initStatusBestPopup, a free function that needs only a layout and the kind of ranking.
 */
#include "game/meta/status/screen/StatusPopupManager.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/menus.h"
#include "game/kit/photo/StatusHomeSharePopupManager.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/status/screen/popups.h"
#include "game/profile/UserData.h"

namespace status {
namespace {

constexpr int generalCells = 6, modeCells = 12; // the last two modes earn no points and have no cell
constexpr Vec2 cellSpacing{212, 116};

// Mode cells follow the general ones in STATUS_TYPE, so cell 0 is the type with the value 6.
STATUS_TYPE modeAt(int index) { return static_cast<STATUS_TYPE>(generalCells + index); }

// A time is written as short as it goes: 12.34, 12.3, 12.
std::string cellText(STATUS_TYPE type)
{
    const int record = StatusData::recordOf(type);
    if (type != STATUS_TYPE::MODE_TIME) return grouped(record);
    // The record counts hundredths. 1234 gives 12, then .3, then 4; 1230 stops at 12.3 and 1200 at
    // 12. For 1205 the tenths digit is written although it is 0, which makes 12.05 and not 12.5.
    std::string time = std::to_string(record / 100);
    if (record % 100 != 0) time += "." + std::to_string(record / 10 % 10);
    if (record % 10 != 0) time += std::to_string(record % 10);
    return time;
}

// Stands in for the mode grid: the same modes as grey icons that can't be touched, and a gauge of
// how far the total score has come.
void layoutModeLock(const Layout& ui)
{
    ui.sprite(Kit::windowDark, {}, {630, 456});
    grid(ui, modeCells, 6, {96, 96}, {0, 150},
         [](const Layout& cell, int index) { cell.sprite(iconOf(modeAt(index)), {}).grey = true; });
    ui.sprite(Kit::lock, {0, -40});
    ui.label(text("계단을 더 오르면 모드가 열려요", "Climb more stairs to open the modes"), {0, -100},
             within(Type::onPicture, {560, 40}));
    countGauge(ui, {0, -160}, 460).set(user().TotalScore, GameData::MODE_UNLOCK_COUNT);
}

}

void StatusPopupManager::initStatusPopup(STATUS_TAP statusTap, Callback<> onSelectClose)
{
    closed = std::move(onSelectClose);
    // Only the first opening sets the flag and refreshes the menus; later ones find it set and
    // skip both.
    if (!user().getOnOff(ONOFF_ID::IS_NEW_STATUS)) {
        user().updateOnOff(ONOFF_ID::IS_NEW_STATUS, true, true);
        refreshMenus();
    }

    const Layout ui(*this);
    ui.shade(0.85f);
    const Layout top = ui.group(topUI, "topUI");
    // Tab indexes start at 0 and STATUS_TAP at 1, hence the - 1 for the starting tab and the + 1
    // in the callback: index 1 is BEST.
    tabBar(top, {0, 470}, 640,
           {{text("내 정보", "Status"), "statusTab"},
            {text("최고 기록", "Best"), "bestTab"},
            {text("누적", "Total"), "totalTab"}},
           static_cast<int>(statusTap) - 1,
           [this](int index) { _activeTap(static_cast<STATUS_TAP>(index + 1)); });
    top.button(Kit::buttonBlue, {-220, 575}, [this] { onShareButton(); },
               {.size = {220, 88}, .caption = text("공유", "Share"), .icon = Kit::share, .name = "share"});
    top.button(Kit::buttonClose, {295, 575}, [this] { this->onSelectClose(); },
               {.size = {84, 90}, .name = "close"});
    ui.group(paper, "paper", {0, -95}).window(Kit::window, {700, 1070});
    // Needs paper, on which the page is laid. It draws only if _selectedStatusTap doesn't already
    // hold this tab.
    _activeTap(statusTap);
    AnalyticsEventManager::getInstance()->sendTouch(ANALYTICS_EVENT_TOUCH_ID::status);
}

void StatusPopupManager::_activeTap(STATUS_TAP tap)
{
    // Stores the new tab and compares the old one in a single step. Touching the open tab again
    // returns here and leaves its page alone.
    if (std::exchange(_selectedStatusTap, tap) == tap) return;
    const Layout ui = renewedGroup(Layout(*this, *paper), page, "page");
    if (tap == STATUS_TAP::STATUS)
        layoutStatus(ui);
    else
        initStatusBestPopup(ui, tap == STATUS_TAP::BEST ? STATUS_BEST_TYPE::BEST : STATUS_BEST_TYPE::TOTAL);
}

void StatusPopupManager::layoutStatus(const Layout& ui)
{
    const int tier = ownTier();
    ui.sprite("ui_status_banner", {0, 420});
    ui.sprite(tierIcon(tier), {-210, 420});
    ui.label("Lv." + std::to_string(tier), {45, 455}, Type::onPicture);
    ui.label(tierTitle(tier), {45, 405}, within(Type::title, {310, 56})).object().name = "statusLabel";
    ui.button(Kit::buttonYellow, {258, 418},
              [this] { instantiate<StatusTierInfoPopupManager>("UI/statusTierInfoUIPrefab", object()); },
              {.size = {80, 84}, .icon = Kit::list, .name = "tiers"});
    medalCounts(ui, {0, 278}, 102, true);

    grid(ui, generalCells, 3, cellSpacing, {0, 164},
         [this](const Layout& cell, int index) { layoutCell(cell, static_cast<STATUS_TYPE>(index)); });
    ui.sprite(Kit::divider, {0, -24}, {620, 6});
    // A score equal to MODE_UNLOCK_COUNT already opens the modes; one less shows the lock and
    // skips the grid below.
    if (user().TotalScore < GameData::MODE_UNLOCK_COUNT)
        return layoutModeLock(ui.group("modeLock", {0, -268}));
    grid(ui, modeCells, 3, cellSpacing, {0, -96},
         [this](const Layout& cell, int index) { layoutCell(cell, modeAt(index)); });
}

void StatusPopupManager::layoutCell(const Layout& ui, STATUS_TYPE type)
{
    const int level = StatusData::levelOf(type);
    const bool isMax = level >= StatusData::MAX_STATUS_LEVEL;
    const auto showInfo = [this, type] {
        instantiate<StatusInfoPopupManager>("UI/statusInfoUIPrefab", object()).initStatusInfoPopup(type);
    };
    Button& button = ui.button(isMax ? Kit::windowCellOn : Kit::windowCell, {}, showInfo,
                               {.size = {208, 112}, .name = StatusData::getStatusIconName(type) + "Status"});
    // Rooted in the button, so the icon, stars and texts belong to what is touched.
    const Layout cell(*this, button.object());
    cell.sprite(iconOf(type), {-64, 12});
    cell.sprite(StatusData::getStatusStarFileName(level), {34, -28}, {120, 36});
    // Medals have no single number to show here, so their name moves down from 36 to 20 to fill
    // the gap.
    const bool hasCount = type != STATUS_TYPE::MEDAL;
    cell.label(nameOf(type), {36, hasCount ? 36.0f : 20.0f}, within(Type::small, {124, 30}));
    if (hasCount)
        cell.label(cellText(type), {36, 6}, within({.size = 28, .color = Type::ink}, {124, 36}))
            .object()
            .name = "score";
    if (isMax) cell.label("MAX", {-64, -30}, {.size = 22, .color = rgb(0xffdc40), .outline = Type::ink});
}

void StatusPopupManager::onShareButton()
{
    const SHARE_TYPE type = _selectedStatusTap == STATUS_TAP::BEST    ? SHARE_TYPE::BEST
                            : _selectedStatusTap == STATUS_TAP::TOTAL ? SHARE_TYPE::TOTAL
                                                                      : SHARE_TYPE::STATUS;
    // Takes the tabs and buttons out of the picture; they come back when the closed callback runs.
    topUI->setActive(false);
    photograph(*this, {.type = type, .closed = {this, [this] { topUI->setActive(true); }}});
}

void initStatusBestPopup(const Layout& ui, STATUS_BEST_TYPE bestType)
{
    std::vector<Place> places = ranking(bestType);
    // Drops characters of the unlock type CHAR_PET before places are given out, so those behind
    // them move up. A character that CharacterPath doesn't know stays in the list.
    std::erase_if(places, [](const Place& place) {
        const CharacterAniInfo* character = hub().CharacterPath.find(place.charID);
        return character && character->unlockType == UNLOCK_TYPE::CHAR_PET;
    });

    ui.sprite("ui_status_podium", {0, 255});
    ui.label(bestType == STATUS_BEST_TYPE::BEST ? text("캐릭터별 최고 기록", "BEST SCORES")
                                                : text("캐릭터별 누적 계단", "TOTAL STAIRS"),
             {0, 455}, Type::title);
    constexpr Vec2 steps[] = {{0, 195}, {-192, 153}, {192, 126}}; // their upper edges
    // Shows 11 places at most: 3 on the podium and 8 in two columns. Index 3 takes cell 0 of that
    // grid and is labelled 4. A shorter ranking just leaves places out.
    for (std::size_t index = 0; index < std::min<std::size_t>(places.size(), 11); ++index) {
        const bool isOnPodium = index < std::size(steps);
        const Vec2 at =
            isOnPodium ? steps[index] : gridCell(static_cast<int>(index) - 3, 2, {318, 124}, {0, -66});
        const Layout place = ui.group("place" + std::to_string(index + 1), at);
        const std::string score = grouped(places[index].score);
        if (isOnPodium) {
            characterIcon(place, places[index].charID, {0, 75}, 150);
            place.label(score, {0, -36}, within(Type::number, {170, 46}));
        } else {
            place.sprite(Kit::windowList, {}, {310, 116});
            place.label(std::to_string(index + 1) + ".", {-118, 0}, Type::words);
            characterIcon(place, places[index].charID, {-48, 0}, 84);
            place.label(score, {72, 0}, within(Type::heading, {140, 46}));
        }
    }
}

}
