#pragma once
#include "engine/object.h"

// The interface and the memory of one mode. It stays between runs of the same mode; `ready` resets every
// field.
class ModeHud : public Component
{
public:
    virtual void ready() {} // a run is set up
    virtual void begun() {} // its first step, once
    virtual void runFrame(float seconds)
    {
        (void)seconds;
    } // from the first step on, not while paused or fallen
    virtual bool mayStep(bool turn)
    {
        (void)turn;
        return true;
    }
    virtual void step(bool turn) { (void)turn; } // after every step that counted
    virtual bool missed(bool turn)
    {
        (void)turn;
        return false;
    } // true: handled, the run goes on
    virtual void fallen() {}
    virtual bool mayRevive() { return true; }
    virtual void revived() {}
};
