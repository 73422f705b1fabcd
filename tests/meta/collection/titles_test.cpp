#include "engine/assets.h"
#include "game/art/figures/wardrobe.h"
#include "game/catalogues/titles.h"
#include "game/core/records/goods.h"
#include "game/core/records/pets.h"
#include "game/kit/figures.h"
#include "game/kit/menus.h"
#include "game/kit/scroll_grid.h"
#include "game/kit/titles.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/collection/altar/mission.h"
#include "game/meta/collection/titles/condition_text.h"
#include "tests/support/game_test.h"

#include <set>

namespace collection {
namespace {

constexpr CHAR_ID hero = CHAR_ID::CHAR_SALESMAN;
using Kind = CHARACTER_TITLE_CONDITION_TYPE;

class Titles : public GameTest
{
protected:
    Titles() : GameTest({.language = "ko"}) {}

    static void setMission(CHAR_ID charID, const char* key)
    {
        missionCharacter.set(number(charID));
        user().setCharTitleMission(charID, key, true);
    }

    static Badge badgeAt(Entry entry)
    {
        for (const Menu menu : {Menu::Lobby, Menu::LeftRail})
            for (const MenuRow* row : menuRows(menu))
                if (row->entry == entry) return badgeOf(*row);
        return Badge::None;
    }

