#pragma once
#include "engine/layout.h"

class GameMgr;
class PlayerMove;
class StageMgr;

// What one mode does and shows; the facts about it are its RunRules row. It is made anew whenever the scene
// is set up for a run (GameMgr::updateGameManager), which is mostly while the lobby or a result is shown: it
// starts clean, and what has to outlast a run belongs to the hub or the profile. `layout` builds from the
// middle of the screen's upper edge downwards. The hooks come in the order in which they stand here.
class ModeHud : public Component
{
public:
    // --- The staircase. Blocks are added from here on through the whole run, some twenty ahead of the
    // climber.
    virtual void staircaseBegins() {}          // before its first block; again when only the map changes
    virtual void blockAdded(int /*number*/) {} // with picture and item; whether it is a turn isn't known yet
    virtual void turnAdded(int /*number*/) {}  // now it is: this one ends its run
    virtual void placeActors() {}              // the first blocks stand; the lobby shows who is placed now
    virtual void blockRemoved(int /*number*/) {} // far below; it takes the children of its object with it

    // --- The run
    virtual void ready() {} // the play screen stands as the rules say; move or hide more of it here
    virtual void begun() {} // the first step, once: not again after a revive
    virtual void runFrame(float /*seconds*/) {
    } // from then on; not while paused, fallen, or waiting after a revive

    // --- A press
    virtual bool mayStep(bool /*turn*/) { return true; }   // before anything counts; false: as if not pressed
    virtual bool isCaught(bool /*turn*/) { return false; } // true: the stair counts, but the climber falls
    virtual bool missed(bool /*turn*/) { return false; }   // a wrong press; true: handled, the run goes on
    virtual void goalReached() {}                          // on the last block; the run has stopped
    virtual void step(bool /*turn*/) {}                    // a right press, after the pick-up; also the last
    virtual int count() const { return 0; } // for Counter::Own; asked after `ready` and each press

    // --- The end
    virtual bool exhausted() { return false; } // playDropHpAction; true: handled, the run goes on
    virtual void fallen() {}                   // a fall starts; PlayerMove::continueType tells why
    virtual void fallSeen() {}                 // the climber sees it coming: the moment for records
    virtual bool sinks() { return false; }     // the stair is gone; true: instead of the common sound
    virtual bool ended() { return false; }     // fall or goal are over; true: no revive or result follows
    virtual bool mayRevive() { return true; }
    virtual void revived() {} // stands again with a full gauge, and waits for the next press

protected:
    static GameMgr& runMgr();
    static StageMgr& staircase();
    static PlayerMove& climber();

    // These go with the staircase. An actor stands in the world; the climber's order is 10, the pets' 7
    // and 8.
    static Object& addActor(std::string_view name, int order = 9);
    // A prop stands still before the backdrop and behind the stairs; {3.6, 6.4} is the middle of the screen.
    static Object& addProp(std::string_view name, Vec2 place);

    // These go with the interface, and have the middle of the screen as their origin.
    Layout behindButtons(); // over the world, under everything that the play screen shows: water, darkness
    Layout overButtons();   // cards and panels

    bool ticks(float seconds); // true twenty times a second: as often as a running clock is rewritten

private:
    float sinceTick = 0;
};

template <class Hud> ModeHud& makeHud(Object& parent) { return parent.addChild("modeUI").add<Hud>(); }

// That of the present run, if it is of this class: how a row's function reaches its mode.
ModeHud* runningHud();
template <class Hud> Hud* runningHud() { return dynamic_cast<Hud*>(runningHud()); }
