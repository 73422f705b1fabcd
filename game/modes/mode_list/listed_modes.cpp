#include "game/modes/mode_list/listed_modes.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/mode_records.h"
#include "game/run/mode_choice.h"

namespace mode_list {

const ListedMode& listed(MODE_ID modeID)
{
    using enum CHAR_ID;
    using enum Measure;
    using Status = STATUS_TYPE;
    static constexpr ListedMode modes[] = {
        {MODE_ID::NORMAL, Status::BEST},
        {MODE_ID::TIME_ATTACK, Status::MODE_TIME, Best, {CHAR_FOOTBALL, CHAR_MUAYTHAI, CHAR_RHYTHMIC}},
        {MODE_ID::WAVE, Status::MODE_WAVE, Best, {CHAR_SURFER, CHAR_VOLLEYBALL}},
        {MODE_ID::THIEF, Status::MODE_THIEF, Level, {CHAR_SECRETAGENT}},
        {MODE_ID::MEGAVOLT, Status::MODE_VOLT, Best, {CHAR_FRANKENSTEIN}},
        {MODE_ID::HARD, Status::MODE_HARD, Best, {CHAR_OFFICER}},
        {MODE_ID::RELAY, Status::MODE_RELAY, Level},
        {MODE_ID::DRAGON, {}, Eggs},
        {MODE_ID::BATTLE, Status::MODE_BATTLE, Battles, {CHAR_JESTER}},
        {MODE_ID::STAGE, Status::MODE_STAGE, Stars, {CHAR_LITTLEPRINCE}},
        {MODE_ID::TORCH, Status::MODE_TORCH, Best, {CHAR_GUARD}},
        {MODE_ID::TEAM, Status::MODE_TEAM, Best, {CHAR_WUSHU}},
        {MODE_ID::GLASS, Status::MODE_GLASS, Best, {CHAR_GLASSMAN}},
        {MODE_ID::SPURT, Status::MODE_SPURT, Level, {CHAR_WINDBOY}},
        {MODE_ID::TIME_SECOND, Status::MODE_TIMESECOND, Best, {CHAR_STORMMAN}},
        {MODE_ID::DRIBBLE, Status::MODE_DRIBBLE, Best, {CHAR_HAMMER}},
    };
    const auto* row = std::ranges::find(modes, modeID, &ListedMode::mode);
    return row == std::end(modes) ? modes[0] : *row;
}

std::vector<MODE_ID> playableModes()
{
    std::vector<MODE_ID> modes;
    for (const auto& [modeID, mode] : hub().ModePath) modes.push_back(modeID);
    return modes;
}

int bestOf(MODE_ID modeID)
{
    return modeID == MODE_ID::STAGE ? hub().getStageModeStar() : user().*recordOf(modeID).best;
}

const char* captionOf(Measure measure)
{
    constexpr const char* captions[][2] = {
        {"최고 기록", "BEST"}, {"레벨", "LEVEL"}, {"알", "EGGS"}, {"배틀", "BATTLE"}, {"별", "STARS"}};
    const auto& [korean, english] = captions[static_cast<int>(measure)];
    return text(korean, english);
}

std::string pictureOf(std::string_view kind, MODE_ID modeID)
{
    return "ui_selectmode_" + std::string(kind) + hub().ModePath.at(modeID).name;
}

void layoutRewards(const Layout& ui, MODE_ID modeID, Vec2 first, Vec2 step, float size)
{
    Vec2 at = first;
    for (const std::optional<CHAR_ID>& charID : listed(modeID).rewards) {
        if (!charID) return;
        ui.sprite(Kit::windowCell, at, {size, size + 4});
        Sprite& icon = fittedSprite(ui, hub().CharacterPath.at(*charID).aniName.iconName(), at + Vec2{0, 3},
                                    {size - 16, size - 16});
        icon.object().name = "reward";
        icon.grey = !hub().getIsUnlockCharacter(*charID);
        at += step;
    }
}

std::string conditionWords(MODE_ID modeID)
{
    const ModeCondition condition = conditionOf(modeID);
    const std::string needed = grouped(condition.needed);
    if (condition.countsCharacters)
        return isKorean() ? "캐릭터 " + needed + "종 획득 시 잠금해제" : "Acquire " + needed + " characters";
    return isKorean() ? "[무한모드]에서 최고기록 " + needed + " 달성 시 잠금해제"
                      : "Achieve best score " + needed + " in [Duzazide Mode]";
}

}
