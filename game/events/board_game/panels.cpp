/*
 * Builds the pages that lie over the board: the waiting die, the roll and its offer, the choice of
 * a number, the chance card, the chest, the crossroad and the opening book. All but the offer
 * start from addStage, which shades the panel and lays a backdrop, so their places are measured
 * from that stage. The offer goes on the stage that showRoll returned, once the roll is over.
 * Answers go back through callbacks, and no page closes itself. The roll and the card run to times
 * that the throw waits out too, which is why both sides use the same constants.
 */
#include "game/events/board_game/panels.h"

#include "engine/tween.h"
#include "engine/world.h"
#include "game/events/board_game/art.h"
#include "game/kit/rays.h"
#include "game/kit/video_offer.h"
#include "game/kit/widgets.h"
#include "game/localisation/text.h"

namespace board_game {
namespace {

// Both are measured from the stage, which itself sits 130 above the panel's origin, so showPlace
// comes to 170 on the panel.
constexpr Vec2 showPlace{0, 40}, wordsPlace{0, -290};

// The wording is only for show. The steps come from stepsOf when the card is drawn, so a changed
// number has to be changed in both.
struct CardFace
{
    // Completes a picture's name: "walk" gives card_walk, which the three forward cards share.
    std::string_view sign;
    const char *korean, *english;
};

// By BOARDGAME_CARD_TYPE.
constexpr CardFace cardFaces[] = {
    {},
    {"walk", "앞으로 2칸!", "Forward 2!"},
    {"walk", "앞으로 3칸!", "Forward 3!"},
    {"walk", "앞으로 4칸!", "Forward 4!"},
    {"back", "뒤로 1칸…", "1 back…"},
    {"back", "뒤로 2칸…", "2 back…"},
    {"back", "뒤로 3칸…", "3 back…"},
    {"treasurebox", "보물 상자로!", "To a chest!"},
    {"start", "출발 칸으로!", "To the start!"},
    {"dice", "한 번 더!", "Roll again!"},
};

std::string dieShowing(int pips) { return picture("dice_" + std::to_string(pips)); }

void fadeIn(Object& object, float time, float delay = 0)
{
    // Hidden at once and not when the delay ends, so that nothing flashes up first: the steps in
    // showRoll stay unseen for 0.82 seconds, then appear over 0.2.
    object.alpha = 0;
    object.world().tweens().fade(object, 1, time, {.delay = delay});
}

struct Setting
{
    std::string_view picture;
    Vec2 at;
    float shade, rays;
};
// The die rolls in a tray, round which the cells can still be counted. What a cell brings has a page of its
// own.
constexpr Setting tray{"tray", {0, 30}, 0.35f, 420}, page{"glade", {0, -36}, 0.6f, 560};

Layout addStage(const Layout& panel, std::string_view title = {}, Setting setting = tray)
{
    panel.shade(setting.shade);
    const Layout stage = panel.group("stage", {0, 130});
    stage.sprite(picture(std::string(setting.picture)), setting.at);
    turningRays(stage, showPlace, {.size = setting.rays, .seconds = 24, .alpha = 0.7f});
    if (!title.empty()) {
        stage.sprite(Kit::titleBandYellow, {0, 336}, {520, 84});
        stage.label(title, {0, 344}, within(Type::title, {420, 56}));
    }
    return stage;
}

// A tap on a die only moves the marker and stores the number; OK hands over the last one stored.
// The player can change his mind until then.
class DieChoice : public Component
{
public:
    void layout(Layout& ui) override
    {
        marker = clipSprite(ui, picture("dice_select"), {}).object();
        marker->setActive(false);
        for (int pips = 1; pips <= 6; ++pips) {
            const std::string digit = std::to_string(pips);
            ui.button(picture("card_dice_" + digit), placeOfDie(pips),
                      [this, pips] { onVideoDiceSetting(pips); }, {.name = "die" + digit});
        }
        // Unusable until a die is picked. Before that videoDiceNum is 0, and a throw of 0 would be
        // paid for without a step, as the walk's loop ends at once.
        ui.button(okButton, Kit::buttonGreen, {0, -250}, [this] { chosen.answer(videoDiceNum); },
                  {.size = {320, 116},
                   .caption = text("확인", "OK"),
                   .captionSize = 40,
                   .name = "ok",
                   .main = true})
            .setUsable(false);
    }

