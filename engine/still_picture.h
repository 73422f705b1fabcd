#pragma once
#include <cstddef>
#include <optional>

class World;

// While the game's time stands, as in a pause, most frames look like the one before and need no drawing.
class StillPicture
{
public:
    // The time stands, and everything would be drawn as at the last question.
    bool isUnchanged(World& world);

private:
    std::optional<std::size_t> last;
};
