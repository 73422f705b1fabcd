#pragma once
#include "game/kit/Popup.h"
#include "game/screens/episodes/episodes.h"

namespace episode_list {

struct Card
{
    EPISODE_ID id;
    std::string_view picture;
    bool isUpdate = false; // closed while it is being worked on
};

// A card for each episode, whose button has the name of its EPISODE_ID.
class SelectEpisodePopupManager : public Popup
{
public:
    void initSelectEpisodePopup();

private:
    void layoutCell(const Layout& cell, const Card& row);
    void _onSelectCell(EPISODE_ID episodeID);
};

}
