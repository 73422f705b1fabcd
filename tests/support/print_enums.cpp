#include "tests/support/print_enums.h"
#include "game/core/enum_names.h"

void printEnumerator(EnumText text, std::int32_t value, std::ostream& stream)
{
    const std::string_view name = EnumNames(text, {}).name(value);
    name.empty() ? stream << value : stream << name;
}
