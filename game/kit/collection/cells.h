#pragma once
#include "game/core/ids/catalogue.h"
#include "game/core/ids/modes.h"
#include "game/core/ids/rewards.h"
#include "game/kit/scroll_grid.h"

#include <string>
#include <vector>

// The lines of a collection, 600 units wide: headings, and rows of four characters or pets below them.
//
//     CollectionList list;
//     list.addCategory(text("기본", "Basic"), owned, total);
//     list.addPets(pets, [this](PET_ID pet) { … });
//     list.show(window, {0, -40}, 800);
//
// An icon is a button named as its identifier is: "PET_DOG".
class CollectionList
{
public:
    using Line = std::function<void(const Layout& line)>; // builds about its middle
    static constexpr float width = 600, rowHeight = 150;

    void add(float height, Line line);
    void addCategory(std::string caption); // without a count
    void addCategory(std::string caption, int nowCount, int maxCount, bool isFavoriteCell = false);
    void addCharacters(const std::vector<CHAR_ID>& characters, const std::function<void(CHAR_ID)>& selected);
    void addPets(const std::vector<PET_ID>& pets, const std::function<void(PET_ID)>& selected);

    ScrollGrid& show(const Layout& ui, Vec2 at, float height) const;

private:
    std::vector<float> heights;
    std::vector<Line> lines;
};

// A square button with a picture that is grey until it is owned. The returned layout builds on it.
Layout collectionSlot(const Layout& ui, std::string_view picture, bool isOwned, Vec2 at,
                      std::string_view name, std::function<void()> clicked, float size = 136);

void medalSprite(const Layout& ui, MEDAL_TYPE type, Vec2 at); // the best one glitters
