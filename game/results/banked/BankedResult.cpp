#include "game/results/banked/BankedResult.h"

#include "engine/tween.h"
#include "game/kit/buttons.h"
#include "game/kit/daily_plays.h"
#include "game/kit/look.h"
#include "game/kit/templates.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/visuals/sounds.h"

namespace {
constexpr LabelLook bankedCount{.size = 88, .outline = Type::ink, .outlineWidth = 7, .room = {250, 120}};

std::string times(int count) { return "x" + grouped(count); }
}

Layout BankedResult::bank(const BankedResultRow& facts, int count)
{
    row = facts;
    itemCount = count;
    const int formerStock = row.item.get();
    row.item.add(itemCount);
    flushSave();

    const Layout ui(*this);
    const Layout window = titledWindow(ui, {620, 480}, text("결과", "Result"),
                                       {.band = row.band, .at = {0, 170}, .closes = false});
    const Layout picture = window.group("picture", {0, 24});
    window.group(countPanel, "count", {110, 24}).label(itemCountLabel, times(itemCount), {}, bankedCount);
    window.label(row.showsFormerStock ? text("이전 보유", "You had") : text("보유", "You have"), {-110, -172},
                 within(Type::words, {180, 44}, Align::Right));
    if (row.showsFormerStock) {
        const Layout stock = window.group("formerStock", {110, -172});
        stock.sprite(Kit::panelNumber, {}, {230, 60});
        fittedSprite(stock, row.item.icon(), {-84, 0}, {54, 54});
        stock.label(grouped(formerStock), {24, 0}, within(Type::number, {150, 44}, Align::Right));
    } else {
        currencyBar(window, {214, -172}, {row.item});
    }
    if (itemCount > 0) offerMultiplier(ui, {0, -146});

    houseButton(ui, {-230, -320}, [this] { onSelectHomeButton(); });
    const auto again = [this] { onSelectPlayButton(); };
    if (row.again->plays)
        dailyPlayButton(ui, {60, -320}, *row.again->plays, again, {.separator = row.separator});
    else
        buttonRow(ui, {60, -320}, 400,
                  {{text("시작", "Play"), again, Kit::buttonGreen, Kit::play, "play", true}}, 120);
    return picture;
}

// The run's own items are stored already: the video adds the rest, even when this screen has gone by then.
void BankedResult::offerMultiplier(const Layout& ui, Vec2 at)
{
    const auto multiply = [result = Ref<BankedResult>(*this), row = row, count = itemCount] {
        const int factor = World::current().random.range(row.leastFactor, row.mostFactor + 1);
        row.item.add(count * (factor - 1));
        flushSave();
        if (result) result->showMultiplied(factor);
    };
    std::string factors = std::to_string(row.leastFactor);
    if (row.mostFactor > row.leastFactor) factors += text("~", " to x") + std::to_string(row.mostFactor);
    offerVideo(ui, at,
               {.video = row.video,
                .reportedAs = row.reportedAs,
                .caption = replaced(text("*배 받기", "Get x*"), '*', factors),
                .size = {400, 100},
                .name = "multiply"},
               {&user(), multiply});
}

void BankedResult::showMultiplied(int factor)
{
    itemCountLabel->setText(times(itemCount * factor));
    const Layout tag = Layout(*this, *countPanel).group("factor", {0, 98});
    tag.root().rotation = -6;
    tag.sprite(Kit::buttonRed, {}, {210, 66});
    tag.label(replaced(text("*배!", "* times!"), '*', std::to_string(factor)), {0, 5},
              within(Type::number, {180, 46}));
    countPanel->scale = {0.3f, 0.3f};
    world().tweens().scale(*countPanel, {1, 1}, 0.6f, {.ease = Ease::ElasticOut, .real = true});
    playSound("sound_reward");
}

void BankedResult::onSelectPlayButton()
{
    if (!object().isDying() && startBorrowedRun(*row.again)) object().destroy();
}

bool BankedResult::leaveByBack()
{
    auto* result = uiRoot().getBelow<BankedResult>();
    if (!result || !result->isShown()) return false;
    result->onSelectHomeButton();
    return true;
}

void BankedResult::onSelectHomeButton()
{
    if (object().isDying()) return;
    object().destroy();
    leaveBorrowedRun();
    if (!row.home.empty()) openTemplate(row.home);
}
