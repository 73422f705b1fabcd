#include "game/online/race/RealTimeModeUIManager.h"

#include "game/core/GameData.h"
#include "game/core/popup_ui.h"
#include "game/core/records/characters.h"
#include "game/hud/GameUIManager.h"
#include "game/hud/banner_room.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/widgets.h"
#include "game/online/race/PvpEmoticonManager.h"
#include "game/online/race/RealTimeGamePopup.h"
#include "game/online/race/looks.h"
#include "game/results/unlocks/celebration.h"
#include "game/run/GameMgr.h"
#include "game/screens/screen_effects.h"
#include "game/stage/pets.h"

namespace online {

// The reset after the race gives the player his own mode back.
void setUpRace()
{
    // A race can't wait for what is open, such as the coin shop after asking for a rematch.
    for (const Ref<IPopupUI>& popup : std::vector(hub().popupUIList))
        if (auto* component = dynamic_cast<Component*>(popup.get())) component->object().destroy();
    BorrowedSelection::Instance()->borrowPlace(MODE_ID::REALTIME, hub().SelectMap);
    hub().GamePlay = hub().isShowModeEffect = false;
    hub().timeModeStartTime = 0;
    if (match().onlineMode == ONLINE_MODE::PVE_MONSTER) RealTimeModeUIManager::chooseMonsters();
    hub().GameManager->initGameManager();
    hub().GameManager->onReadyGamePlay();
}

RealTimeModeUIManager* RealTimeModeUIManager::current() { return runningHud<RealTimeModeUIManager>(); }

void RealTimeModeUIManager::placeActors()
{
    PlayerEnemyDic.clear();
    for (int slot = 0; const Enemy& enemy : match().enemyInfoDic) {
        auto& climber = addActor("playerEnemy").add<PlayerEnemyMove>();
        climber.initPlayerEnemy(*this, racingLookOf(enemy.info), slot++, enemy.senderId);
        PlayerEnemyDic.emplace_back(climber);
    }
    if (isTeamFight()) placeMonster();
    // Whatever the others report from now on has its place.
    if (!playerCard.icon) layoutCards();
}

PlayerEnemyMove* RealTimeModeUIManager::playerEnemy(int senderId) const
{
    for (const Ref<PlayerEnemyMove>& rival : PlayerEnemyDic)
        if (rival->senderId == senderId) return rival.get();
    return nullptr;
}

void RealTimeModeUIManager::ready()
{
    GameMgr& run = runMgr();
    run.gameUIManager->guageBg->position = {0, -66};
    run.gameUIManager->guageBg->scale = {1, 0.9f};
    // The panels go to the left, below the player's own emoticon.
    run.gameUIManager->gameSide->anchor = {-1, 1};
    run.gameUIManager->gameSide->position = {144, emoticonPlace(0).y + 88};
    run.petMove->object().setActive(false);
    run.subPetMove->object().setActive(false);
    playerCard.icon->setSprite(iconOf(ownProfile())); // the random character may have been drawn only now
    chooseFullEffect();
    for (const ModeEffect effect : {ModeEffect::DeathMatch, ModeEffect::PowerUp})
        createModeEffect(effect).setActive(false);

    readyPanel = overButtons().group("readyPanel").root().add<RealTimeGamePopup>();
    readyPanel->playReadyAnimation({this, [this] { _completeReadyAnimation(); }});
}

Vec2 RealTimeModeUIManager::cardPlace(int index)
{
    const auto place = static_cast<float>(index);
    return {match().onlineMode == ONLINE_MODE::PVP_TWO ? -200 + 400 * place : -264 + 176 * place, -164};
}

Vec2 RealTimeModeUIManager::emoticonPlace(int index)
{
    return belowBanner + cardPlace(index) + Vec2{0, isTeamFight() ? -170.0f : -122};
}

void RealTimeModeUIManager::layoutCards()
{
    playerCard = layoutCard(ownProfile(), 0);
    emoticonUI = emoticonBar(overButtons(), {308, 640}, emoticonPlace(0), true);
    for (std::size_t slot = 0; const Enemy& enemy : match().enemyInfoDic) {
        const int index = static_cast<int>(slot) + 1;
        enemyCards.at(slot++) = layoutCard(enemy.info, index);
        emoticonUI->setEnemyEmoticon(enemy.senderId, emoticonPlace(index));
    }
    if (match().onlineMode == ONLINE_MODE::PVP_TWO) Layout(*this).sprite("race_versus", {0, -164});
    if (isTeamFight()) layoutMonsterPanel();
}

RealTimeModeUIManager::Card RealTimeModeUIManager::layoutCard(const PlayerInfo& player, int index)
{
    const bool isWide = match().onlineMode == ONLINE_MODE::PVP_TWO;
    const float width = isWide ? 276 : 171, face = isWide ? 78 : 63;
    const Layout ui = Layout(*this).group("racer" + std::to_string(index), cardPlace(index));
    const Vec2 faceAt{(face - width) / 2 + 9, 17};
    Card card;
    ui.sprite(index == 0      ? "race_card_blue"
              : isTeamFight() ? "race_card_green"
                              : "race_card_red",
              {}, {width, 120});
    card.icon = fittedSprite(ui, iconOf(player), faceAt, {face, face});
    const LabelLook count{.size = isWide ? 58.0f : 40, .outline = Type::ink, .outlineWidth = 4};
    ui.label(card.score, "0", {face / 2 + 1, 17}, within(count, {width - face - 22, 70}));
    ui.label(player.name, {0, -39}, {.size = 22, .room = {width - 18, 30}});
    card.dropMark = ui.sprite("race_out", faceAt + Vec2{face / 4, -face / 4}, {39, 39}).object();
    card.dropMark->setActive(false);
    return card;
}

// That of the last opponent who has one, else the player's.
void RealTimeModeUIManager::chooseFullEffect()
{
    fitFullEffect();
    for (const Enemy& enemy : match().enemyInfoDic) {
        const CharacterAniInfo* character = hub().CharacterPath.find(enemy.info.charID);
        if (character && character->specialType == CHAR_SPECIAL_TYPE::FULLEFFECT)
            createFullEffect(enemy.info.charID);
    }
}

void RealTimeModeUIManager::_completeReadyAnimation()
{
    readyPanel->stopGamePopup();
    match().isPlayGame = runMgr().bStart = true;
    runMgr()._hideTutorial();
    if (PveMonsterInfoPanel) PveMonsterInfoPanel->setActive(false);
    for (const Enemy& enemy : match().enemyInfoDic)
        if (enemy.info.isDrop) playerEnemy(enemy.senderId)->playDropAni();
}

// The clock that breaks ties runs until the fall.
void RealTimeModeUIManager::runFrame(float seconds) { hub().timeModeStartTime += seconds; }

void RealTimeModeUIManager::showEnemyScore(int slot, int score)
{
    enemyCards.at(static_cast<std::size_t>(slot)).score->setText(grouped(score));
}

void RealTimeModeUIManager::showEnemyDrop(int slot)
{
    enemyCards.at(static_cast<std::size_t>(slot)).dropMark->setActive(true);
}

void RealTimeModeUIManager::showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    emoticonUI->showEnemyEmoticon(emoticonID, senderId);
}

void RealTimeModeUIManager::announce(std::string_view name, std::string_view picture, std::string_view words,
                                     Callback<> ended)
{
    constexpr LabelLook shout{.size = 54, .color = rgb(0xffe066), .outline = Type::ink, .outlineWidth = 6};
    const Layout ui = renewedGroup(Layout(*this), announcement, name, {66, -350});
    ui.sprite("race_band", {}, {560, 96});
    for (const float side : {-222.0f, 222.0f}) fittedSprite(ui, picture, {side, 0}, {108, 108});
    ui.label(words, {0, 2}, within(shout, {324, 72}));
    popIn(ui.root());
    constexpr float length = 1.5f;
    after(length, {&ui.root(), [&banner = ui.root()] { banner.destroy(); }});
    if (ended) after(length, std::move(ended)); // also when the next banner has taken this one's place
}

}
