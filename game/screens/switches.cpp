#include "game/screens/switches.h"

#include "engine/audio.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

void switchMusic(bool on)
{
    hub().Music = UserData::Instance()->bMusic = on;
    UserData::Instance()->store(SAVE_DATA::IS_ON_BGM);
    on ? playBGM() : stopBGM();
}

void switchSound(bool on)
{
    hub().Sound = UserData::Instance()->bSound = on;
    World::current().audio().setSoundOn(on);
    UserData::Instance()->store(SAVE_DATA::IS_ON_EFFECT);
}

void switchVibration(bool on)
{
    hub().Vibration = UserData::Instance()->bVibration = on;
    UserData::Instance()->store(SAVE_DATA::IS_ON_VIBRATOR);
}

void switchRows(const Layout& ui, Vec2 first, float width)
{
    const struct
    {
        std::string_view icon;
        const char* words;
        bool on;
        void (*changed)(bool);
        std::string_view name;
    } rows[] = {{Kit::musicOn, text("배경음악", "Music"), hub().Music, switchMusic, "music"},
                {Kit::soundOn, text("효과음", "Sound"), hub().Sound, switchSound, "sound"},
                {Kit::vibrationOn, text("진동", "Vibration"), hub().Vibration, switchVibration, "vibration"}};
    Vec2 at = first;
    for (const auto& row : rows) {
        const Layout end = listRow(ui, at, {width, switchRowHeight - 10}, row.icon, row.words);
        toggle(end, {-58, 0}, row.on, row.changed, row.name);
        at.y -= switchRowHeight;
    }
}
