#include "game/art/interface/captions.h"

#include "engine/text.h"
#include "game/art/figures/figure.h"
#include "game/art/interface/brush.h"
#include "game/art/interface/icons.h"
#include "game/art/interface/items.h"
#include "game/art/interface/ornaments.h"
#include "game/art/interface/panels.h"

#include <algorithm>
#include <charconv>

namespace art {
namespace {
// Names whose meaning their words don't tell.
struct SameAs
{
    std::string_view name, kit;
};
constexpr SameAs meanings[] = {
    {"ui_button_up", "run_climb"},        {"ui_button_bonus_up", "run_climb"},
    {"ui_button_turn", "run_turn"},       {"ui_button_new", "badge_new"},
    {"ui_popup_new", "badge_new"},        {"ui_button_select_new", "badge_new"},
    {"ui_button_notice", "badge_notice"}, {"ui_unlock_lock", "icon_lock"},
    {"ui_popup_mode_lock", "icon_lock"},  {"ui_stage_lock_button", "round_grey"},
    {"ui_stage_button", "round_blue"},    {"ui_update_page", "dot_off"},
    {"ui_update_page_on", "dot_on"},      {"ui_stage_page_icon", "dot_off"},
    {"ui_stage_page_icon_on", "dot_on"},  {"ui_next_cell1", "window_cell"},
    {"ui_next_cell2", "window_cell_on"},  {"ui_shop_button", "tab_on"},
    {"ui_shop_button_off", "tab_off"},    {"ui_tutorial_hand_l", "hand"},
    {"ui_tutorial_hand_r", "hand"},
};

// The picture of a thing, by the first word of a name that is one. Modes come with the colour of their badge.
struct Thing
{
    std::string_view word, icon, color;
};
constexpr Thing things[] = {{"music", "music_on", ""},
                            {"sound", "sound_on", ""},
                            {"vibration", "vibration_on", ""},
                            {"vibrator", "vibration_on", ""},
                            {"home", "home", ""},
                            {"resume", "play", ""},
                            {"custompoint", "shirt", ""},
                            {"coin", "coin", ""},
                            {"coinx2", "coin", ""},
                            {"coindouble", "coin", ""},
                            {"coin1", "coin", ""},
                            {"gem", "gem", ""},
                            {"diamond", "gem", ""},
                            {"crystal", "crystal", ""},
                            {"ticket", "ticket", ""},
                            {"emoticon", "emoticon", ""},
                            {"character", "character", ""},
                            {"skin", "shirt", ""},
                            {"custom", "shirt", ""},
                            {"petcustom", "pet", ""},
                            {"pet", "pet", ""},
                            {"petx2", "pet", ""},
                            {"petdouble", "pet", ""},
                            {"pet1", "pet", ""},
                            {"pet2", "pet", ""},
                            {"pet3", "pet", ""},
                            {"pet4", "pet", ""},
                            {"elevator", "elevator", ""},
                            {"background", "map", ""},
                            {"rizudo", "mode", ""},
                            {"review", "star", ""},
                            {"reward", "gift", ""},
                            {"bonus", "gift", ""},
                            {"revive", "revive", ""},
                            {"revival", "revive", ""},
                            {"video", "video", ""},
                            {"videopass", "video", ""},
                            {"share", "share", ""},
                            {"mission", "mission", ""},
                            {"charactermission", "mission", ""},
                            {"trophy", "trophy", ""},
                            {"slot", "star", ""},
                            {"specialbox", "gift", ""},
                            {"card", "gift", ""},
                            {"star", "star", ""},
                            {"ball", "ball", ""},
                            {"item", "gift", ""},
                            {"duzazide", "mode", "blue"},
                            {"timesecond", "clock", "blue"},
                            {"time", "clock", "orange"},
                            {"wave", "wave", "white"},
                            {"thief", "thief", "yellow"},
                            {"stopthief", "thief", "yellow"},
                            {"volt", "bolt", "purple"},
                            {"megavolt", "bolt", "purple"},
                            {"hard", "skull", "red"},
                            {"hardmode", "skull", "red"},
                            {"relay", "baton", "green"},
                            {"dragon", "egg", "orange"},
                            {"battle", "swords", "blue"},
                            {"stage", "flag", "green"},
                            {"night", "moon", "dark"},
                            {"torch", "moon", "dark"},
                            {"team", "team", "yellow"},
                            {"glass", "glass", "white"},
                            {"spurt", "shoe", "blue"},
                            {"dribble", "ball", "green"},
                            {"best", "crown", ""},
                            {"egg", "egg", ""},
                            {"score", "star", ""},
                            {"lock", "lock", ""}};

// A name taken apart.
struct Parts
{
    std::vector<std::string_view> words; // without "ui", language, state and frame
    bool hasLanguage = false, korean = false, on = false, off = false, locked = false;
    int frame = 0;

