/*
 * Supplies the texts and picture names that several screens share. Full sentences sit in rows of
 * eleven languages, and pick takes one column of such a row. Names needed in Korean and English
 * alone sit in tables of pairs, which are read through choose. The picture getters near the end
 * take the language from their caller instead, apart from two that work without it. The tables are
 * constants inside the methods that use them, and an entry is found by its position, so the order
 * of entries matters as much as their wording. Only the main title getter changes the manager, by
 * setting ShareImageNumber.
 */
#include "game/localisation/LanguageMgr.h"

// Texts that several screens share.

namespace {

// One name in two languages. The tables below fill it by position, so the Korean text has to come
// first in each entry; swapping the two would still compile, as both are plain strings.
struct Pair
{
    const char* korean;
    const char* english;
};

// Shared end of the mode, dungeon, level, skill and rank getters. It takes the tables as a span,
// so tables of different lengths go through the same range check, and it leaves the choice between
// the two languages to text.
std::string choose(std::span<const Pair> pairs, int index)
{
    // The index often comes straight from an enum or a plain int, so both ends are checked before
    // the table is read. std::ssize gives a signed size, which keeps a negative index negative in
    // the comparison. With three entries, 2 gives the last one, while -1 and 3 give an empty
    // string.
    if (index < 0 || index >= std::ssize(pairs)) return "";
    return text(pairs[index].korean, pairs[index].english);
}

}

// First half of the restore dialogue: it states that saved data exists. The question that belongs
// to it comes from getRestoreImportantText, so the two texts should be changed together.
std::string LanguageMgr::getRestorePopup() const
{
    // The columns of a row run Korean, Japanese, Simplified Chinese, Traditional Chinese, English,
    // French, Italian, Russian, German, Spanish, Portuguese. Nothing but its position ties a text
    // to its language, so a column left out in the middle would move the later languages onto the
    // wrong text. The other rows keep the same order.
    static constexpr NameRow row = {"구글 계정에 저장되어 있는 데이터를 확인합니다.",
                                    "グーグルのアカウントに保存されているデータが存在します。",
                                    "存储在您的谷歌帐户的数据存在。",
                                    "存儲在您的谷歌帳戶的數據存在。",
                                    "The data stored in your Google account exists.",
                                    "Les données stockées dans votre compte Google existe.",
                                    "I dati memorizzati nel tuo account Google esiste.",
                                    "Данные, сохраненные в вашей учетной записи Google существует.",
                                    "Die Daten in Ihrem Google-Konto gespeichert vorliegt.",
                                    "existen los datos almacenados en su cuenta de Google.",
                                    "Os dados armazenados na sua conta do Google existe."};
    return pick(row);
}

// Kept apart from the statement in getRestorePopup, so that a screen can place or style the
// question on its own.
std::string LanguageMgr::getRestoreImportantText() const
{
    static constexpr NameRow row = {"불러올까요?",
                                    "修復しますか？",
                                    "你想恢复？",
                                    "你想恢復？",
                                    "Would you like to restore?",
                                    "Voulez-vous restaurer?",
                                    "Vuoi ripristinare?",
                                    "Хотите восстановить?",
                                    "Würden Sie wiederherstellen?",
                                    "¿Le gustaría restaurar?",
                                    "Gostaria de restaurar?"};
    return pick(row);
}

std::string LanguageMgr::getExitTitleText() const
{
    // Here the languages run across the lines, three at a time, so count along and not down:
    // English is the fifth text, at the middle of the second line.
    static constexpr NameRow row = {
        "게임을 종료하시겠습니까?", "ゲームを終了しますか？", "确定要结束游戏吗？",
        "確定要離開遊戲嗎？",       "End the game?",          "Finir la partie ?",
        "Finisci il gioco?",        "Завершить игру?",        "Spiel beenden?",
        "¿Finalizar el juego?",     "Terminar o jogo?"};
    return pick(row);
}

