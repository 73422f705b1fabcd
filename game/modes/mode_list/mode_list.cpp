#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/modes/mode_list/GameModeButtons.h"
#include "game/modes/mode_list/ModeCollectionManager.h"
#include "game/modes/mode_list/SelectModeManager.h"
#include "game/modes/mode_list/SelectModePopupManager.h"
#include "game/modes/mode_list/cards.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"

// Where a mode is chosen. Every mode of the catalogue that some feature brings has its place.
namespace mode_list {

void sampleRecords()
{
    user().TimeScore = 2605;
    user().WaveScore = 512;
    user().ThiefScore = 9;
    user().BestScore = 233;
    user().iconDictionary.set(ICON_ID::UNLOCK_MODE_HARD, false);
    user().setIntegerCount(INTEGER_ID::NOW_MODE_ID, static_cast<int>(MODE_ID::SPURT), false);
}

template <MODE_ID mode> void previewScreenOf()
{
    hub().statusModeID = mode;
    changeScreen(UI_SCENE::UI_SELECT_MODE);
}

// They belong to the lobby and hide with it: in a run they would take the staircase away.
void previewGameModeButtons()
{
    hub().spriteMgr->MainUI->object().addChild("gameModeButtons").add<GameModeButtons>();
}

constexpr TemplateRow templates[] = {
    {.name = "mode-list",
     .path = "UI/selectModeUIPrefab",
     .open = addTemplate<SelectModePopupManager>,
     .sample = sampleRecords},
    {.name = "mode-screen",
     .path = "UI/selectModeScreenPrefab",
     .scene = UI_SCENE::UI_SELECT_MODE,
     .open = addTemplate<SelectModeManager>},
    {.name = "mode-screen-time", .preview = previewScreenOf<MODE_ID::TIME_ATTACK>, .sample = sampleRecords},
    {.name = "mode-screen-locked", .preview = previewScreenOf<MODE_ID::HARD>, .sample = sampleRecords},
    {.name = "mode-screen-dragon", .preview = previewScreenOf<MODE_ID::DRAGON>},
    {.name = "mode-screen-battle", .preview = previewScreenOf<MODE_ID::BATTLE>},
    {.name = "game-mode-buttons", .preview = previewGameModeButtons, .staysOnBack = true},
    {.name = "mode-collection",
     .path = "UI/modeCollectionUIPrefab",
     .open = addTemplate<ModeCollectionManager>,
     .sample = sampleRecords},
};

constexpr MenuRow menus[] = {{.entry = Entry::modes, .path = "UI/selectModeUIPrefab"}};

extern constinit const Feature record{
    .name = "mode_list", .templates = templates, .menus = menus, .art = &cards};

}
