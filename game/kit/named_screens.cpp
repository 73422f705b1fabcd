#include "game/kit/named_screens.h"

#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/kit/stair_event.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

#include <ranges>

namespace {
// A run or a result that was opened by its name is made up, so from then on nothing is saved. It says so.
class Rehearsal : public Component
{
public:
    void frame() override
    {
        if (sign) return; // a new scene takes it away
        sign = world().screen().addChild("rehearsal");
        sign->setOrder(3000);
        const Layout ui = Layout(*this, *sign).edge({0, -1}, "bottom");
        ui.sprite(Kit::panelNumber, {0, 22}, {440, 42});
        ui.label(text("미리 보기: 저장되지 않아요", "Preview: nothing is saved"), {0, 22},
                 within(Type::onPicture, {410, 34}));
    }

private:
    Ref<Object> sign;
};

// Lives from the start until the screen that it has opened is gone.
class StartPreview : public Component
{
public:
    const TemplateRow* row = nullptr;

    void started() override { run(&StartPreview::showScreen); }

private:
    Routine showScreen()
    {
        constexpr float curtainSeconds = 0.4f, openingSeconds = 0.3f;
        while (!hub().UIMgr || hub().ChangeUI || hub().isLoading) co_await nextFrame();
        co_await realSeconds(curtainSeconds);

        flushSave();
        SaveData::Instance()->setOpen(false); // until it is known whether the screen is made up
        const std::vector<Ref<Object>> opened = openScreen();
        co_await realSeconds(openingSeconds);
        if (hub().UIScene == UI_SCENE::UI_GAMEING || hub().UIScene == UI_SCENE::UI_OVER)
            world().kept().addChild("rehearsal").add<Rehearsal>();
        else {
            SaveData::Instance()->setOpen(true);
            flushSave();
        }

        for (const Ref<Object>& part : opened)
            while (part) co_await nextFrame();
        object().destroy();
    }

    std::vector<Ref<Object>> openScreen() const
    {
        const std::size_t before = uiRoot().children().size();
        previewScreen(*row);
        std::vector<Ref<Object>> opened;
        for (const auto& child : uiRoot().children() | std::views::drop(before)) opened.emplace_back(*child);
        return opened;
    }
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
    noteOpened(row);
    if (row.preview)
        row.preview();
    else if (row.scene)
        changeScreen(*row.scene);
    else if (row.open)
        openRow(row);
}

void previewAtStart(const TemplateRow& row)
{
    // A new player's lobby would give way to the tutorial, which comes at the next start instead.
    if (hub().SelectMode == MODE_ID::TUTORIAL) hub().setSelectMode(MODE_ID::NORMAL);
    World::current().kept().addChild("preview").add<StartPreview>().row = &row;
}

bool isPreviewing() { return World::current().kept().getBelow<StartPreview>(); }