// Goes with the question from getExitTitleText and reminds the player to save, since deleting the
// game deletes its data. The Korean text also tells where to load the data again, so it has to be
// changed if that menu path changes.
std::string LanguageMgr::getExitDescriptionText() const
{
    // The French and Italian texts are each written as two literals without a comma, which the
    // compiler joins into one. A comma between the halves would turn them into two columns. The
    // line breaks inside the texts are placed by hand for each language, so a longer wording may
    // need them moved.
    static constexpr NameRow row = {
        "게임 삭제 시 모든 데이터가\n사라지므로 저장을 해주세요.\n(복구할 때는 설정 -> 불러오기)",
        "(ゲームを削除すると全てのデータが消えます。\nセーブしてください)",
        "(删除游戏时，所有数据会消失，\n敬请储存。)",
        "(刪除遊戲將會刪除您所有的遊戲資料。\n請儲存您的遊戲。)",
        "(Deleting the game deletes all your game data.\nPlease save your game.)",
        "(En supprimant la partie, \nvous supprimez toutes les données de la partie. \nSauvegardez votre "
        "partie.)",
        "(Cancellando il gioco si cancellano\n anche tutti i dati del gioco.\n Si prega di salvare il "
        "gioco.)",
        "(В случае удаления игры будут\n удалены также все ваши игровые данные. \nСохраните игру.)",
        "(Beim Löschen des Spiels werden alle \nSpieldaten gelöscht. \nSpeichere dein Spiel.)",
        "(Si eliminas el juego, \nse eliminarán todos tus datos de juego. \nGuarda tu juego).",
        "(A exclusão do jogo apaga todos os seus\ndados de jogo. Favor salvar o jogo.) "};
    return pick(row);
}

// The waiting side of a rematch: this player has asked and the other has yet to answer.
// getResponseRematch has the text for the player who is being asked.
std::string LanguageMgr::getRequestRematch() const
{
    static constexpr NameRow row = {"재대결을 요청중입니다.",
                                    "再戦リクエストが進行中です。",
                                    "再战邀请中",
                                    "再戰邀請中",
                                    "Requesting for rematch.",
                                    "Une demande de nouvelle partie est en cours.",
                                    "Ura richiesta di una nuova partita é in corso.",
                                    "Выполняется запрос реванша.",
                                    "Die Herausforderung zu einer Revanche ist unterwegs.",
                                    "Requesting for rematch.",
                                    "O pedido de uma revanche está em andamento."};
    return pick(row);
}

std::string LanguageMgr::getResponseRematch() const
{
    // The Korean text begins with the ending that follows a player's name, so it reads as a whole
    // sentence only after a name. The other columns are sentences of their own and need nothing in
    // front of them.
    static constexpr NameRow row = {"님이 재대결을 요청했습니다.",
                                    "対戦相手は再戦をリクエストしています。",
                                    "对方已发出再战邀请",
                                    "對方已發出再戰邀請",
                                    "Opponent wants rematch.",
                                    "Votre adversaire souhaite refaire une partie.",
                                    "L'avversario vuole giocare di nuovo.",
                                    "Соперник запросил реванш.",
                                    "Der Gegner hat eine Revanche gefordert.",
                                    "Opponent wants rematch.",
                                    "O oponente pediu uma revanche."};
    return pick(row);
}

std::string LanguageMgr::getPlayerLeaveRoom() const
{
    static constexpr NameRow row = {"연결이 끊어졌습니다.",
                                    "通信が切断されました。",
                                    "你巳经断开连接",
                                    "你的連線巳經中斷",
                                    "You were disconnected.",
                                    "Vous avez été déconnecté.",
                                    "Sei stato disconnesso.",
                                    "Соединение былО разорвано.",
                                    "Ihre Verbindung wurde unterbrochen.",
                                    "Opponent has left the game.",
                                    "Você foi desconectado."};
    return pick(row);
}

std::string LanguageMgr::getEnemyLeaveRoom() const
{
    static constexpr NameRow row = {"상대방이 게임을 나갔습니다.",
                                    "対戦相手はゲ一ムをやめました。",
                                    "对方已退出游戏",
                                    "對方已退出游戲",
                                    "Opponent has left the game.",
                                    "Votre adversaire a quitté le jeu.",
                                    "L'avversario ha abbandonato la partita.",
                                    "Соперник вышел из игры.",
                                    "Der Gegner hat das Spiel verlassen.",
                                    "No se puede conectar al servidor PVP.",
                                    "Não é possível conectar ao servidor PVP."};
    return pick(row);
}

std::string LanguageMgr::getConnectingRoom() const
{
    // Laid out four languages to a line, so the fifth column, English, opens the second line.
    static constexpr NameRow row = {
        "상대를 찾는 중...",   "対戦相手の検索中",       "搜寻对手",           "尋找對手",
        "Finding Opponent...", "Recherche d'adversaire", "Ricerca avversario", "Поиск Противникa",
        "Gegner wird gesucht", "Finding Opponent...",    "Procurando oponente"};
    return pick(row);
}

