#include "game/catalogues/part_rows.h"
#include "game/core/GameData.h"

namespace {
// clang-format off

void fillParts(Catalogue<CUSTOM_SKIN_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_SKIN_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::body};
    rows.add(CUSTOM_TYPE::provide, {normal, brown, white});
    rows.addSpecial({{darkbrown, 500}, {pale, 500}, {gold, 500}, {shadow, 500}, {snow, 500}});
    rows.add(CUSTOM_TYPE::package, {zombie});
    rows.add(CUSTOM_TYPE::limited, {ghost, salesman});
}

void fillParts(Catalogue<CUSTOM_HAIR_ID, CustomCharacterHairInfo>& parts)
{
    using enum CUSTOM_HAIR_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::hair};
    rows.add(CUSTOM_TYPE::provide, {buzzcut, shorthair});
    rows.add(CUSTOM_TYPE::normal, {
        parting, twintailshort, blond, mohican, magicblack, fairy, star, aurora, blackshort, cutedandy,
        partingperm, silverwolf, waveponytail, cutiecut, waxperm, unbalance, passion, flowerdumpling,
        waxpermpink, fairydeepblue, fairycream, starblack, starmint, waveponytailblue, waveponytailpink,
        unbalancewhite, unbalancewine, ponytail, halftail, sideponytail, pigtails, bun, reggae, wind,
        babyperm, bowl, hairband, longperm, whiteponytail, allback, lovely, shortperm, thorn, croissant,
        blackwax, elegance, allbackpony, old, beanie, ninja, cloud, sway, softmohican, tomboyponytail,
        untidy, blondecurl, pilot, magician, baseball, scratch, crop, bobcut, dreadlock, sportscut,
        sparselycut, chestnuts, vintage, sprout, innocent, bucket, secret, cottoncandy, silvercurly,
        goldenpart, himecut, oily, popcorn, hershey});
    rows.addSpecial({
        {skull, 50}, {galaxy, 1000}, {panda, 500}, {bald, 100}, {flower, 500}, {chicken, 500}, {devil, 500},
        {flame, 2000}, {monk, 100}, {afro, 300}, {kungfu, 300}, {wave, 300}, {primitive, 300},
        {gladiator, 500}, {fairyflower, 500}, {bonnet, 300}, {sauna, 200}, {viking, 500}, {space, 1000},
        {bee, 500}, {army, 300}, {clown, 300}, {yeti, 500}, {singleperm, 200}, {banana, 300}, {bomb, 300},
        {magicgirl, 1000}, {indian, 300}, {pharaoh, 1000}, {doubletail, 300}, {ringring, 300}, {heart, 300},
        {aladdin, 300}, {police, 300}, {bluemask, 300}, {mommy, 200}, {plate, 300}, {dinosaur, 500},
        {business, 300}, {specialforces, 300}, {dream, 300}, {sunflower, 500}, {bike, 300},
        {baseballhelmet, 300}, {medusa, 1000}, {straw, 200}, {winghat, 500}, {paperbag, 200},
        {blacktiger, 300}, {ghilliesuit, 300}, {mushroom, 300}, {sanitary, 200}, {jjajang, 300},
        {bellydancer, 500}, {veil, 500}, {nightwind, 500}, {nightsky, 1000}, {bobusang, 300},
        {virginghost, 300}, {chestnutshead, 300}, {lollipopponytail, 500}, {lollipoptwintail, 500},
        {blackcat, 500}, {grimreaper, 500}});
    rows.add(CUSTOM_TYPE::package, {shark, crocodile, lion, sheep, mummy, franken, jiangshi});
    rows.add(CUSTOM_TYPE::limited, {
        farmhand, bathingcap, scholar, gisaeng, rabbit, pumpkin, ghost, witch, shepherd, cat, dachshund,
        redmask, santa, littlemaster, bridalcrown, allbackbun, slickback, pot, fishing, mine, helm,
        ninjamask, warriorhelmet, salesman, bamboo, wolf, ghostcloth, dracula, snowman, nordic, king, queen,
        detective, cherryblossom, forsythia, brondo, dragon, egg, satto, royalhair, samulnori, milkyway,
        pirate, captain, dumpling, fishbread, rudolph, snowboard, santaelf, eskimo, giftbox, mountaingod,
        taoistfairy, chef, cabbage, thief, coconut, pineapple, postman, unicorn, bubble, watermelon,
        gothiclolita, pumpkinwitch});
    rows.add(CUSTOM_TYPE::hidden, {
        neonmagicblack, neonwaveponytail, neonsway, galaxyfairy, galaxystar, galaxypartingperm,
        rainbowthorn, rainbowlongperm, rainbowcroissant, neonblondecurl, neonallback, neonsilverwolf,
        neonpartingperm, neonstar, neonfairy, neonunbalance, glasscloud, glassbaby, glassbun});

    // Hair that hangs down behind the body.
    for (const auto id : {
        twintailshort, magicblack, fairy, aurora, galaxy, waveponytail, fairydeepblue, fairycream,
        waveponytailblue, waveponytailpink, jiangshi, ponytail, halftail, sideponytail, afro, wave, reggae,
        longperm, whiteponytail, fairyflower, lovely, croissant, witch, elegance, allbackpony, magicgirl,
        indian, doubletail, ringring, bridalcrown, tomboyponytail, blondecurl, medusa, bobcut, dreadlock,
        queen, cherryblossom, forsythia, innocent, brondo, secret, milkyway, pirate, mountaingod,
        taoistfairy, bellydancer, neonmagicblack, neonwaveponytail, galaxyfairy, rainbowlongperm,
        rainbowcroissant, himecut, neonblondecurl, neonsilverwolf, neonfairy, unicorn, bubble, hershey,
        veil, nightwind, nightsky, virginghost, lollipopponytail, lollipoptwintail, gothiclolita,
        pumpkinwitch})
        parts.at(id).isActiveHairBack = true;
}