    static std::string words(const Title& title, int blessed = 0)
    {
        std::string all;
        for (const TitleTextType& piece : conditionText(title.record(), blessed, true)) all += piece.text;
        return all;
    }
};

TEST_F(Titles, TheCatalogueKeepsItsBalance)
{
    std::vector<int> kinds(15);
    std::map<int, int> rewards;
    std::set<int> pets;
    std::set<CHAR_ID> racers;
    std::set<std::string_view> looks;
    for (const TitleRow& row : titleRows()) {
        SCOPED_TRACE(std::string(enumName(row.charID)) + " " + std::string(row.key));
        ++kinds[static_cast<std::size_t>(number(row.kind))];
        ++rewards[row.pay.count];
        if (!row.look.empty()) looks.insert(row.look);
        EXPECT_EQ(row.look.empty(), row.key[0] == 'n');
        EXPECT_NE((Title{row.charID, std::string(row.key)}.name()), "");
        EXPECT_TRUE(row.kind != Kind::PVP_WIN || racers.insert(row.charID).second) << "a win counts once";
        if (subjectOf(row.kind) != Subject::Pet) continue;
        pets.insert(row.subject.value);
        const PetAniInfo& pet = hub().PetPath.at(static_cast<PET_ID>(row.subject.value));
        EXPECT_TRUE(pet.isActive && pet.unlockType == PET_UNLOCK_TYPE::COIN);
    }
    EXPECT_EQ(kinds, (std::vector{230, 18, 6, 2, 7, 92, 20, 32, 16, 72, 18, 28, 21, 2, 3}));
    EXPECT_EQ(rewards,
              (std::map<int, int>{{30, 2}, {50, 156}, {70, 6}, {100, 26}, {200, 96}, {500, 278}, {700, 3}}));
    EXPECT_EQ(pets.size(), 55u);
    EXPECT_EQ(looks.size(), 157u);
    EXPECT_EQ(hub().characterTitleConditionDic.size(), 145u);
    EXPECT_EQ(LanguageMgr::Instance()->getCharacterTitle(hero, "N1"), "");
}

TEST_F(Titles, EachHasAnIconAndEachSpecialOneItsOwnLook)
{
    for (const TitleRow& row : titleRows()) {
        const std::string key(row.key), figure = figureName({.charID = row.charID, .title = key});
        world().assets().sprite(titleIcon(row.charID, key));
        if (row.look.empty()) continue;
        const std::string plain = art::lookOf(figure.substr(row.look.size()));
        EXPECT_TRUE(art::lookWithTitle(figure).starts_with(plain + " ") && !art::isLookGuessed(figure))
            << figure;
    }
    EXPECT_TRUE(world().assets().takeMakeshifts().empty());
}

TEST_F(Titles, ARunCountsForWhatItMet)
{
    using enum CHAR_ID;
    static constexpr auto timeAttack = [](float seconds, int left) {
        hub().SelectMode = MODE_ID::TIME_ATTACK;
        hub().timeModeStartTime = seconds;
        hub().timeModeCount = left;
    };
    static constexpr auto dungeon = [](DUNGEON_LEVEL level) {
        hub().SelectMode = MODE_ID::DUNGEON_HELLCITY;
        hub().dungeonInfo = {DUNGEON_ID::HELLCITY, level, {}, true};
    };
    const struct
    {
        Title title;
        int score, gain;
        void (*run)() = [] {};
    } cases[] = {
        {{hero, "n2"}, 70, 70},
        {{hero, "n1"}, 70, 0, [] { hub().SelectPet = PET_ID::PET_DOG; }},
        {{hero, "n1"},
         70,
         70,
         [] { user().selectedSubPetID = PET_ID::PET_DOG, hub().gameScore.isEmptyPet = false; }},
        {{hero, "n3"}, 200, 1, [] { timeAttack(24.999f, 0); }},
        {{hero, "n3"}, 200, 0, [] { timeAttack(25, 0); }},
        {{hero, "n3"}, 199, 0, [] { timeAttack(20, 1); }},
        {{hero, "s1"}, 600, 0},
        {{hero, "s1"}, 599, 0, [] { hub().SelectMap = MAP_ID::MAP_JUNGLE; }},
        {{hero, "s1"}, 600, 1, [] { hub().SelectMap = MAP_ID::MAP_JUNGLE; }},
        {{CHAR_BUNNY, "s2"}, 777, 1},
        {{CHAR_BUNNY, "s2"}, 778, 0},
        {{CHAR_BOXER, "s1"}, 9, 1, [] { hub().gameScore.isWinPvp = true; }},
        {{CHAR_TENNIS, "n2"}, 9, 2, [] { hub().gameScore.getGemDuck = 2, hub().gameScore.getGoldPig = 5; }},
        {{CHAR_PIZZA, "n1"}, 9, 1, [] { hub().gameScore.isBonusPlay = true; }},
        {{CHAR_SALESWOMAN, "n2"}, 9, 1, [] { hub().gameScore.elevator = 1; }},
        {{CHAR_LUMBERJACK, "s1"}, 9, 1, [] { hub().SelectMode = MODE_ID::RELAY, hub().relayModeCount = 31; }},
        {{CHAR_LITTLEWARRIOR, "s1"}, 9, 1, [] { dungeon(DUNGEON_LEVEL::HARD); }},
        {{CHAR_LITTLEWARRIOR, "s1"}, 9, 0, [] { dungeon(DUNGEON_LEVEL::VERYHARD); }},
        // A blessing moves an exact score, and only while it lasts.
        {{CHAR_PILOT, "s1"}, 945, 1, [] { setMission(CHAR_PILOT, "s1"), addBlessing(); }},
        {{CHAR_PILOT, "s1"}, 1111, 0},
        {{CHAR_BUNNY, "s2"}, 777, 1},
        {{CHAR_PILOT, "s1"},
         1111,
         1,
         [] { user().setEventStringData(EVENT_STRING_ID::BUFF_TITLE_TIME, "soon"); }},
    };
    for (const auto& each : cases) {
        hub().SelectCharacter = each.title.charID;
        hub().SelectMode = MODE_ID::NORMAL;
        hub().SelectMap = MAP_ID::MAP_CITY;
        hub().gameScore = {.score = each.score};
        each.run();
        const int before = each.title.progress();
        hub().updateCharacterTitleCondition();
        EXPECT_EQ(each.title.progress() - before, each.gain) << "case " << &each - cases;
    }
}

TEST_F(Titles, ConditionsReadAsSentences)
{
    EXPECT_TRUE(words({hero, "n3"}, 2).ends_with("에서 최고 점수 32.50 달성(3회)"));
    EXPECT_TRUE(words({hero, "s1"}, 3).ends_with("에서 최고 점수 330점 달성(2회)"));
    EXPECT_EQ(words({hero, "h2"}), "???펫과 함께 최고 점수 1,500점 달성(1회)");
    EXPECT_EQ(words({CHAR_ID::CHAR_TENNIS, "n2"}), "젬오리아이템 3개 획득");
}

TEST_F(Titles, AreReachedInARunAndPaidOnceInTheShop)
{
    user().setCharTitleCondition(hero, "n2", 4990, true);
    ASSERT_TRUE(startRun() && climb(15) && finishRun());
    EXPECT_TRUE(waitFor([this] { return shows("[다리가 튼튼한]"); }));
    EXPECT_EQ(badgeAt(Entry::characters), Badge::Notice);

    ASSERT_TRUE(reachLobby() && open("Characters") && open("titles") && open("n3"));
    EXPECT_FALSE(canTap("reward"));
    const int before = user().coinCount, earned = user().getIntegerCount(INTEGER_ID::GET_COIN);
    ASSERT_TRUE(open("n2") && shows("5,000/5,000") && open("reward"));
    EXPECT_TRUE(isShown("charTitleComplete") && isShown("n2/equip"));
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::GET_COIN), earned + 500);
    EXPECT_FALSE(claimTitle({hero, "n2"}, MONEY_TYPE::GOLD));
    EXPECT_NE(badgeAt(Entry::characters), Badge::Notice);

