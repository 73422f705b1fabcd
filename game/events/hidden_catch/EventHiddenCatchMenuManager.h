#pragma once
#include "game/events/hidden_catch/event.h"
#include "game/kit/Popup.h"

namespace hidden_catch {

// The difficulties with their locks and rewards. It stays open below a game.
class EventHiddenCatchMenuManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void created() override;
    void InitHiddenCatchMenu();
    void onSelectClose() override;

private:
    void addDifficulty(const Layout& ui, const HiddenCatchInfo& info, Vec2 at);
    void SelectMode(HIDDEN_CATCH_MODE mode);
    void playHiddenCatchGame();

    MODE_ID previousMode{};
    Ref<Object> listPanel, list, game;
};

}
