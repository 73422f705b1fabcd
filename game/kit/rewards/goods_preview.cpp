#include "game/kit/goods_preview.h"

#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/localisation/words.h"

#include <algorithm>

namespace {
struct KindSign
{
    MYSTERY_ITEM_TYPE type;
    Words name;
    Color color;
};
constexpr KindSign kindSigns[] = {
    {MYSTERY_ITEM_TYPE::CHARACTER, {"캐릭터", "Character"}, rgb(0xd8434e)},
    {MYSTERY_ITEM_TYPE::SKIN, {"스킨", "Skin"}, rgb(0xd8702c)},
    {MYSTERY_ITEM_TYPE::PET, {"펫", "Pet"}, rgb(0xd04c98)},
    {MYSTERY_ITEM_TYPE::PET_CUSTOM, {"펫 스킨", "Pet skin"}, rgb(0x9858c8)},
    {MYSTERY_ITEM_TYPE::RIZUDO_SKIN, {"계단", "Stairs"}, rgb(0x3c9450)},
    {MYSTERY_ITEM_TYPE::MAP, {"배경", "Map"}, rgb(0x3c9450)},
    {MYSTERY_ITEM_TYPE::BUTTON_SKIN, {"버튼", "Buttons"}, rgb(0x2c94a0)},
    {MYSTERY_ITEM_TYPE::CUSTOM_CHARACTER, {"커스텀", "Custom"}, rgb(0x4074d0)},
};
}

std::string mapViewPicture(MAP_ID map) { return "ui_background_view_" + hub().MapPath.at(map).name; }

void goodsKindSign(const Layout& ui, const Reward& goods, Vec2 at, Vec2 size)
{
    const KindSign* kind = std::ranges::find(kindSigns, goods.type, &KindSign::type);
    if (kind == std::end(kindSigns)) return;
    ui.plate(kind->color, at, size);
    ui.label(kind->name.told(), at, within({.size = 22}, {size.x - 6, 30}));
}

void goodsPreview(const Layout& ui, const Reward& goods, Vec2 at, Vec2 room)
{
    using Kind = MYSTERY_ITEM_TYPE;
    constexpr float characterHeight = 156, petHeight = 116; // with something on their heads
    const Vec2 feet = at - Vec2{0, room.y / 2};
    const float characterSize = room.y / characterHeight, petSize = room.y / petHeight;
    const auto part = static_cast<std::uint8_t>(goods.count);

    if (goods.type == Kind::CHARACTER || goods.type == Kind::SKIN)
        characterFigure(ui, CharacterLook{goods.charID, goods.skinIndex}, feet, characterSize);
    else if (goods.type == Kind::CUSTOM_CHARACTER && goods.skinIndex == number(CUSTOM_ID::pants))
        fittedSprite(ui, rewardPicture(goods), at, room * 0.75f); // on a figure nobody would see them
    else if (goods.type == Kind::CUSTOM_CHARACTER)
        characterFigure(ui, PlayerCustomMove::mannequin(CUSTOM_ID{goods.skinIndex}, part), feet,
                        characterSize);
    else if (goods.type == Kind::PET_CUSTOM)
        petFigure(ui, PetCustomMove::mannequin(PET_CUSTOM_ID{goods.skinIndex}, part), feet, petSize);
    else if (goods.type == Kind::PET && goods.petID == PET_ID::PET_CUSTOM)
        petFigure(ui, PetCustomMove(PetOutfit{}), feet, petSize);
    else if (goods.type == Kind::PET)
        petFigure(ui, goods.petID, feet, petSize);
    else
        fittedSprite(ui, rewardPicture(goods), at, room);
}

std::string goodsName(const Reward& goods)
{
    if (goods.type != MYSTERY_ITEM_TYPE::CUSTOM_CHARACTER) return rewardText(goods);
    return partName(CUSTOM_ID{goods.skinIndex}, static_cast<std::uint8_t>(goods.count));
}
