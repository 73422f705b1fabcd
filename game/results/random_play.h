#pragma once

// Adds the run's score to the totals of the random character and pet, where they played it. It doesn't flush.
void countRandomPlay();
