#pragma once
#include "engine/layout.h"

namespace board_game {

// The cells, the scene between them and the token, in 630 × 696 units.
class BoardView : public Component
{
public:
    void layout(Layout& ui) override;
    void placeToken(int cell);
    void hopTo(int cell);
    void showFinish(); // the start is passed

private:
    void faceWayFrom(int cell);

    Ref<Object> token, figure;
};

}
