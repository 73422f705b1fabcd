#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"

#include <map>

class ClipPlayer;

namespace online {

// One player's bubble.
class PvpEmoticonIconManager : public Component
{
public:
    void created() override;
    // Plays it twice, hides and calls back. One that comes meanwhile is dropped.
    void showAnimation(EMOTICON_ID emoticonID, Callback<> completeAnimation = {});
    bool isPlayAnimation() const { return object().isActive(); }

private:
    Ref<ClipPlayer> _anim;
};

// The player's three emoticons as buttons ("emoticon1" …), and everybody's bubbles. All places are those of
// the layout that it was built with.
class PvpEmoticonManager : public Component
{
public:
    void initPvpEmoticon(Vec2 barAt, Vec2 playerAt, bool isPlayMode);
    void setEnemyEmoticon(int senderId, Vec2 at);
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId);

private:
    PvpEmoticonIconManager& addBubble(std::string_view name, Vec2 at);
    void onSelectSlot(EMOTICON_ID emoticonID);

    Ref<Object> emoticonPanel;
    Ref<PvpEmoticonIconManager> playerIcon;
    std::map<int, Ref<PvpEmoticonIconManager>> _enemyIconDic;
    bool _isPlayMode = false;
};

// The bar measures 360 × 110 units, a bubble 125 × 125; they lie over their siblings.
PvpEmoticonManager& emoticonBar(const Layout& ui, Vec2 barAt, Vec2 playerAt, bool isPlayMode = false);

}
