#pragma once
#include "engine/log.h"
#include "engine/world.h"
#include <string>
#include <typeinfo>

// The name of a type as the scene and the log show it.
std::string singletonName(const std::type_info& type);

// The base of every component of which the game has exactly one: `GameData::Instance()` gives it from
// anywhere and makes it when it is first asked for. It is known before its `created` step runs, so what that
// step calls may ask for it again. Once it has been destroyed it is gone for this game, and `Instance` gives
// nothing; a new World starts with none.
template <class T> class Singleton : public Component
{
public:
    static T* Instance()
    {
        if (held) return static_cast<T*>(held);
        if (!World::exists() || (isGone && home == World::current().kept().life())) {
            logNote("[Singleton] Instance '" + singletonName(typeid(T)) +
                    "' already destroyed on application quit. Won't create again - returning null.");
            return nullptr;
        }
        if constexpr (requires { T::prepare(); }) {
            T::prepare();
            if (held) return static_cast<T*>(held);
        }
        return &World::current().kept().addChild("(singleton) " + singletonName(typeid(T))).template add<T>();
    }

protected:
    Singleton()
    {
        if (held) {
            logError(
                "[Singleton] Something went really wrong  - there should never be more than 1 singleton! "
                "Reopenning the scene might fix it.");
            return;
        }
        held = this;
        home = World::current().kept().life();
        isGone = false;
    }

    ~Singleton()
    {
        if (held == this) held = nullptr;
        isGone = true;
    }

private:
    static inline Singleton* held = nullptr;
    static inline Life home; // tells the game in which it lives or lived
    static inline bool isGone = false;
};
