#include "game/events/board_game/BoardView.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/board_game/art.h"
#include "game/events/board_game/board.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace board_game {
namespace {

constexpr Vec2 steppingStones[shortCells] = {{-180, -186}, {-114, -132}, {-42, -180},
                                             {42, -180},   {114, -132},  {186, -90}};

// The start is the lower right corner; from there the way goes clockwise.
Vec2 placeOf(int cell)
{
    if (isShortWay(cell)) return steppingStones[cell - firstShortCell];
    const auto along = static_cast<float>(cell % 6 - 3);
    const Vec2 onSide[] = {{-along, -3}, {-3, along}, {along, 3}, {3, -along}};
    return {onSide[cell / 6].x * 87, onSide[cell / 6].y * 96};
}

void layoutCell(const Layout& ui, int cell)
{
    constexpr std::string_view names[] = {"start", "coin", "gem", "card", "box", "special", "cross"};
    const std::string kind(names[static_cast<int>(kindOf(cell))]);
    clipSprite(ui, picture((isShortWay(cell) ? "stone_" : "cell_") + kind), placeOf(cell));
    if (cell == 0)
        ui.label(text("출발", "START"), placeOf(cell) + Vec2{0, -22}, {.size = 21, .outline = Type::ink});
}

}

void BoardView::layout(Layout& ui)
{
    ui.sprite(picture("board"), {});
    clipSprite(ui, picture("castle"), {0, 84});
    petFigure(ui, PET_ID::PET_PINI, {166, 130}, 1);
    for (int cell = 0; cell < mainCells; ++cell) layoutCell(ui, cell);
    for (int i = 0; i < shortCells; ++i) layoutCell(ui, firstShortCell + i);
    const Layout piece = ui.group(token, "token");
    clipSprite(piece, picture("token"), {0, -14});
    characterFigure(piece.group(figure, "figure"), CHAR_ID::CHAR_SALESMAN, 0, {0, -14}, 1);
}

void BoardView::placeToken(int cell)
{
    token->position = placeOf(cell);
    faceWayFrom(cell);
}

void BoardView::hopTo(int cell)
{
    world().tweens().move(*token, placeOf(cell), 0.15f, {.ease = Ease::Linear});
    world().tweens().move(*figure, {0, 30}, 0.09f, {.repeats = 1});
    faceWayFrom(cell);
}

void BoardView::faceWayFrom(int cell)
{
    figure->scale.x = isShortWay(cell) || (cell >= 6 && cell <= 17) ? -1 : 1;
}

void BoardView::showFinish()
{
    const Layout ui = Layout(*this).group("finish", placeOf(0));
    clipSprite(ui, picture("finish"), {});
    ui.label("+1", {0, -66}, Type::title);
    Object& finish = ui.root();
    world().tweens().move(finish, {0, 60}, 0.6f, {.ease = Ease::BackOut});
    world().tweens().fade(finish, 0, 0.2f, {.delay = 1}, {&finish, [&finish] { finish.destroy(); }});
}

}
