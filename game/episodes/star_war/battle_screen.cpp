// The battle's gauges, bar and buttons, its banners and its outcome.
#include "game/episodes/star_war/EventStarWarMiniGameManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/confetti.h"
#include "game/kit/rays.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace star_war {
namespace {
// bannerSeconds is the wait between a banner's appearance and its callback. It does not take the
// banner away.
constexpr float barWidth = 620, bannerSeconds = 1.1f;

// Turns a place from 0 to 100 into an offset from the bar's middle: 0 gives -310, 50 gives 0 and
// 75 gives 155. Cursor and markers both use it, so they line up.
Vec2 onBar(float place) { return {(place / 100 - 0.5f) * barWidth, 0}; }

void playBattleSound(std::string_view name) { playSound("eventstarwar/sound_starwar_" + std::string(name)); }

// Jumps to the starting scale at once, then eases to full size with a slight overshoot. A start
// above 1, such as 1.8 for a counter, makes the object shrink into place.
void popIn(Object& object, float from)
{
    object.scale = {from, from};
    object.world().tweens().scale(object, {1, 1}, 0.3f, {.ease = Ease::BackOut});
}

// The object is destroyed once the fade ends, delay + 0.2 seconds from now, so callers must not
// count on it after that.
void fadeAway(Object& object, float delay)
{
    object.world().tweens().fade(object, 0, 0.2f, {.delay = delay},
                                 {&object, [&object] { object.destroy(); }});
}
}

void EventStarWarMiniGameManager::layoutGauge(const Layout& ui, Vec2 at, Gauge& gauge, int most,
                                              std::string_view fill)
{
    constexpr Vec2 size{600, 48};
    // A gauge starts full: value and most are equal, and the label shows the same number twice.
    gauge.value = gauge.most = most;
    ui.sprite(Kit::progressFrame, at, size);
    ui.sprite(gauge.bar, fill, at, size);
    ui.label(gauge.words, grouped(most) + "/" + grouped(most), at, Type::onPicture);
    // The squad's gauge is recognised by its address, not by its contents; any other gauge gets
    // the moon sign.
    ui.sprite(&gauge == &charGauge ? Kit::heart : "starwar_moon_sign", at - Vec2{size.x / 2, 0});
}

// Fills timingBg and timingObj, which frame, showTurn and showTouch use without checking, so it
// has to run before the first turn.
void EventStarWarMiniGameManager::layoutControls(const Layout& ui)
{
    ui.plate(rgb(0x1c1638), {0, -700}, {2000, 860});
    layoutGauge(ui.group("charGauge"), {0, -270}, charGauge, squad.health(), Kit::progressFillGreen);

    const Layout bar = ui.group(timingBg, "timingBar", {0, -388});
    bar.sprite("starwar_timing_bar", {});
    timingObj = bar.sprite("starwar_timing_cursor", onBar(0)).object();
    // Each turn's markers join the bar after the cursor, so the cursor needs a higher order to
    // stay in front of them.
    timingObj->setOrder(1);

    // They join in the order of their buttons.
    const int count =
        1 + squad[UPGRADE_CHARACTER::cheerleader].isActive + squad[UPGRADE_CHARACTER::sheriff].isActive;
    // The loop number is cast straight to a hero, so UPGRADE_CHARACTER must number the heroes in
    // button order. A count of 2 means the salesman and the cheerleader.
    for (int i = 0; i < count; ++i) {
        const auto id = static_cast<UPGRADE_CHARACTER>(i);
        // Three buttons stand 190 apart, the same spacing as the figures below them; two get a
        // little more room.
        const Vec2 at = gridCell(i, count, {count == 2 ? 200.0f : 190.0f, 0}, {0, -503});
        Button& button =
            ui.button(hero(id).button, at, [] {}, {.size = {180, 138}, .sound = {}, .name = hero(id).name});
        // The button was made with an empty action; the real one is tied to this battle and keeps
        // its own copy of id.
        button.onPress = {this, [this, id] { onTouchAttack(id); }};
        button.isMain = id == UPGRADE_CHARACTER::salesman;
        const Layout face(*this, button.object());
        hero(id).speaker.figure.show(face, {-28, -46}, 0.75f).pause(true);
        face.sprite("starwar_sign_" + std::string(hero(id).name), {48, 30});
        face.label(grouped(squad.attack(id)), {46, -28}, Type::onPicture);
    }

    // With all three buttons, the heal stands under the cheerleader and the slow-down under the sheriff.
    const std::string stats[] = {text("치명타 ", "Critical ") + std::to_string(squad.criticalPercent()) + "%",
                                 text("회복 ", "Heal ") + std::to_string(squad.heal()),
                                 text("감속 ", "Slow ") + std::to_string(squad.slowPercent()) + "%"};
    for (int i = 0; i < 3; ++i)
        ui.label(stats[i], gridCell(i, 3, {190, 0}, {0, -596}), {.size = 24, .color = rgb(0xd8d0ff)});
}

