#pragma once
#include "game/core/records/player_info.h"
#include "game/stage/PlayerMove.h"

#include <optional>
#include <string>
#include <string_view>

// What the players of a room tell one another: flat JSON objects.
namespace online {

enum class GPGS_DATA_TYPE {
    CHECK_ENEMY_IN,
    CHECK_ENEMY_IN_COMPLETE,
    SEND_MY_DATA,
    SEND_MY_DATA_COMPLETE,
    CHECK_READY,
    CHECK_READY_COMPLETE,
    PLAY_DATA,
    REQUEST_REMATCH,
    REQUEST_REMATCH_COMPLETE,
    RESTART_GAME,
    RESTART_GAME_COMPLETE,
    LEAVE_ROOM,
    SEND_EMOTICON
};

// How far a player has come.
struct PlayData
{
    CONTINUE_TYPE state = CONTINUE_TYPE::CONTINUE;
    int stairs = 0;
    float time = 0;
    int damage = 0;
};

// What a player of the random character races with.
struct DrawnCharacter
{
    int charID = -1, skinIndex = 0;
};

struct PeerMessage
{
    GPGS_DATA_TYPE type{};
    PlayerInfo profile;                  // SEND_MY_DATA
    PlayData play;                       // PLAY_DATA
    std::optional<DrawnCharacter> drawn; // REQUEST_REMATCH and the two of a restart
    EMOTICON_ID emoticon{};              // SEND_EMOTICON
};

std::string writeMessage(const PeerMessage& message);
// Nothing for a text that is no message. Skins, titles, parts and emoticons that this game lacks are
// replaced; a character that it lacks is kept, and shown as a placeholder.
std::optional<PeerMessage> readMessage(std::string_view text);

}
