/*
 * Fills the six part catalogues of the custom pet: body, hair, face, top, accessory and wing. Each
 * fillParts overload takes the catalogue of one slot, ties it to the layer of that slot through
 * PartRows, and adds the ids in groups that share a type. The id enum in the parameter picks the
 * overload, so _initPetCustom only has to name the six dictionaries. The overloads share no state,
 * but the hair one has a second step that needs its rows to be in place.
 */
#include "game/catalogues/part_rows.h"
#include "game/core/GameData.h"

namespace {
// clang-format off

void fillParts(Catalogue<PET_CUSTOM_SKIN_ID, CustomCharacterInfo>& parts)
{
    using enum PET_CUSTOM_SKIN_ID;
    // The Id and Record types are deduced from the catalogue, so only the layer has to be named.
    // It must suit the slot, since the compiler would accept another one.
    const PartRows rows{parts, CUSTOM_LAYER_ID::body};
    rows.add(CUSTOM_TYPE::provide, {normal, white, brown});
}

// Hair has a record type of its own. PartRows writes through a CustomCharacterInfo reference, so
// the rows fill only the fields shared with other parts, and the back hair flag has to be set
// afterwards.
void fillParts(Catalogue<PET_CUSTOM_HAIR_ID, CustomCharacterHairInfo>& parts)
{
    using enum PET_CUSTOM_HAIR_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::hair};
    rows.add(CUSTOM_TYPE::provide, {buzzcut});
    rows.add(CUSTOM_TYPE::normal, {
        blackshort, tasselcut, braidedorange, ponytailbrown, swayperm, acorn, gourd, comma, longpermorange,
        hairpinshort, hairbandblue, bellstring, creamcandy, greentearice, jagalchi, doublebuns, rabbitmint,
        twodango, honeylemon, beethoven, longperm, thorn, hairbandred, longpermpurple, braidedbrown});
    rows.add(CUSTOM_TYPE::limited, {
        marinecut, marineshort, children, childrenpigtails, puppy, golem, flame, friedshrimp, sausage,
        salmonsushi, icecream, magicschool, magicschoolperm, chestnut, himecut, thief, rabbitdoll,
        pineapple, dinosaur, postman, coconut});
    rows.add(CUSTOM_TYPE::special, {
        wax, principal, paperbag, sauna, redcape, woolenhat, pigtailsorange, afro, kidghost, sprout, regent,
        persimmon, conchapricot, moss, ballerina, cheerleader, whitetasselcut, whiteshort, twogreengrape,
        sodacandy, bluelowtwintails, blondhimecut, bearbeanie, strawhat, business, pinklowtwintails,
        dumpling, ninetailedfox, dokkaebi, virginghost, chestnutshead, eoudongblack, luckybag, pumpkin,
        bandage, clown, ghostveil, whitewitch});

    // Hair that hangs down behind the body.
    for (const auto id : {
        // Each id here must also stand in a group above, because at() looks up a record that the
        // rows have already made. The flag does not depend on the type: braidedorange is normal,
        // childrenpigtails is limited and clown is special. Hair left out of this list keeps the
        // flag's initial value.
        braidedorange, ponytailbrown, longpermorange, childrenpigtails, creamcandy, greentearice,
        rabbitmint, twodango, magicschoolperm, himecut, longperm, longpermpurple, braidedbrown,
        conchapricot, cheerleader, twogreengrape, sodacandy, bluelowtwintails, blondhimecut,
        pinklowtwintails, virginghost, eoudongblack, clown, ghostveil, whitewitch})
        parts.at(id).isActiveHairBack = true;
}

void fillParts(Catalogue<PET_CUSTOM_FACE_ID, CustomCharacterInfo>& parts)
{
    using enum PET_CUSTOM_FACE_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::face};
    // This normal is a face. The type of the same name has to stay qualified as
    // CUSTOM_TYPE::normal, as in the next group.
    rows.add(CUSTOM_TYPE::provide, {normal});
    rows.add(CUSTOM_TYPE::normal, {
        blue, lashpurple, dot, majesty, tiredblue, tiredred, boredorange, boredblue, lashgreen, pink,
        naughtyblue, naughtyred, calmpurple, calmgreen});
    rows.add(CUSTOM_TYPE::limited, {trivial, envy, serious, narrowedeye, surprise});
    rows.add(CUSTOM_TYPE::special, {
        ballerina, cheerleader, business, naughtyoddeye, ninetailedfox, yeonjigonji, ghost, enigmatic,
        monster, clown, witch});
}