void fillParts(Catalogue<CUSTOM_FACE_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_FACE_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::face};
    rows.add(CUSTOM_TYPE::provide, {normal, eyelash});
    rows.add(CUSTOM_TYPE::normal, {
        serious, surprise, roundeye, darkcircles, chic, grit, shy, naughty, coy, sharp, cat, hamster,
        waterfairy, pure, challenge, coysky, pureplum, chicorange, gritfire, sharpsun, strong, shimmer,
        shiny, cold, curious, scoff, boring, devil, fairy, old, freckle, timid, magic, fox, mascara,
        indifferent, alien, business, lovely, squint, wound, cartoon, darkeyebrows});
    rows.addSpecial({
        {mask, 50}, {maskeyelashe, 100}, {angry, 300}, {zombie, 300}, {frog, 200}, {sour, 100},
        {cyclops, 500}, {twinkle, 1500}, {snot, 100}, {dizzy, 200}, {mummy, 300}, {oddeye, 500},
        {demon, 500}, {crying, 300}, {dog, 200}, {blindfold, 300}, {army, 200}, {clown, 300}, {snow, 300},
        {softpaper, 100}, {rainbow, 1000}, {grave, 200}, {anger, 300}, {heart, 500}, {hahoetal, 300},
        {grimreaper, 500}});
    rows.add(CUSTOM_TYPE::limited, {farmhand, scrim});
}

