#include "game/hud/lessons.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/geometry.h"
#include "game/core/records/characters.h"
#include "game/hud/TutorialGuideManager.h"
#include "game/kit/buttons.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/stage/PlayerMove.h"

namespace {
// Climbs a few stairs, rests at the top, and begins again.
class ClimbDemo : public Component
{
public:
    std::function<void(bool turned)> stepped;
    std::function<void()> begun;

    void layout(Layout& ui) override
    {
        ui.sprite("lesson_town", {});
        for (std::size_t stair = 0; stair < std::size(columns); ++stair)
            ui.sprite("Staircase_main", placeOf(stair));
        climber = ui.group("climber").root().add<ClipPlayer>();
        stand(0);
    }
    void started() override { run(&ClimbDemo::climb); }

private:
    static constexpr float columns[] = {1, 0, -1, 0, 1};
    static constexpr Vec2 stairSize{stair::width * 100, stair::height * 100};

    static Vec2 placeOf(std::size_t stair)
    {
        return Vec2{columns[stair], static_cast<float>(stair) - 3.2f} * stairSize;
    }
    static bool leadsRight(std::size_t stair) { return stair > 0 && columns[stair] > columns[stair - 1]; }

    void stand(std::size_t stair)
    {
        const CharacterAniName& clips = hub().CharacterPath.at(CHAR_ID::CHAR_SALESMAN).aniName;
        climber->object().position = placeOf(stair) - Vec2{0, stairSize.y / 2};
        climber->object().scale.x = leadsRight(stair) ? -1 : 1;
        climber->play(stair % 2 ? clips.aniLeft : clips.aniRight);
    }

    Routine climb()
    {
        for (;;) {
            stand(0);
            if (begun) begun();
            for (std::size_t stair = 1; stair < std::size(columns); ++stair) {
                co_await realSeconds(0.6f);
                stand(stair);
                stepped(leadsRight(stair) != leadsRight(stair - 1));
            }
            co_await realSeconds(2.5f);
        }
    }

    Ref<ClipPlayer> climber;
};

// Every step of the demo fills it, and time drains it.
class DemoGauge : public Component
{
public:
    void layout(Layout& ui) override
    {
        constexpr Vec2 size{500, 54};
        ui.sprite(Kit::gaugeFrame, {}, size);
        ui.sprite(bar, Kit::gaugeFill, {}, size);
    }
    void frame() override
    {
        level = std::clamp(level - 0.3f * world().time.realDelta, 0.0f, 1.0f);
        bar->setFill(level);
        bar->tint = level < 0.25f ? rgb(0xff7064) : rgb(0xffffff);
    }
    float level = 0.5f;

private:
    Ref<Sprite> bar;
};

// Other modes have gauges of their own, and a race doesn't wait.
bool hasUsualGauge()
{
    const bool isInfinite = hub().SelectMode == MODE_ID::NORMAL && hub().SelectMap != MAP_ID::MAP_BONUS;
    return isInfinite || hub().SelectMode == MODE_ID::TUTORIAL;
}
}

void noteEmptyGauge()
{
    const bool ranOut = hub().GameManager->playerMove->continueType() == CONTINUE_TYPE::DROP_HP;
    // Whoever has completed the tutorial just stops climbing.
    const bool isWon =
        hub().SelectMode == MODE_ID::TUTORIAL && hub().StaircaseCount >= TutorialGuideManager::goal;
    if (ranOut && !isWon && hasUsualGauge() && !user().getOnOff(ONOFF_ID::IS_LEARN_TUTORIAL_GUIDE))
        hub().isGaugeGuideDue = true;
}

// Whoever has climbed a hundred stairs knows.
void explainEmptyGauge()
{
    if (!hub().isGaugeGuideDue || !hasUsualGauge() || user().BestScore >= 100) return;
    hub().isGaugeGuideDue = false;
    TutorialGuideManager::_showGameoverTutorial();
}

void TutorialGameoverGuideManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {620, 960}, text("게이지를 보세요!", "Watch the gauge!"), {.closes = false});
    tutorialGuide = window.root();
    ClimbDemo& demo = window.group("demo", {0, 80}).root().add<ClimbDemo>();
    DemoGauge& gauge = window.group("gauge", {0, 372}).root().add<DemoGauge>();
    demo.begun = [&gauge] { gauge.level = 0.5f; };
    demo.stepped = [&gauge](bool) { gauge.level += 0.26f; };
    window.label(text("오를 때마다 차고, 쉬면 줄어요.\n바닥나면 떨어져요!",
                      "Every stair fills it, every rest drains it.\nWhen it is empty, you fall!"),
                 {0, -235}, within(Type::words, {540, 90}));
    startButton = window
                      .button(Kit::buttonGreen, {0, -365}, [this] { onSelectStart(); },
                              {.size = {320, 116},
                               .caption = text("시작", "START"),
                               .icon = Kit::play,
                               .name = "start",
                               .main = true})
                      .object();
    startButton->setActive(false);
    after(2, {this, [this] { startButton->setActive(true); }});
}

void TutorialGameoverGuideManager::onSelectStart()
{
    tutorialGuide->setActive(false);
    Object& call =
        Layout(*this)
            .label(text("출발!", "GO!"), {0, 120}, {.size = 160, .outline = Type::ink, .outlineWidth = 9})
            .object();
    call.scale = {0.2f, 0.2f};
    world().tweens().scale(call, {1, 1}, 0.9f, {.ease = Ease::ElasticOut},
                           {this, [this] { RunPopup::onSelectClose(); }});
}

void TutorialManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {620, 900}, text("게임 방법", "How to climb"), {.closes = false});
    ClimbDemo& demo = window.group("demo", {0, 125}).root().add<ClimbDemo>();
    const auto key = [&](float x, std::string_view picture, const char* words) -> Object& {
        window.label(words, {x, -277}, within(Type::words, {240, 36}));
        return window.sprite(picture, {x, -195}, {144, 114}).object();
    };
    Object& turn = key(-135, Kit::runTurn, text("방향 바꾸기", "Turn and climb"));
    Object& up = key(135, Kit::runClimb, text("오르기", "Climb"));
    Object& hand = window.sprite(Kit::hand, up.position + Vec2{62, -6}, {72, 78}).object();
    demo.stepped = [this, &turn, &up, &hand](bool turned) {
        Object& pressed = turned ? turn : up;
        hand.position = pressed.position + Vec2{62, -6};
        pressed.scale = {0.8f, 0.8f};
        world().tweens().scale(pressed, {1, 1}, 0.3f, {.ease = Ease::BackOut, .real = true});
    };
    confirmButton(
        window, {0, -360}, {280, 96}, [this] { onSelectCloseButton(); }, "close");
}
