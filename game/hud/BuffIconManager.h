#pragma once
#include "game/hud/IconBar.h"

#include <string_view>

class Label;
struct BuffInfo;

// A multiplier that a reward gave for some minutes: its icon and factor on a bar that empties. It ends the
// buff itself.
class BuffIconManager : public IconBar
{
public:
    void layout(Layout& ui) override;
    void initBuffIcon(BuffInfo& buff, float& multiplier, std::string_view picture);
    void frame() override;

private:
    Ref<Label> factorLabel;
    BuffInfo* buff = nullptr; // of the hub, which outlives every screen
    float* multiplier = nullptr;
};
