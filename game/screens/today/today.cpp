/*
 * Puts the daily feature in front of the player: as a button in the menus, as an occasional offer
 * on the result screen, and as a popup. All of them read contentsSetnum from the hub, which the
 * hooks at the start and on a new day fill through _initListContents. The record at the end ties
 * these parts together for the rest of the game.
 */
#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/kit/feature.h"
#include "game/kit/menus/MenuButton.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/results/score_panel.h"
#include "game/screens/today/TodayContentsPopupManager.h"
#include "game/screens/today/contents.h"
#include "game/screens/today/pictures.h"

namespace today {

// It names what is featured, and shows what kind of thing that is.
class TodayContentsAnimationButton : public MenuWatcher
{
public:
    void layout(Layout&) override { refresh(); }

private:
    static constexpr float railRoom = 108, oneLine = 30;

    void refresh() override
    {
        const Contents* contents = contentsOf(hub().contentsSetnum);
        // Rows are compared by address, so a refresh with an unchanged pick leaves the button as
        // it is and doesn't build it anew.
        if (!contents || std::exchange(shownContents, contents) == contents) return;
        const std::string& contentsClass = hub().todayInfoDic.at(contents->id).contentsClass;
        std::string_view name = contents->name.told();
        // The rail has little room, so "World Tour: Korea" is cut to "Korea"; a name without a
        // colon and space stays whole.
        if (const std::size_t kind = name.find(": "); kind != name.npos) name.remove_prefix(kind + 2);

        Button& button = renewedGroup(Layout(*this), face, "face")
                             .button("menu_clear", {}, onPress, {.size = {110, 110}, .name = "today"});
        const Layout on(*this, button.object());
        Object& picture = clipSprite(on, "ui_todaycontents_button_" + contentsClass, {0, 4}).object();
        on.plate(rgb(0xffdc40), {0, 45}, {78, 24});
        on.label(text("오늘의", "TODAY"), {0, 45}, {.size = 20, .color = Type::ink});
        Label& words = on.label(name, {0, -39}, within({.size = 22, .outline = Type::ink}, {railRoom, 46}));
        // A label taller than 30 has wrapped. It moves up by 4, and the picture shrinks to two
        // thirds and rises from 4 to 9.
        if (words.area().y > oneLine) { // the picture makes room for the second line
            words.object().position.y = -35;
            picture.position.y = 9;
            picture.scale = {2 / 3.0f, 2 / 3.0f};
        }
    }

    static void onPress()
    {
        if (!hub().isLoading) openTemplate(popupPath);
    }

    const Contents* shownContents = nullptr;
    Ref<Object> face;
};

void placeButton(const Layout& place)
{
    place.root().addChild("todayButton").add<TodayContentsAnimationButton>();
}

// On every third result of the infinite mode; a sale of characters puts it off to the next.
void InitGameOverUI(const Layout& place)
{
    if (hub().SelectMode != MODE_ID::NORMAL || hub().contentsSetnum == 0) return;
    const bool isDue = hub().gameOvertodayContentsSequence % 3 == 1;
    const Object* sale = place.root().parent()->child("characterSetSale");
    // Leaving before the count goes up is what postpones the offer: the count stays due, and the
    // next result tries again.
    if (isDue && sale && sale->isActive()) return;
    // Counts 1, 4 and 7 are due; the results between them only move the count on.
    ++hub().gameOvertodayContentsSequence;
    if (!isDue) return;
    place.sprite(Kit::windowCell, {}, {170, 150});
    placeButton(place);
}

void openPopup(Object& object, const Opening& with)
{
    TodayContentsPopupManager& popup = object.add<TodayContentsPopupManager>();
    // Set before the popup is filled, since it may be closed again a few lines further down.
    popup.closed = with.closed;
    popup.InitTodayContentsPopup(hub().contentsSetnum);
    if (hub().contentsSetnum == 0) popup.onSelectClose(); // the new day found everything finished
}

// The samples use numbers of the contents table: 2 is Dragon Tower, 12 the custom gacha and 9
// Korea, whose name shows the shortened form on the button.
constexpr TemplateRow templates[] = {
    {.name = "today",
     .path = popupPath,
     .open = openPopup,
     .sample = [] { hub().contentsSetnum = 2; },
     .changesDaily = true},
    {.name = "today-custom",
     .preview = [] { instantiate<TodayContentsPopupManager>("today").InitTodayContentsPopup(12); }},
    {.name = "today-button", .preview = refreshMenus, .sample = [] { hub().contentsSetnum = 9; }},
};

constexpr MenuRow menus[] = {{.entry = Entry::today, .build = placeButton}};
// Both moments can share one function because it only restores the pick when today's is already
// saved.
constexpr HookRow hooks[] = {{Moment::Start, 0, _initListContents}, {Moment::NewDay, 0, _initListContents}};
constexpr ResultOfferRow offers[] = {{50, InitGameOverUI}};

// A const object would be private to this source without extern, and constinit makes sure that it
// is ready before any code runs.
extern constinit const Feature record{.name = "today",
                                      .templates = templates,
                                      .menus = menus,
                                      .hooks = hooks,
                                      .offers = offers,
                                      .art = &pictures};

}
