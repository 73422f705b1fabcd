#pragma once
#include <string_view>

struct Picture;

// An episode or event dresses the run's gauge in its own look, from `ModeHud::ready`. Every readying puts the
// plain one back before that.
void updateGuageEpisodeZombie();
void updateGuageEpisodeDancingking();
void updateGuageEventChristmas2020();
void initGuage();

bool gaugeSkinPicture(std::string_view name, Picture& result); // paints them