// Speaks of maintenance on the server, so it suits a failure to reach the PVP server at all rather
// than the loss of a match that is already running.
std::string LanguageMgr::getDisconnectPVP() const
{
    static constexpr NameRow row = {
        "서버점검 : 현재 PVP서버에 접속 할 수 없습니다.",
        "サーバのメンテナンス : PVPサーバーに接続できません.",
        "服务器维护 : 无法连接到PVP服务器.",
        "服務器維護 : 無法連接到PVP服務器.",
        "Server maintenance : Can't connect to the PVP server.",
        "Maintenance du serveur : Impossible de se connecter au serveur PVP.",
        "manutenzione del server : Impossibile connettersi al server PVP.",
        "Обслуживание сервера : Не удается подключиться к серверу PVP.",
        "Serverwartung : Es kann keine Verbindung zum PVP-Server hergestellt werden.",
        "mantenimiento del servidor: no se puede conectar al servidor PVP.",
        "manutenção do servidor: Não é possível conectar ao servidor PVP."};
    return pick(row);
}

// Turns the mission type into a row number first and then picks the language within that row. The
// texts describe the daily, weekly, general and collection missions, in that order.
std::string LanguageMgr::getMissionDescriotion(MAIN_MISSION_TYPE missionType) const
{
    // A row belongs to the mission type whose number equals its position, counted from 0. A new
    // type in the middle of the enum therefore needs its row at the same place, or the later types
    // show the description of their neighbour.
    static constexpr NameRow rows[] = {
        {"일일 미션을 완료하고\n미스테리 박스를 열어보세요",
         "毎日のミッションを完了し、\n謎のボックスを開いてください", "完成日常任务，\n打开神秘盒子",
         "完成日常任務後\n打開神祕盒", "After Complete the daily mission\nOpen the mystery box",
         "Terminez les missions quotidiennes,\nOuvrez la boîte mystère",
         "Completa le missioni giornaliere,\nApri la scatola dei misteri",
         "Выполняйте ежедневные миссии,\nОткройте таинственную коробку",
         "Schließe tägliche Missionen ab,\nÖffne die Mystery Box",
         "Completa misiones diarias,\nAbre la caja misteriosa",
         "Complete missões diárias,\nAbra a caixa misteriosa"},
        {"주간미션 아이템을 모아\n특별한 캐릭터를 얻으세요",
         "週間ミッションアイテムを集めて\n特別なキャラクターを得", "每周收集任务项目\n获得特殊角色",
         "收集每週一次的使命項目\n找個特別的角色", "Collect weekly mission items\nGet a special characters",
         "Collecte hebdomadaire des objets de mission\nObtenez un caractère spécial",
         "Raccolta settimanale di oggetti missione\nOttieni un personaggio speciale",
         "Еженедельная коллекция предметов миссии\nПолучить специальный персонаж",
         "Wöchentliche Sammlung von Missionsgegenständen\nHolen Sie sich einen besonderen Charakter",
         "Colección semanal de artículos de misión.\nConsigue un personaje especial",
         "Coleção semanal de itens de missão\nObter um caractere especial"},
        {"다양한 미션을 완료하고\n보상을 받으세요", "様々なミッションを完了し、\n補償を得る",
         "完成各种任务，\n获得赔偿", "完成各項任務\n賺取酬勞。", "Complete various missions\nand earn reward",
         "Terminez diverses missions,\nObtenez une compensation",
         "Completa varie missioni,\nOttieni un risarcimento",
         "Выполняйте различные миссии,\nПолучить компенсацию",
         "Schließe verschiedene Missionen ab,\nHolen Sie sich eine Entschädigung",
         "Completa varias misiones,\nObtener una compensación",
         "Complete várias missões,\nObter compensação"},
        {"캐릭터를 모아\n세트를 완성하세요!", "キャラクターを集めて\nセットを完成してください！",
         "收集人物\n完成设置！", "集合角色 \n完成配套!", "Collect characters\nto complete the set!",
         "Collectionnez des personnages\nComplétez l'ensemble!", "Colleziona personaggi\nCompleta il set!",
         "Собирать персонажей\nЗавершите набор!", "Sammle Charaktere\nVervollständige das Set!",
         "Coleccionar personajes\n¡Completa el set!", "Coletar personagens\nComplete o conjunto!"},
    };
    const int index = number(missionType);
    // The check has to come before rows is indexed, because reading past the array is undefined.
    // With four rows, 0 to 3 reach pick, and a type outside that range gives an empty string.
    return index >= 0 && index < std::ssize(rows) ? pick(rows[index]) : "";
}

