#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/device_locale.h"
#include "game/localisation/text.h"
#include "game/platform/version.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/launchers.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/notices/notices.h"

namespace {
constexpr std::string_view comicBookPath = "UI/ComicBookPopupPrefab";

int updatePageCount() { return isKorean() ? 2 : 1; }
}

void GameData::showUpdatePopup()
{
    if (!deviceLocale().starts_with("ko")) return;
    if (user().getIntegerCount(INTEGER_ID::UPDATE_VERSION) == patchNumber) return;
    MainUIManager& lobby = *spriteMgr->MainUI;
    openTemplate("UI/updatePopupPrefab",
                 {.closed = {&lobby, [&lobby] { lobby.checkUnlockButtonCondition(); }}});
}

void UpdatePopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {640, 860}, text("업데이트 소식", "What's New"));
    window.group(pagePlace, "pages");
    const int count = updatePageCount();
    for (int dot = 0; dot < count; ++dot)
        updatePageList.emplace_back(window.sprite(Kit::dotOff, gridCell(dot, count, {50, 0}, {0, -236})));
    const auto pager = [&](std::string_view icon, int step, std::string_view name) {
        window.button(Kit::roundBlue, {static_cast<float>(step) * 230, -330},
                      [this, step, count] { showPage((currentPage + step + count) % count); },
                      {.size = {92, 98}, .icon = icon, .name = name});
    };
    if (count > 1) {
        pager(Kit::arrowLeft, -1, "previous");
        pager(Kit::arrowRight, 1, "next");
    }
    buttonRow(window, {0, -330}, 300,
              {{text("바로가기", "Go"), [this] { onSelectShortcut(); }, Kit::buttonGreen, {}, "shortcut"}});
    showPage(0);
}

void UpdatePopupManager::initUpdatePopupManager(Callback<> completeCloseUpdatePopup)
{
    closed = std::move(completeCloseUpdatePopup);
    if (user().getIntegerCount(INTEGER_ID::UPDATE_VERSION) != patchNumber)
        user().setIntegerCount(INTEGER_ID::UPDATE_VERSION, patchNumber, true);
}

void UpdatePopupManager::showPage(int index)
{
    currentPage = index;
    int dot = 0;
    for (const Ref<Sprite>& sprite : updatePageList)
        sprite->setSprite(dot++ == index ? Kit::dotOn : Kit::dotOff);

    const Layout ui = renewedGroup(Layout(*this, *pagePlace), page, "page");
    ui.sprite("ui_update_image" + std::to_string(index + 1), {0, 150});
    const bool isEpisode = index == 0;
    ui.label(isEpisode ? text("새 에피소드 등장!", "A new episode!")
                       : text("만화책 출간!", "The comic book is out!"),
             {0, -95}, within(Type::heading, {560, 50}));
    ui.label(isEpisode ? text("우주에서 온 침략자로부터 도시를 지켜요.",
                              "Defend the city\nagainst invaders from space.")
                       : text("계단 위의 이야기를 책으로 만나 보세요.", "Read the stories of the stairs."),
             {0, -165}, within(Type::words, {560, 80}));
}

void UpdatePopupManager::onSelectShortcut()
{
    if (currentPage == 1) {
        openTemplate(comicBookPath);
    } else if (hub().isNewGlobalVersion && !user().getOnOff(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL)) {
        return;
    } else {
        showEpisode(EPISODE_ID::STARWAR);
    }
    onSelectClose();
}
