#include "game/profile/unreadable_texts.h"

#include "engine/preferences.h"
#include "game/profile/json_values.h"

void replaceUnreadableTexts(Preferences& damaged)
{
    for (const auto& [key, text] : damaged.lastGood()) {
        const nlohmann::json older = parseJson(text), present = parseJson(damaged.text(key));
        if (older.is_discarded()) continue;
        if (present.is_discarded()) damaged.set(key, text);
        if (!present.is_object() || !older.is_object()) continue;
        nlohmann::json whole = older;
        whole.merge_patch(present);
        if (whole != present) damaged.set(key, whole.dump());
    }
}
