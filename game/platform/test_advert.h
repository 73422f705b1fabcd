#pragma once
#include "engine/life.h"

// Nobody sells adverts to this machine: it shows a panel of its own in their place. The panel covers
// everything and stops the game's clock and sound, as an advert stops a phone's game. It answers exactly
// once, however it ends.

// False where the setting "test_adverts" is 0: then nobody has an advert to show.
bool isTestVideoLoaded();

// A video of five seconds, which may be skipped: true when it was watched to its end. Asked for while one is
// shown, or where there is none, it answers false.
void showTestVideo(Callback<bool> ended);

// A full-screen picture that can be closed after a moment.
void showTestInterstitial(Callback<> closed = {});
