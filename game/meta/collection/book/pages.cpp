#include "game/meta/collection/book/pages.h"

#include "game/core/GameData.h"
#include "game/core/records/pets.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/collection/groups.h"
#include "game/kit/titles.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/collection/titles/title.h"
#include "game/profile/UserData.h"

namespace collection {
namespace {

using Group = CollectionGroup;

struct Tally
{
    int owned = 0, total = 0;

    void add(bool isOwned)
    {
        owned += isOwned;
        ++total;
    }
    std::string words() const { return std::to_string(owned) + "/" + std::to_string(total); }
};

// Titles know fewer groups.
std::optional<Group> titleGroupOf(const CharacterAniInfo& character)
{
    using enum Group;
    const std::optional<Group> group = characterGroup(character);
    if (group == Limited || group == Special || group == PetAwaken) return Condition;
    if (character.unlockType == UNLOCK_TYPE::CUSTOM && group == Best)
        return character.specialType == CHAR_SPECIAL_TYPE::BUTTON ? std::optional(Button) : std::nullopt;
    return group;
}

std::optional<Group> groupOf(const PetAniInfo& pet)
{
    using enum PET_UNLOCK_TYPE;
    constexpr std::pair<PET_UNLOCK_TYPE, Group> whileOnOffer[] = {{GEM, Group::AbilityPets},
                                                                  {TRANSFORM, Group::TransformPets},
                                                                  {LIMITED, Group::LimitedPets},
                                                                  {CUSTOM, Group::BasicPets}};
    for (const auto& [type, group] : whileOnOffer)
        if (type == pet.unlockType) return pet.isActive ? std::optional(group) : std::nullopt;
    return pet.unlockType == COMBINE ? Group::CombinePets : Group::BasicPets;
}

// The heading of a group with its count, which goes into that of the page too.
template <class Id, class IsOwned>
void addHeading(Page& page, Tally& all, Group group, const std::vector<Id>& members, IsOwned isOwned)
{
    const auto owned = static_cast<int>(std::ranges::count_if(members, isOwned));
    const auto total = static_cast<int>(members.size());
    page.list.addCategory(captionOf(group), owned, total);
    all.owned += owned;
    all.total += total;
    page.count = all.words();
}

int wornSkin(CHAR_ID charID) { return hub().CharacterPath.at(charID).selectedSkinIndex; }

constexpr int skinColumns = 3;
constexpr float skinPitch = 140;

void skinCell(const Layout& line, CHAR_ID charID, const std::vector<int>& skins, float height,
              const PickLook& pick)
{
    const CharacterAniInfo& character = hub().CharacterPath.at(charID);
    const Layout cell = line.group(enumName(charID), {-6, 0});
    const float top = height / 2 - skinPitch / 2 - 10;
    cell.sprite(Kit::windowBlue, {}, {584, height - 6});
    const auto slot = [&](int skin, bool isOwned, Vec2 at) {
        collectionSlot(
            cell, character.look(skin).iconName(), isOwned, at, "skin" + std::to_string(skin),
            [pick, charID, skin] { pick(charID, skin); }, 128);
    };
    slot(0, hub().getIsUnlockCharacter(charID), {-216, top});
    for (int index = 0; const int skin : skins)
        slot(skin, hub().getIsUnlockSkin(charID, skin),
             gridCell(index++, skinColumns, {134, skinPitch}, {82, top}));
    cell.sprite(Kit::arrowRight, {-134, top}, {27, 27});
}

void titleSlot(const Layout& row, const Title& title, Vec2 at)
{
    constexpr const char* grounds[] = {"off", "normal", "special", "hidden"};
    const bool isEarned = title.isEarned();
    const Layout slot = row.group(title.key, at);
    slot.sprite(
        std::string("ui_chartitlelist_icon_bg_") + grounds[isEarned ? number(title.record().type) : 0], {});
    if (isEarned)
        fittedSprite(slot, titleIcon(title.charID, title.key), {}, {52, 52}).object().name = "earned";
}

void titleRow(const Layout& line, CHAR_ID charID, const PickLook& pick)
{
    constexpr int perLine = 7;
    const bool isOwned = hub().getIsUnlockCharacter(charID);
    Button& button = line.button(isOwned ? Kit::windowCell : Kit::windowCellOff, {-6, 0},
                                 [pick, charID] { pick(charID, wornSkin(charID)); },
                                 {.size = {584, 142}, .name = enumName(charID)});
    const Layout row(button, button.object());
    row.sprite(hub().CharacterPath.at(charID).aniName.iconName(), {-222, 2}).grey = !isOwned;
    if (isOwned && user().getIsNewCharTitle(charID).value_or(false)) badge(row, {-248, 54}).runNewAnimation();

    const std::vector<Title> titles = titlesOf(charID);
    const Vec2 first{60, titles.size() > perLine ? 32.0f : 0.0f};
    for (int index = 0; const Title& title : titles)
        titleSlot(row, title, gridCell(index++, perLine, {63, 62}, first));
    if (std::ranges::all_of(titles, &Title::isEarned))
        row.sprite("ui_chartitlelist_max", {-222, -48}).object().name = "iconMax";
}

}

Page characterPage(const PickLook& pick)
{
    constexpr int mostFavorites = 8;
    std::map<Group, std::vector<CHAR_ID>> members;
    for (const auto& [charID, character] : hub().CharacterPath)
        if (const auto group = characterGroup(character); group && !hub().getIsInvisibleCharacter(charID))
            members[*group].push_back(charID);

    Page page;
    Tally all;
    const auto selected = [pick](CHAR_ID charID) { pick(charID, wornSkin(charID)); };
    page.list.addCategory(text("즐겨찾기", "Favorites"), static_cast<int>(user().favoriteList.size()),
                          mostFavorites, true);
    page.list.addCharacters(user().favoriteList, selected);
    using enum Group;
    for (const Group group : {Best, Condition, Limited, Special, PetAwaken, Total, Background, Button, Weekly,
                              Transform, Dash, Ability, Effects}) {
        addHeading(page, all, group, members[group],
                   [](CHAR_ID id) { return hub().getIsUnlockCharacter(id); });
        page.list.addCharacters(members[group], selected);
    }
    return page;
}

Page skinPage(const PickLook& pick)
{
    Page page;
    Tally all;
    for (const auto& [charID, character] : hub().CharacterPath) {
        std::vector<int> skins;
        for (int skin = 1; character.isActive && skin < std::ssize(character.skinList); ++skin) {
            if (!character.skinList[static_cast<std::size_t>(skin)].isActive) continue;
            skins.push_back(skin);
            all.add(hub().getIsUnlockSkin(charID, skin));
        }
        if (skins.empty()) continue;
        const auto rows = (std::ssize(skins) + skinColumns - 1) / skinColumns;
        const float height = static_cast<float>(rows) * skinPitch + 20;
        page.list.add(height,
                      [=, id = charID](const Layout& line) { skinCell(line, id, skins, height, pick); });
    }
    page.count = all.words();
    return page;
}

Page titlePage(const PickLook& pick)
{
    Page page{.count = earnedTitlesText()};
    using enum Group;
    for (const Group group : {Best, Condition, Total, Background, Button}) {
        page.list.addCategory(captionOf(group));
        for (const auto& [charID, character] : hub().CharacterPath) {
            if (hub().getIsInvisibleCharacter(charID) || !hub().existCharacterTitle(charID)) continue;
            if (titleGroupOf(character) != group) continue;
            page.list.add(CollectionList::rowHeight,
                          [pick, id = charID](const Layout& line) { titleRow(line, id, pick); });
        }
    }
    return page;
}

Page petPage(const std::function<void(PET_ID)>& pick)
{
    std::map<Group, std::vector<PET_ID>> members;
    for (const auto& [petID, pet] : hub().PetPath)
        if (const auto group = groupOf(pet); group && !hub().getIsInvisiblePet(petID))
            members[*group].push_back(petID);

    Page page;
    Tally all;
    using enum Group;
    for (const Group group : {BasicPets, LimitedPets, CombinePets, TransformPets, AbilityPets}) {
        addHeading(page, all, group, members[group], [](PET_ID id) { return hub().getIsUnlockPet(id); });
        page.list.addPets(members[group], pick);
    }
    return page;
}

}
