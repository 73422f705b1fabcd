#pragma once
#include "engine/object.h"
#include "game/core/ids/modes.h"

#include <optional>
#include <string_view>

// What an opener may tell the screen that it opens.
struct Opening
{
    int id = 0;        // a tab, a level, a character: the row says what it means
    Callback<> closed; // answered when the screen closes
};

// Screens and popups are addressed by the path of their template ("UI/pauseUIPrefab"). A template is the
// component that lays itself out. Each has a row in its feature's record, so that other folders can open it
// without knowing its class, and so that `--open`, the sheets and the test of all screens find it.
//
//     {.name = "mission", .path = "UI/missionUIPrefab",
//      .open = [](Object& object, const Opening& with) {
//          object.add<MissionManager>().updateMissionPopup(MAIN_MISSION_TYPE{with.id});
//      }}
struct TemplateRow
{
    std::string_view name;         // for `--open`, such as "pet-shop"; empty: nothing to look at by itself
    std::string_view path;         // empty: another state of a screen, or one that only its own folder opens
    std::optional<UI_SCENE> scene; // `changeScreen` to this opens it
    void (*open)(Object& object, const Opening& with) = nullptr; // adds the component and initialises it

    // Opens it by its name, where `open` alone won't do. That happens on the player's own profile: it grants
    // and changes nothing.
    void (*preview)() = nullptr;
    // Fills a throw-away profile before that, so that sheets and tests see the screen as it is in use.
    void (*sample)() = nullptr;
    bool staysOnBack = false;  // the back key doesn't close it
    bool changesDaily = false; // it shows something of the day, and opens anew when another one begins
};

// The `open` of a component that needs no initialising.
template <class T> void addTemplate(Object& object, const Opening& with)
{
    [[maybe_unused]] T& made = object.add<T>();
    if constexpr (requires { made.closed = with.closed; }) made.closed = with.closed;
}

template <class Method> struct ClassOf;
template <class T> struct ClassOf<void (T::*)()>
{
    using Type = T;
};

// The `open` of one that a method of its own initialises: `openBy<&HelloPopup::showPopup>`. An inherited
// method would name the base class.
template <auto initialise> void openBy(Object& object, const Opening& with)
{
    auto& made = object.add<typename ClassOf<decltype(initialise)>::Type>();
    if constexpr (requires { made.closed = with.closed; })
        if (with.closed) made.closed = with.closed;
    (made.*initialise)();
}

// Where popups are opened: the object of the screen manager.
Object& uiRoot();

// The component itself, laid out and shown, never nothing.
template <class T> T& instantiate(std::string_view path, Object& parent = uiRoot(), Vec2 at = {})
{
    return parent.addChild(std::string(path), at).template add<T>();
}

// Opens what the row describes, whether or not it has a path.
Object& openRow(const TemplateRow& row, const Opening& with = {}, Object& parent = uiRoot());

// Paths are compared without case. One that no feature names is an error: nothing opens, and `closed` is
// answered at once.
Ref<Object> openTemplate(std::string_view path, const Opening& with = {}, Object& parent = uiRoot());
bool hasTemplate(std::string_view path);

// The `show` of a run's own result that is a template: `.result = {.show = showTemplate<resultPath>}`.
template <const std::string_view& path> void showTemplate(Object& parent) { openTemplate(path, {}, parent); }

// Opens the screen of a scene that a feature brings, unless it is open already; false when there is none.
bool openScene(UI_SCENE scene);
