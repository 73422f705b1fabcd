#include "game/events/christmas2021/EventChristmas2021BgManager.h"

#include "engine/clip_player.h"

namespace christmas2021 {

void EventChristmas2021BgManager::initEventChristmas2021Bg(const EventChristmas2021BgData& data,
                                                           Object& marks, Callback<> selected)
{
    constexpr std::string_view hammer = "ui_event_christmas2021_select";
    bgID = data.bgID;
    picture = object().add<ClipPlayer>();
    setActiveBg(isRepaired(bgID));

    const Layout ui(*this, marks);
    ui.button(repairAnimation, hammer, data.position, [selected] { selected.notify(); },
              {.name = enumName(bgID)});
    repairAnimation->area = picture->sprite().area();
    repairAnimation->object().add<ClipPlayer>().play(hammer);
    showRepairAnimation(false);
    effectAnimation = marks.addChild("effect", data.position).add<ClipPlayer>();
    effectAnimation->object().setActive(false);
}

void EventChristmas2021BgManager::setActiveBg(bool isRepaired)
{
    const std::string name = "ui_event_christmas2021_bg_" + std::string(enumName(bgID));
    picture->playIfOther(isRepaired ? name : name + "_off");
}

void EventChristmas2021BgManager::showRepairAnimation(bool isShown)
{
    repairAnimation->object().setActive(isShown);
}

bool EventChristmas2021BgManager::isMarked() const { return repairAnimation->object().isActive(); }

void EventChristmas2021BgManager::runEffectAnimation(Callback<> completeRepair)
{
    effectAnimation->object().setActive(true);
    effectAnimation->play("ui_event_christmas2021_effect", {this, [this, completeRepair] {
                                                                effectAnimation->object().setActive(false);
                                                                completeRepair.notify();
                                                            }});
}

}
