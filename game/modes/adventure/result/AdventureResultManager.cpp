#include "game/modes/adventure/result/AdventureResultManager.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/draws.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/modes/adventure/result/FairyPresent.h"
#include "game/modes/adventure/result/TypedDialog.h"
#include "game/modes/adventure/result/lines.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/modes/adventure/rules/stages.h"
#include "game/modes/adventure/rules/tables.h"
#include "game/modes/adventure/scenes/scenes.h"
#include "game/modes/adventure/tales/tales.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

constexpr float fadeStep = 0.02f, shakeStep = 0.04f, breath = 0.5f;
constexpr float slide[] = {100, 60, 30, 20, 10, 0};
constexpr Vec2 shake[] = {{-12, -15}, {12, 18}, {8, -4}, {0, -9}, {-25, 15},
                          {7, -15},   {-18, 6}, {9, 12}, {0, 0}};
constexpr Vec2 pictureAt{0, 290}, footerAt{0, -560};
constexpr int leastGoal = 20;

constexpr Vec2 counterAt(std::size_t index) { return {-249 + 166 * static_cast<float>(index), 510}; }
constexpr Vec2 choiceAt(std::size_t index) { return {-222 + 222 * static_cast<float>(index), -350}; }

struct MonsterCounter
{
    ADVENTURE_TYPE map;
    MONSTER_TYPE monster;
    ADVENTURE_DATA_ID counter;
};

constexpr MonsterCounter monsterCounters[] = {
    {ADVENTURE_TYPE::darkforest, MONSTER_TYPE::spidercocoon, ADVENTURE_DATA_ID::DARKFOREST_SPIDERCOCOON},
    {ADVENTURE_TYPE::darkforest, MONSTER_TYPE::snake, ADVENTURE_DATA_ID::DARKFOREST_SNAKE},
    {ADVENTURE_TYPE::darkforest, MONSTER_TYPE::spider, ADVENTURE_DATA_ID::DARKFOREST_SPIDER},
    {ADVENTURE_TYPE::darkforest, MONSTER_TYPE::golem, ADVENTURE_DATA_ID::DARKFOREST_GOLEM},
    {ADVENTURE_TYPE::magic, MONSTER_TYPE::imp, ADVENTURE_DATA_ID::MAGIC_IMP},
    {ADVENTURE_TYPE::magic, MONSTER_TYPE::wisp, ADVENTURE_DATA_ID::MAGIC_WISP},
    {ADVENTURE_TYPE::magic, MONSTER_TYPE::armor, ADVENTURE_DATA_ID::MAGIC_ARMOR},
    {ADVENTURE_TYPE::magic, MONSTER_TYPE::slime, ADVENTURE_DATA_ID::MAGIC_SLIME},
};

ADVENTURE_TYPE runningMap() { return hub().adventureInfo.adventureID; }

void playEventSound(EVENT_SOUND sound)
{
    playSound(std::string("adventure/sound_adventure_event_").append(enumName(sound)));
}

class FadeIn : public Component
{
public:
    void created() override { run(&FadeIn::rise); }

private:
    Routine rise()
    {
        for (int step = 0; step <= 5; ++step) {
            object().alpha = static_cast<float>(step) / 5;
            co_await seconds(fadeStep);
        }
    }
};

}

void fadeIn(Object& object)
{
    object.alpha = 0;
    object.setActive(true);
    object.add<FadeIn>();
}

void AdventureResultManager::layout(Layout& ui)
{
    const bool isMagic = runningMap() == ADVENTURE_TYPE::magic;
    ui.shade(1);
    ui.sprite(sceneName(runningMap(), "bg"), {}).object().alpha = 0.7f;
    ui.sprite(isMagic ? Kit::titleBandPurple : Kit::titleBandGreen, {0, 590}, {480, 72});
    ui.label(ResultTittle, "", {0, 596}, within(Type::title, {380, 52}));
    const auto openGuide = [this] { openTemplate(guidePath, {}, object()); };
    Guide = ui.button(Kit::roundBlue, {300, 590}, openGuide,
                      {.size = {80, 84}, .icon = Kit::info, .name = "guide"})
                .object();

    for (const Gathering& kind : gatherings) {
        const Layout counter = ui.group(kind.key, counterAt(countLabels.size()));
        counter.sprite(Kit::panelNumber, {6, 0}, {146, 46});
        counter.sprite(lineIcon(kind.key), {-54, 0});
        countLabels.emplace_back(counter.label("", {24, 0}, within(Type::onPicture, {92, 38})));
    }

    ui.group("picture", pictureAt)
        .group(EventImagePanel, "moving")
        .sprite(EventSprite, sceneName(runningMap(), "gameover1"), {});

    const Layout rewards = ui.group(RewardPanel, "rewards", {0, -342});
    rewards.sprite("ui_adventure_camp", {});
    ui.label(textSelect, "", {0, -176}, within(Type::number, {340, 46}));
    dialog = ui.group("dialog", {0, -20}).root().add<TypedDialog>();
    ui.group(EventPanel, "choices");
    ui.group(buttons, "buttons", footerAt);

    for (const Ref<Object>& later : {Guide, EventImagePanel, RewardPanel, EventPanel})
        later->setActive(false);
    updateItemCount();
}

