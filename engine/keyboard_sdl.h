#pragma once

class Input;
struct WindowFit;
union SDL_Event;

// Hands a key, typed text or an unfinished syllable on.
void readKeyboard(const SDL_Event& event, Input& input);

// The input method is on only while an entry is open: it would keep the game's keys to itself.
void followTextEntry(Input& input, const WindowFit& fit, float density);
