#include "game/results/ResultPopupManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/feature.h"
#include "game/kit/look.h"
#include "game/kit/rewards.h"
#include "game/kit/unlocks.h"
#include "game/kit/video_offer.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/DungeonResultBottomManager.h"
#include "game/results/mode_records.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/visuals/sounds.h"

namespace {
constexpr float countingSeconds = 0.6f;

bool isBonusStage() { return hub().SelectMap == MAP_ID::MAP_BONUS; }

int countLetters()
{
    return static_cast<int>(
        std::ranges::count_if(user().bonusDictionary, [](const auto& letter) { return letter.second; }));
}
}

// The profile learns of the run before anything is shown: whoever leaves now has lost nothing.
void ResultPopupManager::showResultPopup()
{
    removePanel();
    hub().Score = hub().StaircaseCount;
    hub().isBestScore = false;
    hub().medalEffectInfo.isOnEffect = false;
    hub().isFirstGame = false;

    if (const OwnResult& own = currentRules().result; own.show) {
        hub().isLoading = false;
        learnSpecialRun();
        Layout(*this).group(panel, "result");
        if (own.sound == ResultSound::First) playSound("sound_gameover");
        own.show(*panel);
        if (own.unlocks) UnLookCharacterShow();
        hub().GameManager->onResetButtonTouch(true, true);
        if (own.sound == ResultSound::Last) playSound("sound_gameover");
        return;
    }
    hub().isLoading = true; // until the buttons have come
    const ModeRecord& record = currentRecord();
    const bool isBonus = isBonusStage();
    isBestScore = !isBonus && isNewRecord(record);
    score = isBonus ? hub().bonusInfo.coinCount : record.reached();
    if (isBonus) {
        hub().gameScore.isBonusPlay = true;
        user().addStatus(STATUS_ID::BONUS_PLAY, 1);
    }
    learnRun();
    showScore(record, isBonus);
    hub().GameManager->onResetButtonTouch(false, true);
}

void ResultPopupManager::removePanel()
{
    for (const Ref<Object>& old : {panel, bottomPanel})
        if (old) old->destroy();
}

void ResultPopupManager::showScore(const ModeRecord& record, bool isBonus)
{
    Layout ui(*this);
    const Layout all = ui.group(panel, "result");
    all.shade(0.45f);
    const char* title = isBonus       ? text("보너스 스테이지", "BONUS STAGE")
                        : isBestScore ? text("신기록!", "NEW RECORD!")
                                      : text("게임 오버", "GAME OVER");
    const bool hasLetters = !isBonus && record.mode == MODE_ID::NORMAL && countLetters() > 0;
    const float height = hasLetters ? 600 : 500;
    const Layout paper = titledWindow(
        all, {640, height}, title,
        {.band = isBestScore ? Kit::titleBandYellow : Kit::titleBand, .at = {0, 130}, .closes = false});
    const Layout window = paper.group("content", {0, height / 2 - 390}); // measured from the title
    if (isBestScore) {
        Sprite& rays = window.sprite(Kit::shine, {0, 245}, {300, 300});
        rays.object().alpha = 0.7f;
        world().tweens().rotate(rays.object(), 360, 20, {.ease = Ease::Linear, .repeats = -1});
    }
    window.label(ScoreLabel, "0", {0, 245}, {.size = 130, .outline = Type::ink, .outlineWidth = 8});
    if (isBonus)
        layoutBonus(window);
    else {
        layoutRecord(window, record);
        layoutEarned(window);
        if (hasLetters) layoutLetters(window);
    }
    finalScore = isBonus ? std::to_string(score) : scoreText(record, score);
    counted = 0;
    isCounting = true;
    playSound("sound_popup");
    after(0.5f, {this, [this] { _showButtomButton(); }});
}

// The bonus stage is all about coins, and a video doubles them.
void ResultPopupManager::layoutBonus(const Layout& window)
{
    window.sprite(Kit::coin, {0, 126}).object().scale = {1.6f, 1.6f};
    const int coins = score;
    if (coins == 0) return;
    const auto doubled = [coins, label = ScoreLabel] {
        grantReward({.type = MYSTERY_ITEM_TYPE::GOLD, .count = coins});
        if (label) label->setText(2 * coins);
    };
    offerVideo(window, {0, -2},
               {.video = VIDEO_TYPE::bonus,
                .reportedAs = REWARDED_VIDEO_TYPE::bonus_double,
                .caption = text("코인 2배 받기", "Double coins"),
                .size = {400, 110}},
               {&user(), doubled});
}

void ResultPopupManager::layoutRecord(const Layout& window, const ModeRecord& record)
{
    const std::string words = text("최고 기록 ", "BEST ") + scoreText(record, user().*record.best);
    const float width = measureText(words, {.size = Type::heading.size}).x;
    window.sprite(Kit::crown, {-width / 2 - 10, 142});
    window.label(words, {36, 140}, Type::heading);
    if (!isBestScore) return;
    Object& mark = window.sprite(Kit::badgeNew, {235, 300}).object();
    badge = mark;
    mark.setActive(false);
}

