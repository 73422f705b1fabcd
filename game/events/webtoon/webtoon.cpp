/*
 * Joins the webtoon challenge to the game: result screen, notice, run rules, menu entry, previews
 * and pictures, handed over in `record`. The popup leaves a level in the hub, the run follows the
 * rules for its mode, and the result screen finds the target by that level and saves whether it
 * was reached. The popup later reads that flag to choose a cell's button.
 */
#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/events/webtoon/EventKakaowebtoonPopupManager.h"
#include "game/kit/buttons.h"
#include "game/kit/feature.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/banked/PlainResult.h"
#include "game/run/rules.h"

namespace webtoon {
namespace {

// The template row and the menu row share this path, as the template row and the run rules share
// the next one, so each pair stays in step.
constexpr std::string_view popupPath = "Event/EventKakaowebtoon/EventKakaowebtoonPopupPrefab";
constexpr std::string_view resultPath = "Event/EventKakaowebtoon/EventKakaowebtoonResultUIPrefab";

// Finds the target whose level the popup stored. A level that matches no row falls back to the
// last one, the gem target at 100 stairs.
const Target& playedTarget()
{
    const auto target = std::ranges::find(targets, hub().kakaowebtoonLevelID, &Target::level);
    return target != std::end(targets) ? *target : targets[2];
}

class EventKakaowebtoonResultUIManager : public PlainResult
{
public:
    void initEventKakaowebtoonResultUI()
    {
        const Target& target = playedTarget();
        // Reaching the number exactly is enough: for a target of 100, a score of 100 clears it and
        // 99 fails.
        const bool isReached = hub().Score >= target.stairs;
        // The flag is only raised here, so a worse run later doesn't take it back. Only the chosen
        // target is marked: 300 stairs climbed for the gem target leave the other two as they
        // were. The reward itself waits for the popup.
        if (isReached) {
            target.isDone.set(true);
            flushSave();
        }
        const Layout window =
            resultWindow(isReached ? text("성공!", "CLEAR!") : text("실패", "FAILED"), isReached);
        const Layout scene = window.group("scene", pictureAt);
        scene.sprite("webtoon_town", {});
        clipSprite(scene, "webtoon_phone", {-140, 0});
        scene.label(grouped(hub().Score), {110, 60},
                    {.size = 96, .outline = Type::ink, .outlineWidth = 7, .room = {270, 130}});
        clipSprite(scene, isReached ? "ui_kakaowebtoon_gameover_clear" : "ui_kakaowebtoon_gameover_fail",
                   {110, -66});
        const Layout goal = window.group("goal", {0, -176});
        goal.sprite(isReached ? Kit::windowCellOn : Kit::windowCell, {}, {540, 116});
        fittedSprite(goal, target.picture(), {-190, 2}, {100, 88});
        goal.label(replaced(text("목표: *계단", "Target: * stairs"), '*', grouped(target.stairs)), {50, 2},
                   Type::heading);
        // Retry is usable only after a miss.
        addButtons(targetRun, text("다시 하기", "Retry")).setUsable(!isReached);
    }
};

// A message in the event's own dress.
class EventKakaowebtoonNotificationPopupManager : public Popup
{
public:
    void initEventKakaowebtoonNotificationPopup(std::string_view words)
    {
        const Layout window =
            titledWindow(Layout(*this), {620, 680}, text("알림", "Notice"), {.band = Kit::titleBandYellow});
        const Layout scene = window.group("scene", {0, 116});
        scene.sprite("webtoon_town", {});
        clipSprite(scene, "webtoon_phone", {-130, 0});
        clipSprite(scene, "webtoon_coupon", {130, 0});
        window.label(words, {0, -108}, within(Type::heading, {520, 110}));
        confirmButton(window, {0, -240}, {300, 100}, [this] { onSelectClose(); });
    }
};

// Creates the popup directly and passes in the words that its init method needs.
void previewNotification()
{
    instantiate<EventKakaowebtoonNotificationPopupManager>(
        "Event/EventKakaowebtoon/EventKakaowebtoonNotificationPopupPrefab")
        .initEventKakaowebtoonNotificationPopup(
            text("이벤트 기간이\n아닙니다.", "The event is\nnot on now."));
}

constexpr auto openPopup = openBy<&EventKakaowebtoonPopupManager::initEventKakaowebtoonPopup>;
constexpr auto openResult = openBy<&EventKakaowebtoonResultUIManager::initEventKakaowebtoonResultUI>;

// Gives each cell another state: the coupon cell offers copying, the crystal cell its reward if
// that isn't taken yet, and the gem cell says it is done.
void sampleDone()
{
    for (const Target& target : targets) target.isDone.set(true);
    targets[2].isTaken.set(true);
    user().setEventStringData(EVENT_STRING_ID::EVENT_KAKAOWEBTOON_COUPON_TEXT, "TOON-48A7-K2QM");
}

// Rows for the same popup differ only in the state that `sample` prepares. Against the 100-stair
// target, the score of 124 shows the cleared result and 61 the failed one.
constexpr TemplateRow templates[] = {
    {.name = "webtoon", .path = popupPath, .open = openPopup},
    {.name = "webtoon-done", .open = openPopup, .sample = sampleDone},
    {.name = "webtoon-notice", .preview = previewNotification},
    {.name = "webtoon-result", .path = resultPath, .open = openResult, .sample = [] { hub().Score = 124; }},
    {.name = "webtoon-failed", .open = openResult, .sample = [] { hub().Score = 61; }},
};

// The guide spells out names set elsewhere: `webtoon` is the menu row, `gem` a target and `play`
// the button in its cell. Renaming one of them means changing it here too.
constexpr RunRules runs[] = {{.mode = MODE_ID::EVENT_KAKAOWEBTOON,
                              .buffs = false,
                              .result = {.show = showTemplate<resultPath>, .sound = ResultSound::First},
                              .guide = {.buttons = "newsMenu,webtoon,gem/play"}}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2021, 9),
                              .name = "webtoon",
                              .picture = "menu_webtoon",
                              .korean = "웹툰 쿠폰",
                              .english = "Webtoon",
                              .path = popupPath}};

