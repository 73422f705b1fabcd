#include "game/kit/NewEffectManager.h"

#include "engine/layout.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/art/interface/names.h"

void NewEffectManager::showNewAnimation() { show(Kit::badgeNew); }
void NewEffectManager::showNoticeAnimation() { show(Kit::badgeNotice); }
void NewEffectManager::runEventAnimation() { show("badge_event"); }

void NewEffectManager::hideAnimation()
{
    _isShowAnimation = false;
    object().setActive(false);
}

void NewEffectManager::show(std::string_view picture)
{
    _isShowAnimation = true;
    object().setActive(true);
    get<Sprite>()->setSprite(picture);
    object().scale = {1, 1};
    world().tweens().scale(object(), {1.15f, 1.15f}, 0.3f, {.ease = Ease::InOut, .repeats = -1});
}

NewEffectManager& badge(const Layout& ui, Vec2 at)
{
    NewEffectManager& made = ui.sprite(Kit::badgeNew, at).object().add<NewEffectManager>();
    made.hideAnimation();
    return made;
}
