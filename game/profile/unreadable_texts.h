#pragma once
class Preferences;

// Whatever a damaged file holds is younger than the file before, so all stays that can still be read. Numbers
// and JSON documents that can't are taken from there.
void replaceUnreadableTexts(Preferences& damaged);
