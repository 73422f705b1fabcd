#pragma once
#include "engine/layout.h"

#include <span>
#include <string>
#include <vector>

// The climber's face and a rival's on a lane, in the place of the time gauge. Both places go from 0 to 1.
class RaceTrack : public Component
{
public:
    void initRaceTrack(std::string_view end); // the picture of what waits at 1
    void showPlayer();                        // as the character is selected now
    void showRival(std::string_view icon);
    void place(float player, float rival);

    // For a field of several: small faces in a row above the lane.
    void showRivals(std::span<const std::string> icons);
    void place(float player, std::span<const float> rivals); // in the order of the icons

    Ref<Sprite> stretch; // of the lane, as far as the mode fills it

private:
    Ref<Object> playerIcon, enemyIcon, rivalRow;
    Ref<Sprite> playerFace, enemyFace;
    std::vector<Ref<Object>> rivalIcons;
};

RaceTrack& raceTrack(const Layout& top, std::string_view end);
