#include "engine/log.h"
#include "game/platform/RequestServer.h"
#include "game/platform/json/GameServer.h"
#include "game/platform/partners/web_requests.h"
#include "tests/platform/fake_link.h"
#include "tests/support/Setting.h"
#include "tests/support/hub_fixture.h"

#include <arpa/inet.h>
#include <nlohmann/json.hpp>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

using Json = nlohmann::json;

namespace {
const ServerCipher cipher{"stairs&more:0016", "31415926535897932384626433832795"};
}

// Made once with libmcrypt: rijndael-256, cbc, filled up to whole blocks.
TEST(ServerCipher, WritesAndReadsWhatOthersDo)
{
    const std::pair<std::string, std::string> messages[] = {
        {"", "ad9yN6TsX19Q9544dLsaEQTuRG2+/pqatRfpc28cZiY="},
        {R"({"os":"macos"})", "NM5qMOyJIZtcfmFJuiQRtQWsXxCCxDYmzO+U/5jsuIk="},
        {"0123456789abcdef0123456789abcdef",
         "QSBb+pEin/fwzD2by113U/Ck5g+So+GJK9pTaxgt5tD42FrGqzKVCezMYDMryZ2+Xh3V0jvgOrV1Q1wqAY+Luw=="},
        {"{\"error\":-1,\"couponname\":\"계단을 오르자\"}\nsecond line of the answer, long enough for a "
         "third block of "
         "32 bytes",
         "kEy2MdJoKLNR2CRbKGc2gr7fYOPYkzcRAJ6BAOeNkDhLpIoHf1rpRgzdqMZXj6LPf6YIKvmAX508FJVlpK0AuoxhX1RSNzqKweh"
         "aDF"
         "WVJNVGkTTjcql03wvctzDPGtEcoPeIMOVSW0FRRKBHzf+HvhCTmPSc23dgZejK9WgWqWw="}};
    for (const auto& [plain, enciphered] : messages) {
        EXPECT_EQ(cipher.encrypt(plain), enciphered);
        EXPECT_EQ(cipher.decrypt(enciphered), plain);
    }
}

TEST(ServerCipher, TellsWhatIsNoMessage)
{
    for (const char* text : {"", "hello", "aGVsbG8=", "bd9yN6TsX19Q9544dLsaEQTuRG2+/pqatRfpc28cZiY=",
                             "AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA="})
        EXPECT_EQ(cipher.decrypt(text), std::nullopt) << text;
}

class AskedServer : public HubTest
{
protected:
    RequestServer& server() { return *RequestServer::Instance(); }
    void run(float seconds)
    {
        for (int frames = static_cast<int>(seconds * 60); frames > 0; --frames) world->step();
    }
    void listen()
    {
        server().OnHttpRequestGameInfo.add(
            {&hub(), [this](int, const std::string& text) { heard.push_back(text); }});
        server().OnHttpRequestFailedGameInfo.add({&hub(), [this] { heard.emplace_back("too late"); }});
    }
    std::shared_ptr<FakeLink> fake()
    {
        auto link = std::make_shared<FakeLink>();
        server().link = link;
        return link;
    }
    std::vector<std::string> heard;
};

