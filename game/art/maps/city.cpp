#include "game/art/maps/grounds.h"

#include "game/art/maps/things.h"

namespace {

void tree(Scenery& scene, const Air& air, int x, int y, int size, std::uint32_t leaves)
{
    const Color leaf = air.far(rgb(leaves), y, 50), dark = shaded(leaf, 60), bright = lit(leaf, 90);
    const Color trunk = air.far(rgb(0x8a6254), y, 50);
    scene.box(x - 2, y, 5, size + 6, trunk);
    scene.box(x + 1, y, 2, size + 6, shaded(trunk));
    const int top = y + size + 12;
    scene.disc(x, top, size, dark);
    scene.disc(x - size * 2 / 3, top - size / 4, size * 2 / 3, dark);
    scene.disc(x + size * 2 / 3, top - size / 4, size * 2 / 3, dark);
    scene.disc(x - 2, top + 2, size - 3, leaf);
    scene.disc(x - size * 2 / 3 - 1, top - size / 4 + 2, size * 2 / 3 - 2, leaf);
    scene.disc(x - size / 3, top + size / 3, size / 2, bright);
}

void lamp(Scenery& scene, const Air& air, int x, int y)
{
    const Color post = air.far(rgb(0x6a6f96), y, 40), light = air.far(rgb(0xfff2b8), y, 20);
    scene.box(x - 3, y, 7, 4, post);
    scene.box(x - 1, y, 3, 74, post);
    scene.box(x - 1, y, 1, 74, lit(post));
    scene.box(x - 12, y + 72, 25, 2, post);
    for (int side : {-12, 10}) {
        scene.box(x + side - 2, y + 63, 7, 8, light);
        scene.box(x + side - 3, y + 71, 9, 3, post);
    }
}

struct House
{
    int x, width, height;
    std::uint32_t wall, trim, roof;
    int kind; // 0 flat roof with a rail, 1 gable, 2 steps
};

void house(Scenery& scene, const Air& air, const House& h, int y, int seed)
{
    const int top = y + h.height;
    if (!scene.sees(y, top + 60)) return;
    const Color wall = air.far(rgb(h.wall), y, 45), dark = shaded(wall, 45), bright = lit(wall, 90);
    const Color trim = air.far(rgb(h.trim), y, 40), roof = air.far(rgb(h.roof), y, 55);
    const Color glass = air.far(rgb(0x86a9cf), y, 50), shine = air.far(rgb(0xc9e6f2), y, 40);

    scene.box(h.x, y, h.width, h.height, wall);
    scene.box(h.x, y, 3, h.height, bright);
    scene.box(h.x + h.width - 5, y, 5, h.height, dark);

    // The shop on the street, under its striped awning.
    const int shop = 44;
    scene.box(h.x + 6, y, h.width - 12, shop - 8, glass);
    scene.wedge(h.x + 6 + (h.width - 12) / 4, y + 8, 10, 10, shop - 18, shine, 8);
    scene.box(h.x + 6, y, h.width - 12, 7, trim);
    scene.box(h.x + h.width / 2 + 6, y, 16, shop - 8, shaded(trim, 60));
    scene.box(h.x + h.width / 2 + 8, y + 10, 12, shop - 20, shine);
    for (int i = 0; i < h.width; i += 8) {
        const Color cloth = i / 8 % 2 ? trim : air.far(rgb(0xfffaf0), y, 40);
        scene.box(h.x + i, y + shop - 10, std::min(8, h.width - i), 12, cloth);
        scene.row(h.x + i + 1, y + shop - 11, std::min(6, h.width - i - 1), shaded(cloth, 60));
    }
    scene.row(h.x, y + shop + 2, h.width, lit(trim));

    // Windows with sills and, here and there, flowers.
    const int panes = (h.width - 10) / 20, margin = (h.width - panes * 20 + 8) / 2;
    for (int floor = y + shop + 14; floor + 22 < top; floor += 34)
        for (int i = 0; i < panes; ++i) {
            const int x = h.x + margin + i * 20;
            scene.box(x - 1, floor - 1, 14, 22, bright);
            scene.box(x, floor, 12, 20, glass);
            scene.wedge(x + 4, floor, 5, 5, 20, shine, 4);
            scene.box(x + 5, floor, 1, 20, bright);
            scene.row(x, floor + 10, 12, bright);
            scene.box(x - 2, floor - 4, 16, 3, trim);
            if (scatter(seed, floor + i, 0, 2) == 0)
                for (int k = 0; k < 7; ++k)
                    scene.box(x - 1 + k * 2, floor - 1, 2, 3 + k % 2,
                              air.far(rgb(k % 3 ? 0x86b878 : 0xf29aa0), y, 50));
        }

    if (h.kind == 1) {
        scene.wedge(h.x + h.width / 2, top, h.width + 10, 12, 38, roof);
        for (int i = 4; i < 36; i += 6)
            scene.row(h.x + h.width / 2 - (h.width + 10 - i * (h.width - 2) / 38) / 2, top + i,
                      h.width + 10 - i * (h.width - 2) / 38, shaded(roof, 40));
        scene.box(h.x + h.width - 24, top + 14, 10, 32, dark);
        scene.box(h.x + h.width - 26, top + 44, 14, 4, bright);
    } else {
        scene.box(h.x - 2, top, h.width + 4, 6, trim);
        scene.row(h.x - 2, top + 5, h.width + 4, lit(trim, 120));
        if (h.kind == 2)
            scene.box(h.x + 8, top + 6, h.width - 30, 20, dark),
                scene.box(h.x + 6, top + 26, h.width - 26, 4, trim);
        if (h.kind == 0) {
            for (int i = 4; i < h.width; i += 7) scene.box(h.x + i, top + 6, 1, 9, dark);
            scene.row(h.x, top + 15, h.width, dark);
        }
    }
}

} // namespace