void EventStarWarMiniGameManager::frame()
{
    if (!turn) return;
    if (isPlayTime) turn->sweep(world().time.delta);
    // Read after the sweep, so the cursor shows this frame's place. Outside play time it rests at
    // the left end.
    timingObj->position = onBar(isPlayTime ? turn->cursor() : 0);
}

// Rebuilds the marks from nothing. Markers are stored in the turn's own order, because showTouch
// later finds them by index.
void EventStarWarMiniGameManager::showTurn()
{
    const Layout ui = renewedGroup(Layout(*this, *timingBg), turnMarks, "marks");
    markerObj.clear();
    for (const TimingTurn::Marker& marker : turn->markers()) {
        const std::string owner(hero(marker.characterID).name);
        markerObj.emplace_back(ui.sprite("starwar_marker_" + owner, onBar(marker.xPos)).object());
        popIn(*markerObj.back(), 0.1f);
    }
    counters.clear();
    for (int i = 0; i < turn->chances(); ++i) {
        // Chances beyond the number of markers are bonuses: with 3 markers and 4 chances, the
        // fourth counter is drawn as one.
        const bool isBonus = i >= std::ssize(markerObj);
        counters.emplace_back(ui.sprite(isBonus ? "starwar_count_bonus" : "starwar_count",
                                        gridCell(i, turn->chances(), {50, 0}, {0, 68})));
    }
    playBattleSound("battle_point");
}

void EventStarWarMiniGameManager::showTouch(const TimingTurn::Touch& touch)
{
    const bool isHit = touch.judgement != TIMING_JUDGEMENT::miss;
    playBattleSound(isHit ? "battle_timing_success" : "battle_timing_fail");
    // The touch must already be counted in turn: the first has a touchCount of 1 and takes counter
    // 0. A count of 0 would turn into a huge index.
    Sprite& counter = *counters[static_cast<std::size_t>(turn->touchCount() - 1)];
    counter.setSprite(isHit ? "starwar_count_success" : "starwar_count_fail");
    popIn(counter.object(), 1.8f);

    if (isHit) {
        // The marker's slot stays in markerObj after the object fades, so the indices of the
        // others do not shift. A miss does not read touch.marker.
        Object& marker = *markerObj[touch.marker];
        marker.get<Sprite>()->bright = true;
        world().tweens().scale(marker, {1.4f, 1.6f}, 0.3f);
        fadeAway(marker, 0.1f);
    } else {
        fadeAway(
            Layout(*this, *turnMarks).sprite("starwar_count_fail", onBar(turn->cursor()), {60, 60}).object(),
            0.2f);
    }

    constexpr const char* words[] = {"PERFECT!", "GOOD", "MISS"};
    constexpr Color colors[] = {rgb(0xffe535), rgb(0x8cf0a0), rgb(0xff7080)};
    // Picks the row in both arrays, so they must follow the order of TIMING_JUDGEMENT, with miss
    // last.
    const int row = static_cast<int>(touch.judgement);
    renewedGroup(Layout(*this, *timingBg), stamp, "judgement", {0, 192})
        .label(words[row], {}, {.size = 60, .color = colors[row], .outline = Type::ink, .outlineWidth = 6});
    // A new stamp replaces the one before, so quick taps do not stack words. Each is gone after
    // 0.6 seconds.
    popIn(*stamp, 1.7f);
    fadeAway(*stamp, 0.4f);
}

// The sound is named without its common beginning, which playBattleSound adds. Whatever must wait
// for the banner goes into ended.
void EventStarWarMiniGameManager::showBanner(std::string_view band, const char* words, std::string_view sound,
                                             Callback<> ended)
{
    const Layout ui = renewedGroup(Layout(*this), banner, "banner", {0, 380});
    ui.sprite(band, {}, {600, 120});
    ui.label(words, {0, 8}, {.size = 64, .outline = Type::ink, .outlineWidth = 6});
    popIn(*banner, 0.2f);
    playBattleSound(sound);
    after(bannerSeconds, std::move(ended));
}

