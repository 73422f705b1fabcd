/*
 * Builds the scrolling lists in which characters and pets are chosen. A CollectionList gathers
 * lines, each a height and a function that draws it: category bands, and rows of up to four slots.
 * Nothing is drawn until show() hands them to a ScrollGrid, which asks for a line by its index.
 * The slots read ownership, medals, levels and new marks from the hub and the profile when their
 * line is drawn, so they show the state of that moment.
 */
#include "game/kit/collection/cells.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/pets.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/shop/signs.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
constexpr float categoryHeight = 84;
constexpr Vec2 badgeCorner{-24, 54}, medalCorner{44, -40};

// Leaves room for the count that one addCategory puts on the same band: the caption, 330 wide
// around -66, ends at 99, and the count, 120 wide around 160, begins at 100.
void categoryBand(const Layout& line, std::string_view caption, bool isFavoriteCell)
{
    line.sprite(isFavoriteCell ? Kit::titleBandYellow : Kit::titleBand, {-6, -4}, {580, 72});
    line.label(caption, {-66, 3}, within(Type::onPicture, {330, 44}, Align::Left));
}

void characterSlot(const Layout& ui, CHAR_ID charID, Vec2 at, std::function<void()> clicked)
{
    const CharacterAniInfo& character = hub().CharacterPath.at(charID);
    const bool isOwned = hub().getIsUnlockCharacter(charID);
    const Layout slot =
        collectionSlot(ui, character.aniName.iconName(), isOwned, at, enumName(charID), std::move(clicked));
    if (isOwned) {
        // A best of 0 earns no medal, not even the lowest.
        if (const int best = user().charBestDictionary.get(charID); best != 0)
            medalSprite(slot, hub().getMedalType(best), medalCorner);
        if (user().getIsNewCharacter(charID).value_or(false) ||
            (charID == CHAR_ID::CHAR_CUSTOM && hub().getIsNewCustomShop()))
            badge(slot, badgeCorner).runNewAnimation();
    } else if (character.unlockType == UNLOCK_TYPE::EVENT) {
        // Tested before the sale, so a locked event character shows no discount even if it has
        // one.
        badge(slot, badgeCorner).runEventAnimation();
    } else if (character.sale > 0) {
        const Layout tag = slot.group("saleTag", {-32, 40});
        tag.root().scale = {0.75f, 0.75f};
        saleBadge(tag, {}, static_cast<int>(character.sale));
    }
}

void petSlot(const Layout& ui, PET_ID petID, Vec2 at, std::function<void()> clicked)
{
    // The choice of no pet is a plain cell with a word in it. It returns before PetPath is asked,
    // where `at` throws for an id that isn't there.
    if (petID == PET_ID::PET_EMPTY) {
        ui.button(Kit::windowCell, at, std::move(clicked),
                  {.size = {136, 136}, .caption = text("없음", "None"), .name = enumName(petID)});
        return;
    }
    const PetAniInfo& pet = hub().PetPath.at(petID);
    const bool isOwned = hub().getIsUnlockPet(petID);
    const int level = user().getPetLevel(petID);
    // Level 1 uses the plain icon name; level 3 adds "_3".
    const std::string picture = pet.iconName + (level > 1 ? "_" + std::to_string(level) : "");
    const Layout slot = collectionSlot(ui, picture, isOwned, at, enumName(petID), std::move(clicked));
    // The crown marks a level beyond the number of evolutions: with 2 of them, from level 3 on.
    if (isOwned && level > std::ssize(pet.evolutionList))
        slot.sprite(Kit::crown, medalCorner).object().name = "grade";
    if (!isOwned && pet.unlockType == PET_UNLOCK_TYPE::LIMITED) badge(slot, badgeCorner).runEventAnimation();
}

template <class Id, class Slot>
void addIconRows(CollectionList& list, const std::vector<Id>& ids, const std::function<void(Id)>& selected,
                 Slot slot)
{
    constexpr int columns = 4;
    for (auto first = ids.begin(); first != ids.end();) {
        // Stops at the end of the list, so 9 ids make rows of 4, 4 and 1, and an empty list makes
        // none.
        const auto last = std::ranges::next(first, columns, ids.end());
        // The ids and the callback are copied into the line, which is drawn later, when the
        // caller's list may be gone.
        list.add(CollectionList::rowHeight,
                 [row = std::vector(first, last), selected, slot](const Layout& line) {
                     for (int column = 0; const Id id : row)
                         slot(line, id, gridCell(column++, columns, {146, 0}, {-6, 0}),
                              [selected, id] { selected(id); });
                 });
        first = last;
    }
}
}

Layout collectionSlot(const Layout& ui, std::string_view picture, bool isOwned, Vec2 at,
                      std::string_view name, std::function<void()> clicked, float size)
{
    // A locked slot takes the same callback as an owned one; the cell and the grey icon tell them
    // apart.
    Button& button = ui.button(isOwned ? Kit::windowCell : Kit::windowCellOff, at, std::move(clicked),
                               {.size = {size, size}, .name = name});
    const Layout slot(button, button.object());
    Sprite& icon = slot.sprite(picture, {0, 2});
    icon.object().name = "icon";
    icon.grey = !isOwned;
    const Vec2 own = icon.area();
    // Icons larger than the slot shrink in proportion until their longer side is 12 less than the
    // slot. With a size of 136, 248 x 124 takes the factor 124 / 248 and becomes 124 x 62, while
    // an icon of 130 keeps its size.
    if (const float longest = std::max(own.x, own.y); longest > size)
        icon.size = own * ((size - 12) / longest);
    return slot;
}

void medalSprite(const Layout& ui, MEDAL_TYPE type, Vec2 at)
{
    const Layout medal = ui.group("medal", at);
    // This medal is a clip of its own and bypasses getMedalIconName, which names the still
    // pictures.
    if (type == MEDAL_TYPE::DUZAZIDE)
        loopedSprite(medal, "icon_medal_duzazide", 6, 0.15f, {});
    else
        medal.sprite(hub().getMedalIconName(type), {});
}

void CollectionList::add(float height, Line line)
{
    // Both lists grow together here, so that an index means the same line in either.
    heights.push_back(height);
    lines.push_back(std::move(line));
}

void CollectionList::addCategory(std::string caption)
{
    add(categoryHeight, [caption](const Layout& line) { categoryBand(line, caption, false); });
}

void CollectionList::addCategory(std::string caption, int nowCount, int maxCount, bool isFavoriteCell)
{
    add(categoryHeight, [=](const Layout& line) {
        categoryBand(line, caption, isFavoriteCell);
        line.label(std::to_string(nowCount) + "/" + std::to_string(maxCount), {160, 3},
                   within(Type::onPicture, {120, 44}, Align::Right));
    });
}

void CollectionList::addCharacters(const std::vector<CHAR_ID>& characters,
                                   const std::function<void(CHAR_ID)>& selected)
{
    addIconRows(*this, characters, selected, characterSlot);
}

void CollectionList::addPets(const std::vector<PET_ID>& pets, const std::function<void(PET_ID)>& selected)
{
    addIconRows(*this, pets, selected, petSlot);
}

ScrollGrid& CollectionList::show(const Layout& ui, Vec2 at, float height) const
{
    // The drawing functions are copied into the grid, so the CollectionList may be gone while the
    // grid still draws. The heights follow through setRows, one for each function.
    ScrollGrid& grid = scrollGrid(
        ui, at, {.view = {width, height}, .sunk = false}, 0,
        [all = lines](const Layout& line, int index) { all[static_cast<std::size_t>(index)](line); });
    grid.setRows(heights);
    return grid;
}
