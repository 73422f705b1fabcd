#include "game/profile/unreadable_texts.h"

#include "engine/preferences.h"
#include "game/profile/json_values.h"

static bool isDocument(const std::string& text) { return !parseJson(text).is_discarded(); }

void replaceUnreadableTexts(Preferences& damaged)
{
    for (const auto& [key, older] : damaged.lastGood())
        if (!isDocument(damaged.text(key)) && isDocument(older)) damaged.set(key, older);
}
