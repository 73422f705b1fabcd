#include "game/screens/settings/AgreementPopupManager.h"

#include "engine/clip_player.h"
#include "game/core/GameData.h"
#include "game/kit/figures.h"
#include "game/kit/look.h"
#include "game/localisation/text.h"
#include "game/platform/AndroidPluginManager.h"
#include "game/platform/settings.h"
#include "game/profile/UserData.h"

void AgreementPopupManager::layout(Layout& ui)
{
    const Layout window = titledWindow(ui, {640, 800}, text("환영합니다!", "Welcome!"), {.closes = false});
    window.sprite("ui_agreement_town", {0, 215});
    window.sprite("ui_agreement_scroll", {95, 212});
    characterFigure(window, CHAR_ID::CHAR_SALESMAN, 0, {-150, 122}, 1.4f).object().scale.x *= -1;
    window.label(text("오르기 전에 두 가지에 동의해 주세요.", "Please accept these before you climb."),
                 {0, 42}, within(Type::words, {570, 50}));
    privacypolicyBox = agreementRow(window, -50, text("개인정보 처리방침", "Privacy Policy"), "privacy",
                                    "/privacypolicy/privacypolicy.php", _isCheckPrivacypolicy);
    tosBox = agreementRow(window, -164, text("서비스 이용약관", "Terms of Service"), "terms", "/tos/tos.php",
                          _isCheckTos);
    window.button(okButton, Kit::buttonGrey, {0, -300}, [this] { onSelectOkButton(); },
                  {.size = {340, 104}, .caption = text("확인", "OK"), .name = "agree"});
    updateButtons();
}

// Space and Enter go from box to box, and then to OK.
void AgreementPopupManager::updateButtons()
{
    privacypolicyBox->isMain = !_isCheckPrivacypolicy;
    tosBox->isMain = _isCheckPrivacypolicy && !_isCheckTos;
    okButton->isMain = _isCheckPrivacypolicy && _isCheckTos;
    okButton->get<Sprite>()->setSprite(okButton->isMain ? Kit::buttonGreen : Kit::buttonGrey);
}

Button& AgreementPopupManager::agreementRow(const Layout& window, float y, const char* words,
                                            const std::string& name, const char* page, bool& isChecked)
{
    const Layout row = window.group("row", {0, y});
    row.sprite(Kit::windowCell, {}, {570, 106});
    row.label(words, {-35, 6}, within(Type::words, {300, 70}, Align::Left));
    Button& box = row.button(Kit::checkOff, {-230, 5}, {}, {.name = name + "Check"});
    box.area = {400, 100}; // the words belong to it
    box.areaOffset = {145, 0};
    box.onClick = {this, [this, &box, &isChecked] {
                       isChecked = true;
                       box.get<Sprite>()->setSprite(Kit::checkOn);
                       updateButtons();
                   }};
    row.button(
        Kit::buttonBlue, {200, 4},
        [page] {
            AndroidPluginManager::GetInstance()->AndroidPluginMoveWebPage(setting("web_address") + page);
        },
        {.size = {130, 72}, .caption = text("보기", "Read"), .captionSize = 26, .name = name + "Page"});
    return box;
}

// The lobby is shown anew, since a new player's tutorial has waited for this.
void AgreementPopupManager::onSelectOkButton()
{
    if (!_isCheckPrivacypolicy || !_isCheckTos) return;
    user().updateOnOff(ONOFF_ID::IS_ACTIVE_AGREEMENT, false, true);
    if (hub().SelectMode == MODE_ID::TUTORIAL) changeScreen(UI_SCENE::UI_START);
    Popup::onSelectClose();
}
