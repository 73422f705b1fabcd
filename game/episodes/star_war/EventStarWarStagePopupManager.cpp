#include "game/episodes/star_war/EventStarWarStagePopupManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/star_war/BattleField.h"
#include "game/episodes/star_war/EventStarWarMiniGameManager.h"
#include "game/episodes/star_war/art.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace star_war {
namespace {
Vec2 placeOf(int stage) { return stage < hiddenStage ? stagePlaces[stage % MAX_STAGE] : Vec2{0, -160}; }

// The practice can't be had twice.
bool isStageLocked(int stage) { return stage > stageLevel.get() || (stage == 0 && stageLevel.get() > 0); }

STAGE_SETTING lookOf(int stage)
{
    using enum STAGE_SETTING;
    if (isStageLocked(stage)) return button_lock;
    if (stage == hiddenStage) return button_special;
    return stage < stageLevel.get() ? button_clear : buttonType();
}

void showMonsters(const Layout& ui, int stage)
{
    constexpr Vec2 places[4][4] = {{{5, 20}},
                                   {{-90, 20}, {105, 20}},
                                   {{-145, 60}, {0, 20}, {145, 60}},
                                   {{-170, 60}, {-50, 20}, {70, 20}, {190, 60}}};
    const monsterInfo& info = stageInfo(stage);
    const auto count = static_cast<std::size_t>(info.monsterCount());
    const bool isGiant = isLastStage(stage) || stage == hiddenStage;
    for (std::size_t slot = 0; slot < count; ++slot) {
        const Vec2 at = isGiant ? Vec2{0, 40} : places[count - 1][slot];
        const Foe& shown = foe(info.monsters[slot]);
        shown.figure.show(ui, at, shown.size * (isGiant ? 0.67f : 1))
            .object()
            .setOrder(static_cast<int>(-at.y));
    }
}
}

STAGE_SETTING buttonType()
{
    using enum STAGE_SETTING;
    const int frontier = stageLevel.get();
    return isLastStage(frontier) ? button_special : isBossStage(frontier) ? button_boss : button_enemy;
}

void EventStarWarStagePopupManager::initStagePopup()
{
    Layout(*this).shade(1);
    updateState(isHiddenStageOpen()             ? STAGE_DIFFICULT::hidden
                : stageLevel.get() >= MAX_STAGE ? STAGE_DIFFICULT::hard
                                                : STAGE_DIFFICULT::normal);
}

void EventStarWarStagePopupManager::onSelectClose()
{
    if (informationpanel && !informationpanel->isDying()) return informationpanel->destroy();
    Popup::onSelectClose();
}

void EventStarWarStagePopupManager::updateState(STAGE_DIFFICULT difficultID)
{
    const Layout ui = renewedGroup(Layout(*this), page, "page");
    const int first = static_cast<int>(difficultID) * MAX_STAGE,
              last = std::min(first + MAX_STAGE - 1, hiddenStage);
    if (difficultID == STAGE_DIFFICULT::hidden) {
        ui.sprite("ui_episode_starwar_battle_bg_space", {});
        foe(MONSTER_TYPE::hidden).figure.show(ui, {0, 20}, 1).sprite().tint = rgb(0x281c48);
    } else {
        ui.sprite("ui_episode_starwar_stage_bg", {}).tint = rgb(first == 0 ? 0xffffff : 0xffa0a8);
    }
    for (int stage = first; stage <= last; ++stage) layoutIcon(ui, stage);
    clipSprite(ui.group(stageSelectIcon, "marker", placeOf(std::min(stageLevel.get(), last))),
               "starwar_stage_marker", {0, 88});
    layoutTabs(ui.edge({0, 1}, "top", {0, -70}), difficultID);
}

