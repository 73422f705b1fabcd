/*
 * Holds the display name of each map in eleven languages and looks one up by map ID. The table is
 * constant and is read by position twice over: the map ID picks the row, and the language picks
 * the text within it. Neither position is labelled, so the order of rows and the order of texts
 * are the two rules to keep when editing. LanguageMgr::getMapName is the way in, and it leaves the
 * lookup itself to nameAt.
 */
#include "game/localisation/LanguageMgr.h"

namespace {

// Row n belongs to the map whose ID has the number n: row 0 is the city, row 3 the tower, row 35
// the collapsed city. Insert a map in the middle and the names after it move to the wrong IDs.
// Within a row the texts run Korean, Japanese, Simplified Chinese, Traditional Chinese, English,
// French, Italian, Russian, German, Spanish, Portuguese. The arcade row gives sameAbroad just a
// Korean and an English text instead of eleven. The first seven rows also match the order of the
// keys in MapLanguageName, so reorder both together.
constexpr NameRow mapNames[] = {
    // clang-format off
    {"도시", "都会", "城市", "城市", "City", "Ville", "Città", "Город", "Stadt", "Ciudad", "Cidade"},
    {"정글", "ジャングル", "密林", "叢林", "Jungle", "Jungle", "Giungla", "Джунгли", "Dschungel", "Selva", "Selva"},
    {"우주도시", "宇宙都市", "太空城市", "太空城市", "Space City", "Ville spatiale", "Città spaziale", "Космический город", "Weltraumstadt", "Ciudad espacial", "Espaço urbano"},
    {"무한의 탑", "無限の塔", "无限之塔", "無限之塔", "Duzazide Tower", "Tour infinie", "Torre infinita", "Бесконечная башня", "Unendlicher Turm", "Torre infinita", "Torre infinita"},
    {"무한의 나무", "無限の木", "无限之树", "無限之樹", "Duzazide Tree", "Arbre infini", "Albero infinito", "Бесконечное дерево", "Unendlicher Baum", "Árbol infinito", "Árvore infinita"},
    {"과자 나라", "お菓子の国", "饼干王国", "餅乾王國", "Cookie Land", "Pays des biscuits", "Terra dei dolcetti", "Земля печенья", "Keksland", "Tierra de las galletas", "Terra do biscoito"},
    {"공동묘지", "霊園", "公墓", " 公墓", "Cemetery", "Cimetière", "Cometa", "Кометный", "Kometenhaft", "Cometas", "Cometário"},
    {"중국", "中国", "中国", " 中國", "China", "Chine", "Cina", "Кита́й", "China", "China", "China"},
    sameAbroad("아케이드 타워", "Arcade Tower"),
    {"겨울밤", "冬の夜", "冬夜", " 冬夜", "Winter Night", "Nuit d’hiver", "Notte d'Inverno", "Зимняя ночь", "Winternacht", "Noche de invierno", "Noite de Inverno"},
    {"사막", "砂漠", "沙漠", "沙漠", "Desert", "Désert", "Deserto", "пустыня", "Wüste", "Desierto", "Deserto"},
    {"놀이공원", "遊園地", "游乐园", "遊樂園", "Amusement park", "Parc d'attractions", "Parco divertimenti", "Парк развлечений", "Vergnügungspark", "Parque de atracciones", "Parque de diversões"},
    {"해변", "ビーチ", "海滩", "海灘", "Beach", "Plage", "Spiaggia", "пляж", "Strand", "Playa", "de praia"},
    {"학교", "學校", "学校", "學校", "School", "L'école", "scuola", "школа", "Schule", "Escuela", "Escola"},
    {"로봇 기지", "ロボット基地", "机器人基地", "機器人基地", "Robot Base", "Base de robot", "Base robot", "Робот база", "Roboterbasis", "Base de robot", "Base do robô"},
    {"교실", "教室", "教室", "教室", "Classroom", "salle de cours", "Aula", "Класс", "Klassenzimmer", "Salón de clases", "Sala de aula"},
    {"유리의 성", "グラスキャッスル", "玻璃城堡", "玻璃城堡", "Glass Castle", "Château de verre", "Castello di vetro", "Стеклянный замок", "Glass Castle", "Castillo de cristal", "Castelo de vidro"},
    {"한국", "韓国", "韩国", "韓國", "Korea", "Corée", "Corea", "Корея", "Korea", "Corea", "Coréia"},
    {"프랑스", "フランス", "法国", "法國", "France", "La France", "la Francia", "Франция", "Frankreich", "Francia", "França"},
    {"장난감 공장", "おもちゃ工場", "玩具厂", "玩具廠", "Toy Factory", "usine de jouets", "fabbrica di giocattoli", "фабрика игрушек", "Spielzeugfabrik", "fábrica de juguetes", "Fábrica de brinquedos"},
    {"밤 거리", "夜の通り", "夜街", "夜街", "Night street", "Rue de nuit", "Via notturna", "Ночная улица", "Nachtstraße", "calle de noche", "Rua da noite"},
    {"원시시대", "原始時代", "原始时代", "原始時代", "Stone age", "âge primitif", "età primitiva", "первобытный возраст", "Urzeit", "edad primitiva", "idade primitiva"},
    {"민화", "民話", "民俗绘画", "民俗繪畫", "Folk Painting", "Peinture folklorique", "Pittura popolare", "Народная живопись", "Volksmalerei", "Pintura Popular", "Pintura popular"},
    {"해적선", "海賊船", "海盗船", "海盜船", "Pirate Ship", "navire pirate", "nave pirata", "пиратский корабль", "Piratenschiff", "barco pirata", "navio pirata"},
    {"눈사람 마을", "雪だるま村", "雪人村", "雪人村", "Snowman Village", "village de bonhomme de neige", "villaggio di pupazzi di neve", "деревня снеговиков", "Schneemanndorf", "pueblo de muñecos de nieve", "vila do boneco de neve"},
    {"요리 대회", "料理コンテスト", "烹饪比赛", "烹飪比賽", "Cooking Contest", "Concours de cuisine", "Gara di cucina", "Кулинарный конкурс", "Koch-Wettbewerb", "Concurso de cocina", "concurso de culinária"},
    {"비밀의 정원", "秘密の庭", "秘密花园", "秘密花園", "Secret Garden", "Jardin Secret", "Giardino Segreto", "Тайный сад", "Geheimer Garten", "Jardín Secreto", "Jardim Secreto"},
    {"미국", "アメリカ", "美国", "美國", "United States", "États-Unis", "stati Uniti", "Соединенные Штаты", "Vereinigte Staaten", "Estados Unidos", "Estados Unidos"},
    {"드림랜드", "ドリームランド", "梦境", "夢境", "Dreamland", "Pays de rêve", "mondo dei sogni", "Страна грез", "Traumland", "País de los sueños", "terra dos sonhos"},
    {"어둠의 숲", "闇の森", "黑暗森林", "黑暗森林", "Dark Forest", "Forêt Sombre", "Foresta Oscura", "Темный лес", "Dunkler Wald", "Bosque Oscuro", "Floresta Escura"},
    {"마법학교", "魔法学校", "魔法学校", "魔法學校", "Magic School", "école de magie", "scuola di magia", "магическая школа", "Zauber Schule", "escuela de magia", "escola de magia"},
    {"해저", "海底", "海底", "海底", "Seabed", "Fond marin", "Fondale marino", "Дно моря", "Meeresboden", "Fondo marino", "Leito marinho"},
    {"귀신마을", "鬼の村です", "鬼村", "鬼村", "Ghost village", "village fantôme", "villaggio fantasma", "Деревня призраков", "Das Geisterdorf", "pueblo fantasma", "Vila fantasma"},
    {"보물섬", "宝島", "宝岛", "寶島", "Treasure Island", "L'île au trésor", "Isola del tesoro", "Остров сокровищ", "Schatzinsel", "La isla del tesoro", "Ilha do tesouro"},
    {"호박 마을", "カボチャの村", "", "", "Pumpkin Village", "", "", "", "", "", ""},
    {"무너진 도시", "崩壊都市", "坍塌城市", "坍塌城市", "Collapsed city", "Ville effondrée", "Città crollata", "Разрушенный город", "Eingestürzte Stadt", "ciudad colapsada", "Cidade desmoronada"},
    // clang-format on
};
// Ties the table to the enum: with 36 rows, MAP_COLLAPSEDCITY has to be 35. A row added or dropped
// alone stops the build. Two swapped rows do not, since the count stays the same. When a map is
// added behind the collapsed city, name the new last ID here, or the assertion fails on the longer
// table.
static_assert(std::ssize(mapNames) == number(MAP_ID::MAP_COLLAPSEDCITY) + 1);

}

// Does no range check of its own: the number of the ID goes to nameAt unchanged, together with the
// table and the label "map".
std::string LanguageMgr::getMapName(MAP_ID mapID) const { return nameAt("map", mapNames, number(mapID)); }
