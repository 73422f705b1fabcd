#include "game/online/lobby/tiers.h"

#include "game/core/records/player_info.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/team/team_data.h"

namespace online {
namespace {

std::string levelWords(int level) { return "Lv." + std::to_string(level); }

// One step of a ladder; that of the player is lit.
void ladderRow(const Layout& row, bool isOwn, std::string_view picture, std::string_view name)
{
    row.sprite(isOwn ? Kit::windowCellOn : Kit::windowCell, {}, {564, 124});
    fittedSprite(row, picture, {-212, 0}, {116, 106});
    row.label(name, {-4, 26}, within(Type::heading, {270, 44}, Align::Left));
}

void ladderDetail(const Layout& row, std::string_view icon, std::string_view words)
{
    fittedSprite(row, icon, {-120, -24}, {38, 38});
    row.label(words, {22, -24}, within(Type::words, {230, 38}, Align::Left));
}

void ladderList(const Layout& window, float y, float height, int count, int own, ScrollGrid::Build build)
{
    scrollGrid(window, {0, y}, {.view = {600, height}, .spacing = {576, 132}}, count, std::move(build))
        .scrollTo(own - 1);
}

}

std::optional<Reward> _getTrophyReward(int tier)
{
    constexpr Reward fromSecondTier[MAX_PVP_TROPHY_LEVEL - 1] = {
        Reward::character(CHAR_ID::CHAR_GOLEM),
        Reward::crystals(300),
        Reward::pet(PET_ID::PET_TROPHY),
        Reward::skin(CHAR_ID::CHAR_GOLEM, 1),
        Reward::crystals(500),
        Reward::emoticon(EMOTICON_ID{43}),
        Reward::skin(CHAR_ID::CHAR_GOLEM, 2),
        Reward::crystals(1000),
        Reward::stairs(RIZUDO_ID::MEDAL),
        Reward::character(CHAR_ID::CHAR_HERCULES),
        Reward::crystals(1500),
        Reward::emoticon(EMOTICON_ID{44}),
        Reward::character(CHAR_ID::CHAR_MILKYWAY),
        Reward::crystals(2000),
        Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::angelveil),
        Reward::character(CHAR_ID::CHAR_LIGHTNINGGIRL),
    };
    if (tier < 2 || tier > MAX_PVP_TROPHY_LEVEL) return std::nullopt;
    return fromSecondTier[tier - 2];
}

// Between the first and the last, three tiers share a material.
std::string trophyTierName(int tier)
{
    if (tier <= 1) return text("루키", "Rookie");
    if (tier >= MAX_PVP_TROPHY_LEVEL) return text("레전드", "Legend");
    const char* materials[] = {text("브론즈", "Bronze"), text("실버", "Silver"), text("골드", "Gold"),
                               text("에메랄드", "Emerald"), text("다이아", "Diamond")};
    return materials[(tier - 2) / 3] + (" " + std::to_string((tier - 2) % 3 + 1));
}

void MatchTierPopup::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {660, 980}, text("대전 레벨", "Race levels"));
    const int wins = localPlayer().winCount;
    const auto info = getPvpLevelInfo(wins);
    window.sprite(getPvpLevelName(wins), {-240, 350});
    const bool hasNext = info.level < MAX_PVP_LEVEL;
    if (hasNext) window.sprite("ui_pvp_level" + std::to_string(info.level + 1), {240, 350});
    progressBar(window.group("tierGauge"), {0, 350}, 350,
                static_cast<float>(info.restCount) / static_cast<float>(info.maxCount),
                hasNext ? grouped(info.restCount) + "/" + grouped(info.maxCount) : "");

    const int own = getPvpLevel(wins);
    ladderList(window, -86, 720, MAX_PVP_LEVEL, own, [own](const Layout& row, int index) {
        int needed = 0;
        for (int level = 1; level <= index; ++level) needed += getNextPvpLevelCount(level);
        ladderRow(row, index + 1 == own, getPvpLevelName(needed), levelWords(index + 1));
        ladderDetail(row, "icon_pvp_win", replaced(text("*승", "* wins"), '*', grouped(needed)));
    });
}

void TrophyTierPopup::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {660, 980}, text("트로피 티어", "Trophy tiers"), {.band = Kit::titleBandRed});
    const int own = getPvpTrophyLevel(localPlayer().pvpFourTrophyCount);
    ladderList(window, 26, 760, MAX_PVP_TROPHY_LEVEL, own, [own](const Layout& row, int index) {
        const int tier = index + 1;
        ladderRow(row, tier == own, "ui_4pvp_level" + std::to_string(tier), trophyTierName(tier));
        ladderDetail(row, Kit::trophy, grouped(getPvpTargetTrophies(tier)));
        const bool isTaken = tier <= localPlayer().pvpFourTrophyTopTier;
        if (const auto reward = _getTrophyReward(tier))
            rewardCell(row, *reward, {214, 0}, isTaken ? RewardState::Taken : RewardState::Waiting, 108);
    });
    window.label(text("에메랄드 티어부터는 순위가 낮으면\n트로피를 잃고 강등될 수 있어요.",
                      "From Emerald up, a low finish costs trophies\nand can drop you a tier."),
                 {0, -406}, within(Type::small, {590, 70}));
}

void MonsterTierPopup::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {660, 980}, text("몬스터 도감", "Monsters"), {.band = Kit::titleBandPurple});
    const int own = getPveTeamUserLevel(teamExp.get());
    ladderList(window, -20, 850, MAX_PVE_TEAM_MONSTER_LEVEL, own, [own](const Layout& row, int index) {
        const PveMonsterInfo& monster = monsterOfLevel(index + 1);
        ladderRow(row, index + 1 == own, monsterIcon(monster.mosterID), levelWords(index + 1));
        ladderDetail(row, Kit::heart, grouped(monster.hp));
        amount(row, tokens.icon(), monster.reward, {204, 24}, Type::onPicture);
        row.label("EXP " + grouped(monster.exp), {204, -28}, Type::small);
    });
}

}
