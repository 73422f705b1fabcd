#include "game/hud/TutorialGuideManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/look.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace {
// "Complete!", while the climber goes on.
class TutorialResultEffectManager : public Component
{
public:
    void layout(Layout& ui) override
    {
        Object& shine = addRays(ui, {}, 560);
        world().tweens().rotate(shine, 90, 1.8f, {.ease = Ease::Linear});
        ui.sprite(Kit::titleBandGreen, {}, {520, 108});
        ui.label(text("튜토리얼 완료!", "TUTORIAL COMPLETE!"), {0, 9},
                 {.size = 50, .outline = Type::ink, .outlineWidth = 5, .room = {400, 70}});
        object().scale = {0.2f, 0.2f};
        world().tweens().scale(object(), {1, 1}, 0.5f, {.ease = Ease::ElasticOut});
        world().tweens().fade(object(), 0, 0.3f, {.delay = 1.5f}, {this, [this] { object().destroy(); }});
        playSound("sound_tutorial_complete");
    }
};
}

void TutorialGuideManager::layout(Layout& ui)
{
    const Layout mission = ui.group(tutorialMissionInfo, "mission", {0, 24});
    mission.sprite(Kit::window, {}, {620, 190});
    mission.sprite("icon_flag", {-240, 8}, {96, 96});
    mission.label(text("50계단을 올라가세요!", "Climb 50 stairs!"), {44, 40},
                  within(Type::heading, {440, 50}));
    mission.label(text("한 계단 오를 때마다 게이지가 차요.\n바닥나기 전에 올라가세요!",
                       "Every stair fills the gauge.\nKeep climbing before it runs out!"),
                  {44, -26}, within(Type::words, {440, 80}));

    const Layout hint = ui.group(tutorialGuide, "hint");
    hint.sprite(Kit::panelLight, {0, 174}, {250, 57});
    hint.label(whatToDo, "", {0, 175}, {.size = 30, .color = Type::ink, .room = {226, 44}});
    Object& hand = hint.sprite(Kit::hand, {8, 16}, {90, 96}).object();
    world().tweens().move(hand, {0, -8}, 0.22f, {.ease = Ease::InOut, .repeats = -1});
}

void TutorialGuideManager::initTutorialGuide(TUTORIAL_TYPE type)
{
    tutorialType = type;
    hub().tutorialGuideInfo = {.isActive = true, .isPauseGuage = type == TUTORIAL_TYPE::GUIDE};
    setActiveTutorialMissionInfo(true);
    updateTutorialGuide();
}

void TutorialGuideManager::setActiveTutorialMissionInfo(bool isActive)
{
    tutorialMissionInfo->setActive(isActive);
}

void TutorialGuideManager::updateTutorialGuide()
{
    if (hub().StaircaseCount > 0) setActiveTutorialMissionInfo(false);
    const auto& blocks = hub().GameManager->stageManager->listStageBlock();
    pointAt(blocks[static_cast<std::size_t>(hub().StaircaseCount)].turn);
}

void TutorialGuideManager::pointAt(bool turn)
{
    const GameMgr& run = *hub().GameManager;
    const bool onLeft = turn != UserData::Instance()->bSwap;
    if (tutorialType == TUTORIAL_TYPE::GUIDE) {
        hub().tutorialGuideInfo.isOnLeft = onLeft;
        hub().tutorialGuideInfo.isOnRight = !onLeft;
    }
    tutorialGuide->setWorldPosition((onLeft ? run.TurnButton : run.UpButton)->worldPosition());
    whatToDo->setText(turn ? text("방향 바꾸기!", "TURN!") : text("오르기!", "CLIMB!"));
}

// Every eighth stair brings an outfit; the last one makes a salesman like any other.
void TutorialGuideManager::rewardStair(Object& playScreen)
{
    constexpr int stairsEach = 8, outfits = 4;
    const int stairs = hub().StaircaseCount, outfit = (stairs + 1) / stairsEach;
    if ((stairs + 1) % stairsEach == 0 && outfit <= outfits + 1) {
        const bool isLast = outfit > outfits;
        hub().GameManager->playerMove->setAniName(
            isLast ? CHAR_ID::CHAR_SALESMAN : CHAR_ID::CHAR_TUTORIALSALEMAN, isLast ? 0 : outfit);
    }
    if (stairs == goal)
        playScreen.addChild("tutorialResultEffect", {0, 60}).add<TutorialResultEffectManager>();
}

void TutorialGuideManager::removeTutorialGuide()
{
    hub().tutorialGuideInfo.initInfo();
    object().destroy();
}

void TutorialGuideManager::_showGameoverTutorial()
{
    const auto learnt = [] {
        user().updateOnOff(ONOFF_ID::IS_LEARN_TUTORIAL_GUIDE, true, true);
        hub().GameManager->gameUIManager->removeTutorialGuide();
    };
    openTemplate("tutorialGuideGameoverPopupPrefab", {.closed = {&user(), learnt}});
}
