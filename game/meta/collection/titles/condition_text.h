#pragma once
#include "engine/layout.h"
#include "game/core/records/characters.h"

#include <string>
#include <vector>

namespace collection {

struct TitleTextType
{
    bool isImportant = false;
    std::string text;
};

// What a title asks for, in up to five pieces. They are Korean; three words may be English instead.
std::vector<TitleTextType> conditionText(const CharacterTitleConditionInfo& record, int blessed,
                                         bool inKorean);

// The first two pieces on one line and the others below it, for a dark ground. Returns their labels.
std::vector<Ref<Label>> conditionLines(const Layout& ui, const std::vector<TitleTextType>& pieces, Vec2 at);

std::string subjectName(const CharacterTitleConditionInfo& record); // its mode, map, pet, item or dungeon

constexpr Color importantGreen = rgb(0x8cf53a);

}
