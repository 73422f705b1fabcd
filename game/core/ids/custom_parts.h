#pragma once
#include "game/core/named_enum.h"

// The parts of the custom character and the custom pet. A part is known by its slot and its value together;
// its name is the name of its sprite.

NAMED_ENUM(CUSTOM_ID, body, hair, face, top, pants, shoes, backhair, accessory, wing, best, effect,
           accessory2);

NAMED_ENUM(CUSTOM_LAYER_ID, effect = -3, wing, hairback, body, pants_lowershoes, shoes, pants_uppershoes, top,
           face, hair, accessory2, accessory, best);

NAMED_ENUM(CUSTOM_TYPE, provide, normal, special, package, limited, hidden);

NAMED_ENUM(CUSTOM_PACKAGE_ID, animal, horror);

NAMED_ENUM(CUSTOM_EVENT_ID, summer2020, chuseok2020, christmas2020, newyear2021, school2021);

NAMED_ENUM(CUSTOM_POINT_REWARD_ID, point_20, point_30, point_40);

NAMED_ENUM(PET_CUSTOM_ID, body, hair, backhair, face, top, accessory, wing);

NAMED_ENUM(CUSTOM_SKIN_ID, normal, brown, white, darkbrown, zombie, pale, gold, shadow, ghost, snow,
           salesman);

NAMED_ENUM(CUSTOM_BEST_ID, empty, rainbow, heart, meat, poob, flower, skull, egg, potion, crown, friedegg);

NAMED_ENUM(CUSTOM_EFFECT_ID, empty, rainbow, red, yellow, green, fire, water, thunder, coin, poison, snow,
           feather, flower, leaf, twinkle, tradition, starlight);

NAMED_ENUM(CUSTOM_HAIR_ID, buzzcut, parting, twintailshort, blond, mohican, bald, magicblack, fairy, star,
           aurora, blackshort, cutedandy, partingperm, passion, silverwolf, galaxy, shorthair, panda,
           flowerdumpling, waveponytail, cutiecut, shark, waxperm, unbalance, fairydeepblue, fairycream,
           starblack, starmint, waveponytailblue, waveponytailpink, waxpermpink, unbalancewhite,
           unbalancewine, flower, flame, crocodile, chicken, lion, sheep, mummy, franken, jiangshi, devil,
           skull, ponytail, halftail, sideponytail, pigtails, bun, bathingcap, monk, afro, kungfu, wave,
           reggae, wind, babyperm, bowl, hairband, longperm, whiteponytail, allback, primitive, gladiator,
           fairyflower, bonnet, sauna, scholar, gisaeng, rabbit, farmhand, viking, space, bee, lovely,
           shortperm, thorn, croissant, pumpkin, ghost, witch, army, clown, yeti, shepherd, cat, dachshund,
           redmask, blackwax, elegance, allbackpony, old, singleperm, banana, bomb, magicgirl, indian,
           pharaoh, santa, doubletail, ringring, heart, aladdin, police, bluemask, mommy, beanie, ninja,
           cloud, littlemaster, bridalcrown, sway, softmohican, tomboyponytail, untidy, plate, blondecurl,
           pilot, magician, dinosaur, business, specialforces, baseball, allbackbun, slickback, scratch, crop,
           dream, sunflower, bike, baseballhelmet, pot, fishing, mine, helm, ninjamask, warriorhelmet,
           salesman, bamboo, medusa, straw, winghat, paperbag, wolf, ghostcloth, dracula, snowman, bobcut,
           nordic, dreadlock, sportscut, sparselycut, king, queen, blacktiger, chestnuts, vintage, detective,
           cherryblossom, forsythia, sprout, innocent, brondo, dragon, egg, satto, royalhair, samulnori,
           bucket, secret, milkyway, pirate, captain, dumpling, fishbread, rudolph, snowboard, santaelf,
           eskimo, giftbox, mountaingod, taoistfairy, chef, cabbage, ghilliesuit, mushroom, sanitary, jjajang,
           bellydancer, neonmagicblack, neonwaveponytail, neonsway, galaxyfairy, galaxystar,
           galaxypartingperm, rainbowthorn, rainbowlongperm, rainbowcroissant, thief, coconut, cottoncandy,
           silvercurly, goldenpart, himecut, oily, neonblondecurl, neonallback, neonsilverwolf,
           neonpartingperm, neonstar, neonfairy, neonunbalance, glasscloud, glassbaby, glassbun, pineapple,
           postman, unicorn, bubble, watermelon, popcorn, hershey, veil, nightwind, nightsky, bobusang,
           virginghost, chestnutshead, lollipopponytail, lollipoptwintail, blackcat, grimreaper, gothiclolita,
           pumpkinwitch);

