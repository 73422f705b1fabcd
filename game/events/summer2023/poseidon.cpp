/*
 * Holds Poseidon's speech in Korean and English and picks the part that fits a form. There are two
 * sets: the opening, a fixed dialogue whose rows name their speaker, and the talk, a table keyed
 * by creature and form. talkLines searches that table with the two values that a Form carries and
 * returns bare text in one language, without a speaker.
 */
#include "game/events/summer2023/poseidon.h"

#include "game/localisation/text.h"

namespace summer2023 {
namespace {

using enum TEXT_CHARACTER_TYPE;

// Only the opening rows use this speaker, so a change here doesn't reach the texts that talkLines
// returns.
constexpr Speaker poseidon{"포세이돈", "Poseidon", CHAR_ID::CHAR_POSEIDON};

// One thing to say about one form. Several rows may share a creature and a form, and together they
// make up the list for it.
struct TalkLine
{
    TEXT_CHARACTER_TYPE creature;
    // Has to equal Form::index, which begins again at 0 for each creature. It isn't the place
    // among all forms: the can's only form is 0 here, though its place is 3.
    int form;
    // Each row needs both, since the player's language decides which is read and nothing here
    // falls back on the other. Line breaks are written into the texts by hand and needn't agree:
    // the can's third row has one in Korean and two in English.
    const char *korean, *english;
};

// clang-format off
constexpr DialogueLine openingRows[] = {
    {poseidon, "내 이름은 포세이돈!\n바다의 아버지란다.",
     "My name is Poseidon!\nHe's the father of the sea."},
    {poseidon, "내 아이들 몇 명이,\n육지로 나가고 싶다는 구나.",
     "Some of my kids\nwant to go out on land."},
    {poseidon, "네가 좀 도와주지 않겠니?\n하핫! 어려운 일은 아니란다.",
     "Would you mind helping me?\nIt's not a hard thing."},
    {poseidon, "바닷속에 있는 마법 진주들을 모아,\n이 작은 바다 친구에게 먹여다오.",
     "Gather the magic pearls in the sea \nand feed them to this little sea friend."},
    {poseidon, "진주는 도전하기를 통해 모을 수 있단다.",
     "Pearls can be collected \nby challenging them."},
};

// Each form of the event needs at least two rows here, because the header promises that to
// callers. The clam has exactly two, so neither can go without a replacement. A new form must get
// its rows together with its entry in the table of forms. The search would find rows in any order;
// grouping them only helps the reader, but the order within a form is also that of the returned
// list.
constexpr TalkLine talkRows[] = {
    {jellyfishgirl, 0, "이 조그만 친구는 과연 어떻게 자랄지,\n궁금하지 않니?\n홀홀…",
     "Aren't you curious about\n how this little friend will grow up?\nHa..Ha…"},
    {jellyfishgirl, 0, "마법 진주를 많이 모으는 방법이 있단다.\n하지만 사람들은 싫어하지…",
     "There's a way to collect a lot of magic pearls.\nBut people don't like it…"},
    {jellyfishgirl, 0, "날 만나고 싶거든,\n“주간 미션”을 열심히 하면 된단다.",
     "You want to meet me,\nYou just have to work hard on the \"Weekly Mission\"."},
    {jellyfishgirl, 0, "바다는 지구의 어머니와도 같지!\n물을 소중히 대해주렴.",
     "The sea is like the mother of the earth!\nPlease treat the water well."},
    {jellyfishgirl, 0, "아주 몰랑몰랑하게 생긴\n귀여운 친구로구나.",
     "You're a very soft-looking\ncute friend."},
    {jellyfishgirl, 1, "오오..! 뭔가 변화가 생겼어.\n진주를 조금만 더 모아보렴!",
     "Oh, oh! Something's changed.\nCollect a little more pearls!"},
    {jellyfishgirl, 1, "작고 말랑말랑해 보이지 않니?\n정말 귀여운 친구야…",
     "Doesn't it look small and soft?\nWhat a cute friend..."},
    {jellyfishgirl, 1, "해파리는 6억 년 전부터 살던,\n아주 오래된 동물이란다.",
     "Jellyfish are very old animals\n that lived 600 million years ago."},
    {jellyfishgirl, 2, "얼마 남지 않을 것 같아.\n조금 더 힘을 내렴.",
     "I don't think there's much time left.\nLower your strength a little more."},
    {jellyfishgirl, 2, "이제 그럴듯하게 변했어.\n 바다를 떠날 준비가 다 됐군…",
     "Now it's become plausible.\n You're ready to leave the sea..."},
    {jellyfishgirl, 2, "바다를 떠나면 고생인데,\n도통 내 말을 듣질 않으니… 크흠…",
     "It's hard to leave the sea.\nYou don't listen to me… Hmm..."},
    {can, 0, "요즘에 이런 쓰레기들이\n많이 떠밀려 온단다.",
     "These days, \na lot of this garbage is being washed away."},
    {can, 0, "몇몇 바다 친구들은 쓰레기를\n자기 집처럼 이용하기도 하지.",
     "Some sea friends use trash like \ntheir own home."},
    {can, 0, "해양 쓰레기는 큰 골칫거리야.\n다들  일회용품 사용을 자제해 주렴.",
     "Marine waste is a big headache.\nEveryone, please refrain from \nusing disposable products."},
    {can, 0, "열심히 마법 진주를 모아서\n바다를 깨끗하게 정화해다오.",
     "Please gather magic pearls \nand cleanse the sea."},
    {stingrayboy, 0, "이 작은 친구는\n무척 해맑아 보이는구나.",
     "This little fella looks very bright."},
    {stingrayboy, 0, "참으로 사랑스러워 보이지 않니?\n마법 진주로 듬뿍 애정을 주렴.",
     "Doesn't it look so lovely?\nGive me a lot of love with magic pearls."},
    {stingrayboy, 0, "이 친구는 또 어떻게 자랄까?\n나도 궁금하구나.",
     "How should I grow this?\nI'm curious, too."},
    {stingrayboy, 1, "어엿한 가오리 모습으로 자랐구나\n열심히 진주를 모아준 덕분이란다!",
     "You grew up like a mantaray\nIt's because you collected pearls hard!"},
    {stingrayboy, 1, "만타 가오리는 다 자라면\n고래와 맞먹을 정도로 커진단다.",
     "When a manta ray grows up,\n it grows to the size of a whale."},
    {stingrayboy, 1, "가오리가 헤엄치는 모습은\n너무나도 우아한 것 같아…",
     "The way a manta ray swims\n seems so elegant..."},
    {stingrayboy, 2, "아주 발랄한 소년으로 자랐구나.\n장난기가 무척 많아보여…",
     "You grew up to be a very lively boy.\nYou look very playful…"},
    {stingrayboy, 2, "마법 진주를 줄 때마다\n춤추는 모습을 보렴.\n절로 흥이 나는군. 껄껄…",
     "Look at him dancing every time\n he gives him a magic pearl.\nIt's exciting by itself. Laughing..."},
    {stingrayboy, 2, "만타 가오리는 덩치는 크지만\n사람을 해치지 않는 온순한 동물이란다.",
     "The manta ray is a large but \ngentle animal that doesn't."},
    {clam, 0, "대왕조개는 1미터가 넘게 자란단다.\n수명도 100년 이상이나 되지!",
     "Giant clams grow more than 1 meter long.\nThe lifespan is more than 100 years!"},
    {clam, 0, "조개 안에 무엇이 있을까? \n마법진주를 줘보렴",
     "What's in the clam?\n Give me the magic pearl"},
    {orcagirl, 0, "검은 해양 생물이구나 \n어떤 생물이 생각나지 않니?",
     "It's a black marine creature \nCan't you think of any creature?"},
    {orcagirl, 0, "진주 먹는 모습이 귀엽구나\n 열심히 키워보렴",
     "You look cute eating pearls.\n Try to raise them"},
    {orcagirl, 1, "범고래가 되었구나! \n눈처럼 보이는 하얀 반점이 특징이지",
     "You've become a killer whale! \nIt's characterized \nby white spots that look like snow"},
    {orcagirl, 1, "범고래는 귀여운 외모와 달리,\n바닷속 최고의 포식자로 살고 있단다.",
     "Unlike their cute appearance,\n killer whales live as the best predators in the ocean."},
    {orcagirl, 2, "공놀이를 좋아하는,\n 귀여운 소녀가 되었구나.\n배구선수가 되고 싶은 걸까?",
     "You've become a cute girl who likes to play ball.\nDoes she want to be a volleyball player?"},
    {orcagirl, 2, "성장했을 때 모습이 궁금하구나\n마법진주를 열심히 줘보렴",
     "I'm curious about how you look when you grow up.\nGive me magic pearls"},
    {orcagirl, 2, "얼마 남지 않은 것 같아.\n조금만 더 힘내자꾸나.",
     "I don't think there's much time left.\nLet's cheer up a little more."},
    {conch, 0, "주인이 없는 소라구나.\n 마법 진주를 주면, 무슨 일이 생길까?",
     "It's a conch without an owner.\nIf you give me a magic pearl, what happens?"},
    {conch, 0, "진주를 줘서 바다의 소리를 들어보렴.\n정말 듣기 좋단다.",
     "Give me a pearl and listen to the sound of the sea.\nIt's really nice to hear."},
    {starfishman, 0, "불가사리 친구가 병에 갇혀있구나 \n 나올 수 있게 힘을 주렴",
     "Your starfish friend is stuck in a bottle. \n Give him strength to get out"},
    {starfishman, 0, "저런.. 아직은 힘이 \n부족한가 보구나",
     "Well, I guess you're not \nstrong enough"},
    {starfishman, 1, "마개를 뚫는데 성공했구나!\n조금 더 힘을 주면 될 거 같구나",
     "Drilling the plug. You did it!\nI think you can put more strength in it"},
    {starfishman, 1, "불가사리는 절대 끈으로 묶을 수 없단다. \n유연한 몸으로 빠져나가기 때문이지",
     "You can never tie a starfish with a string. \nBecause you get out with a flexible body"},
    {starfishman, 2, "거의 다 빠져나온 거 같구나! \n마지막으로 힘을 주렴!",
     "Looks like you're almost out of it! \nLastly, give me strength!"},
    {starfishman, 2, "불가사리는 뇌가 없단다. 신기하지 않니?\n 어떻게 움직이는 걸까?",
     "Starfish have no brain. Isn't it amazing?\nHow does it move?"},
    {treasurebox, 0, "보물 상자만 남았구나!\n이제는 아주, 평~범한 보상밖에 없단다.\n… …. 크흠…",
     "There's only a treasure box left!\nNow there are only very, \nvery ordinary rewards."},
    {treasurebox, 0, "이러다 내 살림살이 거덜 나겠다!\n 이제 그만 열어도 된단다.",
     "I'm going to lose my housekeeping!\nYou can stop opening it now."},
    {treasurebox, 0, "크흠… 그… 그 이상 열면… 어흠…",
     "Hmm... If you open it more than that...\nWell..."},
};
// clang-format on

}

// The span only refers to the rows, which last as long as the program, so it may be kept and
// copied freely.
constexpr std::span<const DialogueLine> openingLines = openingRows;

// Goes through the whole table and gathers the rows where both creature and index agree. For
// stingrayboy's form 1 that gives three texts, in the order of the table. A pair that no row has
// gives an empty list and no error, so a caller that picks a line relies on the table being
// complete.
std::vector<std::string_view> talkLines(const Form& form)
{
    std::vector<std::string_view> lines;
    // Both halves of the test are needed: index 0 alone would bring in the first form of all eight
    // creatures. The language is settled while the list is built, so a list that is kept doesn't
    // follow a later change of it.
    for (const TalkLine& line : talkRows)
        if (line.creature == form.creature && line.form == form.index)
            lines.emplace_back(text(line.korean, line.english));
    return lines;
}

}
