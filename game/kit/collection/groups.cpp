#include "game/kit/collection/groups.h"

#include "game/localisation/text.h"

#include <algorithm>

namespace {
constexpr struct
{
    const char *korean, *english;
} groupCaptions[] = {
    {"최고 점수 캐릭터", "Best score"},
    {"조건 달성 캐릭터", "Challenges"},
    {"한정 캐릭터", "Limited"},
    {"스페셜 캐릭터", "Special"},
    {"펫 각성 캐릭터", "Awakened pets"},
    {"누적 계단 캐릭터", "Total score"},
    {"배경 캐릭터", "Maps"},
    {"전용 버튼 캐릭터", "Special buttons"},
    {"주간 미션 캐릭터", "Weekly missions"},
    {"변신 캐릭터", "Transforming"},
    {"대시 캐릭터", "Dashing"},
    {"특수 능력 캐릭터", "Special abilities"},
    {"특수 효과 캐릭터", "Special effects"},
    {"기본 펫", "Basic"},
    {"한정 펫", "Limited"},
    {"합체 펫", "Partners"},
    {"변신 펫", "Transforming"},
    {"특수 능력 펫", "Special abilities"},
};

// These are in the book only for what is special about them.
bool isBoughtOrGiven(UNLOCK_TYPE type)
{
    using enum UNLOCK_TYPE;
    constexpr UNLOCK_TYPE types[] = {USD_1, GOLD,        GEM,           ATTEND, RANDOM,
                                     ITEM,  DRAGON_MODE, RANDOMMISSION, HIDDEN, CHAR_PET};
    return std::ranges::count(types, type) > 0;
}

}

std::string captionOf(CollectionGroup group)
{
    const auto& caption = groupCaptions[static_cast<int>(group)];
    return text(caption.korean, caption.english);
}

std::optional<CollectionGroup> characterGroup(const CharacterAniInfo& character)
{
    using Group = CollectionGroup;
    using enum UNLOCK_TYPE;
    constexpr std::pair<UNLOCK_TYPE, Group> byUnlock[] = {
        {BEST, Group::Best},       {CUSTOM, Group::Best},     {EVENT, Group::Limited},
        {LIMITED, Group::Limited}, {SPECIAL, Group::Special}, {PETAWAKEN, Group::PetAwaken},
        {TOTAL, Group::Total},     {MAP, Group::Background},  {WEEKLY_MISSION, Group::Weekly}};
    const CHAR_SPECIAL_TYPE special = character.specialType;
    if (special == CHAR_SPECIAL_TYPE::DOUBLE_PET) return Group::Ability;
    if (!character.isActive) return {};
    if (special == CHAR_SPECIAL_TYPE::FULLEFFECT) return Group::Effects;
    if (special == CHAR_SPECIAL_TYPE::TRANSFORM) return Group::Transform;
    for (const auto& [type, group] : byUnlock)
        if (type == character.unlockType) return group;
    if (!isBoughtOrGiven(character.unlockType)) return Group::Condition;
    if (special == CHAR_SPECIAL_TYPE::BUTTON) return Group::Button;
    if (special == CHAR_SPECIAL_TYPE::DASH) return Group::Dash;
    return {};
}
