/*
 * Supplies single texts and language-dependent names through free functions. Some return a
 * finished sentence for the player; others join a fixed part with a word for the language. That
 * word is spelt differently from function to function, German being "german" in getGiftTitle and
 * "de" in LanguageExitText, so the lists cannot be merged. MapLanguageName and PetLanguageName
 * turn an ID into a key and leave the language part to LanguageName.
 */
#include "game/localisation/spare_texts.h"

#include "game/localisation/text.h"

// The sentences name Google Play outright, so they suit builds for that store alone.
std::string storeLine()
{
    // clang-format off
    return pick({
        "GOOGLE PLAY에서 Vantrel을 자세히 알아보고 다운로드 합니다.",
        "GOOGLE PLAYで「Vantrel」をよく確認してからダウンロードしてください。",
        "在GOOGLE PLAY中详细了解Vantrel后进行下载。",
        "在GOOGLE PLAY中詳細瞭解Vantrel後進行下載。",
        "Check out Vantrel at Google Play and download the game.",
        "Retrouvez Vantrel sur Google Play et téléchargez le jeu.",
        "Controlla Vantrel su Google Play e scarica il gioco!",
        "Найдите игру «Vantrel» на Google Play и скачайте ее.",
        "Hol dir Vantrel im Google Play.",
        "Échale un vistazo a las Vantrel en Google Play y descarga el juego.",
        "Busque Vantrel no Google Play e baixe o jogo. ",
    });
    // clang-format on
}

// Despite the name this is no advertisement: it tells the player that an altar was activated, and
// to avoid traps and collect relics. The advertisement is in GetShareMessage.
std::string getPromotionText()
{
    // clang-format off
    return pick({
        "고대 문명의 제단을 작동시켰습니다!\n함정을 피하며\n유물을 모으세요!",
        "古代文明の祭壇を起動しました！\n罠を避けて\n遺物を集めましょう！",
        "你启动了古代文明的祭坛！\n避开陷阱，\n收集遗物吧！",
        "你啟動了古代文明的祭壇！\n避開陷阱，\n收集遺物吧！",
        "You have awoken an ancient civilization's altar!\nAvoid the traps\nand collect the relics!",
        "Vous avez activé l'autel d'une civilisation ancienne !\nÉvitez les pièges\net ramassez les reliques !",
        "Hai attivato l'altare di un'antica civiltà!\nEvita le trappole\ne raccogli le reliquie!",
        "Вы пробудили алтарь древней цивилизации!\nИзбегайте ловушек\nи собирайте реликвии!",
        "Du hast den Altar einer alten Kultur erweckt!\nMeide die Fallen\nund sammle die Relikte!",
        "¡Has activado el altar de una antigua civilización!\n¡Evita las trampas\ny recoge las reliquias!",
        "Você ativou o altar de uma civilização antiga!\nEvite as armadilhas\ne colete as relíquias!",
    });
    // clang-format on
}

std::string getStatusTitleText() { return text("호칭", "称号", "称谓", "稱謂", "TITLE"); }

std::string getGiftTitle()
{
    // The words are parts of a name, not text to show. Case counts, as in "gift_Italian", so
    // change a spelling only together with whatever bears that name.
    return "gift_" + pick({"korean", "japanese", "chinese_sch", "chinese_tch", "english", "french", "Italian",
                           "russian", "german", "spanish", "portugal"});
}

std::string getPvpResultRematch()
{
    return std::string("ui_pvp_result_rematch") + text("_ko", "_ja", "_sch", "_tch", "");
}

std::string getPvpResultRematchOff()
{
    return std::string("ui_pvp_result_rematch_off") + text("_ko", "_ja", "_sch", "_tch", "");
}

// Takes the language as an argument, so it can name the text of a language other than the current
// one: LANGUAGE_GERMAN gives "de_exit_text" even while the game runs in Korean.
std::string LanguageExitText(LANGUAGE_TYPE language)
{
    return pick({"ko", "ja", "hans", "hant", "en", "fr", "it", "ru", "de", "es", "pt"}, language) +
           "_exit_text";
}

std::string LanguageUnLockString()
{
    // The first place is Korean's, so Korean shares "popup_en_unlock" with English.
    return std::string("popup_") + text("en", "ja", "Hans", "Hant", "en") + "_unlock";
}

std::string LanguageName(std::string_view selectName)
{
    // Portuguese is tested first because the five places of text have none for it. In Japanese,
    // "cat" becomes "japanese_name_cat".
    const std::string language = currentLanguage() == LANGUAGE_TYPE::LANGUAGE_PORTUGAL
                                     ? "portugal"
                                     : text("korean", "japanese", "chinese_sch", "chinese_tch", "english");
    return language + "_name_" + std::string(selectName);
}

std::string MapLanguageName(MAP_ID mapID)
{
    // Indexed by map number, in the order of the first seven rows of mapNames: number 4, the tree,
    // is "beanstalk".
    static constexpr std::string_view keys[] = {"city",      "jungle",     "spacecity", "tower",
                                                "beanstalk", "sweetsland", "cemetery"};
    const auto index = static_cast<std::size_t>(mapID);
    // The check keeps maps from number 7 on from reading past the seven keys.
    return LanguageName(index < std::size(keys) ? keys[index] : "");
}

// A pet without a picture of its name borrows the dog's.
std::string PetLanguageName(PET_ID petID)
{
    // clang-format off
    static constexpr std::string_view keys[] = {
        "none", "dog", "cat", "pig", "penguin", "flower", "gorilla", "snail", "parrot", "tuna", "rabbit",
        "dinosaur", "robot", "chameleon", "tree", "kangaroo", "scarecrow", "frog", "mole", "seal",
        "crocodile", "flyingsquirrel", "blowfish", "genie", "raiky", "fox", "rudolph", "wolf", "donkey",
        "goldenpig", "polarbear", "skunk", "meerkat", "gargoyle", "winduptoy", "enteroctopus", "hamburger",
        "snake", "chicken", "caterpillar", "eagle", "dog", "dog", "alpaca", "bull", "ricecake", "pelican",
        "raccoon", "turtle", "dog", "christmastree", "tiger", "dwarfs", "owl", "coral", "mushroom", "bat",
        "dog", "littleghost", "sausage", "cookie", "scallop", "dionaea", "bulldog", "sloth", "icecream",
        "axolotl", "giraffe", "seapineapple", "doberman", "peacock", "mimic", "shrimp", "toad", "bee",
        "shootingstar", "tank", "luggage", "udon", "sheep", "hermitcrab", "diary", "lion", "hedgehog",
        "totem", "ostrich", "mouse", "clock", "blackleopard", "cloud", "catbot", "beetlebot", "dog",
        "globe", "frilledlizard", "candy", "seaelephant", "tribaltotem", "demon", "buffspirit", "dog",
        "dog", "djcat", "jinglebell", "dog", "dog", "kite", "ginseng", "dog", "dog", "gemduck"};
    // clang-format on
    const auto index = static_cast<std::size_t>(petID);
    // Needed for IDs beyond the table; pets inside it that lack a picture have "dog" written in
    // their place, which keeps the later keys at their own numbers. Pet 2 in English gives
    // "english_name_cat".
    return LanguageName(index < std::size(keys) ? keys[index] : "dog");
}
