#pragma once
#include "engine/layout.h"
#include "game/core/ids/catalogue.h"

#include <string>

// A title's name in brackets between two of its icons. The empty key, and one that the character doesn't
// have, read as no title.
class CharacterTitleIconManager : public Component
{
public:
    void layout(Layout& ui) override;
    void initCharacterTitleIcon(CHAR_ID charID, const std::string& key, float distance);

private:
    Ref<Label> titleLabel;
    Ref<Object> icons;
};

// `distance` is from the ends of the words to the middles of the icons.
CharacterTitleIconManager& titleLabel(const Layout& ui, CHAR_ID charID, const std::string& key, Vec2 at,
                                      float distance = 30);

std::string titleIcon(CHAR_ID charID, const std::string& key); // a picture of some 60 units
