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

const FlagRow* flagOf(MODE_ID mode)
{
    const auto* row = std::ranges::find(flagRows, mode, &FlagRow::mode);
    return row == std::end(flagRows) ? nullptr : row;
}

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

    void lateFrame() override { selectModeIconBg->object().setActive(isRaised && hasRoom()); }

    bool hasRoom() const
    {
        constexpr UI_SCENE withRoom[] = {UI_SCENE::UI_START, UI_SCENE::UI_MAP_SHOP, UI_SCENE::UI_SELECT_MODE};
        return !isCovered && std::ranges::count(withRoom, hub().UIScene);
    }

    // And the mode's overlay. An event's mode has neither, and leaves the flag as it is.
    void updateModeFlag(MODE_ID modeID)
    {
        removeModeEffect();
        if (modeID == MODE_ID::NORMAL) isRaised = false;
        const FlagRow* row = flagOf(modeID);
        if (!row) return;

        isRaised = true;
        selectModeIconBg->setSprite(
            GameLevelData::getModeFlagName(modeID, row->best ? user().*row->best : 0));
        selectModeIcon->setSprite("ui_selectmode_icon_" + hub().ModePath.at(modeID).name);
        if (row->overlay) createModeEffect(*row->overlay).setActive(true);
    }

    bool isCovered = false;

private:
    Ref<Sprite> selectModeIconBg, selectModeIcon;
    bool isRaised = false;
};

ModeFlag& modeFlag()
{
    auto* flag = uiRoot().getBelow<ModeFlag>();
    return flag ? *flag : instantiate<ModeFlag>("modeFlag", uiRoot(), {192, -410});
}
}

// The lobby shows what its play button starts, whoever selects it. Behind an event's popup it stays as it is.
void GameData::setSelectMode(MODE_ID mode)
{
    SelectMode = mode;
    logNote("SELECT MODE = " + std::string(enumName(mode)) + " !!!");
    auto* flag = UIMgr ? UIMgr->getBelow<ModeFlag>() : nullptr;
    if (flag && flag->hasRoom() && (mode == MODE_ID::NORMAL || flagOf(mode))) flag->updateModeFlag(mode);
}

void hideOverObject()
{
    modeFlag().isCovered = true;
    hideModeEffects();
}

void showOverObject()
{
    modeFlag().isCovered = false;
    modeFlag().updateModeFlag(hub().SelectMode);
}
