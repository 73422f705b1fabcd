#include "game/hud/RaceTrack.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"

namespace {
constexpr float laneLength = 440, laneMiddle = -20;
}

RaceTrack& raceTrack(const Layout& top, std::string_view end)
{
    RaceTrack& track = top.group("track", {-56, -62}).root().add<RaceTrack>();
    track.initRaceTrack(end);
    return track;
}

void RaceTrack::initRaceTrack(std::string_view end)
{
    const Layout ui(*this);
    constexpr Vec2 lane{laneLength + 36, 42};
    ui.sprite(Kit::progressFrame, {laneMiddle, -6}, lane);
    ui.sprite(stretch, Kit::progressFillBlue, {laneMiddle, -6}, lane).setFill(0);
    ui.sprite(end, {laneMiddle + laneLength / 2 + 36, 4});
    const auto marker = [&](Ref<Object>& kept, Ref<Sprite>& face, const char* name, std::string_view ring) {
        const Layout made = ui.group(kept, name);
        made.sprite(ring, {0, -3}, {75, 78});
        made.sprite(face, Kit::character, {0, 5}, {72, 72});
    };
    marker(enemyIcon, enemyFace, "enemyIcon", Kit::roundRed);
    marker(playerIcon, playerFace, "playerIcon", Kit::roundBlue);
    place(0, 0);
}

void RaceTrack::showPlayer()
{
    const CHAR_ID selected = hub().SelectCharacter;
    const CharacterAniInfo& character =
        hub().CharacterPath.at(selected == CHAR_ID::CHAR_RANDOMCHARACTER ? CHAR_ID::CHAR_RANDOM : selected);
    playerFace->setSprite(character.look(character.selectedSkinIndex).iconName());
}

void RaceTrack::showRival(std::string_view icon) { enemyFace->setSprite(icon); }

// The rival runs a little higher, so that he is seen when the two are level.
void RaceTrack::place(float player, float rival)
{
    playerIcon->position = {laneMiddle + (player - 0.5f) * laneLength, -6};
    enemyIcon->position = {laneMiddle + (rival - 0.5f) * laneLength, 16};
}
