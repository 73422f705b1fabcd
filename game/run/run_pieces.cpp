#include "game/run/run_pieces.h"

#include "game/core/GameData.h"
#include "game/kit/borrowed_selection.h"
#include "game/run/GameMgr.h"
#include "game/stage/StageMgr.h"

namespace {
RunRules piecesRules;
bool arePiecesShown = false;

void layOutItems(std::span<const StairItemRow> items)
{
    constexpr int apart = 2;
    int stair = 0;
    for (const StairItemRow& row : items)
        for (int kind = 0; kind < std::ssize(row.kinds); ++kind) {
            stair += apart;
            hub().GameManager->stageManager->putItem(row, kind, stair);
        }
}
}

void showRunPieces(const RunPieces& pieces)
{
    piecesRules = pieces.rules;
    piecesRules.mode = MODE_ID::EVENT_MODE;
    piecesRules.commonItems = piecesRules.buffs = false;
    arePiecesShown = true;

    BorrowedSelection& selection = *BorrowedSelection::Instance();
    selection.borrowPlace(MODE_ID::EVENT_MODE, pieces.map.value_or(hub().SelectMap));
    if (pieces.character) selection.borrowCharacter(*pieces.character);
    hub().GameManager->initGameManager();
    hub().GameManager->onReadyGamePlay();
    layOutItems(pieces.items);
}

const RunRules& withRunPieces(const RunRules& chosen)
{
    if (chosen.mode != MODE_ID::EVENT_MODE) forgetRunPieces();
    if (!arePiecesShown) return chosen;
    if (!piecesRules.result.show) piecesRules.result = chosen.result;
    return piecesRules;
}

void forgetRunPieces() { arePiecesShown = false; }
