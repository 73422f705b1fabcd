/*
 * Fills three popups that only inform: a locked mode, the heading of a kind of achievements, and
 * the list of medals. The first two get their content from an init call made after they are
 * created, while the medal list builds itself in layout and reads its rows from the medals table.
 */
#include "game/results/unlocks/notices.h"

#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/unlocks/celebration.h"
#include "game/results/unlocks/medals.h"

void UnlockPopupManager::initUnlockPopup(Callback<> completeClosePopup)
{
    closed = std::move(completeClosePopup);
    const Layout window = titledWindow(Layout(*this), {590, 760}, text("모드 잠김", "Mode Locked"));
    layoutTheatre(window, {0, 120}).sprite("ui_unlock_lock", {0, 80});
    window.label(text("아직 잠겨 있는 모드예요.\n계단을 더 올라 보세요!",
                      "This mode is still locked.\nKeep climbing!"),
                 {0, -145}, within(Type::words, {500, 90}));
    okButton(window, {0, -275}, [this] { onSelectClose(); });
}

void UnlockPopupManager::onSelectClose()
{
    // Passes the close on only while the popup counts as opened, so a press at another moment does
    // nothing.
    if (isOpened()) Popup::onSelectClose();
}

void AchievePopupManager::initAchievePopup(ACHIEVE_TYPE achieveType)
{
    const char* title = achieveType == ACHIEVE_TYPE::PVP ? text("PVP 업적", "PVP Achievements")
                                                         : text("누적 업적", "Total Achievements");
    const Layout window = titledWindow(Layout(*this), {590, 640}, title, {.closes = false});
    layoutTheatre(window, {0, 60}).sprite("unlock_cup", {0, 85});
    okButton(window, {0, -220}, [this] { onSelectClose(); });
}

void MedalInfoPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {620, 1040}, text("메달 안내", "Medals"));
    window.label(text("캐릭터의 무한 모드 최고 기록에 따라\n메달을 받아요.",
                      "Each character earns a medal\nfor its best in Duzazide Mode."),
                 {0, 410}, within(Type::words, {540, 80}));
    // The exchange hands out the old height and lowers y for the next row: 300, 182, 64 and so on,
    // down to -408 for the seventh. A cell is 110 high, which leaves a gap of 8.
    float y = 300;
    for (const Medal& medal : medals) {
        const Layout row = window.group("medal", {0, std::exchange(y, y - 118)});
        row.sprite(Kit::windowCell, {}, {540, 110});
        clipSprite(row, medal.picture(), {-200, 0}).object().scale = {0.4f, 0.4f};
        row.label(text(medal.korean, medal.english), {-20, 2}, within(Type::heading, {220, 50}));
        row.label(grouped(medal.from) + "+", {185, 2}, Type::number);
    }
}

void showMedalInfoUI()
{
    // With a list already below the UI root, a repeated call does nothing, so two never lie on top
    // of each other.
    if (!uiRoot().getBelow<MedalInfoPopupManager>()) instantiate<MedalInfoPopupManager>("UI/medalInfoPrefab");
}
