/*
 * Keeps two pages of text, in Korean and English, that the game shows itself where no web address
 * is set. DesktopActivity::openWebPage asks housePage for a path and passes what it finds to
 * showHousePage, which fills a long message with it.
 */
#include "game/kit/templates.h"
#include "game/platform/desktop/sheets.h"

#include <algorithm>

// What they say must stay true: see the settings in platform/settings.h and what a match tells the others.

namespace {
// Each entry is a path, a title and the words, with Korean before English. Neighbouring literals
// join into one text, so the comma between the languages matters: without it both would run
// together as one. Paragraphs come from the "\n\n" alone, not from the line breaks here.
constexpr HousePage housePages[] = {
    {"/privacypolicy/privacypolicy.php",
     {"개인정보 처리방침", "Privacy Policy"},
     {"저희는 아무 정보도 수집하지 않아요.\n\n"
      "진행 상황, 설정, 공유한 사진, 테스트 구매 기록은 이 기기의 프로필 폴더에만 저장돼요. 그 폴더를 지우면 "
      "모두 사라져요. 초대 코드만은 이 기기의 다른 프로필도 찾을 수 있는 곳에 저장돼요.\n\n"
      "온라인 대전에서는 다른 플레이어에게 내 이름, 캐릭터, 기록, 이모티콘, 오른 계단이 전달돼요. "
      "누군가 중계 서버를 따로 설정하지 않으면 이 기기 밖으로 나가지 않아요.\n\n"
      "광고와 구매는 테스트용이에요. 광고주도, 실제 결제도 없어요.\n\n"
      "게임을 실행하는 사람이 서버 주소를 직접 설정했을 때만 그 서버로 정보가 전송돼요.",
      "We collect nothing.\n\n"
      "Your progress, settings, shared pictures and test purchases are stored on this machine only, in your "
      "profile's folder. Delete it and they are gone. Only your invitation code lies where this machine's "
      "other profiles find it.\n\n"
      "In an online race the other players get your name, character, records, emoticons and stairs. Unless "
      "somebody has set up a relay elsewhere, that doesn't leave this machine.\n\n"
      "Ads and purchases are test ones: no advertiser and no payment is behind them.\n\n"
      "Nothing is sent to a server unless whoever runs the game has entered its address."}},
    {"/tos/tos.php",
     {"서비스 이용약관", "Terms of Service"},
     {"이 게임은 무료예요. 광고와 구매는 테스트용이라 실제 돈이 들지 않아요.\n\n"
      "코인과 젬 등 게임에서 얻은 것은 게임 안에서만 쓸 수 있어요.\n\n"
      "온라인 대전에서는 공정하고 즐겁게 겨뤄 주세요.\n\n"
      "진행 상황은 이 기기에만 저장돼요. 잃어버리면 저희도 되살릴 수 없어요.\n\n"
      "게임은 있는 그대로 제공되며, 별도의 보증은 없어요.",
      "The game is free. Ads and purchases are test ones: no real money is charged.\n\n"
      "Coins, gems and whatever else you win can be used in the game only.\n\n"
      "In online races, play fair and be kind.\n\n"
      "Your progress is saved on this machine only. If it is lost, we can't bring it back.\n\n"
      "The game comes as it is, without a warranty."}},
};
}

// The whole path must match: "/tos/tos.php" is found, "tos/tos.php" gives null. The result points
// into the constant table, so nobody has to free it and it stays valid.
const HousePage* housePage(std::string_view path)
{
    const auto* const page = std::ranges::find(housePages, path, &HousePage::path);
    return page == std::end(housePages) ? nullptr : page;
}

void showHousePage(const HousePage& page)
{
    // The words go first and the title second, the reverse of their order in the table.
    instantiate<LongMessage>("phone/page").say(page.words.told(), page.title.told());
}
