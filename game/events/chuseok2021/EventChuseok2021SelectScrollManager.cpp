#include "game/events/chuseok2021/EventChuseok2021SelectScrollManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/AdManager.h"
#include "game/kit/buttons.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

namespace chuseok2021 {
namespace {
constexpr std::string_view scrollClip = "ui_event_chuseok2021_scroll";
constexpr float unrollTime = 0.4f, contentTime = 0.2f, lookTime = 0.5f;
constexpr float bottomRow = -320;
}

void EventChuseok2021SelectScrollManager::layout(Layout& ui)
{
    const Layout inside = titledWindow(ui, {666, 850}, text("족자 세 폭", "Three Scrolls"),
                                       {.band = Kit::titleBandGreen, .closes = false});
    window = inside.root();
    inside.sprite("ui_event_chuseok2021_wall", {0, 62});
    inside.group(title, "title", {0, bottomRow})
        .label(text("족자를 하나 고르세요!", "Pick a scroll!"), {}, Type::heading);

    contents = drawScrolls();
    for (int index = 0; index < std::ssize(contents); ++index) {
        Button& cell = inside.button(scrollClip, gridCell(index, 3, {198, 0}, {0, 47}),
                                     [this, index] { _onSelectCell(index); },
                                     {.sound = "", .name = "scroll" + std::to_string(index), .main = true});
        cell.object().add<ClipPlayer>().play("ui_event_chuseok2021_scroll_waiting");
        _scrollList[index] = cell.object();
    }
}

void EventChuseok2021SelectScrollManager::_onSelectCell(int index)
{
    if (_isSelectScroll) return;
    if (!_isUseBonus && !pay(pickPrice)) return Popup::onSelectClose();
    _isSelectScroll = true;
    grantReward(contents[index]);
    playSound("event_chuseok2021_scroll");
    run(&EventChuseok2021SelectScrollManager::runScrollAnimation, index);
}

Routine EventChuseok2021SelectScrollManager::runScrollAnimation(int index)
{
    const Reward content = contents[index];
    const Layout face = renewedGroup(Layout(*this, *_scrollList[index]), faces[index], "content");
    _scrollList[index]->get<ClipPlayer>()->play(scrollClip);
    co_await seconds(unrollTime);

    fittedSprite(face, rewardPicture(content), {0, 20}, {108, 108});
    face.label("x" + std::to_string(content.count), {0, -70}, Type::heading);
    face.root().scale = {0.3f, 0.3f};
    world().tweens().scale(face.root(), {1, 1}, contentTime, {.ease = Ease::BackOut});
    co_await seconds(contentTime + lookTime);

    showRewards({content});
    _showBottomUI();
}

void EventChuseok2021SelectScrollManager::_showBottomUI()
{
    title->setActive(false);
    const Layout ui = renewedGroup(Layout(*this, *window), bottomUI, "bottomUI", {0, bottomRow});
    Button& ok = confirmButton(ui, {}, {260, 110}, [this] { Popup::onSelectClose(); });
    if (_isUseBonus) return;

    constexpr VIDEO_TYPE video = VIDEO_TYPE::event_chuseok2021_double;
    offerVideo(ui, {140, 0}, {.video = video, .caption = text("하나 더!", "One more!"), .size = {300, 110}},
               {this, [this] { _completeVideo(); }});
    AdManager::getInstance()->isLoadedVideoAd(
        video, {&ok, [&ok](bool isLoaded) { ok.object().position.x = isLoaded ? -160 : 0; }});
}

void EventChuseok2021SelectScrollManager::_completeVideo()
{
    _isUseBonus = true;
    _isSelectScroll = false;
    bottomUI->setActive(false);
    title->setActive(true);
}

}
