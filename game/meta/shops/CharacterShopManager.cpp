#include "game/meta/shops/CharacterShopManager.h"

#include "engine/clip_player.h"
#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/meta/shops/BuyPopup.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"

namespace {
constexpr std::size_t columns = 5;
constexpr Vec2 cellSpacing{130, 134};
constexpr Vec2 listSize{654, 400};

bool isListed(const GameData& hub, CHAR_ID charID, const CharacterAniInfo& character)
{
    const bool hasOwnScreen = charID == CHAR_ID::CHAR_CUSTOM || charID == CHAR_ID::CHAR_RANDOMCHARACTER;
    return !hasOwnScreen && !hub.getIsInvisibleCharacter(charID) &&
           (character.isActive || hub.getIsUnlockCharacter(charID));
}

// Whom an ordinary run can bring nearer.
bool isOnTheWay(const CharacterAniInfo& character)
{
    return character.unlockType == UNLOCK_TYPE::BEST || character.unlockType == UNLOCK_TYPE::TOTAL;
}
}

void CharacterShopManager::layout(Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    for (const auto& [charID, character] : hub.CharacterPath)
        if (isListed(hub, charID, character)) shownCharacters.push_back(charID);
    rows.resize((shownCharacters.size() + columns - 1) / columns);

    ui.shade(0.55f);
    ui.edge({-1, 1}, "shopBack")
        .button(Kit::roundDark, {54, -56}, [this] { onSelectClose(); },
                {.size = {84, 88}, .icon = Kit::back, .name = "close"});
    currencyBar(ui.edge({1, 1}, "shopMoney"), {-16, -56});
    ui.group(previewPlace, "previewPlace", {0, 188});

    const Layout panel = ui.edge({0, -1}, "window", {0, 366});
    panel.window(Kit::window, {700, 716});
    panel.sprite(Kit::windowList, {0, 132}, listSize + Vec2{14, 14});
    panel.scroll(list, {0, 132}, listSize);
    list->setLength(static_cast<float>(rows.size()) * cellSpacing.y + 10);
    panel.group(detailsPlace, "detailsPlace", {0, -212});

    selectCharacter(hub.SelectCharacter);
    const auto place = std::ranges::find(shownCharacters, shownID) - shownCharacters.begin();
    const auto row = static_cast<float>(static_cast<std::size_t>(place) / columns);
    list->scrollTo((row + 0.5f) * cellSpacing.y - listSize.y / 2);
}

void CharacterShopManager::selectCharacter(CHAR_ID charID)
{
    shownID = charID;
    _selectedSkinIndex = GameData::Instance()->CharacterPath.at(charID).selectedSkinIndex;
    if (UserData::Instance()->getIsNewCharacter(charID))
        UserData::Instance()->setIsNewCharacter(charID, false, false);
    updateCells();
    showCharacter();
}

void CharacterShopManager::showCharacter()
{
    for (const Ref<Object>& old : {preview, details})
        if (old) {
            old->setActive(false);
            old->destroy();
        }
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(shownID);
    const bool isOwned = hub.getIsUnlockCharacter(shownID);

    const Layout stage = Layout(*this, *previewPlace).group(preview, "preview");
    if (isOwned) stage.sprite(Kit::shine, {0, 120}, {520, 520}).object().alpha = 0.6f;
    ClipPlayer& figure = characterFigure(stage, shownID, _selectedSkinIndex, {0, 10}, 2.5f);
    const bool isSkinOwned = _selectedSkinIndex == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex);
    figure.sprite().grey = !isOwned || !isSkinOwned;
    const auto skin = static_cast<std::size_t>(_selectedSkinIndex);
    const bool isSkin = skin > 0 && skin < character.skinList.size();
    stage.label((isSkin ? character.skinList[skin].aniName : character.aniName).getNameText(), {0, -42},
                within(Type::title, {600, 50}));

    const Layout ui = Layout(*this, *detailsPlace).group(details, "details");
    isOwned ? showOwned(ui) : showLocked(ui);
}

