#pragma once
#include "game/core/ids/save_keys.h"
#include "game/core/singleton.h"
#include <bitset>
#include <map>
#include <string>

// The only lasting store of the profile: texts under the keys of the save. What the profile keeps is encoded
// when the store is flushed or asked; until then a change is only marked.
class SaveData : public Singleton<SaveData>
{
public:
    // For the few values that no member of the profile stands for.
    void setData(SAVE_DATA key, std::string text);
    const std::string& getData(SAVE_DATA key); // empty when absent

    // The profile's value under this key has changed.
    void mark(SAVE_DATA key) { marked.set(static_cast<std::size_t>(key)); }

    // Stores everything, unless it is closed.
    void updateSaveData();
    // The same for what comes only once, such as a purchase: what stands in for a lost file has it too. Waits
    // for the disk; false when it couldn't be written.
    bool updateBothCopies();
    // Closed, nothing lasts: in a preview, once a save from the cloud has taken this one's place, and while a
    // new profile stands in for one that can't be opened. Whoever takes something from outside for what is
    // stored, or gives that away, asks first.
    bool isOpen() const;
    void setOpen(bool isOpen) { open = isOpen; }
    bool hasStoredText() const;                    // whether it can be read or not
    bool existSaveData();                          // reads the store; false when there is none
    std::string getSaveData();                     // the whole store as one text, for the cloud
    bool replaceSaveData(const std::string& text); // false, and nothing changes, when it can't take the place
    void setSaveData(std::map<SAVE_DATA, std::string> texts); // in memory, in place of all others
    void deleteSaveData();

    // The save couldn't be read at this start, or not in full. A copy was kept, and the player is to be told.
    bool isDamaged() const { return damaged; }
    void keepCopy();

private:
    void encodeMarked();
    void fillGaps();

    std::map<SAVE_DATA, std::string> saveDatas;
    std::bitset<256> marked;
    bool changed = false, open = true, damaged = false;
};
