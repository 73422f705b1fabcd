#include "engine/log.h"

#include <iostream>
#include <mutex>
#include <set>
#include <string>

namespace {
int errors = 0;
bool isQuiet = false;
}

void logNote(std::string_view text)
{
    if (!isQuiet) std::cerr << text << '\n';
}

void logError(std::string_view text)
{
    ++errors;
    std::cerr << "error: " << text << '\n';
}

void logOnce(std::string_view text)
{
    static std::mutex mutex; // sounds are made on a thread of their own
    const std::lock_guard lock(mutex);
    static std::set<std::string, std::less<>> said;
    if (said.contains(text)) return;
    said.emplace(text);
    logNote(text);
}

int loggedErrors() { return errors; }
void forgetLoggedErrors() { errors = 0; }
void setQuiet(bool quiet) { isQuiet = quiet; }
