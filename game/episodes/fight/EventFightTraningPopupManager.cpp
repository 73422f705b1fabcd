#include "game/episodes/fight/EventFightTraningPopupManager.h"

#include "game/episodes/fight/ladder.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace fight {
namespace {

struct EventFightTraningRewardInfo
{
    std::optional<MONEY_TYPE> money; // unset: health
    int rewardCount, price;
};
constexpr EventFightTraningRewardInfo offers[] = {
    {MONEY_TYPE::GOLD, 500, 5}, {MONEY_TYPE::GEM, 50, 10}, {MONEY_TYPE::CRYSTAL, 20, 15}, {{}, 1, 10}};

}

void EventFightTraningPopupManager::layout(Layout& ui)
{
    const Layout window =
        titledWindow(ui, {600, 900}, text("트레이닝", "Training"), {.band = Kit::titleBandRed});
    currencyBar(window, {107, 340}, {fists});
    for (const EventFightTraningRewardInfo& offer : offers) {
        const std::size_t index = _cellList.size();
        Button& cell =
            window.button(Kit::windowCell, gridCell(static_cast<int>(index), 2, {250, 260}, {0, 165}),
                          [this, index] { onSelectCell(index); },
                          {.size = {236, 246}, .name = "offer" + std::to_string(index)});
        _cellList.emplace_back(*cell.get<Sprite>());
        const Layout face(*this, cell.object());
        face.sprite(offer.money ? heapPicture(Reward::money(*offer.money, 1), 2)
                                : "ui_fight_training_button_hp",
                    {0, 48});
        face.label("+" + std::to_string(offer.rewardCount), {0, -25}, Type::number);
        amount(face, fists.icon(), offer.price, {0, -80}, Type::heading);
    }
    window.label(text("트레이닝은 아직 준비 중이에요.", "Training isn't open yet."), {0, -258}, Type::words);
    window
        .button(Kit::buttonGreen, {0, -345}, [] {},
                {.size = {300, 100}, .caption = text("교환", "Exchange"), .name = "exchange"})
        .setUsable(false);
}

void EventFightTraningPopupManager::onSelectCell(std::size_t index)
{
    for (std::size_t cell = 0; cell < _cellList.size(); ++cell)
        _cellList[cell]->setSprite(cell == index ? Kit::windowCellOn : Kit::windowCell);
}

}
