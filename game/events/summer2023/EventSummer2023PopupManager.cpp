#include "game/events/summer2023/EventSummer2023PopupManager.h"

#include "engine/world.h"
#include "game/events/summer2023/fish.h"
#include "game/events/summer2023/poseidon.h"
#include "game/kit/templates.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/MapEffect.h"
#include "game/visuals/sounds.h"

namespace summer2023 {
namespace {

constexpr Vec2 creatureAt{0, 10};

struct Decoration
{
    std::string_view name;
    Vec2 at;
};

// In the order of the forms that leave them.
constexpr Decoration seabedDecorations[] = {
    {"jellyfish", {-305, 215}},  {"seaanemone", {-190, -135}}, {"jellyfishgirl", {-205, 105}},
    {"can", {185, -160}},        {"fish", {175, 45}},          {"stingray", {290, 120}},
    {"stingrayboy", {290, -75}}, {"clam", {-300, -160}},       {"turtle", {-305, 50}},
    {"whale", {190, 230}},       {"orcagirl", {-290, -65}},    {"conch", {305, -160}},
    {"fishshoal", {-150, 225}},  {"ship", {265, 5}},           {"starfishman", {195, -80}},
};

// Only a tap goes on: the back key is the popup's.
class PoseidonOpening : public DialogueBox
{
public:
    void onSelectClose() override { leave.answer(); }

