/*
 * Passes the player's relay settings on to the base class.
 */
#include "game/online/relay/GameRelay.h"

#include "engine/log.h"
#include "game/platform/settings.h"

namespace online {
// An empty user name becomes "player", while the other settings are handed on as they stand, even
// when empty. Whatever the relay reports goes to the log.
GameRelay::GameRelay()
    : NetworkRelay({.login = {.address = setting("relay_address"),
                              .user = setting("relay_user").empty() ? "player" : setting("relay_user"),
                              .password = setting("relay_password"),
                              .credentialsFile = setting("relay_credentials"),
                              .authorityFile = setting("relay_ca")},
                    .localFolder = setting("relay_folder"),
                    .report = [](const std::string& trouble) { logNote(trouble); }})
{}
}
