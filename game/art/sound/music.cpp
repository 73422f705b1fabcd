#include "game/art/name_number.h"
#include "game/art/sound/score.h"
#include "game/art/sound/sound.h"
#include "game/art/sound/synth.h"

#include <algorithm>
#include <numbers>

namespace art {
namespace {
constexpr int rate = soundRate / 2; // music has no need of more

// --- Instruments: one turn of each, made from its overtones, and how a note swells and dies away.

struct Instrument
{
    std::string_view name;
    std::array<float, 8> overtones;
    float swell;  // seconds
    float fading; // part of the loudness that is left after a second; 1: it is held
    float volume;
    float vibrato = 0;
};

constexpr Instrument instruments[] = {
    {"flute", {1, 0.35f, 0.12f, 0.05f}, 0.02f, 0.5f, 0.9f, 0.004f},
    {"chip", {1, 0, 0.33f, 0, 0.2f, 0, 0.14f}, 0.004f, 0.35f, 0.62f, 0.004f},
    {"reed", {1, 0.7f, 0.6f, 0.35f, 0.3f, 0.15f, 0.1f, 0.05f}, 0.03f, 0.8f, 0.5f, 0.005f},
    {"brass", {1, 0.8f, 0.7f, 0.5f, 0.3f, 0.2f, 0.1f}, 0.03f, 0.5f, 0.46f, 0.003f},
    {"organ", {1, 0.6f, 0, 0.45f, 0, 0, 0, 0.25f}, 0.01f, 1, 0.5f, 0.006f},
    {"strings", {1, 0.5f, 0.33f, 0.25f, 0.2f, 0.12f}, 0.09f, 1, 0.5f, 0.005f},
    {"ghost", {1, 0.08f}, 0.08f, 1, 0.9f, 0.02f},
    {"pluck", {1, 0.5f, 0.3f, 0.2f, 0.1f}, 0.002f, 0.015f, 0.9f},
    {"koto", {1, 0.7f, 0.55f, 0.3f, 0.3f, 0.2f, 0.1f, 0.1f}, 0.002f, 0.04f, 0.7f, 0.003f},
    {"harp", {1, 0.3f, 0.1f}, 0.003f, 0.08f, 1},
    {"marimba", {1, 0, 0, 0.4f}, 0.002f, 0.004f, 1.1f},
    {"musicbox", {1, 0, 0.1f, 0, 0, 0.3f}, 0.002f, 0.05f, 0.9f},
    {"bells", {1, 0.2f, 0, 0.3f, 0, 0.2f, 0, 0.15f}, 0.002f, 0.15f, 0.8f},
    {"bass", {1, 0.5f, 0.25f, 0.1f}, 0.004f, 0.12f, 1},
    {"synthbass", {1, 0.7f, 0.5f, 0.35f, 0.25f, 0.18f, 0.12f}, 0.003f, 0.1f, 0.75f},
    {"tuba", {1, 0.35f, 0.1f}, 0.02f, 0.05f, 1.1f},
};

constexpr int tableSize = 2048;

struct Voice
{
    explicit Voice(std::string_view name)
    {
        for (const Instrument& row : instruments)
            if (row.name == name) look = &row;
        for (int i = 0; i < tableSize; ++i)
            for (std::size_t k = 0; k < look->overtones.size(); ++k)
                if (look->overtones[k] > 0)
                    turn[static_cast<std::size_t>(i)] +=
                        look->overtones[k] *
                        std::sin(2 * std::numbers::pi_v<float> *
                                 static_cast<float>(i * static_cast<int>(k + 1)) / tableSize);
    }
    const Instrument* look = &instruments[0];
    std::array<float, tableSize> turn{};
};

// The loop is a circle: what sounds over its end goes on at its start, so that no seam is heard.
struct Tape
{
    std::vector<float> samples;

