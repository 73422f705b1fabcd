#pragma once
#include "engine/clip_player.h"
#include "game/kit/Popup.h"
#include "game/kit/rewards.h"

#include <optional>

// The limited mode as it was before the list of episodes: runs on the island, and a school's shop for what
// they collect. No button leads here; `--open limited` does.
namespace early_limited {

constexpr std::string_view shopPath = "UI/limitedRewardUIPrefab";

class LimitedPopupManager : public Popup
{
public:
    void initLimitedPopup();

private:
    void onSelectRewardButton();
    void onSelectStartButton();
};

struct LimitedRewardInfo
{
    Reward goods;
    int price = 0;
    bool isSpecial = false;
};

// A cell for each offer ("offer0" …), and "get" for the chosen one.
class LimitedRewardPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void _runOpenAnimation(); // the gate opens and shuts. A purchase doesn't wait for that; `--open
                              // limited-gate` shows it
    Callback<> bought;

private:
    void _onSelectCell(std::optional<std::size_t> index);
    void layoutCell(const Layout& place, std::size_t index, bool isSelected);
    void onSelectReward(const LimitedRewardInfo& offer);

    std::vector<LimitedRewardInfo> offers;
    Ref<Object> shelf, cells;
    Ref<ClipPlayer> gateAnimation;
};

}
