#include "game/modes/dragon/dragons.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"

namespace dragon {

std::optional<CHAR_ID> raisedDragon()
{
    const CHAR_ID stored{user().dragonCharacterID};
    const CharacterAniInfo* character = hub().CharacterPath.find(stored);
    if (!character || character->unlockType != UNLOCK_TYPE::DRAGON_MODE) return std::nullopt;
    return stored;
}

void raise(CHAR_ID dragon)
{
    user().dragonCharacterID = number(dragon);
    user().store(SAVE_DATA::DRAGON_CHARACTER, true);
}

// The generation after the last one that is wholly owned.
std::vector<CHAR_ID> candidates()
{
    using enum CHAR_ID;
    const std::vector<CHAR_ID> generations[] = {user().getDragonCharacterList(),
                                                {CHAR_BLACKDRAGON, CHAR_HOLYDRAGON, CHAR_BONEDRAGON},
                                                {CHAR_ORIENTALDRAGON, CHAR_MECHADRAGON},
                                                {CHAR_EMPERORDRAGON}};
    const auto isOwned = [](CHAR_ID charID) { return hub().getIsUnlockCharacter(charID); };
    std::size_t next = 0;
    for (std::size_t index = 0; index + 1 < std::size(generations); ++index)
        if (std::ranges::all_of(generations[index], isOwned)) next = index + 1;
    // A later generation that was bought whole must not hide an earlier dragon for ever.
    if (std::ranges::all_of(generations[next], isOwned))
        for (const std::vector<CHAR_ID>& generation : generations)
            if (!std::ranges::all_of(generation, isOwned)) return generation;
    return generations[next];
}

namespace {
// Until one is chosen, the eggs on the stairs are those of the first.
CHAR_ID shownDragon() { return raisedDragon().value_or(CHAR_ID::CHAR_REDDRAGON); }

// An egg ends each stretch, and each stretch is a hundred stairs longer than the last.
int chooseEgg(StageMgr&, const NewStair& stair)
{
    for (int index = 0;; ++index) {
        const int due = GameLevelData::getDragonEggMaxRizudo(index) + 1;
        if (stair.reaches(due)) return 0;
        if (due > stair.count) return StairItemRow::nothing;
    }
}

void takeEgg(StageMgr&, int)
{
    ++user().dragonEgg;
    ++hub().dragonEggCount;
    user().store(SAVE_DATA::DRAGON_EGG);
}

std::string eggClip(int, std::string_view state)
{
    return "egg_" + hub().CharacterPath.at(shownDragon()).name + std::string(state);
}

constexpr StairItemKind eggKinds[] = {{.offset = {0, -0.6f}}};
}

int eggsNeeded() { return GameLevelData::getDragonUnlockCount(shownDragon()); }

int entryPrice()
{
    const CHAR_ID dragon = shownDragon();
    if (dragon == CHAR_ID::CHAR_EMPERORDRAGON) return 2000;
    return dragon == CHAR_ID::CHAR_ORIENTALDRAGON || dragon == CHAR_ID::CHAR_MECHADRAGON ? 1500 : 1000;
}

std::string eggPicture()
{
    return "ui_shop_top_dragonmode_egg_" + hub().CharacterPath.at(shownDragon()).name;
}

constinit const StairItemRow eggs[1] = {
    {.order = -1, .choose = chooseEgg, .kinds = eggKinds, .reward = takeEgg, .clip = eggClip}};

}
