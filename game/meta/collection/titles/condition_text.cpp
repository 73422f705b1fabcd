/*
 * Turns a title's condition record into short pieces of text and lays them out as one or two
 * centred lines. conditionText picks the sentence by condition type, fills in the subject, the
 * eased score or time and the count, and marks the pieces that matter. conditionLines makes a
 * label of each piece and only then places them, since centring needs their widths.
 */
#include "game/meta/collection/titles/condition_text.h"

#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/kit/look.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/collection/titles/title.h"

#include <cstdio>

namespace collection {
namespace {

// Pads both parts to two digits: 905 hundredths give 09.05.
std::string limitText(int hundredths)
{
    char text[16];
    std::snprintf(text, sizeof text, "%02d.%02d", hundredths / 100 % 60, hundredths % 100);
    return text;
}

void centreLine(std::span<const Ref<Label>> labels, float y)
{
    constexpr float gap = 4;
    // Starting at -gap leaves no gap after the last label. Widths of 100 and 60 give -4 + 104 + 64
    // = 164, so the line starts at -82 and the centres are at -32 and 52.
    float width = -gap;
    for (const Ref<Label>& label : labels) width += label->area().x + gap;
    float left = -width / 2;
    for (const Ref<Label>& label : labels) {
        label->object().position = {left + label->area().x / 2, y};
        left += label->area().x + gap;
    }
}

}

std::string subjectName(const CharacterTitleConditionInfo& record)
{
    constexpr const char* items[] = {"코인돼지", "젬오리", "밤 모드 횃불"};
    const int id = record.condition1;
    const Subject subject = subjectOf(record.conditionType);
    if (subject == Subject::Mode) return LanguageMgr::Instance()->getModeName(static_cast<MODE_ID>(id));
    if (subject == Subject::Map) return hub().MapPath.at(static_cast<MAP_ID>(id)).getNameText();
    if (subject == Subject::Pet) return hub().PetPath.at(static_cast<PET_ID>(id)).getNameText();
    if (record.conditionType == CHARACTER_TITLE_CONDITION_TYPE::DUNGEON)
        return LanguageMgr::Instance()->getDungeonName(static_cast<DUNGEON_ID>(id));
    // For an item, condition1 is used as an index and must be 0, 1 or 2; kinds without a subject
    // give an empty name.
    return record.conditionType == CHARACTER_TITLE_CONDITION_TYPE::ITEM ? items[id] : "";
}

std::vector<TitleTextType> conditionText(const CharacterTitleConditionInfo& record, int blessed,
                                         bool inKorean)
{
    using enum CHARACTER_TITLE_CONDITION_TYPE;
    const std::string best = inKorean ? "최고 점수 " : "BEST SCORE ",
                      total = inKorean ? "누적 계단 " : "TOTAL SCORE ",
                      specific = inKorean ? "특정 점수 " : "SPECIFIC SCORE ";
    const std::string count = grouped(record.condition3), times = "(" + count + "회)";
    // Shown for the best and score kinds only. Totals print condition3 instead, so blessings don't
    // change their text.
    const int target = easedTarget(record, blessed);
    const std::string score = isTimeLimit(record) ? limitText(target) + " " : grouped(target) + "점 ";
    // A hidden title conceals only its subject; the score and the count are still written out.
    const TitleTextType name{true, record.type == CHARACTER_TITLE_TYPE::HIDDEN ? "???" : subjectName(record)};
    const TitleTextType with{false, subjectOf(record.conditionType) == Subject::Pet ? "펫과 함께 " : "에서 "};

    switch (record.conditionType) {
    case MODE_BEST:
    case MAP_BEST:
    case PET_BEST:
        return {name, with, {true, best + score}, {false, "달성"}, {true, times}};
    case MODE_SCORE:
    case MAP_SCORE:
    case PET_SCORE:
        return {name, with, {true, specific + score}, {false, "달성"}, {true, times}};
    case MODE_TOTAL:
    case MAP_TOTAL:
    case PET_TOTAL:
        return {name, with, {true, total + count + "개 "}, {false, "오르기"}};
    case TOTAL:
        return {{true, total + count + "개 "}, {false, "오르기"}};
    case ITEM:
        return {name, {false, "아이템 "}, {true, count + "개 "}, {false, "획득"}};
    case PVP_WIN:
        return {{true, "PVP 승리 " + times}};
    case BONUS:
        return {{true, "보너스 플레이 " + times}};
    case ELEVATOR:
        return {{true, "엘리베이터 " + times + " 사용"}};
    case DUNGEON:
        // For a dungeon, condition2 holds the level rather than a score.
        const auto level = static_cast<DUNGEON_LEVEL>(record.condition2);
        return {name,
                {false, " 던전에서"},
                {true, LanguageMgr::Instance()->getDungeonLevelName(level)},
                {false, "난이도 달성"},
                {true, times}};
    }
    // Reached by a type without a case; conditionLines then makes an empty group.
    return {};
}

std::vector<Ref<Label>> conditionLines(const Layout& ui, const std::vector<TitleTextType>& pieces, Vec2 at)
{
    const Layout lines = ui.group("condition", at);
    std::vector<Ref<Label>> labels;
    for (const TitleTextType& piece : pieces) {
        Label& label = lines.label(piece.text, {}, {.size = 28, .outline = Type::ink});
        if (piece.isImportant) label.tint = importantGreen;
        labels.emplace_back(label);
    }
    const std::span<const Ref<Label>> all(labels);
    // first(2) on a shorter span would be undefined, so the number is capped at the size. Up to
    // two pieces sit at height 0; five are split into two at 21 and three at -21.
    const std::size_t upper = std::min<std::size_t>(2, all.size());
    centreLine(all.first(upper), upper == all.size() ? 0 : 21);
    centreLine(all.subspan(upper), -21);
    return labels;
}

}
