#pragma once
#include "game/online/match/GPGSManager.h"
#include "game/online/race/PvpEmoticonManager.h"

namespace online {

// The search: the player, and a place for each of the others that fills as they are found. It serves all
// three kinds of match, whose cards differ.
class PvpInfoPopup : public MatchingPanel
{
public:
    static constexpr float MATCH_PANEL_SHOW_TIME = 1.5f;

    void updatePopup(const std::string& roomName); // empty for a world match
    void frame() override;

    void enemyInsertRoom() override;
    void completeEnemyMatching(const PlayerInfo& info, int slot, int senderId) override;
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId) override;
    void stopMatching() override;

private:
    struct Place
    {
        Ref<Object> object, waiting, searching, shadowIcon;
        bool isFilled = false;
    };
    void layoutHead(const Layout& ui, const std::string& roomName);
    Layout addPlace(const Layout& ui, int seat, std::string_view name) const;
    void showPlayer(const Layout& place, const PlayerInfo& player) const;
    Vec2 seatAt(int seat) const;

    ONLINE_MODE kind{};
    std::vector<Place> places; // of the others, by slot
    Ref<Label> descriptionLabel, needsLabel;
    Ref<Button> exitButton;
    Ref<PvpEmoticonManager> emoticonUI;
    float _nowTime = 0; // since the last of them was shown
    bool _isShowMatchPanel = false;
};

PvpInfoPopup& newMatchingPanel(); // in place of the match's last one

// The back key: it leaves as long as the exit button does, until everybody has come.
bool leaveMatchingByBack();

}
