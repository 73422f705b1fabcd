/*
 * Holds what is said in the board's story and in the comic-book mission, each dialogue a table of
 * lines with Korean and English side by side. Three lists gather the tables: the chapters, the
 * mission's requests and its thanks. A caller picks one by number and gets a view of the table,
 * not a copy; the tables last as long as the program, so a view may be kept. The place in a list
 * is all that ties a text to its moment. The texts also lean on one another, and some name counts
 * and menus that are set elsewhere.
 */
#include "game/events/board_game/stories.h"

namespace board_game {
namespace {

// Speaks in all twelve dialogues, so a changed name shows in the board's story and in the mission
// alike.
constexpr Speaker businessman{"비지니스맨", "Businessman", CHAR_ID::CHAR_SALESMAN};
constexpr Speaker hani{"한이", "Hani", CHAR_ID::CHAR_HANI};
constexpr Speaker dani{"단이", "Dani", CHAR_ID::CHAR_DANI};
// A pet, so the id comes from PET_ID and not from CHAR_ID as for the three above.
constexpr Speaker pini{"피니", "Pini", PET_ID::PET_PINI, 3, 40};
// Has no character or pet id and is given by a name instead. It speaks only in startChapter.
constexpr Speaker book{"코믹북", "Comic book", "ui_event_boardgame2023_talk_book", 1, 120};

// clang-format off
constexpr DialogueLine startChapter[] = {
    {businessman, "막차까지 십 분. 오늘도 길었다.",
     "Ten minutes to the last train. What a day."},
    {businessman, "응? 벤치에 누가 만화책을 두고 갔네.",
     "Hm? Somebody left a comic on the bench."},
    {book, "사락… 사락사락…",
     "Rustle… rustle, rustle…", otherSide},
    {businessman, "바람도 없는데 책장이 넘어가잖아.\n…딱 한 쪽만 볼까.",
     "The pages turn without any wind.\n…Just one page, then.", otherSide},
    {book, "독자 발견. 독자 발견.",
     "Reader found. Reader found.", otherSide},
    {book, "책갈피가 없으니 손님을 끼우겠습니다.",
     "No bookmark at hand. You will do."},
    {pini, "앗, 아저씨! 넥타이 조심해!\n책장에 끼었어!",
     "Mister, watch your tie!\nIt's caught in the pages!", otherSide},
    {businessman, "어어? 당기지 마! 새 넥타이라고!",
     "Hey! Stop pulling! That tie is new!", otherSide},
    {pini, "늦었다. 숨 참아!",
     "Too late. Hold your breath!", otherSide},
    {book, "탁! 즐거운 독서 되세요.",
     "Thump! Enjoy your read.", otherSide},
    {businessman, "아야야… 바닥이 온통 네모 칸이네.\n너는 누구니?",
     "Ouch… The ground is all squares.\nAnd who are you?", otherSide},
    {pini, "책의 요정 피니야. 내가 재채기를 해서\n책장이 다 흩어졌어.\n친구들까지 같이!",
     "Pini, this book's fairy. I sneezed,\nand the pages flew everywhere.\nWith my friends on them!", otherSide},
    {businessman, "난 만화 같은 건 안 보는 어른이란다.\n그래서, 어떻게 나가지?",
     "I'm a grown-up, I don't read comics.\nSo how do I get out?", otherSide},
    {pini, "(… … 만화책 보고 있었으면서…)\n우선 “미션 보기” 메뉴를 확인해",
     "(… … says the man who was reading one…)\nFirst, look at “Missions”.", otherSide},
    {businessman, "미션? 여기서도 할 일 목록이야?",
     "Missions? A to-do list, even here?", otherSide},
    {pini, "맞아. 여러 가지 미션을 달성하고\n주사위를 모아야 해.",
     "Right. Finish all sorts of missions\nand collect dice.", otherSide},
    {pini, "주사위를 모으면,\n보드게임을 플레이할 수 있어.",
     "With enough dice\nyou can play the board game."},
    {businessman, "그럼 저 상자들에 뭔가 들었겠구나.",
     "Then there must be something in those chests.", otherSide},
    {pini, "맞아.\n상자에서 코믹북을 모으면,\n친구들을 찾을 수 있을 거야.",
     "Right.\nCollect the comic books in them,\nand we'll find my friends.", otherSide},
    {businessman, "좋아. 막차 전에 끝내 보자!",
     "Fine. Let's be done before the last train!", otherSide},
};

// The first line speaks of the tenth book, so the text fits only while the first book reward comes
// at ten. In this and the other tables otherSide stands on a line whose speaker differs from the
// one before; the first line, and a further line by the same speaker, go without it. Pini, Hani,
// Hani gives none, otherSide, none. When a line is put in or taken out, the mark on the line after
// it has to be checked too.
constexpr DialogueLine haniChapter[] = {
    {pini, "열 권째! 책에서 꽃향기가 나!",
     "Ten books! And this one smells of flowers!"},
    {hani, "푸하! 드디어 펴졌다!",
     "Phew! Open at last!", otherSide},
    {hani, "책장 사이에서 눌린 꽃이 되는 줄 알았어.",
     "I nearly ended up a pressed flower in there."},
    {pini, "한이야! 미안해, 내 재채기 때문에…",
     "Hani! I'm sorry, it was my sneeze…", otherSide},
    {businessman, "다친 데는 없니? 귀퉁이가 접혔구나.",
     "Are you hurt? You have a dog-ear there.", otherSide},
    {hani, "그건 제 머리 모양이에요.",
     "That is my hairdo.", otherSide},
    {hani, "아저씨는 새로 나온 악당이에요?",
     "Are you the new villain?"},
    {businessman, "지나가던 회사원이란다.",
     "Just an office worker passing through.", otherSide},
    {pini, "단이는 못 봤어?",
     "Have you seen Dani?", otherSide},
    {hani, "부채를 쫓아서 뒤쪽 장으로 날아갔어.",
     "He flew after his fan, toward the back pages.", otherSide},
    {businessman, "그럼 계속 넘겨 봐야겠구나.",
     "Then we had better read on.", otherSide},
};

// Hani has been found by now and Dani hasn't, so Dani must not speak here. The text tells what
// crystals buy and has to follow if that changes. The candy promised at the end comes up again in
// piniChapter.
constexpr DialogueLine crystalChapter[] = {
    {hani, "우와, 얼음 사탕이다! 먹어도 돼요?",
     "Ooh, rock candy! May I eat it?"},
    {businessman, "안 돼, 이 부러진다. 크리스탈이야.",
     "No, you'd break a tooth. Those are crystals.", otherSide},
    {businessman, "이걸로 이벤트 캐릭터나 계단 스킨,\n버튼 스킨 등을 살 수 있단다.",
     "They buy event characters,\nstair skins, button skins and more."},
    {hani, "사탕은요?",
     "And candy?", otherSide},
    {businessman, "…사탕은 나가서 아저씨가 사 줄게.",
     "…I'll buy you some when we're out.", otherSide},
    {pini, "들었다! 내 것도!",
     "I heard that! Me too!", otherSide},
};

// Brings in Dani, whom haniChapter sent off after his fan, so it has to come later than that one.
// The lost power, said here to be on the last page, is what piniChapter finds.
constexpr DialogueLine daniChapter[] = {
    {businessman, "이 책은 왜 코를 고는 거지?",
     "Why is this book snoring?"},
    {dani, "하암… 벌써 제 차례예요?",
     "Yawn… Is it my scene already?", otherSide},
    {hani, "단이야! 우린 걱정했는데 잤어?",
     "Dani! We were worried, and you slept?", otherSide},
    {dani, "떨어진 데가 하필 밤 장면이었거든.",
     "I happened to land in a night scene.", otherSide},
    {pini, "둘 다 찾았다! 정말 다행이야.",
     "That's both of you! What a relief.", otherSide},
    {businessman, "잘됐구나. 이제 날 내보내 주겠니?",
     "Splendid. Now, would you let me out?", otherSide},
    {pini, "그게… 문을 열 힘이 없어.",
     "Well… I haven't the power to open the door.", otherSide},
    {pini, "재채기할 때 그것도 날아갔나 봐.",
     "I think I sneezed that out too."},
    {dani, "꿈에서 봤어요. 마지막 장이 빛나던데요.",
     "I saw it in my dream. The last page was glowing.", otherSide},
    {businessman, "중요한 건 꼭 마지막 장에 있더라.\n계약서처럼.",
     "What matters is always on the last page.\nAs in contracts.", otherSide},
    {hani, "결말부터 보면 안 돼요?",
     "Can't we skip to the ending?", otherSide},
    {pini, "안 돼! 책이 삐쳐.",
     "No! The book would sulk.", otherSide},
    {pini, "한 칸씩 차근차근 가야 해.",
     "We have to go panel by panel."},
    {hani, "그럼 주사위는 내가 후 불어 줄게!",
     "Then I'll blow on the die for luck!", otherSide},
};

// Does for skeins what crystalChapter does for crystals: it says what they are and what they buy.
// Dani opens it, so it has to stay behind daniChapter.
constexpr DialogueLine customPointChapter[] = {
    {dani, "책에서 동그란 게 쏟아졌어요. 단추예요?",
     "Something fell out of the book. Buttons?"},
    {businessman, "실타래로구나.",
     "Those are skeins.", otherSide},
    {businessman, "이걸 모으면, 커스텀 캐릭터에게 입힐\n특별한 의상이나 액세서리를\n살 수 있어.",
     "Save them up, and you can buy\nspecial clothes and accessories\nfor your custom character."},
    {dani, "그런데 왜 매일 같은 옷만 입으세요?",
     "Then why do you wear the same suit every day?", otherSide},
    {businessman, "똑같은 게 다섯 벌이란다.",
     "I own five that are alike.", otherSide},
    {pini, "그리기 편해서 좋은 아저씨네.",
     "How nice and easy to draw you are.", otherSide},
};

// Picks up the threads of the earlier chapters: the sneeze from startChapter, Dani's fan from
// haniChapter, the candy from crystalChapter and the lost power from daniChapter. A change to one
// of those needs a look here as well. It has to stay last, since the friends say goodbye in it.
constexpr DialogueLine piniChapter[] = {
    {pini, "마지막 장이야! 귀 끝이 간질간질해!",
     "The last page! My ears are tingling!"},
    {hani, "피니가 반짝거려!",
     "Pini is sparkling!", otherSide},
    {dani, "눈부셔서 잠이 다 깼어.",
     "So bright that even I am awake.", otherSide},
    {pini, "돌아왔다, 내 힘! 에… 에…",
     "My power is back! Ah… ah…", otherSide},
    {businessman, "안 돼! 여기 손수건!",
     "Don't! Here, my handkerchief!", otherSide},
    {pini, "…흥! 휴, 참았다.",
     "…Honk! Phew, that was close.", otherSide},
    {pini, "이제 문을 열 수 있어. 갈 준비 됐어?",
     "I can open the door now. Ready to go?"},
    {businessman, "막상 가려니 좀 서운하구나.",
     "Now that it's time, I'm a little sorry.", otherSide},
    {hani, "그냥 여기서 악당 하시면 안 돼요?",
     "Couldn't you stay and be our villain?", otherSide},
    {dani, "낮잠 장면도 많아요.",
     "There are lots of nap scenes.", otherSide},
    {pini, "얘들아, 아저씨는 내일 출근해야 해.",
     "Come on, he has work tomorrow.", otherSide},
    {hani, "그게 제일 무서운 이야기다.",
     "That's the scariest story I know.", otherSide},
    {dani, "제 부채 가져가세요. 회의 때 숨어서 자요.",
     "Take my fan. You can nap behind it in meetings.", otherSide},
    {businessman, "고맙구나. 그런데 막차는 벌써 갔겠지?",
     "Thank you. I suppose my train is long gone?", otherSide},
    {pini, "걱정 마. 책을 덮으면 그때 그대로야.",
     "Don't worry. Out there, not a minute has passed.", otherSide},
    {hani, "사탕 약속 잊으면 안 돼요!",
     "Don't forget about the candy!", otherSide},
    {businessman, "그럼. 너희를 또 보려면 어떡하지?",
     "I won't. How can I see you again?", otherSide},
    {pini, "쉽지! 코믹북을 펼치면 돼.",
     "Easy! Just open the comic book.", otherSide},
    {pini, "우린 언제나 첫 장에서 기다릴게!",
     "We'll always be waiting on page one!"},
};

// The count is written into the text, 10 in both languages, and isn't read from the mission's
// goal, so a changed goal has to be changed here by hand. Hani and the businessman meet as
// strangers, so the mission's dialogues need nothing from the board's chapters to make sense.
constexpr DialogueLine haniRequest[] = {
    {businessman, "좋아, 오늘은 지각이 아니야.",
     "Good. For once I'm not late for work."},
    {hani, "아저씨, 잠깐만요! 발밑 조심!",
     "Mister, wait! Watch your step!", otherSide},
    {businessman, "깜짝이야. 꼬마야, 왜 맨발이니?",
     "Goodness. Why are you barefoot, child?", otherSide},
    {hani, "신발 멀리 차기 연습을 했거든요.",
     "I was practicing how far I can kick a shoe.", otherSide},
    {businessman, "한 짝만 찬 게 아닌 모양이구나.",
     "More than one, by the look of it.", otherSide},
    {hani, "신발장에 있던 거 전부요.\n다 계단 위로 날아갔어요.",
     "All we had in the cupboard.\nThey flew right up the stairs.", otherSide},
    {businessman, "어차피 올라가는 길이니… 몇 개나?",
     "I'm going up anyway… How many?", otherSide},
    {hani, "신발 아이템 10개를 모아 주시면 돼요!",
     "Just collect 10 shoes for me!", otherSide},
    {businessman, "오늘도 지각이겠군. 기다리렴!",
     "Late again, then. Wait here!", otherSide},
};

// The count of 20 stands here twice in each language: as a figure in Dani's line and in words in
// the businessman's answer. Both lines have to change with the goal.
constexpr DialogueLine daniRequest[] = {
    {dani, "으음… 어라? 가방이 다 어디 갔지?",
     "Mmh… Huh? Where have all the bags gone?"},
    {businessman, "계단에서 자면 감기 든다. 무슨 일이니?",
     "You'll catch a cold, asleep on the stairs. What's wrong?", otherSide},
    {dani, "가위바위보에 져서 반 친구들 가방을\n나르다가, 졸면서 다 흘렸어요.",
     "I lost a bet and had to carry the whole class's bags. I dozed off and dropped them.", otherSide},
    {businessman, "저런. 출근길이지만 도와주마.",
     "Oh dear. I'm off to work, but I'll help.", otherSide},
    {dani, "가방 아이템을 20개\n찾아와 주실 수 있나요?",
     "Could you find 20 bags\nand bring them back?", otherSide},
    {businessman, "스무 개라… 내 서류 가방보단 가볍겠지.",
     "Twenty… Still lighter than my briefcase.", otherSide},
};

// Asks for 30, after 10 and 20 at the two levels before. The businessman's worry about infinitely
// many plays on the infinity marks in the line above it, so these lines have to stay together.
constexpr DialogueLine piniRequest[] = {
    {pini, "열려라, 차원의 문! …열려라?",
     "Open, door between worlds! …Please?"},
    {businessman, "그건 비상구란다. 좀 지나가도 될까?",
     "That's the fire exit. May I get past?", otherSide},
    {pini, "큰일 났어요. 집에 갈 수가 없어요.",
     "This is awful. I can't get home.", otherSide},
    {businessman, "열쇠라도 잃어버렸니?",
     "Have you lost your key?", otherSide},
    {pini, "무한 마크에 저의 힘이 담겨 있는데\n그걸 잃어버렸어요.",
     "My power is kept in infinity marks,\nand I have lost them.", otherSide},
    {businessman, "설마 무한 개를 찾아야 하는 건 아니지?",
     "Not infinitely many, I hope?", otherSide},
    {pini, "재채기 한 번에 날아간 만큼만요.",
     "Only as many as one sneeze blows away.", otherSide},
    {pini, "아저씨가 좀 도와주시면 안 될까요?\n30개만 찾아주시면 돼요.",
     "Couldn't you help me, mister?\nYou only need to find 30."},
    {businessman, "집에 못 가는 마음은 내가 잘 알지. 가자!",
     "I know what it is not to get home. Let's go!", otherSide},
};

// None of the three thanks names a count, so a changed goal leaves them as they are.
constexpr DialogueLine haniThanks[] = {
    {hani, "대박~ 금방 찾아주셨네요!",
     "Wow, you found them in no time!"},
    {businessman, "앞으로는 잃어버리지 말고,\n잘 신고 다녀야 한다!",
     "Don't lose them again,\nand keep them on your feet!", otherSide},
    {hani, "네! 감사합니다!",
     "I will! Thank you!", otherSide},
};

constexpr DialogueLine daniThanks[] = {
    {businessman, "꼬마야! 이 가방이 맞니?",
     "Hey, kid! Is this the bag?"},
    {dani, "와~ 맞아요! 정말 감사합니다!",
     "Wow, that's it! Thank you so much!", otherSide},
    {businessman, "그래, 잘 챙겨 가거라!",
     "Good. Hold on to it now!", otherSide},
};

// Answers piniRequest: the marks hold the power that was lost there, and the door that wouldn't
// open there now can. A change to either idea has to be made in both tables.
constexpr DialogueLine piniThanks[] = {
    {businessman, "네가 잃어버린 힘이\n이 무한 마크에 들어 있는 게 맞니?",
     "Is the power that you lost\nin these infinity marks?"},
    {pini, "오! 맞아요!\n이제 차원의 문을 열 수 있다!",
     "Oh! It is!\nNow I can open the door between worlds!", otherSide},
    {businessman, "앞으로 힘을 잃지 말고 조심히 다니거라!",
     "Take care, and don't lose it again!", otherSide},
    {pini, "정말 고마워요!\n아저씨에게 무한의 가호가 있기를…",
     "Thank you so much!\nMay infinity watch over you…", otherSide},
};
// clang-format on

using Script = std::span<const DialogueLine>;
// The place in the list is the chapter's number: 0 the opening, 1 Hani, 2 the crystals, 3 Dani, 4
// the skeins, 5 Pini. A chapter put in between would move all the later ones on to other rewards.
constexpr Script chapters[] = {startChapter, haniChapter,        crystalChapter,
                               daniChapter,  customPointChapter, piniChapter};
// By the mission's level, counted from 0. Level 3 stands for a finished mission and has no entry.
constexpr Script requests[] = {haniRequest, daniRequest, piniRequest};
// In the same order as the requests, so that whoever asked also gives thanks: level 1 is Dani in
// both.
constexpr Script thanks[] = {haniThanks, daniThanks, piniThanks};

}

// `chapter` must be 0 to 5, as it is the index and isn't checked. boardStory(1) gives the eleven
// lines of haniChapter; the span carries its own length, so the tables may differ in size.
Script boardStory(int chapter) { return chapters[chapter]; }
// `level` must be 0 to 2. The stored level reaches 3 once the mission is done, so a caller has to
// rule that out first.
Script requestStory(int level) { return requests[level]; }
// Wants the level just finished and not the one that comes next: 0 gives Hani's thanks, but if the
// level has already been raised to 1, Dani's would be told instead.
Script thanksStory(int level) { return thanks[level]; }

}
