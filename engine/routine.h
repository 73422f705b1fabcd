#pragma once
#include <coroutine>
#include <cstdint>
#include <exception>
#include <string_view>
#include <type_traits>

// What a routine can wait for.
struct Wait
{
    enum Kind : std::uint8_t { Time, RealTime, Frame, FixedStep, FrameEnd };
    Kind kind = Frame;
    float time = 0;
};
constexpr Wait seconds(float time) { return {Wait::Time, time}; }
constexpr Wait realSeconds(float time) { return {Wait::RealTime, time}; }
constexpr Wait nextFrame() { return {Wait::Frame, 0}; }
constexpr Wait nextFixedStep() { return {Wait::FixedStep, 0}; }
constexpr Wait frameEnd() { return {Wait::FrameEnd, 0}; }

// A member function that runs over many frames:
//
//     Routine Lamp::blink(int times)
//     {
//         while (times-- > 0) co_await seconds(0.2f);
//     }
//     ...
//     run(&Lamp::blink, 3);
struct Routine
{
    struct promise_type
    {
        Wait wait;
        std::exception_ptr error;
        Routine get_return_object() { return {std::coroutine_handle<promise_type>::from_promise(*this)}; }
        std::suspend_always initial_suspend() noexcept { return {}; }
        std::suspend_always final_suspend() noexcept { return {}; }
        std::suspend_always await_transform(Wait next)
        {
            wait = next;
            return {};
        }
        void return_void() {}
        void unhandled_exception() { error = std::current_exception(); }
    };
    std::coroutine_handle<promise_type> handle;
};

// A running routine or delay; stopping one that has ended does nothing.
struct Running
{
    std::uint64_t id = 0;
    explicit operator bool() const { return id != 0; }
};

// A routine outlives the call that starts it, so nothing may point back into the caller.
template <class A>
constexpr bool keepsItsValue =
    !std::is_reference_v<A> && !std::is_same_v<std::remove_cv_t<A>, std::string_view> &&
    !std::is_pointer_v<A>;
