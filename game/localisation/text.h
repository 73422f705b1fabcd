#pragma once
#include "game/core/ids/languages.h"
#include <array>
#include <span>
#include <string>
#include <string_view>

// Most texts of the interface are written where they are shown, in Korean and in English for everybody else:
//
//     ui.label(text("다시 하기", "Retry"), …)
//     ui.sprite(std::string("ui_mode_time") + text("_kr", "_en"), …)

LANGUAGE_TYPE currentLanguage();
inline bool isKorean() { return currentLanguage() == LANGUAGE_TYPE::LANGUAGE_KOREAN; }

inline const char* text(const char* korean, const char* english) { return isKorean() ? korean : english; }

// For the few texts and pictures with Japanese and Chinese versions of their own.
const char* text(const char* korean, const char* japanese, const char* simplified, const char* traditional,
                 const char* english);

// One text in all languages, in the order of LANGUAGE_TYPE. British players read the American text, so
// English stands once.
using NameRow = std::array<std::string_view, 11>;

// Without a language: in the player's.
std::string pick(const NameRow& row, LANGUAGE_TYPE language);
std::string pick(const NameRow& row);

// The name with this index in a table. An index that has none is noted in the log and gives an empty text.
std::string nameAt(std::string_view what, std::span<const NameRow> names, int index);

// A name that is the same everywhere outside Korea.
constexpr NameRow sameAbroad(std::string_view korean, std::string_view other)
{
    return {korean, other, other, other, other, other, other, other, other, other, other};
}

// The text with something in place of its first mark: '*' stands for a number.
std::string replaced(std::string_view text, char mark, std::string_view by);
