#include "game/art/feature_art.h"
#include "game/art/maps/halls.h"
#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/drafts/TrainingPopupManager.h"
#include "game/modes/drafts/ZombieModeManager.h"
#include "game/run/GameMgr.h"
#include "game/run/borrowed_run.h"

// A mode and a popup to which no button leads yet; `--open` shows them.
namespace drafts {
namespace {

// It has no mode of its own: it is the infinite one on a map that nobody can choose.
constexpr BorrowedRun zombieRun{.mode = MODE_ID::NORMAL, .map = MAP_ID::MAP_SOILEDCITY};

bool isStillHuman() { return !hub().GameManager->modeHud()->get<ZombieModeManager>()->isTransformed; }

constexpr RunRules runs[] = {
    {.mode = zombieRun.mode,
     .map = zombieRun.map,
     .pairs = false,
     .commonItems = false,
     .bringsPigsNearer = false,
     .buffs = false,
     .gauge = Gauge::Driven,
     .hud = makeHud<ZombieModeManager>,
     .countsAsPlay = false,
     .guide = {.buttons = "start", .screen = "zombie-mode", .mustWait = isStillHuman}}};

constexpr TemplateRow templates[] = {
    {.name = "zombie-mode", .preview = [] { startBorrowedRun(zombieRun); }},
    {.name = "challenges", .open = addTemplate<TrainingPopupManager>},
};

// clang-format off
art::Landscape infectedStreet()
{
    using namespace art::shape;
    return {.sky = {0xc0d878, 0x789868, 0x44586c},
            .ground = {{moon, 30, 60, 14, 0xe8f0b0, 0xffffff, 0}, {ruins, 0, 16, 22, 0x586c68, 0xc8e870, 60},
                       {street, 0, 18, 0, 0x98a494, 0x687074, 0}}};
}

art::Landscape trainingYard()
{
    using namespace art::shape;
    return {.sky = {0xd8f0f8, 0x98d0f4, 0x60a8ec},
            .ground = {{cloud, 112, 56, 9, 0xffffff, 0xd8ecfc, 10}, {hills, 0, 34, 16, 0x88c898, 0x88c898, 90},
                       {tree, 58, 24, 10, 0x58b060, 0x8a6444, 40, 62}, {fence, 0, 22, 11, 0xfff4e0, 0xfff4e0, 20},
                       {meadow, 0, 24, 0, 0x84c868, 0xfff0a0, 0}, {art::hall::pennants, 0, 79, 64, 0xffffff, 0, 0}}};
}

// Hangs like somebody who stands.
constexpr ArtRow turning(std::string_view name, std::string_view from)
{
    return {.name = name, .from = from, .motion = art::Flash, .seconds = 0.4f, .repeat = art::Once};
}

constexpr ArtRow pictureRows[] = {
    {.name = "modecitizen1", .person = "as=salesman top=suit:grey legs=long:grey"},
    {.name = "modecitizen2", .person = "face=girl hair=ponytail:brown top=plain:pink legs=pleats:navy:white shoes=sneakers"},
    {.name = "modecitizen3", .person = "size=kid face=smile hair=short:blond hat=cap:red top=plain:yellow legs=shorts:blue"},
    {.name = "modecitizen4", .person = "size=big face=happy hair=crew:grey top=vest:brown:white legs=long:khaki tool=cane"},
    {.name = "modecitizen1_infected", .person = "as=modecitizen1 skin=rot face=x hands=ahead"},
    {.name = "modecitizen2_infected", .person = "as=modecitizen2 skin=rot face=x hands=ahead"},
    {.name = "modecitizen3_infected", .person = "as=modecitizen3 skin=rot face=x hands=ahead"},
    {.name = "modecitizen4_infected", .person = "as=modecitizen4 skin=rot face=x hands=ahead"},
    turning("modecitizen1_transform", "character_modecitizen1_infected_idle_1"),
    turning("modecitizen2_transform", "character_modecitizen2_infected_idle_1"),
    turning("modecitizen3_transform", "character_modecitizen3_infected_idle_1"),
    turning("modecitizen4_transform", "character_modecitizen4_infected_idle_1"),
    {.name = "modezombie_infectee", .person = "as=zombie"},
    {.name = "ui_zombie_infectee", .landscape = infectedStreet,
     .recipe = "i -58 12 modecitizen2; i -22 15 modecitizen3; i 22 12 modecitizen1_infected; i 58 12 modezombie_infectee",
     .size = {176, 82}, .corners = 5},
    {.name = "modezombie_transform",
     .recipe = "@1 e 0 40 18 16 lime; @2 |e 16 42 22 20 green; @2 e 0 26 24 22 lime; @345 |e 30 44 30 26 green; @345 |e 22 12 28 26 lime;"
               "@345 o 0 24 26 22 cream; @345 b -14 38 28 16 cream; @345 |E 11 24 7 8 ink; @345 |R 4 46 2 8 ink; @4 |E 11 25 2 3 red;"
               "@6 |e 46 44 14 12 green; @6 |e 30 0 12 10 lime; @6 t 0 20 14",
     .size = {130, 150}, .frames = 6, .seconds = 0.9f, .repeat = art::Once},
    {.name = "modezombie_button_up",
     .recipe = "b -41 -30 82 62 moss; b -41 -32 82 56 rot; &R -41 -32 82 7 lime; &L -30 -28 -30 -16 5 lime; &L 32 -28 32 -12 5 lime;"
               "l 0 14 0 -6 8 cream; p cream -17 -2 0 -21 17 -2; |e 4 15 5 4 cream"},
    {.name = "modezombie_button_turn",
     .recipe = "b -41 -30 82 62 black; b -41 -32 82 56 purple; &R -41 -32 82 7 lime; &L -32 -28 -32 -14 5 lime; &L 30 -28 30 -18 5 lime;"
               "a 6 2 11 0 180 7 cream; l -8 -9 6 -9 7 cream; l -8 13 6 13 7 cream; p cream -7 -20 -22 -9 -7 2"},
    {.name = "modezombie_button_up_pressed", .from = "modezombie_button_up", .recipe = "|t 26 4 7"},
    {.name = "modezombie_button_turn_pressed", .from = "modezombie_button_turn", .recipe = "|t 29 8 7"},
    {.name = "ui_challenge_badge", .recipe = "|p red 2 8 11 6 14 17 9 15 6 18; e 0 -2 15 15 gold", .size = {34, 38}},
    {.name = "ui_challenge_badge1", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 red; i 0 -2 icon_mission", .outline = false},
    {.name = "ui_challenge_badge2", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 blue; i 0 -2 icon_coin", .outline = false},
    {.name = "ui_challenge_badge3", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 green; i 0 -2 icon_clock", .outline = false},
    {.name = "ui_challenge_badge4", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 purple; i 0 -2 icon_star", .outline = false},
    {.name = "ui_challenge_badge5", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 orange; i 0 -2 icon_pet", .outline = false},
    {.name = "ui_challenge_badge6", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 teal; i 0 -2 icon_map", .outline = false},
    {.name = "ui_challenge_badge7", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 magenta; i 0 -2 icon_trophy", .outline = false},
    {.name = "ui_challenge_badge8", .from = "ui_challenge_badge", .recipe = "E 0 -2 12.4 12.4 navy; i 0 -2 icon_crown", .outline = false},
    {.name = "ui_challenge_yard", .landscape = trainingYard,
     .recipe = "l -68 4 -77 30 3 wood; l -68 4 -59 30 3 wood; e -68 0 19 19 red; E -68 0 14 14 white; E -68 0 9 9 red; E -68 0 4 4 yellow;"
               "l -67 -1 -52 -10 2 wood; p sky -54 -9 -51 -17 -44 -11;"
               "b 20 22 26 11 orange; b 44 11 26 22 orange; b 68 0 26 33 orange; R 21 22 24 3 cream; R 45 11 24 3 cream; R 69 0 24 3 cream;"
               "b 75 -5 13 5 wood; r 80 -11 3 7 gold; a 73 -20 4 180 360 2 gold; a 90 -20 4 0 180 2 gold; o 81.5 -18 8 8 gold; *; b 72 -28 19 4 yellow;"
               "@1 t 64 -26 4; @2 t 66 -10 3; @1 i -10 12 character_salesman_idle_1; @2 i -10 12 character_salesman_idle_2",
     .size = {198, 80}, .corners = 5, .frames = 2, .seconds = 0.8f, .repeat = art::Loop},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr SoundRow soundRows[] = {
    {"sound_citizen_infect", "noise 0 0.08 900 0.5; saw 0.04 0.3 330 0.45 0.6"}};
constexpr std::span<const SoundRow> sounds = soundRows;

}

extern constinit const Feature record{
    .name = "drafts", .templates = templates, .runs = runs, .art = &pictures, .sounds = &sounds};

}
