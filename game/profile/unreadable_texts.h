#pragma once
class Preferences;

// Whatever a damaged file holds is younger than the file before, so all stays that can still be read. Numbers
// and JSON documents that can't are taken from there, and so is what an object lacks.
void replaceUnreadableTexts(Preferences& damaged);
