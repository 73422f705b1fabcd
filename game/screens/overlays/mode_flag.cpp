#include "engine/layout.h"
#include "game/core/GameData.h"
#include "game/core/records/modes.h"
#include "game/kit/templates.h"
#include "game/profile/UserData.h"
#include "game/run/GameLevelData.h"
#include "game/screens/screen_effects.h"

namespace {
struct FlagRow
{
    MODE_ID mode;
    int UserData::*best;
    std::optional<ModeEffect> overlay = {};
};

constexpr FlagRow flagRows[] = {
    {MODE_ID::TIME_ATTACK, &UserData::TimeScore},
    {MODE_ID::WAVE, &UserData::WaveScore, ModeEffect::Wave},
    {MODE_ID::THIEF, &UserData::ThiefScore},
    {MODE_ID::MEGAVOLT, &UserData::VoltScore},
    {MODE_ID::HARD, &UserData::HardScore, ModeEffect::Hard},
    {MODE_ID::RELAY, &UserData::relayBest},
    {MODE_ID::DRAGON, nullptr},
    {MODE_ID::BATTLE, &UserData::BattleScore},
    {MODE_ID::STAGE, &UserData::StageScore},
    {MODE_ID::TORCH, &UserData::TorchScore, ModeEffect::Night},
    {MODE_ID::TEAM, &UserData::TeamScore},
    {MODE_ID::GLASS, &UserData::GlassScore},
    {MODE_ID::SPURT, &UserData::SpurtScore},
    {MODE_ID::TIME_SECOND, &UserData::TimeSecondScore},
    {MODE_ID::DRIBBLE, &UserData::DribbleScore},
};

// It hangs below the lobby's title. A run and its result have no room for it.
class ModeFlag : public Component
{
public:
    void layout(Layout& ui) override
    {
        object().anchor = {0, 1};
        object().setOrder(-5);
        ui.sprite(selectModeIconBg, "ui_mode_flag_class1_1", {});
        Layout(*this, selectModeIconBg->object())
            .sprite(selectModeIcon, "ui_selectmode_icon_duzazide", {0, 16});
        selectModeIcon->object().scale = {2.0f / 3, 2.0f / 3};
        lateFrame();
    }

    void lateFrame() override
    {
        constexpr UI_SCENE withRoom[] = {UI_SCENE::UI_START, UI_SCENE::UI_MAP_SHOP, UI_SCENE::UI_SELECT_MODE};
        selectModeIconBg->object().setActive(isRaised && std::ranges::count(withRoom, hub().UIScene));
    }

    Ref<Sprite> selectModeIconBg, selectModeIcon;
    bool isRaised = false;
};

ModeFlag& modeFlag()
{
    auto* flag = uiRoot().getBelow<ModeFlag>();
    return flag ? *flag : instantiate<ModeFlag>("modeFlag", uiRoot(), {192, -410});
}
}

void updateModeFlag(MODE_ID modeID)
{
    removeModeEffect();
    if (modeID == MODE_ID::NORMAL) return showModeFlag(false);
    const auto* row = std::ranges::find(flagRows, modeID, &FlagRow::mode);
    if (row == std::end(flagRows)) return;

    ModeFlag& flag = modeFlag();
    flag.isRaised = true;
    flag.selectModeIconBg->setSprite(
        GameLevelData::getModeFlagName(modeID, row->best ? user().*row->best : 0));
    flag.selectModeIcon->setSprite("ui_selectmode_icon_" + hub().ModePath.at(modeID).name);
    if (row->overlay) createModeEffect(*row->overlay).setActive(true);
}

void showModeFlag(bool isShown)
{
    if (isShown || uiRoot().getBelow<ModeFlag>()) modeFlag().isRaised = isShown;
}

void hideOverObject()
{
    showModeFlag(false);
    hideModeEffects();
}

void showOverObject() { updateModeFlag(hub().SelectMode); }
