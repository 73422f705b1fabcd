#include "game/platform/account.h"

#include "engine/world.h"
#include "game/platform/settings.h"
#include "game/profile/unreadable_texts.h"

namespace {
std::filesystem::path sharedFolder;
}

// A damaged or lost book is whole again at once.
static std::shared_ptr<Preferences> openBook(const std::filesystem::path& folder, Saves saves)
{
    constexpr std::chrono::seconds patience{1}; // on a slow disk, one save takes nearly that long
    auto book = std::make_shared<Preferences>(folder, patience);
    if (book->wasDamaged() && saves == Saves::once) replaceUnreadableTexts(*book);
    if (book->wasDamaged() && saves == Saves::twice)
        for (const auto& [key, text] : book->lastGood()) book->set(key, text);
    book->save(); // which does nothing for any other
    return book;
}

std::shared_ptr<Preferences> openAccountBook(std::string_view name, Saves saves)
{
    Preferences& own = World::current().preferences();
    std::filesystem::path folder = setting("account_folder");
    if (folder.empty() && !own.location().empty()) folder = own.location() / "account";
    if (folder.empty()) return {&own, [](Preferences*) {}}; // a game that keeps nothing has it all in memory
    return openBook(folder / name, saves);
}

void nameSharedFolder(std::filesystem::path folder) { sharedFolder = std::move(folder); }

std::shared_ptr<Preferences> openSharedBook(std::string_view name)
{
    if (sharedFolder.empty() || !setting("account_folder").empty()) return openAccountBook(name);
    return openBook(sharedFolder / name, Saves::once);
}
