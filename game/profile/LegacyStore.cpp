/*
 * Reads the older save's JSON file into memory and writes it back through a second file beside it,
 * so the existing one stays whole until its replacement is complete.
 */
#include "game/profile/LegacyStore.h"

#include "engine/log.h"

#include <fstream>

std::optional<LegacyStore> LegacyStore::foundIn(const std::filesystem::path& folder)
{
    LegacyStore store;
    store.file = folder / "legacy.json";
    std::error_code absent;
    if (folder.empty() || !std::filesystem::is_regular_file(store.file, absent)) return std::nullopt;
    store.values = parseJson(std::ifstream(store.file));
    if (store.values.is_object()) return store;
    logError(store.file.string() + " can't be read and is left as it is.");
    return std::nullopt;
}

void LegacyStore::write() const
{
    const std::filesystem::path fresh = file.string() + ".new";
    std::error_code error;
    std::filesystem::remove(fresh, error); // a link there would lead the writing elsewhere
    // Failure is assumed first: a successful rename clears it, and a failed write leaves it for
    // the log.
    error = std::make_error_code(std::errc::io_error);
    if (std::ofstream(fresh) << values << std::endl) std::filesystem::rename(fresh, file, error);
    if (error) logError(file.string() + " can't be written: " + error.message());
}
