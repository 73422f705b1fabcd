#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/buttons.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

// The quizzes and the missions of school and Children's Day have their doors, but nothing is on behind them.
namespace resting {
namespace {

class RestingPopup : public Popup
{
public:
    void initRestingPopup(std::string_view title, CHAR_ID host)
    {
        const Layout window = titledWindow(Layout(*this), {620, 700}, title, {.band = Kit::titleBandPurple});
        window.sprite("resting_stage", {0, 110});
        characterFigure(window, host, 0, {-110, -14}, 1.6f);
        clipSprite(window, "resting_sign", {100, 130});
        window.label(text("지금은 진행 중인 이벤트가 없어요.", "Nothing is on at present."), {0, -120},
                     within(Type::heading, {540, 90}));
        confirmButton(window, {0, -250}, {280, 100}, [this] { onSelectClose(); });
    }
};

void show(Object& object, const Opening& with, const char* korean, const char* english, CHAR_ID host)
{
    auto& popup = object.add<RestingPopup>();
    popup.closed = with.closed;
    popup.initRestingPopup(text(korean, english), host);
}

void openCreatorQuiz(Object& object, const Opening& with)
{
    if (!user().getOnOff(ONOFF_ID::IS_NEW_QUIZ)) user().updateOnOff(ONOFF_ID::IS_NEW_QUIZ, true, true);
    show(object, with, "크리에이터 퀴즈", "Creator Quiz", CHAR_ID::CHAR_QUIZROBOT);
}

constexpr std::string_view creatorsPath = "UI/creatorInfoPopupPrefab";

// clang-format off
constexpr TemplateRow templates[] = {
    {.name = "quiz", .path = "Quiz/QuizPopupPrefab",
     .open = [](Object& object, const Opening& with) { show(object, with, "계단 퀴즈", "Quiz", CHAR_ID::CHAR_QUIZROBOT); }},
    {.name = "creator-quiz", .path = "UI/creatorQuizPopupPrefab", .open = openCreatorQuiz},
    {.name = "creators", .path = creatorsPath,
     .open = [](Object& object, const Opening& with) { show(object, with, "크리에이터", "Creators", CHAR_ID::CHAR_RAPPER); }},
    {.name = "winter-quiz", .path = "Event/EventWinterQuiz2022/eventWinter2022PopupPrefab",
     .open = [](Object& object, const Opening& with) { show(object, with, "겨울 퀴즈", "Winter Quiz", CHAR_ID::CHAR_SNOWGIRL); }},
    {.name = "children2020", .path = "Event/EventChildren2020/EventChildren2020PopupPrefab",
     .open = [](Object& object, const Opening& with) { show(object, with, "어린이날", "Children's Day", CHAR_ID::CHAR_TOYBOY); }},
    {.name = "children-missions", .path = "Event/EventChildrenMission2022/EventChildrenMission2022PopupPrefab",
     .open = [](Object& object, const Opening& with) { show(object, with, "어린이날 미션", "Children's Missions", CHAR_ID::CHAR_DOLLGIRL); }},
    {.name = "school-missions", .path = "Event/EventSchoolMission2022/EventSchoolMission2022PopupPrefab",
     .open = [](Object& object, const Opening& with) { show(object, with, "새 학기 미션", "School Missions", CHAR_ID::CHAR_MODELSTUDENT); }},
};

constexpr ArtRow pictureRows[] = {
    {.name = "resting_stage",
     .recipe = "R -90 -55 180 110 crimson; |R 0 -55 1 90 ink; |R 12 -55 4 90 crimson-; |R 28 -55 3 90 red; |R 42 -55 4 90 crimson-;"
               "|R 58 -55 3 90 red; |R 72 -55 4 90 crimson-; R -90 29 180 3 gold; R -90 33 180 22 wood; R -90 33 180 2 wood=;"
               "R -90 44 180 1 wood-; E -36 43 30 7 wood+; |p red 90 -55 62 -55 70 -20 82 2 78 36 90 36; |l 80 2 90 3 3 gold;"
               "|e 18 -55 19 11 red; |e 54 -55 19 11 red; |e 90 -55 19 11 red; |e 36 -46 2.5 2.5 yellow; e 0 -46 2.5 2.5 yellow; |e 72 -46 2.5 2.5 yellow",
     .size = {180, 110}, .corners = 5},
    {.name = "resting_sign",
     .recipe = "|L 0 -34 20 -14 1.4 gold; e 0 -34 2.4 2.4 gold; b -28 -16 56 38 wood; b -24 -12 48 30 navy;"
               "E -9 3 11 11 yellow; E -4 -1 9 9 navy; G 3 1 wwww/..w./.w../wwww; G 11 -8 wwwwww/....w./...w../..w.../.w..../wwwwww",
     .motion = art::Bob},
};
constexpr std::span<const ArtRow> pictures = pictureRows;
// clang-format on

constexpr MenuRow menus[] = {{.entry = Entry::creators, .path = creatorsPath}};

}

extern constinit const Feature record{
    .name = "resting", .templates = templates, .menus = menus, .art = &pictures};

}

bool GameData::getIsCompleteEventChildren2020() const
{
    return user().getEventByteData(EVENT_BYTE_ID::EVENT_CHILDREN2020_REWARD_COUNT) >=
           EVENT_CHILDREN2020_MAX_REWARD;
}

bool GameData::getIsCompleteEventNewschool2021() const
{
    return getNowDay() >= EVENT_NEWSCHOOL2021_COMPLETE_DAY;
}

bool GameData::getIsCompleteEventChildren2021() const
{
    return getNowDay() >= EVENT_CHILDREN2021_COMPLETE_DAY ||
           getIsUnlockCharacter(CHAR_ID::CHAR_LIZARDVILLAIN);
}