// clang-format off
art::Landscape town()
{
    using namespace art::shape;
    return {.sky = {0xffe0c0, 0xffb0b8, 0xa890e0},
            .ground = {{cloud, 150, 80, 16, 0xffffff, 0xffe0f0, 20}, {cloud, 14, 72, 12, 0xffffff, 0xffe0f0, 20},
                       {towers, 0, 10, 20, 0xa088d0, 0xfff0c0, 110}, {paving, 0, 12, 0, 0xc8a8d0, 0xffffff, 0}}};
}

// `webtoon_coupon` is also the name that Target::picture() returns for the target without a
// reward, so the two must match. The clear and fail badges share a disc and a 0.6 second entrance,
// and differ in colour and in tick or cross.
constexpr ArtRow pictureRows[] = {
    {.name = "menu_webtoon", .recipe = "b -11 -16 22 32 navy; *; R -8 -12 16 24 white; R -7 -11 14 8 pink; R -7 -2 14 7 mint; R -7 6 14 5 yellow; p white 8 -16 18 -20 18 -9 12 -8; R 12 -17 3 1 ink; R 12 -14 3 1 ink", .zoom = 0.75f},
    {.name = "webtoon_town", .landscape = town, .size = {180, 100}, .corners = 5},
    {.name = "webtoon_phone",
     .recipe = "b -26 -43 52 86 navy; *; R -22 -37 44 73 white; R -6 -41 12 2 steel; R -20 -35 40 34 mint; i -4 -17 ui_icon_cheerleader;"
               "R -20 1 19 14 pink; H -10 8 5 red; R 1 1 19 14 yellow; S 10 8 5 orange; R -20 17 40 17 sky;"
               "P navy -20 34 -20 30 -10 30 -10 26 0 26 0 22 10 22 10 18 20 18 20 34;"
               "p white 14 -22 24 -30 28 -24; e 29 -32 13 9 white; |E 0 39 2 1.4 steel; E 23 -32 1.4 1.4 ink; E 29 -32 1.4 1.4 ink; E 35 -32 1.4 1.4 ink",
     .motion = art::Bob},
    {.name = "webtoon_coupon",
     .recipe = "b -30 -17 60 34 pink; &R -30 -17 17 34 magenta; |E 30 0 4 4 clear; R -13 -14 1 4 white; R -13 -6 1 4 white; R -13 2 1 4 white;"
               "R -13 10 1 4 white; e 7 0 11 11 gold; *; S 7 0 7 white",
     .motion = art::Glint},
    {.name = "ui_kakaowebtoon_gameover_clear", .recipe = "e 0 0 18 18 green; *; L -9 0 -3 7 5 white; L -3 7 9 -7 5 white",
     .motion = art::Appear, .seconds = 0.6f},
    {.name = "ui_kakaowebtoon_gameover_fail", .recipe = "e 0 0 18 18 red; *; |L -7 -7 7 7 5 white",
     .motion = art::Appear, .seconds = 0.6f},
};
// The record stores the address of a span, so the array needs this named one with static lifetime.
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

}

// A const at namespace scope is private to its file by default; `extern` makes this one visible to
// the feature list.
extern constinit const Feature record{
    .name = "webtoon", .templates = templates, .runs = runs, .menus = menus, .art = &pictures};

}
