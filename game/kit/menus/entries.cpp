#include "game/kit/menus/entries.h"

#include "game/core/GameData.h"
#include "game/kit/menus/button_locks.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
using Touch = ANALYTICS_EVENT_TOUCH_ID;
using Condition = BUTTON_UNLOCK_CONDITION_ID;

// Outside Korea a new player earns some buttons by climbing.
template <ONOFF_ID flag> bool isUnlocked() { return !hub().isNewGlobalVersion || user().getOnOff(flag); }
template <ONOFF_ID flag> bool isUnseen() { return !user().getOnOff(flag); }
template <ONOFF_ID flag> bool isUnseenAfterFirstGame() { return !hub().isFirstGame && isUnseen<flag>(); }

bool isDungeonOpen() { return hub().isActiveDungeon(); }

// A banner has told of it, and its reward is still to be fetched, which only the Korean version offers.
bool hasAnnouncedTitle()
{
    if (!isKorean()) return false;
    for (const auto& [charID, keys] : hub().completeCharacterTitleDic)
        for (const std::string& key : keys)
            if (!user().getCharTitleReward(charID, key)) return true;
    return false;
}

constexpr MenuLock modesLock{.isLocked =
                                 [] {
                                     return !user().getOnOff(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MODE) &&
                                            !user().iconDictionary.get(ICON_ID::UNLOCK_MODE);
                                 },
                             .tell = [] { showButtonUnlockCondition(Condition::total5000); }};
constexpr MenuLock missionsLock{
    .isLocked = [] { return !isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_MISSION>(); },
    .tell = [] { showButtonUnlockCondition(Condition::best100); }};
constexpr MenuLock onlineLock{.isLocked = [] { return !isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_PVP>(); },
                              .tell = [] { showButtonUnlockCondition(Condition::best200); }};
constexpr MenuLock characterMissionsLock{
    .isLocked = [] { return user().BestScore < GameData::UNLOCK_CHARMISSION_SCORE; },
    .current = [] { return user().BestScore; },
    .goal = GameData::UNLOCK_CHARMISSION_SCORE,
    .korean = "최고 기록",
    .english = "Best score"};
constexpr MenuLock gachaLock{
    .isLocked = [] { return user().getHaveCharacterAmount() < GameData::GACHA_UNLOCK_CHARACTER; },
    .tell = [] { showLockPopup(POPUP_LOCK_TYPE::GACHA); },
    .current = [] { return user().getHaveCharacterAmount(); },
    .goal = GameData::GACHA_UNLOCK_CHARACTER,
    .korean = "보유 캐릭터",
    .english = "Characters"};

