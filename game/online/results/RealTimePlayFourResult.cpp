/*
 * Books the player's place in a race of up to four and draws the racers in order, each on a podium
 * and in a row of the table. `fill` books first and then walks the ranking once, so podium, row
 * and emoticon bubble share the same rank. It also keeps a hidden ready mark for each racer, which
 * the rematch methods light later.
 */
#include "game/online/results/RealTimePlayFourResult.h"

#include "game/core/GameData.h"
#include "game/kit/titles.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/online/match/ladders.h"
#include "game/online/race/looks.h"
#include "game/profile/UserData.h"

namespace online {
namespace {
// Indexed by rank, with 0 for the winner. Four places mean that a race may have at most three
// rivals.
constexpr Vec2 podiumPlaces[] = {{-80, 296}, {-240, 260}, {80, 236}, {240, 206}};

// Most stairs first; of equal ones the shorter time.
std::vector<const Racer*> ranking(const RaceEnd& end)
{
    // The pointers lead into `end`, so the list must not outlive it.
    std::vector<const Racer*> ranked;
    for (const Racer& rival : end.rivals) ranked.push_back(&rival);
    // Rivals equal in both stairs and time keep their slot order.
    std::ranges::stable_sort(ranked, [](const Racer* a, const Racer* b) {
        return a->stairs != b->stairs ? a->stairs > b->stairs : a->playtime < b->playtime;
    });
    // rankOf counts the rivals ahead by the same order, so its result is the index to insert at.
    // With 187 stairs against 243, 164 and 58 it is 1, and the player comes second.
    ranked.insert(ranked.begin() + rankOf(end), &end.player);
    return ranked;
}

// A negative count brings its own minus, and zero stays without a sign.
std::string withSign(int count) { return (count > 0 ? "+" : "") + std::to_string(count); }
}

void RealTimePlayFourResult::fill(const Layout& ui, const RaceEnd& end)
{
    // Races among friends, cut-off races and samples change no trophies or crystals.
    if (end.isWorld && !end.isDisconnectGame && !end.isSample) book(rankOf(end));

    clipSprite(ui, "race_result_stage", {0, 345});
    clipSprite(ui, "ui_4pvp_result_effect", {0, 400});
    const auto bubbleOf = [](int rank) { return podiumPlaces[rank] + Vec2{0, 210}; };
    emoticonUI = emoticonBar(ui, {0, -370}, bubbleOf(rankOf(end)));
    // `rank` grows at the end of the loop body, so everything in one pass belongs to the same
    // place.
    for (int rank = 0; const Racer* racer : ranking(end)) {
        const Layout podium = ui.group("podium", podiumPlaces[rank]);
        podium.sprite("race_podium" + std::to_string(rank + 1), {});
        characterFigure(podium, lookOf(racer->info), {}, 1.33f);
        podium.label(racer->info.name, {0, -26}, {.size = 20, .outline = Type::ink, .room = {148, 28}});

        const bool isPlayer = racer == &end.player;
        // Rows are 106 apart: rank 0 stands at y = 68 and rank 3 at 68 - 318 = -250.
        const Layout row =
            ui.group("rank" + std::to_string(rank + 1), {0, 68 - 106 * static_cast<float>(rank)});
        Object& readyMark = layoutRow(row, *racer, rank, isPlayer, end.isWorld);
        (isPlayer ? playerReadySprite : enemyReadySprite[racer->senderId]) = readyMark;
        if (!isPlayer) emoticonUI->setEnemyEmoticon(racer->senderId, bubbleOf(rank));
        ++rank;
    }
}

// The score depends on the trophies held so far, so it is worked out before the count is changed.
void RealTimePlayFourResult::book(int rank)
{
    const int trophies = getPvpFourScore(rank, localPlayer().pvpFourTrophyCount);
    Currency(MONEY_TYPE::CRYSTAL).add(getPvpFourCrystal(rank));
    localPlayer().pvpFourTrophyCount += trophies;
    user().store(SAVE_DATA::TROPY_COUNT);
    hub().gameScore.fourPvpTropy = trophies;
}

Object& RealTimePlayFourResult::layoutRow(const Layout& ui, const Racer& racer, int rank, bool isPlayer,
                                          bool isWorld)
{
    const PlayerInfo& info = racer.info;
    ui.sprite(isPlayer ? Kit::windowCellOn : Kit::windowCell, {}, {672, 102});
    ui.label(std::to_string(rank + 1), {-302, 2}, Type::title);
    fittedSprite(ui, iconOf(info), {-240, 2}, {72, 72});
    fittedSprite(ui, "ui_4pvp_level" + std::to_string(getPvpTrophyLevel(info.pvpFourTrophyCount)), {-172, 2},
                 {57, 57});
    const CharacterLook look = racingLookOf(info);
    // A title takes the upper line at y = 22, and the name then moves down from 2 to -16 to make
    // room.
    ui.label(info.name, {-30, hasTitle(look) ? -16.0f : 2},
             {.size = 26, .color = Type::ink, .room = {210, 36}});
    if (hasTitle(look)) titleLabel(ui, look.charID, info.charTitle, {-30, 22}).object().scale = {0.7f, 0.7f};
    ui.group("score").label(grouped(racer.stairs), {140, 2},
                            {.size = 46, .color = Type::ink, .room = {120, 60}});

    // Among friends both prizes read 0. In the world they are worked out from the profile in
    // `end`, which booking leaves alone, so the row shows what was booked.
    const auto prize = [&](std::string_view name, std::string_view icon, int count, float y) {
        const Layout line = ui.group(name, {270, y});
        line.sprite(icon, {-32, 0}, {36, 36});
        line.label(withSign(isWorld ? count : 0), {16, 0}, Type::onPicture);
    };
    prize("trophies", Kit::trophy, getPvpFourScore(rank, info.pvpFourTrophyCount), 21);
    prize("crystals", Kit::crystal, getPvpFourCrystal(rank), -17);

    const Layout ready = ui.group("ready", {-212, -20});
    ready.sprite(Kit::checkOn, {}, {45, 45});
    // Hidden until this racer asks for a rematch.
    ready.root().setActive(false);
    return ready.root();
}

void RealTimePlayFourResult::showRematchRequest(const Enemy& from)
{
    OnlineResult::showRematchRequest(from);
    // The sender must be one of the rivals laid out by `fill`, since at() throws for an unknown
    // id.
    enemyReadySprite.at(from.senderId)->setActive(true);
}

void RealTimePlayFourResult::onReMatch()
{
    OnlineResult::onReMatch();
    // The mark exists once `fill` has run, and the button that leads here is pressed after that.
    playerReadySprite->setActive(true);
}

}
