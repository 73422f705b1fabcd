#pragma once
#include "engine/object.h"

#include <string_view>

// Screens, popups and effects are addressed by the path of their template ("UI/pauseUIPrefab"). A template is
// the component that lays itself out; a row in a feature's record names it where only the path is known.
struct TemplateRow
{
    std::string_view path;
    Component& (*make)(Object& object);
};

template <class T> Component& makeTemplate(Object& object) { return object.add<T>(); }

// Where popups are opened: the object of the screen manager.
Object& uiRoot();

// A new object with the component that belongs to the path; nothing when no feature names it.
Component* instantiateByPath(std::string_view path, Object& parent);

// The component itself, laid out and shown, never nothing.
template <class T> T& instantiate(std::string_view path, Object& parent = uiRoot(), Vec2 at = {})
{
    return parent.addChild(std::string(path), at).template add<T>();
}
