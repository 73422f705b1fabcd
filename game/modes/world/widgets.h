#pragma once
#include "engine/clip_player.h"
#include "game/kit/ScenePopup.h"
#include "game/kit/look.h"
#include "game/modes/world/progress.h"

// What the two maps are made of. Each shows the profile for the tour that it is given.
namespace world {

std::string_view levelName(WORLD_LEVEL_ID level);
std::string_view countryName(WORLD_COUNTRY_ID countryID);
std::string trophyPicture(std::optional<WORLD_LEVEL_ID> level);

// The open sea over the whole screen, and on it a map that is dragged along one axis.
class MapView : public Component
{
public:
    struct Extent
    {
        bool vertical = true;
        float from = 0, to = 0;     // of the map, along that axis
        float above = 0, below = 0; // of the screen, left to the bars
    };
    void initMapView(const Extent& given);
    void frame() override; // follows the window's shape
    Object& layer() const { return *content; }
    void centreOn(Vec2 place);

private:
    Extent extent;
    Ref<ScrollView> scroll;
    Ref<Object> content;
};
MapView& mapView(const Layout& ui, const MapView::Extent& extent);

class WorldStageIconManager : public Component
{
public:
    void initWorldStageIcon(int stage, std::function<void()> onSelectStage);
    void updateIconState(int progress);
    void updateSelectIcon(bool isSelect) { iconSelect->setActive(isSelect); }

private:
    int _stage = 0;
    bool isReached = false;
    Ref<Button> icon;
    Ref<Object> iconSelect, clearMark;
};

class WorldStageCloudManager : public Component
{
public:
    void initWorldStageCloud(const Tour& tour, int area, std::function<void()> opens, Callback<> opened);
    bool isOpening() const { return opening; }

private:
    Routine _runOpenAnimation(Callback<> opened);

    Ref<Object> halves[2], openButton;
    bool opening = false;
};

void layoutLandmark(const Layout& ui, const Tour& tour, int area, std::function<void()> onSelectRewardButton);
void layoutRewardStrip(const Layout& ui, const Tour& tour);

// Goes by itself.
class WorldStageTrophyPopupManager : public ScenePopup
{
public:
    void initWorldStageTrophyPopup(const Tour& tour);
    void onSelectClose() override {}
};

}
