#include "game/profile/SaveData.h"
#include "engine/preferences.h"
#include "game/profile/UserData.h"
#include "game/profile/save_table.h"
#include "game/profile/saved_enums.h"
#include "game/profile/unreadable_texts.h"

static constexpr std::string_view entryName = "saveDatas";

static Preferences& preferences() { return World::current().preferences(); }

// The values lie one after the other, so a text that is cut or spoilt still holds those in front.
static std::map<SAVE_DATA, std::string> valuesBeforeTheFault(std::string_view text)
{
    const auto isLetter = [](unsigned char sign) { return std::isalnum(sign) || sign == '+' || sign == '/'; };
    const auto letters = static_cast<std::size_t>(std::ranges::find_if_not(text, isLetter) - text.begin());
    const std::string stream = fromBase64(text.substr(0, letters / 4 * 4)).value_or("");
    std::map<SAVE_DATA, std::string> values;
    try {
        save_format::Reader in(stream);
        in.run([&] { save_format::readObject(in, values); });
    } catch (const save_format::Malformed&) {
        std::erase_if(values, [](const auto& value) { return value.second.empty(); }); // the one at the fault
    }
    return values;
}

void SaveData::setData(SAVE_DATA key, std::string text)
{
    marked.reset(static_cast<std::size_t>(key));
    std::string& stored = saveDatas[key];
    changed |= stored != text;
    stored = std::move(text);
}

const std::string& SaveData::getData(SAVE_DATA key)
{
    encodeMarked();
    static const std::string none;
    const auto entry = saveDatas.find(key);
    return entry == saveDatas.end() ? none : entry->second;
}

void SaveData::encodeMarked()
{
    if (marked.none()) return;
    for (const SaveRow& row : saveTable())
        if (marked.test(static_cast<std::size_t>(row.key)))
            setData(row.key, row.write(*UserData::Instance()));
    marked.reset();
}

bool SaveData::isOpen() const { return open && preferences().barred() == Preferences::Barred::no; }

void SaveData::updateSaveData()
{
    encodeMarked();
    if (!open) return;
    if (changed) preferences().set(entryName, encodeCollection(saveDatas));
    changed = false;
    preferences().save();
}

bool SaveData::updateBothCopies()
{
    if (open) preferences().doubleNextSave();
    updateSaveData();
    return preferences().finish();
}

std::string SaveData::getSaveData()
{
    encodeMarked();
    return encodeCollection(saveDatas);
}

bool SaveData::hasStoredText() const { return !preferences().text(entryName).empty(); }

bool SaveData::existSaveData()
{
    damaged = preferences().wasDamaged();
    const std::string& text = preferences().text(entryName);
    if (text.empty()) return false;
    if (!decodeCollection(text, saveDatas)) {
        logError("The save can't be read.");
        keepCopy();
        saveDatas = valuesBeforeTheFault(text);
    }
    if (damaged) fillGaps();
    return !saveDatas.empty();
}

// A value that the next start couldn't read would be lost together with the one that it replaces.
static bool isReadable(const std::pair<const SAVE_DATA, std::string>& value)
{
    const SaveRow* row = saveRow(value.first);
    return !row || !row->load || !row->fits || value.second.empty() || row->fits(value.second);
}

// What can't be read comes from the save before. It is stored at once, while that one is still there.
void SaveData::fillGaps()
{
    replaceUnreadableTexts(preferences());
    std::map<SAVE_DATA, std::string> older;
    const Preferences::Entries lastGood = preferences().lastGood();
    const auto text = lastGood.find(entryName);
    if (text != lastGood.end()) decodeCollection(text->second, older);
    std::erase_if(older, [&](const auto& value) { return !isReadable(value); });
    std::erase_if(saveDatas,
                  [&](const auto& value) { return older.contains(value.first) && !isReadable(value); });
    saveDatas.merge(older);
    preferences().set(entryName, encodeCollection(saveDatas));
    preferences().save();
}

// Under a name of its own, so that neither the next flush nor the next fault touches it.
void SaveData::keepCopy()
{
    damaged = true;
    std::string name;
    for (int i = 1; name.empty() || preferences().has(name); ++i)
        name = std::string(entryName) + "-copy" + std::to_string(i);
    preferences().set(name, preferences().text(entryName));
}

bool SaveData::replaceSaveData(const std::string& text)
{
    std::map<SAVE_DATA, std::string> found;
    if (!open || !decodeCollection(text, found) || found.empty() || !std::ranges::all_of(found, isReadable))
        return false;
    // Both copies, or the old profile would stand in for a damaged file.
    const std::string before = preferences().text(entryName);
    preferences().set(entryName, text);
    preferences().doubleNextSave();
    preferences().save();
    if (!preferences().finish()) {
        preferences().set(entryName, before);
        preferences().save(); // one copy may have been written
        return false;
    }
    // What is in memory belongs to the old profile; the next start reads the new one.
    open = false;
    return true;
}

void SaveData::setSaveData(std::map<SAVE_DATA, std::string> texts)
{
    saveDatas = std::move(texts);
    marked.reset();
    changed = true;
}

void SaveData::deleteSaveData()
{
    preferences().remove(entryName);
    preferences().doubleNextSave();
    preferences().save();
}
