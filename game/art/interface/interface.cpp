#include "game/art/interface/interface.h"

#include "game/art/interface/icons.h"
#include "game/art/interface/ornaments.h"
#include "game/art/interface/panels.h"

bool paintInterface(std::string_view name, Picture& result)
{
    if (name.starts_with("icon_")) return paintIcon(name.substr(5), result);
    return paintPanel(name, result) || paintOrnament(name, result);
}

bool clipInterface(std::string_view, Clip&) { return false; }
