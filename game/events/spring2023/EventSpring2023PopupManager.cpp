#include "game/events/spring2023/EventSpring2023PopupManager.h"

#include "engine/tween.h"
#include "game/events/spring2023/EventSpring2023MissionManager.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/figures.h"
#include "game/kit/goods_preview.h"
#include "game/kit/spend_button.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace spring2023 {
namespace {

constexpr float cellStep = 135;
constexpr Vec2 boardAt{0, 20};

Vec2 columnAt(int column) { return gridCell(column, columnCount, {141, 0}); }
std::string picture(std::string_view name) { return "ui_event_spring2023_" + std::string(name); }

int openColumnFrom(int column)
{
    while (!spring().isOpen(column % columnCount)) ++column;
    return column % columnCount;
}

void addRewardCell(const Layout& ui, const Reward& reward, Vec2 at, bool isLast)
{
    const Layout cell = ui.group("reward", at);
    cell.sprite(isLast ? Kit::windowCellOn : Kit::windowCell, {}, {126, 128});
    if (isAmount(reward)) {
        fittedSprite(cell, heapPicture(reward, isLast ? 2 : 0), {0, 16}, {84, 66});
        cell.label(grouped(reward.count), {0, -34}, Type::onPicture);
    } else {
        const bool isPet = reward.type == Reward::Kind::PET; // small, with room above its head
        goodsPreview(cell, reward, {0, isPet ? 36.0f : 2.0f}, isPet ? Vec2{104, 150} : Vec2{104, 112});
        clipSprite(cell, picture("reward_effect"), {});
    }
}

}

void EventSpring2023PopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {666, 1130}, text("봄맞이 꽃 뽑기", "Spring Blossom Draw"),
                                       {.band = Kit::titleBandGreen, .at = {0, -10}});
    window.sprite(picture("bg"), {0, 65});
    const Layout board = window.group("board", boardAt);
    board.sprite(picture("board"), {});
    board.group(shelf, "shelf").root().add<Window>().size = {columnCount * 141, rewardsPerSet * cellStep + 6};
    Light = {clipSprite(board, "event_spring2023_bulb_idle", {0, 291}),
             clipSprite(board, "event_spring2023_bulb_idle", {0, -291})};
    clipSprite(board, picture("flower_bed"), {0, -340});
    clipSprite(board, picture("bird"), {-220, 356});
    clipSprite(board, picture("butterfly"), {-80, 400});
    selectFrame = clipSprite(board.group(RewardSelect, "select"), picture("reward_select_idle"), {});
    const Layout effect = board.group(objRewardEffectPanel, "effect");
    effect.plate({16, 40, 30, 190}, {}, shelf->get<Window>()->size);
    effect.sprite(Kit::shine, {}, {560, 560});
    rewardEntrance = effect.group("bloom").root().add<ClipPlayer>();
    currencyBar(window, {296, 450}, {rewardCoins});

    window.button(
        Kit::buttonBlue, {-190, -465}, [this] { onSelectMissionButtton(); },
        {.size = {240, 120}, .caption = text("미션", "Missions"), .captionSize = 36, .name = "missions"});
    missionBadge = badge(window, {-84, -412});
    rewardButton =
        spendButton(window, Kit::buttonYellow, {126, -465}, drawPrice, [this] { onSelectRewardButton(); },
                    {.size = {368, 120}, .caption = text("뽑기", "Draw"), .name = "draw"});
}

void EventSpring2023PopupManager::InitEventSpringPopup()
{
    setBusy(false);
    RewardSelect->setActive(false);
    objRewardEffectPanel->setActive(false);
    lightUp("idle");
    RewardCollection();
    OncheckMission();
    UpdateRewardCoin();
}

void EventSpring2023PopupManager::lightUp(std::string_view state)
{
    for (const Ref<ClipPlayer>& bulbs : Light) bulbs->play("event_spring2023_bulb_" + std::string(state));
}

void EventSpring2023PopupManager::OncheckMission()
{
    if (spring().openColumns() > 0 && spring().hasDueMission())
        missionBadge->showNoticeAnimation();
    else
        missionBadge->hideAnimation();
}

void EventSpring2023PopupManager::UpdateRewardCoin()
{
    rewardButton->setUsable(isAffordable(drawPrice) && spring().openColumns() > 0);
}

