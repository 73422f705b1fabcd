/*
 * Announces unlocked titles on a banner at the top of the screen, one after another.
 * showTitleMessage finds the banner below the UI root or creates it, and hands it the message; the
 * banner queues it, and a single routine fades each message in and out.
 * showUnlockCharacterTitlePopup stands in front of that: it notes in the hub which titles were
 * told, so that each is announced once per character.
 */
#include "game/core/GameData.h"
#include "game/core/records/characters.h"
#include "game/kit/look.h"
#include "game/kit/menus.h"
#include "game/kit/templates.h"
#include "game/kit/unlocks.h"
#include "game/localisation/text.h"

#include <algorithm>
#include <deque>

namespace {
class UnlockCharacterTitleManager : public Component
{
public:
    void layout(Layout& ui) override
    {
        object().setOrder(60);
        // Starts transparent because showAll fades in from whatever alpha it finds.
        object().alpha = 0;
        const Layout banner = ui.edge({0, 1}, "titleBanner", {0, -70});
        banner.sprite(Kit::toast, {}, {690, 96});
        banner.sprite("unlock_laurel", {-286, 2});
        banner.label(titleLabel, "", {}, within(Type::onPicture, {290, 60}));
        banner.label(descriptionLabel, "", {}, within(Type::onPicture, {210, 60}));
    }

    void showMessage(const std::string& title, const std::string& description, bool isSpecialColor)
    {
        // Queued before the check, so a routine that is already running picks the message up in
        // its turn. Only an idle banner has to be switched on again, as showAll switches it off
        // when the queue is empty.
        _unlockMessageList.push_back({title, description, isSpecialColor});
        if (isRunning(showing)) return;
        object().setActive(true);
        showing = run(&UnlockCharacterTitleManager::showAll);
    }

private:
    struct UnlockMessageInfo
    {
        std::string title, description;
        bool isSpecialColor;
    };

    void write(const UnlockMessageInfo& message)
    {
        constexpr float left = -232, gap = 50;
        titleLabel->style.size = 32;
        titleLabel->tint = message.isSpecialColor ? rgb(0x00db00) : rgb(0xdb8000);
        titleLabel->style.outline = message.isSpecialColor ? rgb(0x0a2900) : rgb(0x661c00);
        titleLabel->setText(message.title);
        descriptionLabel->setText(message.description);
        // Measured after the size and the text are set, since both positions depend on it. A title
        // 200 wide is centred at -132 and ends at -32; the description then starts at 18, after
        // the gap of 50.
        const float width = titleLabel->area().x;
        titleLabel->object().position = {left + width / 2, 2};
        descriptionLabel->object().position = {left + width + gap + descriptionLabel->area().x / 2, 2};
    }

    Routine showAll()
    {
        constexpr float addValue = 0.05f; // a frame
        // The message in view stays at the front until it has faded out, so new ones line up
        // behind it and the loop reaches them without a restart.
        for (; !_unlockMessageList.empty(); _unlockMessageList.pop_front()) {
            write(_unlockMessageList.front());
            while (object().alpha < 1) {
                co_await nextFrame();
                // A fade takes about 20 frames, so its length follows the frame rate; the clamp
                // ends it at exactly 1.
                object().alpha = std::min(object().alpha + addValue, 1.0f);
            }
            co_await seconds(2.5f);
            while (object().alpha > 0) {
                co_await nextFrame();
                object().alpha = std::max(object().alpha - addValue, 0.0f);
            }
        }
        object().setActive(false);
    }

    Ref<Label> titleLabel, descriptionLabel;
    std::deque<UnlockMessageInfo> _unlockMessageList; // the one that is seen comes first
    Running showing;
};
}

void showTitleMessage(const std::string& title, const std::string& description, bool isSpecialColor)
{
    auto* banner = uiRoot().getBelow<UnlockCharacterTitleManager>();
    if (!banner) banner = &instantiate<UnlockCharacterTitleManager>("unlockCharacterTitlePopup");
    banner->showMessage(title, description, isSpecialColor);
}

void showUnlockCharacterTitlePopup(CHAR_ID charID, const std::string& key, const std::string& titleName)
{
    // Leaves before anything is noted, so in another language the title does not count as told.
    if (!isKorean()) return;
    // A reference into the hub's own list: the push below is what keeps the same key from being
    // announced again.
    std::vector<std::string>& told = hub().completeCharacterTitleDic[charID];
    if (std::ranges::count(told, key)) return;
    told.push_back(key);

    const auto* titles = hub().characterTitleConditionDic.find(charID);
    const CharacterTitleConditionInfo* title = titles ? titles->find(key) : nullptr;
    // A character or key without an entry is shown in the ordinary colours.
    const bool isSpecial = title && (title->type == CHARACTER_TITLE_TYPE::SPECIAL ||
                                     title->type == CHARACTER_TITLE_TYPE::HIDDEN);
    showTitleMessage("[" + titleName + "]", "칭호 잠금해제!", isSpecial);
    refreshMenus();
}
