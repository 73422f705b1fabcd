#pragma once
#include "engine/assets.h"

#include <span>
#include <vector>

namespace art {
constexpr int soundRate = 44'100;

// What a tone is made of. Wood is a struck bar, Bell a struck piece of metal.
enum class Wave { Sine, Triangle, Square, Saw, Noise, Wood, Bell };

// One note of a sound effect. It is struck and dies away.
struct Tone
{
    Wave wave = Wave::Sine;
    float start = 0, length = 0.1f; // seconds
    float pitch = 440;              // Hz; of noise: where it is loudest
    float slide = 1;                // the pitch at its end, as a factor
    float volume = 1;
    float swell = 0.002f; // seconds until it is loudest
};

// Adds the tones to the samples, which grow as needed.
void addTones(std::vector<float>& samples, std::span<const Tone> tones);
// Brings samples to the same loudness, softens peaks and lets the end die away.
Samples finishSound(std::vector<float> samples, float loudness);

float noteFrequency(float note); // 69 is the A of 440 Hz
}
