#include "engine/visuals.h"
#include "game/hud/BuffUIManager.h"
#include "game/hud/GameUIManager.h"
#include "game/run/GameMgr.h"
#include "game/stage/pets.h"
#include "tests/support/game_test.h"
#include "tests/support/sight.h"

// Whatever the climber owns, nothing lies on the panels at the sides of a run, or on his pet.
namespace {
struct Part
{
    std::string name;
    Box box;
};

class CrowdedRun : public testing::TestWithParam<const RunRules*>
{
protected:
    // Words, buttons, icons and signs, but no scenery.
    std::vector<Part> partsOf(std::initializer_list<const char*> layers)
    {
        std::vector<Part> parts;
        for (const char* layer : layers) {
            Object* root = game.find(layer);
            for (const Object* object : root ? shownObjects(*root) : std::vector<Object*>()) {
                const Visual* visual = object->get<Label>();
                if (!visual) visual = object->get<Sprite>();
                if (!visual || !visual->enabled() || object->alpha < 0.5f) continue;
                const Box box = boxOf(*object, visual->area());
                if (!box.isEmpty() && box.right - box.left < 640 && box.top - box.bottom < 200)
                    parts.push_back({object->parent()->name + "/" + object->name, box});
            }
        }
        return parts;
    }

    void look()
    {
        const std::vector<Part> others =
            partsOf({"gameTop", "coins", "elevatorOffers", "modeOver", "tutorialGuidePrefab"});
        for (const Part& panel : partsOf({"gameSide", "buffs"})) {
            EXPECT_TRUE(screenBox().contains(panel.box)) << panel.name << " leaves the screen";
            for (const Part& other : others)
                EXPECT_TRUE(panel.box.cutTo(other.box).grown(-5).isEmpty())
                    << panel.name << " and " << other.name;
        }
        const Object& pet = hub().GameManager->petMove->object();
        const Box body = boxOf(pet, pet.isShown() ? pet.get<Sprite>()->area() * 0.3f : Vec2{});
        for (const Object* object : shownObjects(game.world().stage()))
            if (const Label* label = object->get<Label>()) {
                EXPECT_TRUE(body.cutTo(boxOf(*object, label->area())).isEmpty())
                    << "the pet and " << label->text();
            }
    }

    SampleGame game{{.language = "ko", .time = noonOf(2023, 10, 28)}}; // when every run is offered
};

TEST_P(CrowdedRun, KeepsItsPartsApart)
{
    equipFully();
    // His team changes shape, but he doesn't.
    if (GetParam()->mode == MODE_ID::TEAM) hub().changeSelectCharacter(CHAR_ID::CHAR_SALESMAN);
    RunPlayer run(game, *GetParam());
    ASSERT_TRUE(run.enter()) << run.trouble;
    // As if it had a mission.
    if (GetParam()->elevators) hub().GameManager->gameUIManager->buffUIManager->downBuffUI();
    game.wait(2.5f); // what slides by has gone
    look();
    ASSERT_TRUE(run.climb(12)) << run.trouble;
    game.wait(0.8f); // whoever is chased gets out of sight
    look();
    if (GetParam()->lastBlock() < 0 || GetParam()->lastBlock() > 100) return;
    ASSERT_TRUE(run.climb()) << run.trouble;
    game.wait(0.4f); // the news of it
    look();
}

INSTANTIATE_TEST_SUITE_P(, CrowdedRun, testing::ValuesIn(allRules()), [](const auto& test) {
    std::string name = runName(*test.param);
    std::ranges::replace(name, '/', '_');
    return name;
});
}
