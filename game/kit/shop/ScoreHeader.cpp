/*
 * Draws the record bar of a shop for a given mode. _updateShopScore picks one of three ways: the
 * team panel, a template for two modes, or a plate with best score and total filled from
 * headerRows. In the normal mode a second plate with one character's best stands beside it, and
 * _updateShopBestPanel shows or hides that plate as the shop turns to another character. Both
 * plates share the position of scores, which moves aside for the second.
 */
#include "game/kit/shop/ScoreHeader.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/clock_text.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
// The member is a template argument, so each use is a plain function that fits HeaderRow::best.
// With more = 1, a SpurtScore of 4 is shown as 5.
template <auto member, int more = 0> std::string recordText() { return grouped(user().*member + more); }

std::string relayRunner()
{
    // A relayBest of 5 asks for runner 4; 0 and 1 both ask for runner 0, so the index never goes
    // below zero.
    const RelayCharacterInfo runner = hub().getRelayCharacterInfo(std::max(0, user().relayBest - 1));
    return hub().CharacterPath.at(runner.charID).look(runner.skinIndex).iconName();
}

// Holds functions and not texts, so the table can be constexpr while the profile is read only when
// the bar is drawn. A row without an icon gets the trophy.
struct HeaderRow
{
    MODE_ID mode;
    std::string (*best)();
    std::string (*icon)() = [] { return std::string(Kit::trophy); };
};
// The first holds for all modes without a row.
constexpr HeaderRow headerRows[] = {
    {MODE_ID::NORMAL, recordText<&UserData::BestScore>},
    {MODE_ID::TIME_ATTACK, [] { return user().TimeScore ? raceTimeText(user().TimeScore) : "-:--.--"; },
     [] { return std::string(Kit::clock); }},
    {MODE_ID::SPURT, recordText<&UserData::SpurtScore, 1>}, // the stage after those that are cleared
    {MODE_ID::TIME_SECOND, recordText<&UserData::TimeSecondScore>},
    {MODE_ID::DRIBBLE, recordText<&UserData::DribbleScore>},
    {MODE_ID::WAVE, recordText<&UserData::WaveScore>},
    {MODE_ID::THIEF, recordText<&UserData::ThiefScore>, [] { return std::string("ui_shop_top_thief"); }},
    {MODE_ID::MEGAVOLT, recordText<&UserData::VoltScore>},
    {MODE_ID::HARD, recordText<&UserData::HardScore>},
    {MODE_ID::RELAY, recordText<&UserData::relayBest>, relayRunner},
    {MODE_ID::STAGE, [] { return grouped(hub().getStageModeStar()); }, [] { return std::string(Kit::star); }},
    {MODE_ID::TORCH, recordText<&UserData::TorchScore>},
    {MODE_ID::GLASS, recordText<&UserData::GlassScore>},
};

void scoreLine(const Layout& line, std::string_view icon, std::string_view words, std::string_view value)
{
    fittedSprite(line, icon, {-168, 0}, {44, 44});
    line.label(words, {-46, 0},
               {.size = 23, .color = rgb(0xd8cff0), .align = Align::Left, .room = {180, 48}});
    line.group("value").label(value, {120, 0}, within(Type::number, {150, 44}, Align::Right));
}
}

void ScoreHeader::_updateShopScore(MODE_ID mode)
{
    const Layout ui(*this);
    if (mode == MODE_ID::TEAM)
        return ui.group("team").root().add<ShopTeamModeUIManager>().initTeamModeUI(user().TeamScore, true,
                                                                                   false);
    if (mode == MODE_ID::DRAGON || mode == MODE_ID::BATTLE) {
        const auto panel = mode == MODE_ID::DRAGON ? "UI/dragonEggPanelPrefab" : "UI/battleStageCardPrefab";
        openTemplate(panel, {}, object());
        return;
    }
    const HeaderRow* row = std::ranges::find(headerRows, mode, &HeaderRow::mode);
    // From here on a mode without a row is treated like the normal one: plain caption, BestScore
    // and the character's plate. The later comparisons with headerRows rely on the normal row
    // being first.
    if (row == std::end(headerRows)) row = headerRows;
    const Layout panel = ui.group(scores, "scores");
    panel.sprite(Kit::windowDark, {}, {440, 130});
    scoreLine(panel.group("best", {0, 26}), row->icon(),
              row == headerRows ? text("최고 기록", "Best") : LanguageMgr::Instance()->getModeName(mode),
              row->best());
    scoreLine(panel.group("total", {0, -22}), "shop_stairs", text("누적 계단", "Total"),
              grouped(user().TotalScore));
    if (row == headerRows) showCharacterBest(hub().SelectCharacter);
}

