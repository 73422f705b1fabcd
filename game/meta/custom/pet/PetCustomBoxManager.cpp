#include "game/meta/custom/pet/PetCustomBoxManager.h"

#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/localisation/text.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/meta/custom/widgets/BoxVideo.h"
#include "game/meta/custom/widgets/openings.h"

namespace custom {
namespace {

constexpr VideoRule petVideos{VIDEO_TYPE::pet_custom_box,
                              REWARDED_VIDEO_TYPE::petcustom_box,
                              3,
                              EVENT_BYTE_ID::EVENT_PET_CUSTOM_VIDEO_COUNT,
                              &UserData::petCustomVideoStartTime,
                              SAVE_DATA::PET_CUSTOM_VIDEO_START_TIME};

}

void PetCustomBoxManager::initPetCustomBox(const PetOutfit& customDic, Callback<> closePetCustomBox)
{
    closed = std::move(closePetCustomBox);
    const Layout window =
        partWindow(Layout(*this), text("펫 스킨 뽑기", "Pet Skin Box"), Kit::titleBandGreen);
    const Layout panel = window.group(PetCustomBoxMainPanel, "boxPanel");
    const Layout scene = panel.group("scene", {0, 225});
    scene.sprite("petcustom_shop", {});
    clipSprite(scene, "petcustom_box_idle", {120, -4});
    petFigure(scene, PetCustomMove(customDic), {-174, -134}, 2);
    currencyBar(scene, {-104, 156}, {customPoints});
    customCountLabel = plaque(scene, "ownedParts", {120, -166}, 170);
    panel.label(text("커스텀 펫과 계단을 오르고, 커스텀 스킨을 뽑으세요!\n"
                     "*커스텀 펫은 펫 경험치 배수에 영향을 받지 않습니다.*",
                     "Climb the stairs with a custom pet,\nand pick up a custom skin!\n"
                     "Custom pets are not affected by pet experience multipliers."),
                {0, -56}, within(Type::words, {600, isKorean() ? 70.0f : 150.0f}));
    buildButtons(panel);

    dismantlePanel = window.group("dismantlePanel").root().add<PetCustomBoxDismantleManager>();
    dismantlePanel->leave = {this, [this] { selectTap(PET_CUSTOM_BOX_TAP::MAIN); }};
    dismantlePanel->finished = {this, [this] { refresh(); }};
    tabs = tabBar(window, {0, 468}, 612,
                  {{text("스킨 뽑기", "Boxes"), "boxTab"}, {text("분해", "Dismantle"), "dismantleTab"}}, 0,
                  [this](int index) { _activeTap(PET_CUSTOM_BOX_TAP{index}); });
    _activeTap(PET_CUSTOM_BOX_TAP::MAIN);
}

void PetCustomBoxManager::buildButtons(const Layout& panel)
{
    const Layout stairs = panel.group("stairs", {0, -258});
    stairs.sprite(Kit::windowCell, {}, {612, 220});
    stairs.label(text("함께 오른 계단", "Stairs together"), {-92, 42},
                 within(Type::heading, {380, 46}, Align::Left));
    petCustomGuage = countGauge(stairs, {-92, -28}, 380);
    petCustomGuage->isCapped = false;
    stairs.button(rewardButton, Kit::buttonOrange, {202, 2},
                  [this] {
                      if (!_isShowAnimation && payPetStairs()) _runPetCustomBoxAnimation(openPetBox());
                  },
                  {.size = {166, 172}, .name = "stairsBox"});
    const Layout face(*this, rewardButton->object());
    fittedSprite(face, "petcustom_box", {0, 28}, {100, 92});
    face.label(text("뽑기", "Open"), {0, -42}, Type::onPicture);

    constexpr Vec2 size{296, 124};
    constexpr float row = -462, apart = 156;
    customPointButton = priceButton(
        panel, petBoxPrice, {0, row},
        [this] {
            if (!_isShowAnimation && pay(petBoxPrice)) _runPetCustomBoxAnimation(openPetBox());
        },
        "pointsBox", size);

    BoxVideo& video = panel.group("videoPanel", {apart, row}).root().add<BoxVideo>();
    video.isAllowed = [this] { return !_isShowAnimation; };
    video.appeared = {this, [this] { customPointButton->object().position.x = -apart; }};
    video.initBoxVideo(petVideos, size, [box = Ref<PetCustomBoxManager>(*this)] {
        const Reward part = openPetBox();
        if (box) box->_runPetCustomBoxAnimation(part);
    });
}

void PetCustomBoxManager::_activeTap(PET_CUSTOM_BOX_TAP tapID)
{
    const bool isMain = tapID == PET_CUSTOM_BOX_TAP::MAIN;
    PetCustomBoxMainPanel->setActive(isMain);
    dismantlePanel->object().setActive(!isMain);
    if (isMain)
        refresh();
    else
        dismantlePanel->initPetCustomBoxDismantle();
}

void PetCustomBoxManager::refresh()
{
    petCustomGuage->set(petStairs(), GameData::PET_CUSTOM_BOX_COUNT);
    rewardButton->setUsable(petStairs() >= GameData::PET_CUSTOM_BOX_COUNT);
    customCountLabel->setText(countText(countOfType(petBoxSlots, CUSTOM_TYPE::normal)));
    customPointButton->setUsable(isAffordable(petBoxPrice));
}

void PetCustomBoxManager::_runPetCustomBoxAnimation(const Reward& part)
{
    _isShowAnimation = true;
    const auto _closeRewardBox = [this] {
        _isShowAnimation = false;
        refresh();
    };
    showPartBox(petBoxLook, part, {this, _closeRewardBox});
}

void PetCustomBoxManager::onSelectClose()
{
    if (!_isShowAnimation && !dismantlePanel->isPlaying()) Popup::onSelectClose();
}

}
