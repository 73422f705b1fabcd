#pragma once
#include "game/core/ids/profile_keys.h"
#include "game/platform/AnalyticsEventManager.h"

#include <optional>
#include <string_view>
#include <vector>

class Layout;

// Where a button can stand. The first five are places of the lobby.
enum class Menu {
    Lobby, // the bar along the bottom
    BesidePlay,
    LeftRail,
    RightRail,
    Corner,
    SubMenu,
    SpecialMenu,
    NewsMenu, // offers, and then seasonal events (`since`)
    EventMenu,
    Result,
};

// The buttons that the game is designed for. menus/entries.cpp gives each its places, picture, caption, touch
// event and lock, and the rules for showing it and its badges as far as the profile can tell them. It appears
// as soon as a feature has a row for it:
//
//     {.entry = Entry::pets, .open = [] { changeScreen(UI_SCENE::UI_PET_SHOP); }}
//     {.entry = Entry::pass, .isNotice = hasPassReward, .path = "DuzazidePass/DuzazidePassPopupPrefab"}
//
//     Lobby        characters, pets, maps, missions, subMenu
//     BesidePlay   modes, online
//     LeftRail     shop, freeGems, attendance, pass, titles, eventMenu, newsMenu
//     RightRail    specialMenu, today, adventure, dungeon, sets, starWar, storeEvent
//     Corner       status, ranking, share
//     SubMenu      characterMissions, gacha, dungeon, room, buttonSkins, stairsSkins, notice, creators
//     SpecialMenu  world, episodes, dungeon, characterMissions
//     NewsMenu     update, goods, teamFight
//     Result       characters, pets, maps, missions, modes, online, subMenu, settings
enum class Entry {
    other, // its row tells everything
    characters,
    pets,
    maps,
    missions,
    subMenu,
    modes,
    online,
    shop,
    freeGems,
    attendance,
    pass,
    titles,
    eventMenu,
    newsMenu,
    specialMenu,
    today,
    adventure,
    dungeon,
    sets,
    starWar,
    storeEvent,
    status,
    ranking,
    share,
    settings,
    characterMissions,
    gacha,
    room,
    buttonSkins,
    stairsSkins,
    notice,
    creators,
    world,
    episodes,
    update,
    goods,
    teamFight,
};

// A locked button is grey and doesn't open.
struct MenuLock
{
    bool (*isLocked)() = nullptr;
    void (*tell)() = nullptr; // answers a press with what is missing
    // Where there is room, a gauge shows how far the player is.
    int (*current)() = nullptr;
    int goal = 0;
    const char *korean = "", *english = ""; // what is counted
};

// A button that leads to a feature. Those of one menu stand in the order of their numbers.
struct MenuRow
{
    Entry entry = Entry::other;
    Menu menu = Menu::Lobby;
    int order = 0;
    std::string_view name; // of the button, for tests and the robot
    std::string_view picture;
    std::string_view korean, english; // caption

    // What a feature sets here holds instead of the rule of its entry.
    bool (*isShown)() = nullptr;  // unset: always
    bool (*isNew)() = nullptr;    // the badge of something new
    bool (*isNotice)() = nullptr; // the badge of something to fetch; it goes before the other
    bool (*isLively)() = nullptr; // its picture moves
    bool (*isReady)() = nullptr;  // otherwise a press does nothing

    void (*open)() = nullptr;
    std::string_view path; // of the template that it opens, instead of `open`
    // Builds once in the button's place, which is some 100 units wide and high: over the button, or, without
    // `open` and `path`, a button of the feature's own.
    void (*build)(const Layout& place) = nullptr;

    std::optional<ANALYTICS_EVENT_TOUCH_ID> touch; // sent after opening
    const MenuLock* lock = nullptr;
    std::optional<ONOFF_ID> seen; // it is new until its first press, which stores this flag
    bool blinks = false;
    bool isClip = false;         // its picture plays
    std::optional<Menu> leadsTo; // it is shown while a button there is, and wears their badges
};

// The place of a seasonal event in the news menu, where the youngest comes first: `.order = since(2023, 10)`.
constexpr int since(int year, int month) { return 10 + (2030 - year) * 12 + 12 - month; }
constexpr int yearOf(int order) { return 2030 - (order - 10) / 12; }

enum class Badge { None, New, Notice };

std::vector<const MenuRow*> menuRows(Menu menu);
std::vector<const MenuRow*> shownRows(Menu menu);
const MenuRow& designedRow(Entry entry);

const char* captionOf(const MenuRow& row);
bool isShown(const MenuRow& row);
bool isLocked(const MenuRow& row);
Badge badgeOf(const MenuRow& row);
void press(const MenuRow& row);

// For shortcuts from other screens: opens and reports as the button does, locked or not.
void openEntry(Entry entry);
bool hasEntry(Entry entry);

// Buttons, locks and badges look at their rules again. They do so by themselves when they are shown and when
// a popup opens or closes.
void refreshMenus();
int menuRefreshes(); // how often that was asked for
