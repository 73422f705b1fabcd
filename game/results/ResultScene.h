#pragma once
#include "game/kit/figures.h"
#include "game/results/score_panel.h"

// The picture of a result: the landscape of the mode's card, 576 × 192 units about the origin, in which the
// mode's `ScorePanelRow::scene` stands figures and things that tell how the run went.
//
//     scene.climber(-150);
//     scene.prop("wave_shark", {150, -40}, ResultScene::Bobs);
class ResultScene
{
public:
    enum Mood { Cheers, Waits, Pants };
    enum Motion { Rests, Bobs, Rocks, Beats };
    static constexpr float ground = -78;

    ResultScene(const Layout& parent, Vec2 at, const RunScore& run);

    // Figures stand on the ground and look towards the middle.
    Object& climber(float x) const; // cheers or pants, as the run went
    Object& climber(float x, Mood mood) const;
    Object& figure(const CharacterLook& look, float x, Mood mood) const;
    Object& figure(const std::string& name, float x, Mood mood) const; // any person of the art

    Layout prop(std::string_view picture, Vec2 at, Motion motion = Rests) const; // builds on it
    Object& clip(std::string_view name, Vec2 at, float pause = 0) const;         // again and again

    const Layout ui;
    const RunScore run;
    const bool isWon; // cleared, or a record
};

CharacterLook wornLook(CHAR_ID charID);