Layout AdventureResultManager::footer() { return {*this, *buttons}; }
Layout AdventureResultManager::picture() { return {*this, *EventImagePanel}; }

void AdventureResultManager::updateItemCount()
{
    for (std::size_t index = 0; index < countLabels.size(); ++index)
        countLabels[index]->setText(grouped(hub().adventureStageInfo.*gatherings[index].total));
}

void AdventureResultManager::InitResultEvent()
{
    ruleBook().StartEvent();
    tallyMonsters();
    const AdventureInfo& info = hub().adventureInfo;
    if (!hub().isClearStage || info.stageIndex >= info.maxStage) return takeEndRoad(*this);
    tellEvent(
        ruleBook().SelectEventType(info.adventureID, info.difficultID, hub().adventureStageInfo.banEvent));
}

void AdventureResultManager::tallyMonsters()
{
    AdventureStageInfo& stage = hub().adventureStageInfo;
    if (stage.adventureMonsterID == MONSTER_TYPE::empty) return;
    const int beaten = std::exchange(stage.monsterCondition, 0);
    for (const MonsterCounter& row : monsterCounters)
        if (row.map == runningMap() && row.monster == stage.adventureMonsterID)
            user().addAdventureData(row.counter, beaten);
    ruleBook()._upateDailyMission("monster", beaten);
}

// --- The event

void AdventureResultManager::tellEvent(EVENT_TYPE event)
{
    openEvent(event);
    playEventSound(EVENT_SOUND::page);
    run(&AdventureResultManager::eventTypeImage, false,
        std::string(ruleBook()._checkEvent(runningMap(), event)),
        Callback<>{this, [this] { run(&AdventureResultManager::offerChoices); }});
}

void AdventureResultManager::openEvent(EVENT_TYPE event)
{
    selectEventType = event;
    ResultTittle->setText(text("이벤트 발생!", "EVENT!"));
    EventSprite->setSprite(sceneName(runningMap(), enumName(event)));
}

Routine AdventureResultManager::eventTypeImage(bool shakes, std::string words, Callback<> told)
{
    EventImagePanel->setActive(true);
    for (std::size_t step = 0; step < (shakes ? std::size(shake) : std::size(slide)); ++step) {
        EventImagePanel->position = shakes ? shake[step] : Vec2{slide[step], 0};
        EventImagePanel->alpha = shakes ? 1 : std::min(1.0f, 0.2f * static_cast<float>(step + 1));
        co_await seconds(shakes ? shakeStep : fadeStep);
    }
    co_await seconds(breath);
    dialog->setDialog(words, std::move(told));
}

Routine AdventureResultManager::offerChoices()
{
    layoutChoices();
    co_await seconds(breath);
    textSelect->setText(text("어떻게 할까?", "What now?"));
    fadeIn(*EventPanel);
    co_await seconds(6 * fadeStep + breath);
    fadeIn(*SelectButton);
    co_await seconds(6 * fadeStep);
    SelectTime = true;
}

void AdventureResultManager::layoutChoices()
{
    choices = ruleBook().drawChoices(selectEventType, hub().adventureInfo.difficultID);
    const Layout panel(*this, *EventPanel);
    for (std::size_t index = 0; index < choices.size(); ++index) {
        Button& card = panel.button(Kit::windowCell, choiceAt(index), [this, index] { highlight(index); },
                                    {.size = {212, 220}, .name = "choice" + std::to_string(index)});
        Layout(*this, card.object())
            .label(ruleBook().selectText(selectEventType, choices[index]->number), {},
                   {.size = 28, .color = Type::ink, .room = {180, 180}});
    }
    const Layout marker = panel.group(selectOnButton, "marker");
    marker.sprite("ui_adventure_event_select_on", {}, {224, 232});
    clipSprite(marker, "ui_adventure_event_select_arrow", {0, 116});
    highlight(0);

    SelectButton =
        footer()
            .button(Kit::buttonGreen, {}, [this] { onSelectButton(); },
                    {.size = {320, 110}, .caption = text("결정", "OK"), .name = "confirm", .main = true})
            .object();
    SelectButton->setActive(false);
}

void AdventureResultManager::highlight(std::size_t index)
{
    highlighted = index;
    selectOnButton->position = choiceAt(index);
}

