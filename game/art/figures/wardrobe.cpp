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

std::vector<std::string_view> skinKeys()
{
    std::vector<std::string_view> keys;
    for (const Outfit& outfit : skinOutfits()) keys.push_back(outfit.key);
    return keys;
}
