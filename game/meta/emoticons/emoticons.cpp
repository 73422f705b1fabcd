#include "game/art/feature_art.h"
#include "game/kit/feature.h"
#include "game/kit/rewards.h"
#include "game/meta/emoticons/EmoticonShopManager.h"
#include "game/meta/emoticons/stickers.h"
#include "game/profile/UserData.h"

namespace emoticons {
namespace {

void previewPrice()
{
    Object& shop = *openTemplate("UI/emoticonShopPrefab");
    shop.getBelow<ScrollGrid>()->lateFrame();
    shop.child("draculasigh")->get<Button>()->click();
}

void sampleCollection()
{
    for (const EMOTICON_ID id : {EMOTICON_ID::ballerinatears, EMOTICON_ID::zombiefly, EMOTICON_ID::bunnykiss})
        user().updateUnlockEmoticon(id, false);
    user().updateEmoticonSlot(EMOTICON_SLOT_ID::slot3, EMOTICON_ID::bunnykiss, false);
}

constexpr TemplateRow templates[] = {
    {.name = "emoticon-shop",
     .path = "UI/emoticonShopPrefab",
     .open = openBy<&EmoticonShopManager::initEmoticonShop>},
    {.name = "emoticon-price", .preview = previewPrice, .sample = sampleCollection},
    {.name = "reward-emoticon", .preview = [] { showRewards({Reward::emoticon(EMOTICON_ID::tenniswin)}); }},
};

// clang-format off
constexpr ArtRow pictureRows[] = {
    {.name = "ui_pvp_emoticon_icon_", .family = paintIcon,
     .examples = "empty basicsmile basicsad basicangry basictease salesmanangry rappergogo boxermoment bunnykiss bodybuilderboast update basicnono "
                 "ballerinatears billionaireboast cheerleaderhi draculasigh littlesnowmanmelt salesmantired zombiefly salesmansunset boxereye "
                 "tomboyangry bunnysurprise magiciancard hulasmile saleswomantears frankensteinscrew devilsmile sheriffbashfu cupidsulk bearangry "
                 "wolfgirlwonder boxercomeon glassmanbroken swordsmenslash tavrikrning tavriknose tavrikregret teenidolheart mischievousboytongue "
                 "officergiveup boxerdark sheriffattack taekwondopunch tenniswin bunnyhello bodybuilderheart rappersurprise tomboyhope glassmantears "
                 "huladance teenidoljuice sheriffwatergun bunnyyut saleswomanfan rappersamulnori danidizzy hanibest pinilovely danishy hanishame "
                 "pinicrying bunnykiss_off bunnykiss_play"},
    {.name = "emoticon_", .family = paintFrame, .familyClips = clipOf, .examples = "boxermoment_1 boxermoment_2"},
    {.name = "ui_popup_reward_emoticon_tavrik",
     .recipe = "i -22 13 emoticon_tavriknose_2; i 22 13 emoticon_tavrikregret_2; i 0 -14 emoticon_tavrikrning_2"},
    {.name = "ui_comicbook_reward",
     .recipe = "i -22 13 emoticon_danidizzy_2; i 22 13 emoticon_pinilovely_2; i 0 -14 emoticon_hanibest_2"},
    {.name = "ui_comicbook_reward2",
     .recipe = "i -22 13 emoticon_danishy_2; i 22 13 emoticon_pinicrying_2; i 0 -14 emoticon_hanishame_2"},
    {.name = "ui_pvp_emoticon_on",
     .recipe = "@1 |p red 31 -31 19 -31 31 -19; @1 |p red 31 31 19 31 31 19; @2 |p red 32 -32 20 -32 32 -20; @2 |p red 32 32 20 32 32 20;"
               "@3 |p orange 33 -33 21 -33 33 -21; @3 |p orange 33 33 21 33 33 21",
     .frames = 3, .seconds = 0.3f},
    {.name = "ui_pvp_emoticon_set",
     .recipe = "@1 A 0 0 14 0 360 6 white+; @2 A 0 0 22 0 360 4 white+; @3 A 0 0 28 0 360 2 yellow+; @3 |t 22 -22 5; @4 |t 28 -26 4; @4 |t 26 26 4",
     .outline = false, .frames = 4, .seconds = 0.4f, .repeat = art::Once},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

extern constinit const Feature record{.name = "emoticons", .templates = templates, .art = &pictures};

}