// Has just two wordings, so it passes them to text directly instead of filling a row of eleven.
std::string LanguageMgr::getCharacterMissionName() const { return text("캐릭터 미션", "Character Mission"); }

// The title is the same in all languages, so no lookup is needed. The picture of the title does
// differ by language; see LanguageMainTitleString.
std::string LanguageMgr::getTitle() const { return "Vantrel"; }

// Unlike the other getters that use choose, this one never returns the empty string for an unknown
// number, because it replaces such a number before the call.
std::string LanguageMgr::getModeName(MODE_ID modeID) const
{
    // The position of a pair is the number of its mode, from 0 to 15. A new mode goes at the place
    // that matches its enum value; until it has a pair here, it is shown under the first name.
    static constexpr Pair names[] = {
        {"무한 모드", "Duzazide Mode"},
        {"200타임 모드", "200Time Mode"},
        {"파도 모드", "Wave Mode"},
        {"도둑잡기 모드", "StopThief Mode"},
        {"백만볼트 모드", "MegaVolt Mode"},
        {"하드 모드", "Hard Mode"},
        {"릴레이 모드", "Relay Mode"},
        {"드래곤 부화 모드", "Hatching Dragon Mode"},
        {"배틀 모드", "Battle Mode"},
        {"스테이지 모드", "Stage Mode"},
        {"밤 모드", "Night Mode"},
        {"팀 모드", "Team Mode"},
        {"유리 계단 모드", "Glass Mode"},
        {"전력질주 모드", "Spurt Mode"},
        {"타임 어택 모드", "Time Attack Mode"},
        {"드리블 모드", "Dribble Mode"},
    };
    // Every other mode goes by the name of the first one.
    const bool isNamed = number(modeID) > 0 && number(modeID) < std::ssize(names);
    // Number 15 gives the last pair, while 16 or -1 is replaced by 0 and gives the first. Number 0
    // also fails the test above, but ends at the same pair, so the result is right for it too.
    return choose(names, isNamed ? number(modeID) : 0);
}

std::string LanguageMgr::getDungeonName(DUNGEON_ID dungeonID) const
{
    // Read by the number of the dungeon, from 0 to 2. Another number gives an empty string through
    // choose, with no replacement as in getModeName.
    static constexpr Pair names[] = {
        {"오염된 도시", "Polluted City"},
        {"보글보글 지옥", "Bubbling Hell"},
        {"우주 침공", "Space Invasion"},
    };
    return choose(names, number(dungeonID));
}

std::string LanguageMgr::getDungeonLevelName(DUNGEON_LEVEL dungeonLevel) const
{
    // Ordered from easiest to hardest, so the level number 0 is the easiest and 4 the hardest. The
    // pairs run across the line, which makes the last one easy to miss when counting.
    static constexpr Pair names[] = {
        {"아주 쉬움", "Very Easy"},   {"쉬움", "Easy"}, {"보통", "Normal"}, {"어려움", "Hard"},
        {"아주 어려움", "Very Hard"},
    };
    return choose(names, number(dungeonLevel));
}

// Takes a plain int instead of an enum, so the compiler can't stop a caller from passing some
// other number. The range check in choose is what keeps the table from being read outside its
// bounds.
std::string LanguageMgr::getPveSkillName(int skill) const
{
    // Skills count from 0 along the lines, three to a line: skill 3 opens the second line and
    // skill 13 is the last. Moving a pair renames a skill for the callers that pass its number.
    static constexpr Pair names[] = {
        {"기본공격", "Slash"},      {"화염공격", "Fire"},    {"얼음송곳", "Ice"},
        {"라이트닝", "Lightning"},  {"메테오", "Meteor"},    {"무지개 베기", "Rainbow"},
        {"포세이돈", "Poseidon"},   {"달빛검", "Moonsword"}, {"사신", "Death"},
        {"다크 스톰", "DarkStrom"}, {"블레스", "Bless"},     {"우주검", "SpaceSword"},
        {"유령폭발", "GhostStrom"}, {"블랙홀", "Blackhole"},
    };
    return choose(names, skill);
}

