/*
 * Plays the opening of a box as a popup. showBox creates it, initBox builds the hall, the machine
 * if there is one and the box in two halves, and the routine open() runs the arrival, the rattling
 * and the burst. Rays and light start at scale zero and are brought out by tweens; the waits in
 * between are matched to the tweens' lengths. The routine ends by closing the popup, which is when
 * the caller's callback is due.
 */
#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/ScenePopup.h"
#include "game/kit/backcloth.h"
#include "game/kit/boxes.h"
#include "game/kit/confetti.h"
#include "game/kit/rays.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/visuals/sounds.h"

namespace {
// A box arrives, rattles harder and harder, and bursts open. Nothing cuts that short.
class MysteryBoxManager : public ScenePopup
{
public:
    void initBox(const BoxLook& look, Callback<> opened)
    {
        closed = std::move(opened);
        setBusy(true);
        const Layout ui(*this);
        backcloth(ui, "box_hall");
        const Layout scene = ui.group("window");
        for (const Vec2 at : glints) clipSprite(scene, "box_hall_twinkle", at);
        rays = addRays(scene, {0, 10}, 520);
        rays->scale = {0, 0};
        // Without a dispenser the Ref stays empty, and open() chooses the way of arrival by
        // testing it.
        if (!look.dispenser.empty()) {
            dispenser = clipSprite(scene, look.dispenser, foot + Vec2{0, 320}).object();
            dispenser->scale = {1.25f, 1.25f};
        }
        // It rocks and squashes on its foot.
        const Layout figure = scene.group(box, "mysteryBox", foot).group("enlarged");
        // The enlargement sits on an inner group, so the tweens can bring `box` back to a scale of
        // 1 without undoing it. It stretches the seam's offset as well: 130 * 4/3 puts the seam
        // about 173 above the foot.
        figure.root().scale = {enlarged, enlarged};
        const std::string picture(look.picture);
        light = figure.sprite("box_light", seam).object();
        light->scale = {0, 0};
        figure.sprite(picture + "_base", seam);
        lid = figure.sprite(picture + "_lid", seam).object();
        run(&MysteryBoxManager::open);
    }

    // Requests to close end here; open() gets past this by naming Popup::onSelectClose outright.
    void onSelectClose() override {}

private:
    static constexpr Vec2 foot{0, -200}, seam{0, 130};
    static constexpr Vec2 glints[] = {{-320, -130}, {300, -150}, {-250, -500},
                                      {320, -470},  {-190, 330}, {170, 400}};
    static constexpr float enlarged = 4.0f / 3;
    static constexpr TweenOptions gently{.real = true}, springy{.ease = Ease::BackOut, .real = true},
        bouncing{.ease = Ease::BounceOut, .real = true};

    Routine open()
    {
        // The starting pose is set before the wait, or the box would already stand in the hall
        // when the cover goes.
        if (dispenser)
            box->scale = {0, 0};
        else
            box->position.y = 860;
        while (isCovered()) co_await nextFrame(); // by an advert after the run
        Tweens& tweens = world().tweens();
        if (dispenser) {
            playSound("sound_gacha");
            co_await realSeconds(0.9f);
            box->position = foot + Vec2{0, 50};
            tweens.scale(*box, {1, 1}, 0.4f, springy);
            tweens.fade(*dispenser, 0, 0.45f, gently);
        } else {
            playSound("sound_box_drop");
        }
        // Both arrivals end with this move: 50 down after the machine, 1060 down (860 to -200) for
        // a drop. The wait of 0.6 s outlasts its 0.5 s.
        tweens.move(*box, foot, 0.5f, bouncing);
        co_await realSeconds(0.6f);

        playSound("sound_mysterybox_open");
        // A round takes 4 * 0.05 + 0.1 = 0.3 s. The widest tilt grows from 3.6 to 9 with the
        // force, and the last side, 0, leaves the box upright for what follows.
        for (const float force : {0.4f, 0.7f, 1.0f}) {
            tweens.move(*lid, seam + Vec2{0, 24 * force}, 0.1f, {.real = true, .repeats = 1});
            tweens.scale(*light, {1, 0.25f * force}, 0.1f, {.real = true, .repeats = 1});
            for (const float side : {1.0f, -1.0f, 0.6f, 0.0f}) {
                tweens.rotate(*box, 9 * force * side, 0.05f, gently);
                co_await realSeconds(0.05f);
            }
            co_await realSeconds(0.1f);
        }
        tweens.scale(*box, {1.18f, 0.78f}, 0.15f, gently);
        // Longer than the squash, so that burst() doesn't start a second scale tween on the box
        // while the first still runs.
        co_await realSeconds(0.18f);
        burst();
        // Outlasts the 0.6 s in which the lid flies off.
        co_await realSeconds(0.7f);
        Popup::onSelectClose();
    }

    void burst()
    {
        Tweens& tweens = world().tweens();
        tweens.scale(*box, {1, 1}, 0.5f, {.ease = Ease::ElasticOut, .real = true});
        // Out of the tallest window, so that it never hangs in the air.
        tweens.move(*lid, {-330, 1000}, 0.6f, {.ease = Ease::Linear, .real = true});
        tweens.rotate(*lid, 80, 0.6f, {.ease = Ease::Linear, .real = true});
        tweens.scale(*light, {1, 1}, 0.2f, springy);
        tweens.scale(*rays, {1.2f, 1.2f}, 0.3f, springy);
        const Layout ui(*this);
        throwConfetti(ui, {}, 36);
        throwConfetti(ui, {}, 7, Kit::star);
    }

    Ref<Object> dispenser, rays, box, lid, light;
};
}

void showBox(const BoxLook& box, Callback<> opened)
{
    instantiate<MysteryBoxManager>("UI/mysteryBoxPrefab").initBox(box, std::move(opened));
}
