#include "game/visuals/FileNameMgr.h"
#include "tests/support/game_test.h"

namespace {
class SpriteNames : public GameTest
{};

TEST_F(SpriteNames, AnUnknownDungeonLevelHasAnEmptyBaseName)
{
    EXPECT_EQ(FileNameMgr::getDungeonLevel(DUNGEON_LEVEL::VERYHARD), "ui_dungeon_levelbutton_hell_en");
    for (const int level : {5, -1}) EXPECT_EQ(FileNameMgr::getDungeonLevel(DUNGEON_LEVEL{level}), "_en");
}
}