void cityGround(Scenery& scene, const Air& air)
{
    constexpr int street = 196;
    const TownLook far{{0xa9bfe0, 0xb8c4e4, 0xa4c4d8, 0xb4b8dc}, 0x93abd2, 0xe4f0f4, 18, 0x98a8d4};
    const TownLook near{{0xc3cdea, 0xe8c8bc, 0xdcd2b8, 0xb4d6cc}, 0x8fa8d0, 0xfff0c0, 14, 0xb08fb8};
    towers(scene, air, far, street, 560, 1080, 44, 150, 11);
    towers(scene, air, near, street, 380, 760, 54, 95, 23);

    constexpr House houses[] = {{-14, 84, 150, 0xf0b49c, 0xd87a6c, 0xb86a72, 0},
                                {74, 66, 204, 0xf2dcae, 0x7fb0a8, 0x9a7a9c, 1},
                                {144, 78, 128, 0xb9d4d8, 0xe0a05c, 0xa07898, 2},
                                {226, 88, 178, 0xe6b8c4, 0x8a8cc8, 0x8a84b8, 1}};
    for (int i = 0; const House& h : houses) house(scene, air, h, street, ++i);

    if (!scene.sees(0, street + 120)) return;
    for (int x : {24, 142, 232})
        tree(scene, air, x, street - 8, scatter(3, x, 15, 20), x == 142 ? 0xa9c46c : 0x86ba84);
    lamp(scene, air, 82, street - 10), lamp(scene, air, 284, street - 10);

    // Pavement, kerb and road, up to the lower edge of the picture.
    const Color stone = rgb(0xd9d3de), joint = rgb(0xc3bbd0), kerb = rgb(0xeae6ea), road = rgb(0x9a98b4);
    scene.box(0, 128, 300, street - 128, stone);
    scene.row(0, street - 1, 300, kerb);
    for (int y = 180, step = 10; y > 128; y -= step, step += 4) scene.row(0, y, 300, joint);
    for (int i = -9; i <= 9; ++i) scene.line(150 + i * 26, 128, 150 + i * 20, street - 2, joint);
    scene.box(0, 116, 300, 12, kerb);
    scene.box(0, 116, 300, 5, joint);
    scene.box(0, 0, 300, 116, road);
    scene.box(0, 110, 300, 6, shaded(road, 50));
    for (int x = -10; x < 300; x += 62) scene.box(x, 66, 36, 6, rgb(0xe8e4e8));
    for (int i = 0; i < 60; ++i) scene.row(scatter(8, i, 0, 296), scatter(9, i, 2, 108), 3, rgb(0xa5a3be));
}
