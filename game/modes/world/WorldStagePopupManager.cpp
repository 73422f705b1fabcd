/*
 * Shows one country's path of stages at one level and starts the stage that is selected. The land
 * and the controls are built once; _updateStageLevel then fills in what depends on the level, and
 * runs again whenever another open level is pressed. The tour and selectedStage are shared by the
 * methods: progress decides which stage is selected, and the clouds decide which stage icons can
 * be seen and touched. The play button passes the selected stage to startStage, then closes this
 * map and the one beneath it.
 */
#include "game/modes/world/WorldStagePopupManager.h"

#include "game/kit/buttons.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/world/geography.h"
#include "game/profile/UserData.h"

namespace world {

// The order matters: the country is needed by layoutLand, and _updateStageLevel draws into the
// map, landmark layer, header and `complete` group that the two layout methods make.
void WorldStagePopupManager::initWorldStagePopup(WORLD_COUNTRY_ID countryID, Callback<> closePopup,
                                                 std::optional<WORLD_LEVEL_ID> levelID)
{
    tour.country = countryID;
    // Read before _updateStageLevel, which records the level it shows as seen.
    levelWithBadge = newLevel(countryID);
    _closePopup = std::move(closePopup);
    layoutLand();
    layoutControls();
    _updateStageLevel(levelToShow(countryID, levelID));
    _checkTrophy();
}

void WorldStagePopupManager::layoutLand()
{
    const Geography& land = geographyOf(tour.country);
    // A lower scrollLimit lengthens the map: -1000 puts its upper end at 420 + 1000 = 1420.
    map = mapView(Layout(*this), {.from = -560, .to = 420 - land.scrollLimit, .above = 205, .below = 165});
    const Layout stageBg(*this, map->layer());
    // A strip is placed by its centre, hence the half: strip 0 lies half a height above
    // firstStripBottom, strip 2 two and a half.
    for (int strip = 0; strip < stripCount(tour.country); ++strip)
        stageBg.sprite(named("world_land_", tour.country) + "_" + std::to_string(strip),
                       {0, firstStripBottom + (static_cast<float>(strip) + 0.5f) * stripHeight},
                       {840, stripHeight});
    // Made between the strips and the stage icons, so landmarks renewed later keep this place in
    // the order.
    stageBg.group(landmarkLayer, "landmarkLayer");
    // Stage n ends up at index n - 1 of _stageIconList; uncoverStages and _onSelectStage count on
    // this order.
    for (int stage = 1; stage <= maxStage; ++stage) {
        auto& icon = instantiate<WorldStageIconManager>("stageIcon", map->layer(), land.stagePlace(stage));
        icon.initWorldStageIcon(stage, [this, stage] { _onSelectStage(stage); });
        _stageIconList.emplace_back(icon);
    }
}

void WorldStagePopupManager::layoutControls()
{
    const Layout ui(*this);
    const Layout top = ui.edge({0, 1}, "header");
    header = top.root();
    top.window(Kit::windowBlue, {708, 270}, {0, -85});
    top.sprite(named("ui_world_icon_", tour.country), {-290, -62});
    top.label(countryName(tour.country), {-182, -62}, within(Type::title, {128, 52}));

    const Layout bottom = ui.edge({0, -1}, "footer", {0, 76});
    bottom.window(Kit::windowBlue, {708, 230}, {0, -8});
    houseButton(bottom, {-280, 0}, [this] { onSelectClose(); });
    // mayPlay is handed over as a function because its answer changes with the selection and while
    // a cloud opens.
    dailyPlayButton(bottom, {}, plays, [this] { onSelectPlayButton(); },
                    {.size = {320, 112}, .isAllowed = [this] { return mayPlay(); }});

    const Layout done = top.group(complete, "complete", {0, -262});
    done.sprite(Kit::titleBandYellow, {}, {420, 72});
    done.label(text("정복 완료!", "COMPLETE!"), {0, 6}, Type::title);
}

void WorldStagePopupManager::_updateStageLevel(WORLD_LEVEL_ID level)
{
    // Tested before anything changes, so pressing a locked level leaves the map as it is.
    if (!isLevelOpen({tour.country, level})) return;
    tour.level = level;
    // Has to come before updateLevelButtons, which would otherwise draw the badge on the level now
    // being shown.
    if (levelWithBadge == level) levelWithBadge.reset();
    // Easy has no such flag. For the others the save is written at the first showing and not at
    // each press.
    if (level != WORLD_LEVEL_ID::easy && !user().getWorldStageNew(tour.country, level)) {
        user().setWorldStageNew(tour.country, level, true);
        flushSave();
    }
    updateLevelButtons();
    _updateStageCloud();
    _updateStageLandmark();
    for (const auto& icon : _stageIconList) icon->updateIconState(progressOf(tour));
    selectNextStage();
    // Centres on the next stage to play. With all stages done, progress + 1 would lie past the
    // path, so the last one is taken.
    map->centreOn(geographyOf(tour.country).stagePlace(std::min(progressOf(tour) + 1, maxStage)));
}

void WorldStagePopupManager::updateLevelButtons()
{
    constexpr std::string_view colors[] = {Kit::buttonGreen, Kit::buttonOrange, Kit::buttonRed};
    const Layout row = renewedGroup(Layout(*this, *header), levelButtons, "levels", {0, -162});
    for (const WORLD_LEVEL_ID level : levels) {
        const bool isOpen = isLevelOpen({tour.country, level});
        const Vec2 at = gridCell(number(level), 3, {220, 0});
        row.button(level == tour.level ? colors[number(level)]
                   : isOpen            ? Kit::buttonDark
                                       : Kit::buttonGrey,
                   at, [this, level] { _updateStageLevel(level); },
                   {.size = {210, 76},
                    .caption = levelName(level),
                    .icon = isOpen ? "" : Kit::lock,
                    .captionSize = isOpen ? 28.f : 23.f,
                    .name = enumName(level)});
        // An empty levelWithBadge equals no level, so without a new level no badge is drawn.
        if (level == levelWithBadge) badge(row, at + Vec2{70, 30}).showNewAnimation();
    }
}

void WorldStagePopupManager::_updateStageCloud()
{
    const Layout sky = renewedGroup(Layout(*this, map->layer()), clouds, "clouds");
    // The old clouds went with the renewed group, so the references to them must go too, or
    // mayPlay would still ask them.
    _cloudList.clear();
    // Cloud n covers area n + 1: cloud 0 lies at the bottom of area 1. The first area has no
    // cloud, which is why the count starts at areaCount - 2.
    for (int area = areaCount - 2; area >= 0; --area) {
        if (isCloudOpen(tour, area)) continue;
        const Vec2 at{0, geographyOf(tour.country).areaBottom(area + 1)};
        auto& cloud = instantiate<WorldStageCloudManager>("cloud", sky.root(), at);
        cloud.initWorldStageCloud(tour, area, [this] { uncoverStages(); },
                                  {this, [this, &cloud] {
                                       // `cloud` refers to the object in the scene, not to a local
                                       // copy, so the capture holds after this turn of the loop
                                       // has ended.
                                       cloud.object().setActive(false);
                                       selectNextStage();
                                   }});
        _cloudList.emplace_back(cloud);
    }
    uncoverStages();
}

// What lies under a cloud can't be touched.
void WorldStagePopupManager::uncoverStages()
{
    int index = 0;
    for (const auto& icon : _stageIconList) {
        const int area = index++ / stageInterval;
        // Area n is freed by cloud n - 1. Testing for area 0 first keeps isCloudOpen from being
        // asked about cloud -1.
        icon->object().setActive(area == 0 || isCloudOpen(tour, area - 1));
    }
}

void WorldStagePopupManager::_updateStageLandmark()
{
    const Layout sights = renewedGroup(Layout(*this, *landmarkLayer), landmarks, "landmarks");
    // Claiming a reward runs this whole method again, so the landmarks and the reward strip in the
    // header change together.
    for (int area = 0; area < areaCount; ++area)
        layoutLandmark(sights.group("landmark", geographyOf(tour.country).landmarkPlace(area)), tour, area,
                       [this, area] {
                           claimAreaReward(tour, area, {this, [this] { _updateStageLandmark(); }});
                       });
    layoutRewardStrip(renewedGroup(Layout(*this, *header), rewardUI, "rewards", {116, -64}), tour);
}

void WorldStagePopupManager::selectNextStage()
{
    complete->setActive(isComplete(tour));
    // With 7 stages done, stage 8 is selected. On a finished path 0 matches no icon, since
    // _onSelectStage counts from 1, and the ring disappears.
    _onSelectStage(isComplete(tour) ? 0 : progressOf(tour) + 1);
}

void WorldStagePopupManager::_onSelectStage(int stage)
{
    selectedStage = stage;
    int each = 0;
    for (const auto& icon : _stageIconList) icon->updateSelectIcon(++each == stage);
}

void WorldStagePopupManager::_checkTrophy()
{
    const std::optional<WORLD_LEVEL_ID> level = dueTrophy(tour.country);
    if (!level) return;
    // Recorded and saved before the popup appears, so closing the game while it shows doesn't
    // bring the same trophy up again.
    user().setWorldStageTrophy(tour.country, *level, true);
    flushSave();
    instantiate<WorldStageTrophyPopupManager>("World/worldStageTrophyPopupPrefab", object())
        .initWorldStageTrophyPopup({tour.country, *level});
}

bool WorldStagePopupManager::mayPlay() const
{
    // No start while a cloud is opening, as the selection moves on when it has finished. With no
    // clouds left, none_of is true and the stage alone decides.
    return isStageOpen(tour, selectedStage) &&
           std::ranges::none_of(_cloudList, [](const auto& cloud) { return cloud->isOpening(); });
}

void WorldStagePopupManager::onSelectPlayButton()
{
    // A second press while the map is closing starts nothing, and if startStage refuses, both maps
    // stay open.
    if (object().isDying() || !startStage(tour, selectedStage)) return;
    onSelectClose();
    _closePopup.answer();
}

}
