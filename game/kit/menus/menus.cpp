/*
 * Joins the known buttons with the rows that features supply, and answers from that list which
 * buttons a menu shows, what badge they carry and what a press does. The list is built on first
 * use and then kept, so the row pointers handed out stay valid, while the rules inside the rows
 * are asked anew each time. isShown and badgeOf follow leadsTo through shownRows back into
 * themselves, so menus must not lead in a circle.
 */
#include "game/kit/menus.h"

#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/menus/entries.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"

namespace {
int refreshes = 0;

// Rules that the feature leaves unset keep the known row's version, but open, path, build and seen
// are taken over even when empty.
MenuRow filledIn(MenuRow row, const MenuRow& own)
{
    for (const auto rule :
         {&MenuRow::isShown, &MenuRow::isNew, &MenuRow::isNotice, &MenuRow::isLively, &MenuRow::isReady})
        if (own.*rule) row.*rule = own.*rule;
    row.open = own.open;
    row.path = own.path;
    row.build = own.build;
    row.seen = own.seen;
    return row;
}

// The features' rows, the known ones once for each of their places.
const std::vector<MenuRow>& builtRows()
{
    // A known button with three places and one feature behind it gives three rows; without a
    // feature it gives none.
    static const std::vector<MenuRow> all = [] {
        const auto owned = orderedRows(&Feature::menus);
        std::vector<MenuRow> rows;
        for (const MenuRow& known : entryRows())
            for (const MenuRow* own : owned)
                if (own->entry == known.entry) rows.push_back(filledIn(known, *own));
        for (const MenuRow* own : owned)
            if (own->entry == Entry::other) rows.push_back(*own);
        // Stable, so rows of equal order stay as they were added, the known ones first.
        std::ranges::stable_sort(rows, {}, &MenuRow::order);
        return rows;
    }();
    return all;
}

bool isUnpressed(const MenuRow& row) { return row.seen && !user().getOnOff(*row.seen); }

void openRow(const MenuRow& row)
{
    // A row that isn't ready swallows the press: nothing is marked, opened or reported.
    if (row.isReady && !row.isReady()) return;
    if (isUnpressed(row)) user().updateOnOff(*row.seen, true, true);
    if (row.open) row.open();
    if (!row.path.empty()) openTemplate(row.path);
    if (row.touch) AnalyticsEventManager::getInstance()->sendTouch(*row.touch);
}
}

std::vector<const MenuRow*> menuRows(Menu menu)
{
    std::vector<const MenuRow*> rows;
    for (const MenuRow& row : builtRows())
        if (row.menu == menu) rows.push_back(&row);
    return rows;
}

std::vector<const MenuRow*> shownRows(Menu menu)
{
    auto rows = menuRows(menu);
    std::erase_if(rows, [](const MenuRow* row) { return !isShown(*row); });
    return rows;
}

const char* captionOf(const MenuRow& row) { return text(row.korean.data(), row.english.data()); }

bool isShown(const MenuRow& row)
{
    // A button that leads to a menu disappears when that menu has nothing to show.
    return (!row.isShown || row.isShown()) && (!row.leadsTo || !shownRows(*row.leadsTo).empty());
}

bool isLocked(const MenuRow& row) { return row.lock && row.lock->isLocked(); }

Badge badgeOf(const MenuRow& row)
{
    if (isLocked(row)) return Badge::None;
    if (row.isNotice && row.isNotice()) return Badge::Notice;
    Badge badge = isUnpressed(row) || (row.isNew && row.isNew()) ? Badge::New : Badge::None;
    if (!row.leadsTo || hub().isFirstGame) return badge;
    // In the sub-menu something waits on most days; only an unread notice is told outside.
    for (const MenuRow* inner : shownRows(*row.leadsTo))
        if (row.entry != Entry::subMenu || inner->entry == Entry::notice)
            badge = std::max(badge, badgeOf(*inner));
    return badge;
}

void press(const MenuRow& row)
{
    if (!isLocked(row))
        openRow(row);
    else if (row.lock->tell)
        row.lock->tell();
}

bool hasEntry(Entry entry) { return std::ranges::count(builtRows(), entry, &MenuRow::entry) > 0; }

void openEntry(Entry entry)
{
    const auto row = std::ranges::find(builtRows(), entry, &MenuRow::entry);
    if (row == builtRows().end())
        return logError("No feature has the button " + std::string(designedRow(entry).name));
    // Goes to openRow directly, so the lock is not asked here as it is in press.
    openRow(*row);
}

void refreshMenus() { ++refreshes; }
int menuRefreshes() { return refreshes; }
