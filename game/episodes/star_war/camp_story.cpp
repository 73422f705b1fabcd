// What is said in the camp.
#include "game/episodes/star_war/cast.h"

namespace star_war {
namespace {
using namespace cast;

// clang-format off
constexpr DialogueLine openingTalk[] = {
    {lala, "지휘관 님! 반가워요!", "Nice to meet you, Commander!"},
    {lala, "여기는 세상의 빛을 지키는\n별빛단의 야영지예요.",
     "This is the camp of the Starlight Squad. We guard the lights of the world."},
    {lala, "저는 별의 요정 라라!\n지휘관님의 길잡이랍니다.", "I'm Lala, the fairy of the stars, and I'll be your guide!"},
    {lala, "달에서 온 정복자 루나틱이\n도시의 빛을 모두 빼앗아 갔어요.",
     "The Lunatic, conquerors from the moon, have taken every light in town."},
    {lala, "그들과 맞서 싸우기 위해선,\n지휘관님의 도움이 필요해요!", "To fight against them,\nI need your help!"},
    {salesman, "당신이 새로운 지휘관이구나?", "You're the new commander?", otherSide},
    {salesman, "난 별의 힘을 이어받은,\n별빛 비지니스맨이라고 해.",
     "I'm a Starlight Businessman,\nwho took over the power of stars."},
    {salesman, "나도 온 힘을 다해 도울 테니,\n앞으로 잘 부탁해!",
     "I'll do my best to help you,\nso please take good care of us!"},
    {lala, "별빛 비지니스맨은 루나틱에\n맞설 수 있는 힘을 가진 소년이에요.",
     "Starlight Businessman is\na boy who has the power\nto stand up to Lunatic.", otherSide},
    {salesman, "루나틱을 몰아내려면\n별 에너지가 필요해.", "We need a star energy\nto drive Lunatic out.", otherSide},
    {salesman, "도전 시작 버튼을 통해\n별 150개를 모아와 줘.", "Please collect 150 stars\nthrough the Start button."},
};

// Returned for level 0, before a stage is won. Lala's broken-off "Actually..." is answered near
// the end of level12, where she admits she had doubted the commander, so the two must change
// together. In all these scripts otherSide stands exactly where the speaker differs from the line
// before, and the first line goes without it; adding or removing a line must keep that pattern.
constexpr DialogueLine level0[] = {
    {lala, "훌륭해요!\n이렇게 잘해주실 줄은… 사실…", "Excellent!\nI didn't expect you to be\nso good... Actually..."},
    {lala, "아… 아무것도 아니에요.", "Oh, it's nothing."},
    {salesman, "처음 치곤 제법이잖아? 좋아.\n이제 루나틱들과 싸울 수 있겠어.",
     "Good job! \nNow we can fight\nthe Lunatic.", otherSide},
    {salesman, "출격하기 버튼을 통해 스테이지를\n선택하고 전투를 시작하자!",
     "Let's select the area through\nthe stage button and\nstart the battle!"},
};

// Winning stage 0 leads here. Its one opponent is lala with an attack of 0, so the talk treats the
// fight as a test passed. The lamp that goes out then gives a reason for stage 1, the first with
// an opponent that hits back.
constexpr DialogueLine level1[] = {
    {salesman, "라라, 괜찮아? 가방을\n너무 세게 던졌나 봐.",
     "Are you all right, Lala? I threw that briefcase rather hard."},
    {lala, "별이 보여요… 아, 원래 보이죠.\n합격이에요!", "I'm seeing stars... but I always do. You passed!", otherSide},
    {salesman, "잠깐, 빵집 골목의 마지막\n가로등이 방금 꺼졌어.",
     "Wait. The last lamp in Bakery Lane just went out.", otherSide},
    {lala, "루나틱이에요! 별을 모아서\n어서 출격해요!", "The Lunatic! Gather stars, and let's go!", otherSide},
};

// The bigger one is middleboss1, who joins enemy1 in stage 2. The upgrade hint comes here because
// stages 0 and 1 have paid 20 stones each, enough for the salesman's first upgrade at 30. The
// promise about replays rests on retryStarStone: stage 1 pays 10 again.
constexpr DialogueLine level2[] = {
    {people, "고마워요! 그런데 더 큰 녀석이\n경기장 쪽으로 갔어요.",
     "Thank you! But a much bigger one went off toward the stadium."},
    {salesman, "더 큰 녀석이라…\n이 가방으로 될까?", "Much bigger? I only have the one briefcase.", otherSide},
    {lala, "루나틱이 떨어뜨린 쥬얼을 보세요!", "Look at the jewels they dropped!", otherSide},
    {lala, "강화하기 버튼을 누르면\n쥬얼로 더 강해질 수 있어요.", "Press Upgrade, and jewels will make you stronger."},
    {lala, "한 번 이긴 스테이지에서도\n쥬얼을 또 얻을 수 있고요.", "Stages you have won give jewels again, too."},
    {lala, "준비가 되면 경기장으로 가요!", "When you're ready: to the stadium!"},
};

// Must stay at level 3, because withRecruits makes the cheerleader active from that level and this
// talk introduces her and her button. The healing Lala promises is Squad::heal, 20 for each of her
// upgrade levels and so 0 until the first one. Her days alone in the stadium are taken up again in
// cheerleaderAtTop.
constexpr DialogueLine level3[] = {
    {cheerleader, "살았다! 불 꺼진 경기장에서\n사흘이나 응원했다고.",
     "Saved! I've been cheering in a dark stadium for three days."},
    {salesman, "아무도 없는데? 누구를?", "With nobody there? For whom?", otherSide},
    {cheerleader, "누구든 올 사람을!\n봐, 진짜 왔잖아.", "For whoever would come! And look, you came.", otherSide},
    {lala, "응원 수술이 빛나요!\n별이 당신을 골랐어요.", "Your pompoms are glowing! A star has chosen you.", otherSide},
    {cheerleader, "그럼 나도 갈래. 녀석들이 조명을\n고물상으로 끌고 갔어.",
     "Then I'm coming. They dragged our floodlights to the junkyard.", otherSide},
    {lala, "이제 빨간 표식에서는\n치어리더 버튼을 눌러 주세요.",
     "From now on, press her button on the red marks.", otherSide},
    {lala, "치어리더를 강화하면\n공격할 때 체력도 회복돼요!", "Upgrade her, and her attacks will heal you too!"},
};

// Brings in the boxer as an opponent two stages before he is fought, and has him leave this battle
// to others. The speaker non carries text that no character says: here a stage direction, in
// level5 the gunshot. The bullets being counted prepare for the sheriff's entrance there.
constexpr DialogueLine level4[] = {
    {cheerleader, "저 전구들, 전부 우리 동네 거잖아!", "All those bulbs are from our streets!"},
    {badpeople, "히익! 난 그냥 사고팔았을 뿐이야.", "Eek! I only buy and sell.", otherSide},
    {badpeople, "달 양반들이 전구 하나에\n은화 한 닢씩 준다길래…", "The moon folk pay a silver coin a bulb..."},
    {salesman, "그래서 그 은화, 지금 보이긴 해?", "And can you see your coins now?", otherSide},
    {badpeople, "…아니. 캄캄해서 셀 수가 없어.", "...No. It's too dark to count them.", otherSide},
    {badpeople, "알았어, 다 말할게!\n빛을 실어 가는 곳은…", "Fine, I'll talk! They ship the light to..."},
    {boxer, "거기까지. 입이 가볍군.", "That's enough out of you.", otherSide},
    {non, "(고철 더미 뒤에서\n누군가 총알을 세고 있다.)",
     "(Behind the scrap, somebody is quietly counting bullets.)", otherSide},
    {badpeople, "채, 챔피언! 난 아무 말 안 했어!", "Ch-champ! I didn't say a thing!", otherSide},
    {boxer, "전 챔피언이다.\n이제 조명 따위는 질색이야.", "Ex-champ. I've had enough of spotlights.", otherSide},
    {salesman, "사람이 왜 루나틱 편에 선 거야?", "Why would you side with the Lunatic?", otherSide},
    {boxer, "어두우면 지는 꼴도 안 보이거든.\n대장, 맡긴다.",
     "In the dark, nobody sees you lose. All yours, Captain.", otherSide},
    {middleboss, "쿠쿵! 월식 부엉이, 앞으로!", "Rrrumble! Eclipse Owl, forward!", otherSide},
};

// The sheriff becomes active at level 5, so his introduction and button hint belong at this index.
// His 412 lamps are counted home in level12 as "410, 411, 412", and the cocoa returns in
// sheriffAtTop, so change those with this. The slower bar is Squad::slowPercent, 10 for each of
// his levels.
constexpr DialogueLine level5[] = {
    {salesman, "휴, 겨우 이겼다.", "Phew. That was close."},
    {middleboss, "방심했구나! 납작하게 해 주마!", "Off your guard! I'll flatten you!", otherSide},
    {lala, "뒤예요! 피해요!", "Behind you! Look out!", otherSide},
    {non, "탕!", "BANG!", otherSide},
    {sheriff, "가로등 절도 412건.\n다음엔 경고로 안 끝난다.",
     "Four hundred and twelve stolen lamps. That was your warning.", otherSide},
    {salesman, "도망갔어… 당신은 누구죠?", "He ran off... Who are you?", otherSide},
    {sheriff, "이 구역 보안관이다.", "The sheriff around here.", otherSide},
    {sheriff, "석 달째 혼자 녀석들을 쫓고 있지.", "I've trailed them alone for three months."},
    {salesman, "혼자서는 힘들 텐데요.\n같이 가요.", "That's a long time alone. Come with us.", otherSide},
    {sheriff, "난 혼자 일한다.", "I work alone.", otherSide},
    {lala, "하지만 배지가 벌써 빛나는걸요?", "But your badge is glowing already.", otherSide},
    {cheerleader, "게다가 우리한텐 코코아도 있어!", "And we have cocoa!", otherSide},
    {sheriff, "…마시멜로도 있나?", "...With marshmallows?", otherSide},
    {lala, "환영해요! 파란 표식에서는\n보안관 버튼을 눌러 주세요.",
     "Welcome! Press his button on the blue marks.", otherSide},
    {lala, "보안관을 강화하면\n타이밍 바가 느려져요.", "Upgrade him, and the cursor slows down."},
};

// Leads into stage 6, where the boxer stands between enemy1 and enemy2. Getting up seven times
// sets up the hand held out to him in level7, the eighth. The lost title match and the clinging
// moonlight are both settled in boxerAtTop.
constexpr DialogueLine level6[] = {
    {salesman, "고물상 출구에 링이 있어.\n그 복서가 기다리고 있군.",
     "There's a ring at the junkyard gate. That boxer is waiting."},
    {sheriff, "결승전에서 진 날 사라진 친구지.\n나쁜 녀석은 아니었어.",
     "He vanished the night he lost his title. He was never a bad sort.", otherSide},
    {lala, "달빛이 그 사람의 슬픔에\n달라붙어 있어요.", "Moonlight is clinging to his sorrow.", otherSide},
    {cheerleader, "나 그 경기 봤어.\n일곱 번이나 일어났는걸!", "I saw that match. He got up seven times!", otherSide},
    {salesman, "그럼 여덟 번째는 우리가 돕자.", "Then let's help him up an eighth.", otherSide},
};

// Goes with the win of stage 6, which makes the boxer active at level 7, so he has to change sides
// within this talk. Critical hits are tied to upgrading him because criticalPercent is 5 for each
// level and 0 at the start. His last words point to stage 8, where luna is met.
constexpr DialogueLine level7[] = {
    {boxer, "또 졌군. 웃고 싶으면 웃어.", "Lost again. Go on, laugh."},
    {salesman, "웃을 힘도 없어. 자, 손 잡아.", "I'm too sore to laugh. Here, take my hand.", otherSide},
    {boxer, "…왜 나 같은 걸 일으키는 거지?", "...Why help up the likes of me?", otherSide},
    {cheerleader, "팬이니까! 이따 사인해 줘!", "Because I'm a fan! Sign my pompom later!", otherSide},
    {sheriff, "벌은 봉사 활동으로 하지.\n우리와 함께.", "I sentence you to community service. With us.", otherSide},
    {boxer, "하. 좋아, 한 라운드 더 뛰지.", "Ha. All right, one more round.", otherSide},
    {boxer, "빛은 숲으로 실려 가.\n루나틱의 아가씨가 거기 있어.",
     "The light goes to the forest. Their young mistress lives there."},
    {lala, "표식을 전부 맞히면\n복서가 한 번 더 공격해요!", "Hit every mark, and the boxer adds a punch!", otherSide},
    {lala, "강화하면 치명타도 터진답니다.", "Upgrade him for critical hits."},
};

// Spoken before stage 8, with luna as its third opponent. That she never shuts her eyes is only a
// hint, and Lala only guesses at fear; level9 confirms it, so this talk must not give it away.
constexpr DialogueLine level8[] = {
    {salesman, "숲 한가운데만 대낮처럼 밝아.", "The heart of the forest is as bright as day."},
    {cheerleader, "저 많은 등불 속에서\n혼자 뭘 하는 걸까?",
     "What is she doing, all alone with so many lamps?", otherSide},
    {boxer, "루나는 잠을 안 자.\n눈 감는 걸 본 적이 없어.",
     "Luna never sleeps. I've not once seen her shut her eyes.", otherSide},
    {lala, "혹시… 무서운 게 아닐까요?", "Could she be... afraid?", otherSide},
};

// Winning stage 8 also grants Luna as a character, so she has to come over to the squad here,
// while Walter stays an opponent for stage 10. His "presents" and the signed contract are
// explained in level11 and answered by a real present in level12. The Korean word for her two-week
// nights comes back in the cheerleader's promise there.
constexpr DialogueLine level9[] = {
    {luna, "안 돼, 끄지 마!\n제발 하나만 남겨 줘!", "No, don't put them out! Please, leave me one!"},
    {sheriff, "루나틱의 아가씨가\n어둠을 무서워한다고?", "The mistress of the Lunatic, afraid of the dark?", otherSide},
    {salesman, "아무도 안 꺼. 얘기해 줄래?", "Nobody's putting them out. Will you tell us?", otherSide},
    {luna, "달에는 제 빛이 없어.\n밤이 보름씩 이어진다고.",
     "The moon has no light of its own. Our nights last two weeks.", otherSide},
    {walter, "아가씨, 그런 자들과\n말씀 나누시면 안 됩니다.", "My lady, you mustn't talk to such people.", otherSide},
    {luna, "월터! 이 등불들,\n선물 받은 거라고 했잖아.", "Walter! You told me these lamps were presents.", otherSide},
    {walter, "…넓은 의미에서는 그렇습니다.", "...In the broadest sense, my lady.", otherSide},
    {luna, "저 아래 아이들은\n지금 어둠 속에 있는 거야?", "So the children down there are in the dark now?", otherSide},
    {walter, "아가씨만 울지 않으시면 됩니다.", "All that matters is that you don't cry.", otherSide},
    {luna, "난 그런 빛은 싫어.", "I don't want that kind of light.", otherSide},
    {luna, "전부 돌려줄래.\n난 이 사람들과 갈 거야.", "I'm giving it back. I'm going with them."},
    {walter, "늦었습니다. 계약은\n이미 맺어졌으니까요.", "Too late. The contract is signed.", otherSide},
    {salesman, "계약? 누구하고?", "A contract? With whom?", otherSide},
    {walter, "모래시계의 주인이십니다.", "With the keeper of the hourglass.", otherSide},
    {walter, "숲 끝으로는 오지 마십시오.\n부탁입니다.", "Do not come to the forest's end. I beg you."},
};

// Prepares for stage 10, where walter stands between two bosses. He is shown as forced into the
// fight because winning it grants him as a character, and the next talk already has him on
// friendly terms.
constexpr DialogueLine level10[] = {
    {boxer, "영감 손이 떨리고 있었어.\n싸우기 싫은 주먹이야.",
     "The old man's hands shook. Those fists don't want a fight."},
    {sheriff, "협박받는 사람의 얼굴이더군.", "I know a blackmailed man when I see one.", otherSide},
    {lala, "숲 끝에 달로 가는 계단이 있어요.\n월터가 지키고 있고요.",
     "The stairs to the moon are at the forest's end. Walter guards them.", otherSide},
    {salesman, "나쁜 계약은 내 전문이지.\n파기하러 가자.",
     "Bad contracts are my line of work. Let's tear this one up.", otherSide},
    {cheerleader, "루나, 내 손 잡아.\n이 수술은 밤새 빛나!",
     "Hold my hand, Luna. These pompoms glow all night!", otherSide},
};

// The last talk before nemesis, who is alone in stage 11 with 10000 hp. Walter's loan of one
// night-light, with all light as its interest, explains the contract from level9. His question
// about interest in level12 depends on this wording.
constexpr DialogueLine level11[] = {
    {walter, "등불 하나를 빌렸을 뿐인데,\n이자가 세상의 모든 빛이었습니다.",
     "I borrowed one night-light. The interest was all the light in the world."},
    {salesman, "작은 글씨를 안 읽으셨군요.", "You didn't read the small print.", otherSide},
    {walter, "너무 어두웠거든요.\n네메시스는 달에 있습니다.", "It was too dark to. Nemesis waits on the moon.", otherSide},
    {lala, "모래가 얼마 안 남았어요!", "The sand has nearly run out!", otherSide},
    {boxer, "마지막 라운드군.", "Last round, then.", otherSide},
    {sheriff, "영장은 준비됐다.", "I have the warrant ready.", otherSide},
    {cheerleader, "별빛단, 하나, 둘, 셋!", "Starlight Squad: one, two, three!", otherSide},
    {salesman, "지휘관, 끝까지 부탁해.", "See us through, Commander.", otherSide},
    {lala, "이번엔 루나와 월터도\n함께 싸울 거예요!", "Luna and Walter will fight beside us this time!", otherSide},
};

// Follows the win of stage 11 and closes the story: the lamps are all back, the contract is ash,
// and the lantern is given without interest. The stragglers near the end lead on to the second
// map, whose first stage has an attack of 590 against the 480 of stage 11. Later levels have no
// talk of their own, so nothing may be left open here that needs one.
constexpr DialogueLine level12[] = {
    {nemesis, "[으음… 운명의 모래시계를\n멈추는 존재들이라… 재밌군.]",
     "[Um…Mortalis tampering with the\nsands of destiny... interesting.]"},
    {nemesis, "[이번 아침은 가져가라.\n밤은 또 올 테니.]", "[Keep this morning, then. There will be other nights.]"},
    {lala, "사라졌어요… 우리가 이겼어요!", "Gone... We've won!", otherSide},
    {salesman, "계약서도 재가 됐어.", "And the contract is ash.", otherSide},
    {cheerleader, "저기 봐! 도시에 불이 켜진다!", "Look! The city is lighting up!", otherSide},
    {sheriff, "410, 411, 412. 전부 돌아왔군.", "410, 411, 412. All accounted for.", otherSide},
    {boxer, "조명도… 나쁘지 않네.", "Bright lights aren't so bad after all.", otherSide},
    {walter, "아가씨, 이제 달은\n다시 어두워집니다.", "My lady, the moon will be dark again.", otherSide},
    {luna, "괜찮아. 어두우니까\n저 불빛이 다 보이는걸.",
     "That's all right. In the dark I can see all their lights.", otherSide},
    {salesman, "그래도 이건 받아.\n우리 야영지의 등불이야.",
     "Take this all the same. It's our camp lantern.", otherSide},
    {walter, "이런 귀한 것을…", "Something so precious...", otherSide},
    {walter, "실례지만, 이자는 얼마입니까?", "Forgive me, but at what interest?"},
    {salesman, "없어요. 이번엔 진짜 선물이에요.", "None. This one really is a present.", otherSide},
    {walter, "…안경에 김이 서리는군요.", "...My spectacles seem to have misted up.", otherSide},
    {monster, "데굴… 우리도 쬐어도 돼?", "Rrroll... May we sit by it too?", otherSide},
    {salesman, "물론이지. 먹지만 마.", "Of course. Just don't eat it.", otherSide},
    {cheerleader, "보름마다 놀러 올게!", "We'll visit every full moon!", otherSide},
    {lala, "지휘관님, 사실 처음엔\n못 해내실 줄 알았어요.",
     "Commander, what I didn't say back then: I thought you'd never make it.", otherSide},
    {lala, "틀려서 정말 기뻐요!", "I'm so glad I was wrong!"},
    {sheriff, "잔당이 남았다. 더 사나운 놈들이야.", "There are stragglers. The harder sort.", otherSide},
    {boxer, "재대결이라면 언제든지.", "I'm always up for a rematch.", otherSide},
    {salesman, "자 그럼. 이제 돌아가 볼까?", "Well, shall we go back now?", otherSide},
};

// The first of four talks about a finished set of upgrades. Players choose the order in which they
// finish them, so none of the four may rely on another having been heard; they look back only to
// the level talks.
constexpr DialogueLine salesmanAtTop[] = {
    {salesman, "사실 난 매번 무릎이 떨렸어.", "To be honest, my knees shook every single time."},
    {lala, "알아요. 소리가 들렸거든요.", "We know. We could hear them.", otherSide},
    {boxer, "그래도 늘 맨 앞에 섰잖아.", "And you still stood at the front.", otherSide},
    {cheerleader, "떨면서 가는 게 제일 멋진 거야!",
     "Going on while you shake is the best kind of brave!", otherSide},
    {lala, "별이 가장 밝게 빛나요.\n그게 바로 용기예요!", "Your star is at its brightest. That is courage!", otherSide},
    {sheriff, "좋은 얼굴이 됐군.", "It suits you, kid.", otherSide},
    {salesman, "고마워. 내일은 휴가도\n신청해 볼래!", "Thanks. Tomorrow I might even ask for a day off!", otherSide},
};

// Looks back to level3, where she says she had cheered for three days; here she admits to one
// pause. The sheriff's answer fits level5, which has him on the thieves' trail for three months by
// then. Changing either account means checking this one.
constexpr DialogueLine cheerleaderAtTop[] = {
    {cheerleader, "있지, 그 경기장에서\n나 사실 한 번 멈췄었어.", "You know, in that stadium, I did stop once."},
    {salesman, "응원을?", "Stop cheering?", otherSide},
    {cheerleader, "아무도 안 올 것 같아서.\n응원은 소용없는 것 같아서.",
     "I thought nobody would come. That cheering did nothing.", otherSide},
    {lala, "그런데 왜 다시 시작했어요?", "What made you start again?", otherSide},
    {cheerleader, "조용한 게 더 무서웠거든.", "The quiet was worse.", otherSide},
    {sheriff, "그 소리, 나도 들었다.", "I heard you, that night.", otherSide},
    {cheerleader, "정말? 고물상에서?", "Really? From the junkyard?", otherSide},
    {sheriff, "배지를 버리려던 참이었지.\n덕분에 관뒀다.", "I was about to throw my badge away. I didn't.", otherSide},
    {salesman, "우리도 그 소리를 따라간 거야.", "It's how we found you, too.", otherSide},
    {boxer, "네 목소리엔 쓰러질 수가 없어.", "A man can't stay down with you around.", otherSide},
    {cheerleader, "다 닿고 있었구나…\n이제 절대 안 멈출 거야!",
     "So it did reach you... I'll never stop again!", otherSide},
};

// The boxer expects to be on the list because he sided with the Lunatic in level4, and the cocoa
// was offered to the sheriff in level5. The crossed-out names come before his explanation, so that
// the new idea of justice answers Lala's surprise.
constexpr DialogueLine sheriffAtTop[] = {
    {sheriff, "수첩을 다 썼군.", "My notebook is full."},
    {boxer, "범인 명단? 내 이름도 있겠네.", "Your list of crooks? I'm in it, I guess.", otherSide},
    {lala, "어머, 전부 줄이 그어져 있어요.", "Oh! They're all crossed out.", otherSide},
    {sheriff, "예전엔 잡아넣으면 끝인 줄 알았다.", "I used to think it ended with the lock-up.", otherSide},
    {sheriff, "그런데 다들 사정이 있더군.\n겁이 났거나, 외로웠거나.", "But each had a reason. They were scared, or lonely."},
    {sheriff, "그래서 이젠 이유부터 적는다.", "So now I write down the reason first."},
    {lala, "배지가 눈부셔요!", "Your badge is dazzling!", otherSide},
    {boxer, "내 옆엔 뭐라고 적었어?", "What did you put next to me?", otherSide},
    {salesman, "어디 보자. '좋은 친구'.", "Let me see. It says: good friend.", otherSide},
    {salesman, "내 옆엔… '코코아를 너무 묽게 탐'?", "And by me... makes weak cocoa?"},
    {sheriff, "사실은 사실이니까.", "Facts are facts.", otherSide},
    {sheriff, "바로잡을 기회를 주는 것.\n그게 내 정의다.", "A chance to put it right. That's my justice."},
};

// Turns around what level4 and level6 set up: the man who had enough of spotlights asks for every
// light, and the moonlight that clung to him becomes dawn. The four seats match the four others
// who speak here, so adding or dropping a speaker affects that number.
constexpr DialogueLine boxerAtTop[] = {
    {boxer, "어젯밤 그 결승전 꿈을 꿨어.", "I dreamed of that title match last night."},
    {boxer, "똑같이 졌는데,\n이상하게 괜찮더라.", "I lost, same as ever. Funny, I didn't mind."},
    {cheerleader, "뭐가 달랐는데?", "What was different?", otherSide},
    {boxer, "내 코너에 너희가 있었어.", "You lot were in my corner.", otherSide},
    {sheriff, "마침 편지가 왔다.", "A letter came for you.", otherSide},
    {sheriff, "재대결 신청서야.\n내가 대신 냈지.", "Your rematch is on. I filed the form myself."},
    {lala, "글러브의 달빛이 변하고 있어요!", "The moonlight on your gloves is changing!", otherSide},
    {lala, "새벽빛이에요. 희망의 색이요!", "It's dawn light. The color of hope!"},
    {salesman, "맨 앞줄로 네 장 부탁해.", "Four front-row seats, please.", otherSide},
    {boxer, "조명을 전부 켜라고 해.\n다 보여 줄 테니까!",
     "Tell them to turn on every light. I want to be seen!", otherSide},
};
// clang-format on
}

// Kept apart from the level table because level 0 has a talk of its own as well. The 150 stars
// asked for in this text repeat the price of stage 0 in stageTable and must follow it if that
// changes.
Script openingDialogue() { return openingTalk; }

// The level is the number of stages won, as stageLevel counts them, so a talk belongs to the
// situation after that many wins. It must not be negative, since only the upper end is tested.
// Levels above 12 get an empty Script.
Script levelDialogue(int level)
{
    // The position is the level, so the order matters. There are thirteen entries, MAX_STAGE + 1:
    // one before the first win and one after each of the twelve stages of the first map.
    constexpr Script scripts[] = {level0, level1, level2, level3,  level4,  level5, level6,
                                  level7, level8, level9, level10, level11, level12};
    // The bound is inclusive because level 12, reached by winning stage 11, still has its talk.
    // Level 13 gets the default Script and never reaches the array.
    return level <= MAX_STAGE ? scripts[level] : Script();
}

// Takes only the four who can be upgraded, salesman to boxer. There is no entry for luna or walter
// and no test for them, so callers must not pass them.
Script upgradeDialogue(UPGRADE_CHARACTER id)
{
    // Must follow the order of UPGRADE_CHARACTER. A fifth entry would not compile, but a missing
    // one would quietly become an empty Script.
    constexpr Script scripts[upgradableCount] = {salesmanAtTop, cheerleaderAtTop, sheriffAtTop, boxerAtTop};
    // The enum value is the index: sheriff is 2 and gets sheriffAtTop.
    return scripts[static_cast<int>(id)];
}

}