TEST_F(AskedServer, TheStandInSurvivesABookThatIsNestedWithoutEnd)
{
    preferences->set("game_server",
                     R"({"x": )" + std::string(300'000, '[') + std::string(300'000, ']') + "}");
    listen();
    server().requestGameInfo();
    run(0.1f);
    ASSERT_EQ(heard.size(), 1u);
    EXPECT_TRUE(heard[0].starts_with("{"));
}

TEST_F(AskedServer, TheStandInAnswersEveryKindOfRequest)
{
    preferences->set("game_server", R"({"versioncode": 7, "coupons": {
        "CLIMBING": {"itemtype": 1, "itemcount": 500},
        "GONE5678": {"left": 0}, "OLD45678": {"until": "2023-11-14"}}})");
    const auto hear = [&](HttpRequestDelegate& event) {
        event.add({&hub(), [this](int, const std::string& text) { heard.push_back(text); }});
    };
    for (HttpRequestDelegate* event :
         {&server().OnHttpRequestGameInfo, &server().OnHttpRequest, &server().OnHttpRequestInviteCount,
          &server().OnHttpRequestInviteUser, &server().OnHttpRequestKakaowebtoon})
        hear(*event);

    const auto answer = [&] {
        run(0.1f);
        const Json text = heard.size() == 1 ? Json::parse(heard[0], nullptr, false) : Json();
        heard.clear();
        return text.is_object() ? text : Json::object();
    };
    setQuiet(false);
    testing::internal::CaptureStderr();
    server().requestGameInfo();
    EXPECT_EQ(answer(), Json::parse(R"({"error": 0, "versioncode": "7", "date": "2023-11-15 12:00:00"})"));

    const std::pair<const char*, int> coupons[] = {
        {"CLIMBING", -1}, {"CLIMBING", 2}, {"GONE5678", 3}, {"OLD45678", 4}, {"WHAT?\xff", 1}};
    for (const auto& [code, error] : coupons) {
        server().requestCoupon(code, false);
        EXPECT_EQ(answer()["error"], error) << code;
    }

    server().requestInviteCount("me", "-1");
    const std::string code = answer()["invite_code"];
    for (const auto& [player, error] : {std::pair{"me", 1}, {"friend", -1}, {"friend", 1}}) {
        server().requestInviteCount(player, "-1");
        answer();
        server().requestInviteUser(player, code);
        EXPECT_EQ(answer()["error"], error) << player;
    }
    server().requestInviteCount("me", code);
    EXPECT_EQ(answer()["invite_count"], 1);

    server().requestCouponKakaowebtoon("kakaowebtoonevent");
    EXPECT_EQ(answer(), Json::parse(R"({"error": 0, "couponname": "TEST-WEBTOON"})"));

    const std::string log = testing::internal::GetCapturedStderr();
    setQuiet(true);
    EXPECT_NE(log.find(R"(RESPONSE DECRIPT DATA = {)"), log.npos);
    EXPECT_EQ(log.find("CLIMBING"), log.npos);
    EXPECT_EQ(log.find("TEST-WEBTOON"), log.npos) << "a code belongs to its player";
}

TEST_F(AskedServer, AServerThatNeverAnswersIsGivenUpAndNotHeardLater)
{
    const auto link = fake();
    listen();
    server().requestGameInfo();
    run(2.9f);
    EXPECT_TRUE(heard.empty());
    run(0.3f);
    EXPECT_EQ(heard, std::vector<std::string>{"too late"});
    link->answer(0, server().encrypt("{}"));
    run(1);
    EXPECT_EQ(heard.size(), 1u);
}

TEST_F(AskedServer, OnlyTheLastQuestionIsAnswered)
{
    const auto link = fake();
    listen();
    server().requestGameInfo();
    run(0.1f);
    server().requestGameInfo();
    link->answer(0, server().encrypt("first"));
    run(0.1f);
    link->answer(1, server().encrypt("second\nand more\n") + "\r\n");
    run(0.1f);
    EXPECT_EQ(heard, std::vector<std::string>{"second"});
}

TEST_F(AskedServer, AWrongAnswerIsAnEmptyOne)
{
    const auto link = fake();
    for (const std::optional<std::string>& body :
         {std::optional<std::string>(), {""}, {"<html>"}, {"AAAA"}}) {
        listen();
        server().requestGameInfo();
        link->answer(link->asked.size() - 1, body);
        run(0.1f);
    }
    EXPECT_EQ(heard, std::vector<std::string>(4, ""));
}

TEST(ServerAddress, OnlyThisMachineIsSpokenToInClear)
{
    const std::pair<const char*, bool> addresses[] = {
        {"https://play.example.org", true},
        {"http://127.0.0.1:8080", true},
        {"http://localhost/game", true},
        {"http://play.example.org", false},
        {"http://localhost.example.org", false},
        {"http://127.0.0.1@example.org", false},
        {"ftp://127.0.0.1", false},
        {"file:///etc/passwd", false},
        {"", false},
    };
    for (const auto& [address, isSafe] : addresses) EXPECT_EQ(isSafeServer(address), isSafe) << address;
}

