/*
 * Builds the texts a player shares: a general advertisement and a boast about a result. The
 * advertisement is returned as it stands in its table. For the boast, the mode selected in the hub
 * picks a sentence, the ranking picks a rank title, and both the title and the score are put into
 * the marks '@' and '*' of that sentence. The tables are constant, so the result depends on the
 * arguments, the selected mode and the language.
 */
#include "game/core/GameData.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/clock_text.h"

namespace {

// Each of the texts begins with a line break, so one that is appended to another message starts on
// its own line. They hold no marks to fill in.
constexpr NameRow promotion = {
    "\n단순중독 게임, Vantrel 등장! 여러분도 정상을 향해 도전해 보세요!",
    "\n単純中毒ゲーム。「Vantrel」皆さんも頂上を目指して挑戦しましょう！",
    "\n简单并令人中毒性游戏，Vantrel上市了！大家也向着巅峰挑战吧！",
    "\n簡單並令人中毒性遊戲，Vantrel上市了！大家也向著巔峰挑戰吧！",
    "\nIntroducing you to the simple yet addictive game: Vantrel! Climb up an endless series of stairs to "
    "the top!",
    "\nDécouvrez ce nouveau jeu, simple mais addictif : Vantrel ! Monter une infinité d'escaliers jusqu'au "
    "sommet!",
    "\nTi introduciamo al semplice gioco che crea dipendenza: Vantrel! Sali su una serie infinita di scale "
    "fino alla cima!",
    "\nПредставляем вашему вниманию простую, но увлекательнейшею игру: Vantrel! Взберитесь по бесконечной "
    "череде лестниц на вершину!",
    "\nEinführung in ein einfaches aber aufregendes Spiel: Vantrel! Erklimme eine endlose Treppe!",
    "\nLes presentamos un juego simple pero adictivo: ¡Vantrel! ¡Sube por una serie de interminables "
    "escaleras hasta llegar la cima!",
    "\nApresentamos-lhe um simples e viciante jogo: Vantrel! Suba uma série interminável de escadas até o "
    "topo!"};

// '@' stands for the rank, '*' for the score.
constexpr NameRow infinite = {"[Vantrel] 내가 무한 모드에서 *점을 달성해 @ 되었어!",
                              "私は「Vantrel」で*点を出して@になった！",
                              "我在Vantrel达到*点，成为@了！",
                              "我在Vantrel達到*點，成為@了！",
                              "I've been called @, having achieved *points in Vantrel!",
                              "On m'appelle @ car j'ai atteint *points dans Vantrel!",
                              "Mi hanno chiamato @, avendo raggiunto *punti in Vantrel!",
                              "Меня прозвали @ за получение *очков в Vantrel!",
                              "Ich bin @ worden, da ich *Punkte bei Vantrel erreicht habe!",
                              "¡Alcancé el rango @ después de lograr * puntos en las Vantrel!",
                              "[VANTREL] Atingi * pontos no Modo Infinito e me tornei @!"};

// Here '*' is filled with the text raceTimeText makes of the score, not with the bare number. That
// is why the Korean sentence has no word for points after the mark, while the one in infinite
// does.
constexpr NameRow timeAttack = {"[Vantrel] 내가 200타임 모드에서 *을 달성해 @ 되었어!",
                                "[200TimeMode]私は「Vantrel」で*を出して@になった！",
                                "[200TimeMode]我在Vantrel达到*，成为@了！",
                                "[200TimeMode]我在Vantrel達到*，成為@了！",
                                "[200TimeMode]I've been called @, having achieved * in Vantrel!",
                                "[200TimeMode]On m'appelle @ car j'ai atteint * dans Vantrel!",
                                "[200TimeMode]Mi hanno chiamato @, avendo raggiunto * in Vantrel!",
                                "[200TimeMode]Меня прозвали @ за получение * в Vantrel!",
                                "[200TimeMode]Ich bin @ worden, da ich * bei Vantrel erreicht habe!",
                                "¡Alcancé el rango @ después de lograr * puntos en las Vantrel!",
                                "[VANTREL] Atingi * pontos no Modo 200 Degraus e me tornei @!"};

// Filled with the plain score, like infinite. The Portuguese sentence has no '@', so the rank does
// not show in it; a sentence may leave out a mark it has no use for.
constexpr NameRow wave = {"[Vantrel] 내가 파도 모드에서 *을 달성해 @ 되었어!",
                          "[Vantrel]私は「波モード」で*点を出して@になった！",
                          "[Vantrel]我在波模式达到*点，成为@了！",
                          "[Vantrel]我在波模式達到*點，成為@了！",
                          "[VANTREL] I've been called @, having achieved * points in Wave Mode!",
                          "[VANTREL] On m'appelle @ car j'ai atteint * points dans Wave Mode!",
                          "[VANTREL] Mi hanno chiamato @, avendo raggiunto * punti in Wave Mode!",
                          "[VANTREL] Меня прозвали @ за получение * очков в волна режим!",
                          "[VANTREL] Ich bin @ worden, da ich * Punkte bei Wellen modus erreicht habe!",
                          "[VANTREL] ¡Alcancé el rango @ después de lograr * puntos en las modo de Onda!",
                          "[VANTREL] Atingi * pontos no Modo Onda!"};

// None of these sentences has an '@', so the ranking passed to GetFaceBookMessage does not affect
// the message in this mode. The score alone is filled in.
constexpr NameRow thief = {"[Vantrel] 내가 도둑잡기 모드에서 *STAGE를 클리어했어!",
                           "[Vantrel]私は「泥棒キャッチ」で*点を達成した！",
                           "[Vantrel]*点，贼喊捉贼模式!",
                           "[Vantrel]*點，賊喊捉賊模式!",
                           "[VANTREL] I achieved * points in Stop Thief Mode!",
                           "[VANTREL] Atteint * points dans Arrêtez Voleur Mode!",
                           "[VANTREL] Raggiunto * punti in Smettere ladro Modalità!",
                           "[VANTREL] получение * очков в Держи вора режим!",
                           "[VANTREL] Ich * Punkte bei Haltet den Dieb modus erreicht habe!",
                           "[VANTREL] Lograr * puntos en las modo de Detener Ladrón!",
                           "[VANTREL] Atingi * pontos no Modo Pega Ladrão!"};

// Like thief, this row names no rank and takes just the score.
constexpr NameRow megavolt = {"[Vantrel] 내가 백만볼트 모드에서 *점을 달성했어!",
                              "[Vantrel]私は「100万ボルト」で*点を達成した！",
                              "[Vantrel]*点，一百万伏特模式!",
                              "[Vantrel]*點，一百萬伏特模式!",
                              "[VANTREL] I achieved * points in Mega Volt Mode!",
                              "[VANTREL] Atteint * points dans Mega Volt Mode!",
                              "[VANTREL] Raggiunto * punti in Mega Volt Modalità!",
                              "[VANTREL] получение * очков в Мега Вольт Modalità!",
                              "[VANTREL] Ich * Punkte bei Mega Volt Modus erreicht habe!",
                              "[VANTREL] Lograr * puntos en las modo de Mega Volt!",
                              "[VANTREL] Atingi * pontos no Modo Mega Volt!"};

// Ordered from the lowest title to the highest, with the ranking as the index: 0 is "Bud", 16 is
// "God". The texts are fragments shaped to fit around '@' and do not work as titles on their own.
// Korean ones carry the subject particle, and German ones bring the participle that "Ich bin @
// worden" needs: row 9 yields "Ich bin zum Meister ernannt worden". Change a sentence around its
// '@' and this column has to be checked with it.
constexpr NameRow ranks[] = {
    {"새싹이", "ヒヨコ", "嫩苗", "嫩苗", "Bud", "petit bourgeon", "Compagno", "Приятель",
     "zum blutigen Anfänger ernannt", "de capullo", "Parça"},
    {"풋내기가", "ド素人", "菜鸟", "菜鳥", "Rookie", "Débutant", "Principiante", "Новобранец",
     "zum Anfänger ernannt", "de principiante", "Novato"},
    {"초심자가", "初心者", "新手", "新手", "Novice", "Novice", "Novizio", "Новичок", "zum Neuling ernannt",
     "de novicio", "Novato"},
    {"하수가", "下段者", "下手", "下手", "Inexperienced", "Inexpérimenté", "Inesperto", "Неопытный",
     "unerfahren genannt", "de inexperto", "Inexperiente"},
    {"중수가", "中段者", "中游", "中游", "Experienced", "Expérimenté", "Competente", "Опытный",
     "erfahren genannt", "de experto", "Experiente"},
    {"고수가", "高段者", "高手", "高手", "Intermediate", "Intermédiaire", "Intermedio", "Спец средней руки",
     "zum fortgeschrittenen Anfänger ernannt", "intermedio", "Intermediário"},
    {"숙련가가", "熟練者", "熟练者", "熟練者", "Advanced", "Avancé", "Avanzato", "Продвинутый",
     "zum Fortgeschrittenen ernannt", "de avanzado", "Avançado"},
    {"전문가가", "専門家", "专家", "專家", "Expert", "Expert", "Esperto", "Эксперт", "zum Experten ernannt",
     "de experto", "Expert"},
    {"명인이", "名人", "名匠", "名匠", "Veteran", "Vétéran", "Veterano", "Ветеран", "zum Veteran ernannt",
     "de experto veterano", "Veterano"},
    {"거장이", "巨匠", "巨匠", "巨匠", "Master", "Maître", "Maestro", "Мастер", "zum Meister ernannt",
     "de maestro", "Mestre"},
    {"일류가", "一流", "一流", "一流", "First-rate", "Première classe", "Prima-classe", "Первоклассный",
     "erstklassig genannt", "de primera clase", "Primeira Classe"},
    {"초일류가", "超一流", "超一流", "超一流", "Superior", "Supérieur", "Superiore", "Отличный",
     "überragend genannt", "Superior", "Superior"},
    {"달인이", "達人", "达人", "達人", "Virtuoso", "Virtuose", "Virtuoso", "Виртуоз", "virtuos genannt",
     "de virtuoso", "Virtuoso"},
    {"세계최고가", "世界最高", "世界第一", "世界第一", "World-class", "Première classe", "Classe mondiale",
     "Спец мирового уровня", "zur Weltklasse gehörend ernannt", "de clase mundial", "Nível Mundial"},
    {"선각자가", "先駆者", "未卜先知", "未卜先知", "Pioneer", "Pionnier", "Pioniere", "Пионер",
     "zum Pionier ernannt", "de pionero", "Pioneiro"},
    {"초인이", "超人", "超凡脱俗", "超凡脫俗", "Superman", "Superman", "Superuomo", "Супермен",
     "zum Superman ernannt", "súper hombre", "Super-homem"},
    {"신이", "神", "登峰造极", "登峰造極", "God", "Dieu", "Dio", "Бог", "zum Gott ernannt", "de Dios",
     "Deus"},
};

}

