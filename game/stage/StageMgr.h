#pragma once
#include "engine/object.h"
#include "game/kit/stair_items.h"
#include "game/stage/MemoryPool.h"
#include "game/stage/StageBlock.h"

#include <string>

class Sprite;
class TimeFinishManager;
enum class BLOCK_TYPE;
enum class BONUS_TYPE : std::int32_t;

// Runs that are built as they are written, not drawn.
struct AuthoredRuns
{
    std::vector<int> runs;
    int next = 0;
    bool lastWentLeft = false;
};

// What lies on the stairs and hasn't been taken yet.
struct PlacedItem
{
    const StairItemRow* row = nullptr;
    int kind = 0;
    int count = 0; // number of its stair plus one
    Ref<MemoryPoolObject> object;
};

// The staircase of the current run. It grows while the climber comes near its top, lets go of what lies far
// below, and ends where the mode says.
class StageMgr : public Component
{
public:
    void created() override;

    // --- stage/staircase.cpp
    void initStage();   // builds anew for the current selection
    void removeStage(); // frees what is kept for reuse
    void NextBlock();
    void extendFor(int number); // builds on when somebody on this block comes near the top
    const std::vector<BlockInfo>& listStageBlock() const { return _stageBlock.listBlockInfo; }
    bool isBuilt(int number) const { return number >= 0 && number < std::ssize(listStageBlock()); }
    BlockInfo& block(int number);          // a built one; its picture is gone once it lies far below
    Vec2 positionOf(int number) const;     // of a built block
    int lastBlock() const { return last; } // number of the goal; below 0: there is none
    // Somebody or something in the world that goes with this staircase.
    Object& addActor(std::string_view name, int order);
    void setIsActive(int number, bool isActive);

    // --- stage/block_looks.cpp
    void playBlockSkinAnimation(int rizudoCount);

    // --- stage/items.cpp
    bool isUpToDate() const; // false: another event's things should lie here, or none since it was won
    void getCoin();          // picks up what lies on the new block
    // Turns the next stairs into golden or gem stairs, those that aren't built yet as well.
    void makeGoldRizudo(int count, BLOCK_TYPE type);
    const std::vector<PlacedItem>& placedItems() const { return placed; }
    // Puts one of a family on a block, outside the draw; false when that isn't built, or `atMost` lie about.
    bool putItem(const StairItemRow& row, int kind, int number);
    void removeItems(const StairItemRow& row);    // they go as if taken, but pay nothing
    void redrawItems(const StairItemRow& row);    // the names of their clips have changed
    int lastDraw() const { return _randomRange; } // 0…999, of the newest block that could carry something
    void playEffect(std::string_view clip, Vec2 place, Vec2 scale = {1, 1});

    // --- stage/markers.cpp
    void kickBestObject(bool toRight);         // the climber has reached the old record
    void dropBestObject();                     // marks where the run ends
    void dropOnto(Object& marker, int number); // from a little above, into a puff of dust
    TimeFinishManager* finish() const { return _finishObject.get(); } // once the last block carries one
    void hideBestObject();
    void playReviveEffect();

    Vec2 blockSize;
    int nextHeightCount = 0; // number of the next run's first block
    std::string blockName = "Staircase_main";

    // Bonus letters and golden pigs become likelier every so many stairs, more slowly after each one taken.
    int increaseBonusCount = 40, increaseGoldPigItemCount = 40;
    std::vector<BONUS_TYPE> lettersToPlace; // neither owned nor placed in this run

private:
    void CreateStage();
    bool buildRun(int length, bool isLeft); // false: the staircase ends here
    BlockManager* _createBlock(int index, bool isLeft);
    void removeBlock();

    void chooseBlockSkin();
    void _updateBlockName();

    void initItems();
    void _createCoin(Vec2 place, bool isLeft);
    void placeItem(const StairItemRow& row, int kind, int count);
    bool hasRoomFor(const StairItemRow& row) const;
    void sendOff(const PlacedItem& item);
    void turnToGold(int number);
    void releasePassedItems();

    void initMarkers();
    void _createTimeFinish(Vec2 place); // the goal stands on the mode's last block
    void markBestScore(int number, Vec2 place);
    void showMarker(Sprite& marker, std::string_view picture, Vec2 place);
    Routine KickBestObjectAnimation(bool toRight);
    Routine DropBestObjectAnimation(Ref<Object> marker, Vec2 target);

    StageBlock _stageBlock;
    AuthoredRuns authored;
    float nextWidthSize = 0; // where the next run begins
    int _rizudoCount = 0;    // number of the next block
    int last = -1;
    int _randomRange = 0;
    int lowestBlock = 0; // the lowest one that still has a picture
    bool _isBlockSkin = false;
    std::string _blockSkinAniName;

    Ref<Object> things; // everything that is drawn over the blocks
    MemoryPoolManager pool;
    std::vector<const StairItemRow*> families; // that this staircase may carry
    std::span<const StairItemRow> eventItems;  // those among them that an event asks for
    std::vector<PlacedItem> placed;
    int askedCount = 0;           // the last stair that could carry something
    int _makeGoldRizudoCount = 0; // golden stairs still to be made
    BLOCK_TYPE goldType{};
    Ref<Sprite> _bestObject, _dropObject;
    Ref<TimeFinishManager> _finishObject;
    std::vector<Ref<Object>> actors;
    Running kick, drop;
};
