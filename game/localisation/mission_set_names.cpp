/*
 * Holds the titles of the mission sets in eleven languages and hands out the one for a given ID,
 * with the ID's number as the row and the language as the place within the row.
 */
#include "game/localisation/LanguageMgr.h"

namespace {

// The rows have no ID beside them, so their order must follow the numbers of MISSION_SET_ID:
// number 0 gives the "It's tardy!" row and number 13 the "mysterious friends" row. The texts in a
// row keep the same language order as the map names, Korean first and Portuguese last.
constexpr NameRow missionSetNames[] = {
    // clang-format off
    {"지각이다!", "遅刻です!", "太晚了!", "遲到了!", "It's tardy!", "Il est en retard!", "È tardi!", "Уже поздно", "Es ist spät!", "Ya es tarde!", "É tarde!"},
    {"보디가드", "ボディガード", "保镖", "保鏢", "Bodyguard", "garde du corps", "Guardia del corpo", "Телохранитель", "Leibwächter", "Guardaespaldas", "guarda-costas"},
    {"소녀들의 수다", "少女たちのおしゃべり", "女孩聊天", "少女們的嘮叨", "girls' chatter", "Le bavardage des filles", "Ragazze che chiacchierano", "Девушки в чате", "Mädchen plaudern", "Chicas chateando", "Meninas conversando"},
    {"배달부의 휴일", "配達員の休日", "送货员假期", "送貨員的休息日", "Delivery man's holiday", "les vacances du livreur.", "Festa del fattorino", "Доставщик Праздник", "Lieferbote Urlaub", "Vacaciones de repartidor", "Férias de entregador"},
    {"신나는 놀이터!", "楽しい遊び場!", "令人兴奋的游乐场!", "快樂的遊樂場!", "Fun playground!", "Aire de jeux agréable", "Un parco giochi divertente!", "Веселая игровая площадка!", "Ein lustiger Spielplatz!", "¡Un divertido parque infantil!", "Um playground divertido!"},
    {"한판 붙자", "戦おう!", "战斗吧!", "戰鬥吧!", "Let's fight!", "Combattons!", "Combatterla!", "Борись!", "Kämpfe!", "Pelea", "Luta!"},
    {"스포츠 스타!", "スポーツスター!", "体育明星!", "體育明星!", "Sports star!", "Star du sport!", "Stella dello sport!", "Спортивная звезда!", "Sportstar!", "¡Estrella del deporte!", "Estrela do esporte!"},
    {"너를위한 무대!", "あなたのためのステージ!", "舞台为您服务!", "舞台為你!", "The stage for you!", "La scène pour vous!", "Stage per te!", "Сцена тебя накрыла!", "Bühne für dich!", "El escenario para ti!", "O palco para você!"},
    {"으스스 공포특집", "気味悪いホラー特集", "令人毛骨悚然的恐怖功能", "令人毛骨悚然的恐怖功能", "Spooky Horror", "d'horreur effrayante", "orrore Creepy", "Сюрприз ужас", "Spooky Horror", "Horror sorpresa", "Horror surpresa"},
    {"동화속 친구들", "童話の中の友人", "童话中的朋友", "童話中的朋友", "Fairy tale friends", "Amis dans les contes de fées", "Amici nelle fiabe", "Друзья в сказках", "Freunde in Märchen", "Amigos en cuentos de hadas", "Amigos em contos de fadas"},
    {"검에 담긴 정신", "ブレードの精神", "剑灵", "劍靈", "The spirit of the blade", "L'esprit de la lame", "Lo spirito della lama", "Дух клинка", "Klingengeist", "Espíritu de cuchilla", "Espírito da lâmina"},
    {"장난감 상자", "おもちゃ箱", "玩具盒", "玩具盒", "Toy box", "boîte de jouets", "Scatola dei giocattoli", "Ящик для игрушек", "Spielzeugkiste", "Caja de juguetes", "Caixa de brinquedos"},
    {"출발! 우주로!", "行こう！ 宇宙へ！", "我们走吧！ 进入太空！", "我們走吧！ 進入太空！", "Let's go! Into space!", "Allons-y! Dans l'espace!", "Andiamo! Nello spazio!", "Пошли! В космос!", "gehen! In den Weltraum!", "¡Vamos! ¡Al espacio!", "Vamos! Para o espaço!"},
    {"신비한 친구들", "神秘的な友達", "神秘的朋友", "神秘的朋友", "mysterious friends", "amis mystérieux", "amici misteriosi", "таинственные друзья", "mysteriöse Freunde", "amigos misteriosos", "amigos misteriosos"},
    // clang-format on
};
// Compares with a plain 14, not with an enumerator as the map table does. A row added or lost by
// accident stops the build, but a new MISSION_SET_ID without a row still compiles, so add the ID,
// its row and this count together.
static_assert(std::size(missionSetNames) == 14);

}

// The ID is passed on unchecked; numbers 0 to 13 have a row.
std::string LanguageMgr::getMissionSetName(MISSION_SET_ID missionSetID) const
{
    return nameAt("mission set", missionSetNames, number(missionSetID));
}
