#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/templates.h"
#include "game/screens/screen_effects.h"

#include <array>

namespace {
// Fills the window with the sprite of its object, whatever the window's shape.
class WindowCover : public Component
{
public:
    bool isBehindStairs = true;

    void lateFrame() override
    {
        Sprite& sprite = *get<Sprite>();
        const Vec2 screen = world().screenSize();
        if (!isBehindStairs) {
            sprite.size = screen;
            return;
        }
        const Picture& picture = world().assets().sprite(sprite.spriteName());
        const Vec2 pixels{static_cast<float>(picture.image.width()),
                          static_cast<float>(picture.image.height())};
        const Vec2 view = screen * (0.01f / world().backdropCamera.zoom);
        sprite.size = pixels * std::max(view.x / pixels.x, view.y / pixels.y);
        // The backdrop's origin lies on the window's lower edge, 360 screen units left of its middle.
        object().position = {3.6f / world().backdropCamera.zoom,
                             view.y / 2 + (picture.pivot.y - 0.5f) * sprite.size.y};
    }
};

struct ModeEffectRow
{
    std::optional<MODE_ID> keptIn; // unset: in all
    std::string_view clip;
    std::optional<float> y; // over the stairs; unset: it fills the window
    bool isBehindStairs = false;
};

// In the order of ModeEffect.
constexpr ModeEffectRow modeEffects[] = {
    {MODE_ID::WAVE, "effect_wave", -300},   {MODE_ID::HARD, "effect_hardmode"},
    {MODE_ID::TORCH, "effect_night", -100}, {MODE_ID::PETAWAKEN_MODE, "petevolve_bg_effect", {}, true},
    {{}, "petevolve_bg_effect", {}, true},  {MODE_ID::REALTIME, "effect_deathmatch_bg", {}, true},
};

struct KeptEffects : Component
{
    Ref<Object> dashEffect, effectFull, overStairs;
    std::array<Ref<Object>, std::size(modeEffects)> ofModes;
};

KeptEffects& keptEffects()
{
    if (auto* kept = uiRoot().get<KeptEffects>()) return *kept;
    KeptEffects& kept = uiRoot().add<KeptEffects>();
    kept.overStairs = uiRoot().addChild("overlays", {0, 640});
    kept.overStairs->anchor = {0, -1};
    kept.overStairs->setOrder(-10);
    return kept;
}

void playBehindStairs(Ref<Object>& effect, std::string_view clip, int order)
{
    if (!effect) {
        effect = World::current().backdrop().addChild(std::string(clip));
        effect->setOrder(order);
        effect->add<ClipPlayer>();
        effect->add<WindowCover>();
    }
    effect->get<ClipPlayer>()->play(clip);
}

void removeEffect(Ref<Object>& effect)
{
    if (effect) effect->destroy();
    effect = nullptr;
}

constexpr int fullOrder = 100, modeOrder = 101, dashOrder = 102;
}

void createDashEffect() { playBehindStairs(keptEffects().dashEffect, "effect_dash", dashOrder); }
void removeDashEffect() { removeEffect(keptEffects().dashEffect); }

void createFullEffect(std::optional<CHAR_ID> charID)
{
    const std::string clip = charID ? hub().CharacterPath.at(*charID).name + "_bg" : "eventmode_bg";
    playBehindStairs(keptEffects().effectFull, clip, fullOrder);
}

void createEventChristmas2020Effect()
{
    playBehindStairs(keptEffects().effectFull, "event_christmas2020_effect", fullOrder);
}

void removeFullEffect() { removeEffect(keptEffects().effectFull); }

void fitFullEffect()
{
    const CHAR_ID charID = hub().SelectCharacter;
    if (hub().CharacterPath.at(charID).specialType == CHAR_SPECIAL_TYPE::FULLEFFECT)
        createFullEffect(charID);
    else
        removeFullEffect();
}

Object* findModeEffect(ModeEffect kind)
{
    return keptEffects().ofModes[static_cast<std::size_t>(kind)].get();
}

Object& createModeEffect(ModeEffect kind)
{
    const ModeEffectRow& row = modeEffects[static_cast<std::size_t>(kind)];
    Ref<Object>& effect = keptEffects().ofModes[static_cast<std::size_t>(kind)];
    if (effect) return *effect;
    if (row.isBehindStairs) {
        playBehindStairs(effect, row.clip, modeOrder);
        return *effect;
    }
    effect = (row.y ? *keptEffects().overStairs : uiRoot())
                 .addChild(std::string(row.clip), {0, row.y.value_or(0)});
    effect->setOrder(-10);
    if (kind == ModeEffect::Night)
        effect->add<Darkness>().size = {760, 760};
    else
        effect->add<ClipPlayer>().play(row.clip);
    if (!row.y) effect->add<WindowCover>().isBehindStairs = false;
    return *effect;
}

void removeModeEffect()
{
    for (std::size_t kind = 0; kind < std::size(modeEffects); ++kind)
        if (modeEffects[kind].keptIn.value_or(hub().SelectMode) != hub().SelectMode)
            removeEffect(keptEffects().ofModes[kind]);
}

void hideModeEffects()
{
    for (const Ref<Object>& effect : keptEffects().ofModes)
        if (effect) effect->setActive(false);
}
