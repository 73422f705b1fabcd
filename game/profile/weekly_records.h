#pragma once

void markWeeklyTaken(int index); // stored by the write that grants its reward
bool isWeeklyPrizeWaiting();     // the coins or the box of the weekly set were reached and not taken
