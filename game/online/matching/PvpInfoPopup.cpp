#include "game/online/matching/PvpInfoPopup.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/templates.h"
#include "game/kit/titles.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/online/arena/stances.h"
#include "game/online/race/looks.h"
#include "game/online/team/team_data.h"
#include "game/results/ResultPopupManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/visuals/sounds.h"

namespace online {
namespace {

// A place has its origin at the feet; its card hangs below.
constexpr Vec2 cardAt{0, -92}, cardSize{330, 128};

Vec2 bubbleBeside(Vec2 seat) { return seat + Vec2{seat.x < 0 ? -112.0f : 112, 190}; }

void showScore(const Layout& card, std::string_view badge, std::string_view icon, int value)
{
    fittedSprite(card, badge, {-36, -28}, {58, 52});
    amount(card, icon, value, {76, -28}, within(Type::onPicture, {96, 40}));
}

void showWins(const Layout& card, const PlayerInfo& player)
{
    showScore(card, getPvpLevelName(player.winCount), "icon_pvp_win", player.winCount);
}

void showTrophies(const Layout& card, const PlayerInfo& player)
{
    const int trophies = player.pvpFourTrophyCount;
    showScore(card, "ui_4pvp_level" + std::to_string(getPvpTrophyLevel(trophies)), Kit::trophy, trophies);
}

void showStrength(const Layout& card, const PlayerInfo& player)
{
    const int level = getPveTeamUserLevel(player.pveTeamMonsterExp);
    card.label("Lv." + std::to_string(level), {-116, -34}, Type::onPicture);
    amount(card, "icon_pve_power", player.pvePower, {-20, -30}, Type::onPicture);
    fittedSprite(card, monsterIcon(monsterOfLevel(level).mosterID), {70, -28}, {52, 52});
    fittedSprite(card, skillIcon(getPveTeamSkillType(player.pveTeamSkillLevel)), {126, -28}, {48, 48});
}

struct MatchingLook
{
    const char *korean, *english;
    std::string_view band;
    int others;
    void (*fillCard)(const Layout& card, const PlayerInfo& player);
};

const MatchingLook& matchingLook(ONLINE_MODE kind)
{
    static constexpr MatchingLook looks[] = {
        {"월드 1:1 대전", "World 1 vs 1", Kit::titleBand, 1, showWins},
        {"월드 4인 대전", "World 4-Player Race", Kit::titleBandRed, 3, showTrophies},
        {"4인 협동전", "Team Fight", Kit::titleBandPurple, 3, showStrength}};
    return looks[static_cast<std::size_t>(kind)];
}

void onExitMatching() { match().GPGSDisconnect(); }

}

PvpInfoPopup& newMatchingPanel()
{
    if (match().matchGamePanel) match().matchGamePanel->object().destroy();
    auto& panel = instantiate<PvpInfoPopup>("matchGamePanel");
    match().matchGamePanel = Ref<MatchingPanel>(&panel);
    return panel;
}

bool leaveMatchingByBack()
{
    if (!match().matchGamePanel) return false;
    if (match().requestState == REQUEST_STATE::INSERT_ROOM) onExitMatching();
    return true;
}

// The night covers the climber and his pets; the lobby goes with all its buttons.
void PvpInfoPopup::updatePopup(const std::string& roomName)
{
    kind = match().onlineMode;
    if (hub().UIScene == UI_SCENE::UI_OVER) BorrowedSelection::Instance()->giveBack(); // he races as himself
    hub().spriteMgr->MainUI->object().setActive(false);
    hub().spriteMgr->OverUI->object().setActive(false);

    const Layout ui(*this);
    ui.shade(1);
    const Vec2 screen = world().screenSize();
    ui.sprite("ui_arena_night", {}).object().scale = Vec2{1, 1} * std::max(screen.x / 720, screen.y / 1280);
    layoutHead(ui, roomName);

    showPlayer(addPlace(ui, 0, "player"), ownProfile());
    for (int slot = 0; slot < matchingLook(kind).others; ++slot) {
        const Layout seat = addPlace(ui, slot + 1, "enemy" + std::to_string(slot));
        Place& place = places.emplace_back(seat.root());
        const Layout waiting = seat.group(place.waiting, "unknown");
        clipSprite(waiting, "pvp_unknown", {});
        clipSprite(waiting.group(place.searching, "searching"), "pvp_matching", cardAt);
        fittedSprite(waiting.group(place.shadowIcon, "shadowIcon"), "ui_icon_shadow", cardAt, {90, 90});
        place.shadowIcon->setActive(false);
    }
    if (kind != ONLINE_MODE::PVE_MONSTER)
        clipSprite(ui, "ui_arena_versus", {0, kind == ONLINE_MODE::PVP_TWO ? 110.0f : -20.0f});

    ui.button(exitButton, Kit::buttonRed, {-250, -560}, onExitMatching,
              {.size = {180, 104}, .caption = text("나가기", "Exit"), .name = "exitMatching"});
    emoticonUI = emoticonBar(ui, {80, -560}, bubbleBeside(seatAt(0)));
}

void PvpInfoPopup::layoutHead(const Layout& ui, const std::string& roomName)
{
    const MatchingLook& look = matchingLook(kind);
    ui.sprite(roomName.empty() ? look.band : Kit::titleBandGreen, {0, 576}, {660, 84});
    const std::string title =
        roomName.empty() ? text(look.korean, look.english) : text("방 이름: ", "Room: ") + roomName;
    ui.label(title, {0, 584}, within(Type::title, {510, 56}));
    const bool needsFour = look.others == 3;
    ui.label(descriptionLabel, LanguageMgr::Instance()->getConnectingRoom(), {0, needsFour ? -438.0f : -462},
             within(Type::number, {660, 50}));
    if (!needsFour) return;
    Layout(*this, descriptionLabel->object())
        .label(needsLabel, text("4명이 모이면 시작합니다.", "It starts once four players are here."),
               {0, -46}, within(Type::onPicture, {660, 36}));
}

// The player has seat 0.
Vec2 PvpInfoPopup::seatAt(int seat) const
{
    const float x = seat % 2 == 0 ? -176 : 176;
    if (kind == ONLINE_MODE::PVP_TWO) return {x, -20};
    return {x, seat < 2 ? 220.0f : -244.0f};
}

Layout PvpInfoPopup::addPlace(const Layout& ui, int seat, std::string_view name) const
{
    const Layout place = ui.group(name, seatAt(seat));
    place.sprite("ui_arena_podium", {0, -2});
    place.sprite(seat == 0 ? Kit::windowCellOn : Kit::windowCell, cardAt, cardSize);
    return place;
}

void PvpInfoPopup::showPlayer(const Layout& place, const PlayerInfo& player) const
{
    const CharacterLook look = lookOf(player);
    if (place.root().position.x < 0)
        figureFacingRight(place, look, {});
    else
        characterFigure(place, look, {});
    if (kind != ONLINE_MODE::PVE_MONSTER && hasTitle(look))
        titleLabel(place, look.charID, player.charTitle, {0, 272});

    const Layout card = place.group("card", cardAt);
    if (kind == ONLINE_MODE::PVE_MONSTER) // his level stands below it
        fittedSprite(card, iconOf(player), {-118, 22}, {64, 60});
    else
        fittedSprite(card, iconOf(player), {-114, 2}, {84, 84});
    card.label(player.name, {36, 26}, within({.size = 28, .color = Type::ink}, {226, 40}));
    matchingLook(kind).fillCard(card, player);
}

void PvpInfoPopup::enemyInsertRoom()
{
    exitButton->object().setActive(false);
    for (const Place& place : places) {
        place.searching->setActive(false);
        place.shadowIcon->setActive(true);
    }
    descriptionLabel->setText(text("상대방 입장 중...", ""));
    if (needsLabel) needsLabel->object().setActive(false);
}

void PvpInfoPopup::completeEnemyMatching(const PlayerInfo& info, int slot, int senderId)
{
    if (slot < 0 || slot >= std::ssize(places)) return;
    Place& place = places[static_cast<std::size_t>(slot)];
    if (std::exchange(place.isFilled, true)) return;
    _nowTime = 0;
    _isShowMatchPanel = true;
    descriptionLabel->object().setActive(false);

    place.waiting->setActive(false);
    showPlayer(Layout(*this, *place.object), info);
    Object& effect = place.object->addChild("matchComplete", {0, 110});
    effect.add<ClipPlayer>().play("pvp_match_complete", {&effect, [&effect] { effect.destroy(); }});
    playSound("sound_pvp_match");
    emoticonUI->setEnemyEmoticon(senderId, bubbleBeside(seatAt(slot + 1)));
}

void PvpInfoPopup::showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    emoticonUI->showEnemyEmoticon(emoticonID, senderId);
}

void PvpInfoPopup::frame()
{
    if (!_isShowMatchPanel) return;
    if (_nowTime >= MATCH_PANEL_SHOW_TIME) match().completeMatchPanel();
    _nowTime += world().time.delta;
}

void PvpInfoPopup::stopMatching()
{
    _isShowMatchPanel = false;
    object().destroy();
    if (match().requestState >= REQUEST_STATE::INIT_GAME) return;
    if (hub().UIScene == UI_SCENE::UI_OVER)
        hub().spriteMgr->leaveResult();
    else
        hub().spriteMgr->MainUI->object().setActive(true);
}

}
