/*
 * Turns a short key into the words shown for it, in Korean or English. A fixed table holds one row
 * for a key with both languages side by side, and captionFor walks it from the top until a key
 * matches. A key that the table lacks is turned into readable capitals, so a caller gets a text
 * rather than an error. Nothing here changes after the build, so calls share no state that could
 * go wrong between them and may come in any order.
 */
#include "game/art/interface/captions.h"

#include <cctype>

namespace art {
namespace {
// One row of the table. The rows below are filled by position, so the order key, Korean, English
// must stay as it is: the three members have the same type, and swapping two would still compile
// and show the wrong language.
struct Word
{
    // Views rather than strings, so that the table can be constexpr. They point at string
    // literals, which live as long as the program does.
    std::string_view key, korean, english;
};

// clang-format off
constexpr Word words[] = {
    // What buttons say
    {"ok", "확인", "OK"}, {"yes", "예", "YES"}, {"no", "아니요", "NO"}, {"get", "받기", "CLAIM"}, {"start", "시작", "START"},
    {"play", "플레이", "PLAY"}, {"retry", "다시 하기", "RETRY"}, {"re", "다시", "AGAIN"}, {"next", "다음", "NEXT"}, {"free", "무료", "FREE"},
    {"giveup", "포기", "GIVE UP"}, {"video", "무료 보기", "WATCH"}, {"video2", "무료 보기", "WATCH"}, {"ad", "광고", "AD"},
    {"unlock", "잠금 해제", "UNLOCK"}, {"buy", "구매", "BUY"}, {"close", "닫기", "CLOSE"}, {"select", "선택", "SELECT"}, {"open", "열기", "OPEN"},
    {"save", "저장", "SAVE"}, {"load", "불러오기", "LOAD"}, {"coupon", "쿠폰", "COUPON"}, {"email", "문의", "CONTACT"}, {"share", "공유", "SHARE"},
    {"review", "평가하기", "RATE"}, {"update", "업데이트", "UPDATE"}, {"keyboard", "키 설정", "KEYS"}, {"complete", "완료", "DONE"},
    {"exchange", "교환", "EXCHANGE"}, {"rematch", "재대결", "REMATCH"}, {"guest", "손님으로", "AS GUEST"}, {"login", "로그인", "SIGN IN"},
    {"decorate", "꾸미기", "DECORATE"}, {"selectall", "모두 선택", "SELECT ALL"}, {"deselectall", "선택 취소", "SELECT NONE"},
    {"dismantle", "분해", "RECYCLE"}, {"push", "눌러요!", "PUSH!"}, {"stop", "멈춤", "STOP"}, {"up", "오르기", "CLIMB"}, {"turn", "방향 전환", "TURN"},
    {"double", "2배 받기", "DOUBLE"}, {"revival", "부활", "REVIVE"}, {"revive", "이어서 할까요?", "CONTINUE?"}, {"integrated", "전체", "ALL TIME"}, {"past", "지난 기록", "PAST"},
    // Titles
    {"bestrecord", "신기록!", "NEW RECORD!"}, {"gameover", "게임 오버", "GAME OVER"}, {"levelup", "레벨 업!", "LEVEL UP!"}, {"petlevelup", "펫 레벨 업!", "PET LEVEL UP!"},
    {"challenge", "도전!", "CHALLENGE!"}, {"reward", "보상", "REWARD"}, {"specialreward", "특별 보상", "SPECIAL REWARD"}, {"gift", "선물", "GIFT"},
    {"evolution", "진화", "EVOLVE"}, {"saving", "저장하는 중", "SAVING"}, {"restore", "복원", "RESTORE"}, {"event", "이벤트", "EVENT"}, {"new", "새로움", "NEW"},
    {"recent", "최근", "RECENT"}, {"info", "안내", "INFO"}, {"setting", "설정", "SETTINGS"}, {"special", "스페셜", "SPECIAL"}, {"status", "업적", "RECORDS"},
    {"submenu", "메뉴", "MENU"}, {"featured", "추천", "FEATURED"}, {"time", "시간", "TIME"}, {"total", "합계", "TOTAL"}, {"score", "점수", "SCORE"}, {"best", "최고 기록", "BEST"},
    {"fail", "실패", "FAILED"}, {"clear", "클리어!", "CLEAR!"}, {"bonus", "보너스", "BONUS"}, {"price", "가격", "PRICE"}, {"rating", "평가", "RATING"}, {"tier", "등급", "TIER"},
    {"default", "기본", "BASIC"}, {"none", "없음", "NONE"}, {"count", "횟수", "COUNT"}, {"abilities", "능력", "ABILITY"}, {"transform", "변신", "TRANSFORM"},
    {"training", "훈련", "TRAINING"}, {"attack", "공격", "ATTACK"}, {"speed", "속도", "SPEED"}, {"effect", "효과", "EFFECTS"}, {"lighting", "조명", "LIGHTS"},
    {"tutorial", "연습", "TUTORIAL"}, {"guide", "도움말", "GUIDE"}, {"box", "상자", "BOX"}, {"specialbox", "스페셜 상자", "SPECIAL BOX"}, {"push", "누르기", "PUSH"},
    // What there is to have
    {"coin", "코인", "COINS"}, {"gem", "보석", "GEMS"}, {"crystal", "크리스털", "CRYSTALS"}, {"diamond", "다이아몬드", "DIAMONDS"}, {"ticket", "티켓", "TICKET"},
    {"character", "캐릭터", "CHARACTER"}, {"char", "캐릭터", "CHARACTERS"}, {"pet", "펫", "PET"}, {"skin", "스킨", "SKIN"}, {"background", "배경", "MAP"},
    {"rizudo", "계단", "STAIRS"}, {"stair", "계단", "STAIRS"}, {"buttonskin", "버튼 스킨", "BUTTONS"}, {"emoticon", "이모티콘", "EMOTICON"}, {"chartitle", "칭호", "TITLES"},
    {"item", "아이템", "ITEMS"}, {"pass", "패스", "PASS"}, {"custom", "꾸미기", "CUSTOM"}, {"petcustom", "펫 꾸미기", "PET CUSTOM"}, {"shop", "상점", "SHOP"},
    {"elevator", "엘리베이터", "ELEVATOR"}, {"egg", "알", "EGG"}, {"goldpig", "황금 돼지", "GOLDEN PIG"}, {"gemduck", "보석 오리", "GEM DUCK"}, {"heart", "하트", "HEART"},
    // Places and modes
    {"mission", "미션", "MISSION"}, {"charmission", "캐릭터 미션", "CHARACTER MISSION"}, {"charactermission", "캐릭터 미션", "CHARACTER MISSION"},
    {"daily", "일일 미션", "DAILY"}, {"weekly", "주간", "WEEKLY"}, {"set", "세트", "SET"}, {"level", "레벨", "LEVEL"}, {"mode", "모드", "MODE"}, {"gacha", "뽑기", "LUCKY DRAW"},
    {"dungeon", "던전", "DUNGEON"}, {"adventure", "모험", "ADVENTURE"}, {"episode", "에피소드", "EPISODE"}, {"world", "세계 여행", "WORLD TOUR"}, {"pvp", "온라인 대결", "ONLINE"},
    {"limited", "한정 도전", "LIMITED"}, {"setcollection", "세트 모으기", "SET COLLECTION"}, {"collection", "도감", "COLLECTION"}, {"attendance", "출석 보상", "DAILY REWARD"},
    {"veryeasy", "아주 쉬움", "VERY EASY"}, {"easy", "쉬움", "EASY"}, {"normal", "보통", "NORMAL"}, {"hard", "어려움", "HARD"}, {"hell", "지옥", "HELL"},
    {"korea", "한국", "KOREA"}, {"china", "중국", "CHINA"}, {"france", "프랑스", "FRANCE"}, {"usa", "미국", "USA"},
    {"duzazide", "무한 모드", "ENDLESS"}, {"wave", "파도", "WAVE"}, {"thief", "도둑 잡기", "STOP THE THIEF"}, {"volt", "메가볼트", "MEGAVOLT"}, {"relay", "릴레이", "RELAY"},
    {"dragon", "드래곤", "DRAGON"}, {"battle", "배틀", "BATTLE"}, {"stage", "스테이지", "STAGE"}, {"night", "한밤중", "NIGHT"}, {"team", "팀", "TEAM"}, {"glass", "유리 계단", "GLASS"},
    {"spurt", "스퍼트", "SPURT"}, {"timesecond", "10초", "10 SECONDS"}, {"dribble", "드리블", "DRIBBLE"}, {"zombiecity", "좀비 도시", "ZOMBIE CITY"}, {"ghosthouse", "유령의 집", "GHOST HOUSE"},
    {"island", "무인도", "DESERT ISLAND"}, {"dragontower", "드래곤 타워", "DRAGON TOWER"}, {"fight", "격투", "FIGHT"}, {"dance", "댄싱 킹", "DANCING KING"}, {"pirate", "해적", "PIRATES"},
    {"cooking", "요리", "COOKING"}, {"darkforest", "어둠의 숲", "DARK FOREST"}, {"magic", "마법", "MAGIC"}, {"starwar", "별들의 싸움", "STAR BATTLE"}, {"summer", "여름", "SUMMER"},
};
// clang-format on
}

// Looks for the exact key, with case and underscores counting, so "OK" does not find the row "ok".
// The result is a string of its own that the caller may keep or change. With korean set, "retry"
// gives "다시 하기", otherwise "RETRY". For a key outside the table the language makes no difference.
std::string captionFor(std::string_view key, bool korean)
{
    // The search is linear and stops at the first match, so where two rows have the same key the
    // upper one decides. Put a new row for a key in place of the old one instead of adding it
    // further down.
    for (const Word& word : words)
        if (word.key == key) return std::string(korean ? word.korean : word.english);
    // No row matched, so the key itself becomes the caption. An empty key matches no row either
    // and comes back as an empty text.
    std::string text(key);
    // Works byte by byte: "blue_door" becomes "BLUE DOOR". The cast to unsigned char is needed
    // because toupper is undefined for negative values other than EOF, and a plain char may be
    // negative for bytes beyond ASCII.
    for (char& c : text) c = c == '_' ? ' ' : static_cast<char>(std::toupper(static_cast<unsigned char>(c)));
    return text;
}
}
