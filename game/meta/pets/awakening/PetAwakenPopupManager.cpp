/*
 * Builds the popup in which a pet becomes a character or gains one of that character's skins.
 * initPetAwakenPopup settles the profile flags and the gift, then showPet draws the fixed parts
 * once and picks a first target. After that a tap on an icon goes through _selectIcon to
 * _activeGuageInfo, which redraws just the altar and the gauge panel. The target is kept as an
 * index into info->skinInfoList, so info has to be set before anything asks for selectedTarget.
 * Awakening and playing both end by closing the popup.
 */
#include "game/meta/pets/awakening/PetAwakenPopupManager.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/unlocks/celebration.h"
#include "game/visuals/sounds.h"

namespace pets {
namespace {

constexpr LabelLook onNight{.size = 26, .color = rgb(0xd8cff0)};

std::string faceOf(const Reward& target)
{
    return hub().CharacterPath.at(target.charID).look(target.skinIndex).iconName();
}

}

void PetAwakenPopupIconManager::initPetAwakenPopupIcon(const Reward& target, bool isLock,
                                                       std::function<void()> onSelectIcon)
{
    // A locked icon keeps its button but ignores the tap, so the selection can't land on a skin
    // that the lock holds back.
    const auto tapped = [isLock, onSelectIcon = std::move(onSelectIcon)] {
        if (!isLock) onSelectIcon();
    };
    Button& button = Layout(*this).button(Kit::windowCell, {}, tapped, {.size = {128, 128}, .name = "icon"});
    iconBg = button.get<Sprite>();
    const Layout cell(*this, button.object());
    // Grey depends on ownership and not on the lock: a target that is open but not yet won is grey
    // without a padlock.
    fittedSprite(cell, faceOf(target), {0, 4}, {102, 102}).grey = !isOwned(target);
    if (isLock) cell.group("lock").sprite(Kit::lock, {40, -38});
}

void PetAwakenPopupIconManager::updateSelectIcon(bool isSelect)
{
    iconBg->setSprite(isSelect ? Kit::windowCellOn : Kit::windowCell);
}

void PetAwakenPopupLevelManager::initPetAwakenPopupLevel(PET_AWAKEN_LEVEL level, int index,
                                                         std::function<void(int)> onSelectCell)
{
    // Indexed by the numeric value of the level, so the captions must follow the order of the
    // enum, and a fifth level would need a fifth caption here.
    const char* names[] = {text("쉬움", "Easy"), text("보통", "Normal"), text("어려움", "Hard"),
                           text("지옥", "Hell")};
    _level = level;
    const auto tapped = [index, onSelectCell = std::move(onSelectCell)] { onSelectCell(index); };
    cell = Layout(*this)
               .button(Kit::buttonDark, {}, tapped,
                       {.size = {140, 76}, .caption = names[number(level)], .name = enumName(level)})
               .get<Sprite>();
}

void PetAwakenPopupLevelManager::activeCell(bool isActive)
{
    cell->setSprite(isActive ? Kit::buttonPurple : Kit::buttonDark);
}

void PetAwakenPopupManager::initPetAwakenPopup(Callback<> closePetShop)
{
    _closePetShop = std::move(closePetShop);
    if (!user().getOnOff(ONOFF_ID::IS_NEW_PETAWAKEN))
        user().updateOnOff(ONOFF_ID::IS_NEW_PETAWAKEN, true, true);
    // The gift is taken before showPet draws, so the rabbit's gauge already counts the 2000 items.
    // On later visits takeRabbitGift returns false and no gift popup opens.
    if (takeRabbitGift()) openTemplate(awakenGiftPath);
    showPet(hub().SelectPet);
}

void PetAwakenPopupManager::showPet(PET_ID petID)
{
    // The run's item clips and its result screen take the pet from here, so it has to be set
    // before either is shown.
    hub().selectedAwakenPet = petID;
    info = &hub().petAwakenInfoDic.at(petID);
    const Layout window = titledWindow(Layout(*this), {660, 1060}, text("펫 각성", "Pet Awakening"),
                                       {.band = Kit::titleBandPurple, .paper = Kit::windowDark});
    window.label(hub().PetPath.at(petID).getNameText(), {0, 440}, within(Type::title, {560, 52}));
    window.label(
        text("펫을 각성시키면 캐릭터로 진화합니다.", "When a pet is awakened,\nit evolves into a character."),
        {0, 378}, within(onNight, {580, 70}));

    const Layout scene = window.group("scene", {0, 150});
    scene.sprite("petevolve_shrine", {});
    petFigure(scene, petID, {-180, -140}, 2).object().scale.x = -2; // it looks at what it will be
    // Starts invisible; playUnlockAnimation fades it in to 0.7.
    lockDarkBg = scene.plate(rgb(0x140c28), {}, {576, 348}).object();
    lockDarkBg->alpha = 0;
    scene.group(altar, "altar", {105, -104});

    // The icons, the altar and gaugePlace must exist before _selectIcon below, which marks the
    // icons and draws into both places.
    addIcons(window.group("targets", {0, -114}));
    window.group(gaugePlace, "progress", {0, -254});
    const auto isMissing = [this](const PetAwakenSkinInfo& target) {
        return !isOwned(rewardOf(*info, target));
    };
    // With the first target owned and the second not, this finds index 1 and the popup opens on
    // it. When nothing is missing it gives end, and the popup falls back to index 0.
    const auto firstMissing = std::ranges::find_if(info->skinInfoList, isMissing);
    const bool isComplete = firstMissing == info->skinInfoList.end();
    addPlayButton(window, isComplete);
    _selectIcon(isComplete ? 0 : static_cast<int>(firstMissing - info->skinInfoList.begin()));
}

// The skins wait for the character.
void PetAwakenPopupManager::addIcons(const Layout& row)
{
    const int count = static_cast<int>(info->skinInfoList.size());
    for (int index = 0; index < count; ++index) {
        const Reward target = rewardOf(*info, info->skinInfoList[static_cast<std::size_t>(index)]);
        const Layout place = row.group("target" + std::to_string(index), gridCell(index, count, {160, 0}));
        auto& icon = place.root().add<PetAwakenPopupIconManager>();
        // A skinIndex of 0 stands for the character itself, so that icon is open even while the
        // character is still to be won.
        icon.initPetAwakenPopupIcon(target,
                                    target.skinIndex != 0 && !hub().getIsUnlockCharacter(info->charID),
                                    [this, index] { _selectIcon(index); });
        _iconList.emplace_back(icon);
    }
}

void PetAwakenPopupManager::addPlayButton(const Layout& window, bool isComplete)
{
    constexpr Vec2 place{140, -430}, size{300, 112};
    window.label(text("도전하기를 통해\n각성 아이템을 모으세요.", "Collect awaken items\nto challenge."),
                 {-160, place.y + 6}, within(onNight, {280, 90}));
    // With every target owned there is nothing left to collect for, so an unusable button takes
    // the place of the daily plays.
    if (isComplete) {
        window
            .button(Kit::buttonGrey, place, [] {},
                    {.size = size, .caption = text("준비 중", "Coming soon"), .name = "comingSoon"})
            .setUsable(false);
        return;
    }
    // The plays come from the pet's own row, so using them up for one pet leaves those of the
    // others untouched.
    dailyPlayButton(window, place, awakeningOf(info->petID).plays, [this] { onSelectPlayButton(); },
                    {.size = size, .caption = text("도전하기", "Play")});
}

const PetAwakenSkinInfo& PetAwakenPopupManager::selectedTarget() const
{
    // Needs info and a selection already made: the starting index of -1 would turn into a huge
    // position in this cast.
    return info->skinInfoList[static_cast<std::size_t>(_selectIconIndex)];
}

void PetAwakenPopupManager::_selectIcon(int index)
{
    // The starting index of -1 lets the first call from showPet through. While busy, a new
    // selection would redraw the altar and replace the lockIcon and lockBg that
    // playUnlockAnimation uses between its waits.
    if (index == _selectIconIndex || isBusy()) return;
    _selectIconIndex = index;
    for (int each = 0; const auto& icon : _iconList) icon->updateSelectIcon(each++ == index);
    _activeGuageInfo();
}

void PetAwakenPopupManager::_selectLevelCell(int index)
{
    for (int each = 0; const auto& cell : _levelList) cell->activeCell(each++ == index);
    _level = _levelList.at(static_cast<std::size_t>(index))->level();
}

// What is won stands on the altar; what isn't sleeps there in a crystal.
void PetAwakenPopupManager::_activeGuageInfo()
{
    const Reward target = rewardOf(*info, selectedTarget());
    const Currency& items = awakeningOf(info->petID).items;
    const Layout shown = renewedGroup(Layout(*this, *altar), onAltar, "target");
    const Layout panel = renewedGroup(Layout(*this, *gaugePlace), guagePanel, "panel");
    panel.sprite(Kit::panelNumber, {}, {600, 120});
    panel.sprite(items.icon(), {-250, 0});
    // An owned target gets neither a crystal nor an awaken button, so lockIcon and lockBg aren't
    // set here and the animation can't be started from this state.
    if (isOwned(target)) {
        characterFigure(shown, target.charID, target.skinIndex, {}, 1.67f);
        panel.label(text("각성 완료!", "Awakened!"), {0, 0}, within(Type::title, {380, 60}));
        panel.sprite(Kit::checkOn, {240, 0});
        return;
    }
    lockBg = clipSprite(shown, "ui_petevolve_lock", {0, 120});
    Sprite& sleeper = fittedSprite(shown, faceOf(target), {0, 112}, {108, 108});
    // The tint of the sleeper; playUnlockAnimation brings it to white as the pet wakes.
    sleeper.tint = rgb(0x8a70d0);
    lockIcon = sleeper.object();

    CountGauge& gauge = countGauge(panel, {-56, 0}, 300, Kit::progressFill);
    gauge.isCapped = false;
    gauge.set(items.get(), selectedTarget().maxItem);
    panel
        .button(Kit::buttonYellow, {198, 0}, [this] { onSelectAwakenButton(); },
                {.size = {180, 96}, .caption = text("각성", "Awaken"), .name = "awaken"})
        .setUsable(canAwaken(*info, selectedTarget()));
}

void PetAwakenPopupManager::onSelectAwakenButton()
{
    // awaken pays and grants, so it must stay behind isBusy in this condition. It also checks the
    // price again, because the button's usable state dates from when the panel was drawn.
    if (isBusy() || !awaken(*info, selectedTarget())) return;
    // Icons, the awaken button and the play button all refuse taps from here on. The reward is
    // already in the profile, and the animation just shows it.
    setBusy(true);
    run(&PetAwakenPopupManager::playUnlockAnimation, rewardOf(*info, selectedTarget()));
}

// The reward is taken by value, because a reference to the caller's temporary would not survive
// the first wait.
Routine PetAwakenPopupManager::playUnlockAnimation(Reward reward)
{
    playSound("sound_petevolve_unlock");
    world().tweens().fade(*lockDarkBg, 0.7f, 0.5f);
    world().tweens().tint(*lockIcon->get<Sprite>(), rgb(0xffffff), 1.5f);
    lockBg->play("ui_petevolve_shake");
    // The tint takes 1.5 seconds, so the sleeper is fully lit for 0.3 seconds before it vanishes.
    // The opening crystal then gets 0.6 seconds, which makes 2.4 in all.
    co_await seconds(1.8f);
    lockIcon->setActive(false);
    lockBg->play("ui_petevolve_on");
    co_await seconds(0.6f);
    onSelectClose();
    showRewards({reward});
}

void PetAwakenPopupManager::onSelectPlayButton()
{
    // A second tap while the popup is going away would answer _closePetShop and start the run
    // again.
    if (isBusy() || object().isDying()) return;
    object().destroy();
    _closePetShop.answer();
    startBorrowedRun(awakeningRun(info->petID));
}

void PetAwakenRewardPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {590, 740}, text("토끼 각성 선물", "A Gift for the Rabbit"),
                                       {.band = Kit::titleBandPurple, .closes = false});
    const Layout podium = layoutTheatre(window, {0, 110});
    petFigure(podium, PET_ID::PET_RABBIT, {84, 0}, 2);
    clipSprite(podium, "petevolve_gift_rabbit", {-70, 84});
    // Shows the amount but grants nothing: takeRabbitGift has added it before the popup opens, so
    // opening this template by itself leaves the items as they are.
    amount(window, awakeningOf(PET_ID::PET_RABBIT).items.icon(), rabbitGift, {0, -126});
    window.label(text("토끼 각성 아이템을 받았어요!", "Awakening items for the rabbit!"), {0, -184},
                 within(Type::words, {520, 44}));
    okButton(window, {0, -276}, [this] { onSelectClose(); });
}

}
