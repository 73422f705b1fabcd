#pragma once
#include "game/events/christmas2019/event.h"
#include "game/kit/Popup.h"

class Button;

namespace christmas2019 {

// The exchange: one of the five decorations is selected and bought.
class EventChristmasSettingManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventChristmasSetting(Callback<Decoration> buyDeco) { _buyDeco = std::move(buyDeco); }

private:
    void addCell(const Layout& ui, const Decoration& decoration, Vec2 at);
    void _onSelectCell(const Decoration& decoration, Vec2 at);
    void onSelectBuyButton();

    const Decoration* selected = nullptr;
    Callback<Decoration> _buyDeco; // hears of it once it is paid for
    Ref<Object> selectCell;
    Ref<Button> selectButton;
};

}
