#pragma once
#include <string_view>

// Notes go to the standard error stream. Errors are counted: a test fails when one was logged.
void logNote(std::string_view text);
void logError(std::string_view text);
// Logs a text at its first call with this text only.
void logOnce(std::string_view text);
int loggedErrors();
void forgetLoggedErrors();
void setQuiet(bool quiet); // errors only
