#pragma once
#include "game/core/ids/events.h"
#include "game/screens/episodes/EpisodeHub.h"

class ClipPlayer;

namespace ghost_house {

class RoomSearch;

constexpr std::string_view roomPath = "EventGhosthouse/EventGhosthouseRoomPrefab";

// The dark room. Without a ghost it is searched (RoomSearch); one that is found floats in the light, to be
// chased and to give its rewards.
class EventGhosthouseRoomManager : public EpisodeHub
{
public:
    EventGhosthouseRoomManager() : EpisodeHub(EPISODE_ID::GHOSTHOUSE) {}
    void initEventGhosthouseRoom();
    void onSelectClose() override; // back to the yard

private:
    void onFound(EVENT_GHOSTHOUSE_ROOM_ITEM_ID itemID);
    void checkReward();
    void playGhost(std::string_view state, Callback<> ended = {});
    void onSelectRewardButton();
    void onSelectPlayButton() override;
    bool canChase() const;

    Ref<ClipPlayer> ghost;
    Ref<Object> searchUI, ghostUI;
};

}
