#pragma once
#include <filesystem>

// Every part of the custom character and pet, worn and as an icon, as SLOT-1.png …; and mixed-1.png, outfits
// drawn at random in the poses of a run. False when a picture can't be written.
bool savePartSheets(const std::filesystem::path& folder);
