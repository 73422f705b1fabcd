#include "game/kit/named_screens.h"

#include "game/core/GameData.h"

namespace {
class StartPreview : public Component
{
public:
    const TemplateRow* row = nullptr;

    void frame() override
    {
        constexpr float curtainSeconds = 0.4f; // what opens by itself has opened, and lies below
        if (!hub().UIMgr || hub().ChangeUI || hub().isLoading) return;
        waited += world().time.realDelta;
        if (waited < curtainSeconds) return;
        object().destroy();
        previewScreen(*row);
    }

private:
    float waited = 0;
};
}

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

void previewAtStart(const TemplateRow& row)
{
    // A new player's lobby would give way to the tutorial, which comes at the next start instead.
    if (hub().SelectMode == MODE_ID::TUTORIAL) hub().setSelectMode(MODE_ID::NORMAL);
    World::current().kept().addChild("preview").add<StartPreview>().row = &row;
}