// clang-format off
// Each with its first place. Within a menu they stand in this order.
constexpr MenuRow entries[] = {
    {.entry = Entry::characters, .menu = Menu::Lobby, .name = "Characters", .picture = "menu_characters",
     .korean = "캐릭터", .english = "Characters", .isNew = [] { return user().getIsNewCharacter() || hub().getIsNewCustomShop(); },
     .isNotice = [] { return hasRandomCharacterReward() || hasAnnouncedTitle(); }, .touch = Touch::characters_shop},
    {.entry = Entry::pets, .menu = Menu::Lobby, .name = "pets", .picture = "menu_pets",
     .korean = "펫", .english = "Pets", .isNotice = hasRandomPetReward, .touch = Touch::pet_shop},
    {.entry = Entry::maps, .menu = Menu::Lobby, .name = "Maps", .picture = "menu_maps",
     .korean = "배경", .english = "Maps", .touch = Touch::map_shop},
    {.entry = Entry::missions, .menu = Menu::Lobby, .name = "missions", .picture = "menu_missions",
     .korean = "미션", .english = "Missions", .isNew = [] { return user().getOnOff(ONOFF_ID::DAILY_NEW); },
     .isNotice = [] { return hub().isActiveMission && user().hasCompleteMission(); },
     .isReady = [] { return hub().isActiveMission; }, .touch = Touch::mission, .lock = &missionsLock},
    {.entry = Entry::subMenu, .menu = Menu::Lobby, .name = "subMenu", .picture = "menu_more",
     .korean = "메뉴", .english = "Menu", .touch = Touch::submenu, .leadsTo = Menu::SubMenu},

    {.entry = Entry::modes, .menu = Menu::BesidePlay, .name = "modes", .picture = "menu_modes",
     .korean = "모드", .english = "Modes", .touch = Touch::mode, .lock = &modesLock},
    {.entry = Entry::online, .menu = Menu::BesidePlay, .name = "online", .picture = "menu_online",
     .korean = "대전", .english = "Versus", .touch = Touch::pvp, .lock = &onlineLock},

    {.entry = Entry::shop, .menu = Menu::LeftRail, .name = "shop", .picture = "menu_shop",
     .korean = "상점", .english = "Shop", .isNew = isUnseenAfterFirstGame<ONOFF_ID::IS_NEW_SHOP>, .blinks = true},
    {.entry = Entry::freeGems, .menu = Menu::LeftRail, .name = "freeGems", .picture = "menu_free",
     .korean = "무료", .english = "Free"},
    {.entry = Entry::attendance, .menu = Menu::LeftRail, .name = "attendance", .picture = "menu_attendance",
     .korean = "출석", .english = "Daily"},
    {.entry = Entry::pass, .menu = Menu::LeftRail, .name = "pass", .picture = "menu_pass",
     .korean = "패스", .english = "Pass"},
    {.entry = Entry::titles, .menu = Menu::LeftRail, .name = "titles", .picture = "menu_titles",
     .korean = "칭호", .english = "Titles", .isShown = [] { return user().BestScore >= 100 && isKorean(); },
     .isNotice = isUnseen<ONOFF_ID::IS_NEW_TITLE_BUFF>},
    {.entry = Entry::eventMenu, .menu = Menu::LeftRail, .name = "eventMenu", .picture = "menu_events",
     .korean = "이벤트", .english = "Events", .isShown = isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_GIFTEVENT>,
     .leadsTo = Menu::EventMenu},
    {.entry = Entry::newsMenu, .menu = Menu::LeftRail, .name = "newsMenu", .picture = "menu_news",
     .korean = "소식", .english = "News", .leadsTo = Menu::NewsMenu},

    {.entry = Entry::specialMenu, .menu = Menu::RightRail, .name = "specialMenu", .picture = "menu_special",
     .korean = "스페셜", .english = "Special", .isShown = isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL>,
     .leadsTo = Menu::SpecialMenu},
    {.entry = Entry::today, .menu = Menu::RightRail, .name = "today", .picture = "menu_today",
     .korean = "오늘", .english = "Today", .isShown = [] { return hub().contentsSetnum != 0; }},
    {.entry = Entry::adventure, .menu = Menu::RightRail, .name = "adventure", .picture = "menu_adventure",
     .korean = "모험", .english = "Adventure"},
    {.entry = Entry::dungeon, .menu = Menu::RightRail, .name = "dungeon", .picture = "menu_dungeon",
     .korean = "던전", .english = "Dungeon", .isNew = [] { return hub().isNewDungeon; },
     .isLively = isDungeonOpen, .touch = Touch::weekly_dungeon},
    {.entry = Entry::sets, .menu = Menu::RightRail, .name = "sets", .picture = "menu_sets",
     .korean = "콜렉션", .english = "Sets", .isShown = isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SETCOLLECTION>,
     .isNew = isUnseen<ONOFF_ID::IS_NEW_SETCOLLECTION>},
    {.entry = Entry::starWar, .menu = Menu::RightRail, .name = "starWar", .picture = "menu_starwar",
     .korean = "별빛 전쟁", .english = "Starlight", .isShown = isUnlocked<ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL>},
    {.entry = Entry::storeEvent, .menu = Menu::RightRail, .name = "storeEvent", .picture = "menu_arcade",
     .korean = "보물섬", .english = "Treasure", .isShown = [] { return hub().isGooglePlayPC; }},

    {.entry = Entry::status, .menu = Menu::Corner, .name = "status", .picture = "menu_status",
     .korean = "내 정보", .english = "Status", .isNotice = isUnseenAfterFirstGame<ONOFF_ID::IS_NEW_STATUS>},
    {.entry = Entry::ranking, .menu = Menu::Corner, .name = "ranking", .picture = "menu_ranking",
     .korean = "랭킹", .english = "Ranking"},
    {.entry = Entry::share, .menu = Menu::Corner, .name = "share", .picture = "menu_share",
     .korean = "공유", .english = "Share"},
    {.entry = Entry::settings, .menu = Menu::Result, .order = 8, .name = "settings", .picture = "menu_settings",
     .korean = "설정", .english = "Settings", .touch = Touch::setting},

    {.entry = Entry::characterMissions, .menu = Menu::SubMenu, .order = 1, .name = "characterMissions",
     .picture = "menu_mask", .korean = "캐릭터 미션", .english = "Character Mission",
     .isNotice = [] { return hub().isNewCharmission(); }, .touch = Touch::random_mission,
     .lock = &characterMissionsLock},
    {.entry = Entry::gacha, .menu = Menu::SubMenu, .order = 2, .name = "gacha", .picture = "menu_gacha",
     .korean = "아이템 뽑기", .english = "Item Gacha", .touch = Touch::item_gacha, .lock = &gachaLock},
    {.entry = Entry::room, .menu = Menu::SubMenu, .order = 4, .name = "room", .picture = "menu_room",
     .korean = "마이 홈", .english = "My Room", .touch = Touch::home},
    {.entry = Entry::buttonSkins, .menu = Menu::SubMenu, .order = 5, .name = "buttonSkins",
     .picture = "menu_buttons", .korean = "버튼 스킨", .english = "Button Skins", .touch = Touch::button_shop},
    {.entry = Entry::stairsSkins, .menu = Menu::SubMenu, .order = 6, .name = "stairsSkins",
     .picture = "menu_stairs", .korean = "계단 스킨", .english = "Stair Skins", .touch = Touch::rizudo_shop},
    {.entry = Entry::notice, .menu = Menu::SubMenu, .order = 7, .name = "notice", .picture = "menu_notice",
     .korean = "공지사항", .english = "Notice", .isShown = isKorean,
     .isNotice = isUnseenAfterFirstGame<ONOFF_ID::IS_NEW_NOTICE>},
    {.entry = Entry::creators, .menu = Menu::SubMenu, .order = 8, .name = "creators", .picture = "menu_creators",
     .korean = "크리에이터", .english = "Creators", .isShown = isKorean},

    {.entry = Entry::world, .menu = Menu::SpecialMenu, .order = 1, .name = "world", .picture = "menu_world",
     .korean = "세계 여행", .english = "World Tour", .isNew = isUnseen<ONOFF_ID::IS_NEW_WORLD>, .isClip = true},
    {.entry = Entry::episodes, .menu = Menu::SpecialMenu, .order = 2, .name = "episodes",
     .picture = "menu_episodes", .korean = "에피소드", .english = "Episodes"},

    {.entry = Entry::update, .menu = Menu::NewsMenu, .order = 1, .name = "update", .picture = "menu_update",
     .korean = "업데이트", .english = "Update", .isShown = isKorean},
    {.entry = Entry::goods, .menu = Menu::NewsMenu, .order = 2, .name = "goods", .picture = "menu_goods",
     .korean = "굿즈", .english = "Goods"},
    {.entry = Entry::teamFight, .menu = Menu::NewsMenu, .order = 3, .name = "teamFight", .picture = "menu_monster",
     .korean = "4인 협동전", .english = "Team Fight"},
};
// clang-format on

