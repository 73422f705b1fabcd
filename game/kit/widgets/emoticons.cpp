#include "game/kit/emoticons.h"

namespace {
std::string emoticonKey(EMOTICON_ID emoticonID)
{
    const bool isKnown = number(emoticonID) >= 0 && emoticonID < EMOTICON_ID::max;
    return std::string(enumName(isKnown ? emoticonID : EMOTICON_ID::update));
}

void playForEver(ClipPlayer& player, const std::string& clip)
{
    player.play(clip, {&player, [&player, clip] { playForEver(player, clip); }});
}
}

std::string emoticonIcon(EMOTICON_ID emoticonID) { return "ui_pvp_emoticon_icon_" + emoticonKey(emoticonID); }
std::string emoticonClip(EMOTICON_ID emoticonID) { return "emoticon_" + emoticonKey(emoticonID); }

ClipPlayer& loopedEmoticon(const Layout& ui, EMOTICON_ID emoticonID, Vec2 at)
{
    ClipPlayer& player = ui.root().addChild("emoticon", at).add<ClipPlayer>();
    playForEver(player, emoticonClip(emoticonID));
    return player;
}
