#include "game/meta/custom/pet/PetCustomBoxDismantleManager.h"

#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/visuals/sounds.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace custom {
namespace {

constexpr Vec2 slotPlaces[partsForOne] = {{0, 118}, {-124, -112}, {124, -112}};
constexpr Vec2 middleOfSlots{0, -30};

void lightLine(const Layout& ui, Vec2 from, Vec2 to)
{
    const Vec2 way = to - from;
    Object& line = clipSprite(ui, "petcustom_line", from + way * 0.5f).object();
    line.rotation = std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>;
}

// The odds of a kind, over how many of it the player has.
void kindSign(const Layout& ui, std::string_view kind, Color color, Ref<Label>& odds, Ref<Label>& owned)
{
    LabelLook title = Type::onPicture;
    title.color = color;
    ui.label(kind, {0, 48}, title);
    ui.group("odds").label(odds, "", {0, 4}, Type::title);
    owned = plaque(ui, "owned", {0, -46}, 130);
}

}

void PetCustomBoxDismantleManager::layout(Layout& ui)
{
    const Layout room = ui.group(scene, "scene", {0, 225});
    room.sprite("petcustom_circle", {});
    kindSign(room.group("normal", {-222, 112}), text("일반", "Normal"), rgb(0xa8e0ff), normalOdds,
             normalPetCustomLabel);
    kindSign(room.group("special", {222, 112}), text("스페셜", "Special"), rgb(0xffd84a), specialOddsLabel,
             specialPetCustomLabel);
    dismantleBgPanel = room.plate({13, 10, 28, 130}, {}, {600, 378});
    dismantleSprite = clipSprite(room, "ui_petcustom_dismantle_effect", middleOfSlots);
    dismantleSprite->object().setOrder(1);

    ui.label(
        text("스킨 3개를 분해해서 새로운 스킨을 만들어보세요.", "Dismantle 3 skins to create a new skin."),
        {0, -4}, within(Type::words, {600, 40}));
    grid = partList(ui, {0, -226}, twoRows + 70,
                    [this](const Layout& cell, int index) { buildCell(cell, index); });
    nothingToDo =
        ui.label(text("두 개 이상 가진 스킨이 없어요.", "You have no duplicates."), {0, -226}, Type::words)
            .object();
    ui.button(Kit::roundBlue, {-252, -488},
              [this] {
                  if (!isPlayDismantle) leave.notify();
              },
              {.icon = Kit::back, .name = "leave"});
    ui.button(dismantleButton, Kit::buttonOrange, {62, -488}, [this] { onSelectdismantleButton(); },
              {.size = {484, 112}, .caption = text("만들기", "Make"), .captionSize = 38, .name = "make"});
}

void PetCustomBoxDismantleManager::initPetCustomBoxDismantle()
{
    if (isPlayDismantle) return; // it goes on as it was left
    dismantleIcon = {};
    _cellList = spareParts(petSlots);
    grid->setCount(static_cast<int>(_cellList.size()));
    nothingToDo->setActive(_cellList.empty());
    normalPetCustomLabel->setText(countText(countOfType(petSlots, CUSTOM_TYPE::normal)));
    specialPetCustomLabel->setText(countText(countOfType(petSlots, CUSTOM_TYPE::special)));
    dismantleBgPanel->object().setActive(false);
    dismantleSprite->stop();
    dismantleSprite->sprite().setSprite("petcustom_orb");
    showSlots();
}

std::vector<PetPart> PetCustomBoxDismantleManager::given() const
{
    std::vector<PetPart> parts;
    for (const std::optional<PetPart>& part : dismantleIcon)
        if (part) parts.push_back(*part);
    return parts;
}

int PetCustomBoxDismantleManager::copiesLeft(PetPart part) const
{
    return part.copies() - static_cast<int>(std::ranges::count(given(), part));
}

void PetCustomBoxDismantleManager::buildCell(const Layout& cell, int index)
{
    const PetPart part = _cellList[static_cast<std::size_t>(index)];
    const int left = copiesLeft(part);
    partCell(cell, part, {.count = left, .isSpent = left < 2}, [this, part] { _selectIcon(part); }).sound =
        "";
}

void PetCustomBoxDismantleManager::showSlots()
{
    const Layout ui = renewedGroup(Layout(*this, *scene), slots, "slots");
    for (std::size_t index = 0; index < partsForOne; ++index) {
        const std::size_t next = (index + 1) % partsForOne;
        if (dismantleIcon[index] && dismantleIcon[next]) lightLine(ui, slotPlaces[index], slotPlaces[next]);
    }
    for (std::size_t index = 0; index < partsForOne; ++index) {
        const std::string name = "slot" + std::to_string(index);
        Button& slot =
            ui.button("petcustom_socket", slotPlaces[index],
                      [this, index] { _onSelectCancellDismantle(index); }, {.sound = "", .name = name});
        if (!dismantleIcon[index]) continue;
        const Layout face(*this, slot.object());
        clipSprite(face, "ui_petcustom_dismantle_cell_select", {});
        face.sprite(dismantleIcon[index]->icon(), {});
    }

    const int specialCount = specialOdds(given());
    normalOdds->setText(std::to_string(100 - specialCount) + "%");
    specialOddsLabel->setText(std::to_string(specialCount) + "%");
    dismantleButton->setUsable(given().size() == partsForOne);
    grid->refresh();
}

void PetCustomBoxDismantleManager::_selectIcon(PetPart part)
{
    const auto free = std::ranges::find_if(dismantleIcon, [](const auto& slot) { return !slot; });
    if (isPlayDismantle || free == dismantleIcon.end() || copiesLeft(part) < 2) return;
    playSound("petcustom/sound_petcustom_select");
    *free = part;
    showSlots();
    ClipPlayer& flash =
        slots->addChild("selectEffect", slotPlaces[free - dismantleIcon.begin()]).add<ClipPlayer>();
    flash.play("ui_petcustom_dismantle_cell_effect", {&flash, [&flash] { flash.object().destroy(); }});
}

void PetCustomBoxDismantleManager::_onSelectCancellDismantle(std::size_t index)
{
    if (isPlayDismantle || !dismantleIcon[index]) return;
    playSound("petcustom/sound_petcustom_deselect");
    dismantleIcon[index].reset();
    showSlots();
}

void PetCustomBoxDismantleManager::onSelectdismantleButton()
{
    constexpr float effectTime = 1.21f;
    if (isPlayDismantle || given().size() != partsForOne) return;
    isPlayDismantle = true;
    dismantleButton->setUsable(false);
    dismantleSprite->play("ui_petcustom_dismantle_effect");
    playSound("petcustom/sound_petcustom_dismantle");
    dismantleBgPanel->object().setActive(true);
    after(effectTime, {this, [this] { dismantleAnim(); }}); // also while the other tab is shown
}

void PetCustomBoxDismantleManager::dismantleAnim()
{
    const PetPart made = makePetPart(given());
    showRewards({Reward::petPart(made.slot, made.value)}, {this, [this] { _closeRewardBox(); }});
    const std::string kind(enumName(made.type()));
    dismantleSprite->play("ui_petcustom_dismantle_effect_" + kind,
                          {this, [this] { dismantleBgPanel->object().setActive(false); }});
    playSound("petcustom/sound_petcustom_get_" + kind);
}

void PetCustomBoxDismantleManager::_closeRewardBox()
{
    isPlayDismantle = false;
    initPetCustomBoxDismantle();
    finished.notify();
}

}
