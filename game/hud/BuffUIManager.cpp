#include "game/hud/BuffUIManager.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/BuffPopupManager.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/clock_text.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/run/rules.h"
#include "game/visuals/sounds.h"

#include <charconv>

namespace {
constexpr int MAX_BUFF_TIME = 600; // seconds
constexpr float between = 80;

struct BuffRow
{
    BUFF_ID buff;
    ONOFF_ID isOn;
    EVENT_STRING_ID time;
    std::string_view icon;
};
constexpr BuffRow rows[] = {
    {BUFF_ID::coin, ONOFF_ID::IS_ON_BUFF_COIN, EVENT_STRING_ID::BUFF_COIN_TIME, Kit::coin},
    {BUFF_ID::gem, ONOFF_ID::IS_ON_BUFF_GEM, EVENT_STRING_ID::BUFF_GEM_TIME, Kit::gem},
    {BUFF_ID::crystal, ONOFF_ID::IS_ON_BUFF_CRYSTAL, EVENT_STRING_ID::BUFF_CRYSTAL_TIME, Kit::crystal}};

const BuffRow& rowOf(BUFF_ID buffID) { return *std::ranges::find(rows, buffID, &BuffRow::buff); }

int secondsLeft(BUFF_ID buffID)
{
    return std::max(0, MAX_BUFF_TIME - static_cast<int>(std::nearbyint(hub().buffTimeDic[buffID])));
}
}

ONOFF_ID BuffUIManager::getBuffOnOffSaveDataID(BUFF_ID buffID) { return rowOf(buffID).isOn; }
EVENT_STRING_ID BuffUIManager::getBuffSaveDataID(BUFF_ID buffID) { return rowOf(buffID).time; }

void BuffUIManager::layout(Layout& ui)
{
    const Layout icons = ui.group(bar, "bar");
    for (std::size_t i = 0; i < buffList.size(); ++i) {
        BuffInfo& buff = buffList[i];
        const BUFF_ID id = buff.buffID = rows[i].buff;
        const Layout panel = icons.group(buff.buffIconPanel, "buff");
        const Layout offer = panel.group(buff.videoButton, "offer");
        offer.button(Kit::buttonPurple, {}, [this, id] { _showBuffPopup(id); },
                     {.size = {96, 72}, .name = "buff_" + std::string(enumName(id))});
        offer.sprite(rows[i].icon, {-18, 4}, {42, 42});
        offer.sprite(Kit::video, {22, 4}, {36, 36});
        buff.buffNew = offer.sprite(Kit::badgeNotice, {40, 30}).object();
        const Layout running = panel.group(buff.timePanel, "running");
        running.sprite(Kit::panelNumber, {16, 0}, {136, 51});
        running.sprite(rows[i].icon, {-32, 1}, {42, 42});
        running.label(buff.timeLabel, "", {32, 1}, within(Type::onPicture, {84, 40}));
    }
}

void BuffUIManager::initBuffUIManager()
{
    isPlayGame = false;
    upBuffUI();
    object().setActive(currentRules().buffs);
    _updateBuffList();
}

// The profile says what is on; a time that can't be read counts as none.
void BuffUIManager::_updateBuffList()
{
    UserData& user = *UserData::Instance();
    for (BuffInfo& buff : buffList) {
        const BuffRow& row = rowOf(buff.buffID);
        const std::string stored = user.getEventStringData(row.time);
        float passed = 0;
        std::from_chars(stored.data(), stored.data() + stored.size(), passed);
        passed = passed > 0 ? passed : 0; // also where it is not a number
        hub().buffTimeDic[buff.buffID] = passed;
        buff.isOn = user.getOnOff(row.isOn) && passed < MAX_BUFF_TIME;
        hub().buffInfoDic[buff.buffID] = buff.isOn;
        if (!buff.isOn && user.getOnOff(row.isOn)) user.updateOnOff(row.isOn, false, true);
        if (buff.isOn) showTime(buff);
    }
    updateBuffNew();
    placeIcons();
}

void BuffUIManager::updateBuffNew()
{
    for (const BuffInfo& buff : buffList) buff.buffNew->setActive(!user().getOnOff(ONOFF_ID::IS_NEW_BUFF));
}

void BuffUIManager::showTime(const BuffInfo& buff)
{
    buff.timeLabel->setText(minutesText(secondsLeft(buff.buffID)));
}

void BuffUIManager::upBuffUI() { bar->position = {}; }
void BuffUIManager::downBuffUI() { bar->position = {0, -90}; }

void BuffUIManager::placeIcons()
{
    float y = 0;
    for (const BuffInfo& buff : buffList) {
        buff.buffIconPanel->setActive(buff.isOn || !isPlayGame);
        buff.videoButton->setActive(!buff.isOn);
        buff.timePanel->setActive(buff.isOn);
        if (!buff.buffIconPanel->isActive()) continue;
        buff.buffIconPanel->position = {0, y};
        y -= between;
    }
}

void BuffUIManager::hideBuffButton()
{
    isPlayGame = true;
    placeIcons();
}

void BuffUIManager::fixedStep()
{
    if (!isPlayGame && hub().GameManager->bStart) hideBuffButton();
    for (BuffInfo& buff : buffList) {
        if (!buff.isOn) continue;
        hub().buffTimeDic[buff.buffID] += fixedStepSeconds;
        showTime(buff);
        if (secondsLeft(buff.buffID) == 0) end(buff);
    }
}

// In mid-run nothing waits for the disk.
void BuffUIManager::end(BuffInfo& buff)
{
    buff.isOn = false;
    hub().buffInfoDic[buff.buffID] = false;
    UserData::Instance()->updateOnOff(rowOf(buff.buffID).isOn, false, !isPlayGame);
    placeIcons();
}

void BuffUIManager::storeTimes() const
{
    for (const BuffInfo& buff : buffList) {
        if (!buff.isOn) continue;
        char digits[32];
        char* end = std::to_chars(digits, std::end(digits), hub().buffTimeDic[buff.buffID]).ptr;
        user().setEventStringData(rowOf(buff.buffID).time, std::string(digits, end));
    }
}

void BuffUIManager::_showBuffPopup(BUFF_ID buffID)
{
    if (isPlayGame || popup) return;
    if (!user().getOnOff(ONOFF_ID::IS_NEW_BUFF)) user().updateOnOff(ONOFF_ID::IS_NEW_BUFF, true, true);
    updateBuffNew();
    auto& opened = instantiate<BuffPopupManager>("UI/buffPopupPrefab");
    opened.initBuffPopup(buffID, {this, [this](BUFF_ID bought) { _activeBuff(bought); }});
    popup = opened.object();
}

void BuffUIManager::_activeBuff(BUFF_ID buffID)
{
    storeTimes(); // those that run already go on from where they are
    _updateBuffList();
    Object& icon = *std::ranges::find(buffList, buffID, &BuffInfo::buffID)->buffIconPanel;
    icon.scale = {1.6f, 1.6f};
    world().tweens().scale(icon, {1, 1}, 0.4f, {.ease = Ease::BackOut});
    ClipPlayer& flash = clipSprite(Layout(*this, icon), "popup_effect", {});
    flash.play("popup_effect", {&flash, [&flash] { flash.object().destroy(); }});
    playSound("sound_reward");
}
