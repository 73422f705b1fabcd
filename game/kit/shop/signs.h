#pragma once
#include "engine/layout.h"
#include "game/core/ids/missions.h"

#include <string_view>

// What shops put beside their goods.

enum class SALE_PERCENT { SALE_20, SALE_40, SALE_60 };

// The red badge of a sale.
class SaleAnimationManager : public Component
{
public:
    void runSaleAnimation(SALE_PERCENT percent);
    void runEventSaleAnimation(int percent);

private:
    std::string _aniName;
};
// With its percentage. It moves for 20, 40 and 60; that of an event always does.
SaleAnimationManager& saleBadge(const Layout& ui, Vec2 at, int percent, bool isEvent = false);

// A price that no longer holds, struck through.
void formerPrice(const Layout& ui, Vec2 at, int price);

// The event that something is left from, 400 × 100 units. While the last Chuseok lasts, its goods say so.
void eventPanel(const Layout& ui, Vec2 at, EVENT_NAME_ID event);

// What is special about an item, as a strip of 600 × 84 units with a picture at its left.
Layout specialPanel(const Layout& ui, Vec2 at, std::string_view picture, std::string_view words);

// A balance that is too low blinks red with its highlight, and no touch is taken until that is over.
class NeedBlink : public Component
{
public:
    void blink(float fTime, Label& balance, Object& coinOn);
    void hidden() override;

private:
    Routine NeedCoinAction(float fTime);
    void restore();

    Ref<Label> label;
    Ref<Object> highlight;
    bool isBlinking = false;
};