namespace {
// Accepts one request on this machine and answers it with a fixed body.
class OneAnswer
{
public:
    explicit OneAnswer(std::string body) : socket(::socket(AF_INET, SOCK_STREAM, 0))
    {
        sockaddr_in address{
            .sin_family = AF_INET, .sin_port = 0, .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
        socklen_t size = sizeof address;
        bind(socket, reinterpret_cast<sockaddr*>(&address), size);
        const timeval patience{.tv_sec = 20, .tv_usec = 0};
        setsockopt(socket, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof patience);
        ::listen(socket, 1);
        getsockname(socket, reinterpret_cast<sockaddr*>(&address), &size);
        port = ntohs(address.sin_port);
        server = std::thread([this, body = std::move(body)] {
            const int client = accept(socket, nullptr, nullptr);
            char buffer[4096];
            while (request.find(request.starts_with("GET") ? "\r\n\r\n" : "reqdata=") == request.npos) {
                const ssize_t count = read(client, buffer, sizeof buffer);
                if (count <= 0) break;
                request.append(buffer, static_cast<std::size_t>(count));
            }
            const std::string answer =
                "HTTP/1.1 200 OK\r\nConnection: close\r\nContent-Length: " + std::to_string(body.size()) +
                "\r\n\r\n" + body;
            EXPECT_EQ(write(client, answer.data(), answer.size()), std::ssize(answer));
            close(client);
        });
    }
    ~OneAnswer()
    {
        if (server.joinable()) server.join();
        close(socket);
    }
    std::string waitForRequest()
    {
        server.join();
        return request;
    }
    int port = 0;

private:
    int socket;
    std::string request;
    std::thread server;
};
}

TEST_F(AskedServer, ARealServerIsAskedOverTheNetwork)
{
    OneAnswer other(server().encrypt(R"({"error":0})"));
    server().link = makeHttpLink("http://127.0.0.1:" + std::to_string(other.port) + "/");
    server().failedTime = 1e9f;
    listen();
    server().requestGameInfo();
    const std::string request = other.waitForRequest();
    EXPECT_TRUE(request.starts_with("POST /promotion/gameinfo.php HTTP")) << request;
    for (int tries = 0; heard.empty() && tries < 2000; ++tries) {
        world->step();
        usleep(1000);
    }
    EXPECT_EQ(heard, std::vector<std::string>{R"({"error":0})"});

    // Nobody listens there any more: that is no answer, and nothing hangs.
    heard.clear();
    server().link = makeHttpLink("http://127.0.0.1:1");
    listen();
    server().requestGameInfo();
    for (int tries = 0; heard.empty() && tries < 2000; ++tries) {
        world->step();
        usleep(1000);
    }
    EXPECT_EQ(heard, std::vector<std::string>{""});
}

TEST_F(AskedServer, TheContestRunsOnlyWhenItsPartnerSaysFour)
{
    const Setting id("VANTREL_CONTEST_APP_ID", "game&admin=1"), key("VANTREL_CONTEST_APP_KEY", "k-e_y");
    RequestWebManager& contest = *RequestWebManager::Instance();
    for (const auto& [body, isRunning] :
         {std::pair{"4", true}, {"3", false}, {"4\n", true}, {"four", false}}) {
        OneAnswer partner(body);
        const Setting address("VANTREL_CONTEST_ADDRESS", "http://127.0.0.1:" + std::to_string(partner.port));
        const auto transfer = contest.requestServer();
        EXPECT_TRUE(partner.waitForRequest().starts_with(
            "GET /api/v1/challenge_runnings?app_id=gameadmin1&app_key=k-e_y "));
        while (!transfer->hasEnded()) usleep(1000);
        run(0.1f);
        EXPECT_EQ(contest.isOnPlanetContest, isRunning) << body;
    }
}
