#include "game/episodes/zombie_city/street.h"

#include "engine/world.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace zombie_city {
namespace {

class EventZombieCharacterMove : public ClipPlayer
{
public:
    void initZombieCharacter(int look, float pace)
    {
        const bool isLeft = object().position.x >= 0;
        step = isLeft ? -pace : pace;
        object().scale.x = isLeft ? 1 : -1;
        play("event_zombie_" + std::to_string(look));
    }
    void frame() override
    {
        ClipPlayer::frame();
        object().position.x += step;
    }

private:
    float step = 0;
};

// A tap on the street makes the zombie groan who stands there. They pass each other and leave the screen, so
// they are no buttons.
void hearTaps(const Layout& street)
{
    Object& zombies = street.root();
    DragArea& area = street.group("taps", {0, 310}).root().add<DragArea>();
    area.area = {960, 200};
    area.onDrag = {&area, [&zombies](Drag touch) {
                       const auto isTouched = [&](const auto& child) {
                           return child->name == "zombie" && std::abs(child->position.x - touch.place.x) < 50;
                       };
                       if (touch.phase == Drag::Began && std::ranges::any_of(zombies.children(), isTouched))
                           playSound("sound_zombie2");
                   }};
}

template <class T> T deal(std::vector<T>& left)
{
    const auto drawn = left.begin() + World::current().random.range(0, static_cast<int>(left.size()));
    const T value = *drawn;
    left.erase(drawn);
    return value;
}

void keepWatch(ClipPlayer& survivor, std::string_view doing)
{
    const auto next = [&survivor, doing] {
        if (doing == "meal") return keepWatch(survivor, "eat");
        const int draw = World::current().random.range(0, 100);
        keepWatch(survivor, draw >= 80 ? "doze" : draw >= 60 ? "meal" : "idle");
    };
    survivor.play("event_zombie_businessman_" + std::string(doing), {&survivor, next});
}

}

void layoutStreet(const Layout& scene)
{
    scene.sprite("bg_zombiecity_street", {0, 510});
    scene.sprite("bg_zombiecity_bus", {-215, 272});
    ClipPlayer& survivor = scene.group("surviveCharacter", {-225, 385}).root().add<ClipPlayer>();
    survivor.object().scale = {-1, 1};
    keepWatch(survivor, "idle");

    const Layout street = scene.group("zombies");
    std::vector<float> paces{0.15f, 0.1f, 0.05f};
    std::vector<int> looks{1, 2, 3};
    for (const float y : {270.0f, 250.0f, 230.0f}) {
        const auto x = static_cast<float>(World::current().random.range(-200, 200));
        const int look = deal(looks);
        street.group("zombie", {x, y})
            .root()
            .add<EventZombieCharacterMove>()
            .initZombieCharacter(look, deal(paces));
    }
    hearTaps(street);
}

}
