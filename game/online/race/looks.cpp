#include "game/online/race/looks.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace online {

PlayerInfo ownProfile()
{
    const auto skinOf = [](CHAR_ID charID) { return hub().CharacterPath.at(charID).selectedSkinIndex; };
    const CHAR_ID selected = hub().SelectCharacter;
    const bool isDrawn = hub().isSelectRandomCharacter;
    PlayerInfo own = localPlayer();
    own.charID = isDrawn ? CHAR_ID::CHAR_RANDOM : selected;
    own.skinIndex = skinOf(own.charID);
    own.randomCharID = isDrawn ? number(selected) : -1;
    own.randomSkinIndex = isDrawn ? skinOf(selected) : 0;
    own.petID = hub().SelectPet;
    own.charTitle = user().getCharTitleSelect(selected);
    for (const auto& [slot, part] : hub().getPlayerCustomDic()) own.customDic[slot] = part;
    own.successiveCount = user().getIntegerCount(INTEGER_ID::PVP_SUCCESSIVE);
    return own;
}

CharacterLook lookOf(const PlayerInfo& player)
{
    return {player.charID, player.skinIndex, player.customDic, player.charTitle};
}

CharacterLook racingLookOf(const PlayerInfo& player)
{
    if (player.randomCharID == -1) return lookOf(player);
    return {CHAR_ID{player.randomCharID}, player.randomSkinIndex, player.customDic, player.charTitle};
}

bool hasTitle(const CharacterLook& look)
{
    return look.skinIndex == 0 && look.title && user().existCharTitle(look.charID, *look.title);
}

std::string iconOf(const PlayerInfo& player)
{
    const CharacterAniInfo* character = hub().CharacterPath.find(player.charID);
    if (!character) return "ui_icon_shadow";
    if (player.randomCharID != -1) return hub().CharacterPath.at(CHAR_ID::CHAR_RANDOM).look(0).iconName();
    if (player.charID == CHAR_ID::CHAR_CUSTOM) return "ui_icon_" + figureName(lookOf(player));
    return character->look(player.skinIndex).iconName();
}

namespace {

class NameTag : public Component
{
public:
    // The climber turns, but his name stays readable.
    void lateFrame() override { object().scale.x = object().parent()->scale.x; }
};

}

void updatePlayerName(std::string_view name)
{
    Object& climber = *hub().GameManager->Player;
    if (Object* earlier = climber.child("nameTag")) earlier->destroy();
    Layout(climber.addChild("nameTag", {0, 2.1f}).add<NameTag>()).label(name, {}, Type::onPicture);
}

}