    // Set by showDieChoice after the component is added. The OK button reads it only when pressed.
    Callback<int> chosen;

private:
    // Pips count from 1 and cells from 0, so die 4 takes cell 3. The buttons and the marker both
    // ask here and so stay aligned.
    static Vec2 placeOfDie(int pips) { return gridCell(pips - 1, 3, {206, 206}, {0, 150}); }

    void onVideoDiceSetting(int pips)
    {
        videoDiceNum = pips;
        marker->position = placeOfDie(pips);
        marker->setActive(true);
        okButton->setUsable(true);
    }

    int videoDiceNum = 0;
    Ref<Object> marker;
    Ref<Button> okButton;
};

// Turns a flat picture over by squeezing its width to almost nothing, changing the picture and
// widening it again.
class ChanceCard : public Component
{
public:
    void turn(BOARDGAME_CARD_TYPE card) { run(&ChanceCard::onCardInformation, card); }

private:
    // The card swings upright in 0.5 seconds, narrows from 0.55 to 0.75 and is changed at 0.75.
    // onCardOpen waits for one second more than that, 0.2 of which goes on the widening.
    Routine onCardInformation(BOARDGAME_CARD_TYPE card)
    {
        const Layout ui(*this);
        Sprite& paper = ui.sprite(picture("card"), {});
        object().rotation = -25;
        world().tweens().rotate(object(), 0, 0.5f, {.ease = Ease::ElasticOut});
        world().tweens().scale(object(), {0.02f, 1.1f}, 0.2f,
                               {.ease = Ease::In, .delay = cardTurnSeconds - 0.2f});
        // Has to last as long as the delay and the squeeze together, or the face would replace the
        // back while the card is still wide.
        co_await seconds(cardTurnSeconds);

        // The enum's value is the index and isn't checked, so a new card type needs its row at the
        // same place in cardFaces.
        const CardFace& face = cardFaces[static_cast<int>(card)];
        paper.setSprite(picture("card_face"));
        clipSprite(ui, picture("card_" + std::string(face.sign)), {0, 52});
        fadeIn(
            ui.label(text(face.korean, face.english), {0, -134}, within(Type::heading, {230, 50})).object(),
            0.3f);
        world().tweens().scale(object(), {1, 1}, 0.2f, {.ease = Ease::BackOut});
    }
};

}

// The number is already settled when this opens, but it isn't passed in: the die shows one until
// it is tapped.
void showWaitingDie(const Layout& panel, Callback<> roll)
{
    const Layout ui = addStage(panel);
    Tweens& tweens = World::current().tweens();
    Button& die = ui.button(dieShowing(1), showPlace, [roll]() mutable { roll.answer(); },
                            {.name = "roll", .main = true});
    die.area = {600, 700};
    tweens.move(die.object(), showPlace + Vec2{0, 36}, 0.35f, {.ease = Ease::Out, .repeats = -1});
    Object& hand = ui.sprite(Kit::hand, {100, -90}).object();
    tweens.move(hand, {84, -70}, 0.35f, {.ease = Ease::InOut, .repeats = -1});
    ui.sprite(Kit::windowDark, wordsPlace, {560, 92});
    fadeIn(
        ui.label(text("주사위를 눌러 굴려요!", "Tap the die to roll it!"), wordsPlace, Type::title).object(),
        0.5f);
}

// The steps fade in at rollSeconds, the moment at which rollDice goes on, either to add its offer
// or to wait a little before the walk.
Layout showRoll(const Layout& panel, int pips)
{
    const Layout ui = addStage(panel);
    ClipPlayer& die = clipSprite(ui, picture("dice"), showPlace + Vec2{0, 300});
    die.world().tweens().move(die.object(), showPlace, 0.56f, {.ease = Ease::BounceOut});
    // Two whole turns, so the die lands upright.
    die.world().tweens().rotate(die.object(), 720, 0.56f);
    // The fallen number replaces the tumbling clip while the die is still moving, 0.24 seconds
    // before it comes to rest. The clip is stopped first so that its next frame can't cover the
    // number.
    die.after(0.32f, {&die, [&die, pips] {
                          die.stop();
                          die.sprite().setSprite(dieShowing(pips));
                      }});
    soundCilp("dice");
    const std::string steps = replaced(text("*칸!", "Forward *!"), '*', std::to_string(pips));
    constexpr LabelLook look{.size = 76, .color = rgb(0xffdc40), .outline = Type::ink, .outlineWidth = 6};
    fadeIn(ui.label(steps, {0, 250}, look).object(), 0.2f, rollSeconds);
    return ui;
}

// `go` keeps the number as it fell; `videoWatched` leads to showDieChoice on a new panel.
void showNumberOffer(const Layout& stage, Callback<> go, Callback<> videoWatched)
{
    const Layout videoPanel = stage.group("videoPanel");
    videoPanel.button(
        Kit::buttonGreen, {0, -200}, [go]() mutable { go.answer(); },
        {.size = {420, 120}, .caption = text("이동!", "Go!"), .captionSize = 42, .name = "go", .main = true});
    offerVideo(videoPanel, {0, -330},
               {.video = VIDEO_TYPE::event_boardgame2023_dice,
                .caption = text("숫자 고르기", "Pick a number"),
                .size = {420, 104}},
               {&videoPanel.root(), [videoWatched]() mutable { videoWatched.answer(); }});
    fadeIn(videoPanel.root(), 0.2f);
}

void showDieChoice(const Layout& panel, Callback<int> chosen)
{
    const Layout ui = addStage(panel, text("숫자를 골라요", "Pick a number"), page);
    ui.group("videoDicePanel").root().add<DieChoice>().chosen = std::move(chosen);
}

void showCard(const Layout& panel, BOARDGAME_CARD_TYPE card)
{
    const Layout ui = addStage(panel, text("찬스 카드", "Chance card"), page);
    ui.group("card", showPlace).root().add<ChanceCard>().turn(card);
    soundCilp("card");
}

// `opened` goes to the clip that plays, so the throw needs no time of its own for the chest,
// unlike the crossroad, which it closes after 1.05 seconds.
void showChest(const Layout& panel, bool isSpecial, Callback<> opened)
{
    const Layout ui = addStage(
        panel, isSpecial ? text("특별 보물 상자", "Special chest") : text("보물 상자", "Treasure chest"),
        page);
    ui.group("chest", showPlace)
        .root()
        .add<ClipPlayer>()
        .play(picture(isSpecial ? "special" : "box"), std::move(opened));
    soundCilp("box");
}

void showCrossroad(const Layout& panel)
{
    const Layout ui = addStage(panel, text("갈림길", "Crossroad"), page);
    clipSprite(ui, picture("cross"), showPlace);
    ui.label(text("다음엔 지름길로!", "The short way is next!"), {0, -316}, Type::title);
    soundCilp("cross");
}

// The reward rises out of it.
void showOpenBook(const Layout& panel, const Reward& reward)
{
    const Layout ui = addStage(panel, text("책이 펼쳐진다!", "The book opens!"), page);
    clipSprite(ui, picture("open_book"), {0, -90});
    // Starts at a tenth of its size and reaches full size in the same 0.6 seconds in which it
    // rises from -60 to 130.
    Object& prize = fittedSprite(ui, rewardPicture(reward), {0, -60}, {260, 280}).object();
    prize.scale = {0.1f, 0.1f};
    prize.world().tweens().scale(prize, {1, 1}, 0.6f, {.ease = Ease::BackOut});
    prize.world().tweens().move(prize, {0, 130}, 0.6f);
    soundCilp("reward");
}

}