void EventSpring2023PopupManager::RewardCollection()
{
    const Layout ui = renewedGroup(Layout(*this, *shelf), columns, "columns");
    for (int column = 0; column < columnCount; ++column) showColumn(ui, column);
    if (spring().openColumns() > 0) return;
    const Layout complete = ui.group("complete");
    complete.sprite(Kit::titleBandYellow, {}, {540, 96});
    complete.label(text("모두 모았어요!", "COMPLETE!"), {0, 9}, Type::title);
}

// The next reward is the lowest, the prize the highest.
void EventSpring2023PopupManager::showColumn(const Layout& ui, int column)
{
    const auto index = static_cast<std::size_t>(column);
    const bool isRenewed = spring().renewColumn(column);
    const Layout cells = ui.group(SetCellMove[index], "column", columnAt(column));
    if (!spring().isOpen(column)) {
        Object& cover =
            cells.sprite(picture("reward_off"), {0, isRenewed ? rewardsPerSet * cellStep : 0}).object();
        if (isRenewed) world().tweens().move(cover, {}, 0.6f, {.ease = Ease::BounceOut});
        return;
    }
    const int taken = spring().SetCount[index];
    for (int next = taken; next < rewardsPerSet; ++next)
        addRewardCell(cells, rewardOf(spring().Setnum[index], next),
                      {0, cellStep * (static_cast<float>(next - taken) - 1.5f)}, next == rewardsPerSet - 1);
    if (isRenewed)
        cells.group("setChange").root().add<CharacterEffectManager>().playOnce(picture("reward_on"));
}

void EventSpring2023PopupManager::onSelectRewardButton()
{
    if (isBusy() || !isAffordable(drawPrice) || spring().openColumns() == 0) return;
    setBusy(true);
    lightUp("on");
    const int first = world().random.range(0, columnCount);
    RewardSelect->setActive(true);
    selectFrame->play(picture("reward_select_idle"));
    select(spring().isOpen(first) ? first : openColumnFrom(0));
    run(&EventSpring2023PopupManager::runLight);
}

void EventSpring2023PopupManager::select(int column)
{
    RewardIndex = column;
    RewardSelect->position = columnAt(column);
}

// It steps to the right over the open columns, fast and then slowly; on the only one it merely ticks.
Routine EventSpring2023PopupManager::runLight()
{
    const bool isAlone = spring().openColumns() == 1;
    const float fastMaxTime = isAlone ? 0 : world().random.range(1.0f, 1.5f);
    const float slowMaxTime = isAlone ? 0.9f : fastMaxTime + 1.5f;
    for (float nowTime = 0, sinceStep = 0; nowTime < slowMaxTime;) {
        if (sinceStep > (nowTime < fastMaxTime ? 0.1f : 0.3f)) {
            sinceStep = 0;
            select(openColumnFrom(RewardIndex + 1));
            playSound("sound_spring2023_random");
        }
        co_await nextFrame();
        nowTime += world().time.delta;
        sinceStep += world().time.delta;
    }
    run(&EventSpring2023PopupManager::_showRewardAnim);
}

// Nothing is paid before its end, so a draw that is cut short costs nothing.
Routine EventSpring2023PopupManager::_showRewardAnim()
{
    lightUp("get");
    selectFrame->play(picture("reward_select"));
    co_await seconds(0.6f);
    RewardSelect->setActive(false);
    world().tweens().move(*SetCellMove[static_cast<std::size_t>(RewardIndex)],
                          columnAt(RewardIndex) - Vec2{0, cellStep}, 1);
    co_await seconds(1);
    objRewardEffectPanel->setActive(true);
    rewardEntrance->play("event_spring2023_reward_get");
    playSound("sound_spring2023_reward");
    co_await seconds(1.35f);
    objRewardEffectPanel->setActive(false);
    if (!spring().claimColumn(RewardIndex, {this, [this] { InitEventSpringPopup(); }}))
        InitEventSpringPopup();
}

void EventSpring2023PopupManager::onSelectMissionButtton()
{
    if (isBusy() || !isShown()) return;
    object().setActive(false);
    openTemplate(missionsPath, {.closed = {this, [this] {
                                               object().setActive(true);
                                               OncheckMission();
                                               UpdateRewardCoin();
                                           }}});
}

}