void fillParts(Catalogue<PET_CUSTOM_TOP_ID, CustomCharacterInfo>& parts)
{
    using enum PET_CUSTOM_TOP_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::top};
    rows.add(CUSTOM_TYPE::provide, {underwear});
    rows.add(CUSTOM_TYPE::normal, {
        trainingred, trainingblue, ribbonshirtblue, ribbonshirtpink, shirtblack, dresspurple,
        lightbluejeans, lightblueskirt, striped, cardiganblack, cardiganskirtblack, suspendersblue,
        overallsskirt, jumpsuit, raglanred, blouselilac, cardiganbeige, cardiganskirtbeige,
        ribbonshirtorange, raglanblue, raglangreen, trainingwhite, trainingblack, stripedyellow,
        cardiganskirtred, cardiganred, raglanwhite, jumpsuitorange, jumpsuitred, traininggreen,
        trainingyellow, longskirtgreen, puffyellow, scarfyellow, tanktopskirtblue, tanktopblue,
        overallsskirtwhite, knitgreen, checkcoatbrown});
    // The special tops come in two runs with the limited ones between them. Merging the runs would
    // change the order of the catalogue: dresswhite now follows witch, and sailorskirtblack
    // follows hula.
    rows.add(CUSTOM_TYPE::special, {
        pumpkin, cardigangray, padding, browncoat, flightkhaki, bandage, clown, ghostdress, witch});
    rows.add(CUSTOM_TYPE::limited, {
        dresswhite, marinepants, marineskirt, children, sausage, fried, dressblack, shirtred, jumpsuitkhaki,
        dresspink, blouseforsythia, icecream, bibspace, magicschool, thief, rabbitdoll, dinosaurraincoat,
        postman, bluepajama, pinkpajama, hula});
    rows.add(CUSTOM_TYPE::special, {
        sailorskirtblack, sailorpantsblack, bigribbon, mintchocoskirt, mintchoco, dinerskirt, diner,
        newspaper, sauna, ballerina, cheerleader, kidghost, redcape, business, tubeswimsuit, dumpling,
        dokkaebi, hanbokblack, virginghost});
}

void fillParts(Catalogue<PET_CUSTOM_ACCESSORY_ID, CustomCharacterInfo>& parts)
{
    using enum PET_CUSTOM_ACCESSORY_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::accessory};
    // All accessories are limited. Unlike body, hair, face and top, this slot has no part of type
    // provide, and neither has the wing slot.
    rows.add(CUSTOM_TYPE::limited, {
        flower, ribbon, glassesround, sunglassescartoon, animalmouth, whitebeard, earwhitecat, earblackcat,
        angelring, devilhorns, glasseshornrim, glassesdoll, glassesalien, gentlemanbeard, bluewashband,
        pinkwashband});
}

void fillParts(Catalogue<PET_CUSTOM_WING_ID, CustomCharacterInfo>& parts)
{
    using enum PET_CUSTOM_WING_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::wing};
    // The slot is not only for wings: tails, ribbons and a moneybag share its layer, so a pet part
    // of this slot may be a wing or a tail.
    rows.add(CUSTOM_TYPE::limited, {
        wingfairy, wingbutterfly, wing, wingmichael, winglucifer, wingblackdevil, tailblackdevil,
        wingreddevil, tailreddevil, moneybag, ribbonberrycandy, ribbonmintcandy, tailwhitecat, tailblackcat});
    rows.add(CUSTOM_TYPE::special, {spring, dokkaebi, ninetailedfox});
}

// clang-format on
}

// Nothing is cleared first; each call adds to the dictionary it is given. The order of the calls
// is free, as no slot reads another. A new slot needs its own id enum and overload, or the call
// will not compile.
void GameData::_initPetCustom()
{
    fillParts(petCustomBodyDic);
    fillParts(petCustomHairDic);
    fillParts(petCustomFaceDic);
    fillParts(petCustomTopDic);
    fillParts(petCustomAccessoryDic);
    fillParts(petCustomWingDic);
}
