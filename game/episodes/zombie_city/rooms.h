#pragma once
#include "game/episodes/zombie_city/rules.h"
#include "game/kit/widgets.h"

namespace zombie_city {

class EventZombieManager;

// A room of the shelter. It shows the profile, and is built anew when that has changed much.
class ShelterRoom : public Component
{
public:
    void initRoom(EventZombieManager& city, Object& layer); // its buttons go on that layer

protected:
    virtual void layoutRoom(const Layout& scene, const Layout& ui) = 0;
    void refresh();

    bool isBlocked() const; // no button of the room answers
    void layoutShell(const Layout& scene, std::string_view wall, std::string_view floor);
    void addHint(const Layout& ui, std::string_view words);
    void addArrow(const Layout& ui, EVENT_ZOMBIE_ROOM_ID to, bool isLeft);
    void addGetButton(const Layout& ui, Vec2 at, const Reward& reward); // "get": closes the hub

    Ref<EventZombieManager> shelter;
    Ref<Object> effects;         // over the room; they outlast a refresh
    bool isRunAnimation = false; // blocks this room, but not the hub

private:
    void playLightAnimation();

    Ref<Object> uiLayer, shownScene, shownUI;
    Ref<ClipPlayer> light;
};

// Ten pieces of furniture are repaired with wood, one after the other.
class EventZombieMainRoom : public ShelterRoom
{
    void layoutRoom(const Layout& scene, const Layout& ui) override;
    void layoutFurniture(const Layout& scene);
    void layoutMarker(const Layout& ui, const Repair& next);
    void onSelectRapairButton();
    void completeRepairAnimation(const Repair& done);

    Ref<Object> repairPanel;
};

// The nurse and the boy from the cabinet are fed, a meal at a press.
class EventZombieLeftRoom : public ShelterRoom
{
    struct Seat
    {
        Ref<Object> figure, foodButton;
        Ref<CountGauge> gauge;
    };

    void layoutRoom(const Layout& scene, const Layout& ui) override;
    void layoutTins();
    void layoutSurvivor(const Layout& scene, const Layout& ui, const Survivor& survivor);
    Survivor::Meal serve(const Survivor& survivor);
    void onSelectNurseFoodButton();
    void onSelectBoyFoodButton();
    void onSelectCabinetOpenButton();
    void blockFor(float length);
    Seat& seatOf(const Survivor& survivor) { return seats[survivor.name == boy.name]; }

    Seat seats[2];
    Ref<Object> shelf, tins;
    Ref<ClipPlayer> cabinetDoor;
    int cabinetOpenCount = 0;
};

// The bodybuilder and the dog take three doses each.
class EventZombieRightRoom : public ShelterRoom
{
    void layoutRoom(const Layout& scene, const Layout& ui) override;
    void layoutPatient(const Layout& scene, const Layout& ui, const Patient& patient, float x);
    void onSelectPillButton(const Patient& patient, float x);

    std::vector<Ref<Button>> pillButtons;
};

}
