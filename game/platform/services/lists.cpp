#include "game/platform/services/lists.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/look.h"
#include "game/kit/popups/pictures.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GamesServices.h"
#include "game/platform/services/boards.h"

#include <algorithm>

namespace {
constexpr Vec2 listView{570, 740};
constexpr float listRowHeight = 104;

// The window of both lists, with the player above them; returns where the rows go.
Layout accountList(const Layout& ui, Ref<ScrollView>& list, std::string_view title, const std::string& note,
                   std::size_t rows)
{
    const Layout window = titledWindow(ui, {640, 980}, title, {.band = Kit::titleBandGreen});
    window.sprite(Kit::windowCellOn, {-235, 370}, {92, 96});
    window.sprite(hub().CharacterPath.at(hub().SelectCharacter).aniName.iconName(), {-235, 375}, {69, 69});
    const std::string& name = localPlayer().name;
    window.label(name.empty() ? text("게스트", "Guest") : name, {50, 390},
                 within(Type::heading, {440, 44}, Align::Left));
    window.label(note, {50, 348}, within(Type::small, {440, 32}, Align::Left));
    window.sprite(Kit::windowList, {0, -70}, listView + Vec2{16, 16});
    const Layout content = window.scroll(list, {0, -70}, listView);
    list->setLength(static_cast<float>(rows) * listRowHeight + 8);
    return content;
}

Vec2 listRowPlace(std::size_t index) { return {0, -(static_cast<float>(index) + 0.5f) * listRowHeight - 4}; }

std::string achievementText(const Achievement& achievement)
{
    const std::string stairs = grouped(achievement.stairs);
    if (achievement.goal == Achievement::Goal::SignIn) return text("첫걸음", "First step");
    if (achievement.goal == Achievement::Goal::Total)
        return isKorean() ? "누적 " + stairs + "계단" : stairs + " in total";
    return isKorean() ? "한 번에 " + stairs + "계단" : "Reach stair " + stairs;
}
}

void LeaderboardList::layout(Layout& ui)
{
    const Layout content = accountList(ui, list, text("랭킹", "Leaderboards"),
                                       text("모드별 최고 기록", "Your best in every mode"), boards().size());
    for (std::size_t index = 0; index < boards().size(); ++index) {
        const Board& board = boards()[index];
        const std::optional<int> best = GamesServices::Instance()->bestScore(board);
        const std::string icon =
            best ? "ui_selectmode_icon_" + hub().ModePath.at(board.mode).name : std::string(Kit::lock);
        listRow(content, listRowPlace(index), {listView.x - 14, listRowHeight - 8}, icon,
                LanguageMgr::Instance()->getModeName(board.mode), best ? Kit::windowCell : Kit::windowCellOff)
            .label(best ? board.scoreText(*best) : "–", {-85, 0},
                   within(Type::heading, {170, 50}, Align::Right));
    }
}

void AchievementList::layout(Layout& ui)
{
    GamesServices& services = *GamesServices::Instance();
    const std::vector<Achievement> all = achievements();
    const auto unlocked =
        std::ranges::count_if(all, [&](const Achievement& each) { return services.isUnlocked(each.id); });
    const Layout content = accountList(ui, list, text("업적", "Achievements"),
                                       text("달성 ", "Unlocked ") + std::to_string(unlocked) + " / " +
                                           std::to_string(all.size()),
                                       all.size());
    for (std::size_t index = 0; index < all.size(); ++index) {
        const Achievement& achievement = all[index];
        const bool isUnlocked = services.isUnlocked(achievement.id);
        const bool hasCharacter = achievement.winsCharacter != CHAR_ID::CHAR_NON;
        const Layout end =
            listRow(content, listRowPlace(index), {listView.x - 14, listRowHeight - 8},
                    hasCharacter ? hub().CharacterPath.at(achievement.winsCharacter).aniName.iconName()
                                 : std::string(Kit::medal),
                    achievementText(achievement), isUnlocked ? Kit::windowCellOn : Kit::windowCell);
        if (isUnlocked)
            end.sprite(Kit::checkOn, {-30, 0});
        else if (achievement.stairs > 0)
            progressBar(end, {-75, 0}, 150,
                        static_cast<float>(achievement.progress()) / static_cast<float>(achievement.stairs));
    }
}

void PlayGamesUpdatePopup::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {640, 760}, text("Google Play 게임 업데이트", "Google Play Games Update"));
    buildingSite(window, {0, 134});
    window.label(
        text("PVP 매칭이 안될 경우\nGoogle Play 게임 앱을 최신버전으로\n업데이트 후 다시 시도해주세요.",
             "Please update your Google Play Games app\nto the latest version."),
        {0, -130}, within({.size = 25, .color = Type::words.color}, {590, 140}));
    buttonRow(
        window, {0, -280}, 320,
        {{.caption = text("업데이트", "Update"), .clicked = [this] { onSelectUpdate(); }, .name = "update"}});
}

void PlayGamesUpdatePopup::onSelectUpdate()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage("com.google.android.play.games");
}
