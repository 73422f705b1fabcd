/*
 * Supplies the dialogue for the first meeting, for the moment before each battle and for the time
 * after a win. Each conversation is a constant array of lines built by two small helpers, and two
 * tables indexed by stage pick the right one. An empty script stands where a stage has nothing to
 * say. The plot follows the stage and reward tables of the event, so moving a ghost, a background
 * or a reward there can make the words here untrue.
 */
#include "game/events/ghost_hunt/story.h"

// The bell that ends the village's night is silent, and a businessman who has missed his train passes for an
// exorcist. The story is told in Korean, whatever the language.
namespace ghost_hunt {
namespace {

// The speakers' names are given in both languages, though their words are not.
constexpr Speaker businessman{"비지니스맨", "Businessman", CHAR_ID::CHAR_SALESMAN};
constexpr Speaker shinbi{"신비", "Shinbi", CHAR_ID::CHAR_SHINBI};
constexpr Speaker guhari{"구하리", "Guhari", CHAR_ID::CHAR_GUHARI};
constexpr Speaker geumbi{"금비", "Geumbi", CHAR_ID::CHAR_GEUMBI};
constexpr Speaker choigangrim{"최강림", "Choigangrim", CHAR_ID::CHAR_CHOIGANGRIM};

// The words go in twice, filling the places of both languages with the same Korean text. In the
// scripts this helper opens a conversation or lets the same speaker go on.
constexpr DialogueLine says(const Speaker& speaker, const char* words) { return {speaker, words, words}; }
// From the other side.
constexpr DialogueLine answers(const Speaker& speaker, const char* words)
{
    // Used at each change of speaker, whoever it is, so two people in turn both use it. A line
    // inserted between others may therefore need its neighbour switched from one helper to the
    // other.
    return {speaker, words, words, otherSide};
}

// clang-format off
constexpr DialogueLine meeting[] = {
    says(businessman, "막차를 놓쳐서 걷다 보니…\n여긴 대체 무슨 동네지?"),
    says(businessman, "등불은 파랗고, 가게는 다 닫았고.\n출장비도 안 나오겠군."),
    answers(shinbi, "거기 넥타이 아저씨!\n혹시 내가 보여?"),
    answers(businessman, "으악! 조, 종이 말을 한다!"),
    answers(shinbi, "마을의 밤을 끝내는 새벽종이\n사흘째 울리지 않고 있어.\n퇴마사를 찾는 중인데…"),
    answers(businessman, "흠흠. 사례만 확실하다면,\n오늘부터 내가 퇴마사일세."),
    answers(shinbi, "정말? 다행이다!\n난 종지기 신비야."),
    says(shinbi, "종을 살피러 간 친구 셋이\n아직도 돌아오지 않았어."),
    answers(businessman, "실종 셋에 고장 하나.\n견적이 꽤 나오겠는걸."),
    answers(shinbi, "그런데 그 가방에 든 건\n부적이 아니라 영수증 아냐?"),
    answers(businessman, "우, 우리 부장님은\n이것만 보면 도망간다고."),
    answers(shinbi, "…아무래도 시험을 해 봐야겠어."),
    says(shinbi, "그럼 우선, “부적 모으기” 버튼을 통해\n부적을 모아와 줘."),
    says(shinbi, "바람에 날려서\n계단마다 흩어져 있거든."),
    answers(businessman, "계단이라면 내 전문이지!"),
    answers(shinbi, "부적을 모아오면 “부적 공격”버튼으로\n내 체력을 모두 떨어트려서\n퇴마 하기를 시작해 보자."),
    answers(businessman, "이 나이에 면접이라니.\n좋아, 다녀오지!"),
};

// Shinbi joins here, as stage 0 grants her character, and she points to the graves because stage 1
// is still set at the tomb.
constexpr DialogueLine after0[] = {
    says(shinbi, "합격! 손이 제법 빠른데?"),
    says(shinbi, "이제 나도 같이 갈게.\n첫 발자국은 묘지 쪽으로 나 있어."),
    answers(businessman, "첫 근무지가 묘지라니…"),
};

// The sweets on the ground are yugwa, matching the stairs granted for stage 1.
constexpr DialogueLine after1[] = {
    says(shinbi, "등불이 있던 자리에\n뭔가 떨어져 있어."),
    answers(businessman, "유과잖아? 마침 출출했는데."),
    answers(shinbi, "먹지 마! 하리의 간식이야."),
    says(shinbi, "길을 잃지 않으려고\n하나씩 떨어트린 거야."),
    answers(businessman, "…벌써 세 개 먹었는데."),
};

// Guhari comes out of the ink, and her character is the reward of stage 2. The talk of the market
// prepares the change from tomb to town at stage 3.
constexpr DialogueLine after2[] = {
    says(shinbi, "먹물 속에 누가 있어!\n하리야, 괜찮아?"),
    answers(guhari, "푸하! 사흘 내내\n받아쓰기만 시키더라니까."),
    answers(shinbi, "무사해서 다행이야."),
    says(shinbi, "이쪽은 새로 온 퇴마사 아저씨."),
    answers(businessman, "명함 받게. 직함은\n방금 볼펜으로 고쳤네."),
    answers(guhari, "종의 추를 누가 훔쳐 갔어요.\n금비가 장터까지 쫓아갔고요!"),
    answers(businessman, "장터라. 드디어 밥을 먹겠군."),
};

// Geumbi climbs out of the jar as her character is granted. The coupon she hands over explains why
// its button first appears at stage 6, the stage that follows, so this scene and couponStage
// belong together.
constexpr DialogueLine after5[] = {
    says(guhari, "저 항아리, 방금 움직였어!"),
    answers(geumbi, "아이고, 허리야.\n숨었다가 뚜껑이 안 열렸다 아이가."),
    answers(shinbi, "금비! 종의 추는 어떻게 됐어?"),
    answers(geumbi, "실에 매달려가 둥둥 날아가데.\n대숲 쪽이다."),
    answers(guhari, "실이라고? 그럼 누군가\n귀신들을 조종하는 거야."),
    answers(businessman, "어디든 윗선이 문제로군."),
    answers(geumbi, "참, 항아리 바닥에\n이런 종이가 있더라."),
    says(geumbi, "고스트 헌터 쿠폰?\n신비, 니 이거 어디 쓰는 건지 아나?"),
    answers(shinbi, "글쎄, 아저씨 사례비로 드리자."),
    answers(geumbi, "그라믄 되겠네. 자, 받으소!"),
};

// Closes the plot with Choigangrim, the reward of stage 9. The last lines promise small rewards
// for more talismans, which is what stage 10 does with its draws.
constexpr DialogueLine after9[] = {
    says(geumbi, "실이 전부 끊어졌다!"),
    answers(guhari, "무대 뒤에 강림이가 있어!"),
    answers(choigangrim, "…고맙다. 사흘 동안\n인형극 주인공을 했어."),
    says(choigangrim, "종의 추는 여기 있다.\n끝까지 놓지 않았지."),
    answers(shinbi, "그런데 왜 훔쳤던 걸까?"),
    answers(businessman, "아침이 오면 공연이 끝나니까.\n혼자 남기 싫었던 거겠지."),
    answers(choigangrim, "…맞아. 그렇게 말했어.\n어떻게 알았지?"),
    answers(businessman, "회식을 안 끝내는 부장님과\n눈빛이 똑같았거든."),
    answers(shinbi, "그럼 보름마다 다 같이\n인형극을 보러 오자."),
    answers(businessman, "좋은 합의로군.\n자, 이제 종을 울리게."),
    answers(shinbi, "댕— 댕—\n봐, 하늘이 밝아지고 있어!"),
    answers(businessman, "잠깐, 아침이라고?\n그럼 출근해야 하잖아!"),
    answers(guhari, "아저씨, 진짜 퇴마사 맞아요?"),
    answers(choigangrim, "부적 다루는 솜씨는 진짜였어."),
    answers(businessman, "하하, 결재 도장 찍던 솜씨지."),
    answers(shinbi, "아직 집에 안 돌아간\n장난꾸러기들이 조금 남았어."),
    says(shinbi, "그 귀신들을 잡고 부적을 모아오면\n작은 보상으로 바꿔줄게."),
    answers(businessman, "퇴근 후 부업이라… 계약하지!"),
};

// Teaches the battle: press the talisman with a spirit's picture, clear all the spirits and do it
// before time runs out. Shinbi also promises not to strike back this once, so the words hold for
// stage 0 alone.
constexpr DialogueLine before0[] = {
    says(shinbi, "아야야… 부적은 진짜네.\n이제 실기 시험이야."),
    answers(businessman, "설명서는 없나?"),
    answers(shinbi, "내 앞에 영혼들이 나타날 거야.\n같은 그림의 부적을 누르면\n해당 영혼이 하나씩 성불하게 돼."),
    says(shinbi, "모든 영혼을 성불시키면\n부적을 날려 공격할 수 있어."),
    says(shinbi, "시간이 지나면 영혼들이 도망가니까,\n그 전에 성공 시켜야 해."),
    answers(businessman, "서류 분류에 마감까지.\n늘 하던 일이군."),
    answers(shinbi, "엉뚱한 부적을 눌러도 안 돼."),
    answers(businessman, "실수하면 시말서인가?"),
    answers(shinbi, "실패하면 귀신들이 공격할 거야.\n이번에는 테스트니까 공격은 하지 않을게."),
    answers(businessman, "수습 기간이 좋긴 좋군. 시작하지!"),
};

// The first battle in earnest, and the text states its rule: three mistakes end it. A change to
// that limit has to reach this line.
constexpr DialogueLine before1[] = {
    says(businessman, "마침 등불이 있군. 좀 빌릴까."),
    answers(shinbi, "만지지 마! 혀가 나와 있잖아!"),
    answers(businessman, "앗, 차가워! 불이 왜 차가워?"),
    answers(shinbi, "이제부턴 진짜야. 세 번 틀리면 끝!"),
};

// Guhari's voice is heard from inside the ghost, which sets up her rescue in after2.
constexpr DialogueLine before2[] = {
    says(businessman, "구두에 먹물이 묻었잖아.\n누가 여기 벼루를 엎었어?"),
    answers(shinbi, "비문을 쓰던 먹물 귀신이야."),
    says(shinbi, "저 안에서 하리 목소리가 들려!"),
    answers(businessman, "세탁비까지 받아 내 주지."),
};

// The same monster as in stage 1 returns in town, so it is called that one's brother. It has 4
// hearts here against 3 there.
constexpr DialogueLine before3[] = {
    says(shinbi, "장터에 불이 켜져 있어."),
    answers(businessman, "국밥집이다! 여기 한 그릇!"),
    answers(guhari, "아저씨, 그 간판 등불\n방금 눈을 깜빡였어요."),
    answers(shinbi, "묘지에서 만난 녀석의 형이야."),
    answers(businessman, "체인점이었나…"),
    answers(shinbi, "동생보다 빠르니까 조심해!"),
};

// Announces a third kind of talisman, so the count has to agree with what the battle deals out at
// this stage.
constexpr DialogueLine before4[] = {
    says(businessman, "착하지, 멍멍아. 앉아!"),
    answers(guhari, "마을을 지키던 늑대예요.\n저럴 애가 아닌데…"),
    answers(shinbi, "뭔가에 홀렸어. 깨워 주자!\n이제 부적은 세 종류야."),
    answers(businessman, "업무가 슬슬 늘어나는군."),
};

// The mask guards the jar that Geumbi is found in once the stage is won.
constexpr DialogueLine before5[] = {
    says(businessman, "저 탈, 웃는 건가 화난 건가?"),
    answers(shinbi, "항아리 앞에서 꼼짝도 안 해."),
    answers(guhari, "안에 뭔가 있나 봐. 비키게 하자!"),
};

// Geumbi can speak here because after5 has already brought her in. The ghost bars the way to the
// bamboo, where stage 7 is set.
constexpr DialogueLine before6[] = {
    says(businessman, "비도 안 오는데 삿갓이라니."),
    answers(geumbi, "대숲 가는 길을 막는 놈이다.\n눈 마주치면 길 잃는데이."),
    answers(guhari, "제가 비출게요. 영혼만 보세요!"),
};

// Stage 7 uses the monster of stage 5 again, and the talk of restitched threads accounts for its
// return.
constexpr DialogueLine before7[] = {
    says(businessman, "아까 그 탈이잖아. 또 만났군."),
    answers(shinbi, "봐, 위에 실이 달려 있어!"),
    answers(geumbi, "누가 도로 꿰매 놨네."),
    answers(shinbi, "실을 따라가면 범인이 나올 거야."),
    answers(guhari, "그 전에 여기부터 지나가야지!"),
};

// Unlike most openings this one starts with Guhari, and Shinbi then speaks twice running, hence
// the says in the middle.
constexpr DialogueLine before8[] = {
    says(guhari, "저 초롱불… 길잡이 아니야?"),
    answers(shinbi, "영혼을 집에 데려다주던 분인데."),
    says(shinbi, "밤이 안 끝나서\n사흘째 쉬지도 못했나 봐."),
    answers(businessman, "남 일 같지 않군. 퇴근시켜 주지."),
};

// Announces four kinds of talisman and calls this the last fight, which fits because stage 10 has
// no battle.
constexpr DialogueLine before9[] = {
    says(geumbi, "찾았다! 실이 전부\n저 손가락으로 이어져 있다!"),
    answers(businessman, "당신이 책임자로군.\n영업시간 끝났습니다."),
    answers(shinbi, "마지막이야. 부적은 네 종류!"),
    answers(geumbi, "아저씨, 단디 하소!"),
};

// clang-format on

constexpr Script openings[] = {before0, before1, before2, before3, before4, before5,
                               before6, before7, before8, before9, {}};
// Eleven places, one for each stage from 0 to 10, as in openings. The empty ones must stay, or
// after5 and after9 would slide to the wrong stage.
constexpr Script endings[] = {after0, after1, after2, {}, {}, after5, {}, {}, {}, after9, {}};

}

Script firstMeeting() { return meeting; }
// The stage indexes the table unchecked, so it must lie from 0 to finalStage, as nowStage gives
// when the saved level is not negative. Stage 10 gets an empty script.
Script beforeBattle(int stage) { return openings[stage]; }
// Expects the stage that was won, not the one reached: after a win at stage 2 the level is already
// 3, and asking for 3 would give an empty script in place of Guhari's rescue.
Script afterClear(int stage) { return endings[stage]; }

}
