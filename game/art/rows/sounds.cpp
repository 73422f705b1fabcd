#include "engine/log.h"
#include "game/art/figures/sketch.h"
#include "game/art/rows/shelf.h"
#include "game/art/sound/sound.h"
#include "game/art/sound/synth.h"

namespace art {
namespace {
// "440", "a4" or "f#5".
float pitchOf(std::string_view word)
{
    const std::size_t step = std::string_view("c d ef g a b").find(word[0]);
    if (step == std::string_view::npos) return toFloat(word);
    const bool sharp = word.find('#') != word.npos;
    return noteFrequency(static_cast<float>(step + sharp) + 12 * (toFloat(word.substr(sharp ? 2 : 1)) + 1));
}

std::vector<Tone> readTones(std::string_view text)
{
    constexpr std::string_view waves[] = {"sine",  "triangle", "square", "saw",
                                          "noise", "wood",     "bell"}; // as in Wave
    std::vector<Tone> tones;
    for (const std::string_view step : split(text, ';')) {
        const std::vector<std::string_view> words = split(step, ' ');
        if (words.empty()) continue;
        const auto wave = std::ranges::find(waves, words[0]);
        if (wave == std::end(waves) || words.size() < 4) {
            logError("no tone is written '" + std::string(step) + "'");
            continue;
        }
        const auto value = [&](std::size_t i, float usual) {
            return i < words.size() ? toFloat(words[i]) : usual;
        };
        tones.push_back({static_cast<Wave>(wave - waves), value(1, 0), value(2, 0), pitchOf(words[3]),
                         value(4, 1), value(5, 1), std::max(value(6, 0), Tone{}.swell)});
    }
    return tones;
}
}

Samples soundOf(const SoundRow& row)
{
    if (row.music) return playPiece(*row.music, false);

    Samples model;
    if (!row.like.empty() && !makeSound(row.like, model))
        logError("no sound is called " + std::string(row.like));
    std::vector<float> samples;
    for (const std::int16_t sample : model.data) samples.push_back(static_cast<float>(sample) / 10'000);
    addTones(samples, readTones(row.tones));

    Samples sound = finishSound(std::move(samples), 0.16f * row.volume);
    sound.rate = static_cast<int>(static_cast<float>(soundRate) * row.pitch);
    return sound;
}
}
