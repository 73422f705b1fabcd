#pragma once
#include "game/core/singleton.h"
#include "game/online/match/GPGSManager.h"

namespace online {

// Runs the game's own match, and is the game to it.
class GPGSProcess : public Singleton<GPGSProcess>, private MatchStage
{
public:
    void frame() override;
    static void listenToPhone(); // for each new game scene

    GPGSManager manager{*this, localPlayer()};

private:
    bool usesRelay() const override;
    int bestScore() const override;
    PlayerInfo myData() override;
    std::optional<DrawnCharacter> drawnCharacter() const override;
    PlayData playData() const override;
    PlayerInfo startBot() override;
    void stopBot() override;
    void initGame() override;
    void updateEnemy(int senderId, const PlayData& data) override;
    void dropEnemy(int senderId) override;
    void showGamePopup() override;
    void stopGamePopup() override;
    void showResult() override;
    void showRematchRequest(const Enemy& from) override;
    void showEnemyEmoticon(EMOTICON_ID emoticonID, int senderId) override;
    void tell(Trouble trouble) override;
};

}
