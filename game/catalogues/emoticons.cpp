#include "game/core/GameData.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"

using enum EMOTICON_ID;
using enum MONEY_TYPE;

namespace {
enum class Offer { always, whenOwned };

// Emoticons of one price, in the order of the shop.
struct Shelf
{
    MONEY_TYPE priceType;
    int price;
    std::initializer_list<EMOTICON_ID> emoticons;
    Offer offer = Offer::always;
};

const Shelf shelves[] = {
    {CRYSTAL, 100, {empty, basicsmile, basicsad}},
    {GEM, 100, {basicangry}},
    {GEM,
     200,
     {basicnono, basictease, ballerinatears, draculasigh, zombiefly, littlesnowmanmelt, salesmansunset,
      tomboyangry, magiciancard, hulasmile, sheriffbashfu, cupidsulk}},
    {GEM, 500, {salesmantired, billionaireboast, boxereye, bunnysurprise, frankensteinscrew, bearangry}},
    {GEM, 600, {rappergogo, boxermoment}},
    {GEM, 1000, {cheerleaderhi, salesmanangry}},
    {CRYSTAL, 200, {bodybuilderboast, bunnykiss, saleswomantears, devilsmile}},
    {GEM, 200, {wolfgirlwonder, boxercomeon}},
    {CRYSTAL, 200, {glassmanbroken, swordsmenslash}},
    {CRYSTAL, 200, {tavrikrning, tavriknose, tavrikregret}, Offer::whenOwned},
    {CRYSTAL, 200, {teenidolheart, mischievousboytongue, officergiveup, sheriffattack}},
    {CRYSTAL, 500, {boxerdark}},
    {CRYSTAL,
     200,
     {taekwondopunch, tenniswin, bunnyhello, bodybuilderheart, rappersurprise, tomboyhope, glassmantears,
      huladance, teenidoljuice, sheriffwatergun, bunnyyut, saleswomanfan, rappersamulnori, danidizzy,
      hanibest, pinilovely, danishy, hanishame, pinicrying},
     Offer::whenOwned},
};
}

std::vector<EmoticonInfo> GameData::getEmotionInfoList() const
{
    const UserData& user = *UserData::Instance();
    std::vector<EmoticonInfo> list;
    for (const auto& [priceType, price, emoticons, offer] : shelves)
        for (const EMOTICON_ID id : emoticons)
            list.push_back({.emoticonID = id,
                            .priceType = priceType,
                            .price = price,
                            .sequence = static_cast<int>(list.size()) + 1,
                            .isActive = offer == Offer::always || user.getIsUnlockEmoticon(id)});
    return list;
}
