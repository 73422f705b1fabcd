#include "game/events/ghost_hunt/Ghost.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/screens/episodes/hub_parts.h"
#include "game/visuals/sounds.h"

namespace ghost_hunt {
namespace {

constexpr const char* ghostTitles[][2] = {
    {"꼬마 종지기", "The Little Bell Keeper"},
    {"차가운 등불", "The Cold Lantern"},
    {"먹물 귀신", "The Ink Blot"},
    {"홀린 늑대", "The Spellbound Wolf"},
    {"웃는 탈", "The Grinning Mask"},
    {"길 막는 삿갓", "The Hat in the Road"},
    {"지친 길잡이", "The Weary Guide"},
    {"밤의 인형술사", "The Night Puppeteer"},
};

}

std::string picture(std::string_view name) { return "ui_event_shinbi2023_" + std::string(name); }

void soundCilp(std::string_view name)
{
    playSound("event/eventshinbi2023/sound_shinbi2023_" + std::string(name));
}

void Ghost::initGhost(SHINBI_MONSTER monsterID)
{
    clips = picture("battle_monster_").append(enumName(monsterID)) + "_";
    player = clipSprite(Layout(*this), clips + "idle", {});
}

void Ghost::act(std::string_view action)
{
    player->play(clips + std::string(action), {this, [this] { player->play(clips + "idle"); }});
}

Ghost& ghostFigure(const Layout& ui, SHINBI_MONSTER monsterID, Vec2 feet)
{
    Ghost& ghost = ui.group("ghost", feet).root().add<Ghost>();
    ghost.initGhost(monsterID);
    return ghost;
}

void ghostTitle(const Layout& ui, SHINBI_MONSTER monsterID, Vec2 at)
{
    const auto& [korean, english] = ghostTitles[number(monsterID)];
    ui.sprite(picture("battle_title"), at);
    ui.label(text(korean, english), at, within({.size = 32, .color = Type::ink}, {320, 44}));
}

void flash(const Layout& ui, std::string_view name, Vec2 at) { showEffect(ui, picture(name), at); }

}
