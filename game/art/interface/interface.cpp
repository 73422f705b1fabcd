#include "game/art/interface/interface.h"

#include "game/art/interface/icons.h"
#include "game/art/interface/items.h"
#include "game/art/interface/ornaments.h"
#include "game/art/interface/panels.h"

#include <cctype>

namespace art {
static std::string lowered(std::string_view name)
{
    std::string result(name);
    for (char& c : result) c = static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
    return result;
}

bool paintInterface(std::string_view name, Picture& result)
{
    if (name.starts_with("icon_") && paintIcon(name.substr(5), result)) return true;
    const std::string plain = lowered(name);
    return paintPanel(plain, result) || paintOrnament(plain, result) || paintRunButton(plain, result) ||
           paintItem(plain, result) || paintLandmark(plain, result) || paintEffect(plain, result) ||
           paintBoxFrame(plain, result);
}

bool clipInterface(std::string_view name, Clip& result)
{
    return clipItem(name, result) || clipLandmark(name, result) || clipEffect(name, result) ||
           clipBox(name, result);
}
}