std::string LanguageMgr::getPveHeroRankName(int rank) const
{
    // After rank 0 the names come in groups of three, and the digit in a name is the step within
    // its group. Rank 8, for example, is the second knight. Rank 16 stands alone at the end.
    static constexpr Pair names[] = {
        {"떠돌이", ""},
        {"모험가1", "novice1"},
        {"모험가2", "novice2"},
        {"모험가3", "novice3"},
        {"사냥꾼1", "hunter1"},
        {"사냥꾼2", "hunter2"},
        {"사냥꾼3", "hunter3"},
        {"기사1", "knight1"},
        {"기사2", "knight2"},
        {"기사3", "knight3"},
        {"전사1", "warrior1"},
        {"전사2", "warrior2"},
        {"전사3", "warrior3"},
        {"용사1", "hero1"},
        {"용사2", "hero2"},
        {"용사3", "hero3"},
        {"전설의 용사", "legendhero"},
    };
    return choose(names, rank);
}

// The quiz was held in Korea only.
std::string LanguageMgr::getEventNewyear2021QuestionText(int questionID) const
{
    // Plain strings instead of pairs or rows, because there is a single language. The last entry,
    // number 20, is no question but the closing words with a New Year's wish, so a caller that
    // counts the questions has to leave it out.
    static constexpr const char* questions[] = {
        "Vantrel 비지니스맨 넥타이 색깔은?",
        "복을 불러들이기 위해\n차고 다니는 이 물건은 무엇이냐!",
        "Vantrel 도시 맵 하늘에는\n특이한 구름이 숨어있어! 무엇일까?",
        "새해를 맞이하여 웃어른께\n인사로 하는 절을 뭐라고 할까?",
        "설날하면 떠오르는 새의 이름을 맞춰봐!\n설날 노래에도 나온다구!",
        "Vantrel에는 코인을 많이\n벌게 해주는 펫이 있어! 과연 무엇일까?",
        "복을 얻기위해 벽에 걸어놓는\n이 물건을 맞춰봐!",
        "우리나라 전통 스포츠로, 모래 위에서\n힘을 겨루는 이 운동은 무엇일까?",
        "새해에 좋은 일이 생기길 바라는 마음으로\n나누는 이야기들을 뭐라고 할까?",
        "Vantrel에는 다양한 모드가 있지!\n이 중에 Vantrel 모드가\n아닌 것은 무엇일까!",
        "Vantrel에서 떨어졌을 때\n이어서 할 수 있게 도와주는 캐릭터는?",
        "호랑이가 무서워하는 과일 음식이야!\n차례상에도 올라가는\n쫄깃하고 달콤한 이것은 무엇일까!",
        "Vantrel에서 400계단을 넘어가면\n나타나는 기능이야. 자동으로 계단을\n올라가 주는 이것은 무엇일까!",
        "유리 계단 모드에서 얻을 수 있는\n캐릭터는?",
        "에피소드 무인도 생존기에서 비지니스맨이\n쓰러진 사람들을 구하기 위해\n모으는 아이템은?",
        "다음중 Vantrel 복서의\n대사는 무엇일까?",
        "Vantrel에서 얻을 수 없는\n배경은 무엇일까?",
        "Vantrel에서 비지니스맨이 추락할 때\n떨어트리는 물건은?",
        "다음중 Vantrel에서 수요일에\n할 수 있는 요일 던전을 맞춰봐!",
        "Vantrel 에피소드에는\n여러 이야기가 있지!\n에피소드 이야기가 아닌 것은 무엇일까?",
        "여기까지 오다니 제법인데?\n이제 끝이야! 새해 복 많이 받아! ",
    };
    // Repeats the range check of choose, which can't be used here because it works on pairs. A
    // number below 0 or above 20 gives an empty string.
    return questionID >= 0 && questionID < std::ssize(questions) ? questions[questionID] : "";
}

// Pictures that carry text.

std::string LanguageMgr::getReviewPopupButton(LANGUAGE_TYPE language) const
{
    // These are names of pictures and not texts to show, so they must match the resources letter
    // for letter. The suffixes are not uniform: Japanese is jp here but ja in getReviewPopupText.
    // Italian uses the English picture.
    static constexpr NameRow row = {"ui_button_review_ko",  "ui_button_review_jp", "ui_button_review_cns",
                                    "ui_button_review_cnt", "ui_button_review_en", "ui_button_review_fr",
                                    "ui_button_review_en",  "ui_button_review_ru", "ui_button_review_ge",
                                    "ui_button_review_sp",  "ui_button_review_pt"};
    // The language comes from the caller, so a picture can be asked for in a language other than
    // the one the text getters use.
    return pick(row, language);
}