void fillParts(Catalogue<CUSTOM_TOP_ID, CustomCharacterTopInfo>& parts)
{
    using enum CUSTOM_TOP_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::top};
    rows.add(CUSTOM_TYPE::provide, {running, vneckshirt});
    rows.add(CUSTOM_TYPE::normal, {
        striped, cardigan, ribbondress, training, trainingred, trainingblack, trainingwhite, marine,
        schooluniform, schoolvest, shirtwhite, baseballjumper, heartlogshirt, suit, rabbithood, looseribbon,
        offshoulder, checkshirt, cardigansailor, jackettanktop, vestshirt, laceblouse, starlogo,
        cloakwinter, rider, cowboy, knitted, corset, suspenders, coat, pajamas, hiphop, preschool, hawaiian,
        crop, sauna, martialarts, pinkdress, brownsweat, tanktop, blouse, longpadding, bluehoodie, polarty,
        burberry, scarf, nobility, crossbag, suspendersskirt, reddress, wild, pilot, blackdress, baseball,
        basketball, raglanpurple, runningblack, boxyyellow, shortblack, vestwine, stripered, trot, graylong,
        moose, navyblue, field, winesuit, quilted, snowdress, mountain, khakihoodie, forsythia,
        pinksuspenders, redjacket, swimsuit, vintage, navyblueskirt, oldschoolgirl, bluepajama,
        blueshortpajama, pinkshortpajama, lifejacket, oldschool, suspendersdress, flightjacket, punk,
        twopieceblue, blacksailor, beigevest, longknit, halterneck, scout});
    rows.addSpecial({
        {auroratop, 300}, {chicken, 500}, {panda, 500}, {heartonepiece, 200}, {overalls, 200},
        {muscle, 200}, {robot, 1000}, {angel, 500}, {rags, 100}, {clown, 300}, {primitive, 200},
        {fairy, 500}, {gladiator, 300}, {turtle, 500}, {bee, 300}, {space, 500}, {army, 300},
        {murderer, 300}, {yeti, 500}, {hero, 500}, {waders, 300}, {magicgirl, 500}, {indian, 300},
        {pharaoh, 500}, {cheongsam, 300}, {heart, 200}, {aladdin, 300}, {police, 300}, {bluetights, 200},
        {plate, 200}, {littleprince, 500}, {dinosaur, 500}, {specialforces, 200}, {dream, 200}, {bike, 200},
        {blacktiger, 300}, {bongsan, 200}, {ballet, 200}, {ghilliesuit, 500}, {mushroom, 300},
        {sanitary, 100}, {jjajang, 300}, {bellydancer, 500}, {armyband, 500}, {mintchoco, 300},
        {dinershirt, 200}, {dinerdress, 300}, {nightsea, 1000}, {raincoat, 300}, {virginghost, 300},
        {bobusang, 300}, {grimreaper, 500}, {kidghost, 500}, {allblacksuit, 300}, {allblackonepiece, 300},
        {blackcat, 500}, {reaperrobe, 500}});
    rows.add(CUSTOM_TYPE::limited, {
        ducktube, wetsuit, farmhand, scholar, gisaeng, rabbit, witch, bone, layeredshirt, overfitshirt,
        redhoodie, redtights, santa, mummy, littlemaster, jeogori, boxy, hoodgrey, fishing, ninja,
        leatherarmor, warriorarmor, wolf, dracula, traininggreen, snowman, whitesuit, nordic, king, queen,
        dragonarmor, egg, satto, royalhanbok, samulnori, milkyway, pumpkin, barrel, captain, fishbread,
        udonbowl, rudolph, snowboard, santaelf, eskimo, giftbox, mountaingod, taoistfairy, chef, cabbage,
        hula, cottoncandy, postman, bluedresspajamas, pinkdresspajamas, babypajamas, unicorn, gothiclolita,
        pumpkinpants});
    rows.add(CUSTOM_TYPE::hidden, {
        neonrunning, neontraining, neonforsythia, neonquilted, galaxyrunning, galaxytraining,
        galaxyforsythia, rainbowtraining, rainbowlaceblouse, rainbowblackdress, neonshirtwhite, neonsuit,
        neonknitted, glasssuspendersskirt, glasspajamas, glassrabbit});

    // Dresses and suits that leave only the shoes to be seen.
    for (const auto id : {
        ribbondress, heartonepiece, overalls, ducktube, wetsuit, angel, sauna, primitive, fairy, scholar,
        farmhand, bee, pinkdress, witch, hero, waders, magicgirl, indian, pharaoh, longpadding, burberry,
        aladdin, suspendersskirt, littlemaster, reddress, blackdress, bike, ninja, graylong, forsythia,
        pinksuspenders, satto, samulnori, ballet, swimsuit, navyblueskirt, milkyway, pumpkin, barrel,
        udonbowl, cabbage, mushroom, jjajang, bellydancer, neonforsythia, galaxyforsythia,
        rainbowblackdress, hula, oldschoolgirl, bluepajama, blueshortpajama, pinkshortpajama,
        glasssuspendersskirt, cottoncandy, bluedresspajamas, pinkdresspajamas, suspendersdress,
        twopieceblue, longknit, dinerdress, raincoat, bobusang, allblackonepiece, gothiclolita, pumpkinpants})
        parts.at(id).isActivePants = false;

    // Costumes down to the ground.
    for (const auto id : {
        panda, chicken, robot, gisaeng, rabbit, turtle, space, bone, yeti, redtights, mummy, bluetights,
        jeogori, dinosaur, warriorarmor, wolf, snowman, king, queen, blacktiger, snowdress, dragonarmor,
        egg, royalhanbok, fishbread, rudolph, giftbox, mountaingod, taoistfairy, ghilliesuit, glassrabbit,
        babypajamas, unicorn, nightsea, virginghost, grimreaper, kidghost, blackcat, reaperrobe})
        parts.at(id).isActivePants = parts.at(id).isActiveShoes = false;

    // No shop asks for these prices.
    parts.at(suit).price = 10000;
    parts.at(rabbithood).price = 50;
}

