#pragma once
#include "game/art/feature_art.h"

// The landscapes behind the camp, the map, the battles and the films.
namespace star_war::views {

art::Landscape campDark(), campNight(), campDawn(), route();
art::Landscape city(), junkyard(), forest(), space(), beyond();
art::Landscape nightView(), feastView(), dawnView(), brightTown(), darkTown(), morningTown(), moonPlain();

}
