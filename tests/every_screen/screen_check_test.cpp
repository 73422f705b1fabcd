#include "game/kit/Popup.h"
#include "game/kit/look.h"
#include "game/run/GameMgr.h"
#include "tests/support/game_test.h"
#include "tests/support/screen_check.h"
#include "tests/support/sight.h"

namespace {
struct Fault
{
    std::string_view complaint; // a part of it; empty: nothing is wrong
    void (*build)(const Layout& window);
};

void plainButton(const Layout& window, Vec2 at)
{
    window.button(Kit::buttonGreen, at, [] {}, {.size = {200, 100}, .name = "plain"});
}

constexpr Fault faults[] = {
    {"is a plain figure", [](const Layout& window) { window.sprite("zzqx", {}); }},
    {"is shrunk to",
     [](const Layout& window) {
         window.label("Far too many words", {}, {.room = {60, 30}});
     }},
    {"overlaps label \"Two\"",
     [](const Layout& window) {
         window.label("One", {});
         window.label("Two", {20, 10});
     }},
    {"overlaps button",
     [](const Layout& window) {
         plainButton(window, {});
         plainButton(window, {160, 0});
     }},
    {"leaves panel",
     [](const Layout& window) {
         window.label("Words that run on", {220, 0});
     }},
    {"leaves the screen (9:20)",
     [](const Layout& window) {
         plainButton(window, {330, -450});
     }},
    {"can't be touched",
     [](const Layout& window) {
         plainButton(window, {});
         window.window(Kit::windowList, {300, 200});
     }},
    {"back key", [](const Layout& window) { window.root().getAbove<Popup>()->setBusy(true); }},
    {"",
     [](const Layout& window) {
         Ref<ScrollView> scroll;
         const Layout list = window.scroll(scroll, {}, {400, 300});
         for (int row = 0; row < 20; ++row) plainButton(list, {0, -60 - 110 * static_cast<float>(row)});
     }},
};

const Fault* builtFault = nullptr;

struct FaultyPopup : Popup
{
    void layout(Layout& ui) override { builtFault->build(titledWindow(ui, {600, 600}, "Faults")); }
};

TEST(ScreenCheck, NamesEachFaultAndNothingElse)
{
    for (const Fault& fault : faults) {
        builtFault = &fault;
        const auto complaints = checkScreen({.name = "faulty", .open = addTemplate<FaultyPopup>}, "en");
        const std::string all = testing::PrintToString(complaints);
        ASSERT_EQ(complaints.size(), fault.complaint.empty() ? 0u : 1u) << fault.complaint << ": " << all;
        for (const std::string& complaint : complaints)
            EXPECT_NE(complaint.find(fault.complaint), std::string::npos) << complaint;
    }
}

class ScreenChange : public GameTest
{};

TEST_F(ScreenChange, TheLobbyTakesNoTouchAfterPlay)
{
    ASSERT_TRUE(tap("play") && tap("settings"));
    wait(0.5f);
    EXPECT_FALSE(topPopup());
    EXPECT_TRUE(climb(3));
}
}
