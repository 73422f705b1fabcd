/*
 * Gives the display name of an emoticon in the player's language. The names sit in one constant
 * table, a row per emoticon and a column per language, and the emoticon's number is its row, so no
 * identifier is written next to the texts. The lookup only turns the identifier into that number
 * and hands it to nameAt together with the table. A compile-time check ties the number of rows to
 * the enumeration. Nothing here changes at run time, so the result depends only on the identifier
 * and on the language chosen elsewhere.
 */
#include "game/localisation/LanguageMgr.h"

namespace {

// The row's position is the emoticon's number, counted from 0: row 0 is the "none" entry and row 7
// is "Boxer Punch". Inserting, deleting or sorting rows in the middle would give each later
// emoticon the name of another, so a new row goes where its enumerator stands. The eleven columns
// are Korean, Japanese, simplified Chinese, traditional Chinese, English, French, Italian,
// Russian, German, Spanish and Portuguese. A text is known by its place alone, so a language
// without a name needs an empty string to keep the later ones in their columns, as in the last six
// rows.
constexpr NameRow emoticonNames[] = {
    // clang-format off
    {"없음", "無し", "无", "無", "N/A", "N/A", "n.d.", "Не исп.", "N/A", "N/C", "N/A"},
    {"웃음", "スマイル", "微笑", "微笑", "Smile", "sourire", "Sorriso", "улыбка", "Lächeln", "Sonreír", "Sorrir"},
    {"울음", "泣き顔", "哭泣", "哭泣", "Sad", "Triste", "Triste", "Грусть", "Traurig", "Triste", "Triste"},
    {"화남", "怒り", "生气", "生氣", "Angry", "Fâché", "Arrabbiato", "Злость", "Wütend", "Enfadado", "Zangado"},
    {"메롱", "あっかんべー", "吐舌头", "吐舌頭", "Tease", "Grimace", "Linguaccia", "Дразнилка", "Ätsch", "Burla", "Careta"},
    {"비지니스맨 분노", "ビジネスマンの怒り", "商人发怒", "商人發怒", "Businessman Angry", "Homme d'affaires furieux", "Uomo d'affari furioso", "Бизнесмен в ярости", "Wütender Geschäftsmann", "Empresario furioso", "Empresário furioso"},
    {"고고 래퍼", "ゴーゴーラッパー", "加油说唱歌手", "加油饒舌歌手", "Go Go Rapper", "Allez, rappeur", "Vai, rapper", "Вперёд, рэпер", "Los, Rapper", "Vamos, rapero", "Vai, rapper"},
    {"복서 펀치", "ボクサーパンチ", "拳击手出拳", "拳擊手出拳", "Boxer Punch", "Coup du boxeur", "Pugno del pugile", "Удар боксёра", "Boxerschlag", "Puñetazo del boxeador", "Soco do boxeador"},
    {"바니걸 키스", "バニーガールのキス", "兔女郎飞吻", "兔女郎飛吻", "Bunny Girl Kiss", "Bisou de la lapine", "Bacio della coniglietta", "Поцелуй зайки", "Kuss vom Häschen", "Beso de la conejita", "Beijo da coelhinha"},
    {"보디빌더 몸매자랑", "ボディビルダーの自慢", "健美先生秀肌肉", "健美先生秀肌肉", "Bodybuilder Boast", "Culturiste frimeur", "Culturista vanitoso", "Культурист хвастает", "Bodybuilder protzt", "Culturista presumido", "Fisiculturista exibido"},
    {}, // stands for an emoticon of a newer version
    {"절레절레", "ダメダメ", "摇头", "搖頭", "No No", "Non non", "No no", "Нет-нет", "Nein, nein", "No, no", "Não, não"},
    {"발레리나 눈물", "バレリーナの涙", "芭蕾舞者的眼泪", "芭蕾舞者的眼淚", "Ballerina Tears", "Larmes de ballerine", "Lacrime della ballerina", "Слёзы балерины", "Tränen der Ballerina", "Lágrimas de bailarina", "Lágrimas da bailarina"},
    {"자랑하는 억만장자", "億万長者の自慢", "富翁炫富", "富翁炫富", "Millionaire Boast", "Millionnaire frimeur", "Milionario vanitoso", "Миллионер хвастает", "Millionär protzt", "Millonario presumido", "Milionário exibido"},
    {"치어리더 인사", "チアリーダーの挨拶", "啦啦队员问好", "啦啦隊員問好", "Cheerleader Hello", "Salut de la pom-pom girl", "Saluto della cheerleader", "Привет от чирлидерши", "Cheerleader grüßt", "Saludo de la animadora", "Olá da líder de torcida"},
    {"드라큘라 한숨", "ドラキュラのため息", "德古拉叹气", "德古拉嘆氣", "Dracula Sigh", "Soupir de Dracula", "Sospiro di Dracula", "Вздох Дракулы", "Dracula seufzt", "Suspiro de Drácula", "Suspiro do Drácula"},
    {"녹아내린 눈사람", "溶けた雪だるま", "融化的雪人", "融化的雪人", "Little Snowman melt", "Bonhomme de neige fondu", "Pupazzo di neve sciolto", "Снеговик тает", "Schneemann schmilzt", "Muñeco de nieve derretido", "Boneco de neve derretido"},
    {"비지니스맨 잠", "居眠りビジネスマン", "商人打瞌睡", "商人打瞌睡", "Businessman Sleep", "Homme d'affaires endormi", "Uomo d'affari assonnato", "Бизнесмен спит", "Geschäftsmann schläft", "Empresario dormido", "Empresário dormindo"},
    {"좀비와 파리", "ゾンビとハエ", "僵尸和苍蝇", "殭屍和蒼蠅", "Zombie and Fly", "Zombie et mouche", "Zombi e mosca", "Зомби и муха", "Zombie und Fliege", "Zombi y mosca", "Zumbi e mosca"},
    {"석양속 비지니스맨", "夕日のビジネスマン", "夕阳下的商人", "夕陽下的商人", "Businessman sunset", "Homme d'affaires au couchant", "Uomo d'affari al tramonto", "Бизнесмен на закате", "Geschäftsmann im Abendrot", "Empresario al atardecer", "Empresário ao pôr do sol"},
    {"복서 눈빛", "ボクサーの眼光", "拳击手的眼神", "拳擊手的眼神", "Boxer eyes", "Regard du boxeur", "Sguardo del pugile", "Взгляд боксёра", "Blick des Boxers", "Mirada del boxeador", "Olhar do boxeador"},
    {"짜증난 말괄량이", "イライラおてんば", "烦躁的假小子", "煩躁的野丫頭", "hoyden angry", "Garçon manqué agacé", "Maschiaccio irritato", "Сорванец злится", "Genervter Wildfang", "Traviesa enfadada", "Moleca irritada"},
    {"바니걸 놀람", "驚くバニーガール", "兔女郎吃惊", "兔女郎吃驚", "Bunny Girl surprised", "Lapine surprise", "Coniglietta sorpresa", "Зайка удивлена", "Überraschtes Häschen", "Conejita sorprendida", "Coelhinha surpresa"},
    {"마술사 함정카드", "マジシャンの罠カード", "魔术师的陷阱卡", "魔術師的陷阱卡", "Magician Trap Card", "Carte piège du magicien", "Carta trappola del mago", "Карта-ловушка мага", "Fallenkarte des Zauberers", "Carta trampa del mago", "Carta armadilha do mágico"},
    {"훌라댄서 웃음", "フラダンサーの笑顔", "草裙舞者大笑", "草裙舞者大笑", "Hula Dancer Laughs", "Rire de la danseuse hula", "Risata della ballerina hula", "Смех танцовщицы хулы", "Hula-Tänzerin lacht", "Risa de la bailarina de hula", "Risada da dançarina de hula"},
    {"비서눈물", "秘書の涙", "秘书的眼泪", "秘書的眼淚", "Secretary's tears", "Larmes de la secrétaire", "Lacrime della segretaria", "Слёзы секретарши", "Tränen der Sekretärin", "Lágrimas de la secretaria", "Lágrimas da secretária"},
    {"나사 빠진 프랑켄슈타인", "ネジの外れたフランケン", "掉螺丝的科学怪人", "掉螺絲的科學怪人", "Screwless Frankenstein", "Frankenstein dévissé", "Frankenstein svitato", "Франкенштейн без винтика", "Frankenstein ohne Schraube", "Frankenstein sin tornillo", "Frankenstein sem parafuso"},
    {"꼬마악마 웃음", "小悪魔の笑い", "小恶魔坏笑", "小惡魔壞笑", "Little Devil Laughs", "Rire du diablotin", "Risata del diavoletto", "Смех чертёнка", "Teufelchen lacht", "Risa del diablillo", "Risada do diabinho"},
    {"보안관 눈빛", "保安官の眼光", "警长的眼神", "警長的眼神", "Sheriff's eyes", "Regard du shérif", "Sguardo dello sceriffo", "Взгляд шерифа", "Blick des Sheriffs", "Mirada del sheriff", "Olhar do xerife"},
    {"큐피드 삐짐", "すねたキューピッド", "丘比特闹别扭", "邱比特鬧彆扭", "Cupid Sulk", "Cupidon boude", "Cupido imbronciato", "Купидон дуется", "Amor schmollt", "Cupido enfurruñado", "Cupido emburrado"},
    {"곰인형 분노", "テディベアの怒り", "泰迪熊发怒", "泰迪熊發怒", "Teddy bear anger", "Nounours en colère", "Orsacchiotto furioso", "Мишка в ярости", "Wütender Teddy", "Osito furioso", "Ursinho furioso"},
    {"늑대소녀 궁금해", "気になるオオカミ少女", "好奇的狼少女", "好奇的狼少女", "Wolf girl wondering", "Fille-louve curieuse", "Ragazza lupo curiosa", "Любопытная волчица", "Neugieriges Wolfsmädchen", "Chica lobo curiosa", "Menina-lobo curiosa"},
    {"복서의 도발", "ボクサーの挑発", "拳击手的挑衅", "拳擊手的挑釁", "Boxer's provocation", "Provocation du boxeur", "Provocazione del pugile", "Вызов боксёра", "Boxer provoziert", "Provocación del boxeador", "Provocação do boxeador"},
    {"유리인간 바사삭", "砕けたガラス人間", "破碎的玻璃人", "破碎的玻璃人", "Broken glass man", "Homme de verre brisé", "Uomo di vetro in frantumi", "Стеклянный человек разбит", "Zerbrochener Glasmann", "Hombre de cristal roto", "Homem de vidro quebrado"},
    {"검객의 베기", "剣客の一閃", "剑客挥斩", "劍客揮斬", "Swordsman's Slash", "Coup de l'épéiste", "Fendente dello spadaccino", "Удар мечника", "Hieb des Schwertkämpfers", "Tajo del espadachín", "Golpe do espadachim"},
    {"Tavrik닝", "おはTavrik", "Tavrik早安", "Tavrik早安", "Tavrikrning", "Bonjour de Tavrik", "Buongiorno da Tavrik", "Tavrik: доброе утро", "Tavrik sagt Moin", "Buenos días de Tavrik", "Bom dia do Tavrik"},
    {"Tavrik 후비적", "Tavrikホジホジ", "Tavrik挖鼻孔", "Tavrik挖鼻孔", "Tavrik nose digging", "Tavrik se cure le nez", "Tavrik, dita nel naso", "Tavrik ковыряет в носу", "Tavrik popelt", "Tavrik se hurga la nariz", "Tavrik cutuca o nariz"},
    {"Tavrik 좌절", "Tavrikの挫折", "Tavrik沮丧", "Tavrik沮喪", "Tavrik frustrated", "Tavrik dépité", "Tavrik frustrato", "Tavrik в отчаянии", "Tavrik frustriert", "Tavrik frustrado", "Tavrik frustrado"},
    {"아이돌 하트", "アイドルのハート", "偶像比心", "偶像比心", "Teenidol heart", "Cœur de l'idole", "Cuore dell'idol", "Сердечко от айдола", "Herz vom Idol", "Corazón de la ídolo", "Coração da estrela"},
    {"개구쟁이 메롱", "いたずらっ子のべー", "淘气包吐舌头", "淘氣包吐舌頭", "Mischievousboy tongue", "Grimace du garnement", "Linguaccia del monello", "Озорник дразнится", "Lausbub zeigt die Zunge", "Burla del travieso", "Careta do travesso"},
    {"장교 항복", "将校の降参", "军官投降", "軍官投降", "Officer give-up", "L'officier se rend", "L'ufficiale si arrende", "Офицер сдаётся", "Offizier gibt auf", "El oficial se rinde", "O oficial se rende"},
    {"다크복서 변신", "ダークボクサー変身", "黑暗拳击手变身", "黑暗拳擊手變身", "Dark Boxer Change", "Boxeur des ténèbres", "Pugile oscuro", "Тёмный боксёр", "Dunkler Boxer", "Boxeador oscuro", "Boxeador sombrio"},
    {"보안관 공격", "保安官の攻撃", "警长出击", "警長出擊", "Sheriff attack", "Attaque du shérif", "Attacco dello sceriffo", "Атака шерифа", "Sheriff greift an", "Ataque del sheriff", "Ataque do xerife"},
    {"태권소녀 펀치", "テコンドー少女のパンチ", "跆拳道少女出拳", "跆拳道少女出拳", "Taekwondo Punch", "Coup de taekwondo", "Pugno di taekwondo", "Удар тхэквондо", "Taekwondo-Schlag", "Golpe de taekwondo", "Soco de taekwondo"},
    {"테니스선수 승리", "テニス選手の勝利", "网球选手获胜", "網球選手獲勝", "Tennis Player Win", "Victoire du tennisman", "Vittoria del tennista", "Победа теннисиста", "Sieg des Tennisspielers", "Victoria del tenista", "Vitória do tenista"},
    {"바니걸 인사", "バニーガールの挨拶", "兔女郎问好", "兔女郎問好", "Bunny girl Hello", "Salut de la lapine", "Saluto della coniglietta", "Привет от зайки", "Häschen grüßt", "Saludo de la conejita", "Olá da coelhinha"},
    {"보디빌더 고백", "ボディビルダーの告白", "健美先生告白", "健美先生告白", "Bodybuilder Heart", "Culturiste amoureux", "Culturista innamorato", "Признание культуриста", "Verliebter Bodybuilder", "Culturista enamorado", "Fisiculturista apaixonado"},
    {"래퍼 놀람", "驚くラッパー", "说唱歌手吃惊", "饒舌歌手吃驚", "Rapper surprise", "Rappeur surpris", "Rapper sorpreso", "Рэпер удивлён", "Überraschter Rapper", "Rapero sorprendido", "Rapper surpreso"},
    {"말괄량이 기대", "おてんばの期待", "假小子的期待", "野丫頭的期待", "Tomboy hope", "Espoir du garçon manqué", "Speranza del maschiaccio", "Сорванец надеется", "Wildfang hofft", "Traviesa ilusionada", "Moleca esperançosa"},
    {"유리인간 눈물", "ガラス人間の涙", "玻璃人的眼泪", "玻璃人的眼淚", "Glass man Tears", "Larmes de l'homme de verre", "Lacrime dell'uomo di vetro", "Слёзы стеклянного человека", "Tränen des Glasmanns", "Lágrimas del hombre de cristal", "Lágrimas do homem de vidro"},
    {"훌라댄서 춤", "フラダンサーの踊り", "草裙舞者跳舞", "草裙舞者跳舞", "Hula dancer dancing", "Danse hula", "Danza hula", "Танец хула", "Hula-Tanz", "Baile hula", "Dança hula"},
    {"아이돌 가수 주스", "アイドルのジュース", "偶像喝果汁", "偶像喝果汁", "Teen idol juice", "Jus de l'idole", "Succo dell'idol", "Сок айдола", "Saft fürs Idol", "Zumo de la ídolo", "Suco da estrela"},
    {"보안관 물총", "保安官の水鉄砲", "警长的水枪", "警長的水槍", "Sheriff water gun", "Pistolet à eau du shérif", "Pistola ad acqua dello sceriffo", "Водяной пистолет шерифа", "Wasserpistole des Sheriffs", "Pistola de agua del sheriff", "Pistola d'água do xerife"},
    {"바니걸 윷놀이", "バニーガールのユンノリ", "兔女郎掷柶", "兔女郎擲柶", "Bunny Girl yut play", "La lapine joue au yut", "La coniglietta gioca a yut", "Зайка играет в ют", "Häschen spielt Yut", "La conejita juega al yut", "A coelhinha joga yut"},
    {"비서 부채", "秘書の扇", "秘书的扇子", "秘書的扇子", "Secretary fan", "Éventail de la secrétaire", "Ventaglio della segretaria", "Веер секретарши", "Fächer der Sekretärin", "Abanico de la secretaria", "Leque da secretária"},
    {"래퍼 사물놀이", "ラッパーのサムルノリ", "说唱歌手四物游戏", "饒舌歌手四物遊戲", "Rapper Samulnori", "Samulnori du rappeur", "Samulnori del rapper", "Самульнори рэпера", "Samulnori des Rappers", "Samulnori del rapero", "Samulnori do rapper"},
    {"단이 어질어질", "", "", "", "Dani dizzy", "", "", "", "", "", ""},
    {"한이 엄지척", "", "", "", "Hani best", "", "", "", "", "", ""},
    {"피니 애교", "", "", "", "Pini lovely", "", "", "", "", "", ""},
    {"단이 부끄", "ダンイプク", "", "", "Dani Shy", "", "", "", "", "", ""},
    {"한이 머쓱", "ハンイ気まずしい", "", "", "Hani Shame", "", "", "", "", "", ""},
    {"피니 울먹", "ピニー涙声", "", "", "Pini Crying", "", "", "", "", "", ""},
    // clang-format on
};
// The array takes its length from its rows, so a forgotten or surplus row would compile without
// this check. The table has 62 rows, numbered 0 to 61, and max therefore has to be 62, one past
// the last emoticon. An enumerator added before max without a row, or a row without an enumerator,
// stops the build here. The empty row 10 counts like the others: dropping it would break this
// check and would also move row 11, "No No", to 10. Only the count is compared, so two swapped
// rows still pass and their order has to be checked by eye.
static_assert(std::ssize(emoticonNames) == number(EMOTICON_ID::max));

}

// Works by position and not by search, so the cost doesn't grow with the table. Emoticon 7 leads
// to the row whose English text is "Boxer Punch", and emoticon 10 leads to the row without texts,
// which keeps that number occupied. The identifier may come from another player's game, so it
// can't be taken for granted that it has a row. The "none" emoticon is different from a missing
// name: row 0 has a text in all columns, for example "N/A" in English, so a caller can't use an
// empty result to recognise it.
std::string LanguageMgr::getEmoticonName(EMOTICON_ID emoticonID) const
{
    // No range check is made before this call: the number goes on as it is, and nameAt receives
    // the whole table with it instead of a row already picked by subscript. Writing
    // emoticonNames[number(emoticonID)] here would read outside the array for a number below 0 or
    // above 61. The language isn't passed either, so this function has no say in which column is
    // used or in what becomes of a blank one.
    return nameAt("emoticon", emoticonNames, number(emoticonID));
}
