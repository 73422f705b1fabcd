#include "game/platform/account.h"

#include "game/platform/settings.h"

std::shared_ptr<Preferences> openAccountBook(std::string_view name)
{
    Preferences& own = World::current().preferences();
    std::filesystem::path folder = setting("account_folder");
    if (folder.empty() && !own.location().empty()) folder = own.location() / "account";
    if (folder.empty()) return {&own, [](Preferences*) {}}; // a game that keeps nothing has it all in memory
    return std::make_shared<Preferences>(folder / name);
}
