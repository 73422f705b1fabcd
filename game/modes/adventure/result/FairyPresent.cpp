/*
 * Offers a present beside the result page and lets the player take it plain, or doubled after a
 * video. offer() fixes the kind and the amount and makes the button; pressing that opens a
 * FairyPanel. The panel's two buttons only call back into FairyPresent, where take() adds the
 * present to the run's totals, answers the caller and then has the panel show the result. The
 * totals change in take() alone, so its isTaken flag is what keeps the present from being given
 * twice.
 */
#include "game/modes/adventure/result/FairyPresent.h"

#include "game/core/GameData.h"
#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/modes/adventure/result/lines.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/visuals/sounds.h"

namespace adventure {
namespace {

// Half the distance between the two cards: side by side they stand at x -152 and 152, a lone one
// at 0.
constexpr float choiceApart = 152, choiceHeight = 20;

// A fairy in her glade, and below her what she holds.
Layout fairyCard(const Layout& card, const std::string& fairy, FAIRY_PRESENT kind, int count)
{
    card.sprite("ui_adventure_fairy_glade", {0, 70});
    clipSprite(card, fairy, {0, 80}).object().scale = {1.33f, 1.33f};
    card.sprite(Kit::panelNumber, {0, -106}, {200, 60});
    amount(card, lineIcon(kind == FAIRY_PRESENT::dia ? "diamond" : "exp"), count, {0, -106});
    return card;
}

}

void FairyPresent::offer(FAIRY_PRESENT kind, Callback<> whenTaken)
{
    fairypresent = kind;
    taken = std::move(whenTaken);
    // Worked out once here, so that the panel shows the same number that take() later adds.
    amount = ruleBook().fairyPresentCount(hub().adventureInfo.adventureID, kind);

    fairyButton =
        Layout(*this)
            .button(Kit::roundPurple, {}, [this] { onSelectFairyPresentButton(); }, {.name = "fairy"})
            .object();
    const Layout onButton(*this, *fairyButton);
    // The clip's name ends in the enumerator's name, so a new kind of present needs a clip named
    // after it.
    clipSprite(onButton, std::string("ui_adventure_button_fairy").append(enumName(kind)), {0, 10})
        .object()
        .scale = {0.67f, 0.67f};
    clipSprite(onButton, "ui_adventure_fairy_effect", {0, 10});
    playSound("adventure/sound_adventure_fairy_on");
}

void FairyPresent::onSelectFairyPresentButton()
{
    if (isTaken || fairyPanel) return;
    fairyPanel = instantiate<FairyPanel>("fairyPanel");
    fairyPanel->initFairyPanel(*this, fairypresent, amount);
}

void FairyPresent::onSelectFairyVideoButton()
{
    if (isTaken) return;
    // A video that wasn't watched to its end changes nothing: isTaken stays false and both choices
    // remain open.
    const auto completeVideo = [this](bool isComplete) {
        if (isComplete) take(true);
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::adventure_fairy_multiple, {this, completeVideo});
}

void FairyPresent::take(bool isDoubled)
{
    // Reads the old flag and sets it in one step. If the plain present is taken while a video's
    // answer is still due, that answer ends here and adds nothing.
    if (std::exchange(isTaken, true)) return;
    AdventureStageInfo& stage = hub().adventureStageInfo;
    (fairypresent == FAIRY_PRESENT::dia ? stage.adventureDiamond : stage.adventureEXP) +=
        isDoubled ? 2 * amount : amount;
    // Answered after the totals have grown, so whoever listens already finds the present in them.
    taken.answer();
    fairyButton->setActive(false);
    if (fairyPanel) fairyPanel->showTaken(isDoubled);
}

void FairyPanel::initFairyPanel(FairyPresent& giver, FAIRY_PRESENT kind, int count)
{
    // The buttons' callbacks keep this Ref and test it before each call, because the panel doesn't
    // own the fairy.
    const Ref<FairyPresent> fairy(giver);
    const std::string name(enumName(kind));
    const Layout window = titledWindow(Layout(*this), {660, 620}, text("요정의 선물", "Fairy's Present"),
                                       {.band = Kit::titleBandPurple});

    const auto takePlain = [fairy] {
        if (fairy) fairy->onSelectFairyNormalButton();
    };
    plainButton =
        fairyCard(window.group(plainChoice, "plain", {0, choiceHeight}), "ui_adventure_fairy_fairy" + name,
                  kind, count)
            .button(Kit::buttonGreen, {0, -226}, takePlain,
                    {.size = {270, 100}, .caption = text("받기", "Take"), .name = "take", .main = true})
            .object();

    const auto watchVideo = [fairy] {
        if (fairy) fairy->onSelectFairyVideoButton();
    };
    // The doubled count is for show; the callback passes no number, and take() does its own
    // doubling.
    videoButton = fairyCard(window.group(videoChoice, "doubled", {choiceApart, choiceHeight}),
                            "ui_adventure_fairy" + name, kind, 2 * count)
                      .button(Kit::buttonYellow, {0, -226}, watchVideo,
                              {.size = {270, 100},
                               .caption = text("2배 받기", "Take x2"),
                               .icon = Kit::video,
                               .name = "video"})
                      .object();
    // Hidden until the video is known to be loaded; until then the plain card stands alone in the
    // middle.
    videoChoice->setActive(false);

    // The cards' buttons lie at -226 within groups raised by 20, so -206 in the window puts this
    // one at their height.
    fairyRewardOKButton =
        confirmButton(window, {0, choiceHeight - 226}, {270, 100}, [this] { onSelectClose(); }).object();
    fairyRewardOKButton->setActive(false);

    stopBGM();
    playBGM("adventure/sound_adventure_fairy_bgm");
    // Asked last, since the answer shows and moves cards that must exist by then.
    AdManager::getInstance()->isLoadedVideoAd(
        VIDEO_TYPE::adventure_fairy_multiple,
        {this, [this](bool isComplete) { _completeFairyLoadVideo(isComplete); }});
}

void FairyPanel::_completeFairyLoadVideo(bool isComplete)
{
    // An answer that comes after the taking would bring back the card that showTaken() has hidden.
    if (isTaken) return;
    videoChoice->setActive(isComplete);
    plainChoice->position.x = isComplete ? -choiceApart : 0;
}

// Leaves the chosen card in the middle and swaps the choice buttons for the confirming one. Called
// by take(), after the present has been added.
void FairyPanel::showTaken(bool isDoubled)
{
    isTaken = true;
    plainChoice->setActive(!isDoubled);
    videoChoice->setActive(isDoubled);
    plainButton->setActive(false);
    videoButton->setActive(false);
    fairyRewardOKButton->setActive(true);

    Object& chosen = isDoubled ? *videoChoice : *plainChoice;
    chosen.position.x = 0;
    Object& effect = chosen.addChild("effect", {0, 70});
    effect.add<ClipPlayer>().play(isDoubled ? "ui_adventure_fairygift_effect_video"
                                            : "ui_adventure_fairygift_effect_reward",
                                  {this, [&effect] { effect.destroy(); }});
    playSound(isDoubled ? "adventure/sound_adventure_fairy_reward2"
                        : "adventure/sound_adventure_fairy_reward");
}

void FairyPanel::onSelectClose()
{
    stopBGM();
    Popup::onSelectClose();
}

}
