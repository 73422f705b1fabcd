#pragma once
#include "engine/clip_player.h"
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"

#include <optional>
#include <string_view>

// Somebody or something in a story, as a table names it: {CHAR_ID::CHAR_SALESMAN, 4}, PET_ID::PET_LALA,
// StoryFigure::person("baker") for a person of a feature's art, or any clip or picture, such as "slime_idle".
struct StoryFigure
{
    constexpr StoryFigure() = default;
    constexpr StoryFigure(CHAR_ID id, int skin = 0) : character(id), skinIndex(skin) {}
    constexpr StoryFigure(PET_ID id) : pet(id) {}
    constexpr StoryFigure(const char* clipName) : clip(clipName) {}
    static constexpr StoryFigure person(const char* name)
    {
        StoryFigure figure(name);
        figure.isPerson = true;
        return figure;
    }

    constexpr bool isEmpty() const { return !character && !pet && clip.empty(); }

    // Characters, pets and persons stand with their feet on the place; a clip has its pivot there.
    ClipPlayer& show(const Layout& ui, Vec2 at, float size) const;

    std::optional<CHAR_ID> character;
    int skinIndex = 0;
    std::optional<PET_ID> pet;
    std::string_view clip;
    bool isPerson = false;
};
