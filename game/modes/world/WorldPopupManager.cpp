/*
 * Lays out a world map that scrolls sideways and opens one country's stage map on top of it.
 * initWorldPopup builds the map, its icons and the header and footer, then goes straight on to a
 * country if the caller names one. A press on an open country's icon takes the same way through
 * onSelectIcon, which hands over _initLevelID and a callback that closes this popup once a stage
 * starts.
 */
#include "game/modes/world/WorldPopupManager.h"

#include "game/kit/buttons.h"
#include "game/kit/menus.h"
#include "game/kit/new_day.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/world/WorldStagePopupManager.h"
#include "game/modes/world/geography.h"
#include "game/profile/UserData.h"
#include "game/screens/episodes/EpisodeResult.h"

namespace world {
namespace {
// Indexed by placeInTour, so the entries follow the order of the tour, and a further country needs
// a further entry.
constexpr Vec2 countryPlaces[] = {{-138, -48}, {-582, 252}, {330, 54}};
}

void WorldPopupManager::initWorldPopup(const WorldOpening& where)
{
    // The flag is set and saved before the menus refresh, so they are redrawn with it already at
    // 1; later openings skip all three steps.
    if (const ProfileNumber seen = ONOFF_ID::IS_NEW_WORLD; !seen.get()) {
        seen.set(1);
        flushSave();
        refreshMenus();
    }
    const Layout ui(*this);
    MapView& map = mapView(ui, {.vertical = false, .from = -760, .to = 760});
    const Layout worldBg(*this, map.layer());
    worldBg.sprite("world_globe", {});
    clipSprite(worldBg, "world_ship", {90, -230});
    clipSprite(worldBg, "world_whale", {-380, -310});
    clipSprite(worldBg, "world_whale", {290, -360});
    clipSprite(worldBg, "world_balloon", {-520, 450});
    clipSprite(worldBg, "world_plane", {60, 210});
    // onNewDay keeps this function after initWorldPopup has returned, so worldBg is captured by
    // copy and not by reference.
    const auto layoutCountries = [this, worldBg] {
        const Layout places = renewedGroup(worldBg, icons, "countries");
        for (const Country& country : countries)
            layoutCountryIcon(places.group("country", countryPlaces[placeInTour(country.id)]), country.id);
    };
    layoutCountries();
    onNewDay(object(), layoutCountries); // with another bonus

    const Layout top = ui.edge({0, 1}, "header", {0, -76});
    top.sprite(Kit::titleBandYellow, {}, {520, 72});
    top.label(text("세계 여행", "World Tour"), {0, 6}, Type::title);
    const Layout bottom = ui.edge({0, -1}, "footer", {0, 84});
    houseButton(bottom, {-280, 0}, [this] { onSelectClose(); });
    bottom.sprite(Kit::window, {66, 0}, {540, 120});
    bottom.label(text("쉬움 단계를 모두 클리어하면\n다음 나라가 열려요!",
                      "Clear a country on Easy\nto travel on to the next!"),
                 {66, 2}, within(Type::words, {480, 80}));

    // The furthest open country, tested from the far end back: with usa open and france shut it is
    // usa. Korea needs no test, being the fallback.
    const WORLD_COUNTRY_ID ahead = isCountryOpen(WORLD_COUNTRY_ID::france) ? WORLD_COUNTRY_ID::france
                                   : isCountryOpen(WORLD_COUNTRY_ID::usa)  ? WORLD_COUNTRY_ID::usa
                                                                           : WORLD_COUNTRY_ID::korea;
    // A country without a level doesn't move the view: the map then centres on `ahead`, as it does
    // when neither is given.
    map.centreOn(countryPlaces[placeInTour(where.levelID ? where.countryID.value_or(ahead) : ahead)]);
    // Must be set before onSelectIcon, which passes it to the stage map.
    _initLevelID = where.levelID;
    if (where.countryID) onSelectIcon(*where.countryID);
}

void WorldPopupManager::layoutCountryIcon(const Layout& ui, WORLD_COUNTRY_ID countryID)
{
    const bool isOpen = isCountryOpen(countryID);
    const auto pressed = [=, this] {
        if (isOpen) onSelectIcon(countryID);
    };
    Button& button = ui.button(isOpen ? Kit::buttonGreen : Kit::buttonGrey, {0, -70}, pressed,
                               {.size = {270, 88},
                                .caption = countryName(countryID),
                                .icon = isOpen ? named("ui_world_icon_", countryID) : std::string(Kit::lock),
                                .name = enumName(countryID)});
    // The touch area covers the landmark too: its centre is at -70 + 116 = 46, so it reaches from
    // -114, the button's foot, up to 206.
    button.area = {270, 320};
    button.areaOffset = {0, 116};
    Sprite& sight = ui.sprite(landmarkPicture(countryID, areaCount - 1), {0, 84});
    sight.grey = !isOpen;
    sight.object().setOrder(-1);
    ui.sprite(trophyPicture(bestTrophy(countryID)), {120, 4});
    if (isTodaysBonus(countryID)) featuredBadge(ui, {0, -144});
}

void WorldPopupManager::onSelectIcon(WORLD_COUNTRY_ID countryID)
{
    // One stage map at a time. Nothing here resets stageMap, so a second choice relies on the Ref
    // turning empty when that map is gone.
    if (stageMap) return;
    auto& popup = instantiate<WorldStagePopupManager>("World/worldStagePopupPrefab", object());
    stageMap = popup.object();
    popup.initWorldStagePopup(countryID, {this, [this] { onSelectClose(); }}, _initLevelID);
}

}