    ASSERT_TRUE(restart());
    EXPECT_EQ(user().coinCount, before + 500);
    EXPECT_EQ(user().getCharTitleSelect(hero), "n2");
}

TEST_F(Titles, AWornOneShowsInTheShopAndCanBeTakenOff)
{
    user().setCharTitleReward(hero, "s1", true);
    ASSERT_TRUE(open("Characters") && open("titles") && open("s1"));
    back();
    EXPECT_TRUE(shows("[생존왕]"));
    EXPECT_EQ(figureName({hero}), "junglesalesman");
    ASSERT_TRUE(open("titles") && isShown("s1/equip"));
    find("grid")->get<ScrollGrid>()->scrollTo(0);
    ASSERT_TRUE(open("none"));
    EXPECT_EQ(figureName({hero}), "salesman");

    ASSERT_TRUE(open("titleCollection"));
    EXPECT_EQ(textOf("collectionCount"), "1/567");
    ASSERT_TRUE(open("CHAR_CHEERLEADER"));
    EXPECT_FALSE(isShown("titleCollection"));
    EXPECT_TRUE(shows(hub().CharacterPath.at(CHAR_ID::CHAR_CHEERLEADER).look(0).getNameText()));
}

TEST_F(Titles, TheAltarChangesItsMissionForFreeOnceADay)
{
    EXPECT_EQ(badgeAt(Entry::titles), Badge::Notice);
    ASSERT_TRUE(open("titles"));
    EXPECT_EQ(badgeAt(Entry::titles), Badge::None);
    const Title first = currentMission();
    ASSERT_TRUE(open("change"));
    const Title second = currentMission();
    EXPECT_TRUE(second != first && shows(second.name()));
    ASSERT_TRUE(open("changeVideo") && skipAdvert());
    EXPECT_TRUE(currentMission() == second);
    ASSERT_TRUE(open("changeVideo") && watchAdvert());
    EXPECT_TRUE(waitFor([&] { return currentMission() != second; }));
    ASSERT_TRUE(restart() && open("titles"));
    EXPECT_FALSE(isShown("change"));
    ASSERT_TRUE(nextDay() && open("titles"));
    EXPECT_TRUE(isShown("change"));
}

