/*
 * Declares the challenge popup, whose updateCells replaces `cells` inside `cellPanel` while the
 * rest of the window stays as initEventKakaowebtoonPopup built it.
 */
#pragma once
#include "game/events/webtoon/targets.h"
#include "game/kit/Popup.h"

class Layout;

namespace webtoon {

class EventKakaowebtoonPopupManager : public Popup
{
public:
    void initEventKakaowebtoonPopup();

private:
    void updateCells();
    void _updateCell(const Layout& cell, const Target& target);
    void onSelectPlayButton(const Target& target);
    void _playEventKakaowebtoon(const Target& target);
    void HandleOnHttpRequestKakaowebtoon(const std::string& answer);
    void onSelectRewardButton(const Target& target);

    Ref<Object> cellPanel, cells;
};

}
