#include "game/modes/drafts/TrainingPopupManager.h"

#include "game/kit/look.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace drafts {
namespace {

constexpr int cellCount = 8;
constexpr float cellPitch = 130, listLength = cellCount * cellPitch;
constexpr Vec2 listView{590, 560};

void initTrainingPopupCell(const Layout& cell, int index)
{
    cell.sprite(Kit::windowCell, {}, {580, 122});
    cell.sprite("ui_challenge_badge" + std::to_string(index + 1), {-226, 2});
    cell.label(text("아직 잠겨 있어요", "Still locked"), {0, 24},
               within(Type::words, {330, 40}, Align::Left));
    progressBar(cell, {0, -24}, 330, 0);
    cell.sprite(Kit::buttonGrey, {226, 0}, {96, 90});
    cell.sprite(Kit::lock, {226, 6});
}

}

void TrainingPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {670, 1120}, text("도전 과제", "Challenges"));
    clipSprite(window, "ui_challenge_yard", {0, 350});
    window.label(text("과제를 달성하고 보상을 받으세요!", "Meet challenges to earn rewards!"), {0, 200},
                 within(Type::words, {580, 44}));
    const Layout below = window.group("challenges", {0, -140});
    const Layout list = below.scroll(scrollView, {-8, 30}, listView);
    for (int index = 0; index < cellCount; ++index)
        initTrainingPopupCell(list.group("cell", {0, -(static_cast<float>(index) + 0.5f) * cellPitch}),
                              index);
    scrollView->setLength(listLength);
    below.plate(rgb(0xd8bc98), {310, 30}, {6, 520});
    scrollBar = below.group("scrollBar").root();
    Layout(*this, *scrollBar).sprite(Kit::dotOn, {});

    progressBar(window, {-50, -462}, 480, 0, "0 / " + std::to_string(cellCount));
    window.sprite(Kit::gift, {250, -462}).object().scale = {1.5f, 1.5f};
}

void TrainingPopupManager::frame()
{
    const float scrolled = std::clamp(scrollView->offset() / (listLength - listView.y), 0.0f, 1.0f);
    scrollBar->position = {310, 290 - 520 * scrolled};
}

}
