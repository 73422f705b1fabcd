#include "game/kit/shop/signs.h"

#include "engine/input.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

void SaleAnimationManager::runSaleAnimation(SALE_PERCENT percent)
{
    _aniName = percent == SALE_PERCENT::SALE_60   ? "ui_character_sale60_"
               : percent == SALE_PERCENT::SALE_40 ? "ui_character_sale40_"
                                                  : "ui_character_sale20_";
    get<AnimationManager>()->loopFrames(_aniName, 5, 0.15f);
}

void SaleAnimationManager::runEventSaleAnimation(int percent)
{
    const bool hasOwnFrames = percent == 20 || percent == 40 || percent == 60;
    _aniName = "ui_shop_event_sale" + (hasOwnFrames ? std::to_string(percent) + "_" : "");
    get<AnimationManager>()->loopFrames(_aniName, 4, 0.15f);
}

SaleAnimationManager& saleBadge(const Layout& ui, Vec2 at, int percent, bool isEvent)
{
    const Layout tag = ui.group("sale", at);
    auto& badge = animatedSprite(tag, "ui_character_sale20_1", {}).object().add<SaleAnimationManager>();
    tag.label("-" + std::to_string(percent) + "%", {}, within(Type::onPicture, {76, 36}));
    if (isEvent)
        badge.runEventSaleAnimation(percent);
    else if (percent == 20 || percent == 40 || percent == 60)
        badge.runSaleAnimation(static_cast<SALE_PERCENT>(percent / 20 - 1));
    return badge;
}

void formerPrice(const Layout& ui, Vec2 at, int price)
{
    const Layout former = ui.group("formerPrice", at);
    const Label& label =
        former.label(grouped(price), {}, {.size = 22, .outline = Type::ink, .outlineWidth = 2});
    former.plate(rgb(0xf0384c), {}, {label.area().x + 10, 3}).object().rotation = 6;
}

void eventPanel(const Layout& ui, Vec2 at, EVENT_NAME_ID event)
{
    constexpr struct
    {
        const char *korean, *english;
    } names[] = {{"새해 이벤트", "New Year event"},    {"설날 이벤트", "Seollal event"},
                 {"새 학기 이벤트", "School event"},   {"어린이날 이벤트", "Children's Day event"},
                 {"여름 이벤트", "Summer event"},      {"추석 이벤트", "Chuseok event"},
                 {"할로윈 이벤트", "Halloween event"}, {"크리스마스 이벤트", "Christmas event"}};
    const auto& name = names[static_cast<std::size_t>(event)];
    const bool isRunning = event == EVENT_NAME_ID::chuseok &&
                           hub().getNowWeeklyMissionDay() <= GameData::EVENT_CHUSEOK2023_COMPLETE_DAY;
    const Layout panel = ui.group("event", at);
    panel.sprite(Kit::buttonPurple, {}, {400, 100});
    clipSprite(panel, "ui_shop_event_mark_" + std::string(enumName(event)), {-150, 8});
    panel.label(text(name.korean, name.english), {44, 22}, within(Type::onPicture, {284, 36}));
    panel.label(isRunning ? text("이벤트 기간 한정 판매", "While the event lasts")
                          : text("한정 판매", "Limited edition"),
                {44, -12}, {.size = 21, .color = rgb(0xffe9a8), .room = {284, 30}});
}

Layout specialPanel(const Layout& ui, Vec2 at, std::string_view picture, std::string_view words)
{
    const Layout panel = ui.group("special", at);
    panel.sprite(Kit::windowList, {}, {600, 84});
    fittedSprite(panel, picture, {-246, 0}, {72, 64});
    panel.label(words, {40, 0}, within(Type::words, {480, 72}));
    return panel;
}

void NeedBlink::blink(float fTime, Label& balance, Object& coinOn)
{
    if (isBlinking) return;
    isBlinking = true;
    label = balance;
    highlight = coinOn;
    coinOn.setActive(true);
    world().input().enabled = false;
    run(&NeedBlink::NeedCoinAction, fTime);
}

Routine NeedBlink::NeedCoinAction(float fTime)
{
    for (int step = 0; static_cast<float>(step) / 60 < fTime; ++step) {
        if (label) label->tint = step / 6 % 2 ? rgb(0xffffff) : rgb(0xff4858);
        co_await nextFrame();
    }
    restore();
}

void NeedBlink::hidden() { restore(); }

void NeedBlink::restore()
{
    if (!std::exchange(isBlinking, false)) return;
    if (label) label->tint = rgb(0xffffff);
    if (highlight) highlight->setActive(false);
    world().input().enabled = true;
}
