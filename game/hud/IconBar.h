#pragma once
#include "engine/object.h"

class Sprite;

// A sign with a bar behind it, in the column beside the stairs.
class IconBar : public Component
{
public:
    void layout(Layout& ui) override;

protected:
    Ref<Sprite> icon, gauge;
};