    bool has(std::string_view word) const { return std::ranges::find(words, word) != words.end(); }
};

Parts takeApart(std::string_view name)
{
    Parts parts;
    name.remove_prefix(3);
    while (!name.empty()) {
        const std::size_t end = std::min(name.find('_'), name.size());
        const std::string_view word = name.substr(0, end);
        constexpr std::string_view others[] = {"en", "english", "ja", "jp",  "fr", "sp",
                                               "ru", "pt",      "ge", "cnt", "cns"};
        if (word == "kr" || word == "ko" || word == "korean")
            parts.hasLanguage = parts.korean = true;
        else if (std::ranges::find(others, word) != std::end(others))
            parts.hasLanguage = true;
        else if (word == "on" || word == "on1" || word == "on2")
            parts.on = true;
        else if (word == "off")
            parts.off = true;
        else if (word == "lock" && !parts.words.empty() && end == name.size())
            parts.locked = true;
        else if (!word.empty() && std::ranges::all_of(word, [](char c) { return c >= '0' && c <= '9'; }))
            parts.frame = word.back() - '0';
        else if (!word.empty())
            parts.words.push_back(word);
        name.remove_prefix(std::min(end + 1, name.size()));
    }
    return parts;
}

enum class Role { None, Button, Title, Text, Other };

Role roleOf(std::string_view word)
{
    if (word.ends_with("button")) return Role::Button;
    if (word.starts_with("title")) return Role::Title;
    if (word.starts_with("text")) return Role::Text;
    return word == "bar" || word == "popup" ? Role::Other : Role::None;
}

Role roleOf(const Parts& parts)
{
    Role role = Role::None;
    for (const std::string_view word : parts.words)
        if (const Role found = roleOf(word); found != Role::None && role != Role::Button) role = found;
    return role;
}

// What it says stands behind what it is: in "ui_revive_button_free" the button says "free". Where nothing
// stands there, it says what it belongs to.
std::string sayingOf(const Parts& parts)
{
    const auto isRole = [](std::string_view word) { return roleOf(word) != Role::None; };
    auto last = parts.words.end();
    for (auto word = parts.words.begin(); word != parts.words.end(); ++word)
        if (isRole(*word)) last = word;
    if (last == parts.words.end() || last + 1 == parts.words.end()) {
        const auto topic = std::find_if_not(std::make_reverse_iterator(last), parts.words.rend(), isRole);
        return topic == parts.words.rend() ? std::string() : captionFor(*topic, parts.korean);
    }
    std::string text;
    for (auto word = last + 1; word != parts.words.end(); ++word)
        text += (text.empty() ? "" : " ") + captionFor(*word, parts.korean);
    return text;
}

Image wordsImage(std::string_view text, float size, Color color)
{
    return drawText(text, {.size = size, .color = color, .outline = ink, .outlineWidth = size / 9});
}

std::string_view buttonColor(const Parts& parts)
{
    struct Row
    {
        std::string_view word, color;
    };
    constexpr Row rows[] = {{"video", "purple"}, {"ad", "purple"},     {"giveup", "grey"}, {"no", "grey"},
                            {"close", "grey"},   {"buy", "yellow"},    {"free", "green"},  {"get", "green"},
                            {"ok", "green"},     {"yes", "green"},     {"start", "green"}, {"play", "green"},
                            {"unlock", "green"}, {"reward", "orange"}, {"pass", "orange"}};
    if (parts.off) return "grey";
    for (const Row& row : rows)
        if (parts.has(row.word)) return row.color;
    return "blue";
}

// A button with its words, in screen units: letters are finer than the pixels of the art.
void paintWordButton(const Parts& parts, std::string_view text, Picture& result)
{
    const Image words = wordsImage(text, 34, rgb(0xffffff));
    Picture icon, block;
    if (parts.has("video")) paintIcon("video", icon);
    const int iconWidth = icon.image.width() ? icon.image.width() * 3 + 12 : 0;
    const int width = std::max(60, (words.width() + iconWidth + 60) / 3), height = 30;
    paintPanel("button_" + std::string(buttonColor(parts)), block);
    Image image = stretched(block, width, height).scaled(3);
    const int left = (image.width() - words.width() - iconWidth) / 2, middle = image.height() / 2 - 6;
    if (iconWidth) {
        const Image large = icon.image.scaled(3);
        image.draw(large, left, middle - large.height() / 2);
    }
    image.draw(words, left + iconWidth, middle - words.height() / 2);
    result = {.image = std::move(image), .units = 1};
}

bool paintWords(const Parts& parts, Picture& result)
{
    const std::string text = sayingOf(parts);
    if (text.empty()) return false;
    const Role role = roleOf(parts);
    if (role == Role::Button)
        paintWordButton(parts, text, result);
    else if (role == Role::Title)
        result = {.image = wordsImage(text, 56, rgb(0xffe04a)), .units = 1};
    else
        result = {.image = wordsImage(text, 32, rgb(0xffffff)), .units = 1};
    return true;
}

// The layers of a time gauge: its frame, what fills it, and two flashes.
std::string_view gaugePart(const Parts& parts)
{
    std::string rest;
    for (const std::string_view word : parts.words) rest += word;
    const std::size_t gauge = std::min(rest.find("gauge"), rest.find("guage"));
    if (gauge == std::string::npos) return {};
    rest.erase(0, gauge + 5);
    if (rest.ends_with("bar")) return parts.on ? "gauge_fill_green" : "gauge_fill";
    if (rest.ends_with("effect")) return "gauge_fill_flash";
    if (rest.ends_with("full")) return "gauge_frame_flash";
    return rest.empty() || rest.ends_with("bg") ? "gauge_frame" : std::string_view();
}

const Thing* thingOf(const Parts& parts)
{
    for (auto word = parts.words.rbegin(); word != parts.words.rend(); ++word)
        for (const Thing& thing : things)
            if (thing.word == *word) return &thing;
    static constexpr Thing plain{"icon", "star", ""};
    return parts.has("icon") ? &plain : nullptr;
}

void paintThing(const Parts& parts, const Thing& thing, Picture& result)
{
    Picture icon;
    std::string name(thing.icon);
    if (parts.off && name.ends_with("_on")) name.replace(name.size() - 2, 2, "off");
    paintIcon(name, icon);
    if (!thing.color.empty()) { // modes have a badge
        Picture block;
        paintPanel("round_" + std::string(thing.color), block);
        Image badge = stretched(block, 34, 36);
        badge.draw(icon.image, (34 - icon.image.width()) / 2, (32 - icon.image.height()) / 2);
        icon.image = std::move(badge);
    }
    if (parts.locked) icon.image = greyed(std::move(icon.image));
    result.image = std::move(icon.image);
}
}

// How the time gauge works, in sixteen pictures: it drains, a press fills it again.
static void paintGaugeGuide(int frame, Picture& result)
{
    Picture part;
    Image image(120, 84);
    paintPanel("gauge_frame", part);
    image.draw(stretched(part, 110, 18), 5, 4);
    const int filled = frame < 10 ? 100 - frame * 8 : std::min(100, 28 + (frame - 9) * 14);
    paintPanel(filled < 45 ? "gauge_fill_red" : "gauge_fill", part);
    Image fill(5 + filled, 18);
    fill.draw(stretched(part, 110, 18), 0, 0);
    image.draw(fill, 5, 4);
    const bool pressed = frame >= 10 && frame % 2 == 0;
    paintPanel(pressed ? "round_orange_pressed" : "round_orange", part);
    image.draw(part.image, 42, 34);
    paintIcon("arrow_up", part);
    image.draw(part.image, 60 - part.image.width() / 2, pressed ? 49 : 46);
    paintOrnament("hand", part);
    image.draw(part.image, 62, pressed ? 58 : 64);
    result.image = std::move(image);
}

// Pictures that belong to a row of frames, with their number at the end.
static bool paintFrame(std::string_view plain, int frame, Picture& result)
{
    if (plain == "ui_gauge_guide")
        paintGaugeGuide(frame - 1, result);
    else if (plain.starts_with("ui_specialbox_"))
        return paintBoxFrame("specialbox_open_" + std::to_string(frame + 1), result);
    else if (plain.find("_effect") != std::string_view::npos)
        return paintEffect("score_best_" + std::to_string(frame), result);
    else
        return false;
    return true;
}

bool paintCaption(std::string_view name, Picture& result)
{
    // Some names go without the usual start.
    for (const std::string_view start :
         {"reward_title_", "reward_text_", "randommission_effect_", "restore_", "slot_", "stage_star_",
          "dribble_ball", "charmission_num_", "match_card"})
        if (name.starts_with(start)) return paintCaption("ui_" + std::string(name), result);
    if (!name.starts_with("ui_")) return false;
    const std::string_view plain = name.substr(0, name.find_last_not_of("0123456789") + 1);
    if (int frame = 0;
        std::from_chars(name.data() + plain.size(), name.data() + name.size(), frame).ec == std::errc())
        if (paintFrame(plain, frame, result)) return true;
    for (const SameAs& row : meanings)
        if (row.name == name ||
            (row.name == plain && (row.kit.starts_with("badge") || row.kit.starts_with("run_")))) {
            if (row.kit.starts_with("icon_")) return paintIcon(row.kit.substr(5), result);
            if (!paintPanel(row.kit, result) && !paintOrnament(row.kit, result) &&
                !paintRunButton(row.kit, result))
                return false;
            if (row.name != name && row.kit.starts_with("badge")) { // its frames hop
                const int hop = (name.back() - '0') % 2 * 2;
                Image frame(result.image.width(), result.image.height() + 2);
                frame.draw(result.image, 0, 2 - hop);
                result.image = std::move(frame);
            }
            return true;
        }

    Parts parts = takeApart(name);
    if (parts.words.size() == 2 && parts.words[0] == "setting") { // the rows of the settings are buttons
        parts.words.insert(parts.words.begin() + 1, "button");
        parts.hasLanguage = true;
    }
    if (parts.hasLanguage) return paintWords(parts, result);
    parts.korean = parts.has("dungeon"); // its pictures name only the other languages

    if (const std::string_view gauge = gaugePart(parts); !gauge.empty()) return paintPanel(gauge, result);
    if (parts.has("bg")) return paintPanel("window", result);
    if (parts.has("cell"))
        return paintPanel(parts.on    ? "window_cell_on"
                          : parts.off ? "window_cell_off"
                                      : "window_cell",
                          result);
    if (parts.has("num")) { // a digit of a reel
        result = {.image = wordsImage(std::to_string(parts.frame), 96, rgb(0xffe04a)), .units = 1};
        return true;
    }
    const Role role = roleOf(parts);
    if (role == Role::Text || role == Role::Title) return paintWords(parts, result);
    if (const Thing* thing = thingOf(parts)) {
        paintThing(parts, *thing, result);
        return true;
    }
    return role == Role::Button && paintWords(parts, result);
}
}