void fillParts(Catalogue<CUSTOM_PANTS_ID, CustomCharacterPantsInfo>& parts)
{
    using enum CUSTOM_PANTS_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::pants_lowershoes};
    rows.add(CUSTOM_TYPE::provide, {trunk, joggingshorts});
    rows.add(CUSTOM_TYPE::normal, {
        tennis, blackchain, training, trainingred, trainingblack, trainingwhite, palepants, pinktennisskirt,
        blackleggings, rippedjeans, jarpants, brownshorts, slitskirt, pleatedskirt, plaidshorts, jeanskirt,
        miniskirt, formal, pumpkin, tenniswhite, sunsetleggings, plaidshortswhite, shinepants, laceskirt,
        pajamas, stripedpants, capripants, mermaidskirt, shirtpants, school, towel, trainingpink, apron,
        lacewhite, cargopants, martialarts, basic, stripe, rollup, blackshorts, redcheckskirt, bluesuit,
        whitelegging, pinkstripe, leggingsshorts, longskirt, patchpants, baggy, hakama, pilot, baseball,
        basketball, wine, shortsblack, over, stripetrunk, trot, redjogging, grayleggings, longwide,
        brownpleate, bluewashband, pinkwashband, oldschool, blacksailorskirt, blacksailorpants, punk});
    rows.addSpecial({
        {auroraskirt, 500}, {jeanswashing, 200}, {rainbowshorts, 500}, {robotleg, 1000}, {muscle, 100},
        {rags, 100}, {clown, 300}, {gladiator, 300}, {champion, 300}, {diaper, 100}, {army, 200},
        {cheongsam, 200}, {plate, 200}, {specialforces, 200}, {dream, 200}, {armyband, 300},
        {mintchocoskirt, 300}, {mintchocoshorts, 200}, {diner, 200}});
    rows.add(CUSTOM_TYPE::limited, {
        bluepants, redpants, mintpants, santa, black, shortspink, whitesuit, snowboard, santaelf, eskimo,
        chef, postman});
    rows.add(CUSTOM_TYPE::hidden, {
        neontrunk, neontraining, neontowel, galaxytrunk, galaxytraining, rainbowtraining, rainbowtennis,
        neontennis, neonformal, glasspatch, glasspajamas});

    // Skirts and wide legs fall over the shoes.
    for (const auto id : {
        trunk, tennis, auroraskirt, pinktennisskirt, jarpants, joggingshorts, slitskirt, pleatedskirt,
        jeanskirt, miniskirt, formal, tenniswhite, laceskirt, pajamas, mermaidskirt, towel, apron,
        lacewhite, gladiator, martialarts, redcheckskirt, bluesuit, cheongsam, longskirt, baggy, hakama,
        plate, over, stripetrunk, trot, longwide, brownpleate, whitesuit, snowboard, neontrunk, neontowel,
        galaxytrunk, rainbowtennis, oldschool, neontennis, neonformal, glasspajamas, blacksailorskirt,
        mintchocoskirt})
        parts.at(id).customLayerID = CUSTOM_LAYER_ID::pants_uppershoes;

    // These have boots of their own.
    for (const auto id : {robotleg, clown, gladiator, army, plate, specialforces, dream})
        parts.at(id).isActiveShoes = false;
}

