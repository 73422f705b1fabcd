#include "game/kit/goods_preview.h"

#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

void goodsPreview(const Layout& ui, const Reward& goods, Vec2 at, Vec2 room)
{
    using Kind = MYSTERY_ITEM_TYPE;
    constexpr float characterHeight = 156, petHeight = 116; // with something on their heads
    const Vec2 feet = at - Vec2{0, room.y / 2};
    const float characterSize = room.y / characterHeight, petSize = room.y / petHeight;
    const auto part = static_cast<std::uint8_t>(goods.count);

    if (goods.type == Kind::CHARACTER || goods.type == Kind::SKIN)
        characterFigure(ui, CharacterLook{goods.charID, goods.skinIndex}, feet, characterSize);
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
    if (goods == Reward::pet(PET_ID::PET_CUSTOM)) return text("커스텀 펫", "Custom Pet");
    if (goods.type != MYSTERY_ITEM_TYPE::CUSTOM_CHARACTER) return rewardText(goods);
    return partName(CUSTOM_ID{goods.skinIndex}, static_cast<std::uint8_t>(goods.count));
}
