#pragma once
#include "engine/object.h"

#include <string_view>
#include <vector>

class ClipPlayer;

// Something small above the stairs that is used again and again: an item that waits to be taken, a puff of
// dust.
class MemoryPoolObject : public Component
{
public:
    void created() override;
    void setUse(bool isUse); // a free one isn't drawn
    bool isUse() const { return _isUse; }
    void wait(std::string_view clip);                   // shows it until something else is asked for
    void playOnce(std::string_view clip);               // and is free again afterwards
    void kickAway(std::string_view clip, bool toRight); // spins off the stairs, and is free afterwards

private:
    Routine flyAway(bool toRight);

    Ref<ClipPlayer> anim;
    bool _isUse = false;
};

// Nearly every stair carries something, so such objects are kept instead of being made anew.
class MemoryPoolManager
{
public:
    void prepare(Object& parent, int count); // under this object, so many from the start
    MemoryPoolObject& getObject(Vec2 place, Vec2 scale);
    void resetObjectList(); // all are free, and what a long run needed on top goes

private:
    MemoryPoolObject& makeObject();

    Ref<Object> parent;
    std::vector<Ref<MemoryPoolObject>> objects;
    std::size_t prepared = 0;
};
