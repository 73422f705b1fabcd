#include "tests/support/screen_check.h"

#include "engine/assets.h"
#include "engine/canvas.h"
#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/kit/named_screens.h"
#include "tests/support/layout_check.h"
#include "tests/support/sample_game.h"
#include "tests/support/sight.h"

#include <map>

namespace {
struct WindowShape
{
    std::string_view name;
    int width, height;
};
constexpr WindowShape extremeShapes[] = {{"3:4", 960, 1280}, {"9:20", 720, 1600}};

// Asks for every picture that drawing would.
class DryCanvas : public Canvas
{
public:
    void picture(std::string_view name, const Place&, const PictureLook&) override
    {
        World::current().assets().sprite(name);
    }
    void text(std::string_view, const TextStyle&, Vec2, const Place&, Color) override {}
    void rectangle(Vec2, Color, const Place&) override {}
    void rays(Vec2, Color, const Place&) override {}
    void clip(Vec2, const Place&) override {}
    void unclip() override {}
};

std::set<std::string> artComplaints(World& world)
{
    DryCanvas canvas;
    for (Object* root : {&world.backdrop(), &world.stage(), &world.screen()}) drawObjects(*root, canvas);
    std::set<std::string> complaints;
    for (const Makeshift& art : world.assets().takeMakeshifts())
        if (art.kind != "sound")
            complaints.insert(std::string(art.kind) + " '" + art.name + "' is " +
                              (art.origin == Origin::Guessed ? "guessed from its name" : "a plain figure"));
    return complaints;
}

void showSample(SampleGame& game, const TemplateRow& row)
{
    equipFully();
    if (row.sample) row.sample();
    previewScreen(row);
    game.wait(1.2f);
}

// What only flies by, or pulses, isn't wrong at every look.
std::set<std::string> lastingComplaints(SampleGame& game)
{
    std::set<std::string> lasting = layoutComplaints();
    for (int look = 0; look < 3 && !lasting.empty(); ++look) {
        game.wait(0.7f);
        const std::set<std::string> now = layoutComplaints();
        std::erase_if(lasting, [&](const std::string& complaint) { return !now.contains(complaint); });
    }
    return lasting;
}

// It may be busy for a while, or have pages or popups of its own that go first.
bool closesOnBack(SampleGame& game, const Ref<Object>& popup)
{
    for (int presses = 0; presses < 30; ++presses) {
        game.back();
        if (!popup || !popup->isShown()) return true;
    }
    return false;
}

std::set<std::string> complaintsAbout(const TemplateRow& row, SampleGame& game)
{
    if (!row.preview && !row.open && !row.scene) return {"its row has nothing that opens it"};
    const std::set<std::string> ofLobby = artComplaints(game.world());
    showSample(game, row);
    std::set<std::string> complaints = artComplaints(game.world());
    // The lobby answers for its own pictures, or one of them would fail every screen.
    if (row.name == "lobby")
        complaints.insert(ofLobby.begin(), ofLobby.end());
    else
        std::erase_if(complaints, [&](const std::string& complaint) { return ofLobby.contains(complaint); });
    complaints.merge(lastingComplaints(game));
    if (Object* popup = topPopup(); popup && !row.staysOnBack && !closesOnBack(game, popup))
        complaints.insert("the back key doesn't close it, and its row doesn't say staysOnBack");
    return complaints;
}
}

std::vector<std::string> checkScreen(const TemplateRow& row, const std::string& language,
                                     const std::function<void(World&)>& look)
{
    const int errorsBefore = loggedErrors();
    std::map<std::string, std::string> shapesOf;
    for (const WindowShape& shape : extremeShapes) {
        SampleGame game({.language = language, .width = shape.width, .height = shape.height});
        for (const std::string& complaint : complaintsAbout(row, game))
            shapesOf[complaint] += (shapesOf[complaint].empty() ? "" : ", ") + std::string(shape.name);
    }
    if (look) {
        SampleGame game({.language = language});
        showSample(game, row);
        look(game.world());
    }
    std::vector<std::string> complaints;
    for (const auto& [complaint, shapes] : shapesOf) complaints.push_back(complaint + " (" + shapes + ")");
    if (loggedErrors() > errorsBefore) complaints.emplace_back("an error was logged");
    return complaints;
}
