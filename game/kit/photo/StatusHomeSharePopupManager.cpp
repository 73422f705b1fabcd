/*
 * Runs a share from the button press to the popup that shows the print. photograph marks the
 * screen busy, sends in the photographer and starts an Exposure, which waits out his act, draws
 * the world and opens the popup. photoBand decides which strip of the screen is drawn, and
 * initSharePopup lays out the print, the buttons and, a moment later, the badge.
 */
#include "game/kit/photo/StatusHomeSharePopupManager.h"

#include "engine/app.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/share.h"
#include "game/visuals/sounds.h"

#include <cmath>

namespace {
struct ShareBadge
{
    const char *clip, *korean, *english;
};
// In the order of SHARE_TYPE.
constexpr ShareBadge shareBadges[] = {{"share_myroom", "마이 홈", "My Room"},
                                      {"share_status", "내 정보", "Status"},
                                      {"share_total", "누적 순위", "Total"},
                                      {"share_best", "최고 기록", "Best"},
                                      {"share_episode", "에피소드", "Episode"}};

class Exposure : public Component
{
public:
    // The arguments are taken by value because the routine goes on after photograph has returned.
    Routine _sharePicture(Ref<Popup> screen, Ref<Object> photographer, Photograph wish)
    {
        // By the durations in TakePictureManager.cpp he rises for 0.18 s, flashes for 0.5 s and is
        // down again at 0.86 s, but would destroy himself only at 1.18 s. A change to those times
        // has to keep 0.9 between the two.
        co_await seconds(0.9f);
        co_await frameEnd();
        photographer->destroy();
        photographer->setActive(false); // or his cap would be in the picture
        // Drawn before the screen is released, the caller is answered and the popup is made, so
        // nothing they change or add gets into the picture.
        Image picture = photoOfScreen(wish.type);
        screen->setBusy(false);
        wish.taken.answer();
        instantiate<StatusHomeSharePopupManager>("UI/statusHomeShareUIPrefab", screen->object())
            .initSharePopup(wish.type, std::move(picture), wish.closed);
        object().destroy();
    }
};
}

PhotoBand photoBand(SHARE_TYPE type, Vec2 screen)
{
    const float lowest = -screen.y / 2;
    const double ratio = static_cast<double>(screen.y) / static_cast<double>(screen.x);
    if (type != SHARE_TYPE::HOME && type != SHARE_TYPE::EPISODE)
        return {lowest, std::trunc(screen.y * 0.85f)};
    // The limit lies just under 16:9 (1.778), so such screens go on to the cuts below. A 720 by
    // 1200 screen has 1.667 and gives a band of 1104 from its lower edge.
    if (ratio < 1.77) return {lowest, std::trunc(screen.y * 0.92f)};

    // At 720 wide the band starts from 1280. A height of 1280 cuts 100: bottom -640, height 1180.
    // A height of 1440 cuts 20: bottom -660, height 1260.
    const float cut = ratio >= 1.9 ? 20 : ratio >= 1.8 ? 25 : 100;
    const float band = screen.x * 1.7777778f;
    return {std::max(lowest, -band / 2 - cut), std::trunc(band - cut)}; // never from below the screen
}

Image photoOfScreen(SHARE_TYPE type)
{
    World& world = World::current();
    const Vec2 size = world.screenSize();
    const PhotoBand band = photoBand(type, size);
    // drawWorld is given the middle of the band, not its edge: a bottom of -660 and a height of
    // 1260 give -30.
    return drawWorld(world, {0, band.bottom + band.height / 2}, {size.x, band.height});
}

void photograph(Popup& screen, Photograph wish)
{
    // A second press during an exposure is dropped, and neither of its callbacks is answered.
    if (screen.isBusy()) return;
    screen.setBusy(true);
    auto& photographer = instantiate<TakePictureManager>("takePicturePrefab", screen.object());
    // The empty callback is deliberate: Exposure keeps its own time and doesn't wait for his
    // answer.
    photographer.initTakePicture(wish.photographer, {}, false);
    instantiate<Exposure>("exposure", screen.object())
        .run(&Exposure::_sharePicture, Ref<Popup>(screen), Ref<Object>(photographer.object()),
             std::move(wish));
}

void StatusHomeSharePopupManager::initSharePopup(SHARE_TYPE shareType, Image texture, Callback<> showResult)
{
    _texture = std::move(texture);
    closed = std::move(showResult);
    // Measured on the member, since texture has been moved from. Both sides must be above zero, as
    // they are divided by next.
    const Vec2 taken{static_cast<float>(_texture.width()), static_cast<float>(_texture.height())};
    // The tighter side sets the scale, so the proportions stay: 720 by 1180 becomes about 488 by
    // 800. A smaller picture is enlarged.
    const Vec2 size = taken * std::min(560 / taken.x, 800 / taken.y);

    const Layout ui(*this);
    ui.shade(0.85f);
    const Layout print = ui.group("print", {0, 50});
    print.root().rotation = 2;
    // The dark plate is 8 larger than the paper, which leaves an edge of 4 all round.
    print.plate(Type::ink, {}, size + Vec2{48, 48});
    print.plate(rgb(0xfffaf0), {}, size + Vec2{40, 40});
    photoSprite(print, _texture, {}, size);
    ui.group(shareMyRoom, "badge", {0, 95 + size.y / 2});
    buttonRow(ui, {0, -480}, 580,
              {{.caption = text("닫기", "Close"),
                .clicked = [this] { Popup::onSelectClose(); },
                .picture = Kit::buttonGrey,
                .name = "close"},
               {.caption = text("공유하기", "Share"),
                .clicked = [this] { sharePicture(_texture, ownStoreLink()); },
                .icon = Kit::share,
                .name = "share",
                .main = true}});
    // The badge group made above has to exist by then, because the animation fills it.
    after(0.35f, {this, [this, shareType] { _runMyRoomAnimation(shareType); }});
}

// The badge is stamped on, and its words grow with it.
void StatusHomeSharePopupManager::_runMyRoomAnimation(SHARE_TYPE shareType)
{
    // The type is used as an index, so a new SHARE_TYPE needs its badge at the same position.
    const ShareBadge& badge = shareBadges[static_cast<int>(shareType)];
    const Layout ui(*this, *shareMyRoom);
    ClipPlayer& ribbon = clipSprite(ui, badge.clip, {});
    ribbon.onEvent = {this, [](int event) {
                          if (event == 1) playSound("sound_share_title");
                      }};
    Object& words = ui.label(text(badge.korean, badge.english), {}, within(Type::title, {250, 56})).object();
    words.scale = {0.3f, 0.3f};
    world().tweens().scale(words, {1, 1}, 0.35f);
}
