#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/figures.h"
#include "game/kit/scroll_grid.h"
#include "game/localisation/LanguageMgr.h"
#include "game/meta/missions/sets.h"
#include "game/meta/missions/tabs/MissionTab.h"
#include "game/meta/missions/tabs/tabs.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace missions {
namespace {

// Where a member stands on its poster; a crowd stands in two rows.
Vec2 placeOnPoster(int index, int count)
{
    const bool isCrowd = count > 4;
    const Vec2 place = gridCell(index, count, {isCrowd ? 440.0f / static_cast<float>(count - 1) : 126, 0});
    return {place.x, isCrowd && index % 2 == 1 ? -66.0f : -124.0f};
}

// A column of posters. While a piece is painted the popup is busy, and nothing else answers.
class MissionSetManager : public MissionTab
{
    struct Painting
    {
        MISSION_SET_ID set;
        int index;
        bool isBrushing; // then the piece fades in
    };

    void fill(const Layout& ui) override
    {
        cells = scrollGrid(
            ui, {0, -104}, {.view = {624, 836}, .spacing = {604, 590}},
            static_cast<int>(enumValues<MISSION_SET_ID>().size()),
            [this](const Layout& cell, int index) { initMissionSetCell(cell, MISSION_SET_ID{index}); });
    }

    void initMissionSetCell(const Layout& place, MISSION_SET_ID set)
    {
        const Layout cell = place.group(enumName(set));
        cell.sprite(Kit::windowCell, {}, {598, 578});
        cell.label(LanguageMgr::Instance()->getMissionSetName(set), {0, 250},
                   within(Type::heading, {560, 48}));
        initMissionSetPoster(cell.group("poster", {0, 80}), set);
        const auto members = getMissionSetList(set);
        const Vec2 first{-84, members.size() > 4 ? -120.0f : -172.0f};
        for (int index = 0; const CHAR_ID member : members) {
            initMissionSetIconButton(cell, set, member, gridCell(index, 4, {102, 104}, first));
            ++index;
        }
        _updateRewardButton(cell.group("prize", {208, -172}), set);
    }

    bool isPainting(MISSION_SET_ID set) const { return painting && painting->set == set; }
    bool isPainting(MISSION_SET_ID set, int index) const
    {
        return isPainting(set) && painting->index == index;
    }

    void initMissionSetPoster(const Layout& poster, MISSION_SET_ID set)
    {
        poster.sprite("ui_mission_set_" + std::string(enumName(set)) + "_bg", {});
        const auto members = getMissionSetList(set);
        const auto count = static_cast<int>(members.size());
        for (const int firstOfRow : {1, 0}) // from the back
            for (int index = firstOfRow; index < count; index += 2)
                _showPiece(poster, set, index, placeOnPoster(index, count));
        if (isPainting(set) && painting->isBrushing)
            clipSprite(poster, "ui_mission_set_painting",
                       placeOnPoster(painting->index, count) + Vec2{0, 80});
    }

    // Who isn't painted yet is a shadow.
    void _showPiece(const Layout& poster, MISSION_SET_ID set, int index, Vec2 at)
    {
        const float size = getMissionSetList(set).size() > 4 ? 1 : 4.0f / 3;
        const CHAR_ID member = getMissionSetList(set)[static_cast<std::size_t>(index)];
        const bool isFresh = isPainting(set, index);
        if (isFresh || !user().getMissionSetData(set, index)) {
            ClipPlayer& shadow = characterFigure(poster, member, 0, at, size);
            shadow.pause(true);
            shadow.sprite().tint = {20, 12, 40, 110};
            if (!isFresh || painting->isBrushing) return;
        }
        Object& piece = characterFigure(poster, member, 0, at, size).object();
        piece.name = "piece" + std::to_string(index);
        if (!isFresh) return;
        piece.alpha = 0;
        world().tweens().fade(piece, 1, 0.8f);
    }

    void initMissionSetIconButton(const Layout& cell, MISSION_SET_ID set, CHAR_ID charID, Vec2 at)
    {
        const int index = getMissionSetIndex(set, charID);
        const CharacterAniInfo& character = hub().CharacterPath.at(charID);
        const bool isOwned = hub().getIsUnlockCharacter(charID), isDue = isPieceDue(set, charID);
        const auto paper = isDue ? Kit::windowCellOn : isOwned ? Kit::windowCell : Kit::windowCellOff;
        const std::string name = "member" + std::to_string(index);
        Button& button = cell.button(paper, at, [this, set, charID] { onSelectCharacterButton(set, charID); },
                                     {.size = {98, 98}, .name = name});
        const Layout icon(*this, button.object());
        const bool isSecret = !isOwned && !character.isActive;
        fittedSprite(icon, isSecret ? "ui_mission_set_icon_secret" : character.aniName.iconName(), {},
                     {78, 78})
            .grey = !isOwned;
        constexpr Vec2 corner{28, -28};
        if (isDue)
            clipSprite(icon, "mission_brush", corner);
        else if (isPainting(set, index) && painting->isBrushing)
            clipSprite(icon, "ui_mission_set_icon_complete", corner);
        else if (isOwned)
            icon.sprite("mission_tick", corner);
    }

    void _updateRewardButton(const Layout& prize, MISSION_SET_ID set)
    {
        if (user().getMissionSetRewardData(set)) return completeStamp(prize, {});
        const bool isDue = isSetRewardDue(set) && !isPainting(set);
        if (const auto reward = setReward(set))
            rewardCell(prize, *reward, {0, 42}, isDue ? RewardState::Due : RewardState::Waiting, 120);
        else
            fittedSprite(prize, "box_mystery", {0, 42}, {140, 120});
        claimButton(prize, {0, -62}, {150, 76}, isDue, [this, set] {
            if (claimSetReward(set)) updateCells();
        });
    }

    void onSelectCharacterButton(MISSION_SET_ID set, CHAR_ID charID)
    {
        if (painting) return;
        if (!hub().getIsUnlockCharacter(charID) && hub().CharacterPath.at(charID).isActive)
            return popup->_moveCharacterShop(charID);
        if (!collectPiece(set, charID)) return;
        painting = {set, getMissionSetIndex(set, charID), true};
        run(&MissionSetManager::activePosterPiece);
    }

    Routine activePosterPiece()
    {
        popup->setBusy(true);
        cells->scrollTo(number(painting->set));
        cells->refresh();
        playSound("sound_mission_painting");
        co_await seconds(1.2f);
        painting->isBrushing = false;
        cells->refresh();
        co_await seconds(1.5f);
        painting.reset();
        popup->setBusy(false);
        updateCells();
    }

    void updateCells()
    {
        cells->refresh();
        popup->_updateMissionNew();
    }

    Ref<ScrollGrid> cells;
    std::optional<Painting> painting;
};

}

void showMissionSetBg(Object& page, MissionManager& popup) { page.add<MissionSetManager>().initTab(popup); }

}
