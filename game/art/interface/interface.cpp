#include "game/art/interface/interface.h"

bool paintInterface(std::string_view name, Picture& result)
{
    if (name != "window") return false;
    result.image = Image(16, 16, rgb(0xfff3d9));
    result.borders = {4, 4, 4, 4};
    return true;
}

bool clipInterface(std::string_view, Clip&) { return false; }
