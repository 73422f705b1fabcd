/*
 * Holds the table of character titles and loads it into the game data. A row names the character,
 * the key of the title, the kind of condition with its subject, threshold and target, the pay, and
 * for some titles a look. The coins and gems helpers write the pay column. titleRows() hands out
 * the table as a read-only view, and _initCharacterTitleCondition() walks that same view, so a row
 * added to the table reaches both. The loader files the titles by character and then by key, and
 * takes the type of a title from the first letter of its key.
 */
#include "game/catalogues/titles.h"

#include "game/core/GameData.h"
#include "game/core/records/characters.h"

namespace title_table {
namespace {

using enum CHAR_ID;
using enum MAP_ID;
using enum PET_ID;
using Kind = CHARACTER_TITLE_CONDITION_TYPE;
using Item = CHARACTER_TITLE_CONDITION_ITEM;

// Makes the pay of a row in gold, so coins(200) becomes {MONEY_TYPE::GOLD, 200}. It has to be
// constexpr because the table itself is constexpr and calls it in its rows. The kind of money
// travels with the count, and the loader copies both; a count on its own does not tell what is
// paid.
constexpr TitleRow::Pay coins(int count) { return {MONEY_TYPE::GOLD, count}; }
// The same in gems: gems(50) becomes {MONEY_TYPE::GEM, 50}. The pay is chosen row by row and does
// not follow from the key. CHAR_TENNIS "n3" pays gems although it is a normal title, and
// CHAR_SWORDSMEN "s1" pays coins although it is a special one, so code must not work out the type
// of a title from its money, or the money from its type.
constexpr TitleRow::Pay gems(int count) { return {MONEY_TYPE::GEM, count}; }

// Titles ask only for maps and pets that coins can buy at any time.
constexpr TitleRow rows[] = {
    // clang-format off
    {CHAR_SALESMAN, "n1", Kind::PET_TOTAL, PET_DOG, 0, 2500, coins(200)}, // 산책하는
    {CHAR_SALESMAN, "n2", Kind::TOTAL, {}, 0, 5000, coins(500)}, // 다리가 튼튼한
    {CHAR_SALESMAN, "n3", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 3, coins(500)}, // 정신없이 바쁜
    {CHAR_SALESMAN, "s1", Kind::MAP_BEST, MAP_JUNGLE, 600, 2, gems(50), "jungle"}, // 생존왕
    {CHAR_SALESMAN, "s2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 350, 1, gems(70), "perm"}, // 파마머리
    {CHAR_SALESMAN, "s3", Kind::MODE_BEST, MODE_ID::TORCH, 500, 2, gems(50), "sleep"}, // 잠 못 이루는
    {CHAR_SALESMAN, "h1", Kind::MODE_BEST, MODE_ID::HARD, 800, 1, gems(100), "caffeine"}, // 각성제
    {CHAR_SALESMAN, "h2", Kind::PET_BEST, PET_TANK, 1500, 1, gems(100), "army"}, // 예비군
    {CHAR_SALESMAN, "h3", Kind::MAP_BEST, MAP_DESERT, 1500, 2, gems(100), "mummy"}, // 미라
    {CHAR_SALESMAN, "h4", Kind::PET_BEST, PET_GENIE, 1500, 1, gems(100), "health"}, // 헬스중독
    {CHAR_CHEERLEADER, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 다리가 굵어진
    {CHAR_CHEERLEADER, "n2", Kind::ITEM, Item::GOLDPIG, 0, 5, coins(500)}, // 저금통을 깬
    {CHAR_CHEERLEADER, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 달밤에 춤추는
    {CHAR_CHEERLEADER, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 500, 2, gems(50), "student"}, // 수험생
    {CHAR_CHEERLEADER, "s2", Kind::PET_BEST, PET_ALPACA, 800, 2, gems(50), "fluffy"}, // 복실복실
    {CHAR_CHEERLEADER, "s3", Kind::MAP_SCORE, MAP_PARK, 555, 2, gems(50), "concert"}, // 콘서트장
    {CHAR_CHEERLEADER, "s4", Kind::PET_BEST, PET_FLOWER, 700, 2, gems(50), "bride"}, // 오월의 신부
    {CHAR_CHEERLEADER, "h1", Kind::MAP_BEST, MAP_TREE, 1200, 1, gems(100), "blossom"}, // 벚꽃
    {CHAR_SHERIFF, "n1", Kind::MAP_TOTAL, MAP_DESERT, 0, 2500, coins(200)}, // 고향이 그리운
    {CHAR_SHERIFF, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 3, coins(500)}, // 황야의 무법자
    {CHAR_SHERIFF, "n3", Kind::MODE_TOTAL, MODE_ID::THIEF, 0, 5000, coins(500)}, // 도둑을 때려잡는
    {CHAR_SHERIFF, "s1", Kind::ITEM, Item::GOLDPIG, 0, 25, gems(50), "gold"}, // 황금 리볼버
    {CHAR_SHERIFF, "s2", Kind::MODE_BEST, MODE_ID::WAVE, 500, 2, gems(50), "watergun"}, // 물먹이는
    {CHAR_SHERIFF, "s3", Kind::PET_BEST, PET_CACTUS, 700, 3, gems(50), "mexican"}, // 멕시칸
    {CHAR_SHERIFF, "h1", Kind::MAP_BEST, MAP_CITY, 1500, 1, gems(100), "police"}, // 순경
    {CHAR_SHERIFF, "h2", Kind::PET_BEST, PET_WINDUPTOY, 1500, 1, gems(100), "toy"}, // 장난감
    {CHAR_BOXER, "n1", Kind::PET_BEST, PET_KANGAROO, 250, 1, coins(200)}, // 스파링 하는
    {CHAR_BOXER, "n2", Kind::MODE_BEST, MODE_ID::WAVE, 400, 1, coins(500)}, // 물 먹은
    {CHAR_BOXER, "n3", Kind::MAP_BEST, MAP_WINTER, 400, 2, coins(500)}, // 손이 시려운
    {CHAR_BOXER, "s1", Kind::PVP_WIN, {}, 0, 30, gems(50), "beaten"}, // 얻어맞은
    {CHAR_BOXER, "s2", Kind::PET_SCORE, PET_CAT, 999, 2, gems(70), "cat"}, // 냥냥펀치
    {CHAR_BOXER, "s3", Kind::MODE_SCORE, MODE_ID::WAVE, 720, 2, gems(50), "vacation"}, // 피서객
    {CHAR_BOXER, "h1", Kind::MODE_BEST, MODE_ID::TORCH, 800, 2, gems(100), "dark"}, // 다크
    {CHAR_BOXER, "h2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2000, 2, gems(100), "thunder"}, // 전광석화
    {CHAR_TENNIS, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 200, 2, coins(200)}, // 다리가 굵어진
    {CHAR_TENNIS, "n2", Kind::ITEM, Item::GEMDUCK, 0, 3, coins(500)}, // 보석을 좋아하는
    {CHAR_TENNIS, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 300, 3, gems(50)}, // 라켓을 놓친
    {CHAR_TENNIS, "s1", Kind::PET_SCORE, PET_FROG, 777, 1, gems(50), "swatter"}, // 파리잡는
    {CHAR_VAMPIRE, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 200, 1, coins(200)}, // 밤의 지배자
    {CHAR_VAMPIRE, "n2", Kind::MAP_BEST, MAP_CEMETERY, 500, 3, coins(500)}, // 고향에 돌아온
    {CHAR_VAMPIRE, "s1", Kind::MAP_BEST, MAP_JUNGLE, 800, 2, gems(50), "juice"}, // 건강주스 매니아
    {CHAR_VAMPIRE, "s2", Kind::MAP_BEST, MAP_DESERT, 600, 1, gems(50), "parasol"}, // 태양을 피하는
    {CHAR_VAMPIRE, "s3", Kind::MAP_SCORE, MAP_TREE, 678, 1, gems(50), "autumn"}, // 가을타는
    {CHAR_TAEKWONDO, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 200, 2, coins(200)}, // 수련생
    {CHAR_TAEKWONDO, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 2, coins(500)}, // 바람의
    {CHAR_TAEKWONDO, "s1", Kind::MAP_BEST, MAP_WINTER, 700, 1, gems(50), "white"}, // 백의의
    {CHAR_TAEKWONDO, "s2", Kind::MODE_BEST, MODE_ID::HARD, 600, 2, gems(50), "master"}, // 무도가
    {CHAR_TAEKWONDO, "s3", Kind::PET_BEST, PET_WHITETIGER, 700, 1, gems(50), "tiger"}, // 호랑이 기운
    {CHAR_TAEKWONDO, "h1", Kind::PET_BEST, PET_ROBOT, 1500, 1, gems(100), "robot"}, // 로보트
    {CHAR_BUNNY, "n1", Kind::MODE_TOTAL, MODE_ID::NORMAL, 0, 5000, coins(500)}, // 깡총깡총
    {CHAR_BUNNY, "n2", Kind::PET_BEST, PET_FOX, 500, 3, coins(500)}, // 여우같은
    {CHAR_BUNNY, "s1", Kind::PET_BEST, PET_RABBIT, 800, 3, gems(50), "carrot"}, // 식사중
    {CHAR_BUNNY, "s2", Kind::MODE_SCORE, MODE_ID::NORMAL, 777, 3, gems(50), "jackpot"}, // 잭팟
    {CHAR_BUNNY, "s3", Kind::MAP_SCORE, MAP_CANDY, 555, 1, gems(50), "wonder"}, // 이상한나라의
    {CHAR_PIZZA, "n1", Kind::BONUS, {}, 0, 3, coins(200)}, // 월급받은
    {CHAR_PIZZA, "n2", Kind::MAP_BEST, MAP_WINTER, 400, 3, coins(500)}, // 피자가 식은
    {CHAR_PIZZA, "n3", Kind::PET_SCORE, PET_CHICKEN, 369, 1, coins(500)}, // 치킨이 좋은
    {CHAR_PIZZA, "s1", Kind::MAP_BEST, MAP_PARK, 800, 2, gems(50), "party"}, // 이벤트
    {CHAR_PIZZA, "s2", Kind::PET_BEST, PET_BOMB, 800, 2, gems(50), "bomb"}, // 폭탄배달
    {CHAR_PLUMBER, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 150, 2, coins(200)}, // 안전제일
    {CHAR_PLUMBER, "n2", Kind::MAP_BEST, MAP_DESERT, 400, 3, coins(500)}, // 열받은
    {CHAR_PLUMBER, "s1", Kind::MAP_SCORE, MAP_CITY, 777, 1, gems(50), "shaved"}, // 면도한
    {CHAR_PLUMBER, "s2", Kind::MODE_BEST, MODE_ID::RELAY, 30, 1, gems(50), "music"}, // 노래하는
    {CHAR_PLUMBER, "s3", Kind::MAP_SCORE, MAP_CEMETERY, 777, 1, gems(50), "zombie"}, // 감염된
    {CHAR_MISCHIEVOUSBOY, "n1", Kind::PET_BEST, PET_HAMBURGER, 250, 1, coins(200)}, // 편식하는
    {CHAR_MISCHIEVOUSBOY, "n2", Kind::ITEM, Item::TORCH, 0, 10, coins(500)}, // 불장난
    {CHAR_MISCHIEVOUSBOY, "s1", Kind::MAP_BEST, MAP_CANDY, 800, 2, gems(50), "candy"}, // 사탕이 좋은
    {CHAR_MISCHIEVOUSBOY, "s2", Kind::MODE_BEST, MODE_ID::HARD, 600, 3, gems(50), "school"}, // 철들은
    {CHAR_MISCHIEVOUSBOY, "s3", Kind::MAP_BEST, MAP_PARK, 600, 1, gems(50), "doll"}, // 인형이 된
    {CHAR_MISCHIEVOUSBOY, "s4", Kind::MAP_BEST, MAP_CEMETERY, 800, 3, gems(50), "pumpkin"}, // 호박탈
    {CHAR_RAPPER, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 쇼미더머니
    {CHAR_RAPPER, "n2", Kind::MAP_SCORE, MAP_DESERT, 444, 2, coins(500)}, // 요즘 핫한
    {CHAR_RAPPER, "s1", Kind::MAP_SCORE, MAP_WINTER, 567, 2, gems(50), "sick"}, // 감기걸린
    {CHAR_RAPPER, "s2", Kind::MODE_BEST, MODE_ID::HARD, 500, 2, gems(50), "beaten"}, // 부상투혼
    {CHAR_RAPPER, "h1", Kind::MAP_BEST, MAP_WINTER, 1500, 1, gems(100), "chestnut"}, // 군밤장수
    {CHAR_SALESWOMAN, "n1", Kind::MAP_TOTAL, MAP_CHINA, 0, 2500, coins(200)}, // 해외출장
    {CHAR_SALESWOMAN, "n2", Kind::ELEVATOR, {}, 0, 10, coins(500)}, // 일하기 싫은
    {CHAR_SALESWOMAN, "s1", Kind::MODE_BEST, MODE_ID::WAVE, 500, 1, gems(50), "longhair"}, // 긴 생머리
    {CHAR_NUTCRACKER, "n1", Kind::PET_BEST, PET_WINDUPTOY, 300, 1, coins(200)}, // 나사빠진
    {CHAR_NUTCRACKER, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 15, 1, coins(500)}, // 콩까는
    {CHAR_NUTCRACKER, "s1", Kind::PET_BEST, PET_CHRISTMASTREE, 600, 2, gems(50), "gift"}, // 선물상자
    {CHAR_NUTCRACKER, "s2", Kind::MAP_BEST, MAP_TOWER, 700, 3, gems(50), "royal"}, // 왕실 근위대
    {CHAR_NUTCRACKER, "s3", Kind::PET_BEST, PET_PARROT, 600, 3, gems(50), "music"}, // 노래대장
    {CHAR_NUTCRACKER, "h1", Kind::PET_BEST, PET_ROBOT, 1500, 2, gems(100), "robot"}, // A.I
    {CHAR_DELIVERY, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 2, coins(500)}, // 퀵서비스
    {CHAR_DELIVERY, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 야근하는
    {CHAR_DELIVERY, "n3", Kind::MAP_TOTAL, MAP_BEACH, 0, 5000, coins(500)}, // 휴가 반납
    {CHAR_DELIVERY, "s1", Kind::MAP_BEST, MAP_WINTER, 800, 3, gems(50), "icebox"}, // 얼음배달
    {CHAR_DELIVERY, "s2", Kind::MAP_SCORE, MAP_CANDY, 678, 1, gems(50), "candy"}, // 사탕배달
    {CHAR_ELF, "n1", Kind::MAP_SCORE, MAP_TREE, 222, 2, coins(500)}, // 자연을 품은
    {CHAR_ELF, "n2", Kind::PET_BEST, PET_GENIE, 400, 2, coins(500)}, // 램프의
    {CHAR_ELF, "s1", Kind::PET_SCORE, PET_CHRISTMASTREE, 555, 1, gems(50), "santa"}, // 크리스마스
    {CHAR_ELF, "s2", Kind::MAP_SCORE, MAP_SPACECITY, 567, 2, gems(50), "moon"}, // 달의
    {CHAR_ELF, "s3", Kind::PET_BEST, PET_MUSHROOM, 600, 3, gems(50), "mushroom"}, // 버섯
    {CHAR_ELF, "s4", Kind::MODE_BEST, MODE_ID::TORCH, 500, 3, gems(50), "wicked"}, // 흑화한
    {CHAR_ZEUS, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 2, coins(200)}, // 눈이 침침한
    {CHAR_ZEUS, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 250, 3, coins(500)}, // 벼락맞은
    {CHAR_ZEUS, "h1", Kind::MAP_BEST, MAP_SPACECITY, 1500, 1, gems(100), "creator"}, // 천지창조
    {CHAR_BEAR, "n1", Kind::PET_BEST, PET_SHEEP, 300, 1, coins(200)}, // 포근한
    {CHAR_BEAR, "n2", Kind::TOTAL, {}, 0, 5000, coins(500)}, // 미련한
    {CHAR_BEAR, "s1", Kind::MAP_BEST, MAP_DESERT, 800, 3, gems(50), "sauna"}, // 찜질방
    {CHAR_BEAR, "s2", Kind::MAP_BEST, MAP_WINTER, 700, 3, gems(50), "polar"}, // 북극
    {CHAR_BEAR, "s3", Kind::MODE_BEST, MODE_ID::WAVE, 600, 1, gems(50), "dirty"}, // 세탁이 필요한
    {CHAR_RUNNER, "n1", Kind::PET_TOTAL, PET_SNAIL, 0, 2500, coins(200)}, // 느릿느릿
    {CHAR_RUNNER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 1, coins(500)}, // 전력질주
    {CHAR_SPACE, "n1", Kind::PET_SCORE, PET_FLOWER, 234, 2, coins(500)}, // 꽃을 사랑하는
    {CHAR_SPACE, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 3, coins(500)}, // 팔힘이 센
    {CHAR_SPACE, "n3", Kind::MAP_TOTAL, MAP_SPACECITY, 0, 5000, coins(500)}, // 화성으로 간
    {CHAR_SPACE, "s1", Kind::MODE_BEST, MODE_ID::WAVE, 500, 2, gems(50), "water"}, // 잠수부
    {CHAR_SKELETON, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 2, coins(200)}, // 물이 무서운
    {CHAR_SKELETON, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 1, coins(500)}, // 겁이 많은
    {CHAR_SKELETON, "n3", Kind::MODE_BEST, MODE_ID::NORMAL, 500, 1, coins(500)}, // 등산 동호회
    {CHAR_SKELETON, "s1", Kind::MAP_BEST, MAP_CEMETERY, 600, 3, gems(50), "pumpkin"}, // 호박
    {CHAR_DEATHKNIGHT, "n1", Kind::MODE_BEST, MODE_ID::HARD, 200, 1, coins(200)}, // 골아픈
    {CHAR_DEATHKNIGHT, "n2", Kind::PET_BEST, PET_LITTLEGHOST, 400, 2, coins(500)}, // 친구찾는
    {CHAR_KUNGFU, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 2, coins(200)}, // 술에 취한
    {CHAR_KUNGFU, "n2", Kind::PVP_WIN, {}, 0, 20, coins(500)}, // 스승을 넘어선
    {CHAR_KUNGFU, "n3", Kind::MAP_TOTAL, MAP_CHINA, 0, 5000, coins(500)}, // 성실한
    {CHAR_KUNGFU, "s1", Kind::MAP_BEST, MAP_CHINA, 600, 3, gems(50), "dumpling"}, // 만두배달
    {CHAR_KUNGFU, "s2", Kind::MAP_BEST, MAP_JUNGLE, 700, 2, gems(50), "panda"}, // 팬더가면
    {CHAR_KUNGFU, "s3", Kind::MAP_BEST, MAP_CITY, 600, 1, gems(50), "street"}, // 길거리 싸움꾼
    {CHAR_KUNGFU, "h1", Kind::MAP_BEST, MAP_CHINA, 1200, 1, gems(100), "master"}, // 비법전수
    {CHAR_SPECIAL, "n1", Kind::MAP_BEST, MAP_WINTER, 300, 1, coins(200)}, // 썰렁한
    {CHAR_SPECIAL, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 20, 3, coins(500)}, // 임무 수행중
    {CHAR_SPECIAL, "s1", Kind::MAP_SCORE, MAP_DESERT, 777, 1, gems(50), "sun"}, // 태양의 후예
    {CHAR_SPECIAL, "s2", Kind::MODE_BEST, MODE_ID::WAVE, 500, 1, gems(50), "water"}, // UDT
    {CHAR_SPECIAL, "s3", Kind::MODE_BEST, MODE_ID::TORCH, 500, 1, gems(50), "ghost"}, // 유령부대
    {CHAR_SPECIAL, "h1", Kind::MAP_BEST, MAP_WINTER, 1500, 2, gems(100), "himalaya"}, // 히말라야
    {CHAR_PHARAOH, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 1, coins(200)}, // 피부가 촉촉한
    {CHAR_PHARAOH, "n2", Kind::MAP_TOTAL, MAP_DESERT, 0, 5000, coins(500)}, // 집이 편한
    {CHAR_PHARAOH, "n3", Kind::ITEM, Item::GOLDPIG, 0, 10, coins(500)}, // 금은보화
    {CHAR_PHARAOH, "s1", Kind::MODE_SCORE, MODE_ID::WAVE, 567, 2, gems(50), "plunger"}, // 변기가 막힌
    {CHAR_KENDO, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 150, 2, coins(200)}, // 정신집중
    {CHAR_KENDO, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 250, 2, coins(500)}, // 머리조심
    {CHAR_KENDO, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 3, coins(500)}, // 마음의 눈
    {CHAR_KENDO, "s1", Kind::MAP_BEST, MAP_CITY, 700, 3, gems(50), "shopping"}, // 장보러 온
    {CHAR_KENDO, "s2", Kind::MAP_BEST, MAP_CEMETERY, 700, 1, gems(50), "demonblade"}, // 귀검
    {CHAR_SWORDSMEN, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 1, coins(200)}, // 떠돌이
    {CHAR_SWORDSMEN, "n2", Kind::MAP_BEST, MAP_SPACECITY, 500, 3, coins(500)}, // 달을 벤
    {CHAR_SWORDSMEN, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 3, coins(500)}, // 보이는게 없는
    {CHAR_SWORDSMEN, "s1", Kind::MODE_BEST, MODE_ID::HARD, 700, 1, coins(500), "master"}, // 경지에 오른
    {CHAR_SWORDSMEN, "s2", Kind::MODE_BEST, MODE_ID::TORCH, 700, 2, coins(500), "shadow"}, // 그림자
    {CHAR_SWORDSMEN, "h1", Kind::MAP_BEST, MAP_WINTER, 1500, 1, gems(100), "snow"}, // 설원의
    {CHAR_NURSE, "n1", Kind::MODE_SCORE, MODE_ID::TORCH, 246, 1, coins(200)}, // 야간진료
    {CHAR_NURSE, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 250, 1, coins(500)}, // 물리치료
    {CHAR_NURSE, "n3", Kind::MAP_BEST, MAP_PARK, 400, 1, coins(500)}, // 데이트하는
    {CHAR_NURSE, "s1", Kind::MAP_BEST, MAP_WINTER, 800, 2, gems(50), "angel"}, // 백의의 천사
    {CHAR_NURSE, "h1", Kind::MODE_BEST, MODE_ID::HARD, 900, 2, gems(100), "quarantine"}, // 방역수칙
    {CHAR_SECRETAGENT, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 1, coins(200)}, // 오발탄
    {CHAR_SECRETAGENT, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 20, 3, coins(500)}, // 보디가드
    {CHAR_SECRETAGENT, "n3", Kind::PET_BEST, PET_CHAMELEON, 500, 1, coins(500)}, // 수줍은
    {CHAR_SAILOR, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 2, coins(200)}, // 대항해시대
    {CHAR_SAILOR, "n2", Kind::PET_BEST, PET_PARROT, 400, 2, coins(500)}, // 신대륙을 발견한
    {CHAR_SAILOR, "n3", Kind::MAP_SCORE, MAP_DESERT, 333, 1, coins(500)}, // 더위먹은
    {CHAR_SURFER, "n1", Kind::MAP_BEST, MAP_BEACH, 250, 1, coins(200)}, // 한 여름의
    {CHAR_SURFER, "n2", Kind::PET_BEST, PET_TUNA, 500, 1, coins(500)}, // 생선가게
    {CHAR_SURFER, "s1", Kind::MODE_BEST, MODE_ID::WAVE, 600, 3, gems(50), "fish"}, // 간고등어
    {CHAR_CHINESEFAIRY, "n1", Kind::PET_SCORE, PET_PIG, 246, 1, coins(200)}, // 기분이 꿀꿀한
    {CHAR_CHINESEFAIRY, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 폭식하는
    {CHAR_CHINESEFAIRY, "n3", Kind::MAP_BEST, MAP_CHINA, 888, 1, gems(30)}, // 하늘나라
    {CHAR_RACINGDRIVER, "n1", Kind::PET_SCORE, PET_SNAIL, 222, 2, coins(500)}, // 초보운전
    {CHAR_RACINGDRIVER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 3, coins(500)}, // 과속하는
    {CHAR_RACINGDRIVER, "n3", Kind::MODE_SCORE, MODE_ID::NORMAL, 345, 1, coins(500)}, // 카레가 좋은
    {CHAR_SNOWMAN, "n1", Kind::MAP_SCORE, MAP_BEACH, 246, 1, coins(200)}, // 여름휴가
    {CHAR_SNOWMAN, "n2", Kind::PET_SCORE, PET_SHEEP, 345, 1, coins(500)}, // 덥수룩한
    {CHAR_SNOWMAN, "s1", Kind::MAP_BEST, MAP_DESERT, 600, 1, gems(50), "lava"}, // 용암
    {CHAR_SNOWMAN, "s2", Kind::PET_BEST, PET_WINDUPTOY, 600, 1, gems(50), "tintoy"}, // 장난감
    {CHAR_BALLERINA, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 12, 2, coins(500)}, // 춤바람
    {CHAR_BALLERINA, "n2", Kind::MODE_BEST, MODE_ID::WAVE, 400, 1, coins(500)}, // 발씻은
    {CHAR_BALLERINA, "s1", Kind::ITEM, Item::GEMDUCK, 0, 10, gems(70), "duck"}, // 미운오리
    {CHAR_BALLERINA, "s2", Kind::PET_BEST, PET_SWAN, 800, 1, gems(50), "blackswan"}, // 블랙스완
    {CHAR_BALLERINA, "s3", Kind::PET_BEST, PET_WINDUPTOY, 700, 1, gems(50), "musicbox"}, // 오르골
    {CHAR_BALLERINA, "s4", Kind::MAP_BEST, MAP_PARK, 600, 3, gems(50), "doll"}, // 인형
    {CHAR_EXPLORER, "n1", Kind::PET_BEST, PET_MIMIC, 250, 2, coins(500)}, // 보물지도
    {CHAR_EXPLORER, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 2, coins(500)}, // 위험에 빠진
    {CHAR_EXPLORER, "n3", Kind::ITEM, Item::GEMDUCK, 0, 4, coins(500)}, // 보물을 발견한
    {CHAR_EXPLORER, "s1", Kind::PET_BEST, PET_FLOWER, 800, 2, gems(50), "love"}, // 사랑을 찾는
    {CHAR_FOOTBALL, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 200, 1, coins(200)}, // 겁이 많은
    {CHAR_FOOTBALL, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 2, coins(500)}, // 어깨아픈
    {CHAR_FOOTBALL, "n3", Kind::PVP_WIN, {}, 0, 20, coins(500)}, // 슈퍼볼
    {CHAR_FOOTBALL, "s1", Kind::PET_SCORE, PET_CERBERUS, 555, 2, gems(50), "hell"}, // 지옥의
    {CHAR_MAGICIAN, "n1", Kind::PET_BEST, PET_RABBIT, 300, 1, coins(200)}, // 엉터리
    {CHAR_MAGICIAN, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 밑장빼는
    {CHAR_MAGICIAN, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 1, coins(500)}, // 짜릿한
    {CHAR_MAGICIAN, "s1", Kind::MODE_BEST, MODE_ID::GLASS, 400, 3, gems(50), "card"}, // 함정카드
    {CHAR_MARATHONRUNNER, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 200, 2, coins(200)}, // 맨발의
    {CHAR_MARATHONRUNNER, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 3, coins(500)}, // 심장이 약한
    {CHAR_MARATHONRUNNER, "n3", Kind::MAP_BEST, MAP_PARK, 400, 1, coins(500)}, // 평화로운
    {CHAR_MARATHONRUNNER, "s1", Kind::PET_BEST, PET_ICECREAM, 800, 2, gems(50), "softcone"}, // 소프트콘
    {CHAR_WOLFGIRL, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 10, 2, coins(500)}, // 등에 업힌
    {CHAR_WOLFGIRL, "n2", Kind::PET_SCORE, PET_PIG, 444, 2, coins(500)}, // 자본주의
    {CHAR_WOLFGIRL, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 3, coins(500)}, // 야행성
    {CHAR_WOLFGIRL, "s1", Kind::PET_SCORE, PET_ROBOT, 1010, 2, coins(500), "early"}, // 얼리어답터
    {CHAR_LUMBERJACK, "n1", Kind::MODE_TOTAL, MODE_ID::THIEF, 0, 1000, coins(200)}, // 사람잡는
    {CHAR_LUMBERJACK, "n2", Kind::MAP_TOTAL, MAP_TREE, 0, 5000, coins(500)}, // 선녀와
    {CHAR_LUMBERJACK, "s1", Kind::MODE_BEST, MODE_ID::RELAY, 31, 3, gems(30), "goldax"}, // 금도끼
    {CHAR_LUMBERJACK, "s2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 350, 1, gems(50), "chainsaw"}, // 전기톱
    {CHAR_LUMBERJACK, "s3", Kind::MAP_SCORE, MAP_CHINA, 678, 2, gems(50), "folktale"}, // 전래동화
    {CHAR_BILLIONAIRE, "n1", Kind::MODE_TOTAL, MODE_ID::THIEF, 0, 1000, coins(200)}, // 도둑맞은
    {CHAR_BILLIONAIRE, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 돈방석
    {CHAR_BILLIONAIRE, "n3", Kind::ITEM, Item::GOLDPIG, 0, 10, coins(500)}, // 코인이 좋은
    {CHAR_BILLIONAIRE, "s1", Kind::MODE_BEST, MODE_ID::HARD, 600, 2, gems(50), "broke"}, // 빈털털이
    {CHAR_BGIRL, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 200, 1, coins(200)}, // 리듬타는
    {CHAR_BGIRL, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 3, coins(500)}, // 열정적인
    {CHAR_BODYBUILDER, "n1", Kind::MODE_BEST, MODE_ID::HARD, 150, 2, coins(200)}, // 근육통
    {CHAR_BODYBUILDER, "n2", Kind::PET_SCORE, PET_SKUNK, 600, 3, coins(700)}, // 뿡뿡이
    {CHAR_BODYBUILDER, "s1", Kind::MAP_BEST, MAP_SPACECITY, 600, 2, gems(50), "future"}, // 미래에서 온
    {CHAR_BODYBUILDER, "s2", Kind::PET_BEST, PET_SLOTH, 600, 2, gems(50), "skinny"}, // 근손실
    {CHAR_YOGA, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2700, 2, coins(500)}, // 다이어트
    {CHAR_YOGA, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 200, 1, coins(500)}, // 외유내강
    {CHAR_YOGA, "n3", Kind::MODE_BEST, MODE_ID::RELAY, 15, 1, coins(500)}, // 수강생 모집
    {CHAR_MERMAIDPRINCE, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 2, coins(200)}, // 수영초보
    {CHAR_MERMAIDPRINCE, "n2", Kind::MAP_BEST, MAP_DESERT, 500, 2, coins(500)}, // 목마른
    {CHAR_MERMAIDPRINCE, "n3", Kind::PET_BEST, PET_SUSHI, 400, 3, coins(500)}, // 초밥왕
    {CHAR_MERMAIDPRINCE, "s1", Kind::PET_BEST, PET_SHARK, 600, 2, gems(50), "pirate"}, // 해적왕
    {CHAR_EXORCIST, "n1", Kind::PET_TOTAL, PET_LITTLEGHOST, 0, 2500, coins(200)}, // 잡귀를 잡은
    {CHAR_EXORCIST, "n2", Kind::MAP_SCORE, MAP_CANDY, 999, 1, coins(700)}, // 걸신들린
    {CHAR_FORTUNETELLER, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 2, coins(200)}, // 미래가 깜깜한
    {CHAR_FORTUNETELLER, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 찍기의 달인
    {CHAR_FORTUNETELLER, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 300, 1, coins(700)}, // 신내림이 온
    {CHAR_HUNTER, "n1", Kind::PET_SCORE, PET_EAGLE, 234, 1, coins(200)}, // 매의 눈
    {CHAR_HUNTER, "n2", Kind::PET_TOTAL, PET_TREE, 0, 5000, coins(500)}, // 자연보호
    {CHAR_HUNTER, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 3, coins(500)}, // 덫에 걸린
    {CHAR_PAINTER, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 미술선생님
    {CHAR_PAINTER, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 밤샘작업
    {CHAR_MAID, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 150, 1, coins(200)}, // 반짝반짝
    {CHAR_MAID, "n2", Kind::MODE_BEST, MODE_ID::WAVE, 400, 2, coins(500)}, // 울먹울먹
    {CHAR_MAID, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 3, coins(500)}, // 실수왕
    {CHAR_MAID, "n4", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 3, coins(500)}, // 발등에 불떨어진
    {CHAR_MAID, "n5", Kind::PET_TOTAL, PET_CUPCAKE, 0, 5000, coins(500)}, // 카페가 좋은
    {CHAR_MAID, "s1", Kind::MAP_BEST, MAP_CHINA, 800, 1, gems(50), "court"}, // 궁녀
    {CHAR_KNIGHT, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 12, 2, coins(500)}, // 파티원 모집중
    {CHAR_KNIGHT, "n2", Kind::MODE_SCORE, MODE_ID::HARD, 333, 2, coins(500)}, // 마왕을 물리친
    {CHAR_KNIGHT, "n3", Kind::MAP_TOTAL, MAP_JUNGLE, 0, 5000, coins(500)}, // 정글 도는
    {CHAR_KNIGHT, "s1", Kind::MODE_BEST, MODE_ID::HARD, 500, 1, gems(50), "legend"}, // 전설의 검
    {CHAR_KNIGHT, "s2", Kind::PET_BEST, PET_HAMBURGER, 600, 2, gems(50), "meal"}, // 배고픈
    {CHAR_KNIGHT, "s3", Kind::MAP_SCORE, MAP_WINTER, 567, 1, gems(50), "ice"}, // 얼어붙은
    {CHAR_TOMBOY, "n1", Kind::PET_TOTAL, PET_RABBIT, 0, 2500, coins(200)}, // 깡총깡총
    {CHAR_TOMBOY, "n2", Kind::MAP_TOTAL, MAP_CANDY, 0, 5000, coins(500)}, // 편식쟁이
    {CHAR_TOMBOY, "s1", Kind::MODE_BEST, MODE_ID::HARD, 600, 2, gems(50), "school"}, // 철들은
    {CHAR_TOMBOY, "s2", Kind::MAP_BEST, MAP_CEMETERY, 800, 2, gems(50), "pumpkin"}, // 할로윈
    {CHAR_TOMBOY, "s3", Kind::MODE_BEST, MODE_ID::RELAY, 30, 2, gems(50), "tag"}, // 술래잡기
    {CHAR_TOMBOY, "s4", Kind::MAP_BEST, MAP_PARK, 800, 1, gems(50), "doll"}, // 인형
    {CHAR_FIREFIGHTER, "n1", Kind::ITEM, Item::TORCH, 0, 10, coins(200)}, // 부채질하는
    {CHAR_FIREFIGHTER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 2, coins(500)}, // 긴급출동
    {CHAR_FIREFIGHTER, "n3", Kind::MODE_BEST, MODE_ID::HARD, 400, 1, coins(500)}, // 위기탈출
    {CHAR_HULA, "n1", Kind::MODE_BEST, MODE_ID::HARD, 200, 1, coins(200)}, // 허리디스크
    {CHAR_HULA, "n2", Kind::PET_BEST, PET_FLOWER, 500, 1, coins(500)}, // 꽃길만 걷는
    {CHAR_HULA, "n3", Kind::MAP_BEST, MAP_PARK, 400, 1, coins(500)}, // 퍼레이드
    {CHAR_HULA, "s1", Kind::MAP_SCORE, MAP_JUNGLE, 567, 2, gems(50), "flower"}, // 백합
    {CHAR_HULA, "h1", Kind::MAP_BEST, MAP_BEACH, 1200, 2, gems(100), "hoop"}, // 훌라후프
    {CHAR_OFFICER, "n1", Kind::MODE_TOTAL, MODE_ID::NORMAL, 0, 2500, coins(200)}, // 퇴역군인
    {CHAR_OFFICER, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 15, 3, coins(500)}, // 세계정복
    {CHAR_OFFICER, "n3", Kind::PET_BEST, PET_TANK, 400, 2, coins(500)}, // 대령
    {CHAR_OFFICER, "s1", Kind::MODE_BEST, MODE_ID::HARD, 500, 3, gems(50), "general"}, // 사성장군
    {CHAR_MUMMY, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 2, coins(500)}, // 휴지를 다쓴
    {CHAR_MUMMY, "n2", Kind::MAP_BEST, MAP_DESERT, 400, 2, coins(500)}, // 피부가 건조한
    {CHAR_MUMMY, "s1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2300, 3, gems(50), "toilet"}, // 화장실이 급한
    {CHAR_CHEF, "n1", Kind::PET_SCORE, PET_HAMBURGER, 246, 2, coins(500)}, // 요리하기 싫은
    {CHAR_CHEF, "n2", Kind::ITEM, Item::TORCH, 0, 20, coins(500)}, // 굽기의 달인
    {CHAR_CHEF, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 심야 식당
    {CHAR_ROCKER, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 1, coins(200)}, // 마음여린
    {CHAR_ROCKER, "n2", Kind::PET_BEST, PET_PARROT, 500, 1, coins(500)}, // 립싱크
    {CHAR_ROCKER, "n3", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 2, coins(500)}, // 속주의 달인
    {CHAR_CUPID, "n1", Kind::MODE_SCORE, MODE_ID::NORMAL, 246, 1, coins(200)}, // 짝사랑
    {CHAR_CUPID, "n2", Kind::PET_BEST, PET_SHEEP, 500, 1, coins(500)}, // 보송보송
    {CHAR_CUPID, "n3", Kind::MODE_BEST, MODE_ID::HARD, 400, 1, coins(500)}, // 사랑을 모르는
    {CHAR_CUPID, "s1", Kind::MAP_BEST, MAP_TREE, 700, 2, gems(50), "apple"}, // 사과하는
    {CHAR_CUPID, "s2", Kind::MODE_BEST, MODE_ID::GLASS, 300, 2, gems(50), "heartbreak"}, // 하트 브레이커
    {CHAR_CUPID, "h1", Kind::MAP_BEST, MAP_WINTER, 1500, 1, gems(100), "snow"}, // 눈싸움
    {CHAR_SKATING, "n1", Kind::PET_BEST, PET_PENGUIN, 250, 2, coins(500)}, // 발이 미끄러진
    {CHAR_SKATING, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 200, 1, coins(500)}, // 날이 선
    {CHAR_ZOMBIE, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 200, 2, coins(500)}, // 워킹하는
    {CHAR_ZOMBIE, "n2", Kind::MAP_SCORE, MAP_CEMETERY, 369, 1, coins(500)}, // 생각이 깊은
    {CHAR_ZOMBIE, "s1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 350, 2, gems(50), "cured"}, // 백신 치료
    {CHAR_ZOMBIE, "s2", Kind::MAP_BEST, MAP_CEMETERY, 800, 1, gems(50), "flies"}, // 파리왕
    {CHAR_ZOMBIE, "s3", Kind::MAP_SCORE, MAP_BEACH, 678, 1, gems(50), "vacation"}, // 피서객
    {CHAR_LITTLESNOWMAN, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 150, 1, coins(200)}, // 돌을 품은
    {CHAR_LITTLESNOWMAN, "n2", Kind::PET_TOTAL, PET_ICECREAM, 0, 5000, coins(500)}, // 팥빙수 매니아
    {CHAR_LITTLESNOWMAN, "s1", Kind::MODE_BEST, MODE_ID::WAVE, 600, 2, gems(50), "icebucket"}, // 아이스 버킷
    {CHAR_LITTLESNOWMAN, "s2", Kind::MAP_SCORE, MAP_CANDY, 567, 1, gems(50), "sherbet"}, // 딸기샤베트
    {CHAR_LITTLESNOWMAN, "s3", Kind::MAP_BEST, MAP_DESERT, 700, 2, gems(50), "melted"}, // 녹아버린
    {CHAR_TROUBADO, "n1", Kind::PET_SCORE, PET_PARROT, 234, 2, coins(500)}, // 고음불가
    {CHAR_TROUBADO, "n2", Kind::MODE_SCORE, MODE_ID::WAVE, 369, 1, coins(500)}, // 음주하는
    {CHAR_TROUBADO, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 고성방가
    {CHAR_RHYTHMIC, "n1", Kind::MODE_BEST, MODE_ID::HARD, 150, 2, coins(200)}, // 무릎이 안좋은
    {CHAR_RHYTHMIC, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 250, 2, coins(500)}, // 허리가 뻣뻣한
    {CHAR_RHYTHMIC, "n3", Kind::MODE_BEST, MODE_ID::NORMAL, 500, 2, coins(500)}, // 아침체조 하는
    {CHAR_CYBORG, "n1", Kind::PET_BEST, PET_BEE, 250, 2, coins(500)}, // 버그 걸린
    {CHAR_CYBORG, "n2", Kind::PET_SCORE, PET_ROBOT, 345, 1, coins(500)}, // 테스트 중
    {CHAR_CYBORG, "n3", Kind::MAP_TOTAL, MAP_SPACECITY, 0, 5000, coins(500)}, // 인터넷 중독
    {CHAR_GUARD, "n1", Kind::MODE_TOTAL, MODE_ID::THIEF, 0, 1000, coins(200)}, // 잡았다 요놈!
    {CHAR_GUARD, "n2", Kind::MAP_SCORE, MAP_WINTER, 333, 2, coins(500)}, // 하얀날의
    {CHAR_GUARD, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 야간순찰
    {CHAR_VOLLEYBALL, "n1", Kind::MAP_SCORE, MAP_BEACH, 222, 1, coins(200)}, // 발리에 간
    {CHAR_VOLLEYBALL, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 3, coins(500)}, // 몸매관리
    {CHAR_IDOL, "n1", Kind::MODE_BEST, MODE_ID::HARD, 150, 2, coins(200)}, // 목이 쉰
    {CHAR_IDOL, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 밤샘촬영
    {CHAR_IDOL, "n3", Kind::BONUS, {}, 0, 7, coins(500)}, // 예능출현
    {CHAR_IDOL, "s1", Kind::MODE_BEST, MODE_ID::NORMAL, 800, 3, gems(50), "trainee"}, // 연습생
    {CHAR_COUNSELOR, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 고객만족
    {CHAR_COUNSELOR, "n2", Kind::PET_BEST, PET_PARROT, 400, 2, coins(500)}, // 스팸광고
    {CHAR_COUNSELOR, "n3", Kind::MODE_BEST, MODE_ID::NORMAL, 400, 3, coins(500)}, // 무엇이든 들어주는
    {CHAR_COUNSELOR, "s1", Kind::MAP_BEST, MAP_BEACH, 800, 1, gems(50), "vacation"}, // 휴가중
    {CHAR_ALCHEMIST, "n1", Kind::MODE_BEST, MODE_ID::HARD, 200, 1, coins(200)}, // 강철같은
    {CHAR_ALCHEMIST, "n2", Kind::ITEM, Item::GOLDPIG, 0, 10, coins(500)}, // 금이 좋은
    {CHAR_ALCHEMIST, "n3", Kind::BONUS, {}, 0, 7, coins(500)}, // 노후가 보장된
    {CHAR_WIZARD, "n1", Kind::MODE_BEST, MODE_ID::HARD, 200, 2, coins(500)}, // 삭신이 쑤신
    {CHAR_WIZARD, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 400, 3, coins(500)}, // 노안이 온
    {CHAR_WIZARD, "n3", Kind::MODE_BEST, MODE_ID::GLASS, 250, 2, coins(500)}, // 가물가물한
    {CHAR_WIZARD, "s1", Kind::PET_BEST, PET_POTION, 600, 1, gems(50), "chef"}, // 오늘의 셰프
    {CHAR_WIZARD, "s2", Kind::MAP_BEST, MAP_TREE, 600, 2, gems(50), "nature"}, // 자연을 사랑한
    {CHAR_WIZARD, "h1", Kind::MAP_BEST, MAP_SPACECITY, 1200, 1, gems(100), "star"}, // 천문학
    {CHAR_WEIGHTLIFTING, "n1", Kind::PET_BEST, PET_ELEPHANT, 300, 1, coins(200)}, // 무엇이든 들수있는
    {CHAR_WEIGHTLIFTING, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 1, coins(500)}, // 으랏차차!
    {CHAR_WEIGHTLIFTING, "s1", Kind::PET_BEST, PET_DOG, 800, 3, gems(70), "cat"}, // 동물애호가
    {CHAR_SURVIVOR, "n1", Kind::PET_SCORE, PET_RACCOON, 234, 2, coins(500)}, // 무전취식
    {CHAR_SURVIVOR, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 잘먹고 잘사는
    {CHAR_SURVIVOR, "s1", Kind::DUNGEON, DUNGEON_ID::SOILEDCITY, number(DUNGEON_LEVEL::HARD), 4, gems(50), "infection"}, // 감염된
    {CHAR_LITTLEWARRIOR, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 뉴비
    {CHAR_LITTLEWARRIOR, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 20, 2, coins(500)}, // 무한길드
    {CHAR_LITTLEWARRIOR, "n3", Kind::PET_TOTAL, PET_SLIME, 0, 5000, coins(500)}, // 레벨 업
    {CHAR_LITTLEWARRIOR, "s1", Kind::DUNGEON, DUNGEON_ID::HELLCITY, number(DUNGEON_LEVEL::HARD), 4, gems(50), "boss"}, // 보스를 사냥한
    {CHAR_LITTLEWARRIOR, "s2", Kind::MODE_SCORE, MODE_ID::HARD, 777, 1, gems(50), "maxlevel"}, // 만렙 달성
    {CHAR_DEVIL, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 1, coins(200)}, // 공포의
    {CHAR_DEVIL, "n2", Kind::MODE_BEST, MODE_ID::NORMAL, 500, 2, coins(500)}, // 세상물정 모르는
    {CHAR_DEVIL, "n3", Kind::MODE_BEST, MODE_ID::GLASS, 250, 2, coins(500)}, // 마음여린
    {CHAR_DEVIL, "s1", Kind::MODE_SCORE, MODE_ID::TORCH, 567, 1, gems(50), "fire"}, // 불의 군주
    {CHAR_DEVIL, "h1", Kind::MODE_BEST, MODE_ID::HARD, 800, 1, gems(100), "boss"}, // 대마왕
    {CHAR_DEVIL, "h2", Kind::MAP_BEST, MAP_TOWER, 1500, 1, gems(100), "angel"}, // 천사
    {CHAR_VIKING, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 200, 2, coins(500)}, // 드렁큰
    {CHAR_VIKING, "n2", Kind::MAP_SCORE, MAP_PARK, 444, 2, coins(500)}, // 바이킹타는
    {CHAR_VIKING, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 1, coins(500)}, // 정신이 번쩍한
    {CHAR_MUAYTHAI, "n1", Kind::MAP_BEST, MAP_CITY, 250, 2, coins(500)}, // 타지생활
    {CHAR_MUAYTHAI, "n2", Kind::PVP_WIN, {}, 0, 20, coins(500)}, // 시비거는
    {CHAR_MUAYTHAI, "n3", Kind::MODE_BEST, MODE_ID::HARD, 400, 2, coins(500)}, // 뼈 때리는
    {CHAR_ALIEN, "n1", Kind::MAP_BEST, MAP_DESERT, 300, 1, coins(200)}, // 불시착한
    {CHAR_ALIEN, "n2", Kind::DUNGEON, DUNGEON_ID::SPACECITY, number(DUNGEON_LEVEL::NORMAL), 4, coins(500)}, // 혹성탈출
    {CHAR_ALIEN, "n3", Kind::MAP_BEST, MAP_SPACECITY, 500, 1, coins(500)}, // 화성으로 간
    {CHAR_ALIEN, "s1", Kind::MAP_BEST, MAP_CITY, 800, 1, gems(50), "agent"}, // 맨인블랙
    {CHAR_ALIEN, "s2", Kind::MODE_BEST, MODE_ID::TORCH, 600, 2, gems(50), "lost"}, // 로봇을 잃어버린
    {CHAR_JESTER, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 행사 뛰는
    {CHAR_JESTER, "n2", Kind::PET_BEST, PET_ELEPHANT, 400, 2, coins(500)}, // 서커스단
    {CHAR_JESTER, "n3", Kind::MODE_BEST, MODE_ID::GLASS, 250, 1, coins(500)}, // 공중곡예
    {CHAR_FRANKENSTEIN, "n1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 100, 1, coins(200)}, // 속터지는
    {CHAR_FRANKENSTEIN, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 야맹증
    {CHAR_FRANKENSTEIN, "n3", Kind::MODE_BEST, MODE_ID::WAVE, 300, 3, coins(500)}, // 무좀치료
    {CHAR_STEWARDESS, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 10, 2, coins(500)}, // 세계여행
    {CHAR_STEWARDESS, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 200, 3, coins(500)}, // 고소공포증
    {CHAR_STEWARDESS, "n3", Kind::PET_SCORE, PET_HAMBURGER, 369, 1, coins(500)}, // 기내식
    {CHAR_WUSHU, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 무협 매니아
    {CHAR_WUSHU, "n2", Kind::MODE_BEST, MODE_ID::HARD, 300, 1, coins(500)}, // 극기훈련
    {CHAR_WUSHU, "s1", Kind::MAP_BEST, MAP_CHINA, 600, 3, gems(50), "dragon"}, // 용쟁호투
    {CHAR_WUSHU, "s2", Kind::MAP_BEST, MAP_CITY, 700, 2, gems(50), "school"}, // 말죽거리
    {CHAR_BASKETBALL, "n1", Kind::MAP_BEST, MAP_CITY, 250, 1, coins(200)}, // 코트를 좋아하는
    {CHAR_BASKETBALL, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 1, coins(500)}, // 버저비터
    {CHAR_BASKETBALL, "s1", Kind::MODE_BEST, MODE_ID::HARD, 600, 3, gems(50), "redhair"}, // 빨간머리
    {CHAR_LITTLEPRINCE, "n1", Kind::MAP_BEST, MAP_SPACECITY, 300, 1, coins(200)}, // 별에서 온
    {CHAR_LITTLEPRINCE, "n2", Kind::PET_BEST, PET_CACTUS, 400, 1, coins(500)}, // 사막횡단
    {CHAR_LITTLEPRINCE, "n3", Kind::PET_BEST, PET_SHEEP, 500, 2, coins(500)}, // 꿈꾸는
    {CHAR_ASSASSIN, "n1", Kind::MODE_TOTAL, MODE_ID::THIEF, 0, 1000, coins(200)}, // 현상수배
    {CHAR_ASSASSIN, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 2, coins(500)}, // 전광석화
    {CHAR_ASSASSIN, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 300, 1, coins(500)}, // 그림자
    {CHAR_PRINCESS, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 150, 2, coins(200)}, // 거울만 보는
    {CHAR_PRINCESS, "n2", Kind::MAP_BEST, MAP_CEMETERY, 500, 1, coins(500)}, // 마왕을 흠모하는
    {CHAR_PRINCESS, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 500, 2, gems(50), "sleep"}, // 미인은 잠꾸러기
    {CHAR_PRINCESS, "s2", Kind::MAP_SCORE, MAP_CEMETERY, 678, 1, gems(50), "wicked"}, // 어둠나라
    {CHAR_PAPARAZZI, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2700, 1, coins(200)}, // 순간포착
    {CHAR_PAPARAZZI, "n2", Kind::PET_SCORE, PET_MEERKAT, 444, 1, coins(500)}, // 감동을 담아낸
    {CHAR_PAPARAZZI, "n3", Kind::BONUS, {}, 0, 7, coins(500)}, // 특종을 잡은
    {CHAR_PAPARAZZI, "s1", Kind::MAP_BEST, MAP_JUNGLE, 800, 2, gems(50), "photographer"}, // 사진작가
    {CHAR_STUNTMAN, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 2, coins(200)}, // 몸 사리는
    {CHAR_STUNTMAN, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 2, coins(500)}, // 심장이 약한
    {CHAR_DIRECTOR, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 12, 2, coins(500)}, // 월드보이
    {CHAR_DIRECTOR, "n2", Kind::MAP_BEST, MAP_BEACH, 500, 1, coins(500)}, // 칸 영화제
    {CHAR_DIRECTOR, "s1", Kind::MODE_BEST, MODE_ID::HARD, 500, 3, gems(50), "award"}, // 오스카
    {CHAR_STREAMER, "n1", Kind::MAP_TOTAL, MAP_CITY, 0, 2500, coins(200)}, // 10만 구독자
    {CHAR_STREAMER, "n2", Kind::MAP_TOTAL, MAP_CITY, 0, 7500, coins(500)}, // 100만 구독자
    {CHAR_STREAMER, "n3", Kind::MAP_TOTAL, MAP_CITY, 0, 17500, coins(500)}, // 1000만 구독자
    {CHAR_STREAMER, "n4", Kind::MAP_TOTAL, MAP_CITY, 0, 37500, coins(500)}, // 5000만 구독자
    {CHAR_STREAMER, "n5", Kind::MODE_BEST, MODE_ID::RELAY, 20, 3, coins(500)}, // 월드스타
    {CHAR_BABYSITTER, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 건강을 책임지는
    {CHAR_BABYSITTER, "n2", Kind::PET_SCORE, PET_KANGAROO, 333, 1, coins(500)}, // 보호본능
    {CHAR_BABYSITTER, "n3", Kind::PET_BEST, PET_GORILLA, 400, 1, coins(500)}, // 빅대디
    {CHAR_ROLYPOLYTOY, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 2, coins(500)}, // 3분 요리
    {CHAR_ROLYPOLYTOY, "n2", Kind::MODE_BEST, MODE_ID::HARD, 400, 3, coins(500)}, // 불굴의
    {CHAR_ROLYPOLYTOY, "n3", Kind::ELEVATOR, {}, 0, 10, coins(500)}, // 일어서기 싫은
    {CHAR_ROLYPOLYTOY, "s1", Kind::MODE_BEST, MODE_ID::RELAY, 30, 2, gems(50), "brother"}, // 남동생
    {CHAR_GLADIATOR, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 2, coins(500)}, // 평화주의자
    {CHAR_GLADIATOR, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 1, coins(500)}, // 빵을 태운
    {CHAR_GLADIATOR, "n3", Kind::PVP_WIN, {}, 0, 20, coins(500)}, // 전투광
    {CHAR_GLADIATOR, "n4", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2200, 3, coins(500)}, // 창피한
    {CHAR_GLADIATOR, "s1", Kind::MAP_BEST, MAP_CANDY, 800, 3, gems(70), "baker"}, // 베이커리
    {CHAR_GLADIATOR, "s2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 1900, 2, gems(50), "silver"}, // 실버
    {CHAR_GLADIATOR, "h1", Kind::MAP_BEST, MAP_TOWER, 1200, 1, gems(100), "angel"}, // 대천사
    {CHAR_GLADIATOR, "h2", Kind::MODE_BEST, MODE_ID::HARD, 800, 2, gems(100), "roman"}, // 로마제국
    {CHAR_MOUNTAINEER, "n1", Kind::MAP_BEST, MAP_TOWER, 300, 2, coins(500)}, // 고산병
    {CHAR_MOUNTAINEER, "n2", Kind::PET_SCORE, PET_TUNA, 345, 1, coins(500)}, // 낚시광
    {CHAR_MOUNTAINEER, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 길을 잃은
    {CHAR_MOUNTAINEER, "s1", Kind::PET_BEST, PET_MUSHROOM, 700, 2, gems(50), "herb"}, // 약초꾼
    {CHAR_HITTER, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 12, 1, coins(200)}, // 만년후보
    {CHAR_HITTER, "n2", Kind::MODE_BEST, MODE_ID::NORMAL, 500, 1, coins(500)}, // 4번타자
    {CHAR_HITTER, "n3", Kind::MODE_BEST, MODE_ID::HARD, 300, 3, coins(500)}, // 홈런왕
    {CHAR_HITTER, "s1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2200, 2, gems(50), "mvp"}, // MVP
    {CHAR_FOXGIRL, "n1", Kind::PET_TOTAL, PET_FOX, 0, 2500, coins(200)}, // 꼬리치는
    {CHAR_FOXGIRL, "n2", Kind::PET_BEST, PET_ICECREAM, 400, 1, coins(500)}, // 빙수매니아
    {CHAR_FOXGIRL, "n3", Kind::PET_TOTAL, PET_RACCOON, 0, 5000, coins(500)}, // 동물친구들
    {CHAR_FOXGIRL, "s1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 350, 2, gems(50), "fire"}, // 불여우
    {CHAR_DOLLGIRL, "n1", Kind::PET_SCORE, PET_CUPCAKE, 222, 1, coins(200)}, // 소꿉놀이
    {CHAR_DOLLGIRL, "n2", Kind::PET_TOTAL, PET_WINDUPTOY, 0, 5000, coins(500)}, // 추억속의
    {CHAR_DOLLGIRL, "n3", Kind::MODE_BEST, MODE_ID::RELAY, 15, 1, coins(500)}, // 친구와 함께
    {CHAR_DOLLGIRL, "s1", Kind::MAP_BEST, MAP_CANDY, 700, 3, gems(50), "gift"}, // 선물포장
    {CHAR_DOLLGIRL, "s2", Kind::PET_BEST, PET_CHRISTMASTREE, 800, 2, gems(50), "santa"}, // 크리스마스
    {CHAR_DOLLGIRL, "s3", Kind::MODE_SCORE, MODE_ID::WAVE, 678, 1, gems(50), "seaweed"}, // 바다에 던져진
    {CHAR_PILOT, "n1", Kind::MAP_SCORE, MAP_JUNGLE, 222, 1, coins(200)}, // 불시착한
    {CHAR_PILOT, "n2", Kind::MAP_TOTAL, MAP_WINTER, 0, 5000, coins(500)}, // 군밤장수
    {CHAR_PILOT, "n3", Kind::MODE_BEST, MODE_ID::GLASS, 200, 3, coins(500)}, // 고소공포증
    {CHAR_PILOT, "s1", Kind::MAP_SCORE, MAP_CITY, 1111, 1, gems(50), "helicopter"}, // 헬기모자
    {CHAR_SPACECOP, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 1, coins(200)}, // 현장출동
    {CHAR_SPACECOP, "n2", Kind::MODE_SCORE, MODE_ID::WAVE, 369, 1, coins(500)}, // 산소가 부족한
    {CHAR_SPACECOP, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 400, 3, coins(500)}, // 은하수
    {CHAR_PRIMITIVEMAN, "n1", Kind::ITEM, Item::TORCH, 0, 10, coins(200)}, // 불을 발견한
    {CHAR_PRIMITIVEMAN, "n2", Kind::MAP_TOTAL, MAP_CITY, 0, 5000, coins(500)}, // 도시남자
    {CHAR_PRIMITIVEMAN, "n3", Kind::PET_TOTAL, PET_HAMBURGER, 0, 5000, coins(500)}, // 햄버거를 든
    {CHAR_PRIMITIVEMAN, "s1", Kind::PET_BEST, PET_ROBOT, 600, 2, gems(50), "early"}, // 스마트한
    {CHAR_PITCHER, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 1, coins(200)}, // 변화구
    {CHAR_PITCHER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 2, coins(500)}, // 돌직구
    {CHAR_PITCHER, "n3", Kind::MODE_SCORE, MODE_ID::HARD, 369, 1, coins(500)}, // 메이저리그
    {CHAR_PHANTOM, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 도박을 좋아하는
    {CHAR_PHANTOM, "n2", Kind::MODE_BEST, MODE_ID::NORMAL, 500, 2, coins(500)}, // 포커페이스
    {CHAR_PHANTOM, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 600, 1, gems(50), "blackrose"}, // 흑장미
    {CHAR_LITTLEWHITE, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 1, coins(200)}, // 주문을 잊은
    {CHAR_LITTLEWHITE, "n2", Kind::MODE_BEST, MODE_ID::RELAY, 20, 2, coins(500)}, // 파티사냥
    {CHAR_LITTLEWHITE, "s1", Kind::MAP_BEST, MAP_CEMETERY, 700, 2, gems(50), "wicked"}, // 타락한
    {CHAR_SHEPHERD, "n1", Kind::PET_BEST, PET_SHEEP, 300, 1, coins(200)}, // 거짓말
    {CHAR_SHEPHERD, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 3, coins(500)}, // 꿈나라
    {CHAR_SHEPHERD, "s1", Kind::PET_BEST, PET_FOX, 800, 2, gems(50), "wolf"}, // 늑대탈
    {CHAR_DARKELF, "n1", Kind::MODE_SCORE, MODE_ID::TORCH, 234, 2, coins(500)}, // 야행성
    {CHAR_DARKELF, "n2", Kind::MAP_BEST, MAP_BEACH, 500, 1, coins(500)}, // 썬텐하는
    {CHAR_DARKELF, "n3", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 2, coins(500)}, // 백발백중
    {CHAR_GOBLIN, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 돈이 최고
    {CHAR_GOBLIN, "n2", Kind::ITEM, Item::GOLDPIG, 0, 10, coins(500)}, // 금이 최고
    {CHAR_GOBLIN, "n3", Kind::ITEM, Item::GEMDUCK, 0, 4, coins(500)}, // 보석이 최고
    {CHAR_GOBLIN, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 600, 2, gems(50), "melon"}, // 수박서리
    {CHAR_WARLOCK, "n1", Kind::MAP_BEST, MAP_SPACECITY, 300, 1, coins(200)}, // 별볼일 없는
    {CHAR_WARLOCK, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 300, 2, coins(500)}, // 흑심 품은
    {CHAR_WARLOCK, "s1", Kind::PET_BEST, PET_FROG, 800, 3, gems(70), "frog"}, // 개굴개굴
    {CHAR_GLASSMAN, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 200, 2, coins(500)}, // 불투명한
    {CHAR_GLASSMAN, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 250, 1, coins(500)}, // 취급주의
    {CHAR_GLASSMAN, "s1", Kind::ITEM, Item::GOLDPIG, 0, 30, gems(50), "golden"}, // 골든
    {CHAR_GLASSMAN, "s2", Kind::MODE_BEST, MODE_ID::GLASS, 400, 2, gems(50), "broken"}, // 깨진
    {CHAR_GRAFFITI, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 2, coins(200)}, // 뒷골목
    {CHAR_GRAFFITI, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 3, coins(500)}, // 낙서금지
    {CHAR_GRAFFITI, "n3", Kind::MAP_SCORE, MAP_SPACECITY, 369, 1, coins(500)}, // 오존파괴
    {CHAR_GRAFFITI, "s1", Kind::PET_SCORE, PET_BEE, 678, 1, gems(50), "exterminator"}, // 벌레잡는
    {CHAR_CATGIRL, "n1", Kind::PET_BEST, PET_SAUSAGE, 250, 2, coins(500)}, // 핫도그가 좋은
    {CHAR_CATGIRL, "n2", Kind::PET_TOTAL, PET_TUNA, 0, 5000, coins(500)}, // 생선을 맡은
    {CHAR_CATGIRL, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 검은고양이
    {CHAR_CANDYGIRL, "n1", Kind::MAP_BEST, MAP_CANDY, 300, 1, coins(200)}, // 이가 튼튼
    {CHAR_CANDYGIRL, "n2", Kind::PET_TOTAL, PET_LITTLEGHOST, 0, 5000, coins(500)}, // 할로윈데이
    {CHAR_CANDYGIRL, "n3", Kind::MODE_BEST, MODE_ID::WAVE, 400, 3, coins(500)}, // 양치질
    {CHAR_CANDYGIRL, "s1", Kind::MAP_BEST, MAP_CHINA, 700, 2, gems(50), "hanbok"}, // 한과
    {CHAR_CRABMAN, "n1", Kind::PET_BEST, PET_HAMBURGER, 300, 2, coins(500)}, // 게살버거
    {CHAR_CRABMAN, "n2", Kind::MAP_TOTAL, MAP_BEACH, 0, 5000, coins(500)}, // 일광욕
    {CHAR_MOAI, "n1", Kind::MAP_TOTAL, MAP_DESERT, 0, 2500, coins(200)}, // 맥반석
    {CHAR_MOAI, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 400, 3, coins(500)}, // 온돌방
    {CHAR_MOAI, "s1", Kind::MAP_SCORE, MAP_WINTER, 555, 1, gems(50), "winter"}, // 겨울모자
    {CHAR_MOAI, "s2", Kind::MAP_SCORE, MAP_BEACH, 567, 1, gems(50), "vacation"}, // 제주여행
    {CHAR_MOAI, "s3", Kind::MODE_BEST, MODE_ID::HARD, 600, 2, gems(50), "standing"}, // 일어선
    {CHAR_MOAI, "s4", Kind::MODE_BEST, MODE_ID::WAVE, 500, 1, gems(50), "soaked"}, // 물먹은
    {CHAR_NECROMANCER, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 2, coins(200)}, // 밤새 노는
    {CHAR_NECROMANCER, "n2", Kind::PET_SCORE, PET_LITTLEGHOST, 345, 1, coins(500)}, // 현장학습
    {CHAR_NECROMANCER, "s1", Kind::MAP_BEST, MAP_WINTER, 600, 2, gems(50), "snowqueen"}, // 눈의여왕
    {CHAR_NECROMANCER, "s2", Kind::PET_BEST, PET_JELLYFISH, 700, 1, gems(50), "aquarium"}, // 아쿠아리움
    {CHAR_SANTA, "n1", Kind::MAP_TOTAL, MAP_WINTER, 0, 2500, coins(200)}, // 루돌프 찾는
    {CHAR_SANTA, "n2", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 밤손님
    {CHAR_SANTA, "s1", Kind::MAP_BEST, MAP_CITY, 700, 1, gems(50), "robber"}, // 은행털이
    {CHAR_ANNOUNCER, "n1", Kind::PET_SCORE, PET_PARROT, 222, 2, coins(500)}, // 허언증
    {CHAR_ANNOUNCER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 2, coins(500)}, // 긴급속보
    {CHAR_WEATHERCASTER, "n1", Kind::MODE_SCORE, MODE_ID::WAVE, 246, 2, coins(500)}, // 소나기
    {CHAR_WEATHERCASTER, "n2", Kind::MAP_BEST, MAP_DESERT, 500, 2, coins(500)}, // 미세먼지
    {CHAR_WEATHERCASTER, "n3", Kind::PET_TOTAL, PET_CLOUD, 0, 5000, coins(500)}, // 저기압
    {CHAR_WITCH, "n1", Kind::PET_BEST, PET_POTION, 250, 1, coins(200)}, // 섞어먹는
    {CHAR_WITCH, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 200, 2, coins(500)}, // 미녀였던
    {CHAR_WITCH, "s1", Kind::MAP_BEST, MAP_CANDY, 800, 2, gems(50), "baker"}, // 제빵사
    {CHAR_XIAN, "n1", Kind::MODE_BEST, MODE_ID::NORMAL, 300, 1, coins(200)}, // 훈수두는
    {CHAR_XIAN, "n2", Kind::MODE_BEST, MODE_ID::HARD, 300, 2, coins(500)}, // 무모한
    {CHAR_XIAN, "n3", Kind::PET_BEST, PET_ROBOT, 500, 3, coins(500)}, // 알파고
    {CHAR_XIAN, "h1", Kind::MAP_BEST, MAP_CHINA, 1500, 1, gems(100), "monk"}, // 달마
    {CHAR_XIAN, "h2", Kind::MODE_BEST, MODE_ID::HARD, 800, 1, gems(100), "eyepatch"}, // 궁예
    {CHAR_SCULPTOR, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 200, 1, coins(200)}, // 미세먼지
    {CHAR_SCULPTOR, "n2", Kind::MAP_TOTAL, MAP_CITY, 0, 5000, coins(500)}, // 마스크가 필요한
    {CHAR_SCULPTOR, "s1", Kind::MAP_BEST, MAP_WINTER, 600, 1, gems(50), "ice"}, // 얼음
    {CHAR_SCULPTOR, "s2", Kind::MAP_BEST, MAP_TOWER, 800, 2, gems(50), "renaissance"}, // 르네상스
    {CHAR_SCULPTOR, "s3", Kind::MAP_BEST, MAP_CEMETERY, 700, 3, gems(50), "skull"}, // 해골
    {CHAR_MERCHANT, "n1", Kind::MODE_BEST, MODE_ID::HARD, 200, 2, coins(500)}, // 무기
    {CHAR_MERCHANT, "n2", Kind::PET_BEST, PET_TURTLE, 400, 2, coins(500)}, // 방어구
    {CHAR_MERCHANT, "n3", Kind::BONUS, {}, 0, 7, coins(500)}, // 보따리
    {CHAR_LIFEGUARD, "n1", Kind::PET_BEST, PET_EAGLE, 300, 1, coins(200)}, // 매의눈
    {CHAR_LIFEGUARD, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2500, 1, coins(500)}, // 응급처치
    {CHAR_LIFEGUARD, "n3", Kind::MAP_SCORE, MAP_WINTER, 444, 1, coins(500)}, // 겨울휴가
    {CHAR_MADSCIENTIST, "n1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 100, 1, coins(200)}, // 정신차린
    {CHAR_MADSCIENTIST, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 250, 2, coins(500)}, // 번뜩이는
    {CHAR_MADSCIENTIST, "n3", Kind::PET_BEST, PET_ROBOT, 400, 2, coins(500)}, // 발명가
    {CHAR_MADSCIENTIST, "s1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2300, 1, gems(50), "young"}, // 과거의
    {CHAR_YUKIONNA, "n1", Kind::MODE_SCORE, MODE_ID::TORCH, 246, 1, coins(200)}, // 안색이 창백한
    {CHAR_YUKIONNA, "n2", Kind::PET_TOTAL, PET_ICECREAM, 0, 5000, coins(500)}, // 빙수 매니아
    {CHAR_YUKIONNA, "n3", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 200, 3, coins(500)}, // 화끈한
    {CHAR_YUKIONNA, "s1", Kind::MAP_BEST, MAP_TREE, 600, 2, gems(50), "spring"}, // 봄바람
    {CHAR_WRESTLERS, "n1", Kind::PVP_WIN, {}, 0, 10, coins(200)}, // 등짝 스매싱
    {CHAR_WRESTLERS, "n2", Kind::PET_BEST, PET_PARROT, 500, 2, coins(500)}, // 복면노래왕
    {CHAR_WRESTLERS, "n3", Kind::MODE_BEST, MODE_ID::HARD, 300, 3, coins(500)}, // 툼스톤
    {CHAR_SORCERER, "n1", Kind::PET_BEST, PET_SNAKE, 300, 2, coins(500)}, // 유연한
    {CHAR_SORCERER, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 흥에 겨운
    {CHAR_SORCERER, "n3", Kind::MODE_BEST, MODE_ID::TORCH, 400, 2, coins(500)}, // 집에서 쫒겨난
    {CHAR_CONDUCTING, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 1, coins(200)}, // 박자놓친
    {CHAR_CONDUCTING, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 뽕짝
    {CHAR_ESKIMO, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 1, coins(200)}, // 스키장
    {CHAR_ESKIMO, "n2", Kind::MODE_BEST, MODE_ID::WAVE, 400, 2, coins(500)}, // 수족냉증
    {CHAR_ESKIMO, "n3", Kind::PET_BEST, PET_PENGUIN, 500, 1, coins(500)}, // 빙어축제
    {CHAR_MATRYOSHKA, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 10, 2, coins(500)}, // 가족사랑
    {CHAR_MATRYOSHKA, "n2", Kind::PET_SCORE, PET_MIMIC, 369, 2, coins(500)}, // 속을 알 수 없는
    {CHAR_BUTLER, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 집을 못사는
    {CHAR_BUTLER, "n2", Kind::PET_BEST, PET_CAT, 500, 2, coins(500)}, // 고양이
    {CHAR_HAMMER, "n1", Kind::MODE_BEST, MODE_ID::HARD, 150, 1, coins(200)}, // 게임을 던진
    {CHAR_HAMMER, "n2", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 250, 1, coins(500)}, // 휴대폰을 던진
    {CHAR_HAMMER, "s1", Kind::PET_SCORE, PET_SHOOTINGSTAR, 555, 2, gems(50), "meteor"}, // 메테오
    {CHAR_BLACKSMITH, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 강화중
    {CHAR_BLACKSMITH, "n2", Kind::MODE_BEST, MODE_ID::GLASS, 200, 2, coins(500)}, // 손이 미끄러진
    {CHAR_BLACKSMITH, "s1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 350, 2, gems(50), "thunder"}, // 천둥의 신
    {CHAR_KARATE, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 2, coins(200)}, // 격파왕
    {CHAR_KARATE, "n2", Kind::PET_BEST, PET_BANANA, 400, 2, coins(500)}, // 과일장수
    {CHAR_KARATE, "s1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2200, 1, gems(50), "wind"}, // 바람의
    {CHAR_STORMMAN, "n1", Kind::MAP_BEST, MAP_DESERT, 250, 1, coins(200)}, // 모래
    {CHAR_STORMMAN, "n2", Kind::MODE_BEST, MODE_ID::WAVE, 300, 2, coins(500)}, // 바람맞은
    {CHAR_STORMMAN, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 600, 3, gems(50), "fire"}, // 불꽃의
    {CHAR_WINEMAKER, "n1", Kind::MODE_BEST, MODE_ID::WAVE, 150, 1, coins(200)}, // 술주정
    {CHAR_WINEMAKER, "n2", Kind::PET_TOTAL, PET_UDON, 0, 5000, coins(500)}, // 해장이 필요한
    {CHAR_WINEMAKER, "s1", Kind::MAP_SCORE, MAP_CHINA, 777, 2, gems(50), "ricecake"}, // 떡장수
    {CHAR_WINEMAKER, "s2", Kind::MAP_BEST, MAP_CEMETERY, 700, 2, gems(50), "porridge"}, // 호박죽
    {CHAR_CADDY, "n1", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2800, 1, coins(200)}, // 무면허
    {CHAR_CADDY, "n2", Kind::BONUS, {}, 0, 7, coins(500)}, // 아부왕
    {CHAR_CADDY, "s1", Kind::ITEM, Item::GOLDPIG, 0, 20, gems(50), "success"}, // 성공신화
    {CHAR_FASTFOOD, "n1", Kind::BONUS, {}, 0, 3, coins(500)}, // 최저시급
    {CHAR_FASTFOOD, "n2", Kind::PET_TOTAL, PET_HAMBURGER, 0, 5000, coins(500)}, // 매니저가 된
    {CHAR_FASTFOOD, "s1", Kind::MODE_BEST, MODE_ID::HARD, 600, 3, gems(50), "chef"}, // 미슐랭
    {CHAR_CURLING, "n1", Kind::MODE_BEST, MODE_ID::GLASS, 100, 1, coins(200)}, // 발이 시린
    {CHAR_CURLING, "n2", Kind::PET_BEST, PET_CHAMELEON, 400, 1, coins(500)}, // 컬러링을 바꾼
    {CHAR_CURLING, "s1", Kind::MODE_BEST, MODE_ID::GLASS, 300, 1, gems(50), "cleaning"}, // 대청소
    {CHAR_FENCER, "n1", Kind::PET_SCORE, PET_BEE, 246, 1, coins(200)}, // 따끔한
    {CHAR_FENCER, "n2", Kind::PET_BEST, PET_HEDGEHOG, 500, 3, coins(500)}, // 마음이 찔리는
    {CHAR_FENCER, "s1", Kind::MAP_BEST, MAP_SPACECITY, 600, 3, gems(50), "lightsword"}, // 광선검
    {CHAR_HAIRDRESSER, "n1", Kind::MODE_BEST, MODE_ID::RELAY, 10, 2, coins(500)}, // 헤어진
    {CHAR_HAIRDRESSER, "n2", Kind::MODE_BEST, MODE_ID::TIME_ATTACK, 2600, 1, coins(500)}, // 가위손
    {CHAR_HAIRDRESSER, "s1", Kind::MAP_BEST, MAP_CITY, 800, 2, gems(50), "barber"}, // 바버샵
    {CHAR_HACKER, "n1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 100, 2, coins(200)}, // 노트북이 고장난
    {CHAR_HACKER, "n2", Kind::MAP_BEST, MAP_JUNGLE, 400, 3, coins(500)}, // 벌레가 싫은
    {CHAR_HACKER, "s1", Kind::MAP_BEST, MAP_CITY, 700, 2, gems(50), "prisoner"}, // 죄수
    {CHAR_GOLEM, "n1", Kind::MODE_BEST, MODE_ID::MEGAVOLT, 100, 2, coins(200)}, // 돌판구이
    {CHAR_GOLEM, "n2", Kind::MODE_SCORE, MODE_ID::WAVE, 444, 1, coins(500)}, // 피부보습
    {CHAR_GOLEM, "s1", Kind::MAP_BEST, MAP_CANDY, 700, 1, gems(50), "dessert"}, // 디저트
    {CHAR_BUSKER, "n1", Kind::MAP_BEST, MAP_CITY, 300, 2, coins(500)}, // 버스타는
    {CHAR_BUSKER, "n2", Kind::MAP_SCORE, MAP_DESERT, 345, 1, coins(500)}, // 목이 메인
    {CHAR_BUSKER, "s1", Kind::MODE_BEST, MODE_ID::TORCH, 500, 1, gems(50), "sleep"}, // 잠이 든
    {CHAR_SAMULNORI, "n1", Kind::MODE_BEST, MODE_ID::TORCH, 150, 1, coins(200)}, // 달밤에 체조하는
    {CHAR_SAMULNORI, "n2", Kind::MODE_SCORE, MODE_ID::WAVE, 369, 1, coins(500)}, // 물놀이 하는
    {CHAR_SAMULNORI, "s1", Kind::PET_BEST, PET_LION, 1200, 2, gems(50), "lionmask"}, // 사자탈
    // clang-format on
};

}
}

// Gives a view of the table without copying it. The table has static storage, so the span and
// references to its rows stay usable after the call, and the rows cannot be changed through it.
// They come in the order in which they are written, and the length follows the table, so adding a
// row needs no count to be updated here. These are the plain rows: the type of a title is not
// among their columns but is worked out from the key when the game data is filled.
std::span<const TitleRow> titleRows() { return title_table::rows; }

// Turns the flat table into two levels, the character first and the key of the title second. Only
// characters with a row get an entry here, so a lookup for another character must allow for a
// missing one. Nothing is cleared beforehand: on a second run the entries of the characters are
// kept and the same keys are set again. That differs from the relay and stage lists, which are
// emptied before they are filled. A title whose row was gone by then would therefore not be
// removed by this method.
void GameData::_initCharacterTitleCondition()
{
    // What the subject means depends on the kind: a pet, a map, a mode, an item or a dungeon, and
    // {} where the kind needs none, as with BONUS and PVP_WIN. Threshold and target depend on it
    // too. A MAP_BEST row such as MAP_JUNGLE, 600, 2 uses both numbers, while TOTAL, ITEM and
    // BONUS rows leave the threshold at 0 and put the amount in the target. In a DUNGEON row the
    // threshold column carries the number of a DUNGEON_LEVEL instead. A new row must fill these
    // columns in the way its kind expects.
    for (const TitleRow& row : titleRows()) {
        // Makes the empty inner dictionary at the first row of a character, which the at() below
        // relies on. CHAR_SALESMAN has ten rows: "n1" creates the entry, and the other nine find
        // it and add to it. Without the test, each row would set an empty dictionary for its
        // character again, in place of adding to the titles gathered so far. As the test asks the
        // dictionary and not the row before, the rows of one character do not have to stand
        // together in the table.
        if (!characterTitleConditionDic.contains(row.charID)) characterTitleConditionDic.set(row.charID, {});
        // Only the first letter of the key counts: "n3" is NORMAL, "s1" is SPECIAL and "h2" is
        // HIDDEN. The number after it merely tells the titles of one character apart. The key must
        // not be empty, since its first character is read without a check. HIDDEN is also the
        // fallback, so a mistyped or new letter raises no error and makes the title a hidden one;
        // a further type needs its own branch here before rows can use it.
        const CHARACTER_TITLE_TYPE type = row.key[0] == 'n'   ? CHARACTER_TITLE_TYPE::NORMAL
                                          : row.key[0] == 's' ? CHARACTER_TITLE_TYPE::SPECIAL
                                                              : CHARACTER_TITLE_TYPE::HIDDEN;
        // Keys are unique only within a character: nearly every character has an "n1", so a title
        // is named by character and key together, and two rows of one character must not share a
        // key. The braces fill the condition by position, so their order has to match the fields
        // of that record. For CHAR_SALESMAN "s1" they give SPECIAL, MAP_BEST, the value of
        // MAP_JUNGLE, 600, 2, GEM, 50 and "jungle". Only the bare value of the subject is kept, so
        // a reader needs the kind beside it to know whether it is a map, a pet or something else.
        characterTitleConditionDic.at(row.charID)
            .set(std::string(row.key), {type, row.kind, row.subject.value, row.threshold, row.target,
                                        row.pay.money, row.pay.count, std::string(row.look)});
    }
}