// The hidden stage has nothing to give or to advise: only its banner and the way out.
Layout EventStarWarMiniGameManager::outcomePanel(std::string_view scene)
{
    const Layout ui(*this);
    // Puts the attack buttons out of reach before the outcome covers the screen.
    controls->setActive(false);
    ui.shade(stageIndex < hiddenStage ? 0.5f : 0);
    const Layout panel = ui.group("outcome", {0, 70});
    panel.window(Kit::window, {670, 830}, {0, -130});
    panel.sprite(scene, {0, 30});
    // The panel is built even for the hidden stage, so callers can fill it without a special case.
    // The OK button hangs on the screen instead, and so stays visible when the panel is off.
    panel.root().setActive(stageIndex < hiddenStage);
    ui.button(
          Kit::buttonGreen, {0, -380}, [this] { onSelectClose(); },
          {.size = {320, 110}, .caption = text("확인", "OK"), .captionSize = 38, .name = "ok", .main = true})
        .setUsable(false);
    return panel;
}

// Finds the button by the name outcomePanel gave it, so that must have run first. Until this call
// the player cannot leave through OK.
void EventStarWarMiniGameManager::openExit()
{
    isActiveHome = true;
    object().child("ok")->get<Button>()->setUsable(true);
}

void EventStarWarMiniGameManager::showWin(const Spoils& spoils)
{
    const Layout panel = outcomePanel("starwar_victory");
    turningRays(panel, {-130, 40}, {.size = 340, .seconds = 16});
    clipSprite(panel, "starwar_stone_large", {-130, 40});
    panel.label(text("쥬얼 획득", "Jewels won"), {130, 115}, within(Type::number, {250, 50}));
    panel.label(rewardCount, "", {130, 35},
                {.size = 76, .outline = Type::ink, .outlineWidth = 6, .room = {250, 100}});
    showStones(spoils.stones);
    // With an offer the purse moves up by 50 to make room for the video button beneath it.
    const bool isDoubleOffered = spoils.stones > 0 && isPaidFor;
    constexpr Vec2 aboveOffer{0, -236}, alone{0, -286};
    const Layout purse = panel.group("purse", isDoubleOffered ? aboveOffer : alone);
    purse.label(text("보유", "You have"), {-140, 0}, within(Type::words, {180, 44}, Align::Right));
    currencyBar(purse, {184, 0}, {starStones});

    // The video pays even when the battle has gone by then.
    const auto again = [battle = Ref<EventStarWarMiniGameManager>(*this), stones = spoils.stones,
                        shownPurse = Ref<Object>(purse.root()), alone] {
        // Adds the winnings once more, not twice: after a win of 12 it adds 12, and the panel then
        // shows x24. Saving comes before anything on screen is touched.
        starStones.add(stones);
        flushSave();
        playSound("sound_reward");
        if (!battle) return;
        battle->showStones(2 * stones);
        shownPurse->position = alone;
    };
    if (isDoubleOffered)
        offerVideo(panel, {0, -332},
                   {.video = VIDEO_TYPE::starwar_upgrade_item,
                    .reportedAs = REWARDED_VIDEO_TYPE::episode_starwar_upgrade_item_double,
                    .caption = text("2배 받기", "Get x2"),
                    .size = {400, 100},
                    .name = "double"},
                   {&user(), again});

    // Last link of the chain: any reward is shown first, then confetti and banner, and the exit
    // opens when the banner's time is up. Without a reward the chain starts here at once.
    const auto onCompleteReward = [this] {
        throwConfetti(Layout(*this), {0, 300}, 36);
        showBanner(Kit::titleBandYellow, text("승리!", "VICTORY!"), "battle_victory",
                   {this, [this] { openExit(); }});
    };
    spoils.reward ? showRewards({*spoils.reward}, {this, onCompleteReward}) : onCompleteReward();
}

// Called again when a video doubles the stones, so the number pops a second time. The label must
// exist by then.
void EventStarWarMiniGameManager::showStones(int count)
{
    rewardCount->setText("x" + std::to_string(count));
    popIn(rewardCount->object(), 0.3f);
}

// No rewards to wait for, so the banner alone holds back the exit.
void EventStarWarMiniGameManager::showDefeat()
{
    field->fall(false);
    const Layout panel = outcomePanel("starwar_defeat");
    cast::lala.figure.show(panel, {-130, -120}, 3);
    clipSprite(panel, "starwar_upgrade_sign", {140, 60});
    panel.label(text("강화하기", "Upgrade"), {140, -80}, Type::number);
    // English runs longer, so it gets smaller letters, 23 against 28, in the same room.
    panel.label(text("적이 너무 강력한 거 같아요…\n이전 스테이지를 재도전하여 쥬얼을 모으고\n충분히 강화한 "
                     "뒤, 다시 도전 볼까요?",
                     "Enemy is too powerful...\nShould I retry the previous stage to collect jewels,\n"
                     "upgrade enough, and then attempt it again?"),
                {0, -286},
                within({.size = isKorean() ? 28.0f : 23.0f, .color = Type::words.color}, {630, 160}));
    showBanner(Kit::titleBandRed, text("패배…", "DEFEAT"), "battle_defeat", {this, [this] { openExit(); }});
}

}