NAMED_ENUM(CUSTOM_FACE_ID, normal, serious, surprise, roundeye, darkcircles, chic, grit, shy, naughty, coy,
           sharp, zombie, cat, hamster, eyelash, waterfairy, mask, maskeyelashe, pure, challenge, angry,
           chicorange, gritfire, coysky, sharpsun, pureplum, frog, sour, cyclops, twinkle, strong, shimmer,
           shiny, cold, curious, snot, dizzy, mummy, oddeye, demon, scoff, boring, devil, fairy, crying, dog,
           blindfold, farmhand, army, clown, old, snow, freckle, timid, magic, fox, softpaper, mascara,
           indifferent, alien, business, rainbow, grave, anger, heart, lovely, squint, wound, cartoon, scrim,
           darkeyebrows, hahoetal, grimreaper);

NAMED_ENUM(CUSTOM_TOP_ID, running, striped, cardigan, ribbondress, training, trainingred, trainingblack,
           trainingwhite, suit, marine, schooluniform, schoolvest, shirtwhite, baseballjumper, rabbithood,
           auroratop, looseribbon, heartlogshirt, panda, heartonepiece, overalls, vneckshirt, offshoulder,
           checkshirt, cardigansailor, jackettanktop, vestshirt, laceblouse, starlogo, cloakwinter, chicken,
           rider, cowboy, knitted, corset, suspenders, coat, pajamas, ducktube, wetsuit, muscle, robot, angel,
           rags, clown, hiphop, preschool, hawaiian, crop, sauna, primitive, fairy, gladiator, scholar,
           gisaeng, rabbit, farmhand, turtle, bee, space, martialarts, pinkdress, witch, bone, army, murderer,
           yeti, layeredshirt, overfitshirt, redhoodie, redtights, hero, waders, magicgirl, indian, pharaoh,
           brownsweat, tanktop, blouse, longpadding, bluehoodie, polarty, burberry, scarf, santa, mummy,
           cheongsam, heart, aladdin, police, bluetights, nobility, crossbag, suspendersskirt, littlemaster,
           jeogori, reddress, wild, plate, pilot, blackdress, littleprince, dinosaur, specialforces, baseball,
           basketball, raglanpurple, runningblack, boxy, boxyyellow, shortblack, vestwine, stripered,
           hoodgrey, trot, dream, bike, fishing, ninja, leatherarmor, warriorarmor, wolf, dracula,
           traininggreen, snowman, graylong, whitesuit, moose, nordic, navyblue, field, winesuit, king, queen,
           blacktiger, bongsan, quilted, snowdress, mountain, khakihoodie, forsythia, pinksuspenders,
           redjacket, dragonarmor, egg, satto, royalhanbok, samulnori, ballet, swimsuit, vintage,
           navyblueskirt, milkyway, pumpkin, barrel, captain, udonbowl, fishbread, rudolph, snowboard,
           santaelf, eskimo, giftbox, mountaingod, taoistfairy, chef, cabbage, ghilliesuit, mushroom,
           sanitary, jjajang, bellydancer, neonrunning, neontraining, neonforsythia, neonquilted,
           galaxyrunning, galaxytraining, galaxyforsythia, rainbowtraining, rainbowlaceblouse,
           rainbowblackdress, hula, oldschoolgirl, bluepajama, blueshortpajama, pinkshortpajama, lifejacket,
           oldschool, neonshirtwhite, neonsuit, neonknitted, glasssuspendersskirt, glasspajamas, glassrabbit,
           postman, cottoncandy, bluedresspajamas, pinkdresspajamas, babypajamas, unicorn, suspendersdress,
           flightjacket, punk, twopieceblue, blacksailor, beigevest, longknit, halterneck, scout, armyband,
           mintchoco, dinershirt, dinerdress, nightsea, raincoat, virginghost, bobusang, grimreaper, kidghost,
           allblacksuit, allblackonepiece, blackcat, reaperrobe, gothiclolita, pumpkinpants);

