#include "game/hud/RaceTrack.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/kit/widgets.h"

#include <algorithm>
#include <functional>
#include <numeric>

namespace {
constexpr float laneLength = 440, laneMiddle = -20, faceWidth = 70;

Sprite& addFace(const Layout& marker, std::string_view ring, int order)
{
    marker.root().setOrder(order);
    marker.sprite(ring, {0, -3}, {75, 78});
    return marker.sprite(Kit::character, {0, 5}, {72, 72});
}

float placeOn(float part) { return laneMiddle + (part - 0.5f) * laneLength; }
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
    enemyFace = addFace(ui.group(enemyIcon, "enemyIcon"), Kit::roundRed, 8);
    playerFace = addFace(ui.group(playerIcon, "playerIcon"), Kit::roundBlue, 9);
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

void RaceTrack::showRivals(std::span<const std::string> icons)
{
    enemyIcon->setActive(false);
    const Layout row = renewedGroup(Layout(*this), rivalRow, "rivals", {0, 46});
    rivalIcons.clear();
    for (const std::string& icon : icons) {
        const Layout marker = row.group("enemyIcon");
        marker.root().scale = {2 / 3.0f, 2 / 3.0f};
        addFace(marker, Kit::roundRed, 8).setSprite(icon);
        rivalIcons.emplace_back(marker.root());
    }
}

// Whoever leads stands where he is; those who are level with him peep out a little behind.
void RaceTrack::place(float player, std::span<const float> rivals)
{
    constexpr float gap = 9;
    playerIcon->position.x = placeOn(player);
    std::vector<std::size_t> order(rivals.size());
    std::iota(order.begin(), order.end(), 0);
    std::ranges::stable_sort(order, std::greater{}, [&](std::size_t rival) { return rivals[rival]; });
    float free = placeOn(1);
    for (int behind = static_cast<int>(order.size()); const std::size_t rival : order) {
        Object& icon = *rivalIcons[rival];
        icon.position.x = std::min(placeOn(rivals[rival]), free);
        icon.setOrder(--behind);
        free = icon.position.x - gap;
    }
}

// Two who are nearly level stand side by side, the one ahead to the right.
void RaceTrack::place(float player, float rival)
{
    playerIcon->position = {placeOn(player), -6};
    enemyIcon->position = {placeOn(rival), 16}; // a little higher
    float &own = playerIcon->position.x, &other = enemyIcon->position.x;
    if (std::abs(own - other) >= faceWidth) return;
    const float left = std::clamp((own + other - faceWidth) / 2, laneMiddle - laneLength / 2,
                                  laneMiddle + laneLength / 2 - faceWidth);
    const bool leads = player > rival;
    own = left + (leads ? faceWidth : 0);
    other = left + (leads ? 0 : faceWidth);
}
