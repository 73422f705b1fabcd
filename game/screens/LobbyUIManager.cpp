#include "game/screens/LobbyUIManager.h"

#include "game/kit/popups/pictures.h"
#include "game/kit/scenes.h"
#include "game/kit/widgets.h"
#include "game/localisation/LanguageMgr.h"
#include "game/localisation/device_locale.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/AppVersionManager.h"
#include "game/platform/settings.h"
#include "game/platform/version.h"

namespace {
void startPicture(const Layout& ui)
{
    ui.plate(rgb(0x2d6fb5), {}, {3000, 3000});
    ui.edge({0, 1}, "top").sprite(Kit::logo, {0, -250}); // where the lobby has it
}

class StartCurtain : public Component
{
public:
    void layout(Layout& ui) override { startPicture(ui); }
    void frame() override
    {
        constexpr float seconds = 0.3f;
        object().alpha -= world().time.realDelta / seconds;
        if (object().alpha <= 0) object().destroy();
    }
};
}

void openGameScene(World& world)
{
    world.loadScene([](World& world) {
        buildGameScene(world);
        AndroidPluginManager::GetInstance()->InitGameScene();
        Object& curtain = world.screen().addChild("curtain");
        curtain.setOrder(100);
        curtain.add<StartCurtain>();
    });
}

void updateGate(const Layout& ui)
{
    const bool hasStore = !setting("store_address").empty();
    const float height = hasStore ? 740 : 610;
    const Layout window = titledWindow(ui, {630, height}, text("업데이트", "Update"),
                                       {.band = Kit::titleBandGreen, .at = {0, -90}, .closes = false});
    const Layout page = window.group("page", {0, height / 2}); // measured from the title
    buildingSite(page, {0, -246});
    page.label(text("새 버전이 나왔어요!", "A new version is here!"), {0, -474},
               within(Type::heading, {550, 50}));
    page.label(text("업데이트하고 계속 올라가요.", "Update and keep climbing."), {0, -528},
               within(Type::words, {550, 44}));
    if (hasStore)
        buttonRow(page, {0, -640}, 320,
                  {{text("업데이트", "Update"),
                    LobbyUIManager::connectStore,
                    Kit::buttonGreen,
                    {},
                    "update",
                    true}});
}

void LobbyUIManager::layout(Layout& ui)
{
    startPicture(ui);
    ui.label("", {0, -420}, {.size = 34, .outline = Type::ink})
        .object()
        .add<WaitingLabel>()
        .setWords("checking app version");
    ui.group(UpdatePopupPanel, "UpdatePopupPanel");
    UpdatePopupPanel->setActive(false);
}

void LobbyUIManager::started()
{
    AppVersionManager& gate = object().add<AppVersionManager>();
    gate.passed = {this, [this] { loadGameScene(); }};
    gate.outdated = {this, [this] { onUpdatePoupPanel(); }};
}

// It stays: an older version can't be played.
void LobbyUIManager::onUpdatePoupPanel()
{
    if (UpdatePopupPanel->isActive()) return;
    LanguageMgr::Instance()->AppLanguageType(deviceLocale());
    UpdatePopupPanel->setActive(true);
    updateGate(Layout(*this, *UpdatePopupPanel));
}

void LobbyUIManager::connectStore()
{
    AndroidPluginManager::GetInstance()->AndroidPluginMoveReviewPage(std::string(ownPackage));
}

void LobbyUIManager::loadGameScene() { openGameScene(world()); }
