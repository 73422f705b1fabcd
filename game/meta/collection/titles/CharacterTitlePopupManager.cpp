/*
 * Builds the popup for one character's titles and keeps three views in step: the figure with its
 * label, the scrolling list and the panel below. A tap on a cell sets _selectKey; if that title is
 * earned it is also saved as worn, and then the list and the panel are drawn again. The reward
 * button claims the selected title, which puts it on as well. _selectKey and the worn title in the
 * profile may differ, since an unearned title can be selected but not worn.
 */
#include "game/meta/collection/titles/CharacterTitlePopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/meta/collection/book/CollectionManager.h"
#include "game/meta/collection/titles/condition_text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace collection {
namespace {

// The look of a cell by rank. Entry 0 serves the cell for no title, so the entries after it must
// follow the numbers of CHARACTER_TITLE_TYPE.
struct RankLook
{
    std::string_view earned;
    const char *korean, *english;
    Color color;
};

// By CHARACTER_TITLE_TYPE.
constexpr RankLook rankLooks[] = {{Kit::buttonBlue, "", "", {}},
                                  {Kit::buttonOrange, "일반", "Normal", rgb(0xffc870)},
                                  {Kit::buttonGreen, "스페셜", "Special", rgb(0x9fe567)},
                                  {Kit::buttonPurple, "히든", "Hidden", rgb(0xebdaff)}};

}

void CharacterTitlePopupManager::initCharacterTitlePopup(CHAR_ID charID,
                                                         Callback<> closeCharacterTitlePopupUI)
{
    _charID = charID;
    closed = std::move(closeCharacterTitlePopupUI);
    // A missing flag counts as not new, and the profile is written only if there is a flag to
    // clear.
    if (user().getIsNewCharTitle(charID).value_or(false)) user().setIsNewCharTitle(charID, false, true);
    cells = titlesOf(charID);
    // The empty key has to be in front, since a cleared _selectKey should scroll to index 0.
    cells.insert(cells.begin(), {charID, ""});
    _selectKey = user().getCharTitleSelect(charID);
    // A stored key without a title would not be found in cells when the grid scrolls below, so it
    // falls back to the empty key, which equip then saves.
    if (!user().existCharTitle(charID, _selectKey)) _selectKey.clear();

    const Layout window = titledWindow(Layout(*this), {670, 1120}, text("칭호", "Titles"), {.at = {0, -10}});
    const Layout hall = window.group("hall", {0, 350});
    hall.sprite("ui_chartitle_hall", {});
    figure = characterFigure(hall, CharacterLook{charID}, {0, -66}, 1);
    titleEffectAnimation = hall.group("equipEffect", {0, 0}).root().add<CharacterEffectManager>();
    charTitlePanel = titleLabel(hall, charID, _selectKey, {0, -108}, 70);
    hall.button(Kit::roundBlue, {246, 70}, [this] { onSelectCharTitleCollection(); },
                {.size = {88, 92}, .icon = Kit::list, .name = "titleCollection"});

    grid = scrollGrid(
        window, {0, -36}, {.view = {600, 450}, .spacing = {0, 100}}, static_cast<int>(cells.size()),
        [this](const Layout& cell, int index) { buildCell(cell, cells[static_cast<std::size_t>(index)]); });
    window.group(bottomPlace, "bottom", {0, -402}).sprite(Kit::windowDark, {}, {614, 240});
    grid->scrollTo(static_cast<int>(std::ranges::find(cells, _selectKey, &Title::key) - cells.begin()));
    // equip needs the figure and the label made above, and showSelection needs the grid and
    // bottomPlace.
    equip(_selectKey);
    showSelection();
}

void CharacterTitlePopupManager::buildCell(const Layout& cell, const Title& title)
{
    // The empty key has no record, so isNone is tested before anything that would look one up.
    const bool isNone = title.key.empty(), isLock = !isNone && !title.isEarned();
    const RankLook& rank = rankLooks[isNone ? 0 : number(title.record().type)];
    if (title.key == _selectKey)
        cell.sprite(Kit::windowCellOn, {-6, 0}, {584, 102}).object().name = "cellSelect";
    Button& button = cell.button(isLock ? Kit::buttonDark : rank.earned, {-6, 0},
                                 [this, key = title.key] { onSelectCell(key); },
                                 {.size = {564, 86}, .name = isNone ? "none" : title.key});
    const Layout on(*this, button.object());
    on.label(
        isNone ? LanguageMgr::Instance()->getEmpty() : title.name(), {0, 5},
        {.size = 32, .color = rgb(isLock ? 0xb3b3b3 : 0xffffff), .outline = Type::ink, .room = {290, 50}});
    // The tick follows the profile and not _selectKey: a selected but unearned title gets the
    // frame, while the worn one keeps the tick.
    if (title.key == user().getCharTitleSelect(_charID))
        on.sprite(Kit::check, {-176, 4}).object().name = "equip";
    if (isNone) return;

    fittedSprite(on, isLock ? std::string(Kit::lock) : titleIcon(_charID, title.key), {-236, 4}, {60, 60});
    on.label(text(rank.korean, rank.english), {212, 5},
             {.size = 22, .color = rank.color, .outline = Type::ink});
    if (!title.isReady()) return;
    clipSprite(on, "ui_chartitle_glow", {-236, 4}).object().name = "cellLockOn";
    badge(on, {266, 26}).showNoticeAnimation();
}