    void note(const Voice& voice, std::size_t at, float seconds, float pitch, float volume)
    {
        const Instrument& look = *voice.look;
        const float release = 0.05f;
        const auto hold = static_cast<int>(seconds * rate), count = hold + static_cast<int>(release * rate);
        const float step = noteFrequency(pitch) * tableSize / rate,
                    fading = std::pow(look.fading, 1.0f / rate);
        const float rising = 1 / (look.swell * rate), falling = 1 / (release * rate);
        float phase = 0, loud = volume * look.volume;
        const float silent = loud * 0.01f;
        std::size_t place = at % samples.size();
        // In short stretches, between which the pitch sways a little.
        for (int from = 0; from < count && loud > silent; from += 64) {
            const float sway = std::abs(static_cast<float>(from % 4000) / 1000 - 2) - 1;
            const float turning = step * (1 + look.vibrato * sway);
            for (int i = from, end = std::min(from + 64, count); i < end; ++i) {
                const float shape = std::min(1.0f, static_cast<float>(i) * rising) *
                                    (i < hold ? 1 : 1 - static_cast<float>(i - hold) * falling);
                samples[place] += voice.turn[static_cast<std::size_t>(phase)] * loud * shape;
                loud *= fading;
                phase += turning;
                if (phase >= tableSize) phase -= tableSize;
                if (++place == samples.size()) place = 0;
            }
        }
    }
    void hit(const std::vector<float>& drum, std::size_t at, float volume)
    {
        std::size_t place = at % samples.size();
        for (const float value : drum) {
            samples[place] += value * volume;
            if (++place == samples.size()) place = 0;
        }
    }
};

// --- Drums.

struct Drum
{
    char letter;
    std::vector<Tone> tones;
};

const std::vector<Drum>& drumKit()
{
    static const std::vector<Drum> kit = {
        {'k', {{Wave::Sine, 0, 0.2f, 150, 0.3f, 1.5f}, {Wave::Noise, 0, 0.02f, 900, 1, 0.4f}}},
        {'s', {{Wave::Noise, 0, 0.16f, 2600, 0.8f, 0.9f}, {Wave::Triangle, 0, 0.09f, 210, 0.7f, 0.6f}}},
        {'h', {{Wave::Noise, 0, 0.045f, 8000, 1, 0.45f}}},
        {'o', {{Wave::Noise, 0, 0.16f, 7500, 1, 0.4f}}},
        {'c', {{Wave::Wood, 0, 0.07f, 900, 1, 0.6f}}},                                            // woodblock
        {'t', {{Wave::Sine, 0, 0.26f, 120, 0.55f, 1.3f}, {Wave::Noise, 0, 0.03f, 500, 1, 0.5f}}}, // big drum
        {'b',
         {{Wave::Bell, 0, 0.12f, 3100, 1, 0.18f}, {Wave::Noise, 0, 0.06f, 9000, 1, 0.25f}}}, // sleigh bells
        {'p',
         {{Wave::Noise, 0, 0.08f, 1700, 0.8f, 0.9f}, {Wave::Noise, 0.015f, 0.07f, 1500, 1, 0.6f}}}, // clap
    };
    return kit;
}

struct Beat
{
    std::string_view name;
    std::string_view first, second; // strokes for each half beat; the two lines sound together
    std::string_view change;        // the beat of the piece's second round
};

constexpr Beat beats[] = {
    {"pop", "k.skk.s.k.skk.ss", "hhhhhhhohhhhhhho", "dance"},
    {"dance", "k.k.k.k.k.k.k.k.", "ho.oho.opoho.opo", "pop"},
    {"rock", "kks.k.s.kks.kksk", "hhhhhhhhhhhhhhho", "march"},
    {"march", "k.s.k.ssk.s.ksss", "h...h...h...h.h.", "rock"},
    {"bounce", "k.c.k.cck.c.kccc", "h.hhh.hhh.hhh.hh", "calypso"},
    {"tribal", "t.ctt.c.t.cttctc", "..c...c...c...cc", "bounce"},
    {"sleigh", "k...s...k...s.s.", "bbbbbbbbbbbbbbbb", "soft"},
    {"soft", "k.....k.k...k...", "..h...h...h...hh", "spooky"},
    {"spooky", "k..ck...k..ck.c.", "....s.......s...", "tribal"},
    {"calypso", "k..kk.k.k..kk.kc", "hchhhchhhchhhchh", "bounce"},
    {"waltz", "k.....k.....", "..h.h...h.hh", "jig"},
    {"jig", "k..s..k..s.s", "h.hh.hh.hh.h", "waltz"},
};

Piece pieceFor(std::string_view name)
{
    for (const Piece& piece : pieces())
        if (name.find(piece.name) != std::string_view::npos) return piece;
    const std::uint32_t seed = numberOfName(name); // one that nobody wrote borrows its setting
    Piece piece = pieces()[seed % pieces().size()];
    piece.name = name;
    piece.key += static_cast<int>(seed / 64 % 5) - 2;
    piece.melody = {};
    return piece;
}

// A piece as it is being played, one section of the band after the other. It has two rounds: in the second
// one, another instrument leads and the drums change.
struct Recording
{
    const Piece& piece;
    const bool calm;
    const Line& melody; // of both rounds
    const float tempo = calm ? piece.tempo * 0.68f : piece.tempo;
    const std::size_t half = static_cast<std::size_t>(30.0f / tempo * rate); // half a beat, in samples
    const float halfSeconds = static_cast<float>(half) / rate;
    const int steps = piece.beats * 2; // of a bar
    const std::size_t round = melody.size() / 2;
    Tape tape{std::vector<float>(half * round)};