NAMED_ENUM(CUSTOM_PANTS_ID, trunk, tennis, blackchain, training, trainingred, trainingblack, trainingwhite,
           palepants, auroraskirt, pinktennisskirt, blackleggings, rippedjeans, jarpants, brownshorts,
           joggingshorts, slitskirt, pleatedskirt, plaidshorts, jeanskirt, miniskirt, formal, pumpkin,
           tenniswhite, jeanswashing, sunsetleggings, plaidshortswhite, rainbowshorts, shinepants, laceskirt,
           robotleg, pajamas, stripedpants, capripants, mermaidskirt, shirtpants, muscle, rags, clown, school,
           towel, trainingpink, apron, lacewhite, cargopants, gladiator, champion, diaper, martialarts, army,
           bluepants, redpants, mintpants, basic, stripe, rollup, blackshorts, redcheckskirt, bluesuit,
           whitelegging, santa, cheongsam, pinkstripe, leggingsshorts, longskirt, patchpants, baggy, hakama,
           plate, pilot, specialforces, baseball, basketball, black, wine, shortsblack, shortspink, over,
           stripetrunk, trot, redjogging, dream, grayleggings, longwide, brownpleate, whitesuit, snowboard,
           santaelf, eskimo, chef, neontrunk, neontraining, neontowel, galaxytrunk, galaxytraining,
           rainbowtraining, rainbowtennis, bluewashband, pinkwashband, oldschool, neontennis, neonformal,
           glasspatch, glasspajamas, postman, blacksailorskirt, blacksailorpants, punk, armyband,
           mintchocoskirt, mintchocoshorts, diner);

NAMED_ENUM(CUSTOM_SHOES_ID, slipper, sneakers, redshoes, stringsandal, redsneakers, blacklongboots,
           fluffyboots, shackles, whiteloafers, redloafers, bearpaw, lace, ribbon, loosesocks, stripedsocks,
           rainboots, leather, hightop, glass, wing, chicken, rabbit, fireshoes, cowboy, fluffy, wedgeheel,
           rubber, purple, flippers, flipflops, anklering, dog, cat, wooden, ankle, pinkboots, boxing,
           primitive, fairy, duck, rainbow, straw, scholar, gisaeng, pinksandal, bandage, redhightop,
           whitehightop, blackhightop, blueboots, yellowboots, santa, yellowsneakers, redlowtop,
           blacksneakers, whitesneakers, greensneakers, snowboard, santaelf, eskimo, neonslipper,
           neonsneakers, neonribbon, neonshackles, galaxyslipper, galaxysneakers, galaxyribbon,
           rainbowslipper, rainbowsneakers, rainbowribbon, neonrainboots, glassfluffy, glassfluffyboots,
           postman, punk, mintchoco, dinersneakers, dinershoes);

NAMED_ENUM(CUSTOM_ACCESSORY_ID, empty, sunglasses, hologram, beardwhite, business, snorkeling, heartglasses,
           angelring, eyepatch, woodennose, bignose, cloud, rabbitmouth, dwarf, gasmask, pacifier, murderer,
           whiskers, rudolph, gentle, corolla, silvercrown, goldcrown, monocle, party, wukong, bump, hero,
           friedegg, mosaic, neckline, mustache, richbeard, shortbeard, alien, triangle, halfglass, red, blue,
           briefcase, goldwreath, toast, baguette, charm, handbag, handbagblack, shoppingbasket, garbagebag,
           riotshield, fryingpan, fishing, woodenshield, potlid, ironshield, warriorshield, dj,
           cartoonsunglass, shade, sports, hornrimmed, bluesunglass, blueeye, watermelon, partyhorn,
           batglasses, pumpkin, sleep, spike, round, faceveil, bongsan, scholar, small, ledglasses, buddhist,
           goldwatch, picnic, dragonsword, cat, neon, mist, flower);

NAMED_ENUM(CUSTOM_ACCESSORY2_ID, empty, beardwhite, angelring, cloud, dwarf, rabbitmouth, whiskers, rudolph,
           gentle, corolla, silvercrown, goldcrown, wukong, bump, friedegg, neckline, mustache, richbeard,
           shortbeard, red, blue, goldwreath, ribbon, handprint, speech, devilhorns, catheadset, headset,
           bandaid, fly, fairy, devil, shield, earcuff, babyangel, camomile, flagkorea, flagfrance, skull,
           bucket, snowflake, poinsettia, christmastree, christmas, hairornament, flagusa, veil, octopus,
           flower, archangel, indigoband, beret, pumpkin, pinkwashband, bluewashband, redbean, diner,
           mintchoco);

