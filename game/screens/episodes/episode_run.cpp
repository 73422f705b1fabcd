#include "game/screens/episodes/episode_run.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/hud/counted_items.h"
#include "game/kit/borrowed_selection.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/profile/UserData.h"
#include "game/run/GameMgr.h"
#include "game/screens/episodes/EpisodeResult.h"

void showEpisodeResult(Object& parent)
{
    const EpisodeDef& episode = currentEpisode();
    if (!episode.paysAtStart && !hub().isDancingkingBonus) episode.plays.counter.add(1);
    constexpr ProfileNumber playCount = INTEGER_ID::PLAY_COUNT_EPISODE;
    playCount.add(1);
    openTemplate(episode.resultPath, {}, parent);
    hub().checkConversionEventPlayEpisode(playCount.get());
    flushSave();
}

void openAllEpisodes()
{
    for (const EPISODE_ID id : enumValues<EPISODE_ID>()) {
        const EpisodeDef& episode = episodeDef(id);
        user().TotalScore = std::max(user().TotalScore, episode.lockedBelow);
        user().updateOnOff(episode.seen, true, false);
    }
    user().store(SAVE_DATA::TOTAL_SCORE);
}

void previewEpisodeRun(EPISODE_ID id, const EpisodeCostume& costume)
{
    BorrowedSelection& selection = *BorrowedSelection::Instance();
    selection.borrowMap(episodeDef(id).map);
    if (costume.character) selection.borrowCharacter(*costume.character, costume.skinIndex);
    if (costume.pet) selection.borrowPets(*costume.pet);
    hub().episodeID = id;
    hub().isInEpisode = hub().isLimitedChallenge = true;
    hub().GameManager->initGameManager(); // dresses the climber
    previewRun(MODE_ID::LIMITED_MODE);
}

int chanceAt(std::span<const ItemChance> chances, int count)
{
    const auto band =
        std::ranges::find_if(chances, [count](const ItemChance& row) { return count <= row.upTo; });
    return band == chances.end() ? 0 : band->chance;
}

void collectEpisodeItems(int worth)
{
    hub().limitedItemCount += worth;
    if (auto* hud = runningHud<EpisodeHud>()) hud->playIconEffect();
}

void takeEpisodeItem(StageMgr&, int) { collectEpisodeItems(1); }

void EpisodeHud::ready()
{
    const Layout ui = renewedGroup(Layout(*this), panel, "episodeUI");
    iconObject = nullptr;
    if (showsComplete()) {
        runMgr().guiCount->object().parent()->setActive(false);
        return completeBadge(ui, {0, -216});
    }
    const std::string picture = icon();
    if (picture.empty()) return;
    const Layout sign = counterSign(ui, iconX());
    iconObject = sign.sprite(picture, {}).object();
    iconEffect = sign.group("iconEffect").root().add<ClipPlayer>();
}

void EpisodeHud::playIconEffect()
{
    if (!iconObject) return;
    iconObject->scale = {1.5f, 1.5f};
    world().tweens().scale(*iconObject, {1, 1}, 0.25f);
    iconEffect->object().setActive(true);
    iconEffect->play("episode_icon_effect", {this, [this] { iconEffect->object().setActive(false); }});
}
