#pragma once
#include "game/kit/Popup.h"

#include <vector>

class Sprite;

// A page of news and a page of known problems.
class NoticeUIManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initNoticeUI();

private:
    enum class NOTICE_ID { INFO, SOLUTION };

    void _activeNoticeUI(NOTICE_ID noticeID);
    void layoutInfo(const Layout& page);
    void layoutHelp(const Layout& help);
    void onSelectContants();

    Ref<Object> noticeInfoUI, noticeSolutionUI;
};

// How to get rid of stairs that overlap, in three pictures.
class NoticeSolutionUIManager : public Popup
{
public:
    void layout(Layout& ui) override;
};

// The notice that Korean players see after the start, every other day.
class NoticePopupManager : public Popup
{
public:
    static bool isDue();
    void layout(Layout& ui) override;
    void onSelectClose() override;
};

// Tells once how a game is kept safe.
class SaveNoticePopup : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override;
};

// What the last update brought, with a way there.
class UpdatePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initUpdatePopupManager(Callback<> completeCloseUpdatePopup = {});

private:
    void showPage(int page);
    void onSelectShortcut();

    Ref<Object> pagePlace, page;
    std::vector<Ref<Sprite>> updatePageList;
    int currentPage = 0;
};

// Presents the diary pet; it grants nothing.
class GiftPopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void onSelectClose() override;
};

class EventSalePopupManager : public Popup
{
public:
    void layout(Layout& ui) override;
    void initEventSalePopup();
};
void showEventSalePopup(); // once a day, on three days at most
