/*
 * Turns the text of an enumeration's member list into two lookups, number to name and name to
 * number. The constructor fills both, and name() and find() only read them. A renamed member is
 * known by its new text alone, in both directions.
 */
#include "game/core/enum_names.h"
#include <algorithm>
#include <charconv>
#include <stdexcept>

namespace {

std::string_view trimmed(std::string_view text)
{
    const auto first = text.find_first_not_of(" \n");
    return first == text.npos ? "" : text.substr(first, text.find_last_not_of(" \n") - first + 1);
}

}

EnumNames::EnumNames(EnumText text, const RenamedMembers& renamed)
{
    std::vector<std::string_view> names;
    // Counts as the language does: a member without a value is one more than the one before, so A,
    // B = 5, C gives 0, 5, 6.
    std::int32_t next = 0;
    for (std::string_view rest = text.members; !rest.empty();) {
        const auto comma = std::min(rest.find(','), rest.size());
        std::string_view member = trimmed(rest.substr(0, comma));
        // No comma follows the last member, so the cut is held to what is left.
        rest.remove_prefix(std::min(comma + 1, rest.size()));
        if (member.empty()) continue;
        if (const auto equals = member.find('='); equals != member.npos) {
            const std::string_view value = trimmed(member.substr(equals + 1));
            const auto parsed = std::from_chars(value.data(), value.data() + value.size(), next);
            if (parsed.ptr != value.data() + value.size())
                throw std::logic_error(std::string(text.name) + ": a value must be a plain number");
            member = trimmed(member.substr(0, equals));
        }
        const auto other = std::find_if(renamed.begin(), renamed.end(),
                                        [&](const auto& pair) { return pair.first == member; });
        names.push_back(other == renamed.end() ? member : other->second);
        all.push_back(next++);
    }
    const auto [low, high] = std::minmax_element(all.begin(), all.end());
    lowest = *low;
    // One slot for each number from lowest to highest: 0, 5, 6 makes seven, and 1 to 4 stay empty.
    byNumber.resize(*high - *low + 1);
    for (std::size_t i = 0; i < all.size(); ++i) {
        byNumber[all[i] - lowest] = names[i];
        byName.emplace(names[i], all[i]);
    }
}

std::string_view EnumNames::name(std::int32_t value) const
{
    // Widened first, since the difference of two 32-bit numbers may not fit in 32 bits.
    const std::int64_t index = std::int64_t{value} - lowest;
    return index >= 0 && index < std::ssize(byNumber) ? byNumber[index] : std::string_view{};
}

const std::int32_t* EnumNames::find(std::string_view name) const
{
    const auto found = byName.find(name);
    return found == byName.end() ? nullptr : &found->second;
}
