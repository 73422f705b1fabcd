#include "game/art/feature_art.h"
#include "game/core/GameData.h"
#include "game/kit/Popup.h"
#include "game/kit/buttons.h"
#include "game/kit/feature.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"
#include "game/profile/UserData.h"
#include "game/results/ResultPopupManager.h"
#include "game/screens/UISpriteMgr.h"

// Over the common result: the event items that the run has brought, and a video that multiplies them.
namespace event_items {
namespace {

constexpr std::string_view popupPath = "UI/eventItemPopupPrefab";
constexpr ProfileNumber stock = EVENT_ID::EVENT_HALLOWEEN2022_ITEM_COUNT;
constexpr int leastFactor = 2, mostFactor = 5;

class EventItemPopupManager : public Popup
{
public:
    void initEventPopup(int count)
    {
        rewardItemCount = count;
        const Layout window = titledWindow(Layout(*this), {620, 760}, text("이벤트 보상", "Event Reward"),
                                           {.band = Kit::titleBandPurple, .closes = false});
        window.sprite("event_popup_reward_yard", {0, 160});
        clipSprite(window, "event_popup_reward_jar", {0, 150});

        constexpr LabelLook large{.size = 64, .outline = Type::ink, .outlineWidth = 6, .room = {200, 84}};
        const Layout plain = window.group(plainOffer, "plain", {-150, -84});
        plain.sprite(Kit::windowCell, {}, {240, 140});
        plain.label(text("획득", "Collected"), {0, 40}, Type::words);
        plain.label(std::to_string(count), {0, -18}, large);
        const Layout most = window.group(videoOffer, "most", {140, -84});
        most.sprite(Kit::windowCellOn, {}, {270, 140});
        most.label(itemMaxLabel, std::to_string(count * mostFactor), {0, -18}, large);
        most.label(itemMultipleLabel, text("최대", "MAX"), {0, 40}, Type::words);

        window.label(text("보유", "You have"), {-110, -188}, within(Type::words, {220, 44}, Align::Right));
        window.label(itemTotalLabel, grouped(std::max(0, stock.get() - count)), {130, -188},
                     within(Type::heading, {220, 44}, Align::Left));

        rewardOk = confirmButton(window, {-150, -284}, {240, 100}, [this] { onSelectClose(); });
        offerVideo(window, {140, -284},
                   {.video = VIDEO_TYPE::event_result_item_double,
                    .caption = "x2 ~ x5",
                    .size = {270, 100},
                    .name = "multiply"},
                   {&user(), [popup = Ref(*this), count] { _completeDoubleVideo(popup, count); }});
    }

private:
    static void _completeDoubleVideo(const Ref<EventItemPopupManager>& popup, int count)
    {
        const int factor = World::current().random.range(leastFactor, mostFactor + 1);
        stock.add(count * (factor - 1));
        flushSave();
        if (popup) popup->showMultiplied(factor);
        if (const auto& result = hub().spriteMgr->OverUI)
            result->setEventItemMultiple(count * factor, factor);
    }

    void showMultiplied(int factor)
    {
        itemTotalLabel->setText(grouped(stock.get()));
        itemMaxLabel->setText(rewardItemCount * factor);
        itemMultipleLabel->setText("x" + std::to_string(factor));
        plainOffer->setActive(false);
        videoOffer->position.x = rewardOk->object().position.x = 0;
    }

    int rewardItemCount = 0;
    Ref<Object> plainOffer, videoOffer;
    Ref<Label> itemTotalLabel, itemMaxLabel, itemMultipleLabel;
    Ref<Button> rewardOk;
};

constexpr TemplateRow templates[] = {
    {.name = "event-items",
     .path = popupPath,
     .open = // the id is the number of items
     [](Object& object, const Opening& with) {
         auto& popup = object.add<EventItemPopupManager>();
         popup.closed = with.closed;
         popup.initEventPopup(with.id);
     },
     .preview = [] { openTemplate(popupPath, {.id = hub().EventItemCount}); },
     .sample =
         [] {
             hub().EventItemCount = 6;
             stock.set(48);
         }}};

// clang-format off
constexpr ArtRow pictures[] = {
    {.name = "event_popup_reward_yard", .from = "night_yard",
     .recipe = "|l 58 28 60 23 2 green; |e 52 35 6 7 orange; |e 64 35 6 7 orange; |e 58 35 5 8 orange; |e 76 41 5 4 orange", .size = {180, 100}},
    {.name = "event_popup_reward_jar",
     .recipe = "a 0 -6 29 280 440 3 coal; l -14 -8 -20 -26 2 white; e -21 -28 8 8 pink; A -21 -28 4 0 270 2 white; e 15 -14 8 7 lime;"
               "e 0 -17 9 8 red; &L -3 -25 3 -9 3 white; e -12 -10 7 6 sky; e 24 -9 6 6 yellow; |e 15 13 18 22 orange; e 0 13 17 23 orange; *;"
               "b -29 -10 58 6 purple; |P ink 7 10 19 10 13 0; P ink -18 18 -9 21 -5 18 0 22 5 18 9 21 18 18 11 29 -11 29",
     .motion = art::Hop}};
// clang-format on

}

extern constinit const Feature record{.name = "event_items", .templates = templates, .art = pictures};

}
