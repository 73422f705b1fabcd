#pragma once
#include "engine/object.h"

namespace torch {

// On the night that lies over the stairs: gives its light a size, and lets it flicker.
class TorchModePanel : public Component
{
public:
    static constexpr float maxScale = 12, minScale = 1;

    void created() override;
    void frame() override;

    float nowScale = maxScale; // shows with the next flicker

private:
    float nowTime = 0;
    std::size_t nowIndex = 0;
};

}
