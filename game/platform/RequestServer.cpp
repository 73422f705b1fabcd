/*
 * Sends encrypted forms to the game server and raises an event with the decrypted answer. Each
 * request starts a Transfer with `post` and runs a coroutine that looks at it once a frame until
 * it has ended or its time is up. `deliver` serves the ordinary requests and gets the event to
 * raise as a member pointer; deliverGameInfo serves the version check, with a time limit and a
 * failure event of its own. `created` has to set the cipher and the link before the first request.
 */
#include "game/platform/RequestServer.h"

#include "engine/log.h"
#include "game/core/GameData.h"
#include "game/platform/json/JsonFields.h"

void RequestServer::created()
{
    cipher = serverCipher();
    link = makeServerLink();
}

void RequestServer::requestGameInfo()
{
    // Only one such wait runs at a time. Listeners added for the stopped one stay in the events
    // and hear the new outcome.
    stop(_corRequest);
    _corRequest = run(&RequestServer::deliverGameInfo, post("/promotion/gameinfo.php", {{"os", "macos"}}));
}

void RequestServer::requestCoupon(const std::string& coupon, bool isLimited)
{
    Fields fields{{"coupon", coupon}};
    if (isLimited) fields.emplace_back("coupontype", "limited");
    run(&RequestServer::deliver, post("/promotion/coupon.php", fields), &RequestServer::OnHttpRequest);
}

void RequestServer::requestCouponKakaowebtoon(const std::string& deviceID)
{
    run(&RequestServer::deliver, post("/promotion/coupon_kakaowebtoon.php", {{"device_id", deviceID}}),
        &RequestServer::OnHttpRequestKakaowebtoon);
}

void RequestServer::requestInviteCount(const std::string& uuid, const std::string& inviteCode)
{
    run(&RequestServer::deliver,
        post("/promotion/invite_code.php", {{"type", "init"}, {"uuid", uuid}, {"invitecode", inviteCode}}),
        &RequestServer::OnHttpRequestInviteCount);
}

void RequestServer::requestInviteUser(const std::string& uuid, const std::string& inviteCode)
{
    run(&RequestServer::deliver,
        post("/promotion/invite_code.php", {{"type", "invite"}, {"uuid", uuid}, {"invitecode", inviteCode}}),
        &RequestServer::OnHttpRequestInviteUser);
}

void RequestServer::requestLevelData()
{
    run(&RequestServer::deliver, post("/promotion/leveldata.php", {{"type", "event_christmas"}}),
        &RequestServer::OnHttpRequestLevelData);
}

std::shared_ptr<Transfer> RequestServer::post(std::string_view path, const Fields& fields)
{
    std::string form = "reqdata=";
    // These three letters have a meaning in a form; a bare + would be read as a space. So "a+b/c="
    // goes out as "a%2Bb%2Fc%3D".
    for (const char letter : encrypt(JsonFields::write(fields)))
        form += letter == '+'   ? "%2B"
                : letter == '/' ? "%2F"
                : letter == '=' ? "%3D"
                                : std::string(1, letter);
    return link->post(path, form);
}

std::string RequestServer::decript(std::string_view body) const
{
    // Blanks and line ends after the message are cut before decrypting. If the body holds nothing
    // else, the search gives npos, npos + 1 wraps to 0, and an empty text is decrypted.
    const std::string plain = cipher.decrypt(body.substr(0, body.find_last_not_of(" \r\n") + 1)).value_or("");
    return plain.substr(0, plain.find_first_of("\r\n"));
}

std::string RequestServer::answerOf(const Transfer& transfer) const
{
    // An unfinished transfer, one without a body and one that can't be decrypted all give the same
    // empty text.
    return transfer.hasEnded() ? decript(transfer.body().value_or("")) : "";
}

Routine RequestServer::deliver(std::shared_ptr<Transfer> transfer, HttpRequestDelegate RequestServer::*event)
{
    float waited = 0;
    do {
        co_await nextFrame();
        waited += world().time.realDelta;
    } while (!transfer->hasEnded() && waited <= longestWait);
    // Raised after a timeout too, so that listeners who wait for an answer can stop waiting.
    if (this->*event) (this->*event).raise(1, answerOf(*transfer));
}

// Whoever hears the answer may already ask again, so the listeners are taken first.
Routine RequestServer::deliverGameInfo(std::shared_ptr<Transfer> transfer)
{
    float waited = 0;
    do {
        co_await nextFrame();
        waited += world().time.realDelta;
    } while (!transfer->hasEnded() && waited <= failedTime);

    const HttpRequestDelegate answered = std::exchange(OnHttpRequestGameInfo, {});
    const HttpRequestFailedDelegate failed = std::exchange(OnHttpRequestFailedGameInfo, {});
    // Cleared before the events are raised: a listener may call requestGameInfo, which would
    // otherwise stop the routine it is being called from.
    _corRequest = {};
    hub().isRequestGameInfoHandler = false;
    // Only running out of time counts as failed. A transfer that ended without a body goes to
    // `answered` with an empty text.
    if (!transfer->hasEnded()) {
        failed.raise();
    } else if (answered) { // the one answer that holds nothing of the player's: it may be logged
        const std::string plain = answerOf(*transfer);
        logNote("RESPONSE DATA = " + transfer->body().value_or(""));
        if (transfer->body()) logNote("RESPONSE DECRIPT DATA = " + plain);
        answered.raise(1, plain);
    }
}

// Limited and ordinary coupons both come in here, since requestCoupon raises the same event for
// either.
void GameData::listenToServer()
{
    RequestServer::Instance()->OnHttpRequest.add(
        {this, [this](int id, const std::string& resData) { HandleOnHttpRequest(id, resData); }});
}