// What this run brought, beside the character's own best and its medal.
void ResultPopupManager::layoutEarned(const Layout& window)
{
    const CHAR_ID charID = hub().SelectCharacter;
    const int characterBest = user().charBestDictionary.get(charID);
    window.sprite(Kit::windowList, {-150, 30}, {270, 130});
    window.sprite(hub().CharacterPath.at(charID).aniName.iconName(), {-225, 32}, {96, 96});
    const MedalEffectInfo& won = hub().medalEffectInfo;
    const MEDAL_TYPE medalType = won.isOnEffect ? won.medalOff : hub().getMedalType(characterBest);
    window.sprite(medal, hub().getMedalIconName(medalType), {-135, 34});
    window.label(std::to_string(characterBest), {-65, 32}, within(Type::heading, {90, 50}));
    if (won.isOnEffect) after(0.8f, {this, [this] { showMedal(); }});

    window.sprite(Kit::windowList, {150, 30}, {270, 130});
    const GameScoreInfo& run = hub().gameScore;
    const bool hasGems = run.gem > 0;
    amount(window, Kit::coin, run.coin, {150, hasGems ? 58.0f : 32.0f}, Type::heading);
    if (hasGems) amount(window, Kit::gem, run.gem, {150, 4}, Type::heading);
}

// Five of them open the bonus stage.
void ResultPopupManager::layoutLetters(const Layout& window)
{
    constexpr Vec2 aboveStair{0, 145}; // where the pictures hang, since they are made for the stairs
    int place = -2;
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>()) {
        const Vec2 at{static_cast<float>(place++) * 88, -110};
        const bool isHeld = user().bonusDictionary.get(letter);
        window.sprite(Kit::windowList, at, {78, 78});
        if (isHeld)
            window.group("letter", at - aboveStair)
                .root()
                .add<ClipPlayer>()
                .play("coin_" + std::string{"bonus"[number(letter)]} + "_turn");
    }
}

void ResultPopupManager::frame()
{
    if (!isCounting) return;
    const int before = shownScore();
    counted += world().time.delta;
    const int now = shownScore();
    if (now != before) ScoreLabel->setText(now);
    constexpr float betweenTicks = 0.08f;
    const auto ticks = [](float seconds) { return static_cast<int>(seconds / betweenTicks); };
    if (now != before && ticks(counted) != ticks(counted - world().time.delta)) playSound("sound_count");
    if (counted < countingSeconds) return;
    isCounting = false;
    ScoreLabel->setText(finalScore);
    ScoreLabel->object().scale = {1.25f, 1.25f};
    world().tweens().scale(ScoreLabel->object(), {1, 1}, 0.25f, {.ease = Ease::BackOut});
    if (badge) showRecord();
}

int ResultPopupManager::shownScore() const
{
    return static_cast<int>(static_cast<float>(score) *
                            eased(Ease::Out, std::min(1.0f, counted / countingSeconds)));
}

// A better medal takes the old one's place.
void ResultPopupManager::showMedal()
{
    if (!medal) return;
    medal->setSprite(hub().getMedalIconName(hub().medalEffectInfo.medalOn));
    medal->object().scale = {3, 3};
    world().tweens().scale(medal->object(), {1.2f, 1.2f}, 0.4f, {.ease = Ease::BounceOut});
}

void ResultPopupManager::showRecord()
{
    badge->setActive(true);
    badge->scale = {3, 3};
    world().tweens().scale(*badge, {1.3f, 1.3f}, 0.3f, {.ease = Ease::BounceOut});
    ClipPlayer& burst =
        Layout(*this, *ScoreLabel->object().parent()).group("burst", {0, 245}).root().add<ClipPlayer>();
    burst.object().scale = {2.5f, 2.5f};
    burst.object().setOrder(-1); // behind the number
    burst.play("popup_effect", {&burst, [&burst] { burst.object().destroy(); }});
    playSound("sound_bestrecord");
}

// The buttons rise from below and can be used when they have landed. What the run unlocked is announced then.
void ResultPopupManager::_showButtomButton()
{
    Layout ui(*this);
    const Layout bottom = ui.edge({0, -1}, "resultBottom", {0, 90});
    bottomPanel = bottom.root();
    bottomPanel->add<DungeonResultBottomManager>().activeRetryButton(true);
    world().tweens().move(*bottomPanel, {0, 140}, 0.2f, {.ease = Ease::BackOut},
                          {this, [this] { landBottom(); }});
}

// A new record has a moment of its own before what it unlocked. Whoever plays on in it meets the others after
// the next run.
void ResultPopupManager::landBottom()
{
    hub().isLoading = false;
    if (!isBestScore) return UnLookCharacterShow();
    after(0.7f, {this, [] {
                     if (hub().UIScene == UI_SCENE::UI_OVER && !hub().ChangeUI && hub().popupUIList.empty())
                         UnLookCharacterShow();
                 }});
}
