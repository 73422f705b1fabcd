#include "game/online/race/PvpEmoticonManager.h"

#include "engine/clip_player.h"
#include "game/kit/emoticons.h"
#include "game/online/match/GPGSManager.h"
#include "game/profile/UserData.h"

namespace online {

void PvpEmoticonIconManager::created()
{
    _anim = object().add<ClipPlayer>();
    object().scale = {0.8f, 0.8f};
    object().setActive(false);
}

void PvpEmoticonIconManager::showAnimation(EMOTICON_ID emoticonID, Callback<> completeAnimation)
{
    if (isPlayAnimation()) return;
    object().setActive(true);
    const auto hide = [this, completeAnimation] {
        object().setActive(false);
        completeAnimation.answer();
    };
    const std::string clip = emoticonClip(emoticonID);
    _anim->play(clip, {this, [this, clip, hide] { _anim->play(clip, {this, hide}); }});
}

// In a race the bar is a column over the right thumb, clear of the climbers, and the bubbles keep to the top.
void PvpEmoticonManager::initPvpEmoticon(Vec2 barAt, Vec2 playerAt, bool isPlayMode)
{
    _isPlayMode = isPlayMode;
    const Layout bar = Layout(*this).edge({0, isPlayMode ? -1.0f : 0}, "emoticons", barAt);
    emoticonPanel = bar.root();
    const float size = isPlayMode ? 90 : 110;
    for (int slot = 0; slot < 3; ++slot) {
        const EMOTICON_ID emoticonID = user().getEmoticonSlot(EMOTICON_SLOT_ID{slot});
        const float along = (size + 10) * static_cast<float>(slot - 1);
        bar.button(emoticonIcon(emoticonID) + (isPlayMode ? "_play" : ""),
                   isPlayMode ? Vec2{0, along} : Vec2{along, 0},
                   [this, emoticonID] { onSelectSlot(emoticonID); },
                   {.size = {size, size}, .name = "emoticon" + std::to_string(slot + 1)});
    }
    playerIcon = addBubble("playerEmoticon", playerAt);
}

PvpEmoticonIconManager& PvpEmoticonManager::addBubble(std::string_view name, Vec2 at)
{
    return Layout(*this).edge({0, _isPlayMode ? 1.0f : 0}, name, at).root().add<PvpEmoticonIconManager>();
}

void PvpEmoticonManager::setEnemyEmoticon(int senderId, Vec2 at)
{
    Ref<PvpEmoticonIconManager>& bubble = _enemyIconDic[senderId];
    if (bubble) bubble->object().destroy();
    bubble = addBubble("enemyEmoticon", at);
}

void PvpEmoticonManager::showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId)
{
    if (const auto bound = _enemyIconDic.find(senderId); bound != _enemyIconDic.end())
        bound->second->showAnimation(emoticonID);
}

void PvpEmoticonManager::onSelectSlot(EMOTICON_ID emoticonID)
{
    if (emoticonID == EMOTICON_ID::empty) return;
    emoticonPanel->setActive(false);
    if (_isPlayMode) match().isUseEmoticon = true;
    if (match().requestState > REQUEST_STATE::INSERT_ROOM) match().sendEmoticon(emoticonID);
    playerIcon->showAnimation(emoticonID, {this, [this] { emoticonPanel->setActive(true); }});
}

PvpEmoticonManager& emoticonBar(const Layout& ui, Vec2 barAt, Vec2 playerAt, bool isPlayMode)
{
    Object& object = ui.root().addChild("emoticonUI");
    object.setOrder(5);
    auto& bar = object.add<PvpEmoticonManager>();
    bar.initPvpEmoticon(barAt, playerAt, isPlayMode);
    return bar;
}

}
