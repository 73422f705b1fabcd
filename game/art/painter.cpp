/*
 * Finds the painter for a name by asking the shelf of rows first and then the families in a fixed
 * order; the first that returns true wins and the rest aren't asked. A clip can then get its loop
 * flag and default events from the ending of its name. A picture made of others can fetch its
 * pieces through pictureCalled, which keeps its depth and the finished pieces per thread.
 */
#include "game/art/painter.h"

#include "engine/log.h"
#include "game/art/figures/figures.h"
#include "game/art/interface/interface.h"
#include "game/art/maps/maps.h"
#include "game/art/outfits/outfits.h"
#include "game/art/rows/shelf.h"
#include "game/art/sound/sound.h"

#include <algorithm>
#include <cmath>
#include <map>

bool GamePainter::sprite(std::string_view name, Picture& result)
{
    return art::shelf().sprite(name, result) || art::paintOutfitArt(name, result) ||
           art::paintCharacter(name, result) || art::paintPet(name, result) || art::paintMap(name, result) ||
           art::paintInterface(name, result);
}

bool GamePainter::clip(std::string_view name, Clip& result)
{
    return art::shelf().clip(name, result) || art::clipCustomPet(name, result) ||
           art::clipCharacter(name, result) || art::clipPet(name, result) || art::clipMap(name, result) ||
           art::clipInterface(name, result);
}

bool GamePainter::sound(std::string_view name, Samples& result)
{
    return art::shelf().sound(name, result) || art::makeSound(name, result);
}

// Rules of the game hang on these events: steps land, blows hit and things let go.
void GamePainter::completeClip(std::string_view name, Origin origin, Clip& clip)
{
    if (origin == Origin::Plain) clip.loops = name.ends_with("_idle") || name.ends_with("_turn");
    if (!clip.events.empty()) return;
    const int frames = static_cast<int>(clip.frames.size());
    // An attack of 6 frames gets its event at frame 3. A drop gets its second event 0.2 seconds
    // in: at 0.1 seconds a frame that is frame 2, while a clip of just 2 frames has it at frame 1,
    // its last.
    if (name.ends_with("_left") || name.ends_with("_right"))
        clip.events = {{0, 1}};
    else if (name.ends_with("_attack"))
        clip.events = {{frames / 2, 1}};
    else if (name.find("_drop") != name.npos)
        clip.events = {{0, 1},
                       {std::min(frames - 1, static_cast<int>(std::lround(0.2f / clip.frameTime))), 2}};
}

Picture art::pictureCalled(std::string_view name)
{
    constexpr int deepest = 8; // a row that is made from itself must not take the game down
    thread_local int depth = 0;
    // A heap is made of the same piece many times: that is painted once for the whole picture.
    thread_local std::map<std::string, Picture, std::less<>> pieces;
    if (const auto piece = pieces.find(name); piece != pieces.end()) return piece->second;
    Picture picture;
    ++depth;
    bool known = depth <= deepest && GamePainter().sprite(name, picture);
    if (Clip clip; !known && depth <= deepest && GamePainter().clip(name, clip) && !clip.frames.empty())
        known = GamePainter().sprite(clip.frames.front(), picture);
    // The outermost call drops the pieces, so none outlives the picture it was painted for. Inner
    // calls keep even a blank piece that failed, so it is logged once per picture and not once per
    // use.
    if (--depth == 0)
        pieces.clear();
    else
        pieces.emplace(name, picture);
    if (!known) logError("a picture is made from '" + std::string(name) + "', which can't be painted");
    return picture;
}
