#include "game/kit/feature.h"
#include "game/meta/custom/art.h"
#include "game/meta/custom/rules/boxes.h"
#include "game/meta/custom/widgets/openings.h"

namespace custom {
namespace {

// The box of attendance and missions. Opening and reward are popups of their own.
void initCustomBoxAnimation(Object& object, const Opening& with)
{
    object.destroy();
    showPartBox(plainBoxLook, openGrantedBox(), with.closed);
}

constexpr TemplateRow templates[] = {
    {.path = "Custom/CustomBoxAnimationPrefab", .open = initCustomBoxAnimation},
};

}

extern constinit const Feature record{
    .name = "custom", .templates = templates, .art = pictures, .sounds = sounds};

}
