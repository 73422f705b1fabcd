#include "game/hud/BuffPopupManager.h"

#include "engine/tween.h"
#include "game/hud/BuffUIManager.h"
#include "game/kit/AdManager.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace {
struct BuffText
{
    BUFF_ID buff;
    const char *koreanTitle, *title, *korean, *english;
};
constexpr BuffText texts[] = {
    {BUFF_ID::coin, "금괴 버프", "GOLD RUSH", "10분간 계단에서 금괴를 획득할 수 있습니다.",
     "Acquire Gold bullion on Rizudo for 10 Minutes"},
    {BUFF_ID::gem, "젬 버프", "GEM RUSH", "10분간 계단에서 젬을 획득할 수 있습니다.",
     "Acquire Gem on Rizudo for 10 Minutes"},
    {BUFF_ID::crystal, "크리스탈 버프", "CRYSTAL RUSH", "10분간 계단에서 크리스탈을 획득할 수 있습니다.",
     "Acquire Crystal on Rizudo for 10 Minutes"}};
}

void BuffPopupManager::initBuffPopup(BUFF_ID id, Callback<BUFF_ID> bought)
{
    buffID = id;
    activeBuff = std::move(bought);
    const BuffText& words = *std::ranges::find(texts, id, &BuffText::buff);
    const Layout window = titledWindow(Layout(*this), {580, 560}, text(words.koreanTitle, words.title));
    Object& rays = window.sprite(Kit::shine, {0, 96}, {300, 300}).object();
    world().tweens().rotate(rays, 360, 16, {.ease = Ease::Linear, .real = true, .repeats = -1});
    clipSprite(window, "ui_buff_" + std::string(enumName(id)), {0, 90});
    window.label(text(words.korean, words.english), {0, -84}, within(Type::words, {340, 80}));
    window.button(Kit::buttonPurple, {0, -192}, [this] { onSelectVideoButton(); },
                  {.size = {320, 110},
                   .caption = text("영상 보기", "WATCH"),
                   .icon = Kit::video,
                   .name = "video",
                   .main = true});
}

// What was paid for hangs on the profile; the popup and the bar may be gone by then.
void BuffPopupManager::onSelectVideoButton()
{
    const auto grant = [id = buffID, bought = activeBuff,
                        popup = Ref<BuffPopupManager>(this)](bool isComplete) {
        if (!isComplete) return;
        UserData& user = *UserData::Instance();
        user.setEventStringData(BuffUIManager::getBuffSaveDataID(id), "0");
        user.updateOnOff(BuffUIManager::getBuffOnOffSaveDataID(id), true, true);
        if (popup) popup->onSelectClose();
        bought.notify(id);
    };
    AdManager::getInstance()->showVideoAd(VIDEO_TYPE::buff, {UserData::Instance(), grant});
}
