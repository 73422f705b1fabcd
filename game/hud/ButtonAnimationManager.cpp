#include "game/hud/ButtonAnimationManager.h"

#include "engine/assets.h"
#include "engine/clip_player.h"
#include "engine/visuals.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/core/records/goods.h"
#include "game/profile/UserData.h"

bool ButtonAnimationManager::hasOwnButtons(CHAR_SPECIAL_TYPE type)
{
    return type == CHAR_SPECIAL_TYPE::BUTTON || type == CHAR_SPECIAL_TYPE::TRANSFORM ||
           type == CHAR_SPECIAL_TYPE::FULLEFFECT;
}

const char* ButtonAnimationManager::role() const
{
    return (buttonType == ButtonType::TURN) != user().bSwap ? "_turn" : "_up";
}

void ButtonAnimationManager::initButton()
{
    const CharacterAniInfo& character = hub().CharacterPath.at(hub().SelectCharacter);
    initButton(character.look(character.selectedSkinIndex).charName, character.specialType);
}

void ButtonAnimationManager::initButton(std::string_view name, CHAR_SPECIAL_TYPE type)
{
    const std::string plain = buttonType == ButtonType::TURN ? "ui_button_turn" : "ui_button_up";
    const std::string prefix = hasOwnButtons(type) ? "ui_button_" + std::string(name) + role() + "_0" : plain;
    setFrames({prefix + "1", prefix + "4", prefix + "3", prefix + "2"});
}

// They are painted now, not at the first press.
void ButtonAnimationManager::setFrames(std::vector<std::string> frames)
{
    _aniList = std::move(frames);
    _buttonAniTime = 0;
    _isTouchButton = false;
    for (const std::string& picture : _aniList) world().assets().prepare(picture);
    get<Sprite>()->setSprite(_aniList.front());
}

void ButtonAnimationManager::frame()
{
    constexpr float _aniTime = 0.05f;
    if (_aniList.empty()) return;
    const float _maxAniTime = _aniTime * static_cast<float>(_aniList.size());
    _buttonAniTime = _isTouchButton ? _maxAniTime : std::max(0.0f, _buttonAniTime - world().time.delta);
    const auto index = std::min(static_cast<std::size_t>(_buttonAniTime / _aniTime), _aniList.size() - 1);
    Sprite& sprite = *get<Sprite>();
    if (sprite.spriteName() != _aniList[index]) sprite.setSprite(_aniList[index]);
}

void ButtonSkinAnimationManager::initButtonSkin(BUTTON_SKIN_ID buttonSkinID)
{
    if (buttonSkinID == BUTTON_SKIN_ID::DEFAULT) return setFrames({std::string("ui_button") + role()});
    const std::string prefix = "ui_button_skin_" + hub().ButtonSkinPath.at(buttonSkinID).name + role() + "_0";
    setFrames({prefix + "1", prefix + "2", prefix + "3", prefix + "4"});
}

void ButtonEffectManager::runButtonEffect()
{
    object().setActive(true);
    ClipPlayer& buttonEffect = get<ClipPlayer>() ? *get<ClipPlayer>() : object().add<ClipPlayer>();
    buttonEffect.play("button_effect_wood", {this, [this] { hideButtonEffect(); }});
}
