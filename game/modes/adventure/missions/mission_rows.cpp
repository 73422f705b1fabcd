#include "game/modes/adventure/missions/missions.h"

namespace adventure {
namespace {

using Count = ADVENTURE_DATA_ID;
using Level = ADVENTURE_BYTE_DATA_ID;

// In the order of MISSION_ITEM.
// clang-format off
constexpr CollectionMission missionDic[] = {
    {ADVENTURE_TYPE::darkforest,
     {"chicken", Count::DARKFOREST_CHICKEN, Level::MISSION_DARKFOREST_CHICKEN_LEVEL, 1, 1, 5, 50},
     {"닭 데려오기\n\"도망친 닭들 좀 잡아주시오.\"\n-농장 주-",
      "Bring Chickens\n\"Please catch the escaped\nchickens.\" -Farm owner-"}},
    {ADVENTURE_TYPE::darkforest,
     {"herb", Count::DARKFOREST_HERB, Level::MISSION_DARKFOREST_HERB_LEVEL, 1, 1, 5, 50},
     {"약초 데려오기\n\"귀한 약초 매입합니다.\"\n-계단 건강원-",
      "Bring Herbs\n\"We purchase rare herbs.\"\n-Stairway Herbalist-"}},
    {ADVENTURE_TYPE::darkforest,
     {"ore", Count::DARKFOREST_ORE, Level::MISSION_DARKFOREST_ORE_LEVEL, 1, 1, 5, 50},
     {"광석 데려오기\n\"고철, 광석, 보석 삽니다.\"\n-무한 대장간-",
      "Bring Ores\n\"We buy scrap metal, ores, and \ngemstones.\"  -Duzazide Forge-"}},
    {ADVENTURE_TYPE::darkforest,
     {"spider", Count::DARKFOREST_SPIDER, Level::MISSION_DARKFOREST_SPIDER_LEVEL, 50, 50, 300, 20},
     {"거미 사냥하기\n\"닭에게 먹일 거미좀 잡아주시오.\"\n-농장 주-",
      "Hunt Spiders\n\"Please catch some spiders to\nfeed the chickens.\" -Farm owner-"}},
    {ADVENTURE_TYPE::darkforest,
     {"spidercocoon", Count::DARKFOREST_SPIDERCOCOON, Level::MISSION_DARKFOREST_SPIDERCOCOON_LEVEL, 50, 50, 300, 20},
     {"고치 사냥하기\n\"옷감을 만들 고치가 필요해요.\"\n-Ruvelle-",
      "Hunt Cocoon:\n\"I need a Cocoon to make fabric.\" -Ruvelle-"}},
    {ADVENTURE_TYPE::darkforest,
     {"snake", Count::DARKFOREST_SNAKE, Level::MISSION_DARKFOREST_SNAKE_LEVEL, 50, 50, 300, 20},
     {"뱀 사냥하기\n\"저 징글징글한 뱀좀 처리해줘요.\"\n-심마니-",
      "Hunt Snakes\n\"Could you handle that slithery\n snake for me ?\" -Herbalist-"}},
    {ADVENTURE_TYPE::darkforest,
     {"golem", Count::DARKFOREST_GOLEM, Level::MISSION_DARKFOREST_GOLEM_LEVEL, 50, 50, 300, 20},
     {"골렘 사냥하기\n\"골렘 때문에 광석을 못 캐고 있소.\"\n-광부-",
      "Hunt Golems\n\"I can't mine ores because of the\ngolems.\" -Miner-"}},
    {ADVENTURE_TYPE::magic,
     {"potion", Count::MAGIC_POTION, Level::MISSION_MAGIC_POTION_LEVEL, 1, 1, 5, 50},
     {"물약 데려오기\n\"마법 물약이 좀 필요한데…\"\n-경비 기사-",
      "Bring Potion\n\"I need some magic potions.\"\n -Security guard -"}},
    {ADVENTURE_TYPE::magic,
     {"book", Count::MAGIC_BOOK, Level::MISSION_MAGIC_BOOK_LEVEL, 1, 1, 5, 50},
     {"마법책 데려오기\n\"미납된 책들 좀 가져와 주세요.\"\n-무한 도서관-",
      "Bring Book\n\"Please bring me the overdue books.\" -Duzazide Library -"}},
    {ADVENTURE_TYPE::magic,
     {"dwarf", Count::MAGIC_DWARF, Level::MISSION_MAGIC_DWARF_LEVEL, 1, 1, 5, 50},
     {"드워프 데려오기\n\"놈들한테 퇴근시간이라고 좀 전해줘!\"\n-학교 관리인-",
      "Bring Dwarf\n\"Tell those guys it's time to leave!\"\n -School janitor-"}},
    {ADVENTURE_TYPE::magic,
     {"mandragora", Count::MAGIC_MANDRAGORA, Level::MISSION_MAGIC_MANDRAGORA_LEVEL, 1, 1, 5, 50},
     {"만드라고라 데려오기\n\"화분에 심어놓은 만드라고라가 어디간거야…\"\n-연금술 선생님-",
      "Hunt Mandragora\n\"Where did all the Mandragoras \nplanted in the pots go\" -Alchemy teacher-"}},
    {ADVENTURE_TYPE::magic,
     {"imp", Count::MAGIC_IMP, Level::MISSION_MAGIC_IMP_LEVEL, 50, 50, 300, 20},
     {"임프 사냥하기\n\"임프들이 학교를 난장판으로 만들고있군요…\"\n-부기 교장- ",
      "Hunt Imp\n\"The imps are wreaking havoc\nat the school.\" -Principal boogie-"}},
    {ADVENTURE_TYPE::magic,
     {"wisp", Count::MAGIC_WISP, Level::MISSION_MAGIC_WISP_LEVEL, 50, 50, 300, 20},
     {"위습 사냥하기\n\"위습은 마법 덩어리… 많이 필요해… 많이…\"\n-마법학 교수-",
      "Hunt Wisp\n\"Wisps are magical entities... I need a\nlot of them... a lot…\" -Magic professor-"}},
    {ADVENTURE_TYPE::magic,
     {"armor", Count::MAGIC_ARMOR, Level::MISSION_MAGIC_ARMOR_LEVEL, 50, 50, 300, 20},
     {"갑옷기사 사냥하기\n\"우리를 사칭하는 놈들이 있어. 찾으면 알려줘.\"\n-경비 기사-",
      "Hunt Armor\n\"If there are impostors pretending\nto be us, let me know.\" -Security guard -"}},
    {ADVENTURE_TYPE::magic,
     {"slime", Count::MAGIC_SLIME, Level::MISSION_MAGIC_SLIME_LEVEL, 50, 50, 300, 20},
     {"슬라임 사냥하기\n\"슬라임때문에 바닥청소를 해도 소용이 없어…\"\n-청소부-",
      "Hunt Slime\n\"Cleaning floors futile due to slimes.\"\n -Cleaner-"}},
};
// clang-format on

}

std::vector<const CollectionMission*> missionsOf(ADVENTURE_TYPE adventureID)
{
    std::vector<const CollectionMission*> missions;
    for (const CollectionMission& mission : missionDic)
        if (mission.map == adventureID) missions.push_back(&mission);
    return missions;
}

}
