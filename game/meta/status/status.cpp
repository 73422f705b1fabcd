#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/feature.h"
#include "game/meta/status/art.h"
#include "game/meta/status/room/StatusHomeManager.h"
#include "game/meta/status/room/furniture.h"
#include "game/profile/UserData.h"

// What the player has achieved, as a status and as a room.
namespace status {
namespace {

constexpr std::string_view statusPath = "UI/statusUIPrefab", roomPath = "UI/statusHomePrefab";

// The id is a STATUS_TAP.
void openStatus(Object& object, const Opening& with)
{
    const STATUS_TAP tap = with.id == 0 ? STATUS_TAP::STATUS : static_cast<STATUS_TAP>(with.id);
    object.add<StatusPopupManager>().initStatusPopup(tap, with.closed);
}

// The id is a STATUS_TYPE.
void openInfo(Object& object, const Opening& with)
{
    auto& popup = object.add<StatusInfoPopupManager>();
    popup.closed = with.closed;
    popup.initStatusInfoPopup(static_cast<STATUS_TYPE>(with.id));
}

// The id is a STATUS_CHARACTER_TYPE.
void openTrophy(Object& object, const Opening& with)
{
    object.add<StatusCharacterPopupManager>().initStatusCharacterPopup(
        static_cast<STATUS_CHARACTER_TYPE>(with.id), with.closed);
}

constexpr auto openRoom = openBy<&StatusHomeManager::initStatusHome>;

template <auto open, auto id> void openWith(Object& object, const Opening&)
{
    open(object, {.id = static_cast<int>(id)});
}

template <auto press> void openRoomAnd(Object& object, const Opening& with)
{
    openRoom(object, with);
    (object.get<StatusHomeManager>()->*press)();
}

void sampleRecords()
{
    for (int index = 0; index < 40; ++index) {
        const CHAR_ID charID = hub().CharacterPath.row(static_cast<std::size_t>(index)).key;
        user().charBestDictionary.set(charID, 200 + 2000 / (index + 1));
        user().charTotalDictionary.set(charID, 300 * index);
    }
    user().BestScore = 2200;
    user().TotalScore = 123456;
    user().TimeScore = 1950;
    user().WaveScore = 512;
    user().ThiefScore = 9;
    user().VoltScore = 160;
    user().HardScore = 460;
    user().GlassScore = 420;
}

template <std::size_t index> void sampleSet()
{
    sampleRecords();
    for (const FURNITURE_ID group : furnitureGroups) {
        const std::string key(themedSets()[index].keys[static_cast<std::size_t>(group)]);
        user().setIsUnlockFurniture(group, key, false);
        user().setSelectFurniture(group, key, false);
    }
}

constexpr TemplateRow templates[] = {
    {.name = "status", .path = statusPath, .open = openStatus, .sample = sampleRecords},
    {.name = "status-locked", .open = openStatus, .sample = [] { user().TotalScore = 3200; }},
    {.name = "status-best", .open = openWith<openStatus, STATUS_TAP::BEST>, .sample = sampleRecords},
    {.name = "status-tiers", .open = addTemplate<StatusTierInfoPopupManager>, .sample = sampleRecords},
    {.name = "status-medals", .path = "UI/statusInfoUIPrefab", .open = openInfo, .sample = sampleRecords},
    {.name = "status-time", .open = openWith<openInfo, STATUS_TYPE::MODE_TIME>, .sample = sampleRecords},
    {.name = "room", .path = roomPath, .open = openRoom},
    {.name = "room-trophy",
     .path = "UI/statusCharacterUIPrefab",
     .open = openTrophy,
     .sample = sampleRecords},
    {.name = "room-pet-trophy", .open = openWith<openTrophy, STATUS_CHARACTER_TYPE::PET>},
    {.name = "room-shop",
     .open = openRoomAnd<&StatusHomeManager::onSelectShopButton>,
     .sample = sampleSet<8>,
     .staysOnBack = true},
    {.name = "room-share",
     .open = openRoomAnd<&StatusHomeManager::onSelectShareButton>,
     .sample = sampleSet<5>,
     .staysOnBack = true},
    {.name = "room-magic", .open = openRoom, .sample = sampleSet<2>},
    {.name = "room-arcade", .open = openRoom, .sample = sampleSet<6>},
};

constexpr MenuRow menus[] = {{.entry = Entry::status, .path = statusPath},
                             {.entry = Entry::room, .path = roomPath}};

}

extern constinit const Feature record{
    .name = "status", .templates = templates, .menus = menus, .art = &pictures, .sounds = &sounds};

}
