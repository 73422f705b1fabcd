#include "game/results/ResultScene.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/modes.h"
#include "game/kit/widgets.h"

namespace {
// Where the pictures of a figure are hung up, from its feet.
constexpr Vec2 standingFigure{34, 9}, steppingFigure{0, -51};

class RepeatedClip : public ClipPlayer
{
public:
    void repeat(std::string clip, float pause)
    {
        sprite().setEnabled(true);
        play(clip, {this, [this, clip, pause] {
                        sprite().setEnabled(pause == 0);
                        after(pause, {this, [this, clip, pause] { repeat(clip, pause); }});
                    }});
    }
};
}

CharacterLook wornLook(CHAR_ID charID) { return {charID, hub().CharacterPath.at(charID).selectedSkinIndex}; }

ResultScene::ResultScene(const Layout& parent, Vec2 at, const RunScore& run)
    : ui(parent.group("scene", at)), run(run), isWon(run.isCleared || run.isNewRecord)
{
    ui.sprite("ui_selectmode_" + hub().ModePath.at(run.record->mode).name, {});
}

Object& ResultScene::climber(float x) const { return climber(x, isWon ? Cheers : Pants); }

Object& ResultScene::climber(float x, Mood mood) const { return figure(wornLook(run.climber), x, mood); }

Object& ResultScene::figure(const CharacterLook& look, float x, Mood mood) const
{
    return figure(figureName(look), x, mood);
}

Object& ResultScene::figure(const std::string& name, float x, Mood mood) const
{
    const Layout place = ui.group("figure", {x, ground});
    place.root().scale.x = x < 0 ? -1.0f : 1.0f;
    const Layout body = place.group("body");
    Tweens& tweens = ui.root().world().tweens();
    if (mood == Pants) {
        loopedSprite(body, "character_" + name + "_tired_", 2, 0.4f, steppingFigure);
        Object& sweat = clipSprite(body, "result_sweat", {48, 112}).object();
        sweat.name = "pants";
        return place.root();
    }
    clipSprite(body, name + "_idle", standingFigure);
    if (mood == Cheers) {
        tweens.move(body.root(), {0, 21}, 0.24f, {.repeats = -1});
        clipSprite(place, "result_twinkles", {0, 90}).object().name = "cheers";
    }
    return place.root();
}

Layout ResultScene::prop(std::string_view picture, Vec2 at, Motion motion) const
{
    const Layout place = ui.group("prop", at);
    place.sprite(picture, {});
    Object& thing = place.root();
    Tweens& tweens = thing.world().tweens();
    // Neighbours don't keep step.
    const TweenOptions forEver{
        .ease = Ease::InOut, .delay = std::fmod(std::abs(at.x), 37.0f) / 74, .repeats = -1};
    if (motion == Bobs) tweens.move(thing, at + Vec2{0, 12}, 0.6f, forEver);
    if (motion == Beats) tweens.scale(thing, {1.12f, 1.12f}, 0.35f, forEver);
    if (motion == Rocks) {
        thing.rotation = -7;
        tweens.rotate(thing, 7, 0.3f, forEver);
    }
    return place;
}

Object& ResultScene::clip(std::string_view name, Vec2 at, float pause) const
{
    Object& object = ui.group(name, at).root();
    object.add<RepeatedClip>().repeat(std::string(name), pause);
    return object;
}
