#include "game/episodes/dancing_king/EventDancingkingManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/episodes/dancing_king/EventDancingkingSettingManager.h"
#include "game/episodes/dancing_king/judging.h"
#include "game/episodes/dancing_king/opening.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/EpisodeResult.h"

namespace dancing_king {
namespace {

constexpr float beat = 0.25f, stageEffectSeconds = 2.5f;

// Whoever stands in the returned layout bounces to the beat.
Layout danceSpot(const Layout& stage, Vec2 at)
{
    stage.sprite("bg_dance_shadow", at).object().alpha = 0.35f;
    const Layout spot = stage.group("dancer", at);
    Tweens& tweens = spot.root().world().tweens();
    tweens.move(spot.root(), at + Vec2{0, 20}, beat, {.repeats = -1});
    return spot;
}

void showDancers(const Layout& stage)
{
    const auto joins = [&](CHAR_ID who, int skin, Vec2 at) {
        if (isOwned(Reward::skin(who, skin))) characterFigure(danceSpot(stage, at), who, skin, {}, 1.7f);
    };
    if (isOwned(Reward::pet(PET_ID::PET_DJCAT))) {
        petFigure(stage, PET_ID::PET_DJCAT, {215, 225}, 1.6f);
        clipSprite(stage, "bg_dance_booth", {215, 205});
    }
    joins(CHAR_ID::CHAR_SALESWOMAN, 3, {-225, -50});
    joins(CHAR_ID::CHAR_MISCHIEVOUSBOY, 4, {225, -50});
    characterFigure(danceSpot(stage, {0, -85}), *costume.character, costume.skinIndex, {}, 2.4f);
}

}

void EventDancingkingManager::initEventDancingking()
{
    addTitle();
    addShareButton();
    addBottomBar();
    roundButton(
        topEdge(), Kit::roundPurple, Kit::settings, {-290, -70}, [this] { onSelectSetting(); },
        text("무대", "Stage"), "stageSettings");
    settingNewEffect = badge(topEdge(), {-248, -28});
    _completeNextRound();
    if (!user().getOnOff(episode.seen)) showCutScene(object(), opening, episode.seen);
}

void EventDancingkingManager::_completeNextRound()
{
    _updateRoundLabel();
    _updateStage();
    _updateJudgedButton();
}

void EventDancingkingManager::_updateRoundLabel()
{
    const Layout panel = renewedGroup(topEdge(), roundPanel, "round", {0, -150});
    if (isContestOver()) return completeBadge(panel, {0, -20});
    const int round = roundLevel.get() + 1;
    const bool isFinal = round >= GameData::MAX_DANCINGKING_LEVEL;
    panel.sprite(isFinal ? Kit::buttonRed : Kit::buttonDark, {}, {300, 72});
    panel.label(isFinal ? text("파이널 라운드", "FINAL ROUND")
                        : text("라운드 ", "ROUND ") + std::to_string(round),
                {0, 5}, within(Type::number, {260, 46}));
}

void EventDancingkingManager::_updateStage()
{
    using enum DANCINGKING_SETTING_TYPE;
    const Layout ui = renewedGroup(scene(), stage, "stage");
    if (const int id = selection(STAGE).get(); id <= 2) {
        const std::string name = "bg_dance_stage" + std::to_string(id + 1);
        ui.sprite(name + "_top", {0, 390});
        ui.sprite(name + "_bottom", {0, -375});
        clipSprite(ui, name + "_lamps", {0, 330});
    }
    if (const int id = selection(LIGHT).get(); id >= 1 && id <= 3)
        clipSprite(ui, "dancingking_stage_light" + std::to_string(id), {0, 204});
    showDancers(ui);
    clipSprite(ui, "dancingking_fan" + std::to_string(std::min(roundLevel.get() / 4, 3) + 1), {0, -256});

    effect = nullptr;
    const int effectID = selection(EFFECT).get();
    if (effectID < 1 || effectID > 3) return;
    effect = ui.group("effect", {0, 130}).root().add<StageEffect>();
    effect->kind = static_cast<StageEffect::Kind>(effectID);
}

void EventDancingkingManager::frame()
{
    if (!effect) return;
    if (_stageEffectTime > stageEffectSeconds) {
        effect->play();
        _stageEffectTime = 0;
    }
    _stageEffectTime += world().time.delta;
}

void EventDancingkingManager::_updateJudgedButton()
{
    const Layout desk = renewedGroup(controls().edge({0, -1}, "desk"), judgedUI, "judgedUI", {0, 255});
    if (isContestOver()) return;
    desk.sprite(Kit::buttonDark, {-110, 85}, {420, 130});
    float x = -235;
    for (const Judge& judge : judges) clipSprite(desk, judge.clip("idle"), {std::exchange(x, x + 125), 30});
    desk.sprite(Kit::windowDark, {}, {670, 120});
    CountGauge& gauge = countGauge(desk, {-80, 0}, 330, Kit::progressFill);
    gauge.isCapped = false;
    gauge.set(danceItems.get(), roundAt(roundLevel.get()).itemsNeeded);
    desk.sprite("bg_dance_gauge_icon", {-275, 2});
    desk.button(Kit::buttonOrange, {208, 0}, [this] { onSelectJudged(); },
                {.size = {220, 96}, .caption = text("심사 받기", "Audition"), .name = "judge"})
        .setUsable(canBeJudged());
}

// The round is settled at the press; the judging only shows how it went.
void EventDancingkingManager::onSelectJudged()
{
    if (isBusy()) return;
    const Round& round = roundAt(roundLevel.get());
    const std::optional<DancingkingStatus> paid = judgeRound();
    if (!paid) return;
    setBusy(true);
    auto& judging =
        instantiate<EventDancingkingJudgedManager>("EventDancingking/EventDancingkingJudgedPrefab");
    judging.closed = {this, [this, &round] { _showRewardPopup(round); }};
    judging.initEventDancingkingJudge(*paid);
}

void EventDancingkingManager::_showRewardPopup(const Round& round)
{
    setBusy(false);
    if (round.setting) settingNewEffect->showNewAnimation();
    auto& popup =
        instantiate<EventDancingkingRewardUIManager>("EventDancingking/EventDancingkingRewardUIPrefab");
    popup.closed = {this, [this] { _completeNextRound(); }};
    popup.initEventDancingkingRewardUI(round);
}

void EventDancingkingManager::onSelectSetting()
{
    openTemplate(settingPath, {.closed = {this, [this] { _updateStage(); }}});
    settingNewEffect->hideAnimation();
}

}
