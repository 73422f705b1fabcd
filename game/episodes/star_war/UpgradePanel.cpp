#include "game/episodes/star_war/UpgradePanel.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/episodes/star_war/cast.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace star_war {
namespace {
struct UpgradeWords
{
    const char *koreanValue, *englishValue, *korean, *english, *koreanAtTop, *englishAtTop;
};
// clang-format off
constexpr UpgradeWords upgradeWords[upgradableCount] = {
    {"공격력", "Attack",
     "비지니스맨을 강화하면\n아군의 공격력이 증가합니다.",
     "If you upgrade Businessmen,\nincrease friendly attack.",
     "비즈니스맨이 어둠에 맞설 수 있는\n[[FFE535]용기[-]]를 얻었습니다.",
     "Businessman has acquired the\n[[FFE535]Courage[-]]to confront darkness."},
    {"최대 체력", "Max HP",
     "치어리더는 공격할 때 체력을\n회복하고, 강화 시 최대 체력과\n체력 회복량이 증가합니다.",
     "Cheerleaders restore HP\non attack, when upgraded,\nboost max HP and healing.",
     "치어리더는 동료를 구할 수 있는\n[[FF9F9F]믿음[-]]을 되찾았습니다.",
     "Cheerleader has regained the\n[[FF9F9F]faith[-]] to uplift her teammates."},
    {"타이밍 감속", "Slow-down",
     "보안관은 강화할 때 타이밍 속도가\n느려지고 7, 14레벨에 도달하면\n추가 기회가 주어집니다.",
     "Sheriff slows timing when upgraded,\ngive extra chances at levels 7 and 14.",
     "보안관이 어둠을 심판할 수 있는\n[[8BC7FF]정의[-]]를 깨달았습니다.",
     "Sheriff has realized the\n[[8BC7FF]justice[-]] to judge darkness."},
    {"치명타 확률", "Critical",
     "복서는 모든 공격 성공 시 추가\n공격하며, 강화할 때 2배 피해를\n주는 치명타 확률이 증가합니다.",
     "Boxer scores extra hits\non success, upgrading increase\ncritical hits for double dmg.",
     "복서가 어둠을 극복하고\n[[B099F3]희망[-]]을 되찾았습니다.",
     "Boxer has overcome the\ndarkness and regained [[B099F3]hope[-]]."},
};
// clang-format on

constexpr Vec2 heroPlace{-140, 60};

std::string upgradedValue(const Squad& squad, UPGRADE_CHARACTER id)
{
    switch (id) {
    case UPGRADE_CHARACTER::salesman:
        return grouped(squad.attack(id));
    case UPGRADE_CHARACTER::cheerleader:
        return grouped(squad.health());
    case UPGRADE_CHARACTER::sheriff:
        return std::to_string(squad.slowPercent()) + "%";
    default:
        return std::to_string(squad.criticalPercent()) + "%";
    }
}
}

void UpgradePanel::layout(Layout& ui)
{
    window =
        titledWindow(ui, {650, 1000}, text("강화하기", "Upgrade"), {.band = Kit::titleBandPurple}).root();
    activeUpgradeTap(UPGRADE_CHARACTER::salesman);
}

void UpgradePanel::activeUpgradeTap(UPGRADE_CHARACTER charID)
{
    UcharID = charID;
    const Squad squad = storedSquad();
    const Layout ui = renewedGroup(Layout(*this, *window), page, "page", {0, -20});
    layoutTabs(ui, squad);

    const Speaker& shown = hero(charID).speaker;
    ui.sprite("starwar_night_view", {0, 160});
    shown.figure.show(ui.group(figure, "figure", heroPlace - Vec2{0, 30}), {}, 2);
    ui.label(text(shown.korean, shown.english), {130, 255}, within(Type::number, {270, 46}));
    ui.label("Lv. " + std::to_string(squad.level(charID)), {130, 180},
             {.size = 60, .color = rgb(0xffe535), .outline = Type::ink, .outlineWidth = 5});
    progressBar(ui, {130, 105}, 240, static_cast<float>(squad.level(charID)) / topUpgrade);
    layoutValues(ui, squad);

    ui.label(text("보유", "You have"), {-175, -332}, Type::small);
    currencyBar(ui, {-68, -385}, {starStones});
    if (const std::optional<Price> price = upgradePrice(charID)) {
        priceButton(ui, *price, {130, -385}, [this] { onSelectUpgradeCharacter(); }, "buy", {300, 104})
            .setUsable(isAffordable(*price));
    } else {
        ui.sprite(Kit::buttonGrey, {130, -385}, {300, 104});
        ui.label("MAX", {130, -379}, Type::title);
    }
}

void UpgradePanel::layoutTabs(const Layout& ui, const Squad& squad)
{
    for (int i = 0; i < upgradableCount; ++i) {
        const auto id = static_cast<UPGRADE_CHARACTER>(i);
        const std::string sign = "starwar_sign_" + std::string(hero(id).name);
        ui.button(id == UcharID ? hero(id).button : Kit::buttonWhite,
                  gridCell(i, upgradableCount, {144, 0}, {0, 385}), [this, id] { activeUpgradeTap(id); },
                  {.size = {136, 96}, .icon = squad[id].isActive ? sign : Kit::lock, .name = hero(id).name})
            .setUsable(squad[id].isActive);
    }
}

void UpgradePanel::layoutValues(const Layout& ui, Squad squad)
{
    const UpgradeWords& words = upgradeWords[static_cast<int>(UcharID)];
    const bool isAtTop = squad.level(UcharID) >= topUpgrade;
    ui.sprite(Kit::windowCell, {0, -55}, {570, 84});
    ui.label(text(words.koreanValue, words.englishValue), {-150, -55},
             within(Type::words, {220, 44}, Align::Left));
    ui.label(upgradedValue(squad, UcharID), {isAtTop ? 200.0f : 40.0f, -55}, Type::heading);
    if (!isAtTop) {
        ++squad[UcharID].upgradeLevel;
        ui.sprite(Kit::arrowRight, {122, -55}, {36, 36});
        ui.label(upgradedValue(squad, UcharID), {205, -55}, {.size = 34, .color = rgb(0x2c8c3c)});
    }
    ui.sprite(Kit::windowDark, {0, -205}, {570, 190});
    ui.label(isAtTop ? text(words.koreanAtTop, words.englishAtTop) : text(words.korean, words.english),
             {0, -203}, within({.size = 28}, {510, 140}));
}

void UpgradePanel::onSelectUpgradeCharacter()
{
    if (isBusy()) return;
    setBusy(true);
    playSound("eventstarwar/sound_starwar_upgrade");
    clipSprite(Layout(*this, *page), "starwar_upgrade_effect", heroPlace + Vec2{0, 90});
    world().tweens().move(*figure, figure->position + Vec2{0, 36}, 0.35f, {.repeats = 1});
    after(0.7f, {this, [this] { onCompleteUpgrade(); }});
}

void UpgradePanel::onCompleteUpgrade()
{
    setBusy(false);
    const bool isBought = buyUpgrade(UcharID);
    activeUpgradeTap(UcharID);
    if (!isBought || upgradePrice(UcharID)) return;
    const auto tell = [this] { reachedTop.notify(UcharID); };
    storedSquad().areAtTop(upgradableCount) ? showRewards({squadReward}, {this, tell}) : tell();
}

}
