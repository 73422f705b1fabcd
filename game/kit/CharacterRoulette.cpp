#include "game/kit/CharacterRoulette.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/showcase.h"
#include "game/localisation/text.h"
#include "game/visuals/sounds.h"

void CharacterRoulette::initRoulette(std::string_view title, const std::vector<CHAR_ID>& characters,
                                     std::function<void(CHAR_ID)> chosen)
{
    store = std::move(chosen);
    const int count = static_cast<int>(characters.size());
    const float height = count > 2 ? 900 : 580, firstRow = height / 2 - 230;
    const Layout window =
        titledWindow(Layout(*this), {640, height}, title, {.band = Kit::titleBandPurple, .closes = false});
    // An odd one stands alone at the top.
    for (int index = 0; index < count; ++index) {
        const int slot = index + count % 2;
        Vec2 at = gridCell(slot, 2, {286, 320}, {0, firstRow});
        if (count % 2 == 1 && index == 0) at.x = 0;
        layoutCell(window.group("cell" + std::to_string(index), at),
                   characters[static_cast<std::size_t>(index)]);
    }
    window.button(stopButton, Kit::buttonRed, {0, 105 - height / 2}, [this] { onSelectStopButton(); },
                  {.size = {320, 110},
                   .caption = text("멈춤", "STOP"),
                   .captionSize = 42,
                   .name = "stop",
                   .main = true});

    if (_activeCharacterList.empty()) return Popup::onSelectClose();
    spins = _activeCharacterList.size() > 1;
    if (spins) return;
    stopButton->setUsable(false);
    run(&CharacterRoulette::blink);
}

void CharacterRoulette::layoutCell(const Layout& cell, CHAR_ID charID)
{
    constexpr Vec2 size{272, 304}, lightAt{0, 25}, light{246, 228};
    const bool isOwned = hub().getIsUnlockCharacter(charID);
    cell.sprite(isOwned ? Kit::windowCellOff : Kit::windowCell, {}, size);
    showcase(cell, lightAt, light, isOwned ? "grey" : "blue");
    if (!isOwned) {
        Sprite& select = cell.sprite(Kit::windowCellOn, {}, size);
        showcase(Layout(*this, select.object()), lightAt, light, "orange");
        select.object().name = "select";
        select.object().setActive(false);
        _activeCharacterList.push_back({charID, select});
    }
    characterFigure(cell, charID, 0, {0, -78}, 1.4f);
    cell.label(hub().CharacterPath.at(charID).aniName.getNameText(), {0, -114},
               within(Type::words, {240, 38}));
    if (!isOwned) return;
    cell.sprite(Kit::checkOn, {96, 112}).object().name = "complete";
}

void CharacterRoulette::onSelectStopButton()
{
    _isStartSlow = true;
    stopButton->setUsable(false);
}

void CharacterRoulette::frame()
{
    if (spins) spin(world().time.delta);
}

// Once stopped, it gets a tenth of a second slower twice a second, and stands the sixth time.
void CharacterRoulette::spin(float passed)
{
    if (_nowTime >= 0.1f * static_cast<float>(slowings + 1)) {
        _nowTime = 0;
        light(false);
        _selectCharacterIndex = (_selectCharacterIndex + 1) % _activeCharacterList.size();
        light(true);
        playSound("sound_count");
    }
    _nowTime += passed;
    if (!_isStartSlow) return;
    _slowNowTime += passed;
    if (_slowNowTime < 0.5f) return;
    _slowNowTime = 0;
    if (++slowings < 6) return;
    spins = false;
    run(&CharacterRoulette::blink);
}

void CharacterRoulette::light(bool isOn)
{
    _activeCharacterList[_selectCharacterIndex].select->object().setActive(isOn);
}

Routine CharacterRoulette::blink()
{
    light(false);
    playSound("sound_bonus");
    for (int toggles = 0; toggles < 6; ++toggles) {
        co_await seconds(0.5f);
        light(toggles % 2 == 0);
    }
    light(true);
    store(_activeCharacterList[_selectCharacterIndex].charID);
    Popup::onSelectClose();
}
