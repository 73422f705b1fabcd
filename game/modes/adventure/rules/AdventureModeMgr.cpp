/*
 * Decides what happens between stages: which event comes, which choices it offers and what a
 * choice leads to. StartEvent() copies the effect table and sets the stakes of the wagers from the
 * run's present totals, so it must run before SucceseReward(). That finds the outcome's row,
 * gathers its effects into resultItem for the page to show, and writes the same result into
 * hub()'s stage record. The fairy's amount and the daily mission's progress are worked out here
 * too.
 */
#include "game/modes/adventure/rules/AdventureModeMgr.h"

#include "game/core/GameData.h"
#include "game/core/enum_names.h"
#include "game/kit/draws.h"
#include "game/modes/adventure/rules/tables.h"
#include "game/profile/UserData.h"

#include <algorithm>

// Gives enumName() its names; the fairy's clips are looked up by those of FAIRY_PRESENT, so
// renaming an enumerator there changes the clip asked for.
ENUM_NAMES(adventure::EVENT_SOUND)
ENUM_NAMES(adventure::FAIRY_PRESENT)

namespace adventure {
namespace {

constexpr float lowestHeart = -0.5f;

// What can be bet: a win adds the total once more, a loss takes it away.
struct Wager
{
    // Both keys share one row, as winning and losing differ just in the sign of the amount.
    EVENT_EFFECT won, lost;
    int AdventureStageInfo::*total;
    int ResultItem::*gain;
};

constexpr Wager wagers[] = {
    {EVENT_EFFECT::coindouble, EVENT_EFFECT::coinlose, &AdventureStageInfo::adventureCoin,
     &ResultItem::adventureCoin},
    {EVENT_EFFECT::gemdouble, EVENT_EFFECT::gemlose, &AdventureStageInfo::adventureGem,
     &ResultItem::adventureGem},
    {EVENT_EFFECT::diamonddouble, EVENT_EFFECT::diamondlose, &AdventureStageInfo::adventureDiamond,
     &ResultItem::adventureDiamond},
};

// Null means that the key is no wager, which the callers use as their test.
const Wager* wagerOf(EVENT_EFFECT key)
{
    for (const Wager& wager : wagers)
        if (key == wager.won || key == wager.lost) return &wager;
    return nullptr;
}

// Amounts are set, not summed: if an outcome brings two rows of one kind, the later row's amount
// stands.
void addAmount(ResultItem& item, const eventEffectInfo& row)
{
    using enum EVENT_ON_TYPE;
    // Goes by the key rather than the kind, and takes the amount that _updateEventSetting() has
    // put into the row.
    if (const Wager* wager = wagerOf(row.key)) item.*wager->gain = row.condition;
    if (row.typeID == EXP) item.adventureEXP = row.condition;
    if (row.typeID == COIN) item.adventureCoin = row.condition;
    if (row.typeID == GEM) item.adventureGem = row.condition;
    if (row.typeID == DIAMOND) item.adventureDiamond = row.condition;
    if (row.typeID == HEART) item.adventureHeartGauge = row.gaugeCondition;
    // A passive row goes into the field that SucceseReward() adds to the run; the other field
    // stays in resultItem.
    if (row.typeID == RIZUDO)
        (row.isPassive ? item.adventurePassiveRizudo : item.adventureNextStair) = row.condition;
    if (row.typeID == GAUGE)
        (row.isPassive ? item.adventurePassiveGaugeSpeed : item.adventureNextGaugeSpeed) = row.gaugeCondition;
}

// Whether an outcome has what a row stands for. A wager of nothing has done nothing.
bool brings(const Outcome& outcome, const eventEffectInfo& row)
{
    using enum EVENT_ON_TYPE;
    // These kinds are judged by the outcome's own field and not by its list of effects, so their
    // rows need no amount.
    if (row.typeID == EFFECT) return outcome.fx != BG_EFFECT::empty;
    if (row.typeID == TRAP) return outcome.trap != TRAP_TYPE::empty;
    if (row.typeID == SKILL) return outcome.skill != SKILL_TYPE::empty;
    if (row.typeID == MONSTER) return outcome.monster != MONSTER_TYPE::empty;
    if (row.typeID == PET) return outcome.pet != PET_TYPE::empty;
    if (row.typeID == PVE) return outcome.pve != PVE_MONSTER::empty;
    // With no coins, coindouble and coinlose both have a condition of 0, so the page shows no line
    // for them.
    const bool hasAmount = row.condition != 0 || row.gaugeCondition != 0;
    return hasAmount && std::ranges::count(outcome.effects, std::optional(row.key)) > 0;
}

ResultItem resultOf(const Outcome& outcome, std::span<const eventEffectInfo> effects)
{
    ResultItem item{.effectBg = outcome.fx,
                    .monsterType = outcome.monster,
                    .trapType = outcome.trap,
                    .skillType = outcome.skill,
                    .petType = outcome.pet,
                    .bgType = outcome.bg,
                    .stageType = outcome.pve == PVE_MONSTER::empty ? STAGE_TYPE::stage : STAGE_TYPE::pve,
                    .pveMonster = outcome.pve};
    // The result's lines follow the order of the effect table, not the order in which the outcome
    // names its effects.
    for (const eventEffectInfo& row : effects) {
        if (!brings(outcome, row)) continue;
        addAmount(item, row);
        item.effects.push_back(row);
    }
    return item;
}

}

// A difficulty above hard matches none of the three flags, so no choice is offered for it.
bool eventInfo::isOffered(ADVENTURE_DIFFICULT difficulty) const
{
    using enum ADVENTURE_DIFFICULT;
    return (difficulty == easy && isEasy) || (difficulty == normal && isNormal) ||
           (difficulty == hard && isHard);
}

// True if the event shakes on both outcomes or on the one that came about.
bool eventInfo::shakes(bool isSuccess) const
{
    using enum EVENT_DIRECTOR;
    return eventDirector == allshake || eventDirector == (isSuccess ? succeseshake : failshake);
}

const EventRow* findEvent(ADVENTURE_TYPE map, EVENT_TYPE event)
{
    for (const EventRow& row : eventRows())
        if (row.map == map && row.event == event) return &row;
    return nullptr;
}

const eventInfo* findChoice(EVENT_TYPE event, int number)
{
    for (const eventInfo& row : choiceRows())
        if (row.event == event && row.number == number) return &row;
    return nullptr;
}

// Points into the table, so nothing is copied and the caller owns nothing; null if the event has
// no such choice.
const Outcome* findOutcome(EVENT_TYPE event, int number, bool isSuccess)
{
    for (const OutcomeRow& row : outcomeRows())
        if (row.event == event && row.number == number) return isSuccess ? &row.success : &row.failure;
    return nullptr;
}

void AdventureModeMgr::StartEvent()
{
    _updateEventSetting();
    dailyMissionLoad();
}

void AdventureModeMgr::_updateEventSetting()
{
    // Copied afresh each time, so that stakes from an earlier event don't linger.
    eventEffectDic.assign(effectRows().begin(), effectRows().end());
    for (eventEffectInfo& row : eventEffectDic) {
        const Wager* wager = wagerOf(row.key);
        if (!wager) continue;
        const int total = hub().adventureStageInfo.*wager->total;
        // With 300 coins, coindouble gets 300 and coinlose -300: added to the total, they make 600
        // or 0.
        row.condition = row.key == wager->won ? total : -total;
    }
}

EVENT_TYPE AdventureModeMgr::SelectEventType(ADVENTURE_TYPE adventureID, ADVENTURE_DIFFICULT difficultID,
                                             EVENT_TYPE banEvent) const
{
    const auto weight = [&](const EventRow& row) {
        // Weight 0 rules a row out: one of another map, one that starts at a higher difficulty, or
        // the banned event.
        return row.map == adventureID && row.from <= difficultID && row.event != banEvent ? row.weight : 0;
    };
    return drawWeighted(eventRows(), weight).event;
}

std::vector<const eventInfo*> AdventureModeMgr::drawChoices(EVENT_TYPE typeID,
                                                            ADVENTURE_DIFFICULT difficultID) const
{
    std::vector<const eventInfo*> offered, drawn;
    for (const eventInfo& row : choiceRows())
        if (row.event == typeID && row.isOffered(difficultID)) offered.push_back(&row);
    // Each drawn choice leaves the pool, so none comes twice. An event with two fitting choices
    // gives two, and one with none an empty list.
    while (drawn.size() < 3 && !offered.empty()) {
        drawn.push_back(drawAny(offered));
        std::erase(offered, drawn.back());
    }
    return drawn;
}

const char* AdventureModeMgr::_checkEvent(ADVENTURE_TYPE adventureID, EVENT_TYPE typeID) const
{
    const EventRow* row = findEvent(adventureID, typeID);
    return row ? row->introduction.told() : "";
}

const char* AdventureModeMgr::selectText(EVENT_TYPE typeID, int SelectNum) const
{
    const eventInfo* choice = findChoice(typeID, SelectNum);
    return choice ? choice->label.told() : "";
}

// Applies the outcome to the run at once, so calling it twice for one choice would add its amounts
// twice. The page reads resultItem afterwards.
void AdventureModeMgr::SucceseReward(ADVENTURE_TYPE adventureID, EVENT_TYPE eventID, int SelectNum,
                                     bool isSuccese)
{
    resultItem.ResetItem();
    const Outcome* outcome = findOutcome(eventID, SelectNum, isSuccese);
    // An event that doesn't belong to this map counts as unknown. The result then stays as
    // ResetItem() left it, and is still written to the stage below.
    if (outcome && findEvent(adventureID, eventID)) resultItem = resultOf(*outcome, eventEffectDic);

    const ResultItem& item = resultItem;
    AdventureStageInfo& stage = hub().adventureStageInfo;
    stage.addAdventureItem(item.adventureEXP, item.adventureCoin, item.adventureGem, item.adventureCrystal,
                           item.adventureCustomPoint, item.adventureDiamond, item.adventurePassiveRizudo,
                           item.adventurePassiveGaugeSpeed, item.adventureHeartGauge, item.petType, 0);
    // Done after the outcome has been added: -0.7 is raised to -0.5, and 0.2 is lowered to 0.
    stage.adventureHeart = std::clamp(stage.adventureHeart, lowestHeart, 0.0f);
    stage.setAdventureMode(item.effectBg, item.monsterType, item.trapType, item.skillType, item.bgType);
    stage.stageTypeID = item.stageType;
    stage.pveMonsterID = item.pveMonster;
}

// The map comes from the caller, but the difficulty from the current run.
int AdventureModeMgr::fairyPresentCount(ADVENTURE_TYPE adventureID, FAIRY_PRESENT fairyType) const
{
    if (hub().adventureInfo.difficultID > ADVENTURE_DIFFICULT::hard) return 0;
    if (fairyType == FAIRY_PRESENT::dia) return 50;

    const int difficulty = static_cast<int>(hub().adventureInfo.difficultID);
    const int level = user().getAdventureData(adventureID == ADVENTURE_TYPE::magic
                                                  ? ADVENTURE_DATA_ID::MAGIC_MAP_LEVEL
                                                  : ADVENTURE_DATA_ID::DARKFOREST_MAP_LEVEL);
    // On normal, value 1, with map level 5 this gives 30 + 10 + 2 * 2 * 5 = 60. A level is worth 2
    // on easy, 4 on normal and 6 on hard.
    return 30 + 10 * difficulty + 2 * (difficulty + 1) * level;
}

void AdventureModeMgr::_upateDailyMission(std::string_view kind, int count)
{
    const auto today = dailyMissionSaveDic.find(hub().adventureInfo.adventureID);
    // Progress counts just when the current map has a mission today and its text equals the kind,
    // such as "pet"; otherwise nothing is changed or saved.
    if (today == dailyMissionSaveDic.end() || today->second.text != kind) return;
    today->second.nowCount += count;
    saveDailyMissionData(true);
}

}
