#pragma once
#include "game/core/singleton.h"
#include "game/platform/server_link.h"

#include <algorithm>
#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

// Whoever waits for an answer of the game server. A listener goes when its owner goes.
template <class... A> class ServerEvent
{
public:
    // The number is for `remove`.
    int add(Callback<A...> listener)
    {
        std::erase_if(listeners, [](const auto& each) { return !each.second; });
        listeners.emplace(++lastAdded, std::move(listener));
        return lastAdded;
    }
    void remove(int added) { listeners.erase(added); }
    explicit operator bool() const
    {
        return std::ranges::any_of(listeners,
                                   [](const auto& each) { return static_cast<bool>(each.second); });
    }
    void raise(const A&... arguments) const
    {
        const auto all = listeners; // one of them may add another
        for (const auto& [added, listener] : all) listener.notify(arguments...);
    }

private:
    std::map<int, Callback<A...>> listeners;
    int lastAdded = 0;
};
using HttpRequestDelegate = ServerEvent<int, std::string>; // id, always 1, and the text of the answer
using HttpRequestFailedDelegate = ServerEvent<>;

// Asks the game server. Each kind of request has an event of its own, which gets the answer as JSON text, or
// an empty text when there was none.
class RequestServer : public Singleton<RequestServer>
{
public:
    void created() override;

    void requestGameInfo();
    void requestCoupon(const std::string& coupon, bool isLimited);
    void requestCouponKakaowebtoon(const std::string& deviceID);
    void requestInviteCount(const std::string& uuid, const std::string& inviteCode);
    void requestInviteUser(const std::string& uuid, const std::string& inviteCode);
    void requestLevelData();

    std::string encrypt(std::string_view plain) const { return cipher.encrypt(plain); }
    std::string decript(std::string_view body) const; // the first line only; empty when it isn't a message

    HttpRequestDelegate OnHttpRequest; // coupons
    HttpRequestDelegate OnHttpRequestKakaowebtoon, OnHttpRequestInviteCount, OnHttpRequestInviteUser,
        OnHttpRequestLevelData;
    // These two forget their listeners with every outcome, so that each request adds its own.
    HttpRequestDelegate OnHttpRequestGameInfo;
    HttpRequestFailedDelegate OnHttpRequestFailedGameInfo;

    float failedTime = 3;   // seconds after which the game information counts as failed
    float longestWait = 20; // after which any other request does
    std::shared_ptr<ServerLink> link;

private:
    using Fields = std::vector<std::pair<std::string, std::string>>;
    std::shared_ptr<Transfer> post(std::string_view path, const Fields& fields);
    std::string answerOf(const Transfer& transfer) const;
    Routine deliver(std::shared_ptr<Transfer> transfer, HttpRequestDelegate RequestServer::*event);
    Routine deliverGameInfo(std::shared_ptr<Transfer> transfer);

    ServerCipher cipher;
    Running _corRequest; // the wait for the game information
};
