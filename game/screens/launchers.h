#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/world.h"

#include <optional>
#include <string_view>

// The ways into the features that several others lead to. A hub that hides the lobby brings it back with
// changeScreen(UI_SCENE::UI_START).

std::string_view episodePath(EPISODE_ID episodeID);
void showEpisode(EPISODE_ID episodeID);

constexpr std::string_view adventurePath = "Event/EventAdventure/EventAdventurePopupPrefab";
void onSelectAdventureMenuButton(); // unless it is open

// Without a country the country map; with one its stage map over that, at the level if one is given.
constexpr std::string_view worldPath = "World/worldPopupPrefab";
struct WorldOpening
{
    std::optional<WORLD_COUNTRY_ID> countryID;
    std::optional<WORLD_LEVEL_ID> levelID;
};
void showWorldPopup(WorldOpening where = {});
WorldOpening worldOpeningOf(int id); // for the world's template, from the `id` that it is opened with
