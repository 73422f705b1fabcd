#include "game/art/figures/wardrobe.h"

#include "game/art/figures/figures.h"

#include <algorithm>
#include <cctype>
#include <unordered_map>

namespace {
using Looks = std::unordered_map<std::string_view, std::string>;

void add(Looks& looks, const Outfit& outfit)
{
    std::string look(outfit.look);
    // `as=` stands for the whole look of somebody listed before.
    if (const std::size_t start = look.find("as="); start != std::string::npos) {
        const std::size_t end = std::min(look.find(' ', start), look.size());
        const std::string own = look.substr(0, start) + look.substr(end);
        look = looks[std::string_view(look).substr(start + 3, end - start - 3)] + " " + own;
    }
    looks.emplace(outfit.key, std::move(look));
}

const Looks& allLooks()
{
    static const Looks looks = [] {
        Looks all;
        for (const Outfit& outfit : characterOutfits()) add(all, outfit);
        for (const Outfit& outfit : skinOutfits()) add(all, outfit);
        return all;
    }();
    return looks;
}
}

std::string lookOf(std::string_view key)
{
    const auto found = allLooks().find(key);
    return found == allLooks().end() ? std::string{} : found->second;
}

std::string lookWithTitle(std::string_view key)
{
    if (std::string look = lookOf(key); !look.empty()) return look;
    // The shortest title leaves the longest name: "captain" + "salesman", not "captainsales" + "man".
    for (std::size_t length = 2;
         length + 2 < key.size() && std::isalpha(static_cast<unsigned char>(key[length - 1])); ++length) {
        const std::string look = lookOf(key.substr(length));
        if (look.empty()) continue;
        const std::span<const Outfit> titles = titleOutfits();
        const std::string_view title = key.substr(0, length);
        const auto known = std::ranges::find(titles, title, &Outfit::key);
        // A title without clothes of its own borrows some, always the same ones.
        const std::size_t other = std::hash<std::string_view>{}(title) % titles.size();
        return look + " " + std::string(known != titles.end() ? known->look : titles[other].look);
    }
    return {};
}

namespace {
std::string keyOf(std::string_view name, std::size_t prefix)
{
    std::string key(name.substr(std::min(prefix, name.size())));
    std::ranges::transform(key, key.begin(),
                           [](unsigned char c) { return static_cast<char>(std::tolower(c)); });
    return key;
}
}

std::string assetKey(CHAR_ID character)
{
    switch (character) {
    case CHAR_ID::CHAR_IDOL:
        return "teenidol";
    case CHAR_ID::CHAR_FOOTBALL:
        return "americanfootball";
    case CHAR_ID::CHAR_RHYTHMIC:
        return "rhythmicgymnast";
    case CHAR_ID::CHAR_REVIVEALGEL:
        return "revivalangel";
    case CHAR_ID::CHAR_HALLOWEENSCARESCROW:
        return "halloweenscarecrow";
    case CHAR_ID::CHAR_WEIGHTLIFTING:
        return "weightliftingplayer";
    case CHAR_ID::CHAR_ICEHOCKEY:
        return "icehockeyplayer";
    case CHAR_ID::CHAR_NON:
        return "shadow";
    default:
        return keyOf(enumName(character), std::string_view("CHAR_").size());
    }
}

std::string assetKey(PET_ID pet)
{
    switch (pet) {
    case PET_ID::PET_WHITETIGER:
        return "tiger";
    case PET_ID::PET_SUSHI:
        return "sushis";
    default:
        return keyOf(enumName(pet), std::string_view("PET_").size());
    }
}

std::vector<std::string_view> skinKeys()
{
    std::vector<std::string_view> keys;
    for (const Outfit& outfit : skinOutfits()) keys.push_back(outfit.key);
    return keys;
}
