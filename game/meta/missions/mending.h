#pragma once

namespace missions {

// Records that make no sense, from a damaged or foreign save, are replaced by fresh ones.
void mendRecords();

// A track that was completed under a clock far ahead would keep the next one shut for years.
void mendTrackDay();

}
