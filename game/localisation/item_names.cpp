/*
 * Names the items and the pet experience items, each in a full form and in a form that puts
 * question marks in place of the owner. The full names are arrays read by the number of the id,
 * through nameAt. The masked names are short lists of an id and a row, searched from the front,
 * and an id that isn't in the list falls back to its full name. Nothing here checks what the
 * player has found: the caller decides that by asking for the lock name or the plain one.
 */
#include "game/localisation/LanguageMgr.h"

// A hidden item doesn't tell its owner until the player has found him.

namespace {

// The position of a row is the number of its ITEM_ID, from 0 for the fishing bait to 24 for the
// pizza girl's helmet. Within a row the columns run Korean, Japanese, Simplified Chinese,
// Traditional Chinese, English, French, Italian, Russian, German, Spanish, Portuguese. Both orders
// have to be kept, because neither the item nor the language is written next to its text. A new
// item needs its row at the place of its enum value.
constexpr NameRow itemNames[] = {
    // clang-format off
    {"낚시꾼의 지렁이", "釣り人のミミズ", "垂钓人的蚯蚓", "垂釣者的蚯蚓", "Fishing Bait of the Fisher", "Appât du pêcheur", "Esca da Pesca del Pescatore", "Наживка рыбака", "Angelköder des Fischers", "Cebo del pescador", "Isco para a Pesca do Pescador"},
    {"복서의 황금 글러브", "ゴールデンボクサーのゴールデングローブ", "黄金拳击手的黄金拳击手套", "黃金拳擊手的黃金手套", "Golden Gloves of the Golden Boxer", "Gants d’or du boxeur", "Guantone Dorato del Pugile Dorato", "Золотые перчатки Золотой боксер", "Goldene Handschuhe des Goldener Boxer", "Guantes dorados del Boxeador dorado", "Luvas de Ouro do Pugilista de Ouro"},
    {"아케이드 타워의 조이스틱", "アーケードタワーのジョイスティック", "街机游戏塔的操纵杆", "街機遊戲塔的操縱桿", "Arcade Tower Joystick", "Joystick du tour d'arcade", "Joystick Arcade Torre", "Джойстик аркадной башни", "Arcade-Turm-Joystick", "Joystick de Torre Arcade", "Joystick da Torre da Arcada"},
    {"비지니스맨의 고급시계", "ビジネスマンの高級時計", "商务人士的高级手表", "商務人士的高級手錶", "Businessman's Rolex Watch", "Rolex de businessman", "Orologio Rolex dell'Uomo d'Affari", "Часы Rolex бизнесмена", "Rolex des Geschäftsmanns", "Reloj Rolex de hombre de negocios", "Relógio Rolex do Homem de Negócios"},
    {"프로게이머의 마우스", "プロゲーマーのマウス", "职业玩家的鼠标", "專業玩家的鼠標", "Pro Gamer's Mouse", "Souris de pro gamer", "Mouse della Giocatrice Pro", "Мышь Профессиональный игрок", "Maus einer Pro-Gamer", "Ratón de jugona profesional", "Rato da Jogadora Profissional"},
    {"검객의 피리", "サムライの笛", "剑客的笛子", "劍客的笛子", "Flute of the Sworded Killer", "Flûte du guerrier", "Flauto del Killer Spadaccino", "Флейта убийцы с мечом", "Flöte des Killers mit Schwert", "Flauta del espadachín asesino", "Flauta do Assassino com Espada"},
    {"마녀의 이상한 물약", "魔女の怪しい薬", "魔女的离奇药水", "魔女的奇怪藥水", "Strange Potion of the Witch", "Potion de sorcière", "Strana Pozione della Strega", "Странное Ведьма зелье", "Seltsamer Hexentrank", "Poción de bruja extraña", "Poção Estranha da Bruxa"},
    {"보안관의 리볼버", "保安官のリボルバー", "保安的左轮手枪", "保安官的左輪手槍", "Sheriff's Revolver", "Revolver du shérif", "Revolver dello Sceriffo", "Револьвер шерифа", "Sheriff-Revolver", "Revolver del Sheriff", "Revólver do Xerife"},
    {"축구선수의 축구공", "サッカー選手のサッカーボール", "足球运动员的足球", "足球選手的足球", "Soccer Ball of the Soccer Star", "Ballon du joueur de foot", "Pallone del Calciatore", "Футбольный мяч футболиста", "Fußball des Fußballspielers", "Pelota de fútbol del jugador de fútbol", "Bola do Jogador de Futebol"},
    {"탐험가의 망원경", "冒険家の望遠鏡", "探险家的望远镜", "探險家的望遠鏡", "Explorer's Binoculars", "Lunette d'explorateur", "Binocolo dell'Esploratore", "Бинокль исследователя", "Fernrohr der Entdeckerp", "Prismáticos de exploradora", "Binóculos da Exploradora"},
    {"공주의 유리구두", "お姫様のガラスの靴", "公主的玻璃鞋", "公主的玻璃鞋", "Glass Shoes of the Princess", "Pantoufles de verre de la princesse", "Scarpette di Cristallo della Principessa", "Стеклянные туфли принцессы", "Glasschuh der Prinzessin", "Zapatos de cristal de la princesa", "Sapatos de Vidro da Princesa"},
    {"쿵푸걸의 부채", "カンフーガールの扇子", "功夫女郎的扇子", "功夫少女的扇子", "Kung Fu Girl Fan", "Eventail de la  Fille Kung fu", "Ventaglio della Ragazza Kung Fu", "Веер мастера Кунгфуистка", "Fächer einer Kung-Fu-Girl", "Fan de chica Kung Fu", "Fã das Garota do Kung fu"},
    {"좀비의 썩은이빨", "ゾンビの腐り落ちた歯", "僵尸的烂牙", "僵屍的混合牙齒", "Decayed Zombie Teeth", "Dent gâtée de zombie", "Denti Putrefatti dello Zombie", "Гниющий зуб зомби", "Vermoderte Zombie zähne", "Diente caído de zombi", "Dentes de Zumbi Estragados"},
    {"발레리나의 티아라", "バレリーナのティアラ", "芭蕾舞女者的头冠", "芭蕾女舞者的王冠", "Ballerina's Tiara", "Tiare de ballerine", "Tiara della Ballerina", "Диадема Балерина", "Tiara der Ballerina", "Tiara de bailarina", "Tiara da bailarina"},
    {"주술사의 저주인형", "呪術師の呪い人形", "巫师的诅咒娃娃", "巫師的詛咒娃娃", "Shaman's Voodoo Doll", "Poupée vaudou du chamane", "Bambola Voodoo della Sciamana", "Шаманская кукла вуду", "Voodoopuppe der Schamanin", "Muñeca de vudú chamánica", "Boneca de Vudu da Xamã"},
    {"드라큘라의 혈액 주스", "ドラキュラのブラッドジュース", "德古拉的血液果汁", "吸血鬼德古拉的鮮血果汁", "Dracula's Blood Juice", "Boisson au sang du Dracula", "Succo di Sangue del Dracula", "Кровавый сок Дракула", "Dracula blutsaft", "Zumo sangriento del Drácula", "Suco de Sangue do Drácula"},
    {"우주인의 애완견", "宇宙人のペット", "太空人的宠物狗", "太空人的寵物犬", "Astronaut's Pet", "Animal de compagnie de l'astronaute", "Cucciolo dell'Astronauta", "Космонавт зверюшка", "Haustier des Astronaut", "Mascota del Astronauta", "Animal de Estimação Astronauta"},
    {"특수부대원의 위장크림", "特殊部隊の偽装クリーム", "特种部队成员的伪装霜", "特種部隊士兵的偽裝霜", "Special Forces Soldier Camo Cream", "Camouflage de Soldat des forces spéciales", "Crema Mimetica dei Soldato delle forze speciali", "Камуфляжная мазь Спецназовец", "Camouflagecreme des Soldat einer Spezialeinheit", "Maquillaje de camuflaje de Soldado de fuerzas", "Creme de Camuflagem do Soldado das Forças"},
    {"해적의 원숭이", "海賊の猿", "海盗的猴子", "海盜的猴子", "Pirate Monkey", "Singe de pirate", "Scimmia del Pirata", "Обезьянка пирата", "Piratenaffe", "Mono pirata", "Macaco Pirata"},
    {"검도 선수의 진검", "剣道選手の真剣", "剑道运动员的真剑", "劍道選手的真劍", "Kendo player's Rapier", "Lame de kendo", "Spada del Lottatore di Kendo", "Рапира мастера Кендо", "Degen des Kendo-Spielers", "Espada de luchador de kendo", "Floreste do lutador de Kendo"},
    {"비밀요원의 분장 도구", "秘密要員の変装道具", "秘密特工的伪装工具", "秘密要員的化妝工具", "Disguise Kit of the Secret Agent", "Kit de déguisement d'agent secret", "Kit di Travestimento dell'Agente Segreto", "Маскировочный набор секретного агента", "Verkleidungsset des Geheimagent", "Kit de disfraz del agente secreto", "Kit de Disfarce do Agente Secreto"},
    {"럭셔리 래퍼의 돈다발", "お洒落ラッパーの札束", "奢华说唱歌手的钱沓子", "奢侈的說唱藝人的一綑錢", "Luxurious Rapper's Stack of Money", "Pile d'argent de Rappeur blingbling", "Mazzetta di Banconote del Rapper lussurioso", "Пачка денег Стильный рэпер", "Geldstapel des Luxus-Rapper", "Montón de dinero del Rapero de lujo", "Pilha de Dinheiro do Rapper luxuoso"},
    {"저글러의 저글링", "ジャグラーのジャグリング", "杂耍者的杂耍", "雜耍者的雜耍", "Juggler's Juggling", "Quilles de jongleur", "Attrezzi del Giocoliere", "Жонглерские принадлежности", "Jonglieren des Jongleurs", "Malabares de malabarista", "Malabarismo do Malabarista"},
    {"스트리트 파이터의 너클", "ストリートファイターのナックル", "快打旋风的指节环", "快打旋風的指關節", "Knuckles of the Street Fighter", "Poing américain du street fighter", "Tirapugni del Guerriero della Strada", "Кастет уличного бойца", "Schlagring der Straßenkämpfer", "Nudillos de luchador callejero", "Nós dos Dedos do Lutador de Rua"},
    {"소녀 피자배달부의 헬멧", "ピザ配達少女のヘルメット", "比萨饼少女派送员的头盔", "宅配披薩少女的安全帽", "Pizza Delivery Girl's Helmet", "Casque de la livreuse de pizzas", "Caschetto della Ragazza delle Consegne delle Pizze", "Шлем разносчицы пиццы", "Helm der Pizzalieferantin", "Casco de repartidora de pizzas", "Capacete da Entregadora de Pizzas"},
    // clang-format on
};
// Stops the build when a row is added or lost without this number being changed too. It can't
// notice two rows that have changed places, so the order still has to be compared with the enum by
// hand.
static_assert(std::size(itemNames) == 25);

constexpr std::pair<ITEM_ID, NameRow> lockedItemNames[] = {
    // clang-format off
    {ITEM_ID::EARTHWORM, {"?\?\?의 지렁이", "?\?\?のミミズ", "?\?\?的蚯蚓", "?\?\?的蚯蚓", "Fishing Bait of the ?\?\?", "Appât du ?\?\?", "Esca da Pesca del ?\?\?", "Наживка ?\?\?", "Angelköder des ?\?\?", "Cebo del ?\?\?", "Isco para a Pesca do ?\?\?"}},
    {ITEM_ID::GLOVE, {"?\?\?의 황금 글러브", "?\?\?のゴールデングローブ", "?\?\?的黄金拳击手套", "?\?\?的黃金手套", "Golden Gloves of the ?\?\?", "Gants ?\?\?", "Guantone Dorato del ?\?\?", "Золотые перчатки ?\?\?", "Goldene Handschuhe des ?\?\?", "Guantes dorados del ?\?\?", "Luvas de Ouro do ?\?\?"}},
    {ITEM_ID::JOYSTICK, {"?\?\?의 조이스틱", "?\?\?のジョイスティック", "?\?\?的操纵杆", "?\?\?的操縱桿", "?\?\? Joystick", "Joystick du ?\?\?", "Joystick ?\?\?", "Джойстик ?\?\?", "?\?\? Joystick", "Joystick ?\?\?", "Joystick da ?\?\?"}},
    {ITEM_ID::MOUSE, {"?\?\?의 마우스", "?\?\?のマウス", "?\?\?的鼠标", "?\?\?的鼠標", "?\?\?'s Mouse", "Souris de ?\?\?", "Mouse della ?\?\?", "Мышь ?\?\?", "Maus einer ?\?\?", "Ratón de ?\?\?", "Rato da ?\?\?"}},
    {ITEM_ID::SOCCERBALL, {"?\?\?의 축구공", "?\?\?のサッカーボール", "?\?\?的足球", "?\?\?的足球", "Soccer Ball of the ?\?\?", "Ballon du ?\?\?", "Pallone del ?\?\?", "Футбольный мяч ?\?\?", "Fußball des ?\?\?", "Pelota de fútbol del ?\?\?", "Bola do ?\?\?"}},
    {ITEM_ID::JUGGLING, {"?\?\?의 저글링", "?\?\?のジャグリング", "?\?\?的杂耍", "?\?\?的雜耍", "?\?\?'s Juggling", "Quilles de ?\?\?", "Attrezzi del ?\?\?", "?\?\? принадлежности", "Jonglieren des ?\?\?", "Malabares de ?\?\?", "Malabarismo do ?\?\?"}},
    {ITEM_ID::KNUCKLE, {"?\?\?의 너클", "?\?\?のナックル", "?\?\?的指节环", "?\?\?的指關節", "Knuckles of the ?\?\?", "Poing américain du ?\?\?", "Tirapugni del ?\?\?", "Кастет ?\?\?", "Schlagring der ?\?\?", "Nudillos de ?\?\?", "Nós dos Dedos do ?\?\?"}},
    {ITEM_ID::HELMET, {"?\?\?의 헬멧", "?\?\?のヘルメット", "?\?\?的头盔", "?\?\?的安全帽", "?\?\?'s Helmet", "Casque de la ?\?\?", "Caschetto della ?\?\?", "Шлем ?\?\?", "Helm der ?\?\?", "Casco de ?\?\?", "Capacete da ?\?\?"}},
    // clang-format on
};

// Read by the number of the PET_EXP_ITEM_ID, from 0 for the signed baseball to 9 for the wolf
// girl's mask, with the same column order as itemNames. The Korean texts join owner and object
// into one phrase, while the other languages list them with a comma between, so a new row should
// follow both patterns.
constexpr NameRow petExpItemNames[] = {
    // clang-format off
    {"포수의 싸인볼", "捕手, 野球のボール", "捕手, 棒球球", "捕手, 棒球球", "Catcher, Baseballs", "Receveur, Balle de baseball", "Ricevitore, Palla da baseball", "Кэтчер, Бейсбольный мяч", "Catcher, Baseball", "Receptor, Pelota de béisbol", "Receptor, Bola de beisebol"},
    {"플로리스트의 꽃다발", "フローリスト, ブーケ", "花卉研究者, 花束", "花卉研究者, 花束", "Florist, Bouquet", "Art floral, Bouquet", "Fiorista, Mazzo di fiori", "Флористика, Букет", "Florist, Blumenstrauß", "Diseño floral, Ramillete", "Florística, buquê"},
    {"원시인의 공룡알", "原始人, 恐竜の卵", "原始人, 恐龙蛋", "洞穴人, 恐龍蛋", "Caveman, Dinosaur egg", "Homme des cavernes, Oeuf de dinosaure", "Cavernicolo, Uovo di dinosauro", "Пещерный человек, Динозавр яйцо", "Höhlenmensch, Dinosaurier-Ei", "Cavernícola, Huevo de dinosaurio", "Homem das cavernas, Ovo de dinossauro"},
    {"산타클로스의 썰매", "サンタクロース, そり", "圣诞老人, 雪橇", "聖誕老人, 雪橇", "Santa Claus, Sled", "Père Noël, Traîneau", "Babbo natale, Slitta", "Санта-Клаус, Сани", "Weihnachtsmann, Schlitten", "Santa Claus, Trineo", "Papai Noel, Trenó"},
    {"요정의 생명나무", "妖精, 生命の樹", "精灵, 生命之树", "精靈, 生命之樹", "Fairy, Tree of life", "Fée, Arbre de vie", "Fata, L'albero della vita", "Фея, Древо жизни", "Fee, Baum des Lebens", "Hada, Árbol de la vida", "Fada, Árvore da Vida"},
    {"조련사의 팔 보호대", "調教師, アームガード", "驯兽师, 护臂", "訓獸師, 護臂", "Trainer, Arm guards", "Enseignant, Garde-bras", "Allenatore, Guardie del braccio", "Тренер, Arm охранники", "Trainer, Armschützer", "Entrenador, Protectores de brazo", "Treinador, Guarda-braços"},
    {"간호사의 반창고", "看護師, バンドエイド", "护士, 邦迪", "護士, 邦迪", "Nurse, Band-Aid", "Infirmière, Pansement", "Infermiera, Cerotto", "Медсестра, Лейкопластырь", "Krankenschwester, Pflaster", "Enfermera, Tirita", "Enfermeira, Curativo"},
    {"사냥꾼의 만능칼", "狩人, アーミーナイフ", "猎人, 瑞士军刀", "獵人, 瑞士軍刀", "Hunter, Swiss Army knife", "Chasseur, Couteau suisse", "Cacciatore, Coltellino svizzero", "Охотник, Швейцарский армейский нож", "Jäger, Schweizer Taschenmesser", "Cazador, Navaja suiza", "Caçador, Canivete suíço"},
    {"마술사의 신비한 모자", "魔術師, ファンタスティックハット", "魔术师, 神奇的帽子", "魔術師, 神奇的帽子", "Magician, Fantastic Hat", "Magicienne, Chapeau Fantastique", "Mago, Fantastic Cappello", "Чародейка, Фантастическая Hat", "Magier, Fantastischer Hut", "Mago, Sombrero fantástico", "Mágico, Chapéu fantástico"},
    {"늑대소녀의 가면", "狼少女, 仮面", "狼族少女, 面具", "狼少女, 面具", "Wolf Girl, Mask", "Fille-louve, Masque", "Ragazza lupo, Maschera", "Девочка-волчица, Маска", "Wolfsmädchen, Maske", "Chica lobo, Máscara", "Garota loba, Máscara"},
    // clang-format on
};
// Guards the count of the pet table in the way the check above guards the items. The two tables
// belong to separate enums, so a change in one number doesn't call for a change in the other.
static_assert(std::size(petExpItemNames) == 10);

constexpr std::pair<PET_EXP_ITEM_ID, NameRow> lockedPetExpItemNames[] = {
    // clang-format off
    {PET_EXP_ITEM_ID::BASEBALLS, {"?\?\?의 싸인볼", "?\?\?, 野球のボール", "?\?\?, 棒球球", "?\?\?, 棒球球", "?\?\?, Baseballs", "?\?\?, Balle de baseball", "?\?\?, Palla da baseball", "?\?\?, Бейсбольный мяч", "?\?\?, Baseball", "?\?\?, Pelota de béisbol", "?\?\?, Bola de beisebol"}},
    {PET_EXP_ITEM_ID::BOUQUET, {"?\?\?의 꽃다발", "?\?\?, ブーケ", "?\?\?, 花束", "?\?\?, 花束", "?\?\?, Bouquet", "?\?\?, Bouquet", "?\?\?, Mazzo di fiori", "?\?\?, Букет", "?\?\?, Blumenstrauß", "?\?\?, Ramillete", "?\?\?, buquê"}},
    // clang-format on
};

}

