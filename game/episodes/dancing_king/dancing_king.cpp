#include "game/core/GameData.h"
#include "game/episodes/dancing_king/EventDancingkingManager.h"
#include "game/episodes/dancing_king/EventDancingkingSettingManager.h"
#include "game/episodes/dancing_king/art.h"
#include "game/episodes/dancing_king/dance_run.h"
#include "game/episodes/dancing_king/judging.h"
#include "game/episodes/dancing_king/opening.h"
#include "game/kit/feature.h"
#include "game/profile/UserData.h"

// All that the episode adds to the game.
namespace dancing_king {
namespace {

constexpr auto openHub = openBy<&EventDancingkingManager::initEventDancingking>;
constexpr auto openResult = openBy<&EventDancingkingResultUIManager::initEventDancingkingResultUI>;

void openJudging(Object& object, const Opening&)
{
    object.add<EventDancingkingJudgedManager>().initEventDancingkingJudge({200, 0, 30});
}

template <int level> void openReward(Object& object, const Opening&)
{
    object.add<EventDancingkingRewardUIManager>().initEventDancingkingRewardUI(roundAt(level));
}

template <int level, int items> void sampleRound()
{
    openAllEpisodes();
    danceItems.set(10'000);
    while (roundLevel.get() < level) judgeRound();
    danceItems.set(items);
}

void sampleResult()
{
    hub().limitedItemCount = 37;
    setAllLetters(true);
    user().setDancingkingIsBonus(DANCINGKING_BONUS_ID::n, false, false);
}

void enterBonus()
{
    hub().isDancingkingBonus = true;
    hub().dancingkingBonusRewardType = MONEY_TYPE::GEM;
}

void previewDanceRun() { previewEpisodeRun(EPISODE_ID::DANCINGKING, costume); }

// clang-format off
constexpr TemplateRow templates[] = {
    {.name = "dancing-king", .path = "EventDancingking/EventDancingkingPrefab", .open = openHub, .sample = sampleRound<0, 42>},
    {.name = "dancing-king-club", .open = openHub, .sample = sampleRound<8, 260>},
    {.name = "dancing-king-final", .open = openHub, .sample = sampleRound<14, 180>},
    {.name = "dancing-king-complete", .open = openHub, .sample = sampleRound<15, 0>},
    {.name = "dancing-king-opening", .preview = [] { showCutScene(uiRoot(), opening, {}); }, .staysOnBack = true},
    {.name = "dancing-king-judging", .open = openJudging, .staysOnBack = true},
    {.name = "dancing-king-reward", .open = openReward<3>},
    {.name = "dancing-king-reward-light", .open = openReward<6>},
    {.name = "dancing-king-settings", .path = settingPath, .open = addTemplate<EventDancingkingSettingManager>, .sample = sampleRound<8, 0>},
    {.name = "dancing-king-run", .preview = previewDanceRun, .sample = sampleResult, .staysOnBack = true},
    {.name = "dancing-king-bonus", .preview = [] { enterBonus(); previewDanceRun(); }, .staysOnBack = true},
    {.name = "dancing-king-result", .path = "EventDancingking/EventDancingkingResultUIPrefab", .open = openResult, .sample = sampleResult},
    {.name = "dancing-king-bonus-result", .open = openResult, .sample = [] { enterBonus(); hub().limitedItemCount = 48; }},
};
// clang-format on

constexpr RunRules runs[] = {
    episodeRun(
        EPISODE_ID::DANCINGKING,
        {.items = stairItems, .hud = makeHud<EventDancingkingGameUIManager>, .counter = Counter::Items}),
    episodeRun(EPISODE_ID::DANCINGKING,
               {.when = [] { return hub().isDancingkingBonus; },
                .items = bonusItems,
                .clock = 10,
                .hud = makeHud<EventDancingkingGameUIManager>,
                .singleButton = true,
                .counter = Counter::Items,
                .guide = {.buttons = "bonus", .screen = "dancing-king-result", .prepare = [] {
                              setAllLetters(true);
                          }}})};

constexpr DailyCounterRow daily[] = {
    {EPISODE_DATA_ID::DANCINGKING_UPDATE_DATE, EPISODE_BYTE_DATA_ID::DANCINGKING_CHALLENGE_COUNT}};

}

extern constinit const Feature record{.name = "dancing_king",
                                      .templates = templates,
                                      .runs = runs,
                                      .daily = daily,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
