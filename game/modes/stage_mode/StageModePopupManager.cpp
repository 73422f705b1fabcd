/*
 * Shows the stages in pages of cells and starts the chosen one. initStagePopup builds the window
 * once, and _updatePage lays out the cells anew after a page turn or a choice, reading _nowPage
 * and _selectedStageLevel. The choice stays inside the popup until onSelectButton hands it to the
 * user and readies the run; closing drops it.
 */
#include "game/modes/stage_mode/StageModePopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/modes/stage_mode/stages.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

namespace stage_mode {

namespace {
constexpr int CELL_COUNT_IN_PAGE = 15;
// Rounded up so that a part-filled page counts: 75 stages give 89 / 15 = 5 pages, and 76 would
// give 6.
constexpr int pageCount = (stageCount + CELL_COUNT_IN_PAGE - 1) / CELL_COUNT_IN_PAGE;
constexpr float pagerY = -282;
}

void StageModePopupManager::initStagePopup(bool isResultPopup)
{
    _isResultPopup = isResultPopup;
    // The saved choice may lie beyond what is open: with 30 saved and 12 open, stage 12 is
    // selected, so START cannot begin a locked one.
    _selectedStageLevel = std::min(selectedStage(), highestOpenStage());
    // Stages count from 0, so 14 is the last on page 0 and 15 the first on page 1.
    _nowPage = _selectedStageLevel / CELL_COUNT_IN_PAGE;

    const Layout ui =
        titledWindow(Layout(*this), {660, 980}, LanguageMgr::Instance()->getModeName(MODE_ID::STAGE),
                     {.band = Kit::titleBandGreen});
    // Kept before the first _updatePage, which hangs the page group under it.
    window = ui.root();
    ui.sprite("stage_banner", {0, 338});
    ui.sprite("stage_star", {-232, 340});
    ui.label(std::to_string(hub().getStageModeStar()) + "/" + std::to_string(stageCount * mostStars),
             {-84, 336}, within(Type::title, {200, 52}, Align::Left));
    ui.button(Kit::buttonBlue, {-220, pagerY}, [this] { turnPage(-1); },
              {.size = {120, 84}, .icon = Kit::arrowLeft, .name = "left"});
    ui.button(Kit::buttonBlue, {220, pagerY}, [this] { turnPage(1); },
              {.size = {120, 84}, .icon = Kit::arrowRight, .name = "right"});
    ui.button(Kit::buttonGreen, {0, -396}, [this] { onSelectButton(); },
              {.size = {330, 112},
               .caption = text("시작", "START"),
               .icon = Kit::play,
               .captionSize = 40,
               .name = "start",
               .main = true});
    _updatePage();
}

void StageModePopupManager::turnPage(int by)
{
    // The pages wrap around. pageCount is added first because a remainder of a negative number is
    // negative in C++: from page 0 of 5, going back gives (0 - 1 + 5) % 5 = 4.
    _nowPage = (_nowPage + by + pageCount) % pageCount;
    _updatePage();
}

void StageModePopupManager::_updatePage()
{
    const Layout ui = renewedGroup({*this, *window}, page, "page");
    const int first = _nowPage * CELL_COUNT_IN_PAGE;
    // The last page may hold fewer cells than the grid has places for, hence the smaller of the
    // two numbers.
    grid(ui, std::min(CELL_COUNT_IN_PAGE, stageCount - first), 5, {120, 158}, {0, 170},
         [&](const Layout& place, int index) { layoutCell(place, first + index); });
    for (int dot = 0; dot < pageCount; ++dot)
        ui.sprite(dot == _nowPage ? Kit::dotOn : Kit::dotOff, gridCell(dot, pageCount, {44, 0}, {0, pagerY}));
}

void StageModePopupManager::layoutCell(const Layout& place, int stage)
{
    constexpr Vec2 size{111, 147};
    // A locked stage gets no button at all, so it cannot be chosen.
    if (stage > highestOpenStage()) {
        place.sprite(Kit::windowCellOff, {}, size);
        place.sprite(Kit::lock, {});
        return;
    }
    // The stage is captured by value, since the press comes long after this call has returned.
    const auto select = [this, stage] {
        _selectedStageLevel = stage;
        _updatePage();
    };
    const bool isSelected = stage == _selectedStageLevel;
    // Larger than the cell by 18 in both directions, which leaves a rim of 9 around the button
    // added after it.
    if (isSelected) place.sprite(Kit::windowCellOn, {}, size + Vec2{18, 18}).object().name = "cellSelect";
    const std::string level = std::to_string(stage + 1);
    Button& button = place.button(isSelected ? Kit::buttonOrange : Kit::buttonBlue, {}, select,
                                  {.size = size, .name = "stage" + level});
    const Layout cell(*this, button.object());
    cell.label(level, {0, 28}, {.size = 48, .outline = Type::ink, .outlineWidth = 4});
    // Stars below the earned number are lit; the middle one hangs 6 lower than its neighbours.
    for (int star = 0; star < mostStars; ++star)
        cell.sprite(star < starsOf(stage) ? "stage_star_small" : "stage_star_small_off",
                    gridCell(star, mostStars, {32, 0}, {0, star == 1 ? -32.0f : -26.0f}));
}

void StageModePopupManager::onSelectButton()
{
    // The base version is called on purpose: the override of this class would switch back to the
    // normal mode. The stage must then be stored before the manager is updated, because the
    // staircase and its goal are read from it.
    Popup::onSelectClose();
    user().selectedStageLevel = STAGE_MODE_ID{_selectedStageLevel};
    hub().GameManager->updateGameManager();
    hub().GameManager->onReadyGamePlay();
}

// Who came for a stage and takes none is back in the infinite mode; a result keeps its own.
void StageModePopupManager::onSelectClose()
{
    Popup::onSelectClose();
    if (_isResultPopup) return;
    // The mode is changed before the update, so that the manager refreshes for the normal mode.
    hub().setSelectMode(MODE_ID::NORMAL);
    hub().isShowModeEffect = false;
    hub().GameManager->updateGameManager();
    playBGM(); // that of the mode selected before may play
}

}
