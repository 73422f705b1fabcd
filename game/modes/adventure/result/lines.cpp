/*
 * Turns the results of an outcome, and of a whole adventure, into lines of icon and text on the
 * reward panel. After an outcome, _rewardText() lists the effects in ruleBook().resultItem. At the
 * end _OverrewardText() comes first, as it adds the clear bonus and sets isCleared;
 * initRewardText() then lists the totals kind by kind, and finishRewardText() fills the panel if
 * no line was added. The lines share lineCount, which sets where the next one goes.
 */
#include "game/modes/adventure/result/lines.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/widgets.h"
#include "game/modes/adventure/result/AdventureResultManager.h"
#include "game/modes/adventure/result/TypedDialog.h"
#include "game/modes/adventure/result/line_rows.h"
#include "game/modes/adventure/rules/AdventureModeMgr.h"
#include "game/modes/adventure/scenes/scenes.h"
#include "game/profile/UserData.h"

namespace adventure {
namespace {

constexpr Color helpful = rgb(0x00ff00), harmful = rgb(0xff8d7c), plainLine = rgb(0xffffff);
// Multiplied by the difficulty's value plus one: 20, 40 and 60 from easy to hard. The closing
// texts in line_rows.h name the same numbers.
constexpr int bonusPerDifficulty = 20;

// Ties a companion on its map to the profile counter it adds to and the words it is told with.
struct PetCounter
{
    ADVENTURE_TYPE map;
    PET_TYPE pet;
    ADVENTURE_DATA_ID counter;
    Words name;
};

// The names are joined into one line, so the later ones of a map begin with a space: two chickens
// and one herb give "chicken = 2 herb = 1". If the first is missing, addLine() drops the space
// left in front.
constexpr PetCounter petCounters[] = {
    {ADVENTURE_TYPE::darkforest,
     PET_TYPE::chicken,
     ADVENTURE_DATA_ID::DARKFOREST_CHICKEN,
     {"닭 = ", "chicken = "}},
    {ADVENTURE_TYPE::darkforest,
     PET_TYPE::herb,
     ADVENTURE_DATA_ID::DARKFOREST_HERB,
     {" 약초 = ", " herb = "}},
    {ADVENTURE_TYPE::darkforest, PET_TYPE::ore, ADVENTURE_DATA_ID::DARKFOREST_ORE, {" 광석 = ", " ore = "}},
    {ADVENTURE_TYPE::magic, PET_TYPE::potion, ADVENTURE_DATA_ID::MAGIC_POTION, {"물약 = ", "potion = "}},
    {ADVENTURE_TYPE::magic, PET_TYPE::book, ADVENTURE_DATA_ID::MAGIC_BOOK, {" 마법책 = ", " book = "}},
    {ADVENTURE_TYPE::magic, PET_TYPE::dwarf, ADVENTURE_DATA_ID::MAGIC_DWARF, {" 드워프 = ", " dwarf = "}},
    {ADVENTURE_TYPE::magic,
     PET_TYPE::mandragora,
     ADVENTURE_DATA_ID::MAGIC_MANDRAGORA,
     {" 만드라고라 = ", " mandagora = "}},
};

template <class Kind> const char* lineOf(std::span<const Words> lines, Kind kind)
{
    // Value 0 wraps round to the largest size_t and fails the test below, so one comparison covers
    // both `empty` and values past the table.
    const std::size_t index = static_cast<std::size_t>(kind) - 1;
    return index < lines.size() ? lines[index].told() : "";
}

// Adds the companions to the profile's counters, and says how many there were.
std::string bringPetsHome()
{
    const std::vector<PET_TYPE>& pets = hub().adventureStageInfo.petList;
    std::string line;
    for (const PetCounter& row : petCounters) {
        const auto count = static_cast<int>(std::ranges::count(pets, row.pet));
        // Companions of the other map are left out of both the line and the counters.
        if (row.map != hub().adventureInfo.adventureID || count == 0) continue;
        user().addAdventureData(row.counter, count);
        line += row.name.told() + std::to_string(count);
    }
    // Counts the whole list, so two chickens and one herb report 3 to the daily mission.
    ruleBook()._upateDailyMission("pet", static_cast<int>(pets.size()));
    return line;
}

}

// Reads what the next stage holds from the stage record, so SucceseReward() must have filled that
// in before. Kinds without a table of their own, and PET with an empty list, fall back to the
// row's own line.
const char* effectLine(const eventEffectInfo& info, const AdventureStageInfo& stage)
{
    using enum EVENT_ON_TYPE;
    if (info.typeID == EFFECT) return lineOf(stageEffectLines, stage.adventureEffectID);
    if (info.typeID == TRAP) return lineOf(trapLines, stage.adventureTrapID);
    if (info.typeID == SKILL) return lineOf(skillLines, stage.adventureSkillID);
    if (info.typeID == MONSTER) return lineOf(monsterLines, stage.adventureMonsterID);
    if (info.typeID == PVE) return lineOf(battleLines, stage.pveMonsterID);
    if (info.typeID == PET && !stage.petList.empty()) return lineOf(foundPetLines, stage.petList.back());
    return info.line.told();
}

void AdventureResultManager::addLine(std::string_view icon, std::string_view words, Color color)
{
    // The lines go down in steps of 50 from y 100: the third, with lineCount 2, lies at 0.
    const Layout line =
        Layout(*this, *RewardPanel)
            .group("line" + std::to_string(lineCount), {0, 100 - 50 * static_cast<float>(lineCount)});
    ++lineCount;
    if (words.starts_with(' ')) words.remove_prefix(1); // or the lines wouldn't begin under one another
    line.sprite(lineIcon(icon), {-270, 0});
    line.label(words, {36, 0},
               {.size = 26, .color = color, .outline = Type::ink, .align = Align::Left, .room = {540, 46}});
}

void AdventureResultManager::_rewardText()
{
    for (const eventEffectInfo& effect : ruleBook().resultItem.effects)
        addLine(effect.iconName, effectLine(effect, hub().adventureStageInfo),
                effect.isBuff ? helpful : harmful);
}

void AdventureResultManager::_OverrewardText(bool isClear, Callback<> told)
{
    const AdventureInfo& info = hub().adventureInfo;
    const int difficulty = static_cast<int>(info.difficultID);
    // Kept for initRewardText(), which brings the pets home or reports them lost by it.
    isCleared = isClear;
    if (isClear) {
        // Added to the run's totals before the lines are made, so the EXP and diamonds listed
        // later include it.
        hub().adventureStageInfo.adventureEXP += bonusPerDifficulty * (difficulty + 1);
        hub().adventureStageInfo.adventureDiamond += bonusPerDifficulty * (difficulty + 1);
    }

    ResultTittle->setText(isClear ? text("모험 성공!", "ADVENTURE CLEAR!") : text("모험 실패", "GAME OVER"));
    textSelect->setText(text("보상", "Rewards"));
    // The picture is numbered from 1: a failure on normal, value 1, shows "gameover2".
    EventSprite->setSprite(
        sceneName(info.adventureID, (isClear ? "gameclear" : "gameover") + std::to_string(difficulty + 1)));
    EventImagePanel->setActive(true);
    RewardPanel->setActive(true);

    const Closing& closing = info.difficultID > ADVENTURE_DIFFICULT::hard
                                 ? closingOfHell
                                 : closings[static_cast<int>(info.adventureID)][difficulty];
    dialog->setDialog((isClear ? closing.cleared : closing.failed).told(), std::move(told));
}

void AdventureResultManager::finishRewardText()
{
    // Call this after the last initRewardText(); any line already on the panel keeps the
    // empty-handed picture away.
    if (lineCount > 0) return;
    const Layout camp(*this, *RewardPanel);
    clipSprite(camp, "ui_adventure_campfire", {-110, -44});
    clipSprite(camp, "ui_adventure_empty_sack", {100, -44});
    camp.label(text("이번에는 빈손으로 돌아왔다.", "I came home empty-handed this time."), {0, 96},
               within(Type::onPicture, {580, 60}));
}

// For PET after a clear this also writes to the profile, so a second call would count the same
// companions again. Other kinds are looked up in gatherings, and one that isn't there adds no
// line.
void AdventureResultManager::initRewardText(EVENT_ON_TYPE kind)
{
    if (kind == EVENT_ON_TYPE::PET)
        return addLine("pet_up",
                       isCleared ? bringPetsHome() : text("펫들을 모두 잃어버렸다…", "lost all my pets..."),
                       plainLine);
    for (const Gathering& row : gatherings)
        if (row.kind == kind)
            addLine(row.key, row.name.told() + std::to_string(hub().adventureStageInfo.*row.total),
                    plainLine);
}

}
