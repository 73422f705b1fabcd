#pragma once
#include <atomic>
#include <condition_variable>
#include <cstdint>
#include <filesystem>
#include <map>
#include <mutex>
#include <string>
#include <string_view>
#include <thread>

// What outlives the game: texts and numbers under keys without spaces, in one file of a folder. Every save
// writes a new file, syncs it and puts it in place of the old one, so that there is a whole file at any
// moment. The old one stays beside it: it gives what a damaged one lacks, and takes the place of a lost one.
class Preferences
{
public:
    using Entries = std::map<std::string, std::string, std::less<>>;

    Preferences() = default; // kept in memory only
    explicit Preferences(const std::filesystem::path& folder);
    ~Preferences();

    const std::filesystem::path& location() const { return folder; } // empty when kept in memory

    bool has(std::string_view key) const { return entries.contains(key); }
    const std::string& text(std::string_view key) const; // empty when absent
    std::int64_t number(std::string_view key, std::int64_t absent = 0) const;
    void set(std::string_view key, std::string text);
    void set(std::string_view key, std::int64_t number) { set(key, std::to_string(number)); }
    void remove(std::string_view key);

    // Waits until the save before this one is on the disk and starts the next: if the game is killed at any
    // moment, at most the last save is lost.
    void save();
    // The next save is written twice, so that the file before, which may have to stand in, knows it too.
    void doubleNextSave();
    // Waits until everything that was saved is on the disk; false when it couldn't be written.
    bool finish();

    // The file was damaged: a copy is kept beside it, and what could be read of it is here.
    bool wasDamaged() const { return damaged; }
    Entries lastGood() const; // of the save before the present one; nothing when there is none
    // The last save that was tried isn't on the disk.
    bool isFailing() const { return failing; }

    // Why nothing is ever written: another game holds the folder, or the file is there and can't be opened.
    enum class Barred { no, inUse, unreadable };
    Barred barred() const { return bar; }

private:
    void takeFolder();
    void load();
    void keepAside() const;
    void write();

    std::filesystem::path folder;
    Entries entries;
    bool changed = false, damaged = false;
    std::atomic<bool> failing = false;
    Barred bar = Barred::no;
    int folderLock = -1; // a descriptor, open for as long as the folder is ours

    std::thread writer;
    std::mutex mutex;
    std::condition_variable turn;
    std::string next;  // the file that the writer has to write; empty when it has nothing to do
    std::string error; // why the last one couldn't be written
    bool closing = false;
    bool isDoubled = false; // `next` is written twice
};