// The caller gets a string of its own, not a view into the table.
std::string LanguageMgr::GetShareMessage() const { return std::string(pick(promotion)); }

// Expects nRanking as an index into ranks, counted from 0, and score as the raw result of the mode
// that is selected at the time of the call.
std::string LanguageMgr::GetFaceBookMessage(int nRanking, int score) const
{
    // The mode is read now and not passed in. If the selection changes between the end of a game
    // and this call, the score lands in another mode's sentence. A mode not named in the chain
    // below gets the infinite sentence.
    const MODE_ID mode = hub().SelectMode;
    const NameRow& row = mode == MODE_ID::TIME_ATTACK ? timeAttack
                         : mode == MODE_ID::WAVE      ? wave
                         : mode == MODE_ID::THIEF     ? thief
                         : mode == MODE_ID::MEGAVOLT  ? megavolt
                                                      : infinite;
    // Keeps the index inside the table: -1 becomes 0 and 40 becomes 16, the last row. The clamp
    // has to come before the conversion to std::size_t, where -1 would turn into a huge index. The
    // explicit <int> is needed because the bounds have different types, int and std::size_t, from
    // which no common type can be deduced.
    const std::size_t rank = std::clamp<int>(nRanking, 0, std::size(ranks) - 1);
    return replaced(replaced(pick(row), '@', pick(ranks[rank])), '*',
                    mode == MODE_ID::TIME_ATTACK ? raceTimeText(score) : std::to_string(score));
}
