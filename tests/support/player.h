#pragma once
#include "engine/input.h"
#include "game/game.h"

#include <filesystem>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

class Button;
class Object;

// Somebody who plays the real game through its buttons, as a finger would. Used by the robot and by tests.
// A name is that of an object; "cell3/buy" is the "buy" somewhere below a "cell3". Of several shown ones it
// means the one that lies on top.
class Player
{
public:
    explicit Player(Game& game) : game(game) {}

    // Lets the game run until something holds; false when it doesn't within the given game time.
    bool waitFor(const std::function<bool()>& holds, float atMost = 20);
    void wait(float seconds);

    // A finger comes down and lifts three frames later, as a quick one does.
    static constexpr float touchSeconds = 0.05f;
    void touchAt(Vec2 place);
    // Touches the shown, usable button of this name, after scrolling to it; false when there is none.
    bool tap(std::string_view name);
    void touch(const Button& button); // the same for one that is known
    // Waits until a finger can reach that button, touches it, and lets what it opens come to rest.
    bool open(std::string_view name, float atMost = 5);
    void pressKey(Key key); // and lets what it opens come to rest
    void back() { pressKey(Key::Escape); }
    bool type(std::string_view field, std::string_view words); // touches the field, types, and presses Enter
    bool takeReward(); // waits for a reward's popup and closes it; false when none comes

    Object* find(std::string_view name) const; // a shown one, or nothing
    bool isShown(std::string_view name) const { return find(name); }
    bool canTap(std::string_view name) const;        // usable, and nothing covers it
    bool shows(std::string_view words) const;        // some shown label contains them
    std::string textOf(std::string_view name) const; // of the labels at and below it, joined by spaces
    std::vector<Button*> buttonsInReach() const;
    bool savePicture(const std::filesystem::path& file) const; // of this frame, as PNG

    // Both wait for the test advert to come, and are false when none does.
    bool watchAdvert();
    bool skipAdvert();

    // From wherever the game is to a lobby without a popup. A new player first learns in the tutorial.
    bool reachLobby();
    bool startRun();                         // from the lobby or the result
    bool awaitRun();                         // whose button was just touched
    bool openEpisode(std::string_view name); // from the lobby, by the name of its EPISODE_ID
    // By the back key; what stays is answered by its buttons. False when one can't be got rid of.
    bool closePopups();
    void dismiss(int attempt); // one try at what lies in front; they differ as the count goes up

    void press(bool turn);
    void pressRight();
    void pressWrong();
    // Climbs until this many stairs are done; false when the run ended before.
    bool climb(int stairs, float hold = 0.1f);
    bool fallAt(int stairs);             // starts a run, climbs so far, and steps wrong
    bool finishRun(bool revive = false); // to the result screen

private:
    Button* usable(std::string_view name) const;
    Game& game;
};
