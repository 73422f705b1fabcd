#pragma once
#include "engine/object.h"

// The interface and the memory of one mode. It stays between runs of the same mode; `ready` resets every
// field.
class ModeHud : public Component
{
public:
    virtual void ready() {}                     // a run is set up
    virtual void begun() {}                     // its first step, once
    virtual void runFrame(float /*seconds*/) {} // from then on, not while paused or fallen
    virtual bool mayStep(bool /*turn*/) { return true; }
    virtual void step(bool /*turn*/) {}                  // after every step that counted
    virtual bool missed(bool /*turn*/) { return false; } // true: handled, the run goes on
    virtual void fallen() {}
    virtual bool mayRevive() { return true; }
    virtual void revived() {}
};
