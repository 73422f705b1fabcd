#pragma once
#include "game/game.h"

#include <functional>
#include <string_view>

class Object;

// Somebody who plays the real game through its buttons, as a finger would. Used by the robot and by tests.
class Player
{
public:
    explicit Player(Game& game) : game(game) {}

    // Lets the game run until something holds; false when it doesn't within the given game time.
    bool waitFor(const std::function<bool()>& holds, float atMost = 20);
    void wait(float seconds);

    // Touches the shown button of this name; false when there is none.
    bool tap(std::string_view name);

    // From wherever the game is to a lobby whose run can be started. A new player first learns in the
    // tutorial.
    bool reachLobby();
    bool startRun(); // from the lobby or the result
    void closePopups();

    void press(bool turn);
    void pressRight();
    void pressWrong();
    // Climbs until this many stairs are done; false when the run ended before.
    bool climb(int stairs, float hold);
    bool finishRun(bool revive = false); // to the result screen

private:
    Object* shown(std::string_view name) const;
    Game& game;
};
