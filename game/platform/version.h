#pragma once

// Rises with every release; the game server knows the newest one.
constexpr int versionCode = 1245;
