#include "game/results/score_panel.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/rays.h"
#include "game/localisation/LanguageMgr.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace {
constexpr float countingSeconds = 0.6f;

class CountingNumber : public Component
{
public:
    int goal = 0;

    void frame() override
    {
        Label& label = *get<Label>();
        if (label.text() != grouped(reached)) return setEnabled(false); // somebody has written over it
        constexpr float betweenTicks = 0.08f;
        const auto ticks = [](float time) { return static_cast<int>(time / betweenTicks); };
        const float before = std::exchange(counted, counted + world().time.delta);
        const float part = eased(Ease::Out, std::min(1.0f, counted / countingSeconds));
        const int now = static_cast<int>(static_cast<float>(goal) * part);
        if (now != reached && ticks(counted) != ticks(before)) playSound("sound_count");
        label.setText(grouped(reached = now));
        if (counted < countingSeconds) return;
        setEnabled(false);
        object().scale = {1.25f, 1.25f};
        world().tweens().scale(object(), {1, 1}, 0.25f, {.ease = Ease::BackOut});
    }

private:
    float counted = 0;
    int reached = 0;
};

constexpr LabelLook bigNumber(float size)
{
    return {.size = size, .outline = Type::ink, .outlineWidth = size / 16, .room = {500, size * 1.3f}};
}

// It falls onto the paper when the number has been counted.
void stamp(Object& mark, float size, std::function<void()> landed = {})
{
    mark.setActive(false);
    Component& timer = mark.add<Component>();
    timer.after(countingSeconds,
                {&timer, [&mark, size, landed] {
                     mark.setActive(true);
                     mark.scale = {3, 3};
                     mark.world().tweens().scale(mark, {size, size}, 0.3f, {.ease = Ease::BounceOut});
                     if (landed) landed();
                 }});
}

void celebrateRecord(const Layout& area, const RunScore& run, Vec2 at)
{
    turningRays(area, at, {.size = 280, .seconds = 20, .alpha = 0.7f});
    Object& behind = area.group("burst", at).root();
    behind.scale = {2.5f, 2.5f};
    stamp(area.group("newScore", {225, 135}).sprite(Kit::badgeNew, {}).object(), 1.3f,
          [&behind, isWon = run.isCleared, isInfinite = run.record->mode == MODE_ID::NORMAL] {
              behind.add<ClipPlayer>().play("popup_effect", {&behind, [&behind] { behind.destroy(); }});
              // A win has had its fanfare, and the infinite mode's best is announced in front with its own.
              const bool isAnnounced = isInfinite && !hub().popupUIList.empty();
              if (!isWon && !isAnnounced) playSound("sound_bestrecord");
          });
}
}

void layoutHeading(const Layout& area, const RunScore& run, Vec2 scoreAt)
{
    if (run.isNewRecord) celebrateRecord(area, run, scoreAt);
    const MODE_ID mode = run.record->mode;
    if (mode == MODE_ID::NORMAL) // above its picture
        area.label(text("점수", "SCORE"), {0, 150}, within(Type::words, {340, 40}));
    else
        area.label(LanguageMgr::Instance()->getModeName(mode), {0, 135}, within(Type::words, {340, 40}));
}

Label& countingNumber(const Layout& ui, int number, Vec2 at, float size)
{
    Label& label = ui.label("0", at, bigNumber(size));
    label.object().name = "score";
    label.object().add<CountingNumber>().goal = number;
    return label;
}

void layoutBest(const Layout& area, const RunScore& run, Vec2 at)
{
    const std::string words = text("최고 기록 ", "BEST ") + scoreText(*run.record, user().*run.record->best);
    const float width = measureText(words, {.size = Type::heading.size}).x;
    if (run.isNewRecord) area.sprite(Kit::windowCellOn, at + Vec2{0, -4}, {width + 150, 80});
    area.sprite(Kit::crown, at + Vec2{-width / 2 - 6, 2});
    area.label(words, at + Vec2{36, 0}, Type::heading);
}

void layoutOutcome(const Layout& area, bool isCleared, Vec2 at, std::string_view failure)
{
    if (failure.empty()) failure = text("실패", "FAILED");
    const Layout mark = area.group(isCleared ? "cleared" : "failed", at);
    mark.root().rotation = 4;
    mark.sprite(isCleared ? Kit::titleBandGreen : Kit::titleBandRed, {}, {380, 84});
    mark.label(isCleared ? text("성공!", "CLEAR!") : failure, {0, 8}, within(Type::title, {230, 60}));
    stamp(mark.root(), 1);
}

void layoutStage(const Layout& area, const RunScore& run, std::string_view failure)
{
    layoutHeading(area, run, {0, 60});
    area.label(text("스테이지 ", "STAGE ") + std::to_string(run.stage), {0, 60}, bigNumber(76));
    layoutOutcome(area, run.isCleared, {0, -46}, failure);
}

void layoutUsualScore(const Layout& area, const RunScore& run)
{
    const ModeRecord& record = *run.record;
    if (record.stage) return layoutStage(area, run);
    constexpr Vec2 middle{0, 32};
    layoutHeading(area, run, middle);
    if (!record.isTime)
        countingNumber(area, run.score, middle);
    else if (run.isCleared)
        area.label(scoreText(record, run.score), middle, bigNumber(104)).object().name = "score";
    else
        layoutOutcome(area, false, middle);
    layoutBest(area, run, {0, -108});
}
