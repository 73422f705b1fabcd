#include "game/kit/feature.h"
#include "game/kit/text_field.h"
#include "game/localisation/text.h"
#include "game/screens/PauseManager.h"

namespace screens {

constexpr TemplateRow templates[] = {
    {.name = "text-entry",
     .preview =
         [] { askForText(text("입력", "Type"), {.hint = text("여기에 입력하세요", "Type here")}, {}); }},
    {.name = "pause", .path = "UI/pauseUIPrefab", .open = addTemplate<PauseManager>},
};

extern constinit const Feature record{.name = "screens", .templates = templates};

}
