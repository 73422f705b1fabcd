/*
 * Chooses background music from a table of conditions and passes sounds on to the audio engine
 * when the player's settings allow it. playBGM() and continueBGM() share playFitting(), which
 * takes the first row that fits and compares its type with hub().bgmType, the record of what was
 * chosen last. That record decides whether a tune starts afresh or goes on, so stopBGM() resets it
 * too. Sounds and loops bypass the table and depend on a setting of their own.
 */
#include "engine/audio.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/visuals/sounds.h"

#include <algorithm>

namespace {
// A piece of music and where it is played. Modes and episodes come before the maps: they keep their music on
// any map.
struct MusicRow
{
    BGM_TYPE type;
    std::string_view piece;
    // An empty condition fits everything; those that are set must all hold at once.
    std::optional<EPISODE_ID> episode{};
    std::optional<MODE_ID> mode{};
    std::optional<SET_COLLECTION_ID> set{};
    std::optional<MAP_ID> map{};
    bool arcade = false; // only during the arcade game of an event
};

// The first fitting row wins, so a special row must stand before a general one. Adventure mode on
// MAP_MAGIC finds the magic row, while on MAP_CHINA it reaches the STOP row before the row for
// China. The last row has no condition and must stay, since it guarantees a match.
constexpr MusicRow music[] = {
    {BGM_TYPE::EPISODE_DANCINGKING, "eventdancingking/sound_event_dance", EPISODE_ID::DANCINGKING},
    {BGM_TYPE::EPISODE_ZOMBIE, "eventzombie/sound_event_zombiecity", EPISODE_ID::ZOMBIE},
    {BGM_TYPE::EPISODE_FIGHT, "eventfight/sound_fight", EPISODE_ID::FIGHT},
    {BGM_TYPE::EPISODE_GHOSTHOUSE, "eventghosthouse/sound_ghosthouse", EPISODE_ID::GHOSTHOUSE},
    {BGM_TYPE::HARD, "hard_bgm", {}, MODE_ID::HARD},
    {BGM_TYPE::EPISODE_STARWAR, "collapsedcity_bgm", EPISODE_ID::STARWAR},
    {BGM_TYPE::PIRATE, "pirate_bgm", {}, MODE_ID::SETCOLLECTION_MODE, SET_COLLECTION_ID::pirate},
    {BGM_TYPE::COOKING, "cooking_bgm", {}, MODE_ID::SETCOLLECTION_MODE, SET_COLLECTION_ID::cooking},
    {BGM_TYPE::EVENT, "pumpkinvillage_bgm", {}, MODE_ID::EVENT_MODE},
    {BGM_TYPE::EVENT_SHINBI2023, "ghostvillage_bgm", {}, MODE_ID::EVENT_SHINBI2023},
    {BGM_TYPE::NEWSCHOOL2022, "event/eventschool2022/sound_school2022_bgm", {}, MODE_ID::EVENT_NEWSCHOOL},
    {BGM_TYPE::DARKFOREST, "darkforest_bgm", {}, MODE_ID::ADVENTURE_MODE, {}, MAP_ID::MAP_DARKFOREST},
    {BGM_TYPE::MAGIC, "magic_bgm", {}, MODE_ID::ADVENTURE_MODE, {}, MAP_ID::MAP_MAGIC},
    {BGM_TYPE::STOP, "", {}, MODE_ID::ADVENTURE_MODE}, // what plays goes on
    {BGM_TYPE::EVENT_HIDDENCATCH,
     "event/eventhiddencatch2022/sound_hiddencatch_bgm",
     {},
     MODE_ID::EVENT_HIDDENCATCH},
    {BGM_TYPE::TREASUREISLAND,
     "event/eventgoogle2023/sound_google2023_battle_bgm",
     {},
     MODE_ID::EVENT_GOOGLE2023,
     {},
     {},
     true},
    {BGM_TYPE::TREASUREISLAND, "treasureisland_bgm", {}, MODE_ID::EVENT_GOOGLE2023},
    {BGM_TYPE::CHINA, "china_bgm", {}, {}, {}, MAP_ID::MAP_CHINA},
    {BGM_TYPE::WINTER, "winter_bgm", {}, {}, {}, MAP_ID::MAP_WINTER},
    {BGM_TYPE::KOREA, "korea_bgm", {}, {}, {}, MAP_ID::MAP_KOREA},
    {BGM_TYPE::FRANCE, "france_bgm", {}, {}, {}, MAP_ID::MAP_FRANCE},
    {BGM_TYPE::USA, "usa_bgm", {}, {}, {}, MAP_ID::MAP_USA},
    {BGM_TYPE::STONEAGE, "stoneage_bgm", {}, {}, {}, MAP_ID::MAP_STONEAGE},
    {BGM_TYPE::FOLKPAINTING, "folkpainting_bgm", {}, {}, {}, MAP_ID::MAP_FOLKPAINTING},
    {BGM_TYPE::PIRATE, "pirate_bgm", {}, {}, {}, MAP_ID::MAP_PIRATE},
    {BGM_TYPE::COOKING, "cooking_bgm", {}, {}, {}, MAP_ID::MAP_COOKING},
    {BGM_TYPE::SNOWVILLAGE, "snowvillage_bgm", {}, {}, {}, MAP_ID::MAP_SNOWVILLAGE},
    {BGM_TYPE::SECRETGARDEN, "secretgarden_bgm", {}, {}, {}, MAP_ID::MAP_SECRETGARDEN},
    {BGM_TYPE::DREAMLAND, "dreamland_bgm", {}, {}, {}, MAP_ID::MAP_DREAMLAND},
    {BGM_TYPE::DARKFOREST, "darkforest_bgm", {}, {}, {}, MAP_ID::MAP_DARKFOREST},
    {BGM_TYPE::MAGIC, "magic_bgm", {}, {}, {}, MAP_ID::MAP_MAGIC},
    {BGM_TYPE::SEABED, "seabed_bgm", {}, {}, {}, MAP_ID::MAP_SEABED},
    {BGM_TYPE::GHOSTVILLAGE, "ghostvillage_bgm", {}, {}, {}, MAP_ID::MAP_GHOSTVILLAGE},
    {BGM_TYPE::TREASUREISLAND, "treasureisland_bgm", {}, {}, {}, MAP_ID::MAP_TREASUREISLAND},
    {BGM_TYPE::PUMPKINVILLAGE, "pumpkinvillage_bgm", {}, {}, {}, MAP_ID::MAP_PUMPKINVILLAGE},
    {BGM_TYPE::COLLAPSEDCITY, "collapsedcity_bgm", {}, {}, {}, MAP_ID::MAP_COLLAPSEDCITY},
    {BGM_TYPE::MAIN, "main_bgm"},
};

bool fits(const MusicRow& row)
{
    // The episode's identifier counts only while an episode is being played; otherwise a value
    // left in episodeID could choose the music.
    return (!row.episode || (hub().isInEpisode && hub().episodeID == *row.episode)) &&
           (!row.mode || hub().SelectMode == *row.mode) &&
           (!row.set || hub().selectSetCollectionID == *row.set) &&
           (!row.map || hub().SelectMap == *row.map) && (!row.arcade || hub().isGoogle2023ArcadeBgm);
}

// Only a climb has the full arrangement; every other screen has the same tune played quietly. What was
// started by its name goes on until another row fits.
void playFitting(bool mayRestart)
{
    if (!hub().Music) return;
    // The result is used without a test for the end, which holds only because the last row fits
    // everywhere.
    const MusicRow& row = *std::ranges::find_if(music, [](const MusicRow& row) { return fits(row); });
    // Leaving before the type is recorded keeps bgmType in step with the tune that is still
    // playing.
    if (row.type == BGM_TYPE::STOP) return;
    Audio& audio = World::current().audio();
    // The arcade piece and the ordinary one share a type, so the type can't tell that one has
    // replaced the other.
    const bool isArcadeTurn =
        row.type == BGM_TYPE::TREASUREISLAND && (row.mode || hub().isGoogle2023ArcadeBgm);
    // Stopping first lets the other piece start in spite of the equal type. continueBGM() skips
    // this, so a change of screens doesn't interrupt the tune.
    if (mayRestart && isArcadeTurn) audio.stopMusic();
    // The exchange stands first so that the new type is recorded in any case. An equal type counts
    // as going on only if something is really playing.
    const bool goesOn = std::exchange(hub().bgmType, row.type) == row.type && !audio.music().empty();
    // The type is the same but the piece isn't, as after playBGM(soundName), so the tune is left
    // alone. The prefix test accepts both "main_bgm" and "main_bgm_calm".
    if (goesOn && !audio.music().starts_with(row.piece)) return;
    const bool isClimbing = hub().UIScene == UI_SCENE::UI_GAMEING;
    // On the main row a climb asks for "main_bgm" and other screens for "main_bgm_calm"; goesOn
    // tells the engine whether this continues the current choice.
    audio.playMusic(std::string(row.piece) + (isClimbing ? "" : "_calm"), goesOn);
}
}