    Callback<> leave;
};

std::string seaPicture(std::string_view name) { return "ui_event_summer2023_" + std::string(name); }

// Of the current form, or of the one that it grows into.
std::string creatureAnimation(std::string_view action, bool isGrown = false)
{
    const Form& form = currentForm();
    return seaPicture(creatureName(form) + std::to_string(form.index + 1 + isGrown)).append(action);
}

}

void EventSummer2023PopupManager::layout(Layout& ui)
{
    ui.shade(1);
    layoutSeabed(ui);
    const Layout window = ui.group("window");
    window.sprite(Kit::titleBand, {0, 580}, {500, 72});
    window.label(text("바닷속 마법 진주", "Magic Pearls"), {0, 586}, within(Type::title, {380, 52}));
    window.button(Kit::buttonClose, {304, 582}, [this] { onSelectClose(); },
                  {.size = {84, 88}, .name = "close"});
    currencyBar(window, {340, 500}, {pearls});
    layoutPoseidon(window.group(talkPanel, "poseidon", {0, 380}));
    window.group(progressPanel, "progressPanel", {0, -255});
    playBar(
        window, -565, [this] { onSelectClose(); }, plays, [this] { onSelectPlayButton(); },
        {.size = {400, 112}, .separator = " / ", .isAllowed = [this] { return !isCompleteCharacter; }});
}

void EventSummer2023PopupManager::layoutSeabed(const Layout& ui)
{
    ui.sprite(seaPicture("sea"), {});
    clipSprite(ui, seaPicture("effect_light"), {0, 330});
    clipSprite(ui, seaPicture("bg"), {0, -70});
    ui.group(decorationPanel, "decorationPanel");
    ui.group("passingFish").root().add<PassingFish>().onCreateFish({450, 350, 250, -300, -400, -500});
    ui.group("bubbles").root().add<MapEffect>().riseInPopup();

    const Layout creature = ui.group("creature", creatureAt);
    character = animatedSprite(creature, creatureAnimation("_idle1"), {});
    Button& touch = creature.root().add<Button>();
    touch.area = {280, 300};
    touch.sound.clear();
    touch.onClick = {this, [this] { onSelectCharacterTouch(); }};
    characterEffect = ui.group("characterEffect", creatureAt).root().add<ClipPlayer>();
    characterEffect->object().setActive(false);
}

void EventSummer2023PopupManager::layoutPoseidon(const Layout& ui)
{
    clipSprite(ui, seaPicture("text_poseidon"), {-246, 36}).object().scale = {-1, 1};
    ui.sprite(Kit::panelNumber, {-262, -76}, {160, 42});
    ui.label(text("포세이돈", "Poseidon"), {-262, -76}, within(Type::onPicture, {146, 34}));
    const Layout bubble(*this, ui.button(Kit::window, {96, -8}, [this] { showTalkLine(); },
                                         {.size = {500, 160}, .name = "talk"})
                                   .object());
    bubble.label(talkText, "", {0, 3},
                 within({.size = isKorean() ? 26.0f : 24.0f, .color = Type::ink}, {464, 120}));
}

void EventSummer2023PopupManager::showPopup()
{
    enterEventMode(MODE_ID::EVENT_MODE);
    updateReward();
    updatecharacterIdle();
    updateMap();
    if (wasOpened.get()) return showTalkLine();
    showOpening();
    wasOpened.set(true);
    flushSave();
}

// Each line stands at once, so that every tap goes on.
void EventSummer2023PopupManager::showOpening()
{
    talkPanel->setActive(false);
    auto& opening = instantiate<PoseidonOpening>("opening", object());
    opening.closed = {this, [this] { showTalkLine(); }};
    opening.leave = {this, [this] { onSelectClose(); }};
    opening.initDialogue(openingLines);
    opening.words->letterSeconds = 0;
}

void EventSummer2023PopupManager::showTalkLine()
{
    const auto lines = talkLines(currentForm());
    const int drawn = world().random.range(0, static_cast<int>(lines.size()) - 1);
    banDialog = drawn < banDialog ? drawn : drawn + 1;
    talkPanel->setActive(true);
    talkText->setText(lines[static_cast<std::size_t>(banDialog)]);
}

void EventSummer2023PopupManager::updateReward()
{
    feedingPanel(renewedGroup(Layout(*this, *progressPanel), progress, "progress"), gauge(),
                 {.reward = currentForm().reward,
                  .caption = text("진주 *개 주기", "Give * pearls"),
                  .feed = [this] { onSelectItemUse(); },
                  .claim = [this] { onRewardItem(); },
                  .keepsFeedButton = true});
}

void EventSummer2023PopupManager::updateMap()
{
    const Layout ui = renewedGroup(Layout(*this, *decorationPanel), decorations, "decorations");
    for (const auto& [name, at] :
         std::span(seabedDecorations).first(static_cast<std::size_t>(completedForms()))) {
        Object& shown = clipSprite(ui, seaPicture("deco_").append(name), at).object();
        shown.setOrder(-static_cast<int>(at.y)); // what is lower is nearer
        if (at.x < 0) shown.scale.x = -1;        // all look at the creature
    }
}

void EventSummer2023PopupManager::updatecharacterIdle()
{
    character->loopFrames(creatureAnimation("_idle"), 4, 0.2f);
}

void EventSummer2023PopupManager::updatecharacterFeed()
{
    playSound("event/eventsummer2023/event_summer2023_" + creatureName(currentForm()));
    character->playFrames(creatureAnimation("_on"), currentForm().feedingFrames, 0.15f,
                          {this, [this] { updatecharacterIdle(); }});
}

void EventSummer2023PopupManager::playEffect(std::string_view clip, Callback<> ended)
{
    characterEffect->object().setActive(true);
    characterEffect->play(seaPicture(clip), {this, [this, ended]() mutable {
                                                 characterEffect->object().setActive(false);
                                                 ended.answer();
                                             }});
}

void EventSummer2023PopupManager::onSelectItemUse()
{
    if (isCompleteCharacter || !gauge().feed()) return;
    playEffect("pearl_effect", {});
    playSound("sound_summer2023_feed");
    updatecharacterFeed();
    updateReward();
}

void EventSummer2023PopupManager::onSelectCharacterTouch()
{
    if (!isCompleteCharacter) updatecharacterFeed();
}

void EventSummer2023PopupManager::onRewardItem()
{
    if (isCompleteCharacter || !gauge().isFull()) return;
    isCompleteCharacter = true;
    if (currentForm().creature == TEXT_CHARACTER_TYPE::treasurebox) return rewardCharacterItem();
    playSound("sound_summer2023_reward");
    character->playFrames(creatureAnimation("_complete"), 4, 0.2f,
                          {this, [this] { onCompleteCharacterAnim(); }});
}

void EventSummer2023PopupManager::onCompleteCharacterAnim()
{
    playEffect("pearl2_effect", {this, [this] { rewardCharacterItem(); }});
    character->loopFrames(creatureAnimation("_idle", true), 4, 0.2f);
}

void EventSummer2023PopupManager::rewardCharacterItem()
{
    if (!claimFormReward({this, [this] { onCloseReward(); }})) onCloseReward();
}

void EventSummer2023PopupManager::onCloseReward()
{
    isCompleteCharacter = false;
    banDialog = 0;
    updateReward();
    showTalkLine();
    updatecharacterIdle();
    updateMap();
}

void EventSummer2023PopupManager::onSelectPlayButton()
{
    if (startBorrowedRun(seabedRun)) object().destroy();
}

void EventSummer2023PopupManager::onSelectClose()
{
    if (object().isDying()) return;
    leaveEventMode();
    PopupUI::onSelectClose();
}

}
