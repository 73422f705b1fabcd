#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"

// The record bar at the top of the shops, 640 × 130 units: the best of a mode and all stairs climbed, or the
// mode's own panel; in the infinite mode beside them the best of one character with its medal.
class ScoreHeader : public Component
{
public:
    void _updateShopScore(MODE_ID mode); // once; it starts with the best of the selected character
    void _updateShopBestPanel(bool isUnlock, CHAR_ID charID);

private:
    void showCharacterBest(CHAR_ID charID);

    Ref<Object> scores, shopBestPanel;
};

// Three faces and a score, 520 × 130 units: what stands for the record in the team mode.
class ShopTeamModeUIManager : public Component
{
public:
    void initTeamModeUI(int score, bool isBest, bool isResult);

private:
    Ref<Object> team;
};