// Gives the name with its owner, whether or not the player has found that owner. It is also the
// fallback of getItemLockName.
std::string LanguageMgr::getItemName(ITEM_ID itemID) const
{
    // The number of the id is passed on as it is, with no range check at this point. It must be
    // the position of the row in itemNames, so the enum and the array have to be changed together.
    return nameAt("item", itemNames, number(itemID));
}

// Meant for an item whose owner is still to be kept secret, but it makes no such test itself. A
// caller that uses it after the owner was found would go on showing the question marks.
std::string LanguageMgr::getItemLockName(ITEM_ID itemID) const
{
    for (const auto& [id, row] : lockedItemNames)
        if (id == itemID) return pick(row);
    // Reached when the id has no masked row. The pirate's monkey, for example, isn't in the list
    // and keeps its full name, owner included. An item added only to itemNames therefore shows its
    // owner even here, until it gets a row in lockedItemNames.
    return getItemName(itemID);
}

// The counterpart of getItemName for the other enum. The ids of the two enums overlap as numbers,
// and the separate parameter types keep a caller from mixing them up.
std::string LanguageMgr::getPetExpItemName(PET_EXP_ITEM_ID petExpItemID) const
{
    // Passes the same "item" label as getItemName, so the table and the number are what set the
    // two calls apart. The number has to match the position in petExpItemNames.
    return nameAt("item", petExpItemNames, number(petExpItemID));
}

// Works like getItemLockName, with its own list and its own fallback. The choice between masked
// and full name again lies with the caller.
std::string LanguageMgr::getPetExpItemLockName(PET_EXP_ITEM_ID petExpItemID) const
{
    // Compares the ids themselves and not their numbers, so renumbering the enum would upset
    // petExpItemNames but not this list.
    for (const auto& [id, row] : lockedPetExpItemNames)
        if (id == petExpItemID) return pick(row);
    // The eight pet experience items without a masked row end here. The hunter's knife, for
    // example, comes back as "Hunter, Swiss Army knife" in English, just as from
    // getPetExpItemName.
    return getPetExpItemName(petExpItemID);
}