void playBGM() { playFitting(true); }
void continueBGM() { playFitting(false); }

void playBGM(std::string_view soundName)
{
    // The recorded type isn't changed, which is how playFitting() later recognises a piece that
    // was started by name.
    if (hub().Music) World::current().audio().playMusic(soundName);
}

void stopBGM()
{
    World::current().audio().stopMusic();
    // playFitting() never records STOP itself, so the next row it accepts counts as new and its
    // tune starts.
    hub().bgmType = BGM_TYPE::STOP;
}

void playSound(std::string_view soundName)
{
    if (hub().Sound) World::current().audio().play(soundName);
}

void playSound(SOUND_TYPE type)
{
    // Other types make no sound.
    if (type == SOUND_TYPE::COIN) playSound("sound_coin");
    if (type == SOUND_TYPE::BIG_COIN) playSound("sound_bigcoin");
    if (type == SOUND_TYPE::BONUS) playSound("sound_bonus");
}

// Doesn't ask for the sound setting, so a sound that is already running can be ended after the
// player has switched sounds off.
void stopSound(std::string_view soundName) { World::current().audio().stop(soundName); }

void playLoopAudioClip(std::string_view soundClip)
{
    if (hub().Sound) World::current().audio().playLoop(soundClip);
}

// An empty clip takes the place of the repeating one, which ends it whatever the setting is.
void stopLoopAudioClip() { World::current().audio().playLoop({}); }
