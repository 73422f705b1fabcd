#include "game/hud/BuffIconManager.h"

#include "game/core/GameData.h"
#include "game/hud/GameUIManager.h"
#include "game/kit/look.h"
#include "game/run/GameMgr.h"

void BuffIconManager::layout(Layout& ui)
{
    IconBar::layout(ui);
    ui.label(factorLabel, "", {20, 1}, within(Type::onPicture, {60, 30}));
}

void BuffIconManager::initBuffIcon(BuffInfo& info, float& factor, std::string_view picture)
{
    buff = &info;
    multiplier = &factor;
    factor += static_cast<float>(info.multipleCount - 1);
    icon->setSprite(picture);
    factorLabel->setText("x" + std::to_string(info.multipleCount));
    object().setActive(true);
}

void BuffIconManager::frame()
{
    if (!buff) return object().setActive(false); // the play screen can be seen before a run was readied
    const float passed = static_cast<float>(world().time.now) - buff->startTime;
    gauge->setFill(1 - passed / buff->maxTime);
    if (passed < buff->maxTime) return;
    *multiplier -= static_cast<float>(buff->multipleCount - 1);
    buff->initBuffInfo();
    object().setActive(false);
    hub().GameManager->gameUIManager->updateCoinBuffUI();
}
