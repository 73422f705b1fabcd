// The squad in the save: a dictionary of records, in the form of the save's other collections.
#include "game/episodes/star_war/campaign.h"
#include "game/profile/UserData.h"
#include "game/profile/save_format.h"

template <>
inline constexpr std::string_view savedOwner<star_war::UPGRADE_CHARACTER> = "EventStarWarPopupManager";

namespace save_format {
// This name is written into the save, so it has to stay even if the C++ type is renamed.
template <> std::string makeClassName<star_war::characterUpgrade>()
{
    return "EventStarWarPopupManager+characterUpgrade";
}
template <> std::string qualifiedName<star_war::characterUpgrade>()
{
    return "[" + className<star_war::characterUpgrade>() + std::string(programLibrary) + "]";
}
template <> Type typeOf<star_war::characterUpgrade>()
{
    return {Kind::ProgramClass, 0, className<star_war::characterUpgrade>()};
}
}

namespace star_war {

// Names, types and order of the fields must match readObject, or a stored squad cannot be read
// back.
static void writeObject(save_format::Writer& out, std::int32_t id, const characterUpgrade& member)
{
    using namespace save_format;
    out.object(id, className<characterUpgrade>(),
               {{"_upgradeLevel", typeOf<int>()}, {"_isActive", typeOf<bool>()}}, Kind::ProgramClass);
    writeValue(out, member.upgradeLevel);
    writeValue(out, member.isActive);
}

static void readObject(save_format::Reader& in, characterUpgrade& member)
{
    using namespace save_format;
    in.object({{"_upgradeLevel", typeOf<int>()}, {"_isActive", typeOf<bool>()}});
    readValue(in, member.upgradeLevel);
    readValue(in, member.isActive);
}

using SquadRecord = std::map<UPGRADE_CHARACTER, characterUpgrade>;

// Gives nothing when the text does not decode, the count is wrong, an id or level is out of range,
// or the salesman is inactive.
std::optional<Squad> readSquad()
{
    SquadRecord record;
    if (!decodeCollection(user().getEventStringData(EVENT_STRING_ID::EPISODE_STARWAR_UPGRADE), record) ||
        record.size() != heroCount)
        return std::nullopt;
    Squad squad;
    for (const auto& [id, member] : record) {
        // Checked before the id is used as an index. As map keys are unique and there are
        // heroCount of them, passing this for all means that no hero is missing.
        if (number(id) < 0 || number(id) >= heroCount) return std::nullopt;
        if (member.upgradeLevel < 0 || member.upgradeLevel > topUpgrade) return std::nullopt;
        squad[id] = member;
    }
    return squad[UPGRADE_CHARACTER::salesman].isActive ? std::optional(squad) : std::nullopt;
}

void storeSquad(const Squad& squad)
{
    SquadRecord record;
    // Inactive heroes are stored too, because readSquad turns down a record with fewer than
    // heroCount entries.
    for (int i = 0; i < heroCount; ++i) record[UPGRADE_CHARACTER{i}] = squad[UPGRADE_CHARACTER{i}];
    user().setEventStringData(EVENT_STRING_ID::EPISODE_STARWAR_UPGRADE, encodeCollection(record));
}

}
