#include "game/kit/menus/MenuButton.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"

namespace {
struct FaceLook
{
    std::string_view ground;
    Vec2 size;
    Vec2 pictureAt;
    float pictureScale;
    float captionY;
    LabelLook caption;
    Vec2 badgeAt, lockAt;
};

constexpr LabelLook menuCaption{.size = 22, .outline = Type::ink};

// In the order of MenuFace.
constexpr FaceLook faceLooks[] = {
    {"menu_clear", {110, 110}, {0, 14}, 1, -39, within(menuCaption, {110, 30}), {24, 40}, {30, -4}},
    {"menu_disc", {90, 90}, {0, 3}, 1, -46, within(menuCaption, {106, 30}), {26, 36}, {28, -16}},
    {"menu_disc", {60, 60}, {0, 0}, 2.0f / 3, 0, {}, {20, 22}, {18, -14}},
    {Kit::buttonBlue, {150, 142}, {0, 24}, 1, -34, within(Type::onPicture, {130, 34}), {50, 58}, {40, 10}},
    {Kit::windowCell,
     {280, 190},
     {0, 30},
     4.0f / 3,
     -54,
     within({.size = 28, .color = Type::ink}, {250, 40}),
     {104, 74},
     {48, 0}},
    {Kit::windowCell,
     {196, 176},
     {0, 26},
     4.0f / 3,
     -52,
     within({.size = 25, .color = Type::ink}, {178, 36}),
     {68, 66},
     {40, 0}},
};

class ShopButtonAnimationManager : public Component
{
public:
    void frame() override
    {
        _nowTime += world().time.delta;
        if (_nowTime <= 0.35f) return;
        _nowTime = 0;
        get<Sprite>()->setEnabled(!get<Sprite>()->enabled());
    }

private:
    float _nowTime = 0;
};
}

void MenuWatcher::lateFrame()
{
    const std::pair now{menuRefreshes(), hub().popupUIList.size()};
    if (std::exchange(seen, now) != now) refresh();
}

void MenuButton::initMenuButton(const MenuRow& menuRow, MenuFace menuFace)
{
    row = &menuRow;
    face = menuFace;
    const Layout ui(*this);
    const bool isFeaturesOwn = row->build && !row->open && row->path.empty();
    if (isFeaturesOwn) return row->build(ui);

    const FaceLook& look = faceLooks[static_cast<std::size_t>(face)];
    Button& button =
        ui.button(look.ground, {}, [this] { onSelectButton(); }, {.size = look.size, .name = row->name});
    ground = button.get<Sprite>();
    const Layout on(*this, button.object());
    const Layout pictured = on.group("picture", look.pictureAt);
    pictured.root().scale = {look.pictureScale, look.pictureScale};
    pictured.sprite(picture, row->picture, {});
    if (row->isClip) picture->object().add<ClipPlayer>().play(row->picture);
    if (row->blinks) pictured.sprite("menu_twinkle", {}).object().add<ShopButtonAnimationManager>();
    if (face != MenuFace::Small) on.label(captionOf(*row), {0, look.captionY}, look.caption);
    padlock = on.sprite(Kit::lock, look.lockAt).object();
    buttonNew = badge(on, look.badgeAt);
    if (row->build) row->build(ui);
    refresh();
}

void MenuButton::refresh()
{
    if (!picture) return;
    const bool locked = isLocked(*row);
    picture->grey = locked;
    padlock->setActive(locked);
    if (face == MenuFace::Large) ground->setSprite(locked ? Kit::buttonGrey : Kit::buttonBlue);
    if (face == MenuFace::Card) showGauge();
    setLively(!locked && row->isLively && row->isLively());

    const Badge due = badgeOf(*row);
    if (std::exchange(shownBadge, due) == due) return;
    if (due == Badge::None) buttonNew->hideAnimation();
    if (due == Badge::New) buttonNew->showNewAnimation();
    if (due == Badge::Notice) buttonNew->showNoticeAnimation();
}

// A locked card has its picture at the left and what it needs at the right.
void MenuButton::showGauge()
{
    if (gauge) gauge->destroy();
    const bool hasGauge = isLocked(*row) && row->lock->current;
    ground->setSprite(isLocked(*row) ? Kit::windowCellOff : Kit::windowCell);
    picture->object().parent()->position.x = hasGauge ? -76.0f : 0.0f;
    if (!hasGauge) return;
    const MenuLock& lock = *row->lock;
    padlock->position.x = -48;
    const Layout ui = Layout(*this, ground->object()).group(gauge, "gauge", {56, 14});
    ui.label(text(lock.korean, lock.english), {0, 40}, within(menuCaption, {146, 30}));
    progressBar(ui, {}, 144, static_cast<float>(lock.current()) / static_cast<float>(lock.goal),
                grouped(lock.current()) + "/" + grouped(lock.goal));
}

void MenuButton::setLively(bool value)
{
    if (std::exchange(isLively, value) == value) return;
    Object& moved = picture->object();
    world().tweens().stop(moved);
    moved.position = {};
    if (isLively) world().tweens().move(moved, {0, 7}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
}

void MenuButton::onSelectButton()
{
    if (!isLocked(*row)) {
        if (hub().isLoading) return;
        beforeOpen.notify();
    }
    press(*row);
}

MenuButton& menuButton(const Layout& ui, const MenuRow& row, Vec2 at, MenuFace face)
{
    MenuButton& made = ui.root().addChild("place", at).add<MenuButton>();
    made.initMenuButton(row, face);
    return made;
}

void MenuStrip::initMenuStrip(const std::vector<const MenuRow*>& rows, const StripLook& stripLook)
{
    look = stripLook;
    const Layout ui(*this);
    if (!look.bar.empty()) ui.sprite(bar, look.bar, {});
    for (const MenuRow* row : rows) places.push_back({row, menuButton(ui, *row, {}, look.face).object()});
    refresh();
}

void MenuStrip::setRoom(float room)
{
    if (std::exchange(look.room, room) != room) refresh();
}

void MenuStrip::refresh()
{
    count = 0;
    for (const Place& place : places) {
        place.object->setActive(look.showsAll || ::isShown(*place.row));
        if (place.object->isActive()) place.object->position = look.step * static_cast<float>(count++);
    }
    const Vec2 span = look.step * static_cast<float>(std::max(count - 1, 0));
    if (look.isCentred)
        for (const Place& place : places) place.object->position = place.object->position - span * 0.5f;
    const float shrunk = look.room > 0 && length(span) > look.room ? look.room / length(span) : 1;
    object().scale = {shrunk, shrunk};
    if (!bar) return;
    bar->object().setActive(count > 0);
    bar->object().position = look.isCentred ? Vec2{} : span * 0.5f;
    bar->size = span + look.barMargin;
}

MenuStrip& menuStrip(const Layout& ui, Menu menu, Vec2 at, const StripLook& look)
{
    MenuStrip& made = ui.root().addChild("strip", at).add<MenuStrip>();
    made.initMenuStrip(menuRows(menu), look);
    return made;
}
