#include "game/modes/mode_list/cards.h"

namespace mode_list {
namespace {
using namespace art::shape;

// clang-format off
art::Landscape duzazideCard()
{
    return {.sky = {0xd8f0fc, 0x9cd0f4},
            .ground = {{cloud, 36, 52, 10, 0xffffff, 0xffffff, 20, 120},
                       {balloon, 148, 44, 18, 0xf07878, 0xfff4e0, 30},
                       {peaks, 0, 12, 22, 0x98b8e0, 0xffffff, 110},
                       {hills, 0, 14, 12, 0x88c898, 0x88c898, 60},
                       {bush, 6, 8, 7, 0x60b068, 0xf8b0c0, 20, 45},
                       {street, 0, 8, 0, 0xb8b0c0, 0xffffff, 0}}};
}

art::Landscape timeCard()
{
    return {.sky = {0xfce8b0, 0xf8b878},
            .ground = {{hills, 0, 14, 16, 0xe89c68, 0xe89c68, 70},
                       {flag, 12, 12, 26, 0xf05858, 0xffffff, 20, 34},
                       {checker, 0, 12, 0, 0xf8f0e8, 0x6c6478, 20}}};
}

art::Landscape waveCard()
{
    return {.sky = {0xd8f8f4, 0x78ccf0},
            .ground = {{sun, 168, 50, 12, 0xfff0a8, 0xffffff, 10},
                       {palm, 128, 24, 34, 0x58b878, 0xb88858, 30},
                       {sea, 0, 28, 60, 0x48a0e0, 0xf4fff8, 0}}};
}

art::Landscape thiefCard()
{
    return {.sky = {0x8078b8, 0x40407c},
            .ground = {{moon, 166, 50, 9, 0xfff1cf, 0xffffff, 10},
                       {towers, 0, 8, 18, 0x48487c, 0xf8d878, 20},
                       {lamp, 20, 8, 34, 0x38345c, 0xffdc90, 0, 70},
                       {paving, 0, 8, 0, 0x645c88, 0x48446c, 0}},
            .strewn = {{stars, 0.5f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

art::Landscape voltCard()
{
    return {.sky = {0x9888c0, 0x484078},
            .ground = {{latticeTower, 40, 8, 48, 0x504878, 0xf8e058, 20, 62},
                       {factory, 160, 8, 36, 0x585080, 0xf8e058, 20},
                       {cloud, 10, 58, 18, 0x68609c, 0x68609c, 0, 44},
                       {meadow, 0, 8, 0, 0x585880, 0xf8e058, 0}}};
}

art::Landscape hardCard()
{
    return {.sky = {0xf08850, 0x782840},
            .ground = {{volcano, 150, 8, 48, 0x703448, 0xfcb058, 10},
                       {volcano, 70, 8, 32, 0x8c4050, 0xfcb058, 50},
                       {paving, 0, 8, 0, 0x6c3444, 0x482438, 0}}};
}

art::Landscape relayCard()
{
    return {.sky = {0xe8f8d8, 0x90d4ec},
            .ground = {{hills, 0, 16, 18, 0x88c888, 0x88c888, 60},
                       {tree, 20, 14, 28, 0x58a868, 0x90705c, 20, 48},
                       {street, 0, 14, 0, 0xd87858, 0xffffff, 0}}};
}

art::Landscape dragonCard()
{
    return {.sky = {0xf8d0e0, 0xa080d8},
            .ground = {{peaks, 0, 8, 34, 0x8868b8, 0xf0e0f8, 40},
                       {dragon, 150, 46, 24, 0x7048a8, 0xf8d060, 10},
                       {cloudBank, 0, 12, 24, 0xfff0f8, 0xffffff, 10}}};
}

art::Landscape battleCard()
{
    return {.sky = {0xf8c888, 0xd86860},
            .ground = {{temple, 140, 10, 44, 0xe8c098, 0xb85850, 30},
                       {flag, 14, 10, 34, 0xd84048, 0xf8d860, 10, 44},
                       {sand, 0, 10, 0, 0xe0b078, 0xc08858, 0}}};
}

art::Landscape stageCard()
{
    return {.sky = {0xe0f8e0, 0x88d0f0},
            .ground = {{hills, 0, 12, 26, 0x78c078, 0x78c078, 50},
                       {castle, 150, 12, 42, 0xe8e0f0, 0xe06868, 20},
                       {bush, 10, 8, 10, 0x58a860, 0xf8b080, 10, 40},
                       {meadow, 0, 10, 0, 0x8cc474, 0xf8d878, 0}}};
}

art::Landscape nightCard()
{
    return {.sky = {0x40487c, 0x181838},
            .ground = {{crescent, 168, 48, 12, 0xf8f0b0, 0xffffff, 0},
                       {fir, 6, 8, 34, 0x283050, 0x283050, 10, 26},
                       {torch, 130, 26, 18, 0x74608c, 0xfcb060, 0},
                       {meadow, 0, 8, 0, 0x303858, 0xf8d878, 0}},
            .strewn = {{stars, 0.5f, 1, 14, 8, 0xfff3c4, 0xcfe4ff, 20}}};
}

art::Landscape teamCard()
{
    return {.sky = {0xfff0c8, 0x98dcd0},
            .ground = {{rainbow, 140, 14, 56, 0xffffff, 0xffffff, 20},
                       {tent, 60, 10, 30, 0xf07878, 0xfff4e0, 20, 104},
                       {meadow, 0, 10, 0, 0x8cc474, 0xf8d878, 0}}};
}

art::Landscape glassCard()
{
    return {.sky = {0xe8fcff, 0x88c8e8},
            .ground = {{aurora, 120, 48, 60, 0xb0f8e8, 0xe0c8ff, 20},
                       {peaks, 0, 8, 30, 0x98c8ec, 0xffffff, 30},
                       {dome, 150, 8, 40, 0xb0e8f8, 0x78a8d8, 10},
                       {checker, 0, 8, 0, 0xe0f8ff, 0xa8d8f0, 0}}};
}

art::Landscape spurtCard()
{
    return {.sky = {0xfff0b0, 0xf8a058},
            .ground = {{sun, 150, 26, 20, 0xfff8d0, 0xffffff, 10},
                       {mesas, 0, 12, 28, 0xd87850, 0xe89868, 40},
                       {wisp, 30, 50, 40, 0xffffff, 0xffffff, 30, 80},
                       {street, 0, 12, 0, 0xa86858, 0xffffff, 0}}};
}

art::Landscape timesecondCard()
{
    return {.sky = {0x88d0c8, 0x407898},
            .ground = {{gear, 20, 14, 30, 0x5898a8, 0x407888, 20, 58},
                       {clock, 160, 44, 26, 0xd8a860, 0xfff4e0, 10},
                       {planks, 0, 6, 0, 0x487888, 0xffffff, 0}}};
}

art::Landscape dribbleCard()
{
    return {.sky = {0xd8f4ff, 0x80c0f0},
            .ground = {{cloud, 40, 50, 12, 0xffffff, 0xffffff, 20, 110},
                       {fence, 0, 24, 14, 0xffffff, 0xffffff, 30, 14},
                       {lamp, 60, 24, 34, 0x8890a8, 0xffffff, 20, 110},
                       {meadow, 0, 24, 0, 0x60b858, 0xffffff, 0}}};
}

// Seven stars in a bow, lit up to the level in the name.
bool paintStars(std::string_view name, Picture& result)
{
    const std::string_view rank = name.substr(std::string_view("ui_status_star_").size());
    if (rank != "max" && (rank.size() != 1 || rank[0] < '0' || rank[0] > '6')) return false;
    const int level = rank == "max" ? 7 : rank[0] - '0';
    std::string recipe;
    for (int star = 0; star < 7; ++star) {
        const int aside = star - 3;
        recipe += "s " + std::to_string(6 * aside) + " " + std::to_string(-aside * aside * 2 / 3) + " 4 " +
                  (level == 7 ? "pink;" : star < level ? "yellow;" : "steel;");
    }
    recipe.pop_back();
    result = art::pictureOf({.recipe = recipe});
    return true;
}

constexpr ArtRow card(std::string_view name, art::Landscape (*landscape)())
{
    return {.name = name, .landscape = landscape, .size = {192, 64}, .corners = 5};
}

constexpr ArtRow cardRows[] = {
    card("ui_selectmode_duzazide", duzazideCard),
    card("ui_selectmode_time", timeCard),
    card("ui_selectmode_wave", waveCard),
    card("ui_selectmode_thief", thiefCard),
    card("ui_selectmode_volt", voltCard),
    card("ui_selectmode_hard", hardCard),
    card("ui_selectmode_relay", relayCard),
    card("ui_selectmode_dragon", dragonCard),
    card("ui_selectmode_battle", battleCard),
    card("ui_selectmode_stage", stageCard),
    card("ui_selectmode_night", nightCard),
    card("ui_selectmode_team", teamCard),
    card("ui_selectmode_glass", glassCard),
    card("ui_selectmode_spurt", spurtCard),
    card("ui_selectmode_timesecond", timesecondCard),
    card("ui_selectmode_dribble", dribbleCard),
    {.name = "ui_status_star_", .family = paintStars, .examples = "0 3 max"},
};
// clang-format on

}

constexpr std::span<const ArtRow> cards = cardRows;

}
