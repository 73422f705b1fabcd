#pragma once
#include "game/kit/Popup.h"
#include "game/kit/rewards.h"

#include <span>

class Layout;

namespace link_gifts {

struct LinkGift
{
    const char *korean, *english;         // title
    const char *koreanLink, *englishLink; // on the button
    void (*openPage)();
    std::string_view backdrop;
    std::span<const Reward> rewards;
    CHAR_ID proof; // whoever owns this one has had the gift
};

// A button leads to a page; whoever has used it may then take a gift, once.
class LinkGiftPopup : public Popup
{
public:
    void initLinkGift(const LinkGift& shown);

private:
    enum class Step { Link, Reward, Given };

    void layoutRewards(const Layout& window) const;
    void showStep(Step step);
    void onSelectURL();
    void OnSelectReward();
    bool isTaken() const { return isOwned(Reward::character(gift->proof)); }

    const LinkGift* gift = nullptr;
    Ref<Object> footer, footerContent;
};

}
