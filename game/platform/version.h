#pragma once
#include <string_view>

// Rises with every release; the game server knows the newest one.
constexpr int versionCode = 1245;
constexpr int patchNumber = versionCode % 100; // the last number of the version 1.2.45

constexpr std::string_view ownPackage = "com.quillonstudio.Vantrel"; // the game's name in the store
