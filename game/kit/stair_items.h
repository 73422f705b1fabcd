#pragma once
#include "game/core/ids/modes.h"

#include "engine/vec2.h"

#include <optional>
#include <span>
#include <string>
#include <string_view>

class MemoryPoolObject;
class StageMgr;
struct RunRules;

// A stair that has just been built and may carry something.
struct NewStair
{
    Vec2 place;
    bool isLeft = false;
    int count = 0; // stairs built so far: its number plus one
    int since = 0; // the first count that could carry nothing until now, because its stair was a golden one
    int draw = 0;  // 0…999, the same for every family

    // Things that are due at a certain count come on the first stair from there on that can carry them.
    bool reaches(int dueCount) const { return since <= dueCount && dueCount <= count; }
};

// One look of a family: its clips are the name + "_turn" or "_get" + the number.
struct StairItemKind
{
    std::string_view name;
    std::string_view number;
    std::string_view sound = "sound_bonus"; // "sound_pick" for what lies on more than one stair in five
    Vec2 offset;                            // from the middle of its stair
    float scale = 1;
};

// A family of things that lie on the stairs until the climber reaches them.
struct StairItemRow
{
    static constexpr int nothing = -1;

    int order = 0; // the families are asked in this order, until one takes the new stair

    // Where, unless it is one of a run's own `items`: in one mode only; on the bonus map only; or wherever
    // the run's rules allow it.
    std::optional<MODE_ID> mode;
    bool bonusMap = false;
    bool RunRules::*allowed = nullptr; // unset: wherever anything common lies on the stairs

    // When: from this count on, at these draws, while fewer than `atMost` of the family lie there (0:
    // always).
    int from = 10;
    int firstDraw = 0, lastDraw = 999;
    int atMost = 0;
    int (*choose)(StageMgr& stage,
                  const NewStair& stair) = nullptr; // a kind or nothing; unset: the first kind

    std::span<const StairItemKind> kinds;
    bool isCoin = false;                      // a golden stair puts no second one beside it
    void (*ready)(StageMgr& stage) = nullptr; // a new staircase is built
    void (*reward)(StageMgr& stage, int kind) = nullptr;

    // Looks
    bool facesStairs = false; // mirrored where the staircase goes to the right
    // The name of a clip where it isn't made from the kind's; `state` is "_turn" or "_get".
    std::string (*clip)(int kind, std::string_view state) = nullptr;
    // How it goes once it has paid, instead of playing "_get" over the climber's head: see `kickAway`.
    void (*leave)(MemoryPoolObject& item, int kind) = nullptr;
};