void EventStarWarStagePopupManager::layoutTabs(const Layout& top, STAGE_DIFFICULT chosen)
{
    const char* captions[] = {text("일반", "Normal"), text("어려움", "Hard"), "???"};
    constexpr std::string_view names[] = {"normal", "hard", "hidden"};
    for (int i = 0; i < (isHiddenStageOpen() ? 3 : 2); ++i) {
        const auto id = static_cast<STAGE_DIFFICULT>(i);
        const bool isLocked = stageLevel.get() < i * MAX_STAGE;
        top.button(id == chosen ? Kit::buttonYellow : Kit::buttonDark,
                   {-250 + 185.0f * static_cast<float>(i), 0}, [this, id] { updateState(id); },
                   {.size = {176, 88},
                    .caption = isLocked ? "" : captions[i],
                    .icon = isLocked ? Kit::lock : "",
                    .name = names[i]})
            .setUsable(!isLocked);
    }
    top.button(Kit::buttonClose, {295, 0}, [this] { onSelectClose(); }, {.name = "close"});
}

void EventStarWarStagePopupManager::layoutIcon(const Layout& ui, int stage)
{
    constexpr const char* looks[] = {"enemy", "boss", "special", "clear", "lock"};
    const std::string picture =
        std::string("ui_episode_starwar_stage_button_") + looks[static_cast<int>(lookOf(stage))];
    const std::string name = "stage" + std::to_string(stage);
    if (isStageLocked(stage))
        ui.sprite(picture, placeOf(stage));
    else
        ui.button(picture, placeOf(stage), [this, stage] { onSelectButtonIndex(stage); },
                  {.sound = {}, .name = name});
    ui.label(std::to_string(stage + 1), placeOf(stage) + Vec2{0, -50}, Type::onPicture);
}

void EventStarWarStagePopupManager::onSelectButtonIndex(int stage)
{
    stageSelectIcon->position = placeOf(stage);
    playSound("eventstarwar/sound_starwar_stage_select");
    showInformation(stage);
}

void EventStarWarStagePopupManager::showInformation(int stage)
{
    const Layout window = titledWindow(renewedGroup(Layout(*this), informationpanel, "information"),
                                       {640, 760}, text("스테이지 ", "Stage ") + std::to_string(stage + 1),
                                       {.band = Kit::titleBandPurple, .closed = [this] { onSelectClose(); }});
    window.sprite(Kit::windowDark, {0, 140}, {576, 324});
    const Layout view = window.group("view", {0, 140});
    view.root().add<Window>().size = {552, 300};
    view.sprite(backdropOf(stage), {0, -234});
    showMonsters(window.group("monsters", {-5, -5}), stage);

    const bool isSecret = stage == hiddenStage;
    const monsterInfo& info = stageInfo(stage);
    constexpr LabelLook figure = within(Type::heading, {130, 44}, Align::Right);
    listRow(window, {0, -70}, {560, 76}, Kit::heart, text("체력", "HP"))
        .label(isSecret ? "?????" : grouped(info.hp), {-70, 0}, figure);
    listRow(window, {0, -152}, {560, 76}, "starwar_sign_boxer", text("공격력", "Attack"))
        .label(isSecret ? "????" : grouped(info.atk), {-70, 0}, figure);

    const Price price = entryPrice(stage);
    window.label(text("보유", "You have"), {-175, -232}, Type::small);
    currencyBar(window, {-68, -285}, {starStock});
    window.label(text("전투 시작", "Battle!"), {130, -215}, Type::small);
    priceButton(window, price, {130, -285}, [this, stage] { onPlayMiniGame(stage); }, "battle", {300, 104})
        .setUsable(isAffordable(price));
}

void EventStarWarStagePopupManager::onPlayMiniGame(int stage)
{
    const bool isFirstAttempt = stage == stageLevel.get() && !wasFrontierTried.get();
    if (object().isDying() || !enterStage(stage)) return;
    object().destroy();
    battleBegins.answer();
    auto& battle = instantiate<EventStarWarMiniGameManager>(battlePath);
    battle.closed = battleEnded;
    battle.initStarWarMiniGame(stage, isFirstAttempt);
}

}