struct FurtherPlace
{
    Entry entry;
    Menu menu;
    int order;
    bool (*isNotice)() = nullptr; // where it differs from the first place's
};

constexpr FurtherPlace furtherPlaces[] = {
    {Entry::dungeon, Menu::SubMenu, 3, isDungeonOpen},
    {Entry::dungeon, Menu::SpecialMenu, 3},
    {Entry::characterMissions, Menu::SpecialMenu, 4},
    {Entry::characters, Menu::Result, 1},
    {Entry::pets, Menu::Result, 2},
    {Entry::maps, Menu::Result, 3},
    {Entry::missions, Menu::Result, 4},
    {Entry::modes, Menu::Result, 5},
    {Entry::online, Menu::Result, 6},
    {Entry::subMenu, Menu::Result, 7},
};
}

bool hasRandomCharacterReward()
{
    const int size = static_cast<int>(user().randomCharacterList.size());
    return user().randomNextCharacter && size < user().getHaveCharacterAmount() &&
           user().randomTotalCount >= hub().getRandomTotal(size);
}

bool hasRandomPetReward()
{
    const int size = static_cast<int>(user().randomPetList.size());
    return user().randomNextPet && size != user().getHavePetAmount() &&
           user().randomPetTotalCount >= hub().getRandomPetTotal(size);
}

const MenuRow& designedRow(Entry entry) { return *std::ranges::find(entries, entry, &MenuRow::entry); }

const std::vector<MenuRow>& entryRows()
{
    static const std::vector<MenuRow> all = [] {
        std::vector<MenuRow> rows(std::begin(entries), std::end(entries));
        for (const FurtherPlace& place : furtherPlaces) {
            MenuRow& row = rows.emplace_back(designedRow(place.entry));
            row.menu = place.menu;
            row.order = place.order;
            if (place.isNotice) row.isNotice = place.isNotice;
            // Only what is its own has a badge there.
            if (place.menu == Menu::SpecialMenu) row.isNew = row.isNotice = nullptr;
        }
        std::ranges::stable_sort(rows, {}, &MenuRow::order);
        return rows;
    }();
    return all;
}