void ScoreHeader::_updateShopBestPanel(bool isUnlock, CHAR_ID charID)
{
    if (hub().SelectMode == MODE_ID::NORMAL && isUnlock) return showCharacterBest(charID);
    // Both may be empty, since the team, dragon and battle bars build neither.
    if (shopBestPanel) shopBestPanel->setActive(false);
    if (scores) scores->position.x = 0;
}

// Moves the 440 wide score plate to -100, where it spans -320 to 120, and puts the 192 wide
// character plate at 224, from 128 to 320. The pair is centred with a gap of 8; without the move
// they would overlap.
void ScoreHeader::showCharacterBest(CHAR_ID charID)
{
    if (scores) scores->position.x = -100;
    const Layout panel = renewedGroup(Layout(*this), shopBestPanel, "characterBest", {224, 0});
    const int best = user().charBestDictionary.get(charID);
    panel.sprite(Kit::windowDark, {}, {192, 130});
    // With no record the face stands in the middle, as no medal follows beside it.
    fittedSprite(panel, hub().CharacterPath.at(charID).aniName.iconName(), {best ? -34.0f : 0.0f, 24},
                 {56, 56});
    panel.label(grouped(best), {0, -28}, within(Type::number, {160, 40}));
    if (best == 0) return;
    const Layout medal = panel.group("medal", {34, 24});
    medal.root().scale = {0.85f, 0.85f};
    if (const MEDAL_TYPE type = hub().getMedalType(best); type == MEDAL_TYPE::DUZAZIDE)
        loopedSprite(medal, "icon_medal_duzazide", 6, 0.15f, {});
    else
        medal.sprite(hub().getMedalIconName(type), {});
}

// isBest picks the members of the best run instead of the present ones, while isResult sets the
// caption and lets a score of 0 still show faces.
void ShopTeamModeUIManager::initTeamModeUI(int score, bool isBest, bool isResult)
{
    const Layout ui = renewedGroup(Layout(*this), team, "members");
    ui.sprite(Kit::windowDark, {}, {520, 130});
    // The cells stand at -190, -94 and 2, each 88 wide with 8 between them, so the third ends at
    // 46 and leaves the right side to the score.
    float x = -190;
    for (const TEAM_SLOT_ID slot : {TEAM_SLOT_ID::slot1, TEAM_SLOT_ID::slot2, TEAM_SLOT_ID::slot3}) {
        const CHAR_ID charID = isBest ? user().getTeamBest(slot) : user().getTeamSlot(slot);
        const CharacterAniInfo& member = hub().CharacterPath.at(charID);
        // Without a score there is no team to show yet, so each cell gets the grey placeholder; an
        // empty slot gets it in any case.
        const bool isKnown = (score != 0 || isResult) && charID != CHAR_ID::CHAR_NON;
        ui.sprite(Kit::windowCell, {x, 0}, {88, 92});
        const std::string face =
            isKnown ? member.look(member.selectedSkinIndex).iconName() : "icon_character";
        fittedSprite(ui, face, {x, 4}, {62, 62}).grey = !isKnown;
        x += 96;
    }
    ui.label(isResult ? text("기록", "Score") : text("최고 기록", "Best"), {150, 26},
             {.size = 23, .color = rgb(0xd8cff0)});
    ui.group("score").label(grouped(score), {150, -16}, within(Type::number, {170, 44}));
}
