#pragma once
#include "game/online/match/GPGSManager.h"
#include "tests/support/InProcessRelay.h"
#include "tests/support/game_test.h"

// Another player: a match of his own, without a game around it.
class Peer : public Component, public online::MatchStage
{
public:
    using State = online::REQUEST_STATE;

    void search(online::ONLINE_MODE kind, std::uint32_t room = 0, const std::string& code = {})
    {
        match.chooseMode(kind);
        match.photon.connectedToMasterEvent = [=, this] { match.startQuickGame(room, code); };
        match.photon.ConnectedToMaster();
    }

    void frame() override
    {
        match.frame(world().time.realDelta);
        match.completeMatchPanel();
        match.completeResultText();
    }

    bool usesRelay() const override { return true; }
    int bestScore() const override { return best; }
    PlayerInfo myData() override { return info; }
    std::optional<online::DrawnCharacter> drawnCharacter() const override { return {}; }
    online::PlayData playData() const override { return play; }
    PlayerInfo startBot() override { return {}; }
    void stopBot() override {}
    void initGame() override
    {
        ++races;
        play = {};
    }
    void updateEnemy(int senderId, const online::PlayData& data) override { heard[senderId] = data; }
    void dropEnemy(int) override {}
    void showGamePopup() override {}
    void stopGamePopup() override {}
    void showResult() override {}
    void showRematchRequest(const online::Enemy&) override {}
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int) override { emoticons.push_back(emoticonID); }
    void tell(Trouble trouble) override { troubles.push_back(trouble); }

    PlayerInfo info;
    int best = 0, races = 0;
    online::PlayData play;
    std::map<int, online::PlayData> heard;
    std::vector<EMOTICON_ID> emoticons;
    std::vector<Trouble> troubles;
    online::GPGSManager match{*this, info};
};

class OnRelay : public GameTest
{
protected:
    using GameTest::GameTest;
    using Kind = online::ONLINE_MODE;
    using State = online::REQUEST_STATE;

    Peer& addPeer(Kind kind, std::uint32_t room = 0, const std::string& code = {})
    {
        auto& peer = world().kept().addChild("peer").add<Peer>();
        peer.info.name = "Peer" + std::to_string(peers.size());
        peer.search(kind, room, code);
        return *peers.emplace_back(peer);
    }

    void removePeers()
    {
        for (const Ref<Peer>& peer : std::exchange(peers, {})) peer->object().destroy();
        wait(0.05f);
    }

    InProcessRelay relay{[this] { return world().time.realNow; }};
    std::vector<Ref<Peer>> peers;
};
