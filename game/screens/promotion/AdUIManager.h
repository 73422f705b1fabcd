#pragma once
#include "engine/object.h"

struct HouseBanner;

// During a run a banner for one of two games takes the place of the advertising network's. It stays for a
// second after the run, and no longer answers then.
class AdUIManager : public Component
{
public:
    void frame() override; // follows the screen
    void showAdUI();
    void hideAdUI();
    void onSelectAdUI();
    bool isShowBanner() const { return _isShowBanner; }

private:
    void _hideBanner();

    const HouseBanner* banner = nullptr;
    Ref<Object> adBanner;
    Running hideDelay;
    bool _isShowBanner = false;
};
