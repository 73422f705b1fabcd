#include "game/kit/feature.h"
#include "game/screens/ExitManager.h"
#include "game/screens/PauseManager.h"
#include "game/screens/SettingManager.h"

namespace screens {

constexpr TemplateRow templates[] = {
    {.name = "settings", .path = "UI/settingUIPrefab", .open = addTemplate<SettingManager>},
    {.name = "pause", .path = "UI/pauseUIPrefab", .open = addTemplate<PauseManager>},
    {.name = "exit", .path = "UI/exitUIPrefab", .open = addTemplate<ExitManager>},
};

extern constinit const Feature record{.name = "screens", .templates = templates};

}
