/*
 * Holds the base of the mission pages and the rows, gauges and buttons they share. A page is
 * filled once by initTab, and refresh later replaces its content as a whole, so nothing drawn has
 * to be kept up to date by hand.
 */
#include "game/meta/missions/tabs/MissionTab.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/localisation/text.h"

namespace missions {

void MissionTab::initTab(MissionManager& owner)
{
    // Set before fill, since the pages use it in their buttons.
    popup = owner;
    fill(Layout(*this).group(content, "content"));
}

void MissionTab::refresh()
{
    fill(renewedGroup(Layout(*this), content, "content"));
    popup->_updateMissionNew();
}

Layout characterRow(const Layout& ui, CHAR_ID charID, Vec2 at, float height, std::string_view name,
                    std::function<void()> clicked)
{
    const Layout row = ui.group(name, at);
    row.button(Kit::windowCell, {}, std::move(clicked), {.size = {rowWidth, height}, .name = "character"})
        .scales = false;
    row.sprite(Kit::windowList, {-232, 0}, {120, 120});
    fittedSprite(row, hub().CharacterPath.at(charID).aniName.iconName(), {-232, 0}, {100, 100});
    return row;
}

void completeBar(const Layout& ui, Vec2 at, float width)
{
    progressBar(ui, at, width, 1, text("완료!", "COMPLETE!"), Kit::progressFill);
}

void goalGauge(const Layout& ui, Vec2 at, float width, int count, int goal)
{
    // Progress past the goal, such as 12 of 10, shows the full bar and not the numbers.
    if (count >= goal) return completeBar(ui, at, width);
    countGauge(ui, at, width).set(count, goal);
}

Button& claimButton(const Layout& ui, Vec2 at, Vec2 size, bool isDue, std::function<void()> clicked)
{
    Button& button = ui.button(Kit::buttonYellow, at, std::move(clicked),
                               {.size = size, .caption = text("받기", "Get"), .name = "claim"});
    // Decided when the page is built; the button changes only with the next refresh.
    button.setUsable(isDue);
    return button;
}

void completeStamp(const Layout& ui, Vec2 at) { ui.sprite("mission_stamp", at).object().name = "complete"; }

}