void CharacterShopManager::showOwned(const Layout& ui)
{
    const GameData& hub = *GameData::Instance();
    const CharacterAniInfo& character = hub.CharacterPath.at(shownID);
    if (character.skinList.size() > 1) showSkins(ui);
    const auto skin = static_cast<std::size_t>(_selectedSkinIndex);
    const Vec2 at{0, -72};
    if (skin == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex)) {
        const bool isWorn =
            hub.SelectCharacter == shownID && character.selectedSkinIndex == _selectedSkinIndex;
        ui.button(isWorn ? Kit::buttonBlue : Kit::buttonGreen, at, [this] { onSelectButtonTouch(); },
                  {.size = {360, 112},
                   .caption = isWorn ? text("함께 오르는 중", "Climbing now") : text("선택", "Choose"),
                   .icon = isWorn ? Kit::check : std::string_view(),
                   .captionSize = 38,
                   .name = "select"});
        return;
    }
    const CharacterSkinInfo& look = character.skinList[skin];
    if (look.unlockType != UNLOCK_TYPE::GEM)
        return void(
            ui.label(text("특별한 보상으로 받을 수 있어요", "Comes as a special reward"), at, Type::words));
    const Price price{MONEY_TYPE::GEM, look.unlockCount};
    priceButton(ui, Kit::gem, price.amount, at, [this, price] { askToBuy(price); },
                balance(price.money) >= price.amount, "buy", {360, 112});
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
    const Layout content = ui.scroll(strip, {0, 44}, {std::min(length, 640.0f), 104}, false);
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
        ui.label(goal->words, {0, 66}, within(Type::heading, {620, 44}));
        progressBar(ui, {0, 16}, 460,
                    static_cast<float>(goal->current) / static_cast<float>(std::max(1, goal->goal)),
                    goal->progress);
    }
    if (price)
        priceButton(ui, moneyIcon(price->money), price->amount, {0, goal ? -78.0f : -30.0f},
                    [this, price = *price] { askToBuy(price); }, balance(price->money) >= price->amount,
                    "buy", {360, 112});
    else if (!goal)
        ui.label(text("특별한 보상으로 만날 수 있어요", "Comes as a special reward"), {0, 0},
                 within(Type::heading, {620, 80}));
    else if (isOnTheWay(character))
        ui.button(Kit::buttonGreen, {0, -78},
                  [this] {
                      onSelectClose();
                      GameData::Instance()->GameManager->onPlayButtonTouch();
                  },
                  {.size = {360, 112},
                   .caption = text("만나러 가기", "Climb there"),
                   .icon = Kit::play,
                   .captionSize = 38,
                   .name = "climb"});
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

void CharacterShopManager::onSelectClose()
{
    GameData& hub = *GameData::Instance();
    hub.UIScene = UI_SCENE::UI_START;
    hub.ChangeUI = true;
    object().destroy();
}

// --- Buying

void CharacterShopManager::askToBuy(const Price& price)
{
    const CharacterAniInfo& character = GameData::Instance()->CharacterPath.at(shownID);
    const auto skin = static_cast<std::size_t>(_selectedSkinIndex);
    const CharacterAniName& look = skin > 0 ? character.skinList[skin].aniName : character.aniName;
    showBuyPopup(look.getNameText(), look.iconName(), price, {this, [this, price] { _buyCharacter(price); }});
}

// Money and character change hands in one write.
void CharacterShopManager::_buyCharacter(const Price& price)
{
    const GameData& hub = *GameData::Instance();
    UserData& user = *UserData::Instance();
    const bool isSkin = hub.getIsUnlockCharacter(shownID);
    if (isSkin && (_selectedSkinIndex == 0 || hub.getIsUnlockSkin(shownID, _selectedSkinIndex))) return;
    if (!pay(price)) return;
    if (isSkin)
        user.updateSkinUnlock(shownID, _selectedSkinIndex, true);
    else
        user.updateCharUnlock(shownID, true);
    hub.GameManager->playSound("unlock");
    updateCells();
    showCharacter();
    preview->scale = {0.6f, 0.6f};
    world().tweens().scale(*preview, {1, 1}, 0.5f, {.ease = Ease::ElasticOut, .real = true});
}

// --- The list: a row is built when it first comes into view

void CharacterShopManager::frame()
{
    const float top = list->offset(), bottom = top + listSize.y;
    for (std::size_t row = 0; row < rows.size(); ++row) {
        const float start = static_cast<float>(row) * cellSpacing.y;
        const bool isSeen = start + cellSpacing.y > top && start < bottom;
        if (isSeen && !rows[row]) buildRow(row);
        if (rows[row]) rows[row]->setActive(isSeen);
    }
}

void CharacterShopManager::buildRow(std::size_t row)
{
    const GameData& hub = *GameData::Instance();
    const float y = -(static_cast<float>(row) + 0.5f) * cellSpacing.y - 5;
    const Layout line = Layout(*this, list->content()).group(rows[row], "row", {0, y});
    const std::size_t last = std::min(shownCharacters.size(), (row + 1) * columns);
    for (std::size_t i = row * columns; i < last; ++i) {
        const CHAR_ID charID = shownCharacters[i];
        const bool isOwned = hub.getIsUnlockCharacter(charID);
        const Vec2 at = gridCell(static_cast<int>(i - row * columns), columns, cellSpacing);
        const auto picture = charID == shownID ? Kit::windowCellOn
                             : isOwned         ? Kit::windowCell
                                               : Kit::windowCellOff;
        Button& cell = line.button(picture, at, [this, charID] { selectCharacter(charID); },
                                   {.size = {122, 128}, .name = hub.CharacterPath.at(charID).name});
        const Layout on(*this, cell.object());
        on.sprite(hub.CharacterPath.at(charID).aniName.iconName(), {0, 6}, {88, 88}).grey = !isOwned;
        if (!isOwned) on.sprite(Kit::lock, {36, -32}, {34, 36});
        if (charID == hub.SelectCharacter) on.sprite(Kit::check, {38, 40}, {40, 36});
    }
}

// The rows in view are made anew, which is quick and forgets nothing.
void CharacterShopManager::updateCells()
{
    for (Ref<Object>& row : rows) {
        if (!row) continue;
        row->setActive(false);
        row->destroy();
        row = nullptr;
    }
}
