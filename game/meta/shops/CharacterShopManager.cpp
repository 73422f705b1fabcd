#include "game/meta/shops/CharacterShopManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/claims.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/kit/unlocks.h"
#include "game/localisation/text.h"
#include "game/platform/AnalyticsEventManager.h"
#include "game/profile/SaveData.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

namespace {
bool isListed(const GameData& hub, CHAR_ID charID, const CharacterAniInfo& character)
{
    const bool hasOwnScreen = charID == CHAR_ID::CHAR_CUSTOM || charID == CHAR_ID::CHAR_RANDOMCHARACTER;
    return !hasOwnScreen && !hub.getIsInvisibleCharacter(charID) &&
           (character.isActive || hub.getIsUnlockCharacter(charID));
}

// Nothing for somebody who isn't for sale.
std::optional<Price> priceOf(const CharacterAniInfo& character)
{
    using enum UNLOCK_TYPE;
    const auto within = [type = character.unlockType](UNLOCK_TYPE first, UNLOCK_TYPE last) {
        return type >= first && type <= last;
    };
    if (character.unlockType == GEM) return Price{MONEY_TYPE::GEM, character.price};
    if (character.unlockType == EVENT) return Price{MONEY_TYPE::CRYSTAL, character.price};
    const bool isForCoins = within(PET, MAP) || within(GOLD, GOLD) || within(WEEKLY_MISSION, ATTEND) ||
                            within(RELAY, DRAGON_MODE) || within(ELEVATOR, ELEVATOR) ||
                            within(RANDOMMISSION, RANDOMMISSION) || within(LIMITED, LIMITED) ||
                            within(CUSTOM, PETAWAKEN) || within(SPECIAL, SPECIAL);
    if (!isForCoins) return {};
    return Price{MONEY_TYPE::GOLD, character.price};
}
}

// A mark that no cell shows could never be cleared.
bool CharacterShopManager::hasNewCharacter()
{
    return std::ranges::any_of(hub().CharacterPath, [](const auto& entry) {
        const auto& [charID, character] = entry;
        return user().getIsNewCharacter(charID).value_or(false) && isListed(hub(), charID, character);
    });
}

void CharacterShopManager::layout(Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    for (const auto& [charID, character] : hub.CharacterPath)
        if (isListed(hub, charID, character)) shownCharacters.push_back(charID);

    ui.shade(0.55f);
    ui.group(previewPlace, "previewPlace", {0, 188});
    buildShop(ui, {.goods = shownCharacters.size(), .columns = 5, .spacing = {130, 134}});
    selectCharacter(hub.SelectCharacter);
    scrollTo(chosen());
}

void CharacterShopManager::selectCharacter(CHAR_ID charID)
{
    shownID = charID;
    _selectedSkinIndex = GameData::Instance()->CharacterPath.at(charID).selectedSkinIndex;
    if (UserData::Instance()->getIsNewCharacter(charID).value_or(false))
        UserData::Instance()->setIsNewCharacter(charID, false, false);
    updateCells();
    showCharacter();
}

void CharacterShopManager::showCharacter()
{
    if (preview) {
        preview->setActive(false);
        preview->destroy();
    }
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(shownID);
    const bool isOwned = hub.getIsUnlockCharacter(shownID);

    const Layout stage = Layout(*this, *previewPlace).group(preview, "preview");
    if (isOwned) stage.sprite(Kit::shine, {0, 120}, {520, 520}).object().alpha = 0.6f;
    ClipPlayer& figure = characterFigure(stage, shownID, _selectedSkinIndex, {0, 10}, 2.5f);
    const bool isSkinOwned = _selectedSkinIndex == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex);
    figure.sprite().grey = !isOwned || !isSkinOwned;
    stage.label(character.look(_selectedSkinIndex).getNameText(), {0, -42}, within(Type::title, {600, 50}));

    isOwned ? showOwned(emptyDetails()) : showLocked(emptyDetails());
}

void CharacterShopManager::showOwned(const Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(shownID);
    if (character.skinList.size() > 1) showSkins(ui);
    const auto skin = static_cast<std::size_t>(_selectedSkinIndex);
    const Vec2 at{0, -52};
    if (skin == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex)) {
        const bool isWorn =
            hub.SelectCharacter == shownID && character.selectedSkinIndex == _selectedSkinIndex;
        ui.button(isWorn ? Kit::buttonBlue : Kit::buttonGreen, at, [this] { onSelectButtonTouch(); },
                  {.size = {360, 112},
                   .caption = isWorn ? text("함께 오르는 중", "Chosen") : text("선택", "Choose"),
                   .icon = isWorn ? Kit::check : std::string_view(),
                   .captionSize = 38,
                   .name = "select",
                   .main = true});
        return;
    }
    const CharacterSkinInfo& look = character.skinList[skin];
    const Price ticket{TICKET_ID::SKIN, 1}; // opens any look
    const Price price = isAffordable(ticket) ? ticket : Price{MONEY_TYPE::GEM, look.unlockCount};
    if (!price.money.is(TICKET_ID::SKIN) && look.unlockType != UNLOCK_TYPE::GEM)
        ui.label(text("특별한 보상으로 받을 수 있어요", "Comes as a special reward"), at, Type::words);
    else
        priceButton(ui, price, at, [this, price] { askToBuy(price); }, "buy", {360, 112}).isMain = true;
}

