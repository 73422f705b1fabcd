#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/episodes/episode_list/SelectEpisodePopupManager.h"
#include "game/kit/feature.h"

namespace episode_list {
namespace {

// clang-format off
namespace views {
using namespace art::shape;

art::Landscape stars()
{
    return {.sky = {0xe878a8, 0x6848a8, 0x201c58},
            .ground = {{moon, 68, 50, 12, 0xfff1cf, 0xffffff, 0}, {ruins, 0, 8, 10, 0x403870, 0xf8c0e0, 30},
                       {paving, 0, 9, 0, 0x585078, 0x383058, 0}},
            .strewn = {{art::shape::stars, 0.4f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 0}}};
}
art::Landscape beach()
{
    return {.sky = {0xfff0c0, 0x98e0f8, 0x58b8f0},
            .ground = {{sun, 72, 54, 7, 0xfff0a0, 0xffffff, 0}, {sea, 0, 26, 6, 0x40b8e0, 0xffffff, 10},
                       {sand, 0, 14, 0, 0xf8e0a0, 0xe0b878, 0}, {palm, 16, 8, 46, 0x58b85c, 0xb88c68, 0}}};
}
art::Landscape tower()
{
    return {.sky = {0xf8b078, 0xb86898, 0x584090},
            .ground = {{peaks, 0, 12, 22, 0x785898, 0xf0e0f0, 90}, {castle, 22, 8, 30, 0x8884a8, 0x9c3c58, 10},
                       {dragon, 50, 52, 16, 0xd84848, 0xfcb050, 0}, {meadow, 0, 10, 0, 0x587858, 0xf0c060, 0}}};
}
art::Landscape haunted()
{
    return {.sky = {0x7868b0, 0x40387c, 0x201c48},
            .ground = {{moon, 74, 54, 8, 0xfff1cf, 0xffffff, 0}, {chapel, 22, 8, 30, 0x686888, 0x403860, 10},
                       {meadow, 0, 10, 0, 0x405860, 0x80a080, 0}}};
}
art::Landscape club()
{
    return {.sky = {0x8848b8, 0x482880, 0x281858},
            .ground = {{checker, 0, 13, 0, 0xe870c0, 0x58c8e8, 0}, {mirrorBall, 20, 50, 12, 0xc8b8f0, 0xf8a8d8, 0},
                       {speaker, 76, 10, 28, 0x484068, 0xe880c0, 0}},
            .strewn = {{notes, 0.4f, 0.9f, 14, 8, 0xffe070, 0x80e8f8, 0}}};
}
art::Landscape wasteland()
{
    return {.sky = {0xc8d878, 0x689078, 0x385060},
            .ground = {{ruins, 0, 10, 12, 0x506078, 0xc0e080, 40}, {paving, 0, 11, 0, 0x686878, 0x484858, 0}}};
}
art::Landscape arena()
{
    return {.sky = {0xc85858, 0x703058, 0x242050}, .ground = {{planks, 0, 13, 0, 0x68a0d8, 0xffffff, 0}},
            .strewn = {{art::shape::stars, 0.5f, 1, 8, 8, 0xfff3c4, 0xcfe4ff, 10}}};
}
}

// A card shows a place, and in it those who are met there, stirring as they wait.
struct CardArt
{
    art::Landscape (*view)();
    std::string_view props;
    struct { std::string_view name; int x; bool facesRight; } people[2];
};

constexpr CardArt cardArt[] = {
    {views::stars, "@13 s -30 -18 5 yellow; @24 s -30 -19 6 yellow; @12 t 6 -22 4; @34 t 30 -4 4", {{"starlightsalesman", 34, true}, {"sheriff", 62}}},
    {views::beach, "b 26 18 14 10 wood; &R 26 22 14 1 wood=", {{"adriftbusinessman", 48}, {}}},
    {views::tower, "", {{"knight", 64}, {}}},
    {views::haunted, "p white -20 -10 -4 -10 -2 4 -7 1 -11 5 -15 1 -21 4; o -12 -12 8 8 white; p blue -21 -16 -13 -27 -2 -23 -3 -16; e 0 -21 2.4 2.4 yellow;"
     "@123 E -15 -11 1.4 2 ink; @123 E -9 -11 1.4 2 ink; E -12 -6 1 1.4 ink", {{"priestsalesman", 62}, {}}},
    {views::club, "", {{"rapper", 26, true}, {"bgirl", 54}}},
    {views::wasteland, "", {{"zombie", 22, true}, {"zombie", 66}}},
    {views::arena, "l -46 -6 46 -6 2 red; l -46 3 46 3 2 white; l -46 12 46 12 2 blue", {{"boxer", 28, true}, {"muaythai", 60}}},
};
// clang-format on

template <int index> Image paintCard(int frame)
{
    const CardArt& card = cardArt[index];
    Image image =
        art::pictureOf(
            {.landscape = card.view, .recipe = card.props, .size = {88, 64}, .corners = 4, .frames = 4},
            frame)
            .image;
    for (const auto& person : card.people) {
        if (person.name.empty()) continue;
        const std::string name(person.name);
        const Image figure =
            art::pictureOf({.from = "character_" + name + "_idle_" + std::to_string(frame + 1)}).image;
        image.draw(person.facesRight ? figure.mirrored() : figure, person.x - figure.width() / 2,
                   60 - figure.height());
    }
    return image;
}

template <int index> constexpr ArtRow card(std::string_view name)
{
    return {.name = name, .paint = paintCard<index>, .frames = 4, .seconds = 0.8f};
}

constexpr ArtRow pictureRows[] = {
    card<0>("ui_episode_button_starwar"),     card<1>("ui_episode_button_island"),
    card<2>("ui_episode_button_dragontower"), card<3>("ui_episode_button_ghosthouse"),
    card<4>("ui_episode_button_dance"),       card<5>("ui_episode_button_zombiecity"),
    card<6>("ui_episode_button_fight")};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr std::string_view listPath = "UI/selectEpisodeUIPrefab";

constexpr TemplateRow templates[] = {
    {.name = "episodes",
     .path = listPath,
     .open = [](Object& object,
                const Opening&) { object.add<SelectEpisodePopupManager>().initSelectEpisodePopup(); },
     .sample =
         [] {
             hub().contentsSetnum = number(TODAYCONTENTS_LIST::DRAGONTOWER);
             ProfileNumber(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL).set(5);
         }},
};

constexpr MenuRow menus[] = {{.entry = Entry::episodes, .isLively = [] { return true; }, .path = listPath}};

}

extern constinit const Feature record{
    .name = "episode_list", .templates = templates, .menus = menus, .art = &pictures};

}
