#include "game/art/sound/synth.h"

#include <algorithm>
#include <numbers>

namespace art {
namespace {
constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

// The same hiss at every start.
struct Hiss
{
    std::uint32_t state = 22'222;
    float next()
    {
        state = state * 1'664'525u + 1'013'904'223u;
        return static_cast<float>(static_cast<std::int32_t>(state)) / 2'147'483'648.0f;
    }
};

// `phase` counts turns; `left` falls from 1 to 0 while the tone dies away.
float waveAt(Wave wave, float phase, float left)
{
    const float part = phase - std::floor(phase);
    switch (wave) {
    case Wave::Sine:
        return std::sin(part * fullTurn);
    case Wave::Triangle:
        return 4 * std::abs(part - 0.5f) - 1;
    case Wave::Square:
        return std::clamp(std::sin(part * fullTurn) * 3, -1.0f, 1.0f) * 0.7f;
    case Wave::Saw:
        return (1 - 2 * part) * 0.7f;
    case Wave::Wood:
        return std::sin(part * fullTurn) + left * left * left * 0.5f * std::sin(phase * fullTurn * 3.93f);
    case Wave::Bell:
        return std::sin(part * fullTurn + left * left * 2.2f * std::sin(phase * fullTurn * 3.5f));
    case Wave::Noise:
        break;
    }
    return 0;
}
}

float noteFrequency(float note) { return 440 * std::exp2((note - 69) / 12); }

void addTones(std::vector<float>& samples, std::span<const Tone> tones)
{
    for (const Tone& tone : tones) {
        const auto first = static_cast<std::size_t>(tone.start * soundRate);
        const auto count = static_cast<std::size_t>(tone.length * soundRate);
        if (samples.size() < first + count) samples.resize(first + count);
        Hiss hiss;
        float phase = 0, low = 0, band = 0; // the two stores of a small filter, for noise
        for (std::size_t i = 0; i < count; ++i) {
            const float time = static_cast<float>(i) / soundRate,
                        part = static_cast<float>(i) / static_cast<float>(count);
            const float pitch = tone.pitch * std::pow(tone.slide, part);
            const float left = std::exp(-5 * part) * (1 - part);
            float value;
            if (tone.wave == Wave::Noise) {
                const float speed =
                    std::min(2 * std::sin(std::numbers::pi_v<float> * pitch / soundRate), 1.2f);
                low += speed * band;
                band += speed * (hiss.next() - low - 0.8f * band);
                value = band * 1.4f;
            } else {
                phase += pitch / soundRate;
                value = waveAt(tone.wave, phase, left);
            }
            samples[first + i] += value * left * tone.volume * std::min(time / tone.swell, 1.0f);
        }
    }
}

Samples finishSound(std::vector<float> samples, float loudness)
{
    // The loudest 50 ms count: short sounds would seem faint if silence were measured as well.
    const std::size_t window = soundRate / 20;
    double sum = 0, loudest = 1e-9;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        sum += static_cast<double>(samples[i]) * samples[i];
        if (i >= window) sum -= static_cast<double>(samples[i - window]) * samples[i - window];
        loudest = std::max(loudest, sum);
    }
    const float factor = loudness / static_cast<float>(std::sqrt(loudest / static_cast<double>(window)));
    Samples result;
    result.data.reserve(samples.size());
    const std::size_t fade = std::min<std::size_t>(samples.size(), soundRate / 200);
    for (std::size_t i = 0; i < samples.size(); ++i) {
        const float ending =
            std::min(1.0f, static_cast<float>(samples.size() - i) / static_cast<float>(fade));
        result.data.push_back(static_cast<std::int16_t>(std::tanh(samples[i] * factor * ending) * 30'000));
    }
    return result;
}
}
