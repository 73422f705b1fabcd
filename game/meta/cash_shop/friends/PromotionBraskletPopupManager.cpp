#include "game/meta/cash_shop/friends/PromotionBraskletPopupManager.h"

#include "game/core/GameData.h"
#include "game/kit/NewEffectManager.h"
#include "game/kit/figures.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

namespace cash_shop {
namespace {

constexpr CHAR_ID pilot = CHAR_ID::CHAR_REDAIRPLANE;

struct BraskletMission
{
    std::string_view name;
    std::optional<ONOFF_ID> seen;
};
constexpr BraskletMission braskletMissions[] = {{"red", {}},
                                                {"business", ONOFF_ID::IS_NEW_PROMOTION_BRASKLET_BUSINESS},
                                                {"bunny", ONOFF_ID::IS_NEW_PROMOTION_BRASKLET_BUNNY},
                                                {"sheriff", ONOFF_ID::IS_NEW_PROMOTION_BRASKLET_SHERIFF}};

bool isUnseen(const BraskletMission& mission)
{
    return mission.seen && hub().getIsUnlockCharacter(pilot) && !user().getOnOff(*mission.seen);
}

void onSelectMovePageButton()
{
    const std::string package = setting("brasklet_package");
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage(
        package.empty() ? "com.quillonstudio.Brasklet" : package);
}

}

void PromotionBraskletPopupManager::initPromotionBraskletPopup()
{
    const Layout window = titledWindow(Layout(*this), {640, 900}, "BRASKLET", {.band = Kit::titleBandPurple});
    paper = window.root();
    window.button(Kit::buttonGreen, {70, -350}, onSelectMovePageButton,
                  {.size = {340, 110}, .caption = text("다운로드", "Download"), .name = "download"});
    clipSprite(window, "ui_button_brasklet", {-190, -338});

    if (!user().getOnOff(ONOFF_ID::IS_NEW_PROMOTION_BRASKLET))
        user().updateOnOff(ONOFF_ID::IS_NEW_PROMOTION_BRASKLET, true, true);
    _activeTap(PROMOTION_BRASKLET_MISSION_ID::red);
}

void PromotionBraskletPopupManager::_activeTap(PROMOTION_BRASKLET_MISSION_ID missionID)
{
    const int skin = static_cast<int>(missionID);
    if (isUnseen(braskletMissions[skin])) user().updateOnOff(*braskletMissions[skin].seen, true, true);

    const Layout ui = renewedGroup(Layout(*this, *paper), page, "page");
    grid(ui, std::size(braskletMissions), 4, {142, 0}, {0, 318}, [&](const Layout& place, int index) {
        Button& tab = place.button(index == skin ? Kit::tabOn : Kit::tabOff, {},
                                   [this, index] { _activeTap(PROMOTION_BRASKLET_MISSION_ID{index}); },
                                   {.size = {136, 116}, .name = braskletMissions[index].name});
        const Layout face(*this, tab.object());
        fittedSprite(face, "ui_icon_" + figureName({pilot, index}), {0, -4}, {90, 90});
        if (isUnseen(braskletMissions[index])) badge(face, {36, 44}).showNewAnimation();
    });

    const bool hasPilot = hub().getIsUnlockCharacter(pilot);
    const bool isLocked = skin > 0 && !hasPilot;
    ui.sprite("ui_promotion_space", {0, 70});
    clipSprite(ui, "ui_promotion_boss", {-140, 130});
    characterFigure(ui, pilot, skin, {120, -90});
    ui.label(LanguageMgr::Instance()->getCharacterName(pilot, skin), {0, -160},
             within(Type::heading, {560, 50}));
    ui.label(skin == 0
                 ? text("Brasklet을 플레이하고 캐릭터를 받으세요!", "Play Brasklet to get this character!")
                 : text("Brasklet의 미션을 깨고 스킨을 받으세요!",
                        "Clear its mission in Brasklet to get this skin!"),
             {0, -226}, within(Type::words, {560, 76}));
    if (isLocked) {
        const Layout lock = ui.group("missionLock", {0, 70});
        lock.plate({20, 12, 40, 170}, {}, {564, 378});
        lock.sprite(Kit::lock, {0, 40}, {96, 108});
        lock.label(text("첫 번째 캐릭터를 먼저 받으세요", "Get the first pilot to unlock"), {0, -60},
                   within(Type::onPicture, {500, 44}));
    } else if (hasPilot && (skin == 0 || hub().getIsUnlockSkin(pilot, skin))) {
        const Layout complete = ui.group("complete", {-150, -60});
        complete.sprite(Kit::checkOn, {-84, 0}, {54, 54});
        complete.label(text("완료!", "Complete!"), {40, 0}, within(Type::number, {176, 46}, Align::Left));
    }
}

}
