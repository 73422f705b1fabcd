#include "game/screens/promotion/CrossPromotionManager.h"

#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"

namespace {
constexpr float stepSeconds = 0.35f, stepUnits = 7;
constexpr int lastLeft = -35, firstAbove = -30, lastRight = 30;
}

void CrossPromotionManager::created()
{
    const bool isTrain = hub().promotionProject == PROMOTION_PROJECT::TRAIN;
    const char* const clip = isTrain ? "title_gorvale_cross" : "title_sembrin_cross";
    const auto figure = [&](Vec2 at, std::string_view name) -> Object& {
        Object& made =
            Layout(*this).button(clip, at, [this] { onSelectPromotionCharacter(); }, {.name = name}).object();
        made.get<Button>()->scales = false;
        made.add<ClipPlayer>().play(clip);
        return made;
    };
    templeBottom = figure({35 * stepUnits, -72}, "promotionBelow");
    templeTop = figure({firstAbove * stepUnits, 118}, "promotionAbove");
    templeTop->scale = {-0.8f, 0.8f};
    templeTop->setActive(false);
}

void CrossPromotionManager::frame()
{
    if (_animationTime >= stepSeconds) {
        _animationTime = 0;
        step();
    }
    _animationTime += world().time.delta;
}

void CrossPromotionManager::step()
{
    _nowPositionX += _isNextFloor ? 1 : -1;
    (_isNextFloor ? templeTop : templeBottom)->position.x = static_cast<float>(_nowPositionX) * stepUnits;
    if (_isNextFloor && _nowPositionX >= lastRight) return object().destroy();
    if (_isNextFloor || _nowPositionX > lastLeft) return;
    _isNextFloor = true;
    _nowPositionX = firstAbove;
    templeBottom->setActive(false);
    templeTop->setActive(true);
}

void CrossPromotionManager::onSelectPromotionCharacter()
{
    if (object().isDying()) return;
    object().destroy();
    openTemplate("UI/promotionPopupPrefab");
}

void CrossPromotionPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {640, 760}, text("이런 게임은 어때요?", "More from Us"),
                                       {.band = Kit::titleBandPurple});
    window.sprite("ui_promotion_space", {0, 120});
    clipSprite(window, "ui_promotion_boss", {-130, 85});
    clipSprite(window, "title_cross_brasklet", {150, 40});
    window.label("BRASKLET", {0, 255},
                 {.size = 64, .color = rgb(0x8ef0ff), .outline = Type::ink, .outlineWidth = 6});
    window.label(text("세상에서 가장 어려운 보스에 맞서는\n비행 아케이드 게임입니다.",
                      "It's a flight arcade game\nagainst the world's most difficult boss."),
                 {0, -145}, within(Type::words, {580, 100}));
    buttonRow(window, {0, -275}, 340,
              {{.caption = text("플레이", "Play"),
                .clicked = [this] { onSelectPlayButton(); },
                .icon = Kit::play,
                .name = "playOther"}});
    afterReal(1, {this, [this] { _isOpen = true; }});
}

void CrossPromotionPopupManager::onSelectPlayButton()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage("com.quillonstudio.Brasklet");
}

void CrossPromotionPopupManager::onSelectClose()
{
    if (_isOpen) Popup::onSelectClose();
}
