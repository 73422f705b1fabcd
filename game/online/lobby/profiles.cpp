#include "game/kit/backcloth.h"
#include "game/kit/buttons.h"
#include "game/kit/claims.h"
#include "game/kit/confetti.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/text.h"
#include "game/online/arena/stances.h"
#include "game/online/lobby/MatchPopup.h"
#include "game/online/lobby/tiers.h"
#include "game/online/race/looks.h"
#include "game/online/team/PveTeamRewardPopupManager.h"
#include "game/online/team/team_data.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

// What the match panel shows of the player, for each kind of match.
namespace online {
namespace {

constexpr Vec2 sceneAt{0, 308}, standingAt{150, 12}; // the second in the scene
constexpr Vec2 skillAt{-236, -176};

// The landscape in which the player stands, and his name below it.
Layout playerScene(const Layout& window, std::string_view landscape)
{
    const Layout scene = window.group("scene", sceneAt);
    scene.sprite(landscape, {});

    const Layout card = window.group("playerCard", {0, 112});
    card.sprite(Kit::panelNumber, {}, {600, 72});
    card.label(localPlayer().name, {-46, 0}, within({.size = 32}, {310, 46}, Align::Left));
    return scene;
}

void rankWords(const Layout& window, std::string_view words)
{
    window.group("rank").label(words, {196, 112},
                               within({.size = 32, .color = rgb(0xffe45c)}, {160, 46}, Align::Right));
}

void statCell(const Layout& window, std::string_view name, Vec2 at, float width, std::string_view icon,
              std::string_view caption, int value)
{
    const float left = -width / 2;
    const Layout cell = window.group("stat", at);
    cell.sprite(Kit::windowCell, {}, {width, 102});
    fittedSprite(cell, icon, {left + 50, 0}, {60, 60});
    cell.label(caption, {40, 24}, within(Type::small, {width - 110, 30}, Align::Left));
    cell.group(name).label(grouped(value), {40, -16}, within(Type::heading, {width - 110, 46}, Align::Left));
}

template <class List> Object& ladderButton(const Layout& ui, Vec2 at, std::string_view caption)
{
    const Layout place = ui.group("tierButton", at);
    place.button(Kit::roundBlue, {}, [] { instantiate<List>("tierPopup"); },
                 {.icon = Kit::list, .name = "tiers"});
    place.label(caption, {0, -74}, within(Type::small, {140, 30}));
    return place.root();
}

std::string tierClip(int tier, std::string_view action)
{
    return "ui_4pvp_tier_level" + std::to_string(tier) + std::string(action);
}

// The first tier has neither ceremony nor reward.
int topTier() { return std::max(localPlayer().pvpFourTrophyTopTier, 1); }

void hopNowAndThen(ClipPlayer& box)
{
    const auto rest = [&box] { box.after(2, {&box, [&box] { hopNowAndThen(box); }}); };
    box.play("ui_pve_team_reward_button", {&box, rest});
}

}

// Again after every prize: a character that was won can be put on at once.
void MatchPopup::showOwnLook()
{
    const PlayerInfo player = ownProfile();
    const Layout ui = renewedGroup(Layout(*this, *panel), ownLook, "ownLook");
    figureFacingRight(ui, lookOf(player), sceneAt + Vec2{-150, -130});
    fittedSprite(ui, iconOf(player), {-250, 116}, {72, 72});
}

void MatchPopup::showDuelProfile(const Layout& window)
{
    const PlayerInfo& player = localPlayer();
    const Layout scene = playerScene(window, "ui_arena_duel");
    scene.sprite(Kit::shine, standingAt, {260, 260});
    scene.sprite(getPvpLevelName(player.winCount), standingAt).object().scale = {2, 2};
    rankWords(window, "Lv." + std::to_string(getPvpLevel(player.winCount)));
    statCell(window, "wins", {-153, 14}, 294, "icon_pvp_win", text("승리", "Wins"), player.winCount);
    statCell(window, "losses", {153, 14}, 294, "icon_pvp_lose", text("패배", "Losses"), player.loseCount);
    tierButton = ladderButton<MatchTierPopup>(window, {240, -408}, text("레벨", "Levels"));
}

void MatchPopup::showFourProfile(const Layout& window)
{
    const int trophies = localPlayer().pvpFourTrophyCount, tier = getPvpTrophyLevel(trophies);
    const Layout scene = playerScene(window, "ui_arena_four");
    scene.sprite(Kit::shine, standingAt, {260, 260});
    tierFigure = clipSprite(scene, tierClip(tier, "_idle"), standingAt).object();
    rankWords(window, trophyTierName(tier));
    statCell(window, "trophies", {0, 14}, 600, Kit::trophy, text("트로피", "Trophies"), trophies);
    tierButton = ladderButton<TrophyTierPopup>(window, {240, -408}, text("티어", "Tiers"));
    _checkUpgradeTropyTier();
}

// A tier that was never reached before is celebrated and rewarded; one that is regained only celebrated.
void MatchPopup::_checkUpgradeTropyTier()
{
    PlayerInfo& player = localPlayer();
    const int now = getPvpTrophyLevel(player.pvpFourTrophyCount);
    const int last =
        getPvpTrophyLevel(std::exchange(player.pvpFourTrophyCurrentCount, player.pvpFourTrophyCount));
    if (topTier() < now)
        showCeremony(topTier() + 1);
    else if (last < now && now < MAX_PVP_TROPHY_LEVEL)
        showCeremony(now);
}

void MatchPopup::showCeremony(int tier)
{
    tierFigure->setActive(false);
    setBusy(true);
    const Layout ui = renewedGroup(Layout(*this), tierUpPanel, "tierUpPanel");
    backcloth(ui, "ui_pvp_tier_stadium");
    ui.sprite(Kit::shine, {0, 110}, {680, 680}).object().alpha = 0.6f;
    ui.label(text("티어 상승!", "TIER UP!"), {0, 430},
             {.size = 72, .color = rgb(0xffe45c), .outline = Type::ink, .outlineWidth = 6});
    ClipPlayer& trophy = clipSprite(ui, tierClip(tier, "_on"), {0, 110});
    trophy.object().scale = {2, 2};
    trophy.play(tierClip(tier, "_on"),
                {this, [this, ui, tier, &trophy] {
                     setBusy(false);
                     trophy.play(tierClip(tier, "_idle"));
                     throwConfetti(ui, {0, 160}, 40);
                     ui.sprite(Kit::titleBandRed, {0, -220}, {480, 84});
                     ui.label(trophyTierName(tier), {0, -212}, Type::title);
                     confirmButton(ui, {0, -360}, {320, 112}, [this] { OnSelectUpgradeButton(); });
                 }});
    playSound("sound_pvp_tier_up");
}

void MatchPopup::OnSelectUpgradeButton()
{
    if (tierUpPanel->isDying()) return;
    tierUpPanel->destroy();
    tierFigure->setActive(true);
    const int next = topTier() + 1;
    const auto reward = _getTrophyReward(next);
    if (!reward) return;
    const auto mark = [next] {
        localPlayer().pvpFourTrophyTopTier = next;
        user().store(SAVE_DATA::TROPY_TOPTIER);
    };
    claim(next <= getPvpTrophyLevel(localPlayer().pvpFourTrophyCount), mark, {*reward},
          {this, [this] {
               showOwnLook();
               _checkUpgradeTropyTier();
           }});
}

void MatchPopup::showTeamProfile(const Layout& window)
{
    const PlayerInfo& player = localPlayer();
    const int levelBefore = player.pveLevel; // 0 at the first visit after a start
    loadTeamProfile();

    const Layout scene = playerScene(window, "ui_arena_team");
    clipSprite(scene, monsterClip(monsterOfLevel(player.pveLevel).mosterID, "idle"), {110, -20})
        .object()
        .scale = {0.8f, 0.8f};
    scene.button(Kit::roundBlue, {256, 104}, [] { instantiate<MonsterTierPopup>("tierPopup"); },
                 {.size = {76, 80}, .icon = Kit::list, .name = "tiers"});
    rankWords(window, "Lv." + std::to_string(player.pveLevel));

    const bool isHighest = player.pveLevel >= MAX_PVE_TEAM_MONSTER_LEVEL;
    const int exp = player.pveTeamMonsterExp, target = getPveTargertExp(player.pveLevel + 1);
    window.label("EXP", {-262, 42}, {.size = 28, .color = rgb(0x8ce85c), .outline = Type::ink});
    progressBar(window.group("exp"), {40, 42}, 520,
                isHighest ? 1 : static_cast<float>(exp) / static_cast<float>(target),
                isHighest ? "MAX" : grouped(exp) + "/" + grouped(target));

    const auto openShop = [this] {
        instantiate<PveTeamRewardPopupManager>("pveRewardShop").closed = {this, [this] {
                                                                              showOwnLook();
                                                                              UpdtaeToken();
                                                                          }};
    };
    Button& shop = window.button(Kit::roundPurple, {240, -408}, openShop, {.name = "rewardShop"});
    hopNowAndThen(clipSprite(Layout(*this, shop.object()), "ui_pve_team_reward_button", {0, 8}));
    window.label(text("보상 상점", "Rewards"), {240, -482}, within(Type::small, {140, 30}));
    UpdtaeToken();

    if (levelBefore == 0 || levelBefore >= player.pveLevel) return;
    playBurst("ui_pve_team_levelup", {230, 112});
    playSound("sound_pve_team_levelup");
    AnalyticsEventManager::getInstance()->sendPveTeamLevelUp(player.pveLevel);
}

// Everything that tokens change.
void MatchPopup::UpdtaeToken()
{
    loadTeamProfile();
    const PlayerInfo& player = localPlayer();
    const int level = player.pveTeamSkillLevel;
    const SKILL_TYPE skill = getPveTeamSkillType(level);
    const Layout ui = renewedGroup(Layout(*this, *panel), skillPanel, "skillPanel");
    statCell(ui, "power", {-153, -48}, 294, "icon_pve_power", text("전투력", "Power"), player.pvePower);
    statCell(ui, "bestDamage", {153, -48}, 294, Kit::crown, text("최고 대미지", "Best damage"),
             player.pveBestDamage);

    ui.sprite(Kit::windowList, {0, -222}, {600, 224});
    ui.sprite(skillIcon(skill), skillAt);
    ui.group("skillName")
        .label(LanguageMgr::Instance()->getPveSkillName(number(skill)) + " Lv." +
                   std::to_string(level % 5 + 1),
               {-10, -172}, within(Type::heading, {330, 46}, Align::Left));
    ui.label("+" + std::to_string(getSkillDamage(level)), {222, -172},
             within(Type::number, {110, 46}, Align::Right));
    ui.sprite(Kit::panelNumber, {-170, -276}, {220, 60});
    amount(ui.group("tokenCount"), tokens.icon(), player.tokenCount, {-170, -276}, Type::onPicture);

    Button& upgrade = ui.button(canUpgradeSkill() ? Kit::buttonOrange : Kit::buttonGrey, {116, -274},
                                [this] { SkillUpgrade(); }, {.size = {330, 92}, .name = "skillUpgrade"});
    const Layout face(*this, upgrade.object());
    face.label(text("강화", "Upgrade"), {-88, 6}, within(Type::onPicture, {124, 40}));
    if (level >= MAX_PVE_TEAM_SKILL_LEVEL)
        face.label("MAX", {66, 6}, Type::number);
    else
        amount(face, tokens.icon(), skillPrice().amount, {66, 6}, Type::onPicture);
}

void MatchPopup::SkillUpgrade()
{
    if (!upgradeSkill()) return;
    UpdtaeToken();
    playBurst("ui_pve_team_upgrade", skillAt);
    playSound("sound_pve_team_skillup");
    AnalyticsEventManager::getInstance()->sendPveTeamSkillUp(skillLevel.get());
}

void MatchPopup::playBurst(std::string_view clip, Vec2 at)
{
    Object& burst = panel->addChild(std::string(clip), at);
    burst.setOrder(1);
    burst.add<ClipPlayer>().play(clip, {&burst, [&burst] { burst.destroy(); }});
}

}
