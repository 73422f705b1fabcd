#include "game/kit/named_screens.h"

#include "game/core/GameData.h"

std::vector<NamedScreen> namedScreens()
{
    std::vector<NamedScreen> screens;
    for (const Feature* feature : features())
        for (const TemplateRow& row : feature->templates)
            if (!row.name.empty()) screens.push_back({feature->name, &row});
    return screens;
}

const TemplateRow* screenNamed(std::string_view name)
{
    for (const NamedScreen& screen : namedScreens())
        if (screen.row->name == name) return screen.row;
    return nullptr;
}

void previewScreen(const TemplateRow& row)
{
    if (row.preview)
        row.preview();
    else if (row.scene)
        changeScreen(*row.scene);
    else if (row.open)
        row.open(uiRoot().addChild(std::string(row.path.empty() ? row.name : row.path)), {});
}
