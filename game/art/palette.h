/*
 * Holds the named colours as a table that is complete at compile time, and two ways to look one
 * up. findRamp takes a name that may be known only at run time and can fail, while color takes a
 * name fixed in the code and turns a failure into a compile error. Both go through the same
 * search, so a new entry in the table is at once open to both.
 */
#pragma once
#include "engine/image.h"

#include <cstddef>
#include <string_view>

namespace art {
// The colours of the whole game. Every material has three tones, light towards yellow and dark towards
// violet, and a deep one for the lines inside a figure.
struct Ramp
{
    // The defaulted comparison goes through these four tones in turn, so two ramps are equal when
    // their colours are, wherever they were found.
    Color light, base, dark, line;
    friend constexpr bool operator==(const Ramp&, const Ramp&) = default;
};

// All four parameters have the same type, so tones in the wrong order still compile. They go from
// light to line, as in Ramp: "white" has 0xedf0f7 as its base because that comes second.
constexpr Ramp ramp(std::uint32_t light, std::uint32_t base, std::uint32_t dark, std::uint32_t line)
{
    return {rgb(light), rgb(base), rgb(dark), rgb(line)};
}

// One pixel of it surrounds every figure.
constexpr Color ink = rgb(0x2a1b2e);

struct NamedRamp
{
    // A view of a string literal, which lives as long as the program, so the entry owns nothing.
    std::string_view name;
    Ramp ramp;
};

// Don't count on the tones getting darker from left to right. The neon entries at the end have a
// dark tone that is far brighter than their base, such as 0x2fdcff beside 0x1c2260.
constexpr NamedRamp palette[] = {
    {"white", ramp(0xffffff, 0xedf0f7, 0xb7bddb, 0x75779f)},
    {"cream", ramp(0xfff8e4, 0xf6e4bd, 0xd8b288, 0x94664f)},
    {"silver", ramp(0xf2f8fb, 0xb9c9d6, 0x7f8fae, 0x4c5579)},
    {"steel", ramp(0xc4d4e0, 0x8497ad, 0x566286, 0x353a5c)},
    {"grey", ramp(0xc6cad6, 0x959bb0, 0x666a88, 0x423f5f)},
    {"coal", ramp(0x85839f, 0x545270, 0x3a3655, 0x25203c)},
    {"black", ramp(0x605e7c, 0x3c3953, 0x2a2540, 0x1c162d)},
    {"navy", ramp(0x5b7cc4, 0x364c94, 0x28326c, 0x1a1d46)},
    {"blue", ramp(0x74bcfa, 0x3c82e4, 0x2c58b8, 0x203881)},
    {"sky", ramp(0xbbf0ff, 0x70cbf5, 0x4394d3, 0x2a619c)},
    {"ice", ramp(0xf4feff, 0xc3eaf8, 0x86c2e6, 0x4d80b8)},
    {"teal", ramp(0x7eead8, 0x34b5ac, 0x237d8d, 0x1a506a)},
    {"mint", ramp(0xd3fbdf, 0x92e4ba, 0x57b29a, 0x327579)},
    {"green", ramp(0x9fe567, 0x4fb54c, 0x2e7f4b, 0x1f5544)},
    {"lime", ramp(0xe8f77d, 0xaddb3e, 0x6ca637, 0x427035)},
    {"forest", ramp(0x62a65a, 0x397345, 0x27503f, 0x183735)},
    {"olive", ramp(0xb5b45e, 0x7e8041, 0x565a38, 0x393c30)},
    {"yellow", ramp(0xfff7a3, 0xffdc40, 0xe5a32c, 0xa5642a)},
    {"gold", ramp(0xffec90, 0xf3b930, 0xc07b26, 0x7d441f)},
    {"orange", ramp(0xffc870, 0xf88f30, 0xcd5a28, 0x8c3626)},
    {"red", ramp(0xff8f78, 0xe33f40, 0xaa2845, 0x6c1939)},
    {"crimson", ramp(0xdb5c66, 0xae2b4b, 0x781c43, 0x4d1334)},
    {"pink", ramp(0xffd0e0, 0xfc8db8, 0xd25892, 0x91386d)},
    {"magenta", ramp(0xff94d2, 0xdd42a0, 0x9e2d86, 0x642065)},
    {"purple", ramp(0xc9a0f4, 0x8e58d0, 0x613b9e, 0x42286c)},
    {"lilac", ramp(0xebdaff, 0xc2a1ee, 0x8f6dc6, 0x5c458e)},
    {"brown", ramp(0xb97e50, 0x8b5535, 0x623932, 0x40242a)},
    {"wood", ramp(0xddab6c, 0xb37642, 0x804a31, 0x522e2b)},
    {"khaki", ramp(0xecd9a6, 0xcbad70, 0x997b51, 0x67503f)},
    {"stone", ramp(0xcdc8bd, 0x9d9892, 0x6f6872, 0x494356)},
    {"lava", ramp(0xffe07a, 0xff8a33, 0xd9402f, 0x75203a)},
    // Skins.
    {"fair", ramp(0xffecd6, 0xffd3ad, 0xe9a282, 0xab6258)},
    {"peach", ramp(0xffe0be, 0xf9c394, 0xda9169, 0x9c5849)},
    {"tan", ramp(0xf2ba88, 0xd8955d, 0xac6746, 0x6f3d38)},
    {"dusk", ramp(0xc48759, 0x985c3b, 0x6f3d33, 0x472629)},
    {"pale", ramp(0xfff7f0, 0xf1dedb, 0xccabbb, 0x876a87)},
    {"moss", ramp(0xc2e283, 0x86b454, 0x588240, 0x355436)},
    {"rot", ramp(0xc3cfa8, 0x93a68b, 0x657873, 0x434f58)},
    // Hair.
    {"blond", ramp(0xfff2ae, 0xf4cf60, 0xca9340, 0x875632)},
    {"ginger", ramp(0xfba862, 0xdb6c30, 0xa5452a, 0x6a2a2b)},
    {"dark", ramp(0x7b5a58, 0x4d3540, 0x352336, 0x241629)},
    {"raven", ramp(0x6b6d9d, 0x38385c, 0x282443, 0x1b162f)},
    // Dark, with a rim that glows.
    {"neon", ramp(0x9cfbff, 0x1c2260, 0x2fdcff, 0x1391cf)},
    {"neonpink", ramp(0xffb8f0, 0x3d1454, 0xff4fd0, 0xc02aa8)},
    {"neonlime", ramp(0xeaffa0, 0x143c3a, 0x8cf53a, 0x3cb53c)},
};

constexpr const Ramp* findRamp(std::string_view name)
{
    // The search stops at the first match, so a second entry with the same name would never be
    // found. The pointer leads into the table itself and stays valid for the whole run.
    for (const NamedRamp& entry : palette)
        if (entry.name == name) return &entry.ramp;
    // Callers at run time have to check for this null. In a constant expression it can't be
    // followed, and that is what stops the build for a wrong name in color().
    return nullptr;
}

// For painters that name a colour in code: color("red").base. A wrong name doesn't compile.
consteval Ramp color(std::string_view name) { return *findRamp(name); }
}
