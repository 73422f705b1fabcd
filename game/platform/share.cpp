#include "game/platform/share.h"

#include "engine/assets.h"
#include "engine/clock.h"
#include "engine/layout.h"
#include "engine/preferences.h"
#include "game/localisation/LanguageMgr.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/settings.h"
#include "game/platform/version.h"

#include <cstdio>

void sharePicture(const Image& picture, const std::string& message)
{
    const Date now = World::current().clock().local();
    char name[48];
    std::snprintf(name, sizeof name, "%04d-%02d-%02d-%02d%02d%02d.png", now.year, now.month, now.day,
                  now.hour, now.minute, now.second);
    const std::filesystem::path& folder = World::current().preferences().location();
    AndroidPluginManager& phone = *AndroidPluginManager::GetInstance();
    if (folder.empty() || !picture.savePng(folder / name))
        return phone.AndroidMessageBoxWithText(
            text("사진을 저장하지 못했어요.", "The picture couldn't be saved."));
    phone.AndroidShareImage(std::filesystem::absolute(folder / name), message);
}

std::string ownStoreLink()
{
    const std::string store = setting("store_address");
    return store.empty() ? LanguageMgr::Instance()->getTitle() : store + std::string(ownPackage);
}

static Image lastPhoto;

Sprite& photoSprite(const Layout& ui, const Image& photo, Vec2 at, Vec2 size)
{
    lastPhoto = photo;
    World::current().assets().forget("last_photo");
    return ui.sprite("last_photo", at, size);
}

bool paintPhoto(std::string_view, Picture& result)
{
    result = {.image = lastPhoto, .units = 1};
    return lastPhoto.width() > 0;
}
