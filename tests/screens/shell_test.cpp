#include "engine/audio.h"
#include "game/core/records/modes.h"
#include "game/kit/rewards.h"
#include "game/profile/SaveData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/adverts.h"
#include "game/screens/notices/notices.h"
#include "game/screens/random_selection.h"
#include "game/screens/screen_effects.h"
#include "game/screens/today/contents.h"
#include "game/visuals/SoundManager.h"
#include "game/visuals/sounds.h"
#include "tests/support/game_test.h"

namespace {
class Shell : public GameTest
{};

TEST_F(Shell, SomebodyElseClimbsEachRunOfTheRandomCharacter)
{
    user().randomCharacterList = {CHAR_ID::CHAR_SALESMAN, CHAR_ID::CHAR_BOXER};
    hub().changeSelectCharacter(CHAR_ID::CHAR_RANDOM);
    ASSERT_TRUE(startRun());
    const CHAR_ID first = hub().SelectCharacter;
    EXPECT_EQ(std::ranges::count(user().randomCharacterList, first), 1);
    ASSERT_TRUE(climb(8) && finishRun() && startRun());
    EXPECT_NE(hub().SelectCharacter, first);
    EXPECT_EQ(user().charTotalDictionary.get(first), 8);
    EXPECT_EQ(user().randomTotalCount, 8);

    ASSERT_TRUE(open("pause") && open("home"));
    EXPECT_EQ(hub().SelectCharacter, CHAR_ID::CHAR_RANDOM);
    EXPECT_EQ(user().selectedCharID, CHAR_ID::CHAR_RANDOM);
}

TEST_F(Shell, TheSpecialStandInComesFromTenOnAndNeverTwice)
{
    for (const int listed : {9, 10}) {
        user().randomCharacterList.clear();
        for (int id = 0; id < listed; ++id) user().randomCharacterList.push_back(static_cast<CHAR_ID>(id));
        int specials = 0;
        for (int draw = 0; draw < 400; ++draw) {
            const CHAR_ID before = hub().SelectCharacter;
            changeRandomCharacter();
            ASSERT_NE(hub().SelectCharacter, before);
            specials += hub().SelectCharacter == CHAR_ID::CHAR_RANDOMCHARACTER;
        }
        EXPECT_NEAR(specials, listed == 9 ? 0 : 36, listed == 9 ? 0 : 20);
    }
}

TEST_F(Shell, TheSecondPetIsNeverDrawn)
{
    user().selectedSubPetID = PET_ID::PET_DOG;
    user().randomPetList = {PET_ID::PET_DOG};
    changeRandomPet();
    EXPECT_EQ(hub().SelectPet, PET_ID::PET_RANDOMPET);
    user().randomPetList.push_back(PET_ID::PET_CAT);
    for (int draw = 0; draw < 10; ++draw) {
        changeRandomPet();
        EXPECT_EQ(hub().SelectPet, PET_ID::PET_CAT);
    }
}

TEST_F(Shell, FlagAndOverlayFollowTheMode)
{
    const auto select = [&](MODE_ID mode) {
        hub().setSelectMode(mode);
        wait(0.1f);
    };
    select(MODE_ID::WAVE);
    EXPECT_TRUE(isShown("effect_wave") && isShown("ui_mode_flag_class1_1"));
    hideOverObject();
    wait(0.1f);
    EXPECT_FALSE(isShown("effect_wave") || isShown("ui_mode_flag_class1_1"));
    select(MODE_ID::HARD);
    EXPECT_FALSE(isShown("effect_hardmode") || isShown("ui_mode_flag_class1_1"))
        << "something covers the lobby";
    showOverObject();
    wait(0.1f);
    EXPECT_FALSE(findModeEffect(ModeEffect::Wave));
    EXPECT_TRUE(isShown("effect_hardmode"));
    select(MODE_ID::NORMAL);
    EXPECT_FALSE(isShown("effect_hardmode") || isShown("ui_mode_flag_class1_1"));

    hub().isShowModeEffect = true;
    ASSERT_TRUE(startRun());
    EXPECT_TRUE(isShown("ui_selectmode_icon_duzazide"));
    wait(1.5f);
    EXPECT_FALSE(isShown("ui_selectmode_icon_duzazide") || hub().isShowModeEffect);
}

TEST_F(Shell, APieceStartedByNameOutlastsAChangeOfScreens)
{
    playBGM("snowvillage_bgm");
    ASSERT_TRUE(open("Characters"));
    EXPECT_EQ(world().audio().music(), "snowvillage_bgm");
    hub().SelectMap = MAP_ID::MAP_CHINA;
    playBGM();
    EXPECT_EQ(world().audio().music(), "china_bgm_calm");
}

TEST_F(Shell, ABurstOfSoundsIsThinnedOut)
{
    SoundManager& sounds = *SoundManager::Instance();
    const int before = world().audio().timesPlayed("sound_popup");
    for (const float pause : {0.15f, 0.05f, 0.15f}) {
        wait(pause);
        sounds.playSound("sound_popup");
    }
    EXPECT_EQ(world().audio().timesPlayed("sound_popup"), before + 2);
}

TEST_F(Shell, TodaysCandidatesFollowThePlayersProgress)
{
    using enum TODAYCONTENTS_LIST;
    const auto isOffered = [](TODAYCONTENTS_LIST id) {
        return today::contentsOf(number(id))->isUnfinished(hub().todayInfoDic.at(id).isComplete);
    };
    EXPECT_TRUE(isOffered(DESERTISLAND) && isOffered(DANCINGKING) && isOffered(KOREA) && isOffered(CUSTOM));
    EXPECT_FALSE(isOffered(ZOMBIECITY) || isOffered(FIGHT) || isOffered(FRANCE));
    user().setEventIslandData(EVENT_ISLAND_ID::EVENT_ISLAND_SHELTER_LEVEL, 5);
    user().setWorldStage(WORLD_COUNTRY_ID::korea, WORLD_LEVEL_ID::easy, 40);
    EXPECT_FALSE(isOffered(DESERTISLAND));
    EXPECT_TRUE(isOffered(FRANCE));
    user().updateOnOff(ONOFF_ID::IS_SHOW_UNLOCK_EFFECT_SPECIAL, false, false);
    EXPECT_FALSE(isOffered(FRANCE));

    EXPECT_EQ(today::cookingItemCount(), 14);
    grantRewards(
        {Reward::pet(PET_ID::PET_SEAURCHIN), Reward::customPart(CUSTOM_ID::hair, CUSTOM_HAIR_ID::pirate)});
    EXPECT_EQ(today::pirateItemCount(), 10);

    SaveData::Instance()->setData(SAVE_DATA::TODAYCONTENTS_SETNUM, "99");
    flushSave();
    ASSERT_TRUE(restart());
    EXPECT_FALSE(isShown("today")) << "a stored pick that doesn't exist";
}

TEST_F(Shell, EveryThirdResultOffersTodaysContents)
{
    hub().contentsSetnum = number(TODAYCONTENTS_LIST::CUSTOM);
    for (const bool isOffered : {false, true, false, false, true}) {
        hub().nGameCount = 0;
        ASSERT_TRUE(startRun() && climb(3) && finishRun() && closePopups());
        EXPECT_EQ(isShown("today"), isOffered);
    }
}

TEST_F(Shell, TheSaleIsAnnouncedOnThreeDays)
{
    for (const bool isAnnounced : {true, true, true, false}) {
        showEventSalePopup();
        EXPECT_EQ(isShown("notice_sale"), isAnnounced);
        ASSERT_TRUE(closePopups());
        showEventSalePopup();
        EXPECT_FALSE(isShown("notice_sale"));
        ASSERT_TRUE(nextDay());
    }
}

TEST_F(Shell, VideosPayAndPause)
{
    onShowRewardVideoButton();
    ASSERT_TRUE(watchAdvert());
    EXPECT_TRUE(isShown("UI/videoRewardPopupUIPrefab"));
    EXPECT_EQ(user().getIntegerCount(INTEGER_ID::GET_GEM), 20);
    ASSERT_TRUE(restart());
    EXPECT_EQ(user().gemCount, gems + 20);
    EXPECT_EQ(user().showVideoCount, 1);

    for (const auto& [count, pause] : {std::pair{0, 0}, {1, 60}, {4, 60}, {5, 120}, {14, 120}, {15, 900}})
        EXPECT_EQ(hub().getRewardVideoTime(count), pause);
    user().gemShopVideoStartTime = hub().getCurrentTime() - 179'000;
    EXPECT_FALSE(getIsActiveGemShopVideo());
    user().gemShopVideoStartTime -= 1'000;
    EXPECT_TRUE(getIsActiveGemShopVideo());
}
}
