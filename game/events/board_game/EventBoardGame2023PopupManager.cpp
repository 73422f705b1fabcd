#include "game/events/board_game/EventBoardGame2023PopupManager.h"

#include "game/events/board_game/EventBoardGame2023MissionPopupManager.h"
#include "game/events/board_game/art.h"
#include "game/events/board_game/panels.h"
#include "game/events/board_game/stories.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/borrowed_run.h"

namespace board_game {

void EventBoardGame2023PopupManager::layout(Layout& ui)
{
    ui.shade();
    const Layout window = titledWindow(ui, {660, 940}, text("코믹북 보드게임", "Comic Book Board"),
                                       {.band = Kit::titleBandGreen, .at = {0, 100}});
    board = window.group("board", {0, 62}).root().add<BoardView>();
    window.group(bookPanel, "bookPanel", {0, -366});

    constexpr float y = -452;
    const Layout mission(*this,
                         roundButton(
                             ui, Kit::roundBlue, Kit::mission, {-262, y}, [this] { onSelectMission(); },
                             text("미션 보기", "Missions"), "diceMissions")
                             .object());
    eventBoardGame2023NewAnimation = badge(mission, {44, 44});
    const Layout link(*this, roundButton(
                                 ui, Kit::roundPurple, {}, {262, y}, [this] { onSelectComicBookPopup(); },
                                 text("코믹북", "Comic book"), "comicBook")
                                 .object());
    clipSprite(link, picture("link_button"), {0, 6});
    eventComicBookNewAnimation = badge(link, {44, 44});

    diceButton = spendButton(ui, Kit::buttonOrange, {0, y}, {dicePoints, MAX_DICE_COUNT},
                             [this] { onSelectPlayDice(); },
                             {.size = {370, 120}, .caption = text("던지기", "Roll"), .name = "throw"});
    currencyBar(ui, {107, y - 98}, {dicePoints});
}

void EventBoardGame2023PopupManager::showPopup()
{
    updatebook();
    updatedice();
    _updateMissionEffect();
    locationNum = storedCell();
    board->placeToken(locationNum);
    if (!wasOpened.get()) {
        showDialogue(object(), boardStory(0));
        wasOpened.set(true);
        flushSave();
    }
    enterEventMode(MODE_ID::EVENT_MODE);
    if (!sawComicBookPopup.get()) eventComicBookNewAnimation->showNoticeAnimation();
}

void EventBoardGame2023PopupManager::onSelectClose()
{
    if (isMoveNum || object().isDying()) return;
    leaveEventMode();
    Popup::onSelectClose();
}

void EventBoardGame2023PopupManager::updatedice()
{
    diceButton->setUsable(!isMoveNum && isAffordable(throwPrice));
}

void EventBoardGame2023PopupManager::updatebook()
{
    const BookReward& next = nextBookReward();
    const bool isPieceReward = books.get() >= next.bookMaxCount;
    const Layout ui = renewedGroup(Layout(*this, *bookPanel), bookRow, "books");
    CountGauge& gauge = countGauge(ui, {-122, 0}, 250, Kit::progressFillBlue);
    gauge.isCapped = false;
    gauge.set(books.get(), next.bookMaxCount);
    ui.sprite(picture("book"), {-268, 2});
    rewardCell(ui, next.reward, {78, 0}, isPieceReward ? RewardState::Due : RewardState::Waiting, 124);
    ui.button(Kit::buttonYellow, {226, 0}, [this] { onSelectRewardBook(); },
              {.size = {150, 96}, .caption = text("받기", "Get"), .name = "bookReward"})
        .setUsable(isPieceReward && !isMoveNum);
}

void EventBoardGame2023PopupManager::_updateMissionEffect()
{
    if (missions().hasDueMission())
        eventBoardGame2023NewAnimation->showNoticeAnimation();
    else
        eventBoardGame2023NewAnimation->hideAnimation();
}

void EventBoardGame2023PopupManager::onClosereward()
{
    isMoveNum = false;
    updatebook();
    updatedice();
}

// Each reward but the last is followed by its chapter.
void EventBoardGame2023PopupManager::onSelectRewardBook()
{
    const int level = nowBookLevel();
    const std::optional<Reward> reward = isMoveNum ? std::nullopt : takeBookReward();
    if (!reward) return;
    isMoveNum = true;
    showOpenBook(openPanel(), *reward);

    const auto onStartDialog = [this, level] {
        onClosereward();
        if (level < lastBookLevel) showDialogue(object(), boardStory(level + 1));
    };
    after(0.9f, {this, [this, shown = *reward, onStartDialog] {
                     closePanel();
                     showRewards({shown}, {this, onStartDialog});
                 }});
}

void EventBoardGame2023PopupManager::onSelectMission()
{
    if (isMoveNum) return;
    const auto refresh = [this] {
        updatedice();
        _updateMissionEffect();
    };
    openTemplate(missionPopupPath, {.closed = {this, refresh}}, object());
}

void EventBoardGame2023PopupManager::onSelectComicBookPopup()
{
    if (isMoveNum) return;
    // A coupon may bring dice points or books.
    openTemplate("Event/EventBoardGame2023/EventBoardGame2023ComicBookPopupPrefab",
                 {.closed = {this, [this] { onClosereward(); }}});
    if (sawComicBookPopup.get()) return;
    eventComicBookNewAnimation->hideAnimation();
    sawComicBookPopup.set(true);
    flushSave();
}

}
