/*
 * Names furniture in the player's language, both single pieces and the kinds they belong to. A
 * piece is known by its kind together with a short text key, so its name is searched for in a
 * table whose rows carry both. A kind is known by its number alone, so its name comes from a
 * second, small table by position. The two tables don't refer to each other: a new piece needs a
 * row in the first, a new kind needs one in the second and rows for its pieces in the first. Both
 * are constant, and the lookups keep no state between calls.
 */
#include "game/localisation/LanguageMgr.h"

namespace {

// One row of the furniture table: what identifies a piece, followed by its texts. Unlike the
// emoticons, furniture has no number that could serve as a row index, so the identity has to be
// stored in the row itself. The rows are filled by position, so the order of the members here is
// the order inside the braces of the table: kind, key, then the nested list of names. Moving a
// member means rewriting all rows. The members also have to stay usable in constant expressions,
// because the table is constexpr.
struct FurnitureName
{
    // Half of the identity, and compared before the key. The first letter of the keys in the table
    // already follows the kind (w, f, s, b and d for wall, floor, shelf, bed and decoration), but
    // the code doesn't read that letter. A row whose kind and letter disagree would compile, and
    // would be found only by a caller who passes the same odd pair.
    FURNITURE_ID kind;
    // The other half of the identity: the letter of the kind and a number that starts at 1 and
    // isn't padded, such as "w1" or "d21". It is compared as text, character by character, so
    // "w01" and "W1" are both different from "w1". The view owns no characters. In the table it
    // points into a string literal, which lives as long as the program; a row built from a
    // temporary string would be left pointing at freed memory.
    std::string_view key;
    // The texts of the piece, one for each of the eleven languages, in the same column order as
    // the emoticon names: Korean, Japanese, simplified and traditional Chinese, English, French,
    // Italian, Russian, German, Spanish, Portuguese. The row is handed to pick as a whole, which
    // brings it down to one text. As the place alone tells the language, leaving a text out in the
    // middle would shift the ones after it: without the Italian text, the Russian one would stand
    // in the Italian column.
    NameRow names;
};

// Holds 109 pieces: 23 walls, 20 floors, 22 shelves, 23 beds and 21 decorations. The rows are
// grouped by kind and numbered upwards for the reader; the search needs neither, so a row may be
// added anywhere. What has to hold is that a pair of kind and key occurs once, because the search
// stops at the first match and a second row with the same pair would never be shown. No check at
// compile time guards this. A key is what callers ask by, so changing one cuts off the callers who
// still use the old one, while the texts can be changed freely.
constexpr FurnitureName furnitureNames[] = {
    // clang-format off
    {FURNITURE_ID::WALL, "w1", {"허름한 벽", "シャビー壁", "破旧的墙壁", "破舊的牆壁", "Shabby wall", "Mur minable", "Muro shabby", "Потертая стена", "Schäbige Wand", "Shabby pared", "Muro gasto"}},
    {FURNITURE_ID::WALL, "w2", {"대리석 벽", "大理石の壁", "大理石墙", "大理石牆", "Marble wall", "Mur en marbre", "Muro di marmo", "Стена из мрамора", "Marmor-Wand", "Pared de mármol", "Parede de mármore"}},
    {FURNITURE_ID::WALL, "w3", {"시크 모던 벽", "モダンな壁", "现代墙", "現代牆", "Chic modern wall", "Mur moderne", "Muro design", "Стена в стиле модерн", "Designer-Wand", "Pared de diseño", "Parede de design"}},
    {FURNITURE_ID::WALL, "w4", {"달콤한 벽", "スイートな壁", "甜蜜墙", "甜蜜牆", "Sweet wall", "Mur en sucre", "Muro di zucchero", "Стена из сладостей", "Zucker-Wand", "Pared de dulces", "Parede de doces"}},
    {FURNITURE_ID::WALL, "w5", {"따듯한 무늬 벽", "暖かな模様の壁", "暖色花纹墙", "暖色花紋牆", "Warm pattern wall", "Mur à motifs chaleureux", "Muro a motivi caldi", "Стена с тёплым узором", "Muster-Wand", "Pared de motivos cálidos", "Parede de estampa quente"}},
    {FURNITURE_ID::WALL, "w6", {"중국식 벽", "中華風の壁", "中式墙", "中式牆", "Chinese style wall", "Mur de style chinois", "Muro in stile cinese", "Стена в китайском стиле", "China-Wand", "Pared de estilo chino", "Parede em estilo chinês"}},
    {FURNITURE_ID::WALL, "w7", {"마린 스트라이프 벽", "マリンストライプの壁", "海军条纹墙", "海軍條紋牆", "Marine stripe wall", "Mur à rayures marines", "Muro a righe marinare", "Стена в морскую полоску", "Matrosen-Wand", "Pared de rayas marineras", "Parede de listras navais"}},
    {FURNITURE_ID::WALL, "w8", {"메카 벽", "メカの壁", "机械墙", "機械牆", "Mechanic wall", "Mur mécanique", "Muro a ingranaggi", "Стена с механизмами", "Maschinen-Wand", "Pared de engranajes", "Parede de engrenagens"}},
    {FURNITURE_ID::WALL, "w9", {"아쿠아 벽", "アクアの壁", "水族墙", "水族牆", "Aqua wall", "Mur aquatique", "Muro dell'acquario", "Стена с аквариумом", "Aquarium-Wand", "Pared de acuario", "Parede de aquário"}},
    {FURNITURE_ID::WALL, "w10", {"통나무 벽", "丸太ウォール", "原木墙", "原木牆", "Log wall", "Log wall", "Muro tronco", "Через деревья стены", "Holzblock wand", "Pared tronco", "Parede tronco cortado"}},
    {FURNITURE_ID::WALL, "w11", {"용암 벽", "溶岩壁", "熔岩墙", "熔岩牆", "Lava wall", "Mur de lave", "Muro di lava", "Стена лавы", "Lavawand", "Pared de lava", "Pared de lava"}},
    {FURNITURE_ID::WALL, "w12", {"하늘 벽", "スカイ壁", "天空墙", "天空牆", "Sky wall", "Mur du ciel", "Sky wall", "Небесная стена", "Himmel Wand", "Pared de cielo", "Parede do céu"}},
    {FURNITURE_ID::WALL, "w13", {"묘지 벽", "墓地の壁", "墓地墙", "墓地牆", "Cemetry wall", "Mur du cimetière", "Muro del cimitero", "Стена кладбища", "Friedhofs-Wand", "Pared del cementerio", "Parede do cemitério"}},
    {FURNITURE_ID::WALL, "w14", {"석기시대 벽", "石器時代の壁", "石器时代墙", "石器時代牆", "Stone Age wall", "Mur de l'âge de pierre", "Muro dell'età della pietra", "Стена каменного века", "Steinzeit-Wand", "Pared de la Edad de Piedra", "Parede da Idade da Pedra"}},
    {FURNITURE_ID::WALL, "w15", {"마법의 벽", "魔法の壁", "魔法墙", "魔法牆", "magical wall", "Mur magique", "Muro della magia", "Стена с волшебством", "Zauber-Wand", "Pared de magia", "Parede de magia"}},
    {FURNITURE_ID::WALL, "w16", {"우주 벽", "宇宙の壁", "太空墙", "太空牆", "Space Wall", "Mur de l'espace", "Muro spaziale", "Стена из космоса", "Weltraum-Wand", "Pared espacial", "Parede espacial"}},
    {FURNITURE_ID::WALL, "w17", {"정글 벽", "ジャングルの壁", "丛林墙", "叢林牆", "Jungle wall", "Mur de la jungle", "Muro della giungla", "Стена джунглей", "Dschungel-Wand", "Pared de la selva", "Parede da selva"}},
    {FURNITURE_ID::WALL, "w18", {"해수욕장 벽", "ビーチの壁", "海滩墙", "海灘牆", "Beach wall", "Mur de la plage", "Muro della spiaggia", "Стена с пляжем", "Strand-Wand", "Pared de playa", "Parede de praia"}},
    {FURNITURE_ID::WALL, "w19", {"오락실 벽", "ゲームセンターの壁", "游戏厅墙", "遊樂場牆", "Arcade wall", "Mur d'arcade", "Muro della sala giochi", "Стена игрового зала", "Spielhallen-Wand", "Pared de recreativos", "Parede de fliperama"}},
    {FURNITURE_ID::WALL, "w20", {"이글루 벽", "イグルーの壁", "冰屋墙", "冰屋牆", "Igloo wall", "Mur d'igloo", "Muro dell'igloo", "Стена иглу", "Iglu-Wand", "Pared de iglú", "Parede de iglu"}},
    {FURNITURE_ID::WALL, "w21", {"비밀의 화원 벽", "花園の壁", "花园墙", "花園牆", "Garden wall", "Mur de jardin", "Muro da giardino", "Стена тайного сада", "Garten-Wand", "Pared de jardín", "Parede de jardim"}},
    {FURNITURE_ID::WALL, "w22", {"워터파크 벽", "ウォーターパークの壁", "水上乐园墙", "水上樂園牆", "Water park wall", "Mur du parc aquatique", "Muro dell'acquapark", "Стена аквапарка", "Wasserpark-Wand", "Pared de parque acuático", "Parede de parque aquático"}},
    {FURNITURE_ID::WALL, "w23", {"전통 벽", "伝統壁", "传统墙壁", "傳統牆壁", "Oriental wall", "Mur de Oriental ", "Muro orientale", "востокове́дный стена", "Asiatische Wand", "Pared oriental", "Parede tradicional"}},
    {FURNITURE_ID::FLOOR, "f1", {"허름한 바닥", "シャビー・フロア", "破旧的地板", "破舊的地板", "Shabby floor", "Plancher minable", "Pavimento shabby", "Потертый пол", "Schäbiger Boden", "Shabby piso", "Piso frio"}},
    {FURNITURE_ID::FLOOR, "f2", {"토끼 카펫 바닥", "うさぎカーペットの床", "兔子地毯地板", "兔子地毯地板", "Rabbit carpet floor", "Sol au tapis lapin", "Pavimento con tappeto coniglio", "Пол с ковром-зайчиком", "Hasenteppich-Boden", "Piso con alfombra de conejo", "Piso com tapete de coelho"}},
    {FURNITURE_ID::FLOOR, "f3", {"밝은 무늬 바닥", "明るい模様の床", "明亮花纹地板", "明亮花紋地板", "Light patterned floor", "Sol à motifs clairs", "Pavimento a motivi chiari", "Пол со светлым узором", "Muster-Boden", "Piso de motivos claros", "Piso de estampa clara"}},
    {FURNITURE_ID::FLOOR, "f4", {"깔끔한 나무 바닥", "きれいな木の床", "整洁木质地板", "整潔木質地板", "Neat wooden floor", "Sol en bois", "Pavimento di legno", "Пол из дерева", "Holz-Boden", "Piso de madera", "Piso de madeira"}},
    {FURNITURE_ID::FLOOR, "f5", {"대리석 바닥", "大理石の床", "大理石地板", "大理石地板", "Marble floor", "Sol en marbre", "Pavimento di marmo", "Пол из мрамора", "Marmor-Boden", "Piso de mármol", "Piso de mármore"}},
    {FURNITURE_ID::FLOOR, "f6", {"쿠키 바닥", "クッキーの床", "饼干地板", "餅乾地板", "Cookie floor", "Sol en biscuit", "Pavimento di biscotti", "Пол из печенья", "Keks-Boden", "Piso de galleta", "Piso de biscoito"}},
    {FURNITURE_ID::FLOOR, "f7", {"기계식 바닥", "メカの床", "机械地板", "機械地板", "Mechanical floor", "Sol mécanique", "Pavimento a ingranaggi", "Пол с механизмами", "Maschinen-Boden", "Piso de engranajes", "Piso de engrenagens"}},
    {FURNITURE_ID::FLOOR, "f8", {"모래 바닥", "砂の床", "沙滩地板", "沙灘地板", "Sand floor", "Sol de sable", "Pavimento di sabbia", "Пол из песка", "Sand-Boden", "Piso de arena", "Piso de areia"}},
    {FURNITURE_ID::FLOOR, "f9", {"용암 바닥", "溶岩の床", "熔岩地板", "熔岩地板", "Lava floor", "Sol de lave", "Pavimento di lava", "Пол из лавы", "Lava-Boden", "Piso de lava", "Piso de lava"}},
    {FURNITURE_ID::FLOOR, "f10", {"구름 바닥", "雲の床", "云朵地板", "雲朵地板", "Cloud floor", "Sol de nuages", "Pavimento di nuvole", "Пол из облаков", "Wolken-Boden", "Piso de nubes", "Piso de nuvens"}},
    {FURNITURE_ID::FLOOR, "f11", {"무덤 바닥", "お墓の床", "坟墓地板", "墳墓地板", "Tomb floor", "Sol des tombes", "Pavimento delle tombe", "Пол с могилами", "Gruft-Boden", "Piso de tumbas", "Piso de túmulos"}},
    {FURNITURE_ID::FLOOR, "f12", {"호랑이 가죽 바닥", "トラ皮の床", "虎皮地板", "虎皮地板", "Tiger leather floor", "Sol à peau de tigre", "Pavimento con pelle di tigre", "Пол с тигровой шкурой", "Tigerfell-Boden", "Piso con piel de tigre", "Piso com pele de tigre"}},
    {FURNITURE_ID::FLOOR, "f13", {"마법진 바닥", "魔法陣の床", "魔法阵地板", "魔法陣地板", "Magic circle floor", "Sol au cercle magique", "Pavimento con cerchio magico", "Пол с магическим кругом", "Zauberkreis-Boden", "Piso de círculo mágico", "Piso de círculo mágico"}},
    {FURNITURE_ID::FLOOR, "f14", {"달 바닥", "月の床", "月球地板", "月球地板", "Moon Floor", "Sol lunaire", "Pavimento lunare", "Пол с кратерами Луны", "Mond-Boden", "Piso lunar", "Piso lunar"}},
    {FURNITURE_ID::FLOOR, "f15", {"늪지대 바닥", "沼地の床", "沼泽地板", "沼澤地板", "Marshy floor", "Sol du marais", "Pavimento della palude", "Пол с болотом", "Sumpf-Boden", "Piso de pantano", "Piso de pântano"}},
    {FURNITURE_ID::FLOOR, "f16", {"오락실 바닥", "ゲームセンターの床", "游戏厅地板", "遊樂場地板", "Arcade floor", "Sol d'arcade", "Pavimento della sala giochi", "Пол игрового зала", "Spielhallen-Boden", "Piso de recreativos", "Piso de fliperama"}},
    {FURNITURE_ID::FLOOR, "f17", {"이글루 바닥", "イグルーの床", "冰屋地板", "冰屋地板", "Igloo floor", "Sol d'igloo", "Pavimento dell'igloo", "Пол иглу", "Iglu-Boden", "Piso de iglú", "Piso de iglu"}},
    {FURNITURE_ID::FLOOR, "f18", {"비밀의 화원 바닥", "花園の床", "花园地板", "花園地板", "Garden floor", "Sol de jardin", "Pavimento da giardino", "Пол тайного сада", "Garten-Boden", "Piso de jardín", "Piso de jardim"}},
    {FURNITURE_ID::FLOOR, "f19", {"워터파크 바닥", "ウォーターパークの床", "水上乐园地板", "水上樂園地板", "Water park floor", "Sol du parc aquatique", "Pavimento dell'acquapark", "Пол аквапарка", "Wasserpark-Boden", "Piso de parque acuático", "Piso de parque aquático"}},
    {FURNITURE_ID::FLOOR, "f20", {"전통 바닥", "伝統床", "传统地板", "傳統地板", "Oriental floor", "Plancher Oriental", "Pavimento orientale", "востокове́дный пол", "Asiatischer Boden", "Piso oriental", "Piso tradicional"}},
    {FURNITURE_ID::SHELF, "s1", {"낡은 진열장", "古いショーケース", "旧展柜", "舊展櫃", "Old showcase", "Old vitrine", "Vecchia vetrina", "Старая витрина", "Alte Vitrine", "Viejo escaparate", "Old showcase"}},
    {FURNITURE_ID::SHELF, "s2", {"엔틱 진열장", "アンティークのショーケース", "古董展柜", "古董展櫃", "Antique Showcase", "Vitrine antique", "Vetrina d'epoca", "Витрина под старину", "Antik-Vitrine", "Vitrina de época", "Vitrine de época"}},
    {FURNITURE_ID::SHELF, "s3", {"유리 진열장", "ガラスのショーケース", "玻璃展柜", "玻璃展櫃", "Glass showcase", "Vitrine en verre", "Vetrina di vetro", "Витрина из стекла", "Glas-Vitrine", "Vitrina de cristal", "Vitrine de vidro"}},
    {FURNITURE_ID::SHELF, "s4", {"호화로운 진열장", "デラックスショーケース", "豪华展柜", "豪華展櫃", "Deluxe Showcase", "Vitrine de luxe", "Vetrina Deluxe", "Делюкс Витрина", "Deluxe Vitrine", "El escaparate de lujo", "Showcase de luxo"}},
    {FURNITURE_ID::SHELF, "s5", {"중국식 진열장", "中華風のショーケース", "中式展柜", "中式展櫃", "Chinese Showcase", "Vitrine de style chinois", "Vetrina in stile cinese", "Витрина в китайском стиле", "China-Vitrine", "Vitrina de estilo chino", "Vitrine em estilo chinês"}},
    {FURNITURE_ID::SHELF, "s6", {"토끼 진열장", "うさぎのショーケース", "兔子展柜", "兔子展櫃", "Rabbit Showcase", "Vitrine lapin", "Vetrina coniglio", "Витрина с зайчиком", "Hasen-Vitrine", "Vitrina de conejo", "Vitrine de coelho"}},
    {FURNITURE_ID::SHELF, "s7", {"철제 진열장", "鉄のショーケース", "铁制展柜", "鐵製展櫃", "Iron Showcase", "Vitrine en fer", "Vetrina di ferro", "Витрина из железа", "Eisen-Vitrine", "Vitrina de hierro", "Vitrine de ferro"}},
    {FURNITURE_ID::SHELF, "s8", {"산호 진열장", "サンゴのショーケース", "珊瑚展柜", "珊瑚展櫃", "Coral showcase", "Vitrine en corail", "Vetrina di corallo", "Витрина из кораллов", "Korallen-Vitrine", "Vitrina de coral", "Vitrine de coral"}},
    {FURNITURE_ID::SHELF, "s9", {"난로 진열장", "暖炉のショーケース", "暖炉展柜", "暖爐展櫃", "Heater showcase", "Vitrine cheminée", "Vetrina a camino", "Витрина с камином", "Kamin-Vitrine", "Vitrina con chimenea", "Vitrine com lareira"}},
    {FURNITURE_ID::SHELF, "s10", {"쿠키 진열장", "クッキーのショーケース", "饼干展柜", "餅乾展櫃", "Cookie Showcase", "Vitrine en biscuit", "Vetrina di biscotti", "Витрина из печенья", "Keks-Vitrine", "Vitrina de galleta", "Vitrine de biscoito"}},
    {FURNITURE_ID::SHELF, "s11", {"장난감 진열장", "おもちゃのショーケース", "玩具展柜", "玩具展櫃", "Toy Showcase", "Vitrine à jouets", "Vetrina dei giocattoli", "Витрина для игрушек", "Spielzeug-Vitrine", "Vitrina de juguetes", "Vitrine de brinquedos"}},
    {FURNITURE_ID::SHELF, "s12", {"해골 진열장", "ドクロのショーケース", "骷髅展柜", "骷髏展櫃", "Skull showcase", "Vitrine tête de mort", "Vetrina con teschio", "Витрина с черепом", "Totenkopf-Vitrine", "Vitrina de calavera", "Vitrine de caveira"}},
    {FURNITURE_ID::SHELF, "s13", {"석기시대 진열장", "石器時代のショーケース", "石器时代展柜", "石器時代展櫃", "Stone Age showcase", "Vitrine de l'âge de pierre", "Vetrina dell'età della pietra", "Витрина каменного века", "Steinzeit-Vitrine", "Vitrina de la Edad de Piedra", "Vitrine da Idade da Pedra"}},
    {FURNITURE_ID::SHELF, "s14", {"마법 진열장", "魔法のショーケース", "魔法展柜", "魔法展櫃", "Magical Showcase", "Vitrine magique", "Vetrina della magia", "Витрина с волшебством", "Zauber-Vitrine", "Vitrina de magia", "Vitrine de magia"}},
    {FURNITURE_ID::SHELF, "s15", {"우주 진열장", "宇宙のショーケース", "太空展柜", "太空展櫃", "Space Showcase", "Vitrine de l'espace", "Vetrina spaziale", "Витрина из космоса", "Weltraum-Vitrine", "Vitrina espacial", "Vitrine espacial"}},
    {FURNITURE_ID::SHELF, "s16", {"토템 진열장", "トーテムのショーケース", "图腾展柜", "圖騰展櫃", "Totem Showcase", "Vitrine totem", "Vetrina totem", "Витрина с тотемом", "Totem-Vitrine", "Vitrina de tótem", "Vitrine de totem"}},
    {FURNITURE_ID::SHELF, "s17", {"파라솔 진열장", "パラソルのショーケース", "遮阳伞展柜", "遮陽傘展櫃", "Parasol showcase", "Vitrine parasol", "Vetrina con ombrellone", "Витрина с зонтиком", "Sonnenschirm-Vitrine", "Vitrina con sombrilla", "Vitrine com guarda-sol"}},
    {FURNITURE_ID::SHELF, "s18", {"게임기 진열장", "ゲームセンターのショーケース", "游戏厅展柜", "遊樂場展櫃", "Arcade shelf", "Vitrine d'arcade", "Vetrina della sala giochi", "Витрина игрового зала", "Spielhallen-Vitrine", "Vitrina de recreativos", "Vitrine de fliperama"}},
    {FURNITURE_ID::SHELF, "s19", {"펭귄 진열장", "ペンギンのショーケース", "企鹅展柜", "企鵝展櫃", "Penguin shelf", "Vitrine pingouin", "Vetrina pinguino", "Витрина с пингвином", "Pinguin-Vitrine", "Vitrina de pingüino", "Vitrine de pinguim"}},
    {FURNITURE_ID::SHELF, "s20", {"정원 진열장", "花園のショーケース", "花园展柜", "花園展櫃", "Garden shelf", "Vitrine de jardin", "Vetrina da giardino", "Витрина тайного сада", "Garten-Vitrine", "Vitrina de jardín", "Vitrine de jardim"}},
    {FURNITURE_ID::SHELF, "s21", {"튜브 진열장", "浮き輪のショーケース", "泳圈展柜", "泳圈展櫃", "Tube shelf", "Vitrine bouée", "Vetrina salvagente", "Витрина с надувным кругом", "Schwimmring-Vitrine", "Vitrina de flotador", "Vitrine de boia"}},
    {FURNITURE_ID::SHELF, "s22", {"전통 수납장", "伝統収納場", "传统收纳柜", "傳統收納櫃", "Oriental shelf", "Vitrine de oriental", "Gabinetto orientale", "востокове́дный кабинет", "Asiatisches Kabinett", "Escaparate oriental", "Armário tradicional"}},
    {FURNITURE_ID::BED, "b1", {"평범한 침대", "普通のベッド", "普通床", "普通床", "Ordinary bed", "Lit ordinaire", "Letto comune", "Кровать без изысков", "Standard-Bett", "Cama corriente", "Cama comum"}},
    {FURNITURE_ID::BED, "b2", {"솜사탕 침대", "わたあめのベッド", "棉花糖床", "棉花糖床", "Cotton candy bed", "Lit barbe à papa", "Letto di zucchero filato", "Кровать из сахарной ваты", "Zuckerwatte-Bett", "Cama de algodón de azúcar", "Cama de algodão-doce"}},
    {FURNITURE_ID::BED, "b3", {"철제 침대", "鉄のベッド", "铁制床", "鐵製床", "Iron bed", "Lit en fer", "Letto di ferro", "Кровать из железа", "Eisen-Bett", "Cama de hierro", "Cama de ferro"}},
    {FURNITURE_ID::BED, "b4", {"모던 침대", "モダンなベッド", "现代床", "現代床", "Modern bed", "Lit moderne", "Letto design", "Кровать в стиле модерн", "Designer-Bett", "Cama de diseño", "Cama de design"}},
    {FURNITURE_ID::BED, "b5", {"고급스런 침대", "豪華なベッド", "豪华床", "豪華床", "Luxury bed", "Lit de luxe", "Letto di lusso", "Кровать люкс", "Luxus-Bett", "Cama de lujo", "Cama de luxo"}},
    {FURNITURE_ID::BED, "b6", {"로봇 침대", "ロボットのベッド", "机器人床", "機器人床", "Robot bed", "Lit robot", "Letto robot", "Кровать робота", "Roboter-Bett", "Cama robot", "Cama robô"}},
    {FURNITURE_ID::BED, "b7", {"요정 침대", "妖精のベッド", "精灵床", "精靈床", "Fairy bed", "Lit de fée", "Letto delle fate", "Кровать феи", "Feen-Bett", "Cama de hada", "Cama de fada"}},
    {FURNITURE_ID::BED, "b8", {"가리비 침대", "ホタテのベッド", "扇贝床", "扇貝床", "Scallop bed", "Lit coquillage", "Letto conchiglia", "Кровать из ракушки", "Muschel-Bett", "Cama de concha", "Cama de concha"}},
    {FURNITURE_ID::BED, "b9", {"통나무 침대", "丸太のベッド", "原木床", "原木床", "Log bed", "Lit en rondins", "Letto di tronchi", "Кровать из брёвен", "Blockhaus-Bett", "Cama de troncos", "Cama de troncos"}},
    {FURNITURE_ID::BED, "b10", {"관 침대", "棺のベッド", "棺材床", "棺材床", "Coffin bed", "Lit cercueil", "Letto bara", "Кровать в гробу", "Sarg-Bett", "Cama ataúd", "Cama caixão"}},
    {FURNITURE_ID::BED, "b11", {"둥지 침대", "巣のベッド", "鸟巢床", "鳥巢床", "Nest bed", "Lit nid", "Letto nido", "Кровать в гнезде", "Nest-Bett", "Cama nido", "Cama ninho"}},
    {FURNITURE_ID::BED, "b12", {"무지개 침대", "虹のベッド", "彩虹床", "彩虹床", "Rainbow bed", "Lit arc-en-ciel", "Letto arcobaleno", "Кровать с радугой", "Regenbogen-Bett", "Cama arcoíris", "Cama arco-íris"}},
    {FURNITURE_ID::BED, "b13", {"호박 침대", "カボチャのベッド", "南瓜床", "南瓜床", "Pumpkin bed", "Lit citrouille", "Letto zucca", "Кровать из тыквы", "Kürbis-Bett", "Cama de calabaza", "Cama de abóbora"}},
    {FURNITURE_ID::BED, "b14", {"고인돌 침대", "ドルメンのベッド", "石棚床", "石棚床", "Dolmen bed", "Lit dolmen", "Letto dolmen", "Кровать из дольмена", "Dolmen-Bett", "Cama dolmen", "Cama dólmen"}},
    {FURNITURE_ID::BED, "b15", {"마법사 침대", "魔法使いのベッド", "魔法师床", "魔法師床", "Wizard Bed", "Lit de sorcier", "Letto del mago", "Кровать волшебника", "Zauberer-Bett", "Cama de mago", "Cama de mago"}},
    {FURNITURE_ID::BED, "b16", {"캡슐 침대", "カプセルベッド", "胶囊床", "膠囊床", "Capsule Bed", "Lit capsule", "Letto capsula", "Кровать в капсуле", "Kapsel-Bett", "Cama cápsula", "Cama cápsula"}},
    {FURNITURE_ID::BED, "b17", {"해먹 침대", "ハンモック", "吊床", "吊床", "Hammock bed", "Hamac", "Amaca", "Гамак", "Hängematte", "Hamaca", "Rede"}},
    {FURNITURE_ID::BED, "b18", {"선베드 침대", "サンベッド", "日光浴床", "日光浴床", "Sunbed", "Transat", "Lettino da sole", "Шезлонг", "Sonnenliege", "Tumbona", "Espreguiçadeira"}},
    {FURNITURE_ID::BED, "b19", {"펌프 침대", "ダンスゲームのベッド", "跳舞机床", "跳舞機床", "Game bed", "Lit jeu de danse", "Letto da ballo", "Кровать для танцев", "Tanzspiel-Bett", "Cama de baile", "Cama de dança"}},
    {FURNITURE_ID::BED, "b20", {"북극곰 침대", "シロクマのベッド", "北极熊床", "北極熊床", "Polar bear bed", "Lit ours polaire", "Letto orso polare", "Кровать с белым медведем", "Eisbär-Bett", "Cama de oso polar", "Cama de urso-polar"}},
    {FURNITURE_ID::BED, "b21", {"벤치 침대", "ベンチのベッド", "长椅床", "長椅床", "Bench bed", "Lit banc", "Letto panchina", "Кровать-скамейка", "Gartenbank", "Cama banco", "Cama banco"}},
    {FURNITURE_ID::BED, "b22", {"리조트 침대", "リゾートのベッド", "度假村床", "度假村床", "Resort bed", "Lit de villégiature", "Letto da resort", "Кровать для курорта", "Urlaubs-Bett", "Cama de resort", "Cama de resort"}},
    {FURNITURE_ID::BED, "b23", {"전통 이불", "伝統布団", "传统被褥", "傳統被褥", "Oriental blanket", "Couverture orientale", "Coperta orientale", "Восточное одеяло", "Asiatische Decke", "Manta oriental", "Cobertor tradicional"}},
    {FURNITURE_ID::DECO, "d1", {"없음", "無し", "无", "無", "N/A", "N/A", "n.d.", "Не исп.", "N/A", "N/C", "N/A"}},
    {FURNITURE_ID::DECO, "d2", {"곰인형", "クマのぬいぐるみ", "玩具熊", "玩具熊", "Toy Bear", "Ours en peluche", "Orsacchiotto", "Плюшевый мишка", "Teddybär", "Osito de peluche", "Urso de pelúcia"}},
    {FURNITURE_ID::DECO, "d3", {"소파", "ソファ", "沙发", "沙發", "Sofa", "Canapé", "Divano", "Диван", "Sofa", "Sofá", "Sofá"}},
    {FURNITURE_ID::DECO, "d4", {"모던 스탠드", "モダンスタンド", "现代落地灯", "現代落地燈", "Modern Stand Lamp", "Lampadaire moderne", "Piantana moderna", "Современный торшер", "Moderne Stehlampe", "Lámpara moderna", "Luminária moderna"}},
    {FURNITURE_ID::DECO, "d5", {"중국 홍등", "中国の赤提灯", "中国红灯笼", "中國紅燈籠", "Chinese red light", "Lanterne chinoise", "Lanterna cinese", "Китайский фонарь", "Chinesische Laterne", "Farolillo chino", "Lanterna chinesa"}},
    {FURNITURE_ID::DECO, "d6", {"전화기", "電話機", "电话", "電話", "Telephone", "Téléphone", "Telefono", "Телефон", "Telefon", "Teléfono", "Telefone"}},
    {FURNITURE_ID::DECO, "d7", {"사탕바구니", "キャンディかご", "糖果篮", "糖果籃", "Candy basket", "Panier de bonbons", "Cesto di caramelle", "Корзина конфет", "Bonbonkorb", "Cesta de caramelos", "Cesta de doces"}},
    {FURNITURE_ID::DECO, "d8", {"야구세트", "野球セット", "棒球套装", "棒球套裝", "Baseball set", "Kit de baseball", "Set da baseball", "Бейсбольный набор", "Baseball-Set", "Equipo de béisbol", "Kit de beisebol"}},
    {FURNITURE_ID::DECO, "d9", {"석상", "石像", "石像", "石像", "sculpture", "Sculpture", "Scultura", "Скульптура", "Skulptur", "Escultura", "Escultura"}},
    {FURNITURE_ID::DECO, "d10", {"보물상자", "宝箱", "宝箱", "寶箱", "Treasure chest", "Coffre au trésor", "Forziere", "Сундук с сокровищами", "Schatztruhe", "Cofre del tesoro", "Baú do tesouro"}},
    {FURNITURE_ID::DECO, "d11", {"새장", "鳥かご", "鸟笼", "鳥籠", "Birdcage", "Cage à oiseau", "Gabbia per uccelli", "Птичья клетка", "Vogelkäfig", "Jaula de pájaro", "Gaiola"}},
    {FURNITURE_ID::DECO, "d12", {"호박등", "カボチャのランプ", "南瓜灯", "南瓜燈", "Pumpkin lamp", "Lampe citrouille", "Lampada zucca", "Фонарь из тыквы", "Kürbislaterne", "Lámpara de calabaza", "Lanterna de abóbora"}},
    {FURNITURE_ID::DECO, "d13", {"꼬마 공룡", "ちび恐竜", "小恐龙", "小恐龍", "Little Dinosaur", "Petit dinosaure", "Piccolo dinosauro", "Динозаврик", "Kleiner Dino", "Pequeño dinosaurio", "Pequeno dinossauro"}},
    {FURNITURE_ID::DECO, "d14", {"마법 수정구슬", "魔法の水晶玉", "魔法水晶球", "魔法水晶球", "Magic Ball", "Boule de cristal", "Sfera magica", "Магический шар", "Zauberkugel", "Bola mágica", "Bola de cristal"}},
    {FURNITURE_ID::DECO, "d15", {"탐사 로봇", "探査ロボット", "探测机器人", "探測機器人", "Exploration Robot", "Robot explorateur", "Robot esploratore", "Робот-исследователь", "Erkundungsroboter", "Robot explorador", "Robô explorador"}},
    {FURNITURE_ID::DECO, "d16", {"돌고래 튜브", "イルカの浮き輪", "海豚泳圈", "海豚泳圈", "Dolphin tube", "Bouée dauphin", "Delfino gonfiabile", "Надувной дельфин", "Schwimmdelfin", "Flotador de delfín", "Boia de golfinho"}},
    {FURNITURE_ID::DECO, "d17", {"인형뽑기", "クレーンゲーム", "抓娃娃机", "夾娃娃機", "Doll machine", "Machine à pince", "Pesca peluche", "Автомат с игрушками", "Greifautomat", "Máquina de peluches", "Máquina de pelúcias"}},
    {FURNITURE_ID::DECO, "d18", {"스노우볼 장식", "スノードーム", "雪花球", "雪花球", "Snow globe", "Boule à neige", "Palla di neve", "Снежный шар", "Schneekugel", "Bola de nieve", "Globo de neve"}},
    {FURNITURE_ID::DECO, "d19", {"우물", "井戸", "水井", "水井", "Well", "Puits", "Pozzo", "Колодец", "Brunnen", "Pozo", "Poço"}},
    {FURNITURE_ID::DECO, "d20", {"워터 슬라이드", "ウォータースライダー", "水滑梯", "滑水道", "Waterslide", "Toboggan aquatique", "Acquascivolo", "Водная горка", "Wasserrutsche", "Tobogán acuático", "Toboágua"}},
    {FURNITURE_ID::DECO, "d21", {"청자", "青磁", "青瓷", "青瓷", "Celadon", "Céladon", "Celadon", "Селадон", "Seladon", "Celadón", "Celadon"}},
    // clang-format on
};

// In the order of FURNITURE_ID.
constexpr NameRow furnitureKinds[] = {
    {"벽", "壁", "墙壁", "牆壁", "Wall", "Mur", "Muro", "Стена", "Wand", "Pared", "Parede"},
    {"바닥", "床", "地板", "地板", "Floor", "Sol", "Pavimento", "Пол", "Boden", "Piso", "Piso"},
    {"진열장", "棚", "展柜", "展櫃", "Shelf", "Vitrine", "Vetrina", "Витрина", "Vitrine", "Vitrina",
     "Vitrine"},
    {"침대", "ベッド", "床", "床", "Bed", "Lit", "Letto", "Кровать", "Bett", "Cama", "Cama"},
    {"장식", "飾り", "装饰", "裝飾", "Decor", "Déco", "Decoro", "Декор", "Deko", "Adorno", "Enfeite"},
};

}