void AdventureResultManager::onSelectButton()
{
    if (!std::exchange(SelectTime, false)) return;
    const eventInfo& choice = *choices[highlighted];
    const bool isSuccess = drawPercent(choice.prob);
    EventPanel->setActive(false);
    SelectButton->setActive(false);
    Guide->setActive(true);
    settle(choice.number, isSuccess);

    playEventSound(isSuccess ? choice.succeseSound : choice.failSound);
    dialog->clear();
    dialog->showSkipButton();
    run(&AdventureResultManager::eventTypeImage, choice.shakes(isSuccess),
        std::string(SucceseText(runningMap(), selectEventType, choice.number, isSuccess)),
        Callback<>{this, [this] { run(&AdventureResultManager::showRewards); }});

    hub().adventureStageInfo.banEvent = selectEventType;
    AdventureInfo& info = hub().adventureInfo;
    stageIndex = info.stageIndex;
    info.stageIndex = std::clamp(stageIndex + 1, 0, info.maxStage);
}

void AdventureResultManager::settle(int number, bool isSuccess)
{
    ruleBook().SucceseReward(runningMap(), selectEventType, number, isSuccess);
    EventSprite->setSprite(outcomeSceneName(runningMap(), selectEventType, number, isSuccess));
    textSelect->setText(text("결과", "Result"));
}

Routine AdventureResultManager::showRewards()
{
    _rewardText();
    co_await seconds(breath);
    itemAnim();
    updateItemCount();
    fadeIn(*RewardPanel);
    co_await seconds(6 * fadeStep);
    if (stageIndex == hub().adventureInfo.fairyPresent) offerFairy();
    co_await seconds(breath);
    fadeIn(layoutNextButton());
    co_await seconds(6 * fadeStep);
    _isActiveNextStage = true;
}

void AdventureResultManager::offerFairy()
{
    footer()
        .group("fairyPresent", {-262, 0})
        .root()
        .add<FairyPresent>()
        .offer(drawAny(enumValues<FAIRY_PRESENT>()), {this, [this] { updateItemCount(); }});
}

Object& AdventureResultManager::layoutNextButton()
{
    return footer()
        .button(Kit::buttonGreen, {}, [this] { onSelectNextStagePlayButton(); },
                {.size = {340, 110},
                 .caption = text("다음 스테이지", "Next stage"),
                 .name = "next",
                 .main = true})
        .object();
}

void AdventureResultManager::itemAnim()
{
    bool hasGained = false;
    for (std::size_t index = 0; index < std::size(gatherings); ++index) {
        if (ruleBook().resultItem.*gatherings[index].gain <= 0) continue;
        hasGained = true;
        Object& effect = object().addChild("gain", counterAt(index) + Vec2{-54, 0});
        effect.add<ClipPlayer>().play(
            std::string("ui_adventure_event_reward_effect_").append(gatherings[index].key),
            {this, [&effect] { effect.destroy(); }});
    }
    if (hasGained) playSound("adventure/sound_adventure_event_reward");
}

void AdventureResultManager::onSelectNextStagePlayButton()
{
    if (!std::exchange(_isActiveNextStage, false)) return;
    AdventureInfo& info = hub().adventureInfo;
    const AdventureInfo base = getAdventureInfo(info.adventureID, info.difficultID, info.stageIndex);
    info.startSpeed = base.startSpeed;
    info.stageCondiction =
        std::max(leastGoal, base.stageCondiction + ruleBook().resultItem.adventureNextStair +
                                hub().adventureStageInfo.adventurePassiveRizudo);

    GameMgr& game = *hub().GameManager;
    game.GuageSpeed = stageGaugeSpeed();
    game.updateGameManager();
    if (game.gameUIManager) game.gameUIManager->updateCoinBuffUI();
    game.onPlayButtonTouch();
    object().destroy();
}

// --- Pages to look at

void AdventureResultManager::previewChoices(EVENT_TYPE event)
{
    openEvent(event);
    showAtOnce(ruleBook()._checkEvent(runningMap(), event));
    layoutChoices();
    textSelect->setText(text("어떻게 할까?", "What now?"));
    EventPanel->setActive(true);
    SelectButton->setActive(true);
    SelectTime = true;
}

void AdventureResultManager::previewOutcome(EVENT_TYPE event, int number, bool isSuccess)
{
    ruleBook()._updateEventSetting();
    openEvent(event);
    settle(number, isSuccess);
    showAtOnce(SucceseText(runningMap(), event, number, isSuccess));
    _rewardText();
    updateItemCount();
    RewardPanel->setActive(true);
    offerFairy();
    layoutNextButton();
    _isActiveNextStage = true;
}

void AdventureResultManager::showAtOnce(std::string words)
{
    EventImagePanel->setActive(true);
    dialog->setDialog(words, {});
    dialog->onSelectSkipText();
}

}
