#pragma once
#include "game/kit/Popup.h"
#include "game/screens/episodes/episodes.h"

namespace episode_list {

// A card for each episode, whose button has the name of its EPISODE_ID.
class SelectEpisodePopupManager : public Popup
{
public:
    void initSelectEpisodePopup();

private:
    void layoutCell(const Layout& cell, const EpisodeDef& episode, std::string_view picture);
    void _onSelectCell(EPISODE_ID episodeID);
};

}
