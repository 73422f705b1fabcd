#pragma once
#include "game/core/singleton.h"

#include <memory>
#include <optional>
#include <string>

class Preferences;
struct Board;

// The store's games services as this machine plays them: an account with boards, achievements and saved
// games, all in files (platform/account.h). Every answer comes in a later frame. With the setting
// "sign_in" at 0, signing in fails.
class GamesServices : public Singleton<GamesServices>
{
public:
    struct User
    {
        std::string name, id;
    };
    void signIn(Callback<std::optional<User>> completed);

    void reportScore(const Board& board, int score); // the board keeps the best one
    std::optional<int> bestScore(const Board& board);
    void unlockAchievement(const std::string& id);
    bool isUnlocked(const std::string& id);
    void showBoards();
    void showAchievements();

    // A saved game is known by its name; one that was never written is empty.
    void openSavedGame(const std::string& name, Callback<bool> opened);
    void commitSavedGame(const std::string& name, std::string bytes, Callback<bool> written);
    void readSavedGame(const std::string& name, Callback<std::optional<std::string>> read);

    void lateFrame() override; // writes what this frame has reported

private:
    Preferences& records();
    template <class... A> void answerLater(Callback<A...> callback, std::type_identity_t<A>... arguments)
    {
        afterReal(0.3f, {this, [=] { callback.answer(arguments...); }});
    }

    std::shared_ptr<Preferences> openRecords;
};
