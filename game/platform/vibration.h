#pragma once

// One short shake of the phone.
void vibrate();
