#include "game/episodes/dancing_king/EventDancingkingSettingManager.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace dancing_king {
namespace {

struct SettingRow
{
    DANCINGKING_SETTING_TYPE type;
    int count;
    const char *korean, *english;
    float y;
};
constexpr SettingRow settingRows[] = {{DANCINGKING_SETTING_TYPE::STAGE, 3, "무대", "Stage", 85},
                                      {DANCINGKING_SETTING_TYPE::LIGHT, 4, "조명", "Lighting", -130},
                                      {DANCINGKING_SETTING_TYPE::EFFECT, 4, "효과", "Effect", -345}};

}

void EventDancingkingSettingManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {660, 940}, text("무대 설정", "Stage Settings"), {.band = Kit::titleBandPurple});
    page = window.root();
    const DancingkingStatus status = getDancingkingStatus(roundLevel.get());
    for (std::size_t index = 0; index < judgeCount; ++index) {
        const Judge& judge = judges[index];
        const Layout column = window.group("judge", {200 * (static_cast<float>(index) - 1), 245});
        clipSprite(column, judge.clip("idle"), {-45, 14});
        column.label(text(judge.korean, judge.english), {50, 48}, within(Type::small, {76, 34}));
        countGauge(column, {}, 180).set(status[index], DANCINGKING_STATUS_MAX);
    }
    for (const SettingRow& row : settingRows)
        window.label(text(row.korean, row.english), {0, row.y + 100}, within(Type::heading, {300, 44}));
    showIcons();
}

void EventDancingkingSettingManager::showIcons()
{
    const Layout ui = renewedGroup({*this, *page}, icons, "icons");
    for (const SettingRow& row : settingRows)
        for (int id = 0; id < row.count; ++id)
            showIcon(
                ui.group(row.english + std::to_string(id), gridCell(id, row.count, {150, 0}, {0, row.y})),
                {row.type, id});
}

void EventDancingkingSettingManager::showIcon(const Layout& cell, Setting setting)
{
    const bool isChosen = selection(setting.type).get() == setting.id, isLocked = !setting.isUnlocked();
    const auto choose = [this, setting] {
        if (!setting.isUnlocked() || selection(setting.type).get() == setting.id) return;
        selection(setting.type).set(setting.id);
        showIcons();
    };
    Button& button = cell.button(isChosen ? Kit::windowCellOn : Kit::windowCell, {}, choose,
                                 {.size = {142, 142}, .name = "choose"});
    const Layout face(*this, button.object());
    face.sprite(setting.icon(), {}).grey = isLocked;
    if (isLocked) face.sprite(Kit::lock, {});
    if (isChosen) face.sprite(Kit::checkOn, {46, -46});
}

}
