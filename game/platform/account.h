#pragma once
#include "engine/preferences.h"

#include <memory>
#include <string_view>

// What a store and its services would keep for the player's account, apart from any installation: orders,
// boards, the saved game. Each book is a file below the folder "account" of the profile, or below the setting
// "account_folder", through which several profiles share one account. It is read when it is opened.
std::shared_ptr<Preferences> openAccountBook(std::string_view name);
