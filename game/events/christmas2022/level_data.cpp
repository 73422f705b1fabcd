#include "game/events/christmas2022/level_data.h"

#include "game/core/decimal_number.h"
#include "game/platform/json/JsonFields.h"

#include <cmath>

namespace christmas2022 {

std::optional<LevelData> readLevelData(std::string_view answer)
{
    const JsonFields fields(answer);
    bool isWhole = fields.integer("error") != -1;
    const auto integer = [&](std::string_view name) {
        const std::optional<int> value = fields.integer(name);
        isWhole = isWhole && value;
        return value.value_or(0);
    };
    const auto decimal = [&](std::string_view name) {
        const auto value = decimalNumber<float>(fields.text(name));
        isWhole = isWhole && value && std::isfinite(*value);
        return value.value_or(0);
    };
    const LevelData data{integer("mincount"), integer("maxcount"), decimal("speed"),   decimal("addspeed"),
                         decimal("add100"),   decimal("add200"),   decimal("add300"),  decimal("add500"),
                         decimal("add700"),   decimal("add1000"),  integer("itemrate")};
    return isWhole ? std::optional(data) : std::nullopt;
}

void EventChristmas2022GameData::initGameData()
{
    nextItemRizudoCount = nextItemScore = 0;
    snowmanLevel = 1;
}

void EventChristmas2022GameData::setNextItemRizudoCount()
{
    nextItemRizudoCount += world().random.range(18, 22);
}

}