std::string LanguageMgr::getReviewPopupText(LANGUAGE_TYPE language) const
{
    // The name can't be derived from the button's by changing one word, because the Japanese
    // suffix differs. Italian shares the English picture here as well.
    static constexpr NameRow row = {"ui_popup_review_ko",  "ui_popup_review_ja", "ui_popup_review_cns",
                                    "ui_popup_review_cnt", "ui_popup_review_en", "ui_popup_review_fr",
                                    "ui_popup_review_en",  "ui_popup_review_ru", "ui_popup_review_ge",
                                    "ui_popup_review_sp",  "ui_popup_review_pt"};
    return pick(row, language);
}

// Gives the first of two tutorial pictures, and LanguageTutorialStringRight gives the second. Both
// should be asked with the same language, or the two halves won't match.
std::string LanguageMgr::LanguageTutorialStringLeft(LANGUAGE_TYPE language) const
{
    // The tenth column, Spanish, repeats the English name on purpose of the layout: a row needs an
    // entry for each language, even where two share a picture.
    static constexpr NameRow row = {
        "ko_tutorial_account_1",   "ja_tutorial_account_1", "Hans_tutorial_account_1",
        "Hant_tutorial_account_1", "en_tutorial_account_1", "fr_tutorial_account_1",
        "it_tutorial_account_1",   "ru_tutorial_account_1", "de_tutorial_account_1",
        "en_tutorial_account_1",   "pt_tutorial_account_1"};
    return pick(row, language);
}

std::string LanguageMgr::LanguageTutorialStringRight(LANGUAGE_TYPE language) const
{
    // Differs from the row of the left picture only in the final digit, including the shared
    // English name in the Spanish column. A language that gets its own pictures needs a change in
    // both rows.
    static constexpr NameRow row = {
        "ko_tutorial_account_2",   "ja_tutorial_account_2", "Hans_tutorial_account_2",
        "Hant_tutorial_account_2", "en_tutorial_account_2", "fr_tutorial_account_2",
        "it_tutorial_account_2",   "ru_tutorial_account_2", "de_tutorial_account_2",
        "en_tutorial_account_2",   "pt_tutorial_account_2"};
    return pick(row, language);
}

std::string LanguageMgr::LanguageLock() const
{
    // French, Italian, Russian, German and Spanish share the English picture, while Portuguese has
    // its own. The five repeated names have to stay, since they hold Portuguese in the eleventh
    // column.
    static constexpr NameRow row = {"korean_unlocked",      "japanese_unlocked", "chinese_sch_unlocked",
                                    "chinese_tch_unlocked", "english_unlocked",  "english_unlocked",
                                    "english_unlocked",     "english_unlocked",  "english_unlocked",
                                    "english_unlocked",     "portugal_unlocked"};
    return pick(row);
}

std::string LanguageMgr::getPvpResultRematchText() const
{
    // Only the ending depends on the language, so it is chosen first and then joined to the common
    // part. Simplified Chinese, for example, gives ui_pvp_rematch_text_sch. The endings sch and
    // tch differ from the cns and cnt of the review pictures. Making a std::string first keeps the
    // join valid even if text returns a bare pointer.
    return "ui_pvp_rematch_text_" + std::string(text("ko", "ja", "sch", "tch", "en"));
}

// Not const, because it also records which share image goes with the title. Calling it just to
// read the name therefore changes ShareImageNumber for whoever reads that next.
std::string LanguageMgr::LanguageMainTitleString(LANGUAGE_TYPE language)
{
    // Holds only the languages with a title of their own, in the same order as the first four
    // columns of a row. The numbers of the enum must follow that order, since they index this
    // array directly.
    static constexpr const char* titles[] = {"ko_title_vantrel", "ja_title_vantrel", "Hans_title_vantrel",
                                             "Hant_title_vantrel"};
    const bool hasOwnTitle = number(language) >= 0 && number(language) < std::ssize(titles);
    // Counts from 1 so that 0 is left for the languages that share the English title. Language
    // number 3 gives Hant_title_vantrel and 4; number 5 gives en_title_vantrel and 0. It is set in
    // both cases, so no value from an earlier language stays behind.
    ShareImageNumber = hasOwnTitle ? number(language) + 1 : 0;
    return hasOwnTitle ? titles[number(language)] : "en_title_vantrel";
}
