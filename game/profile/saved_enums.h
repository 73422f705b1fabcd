#pragma once
#include "game/core/ids/analytics.h"
#include "game/core/ids/events.h"
#include "game/core/ids/save_keys.h"
#include "game/core/ids/world.h"
#include "game/profile/save_format.h"

// Saves name an enumeration by the class it was nested in. Most belong to the hub; these don't.
template <> inline constexpr std::string_view savedOwner<SAVE_DATA> = "SaveData";
template <> inline constexpr std::string_view savedOwner<WORLD_COUNTRY_ID> = "WorldPopupManager";
template <> inline constexpr std::string_view savedOwner<WORLD_LEVEL_ID> = "WorldPopupManager";
template <> inline constexpr std::string_view savedOwner<WORLD_STAGE_AREA_ID> = "WorldPopupManager";
template <>
inline constexpr std::string_view savedOwner<ANALYTICS_CONVERSION_EVENT_ID> = "AnalyticsEventManager";
template <>
inline constexpr std::string_view savedOwner<EVENT_NEWSCHOOL2021_DIALOG_ID> = "EventNewschoolDialogManager";
