#include "game/screens/episodes/EpisodeResult.h"

#include "engine/tween.h"
#include "game/core/GameData.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/screens/UISpriteMgr.h"
#include "game/visuals/sounds.h"

void EpisodeResult::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {620, 480}, episode.title(),
                                       {.band = episode.band, .at = {0, 230}, .closes = false});
    window.group(pictureRoot, "picture", {0, 24});
    window.group(overPicture, "overPicture", {0, 24});
    window.group(footerRoot, "footer", {0, -172});
    ui.group(offersRoot, "offers", {0, -140});
    layoutBottom(ui.group("UI/limitedResultBottomUIPrefab", {0, -360}));
}

Layout EpisodeResult::picture() { return {*this, *pictureRoot}; }
Layout EpisodeResult::footer() { return {*this, *footerRoot}; }
Layout EpisodeResult::offers() { return {*this, *offersRoot}; }

// Plays are recharged in the hub, not here.
void EpisodeResult::layoutBottom(const Layout& bar)
{
    playBar(
        bar, 0, [this] { onSelectHomeButton(); }, episode.plays, [this] { startRun(); },
        {.caption = text("다시 하기", "Retry"),
         .isAllowed = [this] { return mayRetry(); },
         .offersVideo = [] { return false; }});
}

void EpisodeResult::bank(const EpisodeItem& item, int count)
{
    if (episode.isFeatured()) {
        count *= 2;
        showFeatured();
    }
    item.stock.add(count);
    showCount(count);
    footer().label(text("보유", "You have"), {-110, 0}, within(Type::words, {180, 44}, Align::Right));
    currencyBar(footer(), {214, 0}, {item.stock});
    if (count <= 0) return;

    // The video pays even when this screen has gone by then.
    const auto again = [result = Ref<EpisodeResult>(*this), stock = item.stock, count] {
        stock.add(count);
        flushSave();
        playSound("sound_reward");
        if (result) result->showCount(2 * count);
    };
    offerVideo(offers(), {0, 55},
               {.video = item.video,
                .reportedAs = item.reportedAs,
                .caption = text("2배 받기", "Get x2"),
                .size = {400, 100},
                .name = "double"},
               {&user(), again});
}

void EpisodeResult::showCount(int count)
{
    constexpr LabelLook big{.size = 88, .outline = Type::ink, .outlineWidth = 7, .room = {250, 120}};
    const Layout panel = renewedGroup(Layout(*this, *overPicture), countPanel, "count", {110, 0});
    panel.label("x" + grouped(count), {}, big);
    countPanel->scale = {0.3f, 0.3f};
    world().tweens().scale(*countPanel, {1, 1}, 0.6f, {.ease = Ease::ElasticOut, .real = true});
}

void EpisodeResult::showFeatured() { featuredBadge(Layout(*this, *overPicture), {150, 112}); }

void EpisodeResult::showComplete()
{
    completeBadge(Layout(*this, *overPicture), {110, 0});
    footer().label(text("이 에피소드를 모두 마쳤어요!", "You have finished this episode!"), {},
                   within(Type::words, {520, 44}));
}

bool EpisodeResult::startRun()
{
    if (object().isDying() || !startEpisodeRun(episode.id)) return false;
    object().destroy();
    return true;
}

// The lobby opens the hub again.
void EpisodeResult::onSelectHomeButton()
{
    if (object().isDying()) return;
    object().destroy();
    hub().spriteMgr->leaveResult();
}

void completeBadge(const Layout& ui, Vec2 at)
{
    const Layout badge = ui.group("episodeComplete", at);
    clipSprite(badge, "episode_complete", {0, 12});
    badge.label(text("완료!", "COMPLETE"), {0, -17}, within(Type::onPicture, {160, 34}));
}

void featuredBadge(const Layout& ui, Vec2 at)
{
    const Layout badge = ui.group("todayContents", at);
    badge.root().rotation = -5;
    badge.sprite(Kit::buttonRed, {}, {210, 60});
    badge.label(text("오늘의 보너스", "Today's bonus"), {0, 5}, within(Type::onPicture, {186, 38}));
    badge.root().world().tweens().scale(badge.root(), {1.08f, 1.08f}, 0.3f,
                                        {.ease = Ease::InOut, .real = true, .repeats = -1});
}