NAMED_ENUM(CUSTOM_WING_ID, empty, fairy, ragscloak, angelwing, divetank, ninetail, raccoon, stoneaxe, spring,
           petitwing, darkaura, farmhand, squirrel, reaper, ghost, army, shepherd, cat, dachshund, bluecloak,
           giftbag, koala, crow, balloon, devil, butterfly, kite, schoolbag, flower, phoenix, monkey,
           taoistfairy, night, dragon, guitarbag, drawingtube, blackcat, fashionbag, petbag, umbrella,
           baseballbat, fishing, woodensword, pick, shuriken, warriorsword, rainbowwing, lamplight, wand, bow,
           lightsaber, candycane, fallen, king, snow, horus, angelveil, magnifier, heartcandy, wreath,
           dragonwing, archangel, fishcake, mountaingod, ladle, cherryblossom, unicorn, commander);

NAMED_ENUM(PET_CUSTOM_SKIN_ID, normal, white, brown);

NAMED_ENUM(PET_CUSTOM_FACE_ID, normal, blue, lashpurple, dot, majesty, tiredblue, tiredred, boredorange,
           boredblue, lashgreen, pink, trivial, envy, naughtyblue, naughtyred, calmpurple, calmgreen, serious,
           narrowedeye, surprise, ballerina, cheerleader, business, naughtyoddeye, ninetailedfox, yeonjigonji,
           ghost, enigmatic, monster, clown, witch);

NAMED_ENUM(PET_CUSTOM_ACCESSORY_ID, empty, flower, ribbon, angelring, devilhorns, glassesround,
           glasseshornrim, glassesdoll, glassesalien, sunglassescartoon, animalmouth, whitebeard,
           gentlemanbeard, earwhitecat, earblackcat, bluewashband, pinkwashband);

NAMED_ENUM(PET_CUSTOM_WING_ID, empty, wingfairy, wingbutterfly, wing, wingmichael, winglucifer,
           wingblackdevil, tailblackdevil, wingreddevil, tailreddevil, tailwhitecat, tailblackcat,
           ribbonberrycandy, ribbonmintcandy, spring, moneybag, dokkaebi, ninetailedfox);

NAMED_ENUM(PET_CUSTOM_HAIR_ID, buzzcut, blackshort, tasselcut, braidedorange, marinecut, marineshort,
           ponytailbrown, swayperm, acorn, gourd, comma, longpermorange, hairpinshort, children,
           childrenpigtails, hairbandblue, bellstring, creamcandy, greentearice, jagalchi, doublebuns,
           rabbitmint, twodango, puppy, golem, flame, friedshrimp, salmonsushi, sausage, icecream, honeylemon,
           magicschool, magicschoolperm, chestnut, himecut, thief, coconut, rabbitdoll, pineapple, dinosaur,
           postman, beethoven, longperm, thorn, hairbandred, longpermpurple, braidedbrown, wax, principal,
           paperbag, sauna, redcape, woolenhat, pigtailsorange, afro, kidghost, sprout, regent, persimmon,
           conchapricot, moss, ballerina, cheerleader, whitetasselcut, whiteshort, twogreengrape, sodacandy,
           bluelowtwintails, blondhimecut, bearbeanie, strawhat, business, pinklowtwintails, dumpling,
           ninetailedfox, dokkaebi, virginghost, chestnutshead, eoudongblack, luckybag, pumpkin, bandage,
           clown, ghostveil, whitewitch);

NAMED_ENUM(PET_CUSTOM_TOP_ID, underwear, trainingred, trainingblue, ribbonshirtblue, ribbonshirtpink,
           shirtblack, dresspurple, dresswhite, lightbluejeans, lightblueskirt, striped, cardiganblack,
           cardiganskirtblack, suspendersblue, overallsskirt, jumpsuit, raglanred, marinepants, marineskirt,
           children, blouselilac, sausage, fried, icecream, bibspace, dressblack, shirtred, stripedyellow,
           jumpsuitkhaki, dresspink, blouseforsythia, cardiganbeige, cardiganskirtbeige, ribbonshirtorange,
           raglanblue, raglangreen, trainingwhite, trainingblack, magicschool, thief, hula, rabbitdoll,
           dinosaurraincoat, postman, bluepajama, pinkpajama, narrowedeye, surprise, cardiganskirtred,
           cardiganred, raglanwhite, jumpsuitorange, jumpsuitred, traininggreen, trainingyellow,
           longskirtgreen, puffyellow, scarfyellow, tanktopskirtblue, tanktopblue, overallsskirtwhite,
           knitgreen, checkcoatbrown, sailorskirtblack, sailorpantsblack, bigribbon, mintchocoskirt,
           mintchoco, dinerskirt, diner, newspaper, sauna, ballerina, cheerleader, kidghost, redcape,
           business, tubeswimsuit, dumpling, dokkaebi, hanbokblack, virginghost, pumpkin, cardigangray,
           padding, browncoat, flightkhaki, bandage, clown, ghostdress, witch);
