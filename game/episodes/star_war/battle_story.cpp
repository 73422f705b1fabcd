// What is said before the battles.
#include "game/episodes/star_war/cast.h"

namespace star_war {
namespace {
using namespace cast;

// clang-format off
constexpr DialogueLine battle0[] = {
    {lala, "실전은 아직 위험하니,\n제가 상대 해드릴게요!", "The first battle is dangerous,\nso practice with me."},
    {salesman, "아래 타이밍 바에 표식을 보고, 타이밍에\n맞춰 버튼을 눌러주면 공격할 수 있어.",
     "Look at the mark on the bar,\nyou can attack by pressing\nthe button in time.", otherSide},
    {salesman, "표식 개수만큼 버튼을 누를 수 있으니까,\n실수하지 않고 눌러야 해.",
     "There are only a few chances,\nso don't mistake."},
    {salesman, "표식 맞추기가 끝나면, 성공한 횟수만큼\n공격할 수 있어.",
     "When you're done matching,\nyou can attack as\nyou've succeeded."},
    {lala, "우리의 공격 턴이 끝나면\n적의 공격이 시작돼요.",
     "At the end of the attack turn,\nThe enemy's attack begins.", otherSide},
    {lala, "체력이 모두 떨어지면 패배하니까, 최대한\n많은 공격을 성공시키는 게 중요해요.",
     "if you lost all your HP, you'll lose.\nso it's important to succeed\nin many markers."},
    {salesman, "지휘관.\n이제 너의 실력을 발휘할 때야.", "Commander,\nnow it's your turn.", otherSide},
    {salesman, "연습 게임이니까,\n마음을 비우고 전투를 시작해 보자!",
     "It's a practice game,\nso don't worry and\nlet's start the battle!"},
};

// The speaker changes with every line here, so all but the first are marked otherSide. When one
// speaker has two lines in a row, the second goes without the mark, as with lala in battle2.
// Inserting or removing a line can therefore mean changing the mark on the next one.
constexpr DialogueLine battle1[] = {
    {people, "도와줘요! 돌멩이가\n오븐 불까지 먹어요!", "Help! A pebble is eating the fire in my oven!"},
    {salesman, "멈춰! 지붕 위의 너희도!", "Stop! And you on the roof, too!", otherSide},
    {walter, "아가씨, 바람이 찹니다. 가시지요.", "The wind is cold, my lady. Let us go.", otherSide},
    {luna, "응… 등불은 더 오는 거지?", "Yes... More lamps are coming, aren't they?", otherSide},
    {boxer, "조약돌, 저 양복쟁이를 치워.", "Pebble, get rid of the suit.", otherSide},
    {monster, "데굴데굴! 반짝이는 건 내 거!", "Rrroll! Shiny things are mine!", otherSide},
};

// The second line teaches a rule of play, that the middle of a mark hits harder, so it must change
// if that rule does. The cheering voice at the end leads to the cheerleader, who first speaks in
// battle3.
constexpr DialogueLine battle2[] = {
    {lala, "저게 분화구 대장이에요!\n머리에 빛을 잔뜩 담았어요.",
     "That's Captain Crater! His head is full of stolen light."},
    {lala, "표식 한가운데를 맞히면\n더 세게 때릴 수 있어요.", "Hit the very middle of a mark to strike harder."},
    {salesman, "안에서 응원 소리가 들려. 서두르자!", "Somebody's cheering in there. Hurry!", otherSide},
};

// The cheerleader has no lines before this script. Moving it ahead of battle2 would spoil the hint
// there that somebody is cheering out of sight.
constexpr DialogueLine battle3[] = {
    {monster, "데굴. 전구 백 개, 받으러 왔다.", "Rrroll. Here for a hundred bulbs."},
    {badpeople, "쉿! 손님이 따라왔잖아!", "Hush! You were followed!", otherSide},
    {salesman, "그 거래, 영수증 좀 볼까?", "May I see the receipt for that?", otherSide},
    {cheerleader, "우리 조명 내놔! 파이팅!", "Give back our lights! Go, team!", otherSide},
};

// Each line carries Korean first and English second, and each language has its own line breaks:
// lala's Korean is split in two here while the English is left whole.
constexpr DialogueLine battle4[] = {
    {lala, "월식 부엉이예요!\n날개로 빛을 가려 버려요.", "The Eclipse Owl! Its wings blot out the light."},
    {salesman, "깜깜한 건 야근으로 익숙해.", "I work late. I'm used to the dark.", otherSide},
    {cheerleader, "안 보이면 내 목소리를 따라와!", "If you can't see, follow my voice!", otherSide},
};

// First script in which the sheriff speaks. His "Breathe. Wait. Shoot." returns in battle24, where
// he stops after "Wait..." and lala calls the moment, so the two wordings should be changed
// together.
constexpr DialogueLine battle5[] = {
    {lala, "저 고깔은 촛불끄개예요.\n덮이면 별빛도 꺼져요!", "That cone is a Snuffer. It can even put out starlight!"},
    {salesman, "보안관님, 작전은요?", "What's the plan, Sheriff?", otherSide},
    {sheriff, "숨을 고르고, 기다렸다, 쏜다.", "Breathe. Wait. Shoot.", otherSide},
    {lala, "그게 다예요?", "That's all?", otherSide},
    {sheriff, "그게 제일 어렵지.", "That's the hard part.", otherSide},
};

// The boxer is still an opponent here, as he was in battle1. By battle7 he stands with the squad
// and luna asks him why, so his change of heart has to fall between the two battles.
constexpr DialogueLine battle6[] = {
    {boxer, "올라와. 관중 없는 링이다.", "Step up. No crowd in this ring."},
    {people, "여기 있어요! 챔피언, 돌아와요!", "I'm here! Come back to us, Champ!", otherSide},
    {salesman, "들었지? 아직 널 기다려.", "Hear that? They're still waiting for you.", otherSide},
    {boxer, "시끄러워! 종이나 울려!", "Quiet! Just ring the bell!", otherSide},
    {sheriff, "말로는 안 되겠군. 간다.", "Talk won't do it. Here he comes.", otherSide},
};

// The middleboss says that this time it won't run, which assumes an earlier meeting. The
// salesman's question about crying prepares for battle8, where luna fights out of fear and not
// malice.
constexpr DialogueLine battle7[] = {
    {luna, "복서? 왜 그쪽에 서 있어?", "Boxer? Why are you on their side?"},
    {boxer, "눈이 좀 뜨였거든, 아가씨.", "I had my eyes opened, miss.", otherSide},
    {luna, "너도 내 등불을 뺏으러 왔구나.", "So you've come for my lamps too.", otherSide},
    {middleboss, "아가씨, 여긴 제게 맡기십시오!", "Leave them to me, my lady!", otherSide},
    {luna, "아무도 들이지 마. 부탁이야.", "Don't let anybody in. Please.", otherSide},
    {salesman, "잠깐! …지금 울고 있었나?", "Wait! ...Was she crying?", otherSide},
    {middleboss, "쿠쿵! 이번엔 안 도망간다!", "Rrrumble! This time I won't run!", otherSide},
};

// Luna says that Walter gave her the light. That leaves his reasons open until battle10, so
// nothing here should explain them.
constexpr DialogueLine battle8[] = {
    {salesman, "루나, 빛을 돌려받으러 왔어.", "Luna, we've come for the light."},
    {luna, "이건 내 거야. 월터가 줬어.", "It's mine. Walter gave it to me.", otherSide},
    {salesman, "저건 빵집 간판이잖아.", "That one is the bakery's sign.", otherSide},
    {luna, "거짓말! 가까이 오지 마!", "Liar! Stay back!", otherSide},
    {luna, "다시는 그 밤으로 안 돌아가!", "I'm never going back to that night!"},
    {sheriff, "겁먹은 상대가 제일 위험하다.", "The frightened ones are the most dangerous.", otherSide},
    {cheerleader, "살살 하자. 그래도 이기자!", "Gently, team. But win!", otherSide},
};

constexpr DialogueLine battle9[] = {
    {lala, "루나틱이 전부 몰려와요!", "Here come all the Lunatic at once!"},
    {boxer, "넷이군. 내가 셋을 맡지.", "Four of them. I'll take three.", otherSide},
    {sheriff, "둘씩 하지.", "Two each.", otherSide},
    {boxer, "많이 잡는 쪽이 마시멜로 독차지.", "Whoever gets more has all the marshmallows.", otherSide},
    {sheriff, "…넷 다 내 거다.", "...All four are mine.", otherSide},
    {boxer, "하하! 그렇게 나와야지!", "Ha! That's the spirit!", otherSide},
};

// Explains why Walter fights and yet asks to be beaten: stepping aside would break his contract,
// but losing does not. In battle11 he and luna already speak as companions of the squad, so this
// has to come first.
constexpr DialogueLine battle10[] = {
    {walter, "오지 마시라 했을 텐데요.", "I did ask you not to come."},
    {salesman, "비켜 주세요. 루나도 원해요.", "Let us pass. Luna wants it too.", otherSide},
    {lala, "회중시계에 검은 사슬이 감겼어요!", "There's a black chain on his watch!", otherSide},
    {walter, "제가 계약을 어기면\n아가씨를 데려간답니다.", "If I break the contract, my lady is forfeit.", otherSide},
    {walter, "그러니 저는 비킬 수 없습니다.", "So you see, I cannot step aside."},
    {sheriff, "싸우다 지는 건 위반이 아니지.", "Losing a fight is no breach of contract.", otherSide},
    {boxer, "전력으로 와, 영감.", "Give it all you've got, old man.", otherSide},
    {salesman, "사슬은 우리가 끊을게요.", "We'll see to the chain.", otherSide},
    {walter, "…그럼, 부디 이겨 주십시오.", "...Then do be so kind as to win.", otherSide},
};

// The longest script, since the whole squad has a say before the last ordinary stage. Nemesis
// speaks in square brackets in both languages, here and in battle24; keep them on any new line of
// his.
constexpr DialogueLine battle11[] = {
    {lala, "달에 도착했어요.", "We're on the moon."},
    {lala, "저게 운명의 모래시계예요.\n모래가 전부 별빛이에요!",
     "And that's the hourglass of destiny. Every grain is starlight!"},
    {salesman, "몇 분이나 남았죠?", "How long do we have?", otherSide},
    {walter, "차 한 잔 우릴 시간쯤입니다.", "About as long as tea takes to brew.", otherSide},
    {salesman, "멈추는 방법은요?", "How do we stop it?", otherSide},
    {walter, "주인을 쓰러뜨려야 합니다.\n제가 미끼가 되지요.", "Its keeper must fall. I shall be the bait.", otherSide},
    {luna, "안 돼. 혼자 정하지 마.", "No. Stop deciding things alone.", otherSide},
    {salesman, "루나, 이 앞은 완전히 캄캄해.", "Luna, it's pitch dark from here on.", otherSide},
    {walter, "아가씨는 여기서 기다리십시오.", "Please wait here, my lady.", otherSide},
    {luna, "무서워. 그래도 같이 갈래.", "I'm scared. And I'm coming.", otherSide},
    {walter, "…많이 자라셨군요.", "...How you have grown.", otherSide},
    {salesman, "네메시스! 나와라!", "Nemesis! Show yourself!", otherSide},
    {nemesis, "[모든 빛은 언젠가 꺼진다.\n나는 날짜를 당겼을 뿐.]",
     "[Every light goes out some day. I merely moved the date.]", otherSide},
    {salesman, "그 일정엔 동의한 적 없어.", "I never agreed to that schedule.", otherSide},
    {cheerleader, "꺼지면 또 켜면 되지!", "If it goes out, we light it again!", otherSide},
    {luna, "내 핑계는 이제 그만 대!", "You won't use me as your excuse!", otherSide},
    {boxer, "열을 셀 때까진 끝난 게 아냐.", "It's not over till the count of ten.", otherSide},
    {sheriff, "아침 절도 혐의로 체포한다.", "You're under arrest for stealing the morning.", otherSide},
    {walter, "그리고 저는 사직하겠습니다.", "And I hereby give my notice.", otherSide},
    {nemesis, "[작은 불씨들이여. 와 보아라.]", "[Come, then, little sparks.]", otherSide},
    {salesman, "지휘관, 지금이야!", "Now, Commander!", otherSide},
};

// The number in the name is not a place in the table below: battleDialogue picks this one by name
// for the hidden stage. It opens with Nemesis already beaten, so it makes sense only after
// battle11.
constexpr DialogueLine battle24[] = {
    {salesman, "네메시스는 쓰러졌는데,\n모래 소리가 멈추질 않아.", "Nemesis is beaten, but I can still hear the sand."},
    {lala, "모래시계가… 혼자 움직여요!", "The hourglass... it's moving by itself!", otherSide},
    {boxer, "저게 눈을 떴는데?", "Did it just open its eyes?", otherSide},
    {cheerleader, "날개도 있어!", "It has wings!", otherSide},
    {sheriff, "진범은 따로 있었군.", "So there's our real culprit.", otherSide},
    {nemesis, "[나는 주인이 아니었다.\n첫 번째 채무자였을 뿐.]",
     "[I was never its keeper. Only its first debtor.]", otherSide},
    {nemesis, "[도망쳐라. 저것은\n끝 그 자체다.]", "[Run. That is the end itself.]"},
    {cheerleader, "그럼 너도 계속 혼자였던 거네.", "So you were alone in the dark, too.", otherSide},
    {cheerleader, "모래시계는 다 떨어지면\n어떻게 하는지 알아?", "Do you know what you do when an hourglass runs out?"},
    {cheerleader, "뒤집으면 돼!", "You turn it over!"},
    {nemesis, "[…만 년 동안\n그 생각은 못 했군.]",
     "[...In ten thousand years, that never occurred to me.]", otherSide},
    {nemesis, "[보여 다오, 별빛단.]", "[Show me, Starlight Squad.]"},
    {boxer, "뒤집는 건 내 특기지.", "Turning things around is my specialty.", otherSide},
    {salesman, "마지막 야근이다, 지휘관!", "One last late shift, Commander!", otherSide},
    {cheerleader, "모두 목소리 높여!", "Everybody, as loud as you can!", otherSide},
    {sheriff, "숨을 고르고, 기다렸다…", "Breathe. Wait...", otherSide},
    {lala, "지금이에요! 모든 별빛을 모아서!", "Now! With all the light we have!", otherSide},
};
// clang-format on
}

// Stages count from 0, so stage 0 is the practice battle. A negative number would pass the first
// test and read before the table, so callers must not send one. The dialogue arrays last for the
// whole run.
Script battleDialogue(int stage)
{
    // Position decides the stage: entry 3 is spoken before stage 3. More scripts than MAX_STAGE
    // would not compile, while fewer would leave the remaining stages with an empty script and no
    // warning.
    constexpr Script scripts[MAX_STAGE] = {battle0, battle1, battle2, battle3, battle4,  battle5,
                                           battle6, battle7, battle8, battle9, battle10, battle11};
    // The table is tried first, so hiddenStage has to lie outside its range to reach battle24. Any
    // other number past the end gives an empty script, which means nothing is said.
    return stage < MAX_STAGE ? scripts[stage] : stage == hiddenStage ? battle24 : Script();
}

}
