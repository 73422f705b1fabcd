#include "game/events/chuseok2020/EventChuseok2020PigManager.h"

#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace chuseok2020 {
namespace {

const char* kindOf(const Good& good)
{
    constexpr const char* names[][2] = {{"젬", "Gems"},    {"크리스탈", "Crystals"}, {"실타래", "Skeins"},
                                        {"펫", "Pet"},     {"머리", "Hair"},         {"옷", "Top"},
                                        {"신발", "Shoes"}, {"날개", "Wings"},        {"얼굴", "Face"}};
    const auto& name = names[number(good.rewardType)];
    return text(name[0], name[1]);
}

}

void EventChuseok2020PigManager::layout(Layout& ui)
{
    goods = hub().getChuseok2020RewardList();
    ui.sprite("ui_event_chuseok2020_stall", {0, 218});
    clipSprite(ui, "ui_event_chuseok2020_pig", {-180, 214});
    ui.sprite(Kit::windowCell, {110, 226}, {350, 140});
    cells = scrollGrid(ui, {0, -148}, {.view = {618, 480}, .spacing = {196, 210}, .columns = 3},
                       static_cast<int>(goods.size()),
                       [this](const Layout& cell, int index) { buildCell(cell, index); });
    ui.button(
        exchangeButton, Kit::buttonYellow, {0, -460}, [this] { onSelectExchange(); },
        {.size = {400, 108}, .caption = text("교환하기", "Exchange"), .captionSize = 38, .name = "exchange"});
    selectCell(std::nullopt);
}

void EventChuseok2020PigManager::buildCell(const Layout& cell, int index)
{
    const Good& good = goods[index];
    const bool isComplete = isSoldOut(good);
    Button& button = cell.button(isComplete          ? Kit::windowCellOff
                                 : selected == index ? Kit::windowCellOn
                                                     : Kit::windowCell,
                                 {}, [this, index] { selectCell(index); },
                                 {.size = {188, 202}, .name = "good" + std::to_string(index)});
    const Layout face(*this, button.object());
    face.label(kindOf(good), {0, -72}, within({.size = 26, .color = Type::ink}, {160, 34}));
    if (const std::optional<int> stock = stockOf(good)) {
        fittedSprite(face, rewardPicture(rewardOf(good)), {0, 18}, {72, 72});
        face.label("x" + std::to_string(good.count), {0, -36}, Type::onPicture);
        face.label(replaced(text("남은 수량 *", "* left"), '*', std::to_string(*stock)), {0, 74},
                   within(Type::small, {160, 30}));
    } else {
        const float side =
            rewardOf(good).type == MYSTERY_ITEM_TYPE::PET ? 160 : 116; // a pet has a wide margin
        fittedSprite(face, rewardPicture(rewardOf(good)), {0, 20}, {side, side});
    }
    if (isComplete) face.sprite(Kit::checkOn, {60, 24}, {52, 52});
}

// A row that is sold out can't be chosen, and leaves nothing chosen.
void EventChuseok2020PigManager::selectCell(std::optional<int> index)
{
    selected = index && !isSoldOut(goods[*index]) ? index : std::nullopt;
    cells->refresh();
    exchangeButton->setUsable(selected && canBuy(goods[*selected]));

    const Layout ui = renewedGroup(Layout(*this), speech, "speech", {110, 228});
    if (selected) {
        ui.label(text("그건 이만큼이다꿀!", "Oink! That will be"), {0, 30}, within(Type::words, {310, 40}));
        amount(ui, riceCakes.icon(), goods[*selected].price, {0, -24}, Type::heading);
        return;
    }
    ui.label(hub().getIsCompleteRewardEventChuseok2020()
                 ? text("다 팔렸다꿀!\n고맙다꿀!", "All sold out!\nThank you, oink!")
                 : text("송편을 주면\n보물과 바꿔 주겠다꿀!", "I trade treasures\nfor rice cakes. Oink!"),
             {}, within(Type::words, {310, 100}));
}

void EventChuseok2020PigManager::onSelectExchange()
{
    if (selected && exchange(goods[*selected])) selectCell(std::nullopt);
}

}
