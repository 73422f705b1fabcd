/*
 * Keeps a stock of animated objects for reuse. getObject hands out a free one, and wait, playOnce
 * or kickAway puts it to use; the last two give it back by themselves when the clip or the flight
 * ends.
 */
#include "game/stage/MemoryPool.h"

#include "engine/clip_player.h"
#include "game/stage/flights.h"

#include <algorithm>

void MemoryPoolObject::created()
{
    anim = object().add<ClipPlayer>();
    object().setActive(false);
}

void MemoryPoolObject::setUse(bool isUse)
{
    _isUse = isUse;
    object().setActive(isUse);
    if (!isUse) anim->stop();
}

void MemoryPoolObject::wait(std::string_view clip)
{
    setUse(true);
    anim->play(clip);
}

void MemoryPoolObject::playOnce(std::string_view clip)
{
    setUse(true);
    anim->play(clip, {this, [this] { setUse(false); }});
}

void MemoryPoolObject::kickAway(std::string_view clip, bool toRight)
{
    wait(clip);
    run(&MemoryPoolObject::flyAway, toRight);
}

Routine MemoryPoolObject::flyAway(bool toRight)
{
    // Moves once per fixed step until the flight reports its end.
    for (Kicked flight{toRight}; flight.move(object());) co_await nextFixedStep();
    setUse(false);
}

void MemoryPoolManager::prepare(Object& newParent, int count)
{
    parent = newParent;
    objects.clear();
    prepared = static_cast<std::size_t>(count);
    while (objects.size() < prepared) makeObject();
}

MemoryPoolObject& MemoryPoolManager::makeObject()
{
    MemoryPoolObject& made = parent->addChild("pooled").add<MemoryPoolObject>();
    objects.emplace_back(made);
    return made;
}

MemoryPoolObject& MemoryPoolManager::getObject(Vec2 place, Vec2 scale)
{
    // The object found isn't marked as used yet, so it must be started before the next call, which
    // could otherwise return the same one. When none is free the stock grows.
    const auto free = std::ranges::find_if(objects, [](const auto& object) { return !object->isUse(); });
    MemoryPoolObject& found = free == objects.end() ? makeObject() : **free;
    found.object().position = place;
    found.object().scale = scale;
    found.object().rotation = 0;
    return found;
}

void MemoryPoolManager::resetObjectList()
{
    // With 8 prepared and 11 made, the last 3 are destroyed and the other 8 set free.
    for (; objects.size() > prepared; objects.pop_back()) objects.back()->object().destroy();
    for (const auto& object : objects) object->setUse(false);
}