void CharacterTitlePopupManager::onSelectCell(const std::string& key)
{
    _selectKey = key;
    // The empty key passes too, which is how a title is taken off. The save must come before
    // showSelection, because the cells read the worn title from the profile.
    if (key.empty() || user().getCharTitleReward(_charID, key)) {
        playEquipEffect();
        equip(key);
    }
    showSelection();
}

void CharacterTitlePopupManager::showSelection()
{
    grid->refresh();
    const Layout panel = renewedGroup(Layout(*this, *bottomPlace), bottomPanel, "selection");
    const Title title{_charID, _selectKey};
    if (title.key.empty()) {
        panel.label(text("칭호를 눌러 조건을 확인하세요.\n스페셜과 히든 칭호는 모습을 바꿔 줘요!",
                         "Touch a title to see what it takes.\nSpecial and hidden ones change your look!"),
                    {}, within(Type::onPicture, {560, 120}));
    } else if (title.isEarned()) {
        const Layout mark = panel.group("charTitleComplete");
        clipSprite(mark, "ui_chartitle_seal", {-150, 0});
        mark.label(text("획득 완료!", "Earned!"), {70, 0}, Type::title);
    } else {
        showCondition(panel, title);
    }
}

void CharacterTitlePopupManager::showCondition(const Layout& panel, const Title& title)
{
    const CharacterTitleConditionInfo& record = title.record();
    // The optional is tested for a value, so a blessing with 0 seconds left still counts.
    const bool isBuff = title == currentMission() && blessingSecondsLeft();
    conditionLines(panel, conditionText(record, isBuff ? blessingCount() : 0, isKorean()), {0, 50});
    // Blessings change what a single run must reach, not the count in condition3, so the gauge
    // takes no account of them.
    countGauge(panel, {-108, -52}, 330).set(title.progress(), record.condition3);
    panel
        .button(Kit::buttonYellow, {176, -52}, [this] { onSelectRewardButton(); },
                {.size = {200, 88},
                 .caption = std::to_string(record.rewardCount),
                 .icon = Currency(record.rewardType).icon(),
                 .name = "reward"})
        .setUsable(title.isReady());
}

void CharacterTitlePopupManager::equip(const std::string& key)
{
    // Saves the given key, but showEquipped draws _selectKey, so _selectKey must already hold the
    // same key.
    user().setCharTitleSelect(_charID, key, true);
    showEquipped();
}

void CharacterTitlePopupManager::showEquipped()
{
    charTitlePanel->initCharacterTitleIcon(_charID, _selectKey, 70);
    figure->initCharacter({_charID});
}

void CharacterTitlePopupManager::playEquipEffect() { titleEffectAnimation->playOnce("ui_chartitle_effect"); }

void CharacterTitlePopupManager::onSelectRewardButton()
{
    // The button that leads here is made only for an unearned title with a key, so there is a
    // record to find.
    const Title title{_charID, _selectKey};
    const MoneyReport report{VIRTUAL_CURRENCY_MENU::character_title_popup,
                             VIRTUAL_CURRENCY_PLACEMENT::character_title};
    const MONEY_TYPE money = title.record().rewardType;
    // A refused claim ends here without any effect. A successful one has already put the title on,
    // so showEquipped is enough below and equip isn't needed.
    if (!claimTitle(title, money, report)) return;
    showRewardEffect(money);
    playEquipEffect();
    showEquipped();
    showSelection();
    hub().GameManager->playBuySound();
}

// It outlives the popup.
void CharacterTitlePopupManager::showRewardEffect(MONEY_TYPE money)
{
    if (_effectGem) return;
    auto& effect = instantiate<ClipPlayer>("rewardEffect");
    _effectGem = effect.object();
    _effectGem->setOrder(50);
    _effectGem->scale = {2, 2};
    // The callback is tied to the effect and not to the popup, so the clip can still destroy its
    // own object after the popup has closed.
    effect.play(money == MONEY_TYPE::GOLD ? "effect_get_coin" : "effect_get_gem",
                {&effect, [&effect] { effect.object().destroy(); }});
}

void CharacterTitlePopupManager::onSelectCharTitleCollection()
{
    instantiate<CharTitleCollectionManager>(titleCollectionPath).initCharTitleCollection({this, [this] {
                                                                                              onSelectClose();
                                                                                          }});
}

}
