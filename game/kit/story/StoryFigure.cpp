#include "game/kit/story/StoryFigure.h"

#include "game/kit/figures.h"
#include "game/kit/widgets.h"

ClipPlayer& StoryFigure::show(const Layout& ui, Vec2 at, float size) const
{
    if (pet) return petFigure(ui, *pet, at, size);
    if (character) return characterFigure(ui, {*character, skinIndex, {}, std::string()}, at, size);
    if (isPerson) {
        ClipPlayer& figure = characterFigure(ui, CHAR_ID::CHAR_SALESMAN, 0, at, size); // placed alike
        figure.play(std::string(clip) + "_idle");
        return figure;
    }
    ClipPlayer& figure = clipSprite(ui, clip, at);
    figure.object().scale = {size, size};
    return figure;
}
