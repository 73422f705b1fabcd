#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/results/mode_records.h"

class ResultScene;

// What the result knows of the run, read before the profile learnt of it.
struct RunScore
{
    const ModeRecord* record = nullptr;
    CHAR_ID climber{};
    int score = 0; // stairs, hundredths of a second, rivals: what the record counts
    int stage = 0; // the one that was played, where a mode is a ladder of them
    bool isCleared = false, isNewRecord = false;
};

inline bool whenCleared(const RunScore& run) { return run.isCleared; }

// A mode's part of the common result; a row of `Feature::scores`. A mode without one shows its score and its
// record, its time, or its stage, as its ModeRecord says.
struct ScorePanelRow
{
    MODE_ID mode{};
    bool (*isCleared)() = nullptr;                // unset: as its record says
    void (*learn)(const RunScore& run) = nullptr; // what else the profile keeps; stored by the result's flush
    void (*show)(const Layout& area, const RunScore& run) = nullptr; // within 570 × 330 units
    void (*scene)(const ResultScene& scene) = nullptr; // the picture above; unset: the climber alone
    bool hasLetters = true;                            // the letters of the bonus stage follow
    bool (*leadsOn)(const RunScore& run) = nullptr; // in a ladder of stages: the next run is that of the next
};

// Something beside the score that a feature offers after a run; a row of `Feature::offers`. It builds within
// 170 × 150 units, or leaves its place empty or hidden: the others close up.
struct ResultOfferRow
{
    int order = 0;
    void (*show)(const Layout& place) = nullptr;
};

// The pieces of the usual panels, for those of the modes.
void layoutUsualScore(const Layout& area, const RunScore& run);
void layoutHeading(const Layout& area, const RunScore& run,
                   Vec2 scoreAt); // the mode; a record's mark and rays
Label& countingNumber(const Layout& ui, int number, Vec2 at, float size = 130); // runs up from 0
void layoutBest(const Layout& area, const RunScore& run, Vec2 at);
void layoutOutcome(const Layout& area, bool isCleared, Vec2 at, std::string_view failure = {});
void layoutStage(const Layout& area, const RunScore& run, std::string_view failure = {}); // down to y = −90

// A result without a run, for the `preview` of a TemplateRow. The records are made to fit it, in memory only.
void previewScore(MODE_ID mode, RunScore run);
Object& openEmptyResult(); // in the lobby's place; the preview of a mode's own result is built on it
