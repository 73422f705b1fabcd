#include "game/meta/shops/shops.h"

#include "game/kit/feature.h"
#include "game/meta/shops/CharacterShopManager.h"
#include "game/meta/shops/MapShopManager.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"

namespace {
constexpr TemplateRow templates[] = {{"UI/characterShopUIPrefab", makeTemplate<CharacterShopManager>},
                                     {"UI/mapShopUIPrefab", makeTemplate<MapShopManager>}};

constexpr LobbyButtonRow buttons[] = {
    {.picture = "icon_character",
     .korean = "캐릭터",
     .english = "Characters",
     .order = 1,
     .isNew = [] { return UserData::Instance()->getIsNewCharacter(); },
     .open = [] { changeScreen(UI_SCENE::UI_SHOP); }},
    {.picture = "icon_map", .korean = "맵", .english = "Maps", .order = 2, .open = [] {
         changeScreen(UI_SCENE::UI_MAP_SHOP);
     }}};
}

constinit const Feature shops{.templates = templates, .lobby = buttons};
