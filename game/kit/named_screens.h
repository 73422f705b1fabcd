#pragma once
#include "game/kit/feature.h"

#include <vector>

// A screen, or a state of one, that can be opened by its name.
struct NamedScreen
{
    std::string_view feature;
    const TemplateRow* row = nullptr;
};

std::vector<NamedScreen> namedScreens();
const TemplateRow* screenNamed(std::string_view name); // or nothing

// Opens it over the lobby.
void previewScreen(const TemplateRow& row);
// The same, as soon as the game that has just been started shows its lobby. When that is a run or its
// result, the profile stays as it was before, whatever is played in this start.
void previewAtStart(const TemplateRow& row);
// That screen is coming or open; what opens by itself after a start waits for it.
bool isPreviewing();
