#pragma once
#include "engine/object.h"

class Label;

// The start scene: it waits for the version gate and says so.
class LobbyUIManager : public Component
{
public:
    void layout(Layout& ui) override;
    void frame() override;

    void onUpdatePoupPanel(); // the server knows a newer version
    void connectStore();
    void loadGameScene();

private:
    Ref<Label> connectLabel;
    Ref<Object> UpdatePopupPanel;
    int _connectIndex = 0;
    float _connectTime = 0;
};
