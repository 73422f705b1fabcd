#pragma once
#include "engine/preferences.h"

#include <memory>
#include <string_view>

// How often each save of a book is written. Written twice, the older copy of a damaged one lacks nothing, and
// is taken whole.
enum class Saves { once, twice };

// What a store and its services would keep for the player's account, apart from any installation: orders,
// boards, the saved game. Each book is a file below the folder "account" of the profile, or below the setting
// "account_folder", through which several profiles share one account. It is read when it is opened. Another
// game may write to it at that moment, so it is waited for; if that takes long, the book is barred.
std::shared_ptr<Preferences> openAccountBook(std::string_view name, Saves saves = Saves::once);

// What all profiles of this machine's user find, such as the invitations that they send one another: books
// below the setting "account_folder" or, without one, below the folder that the program has named. Who has
// named none, as a test, keeps them with the account.
void nameSharedFolder(std::filesystem::path folder);
std::shared_ptr<Preferences> openSharedBook(std::string_view name);
