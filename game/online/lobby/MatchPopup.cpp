#include "game/online/lobby/MatchPopup.h"

#include "engine/letters.h"
#include "game/core/GameData.h"
#include "game/kit/claims.h"
#include "game/kit/popups/ConnectPopupManager.h"
#include "game/kit/templates.h"
#include "game/kit/text_field.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/lobby/entry.h"
#include "game/online/matching/PvpInfoPopup.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/services/GPGSAccount.h"
#include "game/platform/settings.h"

namespace online {
namespace {

constexpr int mostCodeLetters = 20;

void reportTouch(ANALYTICS_EVENT_TOUCH_ID touch) { AnalyticsEventManager::getInstance()->sendTouch(touch); }

void onSelectEmoticonShop()
{
    openTemplate("UI/emoticonShopPrefab");
    reportTouch(ANALYTICS_EVENT_TOUCH_ID::pvp_emoticon);
}

}

void MatchPopup::updateMatchPopup()
{
    if (!GPGSAccount::Instance()->isLoginGPGS)
        localPlayer().name = "Guest#" + deviceIdentifier().substr(0, 5);

    struct Kind
    {
        const char *korean, *english;
        std::string_view band;
        void (MatchPopup::*showProfile)(const Layout&);
    };
    // In the order of ONLINE_MODE.
    constexpr Kind kinds[] = {
        {"1:1 대전", "1 vs 1 Race", Kit::titleBand, &MatchPopup::showDuelProfile},
        {"4인 대전", "4-Player Race", Kit::titleBandRed, &MatchPopup::showFourProfile},
        {"4인 협동전", "Team Fight", Kit::titleBandPurple, &MatchPopup::showTeamProfile}};
    const Kind& kind = kinds[static_cast<std::size_t>(match().onlineMode)];
    const Layout window =
        titledWindow(Layout(*this), {660, 1060}, text(kind.korean, kind.english), {.band = kind.band});
    panel = window.root();
    (this->*kind.showProfile)(window);
    showOwnLook();
    layoutBottom(window);
    if (match().onlineMode == ONLINE_MODE::PVE_MONSTER) return;

    tabBar(window, {0, -92}, 600,
           {{text("월드 대전", "World"), "worldTab"}, {text("친구 대전", "Friends"), "friendTab"}}, 0,
           [this](int tab) { selectTab(tab == 0); });
    selectTab(true);
}

void MatchPopup::layoutBottom(const Layout& window)
{
    window.button(Kit::buttonGreen, {0, -420}, [this] { onStartPVP(); },
                  {.size = {330, 124},
                   .caption = text("매칭 시작", "Find a match"),
                   .icon = Kit::play,
                   .captionSize = 40,
                   .name = "start",
                   .main = true});
    Button& shop =
        window.button(Kit::roundYellow, {-240, -408}, onSelectEmoticonShop, {.name = "emoticonShop"});
    clipSprite(Layout(*this, shop.object()), "ui_pvp_button_sticker", {0, 6});
    window.label(text("이모티콘", "Emoticons"), {-240, -482}, within(Type::small, {140, 30}));
}

void MatchPopup::selectTab(bool isWorld)
{
    isActiveWorldPvp = isWorld;
    tierButton->setActive(isWorld);
    roomNameText.clear();
    if (!isWorld) return showFriendCode();

    const Layout ui = renewedGroup(Layout(*this, *panel), tabPanel, "worldPanel", {0, -232});
    ui.sprite(Kit::windowList, {}, {600, 204});
    ui.sprite("ui_arena_globe", {-212, 0});
    const bool isDuel = match().onlineMode == ONLINE_MODE::PVP_TWO;
    ui.label(isDuel ? text("다른 플레이어와 실시간 대결!\n연승할수록 젬을 더 많이 받아요.",
                           "Race another player live!\nWin in a row for more gems.")
                    : text("4명이 동시에 대결! 순위에 따라\n트로피와 크리스탈을 받아요.",
                           "Four race at once! Your place\nwins trophies and crystals."),
             {74, isDuel ? 0.0f : 20.0f}, within(Type::words, {410, 130}, Align::Left));
    if (!isDuel)
        ui.label(text("현재 베타 서비스 중입니다.", "It is currently in beta service."), {74, -68},
                 within(Type::small, {410, 32}, Align::Left));
}

void MatchPopup::showFriendCode()
{
    const Layout ui = renewedGroup(Layout(*this, *panel), tabPanel, "friendPanel", {0, -232});
    ui.sprite(Kit::windowList, {}, {600, 204});
    ui.label(text("친구와 같은 방 이름을 입력하고\n함께 시작 버튼을 누르세요.",
                  "Enter the same room name as your friends,\nthen start together."),
             {0, 50}, within(Type::words, {560, 80}));
    Button& code = ui.button(Kit::buttonWhite, {0, -44}, [this] { openKeyboard(); },
                             {.size = {540, 88}, .name = "code"});
    const Layout face(*this, code.object());
    face.sprite(Kit::edit, {-226, 6});
    if (roomNameText.empty())
        face.label(text("방 이름 입력", "Enter a room name"), {24, 6}, Type::small);
    else
        face.label(roomNameText, {24, 6}, within(Type::heading, {430, 50}));
}

void MatchPopup::openKeyboard()
{
    const auto typed = [this](const std::string& code) {
        if (letterCount(code) > mostCodeLetters)
            return AndroidPluginManager::GetInstance()->AndroidMessageBoxWithLanguage(
                currentLanguage(), TRANSLATE_MESSAGE_TYPE::INPUT_ERROR);
        roomNameText = code;
        showFriendCode();
    };
    // The field takes more than a code may have: one that was cut short unseen would lead to another room.
    askForText(text("방 이름", "Room name"),
               {.hint = text("20자 이내", "Up to 20 characters"), .mostLetters = 2 * mostCodeLetters},
               {this, typed});
}

void MatchPopup::onStartCoinPvp()
{
    if (!isAffordable({MONEY_TYPE::GOLD, GameData::PVP_COIN})) return showShopFor(MONEY_TYPE::GOLD);
    connect(true);
}

void MatchPopup::onStartPVPHard() { connect(hub().isCoinPvp); }

void MatchPopup::connect(bool isCoinPvp)
{
    if (!isNetworkReachable() || !hasRoom()) return;
    if (GPGSAccount::Instance()->isPhotonServer) {
        showConnectPopup(CONNECT_TYPE::CONNECT);
        match().photon.connectedToMasterEvent = [me = Ref<MatchPopup>(this), isCoinPvp] {
            me ? me->ConnectedToMasterEvent(isCoinPvp) : match().photon.Disconnect();
        };
        match().photon.ConnectedToMaster();
    }
    reportTouch(isActiveWorldPvp ? ANALYTICS_EVENT_TOUCH_ID::pvp_match
                                 : ANALYTICS_EVENT_TOUCH_ID::pvp_match_friend);
}

void MatchPopup::ConnectedToMasterEvent(bool isCoinPvp)
{
    hideConnectPopup();
    if (match().photon.CheckCountOfPlayers() > PhotonManager::MAX_CCU - 5) {
        match().photon.Disconnect();
        return AndroidPluginManager::GetInstance()->AndroidMessageBoxWithText(
            text("현재 사용자가 많습니다.\n\n잠시 후 다시 시도해 주시기 바랍니다.",
                 "There are currently many users\n\nPlease try again later."));
    }
    hub().isCoinPvp = isCoinPvp;
    _startPvp();
}

void MatchPopup::_startPvp()
{
    onSelectClose();
    PvpInfoPopup& matching = newMatchingPanel();
    match().isActiveWorldPvp = isActiveWorldPvp;
    matching.updatePopup(roomNameText);
    const char* kind = match().onlineMode == ONLINE_MODE::PVP_TWO ? "Two" : "Four";
    match().startQuickGame(isActiveWorldPvp ? 0 : hub().textToUInt(roomNameText + kind), roomNameText);
}

}
