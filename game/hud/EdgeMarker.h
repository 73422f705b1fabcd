#pragma once
#include "engine/layout.h"

class StairWalker;

// The face of somebody on the stairs who is out of sight: at the screen's side, pointing his way, with his
// lead in stairs.
//
//     edgeMarker(overButtons()).follow(*thief, "ui_icon_thief");
class EdgeMarker : public Component
{
public:
    void layout(Layout& ui) override;
    void lateFrame() override;

    void follow(StairWalker& whom, std::string_view picture);

private:
    Vec2 whereabouts() const;

    Ref<StairWalker> walker;
    Ref<Object> badge, pointer;
    Ref<Sprite> face;
    Ref<Label> leadLabel;
    float side = -1;
};

EdgeMarker& edgeMarker(const Layout& screen);
