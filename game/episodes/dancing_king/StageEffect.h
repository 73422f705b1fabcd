#pragma once
#include "engine/visuals.h"

namespace dancing_king {

// A shower over the stage, every few seconds. It is drawn bit by bit: pictures of it would be huge and nearly
// empty.
class StageEffect : public Visual
{
public:
    enum Kind { Paper = 1, Sparks, Fireworks }; // as the setting is stored
    Kind kind = Paper;

    void play() { age = 0; }
    bool isPlaying() const { return age < 1; }
    void frame() override;
    void draw(Canvas& canvas) override;

private:
    Vec2 placeOf(int bit) const;
    Color colorOf(int bit) const;

    float age = 1; // from 0 to 1
};

}
