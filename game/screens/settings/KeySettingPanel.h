#pragma once
#include "engine/input.h"
#include "game/core/ids/modes.h"
#include "game/kit/Popup.h"
#include "game/profile/profile_data.h"

#include <optional>

class Label;

// Binds two keys to turning and four to climbing. A touched action waits for its new key.
class KeySettingPanel : public Popup
{
public:
    void layout(Layout& ui) override;
    void frame() override;
    void onSelectClose() override; // not while a key is awaited: it may be the back key that was pressed

private:
    void startCapture(PC_KEY_ACTION action);
    void endCapture();
    void bind(Key key);

    std::map<PC_KEY_ACTION, Ref<Label>> KeyText;
    Ref<Label> KeyChangeLabel;
    std::optional<PC_KEY_ACTION> KeyNum; // whose new key is awaited
};
