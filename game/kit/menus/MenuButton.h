#pragma once
#include "engine/layout.h"
#include "game/kit/menus.h"

class NewEffectManager;

enum class MenuFace {
    Plain, // picture and caption, 110 × 110 units, for a dark bar
    Round, // the same on a disc, 100 × 112, for anywhere
    Small, // a picture alone, 60 × 60
    Large, // a coloured button, 150 × 142
    Card,  // a cell of a window, 280 × 190, with the gauge of its lock
    Tile,  // a smaller one, 196 × 176
};

// Knows when the rules of menus may give other answers.
class MenuWatcher : public Component
{
public:
    void shown() override { seen.reset(); }
    void lateFrame() override;

protected:
    virtual void refresh() = 0;

private:
    std::optional<std::pair<int, std::size_t>> seen; // refreshes and open popups
};

// The button of a row, with its lock and its badge. It does nothing while the game is loading.
class MenuButton : public MenuWatcher
{
public:
    void initMenuButton(const MenuRow& menuRow, MenuFace menuFace);
    Callback<> beforeOpen; // such as closing the menu that it stands in

private:
    void refresh() override;
    void onSelectButton();
    void showGauge();
    void setLively(bool value);

    const MenuRow* row = nullptr;
    MenuFace face{};
    Ref<Sprite> ground, picture;
    Ref<Object> padlock, gauge;
    Ref<NewEffectManager> buttonNew;
    Badge shownBadge = Badge::None;
    bool isLively = false;
};
MenuButton& menuButton(const Layout& ui, const MenuRow& row, Vec2 at, MenuFace face);

struct StripLook
{
    MenuFace face = MenuFace::Plain;
    Vec2 step{130, 0};        // from one button to the next
    bool isCentred = true;    // otherwise the first stands at the strip's place
    float room = 0;           // from the first to the last at most: more buttons shrink. 0: any
    std::string_view bar{};   // a picture behind them that grows with them
    Vec2 barMargin{156, 126}; // its size behind one button
    bool showsAll = false;    // whatever their rules say
};

// The shown buttons of a menu in a line without gaps.
class MenuStrip : public MenuWatcher
{
public:
    void initMenuStrip(const std::vector<const MenuRow*>& rows, const StripLook& stripLook);
    int shownCount() const { return count; }
    void setRoom(float room); // as that of its look
    void refresh() override;

private:
    struct Place
    {
        const MenuRow* row;
        Ref<Object> object;
    };
    std::vector<Place> places;
    StripLook look;
    Ref<Sprite> bar;
    int count = 0;
};
MenuStrip& menuStrip(const Layout& ui, Menu menu, Vec2 at, const StripLook& look = {});
