#include "game/core/singleton.h"
#include <cstdlib>
#include <cxxabi.h>
#include <memory>

std::string singletonName(const std::type_info& type)
{
    const std::unique_ptr<char, decltype(&std::free)> text(
        abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), &std::free);
    std::string name = text ? text.get() : type.name();
    // A class inside another one is written with a plus sign between them.
    for (std::size_t at; (at = name.find("::")) != name.npos;)
        name = name.substr(0, at) + '+' + name.substr(at + 2);
    return name;
}