TEST_F(Titles, BlessingsEaseTheMissionForHalfAnHour)
{
    setMission(hero, "s1");
    ASSERT_TRUE(open("titles"));
    for (const char* target : {"510점", "420점", "330점"})
        ASSERT_TRUE(open("bless") && watchAdvert() && waitFor([&] { return shows(target); }));
    EXPECT_TRUE(shows("45%") && isShown("buffMax") && !isShown("bless"));

    clock->advance(1795);
    ASSERT_TRUE(restart() && open("titles"));
    EXPECT_TRUE(shows("330점") && shows("00:0"));
    wait(6);
    EXPECT_TRUE(shows("600점") && !isShown("timePanel"));

    addBlessing();
    clock->advance(-60);
    ASSERT_TRUE(restart() && open("titles"));
    EXPECT_EQ(blessings.get(), 0);
}

TEST_F(Titles, TheAltarLeadsToWhatIsMissingAndThenIntoTheRun)
{
    setMission(hero, "s1");
    ASSERT_TRUE(open("titles") && open("shortcut") && open("toShop"));
    EXPECT_TRUE(hub().UIScene == UI_SCENE::UI_MAP_SHOP && hub().SelectMap == MAP_ID::MAP_JUNGLE);

    user().updateMapUnlock(MAP_ID::MAP_JUNGLE, true);
    hub().changeSelectCharacter(CHAR_ID::CHAR_CHEERLEADER);
    ASSERT_TRUE(restart() && open("titles") && open("shortcut") && climb(3));
    ASSERT_TRUE(restart());
    EXPECT_TRUE(hub().SelectCharacter == hero && hub().SelectMap == MAP_ID::MAP_JUNGLE);

    setMission(hero, "s2");
    user().TotalScore = 4999;
    ASSERT_TRUE(open("titles") && open("shortcut") && shows("4,999/5,000"));
    back();
    user().TotalScore = 5000;
    ASSERT_TRUE(open("shortcut") && climb(3));
    EXPECT_EQ(hub().SelectMode, MODE_ID::MEGAVOLT);

    user().updateCharUnlock(CHAR_ID::CHAR_BOXER, true);
    setMission(CHAR_ID::CHAR_BOXER, "s2");
    ASSERT_TRUE(restart() && open("titles") && open("shortcut") && open("toShop"));
    EXPECT_TRUE(hub().UIScene == UI_SCENE::UI_PET_SHOP && hub().SelectPet == PET_ID::PET_CAT);
    user().updatePetUnlock(PET_ID::PET_CAT, true);
    ASSERT_TRUE(restart() && open("titles") && open("shortcut") && climb(3));
    EXPECT_TRUE(hub().SelectCharacter == CHAR_ID::CHAR_BOXER && hub().SelectPet == PET_ID::PET_CAT);
}

TEST_F(Titles, TheAltarPaysInGemsAloneAndRunsOutOfMissions)
{
    const Title last{CHAR_ID::CHAR_SWORDSMEN, "s1"};
    user().updateCharUnlock(last.charID, false);
    for (const auto& titles : missionCandidates())
        for (const Title& title : titles)
            if (title != last) user().setCharTitleReward(title.charID, title.key, false);
    ASSERT_TRUE(open("titles"));
    EXPECT_TRUE(currentMission() == last && !isShown("change"));
    back();

    user().setCharTitleCondition(last.charID, last.key, 2, true);
    EXPECT_EQ(badgeAt(Entry::titles), Badge::Notice);
    ASSERT_TRUE(open("titles") && shows("2/1") && open("reward"));
    back();
    EXPECT_TRUE(isShown("comingSoon"));
    EXPECT_EQ(badgeAt(Entry::titles), Badge::None);
    EXPECT_TRUE(user().coinCount == coins && user().gemCount == gems + 500);
    EXPECT_EQ(figureName({hub().SelectCharacter}), "masterswordsmen");
}

}
}
