#pragma once
#include "engine/layout.h"

// The climber's face and a rival's on a lane, in the place of the time gauge. Both places go from 0 to 1.
class RaceTrack : public Component
{
public:
    void initRaceTrack(std::string_view end); // the picture of what waits at 1
    void showPlayer();                        // as the character is selected now
    void showRival(std::string_view icon);
    void place(float player, float rival);

    // For a field of several: the returned marker lies behind those before it.
    Object& addRival(std::string_view icon);
    static void placeRival(Object& marker, float part);

    Ref<Sprite> stretch; // of the lane, as far as the mode fills it

private:
    Ref<Object> playerIcon, enemyIcon;
    Ref<Sprite> playerFace, enemyFace;
    int lowestOrder = 8; // of the markers
};

RaceTrack& raceTrack(const Layout& top, std::string_view end);
