#include "game/modes/world/widgets.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/kit/backcloth.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/modes/world/geography.h"
#include "game/visuals/sounds.h"

namespace world {

std::string_view levelName(WORLD_LEVEL_ID level)
{
    return level == WORLD_LEVEL_ID::easy     ? text("쉬움", "EASY")
           : level == WORLD_LEVEL_ID::normal ? text("보통", "NORMAL")
                                             : text("어려움", "HARD");
}

std::string_view countryName(WORLD_COUNTRY_ID countryID)
{
    return isKorean() ? countryOf(countryID).korean : countryOf(countryID).english;
}

std::string trophyPicture(std::optional<WORLD_LEVEL_ID> level)
{
    return "ui_world_trophy_" + std::string(level ? enumName(*level) : "off");
}

MapView& mapView(const Layout& ui, const MapView::Extent& extent)
{
    ui.shade(1).get<Plate>()->tint = seaColor;
    MapView& view = ui.group("mapView").root().add<MapView>();
    view.initMapView(extent);
    return view;
}

void MapView::initMapView(const Extent& given)
{
    extent = given;
    Layout(*this)
        .scroll(scroll, {0, (extent.below - extent.above) / 2}, {}, extent.vertical)
        .group(content, "mapLayer");
    frame();
}

void MapView::frame()
{
    const Vec2 view = world().screenSize() - Vec2{0, extent.above + extent.below};
    if (view == scroll->view) return;
    scroll->view = scroll->get<Window>()->size = view;
    scroll->setLength(extent.to - extent.from);
    content->position = extent.vertical ? Vec2{0, -extent.to} : Vec2{std::max(-extent.from, view.x / 2), 0};
}

void MapView::centreOn(Vec2 place)
{
    scroll->scrollTo(extent.vertical ? extent.to - place.y - scroll->view.y / 2
                                     : place.x - extent.from - scroll->view.x / 2);
}

void WorldStageIconManager::initWorldStageIcon(int stage, std::function<void()> onSelectStage)
{
    _stage = stage;
    const Layout ui(*this);
    clipSprite(ui.group(iconSelect, "ring"), "ui_world_stage_select", {});
    const auto pressed = [this, onSelectStage] {
        if (isReached) onSelectStage();
    };
    ui.button(icon, "ui_world_stage_button_off", {}, pressed, {.name = "stage" + std::to_string(stage)});
    const Layout face(*this, icon->object());
    face.label(std::to_string(stage), {0, isBossStage(stage) ? -8.f : 4.f}, Type::number);
    clipSprite(face.group(clearMark, "cleared"), "ui_world_stage_star", {32, -30});
}

void WorldStageIconManager::updateIconState(int progress)
{
    const bool isCleared = _stage <= progress;
    isReached = _stage <= progress + 1;
    icon->get<Sprite>()->setSprite(std::string("ui_world_stage_button") + (isBossStage(_stage) ? "2" : "") +
                                   (isCleared   ? "_clear"
                                    : isReached ? "_on"
                                                : "_off"));
    clearMark->setActive(isCleared);
}

void WorldStageCloudManager::initWorldStageCloud(const Tour& tour, int area, std::function<void()> opens,
                                                 Callback<> opened)
{
    const Geography& land = geographyOf(tour.country);
    const Layout ui(*this);
    for (const int half : {0, 1}) {
        const float side = half ? 1 : -1;
        const Vec2 at{side * 186, land.areaHeight / 2};
        halves[half] = ui.sprite(land.swings > 2 ? "world_cloud_tall" : "world_cloud", at).object();
        halves[half]->scale.x = -side;
        world().tweens().move(*halves[half], at + Vec2{side * 12, 0}, 2,
                              {.ease = Ease::InOut, .repeats = -1});
    }
    const bool isDue = isAreaCleared(tour, area);
    const Layout lock = ui.group(openButton, "lock", {0, 190});
    if (isDue) clipSprite(lock, "ui_world_glow", {});
    const auto pressed = [=, this] {
        if (!openCloud(tour, area)) return;
        opens();
        run(&WorldStageCloudManager::_runOpenAnimation, opened);
    };
    lock.button(isDue ? Kit::buttonYellow : Kit::buttonGrey, {}, pressed,
                {.size = {190, 100},
                 .caption = std::to_string((area + 1) * stageInterval),
                 .icon = isDue ? Kit::unlock : Kit::lock,
                 .captionSize = 40,
                 .name = "cloud" + std::to_string(area + 1)});
}

Routine WorldStageCloudManager::_runOpenAnimation(Callback<> opened)
{
    opening = true;
    openButton->setActive(false);
    playSound("sound_world_cloud_open");
    const Ref<Object> burst =
        clipSprite(Layout(*this), "ui_world_stage_map_open", openButton->position).object();
    co_await seconds(1);
    burst->destroy();
    for (const Ref<Object>& half : halves) {
        world().tweens().move(*half, half->position * Vec2{3, 1}, 0.6f, {.ease = Ease::In});
        world().tweens().fade(*half, 0, 0.6f);
    }
    co_await seconds(0.6f);
    opening = false;
    opened.answer();
}

void layoutLandmark(const Layout& ui, const Tour& tour, int area, std::function<void()> onSelectRewardButton)
{
    const std::string picture = landmarkPicture(tour.country, area);
    if (isRewardTaken(tour, area)) {
        ui.sprite(picture, {});
        clipSprite(ui, "ui_world_twinkles", {});
    } else {
        ui.sprite(picture, {}).tint = rgb(0xc4c4d8);
    }
    if (!isRewardDue(tour, area)) return;
    clipSprite(ui, "ui_world_glow", {0, -40});
    Button& gift = ui.button(Kit::roundYellow, {0, -40}, std::move(onSelectRewardButton),
                             {.name = "reward" + std::to_string(area + 1)});
    clipSprite(Layout(gift), "ui_world_stage_button_complete", {0, 8});
}

void layoutRewardStrip(const Layout& ui, const Tour& tour)
{
    for (int area = 0; area < areaCount; ++area)
        rewardCell(ui, areaReward(tour, area), gridCell(area, areaCount, {112, 0}),
                   isRewardTaken(tour, area) ? RewardState::Taken
                   : isRewardDue(tour, area) ? RewardState::Due
                                             : RewardState::Waiting,
                   104);
}

void WorldStageTrophyPopupManager::initWorldStageTrophyPopup(const Tour& tour)
{
    const Layout ui(*this);
    backcloth(ui, "ui_world_parade");
    ui.sprite(Kit::shine, {0, 90}, {680, 680});
    Object& cup = ui.sprite("ui_world_stage_complete_" + std::string(enumName(tour.level)), {0, 90}).object();
    cup.scale = {0.2f, 0.2f};
    world().tweens().scale(cup, {1, 1}, 0.6f, {.ease = Ease::ElasticOut});
    clipSprite(ui, "ui_world_twinkles", {0, 110}).object().scale = {2, 2};
    ui.sprite(Kit::windowDark, {0, -320}, {500, 130});
    ui.sprite(Kit::titleBandYellow, {0, -250}, {600, 84});
    ui.label(std::string(countryName(tour.country)) + " · " + std::string(levelName(tour.level)), {0, -242},
             Type::title);
    ui.label(text("모든 스테이지 클리어!", "ALL STAGES CLEARED!"), {0, -336}, Type::number);
    playSound("sound_world_trophy");
    after(1.5f, {this, [this] { object().destroy(); }});
}

}
