#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/events/school_race/EventSchool2022GameUIManager.h"
#include "game/events/school_race/race.h"
#include "game/kit/Popup.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/feature.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/banked/PlainResult.h"
#include "game/run/rules.h"
#include "game/visuals/sounds.h"

namespace school_race {
namespace {

constexpr std::string_view popupPath = "Event/EventSchool2022/EventSchool2022PopupPrefab";
constexpr std::string_view resultPath = "Event/EventSchool2022/EventSchool2022ResultUIPrefab";

std::string bestText()
{
    return replaced(text("최고 기록: *연승", "Best: * in a row"), '*',
                    std::to_string(race().rival().bestRound.get()));
}

class EventSchool2022PopupManager : public Popup
{
public:
    void InitEventPopup()
    {
        BorrowedSelection::Instance()->borrowPlace(raceRun.mode, *raceRun.map);
        playBGM();
        const Layout window =
            titledWindow(Layout(*this), {620, 860}, text("새 학기 계단 경주", "School Race"),
                         {.band = Kit::titleBandGreen});
        window.sprite("school_race_yard", {0, 200});
        window.group(scene, "scene");
        window.label(text("상대를 고르고, 먼저 도착하세요!\n이길수록 상대가 빨라져요.",
                          "Choose a rival and be first to the top!\nEvery win makes the next round faster."),
                     {0, -200}, within(Type::words, {540, 90}));
        buttonRow(window, {0, -330}, 400,
                  {{text("시작", "Start"), [this] { onSelectPlayButton(); }, Kit::buttonGreen, Kit::play,
                    "start", true}});
        UpdateCharacter(race().CharacterId);
    }

    void onSelectClose() override
    {
        if (object().isDying()) return;
        BorrowedSelection::Instance()->giveBackPlace();
        leaveEventMode();
        Popup::onSelectClose();
    }

private:
    void UpdateCharacter(int chosen)
    {
        race().CharacterId = chosen;
        const Layout ui = renewedGroup(Layout(*this, *scene), choice, "choice");
        characterFigure(ui, race().rival().charID, 0, {150, 70}, 1.8f);
        ui.label(bestText(), {-120, 90}, within(Type::number, {280, 46}));
        grid(ui, std::size(rivals), 3, {180, 0}, {0, -44}, [&](const Layout& cell, int index) {
            cell.button(index == chosen ? Kit::buttonYellow : Kit::buttonWhite, {},
                        [this, index] { UpdateCharacter(index); },
                        {.size = {164, 140}, .name = rivals[index].name});
            cell.sprite(hub().CharacterPath.at(rivals[index].charID).aniName.iconName(), {0, 8}, {108, 108});
        });
    }

    void onSelectPlayButton()
    {
        race().Round = 0;
        if (startBorrowedRun(raceRun)) object().destroy();
    }

    Ref<Object> scene, choice;
};

class EventSchool2022ResultUIManager : public PlainResult
{
public:
    void initEventSchool2022ResultUI()
    {
        const int wins = std::exchange(race().Round, 0);
        const Layout window =
            resultWindow(wins > 0 ? text("클리어!", "CLEAR!") : text("경주 끝!", "RACE OVER"), wins > 0);
        const Layout scene = window.group("scene", pictureAt);
        scene.sprite("school_race_yard", {});
        characterFigure(scene, race().rival().charID, 0, {150, -130}, 1.8f);
        scene.label(replaced(text("*승", "Wins: *"), '*', std::to_string(wins)), {-120, -90},
                    {.size = 64, .outline = Type::ink, .outlineWidth = 6, .room = {300, 90}});
        window.label(bestText(), {0, -170}, Type::heading);
        addButtons(raceRun, text("다시 하기", "Retry"));
    }
};

constexpr TemplateRow templates[] = {
    {.name = "school-race",
     .path = popupPath,
     .open = [](Object& object,
                const Opening&) { object.add<EventSchool2022PopupManager>().InitEventPopup(); }},
    {.name = "school-race-run", .preview = [] { startBorrowedRun(raceRun); }},
    {.name = "school-race-result",
     .path = resultPath,
     .open = openBy<&EventSchool2022ResultUIManager::initEventSchool2022ResultUI>,
     .sample =
         [] {
             race().Round = 4;
             race().rival().bestRound.set(7);
         }},
};

constexpr RunRules runs[] = {{.mode = MODE_ID::EVENT_NEWSCHOOL,
                              .keepsLoan = true,
                              .lastBlock = [] { return race().StairCount(); },
                              .finish = [] { return std::string(race().rival().name) + "_finish"; },
                              .goalClears = false,
                              .goalSeconds = 2,
                              .gauge = Gauge::None,
                              .hud = makeHud<EventSchool2022GameUIManager>,
                              .counter = Counter::StairsLeft,
                              .result = {.show = showTemplate<resultPath>, .sound = ResultSound::Last},
                              .guide = {.buttons = "newsMenu,schoolRace,start"}}};

constexpr MenuRow menus[] = {{.menu = Menu::NewsMenu,
                              .order = since(2022, 3),
                              .name = "schoolRace",
                              .picture = "school_race_bell",
                              .korean = "계단 경주",
                              .english = "School Race",
                              .path = popupPath,
                              .seen = ONOFF_ID::IS_NEW_EVENT_SCHOOL2022}};

// clang-format off
art::Landscape yard()
{
    using namespace art::shape;
    return {.sky = {0xd8f0ff, 0x88c8f8, 0x58a0e8},
            .ground = {{cloud, 150, 82, 14, 0xffffff, 0xe0f0ff, 0}, {hills, 0, 34, 14, 0x88c880, 0x88c880, 80},
                       {school, 62, 28, 50, 0xf0d8b0, 0xd86050, 10}, {tree, 8, 26, 40, 0xf8b0c8, 0x8c6048, 0},
                       {tree, 170, 26, 44, 0xf8b0c8, 0x8c6048, 0}, {sand, 0, 28, 0, 0xe8c888, 0xffffff, 0}}};
}

constexpr ArtRow pictureRows[] = {
    {.name = "school_race_yard", .landscape = yard, .size = {180, 100}, .corners = 5},
    {.name = "school_race_bell", .recipe = "e 0 9 3 3 brown; e 0 -10 3 3 red; o 0 -1 7 8 gold; *; b -10 4 20 4 gold"},
};
constexpr std::span<const ArtRow> pictures = pictureRows;

constexpr SoundRow soundRows[] = {
    {.name = "event/eventschool2022/sound_school2022_clear", .like = "win"},
    {"event/eventschool2022/sound_school2022_start", "bell 0 0.3 e5; bell 0.2 0.3 c5; bell 0.4 0.3 d5; bell 0.6 0.6 g4"},
};
constexpr std::span<const SoundRow> sounds = soundRows;
// clang-format on

}

extern constinit const Feature record{.name = "school_race",
                                      .templates = templates,
                                      .runs = runs,
                                      .menus = menus,
                                      .art = &pictures,
                                      .sounds = &sounds};

}
