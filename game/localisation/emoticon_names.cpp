#include "game/localisation/LanguageMgr.h"

namespace {

constexpr NameRow emoticonNames[] = {
    // clang-format off
    {"없음", "無し", "无", "無", "N/A", "N/A", "n.d.", "Не исп.", "N/A", "N/C", "N/A"},
    {"웃음", "スマイル", "微笑", "微笑", "Smile", "sourire", "Sorriso", "улыбка", "Lächeln", "Sonreír", "Sorrir"},
    sameAbroad("울음", "Sad"),
    sameAbroad("화남", "Angry"),
    sameAbroad("메롱", "Tease"),
    sameAbroad("비지니스맨 분노", "Businessman Angry"),
    sameAbroad("고고 래퍼", "Go Go Rapper"),
    sameAbroad("복서 펀치", "Boxer Punch"),
    sameAbroad("바니걸 키스", "Bunny Girl Kiss"),
    sameAbroad("보디빌더 몸매자랑", "Bodybuilder Boast"),
    {},
    sameAbroad("절레절레", "No No"),
    sameAbroad("발레리나 눈물", "Ballerina Tears"),
    sameAbroad("자랑하는 억만장자", "Millionaire Boast"),
    sameAbroad("치어리더 인사", "Cheerleader Hello"),
    sameAbroad("드라큘라 한숨", "Dracula Sigh"),
    sameAbroad("녹아내린 눈사람", "Little Snowman melt"),
    sameAbroad("비지니스맨 잠", "Businessman Sleep"),
    sameAbroad("좀비와 파리", "Zombie and Fly"),
    sameAbroad("석양속 비지니스맨", "Businessman sunset"),
    sameAbroad("복서 눈빛", "Boxer eyes"),
    sameAbroad("짜증난 말괄량이", "hoyden angry"),
    sameAbroad("바니걸 놀람", "Bunny Girl surprised"),
    sameAbroad("마술사 함정카드", "Magician Trap Card"),
    sameAbroad("훌라댄서 웃음", "Hula Dancer Laughs"),
    sameAbroad("비서눈물", "Secretary's tears"),
    sameAbroad("나사 빠진 프랑켄슈타인", "Screwless Frankenstein"),
    sameAbroad("꼬마악마 웃음", "Little Devil Laughs"),
    sameAbroad("보안관 눈빛", "Sheriff's eyes"),
    sameAbroad("큐피드 삐짐", "Cupid Sulk"),
    sameAbroad("곰인형 분노", "Teddy bear anger"),
    sameAbroad("늑대소녀 궁금해", "Wolf girl wondering"),
    sameAbroad("복서의 도발", "Boxer's provocation"),
    sameAbroad("유리인간 바사삭", "Broken glass man"),
    sameAbroad("검객의 베기", "Swordsman's Slash"),
    sameAbroad("Tavrik닝", "Tavrikrning"),
    sameAbroad("Tavrik 후비적", "Tavrik nose digging"),
    sameAbroad("Tavrik 좌절", "Tavrik frustrated"),
    sameAbroad("아이돌 하트", "Teenidol heart"),
    sameAbroad("개구쟁이 메롱", "Mischievousboy tongue"),
    sameAbroad("장교 항복", "Officer give-up"),
    sameAbroad("다크복서 변신", "Dark Boxer Change"),
    sameAbroad("보안관 공격", "Sheriff attack"),
    sameAbroad("태권소녀 펀치", "Taekwondo Punch"),
    sameAbroad("테니스선수 승리", "Tennis Player Win"),
    sameAbroad("바니걸 인사", "Bunny girl Hello"),
    sameAbroad("보디빌더 고백", "Bodybuilder Heart"),
    sameAbroad("래퍼 놀람", "Rapper surprise"),
    sameAbroad("말괄량이 기대", "Tomboy hope"),
    sameAbroad("유리인간 눈물", "Glass man Tears"),
    sameAbroad("훌라댄서 춤", "Hula dancer dancing"),
    sameAbroad("아이돌 가수 주스", "Teen idol juice"),
    sameAbroad("보안관 물총", "Sheriff water gun"),
    sameAbroad("바니걸 윷놀이", "Bunny Girl yut play"),
    sameAbroad("비서 부채", "Secretary fan"),
    sameAbroad("래퍼 사물놀이", "Rapper Samulnori"),
    {"단이 어질어질", "", "", "", "Dani dizzy"},
    {"한이 엄지척", "", "", "", "Hani best"},
    {"피니 애교", "", "", "", "Pini lovely"},
    {"단이 부끄", "ダンイプク", "", "", "Dani Shy"},
    {"한이 머쓱", "ハンイ気まずしい", "", "", "Hani Shame"},
    {"피니 울먹", "ピニー涙声", "", "", "Pini Crying"},
    // clang-format on
};
static_assert(std::ssize(emoticonNames) == number(EMOTICON_ID::max));

}

std::string LanguageMgr::getEmoticonName(EMOTICON_ID emoticonID) const
{
    return nameAt("emoticon", emoticonNames, number(emoticonID));
}