    void playChords(); // of one round
    void repeat();
    void playMelody();
    void playDrums();
};

void Recording::repeat()
{
    tape.samples.resize(tape.samples.size() * 2);
    std::copy_n(tape.samples.begin(), half * round,
                tape.samples.begin() + static_cast<std::ptrdiff_t>(half * round));
}

void Recording::playMelody()
{
    const std::string_view leader = calm && piece.lead == "chip" ? "flute" : piece.lead;
    const std::string_view other = piece.chime != piece.lead ? piece.chime
                                   : leader != "flute"       ? "flute"
                                                             : "reed";
    const Voice first(leader), second(other);
    for (std::size_t i = 0; i < melody.size(); ++i) {
        if (melody[i] == held || melody[i] == rest) continue;
        std::size_t length = 1;
        while (i + length < melody.size() && melody[i + length] == held) ++length;
        const Voice& lead = i < round ? first : second;
        const float seconds = static_cast<float>(length) * halfSeconds * 0.92f;
        const auto pitch = static_cast<float>(noteOf(piece, melody[i]));
        const float accent = i % static_cast<std::size_t>(steps) == 0 ? 1.1f : 1;
        tape.note(lead, i * half, seconds, pitch + 12, 0.3f * accent);
        tape.note(lead, i * half + half * 3 / 2, seconds, pitch + 12, calm ? 0.08f : 0.05f); // its echo
    }
}

void Recording::playChords()
{
    const Voice chime(piece.chime), bass(piece.bass), pad("strings");
    int bar = 0;
    for (const char chord : piece.chords) {
        if (chord == ' ') continue;
        const int root = chord - '1';
        const std::size_t start = static_cast<std::size_t>(bar * steps) * half;
        const auto pitchOf = [&](int degree) { return static_cast<float>(noteOf(piece, degree)); };
        const int low = root > 3 ? root - 7 : root;
        for (int step = 0; step < steps; ++step) {
            const std::size_t at = start + static_cast<std::size_t>(step) * half;
            constexpr int broken[] = {0, 2, 4, 7, 4, 2, 4, 2};
            if (!calm || step % 2 == 0)
                tape.note(chime, at, halfSeconds * (calm ? 2.5f : 1), pitchOf(low + broken[step % 8]),
                          calm ? 0.15f : 0.1f);
            if (calm ? step == 0 : step % 2 == 0 || step == steps - 1) {
                const int leap = !calm && step % 4 == 2 ? 4 : 0;
                tape.note(bass, at, halfSeconds * (calm ? static_cast<float>(steps) : 1.3f),
                          pitchOf(low + leap) - 24, 0.34f);
            }
        }
        if (calm)
            for (const int third : {0, 2, 4})
                tape.note(pad, start, halfSeconds * static_cast<float>(steps) * 0.95f, pitchOf(low + third),
                          0.07f);
        ++bar;
    }
}

void Recording::playDrums()
{
    const auto named = [](std::string_view name) {
        const auto* found = std::ranges::find(beats, name, &Beat::name);
        return found != std::end(beats) ? *found : beats[0];
    };
    const Beat first = named(piece.drums), second = named(first.change);
    for (const Drum& drum : drumKit()) {
        std::vector<float> full, sound;
        addTones(full, drum.tones);
        for (std::size_t i = 0; i + 1 < full.size(); i += 2) sound.push_back((full[i] + full[i + 1]) / 2);
        for (std::size_t i = 0; i < melody.size(); ++i) {
            const Beat& beat = i < round ? first : second;
            if (!calm && beat.first[i % beat.first.size()] == drum.letter) tape.hit(sound, i * half, 0.34f);
            if (beat.second[i % beat.second.size()] == drum.letter)
                tape.hit(sound, i * half, calm ? 0.1f : 0.22f);
        }
    }
}

// Makes every piece as loud as the others.
Samples mixDown(const Tape& tape, bool calm)
{
    double sum = 0;
    for (const float value : tape.samples) sum += static_cast<double>(value) * value;
    const float factor =
        (calm ? 0.1f : 0.12f) / static_cast<float>(std::sqrt(sum / static_cast<double>(tape.samples.size())));
    Samples result;
    result.rate = rate;
    result.loops = true;
    result.data.resize(tape.samples.size());
    const auto loud = [factor](float value) { // peaks bend instead of breaking
        const float x = std::clamp(value * factor, -1.5f, 1.5f);
        return static_cast<std::int16_t>((x - x * x * x * 0.148f) * 30'000);
    };
    std::ranges::transform(tape.samples, result.data.begin(), loud);
    return result;
}
}

Samples playPiece(const Piece& piece, bool calm)
{
    const std::uint32_t seed = numberOfName(piece.name);
    Line melody = piece.melody.empty() ? composeMelody(piece, seed) : writeMelody(piece.melody);
    // Short bars leave room for a second verse.
    const Line again = piece.beats == 3 ? composeMelody(piece, seed + 1) : melody;
    melody.insert(melody.end(), again.begin(), again.end());
    Recording recording{piece, calm, melody};
    recording.playChords();
    recording.repeat();
    recording.playMelody();
    recording.playDrums();
    return mixDown(recording.tape, calm);
}

bool makeMusic(std::string_view name, Samples& result)
{
    bool calm = false;
    if (name.ends_with("_calm")) {
        calm = true;
        name.remove_suffix(5);
    }
    const bool known = name.ends_with("_bgm") || name == "eventdancingking/event_dance" ||
                       name == "eventzombie/event_zombiecity" || name == "eventfight/fight" ||
                       name == "eventghosthouse/ghosthouse";
    if (known) result = playPiece(pieceFor(name), calm);
    return known;
}
}