void fillParts(Catalogue<CUSTOM_SHOES_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_SHOES_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::shoes};
    rows.add(CUSTOM_TYPE::provide, {slipper, sneakers});
    rows.add(CUSTOM_TYPE::normal, {
        redshoes, stringsandal, redsneakers, blacklongboots, fluffyboots, shackles, whiteloafers,
        redloafers, lace, ribbon, loosesocks, stripedsocks, rainboots, leather, hightop, cowboy, fluffy,
        wedgeheel, rubber, purple, wooden, ankle, pinkboots, boxing, pinksandal, bandage, blueboots,
        yellowboots, yellowsneakers, blacksneakers, greensneakers, punk});
    rows.addSpecial({
        {bearpaw, 200}, {glass, 500}, {wing, 500}, {chicken, 100}, {rabbit, 200}, {fireshoes, 1000},
        {flipflops, 100}, {anklering, 100}, {dog, 100}, {cat, 100}, {primitive, 100}, {fairy, 300},
        {duck, 100}, {rainbow, 300}, {mintchoco, 300}, {dinersneakers, 300}, {dinershoes, 300}});
    rows.add(CUSTOM_TYPE::limited, {
        flippers, straw, scholar, gisaeng, redhightop, whitehightop, blackhightop, santa, redlowtop,
        whitesneakers, snowboard, santaelf, eskimo, postman});
    rows.add(CUSTOM_TYPE::hidden, {
        neonslipper, neonsneakers, neonribbon, neonshackles, galaxyslipper, galaxysneakers, galaxyribbon,
        rainbowslipper, rainbowsneakers, rainbowribbon, neonrainboots, glassfluffy, glassfluffyboots});
}

void fillParts(Catalogue<CUSTOM_ACCESSORY_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_ACCESSORY_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::accessory};
    rows.addSpecial({
        {sunglasses, 200}, {hologram, 500}, {beardwhite, 200}, {business, 200}, {heartglasses, 200},
        {angelring, 1500}, {eyepatch, 100}, {woodennose, 100}, {bignose, 100}, {cloud, 500},
        {rabbitmouth, 200}, {dwarf, 300}, {gasmask, 300}, {pacifier, 100}, {murderer, 200}, {gentle, 200},
        {corolla, 300}, {silvercrown, 500}, {goldcrown, 1000}, {monocle, 200}, {party, 200}, {wukong, 500},
        {bump, 100}, {friedegg, 200}, {mosaic, 200}, {neckline, 100}, {mustache, 200}, {richbeard, 300},
        {shortbeard, 100}, {alien, 200}, {triangle, 100}, {halfglass, 100}, {red, 100}, {blue, 100},
        {briefcase, 200}, {goldwreath, 1000}, {toast, 100}, {baguette, 200}, {charm, 100}, {handbag, 200},
        {handbagblack, 200}, {shoppingbasket, 100}, {garbagebag, 100}, {riotshield, 300}, {fryingpan, 200},
        {dj, 500}, {cartoonsunglass, 300}, {shade, 200}, {sports, 200}, {hornrimmed, 200},
        {bluesunglass, 200}, {blueeye, 300}, {watermelon, 200}, {partyhorn, 100}, {spike, 300},
        {round, 100}, {faceveil, 300}, {bongsan, 500}, {scholar, 300}, {small, 100}, {ledglasses, 500},
        {buddhist, 300}, {goldwatch, 500}, {cat, 300}, {neon, 500}, {flower, 500}});
    rows.add(CUSTOM_TYPE::limited, {
        snorkeling, whiskers, rudolph, hero, fishing, woodenshield, potlid, ironshield, warriorshield,
        batglasses, pumpkin, sleep, picnic, dragonsword, mist});
}

