#pragma once
#include "engine/assets.h"

// Paints every picture, clip and sound of the game by asking the features and then the families of names.
class GamePainter : public Painter
{
public:
    bool sprite(std::string_view name, Picture& result) override;
    bool clip(std::string_view name, Clip& result) override;
    bool sound(std::string_view name, Samples& result) override;
    void completeClip(std::string_view name, Origin origin, Clip& clip) override;
};