void CharacterShopManager::showSkins(const Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(shownID);
    std::vector<int> looks;
    for (int skin = 0; skin < std::ssize(character.skinList); ++skin)
        if (character.skinList[static_cast<std::size_t>(skin)].isActive) looks.push_back(skin);
    constexpr float spacing = 100;
    const float length = spacing * static_cast<float>(looks.size());
    Ref<ScrollView> strip;
    const Layout content = ui.scroll(strip, {0, 72}, {std::min(length, 640.0f), 104}, false);
    strip->setLength(length);
    float x = spacing / 2;
    for (const int skin : looks) {
        const bool isOwned = skin == 0 || hub.getIsUnlockSkin(shownID, skin);
        Button& cell =
            content.button(skin == _selectedSkinIndex ? Kit::windowCellOn : Kit::windowCell, {x, 0},
                           [this, skin] {
                               _selectedSkinIndex = skin;
                               showCharacter();
                           },
                           {.size = {94, 98}, .name = "skin" + std::to_string(skin)});
        Layout(*this, cell.object())
            .sprite(character.skinList[static_cast<std::size_t>(skin)].aniName.iconName(), {0, 5}, {66, 66})
            .grey = !isOwned;
        x += spacing;
    }
    strip->scrollTo(spacing * (static_cast<float>(_selectedSkinIndex) + 0.5f) - 320);
}

void CharacterShopManager::showLocked(const Layout& ui)
{
    const CharacterAniInfo& character = GameData::Instance()->CharacterPath.at(shownID);
    const auto goal = unlockGoal(character);
    const auto price = priceOf(character);
    if (goal) {
        const float y = price ? 66.0f : 0.0f; // above a button
        ui.label(goal->words, {0, y + 30}, within(Type::heading, {620, 44}));
        progressBar(ui, {0, y - 20}, 460,
                    static_cast<float>(goal->current) / static_cast<float>(std::max(1, goal->goal)),
                    goal->progress);
    }
    if (price) {
        const Vec2 at{0, goal ? -52.0f : 0.0f};
        priceButton(ui, *price, at, [this, price = *price] { askToBuy(price); }, "buy", {360, 112}).isMain =
            true;
        showSale(ui, at, character.sale);
    } else if (!goal) {
        ui.label(text("곧 만날 수 있어요!", "Coming soon!"), {0, 0}, within(Type::heading, {620, 80}));
    }
}

void CharacterShopManager::onSelectButtonTouch()
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    hub.CharacterPath.at(shownID).selectedSkinIndex = _selectedSkinIndex;
    user.updateSkinSelect(shownID, _selectedSkinIndex, false);
    hub.changeSelectCharacter(shownID);
    onSelectClose();
}

// --- Buying

void CharacterShopManager::askToBuy(const Price& price)
{
    const CharacterAniInfo& character = GameData::Instance()->CharacterPath.at(shownID);
    const CharacterAniName& look = character.look(_selectedSkinIndex);
    showBuyPopup(look.getNameText(), look.iconName(), price, {this, [this, price] { _buyCharacter(price); }});
}

// Money and character change hands in one write.
void CharacterShopManager::_buyCharacter(const Price& price)
{
    GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    AnalyticsEventManager& events = *AnalyticsEventManager::getInstance();
    const bool isSkin = hub.getIsUnlockCharacter(shownID);
    if (isSkin && (_selectedSkinIndex == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex))) return;
    if (!pay(price)) return;
    if (isSkin) {
        user.updateSkinUnlock(shownID, _selectedSkinIndex, false);
        events.sendBuyCharacterSkin(shownID, _selectedSkinIndex);
        events.sendBuyCount(ANALYTICS_BUY_TYPE::character_skin);
    } else {
        user.updateCharUnlock(shownID, false);
        user.addIntegerCount(INTEGER_ID::BUY_COUNT_CHARACTER, 1, false);
        events.sendBuyCharacter(shownID);
        events.sendBuyCount(ANALYTICS_BUY_TYPE::character);
        hub.checkConversionEventBuyCharacter(user.getIntegerCount(INTEGER_ID::BUY_COUNT_CHARACTER));
    }
    SaveData::Instance()->updateSaveData();
    playSound("unlock");
    updateCells();
    showCharacter();
    preview->scale = {0.6f, 0.6f};
    world().tweens().scale(*preview, {1, 1}, 0.5f, {.ease = Ease::ElasticOut, .real = true});
}

void CharacterShopManager::buildCell(const Layout& row, Vec2 at, std::size_t index)
{
    const GameData& hub = *GameData::Instance();
    const CHAR_ID charID = shownCharacters[index];
    const CharacterAniInfo& character = hub.CharacterPath.at(charID);
    const bool isOwned = hub.getIsUnlockCharacter(charID);
    const auto picture = charID == shownID ? Kit::windowCellOn
                         : isOwned         ? Kit::windowCell
                                           : Kit::windowCellOff;
    Button& cell = row.button(picture, at, [this, charID] { selectCharacter(charID); },
                              {.size = {122, 128}, .name = character.name});
    const Layout on(*this, cell.object());
    on.sprite(character.aniName.iconName(), {0, 6}, {88, 88}).grey = !isOwned;
    if (!isOwned) on.sprite(Kit::lock, {36, -32}, {34, 36});
    if (charID == hub.SelectCharacter)
        on.sprite(Kit::check, {38, 40}, {40, 36});
    else if (isOwned && UserData::Instance()->getIsNewCharacter(charID).value_or(false))
        on.sprite(Kit::badgeNew, {24, 50});
}

std::size_t CharacterShopManager::chosen() const
{
    return static_cast<std::size_t>(std::ranges::find(shownCharacters, shownID) - shownCharacters.begin());
}
