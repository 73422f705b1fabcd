#include "game/modes/adventure/lobby/widgets.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/buttons.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace adventure {

Routine AdventureButtonManager::slideIn()
{
    for (const float x : {200.0f, 150.0f, 105.0f, 65.0f, 30.0f, 10.0f, 0.0f}) {
        shift(x);
        co_await realSeconds(0.035f);
    }
}

void AdventureButtonManager::shift(float x)
{
    for (const auto& part : object().children()) part->position.x = x;
}

void AdventureGuidePopupManager::layout(Layout& ui)
{
    struct Step
    {
        std::string_view picture;
        const char* caption;
    };
    const Step steps[] = {{"ui_adventure_guide_climb", text("계단을 오르고", "Climb")},
                          {"ui_adventure_guide_choose", text("선택하고", "Choose")},
                          {"ui_adventure_guide_gain", text("보상을 받아요", "Collect")}};

    const Layout window = titledWindow(ui, {660, 720}, text("모험 가이드", "Adventure Guide"));
    grid(window, 3, 3, {200, 0}, {0, 150}, [&](const Layout& cell, int index) {
        cell.sprite(Kit::windowList, {}, {186, 240});
        cell.sprite(steps[index].picture, {0, 24});
        cell.label(steps[index].caption, {0, -88}, within(Type::onPicture, {170, 40}));
    });
    window.label(text("이벤트 선택 결과에 따라 여러 효과를 받을 수 있습니다. \n모험이 끝나면 받은 효과들은 "
                      "초기화됩니다. \n"
                      "모험을 중단할 경우, 진행 상황 및 보상을 잃게 됩니다.",
                      "Adventure mode offers various effects based on your choices. \nEffects reset when the "
                      "adventure ends. \nIf you quit, you'll lose your progress and rewards."),
                 {0, -90}, within({.size = 24, .color = Type::words.color}, {596, 210}));
    confirmButton(window, {0, -268}, {260, 96}, [this] { onSelectClose(); });
}

}
