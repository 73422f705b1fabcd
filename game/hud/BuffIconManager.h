#pragma once
#include "engine/object.h"

#include <string_view>

class Sprite;
struct BuffInfo;

// A multiplier that a reward gave for some minutes: its icon with a bar that empties. It ends the buff
// itself.
class BuffIconManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initBuffIcon(BuffInfo& buff, float& multiplier, std::string_view picture);
    void frame() override;

private:
    Ref<Sprite> icon, gauge;
    BuffInfo* buff = nullptr; // of the hub, which outlives every screen
    float* multiplier = nullptr;
};