void fillParts(Catalogue<CUSTOM_ACCESSORY2_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_ACCESSORY2_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::accessory2};
    rows.addSpecial({
        {beardwhite, 200}, {angelring, 1500}, {cloud, 200}, {dwarf, 200}, {rabbitmouth, 200}, {gentle, 200},
        {corolla, 200}, {silvercrown, 200}, {goldcrown, 1000}, {wukong, 200}, {bump, 100}, {friedegg, 200},
        {neckline, 100}, {mustache, 100}, {richbeard, 200}, {shortbeard, 100}, {red, 100}, {blue, 100},
        {goldwreath, 500}, {ribbon, 200}, {handprint, 100}, {speech, 200}, {devilhorns, 200},
        {catheadset, 500}, {headset, 200}, {bandaid, 100}, {fly, 100}, {earcuff, 200}, {babyangel, 1000},
        {camomile, 200}, {poinsettia, 200}, {christmas, 300}, {hairornament, 300}, {veil, 500},
        {octopus, 300}, {indigoband, 300}, {beret, 300}, {diner, 300}, {mintchoco, 300}});
    rows.add(CUSTOM_TYPE::limited, {
        whiskers, rudolph, fairy, devil, shield, flagkorea, flagfrance, skull, bucket, snowflake,
        christmastree, flagusa, flower, archangel, pumpkin, pinkwashband, bluewashband, redbean});
}

void fillParts(Catalogue<CUSTOM_WING_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_WING_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::wing};
    rows.addSpecial({
        {fairy, 1000}, {ragscloak, 100}, {angelwing, 2000}, {ninetail, 1000}, {raccoon, 200},
        {stoneaxe, 200}, {spring, 300}, {petitwing, 500}, {darkaura, 1000}, {squirrel, 300}, {army, 300},
        {giftbag, 50}, {bluecloak, 300}, {koala, 300}, {crow, 500}, {balloon, 300}, {devil, 1000},
        {butterfly, 1000}, {flower, 500}, {phoenix, 2000}, {taoistfairy, 3000}, {night, 1000},
        {dragon, 1000}, {guitarbag, 300}, {drawingtube, 200}, {blackcat, 200}, {fashionbag, 200},
        {petbag, 300}, {umbrella, 200}, {baseballbat, 200}, {wand, 500}, {bow, 500}, {lightsaber, 500},
        {fallen, 1500}, {king, 500}, {snow, 1000}, {horus, 1500}, {heartcandy, 300}, {wreath, 300}});
    rows.add(CUSTOM_TYPE::limited, {
        farmhand, divetank, reaper, ghost, shepherd, cat, dachshund, kite, schoolbag, monkey, fishing,
        woodensword, pick, shuriken, warriorsword, rainbowwing, lamplight, candycane, angelveil, magnifier,
        dragonwing, archangel, fishcake, mountaingod, ladle, cherryblossom, unicorn, commander});
}

void fillParts(Catalogue<CUSTOM_BEST_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_BEST_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::best};
    rows.addSpecial({
        {heart, 500}, {meat, 500}, {poob, 500}, {flower, 500}, {skull, 500}, {egg, 500}, {potion, 500},
        {crown, 500}, {friedegg, 500}});
    rows.add(CUSTOM_TYPE::limited, {rainbow});
}

void fillParts(Catalogue<CUSTOM_EFFECT_ID, CustomCharacterInfo>& parts)
{
    using enum CUSTOM_EFFECT_ID;
    const PartRows rows{parts, CUSTOM_LAYER_ID::effect};
    rows.addSpecial({
        {red, 200}, {yellow, 200}, {green, 200}, {fire, 1000}, {water, 1000}, {thunder, 1000}, {coin, 1000},
        {poison, 1000}, {feather, 1000}, {flower, 1000}, {leaf, 1000}, {twinkle, 1000}, {tradition, 200}});
    rows.add(CUSTOM_TYPE::limited, {rainbow, snow, starlight});
}

// clang-format on
}

void GameData::_initCustomCharacter()
{
    fillParts(customCharacterBodyDic);
    fillParts(customCharacterHairDic);
    fillParts(customCharacterFaceDic);
    fillParts(customCharacterTopDic);
    fillParts(customCharacterPantsDic);
    fillParts(customCharacterShoesDic);
    fillParts(customCharacterAccessoryDic);
    fillParts(customCharacterAccessory2Dic);
    fillParts(customCharacterWingDic);
    fillParts(customCharacterBestDic);
    fillParts(customCharacterEffectDic);
}
