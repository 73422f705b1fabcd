#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/kit/feature.h"
#include "game/meta/shops/characters/CharacterShopManager.h"
#include "game/meta/shops/scenery/ButtonSkinShopManager.h"
#include "game/meta/shops/scenery/RizudoSkinPopupManager.h"
#include "game/meta/shops/scenery/RizudoSkinShopManager.h"
#include "game/profile/UserData.h"

namespace shops {

void openCharacterShop(Object& object, const Opening&)
{
    auto& shop = object.add<CharacterShopManager>();
    shop.initCharacterShop();
    shop.updateCharacterShop();
}

void openMapShop(Object& object, const Opening&)
{
    auto& shop = object.add<MapShopManager>();
    shop.initMapShop();
    shop.selectedMap(hub().SelectMap);
}

// --- states that are worth looking at

template <class Shop> Shop& openedShop(UI_SCENE scene)
{
    changeScreen(scene);
    openScene(scene);
    return *uiRoot().getBelow<Shop>();
}

template <CHAR_ID charID> void previewCharacter()
{
    openedShop<CharacterShopManager>(UI_SCENE::UI_SHOP).selectCharacter(charID);
}

template <MAP_ID mapID> void previewMap()
{
    openedShop<MapShopManager>(UI_SCENE::UI_MAP_SHOP).selectedMap(mapID);
}

template <UI_SCENE scene> void previewCollection()
{
    openedShop<CatalogueShop>(scene).object().child("collection")->template get<Button>()->click();
}

void previewQuestion()
{
    auto& shop = openedShop<ButtonSkinShopManager>(UI_SCENE::UI_BUTTON_SKIN);
    shop.selectedButtonSkin(BUTTON_SKIN_ID::CATFOOT);
    shop.onSelectButtonTouch();
}

void previewStairsPopup()
{
    auto& popup = instantiate<RizudoSkinPopupManager>("UI/rizudoSkinUIPrefab");
    popup.initRizudoSkinPopup({});
    popup._selectCell(hub().RizudoPath.row(7).key);
}

template <MODE_ID mode> void sampleMode() { hub().SelectMode = mode; }

constexpr TemplateRow templates[] = {
    {.name = "character-shop",
     .path = "UI/characterShopUIPrefab",
     .scene = UI_SCENE::UI_SHOP,
     .open = openCharacterShop,
     .sample = [] { user().charBestDictionary.set(CHAR_ID::CHAR_SALESMAN, 520); }},
    {.name = "character-shop-condition", .preview = previewCharacter<CHAR_ID::CHAR_BALLERINA>},
    {.name = "character-shop-buttons",
     .preview = previewCharacter<CHAR_ID::CHAR_NURSE>,
     .sample = sampleMode<MODE_ID::DRAGON>},
    {.name = "character-shop-event", .preview = previewCharacter<CHAR_ID::CHAR_SANTAGIRL>},
    {.name = "character-shop-random",
     .preview = previewCharacter<CHAR_ID::CHAR_RANDOM>,
     .sample = [] { user().updateCharUnlock(CHAR_ID::CHAR_NURSE, false); }},
    {.name = "character-shop-custom", .preview = previewCharacter<CHAR_ID::CHAR_CUSTOM>},
    {.name = "character-shop-soon",
     .preview = previewCharacter<CHAR_ID::CHAR_NON>,
     .sample = sampleMode<MODE_ID::TIME_ATTACK>},

    {.name = "map-shop", .path = "UI/mapShopUIPrefab", .scene = UI_SCENE::UI_MAP_SHOP, .open = openMapShop},
    {.name = "map-shop-sale", .preview = previewMap<MAP_ID::MAP_JUNGLE>},
    {.name = "map-shop-music", .preview = previewMap<MAP_ID::MAP_CHINA>},
    {.name = "map-shop-event",
     .preview = previewMap<MAP_ID::MAP_FOLKPAINTING>,
     .sample = sampleMode<MODE_ID::BATTLE>},
    {.name = "map-collection", .preview = previewCollection<UI_SCENE::UI_MAP_SHOP>},

    {.name = "stairs-shop",
     .path = "UI/rizudoSkinShopUIPrefab",
     .scene = UI_SCENE::UI_RIZUDO_SKIN,
     .open = openBy<&RizudoSkinShopManager::initRizudoSkinShop>,
     .sample = [] { user().selectedRizudoID = RIZUDO_ID::BLUEBRICK; }},
    {.name = "stairs-collection", .preview = previewCollection<UI_SCENE::UI_RIZUDO_SKIN>},
    {.name = "stairs-popup",
     .path = "UI/rizudoSkinUIPrefab",
     .open =
         [](Object& object, const Opening& with) {
             object.add<RizudoSkinPopupManager>().initRizudoSkinPopup(with.closed);
         },
     .preview = previewStairsPopup},

    {.name = "button-shop",
     .path = "UI/buttonSkinShopUIPrefab",
     .scene = UI_SCENE::UI_BUTTON_SKIN,
     .open = [](Object& object,
                const Opening&) { object.add<ButtonSkinShopManager>().initButtonSkinShop(); }},
    {.name = "button-shop-question", .preview = previewQuestion, .sample = sampleMode<MODE_ID::TEAM>},
    {.name = "button-collection", .preview = previewCollection<UI_SCENE::UI_BUTTON_SKIN>},
};

constexpr MenuRow menus[] = {
    {.entry = Entry::characters,
     .isNew = [] { return CharacterShopManager::hasNewCharacter() || hub().getIsNewCustomShop(); },
     .open = [] { changeScreen(UI_SCENE::UI_SHOP); }},
    {.entry = Entry::maps, .open = [] { changeScreen(UI_SCENE::UI_MAP_SHOP); }},
    {.entry = Entry::buttonSkins, .open = [] { changeScreen(UI_SCENE::UI_BUTTON_SKIN); }},
    {.entry = Entry::stairsSkins, .open = [] { changeScreen(UI_SCENE::UI_RIZUDO_SKIN); }},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "shop_dice", .recipe = "b -10 -10 21 21 white; |E 5 -5 2 2 ink; |E 5 5 2 2 ink; E 0 0 2 2 red"},
    {.name = "shop_transform", .recipe = "e 0 0 10 10 purple; *; p yellow 3 -12 -6 2 -1 2 -3 12 6 -3 1 -3; t 10 -9 3"},
    {.name = "shop_effects", .recipe = "l -11 9 0 0 4 pink; l -6 12 2 3 3 sky; s 3 -3 10 yellow; t -9 -8 3"},
    {.name = "shop_music", .recipe = "l -2 5 -2 -6 2 purple; l 7 3 7 -8 2 purple; l -2 -6 7 -8 3 purple; e -5 5 3.6 3 magenta; e 4 3 3.6 3 magenta", .motion = art::Sway},
    {.name = "ui_map_event", .from = "icon_gift", .motion = art::Sway},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {{.name = "snd_eft28", .like = "step"}};
constexpr std::span<const SoundRow> sounds = soundRows;

extern constinit const Feature record{
    .name = "shops", .templates = templates, .menus = menus, .art = &pictures, .sounds = &sounds};

}
