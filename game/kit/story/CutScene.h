#pragma once
#include "game/core/ids/profile_keys.h"
#include "game/kit/ScenePopup.h"
#include "game/kit/story/StoryFigure.h"

#include <span>

// A story in pictures: cuts of a backdrop, figures who move before it, and a line below.
//
//     constexpr Cut opening[] = {
//         {.backdrop = "witch_yard", .korean = "어느 날 밤…", .english = "One night…", .sound = "sound_owl",
//          .actors = {{.figure = CHAR_ID::CHAR_SALESMAN, .at = {420, -220}, .by = {-300, 0}}}}};
//     showCutScene(object(), opening, ONOFF_ID::IS_NEW_ZOMBIE_INFO);
struct CutActor
{
    StoryFigure figure = {};
    Vec2 at{}; // from the middle of the picture; what lies outside of it is hidden
    Vec2 by{}; // the way that it goes
    float size = 2;
    bool mirrored = false;  // it faces right
    float delay = 0;        // until it appears
    float seconds = 1.2f;   // for its way
    std::string_view plays; // a clip in place of the figure's waiting one, such as "salesman_drop"
};

struct Cut
{
    enum Effect { Calm, Shake, Flash };

    std::string_view backdrop; // a picture or clip of 220 × 220 pixels
    const char *korean = "", *english = "";
    std::string_view sound, lateSound; // at its start, and halfway
    Effect effect = Calm;              // at its start
    float seconds = 2.6f;              // at least: a long line stays until it can be read
    CutActor actors[6] = {};           // from back to front
};

// It silences the music and can't be skipped: only "ok", which comes after the last cut, ends it.
class CutScene : public ScenePopup
{
public:
    void initCutScene(std::span<const Cut> cuts, std::optional<ONOFF_ID> seen);
    void onSelectClose() override {}

private:
    Routine play(std::span<const Cut> cuts);
    void showCut(const Cut& cut);
    void showProgress(int shown, int count);
    void showActor(const Layout& picture, const CutActor& actor);
    void onSelectOkButton();

    std::optional<ONOFF_ID> seenFlag;
    Ref<Object> screen, shownCut, dots;
    Ref<Label> caption;
    Ref<Button> okButton;
};

// OK stores `seen` (unset: a replay), brings the music back and answers `ended`.
CutScene& showCutScene(Object& parent, std::span<const Cut> cuts, std::optional<ONOFF_ID> seen,
                       Callback<> ended = {});
