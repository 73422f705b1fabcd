#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <stdexcept>
#include <type_traits>
#include <utility>

// Objects and components come and go while others remember them. Each has a slot whose generation changes
// when it goes; whoever remembers it keeps slot and generation and can tell.
struct Life
{
    std::uint32_t slot = 0, generation = 0;
    bool alive() const;
    friend bool operator==(Life, Life) = default;
};

class Living
{
public:
    Living(const Living&) = delete;
    Living& operator=(const Living&) = delete;
    Life life() const { return me; }

protected:
    Living();
    ~Living();

private:
    Life me;
};

struct EmptyRef : std::runtime_error
{
    EmptyRef() : std::runtime_error("used a reference whose object is gone") {}
};

// A reference that reads as empty once its object is gone. It needs only a forward declaration of T.
template <class T> class Ref
{
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : object(object)
    {
        if (object) life = object->life();
    }
    Ref(T& object) : Ref(&object) {}
    template <class U>
    requires std::is_convertible_v<U*, T*> &&(!std::is_same_v<U, T>)Ref(const Ref<U>& other)
        : Ref(static_cast<T*>(other.get()))
    {}

    explicit operator bool() const { return life.alive(); }
    T* get() const { return life.alive() ? object : nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const
    {
        if (!life.alive()) throw EmptyRef();
        return *object;
    }
    friend bool operator==(const Ref& a, const Ref& b) { return a.get() == b.get(); }

private:
    T* object = nullptr;
    Life life;
};

// A function that somebody runs later. It names its owner, whose life it needs: once the owner is gone, the
// call is dropped. Copies share the one function, so an answer that is taken can't be given twice.
//
//     clip->play("wave", {this, [this] { sitDown(); }});
template <class... A> class Callback
{
public:
    Callback() = default;
    template <class F>
    requires std::is_invocable_v<F&, A...> Callback(const Living* owner, F f)
        : work(std::make_shared<Work>(owner->life(), std::move(f)))
    {}

    explicit operator bool() const { return work && work->function && work->owner.alive(); }

    // For one answer: the function is taken first and run then, and never runs again.
    void answer(A... arguments) const
    {
        if (!work) return;
        const auto function = std::exchange(work->function, nullptr);
        if (function && work->owner.alive()) function(std::move(arguments)...);
    }

    // For events that come again and again.
    void notify(A... arguments) const
    {
        if (!*this) return;
        const auto kept = work;
        kept->function(std::move(arguments)...);
    }

private:
    struct Work
    {
        Life owner;
        std::function<void(A...)> function;
        Work(Life owner, std::function<void(A...)> function) : owner(owner), function(std::move(function)) {}
    };
    std::shared_ptr<Work> work;
};
