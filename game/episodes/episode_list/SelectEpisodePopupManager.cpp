#include "game/episodes/episode_list/SelectEpisodePopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/new_day.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/EpisodeResult.h"
#include "game/screens/launchers.h"

namespace episode_list {
namespace {

constexpr Card cards[] = {{EPISODE_ID::STARWAR, "ui_episode_button_starwar"},
                          {EPISODE_ID::ISLAND, "ui_episode_button_island"},
                          {EPISODE_ID::DRAGONTOWER, "ui_episode_button_dragontower"},
                          {EPISODE_ID::GHOSTHOUSE, "ui_episode_button_ghosthouse"},
                          {EPISODE_ID::DANCINGKING, "ui_episode_button_dance"},
                          {EPISODE_ID::ZOMBIE, "ui_episode_button_zombiecity"},
                          {EPISODE_ID::FIGHT, "ui_episode_button_fight"}};

struct Achievement
{
    EPISODE_ID id;
    ProfileNumber reported;
    std::optional<ANALYTICS_EVENT_EPISODE_ACHIEVEMENT_ID> (GameData::*step)() const;
};

using enum EPISODE_BYTE_DATA_ID;
constexpr Achievement achievements[] = {
    {EPISODE_ID::ISLAND, EPISODE_ISLAND_LEVEL, &GameData::getEpisodeIslandAchievement},
    {EPISODE_ID::DRAGONTOWER, EPISODE_DRAGONTOWER_LEVEL, &GameData::getEpisodeDragontowerAchievement},
    {EPISODE_ID::DANCINGKING, EPISODE_DANCINGKING_LEVEL, &GameData::getEpisodeDancingkingAchievement},
    {EPISODE_ID::ZOMBIE, EPISODE_ZOMBIE_LEVEL, &GameData::getEpisodeZombieAchievement},
    {EPISODE_ID::FIGHT, EPISODE_FIGHT_LEVEL, &GameData::getEpisodeFightAchievement}};

// Each step of an episode is reported once.
void _checkEpisodeLevel()
{
    bool isChanged = false;
    for (const Achievement& row : achievements) {
        const auto step = (hub().*row.step)();
        if (!step || number(*step) <= row.reported.get()) continue;
        row.reported.set(number(*step));
        AnalyticsEventManager::getInstance()->sendEpisodeAchievement(row.id, *step);
        isChanged = true;
    }
    if (isChanged) flushSave();
}

void layoutLock(const Layout& cell, int goal)
{
    const std::string stairs = grouped(goal);
    cell.sprite(Kit::lock, {0, 72}).object().scale = {1.5f, 1.5f};
    cell.label(replaced(text("* 계단 오르기", "TOTAL *"), '*', stairs), {0, 0},
               within(Type::onPicture, {250, 36}));
    progressBar(cell, {0, -46}, 230, static_cast<float>(user().TotalScore) / static_cast<float>(goal),
                grouped(user().TotalScore) + "/" + stairs, Kit::progressFill);
}

}

void SelectEpisodePopupManager::initSelectEpisodePopup()
{
    const Layout window = titledWindow(Layout(*this), {660, 1100}, text("에피소드", "Episodes"));
    ScrollGrid& cells = scrollGrid(window, {0, 4}, {.view = {610, 950}, .spacing = {294, 280}, .columns = 2},
                                   static_cast<int>(std::size(cards)),
                                   [this](const Layout& cell, int index) { layoutCell(cell, cards[index]); });
    onNewDay(object(), [&cells] { cells.refresh(); }); // with another bonus
    window.label(text("도전 횟수는 내일 초기화됩니다.", "Challenge count will be reset tomorrow."), {0, -500},
                 within(Type::small, {580, 34}));
    AnalyticsEventManager::getInstance()->sendTouch(ANALYTICS_EVENT_TOUCH_ID::episode);
    _checkEpisodeLevel();
}

void SelectEpisodePopupManager::layoutCell(const Layout& cell, const Card& row)
{
    const EpisodeDef& episode = episodeDef(row.id);
    const bool isLocked = episode.isLocked();
    const auto pressed = [this, isLocked, &row] {
        if (!isLocked && !row.isUpdate) _onSelectCell(row.id);
    };
    Button& button = cell.button(isLocked ? Kit::buttonGrey : Kit::buttonDark, {}, pressed,
                                 {.size = {286, 270}, .name = enumName(episode.id)});
    const Layout card(*this, button.object());
    Sprite& view = clipSprite(card, row.picture, {0, 28}).sprite();
    card.label(isLocked ? "???" : episode.title(), {0, -92}, within(Type::number, {250, 42}));
    if (isLocked) {
        view.tint = rgb(0x484058);
        layoutLock(card, episode.lockedBelow);
    }
    if (row.isUpdate) card.label(text("업데이트 중", "Updating"), {0, 28}, within(Type::title, {240, 50}));
    if (episode.isComplete()) {
        const Layout corner = card.group("complete", {58, -34}); // the picture stays in sight
        corner.root().scale = {2 / 3.0f, 2 / 3.0f};
        completeBadge(corner, {});
    }
    if (episode.isFeatured()) featuredBadge(card, {24, 96});
}

void SelectEpisodePopupManager::_onSelectCell(EPISODE_ID episodeID)
{
    if (object().isDying()) return;
    onSelectClose();
    showEpisode(episodeID);
}

}
