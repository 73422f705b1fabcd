/*
 * Defines the common families of things that lie on the stairs, as a table that says where each
 * family applies, how it picks a kind and what taking it brings. For a new stair the stage hands
 * its draw to a row's choose function; the answer is an index into the row's kinds and later comes
 * back to reward. Enums and tables must therefore keep the same order. Odds that shift during play
 * live in hub() and StageMgr, while payments go to UserData and the score in hub().
 */
#include "game/stage/item_rows.h"

#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/stage/BlockManager.h"
#include "game/stage/BonusBgManager.h"
#include "game/stage/StageMgr.h"
#include "game/visuals/sounds.h"

namespace {
constexpr int nothing = StairItemRow::nothing;

// --- Coins, gems and crystals

constexpr Vec2 onTop{0, -0.2f}, bigOnTop{0, -0.6f}, heapOnTop{0, -0.45f};

// With a multiplier, the part of a coin that can't be paid is kept for the next one.
void payCoins(int value)
{
    UserData& user = *UserData::Instance();
    if (hub().isActiveCoinBuff && user.multipleCoin > 1) {
        // With a multiplier of 1.5, the first single coin pays 1 and keeps 0.5; the second brings
        // the kept part to 1 and pays 2.
        const float exact = user.multipleCoin * static_cast<float>(value);
        value = static_cast<int>(exact);
        user.multipleDecimalCoin += exact - static_cast<float>(value);
        // One step is enough: the kept part was below 1 and less than 1 was added.
        if (user.multipleDecimalCoin >= 1) {
            ++value;
            --user.multipleDecimalCoin;
        }
    }
    user.coinCount += value;
    hub().bonusInfo.coinCount += value;
    hub().gameScore.coin += value;
    user.updateCoinCount(false);
}

// The values index coins, bonusMapCoins and the amounts in takeCoin.
enum Coin { single, big, great };
constexpr StairItemKind coins[] = {{"coin", "", "sound_coin", onTop},
                                   {"coin", "2", "sound_bigcoin", bigOnTop, 1.2f},
                                   {"coin", "3", "sound_bonus", bigOnTop, 1.2f}};
// Same order as coins, so takeCoin serves both; only the sound of the single coin differs.
constexpr StairItemKind bonusMapCoins[] = {{"coin", "", "sound_smallcoin", onTop}, coins[big], coins[great]};

void takeCoin(StageMgr&, int kind)
{
    constexpr int values[] = {1, 5, 10};
    payCoins(values[kind]);
}

// Higher up there are fewer coins, but more big ones.
int chooseCoin(StageMgr&, const NewStair& stair)
{
    // The draw runs from 0 to 999. Below stair 200, 0 to 14 gives a big coin and 15 to 149 a
    // single one; from 200 to 499 the limits are 10 and 100, from 500 on 20 and 100.
    const int bigOnes = stair.count < 200 ? 15 : stair.count < 500 ? 10 : 20;
    const int all = stair.count < 200 ? 150 : 100;
    return stair.draw < bigOnes ? big : stair.draw < all ? single : nothing;
}

// The bonus map is all about coins.
int chooseBonusMapCoin(StageMgr&, const NewStair& stair)
{
    // Tenths of the draw make percent: 90 of 100 stairs carry a coin up to stair 90, 50 up to
    // stair 300 and 5 beyond.
    const int draw = stair.draw / 10;
    if (draw >= (stair.count <= 90 ? 90 : stair.count <= 300 ? 50 : 5)) return nothing;
    // Big coins end after stair 100, so a draw of 25 gives a great coin on stair 80 but a single
    // one on stair 120.
    if (stair.count > 100) return single;
    return draw < 3 ? great : draw < 9 ? big : single;
}

constexpr StairItemKind tenCoins[] = {{"coin", "3", "sound_bigcoin", heapOnTop}};
void takeTenCoins(StageMgr&, int) { payCoins(10); }

constexpr StairItemKind gems[] = {{"gem", "", "sound_bigcoin2", onTop}};
void takeGem(StageMgr&, int)
{
    ++UserData::Instance()->gemCount;
    ++hub().gameScore.gem;
    UserData::Instance()->updateGemCount(false);
}

constexpr StairItemKind crystals[] = {{"crystal", "", "sound_bigcoin2", onTop}};
void takeCrystal(StageMgr&, int)
{
    ++UserData::Instance()->crystalCount;
    ++hub().gameScore.crystal;
    UserData::Instance()->updateCrystalCount(false);
}

template <BUFF_ID buff> int ifBuffed(StageMgr&, const NewStair&)
{
    const auto& buffs = hub().buffInfoDic;
    // A buff that isn't listed counts as switched off.
    const auto found = buffs.find(buff);
    return found != buffs.end() && found->second ? 0 : nothing;
}

// --- The letters of the word "BONUS"

constexpr Vec2 letterOffset{0, -0.8f};
// In the order of BONUS_TYPE, because the letter's number is used as the index.
constexpr StairItemKind letters[] = {{"coin_b", "", "sound_bonus", letterOffset},
                                     {"coin_o", "", "sound_bonus", letterOffset},
                                     {"coin_n", "", "sound_bonus", letterOffset},
                                     {"coin_u", "", "sound_bonus", letterOffset},
                                     {"coin_s", "", "sound_bonus", letterOffset}};

// Runs when the items of a run are set up, and leaves out the letters the player already owns.
void readyLetters(StageMgr& stage)
{
    stage.lettersToPlace.clear();
    for (const BONUS_TYPE letter : enumValues<BONUS_TYPE>())
        if (!UserData::Instance()->bonusDictionary.get(letter)) stage.lettersToPlace.push_back(letter);
}

// After a long pause the chance begins small and grows with the stairs built, from run to run.
int chooseLetter(StageMgr& stage, const NewStair& stair)
{
    BonusInfo& odds = hub().bonusInfo;
    auto& letters = stage.lettersToPlace;
    if (letters.empty()) return nothing;
    // The pause counts only the stairs that get as far as this family. While a letter still lies
    // on the stairs, the row's limit of one keeps this from being called, and the pause stands
    // still.
    if (odds.itemCount >= 1) {
        --odds.itemCount;
        return nothing;
    }
    int chosen = nothing;
    // With itemPer at 1 only a draw of 0 wins, one in a thousand; at 5 the draws 0 to 4 do.
    if (stair.draw < odds.itemPer) {
        const auto letter = letters.begin() + stage.world().random.range(0, static_cast<int>(letters.size()));
        chosen = number(*letter);
        // Taken off the list when placed, not when collected, so a letter the climber misses isn't
        // offered again until readyLetters refills the list.
        letters.erase(letter);
        odds.itemPer = 1;
        odds.itemCount = 185;
    }
    // At 40, the chance grows by a thousandth on stairs 40, 80, 120 and so on, as far as this line
    // is reached on them.
    if (stair.count % stage.increaseBonusCount == 0) ++odds.itemPer;
    return chosen;
}

void takeLetter(StageMgr& stage, int kind)
{
    UserData::Instance()->bonusDictionary.set(static_cast<BONUS_TYPE>(kind), true);
    // Each letter taken halves the pace at which the chance for the next one grows.
    stage.increaseBonusCount *= 2;
    BonusBgManager::showBonusBg(static_cast<BONUS_TYPE>(kind));
}

// --- Golden pig and gem duck, who turn the next stairs into gold

enum Pig { goldpig, gemduck };
constexpr StairItemKind pigs[] = {{"goldpig", "", "sound_bonus", {0, -0.6f}},
                                  {"gemduck", "", "sound_bonus", {0, -0.6f}}};

bool hasGemduck()
{
    const UserData& user = *UserData::Instance();
    return user.selectedPetID == PET_ID::PET_GEMDUCK || user.selectedSubPetID == PET_ID::PET_GEMDUCK;
}

int choosePig(StageMgr&, const NewStair& stair)
{
    GoldPigItemInfo& odds = hub().goldPigItemInfo;
    // The row begins at draw 500, so itemPer 1 lets 500 and 501 through and itemPer 5 lets 500 to
    // 505 through. Without the coin buff there is no pig at all.
    if (!hub().isActiveCoinBuff || odds.itemCount >= 1 || stair.draw > 500 + odds.itemPer) return nothing;
    odds = {.itemPer = hasGemduck() ? 5 : 1, .itemCount = 350};
    // Whoever has the gem duck along gets only gem ducks. For others the draw decides once more:
    // 500 gives a golden pig, 501 a gem duck because it divides by three.
    return hasGemduck() || stair.draw % 3 == 0 ? gemduck : goldpig;
}

void takePig(StageMgr& stage, int kind)
{
    GameScoreInfo& score = hub().gameScore;
    ++(kind == gemduck ? score.getGemDuck : score.getGoldPig);
    // A gem duck met without having one along turns just 5 stairs; in the other cases it is 20.
    stage.makeGoldRizudo(kind == gemduck && !hasGemduck() ? 5 : 20,
                         kind == gemduck ? BLOCK_TYPE::GEM : BLOCK_TYPE::GOLD);
    // The cap of 1048576 keeps the repeated doubling from overflowing.
    stage.increaseGoldPigItemCount = std::min(stage.increaseGoldPigItemCount * 2, 1 << 20);
}

// --- What a beginner collects, and the characters that wait higher up

constexpr Vec2 bubble{0, -0.5f};
// Indexes tutorialItems, so a new entry belongs at the same place in both.
enum TUTORIAL_ITEM_ID {
    arrival,
    cheerleader,
    sheriff,
    boxer,
    tennis,
    vampire,
    taekwondo,
    bunny,
    graffiti,
    bag,
    pants,
    shirt,
    shoes,
    suit
};
constexpr StairItemKind tutorialItems[] = {
    {"tutorial_item_arrival", "", "sound_bonus", bubble},
    {"tutorial_item_cheerleader", "", "character/sound_cheerleader", bubble},
    {"tutorial_item_sheriff", "", "character/sound_sheriff", bubble},
    {"tutorial_item_boxer", "", "character/sound_boxer", bubble},
    {"tutorial_item_tennis", "", "character/sound_tennis", bubble},
    {"tutorial_item_vampire", "", "character/sound_vampire", bubble},
    {"tutorial_item_taekwondo", "", "character/sound_taekwondo", bubble},
    {"tutorial_item_bunny", "", "character/sound_bunny", bubble},
    {"tutorial_item_graffiti", "", "character/sound_graffiti", bubble},
    {"tutorial_item_bag", "", "character/sound_bag", bubble},
    {"tutorial_item_pants", "", "character/sound_pants", bubble},
    {"tutorial_item_shirt", "", "character/sound_shirt", bubble},
    {"tutorial_item_shoes", "", "character/sound_shoes", bubble},
    {"tutorial_item_suit", "", "character/sound_suit", bubble},
};

int chooseClothes(StageMgr&, const NewStair& stair)
{
    // These are counts, one more than the number of the stair's block: the shirt at count 9 lies
    // on block 8.
    constexpr std::pair<int, TUTORIAL_ITEM_ID> stairs[] = {{9, shirt}, {17, shoes}, {25, bag},
                                                           {33, suit}, {41, pants}, {51, arrival}};
    for (const auto& [count, item] : stairs)
        if (stair.reaches(count)) return item;
    return nothing;
}

// The climber changes on the spot.
void takeClothes(StageMgr& stage, int kind)
{
    // The arrival sign is no garment, so it brings no change and no changing sound.
    if (kind == arrival) return;
    GameMgr& run = *hub().GameManager;
    stage.playEffect("ui_tutorial_change", run.Player->position + Vec2{0, 1.4f});
    playSound("sound_tutorial_salesman");
}

// Every hundred stairs somebody waits who could be the player's next character.
int choosePreview(StageMgr&, const NewStair& stair)
{
    constexpr std::pair<TUTORIAL_ITEM_ID, CHAR_ID> waiting[] = {{cheerleader, CHAR_ID::CHAR_CHEERLEADER},
                                                                {sheriff, CHAR_ID::CHAR_SHERIFF},
                                                                {boxer, CHAR_ID::CHAR_BOXER},
                                                                {tennis, CHAR_ID::CHAR_TENNIS},
                                                                {vampire, CHAR_ID::CHAR_VAMPIRE},
                                                                {taekwondo, CHAR_ID::CHAR_TAEKWONDO},
                                                                {bunny, CHAR_ID::CHAR_BUNNY},
                                                                {graffiti, CHAR_ID::CHAR_GRAFFITI}};
    // Starts at 1 and grows before each test, which gives the counts 101, 201 and so on up to 801.
    // A character who is already unlocked leaves the place empty; the next one doesn't move up.
    int count = 1;
    for (const auto& [item, character] : waiting)
        if (stair.reaches(count += 100)) return hub().getIsUnlockCharacter(character) ? nothing : item;
    return nothing;
}

// Lower orders are asked first, so a preview or a letter can take a stair before the coins see it.
// The draw windows of pigs, gems, crystals and ten coins don't overlap, and both ends belong to
// them: 800 to 820 means 21 draws in a thousand. Previews have no reward; taking one only shows
// and sounds.
constexpr StairItemRow rows[] = {
    {.order = 30, .mode = MODE_ID::NORMAL, .atMost = 5, .choose = choosePreview, .kinds = tutorialItems},
    {.order = 40,
     .atMost = 1,
     .choose = chooseLetter,
     .kinds = letters,
     .ready = readyLetters,
     .reward = takeLetter},
    {.order = 60,
     .allowed = &RunRules::goldPigs,
     .firstDraw = 500,
     .atMost = 1,
     .choose = choosePig,
     .kinds = pigs,
     .reward = takePig},
    {.order = 80,
     .allowed = &RunRules::buffItems,
     .firstDraw = 800,
     .lastDraw = 820,
     .choose = ifBuffed<BUFF_ID::gem>,
     .kinds = gems,
     .isCoin = true,
     .reward = takeGem},
    {.order = 81,
     .allowed = &RunRules::buffItems,
     .firstDraw = 850,
     .lastDraw = 865,
     .choose = ifBuffed<BUFF_ID::crystal>,
     .kinds = crystals,
     .isCoin = true,
     .reward = takeCrystal},
    {.order = 82,
     .allowed = &RunRules::buffItems,
     .firstDraw = 870,
     .lastDraw = 890,
     .choose = ifBuffed<BUFF_ID::coin>,
     .kinds = tenCoins,
     .isCoin = true,
     .reward = takeTenCoins},
    {.order = 100, .choose = chooseCoin, .kinds = coins, .isCoin = true, .reward = takeCoin},
    {.bonusMap = true,
     .from = 2,
     .choose = chooseBonusMapCoin,
     .kinds = bonusMapCoins,
     .isCoin = true,
     .reward = takeCoin},
    {.mode = MODE_ID::TUTORIAL,
     .from = 1,
     .atMost = 5,
     .choose = chooseClothes,
     .kinds = tutorialItems,
     .reward = takeClothes},
};

// These two are in no list that is asked for new stairs. Golden stairs place them directly with
// kind 0, which is a single coin worth 1 or a gem.
constexpr StairItemRow goldenCoin{.kinds = coins, .isCoin = true, .reward = takeCoin};
constexpr StairItemRow goldenGem{.kinds = gems, .isCoin = true, .reward = takeGem};
}

// The stage keeps pointers to these rows and compares them to tell families apart, so the table
// has to stay at one address.
std::span<const StairItemRow> commonItems() { return rows; }

const StairItemRow& goldStairCoin(BLOCK_TYPE type)
{
    return type == BLOCK_TYPE::GEM ? goldenGem : goldenCoin;
}
