#pragma once
#include "engine/layout.h"

// A mode's shout on a band that lights up again and again, between two pictures.
class WarningSign : public Component
{
public:
    void initWarningSign(std::string_view words, std::string_view picture, float width);
    void frame() override;

    float period = 0.8f; // seconds; 0: `setLit` tells when
    void setLit(bool isLit);

private:
    Ref<Sprite> band;
    float nowTime = 0;
};

WarningSign& warningSign(const Layout& ui, Vec2 at, std::string_view words, std::string_view picture,
                         float width = 520);
