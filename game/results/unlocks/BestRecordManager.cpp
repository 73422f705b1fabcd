#include "game/results/unlocks/BestRecordManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/unlock_animation.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/ResultPopupManager.h"
#include "game/results/unlocks/celebration.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace {
constexpr int MAX_ICON_SCORE = 100;     // points from one panel to the next
constexpr float MAX_GUAGE_HEIGHT = 400; // and units
constexpr double thirdsLost = 1e-6;     // thirty steps of 3⅓ make a hundred
}

void BestRecordManager::initBestRecord(int bestScore, Callback<> completeClose)
{
    closed = std::move(completeClose);
    _bestScore = bestScore;
    for (const auto& [charID, character] : hub().CharacterPath) {
        if (character.unlockType != UNLOCK_TYPE::BEST) continue;
        _maxBestScore = std::max(_maxBestScore, character.BestCount);
        _bestCharacterList.push_back(charID);
    }
    stepsPerPanel = bestScore >= 800 ? 20 : bestScore >= 600 ? 30 : bestScore >= 400 ? 40 : 50;
    _minScore = static_cast<double>(MAX_ICON_SCORE) / stepsPerPanel;

    layoutWindow();
    setBusy(true);
    playSound("sound_bestrecord");
    constexpr float titleSeconds = 0.6f;
    after(titleSeconds, {this, [this] { _isRunAnimation = true; }});
}

void BestRecordManager::layoutWindow()
{
    const Layout window = titledWindow(Layout(*this), {620, 980}, text("최고 기록 달성!", "NEW BEST!"),
                                       {.band = Kit::titleBandYellow, .at = {0, 10}, .closes = false});
    const Layout view = window.group("view", {0, 65});
    view.sprite("ui_bestrecord_sky", {});
    const Layout inside = view.group("inside");
    inside.root().add<Window>().size = {534, 708};
    const Layout column = inside.group("column", {-95, -150});
    float y = 0;
    for (BestRecordIconInfo& panel : bestRecordIconList)
        layoutPanel(column, panel, std::exchange(y, y + MAX_GUAGE_HEIGHT));

    // The climber rides a cloud beside the gauge.
    const Layout mark = view.group(marker, "marker", {128, -150});
    const CharacterAniInfo& climber = hub().CharacterPath.at(hub().spriteMgr->OverUI->climber);
    clipSprite(mark, "ui_bestrecord_mark", {-126, 0});
    characterFigure(mark, climber.charID, climber.selectedSkinIndex, {8, 40}, 4.0f / 3);
    mark.sprite("ui_bestrecord_cloud", {8, 0});
    mark.label(
        scoreLabel, "0", {8, -2},
        {.size = 72, .color = rgb(0xffdc40), .outline = Type::ink, .outlineWidth = 6, .room = {200, 100}});
    scoreLabel->object().name = "count";
    ok = okButton(window, {0, -390}, [this] { onSelectOk(); });
    ok->setActive(false);
}

void BestRecordManager::layoutPanel(const Layout& column, BestRecordIconInfo& panel, float y)
{
    const Layout place = column.group(panel.scorePanel, "scorePanel", {0, y});
    const Layout gauge = place.group(panel.guageBg, "gauge", {0, MAX_GUAGE_HEIGHT / 2});
    gauge.sprite("ui_bestrecord_gauge", {});
    gauge.sprite(panel.guageBar, "ui_bestrecord_gauge_bar", {}).fillFrom = Sprite::FillFrom::Bottom;
    place.sprite("ui_bestrecord_frame", {});
    panel.iconEffect = clipSprite(place, "ui_bestrecord_effect_complete", {}).object();
    place.sprite(panel.icon, Kit::character, {0, 3}, {96, 96});
    place.label(panel.scoreLabel, "", {-122, 0}, within(Type::number, {90, 50}));
    takeNextCharacter(panel);
}

void BestRecordManager::takeNextCharacter(BestRecordIconInfo& panel)
{
    if (_bestIndex >= _bestCharacterList.size()) return panel.scorePanel->setActive(false);
    const CHAR_ID charID = _bestCharacterList[_bestIndex];
    const CharacterAniInfo& character = hub().CharacterPath.at(charID);
    panel.scorePanel->setOrder(static_cast<int>(_bestIndex++)); // over the end of the gauge below
    panel.isUnlockEffect = std::ranges::count(hub().bestRewardCharacterList, charID) > 0;
    const bool wasOwned = !panel.isUnlockEffect && hub().getIsUnlockCharacter(charID);
    panel.iconEffect->setActive(wasOwned && number(charID) != 0);
    panel.icon->setSprite(character.aniName.iconName());
    panel.icon->grey = !wasOwned;
    panel.scoreLabel->setText(grouped(character.BestCount));
    panel.guageBar->setFill(0);
    panel.guageBg->setActive(character.BestCount != _maxBestScore);
}

void BestRecordManager::frame()
{
    if (!_isRunAnimation) return;
    if (_isOnDecrease) _maxTime = std::min(_maxTime + 0.0005f, 0.1f);
    if (_nowTime >= _maxTime) {
        count();
        _nowTime = 0;
    }
    _nowTime += world().time.delta;
}

void BestRecordManager::count()
{
    _updateScore += _minScore;
    if (_updateScore >= 0.9 * _bestScore) _isOnDecrease = true;
    if (_updateScore + thirdsLost >= _bestScore) arrive();
    scoreLabel->setText(grouped(static_cast<int>(_updateScore + thirdsLost)));
    if (_isOnRewardAnimation) moveColumn();
}

void BestRecordManager::moveColumn()
{
    if (_updateScore + thirdsLost >= _maxBestScore) { // what lies far beyond the top takes some hundred steps
        _isOnRewardAnimation = false;
        const int beyond = _bestScore - _maxBestScore, inEachStep = beyond / 100;
        if (beyond >= 200) _minScore = inEachStep;
    }

    const auto steps = static_cast<float>(stepsPerPanel);
    bestRecordIconList[_nowIndex].guageBar->setFill(static_cast<float>(++stepsInPanel) / steps);
    if (stepsInPanel == stepsPerPanel) {
        stepsInPanel = 0;
        _nowIndex = (_nowIndex + 1) % bestRecordIconList.size();
        if (bestRecordIconList[_nowIndex].isUnlockEffect) flash(bestRecordIconList[_nowIndex]);
    }

    for (BestRecordIconInfo& panel : bestRecordIconList) {
        float& y = panel.scorePanel->position.y;
        y -= MAX_GUAGE_HEIGHT / steps;
        if (y > -2 * MAX_GUAGE_HEIGHT) continue;
        y += 4 * MAX_GUAGE_HEIGHT;
        takeNextCharacter(panel);
    }
}

void BestRecordManager::flash(BestRecordIconInfo& panel)
{
    playSound("sound_best_get");
    panel.icon->grey = false;
    popIn(*panel.iconEffect);
    showUnlockGetAnimation(Layout(*this, *panel.scorePanel), {});
}

void BestRecordManager::arrive()
{
    _updateScore = _bestScore;
    _isRunAnimation = false;
    playSound("sound_best_score");
    popIn(scoreLabel->object());
    showUnlockGetAnimation(Layout(*this, *marker), {});
    throwConfetti(Layout(*this), {0, -60}, 60);
    after(0.5f, {this, [this] {
                     popIn(*ok);
                     setBusy(false);
                 }});
}

void BestRecordManager::onSelectOk()
{
    hub().bestRewardCharacterList.clear();
    Popup::onSelectClose();
}
