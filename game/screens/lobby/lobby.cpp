#include "game/core/GameData.h"
#include "game/kit/feature.h"
#include "game/kit/menus/button_locks.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/screens/UISpriteMgr.h"
#include "game/screens/lobby/MainUIManager.h"
#include "game/screens/lobby/MenuPopup.h"
#include "game/screens/lobby/menu_pictures.h"

namespace lobby {

template <Entry opener> void openMenu(Object& object, const Opening& with)
{
    MenuPopup& popup = object.add<MenuPopup>();
    popup.closed = with.closed;
    popup.initMenuPopup(opener, shownRows(*designedRow(opener).leadsTo));
}

template <Entry opener> void previewMenu()
{
    instantiate<MenuPopup>("menu").initMenuPopup(opener, menuRows(*designedRow(opener).leadsTo));
}

void onShareButtonTouch()
{
    const LanguageMgr& language = *LanguageMgr::Instance();
    AndroidPluginManager::GetInstance()->AndroidPluginShare(language.GetShareMessage(),
                                                            language.ShareImageNumber);
}

constexpr TemplateRow templates[] = {
    {.name = "lobby-full", .preview = [] { hub().spriteMgr->MainUI->placeMenus(true); }, .staysOnBack = true},
    {.name = "lobby-summer",
     .preview = [] { hub().spriteMgr->MainUI->_runTitleAnimation(); },
     .staysOnBack = true},
    {.name = "sub-menu",
     .path = "UI/submenuUIPrefab",
     .open = openMenu<Entry::subMenu>,
     .preview = previewMenu<Entry::subMenu>},
    {.name = "special-menu",
     .path = "UI/specialmenuUIPrefab",
     .open = openMenu<Entry::specialMenu>,
     .preview = previewMenu<Entry::specialMenu>},
    {.name = "news-menu", .path = "UI/newsMenuUIPrefab", .open = openMenu<Entry::newsMenu>},
    {.name = "lock",
     .path = "UI/PopupLock_Prefab",
     .open = openLockPopup,
     .preview = [] { showLockPopup(POPUP_LOCK_TYPE::GACHA); }},
    {.name = "lock-notice",
     .preview = [] { showButtonUnlockCondition(BUTTON_UNLOCK_CONDITION_ID::total5000); },
     .staysOnBack = true},
    {.name = "button-unlock",
     .preview = [] { showButtonUnlockEffect(BUTTON_UNLOCK_TYPE::special, {}); },
     .staysOnBack = true},
};

constexpr MenuRow menus[] = {
    {.entry = Entry::subMenu, .path = "UI/submenuUIPrefab"},
    {.entry = Entry::specialMenu, .path = "UI/specialmenuUIPrefab"},
    {.entry = Entry::newsMenu, .path = "UI/newsMenuUIPrefab"},
    {.entry = Entry::share, .open = onShareButtonTouch},
    {.entry = Entry::settings, .open = [] { hub().spriteMgr->showSettingUI(); }},
};

extern constinit const Feature record{
    .name = "lobby", .templates = templates, .menus = menus, .art = &pictures};

}
