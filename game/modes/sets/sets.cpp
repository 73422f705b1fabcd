#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/modes/sets/SetCollectionResultUIManager.h"
#include "game/modes/sets/SetCollectionShopManager.h"
#include "game/modes/sets/pictures.h"
#include "game/modes/sets/popups.h"
#include "game/modes/sets/set_run.h"
#include "game/run/rules.h"

// Themed runs whose finds buy a set of characters and things.
namespace sets {
namespace {
using enum SET_COLLECTION_ID;

constexpr RunRules setRun(SET_COLLECTION_ID id, std::span<const StairItemRow> items, std::string_view buttons)
{
    return {.mode = MODE_ID::SETCOLLECTION_MODE,
            .set = id,
            .items = items,
            .commonItems = false,
            .buffs = false,
            .hud = makeHud<SetCollectionGameUIManager>,
            .counter = Counter::None,
            .result = {.show = [](Object& parent) { openTemplate(currentTheme().resultPath, {}, parent); },
                       .sound = ResultSound::First},
            .guide = {.buttons = buttons}};
}

constexpr RunRules runs[] = {setRun(pirate, pirateItems, "sets,pirate,play"),
                             setRun(cooking, cookingItems, "sets,cooking,play")};

template <SET_COLLECTION_ID id> void openTheme(Object& object, const Opening& with)
{
    auto& popup = object.add<SetCollectionPopupManager>();
    popup.closed = with.closed;
    popup.showPopup(id);
}

void openShop(Object& object, const Opening& with)
{
    auto& shop = object.add<SetCollectionShopManager>();
    shop.closed = with.closed;
    shop.InitSetCollectionShopManager(static_cast<SET_COLLECTION_ID>(with.id));
}

template <SET_COLLECTION_ID id> void openResult(Object& object, const Opening&)
{
    object.add<SetCollectionResultUIManager>().initSetCollectionResultUI(id);
}

template <SET_COLLECTION_ID id> void previewSetRun()
{
    hub().selectSetCollectionID = id;
    BorrowedSelection::Instance()->borrowMap(themeOf(id).map);
    previewRun(MODE_ID::SETCOLLECTION_MODE);
}

void sampleFinds()
{
    for (const SET_COLLECTION_ID id : {pirate, cooking}) {
        const SetTheme& theme = themeOf(id);
        for (int count = 1240; const Currency& item : theme.items) item.set(std::exchange(count, count / 2));
        grantRewards({theme.products[1].goods, theme.products[4].goods});
    }
    hub().setCollectionItemCountInfo = {24, 13, 4};
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::PIRATE);
}

constexpr TemplateRow templates[] = {
    {.name = "sets",
     .path = selectPath,
     .open = addTemplate<SetCollectionSelectPopupManager>,
     .sample = sampleFinds,
     .changesDaily = true},
    {.name = "set-pirate", .path = piratePath, .open = openTheme<pirate>, .sample = sampleFinds},
    {.name = "set-cooking", .path = cookingPath, .open = openTheme<cooking>, .sample = sampleFinds},
    {.name = "set-pirate-shop", .path = shopPath, .open = openShop, .sample = sampleFinds},
    {.name = "set-cooking-shop",
     .preview = [] { openTemplate(shopPath, {.id = number(cooking)}); },
     .sample = sampleFinds},
    {.name = "set-pirate-run", .preview = previewSetRun<pirate>},
    {.name = "set-cooking-run", .preview = previewSetRun<cooking>},
    {.name = "set-pirate-result",
     .path = pirateResultPath,
     .open = openResult<pirate>,
     .sample = sampleFinds},
    {.name = "set-cooking-result",
     .path = cookingResultPath,
     .open = openResult<cooking>,
     .sample = sampleFinds},
};

constexpr MenuRow menus[] = {{.entry = Entry::sets, .path = selectPath}};

constexpr DailyCounterRow daily[] = {
    {EVENT_ID::SETCOLLECTION_UPDATE_DATE, EVENT_BYTE_ID::SETCOLLECTION_CHALLENGE_COUNT},
    {EVENT_ID::SETCOLLECTION_COOKING_UPDATE_DATE, EVENT_BYTE_ID::SETCOLLECTION_COOKING_CHALLENGE_COUNT},
};

}

extern constinit const Feature record{.name = "sets",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
