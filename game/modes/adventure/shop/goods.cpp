#include "game/modes/adventure/shop/goods.h"

namespace adventure {
namespace {

constexpr AdventureShopItemInfo forestGoods[] = {
    {Reward::pet(PET_ID::PET_CUSTOM), 100},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::puppy), 200},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::golem), 200},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::flame), 200},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::marinecut), 100},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::marineshort), 100},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::children), 200},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::childrenpigtails), 200},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::friedshrimp), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::sausage), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::rabbitdoll), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::pineapple), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::dinosaur), 500},
    {Reward::petPart(PET_CUSTOM_ID::face, PET_CUSTOM_FACE_ID::trivial), 300},
    {Reward::petPart(PET_CUSTOM_ID::face, PET_CUSTOM_FACE_ID::envy), 100},
    {Reward::petPart(PET_CUSTOM_ID::face, PET_CUSTOM_FACE_ID::narrowedeye), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::dresswhite), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::marinepants), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::marineskirt), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::children), 200},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::sausage), 500},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::fried), 500},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::rabbitdoll), 500},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::dinosaurraincoat), 500},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::flower), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::ribbon), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::animalmouth), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::whitebeard), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::earwhitecat), 200},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::earblackcat), 200},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::glassesround), 200},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::sunglassescartoon), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wingfairy), 200},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wingbutterfly), 200},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wing), 500},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::tailblackcat), 200},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::tailwhitecat), 200},
    {Reward::skin(CHAR_ID::CHAR_BUNNY, 7), 300},
    {Reward::skin(CHAR_ID::CHAR_BODYBUILDER, 6), 300},
    {Reward::stairs(RIZUDO_ID::COCOON), 100},
    {Reward::stairs(RIZUDO_ID::GINSENG), 100},
    {Reward::stairs(RIZUDO_ID::LARVA), 100},
    {Reward::buttons(BUTTON_SKIN_ID::VINE), 100},
    {Reward::buttons(BUTTON_SKIN_ID::GINSENG), 100},
    {Reward::buttons(BUTTON_SKIN_ID::FIREFLY), 100},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pineapple), 300},
    {Reward::customPart(CUSTOM_ID::pants, CUSTOM_PANTS_ID::postman), 200},
};

constexpr AdventureShopItemInfo schoolGoods[] = {
    {Reward::character(CHAR_ID::CHAR_TREEMAN), 500},
    {Reward::stairs(RIZUDO_ID::MAGICPOT), 100},
    {Reward::stairs(RIZUDO_ID::MAGICSCROLL), 100},
    {Reward::buttons(BUTTON_SKIN_ID::CRYSTALBALL), 100},
    {Reward::buttons(BUTTON_SKIN_ID::PENDANT), 100},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::thief), 300},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::postman), 200},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::unicorn), 500},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::bubble), 300},
    {Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::watermelon), 300},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::postman), 200},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::cottoncandy), 500},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::bluedresspajamas), 200},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::pinkdresspajamas), 200},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::babypajamas), 500},
    {Reward::customPart(CUSTOM_ID::top, CUSTOM_TOP_ID::unicorn), 500},
    {Reward::customPart(CUSTOM_ID::shoes, CUSTOM_SHOES_ID::postman), 100},
    {Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::pinkwashband), 100},
    {Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::bluewashband), 100},
    {Reward::customPart(CUSTOM_ID::accessory2, CUSTOM_ACCESSORY2_ID::redbean), 200},
    {Reward::customPart(CUSTOM_ID::wing, CUSTOM_WING_ID::unicorn), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::salmonsushi), 300},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::icecream), 300},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::magicschool), 100},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::magicschoolperm), 100},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::chestnut), 300},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::himecut), 300},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::thief), 500},
    {Reward::petPart(PET_CUSTOM_ID::hair, PET_CUSTOM_HAIR_ID::postman), 300},
    {Reward::petPart(PET_CUSTOM_ID::face, PET_CUSTOM_FACE_ID::serious), 300},
    {Reward::petPart(PET_CUSTOM_ID::face, PET_CUSTOM_FACE_ID::surprise), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::dressblack), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::shirtred), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::jumpsuitkhaki), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::dresspink), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::blouseforsythia), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::icecream), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::bibspace), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::magicschool), 100},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::thief), 300},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::postman), 200},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::bluepajama), 200},
    {Reward::petPart(PET_CUSTOM_ID::top, PET_CUSTOM_TOP_ID::pinkpajama), 200},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::angelring), 300},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::devilhorns), 300},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::glasseshornrim), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::glassesdoll), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::glassesalien), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::gentlemanbeard), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::bluewashband), 100},
    {Reward::petPart(PET_CUSTOM_ID::accessory, PET_CUSTOM_ACCESSORY_ID::pinkwashband), 100},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wingmichael), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::winglucifer), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wingblackdevil), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::tailblackdevil), 100},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::wingreddevil), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::tailreddevil), 100},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::moneybag), 300},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::ribbonmintcandy), 200},
    {Reward::petPart(PET_CUSTOM_ID::wing, PET_CUSTOM_WING_ID::ribbonberrycandy), 200},
};

// The custom pet makes room for its parts.
bool _checkItem(const Reward& item)
{
    constexpr Reward customPet = Reward::pet(PET_ID::PET_CUSTOM);
    if (item.type == MYSTERY_ITEM_TYPE::PET_CUSTOM) return isOwned(customPet);
    return item != customPet || !isOwned(customPet);
}

}

std::vector<AdventureShopItemInfo> offeredGoods(ADVENTURE_TYPE adventureID)
{
    using Goods = std::span<const AdventureShopItemInfo>;
    std::vector<AdventureShopItemInfo> offered;
    for (const auto& entry : adventureID == ADVENTURE_TYPE::magic ? Goods(schoolGoods) : Goods(forestGoods))
        if (_checkItem(entry.item)) offered.push_back(entry);
    return offered;
}

}
