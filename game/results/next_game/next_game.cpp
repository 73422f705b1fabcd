#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/results/next_game/NextPopupManager.h"
#include "game/results/next_game/advert_popups.h"
#include "game/results/next_game/next_entry.h"

namespace next_game {
namespace {

template <NEXT_POPUP_REWARD kind> void preview()
{
    instantiate<NextPopupManager>("nextPopup").showEntry(nextEntryOf(kind));
}

void previewWait()
{
    WaitPopupManager& wait = instantiate<WaitPopupManager>("waitPopup");
    wait.showWaitPopup({}, {&wait, [&wait] { wait.object().destroy(); }});
}

constexpr TemplateRow templates[] = {
    {.name = "next-tip", .preview = preview<NEXT_POPUP_REWARD::TIP>, .staysOnBack = true},
    {.name = "next-joke", .preview = preview<NEXT_POPUP_REWARD::KIDDING>, .staysOnBack = true},
    {.name = "next-coins", .preview = preview<NEXT_POPUP_REWARD::COIN>, .staysOnBack = true},
    {.name = "next-letters", .preview = preview<NEXT_POPUP_REWARD::BONUS>, .staysOnBack = true},
    {.name = "next-elevator", .preview = preview<NEXT_POPUP_REWARD::ELEVATOR>, .staysOnBack = true},
    {.name = "video-reward",
     .path = "UI/videoRewardPopupUIPrefab",
     .open = addTemplate<VideoRewardPopupManager>},
    {.name = "advert-wait", .preview = previewWait},
};

// clang-format off
art::Landscape park()
{
    using namespace art::shape;
    return {.sky = {0xe4f6fc, 0x9cd8fc, 0x64b4f4},
            .ground = {{cloud, 26, 96, 26, 0xffffff, 0xd8ecfc, 30}, {peaks, 0, 36, 40, 0x94b8e4, 0xf8fcff, 110},
                       {hills, 0, 30, 16, 0x84c878, 0x84c878, 60}, {tree, 12, 30, 52, 0x58b05c, 0x8c6448, 20, 162},
                       {fence, 10, 30, 13, 0xfff4dc, 0xffffff, 10, 22}, {meadow, 0, 32, 0, 0x78c858, 0xfff0a0, 0},
                       {flower, 12, 6, 9, 0xf878a0, 0xfff0a0, 0, 80}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "ui_next_park", .landscape = park, .size = {186, 184}, .corners = 5},
    {.name = "ui_next_bubble", .recipe = "R -12 -12 24 24 white", .size = {24, 24}, .corners = 7, .borders = {9, 9, 9, 9}},
    {.name = "ui_next_bubble_tail", .recipe = "P ink -8 -5 8 -5 -6 7; P white -7 -7 8 -7 -5.3 5", .size = {18, 14}, .outline = false},
    {.name = "ui_next_coin", .recipe =
         "p red -11 -27 -3 -23 2 -28 7 -23 12 -27 6 -13 -6 -13; e 0 4 21 19 red; *; b -8 -17 16 4 gold; i 0 3 icon_coin;"
         "i -21 17 icon_coin; i 21 18 icon_coin; i 9 22 icon_coin"},
    {.name = "ui_next_gem", .recipe =
         "o 0 17 28 7 purple; |e 28 22 2.5 4 gold; p pink -12 -20 12 -20 21 -9 0 15 -21 -9; &P red -21 -9 21 -9 0 15;"
         "&P pink -8 -9 8 -9 0 14; &R -21 -10 42 1 white; i -21 8 icon_gem; i 21 8 icon_gem; t -11 -19 5"},
    {.name = "ui_next_bonus", .recipe =
         "i -22 -11 coin_b_turn_1; i 0 -15 coin_o_turn_1; i 22 -11 coin_n_turn_1; i -11 10 coin_u_turn_1; i 11 10 coin_s_turn_1"},
    {.name = "ui_next_elevator", .recipe =
         "l 0 -36 0 -26 2 steel; b -21 -26 42 52 red; |r 0 -12 15 35 silver; |R 4 -8 7 11 sky; b -23 23 46 5 gold; b -23 -28 46 4 gold;"
         "P yellow 0 -23 6 -15 -6 -15; |p white 22 -4 36 -16 35 -6 31 -3 33 1 22 7"},
    {.name = "wait_ads", .recipe =
         "|l 0 -18 10 -29 2 steel; |l 15 16 19 23 4 brown; b -27 -19 54 38 orange; o -5 0 19 15 ice; f -5 0 7 happy;"
         "e 20 -8 3 3 cream; e 20 2 3 3 cream", .motion = art::Hop},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{.name = "next_game", .templates = templates, .art = &pictures};

}