// Searches the table from the top, since a text key can't serve as an index. Both the kind and the
// key have to match, so the caller must know the kind as well: the key "b3" with the kind FLOOR
// finds nothing, even though a bed has that key. The key is only read during the call and no view
// of it is kept, so a caller may pass a temporary string. The decoration "d1" is the entry for
// "none" and has texts of its own, such as "N/A" in English, so it counts as found.
std::string LanguageMgr::getFurnitureName(FURNITURE_ID furnitureType, std::string_view furnitureID) const
{
    // Rows are taken by reference, which avoids copying a key and eleven texts at each step. The
    // kind is tested first, so keys are compared only within the right group. For the kind BED and
    // the key "b3", the 65 walls, floors and shelves fail on the kind, "b1" and "b2" fail on the
    // key, and the 68th row matches; its English text is "Iron bed". The longest search, for "d21"
    // or for an unknown piece, passes all 109 rows. That is little for a label, but a caller who
    // needs many names in each frame would do better to keep them.
    for (const FurnitureName& row : furnitureNames)
        if (row.kind == furnitureType && row.key == furnitureID) return pick(row.names);
    // Reached when no row has both the kind and the key, for example for a piece that only another
    // player's newer game knows, or for a key with a different spelling. An empty name keeps the
    // promise of the class that any identifier may be asked for, so callers need no check
    // beforehand, but they have to cope with a label without text. Falling out of the loop without
    // this return would be undefined behaviour, as the function has to return a string.
    return "";
}

// Gives the word for the whole group, such as "Shelf", and not the name of a piece in it, such as
// "Glass showcase". It reads only the table of kinds, so it works without a key and also for a
// kind that has no pieces in the other table. The reverse holds too: pieces can be named while
// their kind has no row here, so a new kind isn't complete until both tables know it.
std::string LanguageMgr::getFurnitureTypeName(FURNITURE_ID furnitureType) const
{
    // The kind's number is the row, counted from 0: a kind with the number 3 gets the fourth row,
    // "Bed" in English. The table therefore has to follow the enumeration exactly, and a kind
    // inserted in the middle of one has to be inserted at the same place in the other, or the
    // kinds after it take over each other's names. As with the emoticons, the number isn't checked
    // here and the table is passed whole, so that no subscript is applied to an identifier that
    // may have no row.
    return nameAt("kind of furniture", furnitureKinds, number(furnitureType));
}
