/*
 * Turns an asset key into a look, a line of words such as "hat=crown". The key is sought among the
 * outfits of characters and skins, which are gathered once on first use, then among custom
 * characters, then on the shelf. If all of these fail, lookWithTitle cuts the key into a title and
 * a figure and puts the title's words behind the figure's.
 */
#include "game/art/figures/wardrobe.h"

#include "game/art/figures/figures.h"
#include "game/art/outfits/outfits.h"
#include "game/art/rows/shelf.h"

#include <algorithm>
#include <cctype>
#include <unordered_map>

namespace art {
namespace {
using Looks = std::unordered_map<std::string_view, std::string>;

// `as=` stands for the whole look of somebody else.
template <class Find> std::string withBorrowedLook(std::string_view look, Find find)
{
    // Only the first `as=` is replaced, and the borrowed words go to the front: "as=salesman
    // top=bare" becomes the salesman's look followed by "top=bare".
    const std::size_t start = look.find("as=");
    if (start == std::string_view::npos) return std::string(look);
    const std::size_t end = std::min(look.find(' ', start), look.size());
    return find(look.substr(start + 3, end - start - 3)) + " " + std::string(look.substr(0, start)) +
           std::string(look.substr(end));
}

// Borrowing reads what has been added so far, so a lender has to be listed before its borrowers.
// For a key that is already there the first look stays, so a character wins over a skin.
void add(Looks& looks, const Outfit& outfit)
{
    looks.emplace(outfit.key,
                  withBorrowedLook(outfit.look, [&](std::string_view key) { return looks[key]; }));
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

std::string spelledOut(std::string_view look) { return withBorrowedLook(look, lookOf); }

std::string lookOf(std::string_view key)
{
    const auto found = allLooks().find(key);
    if (found != allLooks().end()) return found->second;
    if (std::string look = lookOfCustomCharacter(key); !look.empty()) return look;
    const ArtRow* row = shelf().find(key);
    return row ? spelledOut(row->person) : std::string{};
}

// A title has at least two characters and leaves at least three for the figure; the search ends
// where the title would take in something other than a letter.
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

// This is also true for a key in which no figure is found at all.
bool isLookGuessed(std::string_view key)
{
    return lookOf(key).empty() && std::ranges::none_of(titleOutfits(), [key](const Outfit& title) {
               return key.starts_with(title.key) && !lookOf(key.substr(title.key.size())).empty();
           });
}

std::vector<std::string_view> skinKeys()
{
    std::vector<std::string_view> keys;
    for (const Outfit& outfit : skinOutfits()) keys.push_back(outfit.key);
    return keys;
}
}
